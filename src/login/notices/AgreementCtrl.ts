import { CookieKey } from '../../core/CookieKey'
import { CookieLevelType, CookieWrapper } from '../../core/CookieWrapper'
import { Lan } from '../../core/text/Language'
import { Caption } from '../../declarations/captions'
import { MessageBoxType } from '../../declarations/dialogs'
import { PublicClass } from '../../declarations/PublicClass'
import { Handler } from '../../engine'
import { GameUtil } from '../../platform/GameUtil'
import { hostPage } from '../../platform/host_page'
import { PlatformConfig } from '../../platform/platform_config'
import { PlatformSDK } from '../../platform/platform_sdk'
import { UICreater } from '../../ui/base/UICreater'
import { MessageBoxHtml } from '../../ui/windows/MessageBox'
import type { LoginView } from '../LoginView'
import { AgreementDialog, AgreementDialogType } from './AgreementDialog'

const DIALOG = 'AgreementDialog'
const QQ_REVIEW_SERVER = 9997
const DEFAULT_TEXTS = 1
const WORD_TITLE = 42
const TEXT_CONSENT = 3

/** Targets of the links in the login's texts. */
const LINKS: Record<string, AgreementDialogType | undefined> = {
  ckick_agreement: AgreementDialogType.Agreement,
  ckick_privacy: AgreementDialogType.Privacy,
}

/** Whether the player has to accept the agreements before entering, which only one host asks for, and their texts. */
export class AgreementCtrl {
  private static _Instance: AgreementCtrl | null = null
  private is_first_game = true
  private is_qq_minigame_shenhefu = false

  static GetInstance(): AgreementCtrl {
    AgreementCtrl._Instance ??= new AgreementCtrl()
    return AgreementCtrl._Instance
  }

  private constructor() {
    UICreater.RegisterView(DIALOG, AgreementDialog, this)
  }

  ResetData(): void {
    this.is_first_game = true
    this.is_qq_minigame_shenhefu = false
  }

  /** On the host's review server newcomers are asked too; elsewhere only players who have a role somewhere. */
  OnSetSelectServerList(): void {
    if (!PlatformSDK.onQQMiniGame) return
    const servers = PublicClass.SelectServerCtrl.GetInstance().GetData().GetServiceList() ?? []
    const review = servers.findIndex(({ server_id }) => server_id === QQ_REVIEW_SERVER)
    this.is_qq_minigame_shenhefu = review >= 0
    const counted = review >= 0 ? servers.slice(0, review + 1) : servers
    this.is_first_game = !counted.some(({ role_info }) => role_info)
    const is_asked = this.is_first_game ? this.is_qq_minigame_shenhefu : !this.HasConsent()
    if (is_asked) this.OpenMessageBox()
    UICreater.GetOpenedView<LoginView>('LoginView')?.UpdateUserAgreement()
  }

  IsFirstGame(): boolean {
    return this.is_first_game
  }

  IsQQMiniGameShenhefu(): boolean {
    return PlatformSDK.onQQMiniGame && this.is_qq_minigame_shenhefu
  }

  /** The player has ticked the login screen's box on this device. */
  HasConsent(): boolean {
    return CookieWrapper.GetInstance().GetSwitch(CookieLevelType.Common, CookieKey.USER_AGREEMENT_PRIVACY)
  }

  OpenView(dialog_type: AgreementDialogType): void {
    if (GameUtil.IsIosShenhefu()) return
    const dialog = UICreater.CreateView<AgreementDialog>(DIALOG)
    if (!dialog || dialog.is_open || dialog.is_loading) return
    dialog.SetDialogType(dialog_type)
    dialog.OpenDialog()
  }

  /** The player tapped a link in one of the login's texts. */
  OpenLink(href: string): void {
    const dialog_type = LINKS[href]
    if (dialog_type !== undefined) this.OpenView(dialog_type)
  }

  OpenMessageBox(): void {
    if (!PublicClass.LoginHelper.GetInstance().IsLoginViewOpen()) return
    const [text, title] = [this.GetWords(TEXT_CONSENT), Lan(WORD_TITLE)]
    const box = UICreater.CreateLocalView(MessageBoxHtml, text, 'center', MessageBoxType.OK_CANCEL, title, 0, true)
    box.is_need_click_bg = false
    box
      .SetRightBtnStyle({ skin: 'rsl_img/btn1-1.png', text_icon: Caption.Confirm, is_need_close: true })
      .SetLeftBtnStyle({ skin: 'rsl_img/btn1-3.png', text_icon: Caption.Decline, is_need_close: true })
      .BindLeftEvent(new Handler(this, () => (hostPage.QuitGame as (() => void) | undefined)?.()))
      .BindLinkEvent(new Handler(this, this.OpenLink))
      .OpenView()
  }

  GetWords(key: number): string {
    return this.GetLoginWords()?.user_agreement_words[key] ?? ''
  }

  GetAgreementContent(): string {
    return this.GetText(this.GetLoginWords()?.user_agreement)
  }

  GetPrivacyContent(): string {
    return this.GetText(this.GetLoginWords()?.privacy_policy)
  }

  /** Channels without texts of their own share the first. */
  private GetText(texts: Record<string, string[]> = {}): string {
    const set = this.GetLoginWords()?.platform_words_map[PlatformConfig.DitchName] || DEFAULT_TEXTS
    return (texts[set] ?? []).join('<br>')
  }

  private GetLoginWords() {
    return PublicClass.LoginHelper.GetInstance().GetLoginWords()
  }
}
