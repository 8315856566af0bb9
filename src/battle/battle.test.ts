/*
 * Plays fights through the real controller and views and checks that the show agrees with its
 * report. The helpers start a fight from two sides and a seed, step the frames and read the hit
 * points on show. Other tests use decide alone, to judge balance and the variety of the first
 * chapters. The rest cover dropped reports, shakes, skipping, resets and closing. The controller
 * is shared, so a test that starts a second fight must first leave or reset the one before.
 */
import { expect, test, vi } from 'vitest'
import { chapters } from '../../assets/adventure/chapters'
import { seeded } from '../../server/random'
import { foesAt } from '../../server/rules/fights/adventure'
import { decide, type Side } from '../../server/rules/fights/combat'
import { monster } from '../../server/rules/fights/fight'
import { AttributeType as AT } from '../declarations/attributes'
import { BuffType as BT, FBType, ObjectType } from '../declarations/battle'
import { UICreater } from '../ui/base/UICreater'
import { ctrl, frame, hitPoints, hitPointsOf, is_ended, me, missing, pet, playToEnd, side, start } from './test-fights'

/**
 * High rates for life steal, combos, counters and criticals, so that these turn up often within a
 * single fight.
 */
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
  // The index of the way doubles as the seed, so each fight is played with seeds 0 to 3, a
  // different one for each way.
  for (const [seed, [ms, hidden_from, without = []]] of ways.entries()) {
    // Empties and refills the same array, since the helpers hold on to it; a new array wouldn't
    // reach them.
    missing.splice(0, missing.length, ...without)
    const report = start(mine, enemy, seed)
    expect(ctrl.IsInBattle()).toBe(true)
    playToEnd(ms, hidden_from)
    expect(hitPoints()).toEqual(hitPointsOf(report))
    expect(ctrl.IsMyVictory()).toBe(report.won)
    // The next report would be dropped while this battle is on, and the frame after it lets the
    // data clear.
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
  // Both sides are the same, so neither has an edge by its attributes.
  start(own, own)
  const time = playToEnd(50)
  expect([time > 20, time < 50]).toEqual([true, true])
  // Only the rules run here, without a show, which makes 400 fights affordable. The seeds are
  // fixed, so the count is the same on each run.
  const wins = Array.from({ length: 400 }, (_, seed) => Number(decide(own, own, seeded(seed)).won))
  const won = wins.reduce((sum, win) => sum + win)
  // Even chances give about 200 wins with a standard deviation of 10. The bounds let 161 to 239
  // pass, nearly four deviations to either side.
  expect([won > 160, won < 240]).toEqual([true, true])
})

test('the first two chapters show all that fights have', () => {
  const seen = new Set<string>()
  // The passes of both chapters form one list, so the outer index goes on counting across them and
  // each pass gets its own seed. If the first chapter had 10 passes, the second would begin with
  // seed 10.
  for (const [pass, foes] of [0, 1]
    .flatMap(chapter => chapters[chapter]!.map((_, pass) => foesAt(chapter, pass)))
    .entries()) {
    // The hero copies the first foe with twice the hit points, which keeps the match close and
    // gives the fight time to show its variety. The position in the list is the attribute type.
    const hero = foes.fighters[0]!.attributes.map((value, type) => (type === AT.AT_HP ? value * 2 : value))
    const { rounds } = decide(side({ type: ObjectType.Player, attributes: hero }), foes, seeded(pass))
    for (const { actor, count, buff, steal, result, beast } of rounds.flatMap(({ begin, main }) => [
      ...begin,
      ...main,
    ])) {
      if (result === 1) seen.add('crit')
      // A count of 0 marks a blow struck back and anything above 1 a further blow of a combo; 1 is
      // a plain blow and adds nothing.
      if (count === 0) seen.add('counter')
      if (count > 1) seen.add('combo')
      if (buff === BT.BT_MISS) seen.add('dodge')
      if (buff === BT.BT_XUANYUN) seen.add('stun')
      // Shields take up a range of buff types, so both ends are compared.
      if (buff >= BT.BT_HUDUN_BEGIN && buff <= BT.BT_HUDUN_END) seen.add('shield')
      if (steal > 0) seen.add('steal')
      if (beast >= 0) seen.add('beast')
      if (actor > 6) seen.add('pet')
    }
  }
  // A set keeps the order in which things were first seen, so it is sorted before comparing.
  expect([...seen].sort()).toEqual(['beast', 'combo', 'counter', 'crit', 'dodge', 'pet', 'shield', 'steal', 'stun'])
})

