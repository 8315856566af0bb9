/*
 * Gives the tabs of the weekly window a common list: a subclass supplies the entries and draws the
 * cells, while this base connects both to the scene. InitUI hooks up the renderer and fills the
 * list, and a later UpdateView reads the entries afresh from the data object that the controller
 * holds.
 */
import type {
  ActivityWeekLevelViewScene,
  ActivityWeekShopViewScene,
  ActivityWeekTaskViewScene,
} from '../../../generated/scenes'
import { SetLabelString } from '../../core/text/LabelStyle'
import type { RewardState } from '../../declarations/features/weekly'
import { type Cell, Handler, type List } from '../../engine'
import { H5BaseView } from '../../ui/base/H5BaseView'
import { ClaimAction, type RowAction } from '../../ui/widgets/rewards/RewardRow'
import type { WeekCtrl } from './WeekCtrl'
import { type WeekData, Word } from './WeekData'

type Scenes = ActivityWeekLevelViewScene | ActivityWeekShopViewScene | ActivityWeekTaskViewScene

/** A tab of the weekly window. */
export abstract class WeekListView<Entry> extends H5BaseView {
  declare list_task: Scenes['list_task']
  declare lab_empty: Scenes['lab_empty']
  protected readonly data: WeekData

  constructor(
    scene_name: string,
    protected readonly ctrl: WeekCtrl,
  ) {
    super(scene_name)
    this.data = ctrl.GetData()
    this.is_multi_open = true
  }

  protected abstract GetListData(): Entry[]
  protected abstract UpdateCell(cell: Cell<Entry>, index: number): void

  override InitUI(): void {
    const list: List = this.list_task
    // Set before UpdateView assigns the items, so that the first fill already has a renderer.
    list.render = new Handler(this, this.UpdateCell)
    this.UpdateView()
  }

  UpdateView(): void {
    this.list_task.items = this.GetListData()
    // Both conditions count: an empty list with time left, say 60, leaves the label blank.
    const has_ended = !this.list_task.items.length && this.data.GetRemainTimeNum() <= 0
    SetLabelString(this.lab_empty, has_ended ? this.data.GetWords(Word.Ended) : '')
  }

  protected GetAction(state: RewardState, claim: () => void): RowAction {
    return ClaimAction(state, claim, {
      claimed: this.data.GetWords(Word.Claimed),
      unreached: this.data.GetWords(Word.Unmet),
    })
  }
}
