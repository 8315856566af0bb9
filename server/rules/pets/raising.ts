/*
 * Answers the requests that change the fighting pet: levels, breakthroughs, new talents,
 * conversion and the way back to level 0. Each handler is wrapped by `onFighter`, which checks the
 * slot, runs the change and sends the pet if it wasn't refused. A handler returns a refusal, or
 * `undefined` for success. Reroll and convert take two requests: `Ask` pays and leaves a result
 * waiting on the pet, and `Take` makes it the pet's own.
 */
import { PetRefusal } from '../../../assets/errorcodes/pets'
import table from '../../../assets/tables/minigame/fight_pet/config_fight_pet'
import { GetNextStep, GetRefund, IsAheadOfRole } from '../../../src/declarations/features/pet_rules'
import { PetChoice } from '../../../src/declarations/features/pets'
import { MoneyID } from '../../../src/declarations/money'
import { pick } from '../../random'
import type { Role } from '../../role'
import { give, showRewards, takeAll } from '../economy/goods'
import { Refusal, type Request } from '../notices'
import { Deed, did } from '../progress/deeds'
import { receive } from './collecting'
import { FIGHTER, fighterOf, idsOfColor, kindOf, type Pet, rollTalent, TOP_LEVEL, wornRunes } from './den'
import { addRune, tellSlot } from './messages'

/** Only the fighting pet is raised, and the player hears what has become of it. */
const onFighter =
  (change: (role: Role, pet: Pet, choice: PetChoice) => number | undefined): Request =>
  (role, slot, choice) => {
    const pet = fighterOf(role)
    if (!pet || slot !== FIGHTER) return Refusal.NotNow
    const refusal = change(role, pet, choice)
    // Who is converted has been told of.
    if (!refusal && fighterOf(role) === pet) tellSlot(role, FIGHTER)
    return refusal
  }

const grow = (isBreak: boolean) =>
  onFighter((role, pet) => {
    const step = GetNextStep(table, pet)
    // The next step is either a level or a breakthrough, and the request must match it. With no
    // step left, `undefined` matches neither, so both are refused.
    if (step?.is_break !== isBreak) return Refusal.NotNow
    if (!isBreak && IsAheadOfRole(pet, role.level, table.pet_upgrade_level_limit)) return PetRefusal.AheadOfRole
    if (!takeAll(role, step.costs)) return Refusal.NoItems
    pet.level = step.level
    pet.break_level = step.level === TOP_LEVEL ? table.break_info.length : step.break_level
    if (isBreak) return
    did(role, Deed.UpgradePet)
    // Levels are stored from 0, so a stored 9 counts as level 10 for the deed.
    did(role, Deed.ReachPetLevel, pet.level + 1)
  })

export const upgrade = grow(false)
export const breakThrough = grow(true)

export const reroll = onFighter((role, pet, choice) => {
  // The last source clears `rolled`, so a result can be taken once. Asking again instead pays
  // again and replaces the one that waits.
  if (choice === PetChoice.Take && pet.rolled) return void Object.assign(pet, pet.rolled, { rolled: null })
  const { can_reset, reset_item_num } = kindOf(pet)
  if (choice !== PetChoice.Ask || !can_reset) return Refusal.NotNow
  if (!takeAll(role, [[table.reset_consume_item_id, reset_item_num]])) return Refusal.NoItems
  pet.rolled = rollTalent(pet.id)
  did(role, Deed.RerollPet)
})

export const convert = onFighter((role, pet, choice) => {
  if (choice === PetChoice.Take && pet.offered)
    return void receive(role, FIGHTER, { ...pet, id: pet.offered, offered: 0 })
  const { color } = kindOf(pet)
  const rule = table.convert_info[color]
  if (choice !== PetChoice.Ask || !rule) return Refusal.NotNow
  // Asking while an offer waits withdraws it at no cost; only the next request pays for another.
  if (pet.offered) pet.offered = 0
  else if (takeAll(role, [rule[0]])) pet.offered = pick(idsOfColor(color).filter(id => id !== pet.id))!
  else return Refusal.NoItems
})

export const levelBack = onFighter((role, pet) => {
  if (pet.level === 0) return Refusal.NotNow
  if (!takeAll(role, [[MoneyID.Gold, table.revert_consume_gold]], 'PetLevelBack')) return PetRefusal.NoShells
  // Refund and runes must be read before the reset below, which wipes the level and the holes they
  // come from.
  const refund = [...GetRefund(table, pet)]
  const runes = wornRunes(pet)
  for (const rune of runes) addRune(role, rune)
  Object.assign(pet, { level: 0, break_level: 0, runes: pet.runes.map(() => null) })
  give(role, refund, 'PetLevelBack', false)
  // The runes are shown but not given: they went back to the bag above, and giving them by id
  // would roll new ones.
  showRewards(role, [...refund, ...runes.map(({ id }) => [id, 1] as const)])
})
