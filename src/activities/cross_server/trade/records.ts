import type { InviteAttrType, Stock } from '../../../declarations/features/trade'
import type { Protocal } from '../../../net/Protocal'
import { RoleId } from '../../../net/RoleId'
import { StructSize } from '../../../net/StructSize'

/** Requests name goods by their place in the message that brought them, whatever order they are shown in. */
interface Listed {
  real_index: number
  item_id: number
}

export interface RoundGoods extends Listed {
  price: number
}

export interface StorageGoods extends Listed, Stock {}

export interface TradeRound {
  /** Runs on from game to game. */
  round_count: number
  next_round_time: number
  /** Places in `event_pool`, as is the gossip's; below 0: none. */
  event_list: number[]
  trigger_event_index: number
  goods_list: RoundGoods[]
}

export interface TradeTeam {
  /** 0 or less: in no game. */
  team_id: number
  start_round_count: number
  join_end_time: number
}

export interface TradeAccount {
  trade_coin: number
  storage_space: number
  use_storage_space: number
  buy_storage_space_count: number
  storage_goods_list: StorageGoods[]
}

/** A bonus for invited friends. */
export class CrossTradeActivityInviteAttr {
  attr_type: InviteAttrType = 0
  attr_quality = 0
  attr_value = 0

  ReadFromProtocal(protocal: Protocal): this {
    ;[this.attr_type, this.attr_quality, this.attr_value] = protocal.ReadFMT('hhi')
    return this
  }
}

export class CrossTradeActivityRankItem {
  readonly user_id = new RoleId()
  user_name = ''
  professional = 0
  avatar = 0
  level = 0
  total_trade_coin = 0
  change_trade_coin_time = 0
  invite_attr_list: CrossTradeActivityInviteAttr[] = []

  ReadFromProtocal(protocal: Protocal): this {
    this.user_id.ReadFromProtocal(protocal)
    ;[this.user_name, this.professional, this.avatar, this.level] = protocal.ReadFMT('s64HHi')
    ;[this.total_trade_coin, this.change_trade_coin_time] = protocal.ReadFMT('iI')
    this.invite_attr_list = Array.from({ length: StructSize.MAX_TRADE_ACTIVITY_ACTIVE_INVITE_ATTR_NUM }, () =>
      new CrossTradeActivityInviteAttr().ReadFromProtocal(protocal),
    )
    return this
  }
}
