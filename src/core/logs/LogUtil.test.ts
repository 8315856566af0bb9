/*
 * Runs the real LogUtil and ErrorReport, catching what they send: the spy on `RequestPhp` collects
 * report texts in `reports`. ErrorReport's table of sent messages and LogUtil's last upload time
 * are module state that the setup does not reset, so the tests rely on their clocks and on
 * distinct messages.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { Global } from '../../declarations/Global'
import { PublicClass } from '../../declarations/PublicClass'
import { assign, UiNode } from '../../engine'
import { registry } from '../../registry'
import { LogUtil } from './LogUtil'

const reports: string[] = []

beforeEach(() => {
  Object.assign(PublicClass, registry)
  reports.length = 0
  vi.stubGlobal('location', { protocol: 'http:', host: 'localhost', href: 'http://localhost/' })
  vi.spyOn(registry.PhpNet, 'RequestPhp').mockImplementation((_url, _post, params) => {
    reports.push(String(params!.msg))
  })
})
afterEach(() => {
  // Left on, a later `LogUtil.Error` would raise an uncaught exception instead of storing a
  // record.
  LogUtil.is_develop = false
  vi.useRealTimers()
  vi.unstubAllGlobals()
})

test('an error on a test platform reaches the page, not the code that logged it', async () => {
  LogUtil.is_develop = true
  const raised = new Promise(resolve => process.once('uncaughtException', resolve))
  LogUtil.Error('Tag', { code: 5 })
  expect(String(await raised)).toBe('Error: Tag{"code":5}')
})

// The first is 12 letters of prefix and 20 of JSON, so 32. In the last, 12 + 2 + 185 put the
// emoji's first half at the 200th place, where it is dropped, leaving 199.
test('reports are cut to 200 letters, and those for test channels stay there', () => {
  LogUtil.LogUpLoadNew(false, 'ResVersion error')
  LogUtil.LogUpLoadNew(false, 'x'.repeat(250))
  Global.CanUploadLog = false
  LogUtil.LogUpLoad(false, 'quiet')
  LogUtil.LogUpLoadNew(false, `${'x'.repeat(185)}😀`)
  expect(reports.map(text => text.length)).toEqual([32, 200, 199])
  expect(reports[0]).toBe('LogUpLoadNew["ResVersion error"]')
})

test('a minute takes ten reports, and none of them twice', () => {
  vi.useFakeTimers({ now: 0 })
  for (let frame = 0; frame < 100; frame++) LogUtil.LogUpLoadNew(false, 'again')
  expect(reports).toHaveLength(1)
  // Only 0 to 8 get through, as 'again' already holds one of the ten places.
  for (let frame = 0; frame < 100; frame++) LogUtil.LogUpLoadNew(false, frame)
  expect(reports).toHaveLength(10)
  vi.advanceTimersByTime(60_000)
  LogUtil.LogUpLoadNew(false, 'again')
  expect(reports).toHaveLength(11)
})

test('whatever is logged reads as something, and nothing throws', () => {
  const add = vi.spyOn(LogUtil.GetInstance(), 'add').mockReturnValue()
  const node = assign(new UiNode(), { name: 'btn_buy' }).add(new UiNode())
  const ring: Record<string, unknown> = {}
  ring.self = ring
  LogUtil.Warn('Tag', new TypeError('no price'))
  LogUtil.Warn('Tag', node, { node }, ring)
  expect(add.mock.calls.map(([, , data]) => data)).toEqual([
    expect.stringContaining('TypeError: no price'),
    '[UiNode btn_buy] {"node":"[UiNode btn_buy]"} [Object]',
  ])
})

test('logs go up at most once in 45 seconds', () => {
  // The clock must not start at 0, which `last_send_time` takes to mean that nothing was sent yet.
  vi.useFakeTimers({ now: 1_000_000 })
  const read = vi.spyOn(LogUtil.GetInstance(), 'readBefore').mockImplementation(() => {})
  LogUtil.SendAllLog()
  vi.advanceTimersByTime(44_999)
  LogUtil.SendAllLog()
  expect(read).toHaveBeenCalledTimes(1)
  // The refused call did not restart the wait, so exactly 45,000 ms after the first upload the
  // next one passes.
  vi.advanceTimersByTime(1)
  LogUtil.SendAllLog()
  expect(read).toHaveBeenCalledTimes(2)
})
