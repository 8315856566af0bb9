/*
 * Shows a text with a title, up to two buttons, optional costs and an optional tick, and reports
 * how it was closed. Callers set it up through the constructor and chained setters and then open
 * it: InitUI measures the text and sizes the box, InitEvent binds the taps, OnDisplay draws
 * buttons, costs and tick. A tap on a button runs its handler and may close the box, and the
 * remove handler then gets the tick's state and the close type. The variant for rich texts
 * replaces only the layout of the text.
 */
import type { MessageBoxScene } from '../../../generated/scenes'
import { SoundManager, UISoundType } from '../../core/SoundManager'
import { SetLabelString } from '../../core/text/LabelStyle'
import { Lan } from '../../core/text/Language'
import { SetRichLabelStringEx } from '../../core/text/TextMarkup'
import { type UIFontStyle, UIFontStyleTemp } from '../../core/text/UIFontStyle'
import { Caption } from '../../declarations/captions'
import { ConfigDialogDepth } from '../../declarations/depths'
import { MessageBoxCloseType, type MessageBoxItemStyle, MessageBoxType } from '../../declarations/dialogs'
import { inks } from '../../declarations/presentation'
import { assign, type Button, type Handler, type Label, type UiNode } from '../../engine'
import { H5BaseDialog } from '../base/H5BaseDialog'
import { GridTipObject } from '../GridTipObject'
import { SetButtonTextIcon, SetIcon } from '../resources/Icon'
import { SetDialogTitle } from './DialogTitle'

/** How a button looks and what it does. */
export interface MessageBoxBtnStyle {
  /** Absent: the scene's picture. */
  skin?: string
  /** Shown only without a `text_icon`. */
  text?: string
  text_style?: UIFontStyle
  /** A caption picture by its name. */
  text_icon?: string
  /**
   * Absent or null: the tap does nothing but close the box, if `is_need_close` says so.
   */
  click_handler?: Handler | null
  /** Closes the box after the handler. */
  is_need_close: boolean
}

/**
 * One button's style, cost and close type. A box keeps the same two objects for its whole life,
 * since InitEvent hands them to the tap listeners.
 */
export interface Side {
  style: MessageBoxBtnStyle
  money: MessageBoxItemStyle | null
  close_type: MessageBoxCloseType
}

const MIN_TEXT_WIDTH = 460
const MIN_TEXT_HEIGHT = 60
/** What the box holds above and below its text, without and with buttons. */
const FRAME_HEIGHT = { plain: 222, buttons: 315 }
const TICK_HEIGHT = 38
const MONEY_HEIGHT = 36
/** More room where tick and cost meet. */
const BOTH_GAP = 10
/** Above the buttons, or below the text where there are none. */
const TICK_BOTTOM = { plain: 44, buttons: 130 }

/** The sizes of a box for its text. */
export interface TextLayout {
  well_width: number
  box_width: number
  /**
   * As measured, without the minimum; RefreshMSG applies that.
   */
  text_height: number
}

export interface MessageBox extends MessageBoxScene {}

/** Asks or tells the player something. Make a new one for every question; setters chain. */
export class MessageBox extends H5BaseDialog {
  protected msg_width: number
  private readonly right_side: Side = {
    style: { text_icon: Caption.Ok, is_need_close: true },
    money: null,
    close_type: MessageBoxCloseType.CLICK_RIGHT,
  }
  private readonly left_side: Side = {
    style: { text_icon: Caption.Cancel, is_need_close: true },
    money: null,
    close_type: MessageBoxCloseType.CLICK_LEFT,
  }
  private no_tip_str = ''
  private no_tip_style: UIFontStyle | null = null
  private is_no_tip = false
  /**
   * Stays undefined unless ClickClose ran, which tells the buttons and the X from other ways of
   * closing.
   */
  private close_type: MessageBoxCloseType | undefined
  private remove_handler: Handler | null = null
  private link_event: Handler | null = null

  /**
   * A text width below 460 is raised to it, so the default 0 means the narrowest box. An empty
   * `msg_align` keeps the scene's alignment.
   */
  constructor(
    protected msg_str: string,
    protected readonly msg_align: Label['align'] | '' = '',
    private readonly box_type = MessageBoxType.OK_CANCEL,
    private title_str = Lan(42),
    msg_width = 0,
    private readonly hide_close_btn = false,
  ) {
    super('MessageBox')
    this.depth = ConfigDialogDepth.UID_MSG_BOX
    this.is_multi_open = true
    this.is_show_effect = false
    this.msg_width = Math.max(msg_width, MIN_TEXT_WIDTH)
  }

