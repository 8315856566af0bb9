import { EventSystem } from '../core/EventSystem'
import { BagEventName } from '../declarations/events'
import { Global } from '../declarations/Global'
import { MoneyID, MoneyType } from '../declarations/money'
import { PublicClass } from '../declarations/PublicClass'
import { clock } from '../engine'
import { CheckCost } from '../ui/widgets/CostLine'
import { goods } from './goods'

/** Changes of one kind, reason and direction within this time make one message. */
const NOTICE_DELAY = 300
const RANDOM_GOLD = 'RoleReward::OnGetRandomGold'

/** The wallet as the server last told it. */
export class MoneyData {
  private gold = 0
  private bind_gold = 0
  private coin = 0
  private bind_coin = 0
  private voucher = 0

  SetMoney(gold: number, bind_gold: number, coin: number, bind_coin: number, voucher: number): void {
    Object.assign(this, { gold, bind_gold, coin, bind_coin, voucher })
  }

  ResetData(): void {
    this.SetMoney(0, 0, 0, 0, 0)
  }

  GetGold(): number {
    return this.gold
  }

  GetBindGold(): number {
    return this.bind_gold
  }

  GetCoin(): number {
    return this.coin
  }

  GetBindCoin(): number {
    return this.bind_coin
  }

  GetVoucher(): number {
    return this.voucher
  }
}

interface Change {
  num: number
  type: MoneyType
  reason: string
  is_notice: boolean
}

/** What the player can pay with: the wallet itself, and what features count. */
export class MoneyCtrl {
  private static _Instance: MoneyCtrl | null = null

  private readonly m_money_data = new MoneyData()
  /** The first amounts after a login are no news. Until then the wallet is empty. */
  m_money_inited = false
  private moment: Change | null = null
  /** By kind: the amount, and the item that stands for it. */
  private readonly m_money_func: Partial<Record<MoneyType, [amount: () => number, item_id?: MoneyID]>> = {
    [MoneyType.Gold]: [() => this.GetGold(), MoneyID.Gold],
    [MoneyType.BindGold]: [() => this.GetBindGold()],
    [MoneyType.Coin]: [() => this.GetCoin(), MoneyID.Coin],
    [MoneyType.BindCoin]: [() => this.GetBindCoin()],
    [MoneyType.ArmyContribute]: [goods.ArmyContribute, MoneyID.ArmyContribute],
    [MoneyType.ArmyLilian]: [goods.ArmyLilian, MoneyID.ArmyLilian],
    [MoneyType.HuntingCoin]: [goods.HuntingCoin, MoneyID.HuntingCoin],
    [MoneyType.TradeMedal]: [goods.TradeMedal, MoneyID.TradeMedal],
    [MoneyType.FightPetFood]: [goods.FightPetFood, MoneyID.FightPetFood],
    [MoneyType.FightPetCoid]: [goods.FightPetCoid, MoneyID.FightPetCoid],
    [MoneyType.RaceMedal]: [goods.RaceMedal, MoneyID.RaceMedal],
    [MoneyType.RaceTicket]: [goods.RaceTicket, MoneyID.RaceTicket],
    [MoneyType.QuestionCoin]: [goods.QuestionCoin, MoneyID.QuestionCoin],
  }

  static GetInstance(): MoneyCtrl {
    MoneyCtrl._Instance ??= new MoneyCtrl()
    return MoneyCtrl._Instance
  }

  ResetData(): void {
    this.m_money_data.ResetData()
    this.m_money_inited = false
    this.moment = null
  }

  GetMoneyByType(type: MoneyType): number | undefined {
    return this.m_money_func[type]?.[0]()
  }

  GetGold(): number {
    return this.m_money_data.GetGold()
  }

  GetBindGold(): number {
    return this.m_money_data.GetBindGold()
  }

  GetCoin(): number {
    return this.m_money_data.GetCoin()
  }

  GetBindCoin(): number {
    return this.m_money_data.GetBindCoin()
  }

  GetVoucher(): number {
    return this.m_money_data.GetVoucher()
  }

  /** Tells the player when there is too little, unless the caller does. */
  CheckGold(need_gold: number, dont_show_error = false): boolean {
    if (this.GetGold() >= need_gold) return true
    return !dont_show_error && CheckCost(MoneyID.Gold, need_gold)
  }

  GetItemIDByMoneyBuyType(type: MoneyType): number | undefined {
    return this.m_money_func[type]?.[1]
  }

  GetMoneyImageResBuyType(type: MoneyType): string {
    const item_id = this.GetItemIDByMoneyBuyType(type)
    return item_id ? `res/icon/item/${item_id}.png` : ''
  }

  GetMoneyBuyTypeByItemID(item_id: number): MoneyType | undefined {
    const types = Object.keys(this.m_money_func).map(Number) as MoneyType[]
    return types.find(type => item_id && this.GetItemIDByMoneyBuyType(type) === item_id)
  }

  SetMoney(
    gold: number,
    bind_gold: number,
    coin: number,
    bind_coin: number,
    voucher: number,
    reason: string,
    is_notice: boolean,
  ): void {
    const changes: [MoneyType, number][] = [
      [MoneyType.Gold, gold - this.GetGold()],
      [MoneyType.BindGold, bind_gold - this.GetBindGold()],
      [MoneyType.Coin, coin - this.GetCoin()],
      [MoneyType.BindCoin, bind_coin - this.GetBindCoin()],
      [MoneyType.Vouocher, voucher - this.GetVoucher()],
    ]
    if (this.m_money_inited) this.NoticeMoneyChange(changes, reason, is_notice)
    // After the login's end others have already looked into the empty wallet.
    const is_news = this.m_money_inited || Global.IsRoleLoginComplete
    if (is_news && changes.some(([type, num]) => num !== 0 && type !== MoneyType.Vouocher))
      EventSystem.GetInstance().FireNextFrame(BagEventName.MONEY_CHANGE, gold, bind_gold, coin, bind_coin)
    this.m_money_inited = true
    this.m_money_data.SetMoney(gold, bind_gold, coin, bind_coin, voucher)
    PublicClass.MainNavigate.GetInstance().UpdateMoney()
  }

  private NoticeMoneyChange(changes: [MoneyType, number][], reason: string, is_notice: boolean): void {
    for (const [type, num] of changes) {
      if (num !== 0) this.MoneyChangeInMoment({ num, type, reason, is_notice })
      if (type === MoneyType.Gold && num > 0 && reason === RANDOM_GOLD)
        PublicClass.GetNewItemCtrl.GetInstance().OpenView([[MoneyID.Gold, num]])
    }
  }

  private MoneyChangeInMoment(change: Change): void {
    const { moment } = this
    const joins =
      moment?.type === change.type && moment.reason === change.reason && Math.sign(moment.num) === Math.sign(change.num)
    if (joins) {
      moment.num += change.num
      return
    }
    this.MoneyChangeCancelQuest()
    this.moment = change
    clock.once(NOTICE_DELAY, this, this.MoneyChangeCancelQuest)
  }

  /** Shows what has gathered. */
  private MoneyChangeCancelQuest(): void {
    const { moment } = this
    this.moment = null
    clock.clear(this, this.MoneyChangeCancelQuest)
    if (!moment) return
    const { type, num, reason, is_notice } = moment
    PublicClass.SysInfoCtrl.GetInstance().AppendValueChangeMsg(type, num, reason, is_notice)
  }
}
