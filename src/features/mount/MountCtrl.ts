/*
 * Joins the server's mount messages, the stored data and the windows. The SC methods store what
 * has come in MountData and then redraw open views, red dots and the role, while requests go out
 * through CSMountReq. Flags remember a ride, a collection or a first purchase until the answer
 * arrives, since the messages themselves don't name the request. The dots are worked out from the
 * data at each question, apart from the skins already seen, which a cookie keeps.
 */
import { CookieKey } from '../../core/CookieKey'
import { CookieWrapper } from '../../core/CookieWrapper'
import { ONE_HOUR, TimeUtil } from '../../core/TimeUtil'
import { FunctionRemindType } from '../../declarations/FunctionRemindType'
import {
  type MountBaseInfo,
  type MountDrawInfo,
  type MountFacade,
  type MountFacadeInfo,
  type MountInfo,
  MountListChangeFromType,
  type MountOffer,
  MountReqType,
  MountTab,
  MountWord,
  NONE,
  RED_DRAW_COLOR,
} from '../../declarations/features/mounts'
import { IconType } from '../../declarations/IconType'
import { NoticeId, WXMsgType, WXNoticeID } from '../../declarations/notices'
import { PublicClass } from '../../declarations/PublicClass'
import { clock, type Skeleton } from '../../engine'
import { GetItemConfig } from '../../role/ItemConfig'
import { UICreater } from '../../ui/base/UICreater'
import { CheckDots } from '../../ui/ShowDot'
import { CommonBGDialog, OpenFramed, Redraw, type SubInfo } from '../../ui/windows/CommonBGDialog'
import { CommonBGView, type SubTab } from '../../ui/windows/CommonBGView'
import { BuyMountDialog } from './BuyMountDialog'
import { MountAdvanceView } from './MountAdvanceView'
import { MountAvatarView } from './MountAvatarView'
import { MountBaseView } from './MountBaseView'
import { MountData } from './MountData'
import { MountDrawRateView } from './MountDrawRateView'
import { MountDrawView } from './MountDrawView'
import { MountExploreView } from './MountExploreView'
import { MountSwallowView } from './MountSwallowView'
import { ProtocalMount } from './ProtocalMount'
import { Say } from './screen_parts'

const WINDOW = 'MountBaseTabView'
const FIRST_BUY_WINDOW = 'FirstBuyMountTabView'
/** The views of the tabs, with their heights. */
const TABS = [
  ['MountBaseView', 894],
  ['MountExploreView', 894],
  ['MountDrawView', 894],
  ['MountAvatarView', 840],
] as const
const FLYING_RIG = 3

const { MOUNT_MAIN_NAVIGATE, MOUNT_BASE_VIEW, MOUNT_EXPLORE_VIEW, MOUNT_DRAW_VIEW, MOUNT_FACADE } = FunctionRemindType

/**
 * Functions, so that the other controllers are looked up when they are needed and not while the
 * modules load.
 */
const RedrawRole = () => PublicClass.MainNavigate.GetInstance().MountDataChange()
const notices = () => PublicClass.NoticePushCtrl.GetInstance()
const PlanFullStorePush = () => notices().PushWhenDue(WXNoticeID.WXNT_MOUNT_FOOD_FULL, NoticeId.NI_MOUNT_FOOD_FULL)
/**
 * Maps facade ids to 1. Without a cookie it is empty, so each skin counts as unseen.
 */
const GetSeenSkins = () =>
  (CookieWrapper.GetInstance().GetRoleCookie(CookieKey.MOUNT_FACADE_REMIND) ?? {}) as Record<number, number>

/**
 * The dot of the main entry is checked along with any tab, because GetRemind joins the four of
 * them.
 */
function CheckReminds(...tabs: FunctionRemindType[]): void {
  CheckDots(MOUNT_MAIN_NAVIGATE, ...tabs)
}

