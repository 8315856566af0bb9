/*
 * Moves gems between a role's worn holes and its bag, washes their random attributes and breaks
 * spare ones down into material. Each request checks everything first and returns a refusal, or
 * undefined once it is done. Wearing and taking off share one step that swaps the hole's content,
 * and both kinds of washing share another that differs only in where the gem lies and how the
 * client hears of it.
 */
import { GemRefusal } from '../../../assets/errorcodes/gems'
import table from '../../../assets/tables/config_gemstone'
import { type AttrPair, LockIndexType, type ObjectType } from '../../../src/declarations/features/gemstones'
import type { Role } from '../../role'
import { type Good, give, showRewards, sumsOf, takeAll } from '../economy/goods'
import { Refusal, type Request } from '../notices'
import { Deed, did } from '../progress/deeds'
import {
  type Gem,
  gems,
  hasRoomFor,
  kindOf,
  putInBag,
  rangeOf,
  rollAttr,
  takeFromBag,
  tellHole,
  tellKey,
  tellSuits,
} from './gems'

/** What was in the hole goes into the bag. */
function setHole(role: Role, owner: ObjectType, hole: number, gem: Gem | null): void {
  const holes = gems(role).worn[owner]!
  const old = holes[hole]
  holes[hole] = gem
  tellHole(role, owner, hole)
  if (old) putInBag(role, old)
  tellSuits(role, owner)
}

export const putOn: Request = (role, owner, hole, key) => {
  const { worn, bag } = gems(role)
  const gem = bag.get(key)
  if (!gem) return GemRefusal.Gone
  if (!worn[owner] || kindOf(gem).pos_type !== hole) return Refusal.NotNow
  // The new gem leaves the bag before the old one enters it, so a swap works even with a full bag.
  takeFromBag(role, key)
  setHole(role, owner, hole, gem)
  did(role, Deed.WearGem)
  return undefined
}

export const takeOff: Request = (role, owner, hole) => {
  if (!gems(role).worn[owner]?.[hole]) return GemRefusal.Gone
  // putInBag doesn't check for room itself, so it has to be asked here.
  if (!hasRoomFor(role, 1)) return GemRefusal.BagFull
  setHole(role, owner, hole, null)
  return undefined
}

/**
 * The attribute slots that each lock mode holds. A mode not listed here is refused by wash.
 */
const LOCKED: Record<number, number[]> = {
  [LockIndexType.LIT_UNLOCK]: [],
  [LockIndexType.LIT_0]: [0],
  [LockIndexType.LIT_1]: [1],
  [LockIndexType.LIT_LOCK_ALL]: [0, 1],
}

/** A locked attribute grows by a step, the others are rolled anew. */
function wash(role: Role, gem: Gem | null | undefined, lock: number, tell: () => void): number | undefined {
  if (!gem) return GemRefusal.Gone
  const locked = LOCKED[lock]
  // A gem without attributes has nothing to wash, and a locked slot must exist: locking slot 1 of
  // a gem with one attribute is refused.
  if (!locked || !gem.attrs.length || locked.some(slot => !gem.attrs[slot])) return Refusal.NotNow
  const { star } = kindOf(gem)
  // Refused before paying when every slot is locked and at its maximum, as the wash could change
  // nothing. One unlocked slot is enough to go on.
  if (gem.attrs.every(([attr, value], slot) => locked.includes(slot) && value >= rangeOf(attr, star)[1]))
    return GemRefusal.AtMost
  const [, money, [material, num]] = table.wash_consume[star - 1]!
  // A number of locks without a row of its own costs the plain amount, times 1.
  const [, times = 1] = table.wash_lock_consume.find(([locks]) => locks === locked.length) ?? []
  const price: Good[] = [
    [table.money_id, money],
    [material, num * times],
  ]
  if (!takeAll(role, price, 'GemWash')) return Refusal.NoItems
  const grow = ([attr, value]: AttrPair): AttrPair => {
    const [, max, add] = rangeOf(attr, star)
    return [attr, Math.min(max, value + add)]
  }
  for (const [slot, old] of gem.attrs.entries()) {
    // Leaving out only its own slot lets a roll repeat the kind it replaces, but never one held by
    // another slot. Slots are written in turn, so slot 1 already avoids the new kind of slot 0.
    gem.attrs[slot] = locked.includes(slot) ? grow(old) : rollAttr(star, gem.attrs.toSpliced(slot, 1))
  }
  gem.washes++
  tell()
  did(role, Deed.WashGem)
  return undefined
}

export const washWorn: Request = (role, owner, hole, lock) =>
  wash(role, gems(role).worn[owner]?.[hole], lock, () => tellHole(role, owner, hole))

export const washSpare: Request = (role, key, lock) =>
  wash(role, gems(role).bag.get(key), lock, () => tellKey(role, key))

function yieldOf(gem: Gem): Good {
  const { star, level } = kindOf(gem)
  const [, , [material, num]] = table.wash_consume[star - 1]!
  const base =
    table.decompose_base_return * table.decompose_star_info[star - 1]![1] * table.decompose_level_info[level - 1]![1]
  // The rate is in ten-thousandths and rounds down: 7 washes of 5 material at a rate of 3000 give
  // back 10, not 10.5.
  return [material, base + Math.floor((gem.washes * num * table.decompose_wash_return_rate) / 10_000)]
}

/** All of them or none. Worn gems have no key, so they can't be named. */
export function decompose(role: Role, keys: readonly number[]): number | undefined {
  // Repeated keys collapse in the set, so [4, 4] finds one gem for two keys and is refused like an
  // unknown key, before anything is taken.
  const chosen = [...new Set(keys)].flatMap(key => gems(role).bag.get(key) ?? [])
  if (!keys.length || chosen.length < keys.length) return GemRefusal.Gone
  const goods = [...sumsOf(chosen.map(yieldOf))]
  for (const key of keys) takeFromBag(role, key)
  give(role, goods, 'GemDecompose', false)
  showRewards(role, goods)
  return undefined
}