  /**
   * Replaces the whole style together with a handler bound before, so BindRightEvent belongs after
   * it. The object is kept, not copied: later setters write into it. Its look is drawn in
   * OnDisplay.
   */
  SetRightBtnStyle(style: MessageBoxBtnStyle): this {
    this.right_side.style = style
    return this
  }

  SetLeftBtnStyle(style: MessageBoxBtnStyle): this {
    this.left_side.style = style
    return this
  }

  /**
   * Sets both values each time: without the second argument the button closes the box, even if its
   * style said otherwise.
   */
  BindRightEvent(click_handler: Handler | null, is_need_close = true): this {
    assign(this.right_side.style, { click_handler, is_need_close })
    return this
  }

  BindLeftEvent(click_handler: Handler | null, is_need_close = true): this {
    assign(this.left_side.style, { click_handler, is_need_close })
    return this
  }

  SetRightBtnTextIcon(name?: string): this {
    if (name) this.right_side.style.text_icon = name
    return this
  }

  SetLeftBtnTextIcon(name?: string): this {
    if (name) this.left_side.style.text_icon = name
    return this
  }

  /** The cost above the button. */
  SetRightMoneyInfo(item: number | MessageBoxItemStyle, cur_num = 0, need_num = 0, max_num = 0): this {
    // An object is taken as it is, and the numbers are ignored. Over buttons a cost, even of item
    // 0, adds 36 to the height, but only when RefreshMSG measures, so set it before opening.
    this.right_side.money = typeof item === 'object' ? item : { item_id: item, cur_num, need_num, max_num }
    return this
  }

  SetLeftMoneyInfo(item: number | MessageBoxItemStyle, cur_num = 0, need_num = 0, max_num = 0): this {
    this.left_side.money = typeof item === 'object' ? item : { item_id: item, cur_num, need_num, max_num }
    return this
  }

  /** A tick by which the player asks not to be asked again. */
  SetNoTipText(text_str?: string, font_style?: UIFontStyle, is_no_tip = false): this {
    if (!text_str) return this
    this.no_tip_str = text_str
    // The copy holds the style as it is now, because UpdateNoTip reads it again on each redraw.
    this.no_tip_style = font_style?.Clone() ?? null
    this.is_no_tip = is_no_tip
    if (this.is_open) this.UpdateNoTip()
    return this
  }

  SetTitleText(text_str?: string): this {
    if (text_str) this.title_str = text_str
    if (this.is_open) this.UpdateTitle()
    return this
  }

  SetText(msg_str: string): this {
    this.msg_str = msg_str
    if (this.is_open) this.RefreshMSG()
    return this
  }

  /** Runs when the box has closed, with the tick's state and the button; without a button when it closed otherwise. */
  BindRemoveEvent(handler: Handler): this {
    this.remove_handler = handler
    return this
  }

  /** Runs with the target of a link in a rich text. */
  BindLinkEvent(handler: Handler): this {
    this.link_event = handler
    return this
  }

  override InitUI(): void {
    // Has to come before the title, whose board is limited by the dialog's width: 560 leaves the
    // letters 560 - 120 - 82 = 358.
    this.RefreshMSG()
    this.UpdateTitle()
    this.btn_close.visible = !this.hide_close_btn
  }

  override InitEvent(): void {
    this.btn_close.on('tap', this, this.ClickClose, MessageBoxCloseType.CLICK_CLOSE)
    // The side goes along and not its style, so that a style or handler set after opening still
    // counts at the tap.
    this.btn_left.on('tap', this, this.ClickButton, this.left_side)
    this.btn_right.on('tap', this, this.ClickButton, this.right_side)
    this.img_gou_bg.on('tap', this, () => {
      this.is_no_tip = !this.is_no_tip
      this.img_gou.visible = this.is_no_tip
    })
    // Looked up when the link is tapped, so the handler may be bound after opening.
    this.html_msg.on('link', this, (href: string) => this.link_event?.run(href))
  }

  override OnDisplay(): void {
    const { NO_BTN, OK_ONLY } = MessageBoxType
    this.btn_right.visible = this.box_type !== NO_BTN
    this.btn_left.visible = this.btn_right.visible && this.box_type !== OK_ONLY
    // A lone button moves to the middle, and its cost with it.
    if (this.box_type === OK_ONLY) this.btn_right.centerX = this.right_money_box.centerX = 0
    if (this.btn_right.visible) this.UpdateBtnStyle(this.btn_right, this.right_side.style)
    if (this.btn_left.visible) this.UpdateBtnStyle(this.btn_left, this.left_side.style)
    this.ShowMoney(this.right_money_box, this.right_side.money)
    this.ShowMoney(this.left_money_box, this.left_side.money)
    // Comes after the buttons, because the tick's place depends on whether the right one is
    // visible.
    this.UpdateNoTip()
  }