/** The mounts: their window and requests, their red dots, and what a role rides on wherever it is drawn. */
export class MountCtrl {
  private static _Instance: MountCtrl | null = null
  private readonly data = new MountData()
  private first_buy_mount = false
  private is_req_ride = false
  /** Until the server has handed the gathered food over. */
  is_req_food = false

  static GetInstance(): MountCtrl {
    MountCtrl._Instance ??= new MountCtrl()
    return MountCtrl._Instance
  }

  private constructor() {
    const { data } = this
    // The place in TABS is the tab's number, for its words here as well as for MountTab in
    // OpenView and below. The two must keep the same order.
    const tabs = TABS.map(([key, height], i): SubTab => [key, 'mount', data.GetTabBtnWord(i), height, 'QT_MOUNT_BASE'])
    // The arguments after the class are those of its constructor. The views get this controller
    // and its data, and they can be created by name once GetInstance has run for the first time.
    UICreater.RegisterView('MountBaseView', MountBaseView, this, data)
    UICreater.RegisterView('MountExploreView', MountExploreView, this, data)
    UICreater.RegisterView('MountDrawView', MountDrawView, this, data)
    UICreater.RegisterView('MountAvatarView', MountAvatarView, this, data)
    UICreater.RegisterView(WINDOW, CommonBGView, tabs)
    // Holds the draw tab alone, for a player who has yet to get a mount.
    UICreater.RegisterView(FIRST_BUY_WINDOW, CommonBGView, [tabs[MountTab.Draw]!])
    UICreater.RegisterView('MountDrawRateView', MountDrawRateView, data)
    UICreater.RegisterView('BuyMountDialog', BuyMountDialog, this, data)
    UICreater.RegisterView('MountAdvanceView', MountAdvanceView, this, data)
    UICreater.RegisterView('MountSwallowView', MountSwallowView, this, data)
    const frames: Record<string, SubInfo> = {
      MountDrawRateBGView: ['MountDrawRateView', data.GetWords('rate_view_title'), 540, 590],
      MountAdvanceBGView: ['MountAdvanceView', data.GetWords(MountWord.AdvanceTitle), 530, 817],
      MountSwallowBGView: ['MountSwallowView', data.GetWords(MountWord.SwallowTitle), 530, 913],
    }
    for (const [key, frame] of Object.entries(frames)) UICreater.RegisterView(key, CommonBGDialog, frame)
  }

  GetData(): MountData {
    return this.data
  }

  /**
   * The data object is emptied, not replaced, since the registered views hold on to it.
   */
  ResetData(): void {
    this.first_buy_mount = this.is_req_ride = this.is_req_food = false
    // Stops the timer of AwaitFreeDraw, which would otherwise go on for the role that has left.
    clock.clearAll(this)
    this.data.ResetData()
  }

  CheckSystemOpen(need_tips = false): boolean {
    return PublicClass.NewFunctionNoticeCtrl.GetInstance().CheckFunctionOpen(IconType.Mount, need_tips)
  }

  /** A player without a mount sees the three cards alone. */
  OpenView(tab_index = MountTab.Base): void {
    notices().RequestSubscribeMessageByMsgType(WXMsgType.WXNT_RES_COLLECT)
    if (!this.CheckSystemOpen(true)) return
    // Before the first draw the asked tab is ignored, as there is just one.
    if (this.data.IsFirstDraw()) UICreater.CreateView<CommonBGView>(FIRST_BUY_WINDOW)?.OpenView()
    else UICreater.CreateView<CommonBGView>(WINDOW)?.OpenView(tab_index)
  }

  SwitchTabView(tab_index: MountTab): void {
    // An open window changes its tab. Otherwise OpenView decides, with its check of the system and
    // its choice of window.
    const window = UICreater.GetOpenedView<CommonBGView>(WINDOW)
    if (window) window.JumpToTab(tab_index)
    else this.OpenView(tab_index)
  }

