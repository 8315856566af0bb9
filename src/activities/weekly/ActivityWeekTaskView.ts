/*
 * Lists the week's tasks and claims their rewards with a short effect. Each entry joins the task's
 * definition with the server's progress at the same index, and `real_index` keeps that index
 * through the sorting. A tap plays the light at once, while the request itself follows after a
 * delay.
 */
import type { ActivityWeekTaskViewListTaskCell } from '../../../generated/scenes'
import { RewardType, type WeekTask } from '../../declarations/features/weekly'
import { clock, type UiNode } from '../../engine'
import { EffectHolder } from '../../ui/widgets/models/EffectHolder'
import { ShowTaskCard } from '../../ui/widgets/tasks/TaskCard'
import { SortByClaim } from '../../ui/widgets/tasks/TaskRow'
import type { WeekCtrl } from './WeekCtrl'
import type { TaskInfo } from './WeekData'
import { WeekListView } from './WeekListView'

type Entry = WeekTask & TaskInfo & { real_index: number }

/** The light runs along the task before it moves to the end of the list; meanwhile no other is claimed. In ms. */
const CLAIM_DELAY = 300
const CLAIM_LOCK = 600

/** Tasks that pay levels of the week, those to claim first. */
export class ActivityWeekTaskView extends WeekListView<Entry> {
  private locked_until = 0

  constructor(ctrl: WeekCtrl) {
    super('ActivityWeekTaskView', ctrl)
  }

  protected GetListData(): Entry[] {
    const { data } = this
    const entries = data
      .GetWeek()
      .tasks.map((task, real_index) => ({ ...task, ...data.GetSingleTaskInfo(real_index), real_index }))
    return SortByClaim(entries, ({ reward_status }) => reward_status)
  }

  protected UpdateCell(cell: ActivityWeekTaskViewListTaskCell<Entry>): void {
    const { task, reward_num, reward_status, task_data, real_index } = cell.item
    const [task_type, , target] = task
    ShowTaskCard(this, cell, {
      name: this.data.GetTaskDesc(task_type, target),
      progress: task_data,
      target,
      reward: [this.data.config?.level_item_id ?? 0, reward_num],
      action: this.GetAction(reward_status, () => this.Claim(cell, real_index)),
    })
  }

  private Claim(cell: UiNode, real_index: number): void {
    // A tap at 1000 locks until 1600 and its claim goes out at 1300. Taps before 1600 are dropped,
    // whichever task they hit.
    if (clock.now < this.locked_until) return
    this.locked_until = clock.now + CLAIM_LOCK
    // Reuses the holder an earlier claim left in this cell, so they do not pile up.
    const holder = cell.children.find(child => child instanceof EffectHolder) ?? new EffectHolder()
    cell.add(holder.moveTo(cell.width / 2, cell.height / 2))
    holder.Play('ui_bujizhou', effect => effect.play('ui_lingqushuaxin'))
    // Announced before the delay starts, as the request is only sent later.
    this.ctrl.AwaitTask(real_index)
    // Takes `real_index` from the tap, so a cell redrawn for another task meanwhile does not
    // change what is claimed.
    clock.once(CLAIM_DELAY, this, () => this.ctrl.Claim(RewardType.RT_TASK, real_index))
  }
}
