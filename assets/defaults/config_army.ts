/*
 * Supplies the tribe texts keyed by OwnArmyWord, with empty lists for skills, tasks and ranking
 * rewards. taskTable in assets/army/star_tasks.ts has filled lists under the names task_list and
 * rank_reward.
 */
import { OwnArmyWord as Word } from '../../src/declarations/features/army'
import { say } from '../kit/recipe'

export default {
  words: {
    [Word.Join]: say('加入', '加入', 'Join'),
    [Word.Applied]: say('已申请', '已申請', 'Applied'),
    [Word.OnlyLeader]: say('只有族长可以修改', '只有族長可以修改', 'Only the leader can change this'),
    [Word.MembersTitle]: say('部落成员', '部落成員', 'Members'),
    [Word.SettingsTitle]: say('加入设置', '加入設定', 'Who May Join'),
    [Word.DayLimit]: say('每日', '每日', 'Daily'),
    [Word.WeekLimit]: say('每周', '每週', 'Weekly'),
    [Word.SkillLevel]: say('等级：', '等級：', 'Level：'),
  },
  army_skill: [],
  task_list: [],
  rank_reward: [],
}
