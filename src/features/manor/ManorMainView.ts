/*
 * Draws one manor at a time and is reused when the player moves from one to another. Display
 * stores the owner's id, then redraws the open view or opens it. UpdateView reads the owner's
 * state and slots, works out which cart to suggest, and gives each of the six tracks its slot.
 * InitUI creates those tracks and starts the frame loop that moves them, so it has to run before
 * InitEvent, which binds a tap to every track's button. Taps and updates rely on user_id being
 * set.
 */
import type { ManorMainViewScene } from '../../../generated/scenes'
import { CookieKey } from '../../core/CookieKey'
import { CookieWrapper } from '../../core/CookieWrapper'
import { SoundManager, UISoundType } from '../../core/SoundManager'
import { SetLabelString } from '../../core/text/LabelStyle'
import { ConfigUIDepth } from '../../declarations/depths'
import { RoleInfoFunctionType } from '../../declarations/features/inspection'
import { BOX_RESOURCE, ManorWord } from '../../declarations/features/manor'
import { PublicClass } from '../../declarations/PublicClass'
import { clock, type UiNode } from '../../engine'
import type { RoleId } from '../../net/RoleId'
import { GameUtil } from '../../platform/GameUtil'
import { WriteFitted } from '../../ui/layout/FitText'
import { ScreenAdaptation } from '../../ui/layout/ScreenAdaptation'
import { Toast } from '../../ui/Toast'
import { OutdoorView } from '../../ui/widgets/OutdoorView'
import { IsBusy, type ManorSlotInfo } from './contest'
import type { ManorCtrl } from './ManorCtrl'
import { IsSelf, type ManorData } from './ManorData'
import { ManorTrack } from './ManorTrack'
import { GetFormatWord, GetManorTable, GetWord, GetWorkerStatus } from './manor_table'
import { SetHeadAvatar } from './screen_parts'

const NAME_SIZE = 26
const TIP_MARGIN = 40

const welfare = () => PublicClass.WelfareCtrl.GetInstance()

export interface ManorMainView extends ManorMainViewScene {}
/** A manor, the player's own or another's: the yard below, the neighbours' gate above, and the carts between. */
export class ManorMainView extends OutdoorView {
  /**
   * Set by Display, not by the constructor, so nothing may read it before the first Display.
   */
  private user_id!: RoleId
  /**
   * The slots as of the last UpdateView. next_cart and ClickRefresh judge by this list and not by
   * fresh data.
   */
  private res_data: ManorSlotInfo[] = []
  /**
   * The position in this array is the resource_key of the slot that the track shows.
   */
  private tracks: ManorTrack[] = []

  constructor(
    private readonly ctrl: ManorCtrl,
    private readonly data: ManorData,
  ) {
    super('ManorMainView', 'ui_manor_life', 'res/icon/manor/yard_side.png')
    this.depth = ConfigUIDepth.UI_MID_BG
    this.is_use_open_loading = true
  }

  /**
   * The id is stored first because both branches end up drawing from it.
   */
  Display(user_id: RoleId): void {
    this.user_id = user_id
    if (this.is_open) this.UpdateView()
    else this.OpenView()
  }

  IsViewUserId(user_id: RoleId): boolean {
    return this.user_id.Equal(user_id)
  }

  /** Where the free workers should go next. The first cart of all is a small one, since that is home soonest. */
  private get next_cart(): ManorSlotInfo | undefined {
    // The sign turns the sort round. With carts of level 0, 2 and 4, the one of level 0 is chosen
    // while guide words are left, and the one of level 4 afterwards.
    const sign = this.ctrl.GetGuideWords().length ? 1 : -1
    const is_raiding = this.res_data.some(cart => IsSelf(cart.snatcher_user_id))
    // No cart is suggested when the player already raids one in this manor or has no worker to
    // spare.
    if (is_raiding || this.data.GetFreeWorkerNum() <= 0) return undefined
    const is_full = PublicClass.Box.GetInstance().IsBoxCountMax()
    // While the player's boxes are at their limit, carts loaded with BOX_RESOURCE are passed over
    // as well as the busy ones.
    const idle = this.res_data.filter(cart => !IsBusy(cart) && !(is_full && cart.resource_id === BOX_RESOURCE))
    // Sorting in place is harmless to res_data, because filter has made a new array. With no idle
    // cart the result is undefined.
    return idle.sort((a, b) => sign * (a.resource_level - b.resource_level))[0]
  }

  /** For the guide. */
  get next_btn(): UiNode | undefined {
    // Without a suggested cart the key falls back to -1, which is no position in the array, so the
    // result is undefined.
    return this.tracks[this.next_cart?.resource_key ?? -1]?.button
  }

  override InitUI(): void {
    super.InitUI()
    const [top, bottom] = ScreenAdaptation.GetScreenDesignPoints(this)
    this.box_top.y = top!.y
    this.box_under.y = bottom!.y
    // The literal tuple lets the compiler check each name from box_item_0 to box_item_5 against
    // the scene; a plain number array would widen the index to number.
    this.tracks = ([0, 1, 2, 3, 4, 5] as const).map(i => new ManorTrack(this.box_plunder_area.child(`box_item_${i}`)))
    clock.everyFrames(1, this, this.OnUpdateResDis)
  }

