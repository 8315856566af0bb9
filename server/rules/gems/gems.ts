/*
 * Holds each role's gems, worn by the role or its pet or lying in the bag under a key, tells the
 * client about them and turns the worn ones into attributes. The tell functions read the current
 * state, so they must be called after a change. Loading the module also enters the gems as
 * attribute sources for role and pet, and every gem kind as a store, so that rewards naming a gem
 * end up in this bag or, when it is full, in a mail.
 */
import { fullSet, SUITS, stones, suits } from '../../../assets/gems/stones'
import { say } from '../../../assets/kit/recipe'
import table from '../../../assets/tables/config_gemstone'
import kinds from '../../../assets/tables/config_gemstones'
import { levelOf } from '../../../assets/tables/config_icons'
import {
  type AttrPair,
  type GemstoneSuitInfo,
  ObjectType,
  INT32_POS_TYPE as Word,
} from '../../../src/declarations/features/gemstones'
import { IconType } from '../../../src/declarations/IconType'
import type { Protocal } from '../../../src/net/Protocal'
import { StructSize } from '../../../src/net/StructSize'
import { pick, type Random } from '../../random'
import { grown, perRole, type Role } from '../../role'
import { complete } from '../../states'
import { addStore } from '../economy/goods'
import { addAttributeSource } from '../hero/attributes'
import { addPetAttributeSource, FIGHTER, fighterOf } from '../pets/den'
import { tellSlot } from '../pets/messages'
import { sendMail } from '../social/mail'

export const OPENS_AT = levelOf(IconType.Gemstone)
export const OWNERS = [ObjectType.OBJ_ROLE, ObjectType.OBJ_PET]
const RICH_GEMS = 300
/**
 * One format letter for each value writeGem passes: 5 in front, 21 words and 2 at the end. Change
 * both together.
 */
const RECORD = `HHhhI${'i'.repeat(21)}ll`

/**
 * A gem doesn't know its own place: in the bag the map's key names it, in a hole its owner and
 * position do.
 */
export interface Gem {
  id: number
  /** Its random attributes: one less than its level. */
  attrs: AttrPair[]
  /**
   * Decides how much material comes back when the gem is decomposed.
   */
  washes: number
}

export const kindOf = (gem: Gem) => kinds[gem.id]!
/**
 * Gives the lowest value, the highest and the step of a locked wash. Stars count from 1, so star 3
 * reads entry 2. The attribute must be in the table.
 */
export const rangeOf = (attr: number, star: number) => table.rand_attr.find(([id]) => id === attr)![2][star - 1]!

/** A random attribute of none of the given kinds, in the lower half of its range: the rest is reached by locking it. */
export function rollAttr(star: number, taken: readonly AttrPair[], random: Random = Math.random): AttrPair {
  const free = table.rand_attr.filter(([attr]) => !taken.some(([own]) => own === attr))
  const [attr] = pick(free, random)!
  const [base, max] = rangeOf(attr, star)
  // Halving the random part caps a roll midway: in a range from 100 to 200, a random 0.5 gives 125
  // and nothing goes above 150.
  return [attr, base + Math.round((random() * (max - base)) / 2)]
}

function newGem(id: number, random: Random = Math.random): Gem {
  const { level, star } = kinds[id]!
  const attrs: AttrPair[] = []
  // The growing list is also what each roll must avoid, so no kind comes twice. Level 3 makes two
  // rolls, level 1 none.
  while (attrs.length < level - 1) attrs.push(rollAttr(star, attrs, random))
  return { id, attrs, washes: 0 }
}

export const gems = perRole(
  'gems',
  (role, random) => {
    // With no stars grown yet, the set below stays empty and so does every hole.
    const star = grown(role, OPENS_AT, StructSize.MAX_GEMSTONE_STAR)
    const wear = (count: number): (Gem | null)[] => {
      const set = star ? fullSet({ suit_id: pick(SUITS, random)!, star, level: Math.min(star, 3) }) : []
      // Only holes below the count are filled, so the second owner starts with the first half of
      // the set.
      return stones.map((_, hole) => (set[hole] && hole < count ? newGem(set[hole], random) : null))
    }
    const ids = role.rich ? Object.keys(kinds).map(Number) : []
    // Keys run from 1, which makes the length of this list the last key used. The slice only
    // limits how many there are; each gem's kind is picked from all of them.
    const spare = ids.slice(0, RICH_GEMS).map((_, i) => [i + 1, newGem(pick(ids, random)!, random)] as const)
    // A key is never used again, so that a repeated request can't hit another gem.
    return { worn: [wear(stones.length), wear(stones.length / 2)], bag: new Map(spare), lastKey: spare.length }
  },
  {
    regrows: true,
    renew: ({ worn, bag }) => complete([...worn.flat(), ...bag.values()], ({ id }) => newGem(id)),
  },
)

/**
 * Ask this before putInBag, which adds without looking at the limit.
 */
export const hasRoomFor = (role: Role, count: number): boolean =>
  gems(role).bag.size + count <= StructSize.MAX_GEMSTONE_BAG_ITEM_NUM

/**
 * No gem gives a record of the same length filled with zeros, which is how an emptied hole or a
 * removed key is told.
 */
function writeGem(message: Protocal, gem: Gem | null | undefined): void {
  const words: number[] = Array(21).fill(0)
  for (const [i, [attr, value]] of (gem?.attrs ?? []).entries()) {
    words[Word.IPT_ATTR_ID1 + i] = attr
    words[Word.IPT_ATTR_VALUE1 + i] = value
  }
  words[Word.IPT_WASH_NUM] = gem?.washes ?? 0
  message.WriteFMT(RECORD, [gem?.id ?? 0, gem ? 1 : 0, 0, 0, 0, ...words, 0, 0])
}

