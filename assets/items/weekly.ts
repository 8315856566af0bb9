/*
 * Defines one item under the key WEEK_BADGE, at quality 4; its subtype marks it as a level of the
 * weekly activity.
 */
import { ItemNologicSubType } from '../../src/declarations/items'
import { say } from '../kit/recipe'
import { WEEK_BADGE } from '../weekly/weeks'
import { type Items, item } from './item'

export default {
  [WEEK_BADGE]: item(
    WEEK_BADGE,
    4,
    say('每周徽章', '每週徽章', 'Week badge'),
    say(
      '每枚使本周活动等级提升1级。',
      '每枚使本週活動等級提升1級。',
      "Each one raises your level in this week's event by 1.",
    ),
    ItemNologicSubType.NPMIT_ACTIVITY_WEEK_LEVEL,
  ),
} satisfies Items
