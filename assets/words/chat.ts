/*
 * The refusal of a text that holds words not allowed.
 */
import { say } from '../kit/recipe'

export default {
  40038: say(
    '含有不能使用的字词，请换一个',
    '含有不能使用的字詞，請換一個',
    "Some of these words or signs can't be used",
  ),
}
