import type { ChargeGiftStatus, ChargeGiftType } from '../../declarations/features/welfare'
import type { Protocal } from '../../net/Protocal'

export interface ChargeGift {
  gift_type: ChargeGiftType
  /** Below 0 in a change: the gift is gone. */
  gift_level: number
  gift_status: ChargeGiftStatus
  buy_count: number
  /** 0: never. */
  end_time: number
}

export function ReadChargeGift(protocal: Protocal): ChargeGift {
  const [gift_type, gift_level, gift_status, buy_count, end_time] = protocal.ReadFMT('hhhHI')
  return { gift_type, gift_level, gift_status, buy_count, end_time }
}

/** Of one kind of rewarded video. */
export class AdInfo {
  day_count = 0
  next_ad_time = 0

  ReadFromProtocal(protocal: Protocal): this {
    ;[this.day_count, this.next_ad_time] = protocal.ReadFMT('iI')
    return this
  }
}
