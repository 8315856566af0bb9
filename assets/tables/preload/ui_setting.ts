/** Atlases and icons that only code shows, by scene. What a scene names itself is added by the builder. */
export default {} as Record<string, string[]>
