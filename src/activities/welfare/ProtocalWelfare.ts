import { PublicClass } from '../../declarations/PublicClass'
import type { Protocal } from '../../net/Protocal'
import { ProtocalBase } from '../../net/ProtocalBase'
import { StructSize } from '../../net/StructSize'

/** Rewards that the game gives away. */
export class ProtocalWelfare extends ProtocalBase {
  private static _Instance: ProtocalWelfare | null = null

  static GetInstance(): ProtocalWelfare {
    ProtocalWelfare._Instance ??= new ProtocalWelfare()
    return ProtocalWelfare._Instance
  }

  private constructor() {
    super()
    this.RegisterProtocal(1630, this.SCNewFunctionPreviewReward)
  }

  CSNewFunctionPreviewRewardReq(index: number): void {
    this.Send(1659, 'i', index)
  }

  private SCNewFunctionPreviewReward(protocal: Protocal): void {
    const states = protocal.ReadFMT('c'.repeat(StructSize.MAX_NEW_FUNCTION_PREVIEW_NUM))
    PublicClass.NewFunctionNoticeCtrl.GetInstance().SCNewFunctionPreviewReward(states)
  }
}
