/*
 * Keeps the visitor's current offer, its reward and its count, and passes the offer on to the main
 * screen. SCRandowGoldInfo takes in each message, and ShowVisitor stores the flag before it tells
 * the screen, so OnMainUIOpened can repeat the call once the screen exists.
 */
import { MoneyID } from '../../declarations/money'
import { PublicClass } from '../../declarations/PublicClass'
import { UICreater } from '../../ui/base/UICreater'
import type { ItemPair } from '../../ui/widgets/items/GetNewItemView'
import { DailyWelfareView } from './DailyWelfareView'

const VIEW = 'DailyWelfareView'
const OFFERED = 1

/** The visitor on the main screen, who brings a few shells now and then. */
export class DailyWelfareCrtl {
  private static _Instance: DailyWelfareCrtl | null = null
  reward: ItemPair = [MoneyID.Gold, 25]
  /**
   * Null until the first message after a reset, so that count only sets the starting point and is
   * never logged as progress.
   */
  private gold_count: number | null = null
  private is_offered = false

  static GetInstance(): DailyWelfareCrtl {
    DailyWelfareCrtl._Instance ??= new DailyWelfareCrtl()
    return DailyWelfareCrtl._Instance
  }

  private constructor() {
    UICreater.RegisterView(VIEW, DailyWelfareView)
  }

  ResetData(): void {
    this.gold_count = null
    this.is_offered = false
  }

  /** The offer of the login may have come before the screen. */
  OnMainUIOpened(): void {
    if (this.is_offered) this.ShowVisitor(true)
  }

  OpenDailyWelfareDialog(): void {
    UICreater.OpenView(VIEW)
  }

  ONDailyWelfareTouch(): void {
    this.OpenDailyWelfareDialog()
  }

  SCRandowGoldInfo(item_id: number, item_num: number, gold_state: number, gold_count: number): void {
    this.reward = [item_id, item_num]
    this.ShowVisitor(gold_state === OFFERED)
    // With 2 stored, an incoming 3 logs the event, while another 2 logs nothing.
    if (this.gold_count !== null && gold_count > this.gold_count) {
      PublicClass.WebLogCtrl.GetInstance().SdkCustomEvent('monkey_finish', gold_count)
    }
    this.gold_count = gold_count
  }

  ShowVisitor(is_shown: boolean): void {
    this.is_offered = is_shown
    PublicClass.MainNavigate.GetInstance().DoDailyWelfare(is_shown)
  }
}
