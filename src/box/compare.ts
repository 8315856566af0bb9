import type { MiniEquipInfo } from '../role/MiniEquipInfo'

/** The values in which a piece can beat another: speed, health, attack, defence. */
export const BaseAttributesOf = (equip: MiniEquipInfo | null): number[] =>
  equip ? [equip.GetAttackSpeed(), equip.GetHP(), equip.GetAttack(), equip.GetDefense()] : [0, 0, 0, 0]

/** In how many of them the drop beats the worn piece, and in how many it is worse. */
export function Compare(worn: MiniEquipInfo | null, drop: MiniEquipInfo | null): { better: number; worse: number } {
  const values = BaseAttributesOf(worn)
  const changes = BaseAttributesOf(drop).map((value, place) => value - values[place]!)
  return { better: changes.filter(change => change > 0).length, worse: changes.filter(change => change < 0).length }
}

/** Whether two records are of one and the same piece. */
export const IsSame = (one: MiniEquipInfo | null, other: MiniEquipInfo | null): boolean =>
  !!one &&
  one.item_id === other?.item_id &&
  one.item_attri.attr_list.every((word, place) => word === other.item_attri.attr_list[place])
