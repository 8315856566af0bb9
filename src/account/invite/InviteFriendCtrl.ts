/*
 * Runs invitations and the daily share between two servers. Requests to the web backend end in
 * callbacks that store the answer in one InviteFriendData and, where a screen depends on it,
 * redraw that screen. The game server's news comes in from ProtocalInviteFriend through
 * SetDailyShareInfo and SetInvitationGiftInfo. The views get this controller and its data when
 * they are registered, so they all read the same state. Platform checks decide which requests a
 * login sends and which edition of a view opens.
 */
import { CookieKey } from '../../core/CookieKey'
import { CookieWrapper } from '../../core/CookieWrapper'
import { LogUtil } from '../../core/logs/LogUtil'
import { FunctionRemindType } from '../../declarations/FunctionRemindType'
import { ALREADY_BOUND, DAILY_SHARE, InviteRewardStatus, SUCCESS } from '../../declarations/features/invites'
import { IconType } from '../../declarations/IconType'
import { PublicClass } from '../../declarations/PublicClass'
import { ProtocalLogin } from '../../login/session/ProtocalLogin'
import { StructSize } from '../../net/StructSize'
import { GameUtil } from '../../platform/GameUtil'
import { hostPage } from '../../platform/host_page'
import { PlatformAdapter } from '../../platform/PlatformAdapter'
import { PlatformSDK } from '../../platform/platform_sdk'
import { H5BaseCtrl } from '../../ui/base/H5BaseCtrl'
import { UICreater } from '../../ui/base/UICreater'
import { Toast } from '../../ui/Toast'
import { CommonBGDialog, Redraw } from '../../ui/windows/CommonBGDialog'
import { CheckBaseOpen, GetEdition } from './editions'
import { InputInviteCodeView } from './InputInviteCodeView'
import { EnInvitationGiftView, InvitationGiftView, WxInvitationGiftView } from './InvitationGiftView'
import { InviteCodeView } from './InviteCodeView'
import { InviteFriendData, InviteWord } from './InviteFriendData'
import { RequestInvite } from './invite_requests'
import { EnMyInviteInfoView, MyInviteInfoView } from './MyInviteInfoView'
import { ProtocalInviteFriend } from './ProtocalInviteFriend'
import { ShareActivityDialog } from './ShareActivityDialog'
import { ShareCard } from './sharing'

/**
 * These are the keys of the inner views, not of the dialogs that frame them. Either edition may be
 * the open one, so callers check or redraw both.
 */
const MY_INVITES = ['MyInviteInfoView', 'EnMyInviteInfoView']

const wire = () => ProtocalInviteFriend.GetInstance()
const IsOpen = (icon: IconType) =>
  CheckBaseOpen() && PublicClass.NewFunctionNoticeCtrl.GetInstance().CheckFunctionOpen(icon, false)

/** An icon's dot also shows on the menu that holds it. */
function CheckRemind(kind: FunctionRemindType): void {
  const reminds = PublicClass.FunctionRemindCtrl.GetInstance()
  reminds.CheckRemind(FunctionRemindType.MAIN_NAVIGATE_BTN_MENU)
  reminds.CheckRemind(kind)
}

/** Invitations and the daily share. Codes and counts are the web backend's, the rewards the game server's. */
export class InviteFriendCtrl extends H5BaseCtrl {
  private static _Instance: InviteFriendCtrl | null = null
  private readonly data = new InviteFriendData()

  /**
   * The constructor registers the views and hands them its data, so a second instance would
   * register them again with a state of its own.
   */
  static GetInstance(): InviteFriendCtrl {
    InviteFriendCtrl._Instance ??= new InviteFriendCtrl()
    return InviteFriendCtrl._Instance
  }

  private constructor() {
    super()
    const { data } = this
    // What follows the class has to match its constructor: InviteCodeView takes the data alone,
    // the other views here the controller and the data.
    UICreater.RegisterView('ShareActivityDialog', ShareActivityDialog, this, data)
    UICreater.RegisterView('InvitationGiftView', InvitationGiftView, this, data)
    UICreater.RegisterView('WxInvitationGiftView', WxInvitationGiftView, this, data)
    UICreater.RegisterView('EnInvitationGiftView', EnInvitationGiftView, this, data)
    UICreater.RegisterView('InviteCodeView', InviteCodeView, data)
    UICreater.RegisterView('InputInviteCodeView', InputInviteCodeView, this, data)
    UICreater.RegisterView('MyInviteInfoView', MyInviteInfoView, this, data)
    UICreater.RegisterView('EnMyInviteInfoView', EnMyInviteInfoView, this, data)
    // The dialog titles are read here and not again, so the invite table must be loaded before the
    // first GetInstance; without it GetWords falls back to an empty text.
    const my_invites = data.GetWords(InviteWord.MyInvitesTitle)
    // A framing dialog finds its content by key, so the first entry of each array must be a key
    // registered above.
    UICreater.RegisterView('invite_code_dialog', CommonBGDialog, [
      'InviteCodeView',
      data.GetWords(InviteWord.MyCodeTitle),
      525,
      313,
    ])
    UICreater.RegisterView('input_invite_code_dialog', CommonBGDialog, [
      'InputInviteCodeView',
      data.GetWords(InviteWord.InputTitle),
      521,
      313,
    ])
    UICreater.RegisterView('my_invite_info_dialog', CommonBGDialog, ['MyInviteInfoView', my_invites, 589, 700])
    UICreater.RegisterView('en_my_invite_info_dialog', CommonBGDialog, ['EnMyInviteInfoView', my_invites, 589, 591])
  }

