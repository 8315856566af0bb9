/*
 * Lists the stored records of the treasure board and redraws when new ones arrive. Each record
 * becomes up to two entries, which EntriesOf builds and ShowRecords draws.
 */
import type { TreasureRecordDialogScene } from '../../../../generated/scenes'
import { TREASURE_TYPE } from '../../../declarations/features/treasure'
import { ItemCommonInfo } from '../../../role/ItemCommonInfo'
import { H5BaseView } from '../../../ui/base/H5BaseView'
import { HoldAtlas } from '../../../ui/resources/HoldAtlas'
import { PrizeEntry, type RecordEntry, ShowRecords } from '../screen_parts'
import type { MiniTreasureEventInfo } from './MiniTreasureEventInfo'
import type { TreasureCtrl } from './TreasureCtrl'
import { GetCellTitle } from './TreasureData'

/** The cell that was reached, unless it is a plain prize, and then what came of it. */
function EntriesOf(event: MiniTreasureEventInfo): RecordEntry[] {
  const { event_type, item_id, item_num } = event
  const name = GetCellTitle(event_type)
  const entries: RecordEntry[] = event_type === TREASURE_TYPE.ITEM ? [] : [{ item: event, name, is_tappable: false }]
  // A multiplier's prize is looked up by the cell it hit, not by the record's own item_id. Other
  // records add a prize only if they name an item: a plain prize of item 3001 gives one entry,
  // added rolls with item_id 0 give just the cell.
  if (event_type === TREASURE_TYPE.RANDOM_NUM) entries.push(PrizeEntry(event.GetMultipliedPrize()))
  else if (item_id > 0) entries.push(PrizeEntry(ItemCommonInfo.CreateItemInfo(item_id, item_num)))
  return entries
}

export interface TreasureRecordDialog extends TreasureRecordDialogScene {}
/** What the last rolls have brought. */
export class TreasureRecordDialog extends H5BaseView {
  constructor(private readonly ctrl: TreasureCtrl) {
    super('TreasureRecordDialog')
  }

  override OnDisplay(): void {
    HoldAtlas(this, 'treasure')
    this.UpdateView()
  }

  UpdateView(): void {
    ShowRecords(this, this.ctrl.GetData().record_list, EntriesOf)
  }
}
