import { TimeUtil } from '../../core/TimeUtil'
import { PublicClass } from '../../declarations/PublicClass'
import type { Protocal } from '../../net/Protocal'
import { ProtocalBase } from '../../net/ProtocalBase'
import { StructSize } from '../../net/StructSize'

const { MAX_KAIFU_BOX_TASK_NUM, MAX_KAIFU_GIFT_NUM, MAX_KAIFU_SHOP_ITEM_NUM } = StructSize

const activity = () => PublicClass.KaifuActivityCtrl.GetInstance()
const data = () => activity().GetData()

/** The server's day and opening time, which the whole client reckons with, and the activity of its first days. */
export class ProtocalKaifuActivity extends ProtocalBase {
  private static _Instance: ProtocalKaifuActivity | null = null

  static GetInstance(): ProtocalKaifuActivity {
    ProtocalKaifuActivity._Instance ??= new ProtocalKaifuActivity()
    return ProtocalKaifuActivity._Instance
  }

  private constructor() {
    super()
    this.RegisterProtocal(4012, this.SCKaifuInfo)
    this.RegisterProtocal(4553, this.SCActivityKaifuInfo)
    this.RegisterProtocal(6390, this.SCKaifuSignInfo)
    this.RegisterProtocal(6391, this.SCKaifuBoxTaskList)
    this.RegisterProtocal(6392, this.SCKaifuBoxTaskInfoChange)
    this.RegisterProtocal(6393, this.SCKaifuGiftInfo)
    this.RegisterProtocal(6394, this.SCKaifuShopInfo)
    this.RegisterProtocal(6395, this.SCKaifuShopItemInfoChange)
    this.AnswerTo(6370, () => data().GetSevenDayGetRewardDay())
    this.AnswerTo(6371, index => data().GetBoxTaskStatusByIndex(index))
    this.AnswerTo(6372, () => data().GetDailyRefreshCount())
    this.AnswerTo(6373, 6395)
  }

  CSKaifuSignGetReward(): void {
    this.Send(6370)
  }

  CSKaifuBoxGetReward(index: number): void {
    this.Send(6371, 'i', index)
  }

  CSKaifuShopRefresh(): void {
    this.Send(6372)
  }

  CSKaifuShopBuy(goods_index: number): void {
    this.Send(6373, 'i', goods_index)
  }

  private SCKaifuInfo(protocal: Protocal): void {
    TimeUtil.SetKaifuDay(protocal.ReadFMT('ii')[0])
    PublicClass.MainNavigate.GetInstance().OnKaifuDayChange()
  }

  private SCActivityKaifuInfo(protocal: Protocal): void {
    TimeUtil.SetKaifuTime(protocal.ReadFMT('I')[0])
    PublicClass.MainNavigate.GetInstance().UpdateMainIconStatus()
  }

  private SCKaifuSignInfo(protocal: Protocal): void {
    activity().SCKaifuSignInfo(...protocal.ReadFMT('hh'))
  }

  private SCKaifuBoxTaskList(protocal: Protocal): void {
    const format = 'i'.repeat(MAX_KAIFU_BOX_TASK_NUM)
    activity().SCKaifuBoxTaskList(protocal.ReadFMT(format), protocal.ReadFMT(format))
  }

  private SCKaifuBoxTaskInfoChange(protocal: Protocal): void {
    activity().SCKaifuBoxTaskInfoChange(...protocal.ReadFMT('hhi'))
  }

  private SCKaifuGiftInfo(protocal: Protocal): void {
    activity().SCKaifuGiftInfo(protocal.ReadFMT('c'.repeat(MAX_KAIFU_GIFT_NUM)))
  }

  private SCKaifuShopInfo(protocal: Protocal): void {
    const [daily_refresh_count, goods_num] = protocal.ReadFMT('hh')
    const goods = protocal.ReadFMT('h'.repeat(MAX_KAIFU_SHOP_ITEM_NUM))
    activity().SCKaifuShopInfo(daily_refresh_count, goods_num, goods, protocal.ReadFMT('c'.repeat(MAX_KAIFU_GIFT_NUM)))
  }

  private SCKaifuShopItemInfoChange(protocal: Protocal): void {
    activity().SCKaifuShopItemInfoChange(...protocal.ReadFMT('hh'))
  }
}
