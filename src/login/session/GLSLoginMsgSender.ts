import { Handler } from '../../engine'
import { GameNet } from '../../net/GameNet'
import { ProtocalLogin } from './ProtocalLogin'

const CONNECT_TIMEOUT = 15_000

/** Requests to the login server wait here until its connection is up. */
export class GLSLoginMsgSender {
  private static _Instance: GLSLoginMsgSender | null = null
  private list: Handler[] = []

  static GetInstance(): GLSLoginMsgSender {
    GLSLoginMsgSender._Instance ??= new GLSLoginMsgSender()
    return GLSLoginMsgSender._Instance
  }

  /** The operation runs later: it must read its values then. What logs the account in goes before all others. */
  AddLoginMsgSendOper(caller: object, operation: () => void, is_first = false): void {
    const handler = new Handler(caller, operation)
    if (is_first) this.list.unshift(handler)
    else this.list.push(handler)
  }

  Update(): void {
    if (this.list.length === 0) return
    const net = GameNet.GetInstance()
    if (net.IsLoginServerConnect()) {
      // An operation may add another one, which still goes out in this frame.
      for (const operation of this.list) operation.run()
      this.list = []
    } else if (!net.IsLoginInAsyncConnect()) {
      net.ResetLoginRetryTime()
      net.AsyncConnectLoginServer(CONNECT_TIMEOUT)
    }
  }

  /** Nothing of the old login may reach the next one. */
  ResetData(): void {
    this.list = []
    ProtocalLogin.GetInstance().CancelRetry()
  }
}
