/*
 * Lays out a page for a timed hunt, with a banner, a call and the time left over it, and the
 * reward list below. The banner comes first so that the words are drawn on top.
 */
import { say } from '../../kit/recipe'
import { node, picture, posterTime, rewardList, text } from '../../kit/scene'

const call = say(
  '完成狩猎目标，\n一级级领取奖励！',
  '完成狩獵目標，\n一級級領取獎勵！',
  'Reach the goals and claim\none reward after another!',
)

export default node(
  { width: 674, height: 860 },
  picture('res/icon/lodge/timed_banner.png', { x: 8, y: 4 }),
  text.onWood(call, { x: 34, y: 24, width: 340, height: 80, size: 26, align: 'left', wrap: true, leading: 6 }),
  posterTime('lab_limit_time', 310, { x: 28, y: 116 }),
  rewardList('task_list', 186),
)
