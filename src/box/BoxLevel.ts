/*
 * Keeps the box's level, its bought stages and two end times as last reported, and answers the
 * views' questions from them and from the config table. BoxStatusUpdate is the way in: it stores
 * the four numbers, then redraws the open level view, the main screen and the reminders. Requests
 * go out through ProtocalEquipment and change none of these fields; a new state shows once
 * BoxStatusUpdate is called again. Waits are compared with server time, so an upgrade stops
 * counting as running before its result has been reported.
 */
import type { Tables } from '../../generated/tables'
import { JsonConfigManager } from '../core/JsonConfigManager'
import { WebLogCtrl } from '../core/logs/WebLogCtrl'
import { TimeStrType, TimeUtil } from '../core/TimeUtil'
import { Lan } from '../core/text/Language'
import { BoxWord } from '../declarations/box'
import { FunctionRemindType } from '../declarations/FunctionRemindType'
import { NoticeId, WXNoticeID } from '../declarations/notices'
import { PublicClass } from '../declarations/PublicClass'
import { Handler } from '../engine'
import { ADCtrl, ADFromType } from '../platform/ADCtrl'
import { NoticePushCtrl } from '../platform/NoticePushCtrl'
import { H5BaseCtrl } from '../ui/base/H5BaseCtrl'
import { UICreater } from '../ui/base/UICreater'
import { IN_RHYTHM, OneRequest } from '../ui/OneRequest'
import { Toast } from '../ui/Toast'
import { GetOwnedNum } from '../ui/widgets/CostLine'
import { CommonBGDialog, OpenFramed } from '../ui/windows/CommonBGDialog'
import { CommonInfoDialog2 } from '../ui/windows/CommonInfoDialog2'
import type { BoxRewardView } from './BoxRewardView'
import type { AdSpeedUpData } from './CommonAdSpeedUpView'
import { ProtocalEquipment } from './ProtocalEquipment'

export type BoxTable = Tables['minigame/box/config_box']

const WORD_NEW_LEVEL = 2002
const LEVEL_VIEW = 'BoxRewardView'
const LEVEL_DIALOG = 'box_reward_info_view'

const level_view = () => UICreater.GetOpenedView<BoxRewardView>(LEVEL_VIEW)
const reminds = () => PublicClass.FunctionRemindCtrl.GetInstance()
const main_screen = () => PublicClass.MainNavigate.GetInstance()

/**
 * The box's level: bought in stages, then reached after a wait that items, gems or an ad shorten. The level that players
 * see counts from 1, the real one from 0; prices and waits stand in the line of the level that comes next.
 */
export abstract class BoxLevel extends H5BaseCtrl {
  /**
   * False until the first report after a reset, so that the level it brings is stored without
   * being announced as a gain.
   */
  private _is_init = false
  private _box_level = 0
  private _sub_box_level = 0
  /** Server seconds, 0: none. */
  private _upgrade_end_time = 0
  private _upgrade_ad_cooling_end_time = 0
  /**
   * Set when the upgrade's end time changes and cleared when the speed-up view opens, so the hint
   * on that button goes away once the player has looked.
   */
  private _remind_speed_up = false
  private init_box_reward_info_view = false
  private purchase = new OneRequest(IN_RHYTHM)

  /**
   * The flag for the registered dialog is not reset here, so OpenBoxRewardInfoView does not
   * register the dialog a second time.
   */
  override ResetData(): void {
    this._is_init = false
    this._box_level = this._sub_box_level = 0
    this._upgrade_end_time = this._upgrade_ad_cooling_end_time = 0
    this._remind_speed_up = false
    this.purchase = new OneRequest(IN_RHYTHM)
  }

  override OnCoinChange(): void {
    this.CheckCoinUpdate()
  }

  override OnItemChange(item_id: number): void {
    if (item_id === this.GetBoxBasicConfig('speed_up_info')[0]) reminds().UpdateAllCustomViewRemind(LEVEL_VIEW)
  }

  /**
   * The table must be loaded by the time of the call, as a missing one is not handled here.
   */
  GetBoxBasicConfig<K extends keyof BoxTable>(key: K): BoxTable[K] {
    return JsonConfigManager.GetInstance().GetJson('minigame/box/config_box')![key]
  }

  GetWorld(key: BoxWord | number): string {
    return (this.GetBoxBasicConfig('BoxWords') as Record<string, string> | undefined)?.[key] ?? ''
  }

  CommonNote(text: string): void {
    Toast(text)
  }

