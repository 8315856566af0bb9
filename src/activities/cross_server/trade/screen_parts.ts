/*
 * Looks up the texts and icons of goods in the bag's item configs and writes prices. Goods without
 * a config give empty strings.
 */
import { SetLabelString } from '../../../core/text/LabelStyle'
import { PublicClass } from '../../../declarations/PublicClass'
import { inks } from '../../../declarations/presentation'
import type { Label } from '../../../engine'

/** The fox behind the counter. */
export const TRADER_MODEL = 'maoyi'

const ConfigOf = (item_id: number) => PublicClass.BagCtrl.GetInstance().GetItemConfig(item_id)

export const GetGoodsName = (item_id: number): string => ConfigOf(item_id)?.name ?? ''
export const GetGoodsDesc = (item_id: number): string => ConfigOf(item_id)?.desc ?? ''

export function GetGoodsIcon(item_id: number): string {
  const icon = ConfigOf(item_id)?.icon
  return icon ? PublicClass.GridCtrl.GetInstance().GetIconResByIconID(icon) : ''
}

/**
 * The colour is set in both cases, so a label that was marked short turns normal again once the
 * price can be paid.
 */
export function ShowPrice(label: Label, price: number, is_short: boolean): void {
  SetLabelString(label, price)
  label.color = is_short ? inks.bad : inks.first
}
