import { Channel } from '../declarations/channels'
import { Global } from '../declarations/Global'
import { loader, type Picture } from '../engine'
import { hostPage } from '../platform/host_page'
import { PlatformConfig } from '../platform/platform_config'
import { PlatformSDK } from '../platform/platform_sdk'
import { ScreenAdaptation } from '../ui/layout/ScreenAdaptation'
import { SetIcon } from '../ui/resources/Icon'

/** Screens that are wider than the design get a picture with more land at its sides. */
export const GetBackdropPath = (name: string): string =>
  `${Global.UIIconDirPath}${name}${Global.FIT_HEIGHT ? '_wide' : ''}.png`

/** Some hosts' start pages show the login's picture before the game begins. */
export const GetLoginBackdrop = (): string =>
  PlatformSDK.onMiniGame && !hostPage.use_cdn_bg ? 'img/login_bg.png' : GetBackdropPath('login/login_bg')

/** The game's name, as the channel writes it. */
export const GetLogoPath = (channel = PlatformConfig.DitchName): string => `resource/${channel}/loading_logo.png`
const OWN_LOGO = GetLogoPath(Channel.Default)

/** A channel without a logo shows ours. */
export function ShowLogo(logo: Picture): void {
  const path = GetLogoPath()
  loader.load(path, { done: ok => (logo.skin = ok ? path : OWN_LOGO) })
}

/** Fills the whole screen with a picture. */
export function ShowBackdrop(bg: Picture, path: string): void {
  loader.load(path, {
    done: ok => {
      // What the scene has shown so far stays until the new picture is there.
      if (!ok) {
        loader.once('retry', bg, ShowBackdrop, bg, path)
        return
      }
      SetIcon(bg, path)
      ScreenAdaptation.ToBeBackground(bg)
    },
  })
}
