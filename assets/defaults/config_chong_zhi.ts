/**
 * Supplies an empty base_words, so a lookup there gives undefined.
 */
export default {
  base_words: {},
}
