/*
 * Pairs each number the farm refuses with to a message in three languages; satisfies breaks the
 * build when an enum member has no row.
 */
import { say } from '../kit/recipe'
import { type ErrorCode, refusal } from '../kit/rows'

export enum FarmRefusal {
  NoRoom = 23001,
  LockedLand = 23002,
  LowBuilding = 23003,
}

export default {
  [FarmRefusal.NoRoom]: refusal(say('这里放不下', '這裡放不下', 'There is no room for it there')),
  [FarmRefusal.LockedLand]: refusal(say('请先开垦这块土地', '請先開墾這塊土地', 'Unlock that land first')),
  [FarmRefusal.LowBuilding]: refusal(say('建筑等级还不够', '建築等級還不夠', 'Upgrade your buildings first')),
} satisfies Record<FarmRefusal, ErrorCode>
