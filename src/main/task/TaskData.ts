import type { Tables } from '../../../generated/tables'
import { JsonConfigManager } from '../../core/JsonConfigManager'
import { Lan } from '../../core/text/Language'
import { TaskType, UnitType } from '../../declarations/tasks'
import { StructSize } from '../../net/StructSize'
import { MainRoleInfo } from '../../role/MainRoleInfo'
import { RecordDataCtrl } from './RecordDataCtrl'
import type { TaskItem } from './TaskItem'

type TaskConfig = Tables['config_tasks'][number]
type RewardItem = Tables['config_rewards'][number]['items'][number]
type ClientConfig = Tables['config_task_client']
/** A component of a view that the guide points at. */
export type GuideStep = readonly [view_key: string, comp_name: string]
type Missing = null | undefined

const PASSES = 1000
const PASS = '{p0}-{p1}'

const GetTasks = () => JsonConfigManager.GetInstance().GetJson('config_tasks')
const GetRecord = (record_id: number) => RecordDataCtrl.GetInstance().GetRecordData(record_id)

/** The tasks under way, and what the tables say about tasks. */
export class TaskData {
  /** By slot. */
  private cur_task_list: (TaskItem | null)[] = []
  private can_accept_list: number[] = []
  private level_task_id_map: Map<number, number[]> | null = null

  GetTaskConfig(task_id: number | Missing): TaskConfig | undefined {
    return task_id ? GetTasks()?.[task_id] : undefined
  }

  GetTaskName(task_id: number | Missing): string | undefined {
    return this.GetTaskConfig(task_id)?.name
  }

  GetTaskRewardID(task_id: number | Missing): number | undefined {
    return this.GetTaskConfig(task_id)?.reward_id
  }

  GetTaskRewardFirstItem(reward_id: number | Missing): RewardItem | undefined {
    return JsonConfigManager.GetInstance().GetJson('config_rewards')?.[reward_id ?? 0]?.items?.[0]
  }

  GetClientConfig(): ClientConfig | undefined {
    return JsonConfigManager.GetInstance().GetJson('config_task_client')
  }

  GetTaskWords(index: number): string | undefined {
    const words: Record<number, string> | undefined = this.GetClientConfig()?.words
    return words?.[index]
  }

  /** An empty entry of the login's list doesn't empty a slot. */
  SetCurTaskInfo(cur_task_item: TaskItem, is_init = false): void {
    const { index, task_id } = cur_task_item
    if (index < 0 || index >= StructSize.MAX_TASK_NUM) return
    if (task_id) this.cur_task_list[index] = cur_task_item
    else if (!is_init) this.cur_task_list[index] = null
  }

  GetTaskInfoByIndex(index: number): TaskItem | null {
    return this.cur_task_list[index] ?? null
  }

  GetTaskInfoByTaskId(task_id: number | Missing): TaskItem | null {
    return this.cur_task_list.find(task => task?.task_id === task_id) ?? null
  }

  /** The main-line task under way, else the one that could be accepted. */
  GetCurTrunkTaskId(): number | undefined {
    const is_trunk = (task_id: number | undefined) => this.GetTaskConfig(task_id)?.type === TaskType.TRUNK
    const current = this.cur_task_list.find(task => is_trunk(task?.task_id))
    return current?.task_id ?? this.can_accept_list.find(is_trunk)
  }

  IsCurFirstTrunkTask(): boolean {
    const first = this.GetClientConfig()?.first_trunk_task_id
    return first !== undefined && this.GetCurTrunkTaskId() === first
  }

  HaveDoneTask(task_id: number | Missing): boolean {
    const config = this.GetTaskConfig(task_id)
    return !!config && GetRecord(config.record_id).total_num > 0
  }

  /** The last section is the way back to whoever gave the task. */
  CheckIsTaskReadyToFinish(task_info: TaskItem | Missing): boolean {
    const sections = this.GetTaskConfig(task_info?.task_id)?.sections
    return !!sections && task_info!.cur_section + 2 === sections.length
  }

