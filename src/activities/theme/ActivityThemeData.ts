import { JsonConfigManager } from '../../core/JsonConfigManager'
import { Lan } from '../../core/text/Language'
import { ActivityThemeRewardState, type ThemeWord } from '../../declarations/features/theme'

export interface ActivityThemeTaskData {
  reward_status: ActivityThemeRewardState
  /** The progress. */
  task_data: number
}

export interface DrawRecord {
  item_id: number
  item_num: number
  record_time: number
}

export const GetThemeTable = () => JsonConfigManager.GetInstance().GetJson('config_activity_theme')

export const GetWord = (word: ThemeWord, ...args: (string | number)[]): string =>
  Lan(GetThemeTable()?.words[word] ?? '', ...args)

/** What the server has told of the player's part in the theme. */
export class ActivityThemeData {
  task_data_list = new Map<number, ActivityThemeTaskData>()
  gift_buy_count: number[] = []
  login_day = 0
  login_reward_status: ActivityThemeRewardState[] = []
  /** The pool entries of each draw that hasn't been shown yet, the oldest draw first. */
  readonly draw_results: number[][] = []
  /** Also of those that have been shown. */
  draws_told = 0
  draw_count_list: number[] = []
  must_count_list: number[] = []
  draw_record_list: DrawRecord[] = []

  GetTask(index: number): ActivityThemeTaskData {
    return this.task_data_list.get(index) ?? { reward_status: ActivityThemeRewardState.ATRS_INVALID, task_data: 0 }
  }

  GetActivityThemeGiftBuyCount(gift_id: number): number {
    return this.gift_buy_count[gift_id] ?? 0
  }

  GetActivityThemeLoginRewardInfo(day_index: number): ActivityThemeRewardState {
    return this.login_reward_status[day_index] ?? ActivityThemeRewardState.ATRS_INVALID
  }

  /** Slots without a result are negative. */
  SetActivityThemeDrawInfo(index_list: number[], count_list: number[], must_count_list: number[]): void {
    const results = index_list.filter(index => index >= 0).sort((a, b) => a - b)
    if (results.length) {
      this.draw_results.push(results)
      this.draws_told++
    }
    this.draw_count_list = count_list
    this.must_count_list = must_count_list
  }
}
