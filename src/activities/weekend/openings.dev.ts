import { LATER_DAY, type Openings, onDay } from '../../dev/openings'
import { registry } from '../../registry'

/** On a weekday the window shows the coming weekend, as it will be before anything is reached. */
const tab = (index: number) =>
  onDay(LATER_DAY, () => {
    const ctrl = registry.WeekendActivityCtrl.GetInstance()
    const data = ctrl.GetData()
    if (!data.GetOpenActivityConfig()) {
      data.info.activity_index = 1
      while (data.GetActivityEndTime() < registry.TimeUtil.ServerTime()) data.info.activity_index++
    }
    ctrl.OpenView(index)
  })

export default {
  WeekendActivityView: tab(0),
  WeekendSignView: tab(0),
  WeekendExchangeView: tab(1),
  WeekendRechargeView: tab(2),
  WeekendConsumeView: tab(3),
} satisfies Openings
