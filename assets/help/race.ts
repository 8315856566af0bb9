/*
 * Explains the snail race with limits filled in from the race table and the race rules. The
 * strings that quote them are templates, so a new value there reaches all three languages without
 * an edit here.
 */
import { say } from '../kit/recipe'
import { DAILY_TICKETS, MEDALS_PER_TICKET } from '../race/rules'
import race from '../tables/config_race_activity'

/**
 * Short names for the templates below: races in a day, tickets in a race, and snails that one
 * player may back in a race.
 */
const { max_daily_join_count: races, max_support_ticket_num: tickets, max_support_racer_num: snails } = race

/**
 * Cups depend on the tickets placed and not on the result: at 3 cups a ticket, 4 tickets bring 12
 * even when the snail loses.
 */
export default {
  QT_RACE_ACTIVITY_MAIN_VIEW: {
    title: say('蜗牛快跑说明', '蝸牛快跑說明', 'About the Snail Race'),
    content: [
      say(
        `1. 每天可参加${races}场比赛，并可在入口免费领取${DAILY_TICKETS}张门票。`,
        `1. 每天可參加${races}場比賽，並可在入口免費領取${DAILY_TICKETS}張門票。`,
        `1. You can join ${races} races a day. The entrance has ${DAILY_TICKETS} free tickets for you each day.`,
      ),
      say(
        `2. 每场最多投${tickets}张门票，最多支持${snails}只蜗牛。起跑后的头几秒仍可支持。`,
        `2. 每場最多投${tickets}張門票，最多支持${snails}隻蝸牛。起跑後的頭幾秒仍可支持。`,
        `2. Place up to ${tickets} tickets on up to ${snails} snails. You can still do so in the first seconds of the run.`,
      ),
      say(
        '3. 实力越高跑得越快，幸运越高越容易遇到好事。但赛道上什么都可能发生！',
        '3. 實力越高跑得越快，幸運越高越容易遇到好事。但賽道上什麼都可能發生！',
        '3. Skill makes a snail faster, and luck brings it boosts in place of mishaps. Still, anything can happen!',
      ),
      say(
        `4. 投给冠军的门票按倍率返还。无论输赢，每张门票都可获得${MEDALS_PER_TICKET}个赛跑奖杯。`,
        `4. 投給冠軍的門票按倍率返還。無論輸贏，每張門票都可獲得${MEDALS_PER_TICKET}個賽跑獎盃。`,
        `4. Each ticket on the winner pays what its card says. Win or lose, each ticket earns ${MEDALS_PER_TICKET} race cups.`,
      ),
      say(
        '5. 中途离开也不影响奖励。奖杯和门票可在赛跑商店兑换物品。',
        '5. 中途離開也不影響獎勵。獎盃和門票可在賽跑商店兌換物品。',
        '5. You are paid even if you leave before the finish. The race shop takes cups and tickets.',
      ),
    ],
  },
}
