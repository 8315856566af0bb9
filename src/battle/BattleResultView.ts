import type { BattleResultViewScene } from '../../generated/scenes'
import { SetLabelString } from '../core/LabelStyle'
import { Lan } from '../core/Language'
import { SoundManager, UISoundType } from '../core/SoundManager'
import { UIFontStyleTemp } from '../core/UIFontStyle'
import { FBType } from '../declarations/battle'
import { PublicClass } from '../declarations/PublicClass'
import { addPress, Picture, tweenFrom } from '../engine'
import { ItemCommonInfo } from '../role/ItemCommonInfo'
import { SetButtonTextIcon, SetIcon } from '../ui/Icon'
import type { ItemPair } from '../ui/widgets/items/GetNewItemView'
import { RewardPopup } from '../ui/widgets/items/RewardPopup'
import type { BattleCtrl } from './BattleCtrl'
import type { BattleData } from './BattleData'
import { GetFightRewards } from './fight_rewards'

/** More items than this make a list, more ways to strength aren't shown. */
const MAX_IN_BOX = 6
const CELL_DISTANCE = 120
/** Of a single cell; more stand round it. */
const MIDDLE_X = 300
const CELL_WIDTH = 98
/** Below the button that goes on. */
const CLOSE_Y = 630
const COUNTDOWN_Y = 650

const PlaceOf = (index: number, count: number): number =>
  MIDDLE_X - (CELL_DISTANCE / 2) * (count - 1) + CELL_DISTANCE * index

export interface BattleResultView extends BattleResultViewScene {}
/** How a fight ended, with its rewards or, when it was lost, with ways to more strength. Closing it ends the battle. */
export class BattleResultView extends RewardPopup {
  constructor(
    private readonly ctrl: BattleCtrl,
    private readonly data: BattleData,
  ) {
    super('BattleResultView')
  }

  override InitUI(): void {
    super.InitUI()
    const is_victory = this.ctrl.IsMyVictory()
    this.efffect_box.add(this.effect)
    this.effect.moveTo(367, -114)
    this.effect.Play(is_victory ? 'ui_zhandoushengli' : 'ui_zhandoushibai', effect => {
      effect.once('stopped', effect, effect.play, 'stat', true)
      effect.play('born')
    })
    SoundManager.GetInstance().PlayUISound(is_victory ? UISoundType.UI_VICTORY : UISoundType.UI_FAIL)
    if (is_victory) this.Victory()
    else this.Fail()
    this.CountdownCloseView(this.data.GetAutoCloseResultCDSec())
  }

  /** The features that started the fight go on when the battle has ended. */
  protected override End(): void {
    const { ctrl, data } = this
    const { fb_type, fb_result } = data.GetCompleteFBResultInfo()
    const is_victory = ctrl.IsMyVictory()
    ctrl.ExitBattle()
    if (fb_type === FBType.FT_ADVENTURE) PublicClass.ChanceCtrl.GetInstance().UpdateChanceView()
    else if (fb_type === FBType.FT_TRAIN_TOWER && is_victory) PublicClass.TrialTowerCtrl.GetInstance().OpenEquipView()
    if (!fb_result.is_win) PublicClass.WelfareCtrl.GetInstance().CheckPopNewPlayerGiftView()
  }

  protected override ShowSeconds(seconds: number): void {
    SetLabelString(this.lab_countdown, Lan(40008, seconds), UIFontStyleTemp.SetColorSize('#AFBBC9', 20))
  }

  private Victory(): void {
    const result = this.data.GetCompleteFBResultInfo()
    if (result.fb_type === FBType.FT_ADVENTURE && PublicClass.ChanceCtrl.GetInstance().NeedNextPass())
      this.ShowContinue()
    this.ShowRewards(GetFightRewards(result))
  }

  private ShowContinue(): void {
    this.btn_continue.visible = true
    SetButtonTextIcon(this.btn_continue, 'lbl_64')
    this.Tap(this.btn_continue, this.OnContinueCilck)
    this.lab_close.y = CLOSE_Y
    this.lab_countdown.y = COUNTDOWN_Y
  }

  private OnContinueCilck(): void {
    this.End()
    PublicClass.ChanceCtrl.GetInstance().OnContinueChallenge()
  }

  private ShowRewards(rewards: readonly ItemPair[]): void {
    const is_list = rewards.length > MAX_IN_BOX
    this.item_list_panel.visible = is_list
    const items = rewards.map(reward => ItemCommonInfo.CreateItemInfo(...reward))
    const grids = this.ShowItems(is_list ? this.item_list_hbox : this.item_list_box, items)
    if (!is_list) for (const [index, grid] of grids.entries()) grid.SetPosition(PlaceOf(index, grids.length), 0)
    tweenFrom(this.item_list_box, { scaleX: 0.7, scaleY: 0.7 }, 150, { ease: 'backOut' })
  }

  private Fail(): void {
    const style = UIFontStyleTemp.SetColorSize('#ffffff', 22).SetStroke('#323232')
    SetLabelString(this.lab_up, Lan(40014), style)
    const links = PublicClass.BeStrongerLink
    const types = links.GetBeStrongerIconList() ?? []
    if (types.length > MAX_IN_BOX) return
    for (const [index, type] of types.entries()) {
      const icon = Object.assign(new Picture(), { anchorX: 0.5, centerY: 0 })
      SetIcon(icon, links.GetBeStrongerIconPath(type))
      icon.x = PlaceOf(index, types.length) + CELL_WIDTH / 2
      addPress(icon)
      icon.on('tap', this, () => {
        links.OnClickBeStrongerIcon(type)
        this.End()
      })
      this.item_list_box.add(icon)
    }
  }
}
