import type { MonsterAttrPopupDialogScene } from '../../../generated/scenes'
import { SetLabelString } from '../../core/text/LabelStyle'
import { Lan } from '../../core/text/Language'
import { PublicClass } from '../../declarations/PublicClass'
import { inks } from '../../declarations/presentation'
import { H5BaseDialog } from '../../ui/base/H5BaseDialog'
import { WriteWithin } from '../../ui/layout/FitText'
import { GetMonsterAttrs } from './tables'

const WORD_TITLE = 10009

export interface MonsterAttrPopupDialog extends MonsterAttrPopupDialogScene {}
/** What a layer's monster is made of: a row for each of the first attribute types. */
export class MonsterAttrPopupDialog extends H5BaseDialog {
  constructor(private readonly monster_id: number) {
    super('MonsterAttrPopupDialog')
  }

  override InitUI(): void {
    const [attrs, texts] = [GetMonsterAttrs(this.monster_id), PublicClass.CommonAttrUtil.GetInstance()]
    SetLabelString(this.lab_title, Lan(WORD_TITLE))
    for (const [type, row] of this.box_attrs.children.entries()) {
      const value = attrs.GetBaseAttrById(type)
      WriteWithin(row.child('name'), texts.GetAttrName(type))
      const label = row.child('value')
      SetLabelString(label, texts.GetAttrValueShowStr(type, value))
      // Green is kept for what the monster has.
      if (!value) label.color = inks.second
    }
  }

  override InitEvent(): void {
    this.Tap(this.btn_close, this.CloseView)
  }
}
