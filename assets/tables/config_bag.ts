/*
 * Holds the bag's count label and the three-language question of whether to melt equipment when it
 * is full.
 */
import { say } from '../kit/recipe'

export default {
  BagWords: { 1: '{c1}{s24}{p0}/{p1}' },
  BagSmeltWords: {
    40: say(
      "<span style='c2#24'>背包已满，是否立即熔炼装备？</span>",
      "<span style='c2#24'>背包已滿，是否立即熔煉裝備？</span>",
      "<span style='c2#24'>Your bag is full. Melt equipment down now?</span>",
    ),
  },
}
