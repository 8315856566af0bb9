/*
 * Draws a member's request for help as a chat card with a progress bar, a help button and a button
 * that lists the helpers. CreateMsgObj takes a snapshot of the server's record, and Show derives
 * the bar and the state of the help button from that snapshot. Taps go back to the live data:
 * helping sends a request to the server, and the details button opens ArmyAssistListDialog over
 * the card. The map of requests belongs to the module, so it outlives the single cards.
 */
import { Caption } from '../../../declarations/captions'
import { ArmyWord } from '../../../declarations/features/army'
import { CAPTION_INK, inks } from '../../../declarations/presentation'
import { assign, Button, Label, type NodeEvent, Picture } from '../../../engine'
import { StructSize } from '../../../net/StructSize'
import { UICreater } from '../../../ui/base/UICreater'
import { type OneRequest, RequestOf } from '../../../ui/OneRequest'
import { OnTap } from '../../../ui/OnTap'
import { HoldAtlas } from '../../../ui/resources/HoldAtlas'
import { SetButtonTextIcon } from '../../../ui/resources/Icon'
import { ChatMsgBase, type ChatMsgObj } from '../../chat/ChatMsgBase'
import { ChatHead } from '../../chat/cell_parts'
import type { ArmyAssistUserInfo } from '../records'
import { ctrl, data, Say, Word, Write, WritePlain } from '../screen_parts'
import { OpenArmyPopup } from '../screens'
import { ArmyAssistListDialog } from './ArmyAssistListDialog'

/**
 * Both fields are fixed when the card's data is made. A card does not follow later help; new data
 * has to be created for that.
 */
interface HelpMsgObj extends ChatMsgObj {
  has_mainrole_helped: boolean
  assist_num: number
}

const CELL = { width: 648, height: 140 }
const BUBBLE = { x: 99, width: 450, height: CELL.height, slice: '46,36,24,36' } satisfies Partial<Picture>
/** The bubble's tail takes room on the side of the head. */
const CONTENT_X = { own: 122, other: 138 }
/**
 * Shared start for the name and the message. Each label passes its own values after it, such as
 * the smaller size of lab_msg.
 */
const TEXT = { align: 'left', valign: 'middle', size: 20, color: inks.onWell } satisfies Partial<Label>
const BAR = { y: 98, width: 250, height: 24, slice: '0,12,0,12', skin: 'rsl_img/track.png' } satisfies Partial<Picture>
const FILL = { x: 2, y: 2, height: 20, slice: '0,10,0,10', skin: 'rsl_img/bar-green.png' } satisfies Partial<Picture>
const ON_COLOR = {
  align: 'center',
  valign: 'middle',
  color: inks.onColor,
  strokeColor: CAPTION_INK,
  stroke: 4,
} satisfies Partial<Label>
const HELP = { x: 268, y: 78, width: 120, height: 48, skin: 'rsl_img/btn-green_xs.png' } satisfies Partial<Button>
const DETAIL = { x: 342, y: 12, width: 46, height: 49, skin: 'rsl_img/tanhao.png' } satisfies Partial<Button>

/** By the member who asks: cards are made anew with every answer. */
const requests = new Map<string, OneRequest>()

/** A member's request for help with the box's upgrade. */
export class ArmyHelpMsg extends ChatMsgBase<HelpMsgObj> {
  readonly btn_help = assign(new Button(), HELP)
  readonly btn_detail = assign(new Button(), DETAIL)
  private readonly head = new ChatHead()
  private readonly bg = assign(new Picture(), BUBBLE)
  private readonly content = new Picture()
  private readonly lab_name = assign(new Label(), TEXT, { y: 14, width: 330, height: 28, color: inks.speaker })
  private readonly lab_msg = assign(new Label(), TEXT, { y: 42, width: 262, height: 52, size: 19, wrap: true })
  private readonly img_fill = assign(new Picture(), FILL)
  private readonly lab_progress = assign(new Label(), ON_COLOR, { width: BAR.width, height: 23, size: 18 })
  private readonly lab_help = assign(new Label(), ON_COLOR, { x: 8, width: 104, height: 42, size: 22 })