  /**
   * The order matters. SetBoxLevel compares with the old level, and the end time is compared
   * before it is overwritten. The open view is redrawn after the four values are in, since
   * OnDisplay reads them back through the getters. A negative level is stored as 0.
   */
  BoxStatusUpdate(box_level: number, sub_level: number, upgrade_end_time: number, adv_end_time: number): void {
    this.SetBoxLevel(Math.max(box_level, 0))
    this._sub_box_level = sub_level
    if (upgrade_end_time !== this._upgrade_end_time) this._remind_speed_up = true
    this._upgrade_end_time = upgrade_end_time
    this._upgrade_ad_cooling_end_time = adv_end_time
    level_view()?.OnDisplay()
    main_screen().UpdateTreasureLevel()
    this.CheckCoinUpdate()
    // An end time of 0 means that nothing is pending, so with both at 0 the notices are left as
    // they are.
    if (upgrade_end_time > 0 || adv_end_time > 0) NoticePushCtrl.GetInstance().UpdateAllNotice()
    this.HandleWXNotice()
  }

  GetBoxLevel(): number {
    return this.Line(this._box_level)[0]
  }

  GetBoxRealLevel(): number {
    return this._box_level
  }

  GetBoxMaxLevel(): number {
    return this.GetBoxBasicConfig('box_upgrade_info').length - 1
  }

  /** The real level itself at the top. */
  GetBoxRealNextLevel(): number {
    return Math.min(this._box_level + 1, this.GetBoxMaxLevel())
  }

  /**
   * GetBoxRealNextLevel stops at the last index, so the two are equal just at the end of the
   * table. With a last index of 9, level 8 gives 9 and is not the top, while level 9 gives 9 and
   * is.
   */
  IsTopLevel(): boolean {
    return this._box_level === this.GetBoxRealNextLevel()
  }

  /**
   * Stages bought so far against the number of prices in the next level's line. With four prices,
   * 3 bought stages give false and 4 give true.
   */
  HasAllStages(): boolean {
    return this._sub_box_level >= this.GetBoxMaxUpgradeStage(this.GetBoxLevel())
  }

  GetSubBoxLevel(): number {
    return this._sub_box_level
  }

  GetBoxMaxUpgradeStage(level: number): number {
    return this.Line(level)[2].length
  }

  /**
   * Reads the first price of the line, whichever stage is next, and gives 0 where the line has no
   * prices.
   */
  GetBoxUpgradeCost(level = this.GetBoxLevel()): number {
    return this.Line(level)[2][0] ?? 0
  }

  GetUpgradeTime(level = this.GetBoxLevel()): number {
    return this.Line(level)[1]
  }

  /** Chances of the qualities in hundredths of a percent, by real level. */
  GetRateConfig(level: number): number[] {
    return this.GetBoxBasicConfig('open_quality_info')[Math.min(level, this.GetBoxMaxLevel())]![1]
  }

  GetBoxUpgradeEndTime(): number {
    return this._upgrade_end_time
  }

  GetBoxADSepUpEndTime(): number {
    return this._upgrade_ad_cooling_end_time
  }

  /**
   * False for an end time of 0 as well as for one that has passed.
   */
  IsBoxUpgrading(): boolean {
    return this._upgrade_end_time > TimeUtil.ServerTime()
  }

  GetSpeedUpItemReleaseTime(): number {
    return this.GetBoxBasicConfig('speed_up_info')[1]!
  }

  GetSpeedItemCount(): number {
    const [item_id] = this.GetBoxBasicConfig('speed_up_info')
    return PublicClass.BagCtrl.GetInstance().GetBagItemNumById(item_id)
  }

  /** The coins, whatever the name says. */
  GetOwnGold(): number {
    return PublicClass.MoneyCtrl.GetInstance().GetCoin()
  }

  /**
   * A time already over is shown as zero, so callers may pass the plain difference of two times.
   */
  GetTimeShowDesc(seconds: number): string {
    return TimeUtil.GetTimeStr(Math.max(0, seconds), TimeStrType.TOTAL)!.time_str
  }

  /**
   * Buying a stage and starting the wait use the same request; it carries no argument to tell them
   * apart.
   */
  ClickUpgrade(): void {
    this.purchase.Send(() => ProtocalEquipment.GetInstance().CSUpgradeBoxLevel())
  }

  OpenBoxRewardInfoView(): void {
    // The dialog is registered at the first opening, because its title comes from the config
    // table.
    if (!this.init_box_reward_info_view) {
      this.init_box_reward_info_view = true
      UICreater.RegisterView(LEVEL_DIALOG, CommonBGDialog, [LEVEL_VIEW, this.GetWorld(BoxWord.LevelTitle), 529, 808])
    }
    const view = level_view()
    if (view) view.OnDisplay()
    else UICreater.OpenView(LEVEL_DIALOG)
  }

