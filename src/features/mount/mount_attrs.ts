import { AttributeType } from '../../declarations/attributes'
import {
  type MountAttrInfo,
  type MountConfig,
  type MountDrawInfo,
  type MountInfo,
  SWALLOW,
} from '../../declarations/features/mounts'

export interface AttrLine extends MountAttrInfo {
  /** What the value can be at this level. */
  range?: [low: number, high: number]
}

const BASE_TYPES = [AttributeType.AT_HP, AttributeType.AT_ATTACK, AttributeType.AT_DEFENSE]
const MOST_LINES = 5
const WHOLE = 10_000

const BaseLines = (values: number[]): AttrLine[] =>
  BASE_TYPES.map((attr_type, i) => ({ attr_type, attr_value: values[i] ?? 0 }))

/** 1234 reads 12.34. */
export const Hundredths = (value: number): string => (value / 100).toFixed(2)

/** Health, attack, defense and the talents. */
export const CardLines = ({ hp, attack, defense, rand_attr_list }: MountDrawInfo): AttrLine[] => [
  ...BaseLines([hp, attack, defense]),
  ...rand_attr_list,
]

function TalentRange({ sp_attr: [talent] }: MountConfig, level: number): AttrLine['range'] {
  if (!talent) return undefined
  const [, base, least, most] = talent
  return [base + level * least, base + level * most]
}

function SwallowRange({ swallow_attr = [] }: MountConfig): AttrLine['range'] {
  const start = swallow_attr[SWALLOW.start]
  return start ? [start, swallow_attr[SWALLOW.cap] ?? 0] : undefined
}

/** All that an owned mount gives. The first talent and what swallowing raises come with their ranges. */
export function MountLines(mount: MountInfo, config: MountConfig, level: number): AttrLine[] {
  const lines = CardLines(mount).map((line, i) =>
    i === BASE_TYPES.length ? { ...line, range: TalentRange(config, level) } : line,
  )
  if (mount.swallow_attr_info.attr_value > 0) lines.push({ ...mount.swallow_attr_info, range: SwallowRange(config) })
  return lines
}

/** What a mount gives once it has advanced into `next`: its talents stay, but what swallowing raises takes the last line. */
export function AdvancedLines(mount: MountInfo, next: MountConfig, level: number): AttrLine[] {
  const { original_attr, upgrade_attr, swallow_attr } = next
  const lines = [
    ...BaseLines(original_attr.map((first, i) => first + level * (upgrade_attr[i] ?? 0))),
    ...mount.rand_attr_list,
  ]
  if (swallow_attr)
    lines.splice(MOST_LINES - 1, 1, {
      attr_type: swallow_attr[SWALLOW.type]!,
      attr_value: swallow_attr[SWALLOW.start]!,
    })
  return lines
}

/** What swallowing raises doesn't count. */
export function GetScore(mount: MountDrawInfo, factors: Record<string, readonly number[]>): number {
  const points = CardLines(mount).map(({ attr_type, attr_value }) => {
    const [a = 0, b = 0] = factors[attr_type] ?? []
    return a * b * attr_value
  })
  return Math.floor(points.reduce((sum, part) => sum + part, 0) / WHOLE)
}

/** Swallowing would raise nothing. */
export function IsMountMaxAttr(mount: MountInfo, config: MountConfig, level: number): boolean {
  const [talent] = mount.rand_attr_list
  const is_talent_full = !talent || talent.attr_value >= (TalentRange(config, level)?.[1] ?? 0)
  return is_talent_full && mount.swallow_attr_info.attr_value >= (config.swallow_attr?.[SWALLOW.cap] ?? 0)
}