  CloseView(): void {
    UICreater.DestroyView(WINDOW)
  }

  OpenRateView(): void {
    OpenFramed('MountDrawRateBGView')
  }

  OpenMountAdvanceView(mount_index: number): void {
    OpenFramed('MountAdvanceBGView', mount_index)
  }

  OpenMountSwallowView(mount_index: number): void {
    OpenFramed('MountSwallowBGView', mount_index)
  }

  OpenBuyMountDialog(card_index: number): void {
    const dialog = UICreater.CreateView<BuyMountDialog>('BuyMountDialog')
    // A dialog that is already open keeps its card.
    if (!dialog || dialog.is_open) return
    // Before opening, because InitUI of the dialog looks up the offer by this index.
    dialog.SetData(card_index)
    dialog.OpenDialog()
  }

  CSMountReq(type: MountReqType, param_1 = 0, param_2 = 0): void {
    // SCMountInfo reads this flag to know that the role must be redrawn, and clears it.
    if (type === MountReqType.MRT_RIDE) this.is_req_ride = true
    if (type === MountReqType.MRT_EXPLORE_GET) this.is_req_food = true
    ProtocalMount.GetInstance().CSMountReq(type, param_1, param_2)
  }

  /** The next cards that come tell that the first mount is there. */
  SetFirstBuyMountFlag(flag: boolean): void {
    this.first_buy_mount = flag
  }

  SCMountInfo(info: MountBaseInfo): void {
    // Must come before the new values are stored, because it compares the food left with the food
    // still in the data.
    this.TellCollected(info.explore_food)
    this.data.SCMountInfo(info)
    this.OnHerdChange()
    UICreater.GetOpenedView<MountDrawView>('MountDrawView')?.UpdateDrawsLeft()
    // This message also comes for things that don't change the role's looks, so the role is
    // redrawn just when a ride was asked for.
    if (this.is_req_ride) RedrawRole()
    this.is_req_ride = false
    if (info.explore_food === 0) notices().UpdateAllNotice()
    // The store's contents and the gathering mounts both bear on when it is full, so the push is
    // planned anew here and in SCMountExploreInfo.
    PlanFullStorePush()
  }

  SCMountList(list: MountInfo[]): void {
    this.data.SCMountList(list)
    this.OnHerdChange()
    RedrawRole()
  }

  SCMountListChange(info: MountInfo, change_from_type: MountListChangeFromType): void {
    this.data.SCMountListChange(info, change_from_type)
    this.OnHerdChange()
    // The view is redrawn for its own kind of change alone: its UpdateView announces an advance
    // and locks the button, which would be wrong after any other change.
    if (change_from_type === MountListChangeFromType.MLCFT_ADVANCE) Redraw('MountAdvanceView')
    if (change_from_type === MountListChangeFromType.MLCFT_SWALLOW_RESULT) Redraw('MountSwallowView')
    const IsRed = ({ mount_id }: MountInfo) => this.data.GetMountColorByMountID(mount_id) === RED_DRAW_COLOR
    if (IsRed(info)) {
      // Counted after the change is stored, so the number is that of the red mounts owned now.
      PublicClass.WebLogCtrl.GetInstance().SdkCustomEvent('get_horse', this.data.GetMountList().filter(IsRed).length)
    }
    RedrawRole()
  }

  SCMountExploreInfo(explore_list: number[], mount_explore_num: number): void {
    this.data.SCMountExploreInfo(explore_list, mount_explore_num)
    this.OnHerdChange()
    PlanFullStorePush()
  }

  SCMountExploreFood(food: number): void {
    this.TellCollected(food)
    this.data.SCMountExploreFood(food)
    CheckReminds(MOUNT_EXPLORE_VIEW)
    // Food alone has changed, so the view updates its progress and not its whole contents.
    UICreater.GetOpenedView<MountExploreView>('MountExploreView')?.UpdateExploreProgress()
  }

