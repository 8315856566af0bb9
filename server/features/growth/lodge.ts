/*
 * Adds the handlers of the long goals to the map that message 3200 reads, so this feature
 * registers no message of its own. Tools, codex and beasts are sent when a player enters; orders,
 * the timed hunt, the shop, packs and the card are sent then and again when a new day begins. The
 * ledger is computed from the same configuration table, so a changed reward or price row reaches
 * it without an edit here.
 */
import { WILD_HEART } from '../../../assets/hunting/lodge/goods'
import table from '../../../assets/tables/minigame/pet/config_pet'
import { HUNTING_OPT_TYPE as Op } from '../../../src/declarations/features/hunting'
import type { Feature } from '../../game'
import type { Ledger } from '../../rules/economy/ledger'
import { huntingRequests } from '../../rules/hunting/hunter'
import { breakBeast, deploy, tame, tellBeasts, upgradeBeast } from '../../rules/lodge/beasts'
import { enterAnimal, tellCodex } from '../../rules/lodge/codex'
import { claimOrder, refreshOrder, tellOrders } from '../../rules/lodge/orders'
import { claimCard, takeFreePack, tellCard, tellPacks } from '../../rules/lodge/packs'
import { buyWare, refreshShop, tellShop } from '../../rules/lodge/shop'
import { claimTimedStep, tellTimedHunt } from '../../rules/lodge/timed-hunt'
import { rerollTool, tellTools, upgradeTool } from '../../rules/lodge/tools'

// Setting an operation twice would replace the earlier handler, so the operations here must stay
// distinct from those of the hunting feature.
huntingRequests
  .set(Op.OT_BUILDING_UPGRADE, upgradeTool)
  .set(Op.OT_BUILDING_WASH_ATTR, rerollTool)
  .set(Op.OT_ILLUSTRATE_ACTIVE, enterAnimal)
  .set(Op.OT_ORDER_TASK_REFRESH, refreshOrder)
  .set(Op.OT_ORDER_TASK_GET_REWARD, claimOrder)
  .set(Op.OT_GET_TIME_LIMIT_HUNT_TASK_REWARD, claimTimedStep)
  .set(Op.OT_RARE_BEAST_TAME, tame)
  .set(Op.OT_RARE_BEAST_FIGHT, deploy)
  .set(Op.OT_RARE_BEAST_UPGRADE, upgradeBeast)
  .set(Op.OT_RARE_BEAST_UPGRADE_STAR, breakBeast)
  .set(Op.OT_COIN_SHOP_REFRESH, refreshShop)
  .set(Op.OT_COIN_SHOP_BUY, buyWare)
  .set(Op.OT_DAILY_GIFT_FREE, takeFreePack)
  .set(Op.OT_GET_MONTH_CARD_DAILY_REWARD, claimCard)

/** The long goals around the hunt. Their requests come through the hunting feature. */
const lodge: Feature = game => {
  game.onEnter(role => {
    for (const tell of [tellTools, tellCodex, tellBeasts]) tell(role)
  })
  // These five are told again when the day turns, so a player who stays online sees the new day's
  // state without entering again.
  game.onEnterAndNewDay(role => {
    for (const tell of [tellOrders, tellTimedHunt, tellShop, tellPacks, tellCard]) tell(role)
  })
}
export default lodge

const { order_task, time_limit_hunt, hunting_coin_shop, daily_gift_info, month_card_info } = table

/**
 * Under `gives`, a daily pack counts only when its price is 0: a priced one yields an empty list,
 * which flatMap drops. The timed hunt is nested deeper, so its rows are flattened from tasks to
 * steps to rewards.
 */
export const ledger: Ledger = {
  gives: [
    ...order_task.star_info.flatMap(([, , rewards]) => rewards),
    ...time_limit_hunt.task_info.flatMap(([, , steps]) => steps.flatMap(([, rewards]) => rewards)),
    ...hunting_coin_shop.item_pool.map(([id]) => id),
    ...daily_gift_info.flatMap(([price, , rewards]) => (price ? [] : rewards)),
  ],
  sells: [
    ...daily_gift_info.flatMap(([, , rewards]) => rewards),
    ...month_card_info.buy_reward,
    ...month_card_info.daily_reward,
  ],
  takes: [
    table.rate_item_id,
    table.wash_attr_consume[0],
    order_task.refresh_single_task_item,
    order_task.refresh_all_task_item,
    WILD_HEART,
    ...hunting_coin_shop.refresh_consume.map(([, id]) => id),
  ],
}
