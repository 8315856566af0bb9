import { MAX_TASK_INFO_PARAM } from '../../declarations/tasks'
import type { Protocal } from '../../net/Protocal'

const FORMAT = `ccHhCcl${'i'.repeat(MAX_TASK_INFO_PARAM)}`

/** A slot with a task under way, or an empty one. */
export class TaskItem {
  index = 0
  /** Of a slot that was emptied: its task is done. */
  is_complete = false
  task_id = 0
  specified_reward = 0
  /** Sections that are done. */
  cur_section = 0
  reserved = 0
  accept_time = 0
  /** Progress in each section. */
  param: number[] = []

  ReadFromProtocal(protocal: Protocal): this {
    const [index, is_complete, task_id, specified_reward, cur_section, reserved, accept_time, ...param] =
      protocal.ReadFMT(FORMAT)
    const task = { index, task_id, specified_reward, cur_section, reserved, accept_time, param }
    return Object.assign(this, task, { is_complete: is_complete !== 0 })
  }
}