  SCMountDrawInfo(offer: MountOffer): void {
    this.data.SCMountDrawInfo(offer)
    // After storing, as it reads the time of the next free draw from the data.
    this.AwaitFreeDraw()
    // After a reconnect only the window still knows of the purchase.
    const has_asked = this.first_buy_mount || UICreater.IsViewOpen(FIRST_BUY_WINDOW)
    // The cards no longer being those of the first draw is what confirms the purchase.
    if (has_asked && !offer.is_first_draw) this.WelcomeFirstMount()
    Redraw('MountDrawView')
  }

  SCMountDrawInfoChange(card: MountDrawInfo, is_bought: boolean, item_id: number): void {
    this.data.SCMountDrawInfoChange(card, is_bought, item_id)
    Redraw('MountDrawView')
  }

  SCMountFacadeInfo(info: MountFacadeInfo): void {
    this.data.SCMountFacadeInfo(info)
    Redraw('MountAvatarView')
    RedrawRole()
  }

  SCMountFacadeList(list: MountFacade[]): void {
    this.data.SCMountFacadeList(list)
    this.OnSkinsChange()
  }

  SCMountFacadeListChange(facade: MountFacade): void {
    this.data.SCMountFacadeListChange(facade)
    this.OnSkinsChange()
  }

  GetRemind(): boolean {
    return (
      this.GetMountBaseRemind() || this.GetMountExploreRemind() || this.GetMountDrawRemind() || this.GetFacadeRemind()
    )
  }

  GetMountBaseRemind(): boolean {
    return this.CheckSystemOpen() && this.data.CanUpgrade()
  }

  GetMountExploreRemind(): boolean {
    return this.CheckSystemOpen() && (this.data.IsExploreFoodFull() || this.data.CanSendExplorer())
  }

  GetMountDrawRemind(): boolean {
    // Without cards there is no dot, even if the coin draw is free.
    return this.CheckSystemOpen() && this.data.GetDrawInfoList().length > 0 && this.data.IsCoinDrawFree()
  }

  GetFacadeRemind(): boolean {
    const skins = this.data.GetFacadeConfigList()
    // Ownership is asked by the index in the config, the seen mark by the facade id.
    return skins.some(([facade_id], index) => this.data.IsFacadeActivited(index) && this.GetFacadeRemindBuId(facade_id))
  }

  /** The player has never looked at this skin as its owner. */
  GetFacadeRemindBuId(facade_id: number): boolean {
    return !GetSeenSkins()[facade_id]
  }

  MarkFacadeSeen(facade_id: number): void {
    // MountAvatarView calls this at each redraw, so a skin that is already marked must not save
    // the cookie and check the dots again.
    if (!this.GetFacadeRemindBuId(facade_id)) return
    // The whole map is written back, so the earlier entries have to be carried over.
    CookieWrapper.GetInstance().SaveRoleAlwaysCookie(CookieKey.MOUNT_FACADE_REMIND, {
      ...GetSeenSkins(),
      [facade_id]: 1,
    })
    CheckReminds(MOUNT_FACADE)
  }

  /** In seconds; -1 when the store is full already or never will be. */
  GetExploreFoodFullTime(): number {
    const missing = this.data.GetMaxExploreFood() - this.data.GetExploreFood()
    const speed = this.data.GetSumExploreReward()
    // The speed is the food of one hour. With 600 missing and 200 an hour the result is 3 *
    // ONE_HOUR. The test of the speed also prevents a division by 0, and rounding up keeps the
    // time from falling before the store is full.
    return missing > 0 && speed > 0 ? Math.ceil((missing * ONE_HOUR) / speed) : -1
  }

  GetRideMountAvatar(): number {
    return this.data.GetRideMountAvatar()
  }

  GetRideMountResID(): number {
    return this.data.GetRideMountResID()
  }

