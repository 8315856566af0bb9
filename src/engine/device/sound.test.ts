import '../test-setup'
import { expect, test, vi } from 'vitest'

let state = 'running'
const sources: { onended(): void; stop(): void }[] = []
const node = () => ({ gain: { value: 1 }, connect() {}, disconnect() {}, start() {} })
class FakeContext {
  get state() {
    return state
  }
  currentTime = 0
  createGain = node
  createBufferSource() {
    // Like the real one, it tells its end after a stop too.
    const source = { ...node(), onended() {}, stop: () => source.onended() }
    sources.push(source)
    return source
  }
}
const presses: (() => void)[] = []
vi.stubGlobal('AudioContext', FakeContext)
vi.stubGlobal('addEventListener', (_type: string, hear: () => void) => presses.push(hear))
vi.stubGlobal('fetch', async (url: string) => new Response('', { status: url.includes('none') ? 404 : 200 }))
vi.stubGlobal(
  'OfflineAudioContext',
  class {
    decodeAudioData = async () => ({ duration: 1 })
  },
)
vi.spyOn(console, 'warn').mockImplementation(() => {})
const { sound } = await import('./sound')
const { stage } = await import('../stage')

test('music waits for the first press; effects end on their own, by stop or for want of a file', async () => {
  const heard: string[] = []
  const play = (path: string, name: string) => sound.play(path, 1, () => heard.push(name))

  const music = sound.playMusic('music.mp3', 0)
  expect(play('tap.mp3', 'early')).toBe(null)
  presses[0]!()
  await vi.waitFor(() => expect(sources).toHaveLength(1))

  const first = play('tap.mp3', 'first')!
  const second = play('tap.mp3', 'second')!
  play('none.mp3', 'missing')
  await vi.waitFor(() => expect(sources).toHaveLength(3))
  sound.stop('tap.mp3')
  expect([first.stopped, second.stopped]).toEqual([true, false])
  sources[2]!.onended()
  await vi.waitFor(() => expect(heard.sort()).toEqual(['missing', 'second']))

  stage.pageVisible = false
  expect(play('tap.mp3', 'unseen')).toBe(null)
  stage.pageVisible = true
  state = 'interrupted'
  expect(play('tap.mp3', 'during a call')).toBe(null)

  sound.playMusic('other.mp3', 0)
  music.resume()
  expect(music.stopped).toBe(true)
})
