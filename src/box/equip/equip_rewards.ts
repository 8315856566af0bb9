import { ItemNologicSubType } from '../../declarations/items'
import { PublicClass } from '../../declarations/PublicClass'
import { AttributeSecond } from '../../role/AttributeSecond'
import { GetItemConfig } from '../../role/ItemConfig'
import { MiniEquipInfo } from '../../role/MiniEquipInfo'
import { Toast } from '../../ui/Toast'
import { OpenFramed } from '../../ui/windows/CommonBGDialog'
import type { EquipPopupRequest } from './EquipPopupDialog'

/** The piece that an item grants, as its table has it. */
export interface EquipPreview {
  equip: MiniEquipInfo
  /** By attribute. */
  base_values: number[]
}

/** Nothing for an item that grants no equipment. Without words of its own the piece has just its look. */
export function GetEquipPreview(item_id: number, attr_words?: number[]): EquipPreview | null {
  const { subtype, value = 0, icon } = GetItemConfig(item_id) ?? {}
  if (subtype !== ItemNologicSubType.NPMIT_ACTIVE_MINI_EQUIP) return null
  const equip = new MiniEquipInfo()
  equip.SetItemAttribute(value, 0, attr_words ?? [Number(icon), 0, 0, 0, 0, 0, 0, 0, 0, 0])
  const base_attr = equip.GetItemConfig()?.base_attr ?? []
  return { equip, base_values: Array.from(base_attr, values => values?.[0] ?? 0) }
}

/** The power that the role would gain with it in place of what it wears there. */
export function GetCapacityGain({ equip, base_values }: EquipPreview): number {
  const role = PublicClass.MainRoleInfo.GetInstance()
  const bonus = role.GetMainRoleAttrPerCur()
  const gained = new AttributeSecond()
  for (const [type, value] of base_values.entries()) gained.AddBaseAttrById(type, value)
  equip.GetItemConfig()?.sp_attr?.forEach(([type, value]) => void gained.AddBaseAttrById(type, value))
  const attributes = role.GetMainRoleAttrSecBase().CopyAttributeSecond().Add(gained.ChangeAttrByPercent(bonus))
  const worn = PublicClass.MiniEquipmentCtrl.GetInstance().GetData().GetListEquipInfoClone(equip.GetPosType())
  if (worn) attributes.Sub(worn.GetEquipAttrSec().ChangeAttrByPercent(bonus))
  return Math.floor(attributes.GetAttrFightCapacity()) - role.GetFightingCapacity()
}

export function OpenEquipPreview({ equip, base_values }: EquipPreview): void {
  OpenFramed('EquipPopup', [equip, false, null, null, true, base_values] satisfies EquipPopupRequest)
}

/** Pieces come into the box, where only one at a time waits for the player's decision. If it is in use, says so. */
export function CheckBoxFree(refusal: string): boolean {
  const box = PublicClass.Box.GetInstance()
  const is_drop_waiting = !!PublicClass.MiniEquipmentCtrl.GetInstance().GetData().GetTreasureEquipInfoClone()
  if (!is_drop_waiting && !box.IsAutoOpen()) return true
  Toast(refusal)
  if (!is_drop_waiting) box.CancelAutoOpen()
  return false
}
