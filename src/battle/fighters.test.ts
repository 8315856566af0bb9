/*
 * Checks the fighters of a battle, their health bars, signs and flying words, and the balls and
 * rocks that skills send out. Pictures, skeletons and logs are replaced by stubs, and time moves
 * only when a test calls play, so delays can be checked to within a few milliseconds. enter puts a
 * fighter on a fresh root, strike describes a blow, and both kinds of callback write into heard,
 * whose order shows which step was reported first. The teardown after a test destroys the fighters
 * and ends the fight on the root.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import config_pets from '../../assets/tables/config_pets'
import config_skill from '../../assets/tables/config_skill'
import config_battle_info from '../../assets/tables/minigame/battle/config_battle_info'
import { LogUtil } from '../core/logs/LogUtil'
import {
  BATTLE_OBJ_COUNT,
  BattleFlyWordType,
  BuffAnimation,
  ModelAnimation,
  ObjectState,
  ObjectType,
} from '../declarations/battle'
import { assign, clock, loader, type Picture, type SkeletonFile, stage, UiNode } from '../engine'
import { useScreens } from '../ui/test-screens'
import { BattleResMgr } from '../ui/widgets/models/BattleResMgr'
import { ModelInfo } from '../ui/widgets/models/ModelInfo'
import { SpineModel } from '../ui/widgets/models/SpineModel'
import { BattleObjInfo, PlaySkillContent } from './battle_contents'
import { SkillMgr } from './playback/SkillMgr'
import type { BattleBloodObj } from './stage/BattleBloodObj'
import { BattleEntity } from './stage/BattleEntity'
import { BattleFlyWord } from './stage/BattleFlyWord'
import { BattleObj } from './stage/BattleObj'

const tables: Record<string, object> = {
  config_skill,
  config_pets: { ...config_pets, 1: { pet_height: 1, color: 2 } },
  'minigame/battle/config_battle_info': config_battle_info,
}
const names = ['stat', 'attack', 'behit', 'dodge', 'skill', 'dead', 'run', 'swim', 'xixue']
/**
 * Every animation exists under its plain and its zq_ name and lasts 400 ms, which is why the tests
 * below play 420 ms to get past one.
 */
const animations = Object.fromEntries(names.flatMap(name => [name, `zq_${name}`]).map(name => [name, { length: 400 }]))
const file: SkeletonFile = { sheet: [1, 1], bones: [{ name: 'root' }], slots: [], pieces: {}, animations }
/**
 * While true, loader.get finds nothing and loader.load reports a failure.
 */
let is_missing = false

useScreens({ tables })
vi.spyOn(loader, 'get').mockImplementation(() => (is_missing ? null : file))
// The answer comes before load returns, so no test has to wait for files.
vi.spyOn(loader, 'load').mockImplementation((_what, options) => options?.done?.(!is_missing))
vi.spyOn(LogUtil, 'Info').mockReturnValue()
vi.spyOn(BattleResMgr.prototype, 'GetSpineModel').mockReturnValue(null)
// Tinting needs a canvas.
vi.spyOn(UiNode.prototype, 'colors', 'set').mockReturnValue()

let root: UiNode
let fighters: BattleEntity[]
let heard: string[]
/** Who waits for steps of a fight. */
const waiting = { hit: () => heard.push('hit'), end: () => heard.push('end'), load: () => heard.push('load') }

beforeEach(() => {
  is_missing = false
  root = new UiNode()
  fighters = []
  heard = []
})
afterEach(() => {
  for (const fighter of fighters) fighter.Destory()
  // What still flies listens for this event on the root and leaves without calling back, so
  // nothing reaches into the next test.
  root.emit('fight_end')
  root.destroy()
})

function enter(fields: Partial<BattleObjInfo> = {}, mount = 0): BattleEntity {
  const usual = { pos_x: 300, pos_y: 700, cur_hp: 1000, max_hp: 1000, move_speed: 1000, obj_tpye: ObjectType.Player }
  const info = Object.assign(new BattleObjInfo(), usual, fields)
  // Only a player gets model_info here; a mount_avatar_id other than 0 makes it a rider. Other
  // kinds are told apart by monster_pet_id.
  if (info.obj_tpye === ObjectType.Player) {
    info.model_info = new ModelInfo()
    info.model_info.obj_info.mount_avatar_id = mount
  }
  const fighter = new BattleEntity(info, root)
  fighters.push(fighter)
  return fighter
}
/**
 * The clock counts milliseconds and Update takes seconds: a step of 10 advances the clock by 10
 * and the fighters by 0.01.
 */
