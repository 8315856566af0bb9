import type { NewFunctionPreviewViewScene } from '../../../generated/scenes'
import { SetLabelString } from '../../core/LabelStyle'
import { Lan } from '../../core/Language'
import { SoundManager, UISoundType } from '../../core/SoundManager'
import { SetRichLabelStringEx } from '../../core/TextMarkup'
import { UIFontStyleTemp } from '../../core/UIFontStyle'
import { PublicClass } from '../../declarations/PublicClass'
import { type Button, Handler, type Label, type Picture, type RichText, type UiNode } from '../../engine'
import { GameUtil } from '../../platform/GameUtil'
import { ItemCommonInfo } from '../../role/ItemCommonInfo'
import { H5BaseDialog } from '../../ui/H5BaseDialog'
import { SetButtonTextIcon, SetIcon } from '../../ui/Icon'
import type { GridObjectBase } from '../../ui/widgets/cells/GridObjectBase'
import type { FunctionPreviewData, PreviewRow } from './FunctionPreviewData'

const WORD_CLOSE = 40013
const CLAIM_CAPTION = 'lbl_25'
const CLAIMED = 0

export interface NewFunctionPreviewView extends NewFunctionPreviewViewScene {}

/** Shows the features to come, one card each, and hands out their rewards. */
export class NewFunctionPreviewView extends H5BaseDialog {
  private readonly grids = new Map<UiNode, GridObjectBase>()

  constructor(private readonly preview: FunctionPreviewData) {
    super('NewFunctionPreviewView')
    this.is_show_effect = false
  }

  override InitUI(): void {
    const style = UIFontStyleTemp.SetColorSize('#ffffff', 22).SetStroke('#323232')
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

  private ShowCard(cell: UiNode, index: number): void {
    const row = this.mid_list.items[index] as PreviewRow
    const part = <T extends UiNode>(name: string) => cell.child('card')!.child(name) as T
    const size = GameUtil.IsENPlatform() ? 18 : 22
    SetIcon(part<Picture>('bg'), row.bg)
    SetIcon(part<Picture>('icon'), row.icon)
    SetRichLabelStringEx(part<RichText>('rlb_desc'), Lan(row.desc, size))
    SetRichLabelStringEx(part<RichText>('rlb_open_level'), Lan(row.open_desc, size))
    this.ShowReward(cell, part('item_wid'), row)

    const is_open = this.preview.IsOpen(row)
    const is_claimed = this.preview.IsClaimed(row)
    const button = part<Button>('btn_get')
    part('rlb_open_level').visible = !is_open
    button.visible = is_open && !is_claimed
    part('get_bg').visible = part('lb_get').visible = is_claimed
    SetButtonTextIcon(button, CLAIM_CAPTION)
    button.on('tap', this, this.Claim, row)
    const style = UIFontStyleTemp.SetColorSize('#a8ff81', size + 2).SetShadow('#336125')
    SetLabelString(part<Label>('lb_get'), this.preview.GetConfig()?.words[CLAIMED], style)
  }

  private ShowReward(cell: UiNode, parent: UiNode, row: PreviewRow): void {
    const [item_id, num] = row.reward as [number, number]
    const item = ItemCommonInfo.CreateItemInfo(item_id, num)
    const grid = this.grids.get(cell)
    if (grid) grid.ChangeItemInfo(item)
    else this.grids.set(cell, PublicClass.GridPoolManager.GetInstance().GetGridObject(this, parent, item)!)
  }

  private Claim(row: PreviewRow): void {
    SoundManager.GetInstance().PlayUISound()
    if (this.preview.CanClaim(row)) {
      PublicClass.NewFunctionNoticeCtrl.GetInstance().CSNewFunctionPreviewRewardReq(row.reward_index)
    }
  }
}
