import { JsonConfigManager } from '../../../core/JsonConfigManager'
import { Lan } from '../../../core/text/Language'
import {
  GetSalePrice,
  InviteAttrType,
  NO_EVENT,
  TRADE_RUNNING,
  type TradeTabWord,
  type TradeWord,
} from '../../../declarations/features/trade'
import { PublicClass } from '../../../declarations/PublicClass'
import type { ItemPair } from '../../../ui/widgets/items/GetNewItemView'
import { CrossTasks } from '../CrossTasks'
import type {
  CrossTradeActivityRankItem,
  RoundGoods,
  StorageGoods,
  TradeAccount,
  TradeRound,
  TradeTeam,
} from './records'

export const TradeTable = () => JsonConfigManager.GetInstance().GetJson('config_trade')!

const NO_TEAM: TradeTeam = { team_id: 0, start_round_count: 0, join_end_time: 0 }
const NO_ROUND: TradeRound = {
  round_count: 0,
  next_round_time: 0,
  event_list: [],
  trigger_event_index: NO_EVENT,
  goods_list: [],
}
const NO_ACCOUNT: TradeAccount = {
  trade_coin: 0,
  storage_space: 0,
  use_storage_space: 0,
  buy_storage_space_count: 0,
  storage_goods_list: [],
}

const BONUS_ICONS: Partial<Record<InviteAttrType, string>> = {
  [InviteAttrType.IAT_INIT_STORAGE_SPACE_ADD]: 'trade/trade_warhouse.png',
  [InviteAttrType.IAT_INIT_TRADE_COINT_ADD]: 'trade/trade_coin.png',
}

const ByItem = (a: { item_id: number }, b: { item_id: number }) => a.item_id - b.item_id

/** What the servers have told of the trading game. */
export class TradeData {
  readonly tasks = new CrossTasks()
  trade_medal = 0
  join_activity_count = 0
  activity_status: [status: number, open_time: number, close_time: number] = [0, 0, 0]
  /** 0 while not matching. */
  match_start_time = 0
  team: Readonly<TradeTeam> = NO_TEAM
  round: Readonly<TradeRound> = NO_ROUND
  account: Readonly<TradeAccount> = NO_ACCOUNT
  /** How often the account has changed. Each round tells it anew, too. */
  deals = 0
  /** A game has ended and its player hasn't seen that yet. */
  is_end = false
  private rank_list: CrossTradeActivityRankItem[] = []

  /** A reconnect keeps the last game's result, which the player may not have seen, and the round of an open deal. */
  ResetData(back_to_login = true): void {
    this.tasks.Reset()
    this.trade_medal = this.join_activity_count = 0
    this.activity_status = [0, 0, 0]
    this.SetTeam(NO_TEAM)
    if (!back_to_login) return
    this.round = NO_ROUND
    this.deals = 0
    this.is_end = false
    this.rank_list = []
  }

  SetTeam(team: TradeTeam): void {
    this.team = team.team_id === 0 ? NO_TEAM : team
    if (team.team_id !== 0) return
    this.match_start_time = 0
    this.account = NO_ACCOUNT
  }

  SetRound(round: TradeRound): void {
    this.round = { ...round, goods_list: [...round.goods_list].sort(ByItem) }
  }

  SetAccount(account: TradeAccount): void {
    const old = this.account
    this.account = { ...account, storage_goods_list: [...account.storage_goods_list].sort(ByItem) }
    if (JSON.stringify(this.account) !== JSON.stringify(old)) this.deals++
  }

  /** Of two equal fortunes the later made leads. */
  SetRankList(list: CrossTradeActivityRankItem[]): void {
    this.rank_list = [...list].sort(
      (a, b) => b.total_trade_coin - a.total_trade_coin || b.change_trade_coin_time - a.change_trade_coin_time,
    )
  }

  GetWords(word: TradeWord): string {
    return TradeTable()?.words[word] ?? ''
  }

  /** A word with its places filled. */
  Say(word: TradeWord, ...args: unknown[]): string {
    return Lan(this.GetWords(word), ...args)
  }

  GetTabBtnWord(word: TradeTabWord): string {
    return TradeTable()?.tab_btn_words[word] ?? ''
  }

  GetActivityStatusInfo(): TradeData['activity_status'] {
    return this.activity_status
  }

  IsRunning(): boolean {
    return this.activity_status[0] === TRADE_RUNNING
  }

  IsInGame(): boolean {
    return this.team.team_id > 0
  }

  IsMatching(): boolean {
    return this.match_start_time > 0 && !this.IsInGame()
  }

  GetGamesLeft(): number {
    return Math.max(0, TradeTable().max_join_count - this.join_activity_count)
  }

  /** Within the player's game, from 1. */
  GetRoundCount(): number {
    return this.round.round_count - this.team.start_round_count + 1
  }

  GetGossip(): string {
    return TradeTable().event_pool[this.round.trigger_event_index]?.[2] ?? ''
  }

  GetNews(): string[] {
    const { event_pool, news_pool } = TradeTable()
    return this.round.event_list.flatMap(index => news_pool[event_pool[index]?.[1] ?? NO_EVENT] ?? [])
  }

  GetTradeRoundGoods(item_id: number): RoundGoods | undefined {
    return this.round.goods_list.find(goods => goods.item_id === item_id)
  }

  GetUserStorageGoods(item_id: number): StorageGoods | undefined {
    return this.account.storage_goods_list.find(goods => goods.item_id === item_id)
  }

  GetFreeSpace(): number {
    return this.account.storage_space - this.account.use_storage_space
  }

  /** How many the coins pay for. */
  GetCoinCap({ price }: RoundGoods): number {
    return price > 0 ? Math.floor(this.account.trade_coin / price) : this.GetFreeSpace()
  }

  GetSalePrice(line: StorageGoods, count: number): number {
    const price = this.GetTradeRoundGoods(line.item_id)?.price
    return GetSalePrice(line, count, price, TradeTable().undersell_goods_price_percent)
  }

  /** Nothing when all are bought. */
  GetExtensionPrice(): number | undefined {
    return TradeTable().buy_storage_space[this.account.buy_storage_space_count]?.[1]
  }

  GetRankList(): readonly CrossTradeActivityRankItem[] {
    return this.rank_list
  }

  /** From 1; 0 for a role that isn't in the list. */
  GetMyRank(): number {
    const own_id = PublicClass.MainRoleInfo.GetInstance().GetMainRoleId()
    return this.rank_list.findIndex(({ user_id }) => user_id.Equal(own_id)) + 1
  }

  GetRankReward(index: number): readonly ItemPair[] {
    return TradeTable().rank_reward.find(([bound]) => bound > index)?.[1] ?? []
  }

  GetAttrIconByAttrType(attr_type: InviteAttrType): string {
    return BONUS_ICONS[attr_type] ?? ''
  }

  GetAttrQualityIconByAttrQuality(attr_quality: number): string {
    return `trade/img_q${attr_quality}.png`
  }
}
