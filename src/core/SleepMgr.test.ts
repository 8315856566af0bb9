/*
 * Plays a minute without touches on fake timers and checks which brightness values reach the
 * platform adapter.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { PublicClass } from '../declarations/PublicClass'
import { stage } from '../engine'
import { registry } from '../registry'
import { SleepMgr } from './SleepMgr'

afterEach(() => {
  vi.useRealTimers()
})

test('the screen darkens a minute after the last touch, and a touch brightens it', () => {
  vi.useFakeTimers()
  // Must precede the constructor, which already reads the brightness through PublicClass.
  Object.assign(PublicClass, registry)
  vi.spyOn(registry.PlatformAdapter, 'GetBrightness').mockReturnValue(0.5)
  const set = vi.spyOn(registry.PlatformAdapter, 'SetBrightness').mockImplementation(() => {})
  const dimmer = new SleepMgr()
  const wait = (ms: number) => {
    vi.advanceTimersByTime(ms)
    dimmer.Update()
  }
  // Without a first touch even 90 seconds do not darken the screen.
  wait(90_000)
  stage.emit('press')
  wait(60_000)
  expect(set).not.toHaveBeenCalled()
  wait(1)
  // A second update while dark sets nothing; the calls stay at 0.3 * 0.5 = 0.15 and the restored
  // 0.5.
  wait(1)
  stage.emit('press')
  expect(set.mock.calls).toEqual([[0.15], [0.5]])
})
