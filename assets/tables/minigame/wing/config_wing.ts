export default {
  /** By appearance: 0 or absent is a pair of wings, 1 one piece such as a cape. */
  wing_type: { 3: 1, 6: 1 } as Record<string, number>,
}
