import type {
  WarOrderMainTaskDetailViewScene,
  WarOrderMainTaskViewListTasksCell,
  WarOrderMainTaskViewScene,
  WarOrderWeekViewListTasksCell,
  WarOrderWeekViewListWeeksCell,
  WarOrderWeekViewScene,
} from '../../../generated/scenes'
import { TimeUtil } from '../../core/TimeUtil'
import { SetLabelString } from '../../core/text/LabelStyle'
import { Caption } from '../../declarations/captions'
import { OptType, TaskStatus } from '../../declarations/features/war_order'
import { Goal, WAR_ORDER_GOALS } from '../../declarations/goals'
import { type Cell, Handler, type List } from '../../engine'
import { H5BaseView } from '../../ui/base/H5BaseView'
import { SetButtonTextIcon } from '../../ui/resources/Icon'
import { ShowDot } from '../../ui/ShowDot'
import { Toast } from '../../ui/Toast'
import { ShowCountdown, StopCountdown } from '../../ui/widgets/Countdown'
import type { RowAction } from '../../ui/widgets/rewards/RewardRow'
import { ShowReady } from '../../ui/widgets/ShowReady'
import { ShowTaskCard, type TaskCard } from '../../ui/widgets/tasks/TaskCard'
import { SortByClaim, TaskAction } from '../../ui/widgets/tasks/TaskRow'
import type { WarOrderCtrl } from './WarOrderCtrl'
import { IsFinished, type TaskEntry, type WarOrderData } from './WarOrderData'
import { Word } from './words'

type ClaimScenes = WarOrderMainTaskViewScene | WarOrderWeekViewScene
type Scenes = ClaimScenes | WarOrderMainTaskDetailViewScene

/** A list of tasks, those to claim first. */
abstract class TaskListView extends H5BaseView {
  declare list_tasks: Scenes['list_tasks']
  /** The detail of a chain has none. */
  declare btn_get_all?: ClaimScenes['btn_get_all']

  constructor(
    scene_name: string,
    protected readonly ctrl: WarOrderCtrl,
    protected readonly data: WarOrderData,
    private readonly op_type: OptType,
  ) {
    super(scene_name)
  }

  protected abstract GetTaskData(): TaskEntry[]

  /** What the claim-all button looks through. */
  protected GetAllTasks(): TaskEntry[] {
    return this.GetTaskData()
  }

  override InitUI(): void {
    const list: List = this.list_tasks
    list.render = new Handler(this, this.UpdateCell)
    if (this.btn_get_all) {
      SetButtonTextIcon(this.btn_get_all, Caption.ClaimAll, 0, -4)
      this.Tap(this.btn_get_all, () => this.ctrl.ClaimTasks(this.op_type, this.GetAllTasks()))
    }
    this.UpdateView()
  }

  UpdateView(): void {
    this.list_tasks.items = SortByClaim(this.GetTaskData(), ({ status }) => status)
    if (this.btn_get_all) ShowReady(this.btn_get_all, this.GetAllTasks().some(IsFinished))
  }

  protected UpdateCell(cell: TaskCard & Cell<TaskEntry>): void {
    const { task, progress } = cell.item
    const [, , target, exp] = task
    ShowTaskCard(this, cell, {
      name: this.data.GetTaskName(task),
      progress: Math.min(progress, target),
      target,
      reward: [this.data.config?.item_exp ?? 0, exp],
      action: this.GetAction(cell.item),
    })
  }

  protected GetAction(entry: TaskEntry): RowAction {
    const { task, status } = entry
    return TaskAction({
      goals: WAR_ORDER_GOALS,
      task,
      state: status,
      words: { claimed: this.data.GetWords(Word.Claimed) },
      claim: () => this.ctrl.ClaimTasks(this.op_type, [entry]),
      go: () => this.ctrl.Jump(task[0], task[1]),
    })
  }
}

/** One line for each chain of the season. A tap on it lists all its targets. */
export class WarOrderMainTaskView extends TaskListView {
  constructor(ctrl: WarOrderCtrl, data: WarOrderData) {
    super('WarOrderMainTaskView', ctrl, data, OptType.OT_GET_MAIN_TASK_REWARD)
  }

  protected GetTaskData(): TaskEntry[] {
    return this.data.GetCurrentTargets()
  }

  protected override GetAllTasks(): TaskEntry[] {
    return this.data.GetChains().flat()
  }

