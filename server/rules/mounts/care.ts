/*
 * Handles what a player does with owned mounts: riding, raising the common level, sending them out
 * for food, and giving one up for food or to strengthen another. The requests check first, then
 * change the state in `stable` and send the parts that changed. Food gathers with time, at a speed
 * set by the colors of the explorers. That is why `gather` has to settle the time gone by before
 * an explorer or its color changes.
 */
import { MountRefusal } from '../../../assets/errorcodes/mount'
import table from '../../../assets/tables/config_mount_view'
import { MountListChangeFromType as Change, NONE, SWALLOW } from '../../../src/declarations/features/mounts'
import { MoneyID } from '../../../src/declarations/money'
import { StructSize } from '../../../src/net/StructSize'
import { HOUR } from '../../calendar'
import type { Role } from '../../role'
import { takeAll } from '../economy/goods'
import { Refusal, type Request } from '../notices'
import { Deed, did } from '../progress/deeds'
import {
  addFood,
  breedOf,
  gather,
  openPlaces,
  stable,
  tellChange,
  tellExplorers,
  tellMounts,
  tellStable,
  worthOf,
} from './stable'

/**
 * `release` and `swallow` refuse such a mount, so neither the saddle nor a place of an explorer is
 * left with an empty slot.
 */
const isBusy = (role: Role, slot: number) => slot === stable(role).ridden || stable(role).explorers.includes(slot)

export const ride: Request = (role, slot) => {
  if (!stable(role).mounts.has(slot)) return Refusal.NotNow
  stable(role).ridden = slot
  tellStable(role)
}

export const upgrade: Request = role => {
  const own = stable(role)
  // The cost stands at the level to be reached, so a missing entry means that the top is reached.
  const cost = table.upgrade_info[own.level + 1]
  if (!own.mounts.size || cost === undefined) return Refusal.NotNow
  if (own.food < cost) return Refusal.NoItems
  own.food -= cost
  own.level++
  // The level enters the values of each mount and opens places for explorers, so both lists go out
  // again.
  tellMounts(role)
  tellStable(role)
  tellExplorers(role)
  did(role, Deed.UpgradeMount)
  did(role, Deed.ReachMountLevel, own.level)
}

export const buySlot: Request = role => {
  const own = stable(role)
  if (own.slots >= StructSize.MAX_MOUNT_NUM) return Refusal.NotNow
  // Prices are listed by the slot to be gained: with 8 slots, entry 9 is paid.
  if (!takeAll(role, [[MoneyID.Gold, table.warehouse_buy_info[own.slots + 1]!]])) return Refusal.NoItems
  own.slots++
  tellStable(role)
}

export const release: Request = (role, slot) => {
  const { mounts } = stable(role)
  const mount = mounts.get(slot)
  if (!mount) return Refusal.NotNow
  if (isBusy(role, slot)) return MountRefusal.Busy
  const food = worthOf(role, mount)
  if (food === undefined) return MountRefusal.TooYoung
  mounts.delete(slot)
  tellMounts(role)
  addFood(role, food)
}

export const explore: Request = (role, place, slot) => {
  const { mounts, explorers } = stable(role)
  const mount = mounts.get(slot)
  // `NONE` as the slot calls an explorer back and leaves the place empty.
  if (place < 0 || place >= openPlaces(role) || (!mount && slot !== NONE)) return Refusal.NotNow
  if (mount && explorers.includes(slot)) return MountRefusal.Busy
  if (mount && !table.explore_speed[breedOf(mount).color - 1]) return MountRefusal.TooYoung
  // The time until now has to count at the old speed; otherwise a new explorer would be credited
  // for time before it left.
  gather(role)
  explorers[place] = slot
  tellExplorers(role)
}

export const collect: Request = role => {
  const food = gather(role)
  if (!food) return Refusal.NotNow
  // The fraction stays in the store: of 9000 parts, 2 food are taken and 1800 parts remain. This
  // has to precede `addFood`, whose message also reports the store.
  stable(role).gathered -= food * HOUR
  addFood(role, food)
  role.push(3106, 'i', 0)
  did(role, Deed.CollectMountFood)
}

export const wearSkin: Request = (role, skin) => {
  if (skin !== NONE && !stable(role).skins.has(skin)) return Refusal.NotNow
  stable(role).skin = skin
  role.push(3107, 'i', skin)
}

export const advance: Request = (role, slot) => {
  const mount = stable(role).mounts.get(slot)
  const step = table.mount_advance.find(([id]) => id === mount?.id)
  if (!mount || !step) return Refusal.NotNow
  const [, next, cost] = step
  if (!takeAll(role, [cost])) return Refusal.NoItems
  // The next breed may have another color, and with it another speed.
  gather(role)
  mount.id = next
  tellChange(role, Change.MLCFT_ADVANCE, slot, mount)
}

/** The talent grows by a step, the attribute of swallowing by what the fed mount's color is worth. */
export const swallow: Request = (role, slot, fedSlot) => {
  const { mounts } = stable(role)
  const [mount, fed] = [mounts.get(slot), mounts.get(fedSlot)]
  if (!mount || !fed || mount === fed) return Refusal.NotNow
  const { color, sp_attr, swallow_attr = [] } = breedOf(mount)
  const { swallow_open_quality, swallow_quality } = table.mount_swallow
  if (!swallow_open_quality.includes(color) || !swallow_quality.includes(breedOf(fed).color)) return Refusal.NotNow
  if (isBusy(role, fedSlot)) return MountRefusal.Busy
  // `fed` leaves out the starting value, so its limit does too: a start of 100 and a cap of 500
  // allow 400.
  const [mostGrowth, mostFed] = [sp_attr[0]![3], swallow_attr[SWALLOW.cap]! - swallow_attr[SWALLOW.start]!]
  // Refuses when both are full. If one can still grow, the other is simply held at its limit.
  if (mount.growth >= mostGrowth && mount.fed >= mostFed) return Refusal.NotNow
  mount.growth = Math.min(mostGrowth, mount.growth + 1)
  mount.fed = Math.min(mostFed, mount.fed + swallow_attr[SWALLOW.gains + breedOf(fed).color]!)
  mounts.delete(fedSlot)
  tellChange(role, Change.MLCFT_SWALLOW_CONSUME, fedSlot, fed)
  tellChange(role, Change.MLCFT_SWALLOW_RESULT, slot, mount)
}
