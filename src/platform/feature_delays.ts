import { feature } from '../core/feature'
import { TimeUtil } from '../core/TimeUtil'
import { NoticeId } from '../declarations/notices'

/** From the server time at which something ends: 0 for nothing, and what has just ended is told at once. */
function untilEnd(end: number): number {
  const left = end - TimeUtil.ServerTime()
  if (left >= 0) return left
  return end > 0 ? 1 : -1
}
const asItIs = (seconds: number) => seconds
const onlyAhead = (seconds: number) => (seconds > 0 ? seconds : -1)

/** Where each timer is: controller, its method, and how that one's answer counts. */
const TIMERS: Partial<Record<number, [feature: string, method: string, read: (value: number) => number]>> = {
  [NoticeId.NI_BOX_UPGRADE_SPEED_UP]: ['Box', 'GetBoxADSepUpEndTime', untilEnd],
  [NoticeId.NI_BOX_UPGRADE_FINISH]: ['Box', 'GetBoxUpgradeEndTime', untilEnd],
  [NoticeId.NI_ARENA_WEEKLY_END]: ['ArenaCtrl', 'GetWeeklyRewardTimeInterval', onlyAhead],
  [NoticeId.NI_TRIALTOWER_END]: ['TrialTowerCtrl', 'GetNextEndTimeInterval', onlyAhead],
  [NoticeId.NI_MOUNT_FOOD_FULL]: ['MountCtrl', 'GetExploreFoodFullTime', asItIs],
  [NoticeId.NI_HUNTING_POWER_FULL]: ['PetCtrl', 'GetHuntingPowerFullTime', asItIs],
  [NoticeId.NI_HUNTING_ROOM_UPGRADE_SPEED_UP]: ['PetCtrl', 'GetHomeADSpeedUpEndTime', untilEnd],
  [NoticeId.NI_HUNTING_ROOM_UPGRADE_FINISH]: ['PetCtrl', 'GetHomeUpgradeEndTime', untilEnd],
  [NoticeId.NI_ARENA_DAYLY_END]: ['ArenaCtrl', 'GetDailyRewardTimeInterval', onlyAhead],
}

/** Seconds until the timer behind a notice ends; -1 when none runs or its feature isn't there. */
export function featureDelay(id: number): number {
  const timer = TIMERS[id]
  if (!timer) return -1
  const [name, method, read] = timer
  const value: number | undefined = feature(name)?.[method]?.()
  return value === undefined ? -1 : read(value)
}