  protected override UpdateCell(cell: WarOrderMainTaskViewListTasksCell<TaskEntry>): void {
    super.UpdateCell(cell)
    this.Tap(cell.box_card, () => this.ctrl.OpenMainTaskDetailView(cell.item.group))
  }
}

export class WarOrderMainTaskDetailView extends TaskListView {
  private task_index = 0

  constructor(ctrl: WarOrderCtrl, data: WarOrderData) {
    super('WarOrderMainTaskDetailView', ctrl, data, OptType.OT_GET_MAIN_TASK_REWARD)
  }

  SetSubData(task_index = 0): void {
    this.task_index = task_index
  }

  protected GetTaskData(): TaskEntry[] {
    return this.data.GetChainTargets(this.task_index)
  }
}

const TIME_FORMAT = 23

/** A top-up counts in its own week alone. */
const IsRunningOut = ({ task: [task_type], status }: TaskEntry) =>
  WAR_ORDER_GOALS[task_type] === Goal.TopUp && status === TaskStatus.TS_UNREACH

export interface WarOrderWeekView extends Pick<WarOrderWeekViewScene, 'list_weeks'> {}

/** The tasks of one week, and a tab for each week of the season. */
export class WarOrderWeekView extends TaskListView {
  private cur_tab_index = 0

  constructor(ctrl: WarOrderCtrl, data: WarOrderData) {
    super('WarOrderWeekView', ctrl, data, OptType.OT_GET_WEEK_TASK_REWARD)
  }

  override InitUI(): void {
    this.list_weeks.render = new Handler(this, this.UpdateTabCell)
    super.InitUI()
  }

  override UpdateView(): void {
    // A new season locks the later weeks again.
    this.cur_tab_index = Math.max(0, Math.min(this.cur_tab_index, this.data.activity_info.week_index))
    this.list_weeks.items = this.data.GetWeeks().map(({ week }) => week)
    super.UpdateView()
  }

  protected GetTaskData(): TaskEntry[] {
    return this.data.GetWeekTasks(this.cur_tab_index)
  }

  protected override UpdateCell(cell: WarOrderWeekViewListTasksCell<TaskEntry>): void {
    super.UpdateCell(cell)
    const { item, lab_countdown } = cell
    lab_countdown.visible = IsRunningOut(item) && !this.IsPast(item)
    if (lab_countdown.visible) {
      const done = () => (lab_countdown.visible = false)
      ShowCountdown(lab_countdown, this.data.GetWeekStart(item.group + 1), {
        format: TIME_FORMAT,
        no_leading_zero: true,
        words: this.data.GetWords(Word.TimeLeft),
        done,
      })
    } else StopCountdown(lab_countdown)
  }

  protected override GetAction(entry: TaskEntry): RowAction {
    return IsRunningOut(entry) && this.IsPast(entry)
      ? { state: this.data.GetWords(Word.Expired) }
      : super.GetAction(entry)
  }

  private IsPast({ group }: TaskEntry): boolean {
    return group < this.data.activity_info.week_index
  }

  private UpdateTabCell(
    { item, btn, lb_week, lb_note, img_lock }: WarOrderWeekViewListWeeksCell<string>,
    index: number,
  ): void {
    const { data } = this
    const is_locked = index > data.activity_info.week_index
    const tasks = data.GetWeekTasks(index)
    const done = tasks.filter(({ status }) => status !== TaskStatus.TS_UNREACH).length
    const { month, day } = TimeUtil.GetDate(data.GetWeekStart(index))
    const opens_on = data.GetWords(Word.OpensOn, `${month}.${day}`, TimeUtil.GetMonthName(month), day)
    btn.skin = `rsl_img/btn2-${index === this.cur_tab_index ? 2 : 1}.png`
    img_lock.visible = is_locked
    SetLabelString(lb_week, item)
    SetLabelString(lb_note, is_locked ? opens_on : `(${done}/${tasks.length})`)
    ShowDot(btn, tasks.some(IsFinished))
    this.Tap(btn, () => (is_locked ? Toast(data.GetWords(Word.WeekLocked)) : this.SelectTabCell(index)))
  }

  private SelectTabCell(index: number): void {
    if (index === this.cur_tab_index) return
    this.cur_tab_index = index
    this.UpdateView()
    this.list_tasks.scrollTo(0)
  }
}
