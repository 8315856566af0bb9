import { SysInfoType } from '../declarations/messages'
import { PublicClass } from '../declarations/PublicClass'

/** A short message that rises over the screen. */
export function Toast(text: string, type = SysInfoType.NORMAL): void {
  PublicClass.SysInfoCtrl.GetInstance().AppendMsg(type, text)
}
