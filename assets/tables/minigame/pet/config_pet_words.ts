/*
 * Puts the hunting and lodge texts into one table, where a lodge text replaces a hunting text of
 * the same key, and lists bait effects by bait id.
 */
import { baits } from '../../../hunting/baits'
import { lodgeWords } from '../../../hunting/lodge/words'
import { attrNames, huntWords } from '../../../hunting/words'
import { say } from '../../../kit/recipe'

export default {
  words: { ...huntWords, ...lodgeWords } as typeof huntWords,
  tools_name: [
    say('藤篮', '藤籃', 'Basket'),
    say('绳索', '繩索', 'Rope'),
    say('猎靴', '獵靴', 'Boots'),
    say('号角', '號角', 'Horn'),
  ],
  attr_name: attrNames,
  food_words: Object.fromEntries(Object.entries(baits).map(([id, { effect }]) => [id, effect])),
}
