/*
 * Holds the state of a role's mounts and connects it with the rest of the game. The map in
 * `stable` has slots as its keys, and `ridden` and `explorers` refer to those slots. One level
 * serves the whole herd; `valuesOf` combines it with a mount's breed, growth and feeding, both for
 * the messages and for the role's attributes. No timer adds the explorers' food: `gather` computes
 * it from the time since its last call. On loading, stores for food, mounts and skins are
 * registered, along with a source of attributes and a part of the role's looks.
 */
import { FIRST_STALLS, herd, mountItem } from '../../../assets/mounts/herd'
import { levelOf } from '../../../assets/tables/config_icons'
import table from '../../../assets/tables/config_mount_view'
import breeds from '../../../assets/tables/config_mounts'
import { AttributeType, SEC_PERCENT_ATTR_START_CONFIG_INDEX as BONUS } from '../../../src/declarations/attributes'
import { MountListChangeFromType, NONE, SWALLOW } from '../../../src/declarations/features/mounts'
import { IconType } from '../../../src/declarations/IconType'
import type { Protocal } from '../../../src/net/Protocal'
import { StructSize } from '../../../src/net/StructSize'
import { HOUR } from '../../calendar'
import { now } from '../../clock'
import { pick, type Random } from '../../random'
import { grown, perRole, type Role } from '../../role'
import { complete } from '../../states'
import { addStore } from '../economy/goods'
import { type AttributeGain, addAttributeSource } from '../hero/attributes'
import { addCompany } from '../hero/company'
import { Deed, did } from '../progress/deeds'
import { perDay } from '../schedule/days'

export const OPENS_AT = levelOf(IconType.Mount)
/** As much as its message can tell. */
const MOST_FOOD = 2 ** 31 - 1
/**
 * The table is indexed by level, so its last index is the highest level.
 */
const TOP_LEVEL = table.upgrade_info.length - 1
export const FULL_STORE = table.max_explore_food * HOUR
/**
 * In the order of `original_attr` and `upgrade_attr`, because `mountGains` pairs them by position.
 */
const BASE_TYPES = [AttributeType.AT_HP, AttributeType.AT_ATTACK, AttributeType.AT_DEFENSE]

export interface Mount {
  /**
   * The breed. Several mounts can share it; the slot tells them apart.
   */
  id: number
  /** Its talent: the attribute, and what each level adds to it. */
  talent: number
  growth: number
  /** What swallowing has added to the attribute that it raises. */
  fed: number
}

export const breedOf = ({ id }: Pick<Mount, 'id'>) => breeds[id]!
/** From the plainest to the best. */
export const kinds = Object.keys(breeds).map(Number)
const idsOf = (color: number) => kinds.filter(id => breedOf({ id }).color === color)

/**
 * Picks one of the breed's talents, then a growth with both ends included: from 3 to 6 the factor
 * is 4, so 0 to 3 is added to 3.
 */
export function foal(id: number, random: Random = Math.random): Mount {
  const [talent, , least, most] = pick(breedOf({ id }).sp_attr, random)!
  return { id, talent, growth: least + Math.floor(random() * (most - least + 1)), fed: 0 }
}
export const foalOfColor = (color: number, random: Random = Math.random): Mount =>
  foal(pick(idsOf(color), random)!, random)

/** The rich role has every kind, the best under its saddle, and some to spare. */
const RICH_HERD = [...kinds.toReversed(), ...kinds.slice(4, 7)]

function firstMounts(role: Role, random: Random): Mount[] {
  if (role.rich) return RICH_HERD.map(id => foal(id, random))
  // A color of 0 leaves the stable empty.
  const color = grown(role, OPENS_AT, 6)
  return color ? [foalOfColor(color, random)] : []
}