  GetMountAvatar(mount_id: number, facade_id = NONE): number {
    // With a skin the mount's id plays no part, which is why callers may pass 0 for it.
    // GetMountResID works the same way.
    return facade_id === NONE ? this.data.GetMountAvatar(mount_id) : this.data.GetMountFacadeAvatar(facade_id)
  }

  GetMountResID(mount_id: number, facade_id = NONE): number {
    return facade_id === NONE ? this.data.GetMountResID(mount_id) : this.data.GetMountAvatarResID(facade_id)
  }

  MountChangeSpineSlot(model: Skeleton, res_id: number, avatar: number): void {
    PublicClass.ModelResMgr.GetInstance().ChangeMountSlot(model, res_id, avatar)
  }

  IsFlyMount(res_id: number): boolean {
    return res_id === FLYING_RIG
  }

  GetMountItemIcon(mount_id: number, facade_id = NONE): string {
    if (facade_id === NONE)
      return `res/icon/item_mount/${this.GetMountResID(mount_id)}_${this.GetMountAvatar(mount_id)}.png`
    const item = this.GetFacadeItem(facade_id)
    return item ? PublicClass.GridCtrl.GetInstance().GetIconResByIconID(item.icon) : ''
  }

  GetMountIconFrame(mount_id: number, facade_id = NONE): string {
    if (facade_id === NONE) return this.data.GetIconFrameByQuality(this.data.GetMountColorByMountID(mount_id))
    const item = this.GetFacadeItem(facade_id)
    return item ? PublicClass.GridCtrl.GetInstance().GetIconFrameByQuality(item.quality ?? 0) : ''
  }

  private GetFacadeItem(facade_id: number) {
    const facade = this.data.GetFacadeConfigById(facade_id)
    return facade && GetItemConfig(facade[1])
  }

  private OnHerdChange(): void {
    // Both tabs depend on the level, the food and the list, so they are checked and redrawn
    // together. Callers store the new data first.
    CheckReminds(MOUNT_BASE_VIEW, MOUNT_EXPLORE_VIEW)
    Redraw('MountBaseView', 'MountExploreView')
  }

  private OnSkinsChange(): void {
    Redraw('MountAvatarView')
    CheckReminds(MOUNT_FACADE)
  }

  /** Only when the store has really been emptied. */
  private TellCollected(food_left: number): void {
    // With 120 in the data and 0 left, 120 were collected. If the store has grown from 50 to 60
    // the result is -10: that message isn't the hand-over, and the flag stays up for the next one.
    const collected = this.data.GetExploreFood() - food_left
    if (!this.is_req_food || collected <= 0) return
    // Taken down before the message, so that one request is told of once.
    this.is_req_food = false
    Say(MountWord.Collected, collected, GetItemConfig(this.data.GetFoodItemID())?.name ?? '')
  }

  /** It is ridden and sent for food at once, and the whole window takes the place of the cards. */
  private WelcomeFirstMount(): void {
    // Taken down at once, so that later cards don't bring the welcome again. The window, the other
    // sign of a purchase, is destroyed at the end.
    this.first_buy_mount = false
    // The first mount is addressed by server index 0.
    this.CSMountReq(MountReqType.MRT_RIDE, 0)
    this.CSMountReq(MountReqType.MRT_EXPLORE, 0, 0)
    // The data already says that the first draw is over, so this opens the full window.
    this.OpenView()
    UICreater.DestroyView(FIRST_BUY_WINDOW)
  }

  /** The server says nothing when the free draw comes. */
  private AwaitFreeDraw(): void {
    CheckReminds(MOUNT_DRAW_VIEW)
    const left = this.data.GetCoinNextRefreshTime() - TimeUtil.ServerTime()
    // The extra second makes sure that the time has passed: with 30 seconds left it runs after 31,
    // checks the dot, finds -1 left and sets no further timer.
    if (left >= 0) clock.once((left + 1) * 1000, this, this.AwaitFreeDraw)
  }
}
