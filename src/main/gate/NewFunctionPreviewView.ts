import type { NewFunctionPreviewViewMidListCell, NewFunctionPreviewViewScene } from '../../../generated/scenes'
import { SoundManager, UISoundType } from '../../core/SoundManager'
import { SetLabelString } from '../../core/text/LabelStyle'
import { Lan } from '../../core/text/Language'
import { SetRichLabelStringEx } from '../../core/text/TextMarkup'
import { UIFontStyleTemp } from '../../core/text/UIFontStyle'
import { Caption } from '../../declarations/captions'
import { PublicClass } from '../../declarations/PublicClass'
import { inks, outlines } from '../../declarations/presentation'
import { Handler } from '../../engine'
import { GameUtil } from '../../platform/GameUtil'
import { ItemCommonInfo } from '../../role/ItemCommonInfo'
import { H5BaseDialog } from '../../ui/base/H5BaseDialog'
import { WriteRich } from '../../ui/layout/FitText'
import { SetButtonTextIcon, SetIcon } from '../../ui/resources/Icon'
import type { FunctionPreviewData, PreviewRow } from './FunctionPreviewData'

const WORD_CLOSE = 40013
const CLAIMED = 0

export interface NewFunctionPreviewView extends NewFunctionPreviewViewScene {}

/** Shows the features to come, one card each, and hands out their rewards. */
export class NewFunctionPreviewView extends H5BaseDialog {
  constructor(private readonly preview: FunctionPreviewData) {
    super('NewFunctionPreviewView')
    this.is_show_effect = false
  }

  override InitUI(): void {
    const style = UIFontStyleTemp.SetColorSize(inks.onDark, 22).SetStroke(outlines.dark)
    SetLabelString(this.lb_close, Lan(WORD_CLOSE), style)
    this.mid_list.render = new Handler(this, this.ShowCard)
  }

  override OnDisplay(): void {
    this.UpdateView()
  }

  override RemoveFromStage(): void {
    SoundManager.GetInstance().PlayUISound(UISoundType.UI_COMMON_VIEW)
  }

  UpdateView(): void {
    this.mid_list.items = this.preview.GetSortedRows()
  }

  private ShowCard(cell: NewFunctionPreviewViewMidListCell<PreviewRow>): void {
    const row = cell.item
    const size = GameUtil.IsENPlatform() ? 18 : 22
    SetIcon(cell.bg, row.bg)
    SetIcon(cell.icon, row.icon)
    WriteRich(cell.rlb_desc, Lan(row.desc, size))
    SetRichLabelStringEx(cell.rlb_open_level, Lan(row.open_desc, size))
    const [item_id, num] = row.reward as [number, number]
    const reward = ItemCommonInfo.CreateItemInfo(item_id, num)
    PublicClass.GridPoolManager.GetInstance().ShowItem(this, cell.item_wid, reward)?.SetDefaultClickEvent()

    const is_open = this.preview.IsOpen(row)
    const is_claimed = this.preview.IsClaimed(row)
    cell.rlb_open_level.visible = !is_open
    cell.btn_get.visible = is_open && !is_claimed
    cell.get_bg.visible = cell.lb_get.visible = is_claimed
    SetButtonTextIcon(cell.btn_get, Caption.ClaimSmall)
    this.Tap(cell.btn_get, () => this.SendOnce(() => this.Claim(row)))
    const style = UIFontStyleTemp.SetNormalGreen(size + 2)
    SetLabelString(cell.lb_get, this.preview.GetConfig()?.words[CLAIMED], style)
  }

  private Claim(row: PreviewRow): void {
    if (this.preview.CanClaim(row)) {
      PublicClass.NewFunctionNoticeCtrl.GetInstance().CSNewFunctionPreviewRewardReq(row.reward_index)
    }
  }
}
