/*
 * Maps runestone refusal numbers to messages in three languages, all written here; satisfies keeps
 * the enum and the rows in step when a member is added or removed.
 */
import { say } from '../kit/recipe'
import { type ErrorCode, refusal } from '../kit/rows'

export enum StarRefusal {
  NoRoom = 19001,
  InUse = 19002,
  NoFit = 19003,
}

export default {
  [StarRefusal.NoRoom]: refusal(
    say('星石太多了，请先合成一些', '星石太多了，請先合成一些', 'No room for more runestones. Combine some first.'),
  ),
  [StarRefusal.InUse]: refusal(
    say('这颗星石正在使用中', '這顆星石正在使用中', 'That runestone is in one of your sets'),
  ),
  [StarRefusal.NoFit]: refusal(
    say('这颗星石不能镶在这里', '這顆星石不能鑲在這裡', 'That runestone does not fit there'),
  ),
} satisfies Record<StarRefusal, ErrorCode>
