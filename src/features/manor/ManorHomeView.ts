/*
 * Draws the household screen from the manor's stored state: level, free workers, energy, the next
 * upgrade and hire, and the carts being collected. InitUI binds the buttons and the cell renderer,
 * then leaves all changing content to UpdateView, which can run again whenever the state changes.
 * The list hands each entry of collect_list to UpdateItem, whose buttons recall a cart or lead to
 * the manor where it stands.
 */
import type { ManorHomeViewListWorkListCell, ManorHomeViewScene } from '../../../generated/scenes'
import { SetLabelString } from '../../core/text/LabelStyle'
import { Caption } from '../../declarations/captions'
import { ManorWord } from '../../declarations/features/manor'
import { assign, Handler } from '../../engine'
import { H5BaseView } from '../../ui/base/H5BaseView'
import { FitHeight } from '../../ui/layout/FitHeight'
import { WriteFitted } from '../../ui/layout/FitText'
import { SetButtonTextIcon } from '../../ui/resources/Icon'
import { ShowStock } from '../../ui/widgets/CostLine'
import { GetCollectSides } from './contest'
import { GetHomeStep, GetWorkerStep } from './household'
import type { ManorCtrl } from './ManorCtrl'
import { IsSelf, type ManorData, NameOrDefault } from './ManorData'
import { GetFormatWord, GetManorTable, GetWord, GetWorkerStatus } from './manor_table'
import type { ManorCollectInfo } from './records'
import { ShowResource, ShowSides, ShowStep, ShowTimeLeft } from './screen_parts'

const NAME_SIZE = 22
/** What the faces beside the list need. */
const TWO_CARTS = 300

export interface ManorHomeView extends ManorHomeViewScene {}
/** The household: the manor's level, its workers, their energy and the carts that they pull. */
export class ManorHomeView extends H5BaseView {
  constructor(
    private readonly ctrl: ManorCtrl,
    private readonly data: ManorData,
  ) {
    super('ManorHomeView')
  }

  override InitUI(): void {
    SetLabelString(this.lbl_home_level_static, GetWord(ManorWord.HomeHeading))
    SetLabelString(this.lbl_worker_num_static, GetWord(ManorWord.WorkersHeading))
    SetButtonTextIcon(this.btn_upgrade_home, Caption.UpgradeSmall)
    SetButtonTextIcon(this.btn_buy_worker, Caption.Hire)
    this.Tap(this.btn_upgrade_home, () => this.ctrl.ClickUpgradeHome())
    this.Tap(this.btn_buy_worker, () => this.ctrl.ClickBuyWorker())
    this.list_work_list.render = new Handler(this, this.UpdateItem)
    this.UpdateView()
  }

  UpdateView(): void {
    const { data } = this
    // The defaults cover fields absent from the info, so the screen can be drawn with a
    // first-level home, no workers and no fatigue.
    const { manor_level = 0, own_worker_num = 0, worker_fatigue = 0 } = this.ctrl.GetSelfManorInfo()
    ShowStock(this.box_item_1, GetManorTable().item_food_id)
    ShowStock(this.box_item_2, GetManorTable().item_rock_id)
    // Stored levels count from 0, so a manor_level of 0 is shown as 1.
    SetLabelString(this.lbl_home_level, GetFormatWord(ManorWord.HomeLevel, manor_level + 1))
    SetLabelString(this.lbl_worker_num, GetFormatWord(ManorWord.FreeWorkers, data.GetFreeWorkerNum(), own_worker_num))
    const [upgrade, hire] = [GetHomeStep(data), GetWorkerStep(data)]
    ShowStep(this.box_upgrade_item, this.btn_upgrade_home, this.lbl_top_level, upgrade)
    ShowStep(this.box_buy_worker_item, this.btn_buy_worker, this.lbl_all_hired, hire)
    // With no next step, or a step that has no obstacle, the note becomes empty, which also wipes
    // the text of an earlier update.
    SetLabelString(this.lbl_upgrade_note, upgrade?.obstacle?.note ?? '')
    SetLabelString(this.lbl_hire_note, hire?.obstacle?.note ?? '')
    this.list_work_list.items = data.collect_list
    this.lbl_idle.visible = !data.collect_list.length
    // Comes after the items are assigned, since the height depends on the list's length. A length
    // of 180 still gives 300; one of 420 is used as it is.
    FitHeight(this, this.list_work_list, Math.max(TWO_CARTS, this.list_work_list.length))
    this.ShowEnergy(worker_fatigue)
  }

  /** A face stands where each band of fatigue begins: large for the present one, gray for those left behind. */
  private ShowEnergy(fatigue: number): void {
    const { max_worker_fatigue: most, worker_fatigue_collect_speed_percent: bands } = GetManorTable()
    const status = GetWorkerStatus(fatigue)
    // Fatigue counts up while the player sees what is left: 30 of 100 reads as 70 and 100. Fatigue
    // beyond the maximum shows 0 instead of a negative number.
    SetLabelString(this.lbl_energy_desc, GetFormatWord(ManorWord.Pair, Math.max(0, most - fatigue), most))
    const { y, height } = this.box_status
    // The bar's width is taken from the box's height, so its long side matches the column of
    // faces. Its value is the share left: fatigue 30 of 100 gives 0.7.
    assign(this.img_status_progress, { y: y + height, width: height, value: 1 - fatigue / most })
    for (const [band, mark] of this.box_status.children.entries()) {
      // The scene's faces may outnumber the bands in the table; the surplus ones are hidden, and
      // the fallback to 0 below keeps their position computable.
      mark.visible = band < bands.length
      mark.skin = band === status ? `manor/status${band}.png` : `manor/status_s_${band}.png`
      mark.gray = band < status
      // The first number of a band is the fatigue at which it begins, scaled to the box. With a
      // height of 200 and a maximum of 100, a band from 50 stands at 100, so fatigue grows
      // downwards.
      mark.y = (this.box_status.height * (bands[band]?.[0] ?? 0)) / most
    }
  }

  private UpdateItem(cell: ManorHomeViewListWorkListCell<ManorCollectInfo>): void {
    const info = cell.item
    const is_home = IsSelf(info.resource_user_id)
    const name = is_home
      ? GetWord(ManorWord.OwnManor)
      : GetFormatWord(ManorWord.ManorOf, NameOrDefault(info.resource_user_name))
    WriteFitted(cell.child('lbl_manor_name'), name, NAME_SIZE)
    ShowResource(cell.child('box_resource'), info)
    ShowTimeLeft(cell.child('lbl_time'), info.collect_end_time)
    ShowSides(cell, GetCollectSides(info), info.collect_speed)
    const buttons = [cell.child('btn_return_0'), cell.child('btn_return_1'), cell.child('btn_go_to')]
    for (const [i, button] of buttons.entries()) {
      const is_go = button.name === 'btn_go_to'
      // Both sides are booleans. For a cart in the player's own manor only btn_return_0 shows; for
      // one elsewhere that button hides and btn_return_1 and btn_go_to show together.
      button.visible = is_home === (i === 0)
      SetButtonTextIcon(button, is_go ? 'manor_visit_s' : 'manor_recall_s')
      this.Tap(button, () => (is_go ? this.ClickGoto(info) : this.ctrl.ClickRecall(info)))
    }
  }

  private ClickGoto({ resource_user_id }: ManorCollectInfo): void {
    this.ctrl.OpenManorMainView(resource_user_id)
    // This view sits inside a parent window, which is closed as a whole so that the manor just
    // opened is not left behind it. Without a parent nothing is closed.
    this.parent_view?.CloseView()
  }
}
