/*
 * Prices the single and the tenfold draw, shows both offers and sends the chosen one. GetCost
 * alone decides between tickets and gold; Update shows its answer and Draw asks it again on the
 * tap. The choice then travels to OnDrawReq as a flag, true for gold. Counts and limits come from
 * GemstoneData, while the wish not to be asked again is kept on the controller.
 */
import type { GemstoneFbViewScene } from '../../../generated/scenes'
import { Caption } from '../../declarations/captions'
import { GemWord, TEN_DRAWS } from '../../declarations/features/gemstones'
import { MoneyID } from '../../declarations/money'
import { PublicClass } from '../../declarations/PublicClass'
import { CommonShopViewIndex } from '../../declarations/shop'
import type { Button, UiNode } from '../../engine'
import { GridTipObject } from '../../ui/GridTipObject'
import { WriteWithin } from '../../ui/layout/FitText'
import { SetButtonTextIcon } from '../../ui/resources/Icon'
import { CheckCost, GetOwnedNum, LackWord, ShowCost } from '../../ui/widgets/CostLine'
import type { ItemPair } from '../../ui/widgets/items/GetNewItemView'
import { AskToSpend } from '../../ui/windows/Ask'
import type { GemstoneCtrl } from './GemstoneCtrl'
import type { GemstoneData } from './GemstoneData'
import { ShowDot, Word } from './screen_parts'

const PLATE_WIDTH = { one_digit: 265, two_digits: 280 }

/** The draw's half of the mine's screen. */
export class GemstoneDraw {
  /**
   * Public because GemstoneFbView binds the tap of each button to Draw with the count beside it.
   */
  readonly offers: { count: number; caption: Caption; button: Button; box_cost: UiNode }[]
  private readonly gold: GridTipObject

  constructor(
    private readonly view: GemstoneFbViewScene,
    private readonly ctrl: GemstoneCtrl,
    private readonly data: GemstoneData,
  ) {
    // The scene's nodes are read here, so the view must have them before this object is built.
    this.offers = [
      { count: 1, caption: Caption.DrawGem, button: view.btn_draw_1, box_cost: view.box_draw_1 },
      { count: TEN_DRAWS, caption: Caption.DrawTenGems, button: view.btn_draw_10, box_cost: view.box_draw_10 },
    ]
    this.gold = new GridTipObject(view.box_gold, MoneyID.Gold)
    this.gold.ShowAddBtn()
    this.gold.BindAddBtnClickEvent(() =>
      PublicClass.ShopCtrl.GetInstance().OpenView(CommonShopViewIndex.RechargeDiamonShop),
    )
  }

  Update(): void {
    const { view, data } = this
    for (const { count, caption, button, box_cost } of this.offers) {
      const [item_id, price] = this.GetCost(count)
      SetButtonTextIcon(button, caption)
      ShowCost(box_cost, item_id, price, button)
      // The dot shows only when tickets cover the whole price. An offer priced in gold gets none,
      // however much gold is owned.
      ShowDot(button, item_id !== MoneyID.Gold && GetOwnedNum(item_id) >= price)
    }
    this.gold.ChangeGridTipInfo(MoneyID.Gold, GetOwnedNum(MoneyID.Gold))
    // With 50 in the pool's row and a special count of 43, 7 are left. Zero or less switches to
    // the LuckyNext wording, and so does a missing pool at a count of 0.
    const left = (data.GetDrawPoolConfig()?.[3] ?? 0) - data.GetGemstoneDrawSpecialCount()
    WriteWithin(view.lab_left_count, left > 0 ? Word(GemWord.LuckyIn, left) : Word(GemWord.LuckyNext))
    // The plate widens from 10 up, when the number takes two digits.
    view.img_left_count_bg.width = left >= 10 ? PLATE_WIDTH.two_digits : PLATE_WIDTH.one_digit
    const most = data.GetDrawConfig()?.max_daily_use_gold_num ?? 0
    WriteWithin(view.lab_limit, Word(GemWord.GoldDraws, data.GetGemstoneDrawDailyUseGoldCount(), most))
  }

  Draw(count: number): void {
    // Worked out again on the tap, because the tickets and the day's gold draws may have changed
    // since the last Update.
    const [item_id, price] = this.GetCost(count)
    if (item_id === MoneyID.Gold) {
      // Gold is checked before any question is asked; if the check fails, no request goes out.
      if (PublicClass.MoneyCtrl.GetInstance().CheckGold(price)) this.DrawForGold(count, price)
    } else if (CheckCost(item_id, price, LackWord.NamedItem)) this.ctrl.OnDrawReq(count, false)
  }

  /** Tickets, or else gold as long as the day allows it; never some of each. */
  private GetCost(count: number): ItemPair {
    const { data } = this
    const [, [ticket, tickets] = [0, 0], gold = 0] = data.GetDrawPoolConfig() ?? []
    // Without a configured discount ten draws are paid as ten. At 100 gold a draw, a discount of 8
    // makes them 800, while a single draw stays at 100.
    const { max_daily_use_gold_num = 0, ten_times_use_gold_discount = TEN_DRAWS } = data.GetDrawConfig() ?? {}
    // Both tests take the whole count. With 9 tickets where 10 are needed and 45 of 50 gold draws
    // used, 45 + 10 passes the limit, so the cost stays in tickets and Draw's CheckCost deals with
    // the lack.
    const is_gold =
      GetOwnedNum(ticket) < tickets * count && data.GetGemstoneDrawDailyUseGoldCount() + count <= max_daily_use_gold_num
    // The discount is in tenths, so it is the number of draws that ten are paid as.
    return is_gold
      ? [MoneyID.Gold, gold * (count === TEN_DRAWS ? ten_times_use_gold_discount : count)]
      : [ticket, tickets * count]
  }

  private DrawForGold(count: number, price: number): void {
    const { ctrl } = this
    const draw = () => ctrl.OnDrawReq(count, true)
    // The flag is set on the controller, so it outlives this object, which is built anew with the
    // view's InitUI.
    const ticked = () => {
      ctrl.IsDontTipForGoldDraw = true
    }
    if (ctrl.IsDontTipForGoldDraw) draw()
    else AskToSpend(Word(GemWord.AskGoldDraw, count, price), price, draw, { text: Word(GemWord.DontAsk), ticked })
  }
}
