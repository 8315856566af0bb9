import { type Cell, Handler, type Label, type List, type UiNode, type With } from '../../engine'
import type { AttrPair } from '../../role/attr_sums'
import { CommonAttrUtil } from '../../role/CommonAttrUtil'
import { FitText } from '../layout/FitText'
import { WriteInRow } from './GrowthRows'

/** The least room between a name and its value. */
const GAP = 10

/** An `attrRow` of the kit. */
export type AttrRow = With<{ name: Label; value: Label }>

/** Tables name each attribute in several forms. */
type NameForm = 'GetAttrName' | 'GetAttrName2'

/** A long value leaves less room for the name. */
export function ShowAttrRow(row: AttrRow, [type, value]: AttrPair, form: NameForm = 'GetAttrName2'): void {
  const util = CommonAttrUtil.GetInstance()
  WriteInRow(row, 'name', util[form](type))
  WriteInRow(row, 'value', `+${util.GetAttrValueShowStr(type, value)}`)
  FitText(row.child('name'), row.width - row.child('value').textWidth - GAP)
}

/** Fills an `attrList` of the kit. `none` shows in place of an empty one. */
export function ShowAttrRows(list: List, none: UiNode | null, attrs: readonly AttrPair[], form?: NameForm): void {
  if (none) none.visible = attrs.length === 0
  list.render = new Handler(list, (row: AttrRow & Cell<AttrPair>) => ShowAttrRow(row, row.item, form))
  list.items = attrs.filter(Boolean)
}
