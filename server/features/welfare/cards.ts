import table from '../../../assets/tables/config_welfare'
import { CHARGE_PLAN_TYPE } from '../../../src/declarations/charge'
import { CardType, RewardStatus } from '../../../src/declarations/features/welfare'
import { now } from '../../clock'
import type { Feature } from '../../game'
import type { Role } from '../../role'
import { cards, hasCard } from '../../rules/economy/cards'
import { addChargePlan } from '../../rules/economy/charges'
import { give } from '../../rules/economy/goods'
import type { Ledger } from '../../rules/economy/ledger'
import { lessCredited } from '../../rules/economy/offers'
import { Refusal, refuse } from '../../rules/notices'
import { perDay } from '../../rules/schedule/days'

const REASON = 'BenefitCard'
const kinds = [
  { type: CardType.CT_MONTH, plan: CHARGE_PLAN_TYPE.CPT_MONTH_CARD, request: 1652, ...table.month_card_info },
  { type: CardType.CT_FOREVER, plan: CHARGE_PLAN_TYPE.CPT_FOREVER_CARD, request: 1653, ...table.forever_card_info },
]

const today = perDay('cards.day', () => ({ claimed: new Set<CardType>() }))

/** Two cards that pay daily. The client shows what came from its own table. */
const benefitCards: Feature = game => {
  for (const { type, request, daily_reward } of kinds) {
    game.onEnterAndNewDay(role => tell(role, type))
    game.on(request, role => {
      if (dailyStatus(role, type) !== RewardStatus.RS_CAN_GET) return refuse(role, Refusal.NotNow)
      today(role).claimed.add(type)
      give(role, daily_reward, REASON, false)
      tell(role, type, true)
    })
  }
}
export default benefitCards

export const ledger: Ledger = {
  sells: kinds.flatMap(({ buy_reward, daily_reward }) => [...buy_reward, ...daily_reward]),
}

for (const { type, plan, buy_reward, daily_reward } of kinds) {
  addChargePlan(plan, {
    // At any level: the prompts for videos lead here before the hub's button opens.
    mayBuy: role => !hasCard(role, type),
    deliver(role, pack) {
      cards(role).boughtAt[type] = now()
      today(role).claimed.add(type)
      give(role, [...lessCredited(buy_reward, pack), ...daily_reward], REASON, false)
      tell(role, type, true)
    },
  })
}

function dailyStatus(role: Role, type: CardType): RewardStatus {
  if (!hasCard(role, type)) return RewardStatus.RS_UNREACH
  return today(role).claimed.has(type) ? RewardStatus.RS_ALREADY_GET : RewardStatus.RS_CAN_GET
}

function tell(role: Role, type: CardType, showsGain = false): void {
  const isHeld = hasCard(role, type)
  const state = [Number(isHeld), dailyStatus(role, type), Number(showsGain)]
  if (type === CardType.CT_FOREVER) role.push(1610, 'hcc', ...state)
  else role.push(1609, 'hccI', ...state, isHeld ? cards(role).boughtAt[type] : 0)
}
