import { DailyActivityType } from '../../declarations/features/scheduled'
import type { DrawVariant } from '../../declarations/features/theme'
import { PublicClass } from '../../declarations/PublicClass'
import type { Gain, ItemPair } from '../../ui/widgets/items/GetNewItemView'
import { GetRows } from '../scheduled/DailyActivityData'
import { ActivityThemeBase } from './ActivityThemeBase'

export const MAX_SHOW_ITEM_NUM = 6

export interface Showpiece {
  reward: ItemPair
  left: number
}

/** The lucky draw: its price, its showcase, its guarantee and the results that wait to be shown. */
export class ActivityThemeDraw extends ActivityThemeBase<DrawVariant> {
  readonly activity_type = DailyActivityType.DAT_ACTIVITY_THEME_DRAW
  readonly view_name = 'ActivityThemeDrawView'
  override readonly question_key = 'QT_ACTIVITY_THEME_DRAW'

  GetRemind(): boolean {
    return this.GetOwnedNum() > 0
  }

  override GetLeftTopBoxItem(): number | undefined {
    return this.GetActivityIndexData()?.draw_item_id
  }

  GetOwnedNum(): number {
    const item_id = this.GetLeftTopBoxItem()
    return item_id ? PublicClass.BagCtrl.GetInstance().GetBagItemNumById(item_id) : 0
  }

  GetCost(draws: number): number {
    return draws * (this.GetActivityIndexData()?.draw_item_num ?? 1)
  }

  GetShowAvatar(): number[] {
    return GetRows([this.GetActivityIndexData()?.show_avatar]).flat()
  }

  /** The prizes that can be won only so often. */
  GetShowcase(): Showpiece[] {
    const limited = this.GetPool().flatMap(([index = 0, item_id = 0, num = 0, , limit = 0]): Showpiece[] => {
      const left = Math.max(0, limit - (this.main_data.draw_count_list[index] ?? 0))
      return limit > 0 ? [{ reward: [item_id, num], left }] : []
    })
    return limited.slice(0, MAX_SHOW_ITEM_NUM)
  }

  /** The last guarantee that asks for any draws. Only the first one is for the grand prizes. */
  GetGuarantee(): { count: number; need: number; is_grand: boolean } {
    const needs = GetRows(this.GetActivityIndexData()?.special_reward_pool).map(([need = 0]) => need)
    const guarantees = this.main_data.must_count_list.map((count, i) => ({
      count,
      need: needs[i] ?? 0,
      is_grand: i === 0,
    }))
    return guarantees.findLast(({ need }) => need > 0) ?? { count: 0, need: 0, is_grand: false }
  }

  /** What the oldest draw that hasn't been shown has brought. It stays the oldest until it is dropped. */
  GetWaitingResults(): Gain[] | undefined {
    const pool = this.GetPool()
    const big = GetRows(this.GetActivityIndexData()?.special_reward_pool?.[0]?.[1]).map(([index]) => index)
    return this.main_data.draw_results[0]?.flatMap((index): Gain[] => {
      const [, item_id, num = 0] = pool[index] ?? []
      return item_id ? [[item_id, num, big.includes(index)]] : []
    })
  }

  DropWaitingResults(): void {
    this.main_data.draw_results.shift()
  }

  private GetPool(): number[][] {
    return GetRows(this.GetActivityIndexData()?.reward_pool)
  }
}
