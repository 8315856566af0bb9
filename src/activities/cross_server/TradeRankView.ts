/*
 * Lists the traders in the order in which GetRankList gives them, without sorting here. UpdateView
 * refills the list and can be called again when the ranking changes; UpdateRankItem then fills a
 * row with the player, the coins and the bonus icons.
 */
import type { TradeRankViewRankListCell, TradeRankViewScene } from '../../../generated/scenes'
import { Lan } from '../../core/text/Language'
import { ConfigUIDepth } from '../../declarations/depths'
import { Handler, type Picture } from '../../engine'
import { H5BaseView } from '../../ui/base/H5BaseView'
import { WriteWithin } from '../../ui/layout/FitText'
import { type Player, ShowPlayer } from './rank_entry'

enum Word {
  Place = 100,
  Trader = 101,
  Coins = 102,
  Level = 103,
}

interface Trader extends Player {
  total_trade_coin: number
  /** Bonuses for invited friends; a type below 0 is none. */
  invite_attr_list: readonly { attr_type: number; attr_quality: number }[]
}

interface TradeRanks {
  GetWords(word: number): string
  GetRankList(): readonly Trader[]
  GetAttrIconByAttrType(attr_type: number): string
  GetAttrQualityIconByAttrQuality(attr_quality: number): string
}

export interface TradeRankView extends TradeRankViewScene {}
/** The traders of a game by the coins that they have made. */
export class TradeRankView extends H5BaseView {
  constructor(
    _ctrl: unknown,
    private readonly data: TradeRanks,
  ) {
    super('TradeRankView')
    this.depth = ConfigUIDepth.UI_UP_3
  }

  override InitUI(): void {
    WriteWithin(this.lb_rank, this.data.GetWords(Word.Place))
    WriteWithin(this.lb_info, this.data.GetWords(Word.Trader))
    this.rank_list.render = new Handler(this, this.UpdateRankItem)
    this.UpdateView()
  }

  UpdateView(): void {
    // A copy, so the list control doesn't hold the data's own readonly array.
    this.rank_list.items = [...this.data.GetRankList()]
    this.lab_empty.visible = !this.rank_list.items.length
  }

  private UpdateRankItem(row: TradeRankViewRankListCell<Trader>): void {
    const { data } = this
    const { level, total_trade_coin, invite_attr_list } = row.item
    ShowPlayer(row, Lan(data.GetWords(Word.Level), level))
    WriteWithin(row.lb_tip, data.GetWords(Word.Coins))
    WriteWithin(row.lb_money, total_trade_coin)
    // Goes through the slots and not the bonuses, so that slots left over are hidden. With four
    // slots and two bonuses, slots 2 and 3 disappear; a bonus beyond the last slot isn't shown.
    for (const [place, slot] of (row.box_attrs.children as Picture[]).entries()) {
      const bonus = invite_attr_list[place]
      slot.visible = !!bonus && bonus.attr_type >= 0
      if (!bonus || !slot.visible) continue
      const icon = slot.child('attr_icon') as Picture
      // The slot itself carries the picture for the quality, and its child attr_icon the one for
      // the type.
      slot.skin = data.GetAttrQualityIconByAttrQuality(bonus.attr_quality)
      icon.skin = data.GetAttrIconByAttrType(bonus.attr_type)
    }
  }
}
