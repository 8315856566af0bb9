/*
 * Lists the timed hunt's tasks and the time that is left for them. InitUI writes the time, fills
 * the list and then chooses where it begins; UpdateView rebuilds only the lines, not the
 * countdown. ShowTask turns a line into a reward row whose button depends on the status.
 */
import type { PetTimeLimitHuntViewScene } from '../../../../../generated/scenes'
import { ONE_DAY, TimeUtil } from '../../../../core/TimeUtil'
import { SetLabelString } from '../../../../core/text/LabelStyle'
import { Lan } from '../../../../core/text/Language'
import { Caption } from '../../../../declarations/captions'
import { HUNTING_OPT_TYPE, HuntingTaskStatus as Status } from '../../../../declarations/features/hunting'
import { LodgeWord } from '../../../../declarations/features/lodge'
import { type Cell, Handler } from '../../../../engine'
import { H5BaseView } from '../../../../ui/base/H5BaseView'
import { BeginAtDot } from '../../../../ui/ShowDot'
import { Toast } from '../../../../ui/Toast'
import { ShowCountdown } from '../../../../ui/widgets/Countdown'
import { ClaimAction, type RewardRow, ShowRewardRow } from '../../../../ui/widgets/rewards/RewardRow'
import { Request } from '../../ProtocalHunting'
import { data } from '../../screen_parts'
import { GetBasicConfig, GetTaskDes } from '../../tables'
import type { LimitHuntLine } from '../LodgeData'
import { DAYS_FORMAT, Say } from '../parts'

const config = () => GetBasicConfig('time_limit_hunt')

export interface PetTimeLimitHuntView extends PetTimeLimitHuntViewScene {}

/** Goals of the server's first weeks, each in several steps. */
export class PetTimeLimitHuntView extends H5BaseView {
  constructor() {
    super('PetTimeLimitHuntView')
  }

  override InitUI(): void {
    this.task_list.render = new Handler(this, this.ShowTask)
    this.ShowTime()
    this.UpdateView()
    // Looks for a finished task among the items, so it comes after UpdateView.
    BeginAtDot(this.task_list, ({ status }: LimitHuntLine) => status === Status.TS_FINISH)
  }

  UpdateView(): void {
    this.task_list.items = data().GetLimitHuntLines()
  }

  private ShowTime(): void {
    const [first, last] = config().open_server_day
    const day = TimeUtil.GetKaifuShowDay()
    const done = () => SetLabelString(this.lab_limit_time, Say(LodgeWord.Over))
    // The last day counts in full. With 14 as the last and 10 as today, 5 days are added, and the
    // zero hour of day 15 is the end.
    const end = TimeUtil.GetZeroTimeStamp(TimeUtil.ServerTime() + (last + 1 - day) * ONE_DAY)
    // Before the first day as well as after the last, no countdown starts.
    if (day < first || day > last) done()
    else ShowCountdown(this.lab_limit_time, end, { format: DAYS_FORMAT, words: `${Say(LodgeWord.EndsIn)} {p0}`, done })
  }

  private ShowTask(row: RewardRow & Cell<LimitHuntLine>): void {
    const { slot, goal, progress, status, rewards } = row.item
    // `goal[0]` picks the template and `goal[2]` is the target: goal [3, 0, 800] with progress 500
    // is noted as 500/800. The template is also the title when GetTaskDes returns an empty text.
    const template = config().task_description[goal[0]] ?? ''
    const explain = () => Toast(config().task_status_description[status] ?? '')
    // A status below TS_FINISH gets a grey button that still answers a tap, with the reason.
    // Claims name the task by `slot`, since claimed tasks move to the end and the row's place
    // would be wrong.
    ShowRewardRow(this, row, {
      title: GetTaskDes(goal, template) || Lan(template, goal[2]),
      rewards,
      note: status === Status.TS_ALREADY_GET ? '' : `${progress}/${goal[2]}`,
      action:
        status < Status.TS_FINISH
          ? { color: 'green', caption: Caption.ClaimSmall, is_gray: true, tap: explain }
          : ClaimAction(status, () => Request(HUNTING_OPT_TYPE.OT_GET_TIME_LIMIT_HUNT_TASK_REWARD, slot), {
              claimed: Say(LodgeWord.Claimed),
            }),
    })
  }
}
