import type {
  ArmyTaskDialogMyTaskListCell,
  ArmyTaskDialogScene,
  ArmyTaskDialogTaskListCell,
} from '../../../../generated/scenes'
import { TimeUtil } from '../../../core/TimeUtil'
import { SetLabelString } from '../../../core/text/LabelStyle'
import { UIFontStyleTemp } from '../../../core/text/UIFontStyle'
import { Caption } from '../../../declarations/captions'
import { ArmyReqType, ArmyTaskState, ArmyWord } from '../../../declarations/features/army'
import { ActivityWord } from '../../../declarations/features/army_activities'
import { MoneyID } from '../../../declarations/money'
import { inks } from '../../../declarations/presentation'
import { Handler } from '../../../engine'
import { FitHeight } from '../../../ui/layout/FitHeight'
import { ShowQualityName } from '../../../ui/QualityName'
import { SetButtonTextIcon } from '../../../ui/resources/Icon'
import { CheckCost, ShowCost } from '../../../ui/widgets/CostLine'
import { ShowCountdown } from '../../../ui/widgets/Countdown'
import { ctrl, data, Say, Word, Write, WriteRich } from '../screen_parts'
import { GetArmyTaskListConfig, GetArmyTaskRewardNum, GetFlushNeedGold } from '../tables'
import { ActivityDialog } from './ActivityDialog'
import { ListAcceptedTasks, ListTasks, type SlottedTask } from './rules'

const TIME_FORMAT = 4
const NAME_SIZE = 22
/** So many accepted tasks show whole. */
const IN_SIGHT = 2
const GAP = 8
/** The room for the words that stand in for them. */
const ONE_TASK = 120
const [FREE, PAID] = [0, 1]

type TaskItem = ArmyTaskDialogTaskListCell<SlottedTask>
type MyTaskItem = ArmyTaskDialogMyTaskListCell<SlottedTask>

const IsRefreshFree = () => data().activities.GetTaskNextFreeTime() <= TimeUtil.ServerTime()

export interface ArmyTaskDialog extends ArmyTaskDialogScene {}
/** Today's offers above, the accepted tasks below. */
export class ArmyTaskDialog extends ActivityDialog {
  constructor() {
    super('ArmyTaskDialog')
  }

  override InitUI(): void {
    Write(this.lb_week_star_title, ActivityWord.WeekStars)
    Write(this.lb_my_task, ActivityWord.MyTasks)
    SetButtonTextIcon(this.btn_refresh, Caption.RefreshSmall, 0, -4)
    this.task_list.render = new Handler(this, this.UpdateTaskCell)
    this.my_task_list.render = new Handler(this, this.UpdateMyTaskCell)
    this.Tap(this.btn_refresh, this.OnFlushTask)
    this.Tap(this.btn_combat, () => ctrl().activities.OpenCrossArmyTaskRankView())
    this.Tap(this.btn_rank, () => ctrl().activities.OpenArmyMemberTaskRankView())
  }

  override UpdateView(): void {
    const accepted = ListAcceptedTasks(data().activities.GetAcceptTaskInfo()?.task_list)
    this.task_list.items = ListTasks(data().activities.GetTaskFlushList())
    this.my_task_list.items = accepted
    this.lb_none.visible = accepted.length === 0
    FitHeight(this, this.my_task_list, Math.max(ONE_TASK, this.my_task_list.length))
    this.arrow_down.visible = accepted.length > IN_SIGHT
    this.UpdateStarInfo()
    const look = { format: TIME_FORMAT, words: Word(ActivityWord.FreeRefresh), done: () => this.UpdatePrice() }
    ShowCountdown(this.rlb_refresh_time, data().activities.GetTaskNextFreeTime(), look)
    this.UpdatePrice()
  }

  private UpdateStarInfo(): void {
    const { lb_week_star_title: title, lb_week_star: stars } = this
    SetLabelString(stars, data().activities.GetMyArmyTaskStar())
    stars.x = title.x + title.textWidth + GAP
    this.img_week_star.x = stars.x + stars.textWidth + GAP / 2
    WriteRich(this.rlb_day_remind, ActivityWord.TasksLeft, data().activities.GetTasksLeft() ?? 0)
  }

  private UpdatePrice(): void {
    const is_free = IsRefreshFree()
    this.box_cost.visible = this.rlb_refresh_time.visible = !is_free
    ShowCost(this.box_cost, MoneyID.Gold, is_free ? 0 : GetFlushNeedGold(), this.btn_refresh)
  }

  private UpdateTaskCell(cell: TaskItem): void {
    ShowTask(cell)
    SetButtonTextIcon(cell.btn_task, Caption.AcceptTask, 0, -3)
    this.Tap(cell.btn_task, () => {
      if (data().activities.GetTasksLeft() === 0) Say(ActivityWord.AllAccepted)
      else this.Request(ArmyReqType.ART_ACCPET_TASK, cell.item.index)
    })
  }

  private UpdateMyTaskCell(cell: MyTaskItem): void {
    const times = ShowTask(cell)
    const { task_state, task_param } = cell.item.task_info
    cell.btn_task.visible &&= task_state === ArmyTaskState.ATS_CAN_FINISH
    cell.lb_state.visible = times !== undefined && !cell.btn_task.visible
    const is_running = task_state === ArmyTaskState.ATS_NOT_FINISH
    SetLabelString(cell.lb_state, is_running ? `${task_param}/${times}` : Word(ArmyWord.Done))
    SetButtonTextIcon(cell.btn_task, Caption.FinishTask, 0, -3)
    this.Tap(cell.btn_task, () => this.Request(ArmyReqType.ART_FINISH_TASK, cell.item.index))
  }

  private OnFlushTask(): void {
    if (IsRefreshFree()) this.Request(ArmyReqType.ART_FLUSH_TASK, FREE)
    else if (CheckCost(MoneyID.Gold, GetFlushNeedGold(), Word(ActivityWord.RefreshTooDear)))
      this.Request(ArmyReqType.ART_FLUSH_TASK, PAID)
  }
}

/** Gives the count that the task asks for. A kind that the table lacks has no name and no button. */
function ShowTask(cell: TaskItem): number | undefined {
  const { task_star, task_type_index } = cell.item.task_info
  const { name = '', times } = GetArmyTaskListConfig()[task_type_index] ?? {}
  if (task_star > 1) ShowQualityName(cell.lb_name, task_star - 1, NAME_SIZE, name)
  else SetLabelString(cell.lb_name, name, UIFontStyleTemp.SetColorSize(inks.first, NAME_SIZE))
  Write(cell.lb_reward, ActivityWord.TaskReward)
  SetLabelString(cell.lb_reward_num, GetArmyTaskRewardNum(task_star - 1))
  for (const [i, star] of cell.box_stars.children.entries())
    star.skin = `rsl_img/star1${i < task_star ? '' : '_bg'}.png`
  cell.btn_task.visible = times !== undefined
  return times
}