export function tellGems(role: Role): void {
  const { worn, bag } = gems(role)
  role.push(1837, message => {
    // The message names neither owner nor hole, so the order alone places each gem, and empty
    // holes must be written too.
    for (const gem of worn.flat()) writeGem(message, gem)
  })
  role.push(1839, message => {
    message.WriteFMT('i', [bag.size])
    for (const [key, gem] of bag) {
      message.WriteFMT('i', [key])
      writeGem(message, gem)
    }
  })
  for (const owner of OWNERS) tellSuits(role, owner)
}

export function tellHole(role: Role, owner: ObjectType, hole: number): void {
  role.push(1838, message => {
    message.WriteFMT('hh', [owner, hole])
    writeGem(message, gems(role).worn[owner]![hole])
  })
  // A pet's gems change the attributes of the fighting pet, so its slot is told again as well.
  if (owner === ObjectType.OBJ_PET && fighterOf(role)) tellSlot(role, FIGHTER)
}

export function tellKey(role: Role, key: number): void {
  role.push(1840, message => {
    message.WriteFMT('i', [key])
    writeGem(message, gems(role).bag.get(key))
  })
}

export function tellSuits(role: Role, owner: ObjectType): void {
  const active = suitsOf(role, owner)
  role.push(1845, message => {
    message.WriteFMT('i', [owner])
    for (let place = 0; place < StructSize.MAX_GEMSTONE_SUIT_EFFECT_NUM; place++) {
      // The number of places is fixed: unused ones are sent as zeros, and effects beyond the last
      // place aren't sent. Stars go out counted from 0.
      const { suit_id = 0, star = 1, suit_index = 0 } = active[place] ?? {}
      message.WriteFMT('iii', [suit_id, star - 1, suit_index])
    }
  })
}

export function putInBag(role: Role, gem: Gem): void {
  const state = gems(role)
  state.bag.set(++state.lastKey, gem)
  tellKey(role, state.lastKey)
}

export function takeFromBag(role: Role, key: number): void {
  gems(role).bag.delete(key)
  tellKey(role, key)
}

const wornBy = (role: Role, owner: ObjectType): Gem[] => gems(role).worn[owner]!.filter(gem => gem !== null)
/**
 * The suit must have a row for this star, or the lookup throws.
 */
const effectsOf = (suit_id: number, star: number) =>
  table.suit_info.find(row => row[0] === suit_id && row[1] === star)![2]

/** An effect has the stars that enough of its suit's gems reach. */
function suitsOf(role: Role, owner: ObjectType): GemstoneSuitInfo[] {
  const worn = wornBy(role, owner).map(kindOf)
  return [...new Set(worn.map(kind => kind.suit_id))].flatMap(suit_id => {
    // Sorted from high to low, entry pieces - 1 is the star that many gems reach. With stars 3, 3,
    // 2, 1 an effect for 2 pieces has star 3 and one for 4 pieces star 1; one for 6 finds nothing
    // and stays off.
    const stars = worn.flatMap(kind => (kind.suit_id === suit_id ? kind.star : [])).sort((a, b) => b - a)
    // The row of star 1 only tells the pieces needed. suitGains looks up the values by the same
    // index in the row of the star reached, so effects must stand in the same order in every row.
    return effectsOf(suit_id, 1).flatMap(([pieces], suit_index) => {
      const star = stars[pieces - 1]
      return star ? { suit_id, star, suit_index } : []
    })
  })
}

function suitGains({ suit_id, star, suit_index }: GemstoneSuitInfo): readonly AttrPair[] {
  const [, skill, attrs] = effectsOf(suit_id, star)[suit_index]!
  if (!skill) return attrs
  const [, ...raised] = suits[suit_id - 1]!.skill
  const percents = table.skill_info.find(([id]) => id === skill)![1][star - 1]!
  // Percents become ten-thousandths, the unit of attribute bonuses: 5 turns into 500.
  return raised.map((attr, i) => [attr, percents[i]! * 100])
}

/** All that the worn gems and their suits give to the role or to its fighting pet. */
export const gemGains = (role: Role, owner: ObjectType): AttrPair[] => [
  ...wornBy(role, owner).flatMap(gem => [
    table.base_attr[kindOf(gem).pos_type]![1][kindOf(gem).star - 1]!,
    ...gem.attrs,
  ]),
  ...suitsOf(role, owner).flatMap(suitGains),
]

addAttributeSource('gems', role => gemGains(role, ObjectType.OBJ_ROLE))
addPetAttributeSource(role => gemGains(role, ObjectType.OBJ_PET))

const NO_ROOM = {
  title: say('放不下的宝石', '放不下的寶石', 'Gems that did not fit'),
  text: say(
    '宝石背包已满，分解一些后再来领取吧。',
    '寶石背包已滿，分解一些後再來領取吧。',
    'Your gem bag is full. Dismantle some, then come and claim these.',
  ),
}

// Any reward may name a gem. No price does.
for (const { id } of Object.values(kinds)) {
  addStore(id, {
    // With a count of 0, takeAll turns down any price that asks for a gem before it takes
    // anything.
    count: () => 0,
    take() {},
    add(role, num) {
      let left = num
      // Each gem is rolled on its own, and room is asked for again each time. Of 3 gems with room
      // for 2, two go into the bag and the mail carries one.
      for (; left > 0 && hasRoomFor(role, 1); left--) putInBag(role, newGem(id))
      if (left) sendMail(role, { ...NO_ROOM, goods: [[id, left]] })
    },
  })
}
