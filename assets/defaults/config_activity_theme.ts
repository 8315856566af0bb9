/*
 * Supplies the two lines about a certain grand prize, with the draws left in {p0}, and empty
 * tables for the rest.
 */
import { ThemeWord } from '../../src/declarations/features/theme'
import { say } from '../kit/recipe'

export default {
  words: {
    [ThemeWord.SureWithin]: say('{p0}次内必得大奖', '{p0}次內必得大獎', 'Grand prize within {p0} draws'),
    [ThemeWord.SureNow]: say('下一抽必得大奖！', '下一抽必得大獎！', 'Your next draw wins a grand prize!'),
  },
  theme_info: {},
  tip_words: {},
}
