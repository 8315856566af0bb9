import { expect, test, vi } from 'vitest'
import config_sysinfo from '../../../assets/tables/preload/config_sysinfo'
import { JsonConfigManager } from '../../core/JsonConfigManager'
import { SoundManager } from '../../core/SoundManager'
import { clock, loader, type Picture, Skeleton, type SkeletonFile, stage } from '../../engine'
import { live_views } from '../base/LiveViews'
import { LevelUpEffect } from './LevelUpEffect'
import { EffectMgr } from './models/EffectMgr'

vi.spyOn(loader, 'load').mockImplementation(() => {})
const sound = vi.spyOn(SoundManager.GetInstance(), 'PlayEffectSound').mockImplementation(() => {})
const animations = { ui_dengjitisheng: { length: 2400 } }
const file: SkeletonFile = { sheet: [1, 1], bones: [{ name: 'root' }], slots: [], pieces: {}, animations }
let arrive = () => {}
const create = vi
  .spyOn(EffectMgr.GetInstance(), 'CreateSpineEffect')
  .mockImplementation((_name, _type, caller, done) => {
    arrive = () => done!.call(caller, new Skeleton(file))
  })

vi.spyOn(JsonConfigManager.GetInstance(), 'GetPreLoadConfigJson').mockReturnValue(config_sysinfo)

const run = (ms: number) => {
  for (let spent = 0; spent < ms; spent += 10) clock.step(10)
}
const shown = () => {
  const effect = stage.find('levelup_effect_model')
  const digits = (effect?.children[0]?.children ?? []) as Picture[]
  const number = digits.filter(digit => digit.visible).map(digit => /\d/.exec(digit.skin)![0])
  return effect?.visible ? number.join('') : null
}

test('the old level turns into the new one; rises during a show are one rise after it', () => {
  LevelUpEffect.Show(5, 0)
  expect(create).not.toHaveBeenCalled()
  LevelUpEffect.Show(11, 10)
  // The effect comes too late for the first show, which nobody then sees.
  run(2600)
  arrive()
  expect(shown()).toBe(null)
  // It waits for the reward of the task that brought it.
  live_views.set('GetTaskItemView', {} as never)
  LevelUpEffect.Show(12, 11)
  run(3000)
  expect(shown()).toBe(null)
  live_views.clear()
  LevelUpEffect.Show(13, 12)
  LevelUpEffect.Show(14, 13)
  run(800)
  expect(shown()).toBe('11')
  run(200)
  expect(shown()).toBe('12')
  run(1600)
  expect(shown()).toBe('12')
  run(1000)
  expect(shown()).toBe('14')
  run(2000)
  expect([shown(), sound.mock.calls.length, create.mock.calls.length]).toEqual([null, 3, 1])
})
