import type { Tables } from '../../../generated/tables'
import { JsonConfigManager } from '../../core/JsonConfigManager'
import { PublicClass } from '../../declarations/PublicClass'

export type PreviewRow = Tables['config_new_function_preview']['preview_function'][number]

/** Features to come, each with a reward for the day when it opens. */
export class FunctionPreviewData {
  /** By reward: 0 until it is claimed, then 1. Empty until the server has told. */
  new_function_preview_reward_state: number[] = []

  GetConfig() {
    return JsonConfigManager.GetInstance().GetJson('config_new_function_preview')
  }

  /** Those with a reward that the server knows. */
  GetRows(): PreviewRow[] {
    const rows = this.GetConfig()?.preview_function ?? []
    return rows.filter(row => this.new_function_preview_reward_state[row.reward_index] !== undefined)
  }

  /** What is done stands at the end. */
  GetSortedRows(): PreviewRow[] {
    const rows = this.GetRows()
    return [...rows.filter(row => !this.IsClaimed(row)), ...rows.filter(row => this.IsClaimed(row))]
  }

  IsOpen(row: PreviewRow): boolean {
    return PublicClass.NewFunctionNoticeCtrl.GetInstance().CheckFunctionOpen(row.icon_id)
  }

  CanClaim(row: PreviewRow): boolean {
    return this.IsOpen(row) && !this.IsTaken(row)
  }

  IsClaimed(row: PreviewRow): boolean {
    return this.IsOpen(row) && this.IsTaken(row)
  }

  /** The main screen shows the preview while any reward is left. */
  HasReward(): boolean {
    return this.GetRows().some(row => !this.IsTaken(row))
  }

  private IsTaken(row: PreviewRow): boolean {
    return this.new_function_preview_reward_state[row.reward_index] !== 0
  }
}