function play(ms: number, step = 10): void {
  for (let time = 0; time < ms; time += step) {
    clock.step(step)
    for (const fighter of fighters) fighter.Update(step / 1000)
  }
}
/**
 * Bars are known by their method, since they share the root with the fighters' other parts. With
 * one fighter, bars()[0] is its bar.
 */
const bars = () => root.children.filter(child => 'UpdateOwnerHp' in child) as BattleBloodObj[]
/** How full the bar and its slower colour are. */
const fill = (bar: BattleBloodObj) => ['p_real', 'p_undue'].map(name => bar.find(name)!.scaleX)
const strike = (from: [number, number], to: [number, number], fields = {}) =>
  assign(new PlaySkillContent(), {
    attack_pos: { x: from[0], y: from[1] },
    target_pos: { x: to[0], y: to[1] },
    caller: waiting,
    skill_load_complete: waiting.load,
    hit_point_cb: waiting.hit,
    skill_end_cb: waiting.end,
    ...fields,
  })

test('the twelve slots lie apart, face each other, and every bar is on the screen', () => {
  for (const [obj_id, { x, y, skew }] of config_battle_info.station.entries()) {
    enter({ obj_id, pos_x: x, pos_y: y, skew })
  }
  const places = fighters.map(fighter => fighter.GetPos())
  expect(fighters.length).toBe(BATTLE_OBJ_COUNT)
  for (const [i, { x, y }] of places.entries()) {
    // Slots 0 to 5 stand left of the middle of the screen at 375, slots 6 to 11 right of it.
    expect(x > 375).toBe(i >= 6)
    // Comparing only with later slots checks each pair once and never a slot with itself.
    for (const other of places.slice(i + 1)) expect(Math.hypot(other.x - x, other.y - y)).toBeGreaterThan(80)
  }
  for (const bar of bars()) expect([bar.x > 45, bar.x < 705, bar.y > 480]).toEqual([true, true, true])
})

test.each<[string, Partial<BattleObjInfo>, number, [number, number]]>([
  ['a role on foot', {}, 0, [300, 510]],
  ['a rider that looks to the left', {}, 1, [325, 460]],
  ['a rider that looks to the right', { skew: 180 }, 1, [290, 460]],
  ['a small pet', { obj_tpye: ObjectType.Pet, monster_pet_id: 1 }, 0, [300, 610]],
])('the health bar of %s', (_, fields, mount, place) => {
  const fighter = enter(fields, mount)
  const bar = bars()[0]!
  // The bar has its place from the start but stays hidden until the first UpdateHP.
  expect([bar.x, bar.y, bar.visible]).toEqual([...place, false])
  fighter.UpdateHP()
  expect(bar.visible).toBe(true)
})

test('a blow empties the bar at once and its yellow part a moment later; a heal never overfills it', () => {
  const fighter = enter()
  const bar = bars()[0]!
  // 1000 - 400 leaves 600 of 1000, a scale of 0.6. The slower colour is still full after 140 ms,
  // on its way at 260 ms and level with the bar at 460 ms.
  fighter.AddHP(-400, 0)
  expect(fill(bar)).toEqual([0.6, 1])
  play(140)
  expect(fill(bar)).toEqual([0.6, 1])
  play(120)
  expect(fill(bar)[1]).toBeGreaterThan(0.6)
  expect(fill(bar)[1]).toBeLessThan(1)
  play(200)
  expect(fill(bar)).toEqual([0.6, 0.6])
  // 600 + 900 would be 1500, so the result is held at max_hp and both scales stop at 1.
  fighter.AddHP(900, 1)
  expect([fighter.GetCurHP(), ...fill(bar)]).toEqual([1000, 1, 1])
})

