/*
 * Runs the room where caught animals are kept and lend their attributes to the role. Animals lie
 * by type and slot; a catch moves here from the hunter's pending place, and whatever it displaces
 * is sold. The room grows by paid stages followed by a timed build, whose end is stored in
 * `builtAt`, with 0 for no build. Items, gems or a video pull that end forward, and a build whose
 * end is reached that way finishes at once.
 */
import { HuntRefusal } from '../../../assets/errorcodes/hunting'
import animals from '../../../assets/tables/config_huntinganimals'
import table from '../../../assets/tables/minigame/pet/config_pet'
import { ADFromType } from '../../../src/declarations/ads'
import type { Protocal } from '../../../src/net/Protocal'
import { now } from '../../clock'
import { pick } from '../../random'
import { grown, perRole, type Role } from '../../role'
import { complete } from '../../states'
import { adStep } from '../economy/ads'
import { takeAll } from '../economy/goods'
import { addAttributeSource } from '../hero/attributes'
import { Refusal, type Request } from '../notices'
import { Deed, did } from '../progress/deeds'
import { type Animal, poolOf, rollAnimal, writeAnimal } from './animal'
import { clearPending, hunter, sellAnimal } from './catch'
import { lands } from './grounds'
import { OPENS_AT } from './hunter'

const { upgrade_info: levels, upgrade_speed_up_consume, upgrade_speed_up_free } = table.animal_room
const TOP_LEVEL = levels.length - 1
const ANY_FREE_SLOT = -1
const NO_ITEMS = -1

/**
 * One count for each animal type, indexed by the species' subtype.
 */
const slotsAt = (level: number) => levels[level]![4]

export const room = perRole(
  'hunting.room',
  (role, random) => {
    const level = grown(role, OPENS_AT, TOP_LEVEL)
    // A room at level 0 starts empty. The pool of each ground the role may hunt on has to offer an
    // animal of the type, as the pick is unpacked unchecked.
    const stock = (slots: number, type: number) =>
      // The last slot of the small animals stays free.
      Array.from({ length: level ? slots - Number(type === 0) : 0 }, () => {
        const ground = Math.floor(random() * (lands(role).level + 1))
        const [id] = pick(
          poolOf(ground).filter(([one]) => animals[one]!.subtype === type),
          random,
        )!
        return rollAnimal(id, ground, 0, random)
      })
    return {
      level,
      stages: role.rich ? 2 : 0,
      builtAt: 0,
      /** When shells or a video may shorten a build again. */
      hurryAt: 0,
      /** By type, then by slot. */
      kept: slotsAt(level).map(stock) as (Animal | null)[][],
    }
  },
  { regrows: true, renew: ({ kept }) => complete(kept.flat(), ({ id }) => rollAnimal(id, 0)) },
)

export function tellRoom(role: Role): void {
  const { level, stages, builtAt, hurryAt } = room(role)
  // A wait that is already over goes out as 0.
  role.push(3174, 'iiII', level, stages, builtAt, hurryAt > now() ? hurryAt : 0)
}

function writeSlot(message: Protocal, type: number, slot: number, animal: Animal | null): void {
  message.WriteFMT('ii', [type, slot])
  writeAnimal(message, animal)
}

export function tellKept(role: Role): void {
  // Each animal travels with its type and slot, because the lists differ in length and may hold
  // empty places.
  const slots = room(role).kept.flatMap((ofType, type) => ofType.map((animal, slot) => [type, slot, animal] as const))
  role.push(3175, message => {
    message.WriteFMT('i', [slots.length])
    for (const slot of slots) writeSlot(message, ...slot)
  })
}

/** The animal that was there is sold. */
function put(role: Role, type: number, slot: number, animal: Animal | null): void {
  const ofType = room(role).kept[type]!
  // Read before the slot is overwritten, since the sale at the end needs the former animal.
  const old = ofType[slot]
  // Fills the gap with nulls: putting into slot 4 of a list of two first adds places 2 and 3.
  // Otherwise the array would have holes, which `flatMap` in `tellKept` skips.
  while (ofType.length < slot) ofType.push(null)
  ofType[slot] = animal
  role.push(3176, message => writeSlot(message, type, slot, animal))
  if (old) sellAnimal(role, old)
}

