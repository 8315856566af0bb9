/*
 * Describes the equipment of the game: how each piece looks and is called, which id it has and how
 * strong it is. A piece is identified by three numbers, its position, tier and quality, and the
 * functions here derive everything from them without any stored state. equipId packs the three
 * into one number, pieceOf picks name and look from the ranked lists in pieces, and specialsOf
 * goes by quality alone. attributesOf differs in taking a level instead of a tier; tiers
 * translates one into the other, so tier 0 is level 1 and tier 12 is level 120.
 */
import { MINI_EQUIP_TYPE } from '../../src/declarations/equipment'
import { say, type Words } from '../kit/recipe'

/** The twelve suits, from plain to precious. The number of each is that of its dyes. */
const suits = [
  say('学徒', '學徒', 'Novice'),
  say('铁卫', '鐵衛', 'Ironguard'),
  say('翠林', '翠林', 'Greenwood'),
  say('苍澜', '蒼瀾', 'Tidecaller'),
  say('紫晶', '紫晶', 'Amethyst'),
  say('樱歌', '櫻歌', 'Blossom'),
  say('炽阳', '熾陽', 'Sunfire'),
  say('赤龙', '赤龍', 'Red Dragon'),
  say('黄金', '黃金', 'Golden'),
  say('幻海', '幻海', 'Dreamsea'),
  say('夜帝', '夜帝', 'Night King'),
  say('天穹', '天穹', 'Skyborn'),
]

/**
 * The rank of a piece is its place in its list and not its look: the Novice Blade has look 12 and
 * still comes first among the weapons. Reordering a list therefore changes what players of a given
 * tier and quality see, while changing a look only swaps the picture.
 */
export interface Piece {
  name: Words
  /** What the icon shows, and for weapon, shield, helmet and armour also the figure. */
  look: number
}

const piece = (look: number, zh: string, tw: string, en: string): Piece => ({ look, name: say(zh, tw, en) })
/**
 * Here rank and look are the same number, 0 to 11, because both come from the place in suits. The
 * hand-written lists use looks 1 to 12 instead. Chinese names are joined without a space, English
 * ones with one: the first necklace becomes "Novice Necklace".
 */
const ofEachSuit = (zh: string, tw: string, en: string) =>
  suits.map((suit, look) => piece(look, suit.zh + zh, suit.tw + tw, `${suit.en} ${en}`))

