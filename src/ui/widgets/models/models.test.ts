import { beforeEach, expect, test, vi } from 'vitest'
import { JsonConfigManager } from '../../../core/JsonConfigManager'
import { LogUtil } from '../../../core/logs/LogUtil'
import { Global } from '../../../declarations/Global'
import { PublicClass } from '../../../declarations/PublicClass'
import { assign, clock, loader, type Skeleton, type SkeletonFile, tween, UiNode } from '../../../engine'
import { BattleResMgr } from './BattleResMgr'
import { EffectMgr } from './EffectMgr'
import type { Model } from './Model'
import { ModelInfo } from './ModelInfo'
import { ModelResMgr } from './ModelResMgr'
import { ObjInfo } from './ObjInfo'
import { SpineModel } from './SpineModel'

const tables: Record<string, object> = {
  config_weapon: { 5: 1 },
  'minigame/wing/config_wing': { wing_type: { 3: 1, 4: 2 } },
  config_monsters: { 7: { avatar: 70 } },
  config_monster_res: {
    70: { armor: 101, weapon: 101, helmet: 101, shield: 101, mount: 2, mount_res: 3, wing: 0 },
  },
}
const spine_times = { path: { 'res/spine/model/item/short/short.sk': 5 }, dir: { 'model/item': 120 }, default: 60 }
vi.spyOn(JsonConfigManager.GetInstance(), 'GetJson').mockImplementation((name: string) => tables[name])
vi.spyOn(JsonConfigManager.GetInstance(), 'GetPreLoadConfigJson').mockImplementation(() => spine_times)
Object.assign(PublicClass, { ModelResMgr, EffectMgr })

const file: SkeletonFile = { sheet: [1, 1], bones: [{ name: 'root' }], slots: [], pieces: {}, animations: {} }
vi.spyOn(loader, 'get').mockImplementation((path: string) => (path.includes('missing') ? null : file))

/** What waits for its files, in the order in which it was asked for. */
const loads: (() => void)[] = []
const arrive = (place = 0) => loads.splice(place, 1)[0]!()
vi.spyOn(loader, 'load').mockImplementation((_what, options) => void loads.push(() => options?.done?.(true)))

/** What each skeleton wears: the picture's name, null for an emptied slot. */
const worn = new Map<Skeleton, Record<string, string | null | undefined>>()
const dressOf = (skeleton: Skeleton) => worn.get(skeleton) ?? {}
vi.spyOn(SpineModel.prototype, 'setSlot').mockImplementation(function (this: Skeleton, slot, path) {
  worn.set(this, { ...dressOf(this), [slot]: path?.replace('res/spine/model/change/', '') })
})
vi.spyOn(SpineModel.prototype, 'showSkin')

const models = ModelResMgr.GetInstance()
const looks = (fields: Partial<ObjInfo>) => new ModelInfo(Object.assign(new ObjInfo(), fields))
let made: Skeleton[]
const keep = (skeleton: Skeleton) => void made.push(skeleton)

beforeEach(() => {
  loads.length = 0
  made = []
  vi.clearAllMocks()
})

test.each<[string, Partial<ObjInfo>, string, Record<string, string | undefined>, string | undefined]>([
  [
    'bare head, no mount, no wing',
    { professional: 1, hair_avatar_id: 3, mount_res_id: 3 },
    'zhujue01',
    { helmet: 'helmet/3_1.png', hair: 'hair/3_1.png', weapon: 'weapon/0.png', armor_5: 'armor/0.png' },
    'nv',
  ],
  [
    'a helmet hides the front hair alone; the weapon shines',
    { professional: 0, helmet_avatar_id: 2, weapon_avatar_id: 5 },
    'zhujue01',
    { helmet: 'helmet/2.png', hair: 'hair/0_0.png', weapon: 'weapon/5.png', weapon_7: 'weapon/5_1.png' },
    'nan',
  ],
  [
    'mounted, a pair of wings',
    { mount_avatar_id: 2, mount_res_id: 3, wing_avatar_id: 1 },
    'zhujue03',
    { mount_1: 'mount/3_2.png', mount_20: 'mount/3_2.png', wing_1: 'wing/1.png', wing_2: 'wing/1.png' },
    undefined,
  ],
  [
    'mounted on an unnamed rig, a cape',
    { mount_avatar_id: 1, mount_res_id: 0, wing_avatar_id: 3 },
    'zhujue01',
    { mount_1: 'mount/0_1.png', wing_3: 'wing/3.png' },
    undefined,
  ],
  [
    'wings of another type on all places',
    { wing_avatar_id: 4 },
    'zhujue01',
    { wing_1: 'wing/4.png', wing_2: 'wing/4.png', wing_3: 'wing/4.png' },
    undefined,
  ],
])('a role is dressed: %s', (_name, fields, rig, wears, skin) => {
  models.CreateRole(looks(fields), made, keep)
  arrive()
  const role = made[0] as SpineModel
  expect(role.url).toBe(`res/spine/model/role/${rig}/${rig}.sk`)
  expect(dressOf(role)).toMatchObject(wears)
  const groups = ['weapon_1', 'mount_1', 'wing_1', 'wing_2', 'wing_3']
  for (const slot of groups.filter(slot => !wears[slot] && !(slot === 'weapon_1' && wears.weapon_7))) {
    expect([slot, dressOf(role)[slot]]).toEqual([slot, undefined])
  }
  expect(vi.mocked(role.showSkin).mock.lastCall?.[0]).toBe(skin)
})

const create = (name: string) => {
  models.CreateSpineModel(name, 4, made, keep)
  while (loads.length) arrive()
  return made.at(-1)! as SpineModel
}

