/*
 * Holds two pet entries of different shape. The guide has no lines and names a view instead, while
 * the page on converting is plain text.
 */
import { say } from '../kit/recipe'

/**
 * Code that reads content must accept an empty list, as the guide's text isn't here but left to
 * its view_key.
 */
export default {
  QT_FIGHTPET_BASE: { title: say('战宠指南', '戰寵指南', 'Pet Guide'), content: [], view_key: 'FightPetGuideView' },
  QT_FIGHT_PET_CONVERT: {
    title: say('转换说明', '轉換說明', 'About Converting'),
    content: [
      say(
        '1. 史诗及以上的出战战宠，可以转换成同品质的另一种战宠。',
        '1. 史詩及以上的出戰戰寵，可以轉換成同品質的另一種戰寵。',
        '1. A fighting pet of Epic quality or better can become another pet of the same quality.',
      ),
      say(
        '2. 等级、资质和铭文都会保留，技能随战宠改变。',
        '2. 等級、資質和銘文都會保留，技能隨戰寵改變。',
        '2. It keeps its level, aptitude and runes, and gets the skills of its new kind.',
      ),
      say(
        '3. 看到结果后再决定是否接受。保留原战宠时，药水不会返还。',
        '3. 看到結果後再決定是否接受。保留原戰寵時，藥水不會返還。',
        '3. You see the new pet before you decide. The potions are spent either way.',
      ),
    ],
  },
}
