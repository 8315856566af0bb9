import { STAR_DUST, shapes, stoneId } from '../../../assets/stars/stones'
import { levelOf } from '../../../assets/tables/config_icons'
import kinds from '../../../assets/tables/config_starstones'
import table from '../../../assets/tables/minigame/starstone/config_star_stone'
import { CountExtra, GetHoleKinds, ReadStarMap } from '../../../src/declarations/features/star_maps'
import { FIRST_MAP_ID } from '../../../src/declarations/features/star_stones'
import { IconType } from '../../../src/declarations/IconType'
import type { Protocal } from '../../../src/net/Protocal'
import { StructSize } from '../../../src/net/StructSize'
import { grown, perRole, type Role } from '../../role'
import { addStore, give } from '../economy/goods'
import { padded } from '../economy/offers'
import { type AttributeGain, addAttributeSource } from '../hero/attributes'

export const OPENS_AT = levelOf(IconType.StarStone)
const SCHEMES = 5
/** Holes name their stones in 16 bits. */
const LAST_KEY = 0xffff
/** The words of an item's record. */
const WORDS = 21
const DUST_PER_LEVEL = 5

export const starMaps = new Map(table.star_map_info.map(row => [row[0], ReadStarMap(row)]))
export const allShapes = shapes.map((_, index) => index + 1)

export interface Scheme {
  mapId: number
  name: string
  /** The key of the stone in each hole, 0 for none. */
  holes: number[]
}

export const emptyHoles = (): number[] => padded([], StructSize.MAX_STAR_STONE_HOLE_NUM)
const oneOfEach = (level: number) => allShapes.map(shape => stoneId(shape, level))

/** Enough to light most of the first map, and to combine once. */
const WELCOME = [...oneOfEach(1), ...oneOfEach(1), ...oneOfEach(2)]
const RICH_SPARES = [1, 1, 2, 3, 4, 5, 6, 7].flatMap(oneOfEach)
const RICH_MAPS = [FIRST_MAP_ID, 0, 4, 7]
/** The map that other players use, by the level of their stones. */
const MAP_AT_LEVEL = [FIRST_MAP_ID, FIRST_MAP_ID, 2, 3, 5, 6, 8, 9]

function firstSky(role: Role) {
  const level = grown(role, OPENS_AT, MAP_AT_LEVEL.length - 1)
  const mapIds = role.rich ? RICH_MAPS.toReversed() : [MAP_AT_LEVEL[level]!]
  const schemes = Array.from(
    { length: SCHEMES },
    (_, index): Scheme => ({ mapId: mapIds[index] ?? FIRST_MAP_ID, name: '', holes: emptyHoles() }),
  )
  // The rich role keeps some holes to try things with.
  const filled = level ? starMaps.get(mapIds[0]!)!.hole_list.slice(0, role.rich ? -3 : undefined) : []
  for (const index of filled.keys()) schemes[0]!.holes[index] = index + 1
  const spares = role.rich ? RICH_SPARES : role.isBot ? [] : WELCOME
  const ids = [...filled.map(([shape]) => stoneId(shape, level)), ...spares]
  return {
    /** Item ids by the stones' keys. */
    stones: new Map(ids.map((id, index) => [index + 1, id])),
    lastKey: ids.length,
    maps: new Set([FIRST_MAP_ID, ...mapIds]),
    schemes,
    current: 0,
  }
}

export const sky = perRole('stars', firstSky, { regrows: true })

export const schemeOf = (role: Role): Scheme => sky(role).schemes[sky(role).current]!
export const mapOf = (role: Role) => starMaps.get(schemeOf(role).mapId)!
export const stoneAt = (role: Role, key: number) => kinds[sky(role).stones.get(key) ?? 0]
export const roomForStones = (role: Role): number => StructSize.MAX_STAR_STONE_BAG_ITEM_NUM - sky(role).stones.size

/** The level in each hole of the scheme in use, 0 for an empty one. */
export const levelsOf = (role: Role): number[] => schemeOf(role).holes.map(key => stoneAt(role, key)?.level ?? 0)

/** The indexes of the schemes that hold a stone. */
export const schemesWith = (role: Role, key: number): number[] =>
  sky(role).schemes.flatMap(({ holes }, index) => (holes.includes(key) ? [index] : []))

/** A stone that is gone is written as an empty item. */
function writeStone(message: Protocal, role: Role, key: number): void {
  const id = sky(role).stones.get(key) ?? 0
  const words = schemesWith(role, key).map(index => index + 1)
  message.WriteFMT('iHHhhI', [key, id, id && 1, 0, 0, 0])
  message.WriteFMT(`${'i'.repeat(WORDS)}ll`, padded(words, WORDS + 2))
}

function writeScheme(message: Protocal, { mapId, name, holes }: Scheme): void {
  message.WriteFMT(`is64${'H'.repeat(holes.length)}`, [mapId, name, ...holes])
}

export const tellStone = (role: Role, key: number): void => role.push(5438, message => writeStone(message, role, key))

export function tellScheme(role: Role, index: number): void {
  role.push(5435, message => {
    message.WriteFMT('i', [index])
    writeScheme(message, sky(role).schemes[index]!)
  })
}

/** The stones come first: the schemes name them. */
export function tellSky(role: Role): void {
  const { stones, maps, schemes, current } = sky(role)
  role.push(5437, message => {
    message.WriteFMT('i', [stones.size])
    for (const key of stones.keys()) writeStone(message, role, key)
  })
  role.push(5436, 'i'.repeat(maps.size + 1), maps.size, ...maps)
  role.push(5434, message => {
    message.WriteFMT('ii', [schemes.length, current])
    for (const scheme of schemes) writeScheme(message, scheme)
  })
}

/** Keys aren't used again at once, so a repeated request never meets another stone. */
export function addStone(role: Role, id: number): void {
  const own = sky(role)
  do own.lastKey = (own.lastKey % LAST_KEY) + 1
  while (own.stones.has(own.lastKey))
  own.stones.set(own.lastKey, id)
  tellStone(role, own.lastKey)
}

export function removeStone(role: Role, key: number): void {
  sky(role).stones.delete(key)
  tellStone(role, key)
}

for (const [key, { level }] of Object.entries(kinds)) {
  const id = Number(key)
  addStore(id, {
    // No price can take a stone.
    count: () => 0,
    take() {},
    add(role, num, reason) {
      const kept = Math.min(num, roomForStones(role))
      for (let i = 0; i < kept; i++) addStone(role, id)
      // Gifts that find no room crumble.
      give(role, [[STAR_DUST, (num - kept) * DUST_PER_LEVEL * level]], reason)
    },
  })
}

export function starGains(role: Role): AttributeGain[] {
  const [map, levels] = [mapOf(role), levelsOf(role)]
  const [type = 0, bonus = 0] = map.extra_attr_list
  const sums = GetHoleKinds(map, levels).map(
    (kind): AttributeGain => [kind.per_level[0], kind.per_level[1] * kind.levels],
  )
  return [...sums, [type, bonus * CountExtra(map, levels)]]
}
addAttributeSource('star map', starGains)
