import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { chapters } from '../../assets/adventure/chapters'
import battle_view from '../../assets/scenes/battle/BattleView'
import config_monster_res from '../../assets/tables/config_monster_res'
import config_monsters from '../../assets/tables/config_monsters'
import config_pets from '../../assets/tables/config_pets'
import config_skill from '../../assets/tables/config_skill'
import config_battle_info from '../../assets/tables/minigame/battle/config_battle_info'
import type { Role } from '../../server/role'
import { foesAt } from '../../server/rules/adventure'
import { decide, type Fighter, type Report, type Side, seeded } from '../../server/rules/combat'
import { fight, monster } from '../../server/rules/fight'
import { LogUtil } from '../core/LogUtil'
import { SoundManager } from '../core/SoundManager'
import { AttributeType as AT, ATTRIBUTE_FIELDS } from '../declarations/attributes'
import { BuffType as BT, FBType, ObjectType } from '../declarations/battle'
import { clock, loader, type SkeletonFile, UiNode } from '../engine'
import { GameNet } from '../net/GameNet'
import { Protocal } from '../net/Protocal'
import { useScreens } from '../ui/test-screens'
import { UICreater } from '../ui/UICreater'
import { BattleCtrl } from './BattleCtrl'
import { BattleResultView } from './BattleResultView'
import { ProtocalBattle } from './ProtocalBattle'
import { ProtocalFb } from './ProtocalFb'

const tables: Record<string, object> = {
  config_skill,
  config_pets,
  'minigame/battle/config_battle_info': config_battle_info,
  config_monsters,
  config_monster_res,
}
const lengths = { attack: 700, attack_2: 1000, behit: 400, dodge: 400, skill: 600, dead: 800, stat: 1600, swim: 1000 }
const animations = Object.fromEntries(
  Object.entries(lengths).flatMap(([name, length]) => [
    [name, { length }],
    [`zq_${name}`, { length }],
  ]),
)
const skeleton: SkeletonFile = { sheet: [1, 1], bones: [{ name: 'root' }], slots: [], pieces: {}, animations }
const scenes: Record<string, unknown> = {
  'UI/BattleView.scene': battle_view,
  'UI/BattleResultView.scene': { type: 'node', width: 750, height: 1334 },
}

/** Paths that can't be had. */
let missing: string[]
const is_missing = (path: string) => missing.some(part => path.includes(part))

useScreens({ tables })
vi.spyOn(loader, 'get').mockImplementation(path => {
  if (is_missing(path)) return null
  return path.endsWith('.sk') ? skeleton : (scenes[path] ?? null)
})
vi.spyOn(loader, 'load').mockImplementation((what, options) => {
  const paths = [what].flat().map(item => (typeof item === 'string' ? item : item.path))
  clock.later({}, () => options?.done?.(!paths.some(is_missing)))
})
vi.spyOn(SoundManager.prototype, 'PlayGameBgm').mockReturnValue()
vi.spyOn(BattleResultView.prototype, 'InitUI').mockReturnValue()
vi.spyOn(LogUtil, 'Info').mockReturnValue()

// Tinting needs a canvas.
vi.spyOn(UiNode.prototype, 'colors', 'set').mockReturnValue()
ProtocalBattle.GetInstance()
ProtocalFb.GetInstance()
const ctrl = BattleCtrl.GetInstance()

/** What the server sends comes straight to the client. */
const push = (id: number, fields: string | ((message: Protocal) => void), ...values: unknown[]) => {
  const message = new Protocal()
  message.WriteBegin(id)
  if (typeof fields === 'string') message.WriteFMT(fields, values)
  else fields(message)
  message.byte.pos = 4
  GameNet.GetInstance().OnRecvMsg(message)
}
const role = { push, profession: 0 } as unknown as Role

const frame = (ms: number) => {
  clock.step(ms)
  ctrl.Update(ms / 1000)
}
const is_ended = () => UICreater.IsViewOpen(ctrl.battle_result_view_name)
/** Seconds until the result shows; a fight of more than five minutes is frozen. The page may be hidden for a while. */
function playToEnd(ms = 16, hidden_from = Number.POSITIVE_INFINITY): number {
  let time = 0
  while (!is_ended() && ctrl.IsInBattle()) {
    if (time >= hidden_from) {
      hidden_from = Number.POSITIVE_INFINITY
      frame(90_000)
      expect(is_ended()).toBe(false)
    }
    frame(ms)
    time += ms / 1000
    if (time > 300) throw new Error('The fight never ends')
  }
  return time
}
const hitPoints = () => ctrl.battle_manager.GetObjectList().map(obj => [obj.GetObjID(), obj.GetCurHP()])
const hitPointsOf = (report: Report) => report.combatants.map(({ slot, hp }) => [slot, hp])

