import type { PetAutoSettingDialogListItemsCell, PetAutoSettingDialogScene } from '../../../../generated/scenes'
import { Caption } from '../../../declarations/captions'
import { ConfigDialogDepth } from '../../../declarations/depths'
import { HuntWord, AUTO_SETTING_ENUM as Setting } from '../../../declarations/features/hunting'
import { assign, Handler } from '../../../engine'
import { H5BaseDialog } from '../../../ui/base/H5BaseDialog'
import { WriteLines } from '../../../ui/layout/FitText'
import { ShowQualityName } from '../../../ui/QualityName'
import { SetButtonTextIcon } from '../../../ui/resources/Icon'
import { Toast } from '../../../ui/Toast'
import { ShowReady } from '../../../ui/widgets/ShowReady'
import { ctrl, data, Write } from '../screen_parts'
import { GetBasicConfig, GetWords } from '../tables'

const CONDITIONS = [Setting.CONDITION0, Setting.CONDITION1, Setting.CONDITION2, Setting.CONDITION3] as const
const [CHOSEN_SIZE, ENTRY_SIZE] = [24, 28]
const LIST_MARGIN = 6

const names = () => GetBasicConfig('auto_hunting_quality_desc')

export interface PetAutoSettingDialog extends PetAutoSettingDialogScene {}

/** At which animals automatic hunting stops, and its start. */
export class PetAutoSettingDialog extends H5BaseDialog {
  constructor() {
    super('PetAutoSettingDialog')
    this.depth = ConfigDialogDepth.UID_POPUP
  }

  override InitUI(): void {
    Write(this.lab_title, HuntWord.AutoTitle)
    for (const condition of CONDITIONS)
      WriteLines(this.Comp(`lbl_cd_${condition}`), GetWords(HuntWord.FirstCondition + condition))
    SetButtonTextIcon(this.btn_start, Caption.Start)
    const list = this.list_items
    const qualities = [...names().keys()].filter(quality => quality > 0).reverse()
    assign(list, { rows: qualities.length, render: new Handler(this, this.ShowEntry), items: qualities })
    list.y = -list.height - LIST_MARGIN
    this.img_list_bg.height = list.height + 2 * LIST_MARGIN
    this.UpdateView()
  }

  override InitEvent(): void {
    const { loop } = ctrl()
    for (const condition of CONDITIONS) {
      const toggle = () => loop.SetAutoHuntingSetting(condition, Number(!loop.IsEnableCondition(condition)))
      this.Tap(this.Comp(`check_cd_${condition}`), toggle)
    }
    this.Tap(this.cd_0_btn, () => this.ShowList(true))
    this.Tap(this.btn_close_list, () => this.ShowList(false))
    this.Tap(this.btn_start, this.OnStart)
    this.Tap(this.btn_close, () => this.CloseDialog())
  }

  UpdateView(): void {
    const { loop } = ctrl()
    for (const condition of CONDITIONS)
      this[`check_cd_${condition}`].child('box').child('img_check').visible = loop.IsEnableCondition(condition)
    const quality = loop.GetCondition0SelectedIndex() + 1
    ShowQualityName(this.lbl_cd_0_desc, quality, CHOSEN_SIZE, names()[quality] ?? '')
    ShowReady(this.btn_start, data().value.power > 0)
  }

  private ShowEntry(cell: PetAutoSettingDialogListItemsCell<number>): void {
    const quality = cell.item
    ShowQualityName(cell.child('label'), quality, ENTRY_SIZE, names()[quality]!)
    this.Tap(cell, () => {
      ctrl().loop.SetAutoHuntingSetting(Setting.SELECT_INDEX, quality - 1)
      this.ShowList(false)
    })
  }

  private ShowList(is_shown: boolean): void {
    this.box_list.visible = is_shown
    this.img_cd_0_arrow.rotation = is_shown ? 180 : 0
  }

  private OnStart(): void {
    if (data().value.power <= 0) {
      Toast(GetWords(HuntWord.AutoNoPower))
      return
    }
    ctrl().loop.StartAutoHunt(true)
    this.CloseDialog()
  }
}
