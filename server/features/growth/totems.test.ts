/*
 * Drives the totem ring through its one request message and compares what the role gains with what
 * the server tells. The cases cover drawing, upgrading, wearing and completing a suit. Levels are
 * set directly where reaching them by play would take too long.
 */
import { expect, test } from 'vitest'
import table from '../../../assets/tables/minigame/totems/config_totems'
import { CANDLE, SHARD, spirits } from '../../../assets/totems/spirits'
import { AttributeType } from '../../../src/declarations/attributes'
import { DrawRewardType, TotemsReqType as Type } from '../../../src/declarations/features/totems'
import { DAY } from '../../calendar'
import { advance } from '../../clock'
import { give } from '../../rules/economy/goods'
import { attributesOf, baseBonusesOf } from '../../rules/hero/attributes'
import { companyOf } from '../../rules/hero/company'
import { OPENS_AT, totems } from '../../rules/hero/totems'
import { Refusal } from '../../rules/notices'
import { type Player, play } from '../../test-play'

const [HARE, WOLF] = [0, 8]
/**
 * Requests that concern no single totem carry -1.
 */
const ask = (player: Player, type: Type, id = -1) => player.send(1467, 'ii', type, id)
const fragments = (id: number, num: number) => [spirits[id]!.item_id, num] as const

test('free draws go first, then candles; each brings what it tells, and the next day is free again', () => {
  expect(ask(play('bob'), Type.TRT_DRAW).refusal).toBe(Refusal.LowLevel)
  const ann = play('ann', { level: OPENS_AT, goods: [[CANDLE, 30]] })
  // The order fixes the indexes used below: 0 is the candle, 1 the shard, and 2 + id the fragments
  // of a totem.
  const goods = [CANDLE, SHARD, ...spirits.map(({ item_id }) => item_id)]
  for (let draw = 0; draw < table.daily_free_count + 30; draw++) {
    const gained = ann.gain(goods, () => ask(ann, Type.TRT_DRAW))
    // Only the candle's loss is known beforehand; the prizes are added from the message.
    const told = goods.map((id): number => (id === CANDLE && draw >= table.daily_free_count ? -1 : 0))
    const [message] = ann.messages(1604)
    for (let [left] = message!.ReadFMT('i'); left > 0; left--) {
      const [kind, value] = message!.ReadFMT('cch')
      if (kind === DrawRewardType.DRT_COMMON) told[1]! += value
      else told[2 + value]! += table.totems_return[value]!
    }
    expect(gained).toEqual(told)
  }
  expect(ask(ann, Type.TRT_DRAW).refusal).toBe(Refusal.NoItems)
  advance(DAY)
  expect(ann.last(1601, 'i')).toEqual([table.daily_free_count])
})

// The columns are the level, own fragments and shards before, then the level, the fragments left
// and the change in shards. Waking needs 3 fragments and the next level 6, so with 2 of its own
// the wolf takes 4 shards; with just 3 shards nothing is spent at all.
test.each([
  ['fragments wake it', 0, 3, 9, [1, 0, 0]],
  ['shards wake nothing', 0, 2, 9, [0, 2, 0]],
  ['shards make up the difference', 1, 2, 9, [2, 0, -4]],
  ['both together fall short', 1, 2, 3, [1, 2, 0]],
  ['the highest level is the end', 10, 99, 9, [10, 99, 0]],
])('an upgrade: %s', (_, level, own, shards, expected) => {
  const ann = play('ann', { level: OPENS_AT, goods: [fragments(WOLF, own), [SHARD, shards]] })
  const state = totems(ann.role)
  state.levels[WOLF] = level
  const [spent] = ann.gain([SHARD], () => ask(ann, Type.TRT_UPGRADE, WOLF))
  expect([state.levels[WOLF], state.fragments[WOLF], spent]).toEqual(expected)
})

test('the worn totem gives what its text says, and others see it', () => {
  const ann = play('ann', { level: OPENS_AT, goods: [fragments(WOLF, 3)] })
  const read = () => [
    baseBonusesOf(ann.role)[AttributeType.AT_ATTACK],
    attributesOf(ann.role)[AttributeType.AT_VAMPIRE],
  ]
  expect(ask(ann, Type.MRT_PUT_ON, WOLF).refusal).toBe(Refusal.NotNow)
  ask(ann, Type.TRT_UPGRADE, WOLF)
  // Being awake isn't enough: the bonus comes only with wearing.
  expect(read()).toEqual([0, 0])
  ask(ann, Type.MRT_PUT_ON, WOLF)
  // Row 0 of the skill belongs to level 1, and its percentages count in hundredths on the role.
  expect(read()).toEqual(table.totems_skill_info[table.totems_info[WOLF]!.skill_id]![0]!.map(percent => percent * 100))
  expect(companyOf(ann.role).looks).toMatchObject({ totem: WOLF, totemLevel: 1, totemColor: 2 })
})

test('a suit counts from its last totem on, as much as it tells', () => {
  const ann = play('ann', { level: OPENS_AT })
  const read = () => [ann.last(1605, 'hhi'), baseBonusesOf(ann.role)[AttributeType.AT_HP]]
  const wake = (id: number) => {
    give(ann.role, [fragments(id, 3)])
    ask(ann, Type.TRT_UPGRADE, id)
  }
  // Six of the suit's seven totems: the message shows their levels, but no bonus yet.
  for (const id of [1, 2, 3, 4, 5, 6]) wake(id)
  expect(read()).toEqual([[0, 6, 0], 0])
  // The seventh completes the suit, so the told 250 also appears in the role's health.
  wake(HARE)
  expect(read()).toEqual([[1, 7, 250], 250])
})
