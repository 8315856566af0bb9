import { ChargeType, CLOSED, type TaskStatus } from '../../declarations/features/war_order'
import type { Protocal } from '../../net/Protocal'
import { Times } from '../../net/ReadList'
import { StructSize } from '../../net/StructSize'

export class WarOrderActivityInfo {
  open_index = CLOSED
  week_index = 0
  /** From 0; players read one more. */
  level = 0
  exp = 0
  charge_type = ChargeType.CT_INVALID

  ReadFromProtocal(protocal: Protocal): this {
    ;[this.open_index, this.week_index, this.level, this.exp, this.charge_type] = protocal.ReadFMT('cchhh')
    return this
  }
}

export class WarOrderTaskInfo {
  /** One counter for all targets of a chain. */
  main_task_data: number[] = []
  main_task_status: TaskStatus[][] = []
  week_task_data: number[][] = []
  week_task_status: TaskStatus[][] = []

  Valid(): boolean {
    return this.main_task_data.length > 0
  }

  ReadFromProtocal(protocal: Protocal): this {
    const chains = StructSize.MAX_WAR_ORDER_MAIN_TASK_TYPE_NUM
    const weeks = StructSize.MAX_WAR_ORDER_WEEK_NUM
    const ReadRows = (rows: number, letter: string, columns: number): number[][] =>
      Times(rows, () => protocal.ReadFMT(letter.repeat(columns)))
    this.main_task_data = protocal.ReadFMT('i'.repeat(chains))
    this.main_task_status = ReadRows(chains, 'c', StructSize.MAX_WAR_ORDER_MAIN_TASK_TARGET_NUM)
    this.week_task_data = ReadRows(weeks, 'i', StructSize.MAX_WAR_ORDER_WEEK_TASK_NUM)
    this.week_task_status = ReadRows(weeks, 'c', StructSize.MAX_WAR_ORDER_WEEK_TASK_NUM)
    return this
  }
}
