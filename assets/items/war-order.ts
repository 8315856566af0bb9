/*
 * Defines one item under the key PASS_EXP, at quality 3, with its name and description in three
 * languages.
 */
import { say } from '../kit/recipe'
import { PASS_EXP } from '../war_order/seasons'
import { type Items, item } from './item'

export default {
  [PASS_EXP]: item(
    PASS_EXP,
    3,
    say('战令经验', '戰令經驗', 'Pass XP'),
    say(
      '完成战令任务获得，用于提升战令等级。',
      '完成戰令任務獲得，用於提升戰令等級。',
      'Earned by Battle Pass tasks. It raises your Pass level.',
    ),
  ),
} satisfies Items
