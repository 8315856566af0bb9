/*
 * Checks the weekly tower and the field bosses by sending their client messages, 1462 and 1460,
 * and reading the answers. Where a situation would take long to reach by playing, a test writes
 * straight into the role's stored state and then sends the request in question. The clock is
 * advanced to close a week, to start a new day or to let delayed news arrive. Gains are measured
 * around a request, in the order in which the goods are named.
 */
import { expect, test } from 'vitest'
import { ShopRefusal } from '../../../assets/errorcodes/shop'
import { TowerRefusal } from '../../../assets/errorcodes/tower'
import { levelOf } from '../../../assets/tables/config_icons'
import bossTable from '../../../assets/tables/minigame/field_boss/config_field_boss'
import table from '../../../assets/tables/minigame/trialtower/config_trial_tower'
import { bosses } from '../../../assets/tower/bosses'
import { CHEST, floors, HEART, KEY } from '../../../assets/tower/floors'
import { AttributeType as AT } from '../../../src/declarations/attributes'
import { ChallengeStatus, TrainReqType as Req } from '../../../src/declarations/features/tower'
import { IconType } from '../../../src/declarations/IconType'
import { MoneyID } from '../../../src/declarations/money'
import { SystemNoticeSettingType } from '../../../src/declarations/notices'
import { DAY, HOUR, MINUTE } from '../../calendar'
import { advance } from '../../clock'
import { attributesOf } from '../../rules/hero/attributes'
import { Refusal } from '../../rules/notices'
import { mailsOf } from '../../rules/social/mail'
import { climber } from '../../rules/tower/climber'
import { climbingSide } from '../../rules/tower/run'
import { type Player, play } from '../../test-play'
import { conquests } from './field-bosses'

const { NOT_START, CHALLENGE, CHOOSE_EQUIP, CHALLENGE_FAIL } = ChallengeStatus
/**
 * The message has four numbers in all cases; -1 fills those that a request leaves out.
 */
const ask = (player: Player, kind: Req, p0 = -1, p1 = -1, p2 = -1) => player.send(1462, 'hhhh', kind, p0, p1, p2)
/**
 * Returns the stored run itself, so tests can change it through Object.assign.
 */
const runOf = ({ role }: Player) => climber(role).run

test('a run goes from its start to a loss, is paid once on Sunday night, and begins anew on Monday', () => {
  const rich = play('rich')
  ask(rich, Req.TRT_START_TRAIN)
  expect(rich.gain([KEY], () => ask(rich, Req.TRT_CHALLENGE))).toEqual([floors[0]!.reward[0]![1]])
  expect(rich.last(1426, 'iihh')).toEqual([2, 0, 0, 1])
  // A win leaves an offer open, and no further floor can be fought until a relic is chosen.
  expect(ask(rich, Req.TRT_CHALLENGE).refusal).toBe(Refusal.NotNow)
  // The inner ask takes a relic and the outer one fights the next floor. A loss changes the status
  // and so ends the loop.
  while (runOf(rich).status === CHOOSE_EQUIP) ask(ask(rich, Req.TRT_CHOOSE_EQUIP), Req.TRT_CHALLENGE)
  const { cleared, status } = runOf(rich)
  expect(status).toBe(CHALLENGE_FAIL)
  // The first number counts the floors cleared and the second is the index of the last one, hence
  // one less.
  expect(rich.last(1432, 'hh')).toEqual([cleared, cleared - 1])

  climber(rich.role).hearts = 0
  expect(ask(rich, Req.TRT_CHALLENGE).refusal).toBe(TowerRefusal.NoHeart)
  const rewards = () => mailsOf(rich.role).filter(mail => JSON.stringify(mail).includes('Tower rank reward'))
  // This lands between the week's end and the next start, when fighting, resetting and buying a
  // heart are all refused.
  advance(6 * DAY + 12 * HOUR)
  for (const kind of [Req.TRT_CHALLENGE, Req.TRT_FINISH_TRAIN, Req.TRT_BUY_COIN])
    expect(ask(rich, kind).refusal).toBe(TowerRefusal.Closed)
  advance(7 * HOUR)
  // The new week starts at 0 floors with -1 as its best, while the last number still tells what
  // was reached before.
  expect(rich.last(1432, 'hhhhhhh')).toEqual([0, -1, 1, 4, NOT_START, 0, cleared - 1])
  expect(rich.last(1434, 'i')).toEqual([3])
  advance(7 * DAY)
  // Nobody climbed in the second week for this role, so it held no place then and the only letter
  // is the first week's.
  expect(rewards()).toHaveLength(1)
})

