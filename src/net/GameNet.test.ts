/*
 * Tests how GameNet picks addresses, retries, reports a lost line and passes messages on. The
 * first group replaces the browser's WebSocket with lines that open and break on command, and
 * moves time with the engine's clock. The second talks to a real local server in real time.
 * GameNet and the registered handlers are shared by all tests, so `beforeEach` resets the
 * connections and empties what was recorded.
 */
import { afterAll, afterEach, beforeAll, beforeEach, describe, expect, test, vi } from 'vitest'
import { WebSocket } from 'ws'
import { type RunningServer, startServer } from '../../server/main'
import { LogUtil } from '../core/logs/LogUtil'
import { Lan } from '../core/text/Language'
import { Global } from '../declarations/Global'
import { PublicClass } from '../declarations/PublicClass'
import { clock } from '../engine'
import { PlatformConfig } from '../platform/platform_config'
import { GameNet } from './GameNet'
import { PhpNet } from './PhpNet'
import { Protocal } from './Protocal'
import { ProtocalBase } from './ProtocalBase'
import { RoleId } from './RoleId'

const TIMEOUT = 15_000
const offline = { OpenView: vi.fn() }
const errors: unknown[] = []
const net = GameNet.GetInstance()
const heard: unknown[] = []

class ProtocalTest extends ProtocalBase {
  constructor() {
    super()
    this.RegisterProtocal(1, protocal => heard.push(protocal.ReadFMT('i')[0]))
    // Fails on purpose, to show that a later message still gets through.
    this.RegisterProtocal(2, () => {
      throw new Error('handler')
    })
    this.RegisterProtocal(3, protocal => {
      // Random bytes can claim billions of entries, so the loop also ends when the frame has no
      // bytes left.
      for (let [count] = protocal.ReadFMT('I'); count > 0 && protocal.BytesLeft() > 0; count--) {
        // The inner read runs first: its H gives the length of the string that the outer format
        // then reads.
        protocal.ReadFMT(`hls${protocal.ReadFMT('H')[0]}`)
      }
    })
    this.RegisterProtocal(1054, () => heard.push('alive'))
  }
}
/**
 * Made once for the whole file, since registering the same message again throws.
 */
const messages = new ProtocalTest()

beforeAll(() => {
  Object.assign(PublicClass, {
    OfflineCtrl: { GetInstance: () => offline },
    GLSLoginMsgSender: { GetInstance: () => ({ ResetData() {} }) },
    PlatformAdapter: { GetPlatForm: () => 'windows' },
  })
})

beforeEach(() => {
  vi.spyOn(LogUtil, 'Info').mockReturnValue()
  vi.spyOn(PhpNet, 'IsHttps').mockReturnValue(false)
  // The engine hands what a handler throws to the page's error hook from here.
  vi.stubGlobal('queueMicrotask', (task: () => void) => {
    // Runs the task at once, so a handler's error can be read as soon as the message has been
    // handed over.
    try {
      task()
    } catch (error) {
      errors.push(error)
    }
  })
  net.ResetData()
  net.SetLoginServerInfo('web', '9106', 'login', 'wss://gate/')
  // The expected game addresses all use the login server's host or the gate, never this one.
  net.SetGameServerInfo('ignored', 7000)
  offline.OpenView.mockClear()
  // Empties both arrays in place, because the handlers and the stub above keep pushing into these
  // same objects.
  heard.length = errors.length = 0
})

afterEach(() => {
  vi.unstubAllGlobals()
  vi.restoreAllMocks()
  // Plain assignments are not undone by restoring the mocks, so these two are set back by hand.
  Global.Test_Mode = 0
  PlatformConfig.DitchName = '66'
})

