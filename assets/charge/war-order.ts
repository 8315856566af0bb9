import { CHARGE_PLAN_TYPE as Plan } from '../../src/declarations/charge'
import { say } from '../kit/recipe'
import { plan } from './pack'

export default {
  ...plan(Plan.CPT_WAR_ORDER1, say('进阶战令', '進階戰令', 'Battle Pass'), 68),
  ...plan(Plan.CPT_WAR_ORDER2, say('豪华战令', '豪華戰令', 'Deluxe Battle Pass'), 128),
}
