/*
 * Handles the runes that pets wear and those in the bag: putting on, taking off, recasting and
 * composing. A rune is either in the bag under a key or in a pet's hole, and `takeRune` and
 * `addRune` move it while telling the client. Requests for a hole pass through `onHole`, which
 * checks it and sends the pet after a success. Loading the module also registers a store for each
 * rune id, so that runes can be given and taken like other goods.
 */
import { PetRefusal } from '../../../assets/errorcodes/pets'
import { RUNES } from '../../../assets/pets/goods'
import table from '../../../assets/pets/runes'
import { PetChoice, PetRuneChangeType, RUNE_ESSENCE } from '../../../src/declarations/features/pets'
import type { Role } from '../../role'
import { addStore, give, takeAll } from '../economy/goods'
import { Refusal, type Request, refuse } from '../notices'
import { Deed, did } from '../progress/deeds'
import { den, type Pet } from './den'
import { addRune, tellRune, tellSlot } from './messages'
import { OWN_WORDS, qualityOf, type Rune, rollRune } from './rune-rolls'

/** One message tells the whole bag. Runes that are found beyond this come as essence. */
export const MOST_RUNES = 300
/**
 * Each quality is worth five times the one below: 5, 25, 125 and so on.
 */
const essenceOf = (quality: number): number => 5 * 5 ** quality

function takeRune(role: Role, key: number): Rune | undefined {
  const { runes } = den(role)
  const rune = runes.get(key)
  runes.delete(key)
  if (rune) tellRune(role, key, rune)
  return rune
}

/** For a hole that is open, of any pet. The player hears what has become of that pet. */
const onHole =
  (change: (role: Role, pet: Pet, hole: number, value: number) => number | undefined): Request =>
  (role, slot, hole, value) => {
    const [pet, level] = [den(role).pets.get(slot), table.rune_hole_unlock_level[hole]]
    // A hole outside the table has no level and is refused. Pet levels are stored from 0, so a
    // hole for level 10 opens at a stored 9.
    if (!pet || level === undefined || pet.level + 1 < level) return Refusal.NotNow
    const refusal = change(role, pet, hole, value)
    if (!refusal) tellSlot(role, slot)
    return refusal
  }

export const putOn = onHole((role, pet, hole, key) => {
  // The new rune leaves the bag before the worn one enters it, so a swap keeps the bag's size. An
  // unknown key changes nothing.
  const [rune, worn] = [takeRune(role, key), pet.runes[hole]]
  if (!rune) return Refusal.NotNow
  pet.runes[hole] = rune
  if (worn) addRune(role, worn)
  did(role, Deed.WearRune)
})

export const takeOff = onHole((role, pet, hole) => {
  const worn = pet.runes[hole]
  if (!worn) return Refusal.NotNow
  pet.runes[hole] = null
  addRune(role, worn)
})

export const recast = onHole((role, pet, hole, choice) => {
  const rune = pet.runes[hole]
  // A waiting reroll sits behind the rune's own words; cutting those off moves it to the front,
  // where it becomes the rune's own.
  if (rune && choice === PetChoice.Take && rune.words.length > OWN_WORDS) return void rune.words.splice(0, OWN_WORDS)
  if (!rune || choice !== PetChoice.Ask) return Refusal.NotNow
  const quality = qualityOf(rune)
  if (!takeAll(role, table.recast_info[quality]![1])) return Refusal.NoItems
  // Keeps just the rune's own words, so a new reroll replaces one that still waits.
  rune.words = [...rune.words.slice(0, OWN_WORDS), ...rollRune(quality).words]
  did(role, Deed.RecastRune)
})

/** Five different runes of one quality become one of the next. */
export function compose(role: Role, keys: readonly number[]): number | undefined {
  // Repeated keys count once and keys that aren't in the bag drop out, so neither can help to
  // reach the number that the rule demands.
  const runes = [...new Set(keys)].flatMap(key => den(role).runes.get(key) ?? [])
  const rule = runes[0] && table.rune_compose_info[qualityOf(runes[0])]
  if (!rule || runes.length !== rule[2] || runes.some(({ id }) => id !== runes[0]!.id)) return Refusal.NotNow
  const [quality, cost] = rule
  if (!takeAll(role, [cost])) return Refusal.NoItems
  for (const key of keys) takeRune(role, key)
  addRune(role, rollRune(quality + 1), PetRuneChangeType.PRCT_COMPOSE)
  did(role, Deed.ComposeRune)
  did(role, Deed.GainRune)
}

for (const [quality, id] of RUNES.entries()) {
  const keysOf = (role: Role) => [...den(role).runes].flatMap(([key, rune]) => (rune.id === id ? [key] : []))
  addStore(id, {
    count: role => keysOf(role).length,
    take(role, num) {
      // Map order is the order of arrival, so the oldest runes go first.
      for (const key of keysOf(role).slice(0, num)) takeRune(role, key)
    },
    add(role, num) {
      // With 298 runes in the bag, 5 more of quality 1 become 2 runes and 3 × 25 = 75 essence. The
      // deed still counts all 5.
      const fitting = Math.max(0, Math.min(num, MOST_RUNES - den(role).runes.size))
      for (let i = 0; i < fitting; i++) addRune(role, rollRune(quality))
      did(role, Deed.GainRune, num)
      if (fitting === num) return
      give(role, [[RUNE_ESSENCE, (num - fitting) * essenceOf(quality)]])
      refuse(role, PetRefusal.RunesFull)
    },
  })
}
