import { AttributeType } from '../../src/declarations/attributes'
import { say, type Words } from '../kit/recipe'

/** The rigs that mounts are drawn on. */
enum Build {
  Mammoth = 1,
  Prowler = 2,
  Dragon = 3,
  Strider = 4,
}
const { Mammoth, Prowler, Dragon, Strider } = Build
const { AT_VAMPIRE, AT_ANTI_ATTACK, AT_DOUBLE_ATTACK, AT_SHUN, AT_CRIT, AT_XUANYUN } = AttributeType

/** What a build is good at: its shares of health, attack and defense, and the talents that one of its kind may have. */
export const tempers: Record<Build, { shares: [number, number, number]; talents: AttributeType[] }> = {
  [Mammoth]: { shares: [1.2, 0.8, 1], talents: [AT_XUANYUN, AT_ANTI_ATTACK] },
  [Prowler]: { shares: [0.9, 1.2, 0.9], talents: [AT_CRIT, AT_VAMPIRE] },
  [Dragon]: { shares: [1, 1.1, 1], talents: [AT_VAMPIRE, AT_DOUBLE_ATTACK] },
  [Strider]: { shares: [1, 1, 1], talents: [AT_SHUN, AT_DOUBLE_ATTACK] },
}

export interface Breed {
  name: Words
  color: number
  res_id: Build
  avatar: number
  /** The mount that it advances into. */
  next?: number
}
const breed = (color: number, res_id: Build, avatar: number, name: Words, next?: number): Breed => ({
  name,
  color,
  res_id,
  avatar,
  next,
})

/** What a new stable has. */
export const FIRST_STALLS = 6

/** By mount id. */
export const herd: Record<number, Breed> = {
  1: breed(0, Strider, 1, say('灰羽渡渡', '灰羽渡渡', 'Dusty Dodo'), 4),
  2: breed(1, Mammoth, 2, say('棕毛猛犸', '棕毛猛獁', 'Woolly Mammoth'), 5),
  3: breed(1, Prowler, 3, say('森林灰狼', '森林灰狼', 'Timber Wolf'), 6),
  4: breed(1, Strider, 2, say('草原飞毛腿', '草原飛毛腿', 'Meadow Strider'), 6),
  5: breed(2, Mammoth, 1, say('象牙猛犸', '象牙猛獁', 'Ivory Mammoth'), 7),
  6: breed(2, Prowler, 2, say('金斑猎豹', '金斑獵豹', 'Sun Leopard'), 8),
  7: breed(3, Mammoth, 3, say('冰霜猛犸', '冰霜猛獁', 'Frost Mammoth'), 9),
  8: breed(3, Dragon, 1, say('翡翠飞龙', '翡翠飛龍', 'Jade Dragon'), 10),
  9: breed(4, Prowler, 1, say('丛林虎王', '叢林虎王', 'Tiger King'), 11),
  10: breed(4, Dragon, 2, say('风暴飞龙', '風暴飛龍', 'Storm Dragon'), 12),
  11: breed(5, Strider, 3, say('烈焰神鸟', '烈焰神鳥', 'Firebird')),
  12: breed(5, Dragon, 3, say('熔岩巨龙', '熔岩巨龍', 'Lava Dragon')),
}

export interface Skin {
  name: Words
  item_id: number
  quality: number
  res_id: Build
  avatar: number
  attrs: [type: number, value: number][]
}

const { AT_HP, AT_ATTACK, AT_DEFENSE } = AttributeType

/** In the order that messages count them; a skin's facade id is its place + 1. */
export const skins: Skin[] = [
  {
    name: say('粉樱火烈鸟', '粉櫻紅鶴', 'Flamingo'),
    item_id: 3141,
    quality: 3,
    res_id: Strider,
    avatar: 4,
    attrs: [
      [AT_HP, 300],
      [AT_SHUN, 100],
    ],
  },
  {
    name: say('雪山白虎', '雪山白虎', 'Snow Tiger'),
    item_id: 3142,
    quality: 5,
    res_id: Prowler,
    avatar: 4,
    attrs: [
      [AT_HP, 400],
      [AT_ATTACK, 60],
      [AT_CRIT, 100],
    ],
  },
  {
    name: say('黄金猛犸', '黃金猛獁', 'Gold Mammoth'),
    item_id: 3143,
    quality: 5,
    res_id: Mammoth,
    avatar: 4,
    attrs: [
      [AT_HP, 600],
      [AT_DEFENSE, 30],
      [AT_XUANYUN, 100],
    ],
  },
  {
    name: say('星夜飞龙', '星夜飛龍', 'Star Dragon'),
    item_id: 3144,
    quality: 6,
    res_id: Dragon,
    avatar: 4,
    attrs: [
      [AT_HP, 800],
      [AT_ATTACK, 100],
      [AT_DEFENSE, 40],
      [AT_DOUBLE_ATTACK, 150],
    ],
  },
]

/** The item that brings a mount, as a reward. */
export const mountItem = (mount_id: number): number => 3120 + mount_id
