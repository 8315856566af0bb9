import { CHARGE_PLAN_TYPE as Plan } from '../../src/declarations/charge'
import { say } from '../kit/recipe'
import { plans } from './pack'

export default {
  ...plans(Plan.CPT_ACTIVITY_WEEK_SHOP, say('每周补给', '每週補給', 'Weekly Supplies'), [0, 6, 30, 68, 128, 328, 648]),
  ...plans(
    Plan.CPT_ACTIVITY_THEME_GIFT,
    say('庆典礼包', '慶典禮包', 'Festival Pack'),
    [0, 6, 18, 30, 68, 128, 328, 648],
  ),
}
