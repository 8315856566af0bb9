import { type Attr, ExtraAttrType, type Hole, type MapLook, NO_LIMIT, type StarMapRow } from './star_stones'

/** What a star map asks and gives. The screens and the server both reckon with this, so their sums agree. */
export interface StarMapRules {
  star_map_id: number
  quality: number
  consume_item_id: number
  consume_item_num: number
  hole_list: Hole[]
  min_stone_level: number
  max_stone_level: number
  attr_max_bonus_level: number
  extra_attr_type: ExtraAttrType
  extra_attr_list: [attr_type?: number, value?: number, threshold?: number]
}
export type StarMapConfig<Text = string> = StarMapRules & Required<MapLook<Text>>

const LimitOf = (level: number): number => (level > 0 ? level : NO_LIMIT)

function ReadExtra<Text>(row: StarMapRow<Text>): Pick<StarMapRules, 'extra_attr_type' | 'extra_attr_list'> {
  const [[threshold, ...bonus], per_level] = [row[5], row[6]]
  if (threshold > 0) return { extra_attr_type: ExtraAttrType.Threshold, extra_attr_list: [...bonus, threshold] }
  if (per_level[1] > 0) return { extra_attr_type: ExtraAttrType.PerLevel, extra_attr_list: per_level }
  return { extra_attr_type: ExtraAttrType.None, extra_attr_list: [] }
}

export function ReadStarMap<Text>(row: StarMapRow<Text>): StarMapConfig<Text> {
  const [star_map_id, quality, [consume_item_id, consume_item_num], [min, max], hole_list, , , look, cap] = row
  const { lines = hole_list.slice(1).map((_, i) => [i, i + 1]) } = look
  return {
    ...look,
    lines: lines.filter(ends => ends.every(hole => hole in hole_list)),
    ...ReadExtra(row),
    star_map_id,
    quality,
    consume_item_id,
    consume_item_num,
    hole_list,
    min_stone_level: min,
    max_stone_level: LimitOf(max),
    attr_max_bonus_level: LimitOf(cap),
  }
}

export const TakesLevel = (map: StarMapRules, level: number): boolean =>
  level >= map.min_stone_level && level <= map.max_stone_level

/** Holes that are alike in shape and in what a level gives. */
export interface HoleKind {
  shape: number
  per_level: Attr
  holes: number
  /** Of the stones in them, as far as the map counts them. */
  levels: number
}

/** In the order of their first holes. `levels` has the level of the stone in each hole, 0 for none. */
export function GetHoleKinds(map: StarMapRules, levels: readonly number[] = []): HoleKind[] {
  const kinds = new Map<string, HoleKind>()
  for (const [index, [shape, per_level]] of map.hole_list.entries()) {
    const name = `${shape}:${per_level}`
    const kind = kinds.get(name) ?? { shape, per_level, holes: 0, levels: 0 }
    kind.holes++
    kind.levels += Math.min(levels[index] ?? 0, map.attr_max_bonus_level)
    kinds.set(name, kind)
  }
  return [...kinds.values()]
}

/** How many times the stones earn the map's extra attribute. */
export function CountExtra(map: StarMapRules, levels: readonly number[]): number {
  const [, , threshold = 0] = map.extra_attr_list
  switch (map.extra_attr_type) {
    case ExtraAttrType.Threshold:
      return Number(map.hole_list.every((_, index) => (levels[index] ?? 0) >= threshold))
    case ExtraAttrType.PerLevel:
      return GetHoleKinds(map, levels).reduce((sum, kind) => sum + kind.levels, 0)
    default:
      return 0
  }
}