  GetData(): InviteFriendData {
    return this.data
  }

  /**
   * Only the state inside the data object is replaced. The object itself stays, so the views keep
   * a valid reference.
   */
  ResetData(): void {
    this.data.ResetData()
  }

  override OnLoginComplete(): void {
    if (ProtocalLogin.GetInstance().is_create_role || this.WXIsLoginBind()) this.OnDoInviteBySomeOne()
    // The list is asked for when its dialog opens, and that may have stayed open over a reconnect.
    if (MY_INVITES.some(view_key => UICreater.IsViewOpen(view_key))) this.GetInviteFriendList()
    // The first match wins. A mini-game asks for the code only, as its gift dialog asks for the
    // count; overseas there are no codes, so only the count is needed; the WX platform outside a
    // mini-game asks for nothing. The rest need all three, the last one to learn of a bond made
    // earlier.
    if (PlatformSDK.onMiniGame) this.GetInviteFriendCode()
    else if (GameUtil.IsENPlatform()) this.GetInviteFriendCountInfo()
    else if (!GameUtil.IsWXPlatform()) {
      this.GetInviteFriendCode()
      this.GetInviteFriendCountInfo()
      this.CheckBindInviteFriendCode()
    }
  }

  /** A code that didn't come at the login is asked for again. */
  override OnLevelChange(): void {
    if (!GameUtil.IsWXPlatform() && !GameUtil.IsENPlatform() && !this.data.GetMyInviteCode()) this.GetInviteFriendCode()
  }

  /** Once a day, until the player has looked at the gifts. */
  GetInvitationGiftRemind(): boolean {
    // OpenInvitationGiftView writes this mark under the same key. A missing value counts as not
    // seen.
    const is_seen = CookieWrapper.GetInstance().GetRoleCookie(CookieKey.INVITATION_GIFT_REMIND) === 1
    return !is_seen && IsOpen(IconType.InvitationGift)
  }

  GetShareActivityRemind(): boolean {
    // The dot stays both before sharing and while a reward waits to be claimed; only the claimed
    // state puts it out.
    return this.data.GetDailyShareStatus() !== InviteRewardStatus.RS_ALREADY_GET && IsOpen(IconType.ShareActivity)
  }

  /** Where codes are typed, a young role is first asked for its friend's. */
  OpenInvitationView(): void {
    if (GameUtil.IsENPlatform() || PlatformSDK.onMiniGame) this.OpenInvitationGiftView()
    else if (GameUtil.IsWXPlatform() || GameUtil.IsSQPlatform()) return
    else if (this.data.IsBelowInviteLevel()) UICreater.OpenView('input_invite_code_dialog')
    else this.OpenInvitationGiftView()
  }

  OpenInvitationGiftView(): void {
    const view = UICreater.CreateView(GetEdition().gift_view)
    // A view that is already open is left alone, so neither the cookie nor the dots are touched
    // again.
    if (!view || view.is_open) return
    // The cookie has to be saved before the check below, because GetInvitationGiftRemind reads it;
    // the other way round the dot would stay lit.
    CookieWrapper.GetInstance().SaveRoleDayCookie(CookieKey.INVITATION_GIFT_REMIND, 1)
    CheckRemind(FunctionRemindType.ICON_INVITE_GIFT)
    view.OpenView()
  }

  OpenShareActivityDialog(): void {
    UICreater.OpenView('ShareActivityDialog')
  }

  OpenInviteCodeView(): void {
    UICreater.OpenView('invite_code_dialog')
  }

  OpenMyInviteInfoView(): void {
    UICreater.OpenView(GameUtil.IsENPlatform() ? 'en_my_invite_info_dialog' : 'my_invite_info_dialog')
  }

  SetDailyShareInfo(daily_status: InviteRewardStatus): void {
    // The data comes first, since both the dialog and the dot check read the new status from it.
    this.data.SetDailyShareInfo(daily_status)
    Redraw('ShareActivityDialog')
    CheckRemind(FunctionRemindType.ICON_SHARE_ACTIVITY)
  }

  SetInvitationGiftInfo(status_list: InviteRewardStatus[]): void {
    this.data.SetInvitationGiftInfo(status_list)
    Redraw(GetEdition().gift_view)
  }

  GetInviteFriendCode(): void {
    RequestInvite('get_code', {}, ({ msg, data }) => {
      // String keeps the length test in GetCodeRefusal working even if the code comes as a number.
      // A failed request leaves the held code alone, and a success without a code counts as none,
      // so OnLevelChange asks again.
      if (msg === SUCCESS) this.data.SetMyInviteCode(String(data?.code ?? ''))
    })
  }

