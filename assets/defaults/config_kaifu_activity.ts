export default {
  tab_btn_words: {},
  words: {},
}
