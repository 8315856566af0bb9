/*
 * Makes the numbers, signs and short words that appear in a fight. A sign shares look and size
 * with its set of digits, so the two must be changed together to still match when shown side by
 * side.
 */
import { type BattleLook, digit, digits, shout, worded } from '../kit/draw'
import { type Pictures, say, type Words } from '../kit/recipe'

/**
 * Paints the word once per language through the callback. The width is optional and is given for
 * the critical hit alone.
 */
const word = (words: Words, look: BattleLook, size: number, width?: number) =>
  worded(words, text => shout(text, look, size, width))

/** The numbers follow their sign or word at a fixed distance. */
const pictures: Pictures = {
  ...digits('fight_word/behit', 'behit', 38),
  ...digits('fight_word/recover', 'recover', 38),
  ...digits('fight_word/crit', 'crit', 50),
  ...digits('fight_word/thump', 'thump', 36),
  ...digits('fight_word/injectsoul', 'soul', 36),
  'fight_word/behit.png': digit('-', 'behit', 38),
  'fight_word/recover.png': digit('+', 'recover', 38),
  'fight_word/thump+.png': digit('+', 'thump', 36),
  'fight_word/injectsoul.png': digit('+', 'soul', 36),
  'fight_word/crit.png': word(say('暴击', '暴擊', 'CRIT'), 'crit', 46, 110),
  'fight_word/miss.png': word(say('闪避', '閃避', 'Dodge'), 'lv', 40),
  'fight_word/double_hit.png': word(say('连击', '連擊', 'Combo'), 'thump', 40),
  'fight_word/anti_attack.png': word(say('反击', '反擊', 'Counter'), 'recover', 40),
  'fight_word/pursuit.png': word(say('追击', '追擊', 'Pursuit'), 'behit', 40),
}
export default pictures
