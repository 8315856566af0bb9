import { EventSystem } from '../core/EventSystem'
import { Lan } from '../core/text/Language'
import { BagEventName, BaseEventType } from '../declarations/events'
import { Global } from '../declarations/Global'
import { MoneyID, MoneyType } from '../declarations/money'
import { PublicClass } from '../declarations/PublicClass'
import { EffectAction } from '../declarations/presentation'
import type { Protocal } from '../net/Protocal'
import { ProtocalBase } from '../net/ProtocalBase'
import { CountBag, TellChanges } from '../ui/base/Refill'
import { Toast } from '../ui/Toast'
import { BagCtrl } from './BagCtrl'
import { ItemCommonInfo } from './ItemCommonInfo'
import { ItemStorageCtrl } from './ItemStorageCtrl'
import { MoneyCtrl } from './MoneyCtrl'

const WORD_NO_COIN = 0
const WORD_NO_GOLD = 1
const MOST_IN_ENTRY = 32_767

/** The server doesn't say how much a refused request lacks: the number's place closes. */
function TellLack(word: number, item_id: MoneyID): void {
  EventSystem.GetInstance().Fire(BaseEventType.REQUEST_REFUSED)
  Toast(Lan(word, ItemCommonInfo.GetItemNameById(item_id), '').replace('  ', ' '))
}

/** Items and money between the game and its server. */
export class ProtocalItem extends ProtocalBase {
  private static _Instance: ProtocalItem | null = null

  static GetInstance(): ProtocalItem {
    ProtocalItem._Instance ??= new ProtocalItem()
    return ProtocalItem._Instance
  }

  private constructor() {
    super()
    this.RegisterProtocal(2000, this.ChangeMoney)
    this.RegisterProtocal(2004, this.SBackCoinLess)
    this.RegisterProtocal(2003, this.SBackGoldLess)
    this.RegisterProtocal(2010, this.SCRealGoldInfo)
    this.RegisterProtocal(1539, this.SCRewardNotice)
    this.RegisterProtocal(1500, this.BagListResp)
    this.RegisterProtocal(1501, this.BagNodeChangeResp)
    this.RegisterProtocal(1512, this.SCAddItemFlyWord)
  }

  /** Puts the bag's slots in order. */
  ReOrangizeBagReq(is_clear_overtime_item = 0, check_interval = 1): void {
    this.Send(1554, 'hh', is_clear_overtime_item, check_interval)
  }

  /** Pays a recharge package with vouchers. */
  CSVoucherChargeReq(charge_key: number, charge_plan: number, charge_gold: number, rmb_num: number): void {
    this.Send(2052, 'iihh', charge_key, charge_plan, charge_gold, rmb_num)
  }

  CSGameTestToolReq(game_tool_type: number, param1 = 0, param2 = 0, param3 = 0): void {
    this.Send(1795, 'iiii', game_tool_type, param1, param2, param3)
  }

  ClearKnapsack(bag_type: number): void {
    this.Send(1870, 'i', bag_type)
  }

  ReqSetMoney(money_type: number, money_num: number): void {
    this.Send(1882, 'ii', money_type, money_num)
  }

  ReqGetItem(item_id: number, item_num: number): void {
    this.Send(1885, 'ii', item_id, item_num)
  }

  ReqGetEquip(item_id: number): void {
    this.Send(1886, 'i', item_id)
  }

  private BagListResp(protocal: Protocal): void {
    const storages = ItemStorageCtrl.GetInstance()
    const before = CountBag()
    storages.ClearData()
    const [capacity, , count] = protocal.ReadFMT('hhi')
    BagCtrl.GetInstance().SetMaxCapacity(capacity)
    for (let left = count; left > 0 && protocal.BytesLeft() > 0; left--) {
      const item = new ItemCommonInfo()
      const [index, id, num, is_bind, dead_line] = protocal.ReadFMT('hHhhl')
      item.index = index
      item.SetItemAttribute(id, num, is_bind, dead_line)
      item.item_attri.ReadCounted(protocal)
      if (id) storages.SetItemData(item)
    }
    // After the login's end others have already looked into an empty bag.
    if (Global.IsRoleLoginComplete) TellChanges(before)
    EventSystem.GetInstance().FireNextFrame(BagEventName.BAG_TOTAL_UPDATE)
  }

  private BagNodeChangeResp(protocal: Protocal): void {
    const [change_type, index, id] = protocal.ReadFMT('hhI')
    let item: ItemCommonInfo | undefined
    if (id) {
      item = new ItemCommonInfo()
      item.index = index
      item.SetItemAttribute(id, ...protocal.ReadFMT('hhI'))
      item.item_attri.ReadCounted(protocal)
    }
    ItemStorageCtrl.GetInstance().ChangeData(change_type, index, item)
  }

  private SCAddItemFlyWord(protocal: Protocal): void {
    const [item_id, num] = protocal.ReadFMT('ii')
    PublicClass.SysInfoCtrl.GetInstance().AppendItemChangeMsg(ItemCommonInfo.CreateItemInfo(item_id), num, false)
  }

  /** What doesn't fit into an entry goes on in the next. */
  private SCRewardNotice(protocal: Protocal): void {
    const rewards: [item_id: number, num: number][] = []
    let full_id = -1
    for (let [left] = protocal.ReadFMT('i'); left > 0 && protocal.BytesLeft() > 0; left--) {
      const [item_id, num] = protocal.ReadFMT('Hh')
      if (item_id === full_id) rewards.at(-1)![1] += num
      else rewards.push([item_id, num])
      full_id = num === MOST_IN_ENTRY ? item_id : -1
    }
    if (rewards.length) PublicClass.GetNewItemCtrl.GetInstance().OpenView(rewards)
  }

  private ChangeMoney(protocal: Protocal): void {
    const [gold, coin, voucher, notice, reason] = protocal.ReadFMT('lllis32')
    MoneyCtrl.GetInstance().SetMoney(gold, 0, coin, 0, voucher, reason, notice !== 0)
  }

  private SBackGoldLess(): void {
    TellLack(WORD_NO_GOLD, MoneyID.Gold)
  }

  private SBackCoinLess(): void {
    TellLack(WORD_NO_COIN, MoneyID.Coin)
  }

  private SCRealGoldInfo(protocal: Protocal): void {
    const [, gold] = protocal.ReadFMT('ll')
    const item_id = MoneyCtrl.GetInstance().GetItemIDByMoneyBuyType(MoneyType.Gold)!
    PublicClass.GetNewItemCtrl.GetInstance().OpenView([[item_id, gold]], EffectAction.EA_CONGRATULATIONS)
  }
}
