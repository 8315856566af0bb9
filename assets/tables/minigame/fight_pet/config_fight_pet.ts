/*
 * Joins the pet collection, exploration and runes into one table, with their words and tab names.
 */
import { say, type Words } from '../../../kit/recipe'
import collection from '../../../pets/collection'
import exploration from '../../../pets/exploration'
import explorationWords from '../../../pets/exploration-words'
import runes from '../../../pets/runes'
import words from '../../../pets/words'

/**
 * Later spreads win: a key in runes replaces one in exploration, and explorationWords replace
 * words.
 */
export default {
  ...collection,
  ...exploration,
  ...runes,
  FightPetWords: { ...words, ...explorationWords } as Record<number, Words | string>,
  FightPetTab: {
    1: say('战宠', '戰寵', 'Pets'),
    2: say('洗练', '洗練', 'Reroll'),
    3: say('升级', '升級', 'Upgrade'),
    4: say('铭文', '銘文', 'Runes'),
  } as Record<number, Words>,
}
