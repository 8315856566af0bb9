import type { UiNode } from '../../engine'
import type { AttrPair } from '../../role/attr_sums'
import { CommonAttrUtil } from '../../role/CommonAttrUtil'
import { WriteInRow } from './GrowthRows'

/** Fills an `attrRow` of the kit. */
export function ShowAttrRow(row: UiNode, [type, value]: AttrPair): void {
  const util = CommonAttrUtil.GetInstance()
  WriteInRow(row, 'name', util.GetAttrName2(type))
  WriteInRow(row, 'value', `+${util.GetAttrValueShowStr(type, value)}`)
}

/** Fills `attrRows` from the first on and hides those that are left over. `none` shows in place of an empty box. */
export function ShowAttrRows(box: UiNode, none: UiNode, attrs: readonly AttrPair[]): void {
  none.visible = attrs.length === 0
  for (const [i, row] of box.children.entries()) {
    const attr = attrs[i]
    row.visible = !!attr
    if (attr) ShowAttrRow(row, attr)
  }
}
