import { expect, test } from 'vitest'
import table from '../../../assets/tables/config_warorder'
import { SEASON_DAYS } from '../../../assets/war_order/seasons'
import { CHARGE_PLAN_TYPE as Plan } from '../../../src/declarations/charge'
import { ALL_LEVELS, ChargeType, OptType } from '../../../src/declarations/features/war_order'
import { MoneyID } from '../../../src/declarations/money'
import { deliver, mayBuy } from '../../rules/economy/charges'
import { sumsOf } from '../../rules/economy/goods'
import { Refusal } from '../../rules/notices'
import { Deed, did } from '../../rules/progress/deeds'
import { goToDay } from '../../rules/schedule/days'
import { mailsOf } from '../../rules/social/mail'
import { pass } from '../../rules/war-order/pass'
import { game, type Player, play } from '../../test-play'

const { OT_BUY_LEVEL, OT_GET_LEVEL_REWARD, OT_GET_MAIN_TASK_REWARD, OT_GET_WEEK_TASK_REWARD } = OptType
const [, levels] = table.activity_info[0]!
const [OPEN_BOXES, TOP_UP] = [0, 1]

const ann = () => play('ann', { level: 20, goods: [[MoneyID.Gold, 10_000]] })
const ask = (player: Player, request: OptType, first: number, second = 0) =>
  player.send(1656, 'iiii', request, first, second, 0)
const tier = (plan: Plan) => ({ plan, level: 0, gems: 0, price: 1 })

test('a tier bought late pays the levels already reached, once', () => {
  const player = ann()
  ask(player, OT_BUY_LEVEL, 2)
  ask(player, OT_GET_LEVEL_REWARD, 0)
  deliver(player.role, tier(Plan.CPT_WAR_ORDER1))
  const due = sumsOf(levels.slice(0, 3).flatMap(([, free, paid], index) => (index ? [...free, ...paid] : paid)))
  const claimAll = () => player.gain([...due.keys()], () => ask(player, OT_GET_LEVEL_REWARD, ALL_LEVELS))
  expect(claimAll()).toEqual([...due.values()])
  expect(claimAll().some(Boolean)).toBe(false)
  expect(mayBuy(player.role, tier(Plan.CPT_WAR_ORDER2))).toBe(false)
})

test('levels cost shells and end at the last; the higher tier pays for those that are missing', () => {
  const player = ann()
  const buy = (count: number) => player.gain([MoneyID.Gold], () => ask(player, OT_BUY_LEVEL, count))
  expect([buy(levels.length), buy(0), buy(45)]).toEqual([[0], [0], [-45 * table.buy_level_consume_gold]])
  const shells = player.gain([MoneyID.Gold], () => deliver(player.role, tier(Plan.CPT_WAR_ORDER2)))
  expect(shells).toEqual([1280 + 6 * table.buy_level_consume_gold])
  expect(pass(player.role).level).toBe(levels.length - 1)
})

test('a task pays its experience once, and that fills levels', () => {
  const player = ann()
  did(player.role, Deed.OpenBox, 600)
  for (const target of [0, 0, 1, 2]) ask(player, OT_GET_MAIN_TASK_REWARD, OPEN_BOXES, target)
  expect(player.refusal).toBe(Refusal.NotNow)
  ask(player, OT_GET_WEEK_TASK_REWARD, 0, OPEN_BOXES)
  expect(pass(player.role)).toMatchObject({ level: 1, exp: 70 })
})

test('a past week goes on counting but for its top-up, and a coming one not yet', () => {
  const player = ann()
  goToDay(game, 8)
  did(player.role, Deed.OpenBox, 5000)
  did(player.role, Deed.TopUp, 60)
  goToDay(game, 15)
  const claimable = (task: number) => [0, 1, 2].map(week => !ask(player, OT_GET_WEEK_TASK_REWARD, week, task).refusal)
  expect(claimable(OPEN_BOXES)).toEqual([true, true, false])
  expect(claimable(TOP_UP)).toEqual([false, true, false])
})

test('seasons follow one another for good, and what was left unclaimed comes by mail', () => {
  const player = ann()
  deliver(player.role, tier(Plan.CPT_WAR_ORDER1))
  goToDay(game, SEASON_DAYS + 1)
  expect(player.last(1622, 'cchhh')).toEqual([1, 0, 0, 0, ChargeType.CT_INVALID])
  const [, free, paid] = levels[0]!
  expect(mailsOf(player.role).map(({ goods }) => goods)).toContainEqual([...free, ...paid])
  goToDay(game, table.cycle_days + 8)
  expect(player.last(1622, 'cc')).toEqual([0, 1])
})
