/*
 * Explains the ranking races of a new server in one help page, covering their length, targets,
 * closing time and prize draw.
 */
import { say } from '../kit/recipe'

/**
 * Targets look at the total reached, so earlier progress counts. The promise of the draw holds
 * while grand prizes last: 30 draws then bring at least three.
 */
export default {
  QT_KAIFU_RANK: {
    title: say('冲榜说明', '衝榜說明', 'About the Race'),
    content: [
      say(
        '1. 新服的冲榜活动一轮接着一轮，每轮3天，主题各不相同。',
        '1. 新服的衝榜活動一輪接著一輪，每輪3天，主題各不相同。',
        '1. On a new server one race follows another. Each lasts 3 days and ranks something else.',
      ),
      say(
        '2. 达成目标即可领奖，活动开始前的进度同样有效。',
        '2. 達成目標即可領獎，活動開始前的進度同樣有效。',
        '2. Reach a target and claim its reward. What you reached before the race counts too.',
      ),
      say(
        '3. 最后一天24:00结算，成绩相同时战力高者在前。排名奖励和未领取的奖励通过邮件发放。',
        '3. 最後一天24:00結算，成績相同時戰力高者在前。排名獎勵和未領取的獎勵透過郵件發放。',
        '3. The ranking closes at midnight on the last day; ties go to the higher power. Its rewards come by mail, and so does all that you left unclaimed.',
      ),
      say(
        '4. 完成任务可获得桂冠券用于抽奖。领奖台上的5种大奖数量有限，每10次抽奖至少获得1个。',
        '4. 完成任務可獲得桂冠券用於抽獎。頒獎台上的5種大獎數量有限，每10次抽獎至少獲得1個。',
        '4. Tasks earn laurel tickets for the draw. While the five grand prizes on the podium last, you win one in every 10 draws at least.',
      ),
    ],
  },
}
