/*
 * Words shown during a battle; {p0} is the round's number.
 */
import { say } from '../kit/recipe'

export default {
  40010: say('点击屏幕跳过战斗', '點擊螢幕跳過戰鬥', 'Tap to skip the battle'),
  40012: say('第{p0}回合', '第{p0}回合', 'Round {p0}'),
}
