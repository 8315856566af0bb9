import { EventSystem } from '../../core/EventSystem'
import { BaseEventType, type GameEvents } from '../../declarations/events'
import { PublicClass } from '../../declarations/PublicClass'
import { Handler } from '../../engine'
import { live_views } from '../../ui/base/LiveViews'
import { Popups } from '../../ui/base/Popups'
import { UICreater } from '../../ui/base/UICreater'
import { GuideHand } from './GuideHand'
import type { GuideStep, TaskData } from './TaskData'

const MAIN_VIEW = 'main_navigate'
const TASK_BAR = 'task_bg'

const IsTaskBar = ([view_key, comp_name]: GuideStep) => view_key === MAIN_VIEW && comp_name === TASK_BAR

/** Leads the player, tap by tap, through what the current main-line task asks for. */
export class NewPlayerGuide {
  private cur_new_player_guide_task: number | null = null
  private new_player_guide_step = 0
  private readonly hand = new GuideHand({
    OnTapTarget: () => this.AddNewPlayerTaskStep(),
    OnLostTarget: () => this.ClearCurNewPlayerTask(),
  })

  constructor(private readonly task_data: TaskData) {
    const events = EventSystem.GetInstance()
    events.Bind(BaseEventType.VIEW_OPENED, new Handler(this, this.OnViewOpened), this)
    events.Bind(BaseEventType.VIEW_CLOSE, new Handler(this, this.OnViewCloseed), this)
  }

  IsInTaskGuide(): boolean {
    return this.cur_new_player_guide_task !== null
  }

  /** Starts with the current task, unless it is led already. A tap on the task bar counts as a first step there. */
  ChangeNewPlayerTask(is_click_task: boolean): void {
    const task_id = this.task_data.GetCurTrunkTaskId() ?? null
    // The screen that the guide waits for may have refused to open: who asks again is led again.
    const is_stranded = is_click_task && this.hand.is_idle
    if (task_id === this.cur_new_player_guide_task && !is_stranded) {
      if (is_click_task) this.hand.IgnoreTap()
      return
    }
    const is_ready = this.task_data.CheckIsTaskReadyToFinish(this.task_data.GetTaskInfoByTaskId(task_id))
    const steps = this.task_data.GetNewPlayerGuideConfig(task_id)
    if (is_ready || !steps?.length) {
      this.ClearCurNewPlayerTask()
      return
    }
    this.cur_new_player_guide_task = task_id
    this.new_player_guide_step = FindStart(steps)
    this.ShowStep(is_click_task)
  }

  /** The main screen looks later whether the guide must go on. */
  ClearCurNewPlayerTask(): void {
    this.ResetData()
    PublicClass.MainNavigate.GetInstance().StartAutoChangeNewPlayerTask()
  }

  /** The screen that belongs to a task, once the reward of the one before is seen. */
  OpenNewPlayerGuidView(task_id: number | undefined): void {
    OpenOnce(this.task_data.GetNewPlayerGuidOpenViewKey(task_id))
  }

  ResetData(): void {
    this.cur_new_player_guide_task = null
    this.new_player_guide_step = 0
    this.hand.Clear()
  }

  private OnViewOpened(_event_id: string, [view_key]: GameEvents[BaseEventType.VIEW_OPENED]): void {
    if (view_key === null) return
    const steps = this.task_data.GetNewPlayerGuideConfig(this.cur_new_player_guide_task) ?? []
    const next = steps.findIndex(([key], place) => key === view_key && place >= this.new_player_guide_step)
    if (next >= 0 && UICreater.IsViewOpen(view_key)) {
      this.new_player_guide_step = next
      this.PointAt(steps[next]!)
    }
    const after = this.task_data.GetNewPlayerGuidViewAfterViewKey(view_key)
    OpenOnce(after?.[this.task_data.GetCurTrunkTaskId() ?? 0], view_key)
  }

  private OnViewCloseed(_event_id: string, [view_key]: GameEvents[BaseEventType.VIEW_CLOSE]): void {
    if (view_key !== null && view_key === this.hand.view_key) this.ClearCurNewPlayerTask()
  }

  private AddNewPlayerTaskStep(): void {
    this.new_player_guide_step++
    if (this.task_data.GetCurTrunkTaskId() === this.cur_new_player_guide_task) this.ShowStep(false)
    else this.ClearCurNewPlayerTask()
  }

  private ShowStep(is_click_task: boolean): void {
    const step = this.task_data.GetNewPlayerGuideConfig(this.cur_new_player_guide_task)?.[this.new_player_guide_step]
    if (!step) this.ClearCurNewPlayerTask()
    else if (is_click_task && IsTaskBar(step)) this.AddNewPlayerTaskStep()
    else if (UICreater.IsViewOpen(step[0])) this.PointAt(step)
    else this.hand.Clear()
  }

  private PointAt(step: GuideStep): void {
    const [view_key, comp_name] = step
    this.hand.PointAt({ view_key, comp_name, is_dropped_by_tap: !IsTaskBar(step) })
  }
}

/** In the last view that is open: a player who comes back to a piece in the box needs no hand on the box. */
function FindStart(steps: readonly GuideStep[]): number {
  const [view_key] = steps.findLast(([key]) => UICreater.IsViewOpen(key)) ?? steps[0]!
  return steps.findIndex(([key]) => key === view_key)
}

/** At its turn among the popups, if the screen that it belongs to is still there. Over one that lets none open, at once. */
function OpenOnce(view_key: string | undefined, below = MAIN_VIEW): void {
  if (!view_key) return
  const open = () => {
    if (UICreater.IsViewOpen(below) && !UICreater.IsViewOpen(view_key)) UICreater.OpenView(view_key)
  }
  if (live_views.get(below)?.is_undisturbed) open()
  else Popups.Show(view_key, open)
}
