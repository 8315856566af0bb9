import type { RaceActivityMainViewScene } from '../../../../generated/scenes'
import { SoundManager, UISoundType } from '../../../core/SoundManager'
import { SetLabelString } from '../../../core/text/LabelStyle'
import { Lan } from '../../../core/text/Language'
import { Caption } from '../../../declarations/captions'
import { RaceWord } from '../../../declarations/features/race'
import { inks } from '../../../declarations/presentation'
import { WriteWithin } from '../../../ui/layout/FitText'
import { SetButtonTextIcon, SetIcon } from '../../../ui/resources/Icon'
import { Toast } from '../../../ui/Toast'
import { WriteInRow } from '../../../ui/widgets/GrowthRows'
import { ShowReady } from '../../../ui/widgets/ShowReady'
import { ProtocalRaceActvity } from './ProtocalRaceActvity'
import type { RaceActivityData } from './RaceActivityData'
import type { CrossRacersItem } from './records'

const CAPTIONS = [
  ['lbl_pro', RaceWord.Proficiency],
  ['lbl_luck', RaceWord.Luck],
  ['lbl_odds', RaceWord.Odds],
  ['lbl_support', RaceWord.Backing],
] as const
const TITLE_COLOR = { boon: inks.goodOnDark, mishap: inks.badOnDark }
const MESSAGE_MARGIN = 12
const LINE_MARGIN = 6

type MessageRow = RaceActivityMainViewScene['main_box']['children'][number]

/** The lower half of the track: what befalls the racers, a card for each, and the player's tickets. */
export class RaceBoard {
  /** By slot. */
  private readonly cards: RaceActivityMainViewScene['box_cards']['children']

  constructor(
    private readonly scene: RaceActivityMainViewScene,
    private readonly data: RaceActivityData,
  ) {
    this.cards = scene.box_cards.children
    for (const [slot, card] of this.cards.entries()) {
      WriteInRow(card, 'lbl_name', data.GetWords(RaceWord.Racer, slot + 1))
      for (const [part, word] of CAPTIONS) WriteInRow(card, part, data.GetWords(word))
      SetButtonTextIcon(card.child('btn_support'), Caption.Support)
      card.child('btn_support').on('tap', card, () => this.Support(slot))
    }
    SetIcon(scene.img_item_icon, data.GetTicketIcon())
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
      const [button, refusal] = [card.child('btn_support'), data.GetSupportRefusal(slot)]
      ShowReady(button, refusal !== RaceWord.NoTicket)
      button.gray = !!refusal && refusal !== RaceWord.NoTicket
    }
  }

  private UpdateDownBox(): void {
    const { data, scene } = this
    for (const racer of data.GetCrossRacerList()) {
      const card = this.cards[racer.racer_index]!
      const own = data.GetSupportRacerTicketByIndex(racer.racer_index)
      card.child('img_head').skin = data.GetRacerHeadRes(racer.racer_id)
      card.child('img_own').visible = own > 0
      WriteInRow(card, 'lbl_pro_num', racer.proficiency)
      WriteInRow(card, 'lbl_luck_num', racer.luck)
      WriteInRow(card, 'lbl_odds_num', `×${racer.price}`)
      WriteInRow(card, 'lbl_support_lv', `${data.GetSupportPercent(racer)}%`)
      WriteInRow(card, 'lbl_support_num', data.GetWords(RaceWord.OwnTickets, own))
    }
    WriteWithin(scene.lbl_item_num, data.GetRaceTicket())
  }

  private UpdateEvent(): void {
    const { img_msg, msg_panel, main_box } = this.scene
    const struck = this.data.GetCrossRacerList().filter(({ event_id }) => event_id > 0)
    for (const [place, row] of main_box.children.entries()) this.UpdateMsg(row, struck[place])
    img_msg.visible = struck.length > 0
    img_msg.height = MESSAGE_MARGIN + Math.min(main_box.height, msg_panel.height)
  }

  private UpdateMsg(row: MessageRow, racer: CrossRacersItem | undefined): void {
    row.visible = !!racer
    if (!racer) return
    const event = this.data.GetEventMsgConfig(racer.event_id)
    row.child('lb_title').color = this.data.IsLucky(racer) ? TITLE_COLOR.boon : TITLE_COLOR.mishap
    WriteInRow(row, 'lb_title', event?.title ?? '')
    const content = row.child('lb_content')
    content.height = SetLabelString(content, Lan(event?.msg ?? '', racer.racer_index + 1)) + LINE_MARGIN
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