  /**
   * The asking member's id arrives as assist_user_id and becomes the card's user_id, so the head,
   * the ownership and both buttons all refer to the one who asks, not to a helper.
   */
  static CreateMsgObj(info: ArmyAssistUserInfo): HelpMsgObj {
    const { assist_user_id: user_id, user_name, avatar, professional, level } = info
    return {
      MsgClass: ArmyHelpMsg,
      user_id,
      user_name,
      avatar,
      professional,
      level,
      msg: Word(ArmyWord.HelpMe),
      msg_time: info.assist_time,
      has_mainrole_helped: data().help.IsMainroleAssistArmyUser(user_id),
      assist_num: info.data_count,
    }
  }

  constructor(msg_obj: HelpMsgObj) {
    super()
    HoldAtlas(this, 'chat')
    Object.assign(this, CELL)
    const bar = assign(new Picture(), BAR).add(this.img_fill).add(this.lab_progress)
    this.content
      .add(this.lab_name)
      .add(this.lab_msg)
      .add(bar)
      .add(this.btn_help.add(this.lab_help))
      .add(this.btn_detail)
    this.add(this.bg).add(this.content).add(this.head)
    // Comes after the nodes are joined, since Show writes to the head, bubble, labels and bar.
    this.dataSource = msg_obj
    OnTap(this.btn_help, event => this.OnClickHelp(event))
    OnTap(this.btn_detail, event => this.OnClickDetail(event))
  }

  protected override Show(msg_obj: HelpMsgObj, is_own: boolean): void {
    const { has_mainrole_helped, assist_num } = msg_obj
    this.head.Show(msg_obj, is_own)
    this.bg.skin = is_own ? 'chat/bubble_own.png' : 'chat/bubble_other.png'
    this.content.x = is_own ? CONTENT_X.own : CONTENT_X.other
    WritePlain(this.lab_name, msg_obj.user_name)
    this.lab_msg.text = msg_obj.msg
    // The share is held between 0 and 1, so a count above the maximum cannot push the fill out of
    // the track. With half of the helpers the part is 0.5, the fill is 0.5 * (250 - 2 * 2) = 123
    // wide and the label gets 50.
    const part = Math.min(1, Math.max(0, assist_num / StructSize.MAX_ARMY_ASSIST_NUM))
    this.img_fill.visible = part > 0
    this.img_fill.width = part * (BAR.width - 2 * FILL.x)
    // Rounded down, so 100 appears only when the request is really full; a part of 0.999 still
    // gives 99.
    Write(this.lab_progress, ArmyWord.Percent, Math.floor(part * 100))
    // Having helped comes before being full: a player who gave the last help sees Helped, not
    // Done. Undefined means that help is still open. Comparing with exactly 1 works because
    // Math.min returns 1 itself for a full request.
    const closed = has_mainrole_helped ? ArmyWord.Helped : part === 1 ? ArmyWord.Done : undefined
    this.lab_help.text = closed ? Word(closed) : ''
    SetButtonTextIcon(this.btn_help, closed ? '' : Caption.Assist)
    // The player's own open request is gray but not disabled, so a tap still reaches OnClickHelp,
    // which explains that one cannot help oneself.
    this.btn_help.disabled = !!closed
    this.btn_help.gray = !!closed || is_own
  }

  /** A tap on either button goes no further, to the chat round the card. */
  private OnClickHelp(event: NodeEvent): void {
    event.stop()
    const { user_id } = this.dataSource!
    // The map is keyed by GetKey() and not by the id object, because a Map compares objects by
    // identity and a new card may bring a new id object for the same member.
    if (data().IsMainrole(user_id)) Say(ArmyWord.NotYourself)
    else RequestOf(requests, user_id.GetKey()).Send(() => ctrl().channel.CSArmyAssistOther(user_id))
  }

  /** Below the whole card: its own button is what the player taps next. */
  private OnClickDetail(event: NodeEvent): void {
    event.stop()
    // Read at the moment of the tap, so the list may already hold more helpers than the count the
    // card was drawn with.
    const helpers = data().help.GetArmyUserBeAssistList(this.dataSource!.user_id)
    OpenArmyPopup(UICreater.CreateLocalView(ArmyAssistListDialog, this.bg, helpers))
  }
}
