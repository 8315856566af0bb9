import table from '../../../assets/tables/config_gift_package'
import { levelOf } from '../../../assets/tables/config_icons'
import { CHARGE_PLAN_TYPE } from '../../../src/declarations/charge'
import { NO_ROW, RewardStatus } from '../../../src/declarations/features/welfare'
import { IconType } from '../../../src/declarations/IconType'
import { MoneyID } from '../../../src/declarations/money'
import { StructSize } from '../../../src/net/StructSize'
import type { Feature } from '../../game'
import { perRole, type Role } from '../../role'
import { addChargePlan } from '../../rules/economy/charges'
import { type Good, showRewards, sumsOf } from '../../rules/economy/goods'
import type { Ledger } from '../../rules/economy/ledger'
import { handOver, padded } from '../../rules/economy/offers'
import { boxes } from '../../rules/hero/boxes'
import { Refusal, refuse } from '../../rules/notices'
import { Deed, onDeed } from '../../rules/progress/deeds'

const { RS_UNREACH, RS_CAN_GET, RS_ALREADY_GET, RS_GET_ALL_REWARD } = RewardStatus
const LEVEL = levelOf(IconType.Giftpackage)

/** `claimed` holds the status of each row that something was claimed of. */
const progress = (name: string) => perRole(name, () => ({ isBought: false, claimed: new Map<number, RewardStatus>() }))

const plans = [
  {
    charge: CHARGE_PLAN_TYPE.CPT_LEVEL_INVEST,
    request: 1650,
    push: 1612,
    size: StructSize.MAX_LEVEL_INVEST_REWARD_NUM,
    rows: table.level_inverst_reward_info,
    deed: Deed.ReachLevel,
    reached: (role: Role) => role.level,
    state: progress('levelInvest'),
  },
  {
    charge: CHARGE_PLAN_TYPE.CPT_BOX_INVEST,
    request: 1651,
    push: 1613,
    size: StructSize.MAX_BOX_INVEST_REWARD_NUM,
    rows: table.box_inverst_reward_info,
    deed: Deed.ReachBoxLevel,
    reached: (role: Role) => boxes(role).level + 1,
    state: progress('boxInvest'),
  },
]
type Plan = (typeof plans)[number]

/** A free reward for each level reached, and richer ones for who buys the plan, before or after. */
const investPlans: Feature = game => {
  for (const plan of plans) {
    game.onEnter(role => tell(role, plan))
    game.on(plan.request, (role, message) => {
      const [index] = message.ReadFMT('i')
      if (role.level < LEVEL) return refuse(role, [Refusal.LowLevel, LEVEL])
      const asked = [...plan.rows.keys()].filter(row => index === NO_ROW || index === row)
      const goods = asked.flatMap(row => claim(role, plan, row))
      if (goods.length === 0) return refuse(role, Refusal.NotNow)
      handOver(role, [...sumsOf(goods)], 'Invest')
      tell(role, plan)
    })
  }
}
export default investPlans

const allRows = plans.flatMap(({ rows }) => rows)
export const ledger: Ledger = {
  gives: allRows.flatMap(([, normal]) => normal),
  sells: allRows.flatMap(([, , advanced]) => advanced),
}

for (const plan of plans) {
  onDeed((role, deed) => {
    if (deed === plan.deed && role.line) tell(role, plan)
  })
  addChargePlan(plan.charge, {
    mayBuy: role => role.level >= LEVEL && !plan.state(role).isBought,
    deliver(role, pack) {
      plan.state(role).isBought = true
      showRewards(role, [[MoneyID.Gold, pack.gems]])
      tell(role, plan)
    },
  })
}

function statusOf(role: Role, { state, reached, rows }: Plan, row: number): RewardStatus {
  return state(role).claimed.get(row) ?? (reached(role) >= rows[row]![0] ? RS_CAN_GET : RS_UNREACH)
}

/** Marks what is due of a row as claimed, and tells what that is. */
function claim(role: Role, plan: Plan, row: number): Good[] {
  const status = statusOf(role, plan, row)
  if (status === RS_UNREACH || status === RS_GET_ALL_REWARD) return []
  const { isBought, claimed } = plan.state(role)
  const [, normal, advanced] = plan.rows[row]!
  claimed.set(row, isBought ? RS_GET_ALL_REWARD : RS_ALREADY_GET)
  return [...(status === RS_CAN_GET ? normal : []), ...(isBought ? advanced : [])]
}

function tell(role: Role, plan: Plan): void {
  const statuses = plan.rows.map((_, row) => statusOf(role, plan, row))
  role.push(plan.push, `i${'c'.repeat(plan.size)}`, Number(plan.state(role).isBought), ...padded(statuses, plan.size))
}
