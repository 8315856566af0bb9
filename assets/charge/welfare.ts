/*
 * Gathers the packages of the cards, funds, gifts and packs into one record. Single plans, runs of
 * plans and plans in levels are all spread into it, and for equal keys the later one would win.
 */
import { CHARGE_PLAN_TYPE as Plan } from '../../src/declarations/charge'
import { say } from '../kit/recipe'
import { chargeGifts } from '../offers/charge-gifts'
import { type Packages, plan, plans, steps } from './pack'

/**
 * Each gift has these six levels, 0 to 5, under one plan number. The index of the gift in
 * chargeGifts is added to the first plan, so reordering that list moves gifts to other plans.
 */
const GIFT_PRICES = [6, 30, 68, 128, 328, 648]

/** The host names a gift as its poster does. */
const gifts = chargeGifts.map(({ title }, type) => steps(Plan.CPT_CHARGE_GIFT_BEGIN + type, title, GIFT_PRICES))

/**
 * Matched by position to the seven prices of the daily gifts below, so names and prices must grow
 * together.
 */
const dailyPacks = [
  say('免费礼包', '免費禮包', 'Free Pack'),
  say('超值礼包', '超值禮包', 'Value Pack'),
  say('冒险礼包', '冒險禮包', 'Adventurer Pack'),
  say('勇士礼包', '勇士禮包', 'Warrior Pack'),
  say('英雄礼包', '英雄禮包', 'Hero Pack'),
  say('王者礼包', '王者禮包', 'Royal Pack'),
  say('传奇礼包', '傳奇禮包', 'Legend Pack'),
]

/**
 * The nine starter packs alternate between free and paid: 0, 6, 0, 18 and so on.
 */
export default {
  ...plan(Plan.CPT_MONTH_CARD, say('月卡', '月卡', 'Monthly Card'), 30),
  ...plan(Plan.CPT_FOREVER_CARD, say('终身卡', '終身卡', 'Lifetime Card'), 98),
  ...plan(Plan.CPT_LEVEL_INVEST, say('等级基金', '等級基金', 'Level Fund'), 68),
  ...plan(Plan.CPT_BOX_INVEST, say('宝箱基金', '寶箱基金', 'Chest Fund'), 98),
  ...(Object.assign({}, ...gifts) as Packages),
  ...plans(Plan.CPT_NEW_PLAYER_GIFT_BEGIN, say('新手礼包', '新手禮包', 'Starter Pack'), [0, 6, 0, 18, 0, 30, 0, 68, 0]),
  ...plans(Plan.CPT_DAILY_GIFT_BEGIN, dailyPacks, [0, 6, 18, 30, 68, 128, 328]),
  ...plans(
    Plan.CPT_TIME_LIMIT_GIFT_BEGIN,
    say('限时礼包', '限時禮包', 'Limited Pack'),
    [6, 30, 68, 128, 198, 328, 648],
  ),
}
