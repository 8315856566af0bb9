import { JsonConfigManager } from '../core/JsonConfigManager'
import { Global } from '../declarations/Global'
import { PublicClass } from '../declarations/PublicClass'
import { assign, Picture, type UiNode } from '../engine'
import { GameUtil } from '../platform/GameUtil'
import { hostPage } from '../platform/host_page'
import { PlatformConfig } from '../platform/platform_config'
import { PlatformSDK } from '../platform/platform_sdk'
import { HubPart } from './Hub'
import {
  COMMUNITY_FRAMES,
  GAMEPLAY_ICONS,
  type HubIcon,
  IsIconClosed,
  OUTSIDE_FRAMES,
  PAID_WIDGETS,
  RIGHT_FRAMES,
  RIGHT_ICONS,
  SCREEN_ICONS,
} from './icon_tables'
import { CommunityLink } from './icons/community'

/** From an icon's lower right corner to the lock's upper left. */
const LOCK = { right: 30, up: 62, size: 28 }
/** The apps that ask their players for opinions. */
const SURVEY_APPS = ['2001', '2002']

/** Nothing may be sold here, or reviewers are looking. */
export const IsPayHidden = (): boolean => GameUtil.IsIosShenhefu() || !GameUtil.IsWXSDKShowPay()

/** The icons that open features: which of them there are, which are closed, and what a tap does. */
export class MainIcons extends HubPart {
  private readonly locks = new Map<UiNode, Picture>()

  /** The menus close when one of their icons has opened something. */
  RegisterIcon(close_gameplay: () => void, close_right: () => void): void {
    this.ChooseIcons()
    this.Bind(SCREEN_ICONS)
    this.Bind(GAMEPLAY_ICONS, close_gameplay)
    this.Bind(RIGHT_ICONS, close_right)
  }

  /** Closed features lose their colours and bear a lock. */
  UpdateMainIconStatus(): void {
    if (!this.view.is_open) return
    for (const icon of [...SCREEN_ICONS, ...GAMEPLAY_ICONS, ...RIGHT_ICONS])
      this.ShowClosed(this.Comp(icon.widget), IsIconClosed(icon))
  }

  private ShowClosed(icon: UiNode, is_closed: boolean): void {
    icon.gray = is_closed
    let lock = this.locks.get(icon)
    if (!lock) {
      if (!is_closed) return
      lock = assign(new Picture(), { skin: 'rsl_img/lock.png', width: LOCK.size, height: LOCK.size })
      icon.add(lock.moveTo(icon.width - LOCK.right, icon.height - LOCK.up))
      this.locks.set(icon, lock)
    }
    lock.visible = is_closed
  }

  private Bind(icons: HubIcon[], opened?: () => void): void {
    for (const { widget, type } of icons) {
      this.Comp(widget).on('tap', this, () => {
        if (PublicClass.IconOpenFunc.OpenByIconType(type)) opened?.()
      })
    }
  }

  private ChooseIcons(): void {
    const { view } = this
    view.icon_wenjuan_bg.visible = SURVEY_APPS.includes(String(hostPage.LoginInfo?.app_id)) || Global.IsTestPlatform
    this.ChooseByChannel()
    for (const name of COMMUNITY_FRAMES) if (!CommunityLink(RIGHT_FRAMES[name])) view[name].visible = false
    if (IsPayHidden()) for (const name of [...PAID_WIDGETS, ...OUTSIDE_FRAMES]) view[name].visible = false
    const is_outside_host =
      (GameUtil.IsWXPlatform() && !PlatformSDK.onWxMiniGame) || (GameUtil.IsSQPlatform() && !PlatformSDK.onQQMiniGame)
    if (is_outside_host) view.icon_invite_gift_bg.visible = view.icon_share_activity_bg.visible = false
  }

  private ChooseByChannel(): void {
    const channels = JsonConfigManager.GetInstance().GetJson('minigame/config_main_navigate')?.right_menu_icon_visible
    const shown: Record<number, number> | undefined =
      (channels as Record<string, Record<number, number>> | undefined)?.[PlatformConfig.DitchName] ?? channels?.default
    if (!shown) return
    for (const name of Object.keys(RIGHT_FRAMES) as (keyof typeof RIGHT_FRAMES)[])
      this.view[name].visible = !!shown[RIGHT_FRAMES[name]]
  }
}
