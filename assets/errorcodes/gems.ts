/*
 * Maps each gem refusal number to its message in simplified Chinese, traditional Chinese and
 * English; the closing satisfies rejects a missing row as well as a foreign key.
 */
import { say } from '../kit/recipe'
import { type ErrorCode, refusal } from '../kit/rows'

export enum GemRefusal {
  BagFull = 20001,
  AtMost = 20002,
  Gone = 20003,
}

export default {
  [GemRefusal.BagFull]: refusal(
    say('宝石背包已满，请先分解一些', '寶石背包已滿，請先分解一些', 'Your gem bag is full. Dismantle some first.'),
  ),
  [GemRefusal.AtMost]: refusal(
    say('锁定的属性都已达到上限', '鎖定的屬性都已達到上限', 'The locked attributes are at their max'),
  ),
  [GemRefusal.Gone]: refusal(say('这颗宝石已经不在了', '這顆寶石已經不在了', 'That gem is no longer there')),
} satisfies Record<GemRefusal, ErrorCode>