  GetInviteFriendCountInfo(): void {
    RequestInvite('invite_statis', {}, ({ msg, data }) => {
      if (msg !== SUCCESS) return
      // This must come before the count is taken, because both getters read it back. With an
      // invite_count of 7 and an over_20 of 3, a mini-game reports 7 to the game server and any
      // other host 3; an answer without data reports 0.
      this.data.SetInviteFriendCountInfo(data ?? {})
      const count = PlatformSDK.onMiniGame ? this.data.GetInviteFriendTotalNum() : this.data.GetEffectiveInviteNum()
      wire().CSInviteFriendUpdateData(count)
      Redraw(GetEdition().gift_view)
      Redraw(...MY_INVITES)
    })
  }

  GetInviteFriendList(): void {
    RequestInvite('invite_list', { nums: StructSize.MAX_INVITE_FRIEND_SHOW_NUM }, ({ msg, data, alread_bind }) => {
      if (msg === SUCCESS) {
        // An inviter with a role_id also marks the role as bound, so this answer can establish the
        // bond without check_bind.
        this.data.SetInviteFriendList(data?.invite_me ?? {}, data?.list ?? [])
        Redraw(...MY_INVITES)
      } else if (msg && alread_bind) this.Say(InviteWord.BoundElsewhere)
    })
  }

  /** A mini-game binds without being asked to, so it keeps its failures to itself. */
  BindInviteFriendCode(code: string | undefined): void {
    // A mini-game started without an invite code in its query ends here, with no request sent.
    if (!code) return
    RequestInvite('bind_code', { code }, ({ msg, data }) => {
      // The false doesn't deny the bond: this answer has no flag of its own, so
      // SetInviteFriendBindInfo goes by its code_role_id, and a bond already known stays.
      if (msg === SUCCESS) this.data.SetInviteFriendBindInfo(false, data ?? {})
      else if (!PlatformSDK.onMiniGame)
        this.Say(msg === ALREADY_BOUND ? InviteWord.AlreadyBound : InviteWord.BindFailed)
      // Runs after a failure too, so the view always matches the data once an answer is in.
      Redraw('InputInviteCodeView')
    })
  }

  /** Overseas the web backend agrees to a gift before the game server gives it. */
  GetEnInviteFriendReward(index: number): void {
    // The same index goes to both servers, so they must number the gifts alike. A refusal ends
    // here, and the game server is never asked.
    RequestInvite('get_gift', { gift: index }, ({ msg }) => {
      if (msg === SUCCESS) wire().CSGetInvitationGiftReq(index)
    })
  }

  /** Shares as far as the host can and asks for the day's reward. The server gives it once, however often asked. */
  ShareDaily(): void {
    const claim = () => wire().CSDailyShareGetRewardReq(DAILY_SHARE)
    const shared = () => {
      this.Say(InviteWord.Shared)
      claim()
    }
    // In this state the sharing is done and only the reward is open, so nothing is shared a second
    // time.
    if (this.data.GetDailyShareStatus() === InviteRewardStatus.RS_CAN_GET) claim()
    else if (PlatformSDK.onMiniGame) this.OnDoSendMyInvite(claim)
    else {
      const { onX5, onWKWebView, onNativeEngineiOS } = PlatformSDK
      if (onX5 || onWKWebView || onNativeEngineiOS) PlatformAdapter.ShareFaceBook(this, shared)
      // Runs on every host that gets here, even one with no way to share, so the toast and the
      // claim don't wait for a callback.
      shared()
    }
  }

  /** The host never tells what became of a card, so `shared` runs at once. */
  OnDoSendMyInvite(shared?: () => void): void {
    // If ShareCard returns false, no claim follows. The rows of the gift dialog pass no callback,
    // so for them the card is all that happens.
    if (ShareCard(this.data.GetMyInviteCode())) shared?.()
  }

  /** Whether a mini-game's start query counts at every login, not only at a new role's. */
  WXIsLoginBind(): boolean {
    // A missing table counts as no, which leaves only new roles to be bound at login.
    return this.data.GetConfig()?.wx_is_login_bind === 1
  }

  OnDoInviteBySomeOne(): void {
    if (PlatformSDK.onMiniGame) this.BindInviteFriendCode(hostPage.WXQuery?.invite_code)
  }

  AppsFlyerReward(is_create_role: boolean): void {
    if (!GameUtil.IsENPlatform()) return
    LogUtil.Info('InviteFriendCtrl', 'AppsFlyerReward', is_create_role)
    PlatformAdapter.AppsFlyerReward()
  }

  private CheckBindInviteFriendCode(): void {
    RequestInvite('check_bind', { code: 'default' }, ({ msg, data }) => {
      if (msg !== SUCCESS) return
      // Unlike the answer to bind_code, this one carries a flag, and a missing flag counts as
      // false. The code_info supplies the friend's name that InputInviteCodeView shows.
      this.data.SetInviteFriendBindInfo(!!data?.is_bind, data?.code_info ?? {})
      Redraw('InputInviteCodeView')
    })
  }

  private Say(word: InviteWord): void {
    Toast(this.data.GetWords(word))
  }
}
