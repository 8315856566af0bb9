/*
 * Lists the tasks of the race with their progress and a button to claim or to go there. It is a
 * dialog and not a tab, so it does without RaceTab's title and countdown and draws itself at the
 * end of InitUI. Later task messages redraw it through the controller.
 */
import type { KaifuRankTaskViewScene } from '../../../../generated/scenes'
import { RaceWord } from '../../../declarations/features/rank_race'
import { RANK_RACE_GOALS } from '../../../declarations/goals'
import { type Cell, Handler } from '../../../engine'
import { H5BaseView } from '../../../ui/base/H5BaseView'
import type { RewardRow } from '../../../ui/widgets/rewards/RewardRow'
import { ShowTaskRow, SortByClaim, type TaskLine } from '../../../ui/widgets/tasks/TaskRow'
import type { KaifuRankData } from './KaifuRankData'
import { ctrl, server } from './RaceTab'

const SHOWN_REWARDS = 3

export interface KaifuRankTaskView extends KaifuRankTaskViewScene {}
/** The tasks that earn tickets for the draw. */
export class KaifuRankTaskView extends H5BaseView {
  constructor(private readonly data: KaifuRankData) {
    super('KaifuRankTaskView')
  }

  override InitUI(): void {
    this.task_list.render = new Handler(this, (row: RewardRow & Cell<TaskLine>) => ShowTaskRow(this, row, row.item))
    this.UpdateView()
  }

  UpdateView(): void {
    // The slot is taken along before sorting, as the server knows a task by its slot and not by
    // its row: slot 2 moved to the top still claims 2.
    this.task_list.items = SortByClaim(this.data.GetTasks(), ({ state }) => state).map(
      ({ slot, ...line }): TaskLine => ({
        ...line,
        rewards: line.rewards.slice(0, SHOWN_REWARDS),
        goals: RANK_RACE_GOALS,
        words: { claimed: this.data.GetWords(RaceWord.Claimed), progress: this.data.GetWords(RaceWord.Progress) },
        name: this.data.GetTaskName(line.task),
        claim: () => this.SendOnce(() => server().CSKaifuRankGetTaskReward(slot)),
        // Jump also closes the dialog, or all race windows if the goal lies elsewhere.
        go: () => ctrl().Jump(line.task),
      }),
    )
  }
}
