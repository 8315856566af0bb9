/*
 * Lists the hunting card at its full and its reduced price, and four daily packs.
 */
import { CHARGE_PLAN_TYPE as Plan } from '../../src/declarations/charge'
import { say } from '../kit/recipe'
import { plan, plans } from './pack'

/**
 * One name for two plans: at 30 the card credits 300 shells, at 18 it credits 180.
 */
const card = say('狩猎月卡', '狩獵月卡', 'Hunting Card')
const dailyPacks = [
  say('免费补给', '免費補給', 'Free Supplies'),
  say('学徒补给', '學徒補給', 'Trapper Pack'),
  say('猎手补给', '獵手補給', 'Hunter Pack'),
  say('大师补给', '大師補給', 'Ranger Pack'),
]

export default {
  ...plan(Plan.CPT_HUNTING_MONTH_CARD, card, 30),
  ...plan(Plan.CPT_HUNTING_MONTH_CARD_DISCOUNT, card, 18),
  ...plans(Plan.CPT_HUNTING_DAILY_GIFT_BENGIN, dailyPacks, [0, 6, 18, 30]),
}
