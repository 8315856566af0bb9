import { TimeUtil } from '../../core/TimeUtil'
import { FunctionRemindType } from '../../declarations/FunctionRemindType'
import { COMMON_FOOD_ID, HUNTING_OPT_TYPE } from '../../declarations/features/hunting'
import { IconType } from '../../declarations/IconType'
import { NoticeId, WXMsgType, WXNoticeID } from '../../declarations/notices'
import { PublicClass } from '../../declarations/PublicClass'
import { clock } from '../../engine'
import { CloudType } from '../../login/loading/LoadingCloudView'
import { PlatformSDK } from '../../platform/platform_sdk'
import { H5BaseCtrl } from '../../ui/base/H5BaseCtrl'
import { CheckDots } from '../../ui/ShowDot'
import { Redraw } from '../../ui/windows/CommonBGDialog'
import { AnimalRoom } from './AnimalRoom'
import { CatchLoop } from './CatchLoop'
import { HuntingGrounds } from './HuntingGrounds'
import { LodgeCtrl } from './lodge/LodgeCtrl'
import { PetData } from './PetData'
import { Request } from './ProtocalHunting'
import type { HuntingValue } from './records'
import { notices } from './screen_parts'
import { RegisterScreens } from './screens'
import { GetPetConfig } from './tables'
import { GetScene, OpenWindow } from './windows'

const NOTICE_PERIOD = 60_000

/** Hunting as the rest of the game sees it. Its four parts do the work. */
export class PetCtrl extends H5BaseCtrl {
  private static _Instance: PetCtrl | null = null
  private readonly data = PetData.GetInstance()
  readonly loop = new CatchLoop(this.data)
  readonly room = new AnimalRoom(this.data)
  readonly grounds = new HuntingGrounds(this.data)
  readonly lodge = new LodgeCtrl(this.data)
  private _last_notice_power = 0

  static GetInstance(): PetCtrl {
    PetCtrl._Instance ??= new PetCtrl()
    return PetCtrl._Instance
  }

  private constructor() {
    super()
    RegisterScreens()
    if (PlatformSDK.onMiniGame) clock.loop(NOTICE_PERIOD, this, this.OnMinigameUpdateMin)
  }

  GetData(): PetData {
    return this.data
  }

  ResetData(): void {
    this.loop.ResetData()
    this.room.ResetData()
    this.data.ResetData()
  }

  override OnLoginComplete(): void {
    this.lodge.OnLoginComplete()
    CheckDots(FunctionRemindType.HUNTING_MAINUI_ICON)
  }

  override OnItemChange(item_id: number): void {
    if (item_id === this.data.GetCurFoodID()) Redraw('PetMainView')
    this.room.OnItemChange(item_id)
    this.lodge.OnItemChange(item_id)
  }

  IsModelUnlock(): boolean {
    return PublicClass.NewFunctionNoticeCtrl.GetInstance().CheckFunctionOpen(IconType.Huntting, false)
  }

  /** Behind a curtain of leaves, which the scene draws back when it stands. */
  OpenPetMainView(): void {
    notices().RequestSubscribeMessageByMsgType(WXMsgType.WXNT_RES_COLLECT)
    const loading = PublicClass.LoadingCtrl.GetInstance()
    loading.OpenLoadingCloudView(() => {
      if (GetScene()) loading.CloseLoadingCloudView()
      else this.loop.NotifyPetMainViewOpening()
      OpenWindow('PetMainView')
    }, CloudType.Leaf)
  }

  OpenShopView(): void {
    this.lodge.OpenShopView()
  }

  GetIcon(animal_id: number): string {
    return PublicClass.GridCtrl.GetInstance().GetIconResByIconID(GetPetConfig(animal_id)?.icon ?? 0)
  }

  GetFrame(quality: number): string {
    return PublicClass.GridCtrl.GetInstance().GetIconFrameByQuality(quality)
  }

  GetHuntingPearlCount(): number {
    return this.data.value.pearls
  }

  SetHuntingValue(value: HuntingValue): void {
    this.data.value = value
    Redraw('PetMainView', 'PetHomeUpgradeView', 'PetAutoSettingDialog')
    this.lodge.UpdateMoney()
    this.room.UpdateReminds()
    if (value.refresh_end_time > 0) notices().UpdateAllNotice()
  }

  /** The values after a sale. */
  TrySetHuntingValue(value: HuntingValue): void {
    this.loop.NotifySaleIsPaid()
    this.SetHuntingValue(value)
  }

  SetHuntingBaseAttr(base_attr: number[]): void {
    this.data.base_attr = base_attr
    Redraw('PetMainView')
  }

  ChangeBait(food_id: number): void {
    Request(HUNTING_OPT_TYPE.OT_BAIT_CHANGE, food_id === COMMON_FOOD_ID ? 0 : food_id)
  }

  SCSelectFood(food_id: number): void {
    this.data.select_food_id = food_id
    Redraw('PetMainView', 'PetFoodBagView')
  }

  /** In seconds; -1 when there is nothing to wait for. */
  GetHuntingPowerFullTime(): number {
    return this.data.GetHuntingPowerFullTime(TimeUtil.ServerTime())
  }

  GetHomeUpgradeEndTime(): number {
    return this.data.home.upgrade_end_time
  }

  GetHomeADSpeedUpEndTime(): number {
    return this.data.home.upgrade_ad_speed_up_end_time
  }

  OnMinigameHide(): void {
    this.HandleWXNotice()
  }

  GetHuntingRemind(): boolean {
    return (
      this.IsModelUnlock() &&
      (this.lodge.GetOrderTaskRemind() ||
        this.GetHuntUnlockRemind() ||
        this.GetIllustrateRemind() ||
        this.GetLimitHuntRemind() ||
        this.GetGiftIconRemind() ||
        this.GetPetHomeRemind() ||
        this.GetToolsBreakRemind() ||
        this.lodge.GetRareBeastRemind())
    )
  }

  // The table of red dots asks for these by name.
  readonly GetHuntUnlockRemind = () => this.grounds.CanHuntUpgrade()
  readonly GetUpgradeSubRemind = () => this.room.GetUpgradeSubRemind()
  readonly GetUpgradeRemind = () => this.room.GetUpgradeRemind()
  readonly GetUpgradeSpeedUpRemind = () => this.room.GetUpgradeSpeedUpRemind()
  readonly GetPetHomeRemind = () =>
    this.GetUpgradeSubRemind() || this.GetUpgradeRemind() || this.GetUpgradeSpeedUpRemind()
  readonly GetIllustrateRemind = () => this.lodge.GetIllustrateRemind()
  readonly GetLimitHuntRemind = () => this.lodge.GetLimitHuntRemind()
  readonly GetToolsBreakRemind = () => this.lodge.GetToolsBreakRemind()
  readonly GetMonthCardRemind = () => this.lodge.GetMonthCardRemind()
  readonly GetDailyGiftRemind = () => this.lodge.GetDailyGiftRemind()
  readonly GetGiftIconRemind = () =>
    this.IsModelUnlock() && this.lodge.HasGiftPacks() && (this.GetMonthCardRemind() || this.GetDailyGiftRemind())

  private OnMinigameUpdateMin(): void {
    if (this.data.value.power === this._last_notice_power) return
    this.HandleWXNotice()
    this._last_notice_power = this.data.value.power
  }

  private HandleWXNotice(): void {
    if (this.data.value.refresh_end_time <= 0) return
    notices().PushWhenDue(WXNoticeID.WXNT_HUNTING_POWER_FULL, NoticeId.NI_HUNTING_POWER_FULL)
  }
}