  IsTaskAcceptable(task_id: number): boolean {
    const config = this.GetTaskConfig(task_id)
    if (!config) return false
    const { total_count, daily_count, prerecordid, prerecorddaycount } = config.limits
    const { total_num, day_num } = GetRecord(config.record_id)
    if ((total_count > 0 && total_num >= total_count) || (daily_count > 0 && day_num >= daily_count)) return false
    if (prerecordid) {
      const before = GetRecord(prerecordid)
      if (prerecorddaycount ? before.day_num < prerecorddaycount : before.total_num <= 0) return false
    }
    return !this.GetTaskInfoByTaskId(task_id)
  }

  /** Lower levels first. */
  RecalcCanAcceptTaskList(): void {
    this.level_task_id_map ??= MapLevels()
    const own_level = MainRoleInfo.GetInstance().GetLevel()
    const levels = [...this.level_task_id_map].filter(([level]) => level <= own_level)
    this.can_accept_list = levels.flatMap(([, task_ids]) => task_ids).filter(task_id => this.IsTaskAcceptable(task_id))
  }

  GetCanAcceptTaskList(): readonly number[] {
    return this.can_accept_list
  }

  GetTaskDes(task_info: TaskItem | Missing): string[] | undefined {
    if (!this.GetTaskConfig(task_info?.task_id)) return undefined
    return this.GetSectionText(task_info!).split('|')[0]!.split('<br>')
  }

  /** How far it is, and how far it must get. */
  GetTaskSectionTargetStr(task_info: TaskItem): [number, number] | [string, string] | '' | undefined {
    if (!this.GetTaskConfig(task_info.task_id)) return ''
    const condition = this.GetSectionText(task_info).split('|')[1]
    if (!condition) return undefined
    const [kind, a = 0, b = 0] = condition.split('#').map(Number)
    const progress = task_info.param[task_info.cur_section] ?? 0
    switch (kind) {
      case UnitType.UT_OPERATE:
      case UnitType.UT_OPERATE_COUNT:
      case UnitType.UT_ROLE_EQUIPS_QUALITY:
        return [progress, b]
      case UnitType.UT_PASS_BASE_FB:
        return [Lan(PASS, Math.floor(progress / PASSES), progress % PASSES), Lan(PASS, a, b)]
      default:
        return undefined
    }
  }

  IsForceNewPlayerGuideTask(task_id: number | Missing): boolean {
    const forced: Record<number, boolean> | undefined = this.GetClientConfig()?.force_new_player_guide_perfab
    return forced?.[this.GetGuidePreset(task_id)] === true
  }

  GetNewPlayerGuideConfig(task_id: number | Missing): readonly GuideStep[] | undefined {
    const presets: Record<number, GuideStep[]> | undefined = this.GetClientConfig()?.new_player_guide_perfab
    return presets?.[this.GetGuidePreset(task_id)]
  }

  GetNewPlayerGuidOpenViewKey(task_id: number | Missing): string | undefined {
    return this.GetClientConfig()?.new_player_guide_view[task_id ?? 0]
  }

  GetNewPlayerGuidViewAfterViewKey(view_key: string): Record<number, string> | undefined {
    return this.GetClientConfig()?.new_player_guide_view_after[view_key]
  }

  ResetData(): void {
    this.cur_task_list = []
    this.can_accept_list = []
  }

  private GetGuidePreset(task_id: number | Missing): number {
    const presets: Record<number, number> | undefined = this.GetClientConfig()?.new_player_guide
    return presets?.[task_id ?? 0] ?? -1
  }

  /** The section under way; of a finished task the one that was done last. */
  private GetSectionText(task_info: TaskItem): string {
    const texts = this.GetTaskConfig(task_info.task_id)?.sections?.map(({ unit }) => unit[0] ?? '') ?? []
    if (this.CheckIsTaskReadyToFinish(task_info)) return texts.at(-2) ?? ''
    return texts[task_info.cur_section + 1] ?? texts.find(Boolean) ?? ''
  }
}

/** Which tasks each level brings, from the lowest up. */
function MapLevels(): Map<number, number[]> {
  const map = new Map<number, number[]>()
  const rows = Object.values(GetTasks() ?? {}).sort((a, b) => a.limits.level - b.limits.level)
  for (const { id, limits } of rows) {
    map.set(limits.level, [...(map.get(limits.level) ?? []), id])
  }
  return map
}