test('the last hit point stays while death is put off; then the fighter falls and can rise again', () => {
  const fighter = enter()
  // Death is put off for one round: a loss of 5000 leaves 1 hit point, and after RoundEnd a loss
  // of 1 is enough to kill.
  fighter.AddIgnoreDie(new SpineModel('', file), 1)
  fighter.AddHP(-5000, 0)
  expect([fighter.GetCurHP(), fighter.state]).toEqual([1, ObjectState.Stand])
  fighter.RoundEnd()
  fighter.AddHP(-1, 0)
  expect([fighter.GetCurHP(), fighter.state, bars()[0]!.visible]).toEqual([0, ObjectState.Dead, false])
  // A dead fighter doesn't move but must still call back at once, or the turn that waits for it
  // would never go on.
  fighter.StartAttackMove({ x: 0, y: 0 }, waiting, waiting.end)
  expect(heard).toEqual(['end'])
  fighter.DoReAlive(250)
  play(600)
  expect([fighter.GetCurHP(), fighter.state, bars()[0]!.visible]).toEqual([250, ObjectState.Stand, true])
})

test('an attacker stops before its target and walks back, whatever happens to it on the way', () => {
  const fighter = enter()
  fighter.StartAttackMove({ x: 700, y: 900 }, waiting, waiting.end)
  play(320)
  // It stops 100 short of the target's x of 700 and takes over its y, so it stands beside the
  // target.
  expect([fighter.GetPos(), heard]).toEqual([{ x: 600, y: 900 }, ['end']])
  fighter.EndAttackMove(waiting, waiting.hit)
  play(100)
  // The blow falls during the walk back. The callback of that walk must still come, and a second
  // EndAttackMove must still bring the fighter home.
  fighter.DoBeHit(false, null)
  play(20)
  expect(heard).toEqual(['end', 'hit'])
  fighter.EndAttackMove(waiting, waiting.end)
  play(400)
  expect([fighter.GetPos(), heard.length]).toEqual([{ x: 300, y: 700 }, 3])
})

test('a stun shows after the blow that brought it and lasts its rounds', () => {
  const fighter = enter()
  fighter.DoBeHit(false, null)
  // A stun of two rounds that arrives during a blow waits for the blow's animation, yet its rounds
  // count from now: the first RoundEnd falls within the blow, the second ends the stun.
  fighter.DoSwim(2)
  expect(fighter.state).toBe(ObjectState.BeHit)
  fighter.RoundEnd()
  play(420)
  expect(fighter.state).toBe(ObjectState.SWIM)
  fighter.RoundEnd()
  expect(fighter.state).toBe(ObjectState.Stand)
})

test('a stun that ends during a blow takes its stars along', () => {
  const fighter = enter()
  const shown = vi.spyOn(BattleObj.prototype, 'PlayBuff')
  fighter.DoSwim(1)
  fighter.DoBeHit(false, null)
  fighter.RoundEnd()
  // RoundEnd ends the stun but not the blow, so the state stays BeHit while the last buff
  // animation asked for is already the neutral one. Without that the stars would stay on a fighter
  // that stands.
  expect([fighter.state, shown.mock.lastCall]).toEqual([ObjectState.BeHit, [BuffAnimation.Stat, true]])
  play(420)
  expect(fighter.state).toBe(ObjectState.Stand)
})

test('signs stand in a row without gaps and leave by their kind or their rounds', () => {
  const fighter = enter()
  // Signs are found by depth 150 and by having a skin; signs then keeps only the pictures from
  // buff/, with their x.
  const places = () =>
    root.children.flatMap(child => child.children.filter(sign => 'skin' in sign && child.depth === 150))
  const signs = () =>
    places().flatMap(sign => ((sign as Picture).skin.startsWith('buff/') ? [[(sign as Picture).skin, sign.x]] : []))
  for (const [type, rounds] of [
    [1, 3],
    [54, 3],
    [50, 2],
    [2, 1],
  ] as const)
    fighter.AddStatus(type, rounds)
  // Ends status 2, which had one round; status 50 has one of its two left.
  fighter.RoundEnd()
  // The argument is a kind, not a number given to AddStatus: after it buff/1.png is still there.
  fighter.RemoveStatusByType(1)
  expect(signs()).toEqual([
    ['buff/1.png', 0],
    ['buff/50.png', 20],
  ])
  // With buff/1.png gone, buff/50.png moves up from 20 to 0.
  fighter.RemoveStatusByType(0)
  expect(signs()).toEqual([['buff/50.png', 0]])
})