test.each(['BattleView', 'battle/bg_1', 'effect/scene/buff', 'role/zhujue01', 'cw_zidan', 'cw_changjing', 'shouji'])(
  'a fight goes on without %s',
  path => {
    // Named before the start, so the resource already fails when the fight first asks for it.
    missing.push(path)
    const report = start(side(me(), pet(601, 1), pet(602, 11)), side(monster(1, 2)))
    playToEnd()
    expect(hitPoints()).toEqual(hitPointsOf(report))
  },
)

test('while a fight or its result shows other reports are dropped, and a result serves once', () => {
  const won = start(side(me({ [AT.AT_ATTACK]: 900 })), side(monster(1)))
  // Runs 960 ms, so the second report arrives in the middle of the show.
  for (let i = 0; i < 60; i++) frame(16)
  // Another foe and a far weaker hero, so the hit points at the end would tell if this report had
  // got through.
  start(side(me({ [AT.AT_ATTACK]: 1 })), side(monster(3, 9)))
  playToEnd()
  expect([won.won, hitPoints()]).toEqual([true, hitPointsOf(won)])
  // Sent once more while the result shows; the victory and the kind must still be those of the
  // first fight.
  start(side(me({ [AT.AT_ATTACK]: 1 })), side(monster(3, 9)))
  const data = ctrl.GetBattleData()
  expect([ctrl.IsMyVictory(), data.GetFBType()]).toEqual([true, FBType.FT_ADVENTURE])
  ctrl.ExitBattle()
  // The closing screen still asks what it was.
  expect([ctrl.IsInBattle(), data.GetFBType()]).toEqual([false, FBType.FT_ADVENTURE])
  // Leaving takes effect at once, but the kind is cleared only with the next frame.
  frame(16)
  expect(data.GetFBType()).toBe(FBType.None)
  start(side(me()), side(monster(1)))
  expect(ctrl.IsInBattle()).toBe(true)
})

test('a shake may move the scenery along one axis only', () => {
  start(side(me()), side(monster(1)))
  while (!ctrl.GetBattleView()) frame(16)
  const [view, data] = [ctrl.GetBattleView()!, ctrl.GetBattleData()]
  const { x, y } = view.battle_bg
  // The type asks for both axes, so the cast stands in for the y that is left out on purpose.
  const crit_shock_screen_label_list = [{ duration: 10, props: { x: 9 } as { x: number; y: number } }]
  // The spy still calls the real method while the argument is built, so the rest of the config
  // stays as it was.
  vi.spyOn(data, 'GetConfigBattleInfo').mockReturnValue({ ...data.GetConfigBattleInfo(), crit_shock_screen_label_list })
  view.ShockScreen('crit')
  frame(16)
  // The frame of 16 outlasts the step of 10, so the whole offset of 9 is reached, and y keeps its
  // resting value instead of turning into NaN.
  expect([view.battle_bg.x, view.battle_bg.y]).toEqual([x + 9, y])
  vi.mocked(data.GetConfigBattleInfo).mockRestore()
})

test('a tap skips the fight from the fifth round on', () => {
  // Many hit points against a strong foe, so the fight is still on when the taps come.
  start(side(me({ [AT.AT_HP]: 9000 })), side(monster(3, 9)))
  while (!ctrl.GetBattleView()) frame(16)
  const view = ctrl.GetBattleView()!
  const tapIn = (round: number) => {
    view.ChangeRound(round)
    view.battle_bg.emit('tap')
    return [view.skip_box.visible, ctrl.battle_manager.IsSkipBattle()]
  }
  for (let i = 0; i < 60; i++) frame(16)
  // Round 4 has to be tried first, because once round 5 has set the skip, a tap that does nothing
  // couldn't be told apart.
  expect([tapIn(4), tapIn(5)]).toEqual([
    [false, false],
    [true, true],
  ])
  // A skipped fight has to finish almost at once, where a full one takes tens of seconds.
  expect(playToEnd()).toBeLessThan(0.3)
})

// From a reset before any frame has run to one after 6.4 seconds of play.
test.each([0, 1, 40, 400])(
  'a reset after %s frames ends the fight without a result, and the next one plays',
  frames => {
    start(side(me(lively), pet(601, 1)), side(me(lively)))
    for (let i = 0; i < frames; i++) frame(16)
    ctrl.ResetData()
    // Gives 320 ms to whatever the old fight might have left running, which must neither open the
    // view nor report an end.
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
  // Destroys the view directly, without its button or countdown, so leaving the battle can't
  // depend on End being called.
  UICreater.GetOpenedView(ctrl.battle_result_view_name)!.destroy()
  frame(16)
  expect(ctrl.IsInBattle()).toBe(false)
})
