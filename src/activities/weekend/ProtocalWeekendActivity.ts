import { CLAIM_TYPES, type ClaimType, STATUS_COUNTS, ViewType } from '../../declarations/features/weekend'
import { PublicClass } from '../../declarations/PublicClass'
import type { Protocal } from '../../net/Protocal'
import { ProtocalBase } from '../../net/ProtocalBase'
import { StructSize } from '../../net/StructSize'

const GOODS = StructSize.MAX_WEEKEND_ACTIVITY_SHOP_ITEM_NUM

const weekend = () => PublicClass.WeekendActivityCtrl.GetInstance()
const StatusOf = (type: ClaimType) => (index: number) => weekend().GetData().info.rewards[type]?.statuses[index]
const ReadStatuses = (protocal: Protocal, type: ClaimType) => protocal.ReadFMT('c'.repeat(STATUS_COUNTS[type]))
const ReadCounts = (protocal: Protocal) => ({
  daily: protocal.ReadFMT('C'.repeat(GOODS)),
  total: protocal.ReadFMT('H'.repeat(GOODS)),
})

export class ProtocalWeekendActivity extends ProtocalBase {
  private static _Instance: ProtocalWeekendActivity | null = null

  static GetInstance(): ProtocalWeekendActivity {
    ProtocalWeekendActivity._Instance ??= new ProtocalWeekendActivity()
    return ProtocalWeekendActivity._Instance
  }

  private constructor() {
    super()
    this.RegisterProtocal(5495, this.SCWeekendActivityAllInfo)
    this.RegisterProtocal(5496, protocal => this.ReadRewardChange(protocal, ViewType.Sign))
    this.RegisterProtocal(5497, protocal => this.ReadRewardChange(protocal, ViewType.Recharge))
    this.RegisterProtocal(5498, protocal => this.ReadRewardChange(protocal, ViewType.Consume))
    this.RegisterProtocal(5499, this.SCWeekendActivityShopExchangeCount)
    this.RegisterProtocal(5500, this.SCWeekendActivityShopExchangeCountChange)
    this.AnswerTo(5490, {
      [ViewType.Sign]: StatusOf(ViewType.Sign),
      [ViewType.Recharge]: StatusOf(ViewType.Recharge),
      [ViewType.Consume]: StatusOf(ViewType.Consume),
      [ViewType.Exchange]: 5500,
    })
  }

  /** The row is counted as the table has it, not as it is shown. */
  CSWeekendActivityClientReq(req_type: ViewType, req_index: number): void {
    this.Send(5490, 'ii', req_type, req_index)
  }

  private SCWeekendActivityAllInfo(protocal: Protocal): void {
    const [buff_index, activity_index, ...amounts] = protocal.ReadFMT('iiiII')
    const rewards = CLAIM_TYPES.map(type => ({ amount: amounts[type], statuses: ReadStatuses(protocal, type) }))
    weekend().SetWeekendActivityInfo({ activity_index, buff_index, rewards, counts: ReadCounts(protocal) })
  }

  private ReadRewardChange(protocal: Protocal, type: ClaimType): void {
    const [amount] = protocal.ReadFMT('I')
    weekend().SetWeekendActivityReward(type, { amount, statuses: ReadStatuses(protocal, type) })
  }

  private SCWeekendActivityShopExchangeCount(protocal: Protocal): void {
    weekend().SetWeekendActivityShopExchangeCount(ReadCounts(protocal))
  }

  private SCWeekendActivityShopExchangeCountChange(protocal: Protocal): void {
    weekend().ChangeWeekendActivityShopExchangeCount(...protocal.ReadFMT('CCH'))
  }
}