test('a fighter whose skeletons and pictures are missing still takes its turn', () => {
  is_missing = true
  const fighter = enter()
  // A failed load must count as ready, since a fight starts only when every fighter says so.
  expect(fighter.CheckModelInit()).toBe(true)
  // Each step begins in the callback of the one before, so a single callback left out would keep
  // 'end' from being heard.
  fighter.StartAttackMove({ x: 700, y: 700 }, waiting, () => {
    fighter.DoAttack(ModelAnimation.Attack, waiting, waiting.hit, () => fighter.EndAttackMove(waiting, waiting.end))
  })
  play(2000)
  expect([heard, fighter.GetPos(), fighter.state]).toEqual([['hit', 'end'], { x: 300, y: 700 }, ObjectState.Stand])
  fighter.Skill(true, 'cw_shifa', 'cw_shifa1')
  play(50)
  expect(fighter.state).toBe(ObjectState.Stand)
})

/**
 * Each row gives the flight time in ms and how far from the target's position the item is when it
 * hits.
 */
const flights: [string, (content: PlaySkillContent) => void, number, [number, number]][] = [
  ['a ball', content => SkillMgr.GetInstance().PlaySkill(root, assign(content, { skill_id: 1 })), 500, [0, -50]],
  ["a pet's ball", content => SkillMgr.GetInstance().PlayPetAttack(root, 1, content), 500, [0, -50]],
  ['a rock', content => SkillMgr.GetInstance().PlayWeaponAttack(root, 103, false, content), 200, [-30, -70]],
]
test.each(flights)('%s hits when it reaches its target, then ends and is gone', (_, shoot, ms, [x, y]) => {
  // The targets lie at different distances, about 393 and 200, and the same flight time holds for
  // both.
  for (const target of [
    [560, 800],
    [180, 900],
  ] as const) {
    heard = []
    shoot(strike([180, 700], [...target]))
    // The item that was just sent out is the last child of the root.
    const item = root.children.at(-1)!
    play(ms - 20)
    // Other reports, such as 'load', may have come by now; only the hit must not.
    expect(heard).not.toContain('hit')
    play(30)
    expect(heard.at(-1)).toBe('hit')
    expect([item.x, item.y]).toEqual([target[0] + x, target[1] + y])
    play(450)
    expect([heard.at(-1), item.parent]).toEqual(['end', null])
  }
})

test.each([
  ['right', 500],
  ['left', -500],
])('what flies %s without spinning flies head first', (_, way) => {
  // A copy, so the shared table keeps its own is_rotation for the other tests.
  const form = { ...config_skill.weapon_ballistic_res[103]!, is_rotation: 0 as const }
  vi.spyOn(SkillMgr.prototype, 'GetWeaponBallisticRes').mockReturnValueOnce(form)
  SkillMgr.GetInstance().PlayWeaponAttack(root, 103, false, strike([0, 0], [way, 0]))
  const picture = root.children.at(-1)!
  // Its head is drawn at the left.
  const [head, tail] = [0, 96].map(x => picture.toStage(x, 48).x)
  expect(Math.sign(head! - tail!)).toBe(Math.sign(way))
})

test('what has nothing to show hits and ends too; what flies when the fight ends tells nobody', () => {
  const skills = SkillMgr.GetInstance()
  skills.PlaySkill(root, strike([0, 0], [0, 0], { skill_id: 999 }))
  skills.PlayWeaponAttack(root, 999, false, strike([0, 0], [0, 0]))
  play(1020)
  // Sorted because the two shows overlap; what counts is that each of them reports load, hit and
  // end exactly once.
  expect(heard.sort()).toEqual(['end', 'end', 'hit', 'hit', 'load', 'load'])
  heard = []
  skills.PlayWeaponAttack(root, 103, false, strike([0, 0], [500, 0]))
  play(50)
  const rock = root.children.at(-1)!
  // The end of the fight removes the rock at once, and neither its hit nor its end is reported
  // afterwards.
  root.emit('fight_end')
  expect(rock.parent).toBe(null)
  play(500)
  expect(heard).toEqual([])
})

test('a word begins over its owner, within the screen', () => {
  // So near the left edge a word centred on its owner could reach past the screen.
  const fighter = enter({ pos_x: 10 })
  BattleFlyWord.GetInstance().FlyWord(1234, BattleFlyWordType.Crit, fighter)
  // Words hang on a layer of the stage, not on the root of the fighters.
  const word = stage.children.find(child => child.name === 'FlyWordObjRoot')!.children.at(-1)!
  expect(word.x - word.pivotX).toBeGreaterThanOrEqual(0)
  expect(word.y).toBeLessThan(bars()[0]!.y - 15)
  play(1000)
  expect(word.parent).toBe(null)
})