/** What is worn where, from plain to precious. */
export const pieces: Record<MINI_EQUIP_TYPE, Piece[]> = {
  [MINI_EQUIP_TYPE.ME_TYPE_WEAPON]: [
    piece(12, '学徒短剑', '學徒短劍', 'Novice Blade'),
    piece(1, '蓝锋长剑', '藍鋒長劍', 'Bluesteel Sword'),
    piece(2, '樵夫战斧', '樵夫戰斧', "Woodcutter's Axe"),
    piece(3, '青叶之刃', '青葉之刃', 'Greenleaf'),
    piece(4, '碎岩战锤', '碎岩戰錘', 'Rockbreaker'),
    piece(9, '幻海之剑', '幻海之劍', 'Dreamsea Sword'),
    piece(6, '霜语法杖', '霜語法杖', 'Frostwhisper'),
    piece(5, '焰舌', '焰舌', 'Flametongue'),
    piece(10, '夜帝之剑', '夜帝之劍', 'Night King Sword'),
    piece(7, '星歌', '星歌', 'Starsong'),
    piece(8, '金狮巨斧', '金獅巨斧', 'Golden Lion Axe'),
    piece(11, '天穹圣剑', '天穹聖劍', 'Skyborn Sword'),
  ],
  [MINI_EQUIP_TYPE.ME_TYPE_SHIELD]: [
    piece(12, '学徒木盾', '學徒木盾', 'Novice Shield'),
    piece(2, '橡木圆盾', '橡木圓盾', 'Oak Buckler'),
    piece(1, '蓝星盾', '藍星盾', 'Bluestar Shield'),
    piece(4, '翠林塔盾', '翠林塔盾', 'Greenwood Tower'),
    piece(3, '赤月盾', '赤月盾', 'Redmoon Shield'),
    piece(9, '幻海之盾', '幻海之盾', 'Dreamsea Shield'),
    piece(5, '紫晶圆盾', '紫晶圓盾', 'Amethyst Buckler'),
    piece(7, '暗月盾', '暗月盾', 'Darkmoon Shield'),
    piece(10, '夜帝之盾', '夜帝之盾', 'Night King Shield'),
    piece(6, '白星塔盾', '白星塔盾', 'Whitestar Tower'),
    piece(8, '金阳圆盾', '金陽圓盾', 'Goldsun Buckler'),
    piece(11, '天穹圣盾', '天穹聖盾', 'Skyborn Shield'),
  ],
  [MINI_EQUIP_TYPE.ME_TYPE_NECKLACE]: ofEachSuit('项链', '項鍊', 'Necklace'),
  [MINI_EQUIP_TYPE.ME_TYPE_WRIST]: ofEachSuit('护腕', '護腕', 'Bracer'),
  [MINI_EQUIP_TYPE.ME_TYPE_ORNAMENTS]: ofEachSuit('戒指', '戒指', 'Ring'),
  [MINI_EQUIP_TYPE.ME_TYPE_SHOULDER]: ofEachSuit('披风', '披風', 'Cloak'),
  [MINI_EQUIP_TYPE.ME_TYPE_HELMET]: [
    piece(12, '学徒皮盔', '學徒皮盔', 'Novice Cap'),
    piece(4, '小熊兜帽', '小熊兜帽', 'Cub Hood'),
    piece(1, '红翎盔', '紅翎盔', 'Redplume Helm'),
    piece(2, '蛮牛角盔', '蠻牛角盔', 'Bullhorn Helm'),
    piece(9, '幻海之盔', '幻海之盔', 'Dreamsea Helm'),
    piece(3, '飞羽盔', '飛羽盔', 'Featherwing Helm'),
    piece(5, '翠玉王冠', '翠玉王冠', 'Jade Crown'),
    piece(6, '雪熊兜帽', '雪熊兜帽', 'Snowbear Hood'),
    piece(10, '夜帝之盔', '夜帝之盔', 'Night King Helm'),
    piece(7, '魔角战盔', '魔角戰盔', 'Demonhorn Helm'),
    piece(8, '金翎王盔', '金翎王盔', 'Goldwing Helm'),
    piece(11, '天穹圣盔', '天穹聖盔', 'Skyborn Helm'),
  ],
  [MINI_EQUIP_TYPE.ME_TYPE_ARMOR]: [
    piece(12, '学徒布衣', '學徒布衣', 'Novice Tunic'),
    piece(2, '游侠绿衣', '遊俠綠衣', 'Ranger Tunic'),
    piece(1, '蓝卫战袍', '藍衛戰袍', 'Blueguard Tabard'),
    piece(6, '熊皮大衣', '熊皮大衣', 'Bearskin Coat'),
    piece(9, '幻海战甲', '幻海戰甲', 'Dreamsea Armor'),
    piece(3, '紫罗兰长袍', '紫羅蘭長袍', 'Violet Robe'),
    piece(7, '樱歌礼袍', '櫻歌禮袍', 'Blossom Robe'),
    piece(4, '暗卫战甲', '暗衛戰甲', 'Shadowguard Mail'),
    piece(10, '夜帝战甲', '夜帝戰甲', 'Night King Armor'),
    piece(5, '白银圣袍', '白銀聖袍', 'Silver Vestment'),
    piece(8, '黄金战甲', '黃金戰甲', 'Golden Plate'),
    piece(11, '天穹圣甲', '天穹聖甲', 'Skyborn Armor'),
  ],
  [MINI_EQUIP_TYPE.ME_TYPE_GLOVE]: ofEachSuit('手套', '手套', 'Gloves'),
  [MINI_EQUIP_TYPE.ME_TYPE_BELT]: ofEachSuit('腰带', '腰帶', 'Belt'),
  [MINI_EQUIP_TYPE.ME_TYPE_TROUSERS]: ofEachSuit('护腿', '護腿', 'Greaves'),
  [MINI_EQUIP_TYPE.ME_TYPE_SHOES]: ofEachSuit('战靴', '戰靴', 'Boots'),
}

/**
 * These follow the same order as the keys of pieces and weights. An entry carries no position of
 * its own, so moving one would attach its label to another place on the body.
 */
