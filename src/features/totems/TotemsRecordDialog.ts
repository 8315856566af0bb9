/*
 * Turns the stored draw records into rows of prizes. OnDisplay hands the records to ShowRecords
 * together with a function that maps one record to its entries, and GetEntry finds the item for
 * each reward through the totem data.
 */
import type { TotemsRecordDialogScene } from '../../../generated/scenes'
import { DrawRewardType, type TotemsRecordItem } from '../../declarations/features/totems'
import { ItemCommonInfo } from '../../role/ItemCommonInfo'
import { H5BaseView } from '../../ui/base/H5BaseView'
import { PrizeEntry, type RecordEntry, ShowRecords } from './screen_parts'
import type { TotemsData } from './TotemsData'

export interface TotemsRecordDialog extends TotemsRecordDialogScene {}
/** What the last draws have brought. */
export class TotemsRecordDialog extends H5BaseView {
  constructor(private readonly m_data: TotemsData) {
    super('TotemsRecordDialog')
  }

  override OnDisplay(): void {
    // A reward that GetEntry can't name becomes an empty array, which flatMap drops, so the other
    // prizes close up without a gap.
    ShowRecords(this, this.m_data.GetRecordList(), ({ item_list }) =>
      item_list.flatMap(item => this.GetEntry(item) ?? []),
    )
  }

  private GetEntry({ reward_type, reward_value }: TotemsRecordItem): RecordEntry | undefined {
    // This kind of reward is one fixed item from the config, so its reward_value isn't used.
    if (reward_type === DrawRewardType.DRT_COMMON)
      return PrizeEntry(ItemCommonInfo.CreateItemInfo(this.m_data.GetBasicConfig('common_totems_item_id')))
    // For a totem, reward_value is its id. Any other kind gives false and an unknown totem gives
    // undefined; both end without an entry.
    const item_id = reward_type === DrawRewardType.DRT_TOTEMS && this.m_data.GetTotemsItemId(reward_value)
    return item_id ? PrizeEntry(ItemCommonInfo.CreateItemInfo(item_id), false) : undefined
  }
}
