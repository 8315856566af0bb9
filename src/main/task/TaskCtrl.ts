/*
 * Joins the server's task slots, the counters and the new player guide. Task handling that depends
 * on counters waits until both the task list and the record list have come, in either order. From
 * then on, each slot or counter change recalculates which tasks can be accepted. Requests to
 * accept or commit go out through ProtocalTask, and other code hears of changes through events
 * fired on the next frame.
 */
import { EventSystem } from '../../core/EventSystem'
import { WebLogCtrl } from '../../core/logs/WebLogCtrl'
import { type GameEvents, TaskEventName } from '../../declarations/events'
import { PublicClass } from '../../declarations/PublicClass'
import { NewPlayerGuide } from './NewPlayerGuide'
import { ProtocalTask } from './ProtocalTask'
import { RecordDataCtrl } from './RecordDataCtrl'
import { TaskData } from './TaskData'
import type { TaskItem } from './TaskItem'

const Announce = <E extends TaskEventName>(event: E, ...task_id: GameEvents[E]) =>
  EventSystem.GetInstance().FireNextFrame(event, ...task_id)

/** Follows the tasks, which the server owns, and leads new players through them. */
export class TaskCtrl {
  private static _Instance: TaskCtrl | null = null
  private readonly task_data = new TaskData()
  /**
   * Must stay below task_data, because fields are set in order and the guide takes it in its
   * constructor.
   */
  private readonly guide = new NewPlayerGuide(this.task_data)
  private is_return_task_list = false
  private is_return_record = false
  private is_data_init = false

  /**
   * These four are arrow functions held in fields, so they keep their `this` when passed around as
   * plain callbacks.
   */
  readonly ChangeNewPlayerTask = (is_click_task = false): void => this.guide.ChangeNewPlayerTask(is_click_task)
  readonly ClearCurNewPlayerTask = (): void => this.guide.ClearCurNewPlayerTask()
  readonly IsInTaskGuide = (): boolean => this.guide.IsInTaskGuide()
  readonly OpenNewPlayerGuidView = (task_id?: number): void => this.guide.OpenNewPlayerGuidView(task_id)

  static GetInstance(): TaskCtrl {
    TaskCtrl._Instance ??= new TaskCtrl()
    return TaskCtrl._Instance
  }

  private constructor() {
    // Whichever list comes second completes the start: this callback does it if the records are
    // last, SCTaskListAck if the tasks are.
    RecordDataCtrl.GetInstance().BindInit(() => {
      this.is_return_record = true
      this.CheckDataIsInit()
      this.UpdateCanAcceptTaskList()
    })
  }

  GetData(): TaskData {
    return this.task_data
  }

  HaveDoneTask(task_id: number): boolean {
    return this.task_data.HaveDoneTask(task_id)
  }

  CheckIsTaskReadyToFinish(task_info: TaskItem | null): boolean {
    return this.task_data.CheckIsTaskReadyToFinish(task_info)
  }

  CheckCurTrunkTaskIsReadyToFinish(): boolean {
    return this.CheckIsTaskReadyToFinish(this.task_data.GetTaskInfoByTaskId(this.task_data.GetCurTrunkTaskId()))
  }

  /** All slots, after the login. */
  SCTaskListAck(task_list: TaskItem[]): void {
    // Every slot is stored before the steps below, which look at the tasks as a whole.
    for (const task of task_list) this.task_data.SetCurTaskInfo(task, true)
    this.is_return_task_list = true
    this.CheckDataIsInit()
    this.UpdateCanAcceptTaskList()
    // Tasks that were already finished at login get no TASK_CAN_COMMIT event, only the automatic
    // commit.
    for (const task of task_list) if (this.CheckIsTaskReadyToFinish(task)) this.DoAutoCommitTask(task.task_id)
    if (this.task_data.IsCurFirstTrunkTask()) this.ChangeNewPlayerTask()
    PublicClass.MainNavigate.GetInstance().UpdateTaskView()
  }

  /** One slot has changed. */
  SCTaskInfo(task_info: TaskItem): void {
    // Has to be read before SetCurTaskInfo overwrites the slot; the checks below compare old with
    // new.
    const before = this.task_data.GetTaskInfoByIndex(task_info.index)
    this.task_data.SetCurTaskInfo(task_info)
    this.UpdateCanAcceptTaskList()
    // Comes before OnTaskAccept, which may start the guide again for the first trunk task; the
    // other way round, that guide would be ended at once.
    this.ClearCurNewPlayerTask()
    // A slot going from nothing to task 7 is an accept. A slot going straight from task 7 to task
    // 8 counts as neither accept nor complete.
    if (!before && task_info.task_id) this.OnTaskAccept(task_info.task_id)
    // The emptied slot carries task id 0, so the finished id comes from `before`. Without
    // is_complete the task is gone but not announced as done.
    if (before && !task_info.task_id && task_info.is_complete) this.OnTaskComplete(before.task_id)
    if (this.CheckIsTaskReadyToFinish(task_info)) this.OnTaskCanCommit(task_info.task_id)
    PublicClass.MainNavigate.GetInstance().UpdateTaskView()
  }

  TaskRecordChange(): void {
    this.UpdateCanAcceptTaskList()
  }

  ResetData(): void {
    this.task_data.ResetData()
    this.guide.ResetData()
    // Both lists must come again before tasks are accepted automatically. The init callback stays
    // bound, so it needs no new binding.
    this.is_return_task_list = this.is_return_record = this.is_data_init = false
  }

  private CheckDataIsInit(): void {
    // The flags stay set, so a later full list of either kind announces TASK_INIT_FINISH again.
    if (!this.is_return_task_list || !this.is_return_record) return
    this.is_data_init = true
    Announce(TaskEventName.TASK_INIT_FINISH)
  }

  /** Some tasks need nobody to accept them. */
  private UpdateCanAcceptTaskList(): void {
    // Before both lists are in, the counters may still read 0, so nothing is worked out from them.
    if (!this.is_data_init) return
    this.task_data.RecalcCanAcceptTaskList()
    for (const task_id of this.task_data.GetCanAcceptTaskList()) {
      if (this.task_data.GetTaskConfig(task_id)?.auto_accept) ProtocalTask.GetInstance().CSAcceptTaskWithoutNpc(task_id)
    }
  }

  private OnTaskAccept(task_id: number): void {
    // Tasks without a config are neither announced nor led.
    if (!this.task_data.GetTaskConfig(task_id)) return
    Announce(TaskEventName.TASK_ACCEPT, task_id)
    if (task_id !== this.task_data.GetClientConfig()?.first_trunk_task_id) return
    WebLogCtrl.GetInstance().RoleAcceptTaskLog()
    this.ChangeNewPlayerTask()
  }

  private OnTaskComplete(task_id: number): void {
    if (this.task_data.GetTaskConfig(task_id)) Announce(TaskEventName.TASK_COMPLETE, task_id)
  }

  private OnTaskCanCommit(task_id: number): void {
    Announce(TaskEventName.TASK_CAN_COMMIT, task_id)
    this.DoAutoCommitTask(task_id)
  }

  private DoAutoCommitTask(task_id: number): void {
    if (this.task_data.GetTaskConfig(task_id)?.auto_commit) ProtocalTask.GetInstance().CSTaskFinishAutoCommit(task_id)
  }
}
