/*
 * The heading over the record of past draws.
 */
import { say } from '../kit/recipe'

export default {
  40300: say('抽奖记录', '抽獎紀錄', 'History'),
}
