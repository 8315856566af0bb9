/*
 * Draws the mailbox and offers to open one mail, claim all attachments or delete the mails that
 * are done with. Data flows one way: UpdateMailInfo reads the mail data and refills the list, the
 * buttons and the empty notice, while taps go to the controller and change no mail here. After the
 * data changes, UpdateMailInfo has to be called again for the screen to follow. The two buttons
 * that act on the whole mailbox share one kind of lock against quick repeated taps.
 */
import type { MailViewMailListCell, MailViewScene } from '../../../generated/scenes'
import { SoundManager, UISoundType } from '../../core/SoundManager'
import { TimeUtil } from '../../core/TimeUtil'
import { Caption } from '../../declarations/captions'
import { ConfigUIDepth } from '../../declarations/depths'
import { PublicClass } from '../../declarations/PublicClass'
import { GridStyle } from '../../declarations/presentation'
import { assign, type Button, Handler } from '../../engine'
import { ItemCommonInfo } from '../../role/ItemCommonInfo'
import { H5BaseDialog } from '../../ui/base/H5BaseDialog'
import { FitHeight } from '../../ui/layout/FitHeight'
import { FitLines } from '../../ui/layout/FitText'
import { SetButtonTextIcon } from '../../ui/resources/Icon'
import { ShowDot } from '../../ui/ShowDot'
import { ShowReady } from '../../ui/widgets/ShowReady'
import type { Mail } from './Mail'
import type { MailCtrl } from './MailCtrl'
import type { MailData } from './MailData'
import { GetMailWords, GetTimeWords, MailWord, SayMailWord } from './mail_words'

/** A button that works on all mails rests for the second of its tap and this many more. */
const LOCK_SECONDS = 2
const FADED = 0.5
const TITLE_SIZE = 24
const DOT_PLACE = [28, 20] as const

export interface MailView extends MailViewScene {}

/** The list of mails. Those that need nothing more from the player fade. */
export class MailView extends H5BaseDialog {
  constructor(
    private readonly _ctrl: MailCtrl,
    private readonly _data: MailData,
  ) {
    super('MailView')
    this.depth = ConfigUIDepth.UI_UP
  }

  override InitUI(): void {
    this.lb_null_mail.text = GetMailWords(MailWord.NoMail)
    SetButtonTextIcon(this.take_all_btn, Caption.ClaimAll)
    SetButtonTextIcon(this.delete_all_btn, Caption.DeleteRead)
    this.mail_list.render = new Handler(this, this.UpdateMailItem)
    this.mail_list.select = new Handler(this, this.OnSelectMail)
    this.UpdateMailInfo()
  }

  override InitEvent(): void {
    this.TapCalmly(this.take_all_btn, () => this.OnTakeAllMail())
    this.TapCalmly(this.delete_all_btn, () => this._ctrl.DelAllMailHasRead())
    this.Tap(this.btn_close, () => this.CloseDialog(), UISoundType.UI_COMMON_VIEW)
  }

  UpdateMailInfo(): void {
    const mails = this._data.GetMail()
    // An empty list means no mail only once a list has arrived; until then the notice stays
    // hidden.
    this.image_null_mail.visible = this._data.has_list && mails.length === 0
    this.mail_list.items = mails
    ShowReady(this.take_all_btn, !!this._data.GetNotGetAppendixMail())
    // One mail that needs no attention is enough to make deleting worthwhile.
    ShowReady(
      this.delete_all_btn,
      mails.some(mail => !this._data.NeedsAttention(mail)),
    )
    // Comes after the items are set, since the height is fitted to the new length of the list.
    FitHeight(this, this.mail_list, this.mail_list.length)
  }

  private UpdateMailItem(cell: MailViewMailListCell<Mail>): void {
    const { item: mail } = cell
    const data = this._data
    // This one answer drives the fading, the icons and the dot, so the cell cannot show a mail as
    // both finished and waiting.
    const is_done = !data.NeedsAttention(mail)
    const has_appendix = data.HasAppendix(mail)
    for (const part of [cell.bg, cell.item_list, cell.box_words]) part.alpha = is_done ? FADED : 1
    cell.sp_read.visible = !has_appendix
    cell.sp_read.skin = is_done ? 'mail/mail_open.png' : 'mail/mail.png'
    // The claimed mark needs both: an attachment, and nothing left to do. A mail without an
    // attachment shows the envelope instead, open or closed.
    cell.sp_get.visible = has_appendix && is_done
    ShowDot(cell, !is_done, DOT_PLACE)

    assign(cell.lb_mail_title, { size: TITLE_SIZE, text: mail.theme })
    FitLines(cell.lb_mail_title)
    cell.lb_create_time.text = GetTimeWords(mail.create_time, 'age')
    cell.lb_timeout.text = GetTimeWords(mail.deadline, 'left')
    // A mail whose goodId is 0 or absent passes null, and ShowItem is still called for its cell.
    const item = mail.goodId ? ItemCommonInfo.CreateItemInfo(mail.goodId) : null
    PublicClass.GridPoolManager.GetInstance()
      .ShowItem(this, cell.item_list, item, GridStyle.Base)
      ?.SetDefaultClickEvent()
  }

  private OnSelectMail(index: number): void {
    SoundManager.GetInstance().PlayUISound()
    this._ctrl.OpenMailDetailView(index)
    // The same mail may be tapped again.
    this.mail_list.selected = -1
  }

  private OnTakeAllMail(): void {
    // A full bag matters only while something is left to claim. With nothing to claim the
    // controller is asked anyway and gives its own answer.
    if (this._data.GetNotGetAppendixMail() && PublicClass.BagCtrl.GetInstance().IsFull()) SayMailWord(MailWord.BagFull)
    else this._ctrl.GetAllMailAppendix()
  }

  /**
   * The lock lives in the closure, so each button has its own and claiming does not block
   * deleting. In whole seconds, a tap at 100 sets the lock to 102: taps at 100, 101 and 102 are
   * refused, and 103 runs.
   */
  private TapCalmly(button: Button, run: () => void): void {
    let locked_until = 0
    this.Tap(button, () => {
      if (TimeUtil.ServerTime() <= locked_until) return SayMailWord(MailWord.TooFast)
      // Set before the action and only by an accepted tap, so refused taps do not lengthen the
      // wait.
      locked_until = TimeUtil.ServerTime() + LOCK_SECONDS
      run()
    })
  }
}
