/*
 * Draws one row per task chain, joining the chains of a game's table with the role's state in its
 * CrossTasks. UpdateView builds the entries and hands them to the list, and UpdateTaskItem turns
 * an entry into a task card. What differs between games comes in through the CrossTaskGame object,
 * and claims go back out through it, so the view stores no progress and shows a claim's outcome at
 * a later UpdateView.
 */
import type { ActivityTaskBaseViewScene, ActivityTaskBaseViewTaskListCell } from '../../../generated/scenes'
import { type TaskChain, type TaskLevel, type TaskState, TaskStatus } from '../../declarations/features/cross_tasks'
import { Handler } from '../../engine'
import { H5BaseView } from '../../ui/base/H5BaseView'
import { SetIcon } from '../../ui/resources/Icon'
import { ClaimAction, type RowAction } from '../../ui/widgets/rewards/RewardRow'
import { ShowTaskCard } from '../../ui/widgets/tasks/TaskCard'
import type { CrossTasks } from './CrossTasks'

/** What the task tab has to know of its game. */
export interface CrossTaskGame {
  /** The picture above the list. */
  banner: string
  tasks: CrossTasks
  GetChains(): readonly TaskChain[]
  Describe(type: number, param: number, target: number): string
  /** What a task that isn't done shows. */
  GetUnreached(): RowAction
  GetClaimed(): RowAction
  Claim(index: number): void
  /** Without it all tasks are. */
  IsListed?(type: number): boolean
}

interface Entry extends TaskState {
  /**
   * The chain's position in GetChains(). Hidden chains and sorting move the rows, so a claim has
   * to go by this and not by the row's place.
   */
  index: number
  /** The last one stays when all are claimed. */
  step: TaskLevel
}

const IsClaimed = ({ status }: Pick<TaskState, 'status'>) => status === TaskStatus.TS_ALREADY_GET

export interface CrossTaskView extends ActivityTaskBaseViewScene {}
/** The long tasks of a cross-server game, the claimed ones last. */
export class CrossTaskView extends H5BaseView {
  constructor(private readonly game: CrossTaskGame) {
    super('ActivityTaskBaseView')
    this.is_multi_open = true
  }

  override InitUI(): void {
    this.height = this.parent?.height || this.height
    SetIcon(this.img_title_bg, this.game.banner)
    this.task_list.render = new Handler(this, this.UpdateTaskItem)
    this.UpdateView()
  }

  UpdateView(): void {
    const { game } = this
    this.task_list.items = game
      .GetChains()
      .flatMap((chain, index): Entry[] => {
        const state = game.tasks.Get(index)
        // A level past the end falls back to the last step: in a chain of three, level 3 finds
        // nothing and shows step 2. An empty chain gives undefined and is dropped below.
        const step = chain[state.level] ?? chain.findLast(() => true)
        return step && (game.IsListed?.(step[0][0]) ?? true) ? [{ ...state, index, step }] : []
      })
      .sort((a, b) => Number(IsClaimed(a)) - Number(IsClaimed(b)))
  }

  private UpdateTaskItem(card: ActivityTaskBaseViewTaskListCell<Entry>): void {
    const { game } = this
    const { index, step, progress, status } = card.item
    const [[type, param, target], rewards] = step
    // Progress is clamped for show, so 12 of 10 reads as 10. The card takes one reward, the step's
    // first, or the pair [0, 0] if it has none.
    ShowTaskCard(this, card, {
      name: game.Describe(type, param, target),
      progress: Math.max(0, Math.min(progress, target)),
      target,
      reward: rewards.find(() => true) ?? [0, 0],
      action: this.GetAction(index, status),
    })
  }

  private GetAction(index: number, status: TaskStatus): RowAction {
    const { game } = this
    // Relies on the order of TaskStatus: whatever is below TS_FINISH counts as not done yet.
    if (status < TaskStatus.TS_FINISH) return game.GetUnreached()
    return IsClaimed({ status }) ? game.GetClaimed() : ClaimAction(status, () => game.Claim(index))
  }
}
