/*
 * Holds what the arena screens share: writing texts from the arena table, the ticket display, a
 * rival's row and the start of a fight. is_cross is fixed at construction and decides which ticket
 * and which settings are used. ShowRival shows or hides the fight button, and subclasses pass
 * their request to Fight when it is tapped. Fight either sends the request or opens a dialog about
 * the missing ticket.
 */
import { TimeUtil } from '../../core/TimeUtil'
import { TipNumShowType } from '../../declarations/dialogs'
import { BagEventName, BaseEventType } from '../../declarations/events'
import { ArenaWord } from '../../declarations/features/arena'
import { PublicClass } from '../../declarations/PublicClass'
import { CommonShopViewIndex } from '../../declarations/shop'
import type { Button, Label, Picture, UiNode } from '../../engine'
import { H5BaseView } from '../../ui/base/H5BaseView'
import { UICreater } from '../../ui/base/UICreater'
import { GridTipObject } from '../../ui/GridTipObject'
import { WriteWithin } from '../../ui/layout/FitText'
import { GetOwnedNum } from '../../ui/widgets/CostLine'
import { ShowCountdown, StopCountdown } from '../../ui/widgets/Countdown'
import { type Portrait, ShowPortrait } from '../../ui/widgets/RankRow'
import { ShowReady } from '../../ui/widgets/ShowReady'
import { CommonInfoDialog2 } from '../../ui/windows/CommonInfoDialog2'
import type { ArenaCtrl } from './ArenaCtrl'
import type { ArenaData } from './ArenaData'
import type { Rival } from './records'
import { GetTicketCap, GetTicketNum } from './screen_parts'

/** Of the countdowns that last less than a day. */
export const TIME_FORMAT = 8

/** The members of a `rivalRow` of the scenes. */
export interface RivalRow extends Portrait {
  lab_role_name: Label
  img_cd: Picture
  lab_cd: Label
  btn_fight: Button
}

/** A screen that each arena has for itself. */
export abstract class ArenaView extends H5BaseView {
  constructor(
    scene_name: string,
    protected readonly ctrl: ArenaCtrl,
    protected readonly data: ArenaData,
    protected readonly is_cross: boolean,
  ) {
    super(scene_name)
  }

  override AfterLoad(): void {
    // AskServer is looked up on the instance, so a subclass's override is what runs on this event.
    this.Listen(BaseEventType.REFILLED, this.AskServer)
  }

  /** For what no login tells: at the opening, and again after a reconnect. */
  protected AskServer(): void {}

  protected Write(label: Label, word: ArenaWord, ...args: unknown[]): void {
    WriteWithin(label, this.data.GetArenaWords(word, ...args))
  }

  protected WritePlace(label: Label, place: number, unranked = ArenaWord.Unranked): void {
    // Places start at 1; 0 or a negative number means no place and shows the text for that.
    if (place > 0) WriteWithin(label, place)
    else this.Write(label, unranked)
  }

  /** The tickets, as they change, with a way to more. */
  protected ShowTickets(holder: UiNode, on_change?: () => void): void {
    const { is_cross } = this
    const item_id = this.data.GetChallengeItemID(is_cross)
    // The cap is read once and reused at each change, while the number of tickets is read afresh.
    const cap = GetTicketCap(is_cross)
    const tip = new GridTipObject(holder, item_id, GetTicketNum(is_cross), 1, cap, TipNumShowType.TNST_CUR)
    tip.ShowAddBtn()
    tip.BindAddBtnClickEvent(() => {
      // Cross tickets are bought through the controller, local ones in the shop, which opens at
      // this item.
      if (is_cross) this.ctrl.ReqBuyChallengeItem()
      else PublicClass.ShopCtrl.GetInstance().OpenView(CommonShopViewIndex.DillyHotSellShop, item_id)
    })
    this.Listen(BagEventName.CHANGE_WITH_PARAMS, (_slot, _index, _item, changed_id) => {
      // The event also reports other items, which must not cause a redraw.
      if (changed_id !== item_id) return
      tip.ChangeGridTipInfo(item_id, GetTicketNum(is_cross), 1, cap)
      // Callers pass a bare method such as `this.UpdateRecordList`, which would lose its `this`
      // without the call.
      on_change?.call(this)
    })
  }

  /** While the rival is protected, a countdown stands in place of the button. */
  protected ShowRival(row: RivalRow, rival: Rival, name: string, may_fight = true): void {
    WriteWithin(row.lab_role_name, name)
    ShowPortrait(row, rival.user_id, rival, this.data.GetArenaWords(ArenaWord.Level, rival.level))
    ShowReady(row.btn_fight, GetTicketNum(this.is_cross) > 0)
    const ShowProtected = (is_protected: boolean) => {
      row.img_cd.visible = row.lab_cd.visible = is_protected
      // may_fight still holds when the countdown ends, so a row that allows no fight doesn't gain
      // a button then.
      row.btn_fight.visible = may_fight && !is_protected
    }
    // A rival whose protection ends exactly now can already be fought.
    const is_protected = rival.protect_time > TimeUtil.ServerTime()
    ShowProtected(is_protected)
    // The label may still carry a countdown from a rival drawn in this row before; left running,
    // it would go on changing the row with that rival's values.
    if (!is_protected) StopCountdown(row.lab_cd)
    else ShowCountdown(row.lab_cd, rival.protect_time, { format: TIME_FORMAT, done: () => ShowProtected(false) })
  }

  /** Without a ticket it shows where to get one. */
  protected Fight(request: () => void): void {
    const ticket = this.data.GetChallengeItemID(this.is_cross)
    // The ticket is counted at the tap, as the number may have changed since the row was drawn.
    if (GetOwnedNum(ticket) > 0) this.SendOnce(request)
    else UICreater.CreateLocalView(CommonInfoDialog2, ticket).OpenView()
  }
}
