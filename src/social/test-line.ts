import { beforeEach, vi } from 'vitest'
import { Line } from '../../server/line'
import type { Role } from '../../server/role'
import { PLATFORM } from '../../server/world'
import { Global } from '../declarations/Global'
import { PublicClass } from '../declarations/PublicClass'
import { assign } from '../engine'
import { ByteBuffer } from '../net/byte-buffer'
import { GameNet } from '../net/GameNet'
import { Protocal } from '../net/Protocal'

/** Joins the client's message classes to a role of the test's world. Answers wait until the test lets them arrive. */
export function useLine() {
  const net = GameNet.GetInstance()
  let peer: Line
  const line = {
    /** Sent by the server and not arrived yet. */
    frames: [] as Uint8Array[],
    /** The ids of the requests so far. */
    sent: [] as number[],
    connect(role: Role): void {
      Global.IsRoleLoginComplete = true
      line.frames = []
      peer = new Line({ send: (frame: Uint8Array) => line.frames.push(frame), terminate() {} })
      role.line = assign(peer, { role })
      const main_role = PublicClass.MainRoleInfo.GetInstance()
      main_role.GetMainRoleId().SetRoleData(PLATFORM, role.server, role.id)
      main_role.SetMainRoleLevel(role.level)
    },
    /** So many messages arrive, or all, those that answer further requests included. */
    deliver(most = Number.POSITIVE_INFINITY): void {
      for (let left = most; left > 0 && line.frames.length; left--) {
        const message = new Protocal()
        message.SetMsgData(line.frames.shift()!)
        net.OnRecvMsg(message)
      }
    },
  }
  vi.spyOn(net, 'Send').mockImplementation(message => {
    const output = new ByteBuffer()
    line.sent.push(message.GetMsgType())
    message.WriteToByte(output)
    peer.role!.game.answer(peer, output.bytes)
  })
  beforeEach(() => {
    line.sent = []
  })
  return line
}
