/*
 * Runs a row of treasure pools that a role fills one after the other. Each cart that comes home
 * adds shells until the pool is full; then it's emptied for gold, by a free claim or by a payment,
 * and the next pool begins. After the last one the status stays at already got, and further carts
 * add nothing.
 */
import table from '../../../assets/tables/minigame/manor/config_manor'
import { CHARGE_PLAN_TYPE } from '../../../src/declarations/charge'
import { RewardStatus } from '../../../src/declarations/features/welfare'
import { MoneyID } from '../../../src/declarations/money'
import { perRole, type Role } from '../../role'
import { addChargePlan } from '../economy/charges'
import { give } from '../economy/goods'
import { Refusal, type Request } from '../notices'

const rows = table.treasure_pool_info
/**
 * A pool's index is added to the first plan's number, so the plans must be numbered in the order
 * of the rows.
 */
const PLANS = rows.map((_, type) => CHARGE_PLAN_TYPE.CPT_MANOR_TREASURE_POOL1 + type)

/** The rich role's first pool is one cart short of full. */
const pool = perRole('manor.pool', role => {
  const [, step, min, max] = rows[0]!
  return { type: 0, status: RewardStatus.RS_UNREACH, shells: role.rich ? max - step : min }
})

export function tellPool(role: Role): void {
  const { type, status, shells } = pool(role)
  role.push(4044, 'cch', type, status, shells)
}

/** A cart has come home. */
export function fillPool(role: Role): void {
  const state = pool(role)
  if (state.status !== RewardStatus.RS_UNREACH) return
  const [, step, , max] = rows[state.type]!
  // The last step is cut at the maximum: with 90 shells, a step of 30 and a maximum of 100, the
  // pool ends at exactly 100, which the next line tests for.
  state.shells = Math.min(max, state.shells + step)
  if (state.shells === max) state.status = RewardStatus.RS_CAN_GET
  tellPool(role)
}

const isFull = (role: Role, plan: number) =>
  pool(role).status === RewardStatus.RS_CAN_GET && PLANS[pool(role).type] === plan

/** The shells that a payment has credited are part of those in the pool. */
function empty(role: Role, credited: number): void {
  const state = pool(role)
  const next = rows[state.type + 1]
  // Must come before the reset, which overwrites the shells. Of 500 shells with 200 credited by
  // the payment, 300 are given here.
  give(role, [[MoneyID.Gold, state.shells - credited]], 'ManorPool', false)
  if (next) Object.assign(state, { type: state.type + 1, status: RewardStatus.RS_UNREACH, shells: next[2] })
  else state.status = RewardStatus.RS_ALREADY_GET
  tellPool(role)
}

export const claimFreePool: Request = (role, plan) => {
  if (!isFull(role, plan) || rows[pool(role).type]![0] > 0) return Refusal.NotNow
  empty(role, 0)
  return undefined
}

addChargePlan(PLANS, { mayBuy: (role, { plan }) => isFull(role, plan), deliver: (role, { gems }) => empty(role, gems) })