describe('with lines that fail to order', () => {
  // Takes the place of WebSocket and keeps every line in the order of the attempts. The states are
  // those of the browser: 0 connecting, 1 open, 3 closed.
  class FakeLine {
    static all: FakeLine[] = []
    static get last(): FakeLine {
      return FakeLine.all.at(-1)!
    }

    readyState = 0
    readonly sent: number[][] = []
    onopen = () => {}
    onerror = () => {}
    onclose = () => {}
    onmessage = (_event: { data: ArrayBuffer | string }) => {}

    constructor(readonly url: string) {
      FakeLine.all.push(this)
    }

    open(): void {
      this.readyState = 1
      this.onopen()
    }

    /** What browsers do when an attempt fails, and on many a loss of the network. */
    break(): void {
      this.readyState = 3
      this.onerror()
      // One end brings two events, and the client must count them as a single failure, or each
      // break would use up two attempts.
      this.onclose()
    }

    send(bytes: Uint8Array): void {
      // Copied, because Connection writes all messages into one shared buffer that the next one
      // overwrites.
      this.sent.push([...bytes])
    }

    /**
     * Unlike a browser's socket it fires no close event, so a test decides for itself whether a
     * late one comes.
     */
    close(): void {
      this.readyState = 3
    }
  }

  beforeEach(() => {
    FakeLine.all = []
    vi.stubGlobal('WebSocket', FakeLine)
  })

  // Each row gives the addresses of three login attempts, then that of the game server. In the
  // second and fourth rows two failures move the third attempt to the other route, from the gate
  // to the host or the reverse; the other rows keep to one route.
  test.each([
    ['zirove', false, 0, ['ws://login:9106', 'ws://login:9106', 'ws://login:9106'], 'ws://login:7000'],
    [
      'zirove',
      false,
      1,
      ['ws://gate/login/9106/wss_login', 'ws://gate/login/9106/wss_login', 'ws://login:9106'],
      'ws://gate/login/9120/wss_gs',
    ],
    ['zirove', true, 0, Array(3).fill('wss://gate/login/9106/wss_login'), 'wss://gate/login/9120/wss_gs'],
    ['66', true, 1, ['ws://login:9106', 'ws://login:9106', 'wss://gate/login/9106/wss_login'], 'ws://login:7000'],
  ])('channel %s, secure page %s, test mode %i', (ditch, secure, mode, login, game) => {
    PlatformConfig.DitchName = ditch
    Global.Test_Mode = mode
    vi.mocked(PhpNet.IsHttps).mockReturnValue(secure)
    net.AsyncConnectLoginServer(TIMEOUT)
    for (let attempt = 0; attempt < 2; attempt++) FakeLine.last.break()
    expect(FakeLine.all.map(line => line.url)).toEqual(login)
    net.AsyncConnectGameServer(TIMEOUT)
    expect(FakeLine.last.url).toBe(game)
  })

  // Five attempts are refused and the sixth to the eleventh time out. One millisecond before its
  // time the sixth is still under way. The eight full steps run past the eleventh failure, to show
  // that no twelfth attempt and no second notice follow.
  test('after eleven failures, refused or never answered, the player hears of it once', () => {
    net.AsyncConnectGameServer(TIMEOUT)
    for (let attempt = 0; attempt < 5; attempt++) FakeLine.last.break()
    clock.step(TIMEOUT - 1)
    expect(FakeLine.all).toHaveLength(6)
    for (let attempt = 0; attempt < 8; attempt++) clock.step(TIMEOUT)
    expect(FakeLine.all).toHaveLength(11)
    expect(offline.OpenView.mock.calls).toEqual([[Lan(9)]])
    expect(net.IsGameServerConnect()).toBe(false)
  })

  test.each([
    [false, Lan(8)],
    [true, null],
  ])('a lost game connection is told once and never replaced; logged in: %s', (logined, text) => {
    net.AsyncConnectGameServer(TIMEOUT)
    FakeLine.last.open()
    if (logined) net.ConnectedComplete()
    // Outlasts the attempt's timer, which opening must have cleared, or the healthy line would be
    // ended here.
    clock.step(TIMEOUT)
    expect(net.IsGameServerConnect()).toBe(true)
    FakeLine.last.break()
    clock.step(TIMEOUT)
    expect(FakeLine.all).toHaveLength(1)
    expect(offline.OpenView.mock.calls).toEqual([[text]])
    expect(net.IsGameServerConnect()).toBe(false)
  })

  test('the login connection ends in silence, unless it has become the game connection', () => {
    net.AsyncConnectLoginServer(TIMEOUT)
    FakeLine.last.open()
    FakeLine.last.break()
    expect(net.IsLoginInAsyncConnect()).toBe(false)
    expect(offline.OpenView).not.toHaveBeenCalled()

    net.AsyncConnectLoginServer(TIMEOUT)
    FakeLine.last.open()
    // Makes the open login line serve as the game line too. Both ids are then equal, so its loss
    // is reported once and leaves neither server connected.
    net.OnGameNewConnected()
    expect(net.GetGameNetID()).toBe(net.GetLoginNetId())
    FakeLine.last.break()
    expect(offline.OpenView).toHaveBeenCalledOnce()
    expect([net.IsLoginServerConnect(), net.IsGameServerConnect()]).toEqual([false, false])
  })

  // Covers a line closed after it had opened and one dropped while still connecting. Both then
  // fire late events by hand, and none may cause a message, a notice or a third attempt.
  test('nothing comes from connections that were closed or given up', () => {
    net.AsyncConnectGameServer(TIMEOUT)
    const [closed] = FakeLine.all
    closed!.open()
    net.DisconnectGameServer()
    closed!.break()
    net.ResetData()
    net.AsyncConnectGameServer(TIMEOUT)
    const given_up = FakeLine.last
    net.ResetData()
    expect(given_up.readyState).toBe(3)
    given_up.open()
    given_up.onmessage({ data: new Int32Array([1, 5]).buffer })
    given_up.break()
    expect(FakeLine.all).toHaveLength(2)
    expect([heard, net.IsGameServerConnect(), offline.OpenView.mock.calls.length]).toEqual([[], false, 0])
  })

  test('damaged frames and failing handlers hold up no later message', () => {
    net.AsyncConnectGameServer(TIMEOUT)
    FakeLine.last.open()
    let seed = 1
    // A fixed seed makes every run use the same frames. The first call gives 48271, and 48271 % 60
    // makes the first frame 31 bytes long. The products stay small enough to be exact.
    const random = (below: number) => (seed = (seed * 48_271) % 0x7fffffff) % below
    for (let round = 0; round < 5000; round++) {
      const frame = Uint8Array.from({ length: random(60) }, () => random(256))
      // Every second frame gets message id 3, so its random body reaches the handler that reads
      // strings. The slice is needed for frames under four bytes, where `set` would throw.
      if (round % 2) frame.set([3, 0, 0, 0].slice(0, frame.length))
      FakeLine.last.onmessage({ data: frame.buffer })
    }
    expect(errors).toEqual([])
    FakeLine.last.onmessage({ data: 'text' })
    FakeLine.last.onmessage({ data: new Int32Array([2]).buffer })
    FakeLine.last.onmessage({ data: new Int32Array([1, 5]).buffer })
    expect([errors, heard]).toEqual([[new Error('handler')], [5]])
  })

  // The first 1452 is dropped because the game line is not open yet. A value and a list of one
  // value write the same frame, while a value too many sends nothing, so `seven` appears only
  // twice. Ids go out low byte first: 38 + 11 * 256 is 2854. The role takes two numbers of two
  // bytes and one of four, where 89 + 256 is 345.
  test('a request goes out as one frame, on the game connection unless another is named', () => {
    net.AsyncConnectLoginServer(TIMEOUT)
    const login = FakeLine.last
    login.open()
    net.AsyncConnectGameServer(TIMEOUT)
    const game = FakeLine.last
    messages.Send(1452)
    game.open()
    messages.Send(1452)
    messages.Send(2854, 'i', 7)
    messages.Send(2854, 'i', [7])
    messages.Send(2854, 'i', 7, 8)
    const role = new RoleId()
    role.SetRoleData(3, 12, 345)
    const written = Protocal.GetWriter()
    written.WriteBegin(1)
    role.WriteToProtocal(written)
    messages.Send(written, net.GetLoginNetId())
    const seven = [38, 11, 0, 0, 7, 0, 0, 0]
    expect(game.sent).toEqual([[172, 5, 0, 0], seven, seven])
    expect(login.sent).toEqual([[1, 0, 0, 0, 3, 0, 12, 0, 89, 1, 0, 0]])
  })

  test('in a browser a message bound twice is an error', () => {
    expect(() => messages.RegisterProtocal(1, () => {})).toThrow('1协议已存在')
  })
})

describe('with the local server', () => {
  let server: RunningServer
  beforeAll(async () => {
    server = await startServer({ log: () => {} })
  })
  afterAll(() => server.close())

  test('messages go both ways until the server cuts the line', async () => {
    // Node's `ws` client does the browser's part here; the fake line is set up only within the
    // other group.
    vi.stubGlobal('WebSocket', WebSocket)
    const { hostname, port } = new URL(server.url)
    net.SetLoginServerInfo('', port, hostname)
    net.AsyncConnectLoginServer(TIMEOUT)
    await vi.waitFor(() => expect(net.IsLoginServerConnect()).toBe(true))
    // `Send` uses the game connection by default, so the login line has to be taken over before
    // the first message.
    net.OnGameNewConnected()
    messages.Send(1053)
    messages.Send(1053)
    await vi.waitFor(() => expect(heard).toEqual(['alive', 'alive']))
    // The next 1053 makes the server cut the line instead of answering, which the client must
    // report as a lost game connection.
    server.game.faults.order(1053, 'drop')
    messages.Send(1053)
    await vi.waitFor(() => expect(offline.OpenView).toHaveBeenCalledOnce())
  })
})
