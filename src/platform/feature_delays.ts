/*
 * Works out the seconds left on the timer behind a notice. A table maps notice ids to functions,
 * so the controllers are read at the moment of the call. Two helpers turn end times and intervals
 * into a delay or -1.
 */
import { TimeUtil } from '../core/TimeUtil'
import { NoticeId } from '../declarations/notices'
import { PublicClass } from '../declarations/PublicClass'

/** From the server time at which something ends: 0 for nothing, and what has just ended is told at once. */
function untilEnd(end: number): number {
  // At server time 1000 an end of 1060 gives 60, 1000 gives 0, 990 gives 1 and 0 gives -1.
  const left = end - TimeUtil.ServerTime()
  if (left >= 0) return left
  return end > 0 ? 1 : -1
}
/**
 * Unlike in untilEnd, 0 counts as no timer.
 */
const onlyAhead = (seconds: number) => (seconds > 0 ? seconds : -1)

const TIMERS: Partial<Record<number, () => number>> = {
  [NoticeId.NI_BOX_UPGRADE_SPEED_UP]: () => untilEnd(PublicClass.Box.GetInstance().GetBoxADSepUpEndTime()),
  [NoticeId.NI_BOX_UPGRADE_FINISH]: () => untilEnd(PublicClass.Box.GetInstance().GetBoxUpgradeEndTime()),
  [NoticeId.NI_ARENA_WEEKLY_END]: () => onlyAhead(PublicClass.ArenaCtrl.GetInstance().GetWeeklyRewardTimeInterval()),
  [NoticeId.NI_TRIALTOWER_END]: () => onlyAhead(PublicClass.TrialTowerCtrl.GetInstance().GetNextEndTimeInterval()),
  // This one and the next pass on the controller's number unchanged.
  [NoticeId.NI_MOUNT_FOOD_FULL]: () => PublicClass.MountCtrl.GetInstance().GetExploreFoodFullTime(),
  [NoticeId.NI_HUNTING_POWER_FULL]: () => PublicClass.PetCtrl.GetInstance().GetHuntingPowerFullTime(),
  [NoticeId.NI_HUNTING_ROOM_UPGRADE_SPEED_UP]: () =>
    untilEnd(PublicClass.PetCtrl.GetInstance().GetHomeADSpeedUpEndTime()),
  [NoticeId.NI_HUNTING_ROOM_UPGRADE_FINISH]: () => untilEnd(PublicClass.PetCtrl.GetInstance().GetHomeUpgradeEndTime()),
  [NoticeId.NI_ARENA_DAYLY_END]: () => onlyAhead(PublicClass.ArenaCtrl.GetInstance().GetDailyRewardTimeInterval()),
}

/** Seconds until the timer behind a notice ends; -1 when none runs. */
export function FeatureDelay(id: number): number {
  // A delay of 0 survives, since ?? replaces only null and undefined.
  return TIMERS[id]?.() ?? -1
}
