import { TimeUtil } from '../../core/TimeUtil'
import { Lan } from '../../core/text/Language'
import { FunctionRemindType } from '../../declarations/FunctionRemindType'
import { type IconConfig, IconOpenType, UNAVAILABLE_LEVEL } from '../../declarations/IconConfig'
import type { IconType } from '../../declarations/IconType'
import { PublicClass } from '../../declarations/PublicClass'
import { clock } from '../../engine'
import { H5BaseCtrl } from '../../ui/base/H5BaseCtrl'
import { Popups } from '../../ui/base/Popups'
import { UICreater } from '../../ui/base/UICreater'
import { Toast } from '../../ui/Toast'
import { IconManagerData } from '../icons/IconManagerData'
import { FunctionPreviewData } from './FunctionPreviewData'
import { NewFunctionNoticeData } from './NewFunctionNoticeData'
import { NewFunctionPreviewView } from './NewFunctionPreviewView'
import { NewFunctionUnlockView } from './NewFunctionUnlockView'

const UNLOCK_VIEW = 'NewFunctionUnlockView'
const PREVIEW_VIEW = 'NewFunctionPreviewView'
const TIP_UNAVAILABLE = 15
/** What to say by what is missing besides the day: nothing, the level, the task, both. */
const DAYS_TIPS = [5, 6, 10, 9]
const BEGIN_TIPS = [7, 8, 12, 11]
const LATER_TIPS = [0, 4, 14, 13]

/** The new level is celebrated for so long. */
const LEVEL_SHOW_MS = 2500

/** The gate before every feature, the notices when one opens, and the preview of those to come. */
export class NewFunctionNoticeCtrl extends H5BaseCtrl {
  private static _Instance: NewFunctionNoticeCtrl | null = null
  private readonly m_data = new NewFunctionNoticeData()
  private readonly preview = new FunctionPreviewData()
  /** Unlocked features that the player hasn't been told of yet. */
  private push_queue: IconConfig[] = []

  static GetInstance(): NewFunctionNoticeCtrl {
    NewFunctionNoticeCtrl._Instance ??= new NewFunctionNoticeCtrl()
    return NewFunctionNoticeCtrl._Instance
  }

  private constructor() {
    super()
    UICreater.RegisterView(UNLOCK_VIEW, NewFunctionUnlockView, this)
    UICreater.RegisterView(PREVIEW_VIEW, NewFunctionPreviewView, this.preview)
  }

  GetData(): NewFunctionNoticeData {
    return this.m_data
  }

  /** With tips a refusal tells the player what is missing. */
  CheckFunctionOpen(icon_id: IconType, need_tips = false): boolean {
    const entry = IconManagerData.GetInstance().GetIconConfig(icon_id)
    if (!entry || entry.level >= UNAVAILABLE_LEVEL) {
      if (need_tips) this.ShowTip(TIP_UNAVAILABLE)
      return false
    }
    switch (entry.open_type) {
      case IconOpenType.Level:
      case IconOpenType.Manually:
        return this.CheckFunctionOpenByLevel(entry, need_tips)
      case IconOpenType.TaskComplete:
        return this.CheckFunctionOpenByTaskComplete(entry, need_tips)
      case IconOpenType.Custom:
        return this.m_data.CheckIconByCustom(entry, need_tips)
      default:
        return true
    }
  }

  CheckFunctionOpenByLevel(entry: IconConfig, need_tips = false): boolean {
    return this.CheckConditions(entry, true, need_tips)
  }

  CheckFunctionOpenByTaskComplete(entry: IconConfig, need_tips = false): boolean {
    return this.CheckConditions(entry, this.m_data.CheckFunctionOpenByTaskComplete(entry), need_tips)
  }

  override OnLoginComplete(): void {
    this.m_data.InitializeNotOpenIconList()
    this.AnnounceOfToday()
  }

  override OnZeroHour(): void {
    this.AnnounceOfToday()
  }

  override OnLevelChange(level: number): void {
    if (!this.Announce(entry => entry.level === level && this.m_data.IsMet(entry))) return
    clock.once(LEVEL_SHOW_MS, this, this.PushNewFunctionUnlickNotice)
  }

