import { LATER_DAY, type Openings, onDay, until } from '../../dev/openings'
import { registry } from '../../registry'

const activity = (tab: number) => async () => {
  const ctrl = registry.ActivityWeekCtrl.GetInstance()
  await until(
    () => ctrl.IsActivityOpen(),
    () => 'The weekly activity runs on days 1 to 7 of the server, and from day 107',
  )
  ctrl.OpenActivityWeekView(tab)
}

/** The two never run at once: on other days a week of the table is shown, as if nothing were done in it yet. */
const liveness = (tab: number) =>
  onDay(LATER_DAY, () => {
    const ctrl = registry.WeeklyLivenessCtrl.GetInstance()
    if (!ctrl.IsActivityOpen()) ctrl.SCWeeklyLivenessActivityInfo(tab + 1, 0)
    ctrl.OpenActivityWeekView(tab)
  })

export default {
  ActivityWeekTabView: activity(0),
  ActivityWeekTaskView: activity(0),
  ActivityWeekLevelView: activity(1),
  ActivityWeekShopView: activity(2),
  WeeklyLivenessTabView: liveness(0),
  WeeklyLivenessTaskView: liveness(0),
  WeeklyLivenessLevelView: liveness(1),
  WeeklyLivenessShopView: liveness(2),
} satisfies Openings
