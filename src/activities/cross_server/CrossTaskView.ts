import type { ActivityTaskBaseViewScene, ActivityTaskBaseViewTaskListCell } from '../../../generated/scenes'
import { type TaskChain, type TaskState, TaskStatus } from '../../declarations/features/cross_tasks'
import { Handler } from '../../engine'
import { H5BaseView } from '../../ui/base/H5BaseView'
import { WriteWithin } from '../../ui/layout/FitText'
import { OneRequest } from '../../ui/OneRequest'
import { SetButtonTextIcon, SetIcon } from '../../ui/resources/Icon'
import { ShowDot } from '../../ui/ShowDot'
import { Toast } from '../../ui/Toast'
import { ShowRewards } from '../../ui/widgets/rewards/RewardCells'
import type { CrossTasks } from './CrossTasks'

/** What the task tab has to know of its game. */
export interface CrossTaskGame {
  /** The picture above the list. */
  banner: string
  tasks: CrossTasks
  /** With nothing to claim a task has a plate that bears one of `words`, or a gray button that tells it when tapped. */
  look: 'plates' | 'buttons'
  words: { unreached: number; claimed: number }
  GetWord(word: number): string
  GetChains(): readonly TaskChain[]
  Describe(type: number, param: number, target: number): string
  Claim(index: number): void
  /** Without it all tasks are. */
  IsListed?(type: number): boolean
}

interface Entry extends TaskState {
  index: number
  chain: TaskChain
}

const BUTTON = { skin: 'rsl_img/btn1-1_s.png', alpha: 1 }
/** What can't be claimed lies sunk in the row. */
const PLATE = { skin: 'rsl_img/plate.png', alpha: 0.7 }

type Row = ActivityTaskBaseViewTaskListCell<Entry>

const IsClaimed = ({ status }: TaskState) => status === TaskStatus.TS_ALREADY_GET

export interface CrossTaskView extends ActivityTaskBaseViewScene {}
/** The long tasks of a cross-server game, the claimed ones last. */
export class CrossTaskView extends H5BaseView {
  private readonly request = new OneRequest()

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
    this.request.Answered()
    this.task_list.items = game
      .GetChains()
      .map((chain, index): Entry => ({ ...game.tasks.Get(index), index, chain }))
      .filter(({ chain: [first] }) => first && (game.IsListed?.(first[0][0]) ?? true))
      .sort((a, b) => Number(IsClaimed(a)) - Number(IsClaimed(b)))
  }

  private UpdateTaskItem(row: Row): void {
    const { chain, level } = row.item
    const [[type, param, target], rewards] = chain[level] ?? chain.at(-1)!
    const progress = Math.max(0, Math.min(row.item.progress, target))
    WriteWithin(row.task_info, this.game.Describe(type, param, target))
    ShowRewards(this, row.item_box, rewards.slice(0, 1))
    row.img_pro.value = progress / (target || 1)
    WriteWithin(row.lbl_pro, `${progress}/${target}`)
    this.ShowStatus(row, row.item)
  }

  private ShowStatus(row: Row, entry: Entry): void {
    const { game } = this
    const is_ready = entry.status === TaskStatus.TS_FINISH
    const is_claimed = IsClaimed(entry)
    const has_plate = !is_ready && game.look === 'plates'
    const word = game.GetWord(is_claimed ? game.words.claimed : game.words.unreached)
    row.img_completed.visible = has_plate && is_claimed
    row.img_not_complete.visible = has_plate && !is_claimed
    if (has_plate) WriteWithin(is_claimed ? row.lab_completed : row.lab_not_complete, word)
    Object.assign(row.btn_receive, { visible: !has_plate, gray: !is_ready, ...(is_ready ? BUTTON : PLATE) })
    SetButtonTextIcon(row.btn_receive, is_claimed ? 'lbl_129' : 'lbl_25')
    ShowDot(row.btn_receive, is_ready)
    this.Tap(row.btn_receive, () => {
      if (is_ready) this.request.Send(() => game.Claim(entry.index))
      else if (entry.status !== TaskStatus.TS_INVALID) Toast(word)
    })
  }
}
