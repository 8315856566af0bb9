import { ConfigPhp } from '../../declarations/ConfigPhp'
import { Global } from '../../declarations/Global'
import { PublicClass } from '../../declarations/PublicClass'
import { assign, Picture } from '../../engine'
import { PhpNet } from '../../net/PhpNet'
import type { RoleId } from '../../net/RoleId'
import { hostPage } from '../../platform/host_page'
import { AvatarUrl, BackendUrl } from '../../platform/platform_config'
import { PlatformSDK } from '../../platform/platform_sdk'
import { SetIcon } from '../resources/Icon'

type Missing = null | undefined
type Found = (url: string) => void

/** What a role's avatar number says; from `CustomAvaterMin` to `CustomAvaterMax` it counts the uploaded pictures. */
const DEFAULT_HEAD = 1
const HOST_HEAD = 2

/** The address of a role's picture, or who waits for it. */
interface Address {
  avatar: number
  url: string | null
  waiting: Found[]
}

const IsUploaded = (avatar: number) => avatar >= Global.CustomAvaterMin && avatar <= Global.CustomAvaterMax
const IsOwn = (role_id: RoleId) => role_id.Equal(PublicClass.MainRoleInfo.GetInstance().GetMainRoleId())

/** Draws the heads of roles: the profession's own, the account's at the game's host, or one that the player uploaded. */
export class CommonHead {
  private static _Instance: CommonHead | null = null
  /** By the `RoleId` of a role's record: a list that draws the record again doesn't ask again. */
  private readonly addresses = new WeakMap<RoleId, Address>()
  /** What each image shows now, because cells of lists go on to other roles before answers come. */
  private readonly wanted = new WeakMap<Picture, object>()

  static GetInstance(): CommonHead {
    CommonHead._Instance ??= new CommonHead()
    return CommonHead._Instance
  }

  CreateHead(role_id: RoleId, avatar: number, professional: number, width: number, height: number): Picture {
    const img = assign(new Picture(), { name: `CreateHead_${role_id.GetKey()}`, width, height })
    this.UpdateHead(img, role_id, avatar, professional)
    return img
  }

  UpdateHead(img: Picture | Missing, role_id: RoleId | Missing, avatar: number, professional: number): void {
    if (!img || img.destroyed) return
    const wanted = {}
    this.wanted.set(img, wanted)
    // After the default head uploads are counted from the start: an old number may then mean another picture.
    if (avatar === DEFAULT_HEAD && role_id) this.addresses.delete(role_id)
    if (avatar === DEFAULT_HEAD) SetIcon(img, this.GetDefaultHead(professional))
    if (avatar !== HOST_HEAD && !IsUploaded(avatar)) return
    SetIcon(img, '')
    if (!role_id) return
    this.FindAddress(role_id, avatar, professional, url => {
      if (this.wanted.get(img) === wanted) SetIcon(img, url)
    })
  }

  GetDefaultHead(professional: number): string {
    return `${Global.UIIconDirPath}head/${professional}.png`
  }

  private FindAddress(role_id: RoleId, avatar: number, professional: number, found: Found): void {
    const own_url = hostPage.LoginInfo?.avatarUrl
    if (avatar === HOST_HEAD && PlatformSDK.onMiniGame && own_url && IsOwn(role_id)) {
      found(WithSize(own_url))
      return
    }
    const known = this.addresses.get(role_id)
    if (known?.avatar === avatar) {
      if (known.url === null) known.waiting.push(found)
      else found(known.url)
      return
    }
    const address: Address = { avatar, url: null, waiting: [found] }
    this.addresses.set(role_id, address)
    const answered = (url: string | null) => {
      address.url = url
      for (const call of address.waiting.splice(0)) if (url !== null) call(url)
      // What the host couldn't tell is asked again when the role is drawn next.
      if (url === null && this.addresses.get(role_id) === address) this.addresses.delete(role_id)
    }
    if (avatar === HOST_HEAD) AskHost(role_id, url => answered(url && WithSize(url)))
    else AskUploaded(role_id, avatar, url => answered(url || this.GetDefaultHead(professional)))
  }
}

const WithSize = (url: string) => url + (PlatformSDK.onQQMiniGame ? '/100' : '/132')

function AskHost(role_id: RoleId, answered: (url: string | null) => void): void {
  const id = String(role_id.GetRoleId())
  PhpNet.RequestPhp(BackendUrl(ConfigPhp.GetAvatar), false, { role_list: id }, {}, (_code, reply) => {
    answered(ReadUrl(reply, id))
  })
}

function ReadUrl(reply: string | undefined, id: string): string | null {
  try {
    return JSON.parse(reply ?? '')?.[id] || null
  } catch {
    return null
  }
}

/** Others see a picture when it has been approved, its owner before. */
function AskUploaded(role_id: RoleId, avatar_id: number, answered: (url: string | null) => void): void {
  const { role_id: id, platform_id: plat_id, server_id: s_id } = role_id
  const url = AvatarUrl('gameapi/get_avatar_url.php')
  PhpNet.RequestPhp(url, false, { role_id: id, plat_id, s_id, avatar_id }, null, (_code, state, picture) => {
    const is_shown = state === '0' && (Number(picture?.is_check) === 1 || IsOwn(role_id))
    answered(is_shown ? picture?.avatar_url : null)
  })
}
