import { assign } from './base'
import './test-setup'
import { Container } from 'pixi.js'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { clock } from './clock'
import { loader } from './loader'
import { UiNode } from './nodes/node'
import { Picture } from './nodes/picture'
import { PictureView } from './pixi/picture-view'
import { letSleep } from './pixi/pictures'

const MINUTES = 200_000
const files: Record<string, unknown> = {}
const asked: string[] = []

/** A missing entry is a missing file; texts go out as they are, so that they can be damaged. */
async function fakeFetch(url: string): Promise<Response> {
  asked.push(url)
  const file = files[url]
  if (file === undefined) return new Response('', { status: 404 })
  return new Response(typeof file === 'string' ? file : JSON.stringify(file))
}
const load = (what: string | string[]) => new Promise<boolean>(done => loader.load(what, { done }))

const rig = {
  sheet: [64, 64],
  bones: [{ name: 'root' }],
  slots: [{ name: 'body', bone: 'root', piece: 'chest' }],
  pieces: { chest: { cut: [0, 0, 64, 64] } },
  animations: {},
}
const warn = vi.spyOn(console, 'warn').mockImplementation(() => {})

beforeEach(() => {
  vi.stubGlobal('fetch', fakeFetch)
  vi.stubGlobal('createImageBitmap', async () => ({ width: 256, height: 128, close() {} }))
})
afterEach(() => {
  for (const url of Object.keys(files)) delete files[url]
  asked.length = 0
  warn.mockClear()
  vi.unstubAllGlobals()
})

test('a missing file ends the load once with false, and the next load asks for it again', async () => {
  files['a.json'] = { a: 1 }
  const done = vi.fn()
  loader.load(['a.json', 'b.json', 'b.json'], { done })
  await vi.waitFor(() => expect(done).toHaveBeenCalled())
  expect(done.mock.calls).toEqual([[false]])
  expect(loader.get('b.json')).toBe(null)

  files['b.json'] = [2]
  expect(await load(['a.json', 'b.json'])).toBe(true)
  expect(asked).toEqual(['a.json', 'b.json', 'b.json'])
  expect(loader.get('b.json')).toEqual([2])
  let atOnce = false
  loader.load('b.json', { done: ok => (atOnce = ok) })
  expect(atOnce).toBe(true)
})

test.each<[string, Record<string, unknown>]>([
  ['damaged.json', { 'damaged.json': '{"a":' }],
  ['res/atlas/lost.atlas', { 'res/atlas/lost.atlas': { image: 'lost.png', frames: {} } }],
  ['res/atlas/odd.atlas', { 'res/atlas/odd.atlas': '[]', 'res/atlas/odd.png': '' }],
  ['bare/bare.sk', { 'bare/bare.sk': rig }],
  ['cut/cut.sk', { 'cut/cut.sk': '{"bones":[', 'cut/cut.png': '' }],
  ['odd/odd.sk', { 'odd/odd.sk': { ...rig, bones: [] }, 'odd/odd.png': '' }],
])('%s, damaged or without its sheet, fails with one clear line and leaves nothing behind', async (path, present) => {
  Object.assign(files, present)
  const fail = vi.fn()
  loader.on('fail', files, fail)
  expect(await load(path)).toBe(false)
  loader.off('fail', files)
  expect(fail.mock.calls).toEqual([[path]])
  expect(warn).toHaveBeenCalledTimes(1)
  expect(warn.mock.calls[0]![0]).toContain(path)
  expect(loader.has(path) || loader.has(path.replace('.sk', '.png'))).toBe(false)
})

test('a patient request outlasts a lost line, but not what the server lacks', async () => {
  const failures = [Promise.reject(new DOMException('Aborted', 'AbortError')), new Response('', { status: 503 })]
  vi.stubGlobal('fetch', async (url: string) => (url === 'late.json' && failures.shift()) || fakeFetch(url))
  files['late.json'] = '[1]'
  const loads = ['late.json', 'gone.json'].map(path => new Promise(done => loader.load(path, { patience: 5000, done })))
  await vi.waitUntil(() => {
    clock.step(500)
    return loader.has('late.json')
  })
  expect(await Promise.all(loads)).toEqual([true, false])
  expect(asked).toEqual(['gone.json', 'late.json'])
})