test('another try after a loss takes one heart', () => {
  const ann = play('ann', { level: levelOf(IconType.TrialTower) })
  // Puts the run right after a loss on a high floor, without climbing there.
  Object.assign(runOf(ann), { status: CHALLENGE_FAIL, cleared: 50 })
  expect(ann.gain([HEART], () => ask(ann, Req.TRT_CHALLENGE))).toEqual([-1])
})

test('relics strengthen the fighter by their level, and only in the tower', () => {
  const { role } = play('rich')
  // A copy, so that the last line can show the role's own attributes were not touched by building
  // the tower's fighter.
  const before = [...attributesOf(role)]
  // Each pair is a relic's id and its level.
  climber(role).run.pieces = [
    [11, 2],
    [9, 3],
  ]
  const { attributes } = climbingSide(role).fighters[0]!
  // Attack and health change by a factor, so 1000 attack becomes 1400 and 1000 health 880, while
  // critical gains a fixed 3300.
  expect(attributes[AT.AT_ATTACK]).toBe(Math.round(before[AT.AT_ATTACK]! * 1.4))
  expect(attributes[AT.AT_HP]).toBe(Math.round(before[AT.AT_HP]! * 0.88))
  expect(attributes[AT.AT_CRIT]).toBe(before[AT.AT_CRIT]! + 3300)
  expect(attributesOf(role)).toEqual(before)
})

// The expected change lists slot, relic and level. Relic 2 already lies in slot 1, so choosing it
// again raises it there to level 2 although slot 3 is marked. Relic 7 is new and takes the marked
// slot 3. Only slots 0 to 3 are filled, so a mark of -1 or 4 names none that could be replaced,
// and no change is sent.
test.each([
  ['rises in its own slot, whatever is marked', 0, 3, [1, 2, 2]],
  ['replaces the marked one', 1, 3, [3, 7, 1]],
  ['is refused without a mark', 1, -1, undefined],
  ['is refused for a locked slot', 1, 4, undefined],
])('with full slots a relic %s', (_, choice, marked, change) => {
  const rich = play('rich')
  const offers = [2, 7, 8].map(id => [id, id === 2 ? 2 : 1])
  Object.assign(runOf(rich), { status: CHOOSE_EQUIP, pieces: [1, 2, 3, 4].map(id => [id, 1]), offers })
  expect(ask(rich, Req.TRT_CHOOSE_EQUIP, choice, marked).last(1436, 'iHh')).toEqual(change)
  // A refused choice leaves the offer open, so the player can choose again.
  expect(runOf(rich).status).toBe(change ? CHALLENGE : CHOOSE_EQUIP)
})

test('a jump is paid and told once, and brings an offer for each floor until the player leaves the choice to the tower', () => {
  const ann = play('ann', { level: levelOf(IconType.TrialTower) })
  // With this record the jump below covers four floors, whose keys are added up on the next line.
  climber(ann.role).record = 9
  const keys = floors.slice(0, 4).reduce((sum, { reward }) => sum + reward[0]![1], 0)
  expect(ann.gain([MoneyID.Gold, KEY], () => ask(ann, Req.TRT_ENTRUST, 0))).toEqual([-table.entrust_need_gold, keys])
  // The last two numbers: how many floors were jumped, told once and then 0, and the index of the
  // floor whose offer is open, or -1 when none is left.
  const jumped = () => ann.last(1432, 'hhhhhhhhh')!.slice(-2)
  expect(jumped()).toEqual([4, 0])
  expect(ask(ann, Req.TRT_ENTRUST, 0).refusal).toBe(Refusal.NotNow)
  ask(ann, Req.TRT_CHOOSE_EQUIP, 0)
  expect(jumped()).toEqual([0, 1])
  // The 1 in the last place leaves the remaining choices to the tower, which ends the choosing at
  // once.
  ask(ann, Req.TRT_CHOOSE_EQUIP, -1, -1, 1)
  expect([...jumped(), runOf(ann).status]).toEqual([0, -1, CHALLENGE])
  // A relic drawn twice rises a level instead of taking a second slot, so the levels are added up:
  // four floors bring four levels, however they fall.
  const levels = climber(ann.role).run.pieces.reduce((sum, [, level]) => sum + level, 0)
  expect(levels).toBe(4)
})

