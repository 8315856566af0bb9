/** Masks tell capitals from small letters, so an English word is written for both. */
const anyCase = (pattern: string) => pattern.replace(/[a-z]/g, letter => `[${letter}${letter.toUpperCase()}]`)
const word = (letters: string) => `\\b${anyCase(letters)}\\b`

/** What nobody may say. Players of all languages meet in one chat, so each language has all the patterns. */
export default {
  need_filter: 1,
  check_mask_weight: 1,
  MASK: [
    anyCase('fuck(ing|ers?|ed)?'),
    ...['(bull)?shit(ty)?', 'bitch(es)?', 'assholes?', 'bastards?', 'cunts?', 'whores?'].map(word),
    `${anyCase('(https?://|www\\.)')}[!-~]+`,
    '[傻煞][逼比屄]',
    '[操草艹]你[妈媽]?',
    '他[妈媽]的',
    '[脑腦][残殘]',
    '[贱賤]人',
    '外[挂掛]',
    '代[充练練]',
  ],
}
