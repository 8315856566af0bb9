import { FunctionRemindType } from '../../declarations/FunctionRemindType'
import { RewardStatus } from '../../declarations/features/welfare'
import { IconType } from '../../declarations/IconType'
import { PublicClass } from '../../declarations/PublicClass'
import { GameUtil } from '../../platform/GameUtil'
import { H5BaseCtrl } from '../../ui/base/H5BaseCtrl'
import { UICreater } from '../../ui/base/UICreater'
import { Redraw } from '../../ui/windows/CommonBGDialog'
import { KaifuActivityBGView, TabKey } from './KaifuActivityBGView'
import { KaifuActivityData, SIGN_DAYS } from './KaifuActivityData'
import { KaifuBoxOpenRewardView } from './KaifuBoxOpenRewardView'
import { KaifuDiscountShopView } from './KaifuDiscountShopView'
import { KaifuGiftView } from './KaifuGiftView'
import { KaifuSevenDaySignupView } from './KaifuSevenDaySignupView'

const WINDOW = 'KaifuActivityBGView'

const hub = () => PublicClass.MainNavigate.GetInstance()
const Log = (name: string, key?: string) => PublicClass.WebLogCtrl.GetInstance().SdkCustomEvent(name, key)

/** The activity of a server's first days: sign-in, chest tasks, packs and bargains. */
export class KaifuActivityCtrl extends H5BaseCtrl {
  private static _Instance: KaifuActivityCtrl | null = null
  private readonly data = new KaifuActivityData()

  static GetInstance(): KaifuActivityCtrl {
    KaifuActivityCtrl._Instance ??= new KaifuActivityCtrl()
    return KaifuActivityCtrl._Instance
  }

  private constructor() {
    super()
    UICreater.RegisterView(TabKey.Sign, KaifuSevenDaySignupView, this.data)
    UICreater.RegisterView(TabKey.Tasks, KaifuBoxOpenRewardView, this.data)
    UICreater.RegisterView(TabKey.Gifts, KaifuGiftView, this.data)
    UICreater.RegisterView(TabKey.Shop, KaifuDiscountShopView, this.data)
    UICreater.RegisterView(WINDOW, KaifuActivityBGView, this.data)
  }

  GetData(): KaifuActivityData {
    return this.data
  }

  override ResetData(back_to_login = false): void {
    this.data.ResetData(back_to_login)
  }

  OpenView(view_index?: number): void {
    if (!GameUtil.IsIosShenhefu()) UICreater.OpenView(WINDOW, view_index)
  }

  HasActivityOpen(): boolean {
    return PublicClass.NewFunctionNoticeCtrl.GetInstance().CheckFunctionOpen(IconType.KaifuActivity, false)
  }

  override OnLoginComplete(): void {
    this.UpdateIcon()
  }

  override OnLevelChange(): void {
    this.UpdateIcon()
  }

  override OnZeroHour(): void {
    this.UpdateIcon()
  }

  GetRemind(): boolean {
    return this.HasActivityOpen() && (this.GetSevenDayRemind() || this.GetBoxOpenRewardRemind())
  }

  GetSevenDayRemind(): boolean {
    const { data } = this
    return data.GetSevenDayRewardState() === RewardStatus.RS_CAN_GET && data.GetSevenDayGetRewardDay() < SIGN_DAYS
  }

  GetBoxOpenRewardRemind(): boolean {
    return !!this.data.GetAllBoxTaskStatus()?.includes(RewardStatus.RS_CAN_GET)
  }

  SCKaifuSignInfo(status: RewardStatus, day: number): void {
    const is_further = day > this.data.GetSevenDayGetRewardDay()
    this.data.SCKaifuSignInfo(status, day)
    this.UpdateTab(TabKey.Sign, FunctionRemindType.KAIFU_SEVEN_DAY_SIGN)
    if (is_further) Log(`sign${day}`)
  }

  SCKaifuBoxTaskList(statuses: RewardStatus[], progress: number[]): void {
    this.data.SCKaifuBoxTaskList(statuses, progress)
    this.UpdateTab(TabKey.Tasks, FunctionRemindType.KAIFU_ACTIVITY_BOX_OPEN_REWARD)
  }

  SCKaifuBoxTaskInfoChange(index: number, status: RewardStatus, progress: number): void {
    this.data.SCKaifuBoxTaskInfoChange(index, status, progress)
    this.UpdateTab(TabKey.Tasks, FunctionRemindType.KAIFU_ACTIVITY_BOX_OPEN_REWARD)
    const name = this.data.GetBoxTaskName(index)
    if (status === RewardStatus.RS_CAN_GET && name) Log('time_limited_activities1', name)
  }

  SCKaifuGiftInfo(counts: number[]): void {
    this.data.SCKaifuGiftInfo(counts)
    Redraw(TabKey.Gifts)
  }

  SCKaifuShopInfo(refreshes: number, goods_num: number, goods: number[], counts: number[]): void {
    this.data.SCKaifuShopInfo(refreshes, goods_num, goods, counts)
    Redraw(TabKey.Shop)
  }

  SCKaifuShopItemInfoChange(slot: number, count: number): void {
    this.data.SCKaifuShopItemInfoChange(slot, count)
    Redraw(TabKey.Shop)
  }

  private UpdateTab(view_key: string, remind: FunctionRemindType): void {
    Redraw(view_key)
    PublicClass.FunctionRemindCtrl.GetInstance().CheckRemind(remind)
    this.UpdateMainNavigateRemind()
  }

  private UpdateIcon(): void {
    if (this.HasActivityOpen())
      hub().AddIcon(IconType.KaifuActivity, this, this.OpenView, this.UpdateMainNavigateRemind)
    else {
      hub().RemoveIcon(IconType.KaifuActivity)
      UICreater.DestroyView(WINDOW)
    }
  }

  private UpdateMainNavigateRemind(): void {
    hub().ShowActivityIconRemind(IconType.KaifuActivity, this.GetRemind())
  }
}