test('a pooled skeleton comes back clean, and to one user only', () => {
  const first = create('clean')
  const heard = vi.fn()
  first.on('stopped', heard, heard)
  first.add(new UiNode())
  assign(first, { rate: 3, alpha: 0.2, rotation: 90, scaleX: -1, x: 5, depth: 7, name: 'old' })
  first.play('born')
  tween(first, { x: 100 }, 100)
  const parent = new UiNode().add(first)
  parent.destroy()
  first.destroy()
  const again = create('clean')
  expect(again).toBe(first)
  clock.step(200)
  again.emit('stopped')
  expect(heard).not.toHaveBeenCalled()
  expect(again).toMatchObject({ rate: 1, alpha: 1, rotation: 0, scaleX: 1, x: 0, depth: 0, name: '' })
  expect([again.visible, again.parent, again.children.length, again.playing]).toEqual([true, null, 0, false])
  expect(create('clean')).not.toBe(first)
})

test('late pictures dress neither over newer ones nor the next user', () => {
  const wing = create('wing')
  const done = vi.fn()
  models.ChangeWingSlot(wing, 1, wing, done)
  models.ChangeWingSlot(wing, 2, wing, done)
  arrive(1)
  arrive(0)
  expect(dressOf(wing).wing_1).toBe('wing/2.png')
  expect(done).toHaveBeenCalledTimes(2)
  models.ChangeWingSlot(wing, 5, wing, done)
  wing.destroy()
  expect(BattleResMgr.GetInstance().GetSpineModel(wing.url)).toBe(wing)
  arrive()
  expect([dressOf(wing).wing_1, done.mock.calls.length]).toEqual(['wing/2.png', 2])
})

test('a missing file gives an empty skeleton whose animations end, and is asked for again next time', () => {
  const missing = create('missing')
  const stopped = vi.fn()
  missing.on('stopped', missing, stopped)
  missing.play('born')
  clock.step(16)
  expect(stopped).toHaveBeenCalledTimes(1)
  missing.destroy()
  expect([missing.destroyed, create('missing') === missing]).toEqual([true, false])
})

test('a figure that the line has lost comes once it can be had', () => {
  vi.mocked(loader.get).mockReturnValueOnce(null).mockReturnValueOnce(null)
  const late = create('late')
  const take = vi.spyOn(late, 'take')
  loader.emit('retry')
  while (loads.length) arrive()
  expect(take.mock.calls).toEqual([[file]])
})

test('a monster takes its looks from the tables; an unknown one is reported once', () => {
  const error = vi.spyOn(LogUtil, 'Error').mockImplementation(() => {})
  expect(models.GetMonsterRes(7).obj_info).toMatchObject({ professional: 0, armor_avatar_id: 101, mount_res_id: 3 })
  expect(error).not.toHaveBeenCalled()
  for (let i = 0; i < 3; i++) expect(models.GetMonsterRes(8).obj_info).toMatchObject({ armor_avatar_id: 0 })
  expect(error).toHaveBeenCalledTimes(1)
})

test('a model waits for its totem, changes its colour and gives both parts back', () => {
  const ready = vi.fn()
  models.CreateModel(looks({ totem_id: 2, mount_avatar_id: 1 }), ready, ready)
  arrive()
  expect(ready).not.toHaveBeenCalled()
  vi.spyOn(SpineModel.prototype, 'play')
  arrive()
  const model = ready.mock.lastCall![0] as Model
  const { totem, model: role } = model
  const played = vi.mocked(totem!.play).mock
  expect(played.lastCall).toEqual(['tuteng_lan', true])
  expect([totem!.scaleX, totem!.x, model.children.indexOf(totem!)]).toEqual([1.5, 50, 0])
  model.UpdateTotemStatus(0)
  expect(totem!.visible).toBe(false)
  model.UpdateTotemStatus(3)
  expect([played.lastCall?.[0], totem!.visible]).toEqual(['tuteng_huang', true])
  model.destroy()
  expect([role!.destroyed, role!.parent, totem!.parent]).toEqual([false, null, null])
  expect(BattleResMgr.GetInstance().GetSpineModel((role as SpineModel).url)).toBe(role)
})

test('parts that come after the model is gone go straight back', () => {
  models.CreateModel(looks({ totem_id: 1 }), made, () => {})
  // The model is given out only with its totem: until that comes, it is known as the role's parent.
  arrive()
  const role = vi.mocked(SpineModel.prototype.setSlot).mock.contexts.at(-1) as unknown as SpineModel
  role.parent!.destroy()
  arrive()
  const pool = BattleResMgr.GetInstance()
  expect(pool.GetSpineModel(role.url)).toBe(role)
  expect(pool.GetSpineModel('res/spine/effect/scene/eff_tuteng/eff_tuteng.sk')?.parent).toBe(null)
})

test('on test platforms skeletons leave when their time in the pool is over, but not while their file loads', () => {
  vi.useFakeTimers()
  const pool = BattleResMgr.GetInstance()
  const skeletons = ['short', 'long'].map(create)
  for (const skeleton of skeletons) skeleton.destroy()
  const gone = () => skeletons.map(skeleton => skeleton.destroyed)
  vi.advanceTimersByTime(5001)
  pool.Update()
  expect(gone()).toEqual([false, false])
  Global.IsTestPlatform = true
  pool.SpineLoadCache(skeletons[0]!.url)
  pool.Update()
  expect(gone()).toEqual([false, false])
  pool.SpineLoadUnCache(skeletons[0]!.url)
  pool.Update()
  expect(gone()).toEqual([true, false])
  vi.advanceTimersByTime(114_999)
  pool.Update()
  expect(gone()).toEqual([true, false])
  vi.advanceTimersByTime(1)
  pool.Update()
  expect(gone()).toEqual([true, true])
  Global.IsTestPlatform = false
  vi.useRealTimers()
})
