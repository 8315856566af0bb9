/*
 * Keeps the level and the fragments of each totem and derives attributes and looks from them. The
 * place in `spirits` is a totem's id and also its place in both lists, so the three must keep the
 * same order; level 0 means still asleep. Suits strengthen through all their totems together,
 * whether worn or not, while the worn totem adds its own effect and shows in the looks. Fragments
 * come and go through the stores, and each change is told to the player.
 */
import { levelOf } from '../../../assets/tables/config_icons'
import table from '../../../assets/tables/minigame/totems/config_totems'
import { effectOf, spirits, suits, TOP_LEVEL } from '../../../assets/totems/spirits'
import { SEC_PERCENT_ATTR_START_CONFIG_INDEX as BONUS } from '../../../src/declarations/attributes'
import { NO_TOTEM, TotemColor } from '../../../src/declarations/features/totems'
import { IconType } from '../../../src/declarations/IconType'
import { grown, perRole, type Role } from '../../role'
import { addRows } from '../../states'
import { addStore } from '../economy/goods'
import { type AttributeGain, addAttributeSource } from './attributes'
import { addCompany } from './company'

export const OPENS_AT = levelOf(IconType.Totems)
/** As many as a message can tell. */
const MOST_FRAGMENTS = 2 ** 15 - 1
/** Screens show percent, attributes count ten-thousandths. */
const PERCENT = 100

export const totems = perRole(
  'totems',
  (role, random) => {
    const best = grown(role, OPENS_AT, TOP_LEVEL)
    // Each later suit lies two levels further back, and chance takes up to two more: with a best
    // level of 10, suit 3 gets 2 to 4. What would fall below 0 stays asleep.
    const levels = spirits.map(({ suit }) => Math.max(0, best - 2 * suit - Math.floor(random() * 3)))
    // The rich role has one totem left to wake.
    if (role.rich) levels[levels.length - 1] = 0
    // Wears the last totem that is awake, or -1 if there is none.
    return {
      levels,
      fragments: spirits.map(() => (role.rich ? 3 + Math.floor(random() * 20) : 0)),
      worn: levels.findLastIndex(level => level > 0),
    }
  },
  { regrows: true, renew: addRows('levels', 'fragments') },
)

export const totalLevel = (role: Role): number => totems(role).levels.reduce((sum, level) => sum + level, 0)

/** A suit counts once all its totems are awake. */
export function suitsOf(role: Role): [isActive: number, levels: number, bonus: number][] {
  return table.totems_suit.map(({ each_level, add_attr: [base, step] }, suit) => {
    const levels = totems(role).levels.filter((_, id) => spirits[id]!.suit === suit)
    const total = levels.reduce((sum, level) => sum + level, 0)
    const isActive = !levels.includes(0)
    // With a base of 5, a step of 1 and 10 levels for each step, 23 levels give 5 + 2 = 7 percent,
    // told as 700. A suit with a sleeping totem still tells its levels, but its bonus is 0.
    return [
      Number(isActive),
      total,
      isActive ? Math.round(PERCENT * (base + Math.floor(total / each_level) * step)) : 0,
    ]
  })
}

export function tellTotem(role: Role, id: number): void {
  const { levels, fragments } = totems(role)
  role.push(1603, 'ihh', id, levels[id], fragments[id])
}

export function addFragments(role: Role, id: number, num: number): void {
  const { fragments } = totems(role)
  // What goes beyond the limit is lost: 32,760 and 10 more make 32,767. There is no lower limit,
  // so a negative `num` must be covered by what the role holds.
  fragments[id] = Math.min(MOST_FRAGMENTS, fragments[id]! + num)
  tellTotem(role, id)
}

// As a reward, a totem's item is one of its fragments.
for (const [id, { item_id }] of spirits.entries()) {
  addStore(item_id, {
    count: role => totems(role).fragments[id]!,
    add: (role, num) => addFragments(role, id, num),
    take: (role, num) => addFragments(role, id, -num),
  })
}

addAttributeSource('totems', function* (role): Iterable<AttributeGain> {
  // Suits come first, since the way out below for a role without a worn totem must not skip them.
  for (const [suit, [, , bonus]] of suitsOf(role).entries()) yield [BONUS + suits[suit]!.attribute, bonus]
  const { worn, levels } = totems(role)
  const spirit = spirits[worn]
  if (!spirit) return
  const [base, special] = effectOf(spirit.suit, levels[worn]!)
  // The base effect raises an attribute by a share of itself, whereas the special one is added
  // straight to its attribute.
  yield [BONUS + spirit.base, Math.round(PERCENT * base)]
  yield [spirit.special, Math.round(PERCENT * special)]
})

addCompany((role, { looks }) => {
  const { worn, levels } = totems(role)
  // The looks then keep the values for no totem with which `companyOf` begins.
  if (worn === NO_TOTEM) return
  Object.assign(looks, { totem: worn, totemLevel: levels[worn], totemColor: TotemColor(spirits[worn]!.quality) })
})
