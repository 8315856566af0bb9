import { AttributeType, SEC_PERCENT_ATTR_START_CONFIG_INDEX as BONUS } from '../../declarations/attributes'
import type { AttributePercent, AttributeSecond } from '../../role/AttributeSecond'
import type { AttrPair } from '../../role/attr_sums'

const TYPES = Array.from({ length: AttributeType.AT_COUNT }, (_, type) => type)
/** The last of the base attributes and of the special ones. */
const GROUP_ENDS = [AttributeType.AT_DEFENSE, AttributeType.AT_XUANYUN]
export const SEPARATOR = -1

export interface Comparison {
  attr_id: number
  left_attr: number
  right_attr: number
}

export interface TotemGroup {
  quality: number
  level: number
  is_active: boolean
}

export const ListAttrs = (attrs: AttributeSecond | AttributePercent, first_id = 0): AttrPair[] =>
  TYPES.map(type => [first_id + type, attrs.GetBaseAttrById(type) ?? 0])

/** What a feature really adds, the bonuses first. */
export function ListGains(attr_sec: AttributeSecond, attr_per?: AttributePercent): AttrPair[] {
  return [...(attr_per ? ListAttrs(attr_per, BONUS) : []), ...ListAttrs(attr_sec)].filter(([, value]) => value > 0)
}

export function Compare(own: AttributeSecond, other: AttributeSecond): Comparison[] {
  return ListAttrs(own).flatMap(([attr_id, left_attr]) => [
    { attr_id, left_attr, right_attr: other.GetBaseAttrById(attr_id) ?? 0 },
    ...(GROUP_ENDS.includes(attr_id) ? [{ attr_id: SEPARATOR, left_attr: 0, right_attr: 0 }] : []),
  ])
}

/** The totems by their quality, lowest first. A group acts once all its totems are awake. */
export function GroupTotems(levels: number[], QualityOf: (totems_id: number) => number | undefined): TotemGroup[] {
  const groups = new Map<number, TotemGroup>()
  for (const [totems_id, own] of levels.entries()) {
    const quality = QualityOf(totems_id)
    if (quality === undefined) continue
    const { level = 0, is_active = true } = groups.get(quality) ?? {}
    groups.set(quality, { quality, level: level + own, is_active: is_active && own > 0 })
  }
  return [...groups.values()].sort((a, b) => a.quality - b.quality)
}
