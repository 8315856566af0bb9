/*
 * Holds one help page, about a pass with weekly and season tasks, as a title and four numbered
 * paragraphs in simplified Chinese, traditional Chinese and English. What it says, such as the
 * four weeks of a season, is plain text: a change of the rules has to be written here too.
 */
import { say } from '../kit/recipe'

export default {
  WAR_ORDER: {
    title: say('战令说明', '戰令說明', 'About the Pass'),
    content: [
      say(
        '1. 完成每周任务和赛季任务可获得战令经验，每升一级都有奖励。',
        '1. 完成每週任務和賽季任務可獲得戰令經驗，每升一級都有獎勵。',
        '1. Weekly and season tasks earn Pass XP. Every level has a reward.',
      ),
      say(
        '2. 解锁战令后可领取进阶奖励，已达到的等级也能补领。',
        '2. 解鎖戰令後可領取進階獎勵，已達到的等級也能補領。',
        '2. Unlock the Pass for the premium rewards, also those of the levels you have already reached.',
      ),
      say(
        '3. 前几周的任务可以继续完成，充值任务仅限当周。',
        '3. 前幾週的任務可以繼續完成，儲值任務僅限當週。',
        '3. Tasks of earlier weeks stay open. Only top-up tasks end with their week.',
      ),
      say(
        '4. 每个赛季持续四周，随后等级、任务和解锁状态重置，未领取的等级奖励通过邮件发放。',
        '4. 每個賽季持續四週，隨後等級、任務和解鎖狀態重置，未領取的等級獎勵透過郵件發放。',
        '4. A season lasts four weeks. Then level, tasks and unlock begin anew, and unclaimed level rewards come by mail.',
      ),
    ],
  },
}
