/*
 * Shows the prizes of the draw, how many of the headline ones are left, the ticket cost and the
 * draw button. InitUI fills in the prizes and the ticket box once, while UpdateView redraws what a
 * draw or a change in the bag alters. A draw takes two steps: the button sends DrawStep.Draw, the
 * server's answer sets draw_index in the data, and the redraw that follows has the controller pop
 * up the prize, whose callback sends DrawStep.Collect.
 */
import type { KaiFuRankDrawViewScene } from '../../../../generated/scenes'
import { Lan } from '../../../core/text/Language'
import { SetRichLabelStringEx } from '../../../core/text/TextMarkup'
import { TipNumShowType } from '../../../declarations/dialogs'
import { DrawStep, DrawWord, RaceWord } from '../../../declarations/features/rank_race'
import type { RichText } from '../../../engine'
import { GridTipObject } from '../../../ui/GridTipObject'
import { ShowDot } from '../../../ui/ShowDot'
import { CheckCost, GetOwnedNum, LackWord, ShowCost } from '../../../ui/widgets/CostLine'
import { ShowRewards } from '../../../ui/widgets/rewards/RewardCells'
import type { KaifuRankData } from './KaifuRankData'
import { ctrl, RaceTab, server } from './RaceTab'

const PRIZE_BOXES = 13
/** Width, height and height of a line. */
const LEFT_FRAME = [116, 22, 22]
const GUARANTEE_FRAME = [416, 68, 34]

export interface KaiFuRankDrawView extends KaiFuRankDrawViewScene {}
/** A prize for each ticket. The headline prizes on the podium run out. */
export class KaiFuRankDrawView extends RaceTab {
  protected override readonly time_word = RaceWord.TimeToWin
  /**
   * Stays null when the theme's draw names no ticket, so UpdateView reaches it with an optional
   * call.
   */
  private owned: GridTipObject | null = null

  constructor(data: KaifuRankData) {
    super('KaiFuRankDrawView', data)
  }

  override InitUI(): void {
    // The place becomes part of a component name, item_wid0 to item_wid12, so a longer pool has to
    // be cut to the boxes.
    const prizes = this.data.GetDrawPoolConfig(true).slice(0, PRIZE_BOXES)
    for (const [place, [item_id, num]] of prizes.entries())
      ShowRewards(this, this.Comp(`item_wid${place}`), [[item_id, num]])
    const [ticket] = this.data.GetDrawNeedItem() ?? []
    if (!ticket) return
    this.owned = new GridTipObject(this.box_owned, ticket, GetOwnedNum(ticket))
    this.owned.ShowAddBtn()
    this.owned.BindAddBtnClickEvent(() => ctrl().OpenTicketSource())
  }

  override InitEvent(): void {
    this.Tap(this.btn_draw, this.OnDraw)
    this.Tap(this.btn_check_task, () => ctrl().OpenTaskView())
    this.Tap(this.btn_record, () => server().CSKaifuRankDrawRecord())
  }

  UpdateView(): void {
    const { data } = this
    // Places count from 0 in the order of the shown pool, so rlb_left0 belongs to the prize in
    // item_wid0.
    for (const [place, left] of data.GetPrizesLeft().entries()) {
      const text = Lan(data.GetDrawWords(left ? DrawWord.Left : DrawWord.NoneLeft), left)
      this.ShowFramed(this.Comp(`rlb_left${place}`), text, LEFT_FRAME)
    }
    this.ShowFramed(this.rlb_guarantee, data.GetGuaranteeText(), GUARANTEE_FRAME)
    ShowDot(this.btn_draw, ctrl().CanDraw())
    const ticket = data.GetDrawNeedItem()
    if (ticket) {
      ShowCost(this.box_cost, ...ticket, this.btn_draw, TipNumShowType.TNST_NEED)
      this.owned?.ChangeGridTipInfo(ticket[0], GetOwnedNum(ticket[0]))
    }
    // ShowPrize returns early when nothing is won or the popup is already up, so each redraw may
    // call it.
    ctrl().ShowPrize()
  }

  private ShowFramed(label: RichText, text: string, frame: readonly number[]): void {
    // An empty text skips the frame and empties the label. Without frame words in the table,
    // '{p0}' passes the bare text through.
    SetRichLabelStringEx(label, text && Lan(this.data.GetDrawWords(DrawWord.Frame) || '{p0}', text, ...frame))
  }

  /** One prize at a time: the next draw waits until the last is collected. */
  private OnDraw(): void {
    const ticket = this.data.GetDrawNeedItem()
    if (this.data.GetWonPrize()) this.SendOnce(() => ctrl().ShowPrizeAgain())
    else if (ticket && CheckCost(...ticket, LackWord.Item)) this.SendOnce(() => server().CSKaifuRankDraw(DrawStep.Draw))
  }
}
