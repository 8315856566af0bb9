import type { Protocal } from '../../net/Protocal'
import { ProtocalBase } from '../../net/ProtocalBase'
import { LoginPublicNoticeCtrl } from './LoginPublicNoticeCtrl'

export class ProtocalLoginPublicNotice extends ProtocalBase {
  private static _Instance: ProtocalLoginPublicNotice | null = null

  static GetInstance(): ProtocalLoginPublicNotice {
    ProtocalLoginPublicNotice._Instance ??= new ProtocalLoginPublicNotice()
    return ProtocalLoginPublicNotice._Instance
  }

  private constructor() {
    super()
    this.RegisterProtocal(3834, this.SCUpdateNewsInfo)
  }

  /** An item and its count follow, which nobody can claim. */
  private SCUpdateNewsInfo(message: Protocal): void {
    const [award_state] = message.ReadFMT('iii')
    LoginPublicNoticeCtrl.GetInstance().SCUpdateNewsInfo(award_state)
  }
}
