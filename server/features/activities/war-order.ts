import table from '../../../assets/tables/config_warorder'
import { CHARGE_PLAN_TYPE } from '../../../src/declarations/charge'
import { ChangeType, ChargeType, OptType } from '../../../src/declarations/features/war_order'
import { MoneyID } from '../../../src/declarations/money'
import type { Feature } from '../../game'
import { addChargePlan } from '../../rules/economy/charges'
import type { Good } from '../../rules/economy/goods'
import type { Ledger } from '../../rules/economy/ledger'
import { handOver } from '../../rules/economy/offers'
import { grantTitle } from '../../rules/hero/titles'
import { answerRequest, type Request } from '../../rules/notices'
import { Deed, onDeed } from '../../rules/progress/deeds'
import { buyLevels, claimLevel, OPEN_LEVEL, pass, raise, tellChange, tellPass } from '../../rules/war-order/pass'
import { claimTask, MAIN, tellTasks, WEEKLY } from '../../rules/war-order/tasks'

const requests: Partial<Record<number, Request>> = {
  [OptType.OT_BUY_LEVEL]: buyLevels,
  [OptType.OT_GET_MAIN_TASK_REWARD]: (role, chain, target) => claimTask(role, MAIN, chain, target),
  [OptType.OT_GET_WEEK_TASK_REWARD]: (role, week, task) => claimTask(role, WEEKLY, week, task),
  [OptType.OT_GET_LEVEL_REWARD]: claimLevel,
}

const tiers = table.unlock_info.map(tier => ({
  ...tier,
  goods: tier.reward.flatMap(({ item: [id, num] }): Good[] => (num ? [[id, num]] : [])),
}))

/** Seasons of four weeks, one after the other. */
const warOrder: Feature = game => {
  game.onEnterAndNewDay(role => {
    tellPass(role)
    tellTasks(role)
  })
  game.on(1656, (role, message) => {
    const [request, first, second] = message.ReadFMT('iii')
    answerRequest(role, OPEN_LEVEL, requests[request], first, second)
  })
}
export default warOrder

// What was done before the Pass opened has counted in silence.
onDeed((role, deed) => {
  if (deed === Deed.ReachLevel && role.level >= OPEN_LEVEL && role.line) tellTasks(role)
})

for (const [tier, plan] of [CHARGE_PLAN_TYPE.CPT_WAR_ORDER1, CHARGE_PLAN_TYPE.CPT_WAR_ORDER2].entries()) {
  addChargePlan(plan, {
    mayBuy: role => role.level >= OPEN_LEVEL && pass(role).tier === ChargeType.CT_INVALID,
    deliver(role, pack) {
      const { goods, level, role_title_id } = tiers[tier]!
      pass(role).tier = tier
      tellChange(role, ChangeType.CT_CHARGE_TYPE, tier)
      // Levels that the season no longer has are worth what they cost.
      const missing = level && raise(role, level)
      const refund: Good = [MoneyID.Gold, missing * table.buy_level_consume_gold]
      grantTitle(role, role_title_id)
      handOver(role, [...goods, refund], 'WarOrder', pack)
    },
  })
}

const levels = table.activity_info.flatMap(([, entries]) => entries)
export const ledger: Ledger = {
  gives: [table.item_exp, ...levels.flatMap(([, free]) => free)],
  sells: [...levels.flatMap(([, , paid]) => paid), ...tiers.flatMap(({ goods }) => goods)],
  takes: [MoneyID.Gold],
  uses: [table.item_exp],
}
