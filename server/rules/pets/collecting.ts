/*
 * Brings a role pets by hatching, exchange and merging, and moves them between slots. What these
 * yield passes through `receive`, which fills the slot, tells the client and keeps the codex.
 * Hatching and exchange look for a valid row and a free slot before they take payment, so those
 * refusals cost nothing. The codex marks a kind as claimable when it first arrives, and
 * `claimCodex` pays for it once.
 */
import { PetRefusal } from '../../../assets/errorcodes/pets'
import { say } from '../../../assets/kit/recipe'
import { PAW_CHARM } from '../../../assets/pets/goods'
import table from '../../../assets/tables/minigame/fight_pet/config_fight_pet'
import { NAME_INDEX } from '../../../src/declarations/chat'
import { GetRefund, Outranks } from '../../../src/declarations/features/pet_rules'
import {
  MAX_PET_GRID_NUM,
  NONE,
  PetInfoChangeType,
  RewardStatus,
  WEARS_RUNE,
} from '../../../src/declarations/features/pets'
import { MoneyID } from '../../../src/declarations/money'
import { SystemNoticeSettingType } from '../../../src/declarations/notices'
import { pick } from '../../random'
import type { Role } from '../../role'
import { type Good, give, showRewards, takeAll } from '../economy/goods'
import { Refusal, type Request } from '../notices'
import { Deed, did } from '../progress/deeds'
import { announce, roleToken, token } from '../social/announcements'
import { den, FIGHTER, freeSlot, idsOfColor, kindOf, newPet, type Pet, weighted, wornRunes } from './den'
import { tellAccount, tellSlot } from './messages'

/** From this color on everybody hears of a new pet. */
const FAMOUS_COLOR = 5

/** For each egg the weights of the colors, from 1 on. */
const EGG_COLORS = [
  [68, 27, 5],
  [0, 50, 38, 10, 2],
]
/** From color 1 on: the chance of a merge in percent, and the charms that a failed one leaves. */
const MERGES: [chance: number, charms: number][] = [
  [90, 1],
  [75, 2],
  [60, 4],
  [45, 10],
  [30, 30],
]

/**
 * `unlock` stops at `MAX_PET_GRID_NUM`, which is also the fighter's slot, so that slot does not
 * count as open and `mergeOrMove` cannot reach it.
 */
const isOpen = (role: Role, slot: number): boolean => slot >= 0 && slot < den(role).slots
const petOfColor = (color: number): Pet => newPet(pick(idsOfColor(color))!)

/** Puts a pet that is new to the role into a slot, and into the codex. */
export function receive(role: Role, slot: number, pet: Pet, reason?: PetInfoChangeType): void {
  const { pets, codex } = den(role)
  // Replaces whatever the slot held; a merge relies on this to remove the target.
  pets.set(slot, pet)
  tellSlot(role, slot, reason)
  // For a known kind it ends here, so a claimed entry stays claimed and the news is not repeated.
  if (codex.has(pet.id)) return
  codex.set(pet.id, RewardStatus.RS_CAN_GET)
  role.push(2206, 'hh', pet.id, RewardStatus.RS_CAN_GET)
  if (kindOf(pet).color < FAMOUS_COLOR) return
  const [who, what] = [roleToken(role), token(NAME_INDEX.NI_PET_NAME, pet.id)]
  const news = say(`${who}获得了战宠${what}！`, `${who}獲得了戰寵${what}！`, `${who} has a new pet: ${what}!`)
  announce(role, SystemNoticeSettingType.SNST_PET, news)
}

function swap(role: Role, one: number, other: number): void {
  const { pets } = den(role)
  // Both pets are read while this list is built, before the first `set`. Reading them inside the
  // loop would leave one pet in both slots.
  for (const [slot, pet] of [
    [one, pets.get(other)],
    [other, pets.get(one)],
  ] as const) {
    if (pet) pets.set(slot, pet)
    else pets.delete(slot)
  }
  for (const slot of [one, other]) tellSlot(role, slot)
}

export const unlock: Request = role => {
  const own = den(role)
  if (own.slots >= MAX_PET_GRID_NUM) return Refusal.NotNow
  if (!takeAll(role, [[MoneyID.Gold, table.bag_unlock_need_gold]], 'PetSlot')) return Refusal.NoItems
  own.slots++
  tellAccount(role)
}

