import type { RechargeGuideDialogScene } from '../../generated/scenes'
import { ConfigDialogDepth } from '../declarations/depths'
import { PublicClass } from '../declarations/PublicClass'
import { GameUtil } from '../platform/GameUtil'
import { PlatformAdapter } from '../platform/PlatformAdapter'
import { H5BaseDialog } from '../ui/base/H5BaseDialog'

export interface RechargeGuideDialog extends RechargeGuideDialogScene {}

/** Where the host takes no payment: how to pay elsewhere, with the role's id to copy. */
export class RechargeGuideDialog extends H5BaseDialog {
  constructor() {
    super('RechargeGuideDialog')
    this.depth = ConfigDialogDepth.UID_POPUP
    this.is_show_effect = false
  }

  override InitEvent(): void {
    this.Tap(this.btn_copy, () => {
      const { server_id, role_id } = PublicClass.MainRoleInfo.GetInstance().GetOriginalRoleId()
      PlatformAdapter.CopyText(GameUtil.GetEncryptionID(server_id, role_id))
    })
  }
}
