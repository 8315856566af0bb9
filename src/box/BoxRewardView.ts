/*
 * Draws the box's level with the rates of this level and the next, and below them either the
 * stages to buy or the running wait. The view asks the box controller for its numbers and sends
 * the player's taps back through it or straight to the protocol. UpdateUnderView picks the lower
 * half by server time and owns the countdown, which it stops before each redraw. When a new state
 * arrives, the controller calls OnDisplay and the view is drawn afresh.
 */
import type { BoxRewardViewScene } from '../../generated/scenes'
import { TimeUtil } from '../core/TimeUtil'
import { SetLabelString } from '../core/text/LabelStyle'
import { UIFontStyleTemp } from '../core/text/UIFontStyle'
import { BoxWord } from '../declarations/box'
import { Caption } from '../declarations/captions'
import { BagEventName } from '../declarations/events'
import { ArmyReqType } from '../declarations/features/army'
import { IconType } from '../declarations/IconType'
import { PublicClass } from '../declarations/PublicClass'
import { inks } from '../declarations/presentation'
import { type Button, clock } from '../engine'
import { ADCtrl, ADFromType } from '../platform/ADCtrl'
import { CommonAttrUtil } from '../role/CommonAttrUtil'
import { ItemCommonInfo } from '../role/ItemCommonInfo'
import { H5BaseView } from '../ui/base/H5BaseView'
import { SetButtonTextIcon } from '../ui/resources/Icon'
import { CheckSupply, ShowCost, ShowLack, ShowStock } from '../ui/widgets/CostLine'
import { EffectHolder } from '../ui/widgets/models/EffectHolder'
import { ShowReady } from '../ui/widgets/ShowReady'
import { OpenFramed } from '../ui/windows/CommonBGDialog'
import type { ItemSpeedUpData } from './CommonSpeedUpView'
import { ProtocalEquipment } from './ProtocalEquipment'

/** Outlines of the rates, by quality. */
const font_color_arr = [
  '#414247',
  '#154D0F',
  '#0B3D53',
  '#561783',
  '#612812',
  '#61190B',
  '#650E0E',
  '#650E0E',
  '#0E0E0E',
]
/**
 * Separator widgets in the scene, enough for a bar of six stages.
 */
const SEPARATORS = 5
/** The frame round the bar's fill, both sides together. */
const BAR_ENDS = 6
/**
 * Shorter than a second, so the shown seconds change close to the moment they should.
 */
const COUNTDOWN_MS = 200
const EFFECT = 'ui_baoxiangshengji'
const EFFECT_PLACE = [266, 468] as const

/**
 * A quality without an entry in the rates counts as 0.
 */
const percent = (rate: number | undefined) => CommonAttrUtil.GetInstance().GetNumPercentageDesc(rate ?? 0)
const army = () => PublicClass.ArmyCtrl.GetInstance()

export interface BoxRewardView extends BoxRewardViewScene {}

/** What the box's level is worth, and what leads to the next one: stages to buy, or a wait to shorten. */
export class BoxRewardView extends H5BaseView {
  private readonly mgr = PublicClass.Box.GetInstance()
  /** The level before the upgrade that ran when the view was last drawn, or null. */
  private upgrading_from: number | null = null
  /**
   * One holder for the life of the view; PlayUpgradeEff adds and plays the same one again.
   */
  private readonly upgrade_effect = new EffectHolder().moveTo(...EFFECT_PLACE)

  constructor() {
    super('BoxRewardView')
  }

  /** What brings the next level closer; the guide points at it. */
  get next_btn(): Button | undefined {
    // During a wait there is a button to point at only if speed-up items are in the bag.
    if (this.mgr.IsBoxUpgrading()) return this.mgr.GetSpeedItemCount() > 0 ? this.speed_up_btn : undefined
    // Relies on the disabled state that ShowStages has set, so the view must have been drawn
    // before.
    return this.buy_btn.disabled ? this.upgrade_btn : this.buy_btn
  }

  override InitUI(): void {
    SetLabelString(this.lbl_upgrade_status_desc, this.mgr.GetWorld(BoxWord.Progress))
    SetButtonTextIcon(this.buy_btn, Caption.Buy)
    SetButtonTextIcon(this.upgrade_btn, Caption.Upgrade)
    SetButtonTextIcon(this.help_btn, Caption.Assist)
  }

  override InitEvent(): void {
    this.Tap(this.buy_btn, this.ClickBuyButton)
    this.Tap(this.upgrade_btn, this.ClickUpgradeButton)
    this.Tap(this.speed_up_btn, this.ClickSpeedUpButton)
    this.Tap(this.ad_speed_up_btn, () => this.mgr.OpenBoxAdSpeedUpView())
    this.Tap(this.help_btn, this.ClickHelpButton)
    this.Tap(this.btn_add_box_item, this.ClickAddBoxItem)
    this.Listen(BagEventName.MONEY_CHANGE, this.CheckCoinUpdate)
    // The bag reports changes of any item; the stock is redrawn just for the one that shortens the
    // wait.
    this.Listen(BagEventName.CHANGE_WITH_PARAMS, (_slot, _index, _item, item_id) => {
      if (item_id === this.GetSpeedUpItem()) this.UpdateSpeedUpItem()
    })
  }

