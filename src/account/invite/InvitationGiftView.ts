/*
 * Shows the gifts for invited friends in three editions: a base view, an overseas subclass and a
 * mini-game dialog. In InitUI each hands its list to GiftTiers with a rules object, which is empty
 * in the base and carries what differs in the other two. After that UpdateView mostly refreshes
 * the list from the shared data. The views ask the web backend through the controller, and its
 * count answer redraws the gift view of the current edition.
 */
import type { InvitationGiftViewScene, WxInvitationGiftViewScene } from '../../../generated/scenes'
import { UISoundType } from '../../core/SoundManager'
import { Lan } from '../../core/text/Language'
import { Caption } from '../../declarations/captions'
import { ConfigDialogDepth, ConfigUIDepth } from '../../declarations/depths'
import { BaseEventType } from '../../declarations/events'
import { OwnWord } from '../../declarations/own_words'
import { PlatformSDK } from '../../platform/platform_sdk'
import { H5BaseDialog } from '../../ui/base/H5BaseDialog'
import { H5BaseView } from '../../ui/base/H5BaseView'
import { UICreater } from '../../ui/base/UICreater'
import { SetButtonTextIcon } from '../../ui/resources/Icon'
import { Toast } from '../../ui/Toast'
import { QuestionDialog } from '../../ui/windows/QuestionDialog'
import { GiftTiers, type TierRules } from './GiftTiers'
import type { InviteFriendCtrl } from './InviteFriendCtrl'
import { type InviteFriendData, InviteWord } from './InviteFriendData'
import { ShareLink } from './sharing'

export interface InvitationGiftView extends InvitationGiftViewScene {}
/** The gifts for invited friends, and the ways to the player's code and to those friends. */
export class InvitationGiftView extends H5BaseView {
  protected readonly code_caption: string = Caption.MyCode
  /**
   * A subclass sets its own code_caption and rules only after this class's constructor has
   * returned, so both have to be read in InitUI or later; read in the constructor they would still
   * be the base values.
   */
  protected readonly rules: TierRules = {}

  constructor(
    protected readonly ctrl: InviteFriendCtrl,
    protected readonly data: InviteFriendData,
  ) {
    super('InvitationGiftView')
    this.depth = ConfigUIDepth.UI_UP
    this.is_need_black_bg = this.is_need_close_bg = true
  }

  override InitUI(): void {
    const { data } = this
    this.lbl_close_tips.text = data.GetWords(InviteWord.CloseHint)
    this.lbl_tips.text = data.GetWords(InviteWord.TooYoungToInvite, data.GetInviteLevel())
    SetButtonTextIcon(this.btn_invite_code, this.code_caption)
    SetButtonTextIcon(this.btn_my_invite, Caption.MyInvites)
    new GiftTiers(this, this.list_gift, data, this.rules)
  }

  override InitEvent(): void {
    this.Tap(this.btn_invite_code, this.ClickInviteCode)
    this.Tap(this.btn_my_invite, () => this.ctrl.OpenMyInviteInfoView())
    this.Tap(this.btn_tips, () => UICreater.CreateLocalView(QuestionDialog, 'QT_INVITE').OpenView())
    this.Tap(this.btn_close, this.CloseView, UISoundType.UI_COMMON_VIEW)
    this.Listen(BaseEventType.REFILLED, this.AskBackend)
  }

  override OnDisplay(): void {
    // The draw that follows uses whatever the data already holds; the count's answer brings a
    // redraw of its own.
    this.AskBackend()
    this.UpdateView()
  }

  UpdateView(): void {
    this.list_gift.refresh()
    // The hint and the two buttons exclude each other. With an invite level of 30, a role of level
    // 29 sees the hint and one of level 30 the buttons. Without the table the invite level is 0,
    // so the buttons show.
    this.img_tips.visible = this.data.IsBelowInviteLevel()
    this.btn_invite_code.visible = this.btn_my_invite.visible = !this.img_tips.visible
  }

  protected AskBackend(): void {
    // This answer redraws only the views of invited friends; the gifts depend on the count below,
    // which the controller also passes on to the game server.
    this.ctrl.GetInviteFriendList()
    this.ctrl.GetInviteFriendCountInfo()
  }

  protected ClickInviteCode(): void {
    this.ctrl.OpenInviteCodeView()
  }
}

/** Overseas there are no codes: the app shares a link, and the web backend agrees to each gift. */
export class EnInvitationGiftView extends InvitationGiftView {
  protected override readonly code_caption = Caption.Invite
  /**
   * Both servers must agree before a row can be claimed. If the game server says RS_CAN_GET for a
   * tier that needs 5 friends while the backend counts 3, status gives RS_UNREACH; an index in the
   * backend's get_gift_info is already claimed whatever the game server says. The arrows read data
   * and ctrl when they are called, so later answers count.
   */
  protected override readonly rules: TierRules = {
    status: (index, needed) => this.data.GetEnInvitationGiftStatus(index, needed),
    claim: index => this.ctrl.GetEnInviteFriendReward(index),
  }

  protected override AskBackend(): void {
    // The friend list isn't needed here, as the view of invited friends asks for it whenever it is
    // displayed.
    this.ctrl.GetInviteFriendCountInfo()
  }

  protected override ClickInviteCode(): void {
    if (PlatformSDK.onNative || PlatformSDK.onWKWebView) ShareLink()
    else Toast(Lan(OwnWord.InviteInApp))
  }
}

export interface WxInvitationGiftView extends WxInvitationGiftViewScene {}
/** In a mini-game every friend counts, and each row invites with the host's card. */
export class WxInvitationGiftView extends H5BaseDialog {
  constructor(
    private readonly ctrl: InviteFriendCtrl,
    private readonly data: InviteFriendData,
  ) {
    super('WxInvitationGiftView')
    this.depth = ConfigDialogDepth.UID_POPUP
    this.is_show_effect = false
  }

  override InitUI(): void {
    const { ctrl, data } = this
    ctrl.GetInviteFriendCountInfo()
    this.lbl_close_tips.text = data.GetWords(InviteWord.CloseHint)
    // The total is also the figure that GetInviteFriendCountInfo reports to the game server from a
    // mini-game, so the two must change together. The arrow around OnDoSendMyInvite keeps a row's
    // arguments out of its `shared` parameter, which would be called as a function.
    const rules = { count: () => data.GetInviteFriendTotalNum(), invite: () => ctrl.OnDoSendMyInvite() }
    new GiftTiers(this, this.list_gift, data, rules)
  }

  override InitEvent(): void {
    this.Tap(this.btn_close, this.CloseView, UISoundType.UI_COMMON_VIEW)
    this.Listen(BaseEventType.REFILLED, () => this.ctrl.GetInviteFriendCountInfo())
  }

  UpdateView(): void {
    this.list_gift.refresh()
  }
}