const fighter = (type: ObjectType, more: Partial<Record<AT, number>> = {}, rest: Partial<Fighter> = {}): Fighter => {
  const usual = { [AT.AT_ATTACK_SPEED]: 100, [AT.AT_HP]: 900, [AT.AT_ATTACK]: 120, [AT.AT_DEFENSE]: 20, ...more }
  return { type, attributes: ATTRIBUTE_FIELDS.map((_, attribute) => usual[attribute as AT] ?? 0), ...rest }
}
const me = (more = {}, rest = {}) => fighter(ObjectType.Player, more, rest)
const pet = (id: number, skill?: number) =>
  fighter(ObjectType.Pet, { [AT.AT_HP]: 300, [AT.AT_ATTACK]: 50 }, { id, skill })
const side = (...fighters: Fighter[]): Side => ({ fighters })
const start = (mine: Side, enemy: Side, seed = 1, type = FBType.FT_ADVENTURE) =>
  fight(role, enemy, { type, mine, random: seeded(seed), result: ({ won }) => ['hhi', 0, 0, Number(won)] })

beforeEach(() => {
  missing = []
})
afterEach(() => {
  ctrl.ExitBattle()
  frame(16)
})

const lively = { [AT.AT_VAMPIRE]: 2500, [AT.AT_DOUBLE_ATTACK]: 4000, [AT.AT_ANTI_ATTACK]: 4000, [AT.AT_CRIT]: 3000 }
const fights: [name: string, mine: Side, enemy: Side][] = [
  ['plain blows', side(me()), side(monster(1))],
  ['criticals, combos, counters, life steal', side(me(lively)), side(me(lively))],
  ['dodges and stuns', side(me({ [AT.AT_SHUN]: 4000 })), side(me({ [AT.AT_XUANYUN]: 5000 }))],
  ['healing after each round', side(me({ [AT.AT_RECOVER]: 500 })), side(monster(12, 2))],
  ['a thrower', side(me()), side(monster(3, 2))],
  ['pets with bolts and storms', side(me(), pet(601, 1), pet(602, 11)), side(monster(1, 3), monster(1, 3))],
  ['pets with blows and heals', side(me(), pet(603, 21), pet(604, 31)), side(monster(12, 2), pet(605, 31))],
  ['shields that break', side(me(), pet(601, 32)), side(me(lively), pet(602, 35))],
  ['skills that help and hinder', side(me(), pet(601, 41)), side(me(), pet(602, 51))],
  [
    'rare beasts of both sides',
    { fighters: [me()], beasts: [{ id: 7001, skill: 41, level: 1 }, null, { id: 7002, skill: 42, level: 1 }] },
    { fighters: [me()], beasts: [null, { id: 7003, skill: 51, level: 2 }] },
  ],
]

/** Length of a frame, when the page is hidden, what can't be had. */
const ways: [ms: number, hidden_from?: number, without?: string[]][] = [
  [16],
  [250],
  [16, 5],
  [50, undefined, ['role/zhujue01', 'buff/', 'shouji']],
]

test.each(fights)('%s: however it is shown, a fight ends with the hit points of its report', (_, mine, enemy) => {
  for (const [seed, [ms, hidden_from, without = []]] of ways.entries()) {
    missing = without
    const report = start(mine, enemy, seed)
    expect(ctrl.IsInBattle()).toBe(true)
    playToEnd(ms, hidden_from)
    expect(hitPoints()).toEqual(hitPointsOf(report))
    expect(ctrl.IsMyVictory()).toBe(report.won)
    ctrl.ExitBattle()
    frame(16)
  }
})

test.each<[string, Side]>([
  ['plain', side(me())],
  ['tough', side(me({ [AT.AT_HP]: 4000, [AT.AT_DEFENSE]: 150 }))],
  ['lively', side(me(lively))],
  ['accompanied', side(me(), pet(601, 1), pet(602, 11), pet(604, 31))],
])('%s equals fight for 20 to 50 seconds, and each wins as often', (_, own) => {
  start(own, own)
  const time = playToEnd(50)
  expect([time > 20, time < 50]).toEqual([true, true])
  const wins = Array.from({ length: 400 }, (_, seed) => Number(decide(own, own, seeded(seed)).won))
  const won = wins.reduce((sum, win) => sum + win)
  expect([won > 160, won < 240]).toEqual([true, true])
})

