/*
 * Runs the sound manager against a fake sound engine and reads one log of what was played, cut off
 * and unloaded. The tests end a play by calling its entry in the list of endings, and move time
 * through the frame tick and the value given to Update.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { Global } from '../declarations/Global'
import { PublicClass } from '../declarations/PublicClass'
import { type Channel, sound } from '../engine'
import { registry } from '../registry'
import { JsonConfigManager } from './JsonConfigManager'
import { SoundManager } from './SoundManager'

const ends: (() => void)[] = []
let played: string[]
let manager: SoundManager

beforeEach(() => {
  Object.assign(PublicClass, registry)
  played = []
  ends.length = 0
  Global.CurrentFrameTick = 0
  vi.spyOn(sound, 'play').mockImplementation((path, _loops, done) => {
    played.push(path.replace(Global.SoundDirPath, ''))
    const channel = { volume: 1, stopped: false, stop: () => void played.push('cut off'), resume() {} }
    ends.push(() => {
      // Set before the callback, because the callback may start the next guide sound, which would
      // otherwise find this channel running and cut it off.
      channel.stopped = true
      done!()
    })
    return channel satisfies Channel
  })
  vi.spyOn(sound, 'unload').mockImplementation(path => void played.push(`- ${path.replace(Global.SoundDirPath, '')}`))
  const guide = { sound_name: 'first', finished_next_sound: 'more' }
  vi.spyOn(JsonConfigManager.GetInstance(), 'GetJson').mockImplementation(() => ({
    GuideSounds: { other_guide: { welcome: guide }, play_next_sound: { more: { sound_name: 'second' } } },
  }))
  manager = new SoundManager()
})

test('a sound is freed once every play has ended and its time has come', () => {
  manager.PlayEffectSound('open')
  Global.CurrentFrameTick = 10
  manager.PlayEffectSound('open')
  ends[0]!()
  // The time is long past, but one of the two plays still runs, so the file stays.
  manager.Update(1, 50)
  ends[1]!()
  // The second play at tick 10 moved the expiry to 40, so 39 is one tick too early.
  manager.Update(1, 39)
  expect(played).toEqual(['effect/open.mp3', 'effect/open.mp3'])
  manager.Update(1, 40)
  expect(played.at(-1)).toBe('- effect/open.mp3')
})

test('a guide sound leads to the next; a newer one cuts it off', () => {
  manager.PlayOtherGuideSound('welcome')
  manager.PlayOtherGuideSound('welcome')
  // Ends the second play; the first was cut off and its callback does not run, so the follow-up
  // sound appears once.
  ends[1]!()
  expect(played).toEqual(['guide/first.mp3', 'cut off', 'guide/first.mp3', 'guide/second.mp3'])
})
