/*
 * Lists manors that the player can visit, drawn from either near_user_list or enemy_user_list.
 * SetSubData picks which one and belongs before InitUI, where the choice fixes the background
 * height, the text for an empty list and the refresh button. UpdateView then pairs each user with
 * the resource slots from the controller, and UpdateItem draws one pair per cell. The refresh
 * button serves the nearby list and is locked until the time given in manor_info.
 */
import type { ManorListViewListItemsCell, ManorListViewScene } from '../../../generated/scenes'
import { TimeUtil } from '../../core/TimeUtil'
import { SetLabelString } from '../../core/text/LabelStyle'
import { Caption } from '../../declarations/captions'
import { ManorOptType, ManorWord } from '../../declarations/features/manor'
import { PublicClass } from '../../declarations/PublicClass'
import { Handler } from '../../engine'
import type { RoleId } from '../../net/RoleId'
import { H5BaseView } from '../../ui/base/H5BaseView'
import { WriteFitted } from '../../ui/layout/FitText'
import { SetButtonTextIcon } from '../../ui/resources/Icon'
import { ShowCountdown } from '../../ui/widgets/Countdown'
import { WriteInRow } from '../../ui/widgets/GrowthRows'
import type { ManorSlotInfo } from './contest'
import type { ManorCtrl } from './ManorCtrl'
import { IsSelf, type ManorData, NameOrDefault } from './ManorData'
import { GetFormatWord, GetWord } from './manor_table'
import type { ManorUserInfo } from './records'
import { SetHeadAvatar, ShowResource } from './screen_parts'

/**
 * One row of the list: an owner and the slots of that manor, gathered anew at each UpdateView.
 */
interface ManorListEntry {
  user: ManorUserInfo
  res_list: ManorSlotInfo[]
}

/** Without the row for the search, the list is higher. */
const LIST_HEIGHT = { near: 719, enemy: 850 }
const NAME_SIZE = 26

export interface ManorListView extends ManorListViewScene {}
/** Manors to raid: those nearby, or those whose owners have raided the player. */
export class ManorListView extends H5BaseView {
  private is_near = true

  constructor(
    private readonly ctrl: ManorCtrl,
    private readonly data: ManorData,
  ) {
    super('ManorListView')
  }

  /**
   * Stores the choice and redraws nothing. GetUsers reads it at each update, but the height and
   * the empty text were set in InitUI and don't follow a later change.
   */
  SetSubData({ is_near }: { is_near: boolean }): void {
    this.is_near = is_near
  }

  /**
   * Tells whether a user is in the list chosen at present; a user found only in the other list
   * gives false.
   */
  IsViewUserId(user_id: RoleId): boolean {
    return this.GetUsers().some(user => user.user_id.Equal(user_id))
  }

  override InitUI(): void {
    this.img_bg.height = LIST_HEIGHT[this.is_near ? 'near' : 'enemy']
    this.list_items.render = new Handler(this, this.UpdateItem)
    this.btn_refresh.visible = this.is_near
    SetButtonTextIcon(this.btn_refresh, Caption.Refresh)
    SetLabelString(this.lbl_empty, GetWord(this.is_near ? ManorWord.NoNeighbours : ManorWord.NoEnemies))
    this.Tap(this.btn_refresh, () => this.ctrl.OperateOnce(ManorOptType.OT_SEARCH_NEAR_USER))
    this.UpdateView()
  }

  UpdateView(): void {
    const entries = this.GetUsers().map(
      (user): ManorListEntry => ({ user, res_list: this.ctrl.GetResourceList(user.user_id) }),
    )
    this.list_items.items = entries
    this.box_empty.visible = !entries.length
    this.UpdateRefreshBtn()
  }

  private GetUsers(): ManorUserInfo[] {
    return this.is_near ? this.data.near_user_list : this.data.enemy_user_list
  }

  private UpdateRefreshBtn(): void {
    // A missing time counts as 0, which is already past, so the button is free to use.
    const end_time = this.data.manor_info.next_search_near_user_time ?? 0
    // One flag drives both: with an end time of 1000 and a server time of 940 the countdown shows
    // and the button is locked; at 1000 both are undone.
    this.lbl_refresh_cd.visible = this.btn_refresh.disabled = this.is_near && end_time > TimeUtil.ServerTime()
    // The placeholder is passed in as its own value, so it is still in the text when ShowCountdown
    // receives it.
    const words = GetFormatWord(ManorWord.SearchIn, '{p0}')
    // When the time is up, done runs this method again, so the button unlocks without waiting for
    // the next UpdateView.
    ShowCountdown(this.lbl_refresh_cd, end_time, { words, done: () => this.UpdateRefreshBtn() })
  }

  private UpdateItem(cell: ManorListViewListItemsCell<ManorListEntry>): void {
    const { user, res_list } = cell.item
    WriteFitted(
      cell.child('lbl_owner_desc'),
      GetFormatWord(ManorWord.ManorOf, NameOrDefault(user.user_name)),
      NAME_SIZE,
    )
    const head = cell.child('box_user')
    SetHeadAvatar(head, user)
    for (const [i, box] of cell.child('box_items').children.entries()) {
      const slot = res_list[i]
      // Boxes and slots are matched by position. With four slots and six boxes, the last two are
      // hidden; setting the flag both ways also restores a box hidden earlier.
      box.visible = !!slot
      if (!slot) continue
      ShowResource(box, slot)
      // Gray means that raiders have workers on the cart, while the mark on the next line means
      // that the owner has. Both can hold at once.
      box.gray = slot.snatcher_worker_num > 0
      box.child('img_self_collecting').visible = slot.owner_worker_num > 0
    }
    const tag = cell.child('img_rob')
    tag.visible = res_list.some(slot => IsSelf(slot.snatcher_user_id))
    WriteInRow(tag, 'lbl_rob', GetWord(ManorWord.Robbing))
    const go = cell.child('btn_go_to')
    SetButtonTextIcon(go, 'manor_visit_s')
    this.Tap(go, () => this.ClickGoto(user.user_id))
    this.Tap(head, () => PublicClass.CheckInfoCtrl.GetInstance().CheckRoleInfoReq(user.user_id))
  }

  private ClickGoto(user_id: RoleId): void {
    this.ctrl.OpenManorMainView(user_id)
    this.parent_view?.CloseView()
  }
}
