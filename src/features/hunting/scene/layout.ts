import { HuntingIntAttrs, WHOLE } from '../../../declarations/features/hunting'
import { type Point, random, randomInt } from '../../../engine'
import { PetData } from '../PetData'
import { GetBasicConfig, GetPetConfig, type HuntingTable } from '../tables'

export type ParamName = Exclude<keyof HuntingTable['PetEffTimeParams'], 'CHANGE_WITH_SERVER_PARAMS'>

/** Even slots are on the left, odd ones on the right, from the back to the front. */
export const SLOTS = 6
const EMPTY_SLOTS = 2
/** Up to so many entries of the rates are skipped, so that lists don't all begin alike. */
const MOST_SKIPPED = 10

/** A place or a time of the catch. The speed attribute shortens those that the table marks. */
export function Param(name: ParamName): number {
  const params = GetBasicConfig('PetEffTimeParams')
  const speed = PetData.GetInstance().GetHuntingBaseAttrByIndex(HuntingIntAttrs.ATTR_SPEED)
  return params[name] * (params.CHANGE_WITH_SERVER_PARAMS[name] === 1 ? Math.max(0, 1 - speed / WHOLE) : 1)
}

/** Somewhat less than the table says, and for each animal another. */
export const GetRandomDuration = (name: ParamName): number =>
  Param(name) * (1 - GetBasicConfig('RandomPartQuality') * (1 - random()))

/** Where each slot's animal hides: two evenly spaced threes of heights, dealt to the sides in turn. */
export function GetHidingPlaces(): Point[] {
  const top = Param('HIDDEN_PET_Y_MIN')
  const band = Param('HIDDEN_PET_Y_MAX') - top
  return [random(), random()]
    .flatMap(offset => [0, 1, 2].map(third => top + band * ((offset + third / 3) % 1)))
    .sort((a, b) => a - b)
    .map((y, slot) => ({ x: Param(slot % 2 ? 'HIDDEN_PET_X_MAX' : 'HIDDEN_PET_X_MIN'), y }))
}

/** The slots that show an animal, in random order. */
export function DrawSlots(): number[] {
  const free = [...Array(SLOTS).keys()]
  return Array.from({ length: SLOTS - EMPTY_SLOTS }, () => free.splice(randomInt(0, free.length), 1)[0]!)
}

/** Animals of a ground that come along for the show, the plain ones more often. */
export function GetRandomPetList(ground: number): number[] {
  const pool = (GetBasicConfig('hunting_info').animal_pool[ground] ?? []).map(([id]) => id)
  const rates = GetBasicConfig('PetAppearRate')
  return [...rates, ...rates].slice(randomInt(0, MOST_SKIPPED)).flatMap(quality => {
    const ids = pool.filter(id => GetPetConfig(id)?.quality === quality)
    return ids.length ? [ids[randomInt(0, ids.length)]!] : []
  })
}

/** Where an animal stops on its way to the bait. */
export function GetEatingPlace(from: Point): Point {
  const x = Param('FOOD_POS_X') + Param('FOOD_POS_OFFSET_X')
  const y = Param('FOOD_POS_Y') + Param('FOOD_POS_OFFSET_Y')
  const share = Param('FOOD_AROUND_DIS') / (Math.hypot(from.x - x, from.y - y) || 1)
  return { x: x + (from.x - x) * share, y: y + (from.y - y) * share }
}
