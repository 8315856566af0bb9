import { PublicClass } from '../../declarations/PublicClass'
import type { Protocal } from '../../net/Protocal'
import { ProtocalBase } from '../../net/ProtocalBase'
import { UserInfo } from '../../role/UserInfo'

/** The server places the role in a scene: play begins. */
export class ProtocalScene extends ProtocalBase {
  private static _Instance: ProtocalScene | null = null

  static GetInstance(): ProtocalScene {
    ProtocalScene._Instance ??= new ProtocalScene()
    return ProtocalScene._Instance
  }

  private constructor() {
    super()
    this.RegisterProtocal(1100, this.EnterSceneResponse)
  }

  private EnterSceneResponse(protocal: Protocal): void {
    const [scene_id, obj_id, , pos_x, pos_y] = protocal.ReadFMT('iHhhh')
    UserInfo.last_scene_id = UserInfo.detail_role_info.scene_id ?? 0
    UserInfo.detail_role_info = { scene_id, obj_id, pos_x, pos_y }
    UserInfo.is_get_detail_info = true
    PublicClass.GameLoop.GetInstance().ToMainGameState()
  }
}
