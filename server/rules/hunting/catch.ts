import { HuntRefusal } from '../../../assets/errorcodes/hunting'
import { BAIT_PULL, baits } from '../../../assets/hunting/baits'
import animals from '../../../assets/tables/config_huntinganimals'
import table from '../../../assets/tables/minigame/pet/config_pet'
import {
  AnimalType,
  HuntingIntAttrs as Attr,
  AUTO_SETTING_ENUM,
  HUNTING_CHANGE_TYPE,
  HuntingValueChangeType,
  WHOLE,
} from '../../../src/declarations/features/hunting'
import { drawSome } from '../../random'
import { perRole, type Role } from '../../role'
import { countOf, takeAll } from '../economy/goods'
import { Refusal, type Request } from '../notices'
import { Deed, did } from '../progress/deeds'
import { type Animal, poolOf, rollAnimal, writeAnimal } from './animal'
import { reportHunt } from './goals'
import { lands } from './grounds'
import { changePurse, huntingAttrs, payFor, purse, tellChange, tellValues } from './hunter'

type Chance = readonly [id: number, weight: number]

const ESCAPE_CHANCE = 0.12
/** For each step of quality; this much strength halves it. */
const BREAK_CHANCE = 0.06
const HALVING_STRENGTH = 100
/** Luck draws animals from this quality on. */
const LUCKY_QUALITY = 3
/** What makes a type come more often, and what less. */
const TYPE_ATTRS: Partial<Record<AnimalType, [more: Attr, fewer?: Attr]>> = {
  [AnimalType.Small]: [Attr.ATTR_GET_MIN_ANIMAL_ADD, Attr.ATTR_GET_MIN_ANIMAL_SUB],
  [AnimalType.Medium]: [Attr.ATTR_GET_MID_ANIMAL_ADD, Attr.ATTR_GET_MID_ANIMAL_SUB],
  [AnimalType.Large]: [Attr.ATTR_GET_MAX_ANIMAL_ADD, Attr.ATTR_GET_MAX_ANIMAL_SUB],
  [AnimalType.Bird]: [Attr.ATTR_GET_OTHER_ANIMAL_ADD],
  [AnimalType.Critter]: [Attr.ATTR_GET_ITEM_ADD, Attr.ATTR_GET_ITEM_SUB],
}

export const hunter = perRole('hunting', (role, random) => {
  // A seasoned hunter has met most of what lives on its grounds.
  const known = role.isSeasoned ? table.hunting_info.animal_pool.slice(0, lands(role).level + 1).flat() : []
  return {
    /** 0: the common one. */
    bait: 0,
    /** By `AUTO_SETTING_ENUM`. At first it stops for new species and from the exotic quality on. */
    settings: [1, 0, 1, 0, 3],
    /** The caught animal that waits for the player's choice. */
    pending: null as Animal | null,
    /** The largest size caught of each species. */
    records: new Map(known.filter(() => random() < 0.8).map(([id]) => [id, rollAnimal(id, 0, 0, random).size])),
  }
})

const quarry = new Set<(role: Role, ground: number) => readonly Chance[]>([(_, ground) => poolOf(ground)])

/** Lets further animals come to the bait. A ground's own weigh about 1300 together. */
export function addQuarry(source: (role: Role, ground: number) => readonly Chance[]): void {
  quarry.add(source)
}

export function tellSettings(role: Role): void {
  role.push(3183, 'iiiii', ...hunter(role).settings)
}

export function tellBait(role: Role): void {
  tellChange(role, HUNTING_CHANGE_TYPE.CT_SELECT_BAIT, hunter(role).bait)
}

/** With the animal that waits, or with an empty record. */
export function tellCatch(role: Role, id = hunter(role).pending?.id ?? 0, escaped = false, broke = false): void {
  role.push(3172, message => {
    message.WriteFMT('hcc', [id, Number(escaped), Number(broke)])
    writeAnimal(message, hunter(role).pending)
  })
}

/** The waiting animal has been dealt with. */
export function clearPending(role: Role): void {
  hunter(role).pending = null
  tellCatch(role)
}