test('the first two chapters show all that fights have', () => {
  const seen = new Set<string>()
  for (const [pass, foes] of [0, 1]
    .flatMap(chapter => chapters[chapter]!.map((_, pass) => foesAt(chapter, pass)))
    .entries()) {
    const hero = foes.fighters[0]!.attributes.map((value, type) => (type === AT.AT_HP ? value * 2 : value))
    const { rounds } = decide(side({ type: ObjectType.Player, attributes: hero }), foes, seeded(pass))
    for (const { actor, count, buff, steal, result, beast } of rounds.flatMap(({ begin, main }) => [
      ...begin,
      ...main,
    ])) {
      if (result === 1) seen.add('crit')
      if (count === 0) seen.add('counter')
      if (count > 1) seen.add('combo')
      if (buff === BT.BT_MISS) seen.add('dodge')
      if (buff === BT.BT_XUANYUN) seen.add('stun')
      if (buff >= BT.BT_HUDUN_BEGIN && buff <= BT.BT_HUDUN_END) seen.add('shield')
      if (steal > 0) seen.add('steal')
      if (beast >= 0) seen.add('beast')
      if (actor > 6) seen.add('pet')
    }
  }
  expect([...seen].sort()).toEqual(['beast', 'combo', 'counter', 'crit', 'dodge', 'pet', 'shield', 'steal', 'stun'])
})

test.each(['BattleView', 'battle/bg_1', 'effect/scene/buff', 'role/zhujue01', 'cw_zidan', 'cw_changjing', 'shouji'])(
  'a fight goes on without %s',
  path => {
    missing = [path]
    const report = start(side(me(), pet(601, 1), pet(602, 11)), side(monster(1, 2)))
    playToEnd()
    expect(hitPoints()).toEqual(hitPointsOf(report))
  },
)

type Numbers = readonly number[]
interface Damaged {
  brief?: Numbers[]
  rounds?: number
  entries?: Numbers[]
  count?: number
}

/** Sends a report by hand: rounds as [begin, end, main], entries as [actor, target, skill, count, buff, result, change]. */
function send({ brief, rounds = brief?.length ?? 1, entries = [], count = entries.length }: Damaged): void {
  push(1301, message => {
    message.WriteFMT('ccH', [FBType.FT_ADVENTURE, 0, 1])
    message.WriteFMT('HhHhHhiiii', [0, 0, 0, 0, 0, 0, 1000, 1000, 0, 0])
    message.WriteFMT('hhhhhhhhcccc', [-1, -1, -1, -1, 0, -1, -1, 0, 0, 0, 0, -1])
    message.WriteFMT('Hcccchii', [1, 6, ObjectType.Monster, 0, 0, 0, 1000, 1000])
  })
  if (brief) {
    push(1302, message => {
      message.WriteFMT('i', [brief.length])
      for (const round of brief) message.WriteFMT('cch', round)
    })
  }
  push(1300, message => {
    message.WriteFMT('cch', [rounds, 1, count])
    for (const [actor, target, skill, strike, buff, result, change] of entries) {
      message.WriteFMT('cchcccc', [actor, target, skill, strike, -1, buff, 1])
      message.WriteFMT('hcci', [0, 0, result, change])
    }
  })
}
const blow = [0, 6, 0, 1, 0, 0, -100]

test.each<[string, Damaged, hp: number]>([
  ['no brief', { entries: [blow] }, 1000],
  ['no entries', { brief: [[0, 0, 3]] }, 1000],
  [
    'fewer entries than the brief says',
    {
      brief: [
        [0, 0, 2],
        [3, 3, 9],
        [0, 0, 1],
      ],
      entries: [blow, blow, blow],
    },
    800,
  ],
  [
    'fewer rounds than the brief says',
    {
      brief: [
        [0, 0, 1],
        [0, 0, 1],
      ],
      rounds: 1,
      entries: [blow, blow],
    },
    900,
  ],
  ['more rounds than the brief says', { brief: [[0, 0, 1]], rounds: 100, entries: [blow, blow] }, 900],
  [
    'negative counts',
    {
      brief: [
        [-3, -3, 1],
        [-1, 0, -5],
      ],
      rounds: -7,
      count: -1,
      entries: [blow],
    },
    1000,
  ],
  ['a strike from an empty slot', { brief: [[0, 0, 2]], entries: [[4, 6, 0, 1, 0, 0, -5], blow] }, 900],
  ['a counter-attack first', { brief: [[0, 0, 2]], entries: [[0, 6, 0, 0, 0, 0, -100], blow] }, 800],
  [
    'strikes of rare beasts',
    { brief: [[2, 0, 1]], entries: [[0, 6, 0, 1, 0, 0, -5], [7, 0, 0, 1, 0, 0, -5], blow] },
    900,
  ],
  [
    'thirty thousand empty entries',
    { brief: [[0, 0, 30_000]], entries: Array(30_000).fill([0, 6, 0, 1, 3, -1, 0]) },
    1000,
  ],
])('a report with %s ends in the result screen', (_, damaged, hp) => {
  send(damaged)
  playToEnd(50)
  expect(is_ended()).toBe(true)
  expect(hitPoints()).toEqual([
    [0, 1000],
    [6, hp],
  ])
})

