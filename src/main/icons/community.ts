import { IconType } from '../../declarations/IconType'
import { GameUtil } from '../../platform/GameUtil'
import { PlatformConfig } from '../../platform/platform_config'

/** The address behind one of the icons that lead to the game's pages elsewhere, if the deployment names it. */
export function CommunityLink(icon: IconType): string | undefined {
  const { facebook, facebook_en, survey, discord } = PlatformConfig.CommunityLinks ?? {}
  const links: Partial<Record<IconType, string>> = {
    [IconType.IconFacebook]: GameUtil.IsENPlatform() ? facebook_en : facebook,
    [IconType.IconWenjuan]: survey,
    [IconType.IconDiscord]: discord,
  }
  return links[icon]
}
