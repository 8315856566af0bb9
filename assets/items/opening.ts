/*
 * Describes the draw ticket of the rank races and the basket exchanged at weekends, under ids from
 * the opening feature.
 */
import { say } from '../kit/recipe'
import { LAUREL_TICKET, PICNIC_BASKET, SHELLS_A_TICKET } from '../opening/goods'
import { type Items, item } from './item'

/**
 * The ticket's worth in shells is put into all three languages from SHELLS_A_TICKET when the
 * module loads, so the text follows the constant.
 */
export default {
  [LAUREL_TICKET]: item(
    'laurel_ticket',
    2,
    say('桂冠券', '桂冠券', 'Laurel ticket'),
    say(
      `在冲榜活动中抽奖一次，可从冲榜任务和礼包中获得。最后一轮结束后，每张折算为${SHELLS_A_TICKET}贝壳。`,
      `在衝榜活動中抽獎一次，可從衝榜任務和禮包中獲得。最後一輪結束後，每張折算為${SHELLS_A_TICKET}貝殼。`,
      `Pays for one draw in any rank race. Found in its tasks and packs. Turns into ${SHELLS_A_TICKET} Shells after the last race.`,
    ),
  ),
  [PICNIC_BASKET]: item(
    'picnic_basket',
    3,
    say('野餐篮', '野餐籃', 'Picnic basket'),
    say(
      '在周末活动中兑换物品，可留到下个周末。可从周末的签到和奖励中获得。',
      '在週末活動中兌換物品，可留到下個週末。可從週末的簽到和獎勵中獲得。',
      "Buys goods in the weekend's exchange, now or next time. Found among the weekend's rewards.",
    ),
  ),
} as Items
