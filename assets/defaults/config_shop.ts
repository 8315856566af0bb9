/**
 * Supplies empty shop words: an object for texts, a list for tabs.
 */
export default {
  base_words: {},
  tab_btn_words: [],
}