/** Who comes to the bait. */
function lure(role: Role, share: (attr?: Attr) => number): number {
  const draws = baits[hunter(role).bait]?.draws
  const chances = [...quarry]
    .flatMap(source => source(role, lands(role).current))
    .map(([id, weight]): Chance => {
      const { subtype, quality } = animals[id]!
      const [more, fewer] = TYPE_ATTRS[subtype] ?? []
      const isDrawn = draws && ('type' in draws ? draws.type === subtype : quality >= draws.quality)
      const pull = isDrawn ? BAIT_PULL * (1 + share(Attr.ATTR_BAIT_ATTR_ADD)) : 0
      const luck = quality >= LUCKY_QUALITY ? share(Attr.ATTR_LUCK) : 0
      return [id, weight * Math.max(0.1, 1 + pull + luck + share(more) - share(fewer))]
    })
  return drawSome(chances, 1, ([, weight]) => weight)[0]![0]
}

/** When the last is used, the common one takes its place. */
function useBait(role: Role, savedChance: number): void {
  const own = hunter(role)
  if (!own.bait) return
  did(role, Deed.UseBait)
  if (Math.random() >= savedChance) takeAll(role, [[own.bait, 1]], 'OnHunt')
  if (countOf(role, own.bait) > 0) return
  own.bait = 0
  tellBait(role)
}

/** The animal is in the trap. */
export function trap(role: Role, id: number, bigger = 0): void {
  const own = hunter(role)
  const animal = rollAnimal(id, lands(role).current, bigger)
  const record = own.records.get(id) ?? 0
  own.pending = { ...animal, isFirst: !record, isRecord: animal.size > record }
  own.records.set(id, Math.max(record, animal.size))
  tellCatch(role)
  reportHunt(role, { caught: own.pending })
  did(role, Deed.CatchAnimal, 1, animals[id]!.quality)
}

export const hunt: Request = role => {
  if (hunter(role).pending) return HuntRefusal.CatchWaits
  if (purse(role).power < 1) return HuntRefusal.NoPower
  const attrs = huntingAttrs(role)
  const share = (attr = Attr.ATTR_INVALID) => (attrs[attr] ?? 0) / WHOLE
  const id = lure(role, share)
  useBait(role, share(Attr.ATTR_UNUSE_BAIT))
  changePurse(role, 'power', -1)
  tellValues(role)
  did(role, Deed.Hunt)
  const breakChance = (BREAK_CHANCE * animals[id]!.quality) / (1 + attrs[Attr.ATTR_STRENGTH]! / HALVING_STRENGTH)
  // Nobody's first try comes to nothing.
  const isSure = hunter(role).records.size === 0
  if (!isSure && Math.random() < ESCAPE_CHANCE * (1 - share(Attr.ATTR_ANIMAL_ESCAPE_SUB))) tellCatch(role, id, true)
  else if (!isSure && Math.random() < breakChance) tellCatch(role, id, false, true)
  else trap(role, id, share(Attr.ATTR_BIG_SIZE))
  return undefined
}

/** Pays for an animal that leaves. */
export function sellAnimal(role: Role, { id }: Animal, reason?: HuntingValueChangeType): void {
  const coins = payFor(role, id)
  tellValues(role, reason)
  reportHunt(role, { coins })
  did(role, Deed.SellAnimal)
  if (coins) did(role, Deed.EarnHuntingCoins, coins)
}

export const sellCatch: Request = role => {
  const animal = hunter(role).pending
  if (!animal) return Refusal.NotNow
  // The values first: the client holds them back until the coins have flown, which the empty record starts.
  sellAnimal(role, animal, HuntingValueChangeType.HVCT_SELL_ANIMAL)
  clearPending(role)
  reportHunt(role, { handedIn: animal })
  return undefined
}

export const chooseBait: Request = (role, id) => {
  if (id && !(baits[id] && countOf(role, id) > 0)) return Refusal.NoItems
  hunter(role).bait = id
  tellBait(role)
  return undefined
}

export const changeSetting: Request = (role, place, value) => {
  const { settings } = hunter(role)
  const most = place === AUTO_SETTING_ENUM.SELECT_INDEX ? table.auto_hunting_quality_desc.length - 2 : 1
  if (!(place in settings) || value < 0 || value > most) return Refusal.NotNow
  settings[place] = value
  tellSettings(role)
  return undefined
}
