import { TREASURE_TYPE } from '../../../declarations/features/treasure'
import { ItemType } from '../../../declarations/items'
import { PublicClass } from '../../../declarations/PublicClass'
import type { Protocal } from '../../../net/Protocal'
import { GetItemConfig } from '../../../role/ItemConfig'
import { MiniItemInfo } from '../../../role/MiniItemInfo'
import { GetGridItemConfig } from './TreasureData'

/** So many added rolls have a picture with their number. */
const MOST_COUNTED = 3
const ANY_ROLLS = 'treasure/t_2.png'

const grids = () => PublicClass.GridCtrl.GetInstance()

/** What happened on a cell, in a form that item cells can draw. */
export class MiniTreasureEventInfo extends MiniItemInfo {
  override type = ItemType.TreasureEvent
  event_type = TREASURE_TYPE.ITEM
  /** The multiplier, or the rolls that were added. */
  event_param = 0
  /** The cell whose prize was multiplied. */
  draw_param = 0
  item_num = 0
  record_time = 0

  override ReadFromProtocal(protocal: Protocal | null | undefined): this {
    if (!protocal) return this
    ;[this.event_type, this.event_param, this.draw_param] = protocal.ReadFMT('cch')
    ;[this.item_id, this.item_num, this.record_time] = protocal.ReadFMT('iiI')
    return this
  }

  CopyFromEventInfo({
    event_type,
    event_param,
    draw_param,
    item_id,
    item_num,
    record_time,
  }: MiniTreasureEventInfo): this {
    return Object.assign(this, { event_type, event_param, draw_param, item_id, item_num, record_time })
  }

  /** For a multiplier: the entry that shows which prize it hit. */
  GetMultipliedPrize(): MiniTreasureEventInfo {
    const prize = new MiniTreasureEventInfo().CopyFromEventInfo(this)
    prize.event_type = TREASURE_TYPE.RANDOM_NUM_REWARD
    prize.item_id = GetGridItemConfig(this.draw_param)[3][0]?.[0] ?? 0
    return prize
  }

  /** Empty, so that cells ask the record itself for picture and frame. */
  override GetItemConfig() {
    return {}
  }

  GetIcon(): string {
    return this.GetLook().icon
  }

  GetQualitySkin(): string {
    return grids().GetIconFrameByQuality(this.GetLook().quality)
  }

  private GetLook(): { icon: string; quality: number } {
    const { event_type, event_param, item_id } = this
    switch (event_type) {
      case TREASURE_TYPE.ITEM:
      case TREASURE_TYPE.RANDOM_NUM_REWARD:
        return { icon: grids().GetIconResByItemId(item_id) ?? '', quality: GetItemConfig(item_id)?.quality ?? 0 }
      case TREASURE_TYPE.RANDOM_NUM:
        return { icon: `treasure/i_1_${event_param}.png`, quality: [2, 3].includes(event_param) ? event_param : 0 }
      case TREASURE_TYPE.ADD_FREE_COUNT:
        return { icon: event_param > MOST_COUNTED ? ANY_ROLLS : `treasure/i_2_${event_param}.png`, quality: 3 }
      case TREASURE_TYPE.RANDOM_ITEM_COUNT:
      case TREASURE_TYPE.RANDOM_ITEM_COUNT_HALF:
        return { icon: `treasure/i_${event_type}.png`, quality: 2 }
      default:
        return { icon: '', quality: 0 }
    }
  }
}
