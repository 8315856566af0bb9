/*
 * Answers a player's requests about star maps and the stones in their holes. A handler makes its
 * checks first and returns a refusal code when one fails; where there is a price, takeAll is the
 * last check, because it also pays. Only then does the handler change the role's sky and have the
 * change pushed to the client. Holes name stones by key, so a stone stays in the bag while it is
 * in use, and several schemes may share it. Composing and transforming use stones up, so they
 * refuse any that a scheme still holds.
 */
import { StarRefusal } from '../../../assets/errorcodes/stars'
import { say } from '../../../assets/kit/recipe'
import { stoneId } from '../../../assets/stars/stones'
import table from '../../../assets/tables/minigame/starstone/config_star_stone'
import { NAME_INDEX } from '../../../src/declarations/chat'
import { TakesLevel } from '../../../src/declarations/features/star_maps'
import { ChangeType, MATERIALS, OptType, type StoneOfferRow } from '../../../src/declarations/features/star_stones'
import { SystemNoticeSettingType } from '../../../src/declarations/notices'
import { pick } from '../../random'
import type { Role } from '../../role'
import { type Good, showRewards, takeAll } from '../economy/goods'
import { Refusal, type Request } from '../notices'
import { Deed, did } from '../progress/deeds'
import { announce, roleToken, token } from '../social/announcements'
import {
  addStone,
  allShapes,
  emptyHoles,
  mapOf,
  removeStone,
  roomForStones,
  schemeOf,
  schemesWith,
  sky,
  starMaps,
  stoneAt,
  tellScheme,
  tellStone,
} from './sky'

/** From this level on a new stone is news for the whole server. */
const FAMOUS_LEVEL = 7

const changeScheme: Request = (role, index) => {
  if (!sky(role).schemes[index]) return Refusal.NotNow
  sky(role).current = index
  role.push(5433, 'iiii', ChangeType.CT_CHANGE_SCHEME, index, 0, 0)
}

/**
 * The holes belong to the scheme, so a change of map empties them. Their keys are gathered before
 * that, because each freed stone must be told again: its record lists the schemes that hold it.
 */
const changeMap: Request = (role, mapId) => {
  const scheme = schemeOf(role)
  if (!sky(role).maps.has(mapId) || mapId === scheme.mapId) return Refusal.NotNow
  const freed = scheme.holes.filter(Boolean)
  Object.assign(scheme, { mapId, holes: emptyHoles() })
  tellScheme(role, sky(role).current)
  for (const key of freed) tellStone(role, key)
}

/**
 * Writes one hole; key 0 empties it. The old key is read before it is overwritten, so both the
 * stone that leaves and the one that comes are told. Zeros are dropped, as they name no stone.
 */
function setHole(role: Role, schemeIndex: number, hole: number, key: number): void {
  const { holes } = sky(role).schemes[schemeIndex]!
  const touched = [holes[hole]!, key].filter(Boolean)
  holes[hole] = key
  role.push(5433, 'iiii', ChangeType.CT_HOLE_INFO, schemeIndex, hole, key)
  for (const each of touched) tellStone(role, each)
}

const putOn: Request = (role, hole, key) => {
  const [map, stone] = [mapOf(role), stoneAt(role, key)]
  if (!stone) return Refusal.NoItems
  // An index outside the map's holes gives undefined, which equals no subtype, so it is refused
  // here too.
  if (map.hole_list[hole]?.[0] !== stone.subtype || !TakesLevel(map, stone.level)) return StarRefusal.NoFit
  // Only the scheme in use is searched, since others may share the stone. One hole per scheme is
  // what lets takeOffEverywhere clear a stone with a single indexOf.
  if (schemeOf(role).holes.includes(key)) return StarRefusal.InUse
  setHole(role, sky(role).current, hole, key)
  did(role, Deed.SetStone)
}

const takeOff: Request = (role, hole) => {
  if (!schemeOf(role).holes[hole]) return Refusal.NotNow
  setHole(role, sky(role).current, hole, 0)
}

const takeOffEverywhere: Request = (role, key) => {
  if (!stoneAt(role, key)) return Refusal.NoItems
  for (const index of schemesWith(role, key)) setHole(role, index, sky(role).schemes[index]!.holes.indexOf(key), 0)
}

