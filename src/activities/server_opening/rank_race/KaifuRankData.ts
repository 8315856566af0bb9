import { JsonConfigManager } from '../../../core/JsonConfigManager'
import { ONE_DAY, TimeUtil } from '../../../core/TimeUtil'
import { Lan } from '../../../core/text/Language'
import {
  DrawWord,
  HEADLINE_PRIZES,
  IsPacked,
  type KaifuRankType,
  NO_INDEX,
  type Prize,
  type RaceTarget,
  type RaceTheme,
  RaceWord,
  ThemesOf,
  Unpack,
} from '../../../declarations/features/rank_race'
import type { RewardStatus } from '../../../declarations/features/welfare'
import { RANK_RACE_GOALS, type Task } from '../../../declarations/goals'
import { GetTaskName } from '../../../ui/widgets/tasks/TaskName'
import { KaifuRankInfo, SCKaifuRankTaskInfo } from './records'

const MEDALS = 3

const GetConfig = () => JsonConfigManager.GetInstance().GetJson('config_kaifu_rank')

/** What the server told of the running race, with its table. */
export class KaifuRankData {
  activity_info = new KaifuRankInfo()
  task_info = new SCKaifuRankTaskInfo()
  /** Empty until the server has told. */
  gift_buy_count_list: number[] = []
  /** Of the prize that is won and not yet collected. */
  draw_index = NO_INDEX
  /** Draws in a row without a headline prize. */
  special_draw_count = 0
  reward_draw_count: number[] = []

  ResetData(): void {
    this.activity_info = new KaifuRankInfo()
    this.task_info = new SCKaifuRankTaskInfo()
    this.gift_buy_count_list = []
    this.draw_index = NO_INDEX
    this.special_draw_count = 0
    this.reward_draw_count = []
  }

  SCKaifuRankTargetInfoChange(target_data: number, index: number, status: RewardStatus): void {
    const info = this.activity_info
    info.target_data = target_data
    if (index in info.target_status) info.target_status[index] = status
  }

  SCKaifuRankTaskInfoChange(slot: number, progress: number, level: number, status: RewardStatus): void {
    const { task_data, task_level, task_status } = this.task_info
    if (slot in task_data) [task_data[slot], task_level[slot], task_status[slot]] = [progress, level, status]
  }

  readonly GetTabWords = (key: number) => GetConfig()?.tab_wors[key] ?? ''
  readonly GetWords = (key: RaceWord) => GetConfig()?.words[key] ?? ''
  readonly GetDrawWords = (key: DrawWord) => GetConfig()?.draw_words[key] ?? ''
  readonly GetRankShowNum = () => GetConfig()?.rank_show_num ?? 0
  readonly GetRankTargetName = (type: KaifuRankType) => GetConfig()?.rank_name[type] ?? ''
  readonly GetTitle = (type: KaifuRankType) => GetConfig()?.rank_title[type] ?? ''
  readonly GetTaskName = (task: Task) => GetTaskName(GetConfig()?.template_task_name ?? {}, RANK_RACE_GOALS, task)

  readonly GetActivityRankType = () => this.activity_info.open_type
  readonly GetBands = () => this.GetRankConfig()?.[3].filter(Boolean) ?? []
  readonly GetTargets = () => this.GetRankConfig()?.[4] ?? []
  readonly GetGifts = () => this.GetRankConfig()?.[5] ?? []
  readonly GetDrawConfig = () => this.GetRankConfig()?.[6]
  readonly GetDrawNeedItem = () => this.GetDrawConfig()?.[1]

  /** Of the running theme, unless another is named. */
  GetRankConfig(type = this.GetActivityRankType()): RaceTheme | undefined {
    const config = GetConfig()
    return config && ThemesOf<RaceTheme>(config, TimeUtil.GetKaifuTime()).find(([one]) => one === type)
  }

  GetEndTime(): number {
    return TimeUtil.GetZeroTimeStamp(TimeUtil.GetKaifuTime()) + (this.GetRankConfig()?.[2][1] ?? 0) * ONE_DAY
  }

  GetValueText(value = this.activity_info.target_data): string {
    return IsPacked(this.GetActivityRankType()) ? Unpack(value).join('-') : `${value}`
  }

  GetTargetName([value, minor]: RaceTarget): string {
    return Lan(this.GetRankConfig()?.[1] ?? '', value, minor)
  }

  /** Of a packed value only the minor part is counted, once the major one is reached, unless the target has none. */
  GetTargetProgress([value, minor]: RaceTarget): [done: number, target: number] {
    const own = this.activity_info.target_data
    if (!IsPacked(this.GetActivityRankType())) return [Math.min(own, value), value]
    const [own_major, own_minor] = Unpack(own)
    if (!minor) return [Math.min(own_major, value), value]
    if (own_major === value) return [Math.min(own_minor, minor), minor]
    return [own_major > value ? minor : 0, minor]
  }

  /** The first three bands have a medal, which goes by its number. */
  GetBandPlace(index: number): number | string {
    const bands = this.GetBands()
    const [first, next] = [bands[index]![0], bands[index + 1]?.[0] ?? 0]
    if (index < MEDALS) return index + 1
    return next - 1 > first ? Lan(this.GetWords(RaceWord.Places), first, next - 1) : `${first}~`
  }

  /** Each slot at its level. One that the table or the server knows nothing of is left out. */
  GetTasks() {
    const { task_data, task_level, task_status } = this.task_info
    return (this.GetRankConfig()?.[7] ?? []).flatMap((levels, slot) => {
      const [task, rewards] = levels[task_level[slot] ?? NO_INDEX] ?? []
      return task && rewards ? [{ slot, task, rewards, progress: task_data[slot]!, state: task_status[slot]! }] : []
    })
  }

  GetDrawPoolConfig(is_show: boolean): Prize[] {
    const [, , pool = [], shown_pool] = this.GetDrawConfig() ?? []
    return (is_show && shown_pool) || pool
  }

  /** Won and not yet collected. An index for which the pool has nothing counts as none. */
  GetWonPrize(): Prize | undefined {
    return this.GetDrawPoolConfig(false)[this.draw_index]
  }

  /** How many are left of each headline prize. */
  GetPrizesLeft(): number[] {
    return this.GetDrawPoolConfig(true)
      .slice(0, HEADLINE_PRIZES)
      .map(([, , most, , , indexes], place) => {
        const drawn = (indexes ?? [place]).reduce((sum, index) => sum + (this.reward_draw_count[index] ?? 0), 0)
        return Math.max(0, most - drawn)
      })
  }

  GetGuaranteeText(): string {
    if (!this.GetPrizesLeft().some(left => left > 0)) return ''
    const blanks = (this.GetDrawConfig()?.[0] ?? 0) - this.special_draw_count
    return Lan(this.GetDrawWords(blanks > 0 ? DrawWord.SureWithin : DrawWord.SureNow), blanks + 1)
  }
}
