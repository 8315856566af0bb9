import { SetLabelString } from '../core/text/LabelStyle'
import { Lan } from '../core/text/Language'
import { type UIFontStyle, UIFontStyleTemp } from '../core/text/UIFontStyle'
import { TipNumShowType } from '../declarations/dialogs'
import { Global } from '../declarations/Global'
import { inks } from '../declarations/presentation'
import { assign, Button, Label, Picture, type UiNode } from '../engine'
import { GetItemConfig } from '../role/ItemConfig'
import { UICreater } from './base/UICreater'
import { FitText } from './layout/FitText'
import { OnTap } from './OnTap'
import { SetIcon } from './resources/Icon'
import { UITool } from './UITool'
import { CommonInfoDialog2 } from './windows/CommonInfoDialog2'

type Count = number | string
type ClickHandler = (tip_obj: GridTipObject, item_id: number, cur_num?: Count, need_num?: number) => void

const WIDTH = 128
const HEIGHT = 36
/** "{p0}/{p1}" */
const PAIR_WORD = 12
/** Size of the smallest letters, for pairs of large numbers. */
const SMALLEST = 12

const enough = (): UIFontStyle => UIFontStyleTemp.SetColorSize(inks.onDark, 22).SetShadow('#684747')
const short = (): UIFontStyle => UIFontStyleTemp.SetNormalRed(22)

const Short = (num: Count): Count => (typeof num === 'number' ? UITool.FormatNumWord(num) : num)

/** A strip with an item's icon and a number: a cost, red where the player holds less, or a balance. */
export class GridTipObject extends Picture {
  private _item_id = 0
  private cur_num?: Count
  private need_num?: number
  private max_num?: number
  private readonly img_icon = assign(new Picture(), { width: HEIGHT, height: HEIGHT, left: 8, top: 0 })
  private readonly lab_num = assign(new Label(), {
    left: 41,
    right: 11,
    top: 0,
    bottom: 2,
    align: 'center' as const,
    valign: 'middle' as const,
  })
  private btn_add: Button | null = null

  constructor(
    parent_node: UiNode | null,
    item_id: number,
    cur_num?: Count,
    need_num?: number,
    max_num?: number,
    protected show_type = TipNumShowType.TNST_NEED,
  ) {
    super()
    if (!parent_node) return
    this.skin = `rsl_img/jiugong${need_num === undefined ? 21 : 9}.png`
    this.slice = '0,18,0,18'
    this.width = WIDTH
    this.height = HEIGHT
    this.add(this.img_icon).add(this.lab_num)
    this.ChangeGridTipInfo(item_id, cur_num, need_num, max_num)
    this.SetDefaultClickEvent()
    parent_node.add(this)
  }

  get item_id(): number {
    return this._item_id
  }

  ChangeGridTipInfo(item_id: number, cur_num?: Count, need_num?: number, max_num?: number): void {
    this._item_id = item_id
    this.cur_num = cur_num
    this.need_num = need_num
    this.max_num = max_num
    const icon = GetItemConfig(item_id)?.icon
    SetIcon(this.img_icon, icon === undefined ? '' : `${Global.UIIconDirPath}item_36/${icon}.png`)
    this.UpdateNumber()
  }

  /** A tap tells what the item is. */
  SetDefaultClickEvent(): void {
    this.bindClickEvent((_tip_obj, item_id) => {
      if (GetItemConfig(item_id)) UICreater.CreateLocalView(CommonInfoDialog2, item_id).OpenView()
    })
  }

  bindClickEvent(call_back?: ClickHandler): void {
    OnTap(this, event => {
      event.stop()
      call_back?.(this, this._item_id, this.cur_num, this.need_num)
    })
  }

  /** A plus at the right, for a way to get more. */
  ShowAddBtn(show = true): void {
    if (!this.btn_add) {
      this.btn_add = assign(new Button(), { skin: 'rsl_img/+.png', x: this.width + 5 })
      this.add(this.btn_add)
    }
    this.btn_add.visible = show
  }

  BindAddBtnClickEvent(func?: () => void): void {
    if (!this.btn_add) return
    OnTap(this.btn_add, event => {
      event.stop()
      func?.()
    })
  }

  GetNumLabelTextWidth(): number {
    return this.lab_num.textWidth
  }

  /** Only icon and number, without taps. */
  SetButtonSkinHide(): void {
    this.skin = ''
    this.off('tap')
  }

  private UpdateNumber(): void {
    const { lab_num, cur_num, need_num } = this
    if (cur_num === undefined) return
    const is_enough = need_num === undefined || Number(cur_num) >= need_num
    SetLabelString(lab_num, this.GetText(UITool.FormatNum), is_enough ? enough() : short())
    if (FitText(lab_num)) return
    SetLabelString(lab_num, this.GetText(UITool.FormatNumWord), is_enough ? enough() : short())
    FitText(lab_num, lab_num.width, SMALLEST)
  }

  /** `tell` writes the needed or highest number, in full or shortened. The present one is always short. */
  private GetText(tell: (num: number) => Count): Count {
    const { cur_num = 0, need_num, max_num } = this
    const current = max_num ? Lan(PAIR_WORD, Short(cur_num), tell(max_num)) : Short(cur_num)
    if (need_num === undefined) return current
    const texts = {
      [TipNumShowType.TNST_CUR]: current,
      [TipNumShowType.TNST_NEED]: tell(need_num),
      [TipNumShowType.NEED_CUR]: Lan(PAIR_WORD, tell(need_num), Short(cur_num)),
      [TipNumShowType.CUR_NEED]: Lan(PAIR_WORD, Short(cur_num), tell(need_num)),
    }
    return texts[this.show_type]
  }
}
