/*
 * Numbers the gems and holds the data of their holes and suits. gemId packs four parts into one
 * id, and fullSet calls it for each entry of stones, whose index is the hole. LEVELS and STARS are
 * lists of valid values, but their lengths also set the step sizes of the packing, so the limits
 * they come from shape the ids too. suits takes no part in this: the packing counts by SUIT_NUM
 * and not by the length of that list.
 */
import { AttributeType as AT, SEC_PERCENT_ATTR_START_CONFIG_INDEX as BONUS } from '../../src/declarations/attributes'
import { SUIT_NUM } from '../../src/declarations/features/gemstones'
import { StructSize } from '../../src/net/StructSize'
import { say, type Words } from '../kit/recipe'

/**
 * These three numbers lie below 40001, the lowest id that gemId gives for a valid gem, so they
 * can't clash with one.
 */
export const DUST = 3901
export const PICK = 3902
export const TOKEN = 3903

/**
 * Counts from 1 because the index starts at 0: upTo(3) gives [1, 2, 3], and upTo(0) an empty list.
 */
export const upTo = (count: number): number[] => Array.from({ length: count }, (_, i) => i + 1)
export const STARS = upTo(StructSize.MAX_GEMSTONE_STAR)
export const LEVELS = upTo(StructSize.MAX_GEMSTONE_LEVEL)
export const SUITS = upTo(SUIT_NUM)

/** One for each hole, with the attribute that it gives at one star. */
export const stones: { name: Words; color: string; attr: AT; value: number }[] = [
  { name: say('红宝石', '紅寶石', 'Ruby'), color: '#f2415a', attr: AT.AT_ATTACK, value: 60 },
  { name: say('琥珀', '琥珀', 'Amber'), color: '#ffa81e', attr: AT.AT_DEFENSE, value: 50 },
  { name: say('翡翠', '翡翠', 'Emerald'), color: '#2fc46a', attr: AT.AT_HP, value: 600 },
  { name: say('海蓝石', '海藍石', 'Aquamarine'), color: '#2fd0dc', attr: AT.AT_ATTACK_SPEED, value: 10 },
  { name: say('蓝宝石', '藍寶石', 'Sapphire'), color: '#3c78f0', attr: AT.AT_HP, value: 600 },
  { name: say('紫水晶', '紫水晶', 'Amethyst'), color: '#a65cf0', attr: AT.AT_ATTACK, value: 60 },
]

/**
 * The hole counts from 0, as it is an index into stones. The other three count from 1, so gemId
 * takes 1 off each of them.
 */
export interface GemKind {
  pos_type: number
  level: number
  star: number
  suit_id: number
}

/**
 * The id of hole 0, level 1, star 1 and suit 1, where all that gemId adds comes to zero.
 */
const FIRST_GEM = 40_001
/**
 * The suit moves fastest, then star, level and hole. One star more adds SUIT_NUM, so hole 0, level
 * 1, star 2, suit 1 is 40001 + SUIT_NUM. Ranges aren't checked: a star above the highest gives the
 * id of star 1 at the next level. A change to the number of suits, stars or levels renumbers
 * existing gems.
 */
export const gemId = ({ pos_type, level, star, suit_id }: GemKind): number =>
  FIRST_GEM + ((pos_type * LEVELS.length + level - 1) * STARS.length + star - 1) * SUIT_NUM + suit_id - 1

/** The same gem for each of the six holes. */
export const fullSet = (kind: Omit<GemKind, 'pos_type'>): number[] =>
  stones.map((_, pos_type) => gemId({ ...kind, pos_type }))

interface Suit {
  name: Words
  icon: string
  /** What two and four pieces raise. */
  attrs: [two: number, four: AT]
  /** Six pieces: its name, and the two attributes that it raises. */
  skill: [name: Words, first: AT, second: AT]
}

/**
 * The rest parameter gathers the last three arguments into the skill tuple, so they must come as
 * name, first attribute, second attribute.
 */
