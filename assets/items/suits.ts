/*
 * Defines the suits that change a player's look, and derives from them the items that unlock their
 * parts. The function suit spreads fixed base values over four parts and scales them by quality.
 * The place of a suit in the list suits then numbers everything else: its look is FIRST_SUIT plus
 * the place, and partItem computes the item ids from the same place. New suits therefore go at the
 * end, as the last one shows, which has quality 5 after one of 8.
 */
import { AttributeType as Type } from '../../src/declarations/attributes'
import { MINI_EQUIP_TYPE as Position } from '../../src/declarations/equipment'
import { ItemNologicSubType } from '../../src/declarations/items'
import { say, type Words } from '../kit/recipe'
import { type Items, item } from './item'

type Attribute = [type: Type, value: number]

export interface Suit {
  name: Words
  quality: number
  parts: { position: Position; name: Words; attributes: Attribute[] }[]
}

/** From this number on looks belong to suits. */
export const FIRST_SUIT = 201
/**
 * Each suit has a block of 20 ids, so a position has to stay below 20. The suit at place 2 has its
 * items at 4240 plus the position.
 */
const FIRST_ITEM = 4200

/** Attack and defence, health and one thing that the suit is good at; the more precious, the more of each. */
function suit(
  quality: number,
  name: Words,
  [weapon, shield, helmet, armor]: Words[],
  special: Type,
  guard: Type,
): Suit {
  // The factor is 1 at quality 2 and 8 at quality 5, where an attack of 40 becomes 320. At quality
  // 3 it is about 2.83, which makes 113. Quality 1 would give nothing, and anything lower NaN.
  const part = (position: Position, name: Words, ...attributes: Attribute[]) => ({
    position,
    name,
    attributes: attributes.map(([type, value]): Attribute => [type, Math.round(value * (quality - 1) ** 1.5)]),
  })
  // The special attribute goes to weapon and helmet, the guard to shield and armor, each with 35
  // on the first and 20 on the second. The four names have to come in this order, since they are
  // told apart by place alone.
  return {
    name,
    quality,
    parts: [
      part(Position.ME_TYPE_WEAPON, weapon!, [Type.AT_ATTACK, 40], [special, 35]),
      part(Position.ME_TYPE_SHIELD, shield!, [Type.AT_DEFENSE, 30], [guard, 35]),
      part(Position.ME_TYPE_HELMET, helmet!, [Type.AT_HP, 300], [special, 20]),
      part(Position.ME_TYPE_ARMOR, armor!, [Type.AT_HP, 400], [guard, 20]),
    ],
  }
}

/** In the order of their looks. */
export const suits: Suit[] = [
  suit(
    3,
    say('竹林侠客', '竹林俠客', 'Bamboo Wanderer'),
    [
      say('青竹棒', '青竹棒', 'Bamboo staff'),
      say('竹编圆盾', '竹編圓盾', 'Bamboo buckler'),
      say('熊猫头套', '熊貓頭套', 'Panda hood'),
      say('侠客短打', '俠客短打', "Wanderer's garb"),
    ],
    Type.AT_ANTI_ATTACK,
    Type.AT_IGNORE_ANTI_ATTACK,
  ),
  suit(
    4,
    say('远洋船长', '遠洋船長', 'Sea Captain'),
    [
      say('船长弯刀', '船長彎刀', "Captain's cutlass"),
      say('舵轮盾', '舵輪盾', 'Helm shield'),
      say('船长帽', '船長帽', "Captain's hat"),
      say('船长礼服', '船長禮服', "Captain's coat"),
    ],
    Type.AT_DOUBLE_ATTACK,
    Type.AT_IGNORE_DOUBLE_ATTACK,
  ),
  suit(
    5,
    say('南瓜巫师', '南瓜巫師', 'Pumpkin Wizard'),
    [
      say('月光魔杖', '月光魔杖', 'Moonlight staff'),
      say('南瓜灯盾', '南瓜燈盾', 'Lantern shield'),
      say('巫师尖帽', '巫師尖帽', "Wizard's hat"),
      say('巫师长袍', '巫師長袍', "Wizard's robe"),
    ],
    Type.AT_VAMPIRE,
    Type.AT_IGNORE_VAMPIRE,
  ),
  suit(
    6,
    say('冰晶王子', '冰晶王子', 'Frost Royal'),
    [
      say('冰晶剑', '冰晶劍', 'Icicle sword'),
      say('雪花盾', '雪花盾', 'Snowflake shield'),
      say('冰晶王冠', '冰晶王冠', 'Crown of frost'),
      say('霜雪战袍', '霜雪戰袍', 'Frozen robe'),
    ],
    Type.AT_XUANYUN,
    Type.AT_IGNORE_XUANYUN,
  ),
  suit(
    7,
    say('赤焰龙王', '赤焰龍王', 'Dragon Lord'),
    [
      say('龙焰剑', '龍焰劍', 'Dragonfire'),
      say('龙瞳盾', '龍瞳盾', 'Dragon eye'),
      say('龙角盔', '龍角盔', 'Dragonhorn helm'),
      say('龙鳞战甲', '龍鱗戰甲', 'Dragonscale mail'),
    ],
    Type.AT_CRIT,
    Type.AT_IGNORE_CRIT,
  ),
  suit(
    8,
    say('星梦独角兽', '星夢獨角獸', 'Dream Unicorn'),
    [
      say('星星魔杖', '星星魔杖', 'Star wand'),
      say('彩虹盾', '彩虹盾', 'Rainbow shield'),
      say('独角兽头套', '獨角獸頭套', 'Unicorn hood'),
      say('梦幻礼服', '夢幻禮服', 'Dream dress'),
    ],
    Type.AT_SHUN,
    Type.AT_IGNORE_SHUN,
  ),
  suit(
    5,
    say('丰收农夫', '豐收農夫', 'Harvest Farmer'),
    [
      say('干草叉', '乾草叉', 'Pitchfork'),
      say('向日葵盾', '向日葵盾', 'Sunflower shield'),
      say('草帽', '草帽', 'Straw hat'),
      say('背带裤', '背帶褲', 'Overalls'),
    ],
    Type.AT_DOUBLE_ATTACK,
    Type.AT_IGNORE_DOUBLE_ATTACK,
  ),
]

/** What unlocks a part when a player gets it. */
export const partItem = (suit: number, position: Position): number => FIRST_ITEM + 20 * suit + position

/**
 * flatMap joins the four pairs of each suit into one list for Object.fromEntries. As item has no
 * parameter for exvalue, the position is added around its result. The Pumpkin Wizard at place 2
 * has look 203, which appears both in the icon and as the value.
 */
const items: Items = Object.fromEntries(
  suits.flatMap(({ name, quality, parts }, place) =>
    parts.map(part => [
      partItem(place, part.position),
      {
        ...item(
          `look_${part.position}_${FIRST_SUIT + place}`,
          quality,
          part.name,
          say(
            `“${name.zh}”套装的外观，获得即解锁。`,
            `「${name.tw}」套裝的外觀，獲得即解鎖。`,
            `Part of the suit "${name.en}".`,
          ),
          ItemNologicSubType.NPMIT_EQUIP_APPEARANCE,
          FIRST_SUIT + place,
        ),
        exvalue: part.position,
      },
    ]),
  ),
)
export default items
