/*
 * Plays through what an army does together: skills, daily tasks, the boss and the weekly ranking.
 * The tests send client messages as a test player and check the messages, mails and changes in
 * goods that follow. Small helpers found an army, add a member and accept a known task. Where a
 * state would take long to reach, the tests write it straight into the rules' data, and they move
 * the clock with advance to make days and weeks end.
 */
import { expect, test } from 'vitest'
import { army_boss } from '../../../assets/army/bosses'
import { taskTable } from '../../../assets/army/star_tasks'
import { ArmyRefusal } from '../../../assets/errorcodes/army'
import { AttributeType } from '../../../src/declarations/attributes'
import { ArmyPost, ArmyReqType as Req, ArmyTaskState as State } from '../../../src/declarations/features/army'
import { MoneyID } from '../../../src/declarations/money'
import { DAY, HOUR, WEEK } from '../../calendar'
import { advance, now } from '../../clock'
import { findArmy, foundArmy } from '../../rules/army/armies'
import { bossOf } from '../../rules/army/boss'
import { addStars, starsOf } from '../../rules/army/competition'
import { tellMembership } from '../../rules/army/messages'
import { learned } from '../../rules/army/skills'
import { errands } from '../../rules/army/star-tasks'
import type { Good } from '../../rules/economy/goods'
import { attributesOf } from '../../rules/hero/attributes'
import { Refusal } from '../../rules/notices'
import { Deed, did } from '../../rules/progress/deeds'
import { mailsOf } from '../../rules/social/mail'
import { game, type Player, play } from '../../test-play'

const { Gold, ArmyContribute, ArmyLilian } = MoneyID
const OPEN_BOXES = 7
const LEVEL = 27

const ask = (player: Player, kind: Req, value = 0) => player.send(2798, 'iii', kind, value, 0)
const mailed = ({ role }: Player) => mailsOf(role).flatMap(mail => mail.goods)

function founder(goods: Good[] = []): Player {
  const ann = play('ann', { level: LEVEL, goods })
  foundArmy(ann.role, 'Otters')
  tellMembership(ann.role)
  return ann
}

function joins(leader: Player): Player {
  const bob = play('bob', { level: LEVEL })
  // Written straight into the list of members, with no request to join.
  findArmy(leader.role)!.members.set(bob.role.id, { post: ArmyPost.AP_MEMBER, joined: now() })
  return bob
}

function acceptBoxes(ann: Player): void {
  // The offer is overwritten so that the test knows its deed and its stars. It sits at place 1,
  // which the request below names.
  Object.assign(errands(ann.role).offers[1]!, { kind: OPEN_BOXES, stars: 3 })
  ask(ann, Req.ART_ACCPET_TASK, 1)
}

test('who is in no army can neither learn, work nor fight', () => {
  const ann = play('ann', { level: LEVEL, goods: [[ArmyLilian, 999]] })
  // Kept as functions, so that each refusal is read right after its own request and before the
  // next one.
  const requests = [
    () => ask(ann, Req.ART_UPGRADE_SKILL),
    () => ask(ann, Req.ART_ACCPET_TASK),
    () => ann.send(12085, 'i', 0),
  ]
  expect(requests.map(send => send().refusal)).toEqual(requests.map(() => ArmyRefusal.NoArmy))
})

test('a skill costs cultivation and gives what the table says, up to its top', () => {
  const ann = founder([[ArmyLilian, 69]])
  const health = attributesOf(ann.role)[AttributeType.AT_HP]!
  // The first level takes 30 of the 69. The 39 left are too few for the second, which is therefore
  // refused.
  expect(ann.gain([ArmyLilian], () => ask(ann, Req.ART_UPGRADE_SKILL, 0))).toEqual([-30])
  expect(attributesOf(ann.role)[AttributeType.AT_HP]).toBe(health + 250)
  expect(ask(ann, Req.ART_UPGRADE_SKILL, 0).refusal).toBe(Refusal.NoItems)
  // Another skill is set to its top directly, so the refusal has nothing to do with the price.
  learned(ann.role).levels[1] = 100
  expect(ask(ann, Req.ART_UPGRADE_SKILL, 1).refusal).toBe(Refusal.NotNow)
})

test('a task counts from its acceptance, pays once, and its stars reach the other members', () => {
  const ann = founder()
  const bob = joins(ann)
  // These come before the acceptance and must not count.
  did(ann.role, Deed.OpenBox, 50)
  acceptBoxes(ann)
  did(ann.role, Deed.OpenBox, 49)
  expect(ask(ann, Req.ART_FINISH_TASK).refusal).toBe(Refusal.NotNow)
  // With 49 counted, 9 more make 58, yet the message below shows 50: progress stops at the goal.
  did(ann.role, Deed.OpenBox, 9)
  expect(ann.last(2715, 'ihhhh')).toEqual([0, 3, OPEN_BOXES, 50, State.ATS_CAN_FINISH])
  // The same request is sent twice, and the second one must gain nothing.
  expect([1, 2].flatMap(() => ann.gain([ArmyContribute], () => ask(ann, Req.ART_FINISH_TASK)))).toEqual([150, 0])
  expect(bob.last(12007, 'hhii')?.slice(2)).toEqual([ann.role.id, 3])
})