const suit = (name: Words, icon: string, attrs: Suit['attrs'], ...skill: Suit['skill']): Suit => ({
  name,
  icon,
  attrs,
  skill,
})
/**
 * Shifted by BONUS, these are plain numbers and no longer members of AT, which is why the first
 * place of attrs is typed as number. Each suit uses one of them for two pieces and an unshifted AT
 * for four.
 */
const [HP, ATTACK, DEFENSE] = [BONUS + AT.AT_HP, BONUS + AT.AT_ATTACK, BONUS + AT.AT_DEFENSE]

/** By suit id - 1. */
export const suits: Suit[] = [
  suit(
    say('烈焰', '烈焰', 'Flame'),
    'fire',
    [ATTACK, AT.AT_CRIT],
    say('燎原', '燎原', 'Wildfire'),
    AT.AT_TYRANNY,
    AT.AT_DAMAGE_ADD,
  ),
  suit(
    say('潮汐', '潮汐', 'Tide'),
    'water-wave',
    [HP, AT.AT_VAMPIRE],
    say('涨潮', '漲潮', 'High Tide'),
    AT.AT_VAMPIRE,
    AT.AT_DAMAGE_SUB,
  ),
  suit(
    say('磐石', '磐石', 'Rock'),
    'rock',
    [DEFENSE, AT.AT_ANTI_ATTACK],
    say('壁垒', '壁壘', 'Bulwark'),
    AT.AT_DAMAGE_SUB,
    AT.AT_CHARITY,
  ),
  suit(
    say('疾风', '疾風', 'Gale'),
    'tornado',
    [ATTACK, AT.AT_DOUBLE_ATTACK],
    say('旋风', '旋風', 'Whirlwind'),
    AT.AT_SPEEDUP,
    AT.AT_DOUBLE_ATTACK,
  ),
  suit(
    say('雷霆', '雷霆', 'Storm'),
    'high-voltage',
    [ATTACK, AT.AT_XUANYUN],
    say('霹雳', '霹靂', 'Thunderclap'),
    AT.AT_XUANYUN,
    AT.AT_SPEEDUP,
  ),
  suit(
    say('寒霜', '寒霜', 'Frost'),
    'snowflake',
    [DEFENSE, AT.AT_IGNORE_DOUBLE_ATTACK],
    say('冰甲', '冰甲', 'Ice Armor'),
    AT.AT_DAMAGE_SUB,
    AT.AT_ANTI_ATTACK,
  ),
  suit(
    say('幸运', '幸運', 'Clover'),
    'four-leaf-clover',
    [HP, AT.AT_SHUN],
    say('好运', '好運', 'Lucky Break'),
    AT.AT_SHUN,
    AT.AT_CRIT,
  ),
  suit(
    say('骄阳', '驕陽', 'Sun'),
    'sun',
    [ATTACK, AT.AT_IGNORE_SHUN],
    say('正午', '正午', 'High Noon'),
    AT.AT_GLADIATOR,
    AT.AT_DAMAGE_ADD,
  ),
  suit(
    say('新月', '新月', 'Moon'),
    'crescent-moon',
    [HP, AT.AT_IGNORE_CRIT],
    say('月影', '月影', 'Moonshade'),
    AT.AT_SHUN,
    AT.AT_CHARITY,
  ),
  suit(
    say('猛兽', '猛獸', 'Beast'),
    'paw-prints',
    [ATTACK, AT.AT_IGNORE_ANTI_ATTACK],
    say('猎手', '獵手', 'Predator'),
    AT.AT_BULLY,
    AT.AT_VAMPIRE,
  ),
  suit(
    say('繁花', '繁花', 'Bloom'),
    'cherry-blossom',
    [HP, AT.AT_IGNORE_VAMPIRE],
    say('荆棘', '荊棘', 'Thorns'),
    AT.AT_ANTI_ATTACK,
    AT.AT_CHARITY,
  ),
  suit(
    say('王者', '王者', 'Crown'),
    'crown',
    [DEFENSE, AT.AT_IGNORE_XUANYUN],
    say('威严', '威嚴', 'Majesty'),
    AT.AT_DAMAGE_ADD,
    AT.AT_DAMAGE_SUB,
  ),
]
