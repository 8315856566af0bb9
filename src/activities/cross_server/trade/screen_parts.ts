import { SetLabelString } from '../../../core/text/LabelStyle'
import { PublicClass } from '../../../declarations/PublicClass'
import type { Label } from '../../../engine'

/** The fox behind the counter. */
export const TRADER_MODEL = 'maoyi'

export const GOOD_COLOR = '#3c8f24'
export const BAD_COLOR = '#d93a28'
const PLAIN_COLOR = '#745246'

const ConfigOf = (item_id: number) => PublicClass.BagCtrl.GetInstance().GetItemConfig(item_id)

export const GetGoodsName = (item_id: number): string => ConfigOf(item_id)?.name ?? ''
export const GetGoodsDesc = (item_id: number): string => ConfigOf(item_id)?.desc ?? ''

export function GetGoodsIcon(item_id: number): string {
  const icon = ConfigOf(item_id)?.icon
  return icon ? PublicClass.GridCtrl.GetInstance().GetIconResByIconID(icon) : ''
}

export function ShowPrice(label: Label, price: number, is_short: boolean): void {
  SetLabelString(label, price)
  label.color = is_short ? BAD_COLOR : PLAIN_COLOR
}
