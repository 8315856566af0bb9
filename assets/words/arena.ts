/*
 * Words around arena fights, with two score lines made from one template.
 */
import { say } from '../kit/recipe'

/**
 * With an empty sign, {p1} appears as given, so a minus must come with the number.
 */
const score = (color: string, sign: string) =>
  `<span style='color:#fcf5e3;fontSize:28'>{p0} </span><span style='color:${color};fontSize:28'>${sign}{p1}</span>`

export default {
  6: say('跨服连接中，请稍后再试', '跨服連線中，請稍後再試', 'The other servers are out of reach. Try again later.'),
  158: say('刚刚', '剛剛', 'Just now'),
  40015: say('获胜奖励', '獲勝獎勵', 'Rewards for your win'),
  40016: say('参与奖励', '參與獎勵', 'Rewards for taking part'),
  40017: say('{p0}级', '{p0}級', 'Lv.{p0}'),
  40018: score('#40E56E', '+'),
  40019: score('#ff7a66', ''),
}
