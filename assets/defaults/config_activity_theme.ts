import { ThemeWord } from '../../src/declarations/features/theme'
import { say } from '../kit/recipe'

export default {
  words: { [ThemeWord.Guarantee]: say('{p0}次内必得大奖', '{p0}次內必得大獎', 'Grand prize within {p0} draws') },
  theme_info: {},
  tip_words: {},
}