test('five tasks a day, and one that was not handed in is paid by mail', () => {
  const ann = founder()
  acceptBoxes(ann)
  // One task is accepted already, so four of these five requests pass and the last would be the
  // sixth of the day.
  const refusals = [0, 0, 0, 0, 0].map(slot => ask(ann, Req.ART_ACCPET_TASK, slot).refusal)
  expect(refusals).toEqual([undefined, undefined, undefined, undefined, Refusal.NoAttempts])
  // Only the box task is kept, so the mail can come from no other.
  errands(ann.role).accepted.length = 1
  did(ann.role, Deed.OpenBox, 50)
  advance(DAY)
  expect(mailed(ann)).toContainEqual([ArmyContribute, 150])
  expect([starsOf(ann.role), errands(ann.role).accepted]).toEqual([3, []])
})

test('offers are of open features only, and refreshing is free once in two hours', () => {
  const ann = founder([[Gold, 1000]])
  const refresh = (isPaid: number) => ann.gain([Gold], () => ask(ann, Req.ART_FLUSH_TASK, isPaid))[0]
  // The entries run from left to right, so the refusal read here belongs to the second free try,
  // before the paid one is sent.
  expect([refresh(0), refresh(0), ann.refusal, refresh(1)]).toEqual([0, 0, Refusal.NotNow, -10])
  // Repeated because a single set of offers could miss the closed kinds by luck. At 10 gold each,
  // these and the refresh above cost 410 of the 1000.
  for (let tries = 0; tries < 40; tries++) {
    refresh(1)
    for (const { kind } of errands(ann.role).offers) expect([0, 1, 9]).not.toContain(kind)
  }
  advance(2 * HOUR)
  // Even a request that offers to pay costs nothing once the free refresh is due again.
  expect(refresh(1)).toBe(0)
})

test("the week's end pays the place that the ranking showed, to those who earned a star", () => {
  const ann = founder()
  const bob = joins(ann)
  // Added directly, and enough for the first prize of the table, which is expected below.
  addStars(ann.role, 99_999)
  expect(ann.send(15205, 'i', 0).last(15190, 'ihhis64i')?.slice(3)).toEqual([findArmy(ann.role)!.id, 'Otters', 99_999])
  advance(WEEK)
  const prizes = [ann, bob].map(one => mailed(one).filter(([id]) => id === ArmyContribute))
  // The member without a star gets an empty list although the army's place is the same.
  expect(prizes).toEqual([[[ArmyContribute, taskTable.rank_reward[0]]], []])
  expect(starsOf(ann.role)).toBe(0)
})

test('each fight pays and wounds the boss for all; attempts run out and grow dearer', () => {
  const ann = founder([[Gold, 1000]])
  const bob = joins(ann)
  const fight = () => ann.gain([ArmyLilian], () => ann.send(12085, 'i', 0))[0]
  // Two fights are free and pay 100 each; the third is refused and gains nothing.
  expect([fight(), fight(), fight(), ann.refusal]).toEqual([100, 100, 0, Refusal.NoAttempts])
  const [full, [, left]] = [bob.last(2712, 'i')![0], bob.last(12005, 'ii')!]
  expect(left).toBeLessThan(full)
  // The last number of the ranking is the damage done, which has to equal what the boss has lost.
  expect(bob.send(12085, 'i', 1).last(12006, 'ihhis64hhi')?.at(-1)).toBe(full - left)
  // The price doubles from 50 to 200, and a fourth purchase goes through no more and costs 0. The
  // bought attempts then allow another fight.
  const prices = [1, 2, 3, 4].flatMap(() => ann.gain([Gold], () => ask(ann, Req.ART_BUY_BOSS_COUNT)))
  expect([prices, fight()]).toEqual([[-50, -100, -200, 0], 100])
})

test('a fallen boss rewards every member and the next appears whole', () => {
  // This player is in an army from the start, and one fight is enough to bring the boss down.
  const rich = play('rich')
  const bob = joins(rich)
  rich.send(12085, 'i', 0)
  expect(mailed(bob)).toEqual(expect.arrayContaining(army_boss.boss_info[0]![2]))
  // The stage has moved from 0 to 1, and the health left equals the full health of the new boss.
  expect(bob.last(12005, 'ii')).toEqual([1, bob.last(2712, 'i')![0]])
})

test('the other players keep at the boss', () => {
  const rich = play('rich')
  const health = () => rich.last(12005, 'ii')![1]
  const before = health()
  // No fight is sent in this hour, so the loss must come from the others.
  advance(HOUR)
  expect(health()).toBeLessThan(before)
  // Still the first boss, so the two health values belong to the same one.
  expect(bossOf(game, findArmy(rich.role)!).stage).toBe(0)
})
