/*
 * Lists the two paid passes, each a plan of its own with a single price.
 */
import { CHARGE_PLAN_TYPE as Plan } from '../../src/declarations/charge'
import { say } from '../kit/recipe'
import { plan } from './pack'

/**
 * The constant tuple keeps both places known to the compiler, so PASS_PRICES[0] is a number and
 * never undefined.
 */
export const PASS_PRICES = [68, 128] as const

export default {
  ...plan(Plan.CPT_WAR_ORDER1, say('进阶战令', '進階戰令', 'Premium Pass'), PASS_PRICES[0]),
  ...plan(Plan.CPT_WAR_ORDER2, say('豪华战令', '豪華戰令', 'Deluxe Pass'), PASS_PRICES[1]),
}