  override OnDisplay(): void {
    this.UpdateView()
    ADCtrl.GetInstance().InitAd({ ad_type: ADFromType.ADFT_BoxADSpeedUp })
  }

  UpdateView(): void {
    if (!this.is_open) return
    this.help_btn.gray = !army().CanReqAssist()
    this.UpdateSpeedUpItem()
    this.UpdateRateView()
    this.UpdateUnderView()
  }

  /**
   * Coins affect the prices in the lower half alone, so the rates are not drawn again.
   */
  CheckCoinUpdate(): void {
    if (this.is_open) this.UpdateUnderView()
  }

  PlayUpgradeEff(): void {
    this.add(this.upgrade_effect)
    this.upgrade_effect.Play(EFFECT, effect => effect.play(EFFECT))
  }

  private GetSpeedUpItem(): number {
    return this.mgr.GetBoxBasicConfig('speed_up_info')[0]!
  }

  private UpdateSpeedUpItem(): void {
    // The bag listener calls this directly, without passing the check in UpdateView.
    if (!this.is_open) return
    ShowStock(this.box_item, this.GetSpeedUpItem())
    ShowReady(this.speed_up_btn, this.mgr.GetSpeedItemCount() > 0)
  }

  private UpdateRateView(): void {
    const { mgr } = this
    const [level, next_level] = [mgr.GetBoxRealLevel(), mgr.GetBoxRealNextLevel()]
    SetLabelString(this.lbl_level_desc, mgr.GetWorld(BoxWord.Level))
    SetLabelString(this.lbl_level, mgr.GetBoxLevel())
    SetLabelString(this.lbl_next_level_desc, mgr.GetWorld(BoxWord.NextLevel))
    const rates = mgr.GetRateConfig(level)
    const next_rates = mgr.GetRateConfig(next_level)
    const top = mgr.GetBoxBasicConfig('note_reach_max_level')
    for (const [quality, outline] of font_color_arr.entries()) {
      const style = () => UIFontStyleTemp.SetColorSize(inks.onDark, 20).SetStroke(outline)
      SetLabelString(this.Comp(`rate_label_${quality}`), percent(rates[quality]), style())
      // Both levels are equal at the top, where the next column shows the config's note in place
      // of a rate.
      const next = level === next_level ? top : percent(next_rates[quality])
      SetLabelString(this.Comp(`rate_next_label_${quality}`), next, style())
    }
  }

  private UpdateUnderView(): void {
    // Stops the old countdown first. Without this it would go on after the view has changed to the
    // stages.
    clock.clear(this, this.UpdateUpgradeTimeCount)
    const is_upgrading = this.mgr.IsBoxUpgrading()
    this.upgrade_img.visible = !is_upgrading
    this.waiting_img.visible = is_upgrading
    if (is_upgrading) this.ShowWaiting()
    else this.ShowStages()
    // Has to come last: ShowStages still needs the value from the drawing before to notice that a
    // wait has just ended.
    this.upgrading_from = is_upgrading ? this.mgr.GetBoxLevel() : null
  }

  private ShowStages(): void {
    const { mgr } = this
    const stored = mgr.GetBoxLevel()
    const is_top = mgr.IsTopLevel()
    const stages = mgr.GetBoxMaxUpgradeStage(stored)
    // At the top the bar is shown full, whatever number of stages is stored.
    const bought = is_top ? stages : mgr.GetSubBoxLevel()
    // The wait may end before the server tells the new level.
    const level = this.upgrading_from === stored ? stored + 1 : stored
    SetLabelString(this.lbl_now_level_desc, this.Fill(BoxWord.AtLevel, level))
    // Below the top exactly one of the two buttons is enabled: buying while stages are missing,
    // upgrading when they are complete. At the top both are disabled, because bought equals stages
    // there.
    this.buy_btn.disabled = bought >= stages
    this.upgrade_btn.disabled = bought < stages || is_top
    this.lbl_upgrade_time_desc.visible = this.box_upgrade_item.visible = !is_top
    if (!is_top) {
      ShowCost(this.box_upgrade_item, mgr.GetBoxBasicConfig('gold_id'), mgr.GetBoxUpgradeCost(level), this.buy_btn)
      SetLabelString(
        this.lbl_upgrade_time_desc,
        this.Fill(BoxWord.UpgradeTakes, mgr.GetTimeShowDesc(mgr.GetUpgradeTime())),
      )
    }
    const { width } = this.img_upgrade_progress
    // With a width of 400 and 2 of 4 stages bought, the fill is half of 394, which is 197.
    this.img_prg_value.width = (bought / stages) * (width - BAR_ENDS)
    this.img_prg_value.visible = bought > 0
    // There is one separator fewer than stages. Four stages on a width of 400 put them at 100, 200
    // and 300, and the other two are hidden.
    for (let place = 0; place < SEPARATORS; place++) {
      const separator = this.Comp(`img_pro_${place}`)
      separator.visible = place < stages - 1
      separator.x = ((place + 1) * width) / stages
    }
  }

