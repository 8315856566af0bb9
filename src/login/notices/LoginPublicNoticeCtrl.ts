import { md5 } from 'js-md5'
import { CookieKey } from '../../core/CookieKey'
import { CookieLevelType, CookieWrapper } from '../../core/CookieWrapper'
import { JsonConfigManager } from '../../core/JsonConfigManager'
import { Channel } from '../../declarations/channels'
import { Global } from '../../declarations/Global'
import { PublicClass } from '../../declarations/PublicClass'
import { PhpNet } from '../../net/PhpNet'
import { GameUtil } from '../../platform/GameUtil'
import { BackendUrl, PlatformConfig } from '../../platform/platform_config'
import { Popups } from '../../ui/base/Popups'
import { Refill } from '../../ui/base/Refill'
import { UICreater } from '../../ui/base/UICreater'
import { MaintenanceStatus } from '../servers/server_records'
import { AwardState, LoginPublicNoticeData, type NoticeSection } from './LoginPublicNoticeData'
import { LoginPublicNoticeDialog } from './LoginPublicNoticeDialog'

const DIALOG = 'LoginPublicNoticeDialog'
const NOTICE = 'api/operate_notice.php'

/** The operator's notice to the players: from the web, else from the tables. */
export class LoginPublicNoticeCtrl {
  private static _Instance: LoginPublicNoticeCtrl | null = null
  private readonly data = new LoginPublicNoticeData()
  /** A server under maintenance was picked: its notice shows until the next reset. */
  private is_weihu_notice = false
  /** It has opened by itself since the role's login. A reconnect is no new visit. */
  private has_greeted = false

  static GetInstance(): LoginPublicNoticeCtrl {
    LoginPublicNoticeCtrl._Instance ??= new LoginPublicNoticeCtrl()
    return LoginPublicNoticeCtrl._Instance
  }

  private constructor() {
    UICreater.RegisterView(DIALOG, LoginPublicNoticeDialog, this)
    this.PhpGetNotice()
  }

  ResetData(back_to_login = true): void {
    if (back_to_login) this.has_greeted = false
    this.is_weihu_notice = false
    this.data.ResetData()
    this.PhpGetNotice()
  }

  OnSetSelectServer(server_status: MaintenanceStatus): void {
    // Who waits for its end has read it.
    if (server_status !== MaintenanceStatus.CLOSED || this.is_weihu_notice) return
    this.is_weihu_notice = true
    if (!this.IsDismissed()) this.OpenView()
  }

  OnMainUIOpened(): void {
    this.CheckOpenNoticeView()
  }

  SCUpdateNewsInfo(award_state: AwardState): void {
    this.data.SCUpdateNewsInfo(award_state)
    // What the login brings is told when the main screen is up.
    if (this.is_weihu_notice || !Global.IsRoleLoginComplete || Refill.IsRunning()) return
    this.has_greeted = false
    if (this.HasPhpNotice() || award_state === AwardState.ALLOW) this.CheckOpenNoticeView()
  }

  OpenView(): void {
    if (!GameUtil.IsIosShenhefu()) UICreater.OpenView(DIALOG)
  }

  /** Opens by itself only for players who know the game, and not again on a day on which they had enough of it. */
  CheckOpenNoticeView(): void {
    const level = PublicClass.MainRoleInfo.GetInstance().GetLevel()
    if (this.has_greeted || level < this.GetNoticeLevel() || GameUtil.IsQQShenhefu() || this.IsDismissed()) return
    if (!this.HasPhpNotice() && !this.GetContent().length) return
    const greet = () => {
      this.has_greeted = true
      this.OpenView()
    }
    Popups.Show(DIALOG, greet, true)
  }

  IsDismissed(): boolean {
    return CookieWrapper.GetInstance().GetSwitch(CookieLevelType.Common, CookieKey.LOGIN_PUBLIC_NOTICE)
  }

  SetDismissed(is_dismissed: boolean): void {
    CookieWrapper.GetInstance().SaveCommonDayCookie(CookieKey.LOGIN_PUBLIC_NOTICE, is_dismissed)
  }

  IsWeihuNotice(): boolean {
    return this.is_weihu_notice
  }

  HasPhpNotice(): boolean {
    return this.data.HasPhpNotice()
  }

  GetPhpNoticeData(): NoticeSection[] {
    return this.data.GetPhpNoticeData()
  }

  GetPhpNoticeTitle(): string {
    return this.data.GetPhpNoticeTitle()
  }

  GetNoticeLevel(): number {
    return this.GetConfig()?.notice_level ?? Number.POSITIVE_INFINITY
  }

  GetWords(key: number): string {
    return this.GetConfig()?.words[key] ?? ''
  }

  GetContent(): NoticeSection[] {
    return this.OfChannel(this.GetConfig()?.notice_content)
  }

  GetWeihuContent(): NoticeSection[] {
    return this.OfChannel(this.GetConfig()?.weihu_notice_content)
  }

  private OfChannel(content: Record<string, NoticeSection[]> = {}): NoticeSection[] {
    const map = this.GetConfig()?.platform_content_map ?? {}
    return content[map[PlatformConfig.DitchName] ?? map[Channel.Default] ?? ''] ?? []
  }

  private GetConfig() {
    return JsonConfigManager.GetInstance().GetJson('config_login_public_notice')
  }

  /** At each login, as pages live for days. The backend only answers who signs with the deployment's key. */
  private PhpGetNotice(): void {
    const { DitchName: ditch_name, NoticeKey } = PlatformConfig
    if (!NoticeKey) return
    const time = PublicClass.TimeUtil.ServerTime()
    const params = {
      action: 'get_code',
      ditch_name,
      time,
      package_name: PublicClass.PlatformAdapter.GetPackageName(),
      sign: md5(`${time}&${ditch_name}&${NoticeKey}`),
    }
    PhpNet.RequestPhp(BackendUrl(NOTICE), false, params, this, (code, _state, reply) => {
      if (code === 1 && reply && typeof reply === 'object') this.data.SetPhpNoticeData(reply)
    })
  }
}
