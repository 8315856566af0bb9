/**
 * Supplies empty words; seven_day_words is a list, the others are objects.
 */
export default {
  tab_btn_words: {},
  words: {},
  seven_day_words: [],
}
