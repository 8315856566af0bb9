/*
 * Holds the data of the wings: skins that carry one attribute type each, and looks that bring a
 * list of attribute values. No row has an id written in it. The numbers of a look are worked out
 * from its place in the list, so the order of the rows is part of the data.
 */
import { AttributeType as Attr, SEC_PERCENT_ATTR_START_CONFIG_INDEX as BONUS } from '../../src/declarations/attributes'
import { StructSize } from '../../src/net/StructSize'
import { say, type Words } from '../kit/recipe'

export const FEATHER = 3010
export const GOLD_FEATHER = 3011
export const WIND = 3151
const FIRST_LOOK_ITEM = 3152

/** By their id. Everybody has the first; the price is in shells. */
export const skins: [name: Words, quality: number, price: number, attr_type: Attr][] = [
  [say('流云之翼', '流雲之翼', 'Cloud Wings'), 1, 0, Attr.AT_IGNORE_SHUN],
  [say('樱霞之翼', '櫻霞之翼', 'Blossom Wings'), 2, 200, Attr.AT_IGNORE_VAMPIRE],
  [say('勇者披风', '勇者披風', "Hero's Cape"), 2, 200, Attr.AT_IGNORE_ANTI_ATTACK],
  [say('月光蝶翼', '月光蝶翼', 'Moon Butterfly'), 3, 600, Attr.AT_IGNORE_DOUBLE_ATTACK],
  [say('暗夜龙翼', '暗夜龍翼', 'Dragon Wings'), 4, 1200, Attr.AT_IGNORE_XUANYUN],
  [say('玄龟宝甲', '玄龜寶甲', 'Turtle Shell'), 4, 1200, Attr.AT_IGNORE_CRIT],
  [say('金乌之翼', '金烏之翼', 'Sun Wings'), 5, 2400, Attr.AT_IGNORE_SHUN],
  [say('帝王蝶翼', '帝王蝶翼', 'Monarch Wings'), 6, 3600, Attr.AT_IGNORE_CRIT],
]

/**
 * New rows belong at the end: one put in between would move the id, picture and item of those
 * behind it. A type with BONUS added counts apart from the plain one, so Starry Wings can hold
 * both AT_HP and BONUS + AT_HP.
 */
const looks: [name: Words, quality: number, attrs: [type: number, value: number][]][] = [
  [
    say('翠叶之翼', '翠葉之翼', 'Leaf Wings'),
    3,
    [
      [Attr.AT_HP, 600],
      [Attr.AT_DEFENSE, 30],
    ],
  ],
  [
    say('冰晶之翼', '冰晶之翼', 'Frost Wings'),
    4,
    [
      [Attr.AT_HP, 900],
      [Attr.AT_DEFENSE, 60],
      [Attr.AT_IGNORE_CRIT, 100],
    ],
  ],
  [
    say('烈焰之翼', '烈焰之翼', 'Flame Wings'),
    5,
    [
      [Attr.AT_ATTACK, 160],
      [Attr.AT_CRIT, 100],
      [BONUS + Attr.AT_ATTACK, 100],
    ],
  ],
  [
    say('星河之翼', '星河之翼', 'Starry Wings'),
    6,
    [
      [Attr.AT_HP, 1600],
      [Attr.AT_ATTACK, 160],
      [Attr.AT_SHUN, 100],
      [BONUS + Attr.AT_HP, 200],
    ],
  ],
]

/** By their index. Like a skin's, the picture of each has its id plus 1: that is how a battle report names it. */
export const facades = looks.map(([name, quality, attrs], index) => {
  // Flame Wings have index 2: id start + 2, avatar start + 3, item 3154. That avatar is also the
  // id of Starry Wings, so never mix the two fields.
  const id = StructSize.WING_FACADE_START_INDEX + index
  return { id, avatar: id + 1, item_id: FIRST_LOOK_ITEM + index, name, quality, attrs }
})