  override InitEvent(): void {
    const { ctrl } = this
    this.Tap(this.btn_close, this.CloseView, UISoundType.UI_COMMON_VIEW)
    this.Tap(this.btn_log, () => ctrl.OpenRecordView())
    this.Tap(this.btn_manor_battle, () => ctrl.OpenManorBossView())
    this.Tap(this.btn_train, () => ctrl.OpenManorFarmView())
    this.Tap(this.btn_farm_other, this.VisitFarm)
    this.Tap(this.btn_refresh, this.ClickRefresh)
    this.Tap(this.btn_plunder, () => ctrl.OpenPlunderView())
    this.Tap(this.btn_gift, () => welfare().OpenChargeGiftDialog(GetManorTable().charge_gift_info))
    this.Tap(this.btn_treasurepool, () => ctrl.ClickTreasurePool())
    this.Tap(this.btn_home, () => ctrl.OpenManorHomeView())
    this.Tap(this.btn_go_back_home, () => ctrl.OpenManorMainView())
    // The handler reads user_id at the moment of the tap, so this one binding serves whichever
    // manor is on show by then.
    for (const [key, { button }] of this.tracks.entries())
      this.Tap(button, () => ctrl.OpenManorResInfoView(this.user_id, key))
  }

  override OnDisplay(): void {
    this.UpdateView()
    this.ctrl.OfferTreasurePool()
    this.ctrl.TriggerGerReward()
  }

  UpdateView(): void {
    const { ctrl, data, user_id } = this
    const is_self = IsSelf(user_id)
    // The player's own state and that of others come from different sources. If another's has not
    // been stored, the empty object and the defaults show the first level and no fatigue.
    const { manor_level = 0, worker_fatigue = 0 } =
      (is_self ? ctrl.GetSelfManorInfo() : data.GetUserResourceData(user_id)) ?? {}
    const status = GetWorkerStatus(worker_fatigue)
    const owner = data.GetUserInfo(user_id)
    SetHeadAvatar(this.img_user_img, owner)
    WriteFitted(this.lbl_user_name, is_self ? GetWord(ManorWord.OwnName) : owner.user_name, NAME_SIZE)
    SetLabelString(this.lbl_home_level, GetFormatWord(ManorWord.Level, manor_level + 1))
    const workers = GetFormatWord(ManorWord.WorkerSummary, data.GetFreeWorkerNum(), data.manor_info.own_worker_num ?? 0)
    SetLabelString(this.lbl_worker_desc, is_self ? workers : GetWord(ManorWord.Visiting))
    this.img_worker_status.skin = is_self ? `manor/status${status}.png` : ''
    this.ShowButtons(is_self)
    this.res_data = ctrl.GetResourceList(user_id)
    // Asked for on the player's own manor only; on a visit no track is told that its cart is new.
    const new_keys = is_self ? data.TakeNewResourceKeys() : []
    // Must follow the assignment of res_data, which the getter reads. Taking the key once also
    // saves a filter and a sort for each track.
    const next_key = this.next_cart?.resource_key
    // Every track is updated, even one without a slot, which gets undefined and so can drop the
    // cart of the manor shown before. If two slots share a key, the later one wins. An undefined
    // next_key matches no track.
    for (const [key, track] of this.tracks.entries())
      track.Show(
        this.res_data.findLast(slot => slot.resource_key === key),
        status,
        new_keys.includes(key),
        key === next_key,
      )
    if (!is_self) PlayFirstEnterGuideSound()
  }

  /** News from the screen behind this one. */
  NoticeOnCloseBtn(desc: string): void {
    SetLabelString(this.lbl_note_tips, desc)
    // The width is measured after the text is set: a text 160 wide gives a box of 200.
    this.img_note_tips.width = this.lbl_note_tips.textWidth + TIP_MARGIN
    this.img_note_tips.visible = true
  }

  private ShowButtons(is_self: boolean): void {
    for (const button of [this.btn_manor_battle, this.btn_train, this.btn_refresh, this.btn_home])
      button.visible = is_self
    this.btn_farm_other.visible = this.btn_go_back_home.visible = !is_self
    const sells = is_self && GameUtil.IsWXSDKShowPay()
    const has_gift = GetManorTable().charge_gift_info.some(type => welfare().CheckChargeGiftActive(type))
    this.btn_treasurepool.visible = sells
    this.btn_gift.visible = sells && has_gift && !GameUtil.IsIosShenhefu()
  }

  private OnUpdateResDis(): void {
    // Pass gets the frame's time divided by 1000, so a delta of 16 arrives as 0.016 and movement
    // can follow time instead of the frame count.
    for (const track of this.tracks) track.Pass(clock.delta / 1000)
  }

  private ClickRefresh(): void {
    // Both conditions are needed. With a maximum of 6, six busy carts bring the message, while
    // five busy ones still open the dialog because a place is free, as does a single idle cart.
    const is_full = this.res_data.length >= GetManorTable().max_resource_num && this.res_data.every(IsBusy)
    if (is_full) Toast(GetWord(ManorWord.AllBusy))
    else this.ctrl.OpenRefreshResourceView()
  }

  private VisitFarm(): void {
    // The id itself decides the way: one with an invalid pserver id is opened as a robot's farm,
    // any other is requested through CheckInfoCtrl.
    if (this.user_id.IsPserverIdInvalid()) this.ctrl.OpenRobotManorFarmView(this.user_id)
    else
      PublicClass.CheckInfoCtrl.GetInstance().CheckRoleFunctionInfoReq(
        this.user_id,
        RoleInfoFunctionType.RIFT_MANOR_FARM,
      )
  }
}

/**
 * UpdateView calls this at each redraw of another's manor, so the cookie is what keeps the sound
 * to the first visit. It is saved before the sound starts.
 */
function PlayFirstEnterGuideSound(): void {
  const cookies = CookieWrapper.GetInstance()
  if (cookies.GetRoleCookie(CookieKey.FIRST_ENTER_MANOR)) return
  cookies.SaveRoleAlwaysCookie(CookieKey.FIRST_ENTER_MANOR, true)
  SoundManager.GetInstance().PlayOtherGuideSound('first_enter_other_manor')
}
