/*
 * Sends the player's notice switches and a group state to the game server and hands what comes
 * back to the settings controller. The private constructor ties both incoming numbers to their
 * handlers, so nothing is registered until GetInstance is first called. The switches themselves
 * are not kept here.
 */
import { PublicClass } from '../declarations/PublicClass'
import type { Protocal } from '../net/Protocal'
import { ProtocalBase } from '../net/ProtocalBase'
import { StructSize } from '../net/StructSize'

/** The player's notice switches, which the server keeps. */
export class ProtocalNoticePush extends ProtocalBase {
  private static _Instance: ProtocalNoticePush | null = null

  static GetInstance(): ProtocalNoticePush {
    ProtocalNoticePush._Instance ??= new ProtocalNoticePush()
    return ProtocalNoticePush._Instance
  }

  private constructor() {
    super()
    this.RegisterProtocal(9541, this.SCNoticePushSettingInfo)
    this.RegisterProtocal(1647, this.SCAddQQGroupState)
  }

  CSNoticePushSettingReq(index: number, value: 0 | 1): void {
    this.Send(9585, 'hh', index, value)
  }

  CSAddQQGroupState(state: number): void {
    this.Send(1663, 'i', state)
  }

  private SCNoticePushSettingInfo(protocal: Protocal): void {
    // One 'c' per switch: with three switches the format would be 'ccc'.
    const switches = protocal.ReadFMT('c'.repeat(StructSize.MAX_NOTICE_PUSH_SETTING_NUM))
    PublicClass.SettingCrtl.GetInstance().SetNoticeSettingList(switches)
  }

  private SCAddQQGroupState(protocal: Protocal): void {
    const [state] = protocal.ReadFMT('i')
    PublicClass.SettingCrtl.GetInstance().SCAddQQGroupState(state)
  }
}
