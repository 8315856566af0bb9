/*
 * Shows one mail with its title, text, rewards and claim button, and passes a claim on to the mail
 * controller. The view keeps only the id of the mail and looks the mail up afresh at each refresh
 * and each claim, so replacing the list does not leave it with an old record. SetMailId must run
 * before InitUI, which already draws the content. UpdateMailContent does the drawing: the claimed
 * state comes first, then the rewards, and the heights last, because they depend on what the
 * earlier steps made visible.
 */
import type { MailDetailViewRewardListCell, MailDetailViewScene } from '../../../generated/scenes'
import { UISoundType } from '../../core/SoundManager'
import { Caption } from '../../declarations/captions'
import { ConfigDialogDepth } from '../../declarations/depths'
import { MAIL_MULT_ITEM_ID } from '../../declarations/features/mail'
import { PublicClass } from '../../declarations/PublicClass'
import { Handler } from '../../engine'
import { ItemCommonInfo } from '../../role/ItemCommonInfo'
import { H5BaseDialog } from '../../ui/base/H5BaseDialog'
import { SetButtonTextIcon } from '../../ui/resources/Icon'
import { type ItemPair, WithoutTitles } from '../../ui/widgets/items/GetNewItemView'
import { SetDialogTitle } from '../../ui/windows/DialogTitle'
import { GetMailGoods, type Mail } from './Mail'
import type { MailCtrl } from './MailCtrl'
import type { MailData } from './MailData'
import { MailWord, SayMailWord } from './mail_words'

/** The words take the room that the rewards and the button leave. */
const BODY_HEIGHT = { above_rewards: 370, above_button: 492, alone: 590 }
const SHEET_MARGINS = 40
const REWARD = { width: 112, most_in_sight: 4.6 }

export interface MailDetailView extends MailDetailViewScene {}

/** One mail with what it brings. */
export class MailDetailView extends H5BaseDialog {
  private mail_id = 0
  /** The attachment is taken. */
  private is_gary = false

  constructor(
    private readonly _ctrl: MailCtrl,
    private readonly _data: MailData,
  ) {
    super('MailDetailView')
    this.depth = ConfigDialogDepth.UID_POPUP
  }

  /** By its id, since its place changes with every new list. */
  SetMailId(mail_id: number): void {
    this.mail_id = mail_id
  }

  override InitUI(): void {
    this.reward_list.render = new Handler(this, this.UpdateRewardItem)
    this.UpdateMailContent()
  }

  override InitEvent(): void {
    this.Tap(this.take_btn, this.OnTakeMail)
    this.Tap(this.close_btn, () => this.CloseDialog(), UISoundType.UI_COMMON_VIEW)
  }

  UpdateMailContent(): void {
    const mail = this._data.GetMailById(this.mail_id)
    // The mail may be gone from a newer list; the view then closes rather than show the content of
    // a deleted mail.
    if (!mail) {
      this.CloseDialog()
      return
    }
    SetDialogTitle(this.mail_title, this.title_bg, mail.theme)
    this.lb_mail_content.text = mail.content
    // Set before UpdateGoodWid fills the list, since UpdateRewardItem reads it to gray the cells.
    this.is_gary = this._data.HasGetAppendix(mail)
    this.take_btn.visible = this._data.HasAppendix(mail)
    this.take_btn.disabled = this.is_gary
    SetButtonTextIcon(this.take_btn, this.is_gary ? Caption.Claimed : Caption.Claim)
    this.UpdateGoodWid(mail)
    const { above_rewards, above_button, alone } = BODY_HEIGHT
    // Reads good_wid.visible, so UpdateGoodWid has to run first. With rewards the text gets 370
    // and the sheet 410; with a button alone 492 and 532; with neither 590 and 630.
    this.panel_content.height = this.good_wid.visible ? above_rewards : this.take_btn.visible ? above_button : alone
    this.img_sheet.height = this.panel_content.height + SHEET_MARGINS
  }

  /** Few rewards stand in the middle; of many, a cut one tells that there are more. */
  private UpdateGoodWid(mail: Mail): void {
    const all_goods = GetMailGoods(mail)
    // Only mails with the id for several items have titles filtered out; other mails show their
    // goods unfiltered.
    const goods = mail.goodId === MAIL_MULT_ITEM_ID ? WithoutTitles(all_goods) : all_goods
    this.good_wid.visible = goods.length > 0
    // Three goods give 3 * 112 = 336. Six are capped at 4.6 * 112 = 515.2, which leaves the fifth
    // cell cut. No goods give width 0, and the whole block is hidden.
    this.reward_list.width = Math.min(goods.length, REWARD.most_in_sight) * REWARD.width
    this.reward_list.items = goods
  }

  private UpdateRewardItem({ item, item_wid }: MailDetailViewRewardListCell<ItemPair>): void {
    const grid = PublicClass.GridPoolManager.GetInstance().ShowItem(
      this,
      item_wid,
      ItemCommonInfo.CreateItemInfo(...item),
    )
    grid?.SetGray(this.is_gary)
    grid?.SetDefaultClickEvent()
  }

  private OnTakeMail(): void {
    const mail = this._data.GetMailById(this.mail_id)
    // The mail is looked up again because it may have been deleted or claimed since it was drawn.
    // The full bag comes last, so that a claimed mail is not answered with a word about the bag.
    if (!mail) SayMailWord(MailWord.NothingToTake)
    else if (this._data.HasGetAppendix(mail)) SayMailWord(MailWord.Taken)
    else if (PublicClass.BagCtrl.GetInstance().IsFull()) SayMailWord(MailWord.BagFull)
    else this._ctrl.GetMailAppendixbyitem(mail)
  }
}
