/*
 * Fills a list window from the shared TradeData. InitUI writes the two heads, gives the list its
 * row renderer and calls UpdateView, which loads the ranks. The list then calls UpdateRankItem for
 * its rows, so changed ranks show only after UpdateView has run again.
 */
import type { TradeRankViewRankListCell, TradeRankViewScene } from '../../../../generated/scenes'
import { ConfigUIDepth } from '../../../declarations/depths'
import { TradeWord } from '../../../declarations/features/trade'
import { Handler } from '../../../engine'
import { H5BaseView } from '../../../ui/base/H5BaseView'
import { WriteWithin } from '../../../ui/layout/FitText'
import { ShowPlayer } from '../rank_entry'
import type { CrossTradeActivityRankItem } from './records'
import type { TradeCtrl } from './TradeCtrl'
import type { TradeData } from './TradeData'

export interface TradeRankView extends TradeRankViewScene {}
/** The traders of a game by the coins that they have made. */
export class TradeRankView extends H5BaseView {
  constructor(
    _ctrl: TradeCtrl,
    private readonly data: TradeData,
  ) {
    super('TradeRankView')
    this.depth = ConfigUIDepth.UI_UP_3
  }

  override InitUI(): void {
    WriteWithin(this.lb_rank, this.data.GetWords(TradeWord.PlaceHead))
    WriteWithin(this.lb_info, this.data.GetWords(TradeWord.TraderHead))
    this.rank_list.render = new Handler(this, this.UpdateRankItem)
    this.UpdateView()
  }

  UpdateView(): void {
    // The list gets a copy, so a later change to the array in the data doesn't alter its items.
    this.rank_list.items = [...this.data.GetRankList()]
    this.lab_empty.visible = !this.rank_list.items.length
  }

  private UpdateRankItem(row: TradeRankViewRankListCell<CrossTradeActivityRankItem>): void {
    const { data } = this
    const { level, total_trade_coin, invite_attr_list } = row.item
    ShowPlayer(row, data.Say(TradeWord.Level, level))
    WriteWithin(row.lb_tip, data.GetWords(TradeWord.TradeCoins))
    WriteWithin(row.lb_money, total_trade_coin)
    // The slots of the row lead, not the bonuses: with two bonuses, the slot at place 2 finds
    // undefined and is hidden.
    for (const [place, slot] of row.box_attrs.children.entries()) {
      const bonus = invite_attr_list[place]
      // Type 0 is shown as well; only a negative type hides the slot.
      slot.visible = !!bonus && bonus.attr_type >= 0
      if (!bonus || !slot.visible) continue
      slot.skin = data.GetAttrQualityIconByAttrQuality(bonus.attr_quality)
      slot.child('attr_icon').skin = data.GetAttrIconByAttrType(bonus.attr_type)
    }
  }
}