  override RemoveFromStage(): void {
    this.remove_handler?.run(this.is_no_tip, this.close_type)
  }

  /** Writes the text and tells how much room it takes. */
  protected LayOutText(): TextLayout {
    const { lab_msg, msg_width, msg_align } = this
    lab_msg.width = msg_width
    if (msg_align) lab_msg.align = msg_align
    const text_height = SetLabelString(lab_msg, this.msg_str, UIFontStyleTemp.SetColorSize(inks.first, 30))
    lab_msg.height = Math.max(text_height, MIN_TEXT_HEIGHT)
    return { well_width: msg_width + 40, box_width: msg_width + 100, text_height }
  }

  /**
   * Sizes the well and the box around the text. With tick, cost and buttons a short text gives 60
   * + (38 + 10) + 315 + 36 = 459. Runs again when SetText changes an open box.
   */
  private RefreshMSG(): void {
    const { well_width, box_width, text_height } = this.LayOutText()
    const height = Math.max(text_height, MIN_TEXT_HEIGHT)
    this.msg_bg.width = well_width
    this.msg_bg.height = height + 66
    const has_buttons = this.box_type !== MessageBoxType.NO_BTN
    const money = this.HasMoney() ? MONEY_HEIGHT : 0
    // Without a cost `money` is 0 and adds no gap; with one the tick takes 38 + 10.
    const tick = this.no_tip_str ? TICK_HEIGHT + (money && BOTH_GAP) : 0
    this.width = box_width
    this.height = height + tick + (has_buttons ? FRAME_HEIGHT.buttons + money : FRAME_HEIGHT.plain)
    this.CenterDialog()
  }

  private HasMoney(): boolean {
    return !!(this.right_side.money || this.left_side.money)
  }

  private UpdateTitle(): void {
    SetDialogTitle(this.lab_title, this.title_bg, this.title_str)
  }

  private UpdateBtnStyle(btn: Button, { skin, text, text_style, text_icon }: MessageBoxBtnStyle): void {
    if (skin) SetIcon(btn, skin)
    if (text_icon) SetButtonTextIcon(btn, text_icon)
    else SetLabelString(btn, text, text_style)
  }

  private ShowMoney(box: UiNode, money: MessageBoxItemStyle | null): void {
    box.visible = !!money
    if (money) new GridTipObject(box, money.item_id, money.cur_num, money.need_num)
  }

  private UpdateNoTip(): void {
    this.no_tip_box.visible = !!this.no_tip_str
    // Over the buttons the tick's bottom is 130, or 130 + 10 + 36 = 176 when a cost lies between.
    const above_buttons = TICK_BOTTOM.buttons + (this.HasMoney() ? BOTH_GAP + MONEY_HEIGHT : 0)
    this.no_tip_box.bottom = this.btn_right.visible ? above_buttons : TICK_BOTTOM.plain
    this.img_gou.visible = this.is_no_tip
    const style = this.no_tip_style ?? UIFontStyleTemp.SetColorSize('#8E7065', 24)
    SetLabelString(this.lab_no_tip, this.no_tip_str, style)
  }

  /** The handler may leave the box open for another try, or close it itself. */
  protected ClickButton({ style, close_type }: Side): void {
    // Runs while the box is still open; `is_need_close` is read only afterwards.
    style.click_handler?.run()
    if (style.is_need_close) this.ClickClose(close_type)
  }

  protected ClickClose(close_type: MessageBoxCloseType): void {
    // Must be stored before CloseView, since RemoveFromStage passes it on when the box goes.
    this.close_type = close_type
    this.CloseView()
    SoundManager.GetInstance().PlayUISound(UISoundType.UI_COMMON_VIEW)
  }
}

/** A message box for rich texts, narrow where the text is. */
export class MessageBoxHtml extends MessageBox {
  protected override LayOutText(): TextLayout {
    const { html_msg, html_msg_box, msg_align } = this
    if (msg_align) html_msg.align = msg_align
    const [width, text_height] = SetRichLabelStringEx(html_msg, this.msg_str, this.msg_width)
    html_msg.width = html_msg_box.width = width
    html_msg_box.height = text_height
    // The text node keeps its own width, but the box goes no narrower than for 460: a text of 40
    // gives 460 + 128 = 588, one of 600 gives 728.
    const frame_width = Math.max(width, MIN_TEXT_WIDTH)
    return { well_width: frame_width + 56, box_width: frame_width + 128, text_height }
  }
}
