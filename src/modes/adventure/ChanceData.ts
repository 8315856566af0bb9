import { JsonConfigManager } from '../../core/JsonConfigManager'
import { OfRole } from '../../role/OfRole'
import type { ItemPair } from '../../ui/widgets/items/GetNewItemView'
import { ChapterRewardStatus, type SCChanceInfo } from './SCChanceInfo'

/** The chapter whose reward is next. */
export interface ChapterInfo {
  reward: readonly ItemPair[]
  status: ChapterRewardStatus | undefined
  /** From 1. */
  chapter: number
  max_pass_conut: number
}

/** The adventure's progress with what the table says about it. Without a progress there is nothing to show. */
export class ChanceData {
  private readonly progress = new OfRole<{ info: SCChanceInfo | null }>(() => ({ info: null }))

  GetChanceInfo(): SCChanceInfo | null {
    return this.progress.Get().info
  }

  SetChanceInfo(info: SCChanceInfo): void {
    this.progress.Get().info = info
  }

  GetConfig() {
    return JsonConfigManager.GetInstance().GetJson('minigame/chance/config_chance')
  }

  CheckIsEnd(): boolean {
    return (this.GetChanceInfo()?.chapter_index ?? 0) >= this.GetChapters().length
  }

  /** From 1. */
  GetCurChapterIndex(): number {
    const info = this.GetChanceInfo()
    if (!info) return 1
    return this.CheckIsEnd() ? info.chapter_index : info.chapter_index + 1
  }

  /** From 1. */
  GetCurPassIndex(): number {
    const info = this.GetChanceInfo()
    if (!info) return 1
    return this.CheckIsEnd() ? this.GetChapterMaxPass(info.chapter_index) : info.pass_index + 1
  }

  GetAttrSubPercent(): number {
    return this.CheckIsEnd() ? 0 : (this.GetChanceInfo()?.attr_sub_percent ?? 0)
  }

  GetCurMonsterID(): number | undefined {
    return this.GetCurPass()?.[0]
  }

  GetCurReward(): readonly ItemPair[] {
    return this.GetCurPass()?.[1].filter(Boolean) ?? []
  }

  /** Both count from 0. */
  GetRewardByID(chapter_index?: number, pass_index?: number): readonly ItemPair[] {
    return this.GetChapters()[chapter_index ?? -1]?.[pass_index ?? -1]?.[1] ?? []
  }

  /** Beyond the last chapter the last one counts. */
  GetChapterMaxPass(chapter_index?: number): number {
    const chapters = this.GetChapters()
    return chapter_index === undefined ? 0 : (chapters[chapter_index] ?? chapters.at(-1) ?? []).length
  }

  GetChapterReward(chapter_index?: number): readonly ItemPair[] {
    const rewards = this.GetConfig()?.adventure_info.pass_reward_info ?? []
    return chapter_index === undefined ? [] : (rewards[chapter_index] ?? rewards.at(-1) ?? []).filter(Boolean)
  }

  /** The first chapter up to the present one whose reward isn't claimed yet. */
  GetCurChapterInfo(): ChapterInfo | null {
    const info = this.GetChanceInfo()
    if (!info) return null
    const last = Math.min(info.chapter_index, this.GetChapters().length - 1)
    for (let i = 0; i <= last; i++) {
      const status = info.chapter_reward_status[i]
      if (status === ChapterRewardStatus.Received) continue
      return { reward: this.GetChapterReward(i), status, chapter: i + 1, max_pass_conut: this.GetChapterMaxPass(i) }
    }
    return null
  }

  private GetChapters() {
    return this.GetConfig()?.adventure_info.pass_info ?? []
  }

  /** At the end the last one stays on show. */
  private GetCurPass() {
    const info = this.GetChanceInfo()
    if (!info) return undefined
    return this.CheckIsEnd()
      ? this.GetChapters().at(-1)?.at(-1)
      : this.GetChapters()[info.chapter_index]?.[info.pass_index]
  }
}
