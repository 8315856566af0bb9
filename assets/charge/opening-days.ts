/*
 * Lists the launch packs and the ranking packs, one plan for each price. Just the ranking packs
 * start with a free one.
 */
import { CHARGE_PLAN_TYPE as Plan } from '../../src/declarations/charge'
import { say } from '../kit/recipe'
import { plans } from './pack'

export default {
  ...plans(Plan.CPT_KAIFU_GIFT_BEGIN, say('开服礼包', '開服禮包', 'Launch Pack'), [6, 18, 30, 68, 128, 328, 648]),
  ...plans(Plan.CPT_KAIFU_RANK_GIFT, say('冲榜礼包', '衝榜禮包', 'Ranking Pack'), [0, 6, 18, 30, 68, 128, 328, 648]),
}
