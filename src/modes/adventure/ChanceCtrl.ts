import { CookieKey } from '../../core/CookieKey'
import { CookieWrapper } from '../../core/CookieWrapper'
import { FunctionRemindType } from '../../declarations/FunctionRemindType'
import { PublicClass } from '../../declarations/PublicClass'
import { Handler } from '../../engine'
import { UICreater } from '../../ui/base/UICreater'
import type { ItemPair } from '../../ui/widgets/items/GetNewItemView'
import { CommonBGView } from '../../ui/windows/CommonBGView'
import { ChanceData } from './ChanceData'
import { ChanceView } from './ChanceView'
import { ChapterRewardStatus, type SCChanceInfo } from './SCChanceInfo'

const WINDOW = 'chance_main_page_view'
const VIEW = 'ChanceView'
const TITLE = 'chance'

/** The adventure: chapters of passes, each with a monster and a reward. */
export class ChanceCtrl {
  private static _Instance: ChanceCtrl | null = null
  private readonly chance_data = new ChanceData()

  static GetInstance(): ChanceCtrl {
    ChanceCtrl._Instance ??= new ChanceCtrl()
    return ChanceCtrl._Instance
  }

  private constructor() {
    UICreater.RegisterView(VIEW, ChanceView, this.chance_data)
    UICreater.RegisterView(WINDOW, CommonBGView, [
      [VIEW, TITLE, 40046, 850],
      ['GemstoneFbView', TITLE, 40047, 874, 'QT_GEMSTONE_FB', new Handler(this, this.CheckGemstoneCanOpenTab)],
    ])
  }

  GetChanceData(): ChanceData {
    return this.chance_data
  }

  OpenChanceView(): void {
    UICreater.CreateView<CommonBGView>(WINDOW)?.OpenView(0)
  }

  SetChanceInfo(info: SCChanceInfo): void {
    const old = this.chance_data.GetChanceInfo()
    this.chance_data.SetChanceInfo(info)
    this.UpdateChanceView()
    const reminds = PublicClass.FunctionRemindCtrl.GetInstance()
    reminds.CheckRemindForce(FunctionRemindType.ICON_ADENTURE)
    reminds.CheckRemindForce(FunctionRemindType.ADENTURE_RECEIVE)
    if (!old || (info.chapter_index <= old.chapter_index && info.pass_index <= old.pass_index)) return
    const cleared = `${old.chapter_index + 1}_${old.pass_index + 1}`
    PublicClass.WebLogCtrl.GetInstance().SdkCustomEvent('clearance_plot1', cleared)
  }

  UpdateChanceView(): void {
    GetView()?.UpdateChanceView()
  }

  /** The result of a won fight goes on to the next. */
  OnContinueChallenge(): void {
    GetView()?.OnContinueChallenge()
  }

  /** New players come back to the window after each fight; later the next one follows at once. */
  NeedNextPass(): boolean {
    const config = this.chance_data.GetConfig()
    if (!config) return false
    const chapter = this.chance_data.GetCurChapterIndex()
    return chapter > config.chapter || (chapter === config.chapter && this.chance_data.GetCurPassIndex() > config.pass)
  }

  GetRewardByID(chapter_index?: number, pass_index?: number): readonly ItemPair[] {
    return this.chance_data.GetRewardByID(chapter_index, pass_index)
  }

  IsOpenChance(): boolean {
    const task_id = this.chance_data.GetConfig()?.open_prepose_task_id
    return task_id !== undefined && PublicClass.TaskCtrl.GetInstance().HaveDoneTask(task_id)
  }

  GetRemind(): boolean {
    return this.IsOpenChance() && (this.GetChanceRemind() || PublicClass.GemstoneCtrl.GetInstance().GetFbBaseRemind())
  }

  /** A reward waits, or the player hasn't looked in today. */
  GetChanceRemind(): boolean {
    if (CookieWrapper.GetInstance().GetRoleCookie(CookieKey.ADVENTURE_BTN_LOGIN_REMIND) !== 1) return true
    return this.chance_data.GetCurChapterInfo()?.status === ChapterRewardStatus.CanReceive
  }

  CheckGemstoneCanOpenTab(): boolean {
    return PublicClass.GemstoneCtrl.GetInstance().CheckSystemOpen(true)
  }
}

const GetView = () => UICreater.GetOpenedView<ChanceView>(VIEW)
