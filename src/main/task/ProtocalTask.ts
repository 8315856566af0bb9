/*
 * Carries task messages both ways: requests go out with just a task id, and answers are read into
 * TaskItem objects and passed to TaskCtrl. It keeps no task state itself, so sending a request
 * changes nothing here.
 */
import { PublicClass } from '../../declarations/PublicClass'
import type { Protocal } from '../../net/Protocal'
import { ProtocalBase } from '../../net/ProtocalBase'
import { TaskItem } from './TaskItem'

/** Tasks between the game and its server. */
export class ProtocalTask extends ProtocalBase {
  private static _Instance: ProtocalTask | null = null

  static GetInstance(): ProtocalTask {
    ProtocalTask._Instance ??= new ProtocalTask()
    return ProtocalTask._Instance
  }

  private constructor() {
    super()
    this.RegisterProtocal(1803, this.SCTaskListAck)
    this.RegisterProtocal(1804, this.SCTaskInfo)
  }

  /** Hands a finished task in. */
  CSTaskFinishAutoCommit(task_id: number): void {
    this.Send(1860, 'i', task_id)
  }

  CSAcceptTaskWithoutNpc(task_id: number): void {
    this.Send(1869, 'i', task_id)
  }

  private SCTaskListAck(protocal: Protocal): void {
    const [count] = protocal.ReadFMT('i')
    const task_list: TaskItem[] = []
    // The list's own length is the counter. With a count of 4 but bytes for 2, two tasks are
    // passed on.
    while (task_list.length < count && protocal.BytesLeft() > 0) {
      task_list.push(new TaskItem().ReadFromProtocal(protocal))
    }
    // The whole list goes over in one call, since TaskCtrl stores all of it before it acts on any
    // task.
    PublicClass.TaskCtrl.GetInstance().SCTaskListAck(task_list)
  }

  private SCTaskInfo(protocal: Protocal): void {
    PublicClass.TaskCtrl.GetInstance().SCTaskInfo(new TaskItem().ReadFromProtocal(protocal))
  }
}