export const keepCatch: Request = (role, asked) => {
  const animal = hunter(role).pending
  if (!animal) return Refusal.NotNow
  const type = animals[animal.id]!.subtype
  const { level, kept } = room(role)
  const slots = [...Array(slotsAt(level)[type] ?? 0).keys()]
  // With any slot allowed, the lowest empty one is found. A named slot is accepted even when
  // occupied, and `put` then sells its animal; one beyond the level's count finds nothing.
  const slot = slots.find(one => (asked === ANY_FREE_SLOT ? !kept[type]![one] : one === asked))
  // Compared with undefined because slot 0 is a valid answer.
  if (slot === undefined) return HuntRefusal.RoomFull
  put(role, type, slot, animal)
  clearPending(role)
  return undefined
}

export const sellKept: Request = (role, type, slot) => {
  if (!room(role).kept[type]?.[slot]) return Refusal.NotNow
  // Putting null empties the slot, and `put` itself pays for the animal that was there.
  put(role, type, slot, null)
  return undefined
}

/** Buys a step, or with all of them bought begins the build. */
export const upgradeRoom: Request = role => {
  const own = room(role)
  if (own.level >= TOP_LEVEL || own.builtAt) return Refusal.NotNow
  // If a level asks for three stages, three requests pay coins and the fourth starts the clock
  // without a payment.
  const [, stages, coins, seconds] = levels[own.level]!
  if (own.stages >= stages) own.builtAt = now() + seconds
  else if (takeAll(role, [[table.coin_item_id, coins]], 'OnRoomStage')) own.stages++
  else return Refusal.NoItems
  tellRoom(role)
  return undefined
}

export function finishBuild(role: Role): void {
  const own = room(role)
  Object.assign(own, { level: own.level + 1, stages: 0, builtAt: 0 })
  tellRoom(role)
  // `own` already has the new level here; the 1 is there because levels count from 0. Going from
  // level 2 to 3 reports 4.
  did(role, Deed.ReachRoomLevel, own.level + 1)
}

function shorten(role: Role, seconds: number): undefined {
  // Moves the end of the build back in time. The undefined result lets a request return this call
  // directly as its success.
  room(role).builtAt -= seconds
  if (room(role).builtAt <= now()) finishBuild(role)
  else tellRoom(role)
}

/** With items, never more than the build needs; or once in a while with shells or a video. */
export const hurryBuild: Request = (role, items, withGems, videoEnded) => {
  const own = room(role)
  // Zero items are refused; only a positive number or `NO_ITEMS` passes.
  if (!own.builtAt || (items < 1 && items !== NO_ITEMS)) return Refusal.NotNow
  if (items > 0) {
    const [item, each] = upgrade_speed_up_consume
    // With 100 seconds left and 60 to an item, two are enough, so a request for five takes two.
    const used = Math.min(items, Math.ceil((own.builtAt - now()) / each))
    return takeAll(role, [[item, used]], 'OnRoomSpeedUp') ? shorten(role, used * each) : Refusal.NoItems
  }
  // This wait binds only the gems and the video; items were dealt with above and ignore it.
  if (own.hurryAt > now()) return [Refusal.Wait, own.hurryAt - now()]
  const [gems, wait, seconds] = upgrade_speed_up_free
  if (withGems && !takeAll(role, [[table.gold_id, gems]], 'OnRoomSpeedUp')) return Refusal.NoItems
  // As long as `adStep` gives no go-ahead, the build and the wait stay as they are.
  if (!withGems && !adStep(role, ADFromType.ADFT_PetHomeUpgrade, !videoEnded)) return undefined
  // Set before shortening, because `shorten` tells the room and the message carries this time.
  own.hurryAt = now() + wait
  return shorten(role, seconds)
}

export const roomGains = (role: Role) =>
  room(role)
    .kept.flat()
    .flatMap(animal => animal?.attrs ?? [])
addAttributeSource('hunting room', roomGains)
