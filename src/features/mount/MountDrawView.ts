/*
 * Sells the cards on offer and lets the player draw new ones for coins or shells. InitUI builds
 * the cards and cost lines, and UpdateView then fills them from MountData. A clock loop repeats
 * only the part that depends on time and money. Taps go out through MountCtrl, and the view
 * changes its data nowhere itself; a draw passes the checks for limit, money and rare cards before
 * it is sent.
 */
import type { MountDrawViewScene } from '../../../generated/scenes'
import { TimeUtil } from '../../core/TimeUtil'
import { SetLabelString } from '../../core/text/LabelStyle'
import { SetRichLabelStringEx } from '../../core/text/TextMarkup'
import { Caption } from '../../declarations/captions'
import { MountDrawType, MountReqType, MountWord } from '../../declarations/features/mounts'
import { MoneyID } from '../../declarations/money'
import { PublicClass } from '../../declarations/PublicClass'
import { CommonShopViewIndex } from '../../declarations/shop'
import { clock, ignoreTaps, type UiNode } from '../../engine'
import { ItemCommonInfo } from '../../role/ItemCommonInfo'
import { H5BaseView } from '../../ui/base/H5BaseView'
import { GridTipObject } from '../../ui/GridTipObject'
import { SetButtonTextIcon } from '../../ui/resources/Icon'
import { ShowDot } from '../../ui/ShowDot'
import { GetOwnedNum } from '../../ui/widgets/CostLine'
import { ShowReady } from '../../ui/widgets/ShowReady'
import { MountCard } from './MountCard'
import type { MountCtrl } from './MountCtrl'
import type { MountData } from './MountData'
import { GetOffer, IsRareOnOffer } from './offers'
import { AddStock, CanPay, Confirm, Say } from './screen_parts'

const { MDT_COIN, MDT_GOLD } = MountDrawType
const DOT = [210, 18] as const
const CLOCK_FORMAT = 4
const TICK_MS = 1000
/** New cards stay at least this long, or a double tap would pay to throw them away unseen. */
const GLANCE_MS = 400

export interface MountDrawView extends MountDrawViewScene {}
/** Three cards to buy from, and two ways to draw new ones. */
export class MountDrawView extends H5BaseView {
  /**
   * In the order of the draw_list children, which is also the index used to look up an offer.
   */
  private cards: MountCard[] = []
  private coin_cost!: GridTipObject
  private gold_cost!: GridTipObject

  constructor(
    private readonly ctrl: MountCtrl,
    private readonly data: MountData,
  ) {
    super('MountDrawView')
  }

  /** For the guide: the middle card. */
  get next_btn(): UiNode | undefined {
    return this.draw_list.children[1]
  }

  override InitUI(): void {
    const { data } = this
    SetLabelString(this.lb_tips, data.GetWords('lb_draw_tips'))
    SetLabelString(this.lb_rate, data.GetWords('lb_btn_rate'))
    SetLabelString(this.lb_first_buy_tips, data.GetWords(MountWord.FirstIsFree))
    SetLabelString(this.lb_progress_tips, data.GetWords(MountWord.ScoreTip))
    SetButtonTextIcon(this.btn_gold_draw, Caption.RefreshForShells)
    // Exactly one of these two shows: the first-draw hint, or the bottom part.
    this.first_buy_wid.visible = data.IsFirstDraw()
    this.bottom_wid.visible = !data.IsFirstDraw()
    this.cards = this.draw_list.children.map(card => new MountCard(card, data))
    AddStock(this.stock_wid, data.GetDrawBuyItemID(), () => this.OnClickAdd())
    this.coin_cost = new GridTipObject(this.coin_wid, MoneyID.Coin)
    this.gold_cost = new GridTipObject(this.gold_wid, MoneyID.Gold)
    // The prize config holds the item id first and the score needed second; UpdateView reads the
    // second.
    const [prize_id] = data.GetMountDrawItemInfoConfig()
    const prize = ItemCommonInfo.CreateItemInfo(prize_id, 0)
    PublicClass.GridPoolManager.GetInstance().ShowItem(this, this.prize_wid, prize)?.SetDefaultClickEvent()
    // Must come last, because it uses the cards and both cost lines made above.
    this.UpdateView()
  }

  override InitEvent(): void {
    for (const [index, card] of this.draw_list.children.entries()) this.Tap(card, () => this.OnClickDrawWid(index))
    this.Tap(this.btn_rate, () => this.ctrl.OpenRateView())
    this.Tap(this.btn_coin_draw, () => this.OnDraw(MDT_COIN))
    this.Tap(this.btn_gold_draw, () => this.OnDraw(MDT_GOLD))
    // Keeps the countdown, the free state and the affordable marks current without a server
    // message.
    clock.loop(TICK_MS, this, this.UpdatePrices)
  }