export const stable = perRole(
  'mounts',
  (role, random) => ({
    /** By their slot. */
    mounts: new Map(firstMounts(role, random).entries()),
    slots: role.rich ? 20 : FIRST_STALLS,
    ridden: 0,
    level: grown(role, OPENS_AT, TOP_LEVEL),
    food: role.rich ? 50_000 : 0,
    /** The slot of the mount in each place. */
    explorers: role.rich ? [1, 4, NONE, NONE] : table.explore_levels.map(() => NONE),
    /** What they had gathered at that time, in the parts that one food an hour brings each second. */
    gathered: role.rich ? FULL_STORE / 2 : 0,
    gatheredAt: now(),
    freeDrawAt: 0,
    skins: new Set(role.rich ? [0, 2] : []),
    skin: NONE,
  }),
  { regrows: true, renew: ({ mounts }) => complete(mounts.values(), ({ id }) => foal(id)) },
)

/** Paid draws, by their kind. */
export const drawsToday = perDay('mounts.draws', () => ({ counts: [0, 0] }))

/** Health, attack and defense as bonuses, the talent, and what swallowing raises. */
function valuesOf(mount: Mount, level: number) {
  // At level 5, a bonus that starts at 100 and rises by 10 comes to 150. Growth is multiplied by
  // the level as well, so it has no effect at level 0.
  const { original_attr, upgrade_attr, sp_attr, swallow_attr } = breedOf(mount)
  return {
    bonuses: original_attr.map((first, i) => first + level * upgrade_attr[i]!),
    talent: [mount.talent, sp_attr[0]![1] + level * mount.growth] as const,
    swallowed: swallow_attr
      ? ([swallow_attr[SWALLOW.type]!, swallow_attr[SWALLOW.start]! + mount.fed] as const)
      : ([0, 0] as const),
  }
}

/** A card is written like an owned mount, without its last pair. */
export function writeCard(message: Protocal, index: number, mount: Mount | null, level: number): void {
  // Without a mount the defaults write zeros, so the message keeps its length.
  const { bonuses = [0, 0, 0], talent = [0, 0] } = mount ? valuesOf(mount, level) : {}
  message.WriteFMT('hhiiiiiiiii', [index, mount?.id ?? 0, ...bonuses, ...talent, 0, 0, 0, 0])
}

function writeMount(message: Protocal, slot: number, mount: Mount, level: number): void {
  writeCard(message, slot, mount, level)
  message.WriteFMT('ii', valuesOf(mount, level).swallowed)
}

/**
 * Counts the thresholds reached: with 0, 10, 20 and 30, level 12 opens two places, numbered 0 and
 * 1.
 */
export const openPlaces = (role: Role): number =>
  table.explore_levels.filter(level => level <= stable(role).level).length

/** Food an hour. */
export function speedOf(role: Role): number {
  // A place whose slot holds no mount adds nothing, and neither does a color without a speed in
  // the table.
  const { mounts, explorers } = stable(role)
  const colors = explorers.flatMap(slot => (mounts.has(slot) ? [breedOf(mounts.get(slot)!).color] : []))
  return colors.reduce((sum, color) => sum + (table.explore_speed[color - 1] ?? 0), 0)
}

/** Brings the store up to now, and gives the whole food in it. Due before anything changes the speed. */
export function gather(role: Role): number {
  // At 5 food an hour, 1800 seconds add 9000 parts, which make 2 whole food and a rest of 1800.
  // The food stays in the store until `collect` subtracts it. The store stops at `FULL_STORE`, and
  // a clock that was set back adds nothing.
  const own = stable(role)
  own.gathered = Math.min(FULL_STORE, own.gathered + speedOf(role) * Math.max(0, now() - own.gatheredAt))
  own.gatheredAt = now()
  return Math.floor(own.gathered / HOUR)
}

/**
 * Sending also brings the store up to now, as the amount comes from `gather`.
 */
export function tellStable(role: Role): void {
  const { ridden, level, slots, food, freeDrawAt } = stable(role)
  role.push(3100, 'hhhhihhI', ridden, level, slots, gather(role), food, ...drawsToday(role).counts, freeDrawAt)
}

export function tellMounts(role: Role): void {
  const { mounts, level } = stable(role)
  role.push(3101, message => {
    message.WriteFMT('i', [mounts.size])
    for (const [slot, mount] of mounts) writeMount(message, slot, mount, level)
  })
}

/**
 * Takes the mount itself, because a swallowed one has already left the map when this is sent.
 */
export function tellChange(role: Role, reason: MountListChangeFromType, slot: number, mount: Mount): void {
  role.push(3102, message => {
    message.WriteFMT('i', [reason])
    writeMount(message, slot, mount, stable(role).level)
  })
}

