/*
 * Lists the packages of the weekly shop and of the theme gifts, each group on plan numbers that
 * follow one another.
 */
import { CHARGE_PLAN_TYPE as Plan } from '../../src/declarations/charge'
import { say } from '../kit/recipe'
import { GIFT_PRICES } from '../theme/themes'
import { plans } from './pack'

/**
 * The position sets the plan: 0 is the free first one, 6 the next. A price inserted in the middle
 * moves the later ones to other plans.
 */
export const WEEK_PRICES = [0, 6, 30, 68, 128, 328, 648]

/**
 * The eight gift names are matched to GIFT_PRICES by position, so that list must not grow longer
 * than the names, or a package would get no name.
 */
export default {
  ...plans(Plan.CPT_ACTIVITY_WEEK_SHOP, say('每周补给', '每週補給', 'Weekly Supplies'), WEEK_PRICES),
  ...plans(
    Plan.CPT_ACTIVITY_THEME_GIFT,
    [
      say('庆典见面礼', '慶典見面禮', 'Welcome Gift'),
      say('好运小礼包', '好運小禮包', 'A Pinch of Luck'),
      say('游园礼包', '遊園禮包', "Fairgoer's Pack"),
      say('十连礼包', '十連禮包', 'Ten Draws Pack'),
      say('欢庆礼包', '歡慶禮包', "Merrymaker's Pack"),
      say('鸿运礼包', '鴻運禮包', 'Clover Basket'),
      say('盛典礼包', '盛典禮包', 'Grand Festival Pack'),
      say('至尊庆典礼包', '至尊慶典禮包', 'Festival Fortune'),
    ],
    GIFT_PRICES,
  ),
}
