import { SumPairs } from '../../core/lists'
import {
  type MiniEquipmentdata,
  NO_APPEARANCE,
  SUIT_APPEARANCE_START_INDEX,
  type SuitAppearance,
} from '../MiniEquipmentdata'

export interface Look {
  index: number
  is_active: boolean
}

const Range = (first: number, count: number) => Array.from({ length: count }, (_, place) => first + place)

/** Every look of a position, first that of the piece itself; null before the server has told them. */
export function ListLooks(data: MiniEquipmentdata, pos_type: number): Look[] | null {
  const flags = data.GetAppearanceActiveStatus(pos_type)
  if (!flags) return null
  const indexes = [
    ...Range(0, data.GetMaxEquipAppearance(pos_type) ?? 0),
    ...Range(SUIT_APPEARANCE_START_INDEX, data.GetMaxSuitAppearance(pos_type) ?? 0),
  ]
  return [
    { index: NO_APPEARANCE, is_active: true },
    ...indexes.map(index => ({ index, is_active: flags[index] === 1 })),
  ]
}

/** What all parts of a suit give together, in the order in which the parts name it. */
export function SumSuit([, parts]: SuitAppearance): [attr_type: number, attr_value: number][] {
  return [...SumPairs(parts.flatMap(([, , attrs]) => attrs))]
}

export enum PartState {
  Missing = 0,
  Owned = 1,
  Worn = 2,
}

export function GetPartState(data: MiniEquipmentdata, suit_index: number, pos_type: number): PartState {
  if (!data.IsAppearanceActive(pos_type, suit_index)) return PartState.Missing
  const choice = data.GetSelectAppearanceInPrefab(data.GetCurSelectAppearancePrefab(), pos_type)
  return choice === suit_index ? PartState.Worn : PartState.Owned
}

/** The positions where the player could wear this suit and doesn't yet. */
export const GetPartsToWear = (data: MiniEquipmentdata, [suit_index, parts]: SuitAppearance): number[] =>
  parts.map(([pos_type]) => pos_type).filter(pos => GetPartState(data, suit_index, pos) === PartState.Owned)
