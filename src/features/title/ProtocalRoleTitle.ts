/*
 * Translates between the title messages on the wire and calls on the title controller. Creating
 * the single instance registers a handler for each incoming message. A handler reads the fields in
 * wire order, packs them into records where needed and passes them on; the results are stored by
 * the controller, not here. In the other direction, two methods send the player's requests.
 */
import {
  MAX_TASK_NUM,
  type RoleTitleItem,
  TIER_REWARD,
  type TitleTaskItem,
  type TitleType,
} from '../../declarations/features/titles'
import { PublicClass } from '../../declarations/PublicClass'
import type { Protocal } from '../../net/Protocal'
import { ProtocalBase } from '../../net/ProtocalBase'
import { ReadEach, Times } from '../../net/ReadList'

const ctrl = () => PublicClass.RoleTitleCtrl.GetInstance()

function ReadTitle(protocal: Protocal): RoleTitleItem {
  // One value per format letter, so the names must match the format in number and order.
  const [type, index, end_time, active_count] = protocal.ReadFMT('hhIi')
  return { type, index, end_time, active_count }
}

function ReadTask(protocal: Protocal): TitleTaskItem {
  const [single_task_state, task_param1, task_param2] = protocal.ReadFMT('ihh')
  return { single_task_state, task_param1, task_param2 }
}

/** Titles and the handbook on the wire. */
export class ProtocalRoleTitle extends ProtocalBase {
  private static _Instance: ProtocalRoleTitle | null = null

  static GetInstance(): ProtocalRoleTitle {
    // The constructor registers the handlers, so this class receives no message before the first
    // call.
    ProtocalRoleTitle._Instance ??= new ProtocalRoleTitle()
    return ProtocalRoleTitle._Instance
  }

  private constructor() {
    super()
    this.RegisterProtocal(2728, this.SCTitleInfo)
    this.RegisterProtocal(2729, this.SCRoleTitleChange)
    this.RegisterProtocal(2732, this.SCRoleTitleActivate)
    this.RegisterProtocal(2733, this.SCTitleTaskInfo)
    this.RegisterProtocal(2734, this.SCSingleTitleTaskInfo)
    this.RegisterProtocal(2735, this.SCSingleTitleTaskInfoChange)
    const data = ctrl().GetData()
    // Gives the value that a claim is about: the current tier for the tier's reward, otherwise the
    // state of the task at that index, or undefined if the list has no such task.
    this.AnswerTo(2767, index =>
      index === TIER_REWARD ? data.cur_task_type : data.task_list[index]?.single_task_state,
    )
  }

  CSPutOnTitle(type: TitleType, index: number): void {
    this.Send(2766, 'hh', type, index)
  }

  /** Finishes a task, or with `TIER_REWARD` claims the tier. */
  CSGetTitleTaskReward(index: number): void {
    this.Send(2767, 'i', index)
  }

  private SCTitleInfo(protocal: Protocal): void {
    // The count stands before the titles and says how many records ReadEach has to take.
    const [type, index, count] = protocal.ReadFMT('hhi')
    const titles = ReadEach(protocal, count, () => ReadTitle(protocal))
    ctrl().SCTitleInfo(type, index, titles)
  }

  private SCRoleTitleChange(protocal: Protocal): void {
    ctrl().SCRoleTitleChange(...protocal.ReadFMT('hh'))
  }

  private SCRoleTitleActivate(protocal: Protocal): void {
    // Status and type are read as `c` here, while ReadTitle reads its type as `h`, so that reader
    // doesn't fit this message.
    const [status, type, index, end_time, active_count] = protocal.ReadFMT('cchIi')
    ctrl().SCRoleTitleActivate(status, { type, index, end_time, active_count })
  }

  private SCTitleTaskInfo(protocal: Protocal): void {
    ctrl().SCTitleTaskInfo(...protocal.ReadFMT('ii'))
  }

  private SCSingleTitleTaskInfo(protocal: Protocal): void {
    // No count is read: the message is taken as exactly MAX_TASK_NUM tasks in a row.
    ctrl().SCSingleTitleTaskInfo(Times(MAX_TASK_NUM, () => ReadTask(protocal)))
  }

  private SCSingleTitleTaskInfoChange(protocal: Protocal): void {
    const [index] = protocal.ReadFMT('i')
    ctrl().SCSingleTitleTaskInfoChange(index, ReadTask(protocal))
  }
}
