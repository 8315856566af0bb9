/*
 * Lists three treasure pools on consecutive plans, the first of them free.
 */
import { CHARGE_PLAN_TYPE as Plan } from '../../src/declarations/charge'
import { say } from '../kit/recipe'
import { plans } from './pack'

export default plans(Plan.CPT_MANOR_TREASURE_POOL1, say('聚宝盆', '聚寶盆', 'Treasure Pool'), [0, 30, 68])