  UpdateView(): void {
    const { data } = this
    for (const [index, card] of this.cards.entries()) card.Show(GetOffer(data, index))
    const [, full_score] = data.GetMountDrawItemInfoConfig()
    // The bar stops at full while the label keeps the true figure: a score of 120 for 100 gives 1
    // and the text 120/100.
    this.progress.value = Math.min(1, data.GetDrawScore() / full_score)
    SetLabelString(this.lb_progress, `${data.GetDrawScore()}/${full_score}`)
    this.UpdateDrawsLeft()
    this.UpdatePrices()
    // Belongs here and not in UpdatePrices, which runs every second and would block the buttons
    // for 400 ms of each one.
    for (const button of [this.btn_coin_draw, this.btn_gold_draw]) ignoreTaps(button, GLANCE_MS)
  }

  UpdateDrawsLeft(): void {
    const { data } = this
    SetRichLabelStringEx(this.rlb_coin_times, data.GetWords('rlb_draw_times', data.GetDrawsLeft(MDT_COIN)))
    SetRichLabelStringEx(this.rlb_gold_times, data.GetWords('rlb_draw_times', data.GetDrawsLeft(MDT_GOLD)))
  }

  /** What follows the clock and the purse. */
  private UpdatePrices(): void {
    const { data } = this
    // A place without an offer shows price 0.
    for (const [index, card] of this.cards.entries()) card.ShowPrice(GetOffer(data, index)?.price ?? 0)
    this.coin_cost.ChangeGridTipInfo(MoneyID.Coin, GetOwnedNum(MoneyID.Coin), this.GetPrice(MDT_COIN))
    this.gold_cost.ChangeGridTipInfo(MoneyID.Gold, GetOwnedNum(MoneyID.Gold), this.GetPrice(MDT_GOLD))
    const is_free = data.IsCoinDrawFree()
    // The cost is hidden while the coin draw is free, and the button's caption changes to match.
    this.coin_cost.visible = !is_free
    SetButtonTextIcon(this.btn_coin_draw, is_free ? Caption.RefreshFree : Caption.RefreshForCoins)
    // CanPayDraw knows nothing of the free draw, so that is tested first; a free draw is ready
    // even with no coins.
    ShowReady(this.btn_coin_draw, is_free || this.CanPayDraw(MDT_COIN))
    ShowReady(this.btn_gold_draw, this.CanPayDraw(MDT_GOLD))
    ShowDot(this.btn_coin_draw, this.ctrl.GetMountDrawRemind(), DOT)
    const left = data.GetCoinNextRefreshTime() - TimeUtil.ServerTime()
    // Without time left this is false and no countdown is made, so the label below is emptied.
    const wait = left > 0 && TimeUtil.GetCountdown(left, TimeUtil.GetTimeDefaultFormat(CLOCK_FORMAT))
    SetLabelString(this.lb_refresh, wait ? data.GetWords('lb_refresh_time', wait) : '')
  }

  /**
   * The config lists the coin price first and the shell price second.
   */
  private GetPrice(type: MountDrawType): number {
    const [coins, gems] = this.data.GetMountDrawConfig(type)
    return type === MDT_COIN ? coins : gems
  }

  private CanPayDraw(type: MountDrawType): boolean {
    const owned = GetOwnedNum(type === MDT_COIN ? MoneyID.Coin : MoneyID.Gold)
    return this.data.GetDrawsLeft(type) > 0 && owned >= this.GetPrice(type)
  }

  /**
   * The order of the checks matters. A free coin draw skips both the limit and the purse, so it
   * goes out even with no draws left and no coins. A paid draw must first have draws left, then
   * enough money. Only a draw that could go ahead reaches the question about a rare card, so the
   * player never confirms something that is then refused.
   */
  private OnDraw(type: MountDrawType): void {
    const { data } = this
    const is_coin = type === MDT_COIN
    const is_paid = !is_coin || !data.IsCoinDrawFree()
    const [money, short_word] = is_coin
      ? ([MoneyID.Coin, 'coin_not_enought'] as const)
      : ([MoneyID.Gold, 'gold_not_enought'] as const)
    // Kept as a function because it runs either at once or later, when the player confirms. The
    // request is made only then.
    const draw = () => this.SendOnce(() => this.ctrl.CSMountReq(MountReqType.MRT_DRAW, type))
    if (is_paid && data.GetDrawsLeft(type) <= 0) Say('notice_draw_num_out')
    else if (is_paid && !CanPay(short_word, money, this.GetPrice(type))) return
    else if (IsRareOnOffer(data)) Confirm(MountWord.RedrawTitle, data.GetWords(MountWord.RedrawWarning), draw)
    else draw()
  }

  /**
   * Only a card known to be bought is stopped here; otherwise the dialog opens for that index.
   */
  private OnClickDrawWid(index: number): void {
    if (GetOffer(this.data, index)?.is_bought) Say(MountWord.Bought)
    else this.ctrl.OpenBuyMountDialog(index)
  }

  private OnClickAdd(): void {
    // The shop opens at the item that buys cards, and this view closes after it.
    PublicClass.ShopCtrl.GetInstance().OpenView(CommonShopViewIndex.DillyHotSellShop, this.data.GetDrawBuyItemID())
    this.ctrl.CloseView()
  }
}
