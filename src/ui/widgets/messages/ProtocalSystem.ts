/*
 * Receives the server's refusals and announcements and passes them to the message controller. A
 * refusal goes on as a code with two arguments; an announcement is read, matched to a layer,
 * checked against the player's settings and parsed before it is shown. The handlers are registered
 * in the constructor, so nothing is received until GetInstance has been called once.
 */
import { EventSystem } from '../../../core/EventSystem'
import { BaseEventType } from '../../../declarations/events'
import { SYS_MSG_TYPE, SysInfoType } from '../../../declarations/messages'
import { PublicClass } from '../../../declarations/PublicClass'
import type { Protocal } from '../../../net/Protocal'
import { ProtocalBase } from '../../../net/ProtocalBase'

/**
 * A kind without an entry here is dropped by WorldNoticeResp.
 */
const LAYERS: Partial<Record<number, SysInfoType>> = {
  [SYS_MSG_TYPE.SYS_MSG_PUBLIC_NOTICE]: SysInfoType.WORLD_NOTICE,
  [SYS_MSG_TYPE.SYS_MSG_PERSONAL]: SysInfoType.SYSTEM_NOTICE,
  [SYS_MSG_TYPE.SYS_MSG_SYSTEM_NOTICE]: SysInfoType.WORLD_NOTICE,
}
/** Sent to every client; this one has no use for them. */
const IGNORED = [702, 708, 707, 709]

/** What the server says to players: refusals and announcements. */
export class ProtocalSystem extends ProtocalBase {
  private static _Instance: ProtocalSystem | null = null

  static GetInstance(): ProtocalSystem {
    ProtocalSystem._Instance ??= new ProtocalSystem()
    return ProtocalSystem._Instance
  }

  private constructor() {
    super()
    this.RegisterProtocal(700, this.ErrorCodeResp)
    this.RegisterProtocal(701, this.WorldNoticeResp)
    for (const id of IGNORED) this.RegisterProtocal(id, () => {})
  }

  private ErrorCodeResp(protocal: Protocal): void {
    const [code, first, second] = protocal.ReadFMT('iii')
    EventSystem.GetInstance().Fire(BaseEventType.REQUEST_REFUSED)
    PublicClass.SysInfoCtrl.GetInstance().AppendErrorMsg(code, first, second)
  }

  private WorldNoticeResp(protocal: Protocal): void {
    const [, kind, length] = protocal.ReadFMT('Ihh')
    const layer = LAYERS[kind]
    // Needs a second read, since the format depends on the length just read. That length counts
    // bytes, not letters.
    const [text] = protocal.ReadFMT(`s${length}`)
    if (layer === undefined || !text) return
    // A system notice may begin with the number of the setting by which players turn notices of its kind off.
    const pieces = kind === SYS_MSG_TYPE.SYS_MSG_SYSTEM_NOTICE ? text.split('|') : []
    // Only exactly two pieces count as number and text: "4|x" asks for switch 4 and shows "x",
    // while "a|b|c" is shown whole.
    const has_switch = pieces.length === 2
    const settings = PublicClass.SettingCrtl.GetInstance().GetSettingData()
    if (has_switch && !settings.GetSystemNoticeSwitch(Number(pieces[0]))) return
    const notice = PublicClass.ChatParse.ParseSysMsg(has_switch ? pieces[1]! : text)
    PublicClass.SysInfoCtrl.GetInstance().AppendMsg(layer, notice)
  }
}
