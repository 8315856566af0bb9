/*
 * Describes the lucky clover, which pays for draws at festivals, under the id that the theme
 * feature gives it.
 */
import { say } from '../kit/recipe'
import { CLOVER } from '../theme/themes'
import { type Items, item } from './item'

export default {
  [CLOVER]: item(
    'clover',
    4,
    say('幸运草', '幸運草', 'Lucky clover'),
    say(
      '在庆典中抽奖一次。可从庆典的任务、签到和礼包中获得，能留到下一次庆典。',
      '在慶典中抽獎一次。可從慶典的任務、簽到和禮包中獲得，能留到下一次慶典。',
      "Pays for one lucky draw at a festival. Comes from the festival's tasks, sign-ins and packs, and keeps for the next.",
    ),
  ),
} as Items