export function tellExplorers(role: Role): void {
  // The format has four places, so `explorers` has to keep four entries, with `NONE` in the empty
  // ones.
  role.push(3103, 'ihhhh', openPlaces(role), ...stable(role).explorers)
}

export function tellSkins(role: Role): void {
  const { skin, skins } = stable(role)
  role.push(3107, 'i', skin)
  // Two skins give `ihhhh`: the count, then an index and a zero for each.
  role.push(3108, `i${'hh'.repeat(skins.size)}`, skins.size, ...[...skins].flatMap(index => [index, 0]))
}

/** Into the first free slot. A gift that finds none brings a slot along. */
export function addMount(role: Role, mount: Mount): void {
  // The lowest gap is filled first. In a stable that starts empty this is slot 0, which `ridden`
  // starts with too, so the first mount is ridden at once.
  const own = stable(role)
  let slot = 0
  while (own.mounts.has(slot)) slot++
  own.mounts.set(slot, mount)
  tellChange(role, MountListChangeFromType.MLCFT_GET_MOUNT, slot, mount)
  if (own.mounts.size > own.slots) {
    own.slots++
    tellStable(role)
  }
}

/** What releasing it brings; nothing for the plainest. */
export const worthOf = (role: Role, mount: Pick<Mount, 'id'>): number | undefined =>
  table.sell_info[breedOf(mount).color - 1]?.[stable(role).level]

/**
 * Sends the stable as well, so callers finish their own changes to it first.
 */
export function addFood(role: Role, food: number): void {
  stable(role).food = Math.min(MOST_FOOD, stable(role).food + food)
  tellStable(role)
  did(role, Deed.GainMountFood, food)
}

addStore(table.food_item_id, {
  count: role => stable(role).food,
  add: addFood,
  // Expects an amount that `count` covers.
  take(role, food) {
    stable(role).food -= food
    tellStable(role)
  },
})

for (const id of Object.keys(herd).map(Number)) {
  addStore(mountItem(id), {
    count: role => [...stable(role).mounts.values()].filter(mount => mount.id === id).length,
    add(role, num) {
      // With room for 2 out of 5, two become mounts and three turn into food. The limit is the
      // largest possible stable and not the slots owned, since `addMount` brings slots along as
      // needed.
      const kept = Math.min(num, StructSize.MAX_MOUNT_NUM - stable(role).mounts.size)
      for (let i = 0; i < kept; i++) addMount(role, foal(id))
      // Those that no stable could hold are released.
      if (kept < num) addFood(role, (num - kept) * (worthOf(role, { id }) ?? 0))
    },
    take() {},
  })
}

// A skin is known by its row in this table; `skins`, `skin` and `wearSkin` use that index.
for (const [index, [, item_id]] of table.mount_facade_info.entries()) {
  addStore(item_id, {
    count: role => Number(stable(role).skins.has(index)),
    add(role) {
      stable(role).skins.add(index)
      role.push(3109, 'hh', index, 0)
    },
    take() {},
  })
}

export function mountGains(role: Role): AttributeGain[] {
  const { mounts, ridden, level, skins } = stable(role)
  // Owned skins count whether worn or not, even when no mount is ridden. Of the mounts, just the
  // ridden one counts.
  const gains: AttributeGain[] = [...skins].flatMap(index => table.mount_facade_info[index]?.[2] ?? [])
  const mount = mounts.get(ridden)
  if (!mount) return gains
  const { bonuses, talent, swallowed } = valuesOf(mount, level)
  return [...gains, ...BASE_TYPES.map((type, i): AttributeGain => [BONUS + type, bonuses[i]!]), talent, swallowed]
}
addAttributeSource('mounts', mountGains)

addCompany((role, { looks }) => {
  const { mounts, ridden, level, skin } = stable(role)
  looks.mount = mounts.get(ridden)?.id ?? 0
  looks.mountLevel = level
  // The looks carry the first entry of the skin's row, not its index. An index without a row gives
  // `NONE`.
  looks.mountSkin = table.mount_facade_info[skin]?.[0] ?? NONE
})
