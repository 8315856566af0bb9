/*
 * Describes the baits by item id: icon, quality, texts in three languages and which animals each
 * one attracts. `draws` states the attraction as data, while `effect` is merely the sentence that
 * tells a player about it, so the two have to be changed together.
 */
import { AnimalType } from '../../src/declarations/features/hunting'
import { say, type Words } from '../kit/recipe'

export interface Bait {
  /** In the coloured icon set. */
  picture: string
  /**
   * Of the bait itself. The `quality` inside `draws` is a different thing, the lowest one among
   * the animals that come: the cake has 5 here but draws from 3 on.
   */
  quality: number
  name: Words
  desc: Words
  effect: Words
  /** Whom it draws: a type, or all from a quality on. */
  draws: { type: AnimalType } | { quality: number }
}

/** What a bait adds to the chance of those that it draws. */
export const BAIT_PULL = 2
/** The item that stands for hunting power in rewards and shops. */
export const STAMINA = 3500

/**
 * The ordinary chance plus `BAIT_PULL` makes 1 + 2 = 3 times. That figure is spelled out in each
 * language, so a new value of the constant needs new wording here.
 */
const drawing = (zh: string, tw: string, en: string) =>
  say(`${zh}出现的机会是平时的三倍。`, `${tw}出現的機會是平時的三倍。`, `${en} come three times as often.`)

/**
 * Five baits take one animal type each, and together they cover the types in the animal table. The
 * last goes by quality instead and so cuts across all types.
 */
export const baits: Record<number, Bait> = {
  3501: {
    picture: 'strawberry',
    quality: 2,
    name: say('野草莓', '野草莓', 'Wild berry'),
    desc: say('小小一颗，甜得很。', '小小一顆，甜得很。', 'A small bite for small mouths.'),
    effect: drawing('小型猎物', '小型獵物', 'Small animals'),
    draws: { type: AnimalType.Small },
  },
  3502: {
    picture: 'green-apple',
    quality: 2,
    name: say('青苹果', '青蘋果', 'Crisp apple'),
    desc: say('咬一口，整片草地都听得见。', '咬一口，整片草地都聽得見。', 'Its crunch carries far.'),
    effect: drawing('中型猎物', '中型獵物', 'Medium animals'),
    draws: { type: AnimalType.Medium },
  },
  3503: {
    picture: 'watermelon',
    quality: 3,
    name: say('大西瓜', '大西瓜', 'Juicy melon'),
    desc: say('大胃口需要大诱饵。', '大胃口需要大誘餌。', 'A big bait for a big appetite.'),
    effect: drawing('大型猎物', '大型獵物', 'Large animals'),
    draws: { type: AnimalType.Large },
  },
  3504: {
    picture: 'ear-of-corn',
    quality: 2,
    name: say('甜玉米', '甜玉米', 'Sweet corn'),
    desc: say('金灿灿的，天上也看得见。', '金燦燦的，天上也看得見。', 'So golden that it shows from the sky.'),
    effect: drawing('飞禽', '飛禽', 'Birds'),
    draws: { type: AnimalType.Bird },
  },
  3505: {
    picture: 'honey-pot',
    quality: 3,
    name: say('百花蜜', '百花蜜', 'Wild honey'),
    desc: say('黏糊糊，甜蜜蜜。', '黏糊糊，甜蜜蜜。', 'Sticky, sweet and worth a long crawl.'),
    effect: drawing('带珍珠的虫蟹', '帶珍珠的蟲蟹', 'Critters with pearls'),
    draws: { type: AnimalType.Critter },
  },
  3506: {
    picture: 'shortcake',
    quality: 5,
    name: say('奶油蛋糕', '奶油蛋糕', 'Cream cake'),
    desc: say('再挑剔的家伙也忍不住。', '再挑剔的傢伙也忍不住。', 'Even the fussiest cannot resist.'),
    effect: drawing('史诗及以上的猎物', '史詩及以上的獵物', 'Epic and better animals'),
    draws: { quality: 3 },
  },
}
