/*
 * Exercises PhpNet mostly against a real server started in this process, whose route answers with
 * `reply` and notes each request's URL in `asked`. A test sets `reply`, calls `ask` and compares
 * the arguments the callback got with what Unpack should make of that text. Where the address or
 * the timing matters, a stubbed fetch takes the server's place. Login data, channel and page
 * protocol are globals, so hooks put them back between tests.
 */
import { afterAll, afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest'
import { type RunningServer, startServer } from '../../server/main'
import { LogUtil } from '../core/logs/LogUtil'
import { Global } from '../declarations/Global'
import { PublicClass } from '../declarations/PublicClass'
import { PlatformConfig } from '../platform/platform_config'
import { UserInfo } from '../role/UserInfo'
import { PhpNet } from './PhpNet'

const PATH = 'gametool/test.php'
let server: RunningServer
let reply = ''
let asked: string[] = []

beforeAll(async () => {
  server = await startServer({ log: () => {} })
  server.game.get(PATH, (_, request) => {
    asked.push(request.url!)
    return reply
  })
  // An account name with `&` and `=` in it would add a second s_id to the query if it went out
  // unencoded.
  const LoginHelper = { GetLoginDitchName: () => '66', GetInstance: () => ({ GetAccountName: () => 'a&s_id=9' }) }
  Object.assign(PublicClass, { LoginHelper })
})
afterAll(() => server.close())

beforeEach(() => {
  asked = []
  reply = ''
  vi.stubGlobal('location', { protocol: 'http:' })
  vi.spyOn(LogUtil, 'Warn').mockReturnValue()
  vi.spyOn(LogUtil, 'LogUpLoadNew').mockReturnValue()
  PhpNet.SetBaseUrl(server.url)
})
// LoginHelp and DitchName are assigned directly, not mocked, so restoring the mocks leaves them
// changed; they are put back by hand.
afterEach(() => {
  vi.useRealTimers()
  vi.unstubAllGlobals()
  vi.restoreAllMocks()
  Global.LoginHelp = {}
  PlatformConfig.DitchName = '66'
})

const ask = (url = PATH, params = {}) =>
  new Promise<unknown[]>(done => PhpNet.RequestPhp(url, false, params, null, (...answer) => done(answer)))

// JSON comes back as sent, `%25` and `&` included; only an envelope is taken apart. In
// `state='0'&data=...` the `&` is at index 9, so slice(7, 8) gives '0'. A `+` stays a plus, a
// stray `%` makes Decode fall back to the raw text, and empty data returns the whole reply.
test.each([
  ['', [1]],
  ['{"name":"50%25"}', [1, '{"name":"50%25"}']],
  ['{"url":"//a?b=1&c=2"}', [1, '{"url":"//a?b=1&c=2"}']],
  ['state=\'true\'&data={"a":[1]}', [1, 'true', { a: [1] }]],
  ["state='0'&data=%7B%22a%22%3A%22%26+%E5%88%BA%22%7D", [1, '0', { a: '&+刺' }]],
  ['state=\'0\'&data={"a":"50%"}', [1, '0', { a: '50%' }]],
  ["state='0'&data=", [1, "state='0'&data="]],
])('the reply %s', async (text, answer) => {
  reply = text
  expect(await ask()).toEqual(answer)
})

test('a damaged envelope is reported and counts as a failure', async () => {
  reply = "state='0'&data={"
  const callback = vi.fn()
  PhpNet.RequestPhp(PATH, false, null, null, callback)
  await vi.waitFor(() => expect(LogUtil.LogUpLoadNew).toHaveBeenCalledOnce())
  expect(callback.mock.calls).toEqual([[-1]])
})

test('the common parameters come first, and no value can change another', async () => {
  vi.spyOn(UserInfo, 'session_key', 'get').mockReturnValue('key')
  // `ditch_name` keeps its third place though its value is replaced, because spreading over an
  // existing key does not move it.
  await ask(PATH, { ditch_name: 'own', card: '刺&role_id=5 %26#', ok: true })
  const query = new URLSearchParams(asked[0]!.split('?')[1])
  expect([...query]).toEqual([
    ['ticket', ''],
    ['plat_cname', 'qgacjifq53'],
    ['ditch_name', 'own'],
    ['login_ditch_name', '66'],
    ['time', ''],
    ['plat_user_name', '66_a&s_id=9'],
    ['s_id', '0'],
    ['cm', '0'],
    ['card', '刺&role_id=5 %26#'],
    ['ok', 'true'],
  ])
  Global.LoginHelp = { ticket: 't', time: 5, plat_user_name: 'Ann', cm: 3 }
  await ask()
  expect(asked[1]).toContain('?ticket=t&plat_cname=qgacjifq53&ditch_name=66&login_ditch_name=66&time=5')
  expect(asked[1]).toContain('&plat_user_name=66_Ann&s_id=0&cm=3')
  Global.LoginHelp = { is_typed: true }
  await ask()
  expect(asked[2]).toContain('?ticket=key&')
})

// SetBaseUrl drops the protocol, so the page's own decides for bare paths and for "//" addresses.
// In the last row only the first `gametool` changes, since replace with a string stops after one
// match.
test.each([
  ['http:', '66', 'gametool/a.php', 'http://host/gametool/a.php'],
  ['https:', '66', 'gametool/a.php', 'https://host/gametool/a.php'],
  ['https:', '66', '//other/a.php', 'https://other/a.php'],
  ['http:', '66', 'https://other/a.php', 'https://other/a.php'],
  ['http:', 'z2edar', 'gametool/gametool.php', 'http://host/gametool_test/gametool.php'],
])('on a page over %s, channel %s, %s is %s', async (protocol, ditch, url, address) => {
  vi.stubGlobal('location', { protocol })
  const fetch = vi.fn(async () => new Response())
  vi.stubGlobal('fetch', fetch)
  PlatformConfig.DitchName = ditch
  PhpNet.SetBaseUrl('https://host/')
  await ask(url)
  expect(fetch.mock.calls.map(([sent]: unknown[]) => String(sent).split('?')[0])).toEqual([address])
})

test('an error is told at once; silence only after three attempts', async () => {
  server.game.faults.order(PATH, 'fail')
  expect(await ask()).toEqual([-1])
  expect(asked).toEqual([])

  // Fake timers start only now, after the exchange with the real server is over.
  vi.useFakeTimers()
  const fetch = vi.fn((_: string, { signal }: RequestInit) => {
    return new Promise((_, reject) => signal!.addEventListener('abort', () => reject(signal!.reason)))
  })
  vi.stubGlobal('fetch', fetch)
  const callback = vi.fn()
  PhpNet.RequestPhp(PATH, false, null, null, callback)
  // Three attempts of 15,000 ms end at 45,000, so one millisecond earlier the third is still open.
  // The async variant lets each rejection be handled, which is what starts the next attempt.
  await vi.advanceTimersByTimeAsync(44_999)
  expect([fetch.mock.calls.length, callback.mock.calls.length]).toEqual([3, 0])
  await vi.advanceTimersByTimeAsync(60_000)
  expect([fetch.mock.calls.length, callback.mock.calls]).toEqual([3, [[-1]]])
})
