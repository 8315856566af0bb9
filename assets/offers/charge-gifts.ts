import { IconType } from '../../src/declarations/IconType'
import { say, type Words } from '../kit/recipe'
import { GRAIN, STONE, WOOD } from '../manor/goods'
import { candles, feathers, goldFeathers, mountFeed, type Reward, starDust } from './goods'

interface ChargeGift {
  /** On its tab. */
  name: Words
  title: Words
  slogan: Words
  icon: string
  /** It comes some levels after this feature has opened. */
  feature: IconType
  delay: number
  /** Of its first step, and worth some 240 shells; the later ones hold a multiple. */
  reward: Reward
}

/** By `ChargeGiftType`. */
export const chargeGifts: ChargeGift[] = [
  {
    name: say('家园', '家園', 'Hut'),
    title: say('家园礼包', '家園禮包', 'Hut Pack'),
    slogan: say('安家落户，样样不缺', '安家落戶，樣樣不缺', 'Everything a new home needs'),
    icon: 'house-with-garden',
    feature: IconType.Home,
    delay: 0,
    reward: [WOOD, 600],
  },
  {
    name: say('工匠', '工匠', 'Builder'),
    title: say('工匠礼包', '工匠禮包', "Builder's Pack"),
    slogan: say('时间就是贝壳', '時間就是貝殼', 'Less waiting, more building'),
    icon: 'hammer-and-wrench',
    feature: IconType.Home,
    delay: 4,
    reward: [STONE, 600],
  },
  {
    name: say('丰收', '豐收', 'Harvest'),
    title: say('丰收礼包', '豐收禮包', 'Harvest Pack'),
    slogan: say('满载而归的好日子', '滿載而歸的好日子', 'Bring a full cart home'),
    icon: 'sheaf-of-rice',
    feature: IconType.Home,
    delay: 8,
    reward: [GRAIN, 450],
  },
  {
    name: say('飞羽', '飛羽', 'Feathers'),
    title: say('飞羽礼包', '飛羽禮包', 'Feather Pack'),
    slogan: say('羽翼渐丰，一飞冲天', '羽翼漸豐，一飛沖天', 'Let your wings grow'),
    icon: 'feather',
    feature: IconType.Wing,
    delay: 1,
    reward: feathers(240),
  },
  {
    name: say('神翼', '神翼', 'Wings'),
    title: say('神翼礼包', '神翼禮包', 'Wing Pack'),
    slogan: say('突破在即，只差金羽', '突破在即，只差金羽', 'The next breakthrough is near'),
    icon: 'wings',
    feature: IconType.Wing,
    delay: 7,
    reward: goldFeathers(10),
  },
  {
    name: say('坐骑', '坐騎', 'Mount'),
    title: say('坐骑礼包', '坐騎禮包', 'Mount Pack'),
    slogan: say('吃得饱，跑得快', '吃得飽，跑得快', 'A well-fed mount runs far'),
    icon: 'carousel-horse',
    feature: IconType.Mount,
    delay: 7,
    reward: mountFeed(2400),
  },
  {
    name: say('星石', '星石', 'Runestone'),
    title: say('星石礼包', '星石禮包', 'Runestone Pack'),
    slogan: say('点亮你的星图', '點亮你的星圖', 'Light up your star map'),
    icon: 'glowing-star',
    feature: IconType.StarStone,
    delay: 1,
    reward: starDust(120),
  },
  {
    name: say('图腾', '圖騰', 'Totem'),
    title: say('图腾礼包', '圖騰禮包', 'Totem Pack'),
    slogan: say('唤醒沉睡的力量', '喚醒沉睡的力量', 'Wake the sleeping stones'),
    icon: 'moai',
    feature: IconType.Totems,
    delay: 1,
    reward: candles(12),
  },
]
