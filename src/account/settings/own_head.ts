import { Global } from '../../declarations/Global'
import { OwnWord } from '../../declarations/own_words'
import { PublicClass } from '../../declarations/PublicClass'
import type { Picture } from '../../engine'
import { PhpNet } from '../../net/PhpNet'
import { PlatformAdapter } from '../../platform/PlatformAdapter'
import { AvatarUrl } from '../../platform/platform_config'
import { PlatformSDK } from '../../platform/platform_sdk'
import { IN_RHYTHM, OneRequest } from '../../ui/OneRequest'
import { SetIcon } from '../../ui/resources/Icon'
import { CommonHead } from '../../ui/widgets/CommonHead'
import { Warn } from '../tell'

export const DEFAULT_HEAD = 1
/** These versions of the iOS app lack the way to the photos. */
const APPS_WITHOUT_PHOTOS = ['1.1.4', '1.1.9']
const SIZE = 250
const QUALITY = 70

const role = () => PublicClass.MainRoleInfo.GetInstance()

export function ShowOwnHead(img: Picture, avatar = role().GetMainRoleAvatar()): void {
  const profession = role().GetMainRoleProfessional()
  CommonHead.GetInstance().UpdateHead(img, role().GetMainRoleId(), avatar, profession)
  // The common picture of the hero's own face is too small for these frames.
  if (avatar === DEFAULT_HEAD) SetIcon(img, `${Global.UIIconDirPath}setting/head_${profession}.png`)
}

export function CanChangeHead(): boolean {
  if (Global.IsTestPlatform) return true
  const is_ios_app = PlatformSDK.onNativeEngineiOS || PlatformSDK.onWKWebView
  return !PlatformSDK.onMiniGame && !(is_ios_app && APPS_WITHOUT_PHOTOS.includes(PlatformAdapter.GetVersionName()))
}

/** `failed` runs when the head stays as it is. */
export function ChangeHead(avatar: number, failed: () => void): void {
  new OneRequest(IN_RHYTHM).Send(() => PublicClass.ProtocalRoleOperate.GetInstance().CSRoleChangeAvatar(avatar), failed)
}

/** Each upload takes the next number, so that everybody fetches the picture anew. */
export const GetNewAvatar = (avatar: number): number =>
  avatar < Global.CustomAvaterMin || avatar >= Global.CustomAvaterMax ? Global.CustomAvaterMin : avatar + 1

/** The picked file's name comes from outside: no folder and no odd character goes on into paths and orders. */
export const CopyName = (picked: string): string => `xxx_${picked.replace(/^.*[\\/]/s, '').replace(/[^\w.-]/g, '')}`

/**
 * Shrinks a picked photo and uploads it. The role takes it as its head only once it has arrived. `failed` also runs when
 * the server refuses it then.
 */
export function UploadHead(picked: string, failed: () => void): void {
  const id = role().GetMainRoleId().Clone()
  const old_avatar = role().GetMainRoleAvatar()
  const avatar = GetNewAvatar(old_avatar)
  const filename = CopyName(picked)
  PlatformAdapter.ResizeJpegImage(picked, filename, SIZE, SIZE, QUALITY)
  const order = {
    url: PhpNet.FullAddress(AvatarUrl('avatar_pic/post_pic.php')),
    filename,
    s_id: String(id.server_id),
    plat_id: String(id.platform_id),
    role_id: String(id.role_id),
    avatar_id: String(avatar),
    old_avatar_id: String(old_avatar),
    ticket: PhpNet.GetTicket(),
  }
  PlatformAdapter.UploadImage(order, order, has_arrived => {
    if (!id.Equal(role().GetMainRoleId())) return
    if (has_arrived) ChangeHead(avatar, failed)
    else {
      Warn(OwnWord.HeadNotUploaded)
      failed()
    }
  })
}