test('a picture that the line has lost comes later if somebody still shows it', async () => {
  vi.stubGlobal('fetch', () => Promise.reject(new TypeError('Failed to fetch')))
  const [picture, closed] = ['late.png', 'closed.png'].map(skin => assign(new Picture(), { skin }))
  await vi.waitUntil(() => loader.idle)
  closed!.destroy()
  clock.step(3000)
  await load('blocked.json')
  vi.stubGlobal('fetch', fakeFetch)
  assign(files, { 'late.png': '', 'closed.png': '' })
  clock.step(2000)
  await vi.waitUntil(() => loader.idle)
  expect([picture!.width, asked]).toEqual([256, ['late.png']])
  picture!.destroy()
  loader.drop('late.png')
})

test('pictures come with their atlas in design units, vanish when it is dropped and return with it', async () => {
  assign(files, {
    'version.json': {
      'res/atlas/ui.atlas': 'res/atlas/ui-7.atlas',
      'res/atlas/ui.png': { zh: 'a', en: 'en/ui@2x-8.webp' },
    },
    'fileconfig.json': { 'ui/ok.png': 'ui', 'ui/gone.png': 'ui' },
    'res/atlas/ui-7.atlas': { image: 'ui.png', frames: { 'ok.png': [10, 20, 30, 40] } },
    'en/ui@2x-8.webp': '',
  })
  loader.language = 'en'
  await new Promise(done => loader.useVersions('version.json', done))
  await new Promise(done => loader.useAtlasMap('fileconfig.json', done))
  loader.bytes = {}

  const picture = new Picture()
  picture.skin = 'ui/ok.png'
  expect(picture.width).toBe(0)
  expect(await load('ui/ok.png')).toBe(true)
  expect([picture.width, picture.height]).toEqual([30, 40])
  expect(await load('ui/gone.png')).toBe(false)
  const [[id, bytes]] = Object.entries(loader.bytes) as [[string, number]]
  expect([loader.pathOf(Number(id)), bytes]).toEqual(['res/atlas/ui.atlas', 256 * 128 * 4])

  loader.drop('res/atlas/ui.atlas')
  expect([picture.width, loader.has('ui/ok.png'), loader.bytes]).toEqual([0, false, {}])
  await load('ui/ok.png')
  expect(picture.width).toBe(30)
  picture.destroy()
})

test('an atlas is shown while a picture on any of its sheets is', async () => {
  const more = [{ image: 'two_2.png', frames: { 'far.png': [0, 0, 10, 10] } }]
  assign(files, { 'res/atlas/two.atlas': { image: 'two.png', frames: {}, more } })
  assign(files, { 'res/atlas/two.png': '', 'res/atlas/two_2.png': '' })
  await load('res/atlas/two.atlas')
  const picture = assign(new Picture(), { skin: 'two/far.png' })
  expect(loader.isShown('res/atlas/two.atlas')).toBe(true)
  picture.destroy()
  expect(loader.isShown('res/atlas/two.atlas')).toBe(false)
})

test('a sheet long off the stage gives its pixels back, and a load draws it again without a request', async () => {
  assign(files, { 'rig/rig.sk': rig, 'rig/rig.png': '', 'icon.png': '' })
  assign(files, { 'shown.png': '', 'hidden.png': '', 'pooled.png': '' })
  await load(['rig/rig.sk', 'shown.png', 'hidden.png', 'pooled.png'])
  vi.stubGlobal('createImageBitmap', async () => ({ width: 172, height: 172, close() {} }))
  await load('icon.png')
  const screen = new UiNode().add(assign(new Picture(), { skin: 'hidden.png', visible: false }))
  const stage = (screen as unknown as { view2d: Container }).view2d
  const shown = new PictureView(stage, () => {})
  const pooled = new PictureView(new Container(), () => {})
  shown.path = 'shown.png'
  pooled.path = 'pooled.png'
  loader.bytes = {}
  const isAwake = (path: string) =>
    Object.entries(loader.bytes!).some(([id, bytes]) => bytes > 4 && loader.pathOf(Number(id)) === path)
  asked.length = 0

  clock.step(MINUTES)
  letSleep(stage)
  const paths = ['shown.png', 'hidden.png', 'pooled.png', 'rig/rig.png', 'icon.png']
  expect(paths.filter(isAwake)).toEqual(['shown.png', 'hidden.png', 'icon.png'])
  expect(pooled.width).toBe(256)
  const done = vi.fn()
  loader.load(['rig/rig.sk', 'pooled.png'], { done })
  expect(done).not.toHaveBeenCalled()
  await vi.waitFor(() => expect(done).toHaveBeenCalledWith(true))
  expect(['shown.png', 'pooled.png', 'rig/rig.png'].filter(isAwake)).toHaveLength(3)
  expect(asked).toEqual([])
})