test('no kind of buff stops a fight, as a step of its own or with a strike', () => {
  const heals = (buff: BT) => buff === BT.BT_REALIVE || (buff >= BT.BT_RECOVER_BEGIN && buff <= BT.BT_RECOVER_END)
  const kinds = Array.from({ length: BT.BT_COUNT }, (_, buff) => [buff, heals(buff) ? 900 : 0] as const)
  const steps = kinds.map(([buff, hp]) => [0, 6, 32, 1, buff, -1, hp])
  const attached = kinds.flatMap(([buff, hp]) => [blow, [0, 6, 0, -1, buff, 0, buff === BT.BT_HP_UPDATE ? 900 : hp]])
  send({
    brief: [
      [0, 0, steps.length],
      [0, 0, attached.length],
      [steps.length, steps.length, 1],
    ],
    entries: [...steps, ...attached, ...steps, blow, ...steps],
  })
  playToEnd()
  expect(is_ended()).toBe(true)
  expect(hitPoints()).toEqual([
    [0, 1000],
    [6, 900],
  ])
})

test('a pursuit and a new actor open a turn, a counter-attack stays in it', () => {
  send({
    brief: [
      [0, 0, 6],
      [0, 0, 0],
    ],
    entries: [blow, blow, [6, 0, 0, 0, 0, 0, -1], [6, 0, 0, 1, 0, 0, -1], [6, 0, 0, -2, 0, 0, -1], blow],
  })
  const data = ctrl.GetBattleData()
  const turns = Array.from({ length: data.GetNowRoundSmallRoundCount(1) }, (_, i) => data.GetRoundAttackCount(1, i))
  expect([turns, data.GetNowRoundSmallRoundCount(2)]).toEqual([[3, 1, 1, 1], 0])
})

test('while a fight or its result shows other reports are dropped, and a result serves once', () => {
  const won = start(side(me({ [AT.AT_ATTACK]: 900 })), side(monster(1)))
  for (let i = 0; i < 60; i++) frame(16)
  start(side(me({ [AT.AT_ATTACK]: 1 })), side(monster(3, 9)))
  playToEnd()
  expect([won.won, hitPoints()]).toEqual([true, hitPointsOf(won)])
  start(side(me({ [AT.AT_ATTACK]: 1 })), side(monster(3, 9)))
  const data = ctrl.GetBattleData()
  expect([ctrl.IsMyVictory(), data.GetFBType()]).toEqual([true, FBType.FT_ADVENTURE])
  ctrl.ExitBattle()
  // The closing screen still asks what it was.
  expect([ctrl.IsInBattle(), data.GetFBType()]).toEqual([false, FBType.FT_ADVENTURE])
  frame(16)
  expect(data.GetFBType()).toBe(FBType.None)
  start(side(me()), side(monster(1)))
  expect(ctrl.IsInBattle()).toBe(true)
})

test('a tap skips the fight from the fifth round on', () => {
  start(side(me({ [AT.AT_HP]: 9000 })), side(monster(3, 9)))
  while (!ctrl.GetBattleView()) frame(16)
  const view = ctrl.GetBattleView()!
  const tapIn = (round: number) => {
    view.ChangeRound(round)
    view.battle_bg.emit('tap')
    return [view.skip_box.visible, ctrl.battle_manager.IsSkipBattle()]
  }
  for (let i = 0; i < 60; i++) frame(16)
  expect([tapIn(4), tapIn(5)]).toEqual([
    [false, false],
    [true, true],
  ])
  expect(playToEnd()).toBeLessThan(0.3)
})

test.each([0, 1, 40, 400])(
  'a reset after %s frames ends the fight without a result, and the next one plays',
  frames => {
    start(side(me(lively), pet(601, 1)), side(me(lively)))
    for (let i = 0; i < frames; i++) frame(16)
    ctrl.ResetData()
    for (let i = 0; i < 20; i++) frame(16)
    expect([ctrl.IsInBattle(), ctrl.IsBattleViewOpen(), is_ended()]).toEqual([false, false, false])
    const next = start(side(me()), side(monster(1)))
    playToEnd()
    expect(hitPoints()).toEqual(hitPointsOf(next))
  },
)

test('a result screen that closes in any way ends the battle', () => {
  start(side(me({ [AT.AT_ATTACK]: 900 })), side(monster(1)))
  playToEnd()
  UICreater.GetOpenedView(ctrl.battle_result_view_name)!.destroy()
  frame(16)
  expect(ctrl.IsInBattle()).toBe(false)
})
