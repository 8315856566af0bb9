import type { UpdateHeadViewScene } from '../../../generated/scenes'
import { Caption } from '../../declarations/captions'
import { clock } from '../../engine'
import { hostPage } from '../../platform/host_page'
import { PlatformAdapter } from '../../platform/PlatformAdapter'
import { PlatformSDK } from '../../platform/platform_sdk'
import { H5BaseView } from '../../ui/base/H5BaseView'
import { SetButtonTextIcon, SetIcon } from '../../ui/resources/Icon'
import { ChangeHead, CopyName, DEFAULT_HEAD, ShowOwnHead, UploadHead } from './own_head'

/** By then the server has the photo, or never will: no shell tells that an upload has failed. */
const PREVIEW_TIME = 30_000

/** These shells offer their resized copy as a file of the game. */
const HasPreview = () => !PlatformSDK.onNativeEngineiOS && (PlatformSDK.onNative || PlatformSDK.onWKWebView)

export interface UpdateHeadView extends UpdateHeadViewScene {}
/** Puts a photo in the place of the role's head, or the hero's own face again. */
export class UpdateHeadView extends H5BaseView {
  private is_preview_shown = false

  constructor() {
    super('UpdateHeadView')
  }

  override InitUI(): void {
    SetButtonTextIcon(this.btn_upload, Caption.Library)
    SetButtonTextIcon(this.btn_paizhao, Caption.Camera)
    this.UpdateAvatar()
  }

  override InitEvent(): void {
    this.btn_upload.on('tap', this, () => PlatformAdapter.OpenPhotoLibrary(this, this.OnPaizhaoCallback))
    this.btn_paizhao.on('tap', this, () => PlatformAdapter.OpenCamera(this, this.OnPaizhaoCallback))
    this.btn_resume.on('tap', this, this.OnResumeClick)
  }

  UpdateAvatar(): void {
    if (!this.is_preview_shown) ShowOwnHead(this.img_head)
  }

  private OnPaizhaoCallback(): void {
    const { isSucceed, tmp_file_name } = hostPage.OpenPhotoLibrary ?? {}
    if (!isSucceed || !tmp_file_name) return
    UploadHead(tmp_file_name, this.ShowHead)
    this.is_preview_shown = HasPreview()
    if (!this.is_preview_shown) return
    SetIcon(this.img_head, `custom_image_head/${CopyName(tmp_file_name)}`)
    clock.once(PREVIEW_TIME, this, this.ShowHead)
  }

  private OnResumeClick(): void {
    this.is_preview_shown = false
    ShowOwnHead(this.img_head, DEFAULT_HEAD)
    ChangeHead(DEFAULT_HEAD, this.ShowHead)
  }

  /** As the server has it. */
  private readonly ShowHead = (): void => {
    this.is_preview_shown = false
    if (this.is_open) this.UpdateAvatar()
  }
}
