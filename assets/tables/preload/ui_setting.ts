/** Atlases and icons that only code shows, by scene. What a scene names itself is added by the builder. */
export default {
  CommonBGView: ['common_bg'],
} satisfies Record<string, string[]> as Record<string, string[]>
