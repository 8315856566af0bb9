/*
 * Lets the souls of equipment positions grow by infusions and work for a limited time. Their state
 * lies in the wardrobe: a level, the steps made within it, and the second when the work ends, 0
 * for a soul at rest. Requests first find out whether they can have an effect, then take the price
 * and change the soul last, so a refusal costs nothing. The attributes read the same state, and
 * `endSouls` clears the times that have passed.
 */
import table from '../../../assets/tables/minigame/item/config_miniequip_injectsoul'
import { SEC_PERCENT_ATTR_START_CONFIG_INDEX as BONUS } from '../../../src/declarations/attributes'
import { now } from '../../clock'
import type { Role } from '../../role'
import { type Good, give, hasRoom, takeAll } from '../economy/goods'
import { pay } from '../economy/wallet'
import { Refusal } from '../notices'
import { Deed, did } from '../progress/deeds'
import { type AttributeGain, addAttributeSource } from './attributes'
import { wardrobe } from './wardrobe'

/**
 * `levels` goes by position, then by level. A row holds the kind of bonus, the attributes, the
 * value, the price of a step and the steps needed.
 */
const {
  inject_soul: levels,
  inject_soul_duration: duration,
  max_inject_soul_duration: longest,
  max_inject_soul_count: places,
} = table

/** When the first of the working souls stops. */
export function nextSoulEnd(role: Role): number {
  // A 0 in `first` means none found yet: ends of 0, 500 and 300 give 300, and souls all at rest
  // give 0.
  return wardrobe(role).souls.reduce((first, { end }) => (end && (!first || end < first) ? end : first), 0)
}

/** Ends the work of souls whose time is over. Gives their positions. */
export function endSouls(role: Role): number[] {
  const { souls } = wardrobe(role)
  // Without the first condition, souls at rest would be reported as just ended, since 0 also lies
  // before now.
  const over = [...souls.keys()].filter(position => souls[position]!.end && souls[position]!.end <= now())
  for (const position of over) souls[position]!.end = 0
  return over
}

const mayWork = (role: Role, position: number) => {
  const { souls } = wardrobe(role)
  // A working soul already has its place, so only one at rest needs a free one. A soul whose time
  // has passed keeps its place until `endSouls` clears it.
  return !!souls[position]!.end || souls.filter(soul => soul.end).length < places
}

function prolong(role: Role, position: number): void {
  const soul = wardrobe(role).souls[position]!
  // A soul at rest starts from now, a working one adds to its end. If a step brought 2 hours and
  // the limit were 24, then 23 hours left would become 24, not 25.
  soul.end = Math.min(Math.max(soul.end, now()) + duration, now() + longest)
}

/** One step towards the next level, and time to work where there is room for it. Takes nothing for nothing. */
export function injectSoul(role: Role, position: number): Refusal | undefined {
  const soul = wardrobe(role).souls[position]
  const step = soul && levels[position]?.[soul.level]
  if (!soul || !step) return Refusal.NotNow
  const [, , , price, needed] = step
  const is_last = soul.level === levels[position]!.length - 1
  const grows = !is_last || soul.count < needed
  const works = mayWork(role, position) && soul.end < now() + longest
  // One effect is enough: a full-grown soul may still get time, and one without room to work may
  // still grow.
  if (!grows && !works) return Refusal.NotNow
  if (!takeAll(role, price)) return Refusal.NoItems
  // The order matters: the step is counted before `is_last` is asked, so the last level fills up
  // too but never rises.
  if (grows && ++soul.count >= needed && !is_last) {
    Object.assign(soul, { level: soul.level + 1, count: 0 })
    did(role, Deed.ReachSoulLevel, soul.level)
  }
  if (works) prolong(role, position)
  did(role, Deed.InjectSoul)
  return undefined
}

export function buySoulTime(role: Role, position: number): Refusal | undefined {
  const soul = wardrobe(role).souls[position]
  // Takes the last entry that the soul's level reaches, which relies on rising levels in the
  // table. Below the first entry there is no price, and so no sale.
  const price = soul && table.add_duration_level_gold_map.findLast(([level]) => level <= soul.level)?.[1]
  if (!price || !mayWork(role, position) || soul.end >= now() + longest) return Refusal.NotNow
  if (!pay(role, 'gold', price)) return Refusal.NoItems
  prolong(role, position)
  return undefined
}

export function cancelSoul(role: Role, position: number): Refusal | undefined {
  const soul = wardrobe(role).souls[position]
  if (!soul?.end) return Refusal.NotNow
  // The time left is lost, but level and steps stay and the place is free for another soul.
  soul.end = 0
  return undefined
}

/** Makes flames of souls. */
export function convertSouls(role: Role, flame: number, num: number): Refusal | undefined {
  const materials = table.inject_soul_material_trans.find(([product]) => product === flame)?.[1]
  if (!materials || num <= 0) return Refusal.NotNow
  const price = materials.map(([id, each]): Good => [id, each * num])
  // Room is checked before the price is taken, as the souls would otherwise be gone without flames
  // to show for them.
  if (!hasRoom(role, [[flame, num]])) return Refusal.BagFull
  if (!takeAll(role, price)) return Refusal.NoItems
  give(role, [[flame, num]])
  return undefined
}

addAttributeSource('souls', role =>
  wardrobe(role).souls.flatMap(({ level, end }, position): AttributeGain[] => {
    const [kind, types, value] = levels[position]![level]!
    // Kind 0 adds the value itself, other kinds a share in ten-thousandths. The clock is asked
    // here as well, so a soul stops counting on time even before `endSouls` has run.
    return end > now() ? types.map(type => [kind === 0 ? type : BONUS + type, value]) : []
  }),
)
