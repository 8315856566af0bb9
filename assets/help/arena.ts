/*
 * Holds the help pages of the two arenas, each a title and a list of lines in Simplified Chinese,
 * Traditional Chinese and English. The pages differ in their title and first line, and share the
 * rest through common.
 */
import { say } from '../kit/recipe'

/**
 * The numbers are part of the text and start at 2, so each page must put exactly one line before
 * these. In the last rule, a score 400 above the start closes the week 200 above it.
 */
const common = [
  say(
    '2. 每场战斗消耗一张门票。胜者加分，败者扣分；战胜积分更高的对手，加分更多。',
    '2. 每場戰鬥消耗一張門票。勝者加分，敗者扣分；戰勝積分更高的對手，加分更多。',
    '2. A fight takes a ticket. The winner gains points and the loser drops some. Beating a higher score gains more.',
  ),
  say(
    '3. 被挑战的玩家会休整片刻。防守失败后，可以在记录里复仇一次；复仇失败没有奖励。',
    '3. 被挑戰的玩家會休整片刻。防守失敗後，可以在紀錄裡復仇一次；復仇失敗沒有獎勵。',
    '3. Whoever was attacked rests for a moment. If you were beaten, you may take revenge once. A lost revenge pays nothing.',
  ),
  say(
    '4. 排名每天22点结算，周日22点另有每周奖励。未领取的奖励会通过邮件补发。',
    '4. 排名每天22點結算，週日22點另有每週獎勵。未領取的獎勵會透過郵件補發。',
    '4. The ranking closes every day at 22:00, and on Sunday for the week. Rewards that you leave unclaimed come by mail.',
  ),
  say(
    '5. 每周结算后，积分会向初始值回落一半。',
    '5. 每週結算後，積分會向初始值回落一半。',
    '5. When the week closes, all points move halfway back to where they began.',
  ),
]

/**
 * The spread puts the same four entries into both pages, so an edit in common changes both.
 */
export default {
  QT_ARENA: {
    title: say('竞技场说明', '競技場說明', 'About the Arena'),
    content: [
      say(
        '1. 与本服的勇士一较高下。门票来自宝箱、商店和每日排名奖励。',
        '1. 與本服的勇士一較高下。門票來自寶箱、商店和每日排名獎勵。',
        '1. Take on the heroes of your server. Tickets come from chests, the shop and the daily reward.',
      ),
      ...common,
    ],
  },
  QT_HONOUR_ARENA: {
    title: say('荣耀竞技场说明', '榮耀競技場說明', 'About the Honor Arena'),
    content: [
      say(
        '1. 与各服的勇士一较高下。门票每天补满，也可以用贝壳购买。',
        '1. 與各服的勇士一較高下。門票每天補滿，也可以用貝殼購買。',
        '1. Take on the heroes of all servers. Your tickets are filled up every day, and shells buy a few more.',
      ),
      ...common,
    ],
  },
}
