import { SoundManager } from '../../core/SoundManager'
import { ChatWord } from '../../declarations/chat'
import { PublicClass } from '../../declarations/PublicClass'
import { inks, outlines } from '../../declarations/presentation'
import { assign, Box, Label, Picture, UiNode } from '../../engine'
import type { RoleId } from '../../net/RoleId'
import { CommonHead } from '../../ui/widgets/CommonHead'
import type { ChatMsgObj } from './ChatMsgBase'

const HEAD = { size: 96, own_x: 552, inset: 8, picture: 78 }
const LEVEL = {
  y: 77,
  height: 18,
  size: 18,
  color: inks.onDark,
  strokeColor: outlines.cell,
  stroke: 4,
} satisfies Partial<Label>

/** The sender's head and level: another's at the left, where a tap opens their card, the player's own at the right. */
export class ChatHead extends UiNode {
  private readonly img_head = new Picture()
  private readonly lab_level = assign(new Label(), LEVEL, { width: HEAD.size, align: 'center' })

  constructor() {
    super()
    this.width = this.height = HEAD.size
    assign(this.img_head, { x: HEAD.inset, y: HEAD.inset, width: HEAD.picture, height: HEAD.picture })
    this.add(assign(new Picture(), { skin: 'rsl_img/head_frame.png' }))
    this.add(this.img_head).add(this.lab_level)
  }

  Show({ user_id, avatar, professional, level }: ChatMsgObj, is_own: boolean): void {
    this.x = is_own ? HEAD.own_x : 0
    CommonHead.GetInstance().UpdateHead(this.img_head, user_id, avatar, professional)
    this.lab_level.text = PublicClass.ChatCtrl.GetInstance().GetData().GetWords(ChatWord.Level, level)
    if (is_own) this.off('tap')
    else this.on('tap', this, this.OpenCard, user_id)
  }

  private OpenCard(user_id: RoleId): void {
    SoundManager.GetInstance().PlayUISound()
    PublicClass.CheckInfoCtrl.GetInstance().CheckRoleInfoReq(user_id)
  }
}

const BUBBLE = { other_x: 100, own_end: 550, more_width: 73, more_height: 54, slice: '46,36,24,36' }
const TEXT = { y: 26, size: 22, leading: 10, color: inks.onWell } satisfies Partial<Label>
const TEXT_WIDTH = 377
/** From the bubble's edge to the words: on the side of the tail, and on the other. */
const TEXT_INSET = { tail: 43, far: 30 }
/** Written out, as a backslash and a letter. */
const ESCAPES = /\\[tn]/g

/** Words in a speech bubble that fits them and points to their sender. They never act as markup. */
export class ChatBubble extends Box {
  private readonly bg_text = assign(new Picture(), { slice: BUBBLE.slice })
  private readonly lab_msg = assign(new Label(), TEXT, { width: TEXT_WIDTH, wrap: true })

  constructor() {
    super()
    this.add(this.bg_text).add(this.lab_msg)
  }

  Show(text: string, is_own: boolean): void {
    const { bg_text, lab_msg } = this
    lab_msg.text = text.replace(ESCAPES, '') || ' '
    bg_text.skin = is_own ? 'chat/bubble_own.png' : 'chat/bubble_other.png'
    this.width = bg_text.width = Math.ceil(lab_msg.textWidth) + BUBBLE.more_width
    bg_text.height = lab_msg.textHeight + BUBBLE.more_height
    lab_msg.x = is_own ? TEXT_INSET.far : TEXT_INSET.tail
    this.x = is_own ? BUBBLE.own_end - this.width : BUBBLE.other_x
  }
}
