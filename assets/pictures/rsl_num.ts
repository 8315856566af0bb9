/*
 * Merges four sets of digit pictures, told apart by the prefix of their file names.
 */
import { digits } from '../kit/draw'
import type { Pictures } from '../kit/recipe'

const pictures: Pictures = {
  ...digits('rsl_num/', 'thump', 34),
  ...digits('rsl_num/fight_', 'fight', 34),
  ...digits('rsl_num/lv_', 'lv', 72),
  ...digits('rsl_num/theme1_', 'crit', 56),
}
export default pictures
