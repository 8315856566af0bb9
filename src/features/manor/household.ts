import { type ManorGood, ManorWord } from '../../declarations/features/manor'
import { Toast } from '../../ui/Toast'
import { CheckSupply, GetOwnedNum, LACK_PLACES } from '../../ui/widgets/CostLine'
import type { ManorData } from './ManorData'
import { GetFormatWord, GetManorTable, GetWord } from './manor_table'

/** A next level of the manor or a building, or a next worker. */
export interface Step {
  cost: ManorGood
  /** What else is lacking: the sentence that refuses, and a short form of it. */
  obstacle?: { text: string; note: string }
}

const AtManorLevel = (data: ManorData, cost: ManorGood, level: number): Step =>
  data.GetSelfManorLevel() >= level
    ? { cost }
    : {
        cost,
        obstacle: {
          text: GetFormatWord(ManorWord.LowManor, level + 1),
          note: GetFormatWord(ManorWord.ManorNeeded, level + 1),
        },
      }

export const GetBuildingName = (building: number): string => GetWord(`train_${building}`)

/** None at the highest level, and before the manor is told. The same holds for the other steps. */
export function GetHomeStep(data: ManorData): Step | undefined {
  const { manor_level = Number.NaN } = data.manor_info
  const rows = GetManorTable().manor_upgrade_info
  if (!rows[manor_level] || !rows[manor_level + 1]) return undefined
  const [, needed, cost] = rows[manor_level]
  const lacking = needed.findIndex((level, building) => level > (data.building_level_list[building] ?? 0))
  if (lacking < 0) return { cost }
  const level = needed[lacking]!
  const note = GetFormatWord(ManorWord.BuildingNeeded, GetBuildingName(lacking), level)
  return { cost, obstacle: { text: GetFormatWord(ManorWord.LowBuildings, level), note } }
}

export function GetWorkerStep(data: ManorData): Step | undefined {
  const row = GetManorTable().buy_worker_info.find(([purchase]) => purchase - 1 === data.manor_info.buy_worker_num)
  return row && AtManorLevel(data, row[1], row[2])
}

export function GetBuildingStep(data: ManorData, building: number): Step | undefined {
  const level = data.building_level_list[building] ?? Number.NaN
  const rows = GetManorTable().building_upgrade_info[building]
  const row = rows?.[level]
  return row && rows[level + 1] ? AtManorLevel(data, row[2], row[1]) : undefined
}

export const CanTake = (step: Step | undefined): boolean =>
  !!step && !step.obstacle && GetOwnedNum(step.cost[0]) >= step.cost[1]

/** The same for a tap: tells the first thing that is lacking. */
export function CheckStep(step: Step | undefined): boolean {
  if (!step) return false
  if (!CheckSupply(...step.cost, GetFormatWord(ManorWord.Lacking, ...LACK_PLACES))) return false
  if (step.obstacle) Toast(step.obstacle.text)
  return !step.obstacle
}

/** A building as its window shows it. */
export interface ManorTrainItem {
  key: number
  level: number
  /** The highest that the manor's level allows. */
  max_level: number
  attr_type: number
  attr_value: number
  /** What the next level adds. */
  gain: number
  step: Step | undefined
}

export function GetTrainInfo(data: ManorData): ManorTrainItem[] {
  return GetManorTable().building_upgrade_info.map((rows, key) => {
    const level = data.building_level_list[key] ?? 0
    const AttrAt = (at: number) => rows[Math.min(at, rows.length - 1)]?.[3][0] ?? [0, 0]
    const [attr_type, attr_value] = AttrAt(level)
    const barred = rows.findIndex(([, needed]) => needed > data.GetSelfManorLevel())
    const max_level = barred < 0 ? rows.length : barred
    const gain = AttrAt(level + 1)[1] - attr_value
    return { key, level, max_level, attr_type, attr_value, gain, step: GetBuildingStep(data, key) }
  })
}
