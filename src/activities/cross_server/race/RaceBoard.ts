import type { RaceActivityMainViewMsgPanelCell, RaceActivityMainViewScene } from '../../../../generated/scenes'
import { SoundManager, UISoundType } from '../../../core/SoundManager'
import { Lan } from '../../../core/text/Language'
import { RaceWord } from '../../../declarations/features/race'
import { inks } from '../../../declarations/presentation'
import { type Button, Handler, type Label, type Picture, type UiNode } from '../../../engine'
import { WriteWithin } from '../../../ui/layout/FitText'
import { SetButtonTextIcon, SetIcon } from '../../../ui/resources/Icon'
import { Toast } from '../../../ui/Toast'
import { ShowReady } from '../../../ui/widgets/ShowReady'
import { ProtocalRaceActvity } from './ProtocalRaceActvity'
import type { RaceActivityData } from './RaceActivityData'
import type { CrossRacersItem } from './records'

const CAPTIONS = {
  lbl_pro: RaceWord.Proficiency,
  lbl_luck: RaceWord.Luck,
  lbl_odds: RaceWord.Odds,
  lbl_support: RaceWord.Backing,
}
const TITLE_COLOR = { boon: inks.goodOnDark, mishap: inks.badOnDark }
const MESSAGE_HEIGHT = 32
const MOST_MESSAGES = 3
const MESSAGE_MARGIN = 12

type MessageRow = RaceActivityMainViewMsgPanelCell<CrossRacersItem>

const WriteOn = (card: UiNode, part: string, text: string | number) => WriteWithin(card.find(part) as Label, text)
const ButtonOf = (card: UiNode) => card.find('btn_support') as Button

/** The lower half of the track: what befalls the racers, a card for each, and the player's tickets. */
export class RaceBoard {
  /** By slot. */
  private readonly cards: readonly UiNode[]

  constructor(
    private readonly scene: RaceActivityMainViewScene,
    private readonly data: RaceActivityData,
  ) {
    this.cards = scene.box_cards.children
    for (const [slot, card] of this.cards.entries()) {
      WriteOn(card, 'lbl_name', data.GetWords(RaceWord.Racer, slot + 1))
      for (const [part, word] of Object.entries(CAPTIONS)) WriteOn(card, part, data.GetWords(word))
      SetButtonTextIcon(ButtonOf(card), 'zhichi_s')
      ButtonOf(card).on('tap', card, () => this.Support(slot))
    }
    SetIcon(scene.img_item_icon, data.GetTicketIcon())
    scene.msg_panel.render = new Handler(this, this.UpdateMsg)
  }

  UpdateView(): void {
    this.UpdateDownBox()
    this.UpdateEvent()
  }

  /** A button that takes no ticket tells why. */
  UpdateButtons(): void {
    const { data } = this
    const word = data.IsBackingOpen() ? RaceWord.TicketsLeft : RaceWord.BackingClosed
    WriteWithin(this.scene.lbl_can_support, data.GetWords(word, data.GetCanSupportTicketNum()))
    for (const [slot, card] of this.cards.entries()) {
      const refusal = data.GetSupportRefusal(slot)
      ShowReady(ButtonOf(card), refusal !== RaceWord.NoTicket)
      ButtonOf(card).gray = !!refusal && refusal !== RaceWord.NoTicket
    }
  }

  private UpdateDownBox(): void {
    const { data, scene } = this
    for (const racer of data.GetCrossRacerList()) {
      const card = this.cards[racer.racer_index]!
      const head = card.find('img_head') as Picture
      const own = data.GetSupportRacerTicketByIndex(racer.racer_index)
      head.skin = data.GetRacerHeadRes(racer.racer_id)
      card.find('img_own')!.visible = own > 0
      WriteOn(card, 'lbl_pro_num', racer.proficiency)
      WriteOn(card, 'lbl_luck_num', racer.luck)
      WriteOn(card, 'lbl_odds_num', `×${racer.price}`)
      WriteOn(card, 'lbl_support_lv', `${data.GetSupportPercent(racer)}%`)
      WriteOn(card, 'lbl_support_num', data.GetWords(RaceWord.OwnTickets, own))
    }
    WriteWithin(scene.lbl_item_num, data.GetRaceTicket())
  }

  private UpdateEvent(): void {
    const { img_msg, msg_panel } = this.scene
    const struck = this.data.GetCrossRacerList().filter(({ event_id }) => event_id > 0)
    img_msg.visible = struck.length > 0
    img_msg.height = MESSAGE_MARGIN + MESSAGE_HEIGHT * Math.min(struck.length, MOST_MESSAGES)
    msg_panel.items = struck
  }

  private UpdateMsg(row: MessageRow): void {
    const event = this.data.GetEventMsgConfig(row.item.event_id)
    row.lb_title.color = this.data.IsLucky(row.item) ? TITLE_COLOR.boon : TITLE_COLOR.mishap
    WriteWithin(row.lb_title, event?.title ?? '')
    WriteWithin(row.lb_content, Lan(event?.msg ?? '', row.item.racer_index + 1))
  }

  /** Each tap is a ticket, also in quick rhythm. */
  private Support(slot: number): void {
    const { data } = this
    if (!data.IsInActivityTime()) return
    const refusal = data.GetSupportRefusal(slot)
    if (refusal) {
      Toast(data.GetWords(refusal, data.GetBasicConfig('max_support_racer_num')))
      return
    }
    SoundManager.GetInstance().PlayUISound(UISoundType.UI_COMMON_VIEW)
    ProtocalRaceActvity.GetInstance().CSCrossRaceActivitySupportReq(slot, 1)
  }
}