export const positions = [
  say('武器', '武器', 'Weapon'),
  say('盾牌', '盾牌', 'Shield'),
  say('项链', '項鍊', 'Necklace'),
  say('护腕', '護腕', 'Bracer'),
  say('戒指', '戒指', 'Ring'),
  say('披风', '披風', 'Cloak'),
  say('头盔', '頭盔', 'Helmet'),
  say('衣服', '衣服', 'Armor'),
  say('手套', '手套', 'Gloves'),
  say('腰带', '腰帶', 'Belt'),
  say('护腿', '護腿', 'Greaves'),
  say('鞋子', '鞋子', 'Boots'),
]

/** Levels at which pieces get better. */
export const tiers = Array.from({ length: 21 }, (_, tier) => Math.max(1, tier * 10))
/**
 * Counted from 0, the best quality is 8. Together with the 3 steps that the highest tiers add in
 * pieceOf, it lands exactly on 11, the last of the twelve pieces. equipId leaves one decimal digit
 * for quality, so more than ten qualities would run into the ids of the next tier.
 */
export const qualities = 9

/**
 * Each position has a block of 1000 ids, of which the highest tier and quality use up to 208. For
 * example, position 3, tier 12 and quality 5 give 50000 + 3000 + 120 + 5 = 53125. A position above
 * 15 would leave the 16-bit range.
 */
const FIRST_ID = 50_000
/** 16 bits hold every id. */
export const equipId = (position: number, tier: number, quality: number) =>
  FIRST_ID + position * 1000 + tier * 10 + quality

/** Speed, health, attack and defence of a plain piece of the first level. */
const weights: Record<MINI_EQUIP_TYPE, number[]> = {
  [MINI_EQUIP_TYPE.ME_TYPE_WEAPON]: [2, 20, 12, 0],
  [MINI_EQUIP_TYPE.ME_TYPE_SHIELD]: [1, 60, 2, 6],
  [MINI_EQUIP_TYPE.ME_TYPE_NECKLACE]: [2, 30, 8, 1],
  [MINI_EQUIP_TYPE.ME_TYPE_WRIST]: [2, 40, 5, 3],
  [MINI_EQUIP_TYPE.ME_TYPE_ORNAMENTS]: [2, 30, 8, 1],
  [MINI_EQUIP_TYPE.ME_TYPE_SHOULDER]: [2, 50, 3, 4],
  [MINI_EQUIP_TYPE.ME_TYPE_HELMET]: [1, 60, 3, 5],
  [MINI_EQUIP_TYPE.ME_TYPE_ARMOR]: [1, 80, 2, 6],
  [MINI_EQUIP_TYPE.ME_TYPE_GLOVE]: [3, 30, 7, 1],
  [MINI_EQUIP_TYPE.ME_TYPE_BELT]: [1, 70, 2, 5],
  [MINI_EQUIP_TYPE.ME_TYPE_TROUSERS]: [1, 60, 3, 5],
  [MINI_EQUIP_TYPE.ME_TYPE_SHOES]: [4, 40, 4, 3],
}

/** Each level adds a little more than the last; a quality is worth some fifteen levels. */
export function attributesOf(position: MINI_EQUIP_TYPE, level: number, quality: number): number[] {
  // Level 1 yields a factor of exactly 1, so a piece of quality 0 then has just its weights. Level
  // 11 yields 1 + 1.8 + 0.4 = 3.2.
  const growth = 1 + 0.18 * (level - 1) + 0.004 * (level - 1) ** 2
  const better = 1 + 0.3 * quality
  // Speed comes first in weights and is told apart by that index alone. It gains a flat 4% of its
  // weight per level and skips the quadratic growth. A weapon of level 11 and quality 2 gets speed
  // 2 × 1.4 × 1.6 = 4.48, so 4, and attack 12 × 3.2 × 1.6 = 61.44, so 61. A weight of 0 stays 0 at
  // any level.
  return weights[position].map((weight, type) =>
    Math.round(type === 0 ? weight * (1 + 0.04 * (level - 1)) * better : weight * growth * better),
  )
}

/** Good pieces reach precious looks earlier. */
export const pieceOf = (position: MINI_EQUIP_TYPE, tier: number, quality: number): Piece =>
  pieces[position][Math.min(11, quality + Math.floor((tier * 4) / tiers.length))]!

/** How many special attributes: blue pieces have one, golden ones two. */
export const specialsOf = (quality: number) => (quality >= 4 ? 2 : quality >= 2 ? 1 : 0)