  /** The task's counter may come later than the news of its end. */
  override OnTaskComplete(task_id: number): void {
    const has_opened = (entry: IconConfig) =>
      entry.open_type === IconOpenType.TaskComplete &&
      entry.finish_task_id === task_id &&
      this.m_data.CheckFunctionOpenByKaifuBeginDay(entry) &&
      this.m_data.CheckFunctionOpenByLevel(entry)
    if (this.Announce(has_opened)) this.PushNewFunctionUnlickNotice()
  }

  OnMainUIOpened(): void {
    this.CheckShowIcon()
  }

  PushNewFunctionUnlickNotice(): void {
    PublicClass.MainNavigate.GetInstance().UpdateMainIconStatus()
    this.OpenUnlockView()
    this.UpdateNewFunctionPreviewRemind()
  }

  /** The next notice for the view, which closes when there is none. */
  TakeNotice(): IconConfig | undefined {
    return this.push_queue.shift()
  }

  OpenNewFunctionPreviewView(): void {
    if (!UICreater.IsViewOpen(PREVIEW_VIEW)) UICreater.OpenView(PREVIEW_VIEW)
  }

  SCNewFunctionPreviewReward(reward_state: number[]): void {
    this.preview.new_function_preview_reward_state = reward_state
    UICreater.GetOpenedView<NewFunctionPreviewView>(PREVIEW_VIEW)?.UpdateView()
    this.UpdateNewFunctionPreviewRemind()
    this.CheckShowIcon()
  }

  GetNewFunctionPreviewRemind(): boolean {
    return this.preview.GetRows().some(row => this.preview.CanClaim(row))
  }

  CSNewFunctionPreviewRewardReq(index: number): void {
    PublicClass.ProtocalWelfare.GetInstance().CSNewFunctionPreviewRewardReq(index)
  }

  ResetData(): void {
    clock.clearAll(this)
    this.push_queue = []
    this.m_data.ResetData()
    this.preview.new_function_preview_reward_state = []
  }

  private CheckConditions(entry: IconConfig, is_task_done: boolean, need_tips: boolean): boolean {
    const is_day = this.m_data.CheckFunctionOpenByKaifuBeginDay(entry)
    const is_level = this.m_data.CheckFunctionOpenByLevel(entry)
    if (is_day && is_level && is_task_done) return true
    if (!need_tips) return false
    const { kaifu_begin_day: begin = 0, kaifu_end_day: end, level, finish_task_id } = entry
    const missing = Number(!is_level) + 2 * Number(!is_task_done)
    const task_name = PublicClass.TaskCtrl.GetInstance().GetData().GetTaskName(finish_task_id) ?? ''
    const rest = [...(is_level ? [] : [level]), ...(is_task_done ? [] : [task_name])]
    if (is_day) this.ShowTip(LATER_TIPS[missing]!, ...rest)
    else if (end) this.ShowTip(DAYS_TIPS[missing]!, begin, end, ...rest)
    else this.ShowTip(BEGIN_TIPS[missing]!, begin - TimeUtil.GetKaifuShowDay(), ...rest)
    return false
  }

  private ShowTip(key: number, ...values: (number | string)[]): void {
    const text = Lan(this.m_data.GetIconTipsWord(key), ...values)
    Toast(text)
  }

  private AnnounceOfToday(): void {
    const today = TimeUtil.GetKaifuShowDay()
    this.Announce(entry => entry.kaifu_begin_day === today && this.m_data.IsMet(entry))
    this.PushNewFunctionUnlickNotice()
  }

  private Announce(has_opened: (entry: IconConfig) => boolean): boolean {
    const opened = this.m_data.TakeOpened(has_opened)
    this.push_queue.push(...opened)
    return opened.length > 0
  }

  private OpenUnlockView(): void {
    if (!this.push_queue.length) return
    Popups.Show(UNLOCK_VIEW, () => {
      if (this.push_queue.length) UICreater.OpenView(UNLOCK_VIEW)
    })
  }

  private UpdateNewFunctionPreviewRemind(): void {
    const kind = FunctionRemindType.MAIN_NAVIGATE_ICON_NEW_FUNCTION_PREVIEW
    PublicClass.FunctionRemindCtrl.GetInstance().CheckRemind(kind)
  }

  private CheckShowIcon(): void {
    const main = PublicClass.MainNavigate.GetInstance()
    if (!main.IsMainUIOpened()) return
    const is_shown = this.preview.HasReward()
    for (const name of ['icon_new_function_preview_bg', 'icon_new_function_preview']) {
      const icon = main.GetComp(name)
      if (icon) icon.visible = is_shown
    }
  }
}