export const hatch: Request = (role, egg) => {
  const [cost, slot] = [table.draw_consume[egg], freeSlot(role)]
  if (!cost) return Refusal.NotNow
  if (slot === NONE) return PetRefusal.NestsFull
  const [item_id, num, gold] = cost
  // The item is tried first; gold is the fallback for an egg that has a gold price.
  const isPaid = takeAll(role, [[item_id, num]]) || (gold > 0 && takeAll(role, [[MoneyID.Gold, gold]], 'PetEgg'))
  if (!isPaid) return Refusal.NoItems
  // `weighted` counts from 0, colors from 1. For the second egg a roll of 60 leaves 10 after the
  // weight of 50, falls below zero at 38, and gives index 2, which is color 3.
  receive(role, slot, petOfColor(1 + weighted(EGG_COLORS[egg]!)))
  did(role, Deed.HatchPet)
}

export const exchange: Request = (role, row) => {
  // The same row gives the price here and the kind of pet below.
  const [price, slot] = [table.exchange_info[row], freeSlot(role)]
  if (!price) return Refusal.NotNow
  if (slot === NONE) return PetRefusal.NestsFull
  if (!takeAll(role, price)) return Refusal.NoItems
  receive(role, slot, newPet(table.exchange_get_item_id[row]!))
}

/** The higher of the two lives on, in the next color if luck will have it; what the other has cost comes back. */
function merge(role: Role, from: number, to: number, dragged: Pet, target: Pet): number | undefined {
  const { color } = kindOf(target)
  // Color 1 uses the first row. A color past the last row has no odds, and is refused below as the
  // top color.
  const odds = MERGES[color - 1]
  if (kindOf(dragged).color !== color) return PetRefusal.OtherColor
  if (wornRunes(dragged).length || wornRunes(target).length) return WEARS_RUNE
  if (!odds) return PetRefusal.TopColor
  const [kept, spent] = Outranks(target, dragged) ? [target, dragged] : [dragged, target]
  const [chance, charms] = odds
  const isWon = Math.random() * 100 < chance
  // The dragged pet's slot is emptied whichever of the two is kept, and the outcome lands in `to`.
  den(role).pets.delete(from)
  tellSlot(role, from)
  if (isWon) {
    const { level, break_level } = kept
    // The new pet has a kind and talents of its own; the level and the break-throughs carry over
    // from the kept one.
    receive(role, to, { ...petOfColor(color + 1), level, break_level }, PetInfoChangeType.PICT_COMPOSE_SUCC)
  } else receive(role, to, kept, PetInfoChangeType.PICT_COMPOSE_FAIL)
  // At color 3 a failed merge leaves 4 charms; a won one lists the charm with a count of 0.
  const comfort: Good = [PAW_CHARM, isWon ? 0 : charms]
  give(role, [...GetRefund(table, spent), comfort], 'PetMerge')
  did(role, Deed.MergePets)
}

export const mergeOrMove: Request = (role, from, to) => {
  if (!isOpen(role, from) || !isOpen(role, to) || from === to) return Refusal.NotNow
  const [dragged, target] = [from, to].map(slot => den(role).pets.get(slot))
  // `void` makes the result `undefined`, which stands for a granted request. An empty dragged slot
  // goes on to the refusal below.
  if (dragged && !target) return void swap(role, from, to)
  const refusal = dragged && target ? merge(role, from, to, dragged, target) : Refusal.NotNow
  // The client may have moved the pet already.
  if (refusal) for (const slot of [from, to]) tellSlot(role, slot)
  return refusal
}

/** Changes places with the fighter; either may be missing. */
export const sendToFight: Request = (role, slot) => {
  // Just the collection slot is tested, since `FIGHTER` lies outside the range of `isOpen`.
  if (!isOpen(role, slot)) return Refusal.NotNow
  swap(role, slot, FIGHTER)
  tellAccount(role)
}

export const claimCodex: Request = (role, id) => {
  const { codex } = den(role)
  if (!codex.has(id)) return PetRefusal.NotCollected
  if (codex.get(id) !== RewardStatus.RS_CAN_GET) return PetRefusal.Claimed
  const rewards = table.illustrate_reward[kindOf({ id }).color] ?? []
  // Marked before the goods are given, so that a second claim meets the check above.
  codex.set(id, RewardStatus.RS_ALREADY_GET)
  role.push(2206, 'hh', id, RewardStatus.RS_ALREADY_GET)
  give(role, rewards, 'PetCodex', false)
  showRewards(role, rewards)
}
