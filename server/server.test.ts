import { once } from 'node:events'
import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest'
import { WebSocket } from 'ws'
import { ByteBuffer } from '../src/net/byte-buffer'
import { Protocal } from '../src/net/Protocal'
import { type RunningServer, startServer } from './main'

const log: string[] = []
let server: RunningServer

beforeAll(async () => {
  server = await startServer({ test: true, log: text => log.push(text) })
})
afterAll(() => server.close())
beforeEach(() => {
  log.length = 0
  server.game.faults.clear()
})

/** A player as the server sees one: frames out, frames in. */
class Player {
  readonly answers: Buffer[] = []
  private constructor(readonly socket: WebSocket) {
    socket.on('message', (data: Buffer) => this.answers.push(data))
  }

  static async connect(): Promise<Player> {
    const player = new Player(new WebSocket(server.url.replace('http', 'ws')))
    await once(player.socket, 'open')
    return player
  }

  send(id: number, fmt = '', ...values: unknown[]): void {
    const message = Protocal.GetWriter()
    message.WriteBegin(id)
    message.WriteFMT(fmt, values)
    const output = new ByteBuffer()
    message.WriteToByte(output)
    this.socket.send(output.bytes)
  }

  /** The next answer with this id; others before it are skipped. */
  async receive(id: number): Promise<Protocal> {
    for (;;) {
      while (!this.answers.length) await once(this.socket, 'message')
      const message = new Protocal()
      message.SetMsgData(this.answers.shift()!)
      if (message.GetMsgType() === id) return message
    }
  }
}

const account = (name: string) => ['s64s32s32Is32', name, '66', '66', 0, ''] as const

test('a new account creates its role and enters the game', async () => {
  const player = await Player.connect()
  player.send(7050, 'hhs64', 1, 1, '小刺猬')
  expect((await player.receive(7001)).ReadFMT('cchi')).toEqual([0, 0, -6, 0])

  const [fmt, ...values] = account('小刺猬')
  player.send(7150, `${fmt}ihccs64i`, ...values, 1, 1, 0, 1, '小刺猬', 1)
  const [result, platform, area, id, name] = (await player.receive(7100)).ReadFMT('ihhis64ccH')
  expect([result, name]).toEqual([0, '小刺猬'])

  const foreign = server.game.role('rich')!.id
  player.send(7051, `${fmt}cchhhi`, ...values, 0, 0, 0, 1, 1, foreign)
  expect((await player.receive(7000)).ReadFMT('cch')[2]).toBe(-7)
  player.send(1458)
  player.send(7051, `${fmt}cchhhi`, ...values, 0, 0, 0, platform, area, id)
  const [, new_gateway, ok, , , , , , , , key] = (await player.receive(7000)).ReadFMT('cchiiihhiIs32')
  expect([new_gateway, ok]).toEqual([1, 0])
  player.send(1050)
  expect((await player.receive(1000)).ReadFMT('i')).toEqual([-1])
  player.send(9050, 's184s16iiihhis64Is32', '', '', 1, 0, 0, platform, area, id, name, 0, key)
  expect((await player.receive(9000)).ReadFMT('i')).toEqual([0])
  expect(log).toEqual(['Message 1458 refused: its sender has no role yet'])
  player.send(1050)
  expect((await player.receive(1000)).ReadFMT('i')).toEqual([0])
  player.send(1458)
  await player.receive(1100)
  await player.receive(5432)
})

test('a line that takes another role lets go of the first, which others then play without cutting it; who is cut is told', async () => {
  const enter = async (player: Player, name: string) => {
    const { id } = server.game.role(name) ?? server.game.createRole(name, name)
    const [fmt, ...values] = account(name)
    player.send(7050, 'hhs64', 1, 1, name)
    player.send(7051, `${fmt}cchhhi`, ...values, 0, 0, 0, 1, 1, id)
    const key = (await player.receive(7000)).ReadFMT('cchiiihhiIs32')[10]
    player.send(9050, 's184s16iiihhis64Is32', '', '', 1, 0, 0, 1, 1, id, name, 0, key)
    player.send(1050)
    expect((await player.receive(1000)).ReadFMT('i')).toEqual([0])
  }
  const [first, second] = [await Player.connect(), await Player.connect()]
  await enter(first, 'one')
  await enter(first, 'two')
  expect(server.game.role('one')!.line).toBeNull()
  await enter(second, 'one')
  first.send(1053)
  await first.receive(1054)

  const cut = once(second.socket, 'close')
  await enter(await Player.connect(), 'one')
  await cut
  expect((await second.receive(1000)).ReadFMT('i')).toEqual([-8])
})

test('bad messages cost one line each, and the others play on', async () => {
  const [bad, good] = [await Player.connect(), await Player.connect()]
  bad.socket.send(Buffer.alloc(3))
  bad.socket.send('text')
  bad.send(999_999, 'i', 1)
  bad.send(1053)
  await bad.receive(1054)
  bad.socket.send(Buffer.alloc(100_000))
  await once(bad.socket, 'close')
  expect(log).toEqual([
    expect.stringContaining('Damaged message of 3 bytes'),
    expect.stringContaining('Damaged message of 4 bytes'),
    expect.stringContaining('Unknown message 999999'),
    expect.stringContaining('Max payload size exceeded'),
  ])
  good.send(1053)
  await good.receive(1054)
})

test('the web backend answers pages at other ports', async () => {
  const query = 'ac=get_server_info&plat_user_name=rich'
  const response = await fetch(`${server.url}/managertool/api/select_server.php?${query}`)
  expect(response.headers.get('access-control-allow-origin')).toBe('*')
  const [, state, data] = /^state='(.*?)'&data=(.*)$/.exec(await response.text())!
  expect([state, JSON.parse(decodeURIComponent(data!)).role_list[0].role_name]).toEqual(['0', 'Rich'])
  expect((await fetch(`${server.url}/managertool/api/none.php`)).status).toBe(404)
  expect((await fetch(`${server.url}/UI/none.json`)).status).toBe(404)
})

test('ordered faults meet the requests they name, once', async () => {
  const player = await Player.connect()
  server.game.faults.order(1053, 'fail')
  server.game.faults.order(9051, 'late', { ms: 500 })
  player.send(1053)
  player.send(9051)
  player.send(1053)
  await player.receive(1054)
  expect(player.answers).toEqual([])
  await player.receive(9001)

  const path = 'managertool/api/select_server.php'
  await fetch(`${server.url}/test/fault?on=${path}&kind=fail`)
  expect((await fetch(`${server.url}/${path}`)).status).toBe(500)
  expect((await fetch(`${server.url}/${path}`)).status).toBe(200)
  await fetch(`${server.url}/test/fault?on=1053&kind=drop`)
  player.send(1053)
  await once(player.socket, 'close')
})
