import type { CookieKey } from '../../core/CookieKey'
import { CookieWrapper } from '../../core/CookieWrapper'
import { TreasurePoolType } from '../../declarations/features/manor'
import { RewardStatus } from '../../declarations/features/welfare'
import type { TreasurePoolInfo } from './ManorData'
import { GetManorTable } from './manor_table'

const { RS_UNREACH, RS_CAN_GET, RS_ALREADY_GET } = RewardStatus

export const POOLS = [TreasurePoolType.TPT_POOL1, TreasurePoolType.TPT_POOL2, TreasurePoolType.TPT_POOL3]

/** Pools are taken in their order, so the current one tells of all. */
export const GetPoolInfo = (current: TreasurePoolInfo, type: TreasurePoolType): TreasurePoolInfo =>
  type === current.type ? current : { type, status: type < current.type ? RS_ALREADY_GET : RS_UNREACH, reward: 0 }

export const IsFreeToClaim = ({ type, status }: TreasurePoolInfo): boolean =>
  status === RS_CAN_GET && (GetManorTable().treasure_pool_info[type]?.[0] ?? 1) <= 0

/** Whether the news in `now` is that the player has got what waited in `shown`. */
export const WasClaimed = (shown: TreasurePoolInfo, now: TreasurePoolInfo): boolean =>
  shown.status === RS_CAN_GET && GetPoolInfo(now, shown.type).status === RS_ALREADY_GET

/** A pool that can be claimed, and that this cookie doesn't name yet. */
export function IsPoolUnnoted({ type, status }: TreasurePoolInfo, cookie: CookieKey): boolean {
  return status === RS_CAN_GET && Number(CookieWrapper.GetInstance().GetRoleCookie(cookie) ?? Number.NaN) !== type
}

/** Tells whether there was anything to note. */
export function NotePool(pool: TreasurePoolInfo, cookie: CookieKey): boolean {
  const is_new = IsPoolUnnoted(pool, cookie)
  if (is_new) CookieWrapper.GetInstance().SaveRoleAlwaysCookie(cookie, pool.type)
  return is_new
}
