/*
 * Holds the help pages for the tower and its weekly ranking. They share one clock: the ranking
 * closes on Sunday at 22:00, just as the tower shuts, and the climb starts again on Monday at
 * 5:00, seven hours later.
 */
import { say } from '../kit/recipe'

/**
 * Two records are in play. A jump goes by the best floor ever, so a best of 40 leads to floor 35,
 * while the ranking looks at this week alone. Relics last for one run, so a reset gives them up.
 */
export default {
  QT_TRIAL_TOWER: {
    title: say('试炼塔说明', '試煉塔說明', 'About the Tower'),
    content: [
      say(
        '1. 试炼塔每周一5:00至周日22:00开放，每周从第1层重新开始。',
        '1. 試煉塔每週一5:00至週日22:00開放，每週從第1層重新開始。',
        '1. The Tower is open from Monday 5:00 to Sunday 22:00. Each week starts from floor 1.',
      ),
      say(
        '2. 每通关一层，可从三件秘宝中选一件，只在本轮登塔中有效。再次选择同一件可升级，最高5级。',
        '2. 每通關一層，可從三件秘寶中選一件，只在本輪登塔中有效。再次選擇同一件可升級，最高5級。',
        '2. After each win, take one of three relics. It helps for this run only. Take it again to raise it, up to level 5.',
      ),
      say(
        '3. 战败后消耗1颗勇气之心可再次挑战。每天可重置1次，重新登塔并再次获得奖励。',
        '3. 戰敗後消耗1顆勇氣之心可再次挑戰。每天可重置1次，重新登塔並再次獲得獎勵。',
        '3. After a loss, another try takes a brave heart. Once a day you can reset, and win the rewards again.',
      ),
      say(
        '4. 快速登塔可直达比你的最高纪录低5层的地方，沿途的奖励和秘宝照拿。',
        '4. 快速登塔可直達比你的最高紀錄低5層的地方，沿途的獎勵和秘寶照拿。',
        '4. A jump takes you to 5 floors below your best ever, with all rewards and relics.',
      ),
      say(
        '5. 试炼钥匙可解锁秘宝栏位，也可在商店兑换物品。',
        '5. 試煉鑰匙可解鎖秘寶欄位，也可在商店兌換物品。',
        '5. Trial keys open more relic slots, and buy goods in the shop.',
      ),
    ],
  },
  QT_TRIAL_TOWER_RANK: {
    title: say('排行说明', '排行說明', 'About the Ranking'),
    content: [
      say(
        '1. 按本周通关的最高层数排名，层数相同时战力高者在前。',
        '1. 按本週通關的最高層數排名，層數相同時戰力高者在前。',
        '1. The highest floor cleared this week decides. Ties go to the higher power.',
      ),
      say(
        '2. 每周日22:00结算，奖励通过邮件发放。前三名可获得称号。',
        '2. 每週日22:00結算，獎勵透過郵件發放。前三名可獲得稱號。',
        '2. The ranking closes on Sunday at 22:00, and rewards come by mail. The first three earn a title.',
      ),
    ],
  },
}