const buyMap: Request = (role, mapId) => {
  const map = starMaps.get(mapId)
  if (!map || sky(role).maps.has(mapId)) return Refusal.NotNow
  if (!takeAll(role, [[map.consume_item_id, map.consume_item_num]], 'StarMap')) return Refusal.NoItems
  sky(role).maps.add(mapId)
  role.push(5433, 'iiii', ChangeType.CT_STAR_MAP_BUY_INFO, mapId, 0, 0)
}

/**
 * Takes percentages off a roll between 0 and 100 until it falls below zero. With 70 for level 1
 * and 30 for level 2, a roll of 75 leaves 5, then -25: level 2. If the percentages fall short of
 * 100, the remainder goes to the first level.
 */
function rollLevel(odds: StoneOfferRow[4]): number {
  let roll = 100 * Math.random()
  for (const [level, percent] of odds) {
    roll -= percent
    if (roll < 0) return level
  }
  return odds[0]![0]
}

const buyStones: Request = (role, offerId) => {
  const offer = table.star_stone_buy_info.find(([id]) => id === offerId)
  if (!offer || offer[5].is_ad_free) return Refusal.NotNow
  const [, , count, price, odds] = offer
  // addStone checks no room itself, so this has to, and before the price is taken.
  if (roomForStones(role) < count) return StarRefusal.NoRoom
  if (!takeAll(role, [price], 'StarStone')) return Refusal.NoItems
  const won = Array.from({ length: count }, (): Good => [stoneId(pick(allShapes)!, rollLevel(odds)), 1])
  for (const [id] of won) addStone(role, id)
  // A stone's cell shows its level in place of a count, so each gets its own.
  showRewards(role, won)
  did(role, Deed.BuyStone, count)
}

/** Why these stones can't be used up. */
function whyNotSpare(role: Role, keys: number[]): number | undefined {
  if (!keys.every(key => stoneAt(role, key))) return Refusal.NoItems
  return keys.some(key => schemesWith(role, key).length) ? StarRefusal.InUse : undefined
}

const compose: Request = (role, ...keys) => {
  const refusal = whyNotSpare(role, keys)
  if (refusal) return refusal
  const stones = keys.map(key => stoneAt(role, key)!)
  // The materials may differ in shape; one of them, picked at random, passes its own on.
  const { level, subtype } = pick(stones)!
  // The set drops repeated keys, so one stone sent several times counts once.
  const areThreeAlike = new Set(keys).size === MATERIALS && stones.every(stone => stone.level === level)
  if (!areThreeAlike || level >= table.unable_synthetic_level) return Refusal.NotNow
  const id = stoneId(subtype, level + 1)
  for (const key of keys) removeStone(role, key)
  addStone(role, id)
  did(role, Deed.CombineStones)
  // Level 6 stones make a 7, which is announced; level 5 ones make a 6 and end here.
  if (level + 1 < FAMOUS_LEVEL) return
  const [who, what] = [roleToken(role), token(NAME_INDEX.NI_STARSTONE_NAME, id)]
  const news = say(`${who}合成了${what}！`, `${who}合成了${what}！`, `${who} has made a ${what}!`)
  announce(role, SystemNoticeSettingType.SNST_STARSTONE, news)
}

const transform: Request = (role, key) => {
  const refusal = whyNotSpare(role, [key])
  if (refusal) return refusal
  const { level, subtype } = stoneAt(role, key)!
  const price = new Map(table.star_stone_transform_info).get(level)
  if (!price) return Refusal.NotNow
  if (!takeAll(role, [price], 'StarStoneTransform')) return Refusal.NoItems
  removeStone(role, key)
  // The old shape is left out of the draw, so the stone surely changes. One goes and one comes, so
  // no room is checked.
  addStone(role, stoneId(pick(allShapes.filter(shape => shape !== subtype))!, level))
}

export const requests: Record<OptType, Request> = {
  [OptType.OT_CHANGE_SCHEME]: changeScheme,
  [OptType.OT_CHANGE_STAR_MAP]: changeMap,
  [OptType.OT_PUT_ON_STAR_STONE]: putOn,
  [OptType.OT_TAKE_OFF_STAR_STONE]: takeOff,
  [OptType.OT_TAKE_OFF_STAR_STONE_FROM_ALL_SCHEME]: takeOffEverywhere,
  [OptType.OT_STAR_MAP_BUY]: buyMap,
  [OptType.OT_STAR_STONE_BUY]: buyStones,
  [OptType.OT_STAR_STONE_COMPOSE]: compose,
  [OptType.OT_STAR_STONE_TRANSFORM]: transform,
}
