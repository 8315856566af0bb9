/*
 * Plays the handbook and the titles through their messages, with a test player for each case.
 * Deeds and gifts move the state, then the last message or the refusal is checked. Repeated
 * requests show that nothing pays twice.
 */
import { expect, test } from 'vitest'
import table from '../../../assets/tables/minigame/roletitle/config_role_title'
import { honors } from '../../../assets/titles/titles'
import { AttributeType } from '../../../src/declarations/attributes'
import { TitleTaskState as State, TIER_REWARD } from '../../../src/declarations/features/titles'
import { MoneyID } from '../../../src/declarations/money'
import { give } from '../../rules/economy/goods'
import { attributesOf } from '../../rules/hero/attributes'
import { worthOf } from '../../rules/hero/boxes'
import { companyOf } from '../../rules/hero/company'
import { rollPiece } from '../../rules/hero/equipment'
import { handbook, ownTitles } from '../../rules/hero/titles'
import { Refusal } from '../../rules/notices'
import { Deed, did } from '../../rules/progress/deeds'
import { play } from '../../test-play'

const { task_info, task_reward } = table.title_task

test('a task tells its progress, can be finished once its target is met, and gives its attribute once', () => {
  const ann = play('ann')
  const { param1: chests, attr } = task_info[0]![1]!
  const attack = attributesOf(ann.role)[AttributeType.AT_ATTACK]!
  did(ann.role, Deed.OpenBox, chests - 1)
  expect(ann.last(2735, 'iihh')).toEqual([1, State.TTS_NOT_FINISH, chests - 1, 0])
  expect(ann.send(2767, 'i', 1).refusal).toBe(Refusal.NotNow)
  // Far beyond the target on purpose: the row must still show the target itself, not the real
  // count.
  did(ann.role, Deed.OpenBox, 100_000)
  expect(ann.last(2735, 'iihh')).toEqual([1, State.TTS_CAN_FINISH, chests, 0])
  expect(ann.send(2767, 'i', 1).send(2767, 'i', 1).refusal).toBe(Refusal.NotNow)
  expect(attributesOf(ann.role)[AttributeType.AT_ATTACK]).toBe(attack + attr[0]![1])
})

test('a finished tier pays once: goods, a title that is put on, and more for every sale', () => {
  const ann = play('ann', { level: 30 })
  const piece = rollPiece(0, 30, 4)
  const worth = worthOf(ann.role, piece).coin
  const [title, bonus, , [[, shells] = []]] = task_reward[0]!
  expect(ann.send(2767, 'i', TIER_REWARD).refusal).toBe(Refusal.NotNow)
  // Two tasks are marked directly, so finishing task 0 by message completes the tier and makes the
  // server tell it.
  handbook(ann.role).finished.add(1).add(2)
  expect(ann.send(2767, 'i', 0).last(2733, 'ii')).toEqual([0, State.TTS_FINISH])
  // The first claim empties the finished set and moves on a tier, so the second finds nothing to
  // claim.
  const claimTwice = () => ann.send(2767, 'i', TIER_REWARD).send(2767, 'i', TIER_REWARD)
  expect(ann.gain([MoneyID.Gold], claimTwice)).toEqual([shells])
  expect(companyOf(ann.role).looks).toMatchObject({ title, titleLevel: 1 })
  // The bonus is in ten-thousandths; checking one decimal leaves room for a difference below 0.05.
  expect(worthOf(ann.role, piece).coin / worth).toBeCloseTo(1 + bonus / 10_000, 1)
})

test('a title won often enough earns the next, which only then can be worn', () => {
  const ann = play('ann')
  const { item_id, won, collected } = honors[2]!
  const { count, title } = collected[0]!
  // One short of the threshold. The next gift of two steps over it, from count - 1 to count + 1,
  // and the last one adds to the total without earning the second title again.
  give(ann.role, [[item_id, count - 1]])
  expect(ann.send(2766, 'hh', 0, title.id).refusal).toBe(Refusal.NotNow)
  give(ann.role, [[item_id, 2]])
  give(ann.role, [[item_id, 1]])
  expect(Object.fromEntries(ownTitles(ann.role).counts)).toEqual({ [won.id]: count + 2, [title.id]: 1 })
  expect(ann.send(2766, 'hh', 0, title.id).last(2729, 'hh')).toEqual([0, title.id])
})
