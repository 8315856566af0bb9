import type { AttrPopupDialogScene } from '../../generated/scenes'
import { Lan } from '../core/text/Language'
import { AttributeType } from '../declarations/attributes'
import { ConfigDialogDepth } from '../declarations/depths'
import { inks } from '../declarations/presentation'
import { assign, Label, UiNode } from '../engine'
import { CommonAttrUtil } from '../role/CommonAttrUtil'
import { MainRoleInfo } from '../role/MainRoleInfo'
import { H5BaseDialog } from '../ui/base/H5BaseDialog'
import { WriteFitted } from '../ui/layout/FitText'
import { SetDialogTitle } from '../ui/windows/DialogTitle'

const WORD_TITLE = 10008
const HIDDEN = [AttributeType.AT_GLADIATOR]
/** How strongly an attribute shows that the role doesn't have yet. */
const WITHOUT = 0.55

/** One attribute: its name and its value. */
class RoleAttrItem extends UiNode {
  static readonly WID = 275
  static readonly WID_HALF = 127.5
  static readonly HEI = 30
  static readonly FONT_SIZE = 20
  static readonly GAP = 5

  constructor(type: AttributeType) {
    super()
    this.width = RoleAttrItem.WID
    this.height = RoleAttrItem.HEI
    const util = CommonAttrUtil.GetInstance()
    const value = MainRoleInfo.GetInstance().GetMainRoleAttrSecBase().GetBaseAttrById(type)
    if (!value) this.alpha = WITHOUT
    this.AddText(10, inks.onWell, `${util.GetAttrName2(type)}：`)
    this.AddText(10 + RoleAttrItem.WID_HALF, inks.first, util.GetAttrValueShowStr(type, value))
  }

  private AddText(x: number, color: string, text: string): void {
    const { WID_HALF: width, FONT_SIZE: height, GAP: y } = RoleAttrItem
    const label = assign(new Label(), { x, y, width, height, color, align: 'right', valign: 'middle' })
    this.add(label)
    WriteFitted(label, text, height)
  }
}

export interface AttrPopupDialog extends AttrPopupDialogScene {}
/** Every attribute of the role, as it is when the dialog opens. */
export class AttrPopupDialog extends H5BaseDialog {
  constructor() {
    super('AttrPopupDialog')
    this.depth = ConfigDialogDepth.UID_POPUP
  }

  override InitEvent(): void {
    this.btn_close.on('tap', this, () => this.CloseDialog())
  }

  override OnDisplay(): void {
    SetDialogTitle(this.lab_title, this.title_bg, Lan(WORD_TITLE))
    let y = 0
    for (let type: AttributeType = 0; type < AttributeType.AT_COUNT; type++) {
      if (HIDDEN.includes(type)) continue
      this.box_sv.add(new RoleAttrItem(type).moveTo(0, y))
      y += RoleAttrItem.HEI
    }
  }
}