  /** For gems, or free after an ad. */
  OpenBoxAdSpeedUpView(): void {
    const [reduce_time, , need_num] = this.GetBoxBasicConfig('adv_speed_up_info') as [number, number, number]
    const item_id = this.GetBoxBasicConfig('gem_id')
    const data: AdSpeedUpData = {
      format_desc: this.GetWorld(BoxWord.MinutesSaved),
      item_id,
      need_num,
      reduce_time,
      // The gems are counted at the moment of the tap, not when the view opens. With too few, the
      // item's info dialog opens and no request is sent.
      direct_func: () => {
        if (GetOwnedNum(item_id) >= need_num) this.SpeedUp(1, 0)
        else UICreater.CreateLocalView(CommonInfoDialog2, item_id).OpenView()
      },
      free_func: () => this.SpeedUpForAd(),
    }
    OpenFramed('CommonAdSpeedUpView', data, '')
  }

  NotifyBoxSpeedUpViewOpen(): void {
    this._remind_speed_up = false
    reminds().UpdateAllCustomViewRemind(LEVEL_VIEW)
  }

  CheckCoinUpdate(): void {
    reminds().CheckRemind(FunctionRemindType.BOX_UPGRADE_LEVEL_MAIN_NAVIGATE)
    reminds().UpdateAllCustomViewRemind(LEVEL_VIEW)
  }

  GetBuyBtnRemind(): boolean {
    return !this.IsTopLevel() && !this.HasAllStages() && this.GetOwnGold() >= this.GetBoxUpgradeCost()
  }

  GetUpgradeBtnRemind(): boolean {
    return !this.IsTopLevel() && this.HasAllStages()
  }

  GetSpeedUpBtnRemind(): boolean {
    return this._remind_speed_up && this.GetSpeedItemCount() > 0
  }

  /**
   * Quiet while an upgrade runs, even if the coins would pay for a further stage.
   */
  GetUpgradeMainNavigateRemind(): boolean {
    return !this.IsBoxUpgrading() && (this.GetBuyBtnRemind() || this.GetUpgradeBtnRemind())
  }

  /**
   * Levels past the table's end get its last line, which lets callers ask for the next level even
   * at the top.
   */
  private Line(level: number) {
    return this.GetBoxBasicConfig('box_upgrade_info')[Math.min(level, this.GetBoxMaxLevel())]!
  }

  private SetBoxLevel(box_level: number): void {
    const is_changed = box_level !== this._box_level
    this._box_level = box_level
    // Announces a change just after the first report. The message adds 1 for the shown level,
    // while the logged event carries the real one: a stored 4 is announced as 5 and logged as 4.
    if (this._is_init && is_changed) {
      PublicClass.SysInfoCtrl.GetInstance().AppendSystemNoticeMsg(Lan(WORD_NEW_LEVEL, box_level + 1))
      level_view()?.PlayUpgradeEff()
      WebLogCtrl.GetInstance().SdkCustomEvent('box_level', box_level)
    }
    this._is_init = true
    main_screen().UpdateTreasureCount()
  }

  /**
   * The first argument of the request is the number of items spent; -1 stands there when gems or
   * an ad shorten the wait.
   */
  private SpeedUp(use_gold: number, start_play: number): void {
    ProtocalEquipment.GetInstance().CSSpeedUpBoxUpgrade(-1, use_gold, start_play)
  }

  /**
   * The request with start_play 1 goes out before the ad. For holders of the benefit card it is
   * the whole exchange; the others watch the ad, and a second request with 0 follows when it has
   * completed.
   */
  private SpeedUpForAd(): void {
    this.SpeedUp(0, 1)
    if (PublicClass.WelfareCtrl.GetInstance().HasBenefitCard()) return
    const ads = ADCtrl.GetInstance()
    ads.ADPlayStartLog(ADFromType.ADFT_BoxADSpeedUp)
    const complete = () => {
      this.SpeedUp(0, 0)
      ads.ADPlayCompleteLog(ADFromType.ADFT_BoxADSpeedUp)
    }
    ads.PlayAD({ ad_type: ADFromType.ADFT_BoxADSpeedUp }, new Handler(this, complete))
  }

  /** Asks the host to tell the player when the upgrade or the cool-down is over. */
  private HandleWXNotice(): void {
    if (this._upgrade_end_time > 0) {
      NoticePushCtrl.GetInstance().PushWhenDue(
        WXNoticeID.WXNT_BOX_UPGRADE_FINISH,
        NoticeId.NI_BOX_UPGRADE_FINISH,
        '',
        this.GetBoxLevel() + 1,
      )
    }
    if (this._upgrade_ad_cooling_end_time > 0) {
      NoticePushCtrl.GetInstance().PushWhenDue(WXNoticeID.WXNT_BOX_CD_FINISH, NoticeId.NI_BOX_UPGRADE_SPEED_UP)
    }
  }
}