  private ShowWaiting(): void {
    SetButtonTextIcon(this.speed_up_btn, Caption.SpeedUpSmall)
    SetButtonTextIcon(this.ad_speed_up_btn, Caption.SpeedUpFree)
    SetLabelString(this.lbl_waiting_status_desc, this.mgr.GetWorld(BoxWord.Upgrading))
    SetLabelString(this.lbl_static_time_desc, this.mgr.GetWorld(BoxWord.TimeLeft))
    // Fills in the times at once, as the loop would leave them stale until its first turn.
    this.UpdateUpgradeTimeCount()
    clock.loop(COUNTDOWN_MS, this, this.UpdateUpgradeTimeCount)
  }

  private UpdateUpgradeTimeCount(): void {
    const { mgr } = this
    // The remaining times are worked out from server time at each turn instead of being counted
    // down, so delayed turns add no error.
    const now = TimeUtil.ServerTime()
    SetLabelString(this.upgrade_time_count_label, mgr.GetTimeShowDesc(mgr.GetBoxUpgradeEndTime() - now))
    const cooling = mgr.GetBoxADSepUpEndTime() - now
    // The cool-down blocks the ad button and shows its own timer; both end together when the
    // difference reaches 0.
    this.ad_speed_up_btn.disabled = this.ad_time_count_label.visible = cooling > 0
    SetLabelString(this.ad_time_count_label, mgr.GetTimeShowDesc(cooling))
  }

  private ClickBuyButton(): void {
    const { mgr } = this
    const refusal = mgr.GetBoxBasicConfig('note_gold_lack')
    // CheckSupply gets the refusal text along with the price, and the request is sent if it
    // agrees.
    if (CheckSupply(mgr.GetBoxBasicConfig('gold_id'), mgr.GetBoxUpgradeCost(), refusal)) mgr.ClickUpgrade()
  }

  private ClickUpgradeButton(): void {
    // A tap before the stages are complete sends nothing. The check matters because ClickUpgrade
    // would send the same request as for buying a stage.
    if (this.mgr.HasAllStages()) this.mgr.ClickUpgrade()
  }

  private ClickSpeedUpButton(): void {
    const { mgr } = this
    const item_id = this.GetSpeedUpItem()
    const data: ItemSpeedUpData = {
      desc_1: mgr.GetWorld(BoxWord.TimeSaved),
      desc_2: mgr.GetWorld(BoxWord.SpeedUpCount),
      end_time: mgr.GetBoxUpgradeEndTime(),
      single_reduce_time: mgr.GetSpeedUpItemReleaseTime(),
      speed_up_item: ItemCommonInfo.TryGetItemInfo(item_id, true),
      confirm_func: count => {
        // A count of 0 means that there is nothing to spend, so the player is told of the lack and
        // no request goes out.
        if (count > 0) ProtocalEquipment.GetInstance().CSSpeedUpBoxUpgrade(count, 0, 0)
        else ShowLack(item_id, mgr.GetBoxBasicConfig('note_speed_up_lack'))
      },
    }
    OpenFramed('CommonSpeedUpView', data, mgr.GetWorld(BoxWord.SpeedUp))
    // Clears the hint on the speed-up button, now that the player has seen the offer.
    mgr.NotifyBoxSpeedUpViewOpen()
  }

  private ClickHelpButton(): void {
    const data = army().GetData()
    // The reasons for refusing are checked from the general to the particular: no army, then no
    // assists left. The request goes out when neither applies.
    if (!data.IsInArmy()) this.mgr.CommonNote(this.mgr.GetBoxBasicConfig('note_not_join_army'))
    else if (data.IsMaxAssistCount()) this.mgr.CommonNote(this.mgr.GetBoxBasicConfig('note_already_help'))
    else this.SendOnce(() => army().CSArmyReq(ArmyReqType.ART_BOX_ASSIST))
  }

  private ClickAddBoxItem(): void {
    // If the shop is not open to the player yet, this view stays as it is.
    if (!PublicClass.NewFunctionNoticeCtrl.GetInstance().CheckFunctionOpen(IconType.Shop, true)) return
    PublicClass.ShopCtrl.GetInstance().OpenView()
    this.CloseView()
  }

  private Fill(word: BoxWord, value: number | string): string {
    return CommonAttrUtil.GetInstance().FormatStringDesc(this.mgr.GetWorld(word), [value])
  }
}