test.each([
  ['hearts', Req.TRT_BUY_COIN, 5, TowerRefusal.NoMoreHearts],
  ['slots', Req.TRT_BUY_EQUIP_POS, 4, Refusal.NotNow],
  ['resets', Req.TRT_FINISH_TRAIN, 1, Refusal.NoAttempts],
])('%s have their limit', (_, kind, most, refusal) => {
  const rich = play('rich')
  // One try more than the limit. Each is preceded by a start, since a finished run has to be
  // started again, and the refusal kept is that of the second message.
  const refusals = Array.from({ length: most + 1 }, () => ask(ask(rich, Req.TRT_START_TRAIN), kind).refusal)
  expect(refusals).toEqual([...Array(most).fill(undefined), refusal])
})

test('a jump without the shells for it moves nothing', () => {
  const ann = play('ann', { level: levelOf(IconType.TrialTower) })
  climber(ann.role).record = 9
  // Buying hearts uses up the shells that the jump would need.
  for (let i = 0; i < 4; i++) ask(ann, Req.TRT_BUY_COIN)
  expect([ask(ann, Req.TRT_ENTRUST, 1).refusal, runOf(ann).cleared]).toEqual([ShopRefusal.TooDear, 0])
})

test('a beaten boss pays what the result lists, and is swept at the prices of the day', () => {
  const rich = play('rich')
  conquests(rich.role).beaten = 0
  const sweep = () => rich.gain([MoneyID.Gold, CHEST], () => rich.send(1460, 'i', 1))
  // With no boss beaten there is nothing to sweep, so neither chests nor shells move.
  expect(sweep()).toEqual([0, 0])
  const [shells] = rich.gain([MoneyID.Gold], () => rich.send(1460, 'i', 0))
  const [, , before] = rich.last(1426, 'iih')!
  // The result names the best boss before the fight, here -1, so adding 1 gives the row of the
  // boss just beaten.
  expect(bossTable.field_boss.boss_info[before + 1]![1]).toContainEqual([MoneyID.Gold, shells])
  // Two sweeps are free, the next two cost 20 and 50, and the fifth is refused. The first sweep
  // tried above was refused and did not count.
  expect([1, 2, 3, 4, 5].map(sweep)).toEqual([
    [0, 20],
    [0, 20],
    [-20, 20],
    [-50, 20],
    [0, 0],
  ])
  advance(DAY)
  // A new day clears the sweeps but keeps the beaten boss at index 0.
  expect(rich.last(1430, 'ii')).toEqual([0, 0])
})

test('the server hears of a beaten boss, but not while the fight is still being watched', () => {
  const [rich, ann] = [play('rich'), play('ann')]
  conquests(rich.role).beaten = 0
  expect(rich.send(1460, 'i', 0).heard).not.toContain(701)
  // Long enough for the delay of (rounds + 1) * 6 seconds in fights of up to 19 rounds.
  advance(2 * MINUTE)
  expect(ann.last(701, 'Ihhs3')![3]).toBe(`${SystemNoticeSettingType.SNST_FIELD_BOSS}|`)
})

test("a boss above the role's level is not fought", () => {
  const ann = play('ann', { level: levelOf(IconType.EliteBoss) })
  // Makes the third boss the next one, which asks for more than the level at which the feature
  // opens.
  conquests(ann.role).beaten = 2
  expect(ann.send(1460, 'i', 0).last(700, 'ii')).toEqual([Refusal.LowLevel, bosses[2]!.level])
})
