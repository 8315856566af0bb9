import { JsonConfigManager } from '../../core/JsonConfigManager'
import {
  type MultTitleType,
  NO_TITLE,
  type RoleTitleItem,
  TitleStatus,
  type TitleTaskItem,
  TitleTaskState,
  type TitleType,
  type TitleWord,
} from '../../declarations/features/titles'
import { type AttrPair, SumAttrs } from '../../role/attr_sums'
import { CommonAttrUtil } from '../../role/CommonAttrUtil'

const table = () => JsonConfigManager.GetInstance().GetJson('minigame/roletitle/config_role_title')!
type TitleTable = ReturnType<typeof table>

/** The role's titles and its place in the handbook. Wherever one number names a title, it is the title's index. */
export class RoleTitleData {
  put_on_type = NO_TITLE
  put_on_index = NO_TITLE
  active_title_list: RoleTitleItem[] = []
  /** The tier in progress: as many have been claimed. */
  cur_task_type = 0
  cur_task_state = TitleTaskState.TTS_NOT_FINISH
  task_list: TitleTaskItem[] = []
  /** Granted, and not yet tapped in the list of titles. */
  remind_title_list: number[] = []

  ResetData(): void {
    Object.assign(this, new RoleTitleData())
  }

  GetBasicConfig<K extends keyof TitleTable>(key: K): TitleTable[K] {
    return table()[key]
  }

  GetWords(word: TitleWord, ...params: unknown[]): string {
    return CommonAttrUtil.GetInstance().FormatStringDesc(table()?.words[word], params)
  }

  SetRoleTitleActivate(status: TitleStatus, title: RoleTitleItem): void {
    const list = this.active_title_list
    const place = this.FindOwned(title.type, title.index)
    if (status === TitleStatus.TS_ACTIVE) list[place < 0 ? list.length : place] = title
    else if (status === TitleStatus.TS_INVALID && place >= 0) list.splice(place, 1)
  }

  SetSingleTitleTaskInfoChange(index: number, task: TitleTaskItem): void {
    if (index in this.task_list) this.task_list[index] = task
  }

  NeedTitleRemind(title_id: number): boolean {
    return this.remind_title_list.includes(title_id)
  }

  /** Tells whether it was new. */
  DeleteTitleRemind(title_id: number): boolean {
    const was_new = this.NeedTitleRemind(title_id)
    this.remind_title_list = this.remind_title_list.filter(id => id !== title_id)
    return was_new
  }

  IsActivateTitle(type: TitleType, index: number): boolean {
    return this.FindOwned(type, index) >= 0
  }

  GetTitleActiveCount(title_id: number): number {
    return this.active_title_list.find(({ index }) => index === title_id)?.active_count ?? 0
  }

  GetTitleConfig(title_id: number) {
    return (
      table()
        .role_title_info.flat()
        .find(({ id }) => id === title_id) ?? null
    )
  }

  GetTitleConfigByIndex(type: TitleType, index: number) {
    return table().role_title_info[type]?.[index]
  }

  GetTitleAttrList(type: TitleType, index: number): readonly AttrPair[] {
    return this.GetTitleConfigByIndex(type, index)?.attr ?? []
  }

  GetTitleAttrSums(): AttrPair[] {
    return SumAttrs(this.active_title_list.flatMap(({ type, index }) => this.GetTitleAttrList(type, index)))
  }

  GetMultTitleConfig(type: MultTitleType) {
    return table().mult_active_title[type] ?? []
  }

  /** Every tier has been claimed. */
  IsMaxTaskProgress(): boolean {
    return this.cur_task_type >= table().title_task.task_reward.length
  }

  IsTierClaimable(): boolean {
    return this.cur_task_state === TitleTaskState.TTS_FINISH && !this.IsMaxTaskProgress()
  }

  /** The tier in progress; after the last, the last. */
  GetShownTier(): number {
    return Math.min(this.cur_task_type, table().title_task.task_reward.length - 1)
  }

  GetTaskTitleConfig(tier: number) {
    return this.GetTitleConfig(table().title_task.task_reward[tier]?.[0] ?? NO_TITLE)
  }

  GetCurTaskReward() {
    return table().title_task.task_reward[this.cur_task_type]?.[3] ?? []
  }

  /** What sales bring more once a tier is claimed, in ten-thousandths; by default the last claimed one. */
  GetSaleBonus(tier = this.cur_task_type - 1): [coin: number, hunting_coin: number] {
    const [, coin = 0, hunting_coin = 0] = table().title_task.task_reward[tier] ?? []
    return [coin, hunting_coin]
  }

  /** The tasks of the shown tier, as far as the server has told of them, each with its row of the table. */
  GetShownTasks() {
    const is_complete = this.IsMaxTaskProgress()
    const configs = table().title_task.task_info[this.GetShownTier()] ?? []
    return configs.slice(0, this.task_list.length).map((config, index) => {
      const { single_task_state, task_param1, task_param2 } = this.task_list[index]!
      const state = is_complete ? TitleTaskState.TTS_FINISH : single_task_state
      const [first, second] = is_complete ? [config.param1, config.param2] : [task_param1, task_param2]
      return { config, state, ...ProgressOf(first, second, config.param1, config.param2) }
    })
  }

  /** What all finished tasks have granted. */
  GetTaskAttrSums(): AttrPair[] {
    const earlier = table().title_task.task_info.slice(0, this.cur_task_type).flat()
    const shown = this.IsMaxTaskProgress() ? [] : this.GetShownTasks()
    const finished = shown.filter(({ state }) => state === TitleTaskState.TTS_FINISH)
    return SumAttrs([...earlier, ...finished.map(({ config }) => config)].flatMap(({ attr }) => attr.slice(0, 1)))
  }

  private FindOwned(type: TitleType, index: number): number {
    return this.active_title_list.findIndex(title => title.type === type && title.index === index)
  }
}

/** Of two targets, such as a chapter and a pass, each fills half of the bar. */
export function ProgressOf(first: number, second: number, target1: number, target2 = 0) {
  const clamp = (fraction: number) => Math.max(0, Math.min(1, fraction))
  if (target2 <= 0) return { text: `${first}/${target1}`, fraction: clamp(first / target1) }
  const fraction = first > target1 ? 1 : clamp((first / target1 + second / target2) / 2)
  return { text: `${first}-${second}/${target1}-${target2}`, fraction }
}
