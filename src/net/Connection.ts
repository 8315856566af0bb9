import { LogUtil } from '../core/logs/LogUtil'
import { clock, Socket } from '../engine'
import { ByteBuffer } from './byte-buffer'
import { Protocal } from './Protocal'

const TAG = '[KeyPath VLNetwork]'
/** Messages go out one at a time: one buffer serves all connections. */
const output = new ByteBuffer()

export interface ConnectionOwner {
  /** The attempt has opened or failed. */
  OnConnected(is_success: boolean, net_id: number): void
  OnRecvMsg(message: Protocal): void
  /** A connection that had opened is lost. */
  OnDisconnect(net_id: number): void
}

/**
 * One socket from the attempt to its end. Its owner hears of the end once: as a failed attempt when it had never
 * opened, else as a lost connection. After `DisConnect` nothing comes at all.
 */
export class Connection {
  private static netID_counter = 0

  readonly netID = ++Connection.netID_counter
  private readonly socket = new Socket()
  private opened = false

  constructor(
    url: string,
    timeout: number,
    private readonly owner: ConnectionOwner,
  ) {
    this.socket.on('open', this, this.OnSockOpen)
    this.socket.on('data', this, this.OnMessageReveived)
    this.socket.on('error', this, this.OnSocketEnd, 'error')
    this.socket.on('close', this, this.OnSocketEnd, 'close')
    this.socket.connect(url)
    clock.once(timeout, this, this.OnSocketEnd, 'timeout')
  }

  DisConnect(): void {
    clock.clear(this, this.OnSocketEnd)
    this.socket.close()
  }

  /** Dropped while not open: whoever must be sure waits for the connection first. */
  Send(protocal: Protocal): void {
    if (!this.socket.connected) return
    if (protocal.WriteToByte(output)) this.socket.send(output.bytes)
    else LogUtil.Info(TAG, 'Send protocal : WriteToByte FAIL')
  }

  private OnSockOpen(): void {
    clock.clear(this, this.OnSocketEnd)
    this.opened = true
    LogUtil.Info(TAG, `OnSockOpen net_id=${this.netID}`)
    this.owner.OnConnected(true, this.netID)
  }

  private OnMessageReveived(frame: Uint8Array): void {
    const protocal = Protocal.GetReader()
    protocal.SetMsgData(frame)
    this.owner.OnRecvMsg(protocal)
  }

  private OnSocketEnd(reason: string): void {
    this.DisConnect()
    LogUtil.Info(TAG, `OnSocketEnd ${reason} net_id=${this.netID}`)
    if (this.opened) this.owner.OnDisconnect(this.netID)
    else this.owner.OnConnected(false, this.netID)
  }
}
