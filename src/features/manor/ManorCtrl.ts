/*
 * Runs the manor between its screens, the server and ManorData. Taps arrive at the Click and
 * Operate methods, which check the step and send a request; answers arrive at the Set and SC
 * methods, which store the data first, then check the red dots and redraw the screens that read
 * it. Some getters also send requests when data is missing or out of date. One OneRequest is
 * shared by the taps that must not be sent twice, and while it waits some windows stay shut.
 */
import { CookieKey } from '../../core/CookieKey'
import { FunctionRemindType as Remind } from '../../declarations/FunctionRemindType'
import {
  ManorChangeType as Change,
  type ManorGood,
  ManorOptType,
  ManorWord,
  type ResourceInfoChangeType,
} from '../../declarations/features/manor'
import { IconType } from '../../declarations/IconType'
import { WXMsgType } from '../../declarations/notices'
import { PublicClass } from '../../declarations/PublicClass'
import { assign, clock } from '../../engine'
import type { RoleId } from '../../net/RoleId'
import { GameUtil } from '../../platform/GameUtil'
import { PlatformSDK } from '../../platform/platform_sdk'
import { Popups } from '../../ui/base/Popups'
import { UICreater } from '../../ui/base/UICreater'
import { OneRequest } from '../../ui/OneRequest'
import { CheckDots } from '../../ui/ShowDot'
import { CommonBGDialog, OpenFramed, Redraw } from '../../ui/windows/CommonBGDialog'
import { CommonBGView, type SubTab } from '../../ui/windows/CommonBGView'
import { GetContestNotice, GetSlotInfo, ManorResourceInfo, type ManorSlotInfo } from './contest'
import { FarmCtrl, FarmView } from './farm/FarmCtrl'
import { CanTake, CheckStep, GetBuildingStep, GetHomeStep, GetWorkerStep } from './household'
import { ManorBossDialog } from './ManorBossDialog'
import { IsSelf, type ManorData, type ManorUserResourceData, type TreasurePoolInfo } from './ManorData'
import { ManorGuideView } from './ManorGuideView'
import { ManorHomeView } from './ManorHomeView'
import { ManorListView } from './ManorListView'
import { ManorMainView } from './ManorMainView'
import { ManorRecordDialog } from './ManorRecordDialog'
import { ManorRefreshResourceDialog } from './ManorRefreshResourceDialog'
import { ManorResourceInfoView } from './ManorResourceInfoView'
import { ManorTrainView } from './ManorTrainView'
import { ManorTreasurePoolView } from './ManorTreasurePoolView'
import { GetManorResName, GetManorTable, GetResLevelConfig, GetWord } from './manor_table'
import { ProtocalManor } from './ProtocalManor'
import type { ManorCollectInfo, ManorInfo, ManorSnatchRecord, ManorUserInfo } from './records'
import { IsFreeToClaim, IsPoolUnnoted, NotePool } from './treasure_pools'

const GOODS_FIRST_MS = 500
/**
 * Five waits of 500 ms: the pool is held back for 2.5 seconds at most.
 */
const GOODS_WAITS = 5
/** The changes that are one field of the own manor. */
const FIELDS: Partial<Record<Change, keyof ManorInfo>> = {
  [Change.CT_MANOR_LEVEL]: 'manor_level',
  [Change.CT_OWN_WORKER_NUM]: 'own_worker_num',
  [Change.CT_BUY_WORKER_NUM]: 'buy_worker_num',
  [Change.CT_COLLECT_WORKER_NUM]: 'collecting_worker_num',
  [Change.CT_WORKER_FATIGUE]: 'worker_fatigue',
  [Change.CT_FIRST_REFRESH_RESOURCE]: 'first_refresh_resource',
  [Change.CT_FREE_REFRESH_RESOURCE_COUNT]: 'free_refresh_resource_count',
  [Change.CT_REFRESH_RESOURCE_COUNT]: 'refresh_resource_count',
  [Change.CT_NEXT_SEARCH_NEAR_USER_TIME]: 'next_search_near_user_time',
}

/**
 * The dots that hang on goods, workers and levels. They are checked together, since one good can
 * make several steps possible or impossible.
 */
const STEP_DOTS = [Remind.MANOR_UPGRADE_BTN, Remind.MANOR_BUY_WORKER, Remind.MANOR_HOME_BTN, Remind.MANOR_BUILDING_BTN]
const REFRESH_DOTS = [Remind.MANOR_FREE_REFRESH_RESOURCE, Remind.MANOR_REFRESH_RESOURCE]

const protocal = () => ProtocalManor.GetInstance()
const notices = () => PublicClass.NoticePushCtrl.GetInstance()
/**
 * Tells whether the main screen is open, whoever's manor it shows.
 */
const MainView = () => UICreater.GetOpenedView<ManorMainView>('ManorMainView')

/** With the two dots that stand for all others. */
function CheckReminds(...kinds: Remind[]): void {
  // The two added dots sum up the others, so a check that left them out could leave them showing
  // an old state.
  CheckDots(...kinds, Remind.MANOR_BACK_HOME, Remind.MANOR_MAINUI_ICON)
}

/** The manor: its screens and requests, what the server tells of it, and its red dots. */
export class ManorCtrl extends FarmCtrl {
  private static _Instance: ManorCtrl | null = null
  /**
   * Set once the first carts were asked for, and cleared again by ResetData. It bridges the time
   * until the server changes first_refresh_resource.
   */
  private _req_first_refresh_resource = false
  /**
   * Shared by upgrades, purchases, challenges, recalls and cart refreshes, so one of them that is
   * waiting also keeps the refresh dialog and the cart window from opening.
   */
  private readonly request = new OneRequest()

  static GetInstance(): ManorCtrl {
    // The constructor registers the screens, so the first call has to come before one of them is
    // opened by key.
    ManorCtrl._Instance ??= new ManorCtrl()
    return ManorCtrl._Instance
  }

  private constructor() {
    super()
    // Comes from FarmCtrl and can be read only after super(). The screens registered with it share
    // this one object, which ResetData refills and doesn't replace.
    const { data } = this
    UICreater.RegisterView('ManorMainView', ManorMainView, this, data)
    UICreater.RegisterView('ManorHomeView', ManorHomeView, this, data)
    UICreater.RegisterView('ManorTrainView', ManorTrainView, this, data)
    UICreater.RegisterView('ManorListView', ManorListView, this, data)
    UICreater.RegisterView('ManorResourceInfoView', ManorResourceInfoView, this)
    UICreater.RegisterView('ManorBossDialog', ManorBossDialog, this, data)
    UICreater.RegisterView('ManorRecordDialog', ManorRecordDialog, this, data)
    UICreater.RegisterView('ManorRefreshResourceDialog', ManorRefreshResourceDialog, this, data)
    UICreater.RegisterView('ManorTreasurePoolView', ManorTreasurePoolView, this, data)
    UICreater.RegisterView('ManorGuideView', ManorGuideView, this)
    // Registers a tabbed window. Its tabs name views by the keys registered above.
    const window = (key: string, ...tabs: SubTab[]) => UICreater.RegisterView(key, CommonBGView, tabs)
    const list = (word: ManorWord): SubTab => ['ManorListView', 'rob', GetWord(word), 869]
    window('manor_home_view', ['ManorHomeView', 'manor_home', GetWord(ManorWord.HomeTab), 874, 'QT_MANOR_HOME'])
    window('manor_train_view', ['ManorTrainView', 'manor_build', GetWord(ManorWord.BuildingsTab), 833])
    // Both tabs are the same view. What tells them apart is the data that OpenPlunderView sets, in
    // this order: near first, enemies second.
    window('plunder_main_view', list(ManorWord.NearTab), list(ManorWord.EnemyTab))
    UICreater.RegisterView('manor_res_info_view', CommonBGDialog, [
      'ManorResourceInfoView',
      GetWord(ManorWord.SendTitle),
      532,
      438,
    ])
  }

  GetData(): ManorData {
    return this.data
  }

  ResetData(back_to_login?: boolean): void {
    // Without this a manor that is new after the next login would not ask for its first carts.
    this._req_first_refresh_resource = false
    // An undefined back_to_login takes the default true in ManorData.ResetData, which forgets the
    // known names too.
    this.data.ResetData(back_to_login)
  }

  override OnItemChange(item_id: number): void {
    // Items can change before the server has told of the manor, and then there are no levels to
    // reckon the steps from.
    if (!this.data.IsTold()) return
    const { item_food_id, item_wood_id, item_rock_id } = GetManorTable()
    if (![item_food_id, item_wood_id, item_rock_id].includes(item_id)) return
    CheckReminds(...STEP_DOTS)
    Redraw('ManorHomeView', 'ManorTrainView')
  }

  // What others ask

  IsManorModelUnlock(): boolean {
    return PublicClass.NewFunctionNoticeCtrl.GetInstance().CheckFunctionOpen(IconType.Home, false)
  }

  GetManorResName(resource_id: number, level?: number): string {
    return GetManorResName(resource_id, level)
  }

  GetManorBossReward(boss_layer = -1): ManorGood[] {
    // Place 3 of a boss row holds the rewards, as in ManorBossDialog. The default -1 and a layer
    // past the end give an empty list.
    return GetManorTable().manor_boss_info[boss_layer]?.[3] ?? []
  }

  GetGuideWords(): string[] {
    return (
      GetManorTable().manor_guide_words[PublicClass.TaskCtrl.GetInstance().GetData().GetCurTrunkTaskId() ?? 0] ?? []
    )
  }

  /** A new manor gets its first carts when it is first looked at. */
  GetSelfManorInfo(): Partial<ManorInfo> {
    // The strict 0 matters: before the server has told of the manor the field is undefined, and
    // nothing is sent. The flag is set before sending, so calls made before the answer don't ask
    // again. The red dot check comes through here too, so the first look can be that of a dot.
    if (this.data.manor_info.first_refresh_resource === 0 && !this._req_first_refresh_resource) {
      this._req_first_refresh_resource = true
      this.OnRefreshAllResourceReq(0, 0, 0)
    }
    return this.data.manor_info
  }

  /** The carts of a manor as far as they are known. Asks for them while they are missing or out of date. */
  GetResourceList(user_id: RoleId): ManorSlotInfo[] {
    // An entry counts as out of date until SetUserResourceList puts a new one in its place, so
    // calls before the answer ask again. Meanwhile the old carts are still returned, or an empty
    // list if there are none.
    if (this.data.IsUserResourceDataChange(user_id)) protocal().CSManorUserResourceListReq(user_id)
    const owner = this.data.GetUserInfo(user_id)
    return this.data.GetUserResourceData(user_id)?.resource_list.map(slot => GetSlotInfo(slot, owner)) ?? []
  }

  GetManorResourceInfo(user_id: RoleId, res_key: number): ManorResourceInfo | null {
    // Null when the cart is gone or its kind and level have no config, so callers must be ready
    // for a cart that vanished since it was drawn.
    const slot = this.GetResourceList(user_id).find(({ resource_key }) => resource_key === res_key)
    return slot && GetResLevelConfig(slot.resource_id, slot.resource_level)
      ? new ManorResourceInfo(slot, this.data)
      : null
  }

  // Screens

  OpenManorMainView(user_id = PublicClass.MainRoleInfo.GetInstance().GetMainRoleId()): void {
    UICreater.CreateView<ManorMainView>('ManorMainView')?.Display(user_id)
    notices().RequestSubscribeMessageByMsgType([WXMsgType.WXNT_RES_COLLECT, WXMsgType.WXNT_RES_ROBBED])
  }

  OpenManorHomeView(): void {
    UICreater.OpenView('manor_home_view')
  }

  OpenManorTrainView(): void {
    UICreater.OpenView('manor_train_view')
  }

  OpenPlunderView(): void {
    const window = UICreater.CreateView<CommonBGView>('plunder_main_view')
    // One entry for each tab, in the order of registration, and set before the window opens.
    window?.SetSubData([{ is_near: true }, { is_near: false }])
    window?.OpenView()
  }

  OpenManorBossView(): void {
    UICreater.OpenView('ManorBossDialog')
  }

  OpenRecordView(): void {
    UICreater.OpenView('ManorRecordDialog')
  }

  OpenRefreshResourceView(): void {
    if (!this.request.is_waiting) UICreater.OpenView('ManorRefreshResourceDialog')
  }

  /** A pool that costs money has its red dot until the player has looked. */
  ClickTreasurePool(): void {
    // Two cookie keys keep two things apart: this one that the player has looked, which puts the
    // dot out, and FIRST_ACCUMULATE_FULL that the pool has shown itself. A look by tap therefore
    // doesn't use up the one showing.
    if (NotePool(this.data.pool, CookieKey.FIRST_ACCUMULATE_FULL_RED_POINT)) CheckReminds(Remind.MANOR_TREASUREPOOL_BTN)
    if (GameUtil.IsWXSDKShowPay()) UICreater.OpenView('ManorTreasurePoolView')
  }

  /** Each pool shows itself once, when it is full. */
  OfferTreasurePool(waits = GOODS_WAITS): void {
    // The goods of the cart that has filled the pool show first, unless the server never says that they are taken.
    if (waits > 0 && this.data.collect_reward_list.length && MainView())
      clock.once(GOODS_FIRST_MS, this, this.OfferTreasurePool, waits - 1)
    else {
      // The conditions are tested when the callback runs, as the main screen may be closed by
      // then. NotePool stands last, so a pool that can't be shown now isn't noted as shown.
      Popups.Show('ManorTreasurePoolView', () => {
        if (MainView() && GameUtil.IsWXSDKShowPay() && NotePool(this.data.pool, CookieKey.FIRST_ACCUMULATE_FULL))
          UICreater.OpenView('ManorTreasurePoolView')
      })
    }
  }

  OpenManorResInfoView(user_id: RoleId, res_key: number): void {
    const info = this.GetManorResourceInfo(user_id, res_key)
    // A cart that is gone opens nothing. The request in the way may be any that goes through
    // OneRequest, not just a refresh.
    if (info && !this.request.is_waiting) OpenFramed('manor_res_info_view', info)
  }

  // Requests

  /** For buttons that stay after their tap. */
  OperateOnce(opt_type: ManorOptType, opt_param1 = 0): void {
    // The message is built inside the function given to Send, so nothing goes out unless
    // OneRequest runs it.
    this.request.Send(() => this.CSManorOperateReq(opt_type, opt_param1))
  }

  ClickUpgradeHome(): void {
    // The tap and the red dot reckon with the same step: CheckStep decides here, CanTake in
    // GetManorHomeUpgradeRemind. A new condition belongs in GetHomeStep, so that both follow it.
    if (CheckStep(GetHomeStep(this.data))) this.OperateOnce(ManorOptType.OT_MANOR_UPGRADE)
  }

  ClickBuyWorker(): void {
    if (CheckStep(GetWorkerStep(this.data))) this.OperateOnce(ManorOptType.OT_BUY_WORKER)
  }

  ClickUpgrade(building: number): void {
    if (CheckStep(GetBuildingStep(this.data, building))) this.OperateOnce(ManorOptType.OT_BUILDING_UPGRADE, building)
  }

  ClickCollect(user_id: RoleId, key: number, count: number): void {
    protocal().CSManorCollectResourceReq(user_id, key, count)
  }

  /** The next row moves under the finger when this one is gone. */
  ClickRecall({ resource_user_id, resource_key, my_worker_num }: ManorCollectInfo): void {
    // A negative count calls workers back: with 3 workers there, -3 is sent through the same
    // request that sends them out.
    const recall = () => this.ClickCollect(resource_user_id, resource_key, -my_worker_num)
    if (my_worker_num) this.request.Send(recall)
    // Of nobody who comes back the server tells nothing.
    else recall()
  }

  /** Until the new carts are there no cart can be opened: another one will stand in its place. */
  RefreshCarts(...how: [is_free: number, is_watch_ad: number, watch_ad_end: number]): void {
    this.request.Send(() => this.OnRefreshAllResourceReq(...how))
  }

  OnRefreshAllResourceReq(is_free: number, is_watch_ad: number, watch_ad_end: number): void {
    this.CSManorOperateReq(ManorOptType.OT_REFRESH_ALL_RESOURCE, is_free, is_watch_ad, watch_ad_end)
  }

  /** What was brought home is handed over in the yard. */
  TriggerGerReward(): void {
    // The list isn't emptied here. It stays until SetCollectRewardList brings another, and an
    // empty one sends nothing, which ends the exchange.
    if (MainView() && this.data.collect_reward_list.length) this.CSManorOperateReq(ManorOptType.OT_COLLECT_REWARD)
  }

  // What the server tells

  SetManorInfo(manor_info: ManorInfo, manor_boss_layer: number, building_level_list: number[]): void {
    // Stored first, since the dots and screens below read it. From here on IsTold is true,
    // provided that manor_level is set.
    assign(this.data, { manor_info, manor_boss_layer, building_level_list })
    CheckReminds(...STEP_DOTS, ...REFRESH_DOTS)
    this.NotifyViewUpdate()
    Redraw('ManorBossDialog')
    FarmView()?.UpdateStatusBar()
  }

  SCManorSystemInfoChange(change_type: Change, first: number, second: number, third: number): void {
    // A change of CT_OWN_WORKER_NUM with first at 12 finds 'own_worker_num' and sets it to 12;
    // then the dots and screens follow. Kinds without a field give undefined and leave manor_info
    // alone.
    const field = FIELDS[change_type]
    if (field) this.data.manor_info[field] = first
    // Here first is the building and second its new level.
    if (change_type === Change.CT_BUILDING_LEVEL) this.data.SetBuildingLevel(first, second)
    if (change_type === Change.CT_MANOR_BOSS_LAYER) {
      this.data.manor_boss_layer = first
      // The boss layer touches no other manor screen here, so the dots and the common redraw are
      // left out.
      Redraw('ManorBossDialog')
    } else if (field || change_type === Change.CT_BUILDING_LEVEL) {
      CheckReminds(...STEP_DOTS, ...REFRESH_DOTS)
      this.NotifyViewUpdate()
    }
    // Called for each change, also for those handled above and those that mean nothing here.
    this.OnFarmChange(change_type, first, second, third)
  }

  SetCollectRewardList(list: ManorGood[]): void {
    this.data.collect_reward_list = list
    // Goods that come while the main screen is closed stay in the list and aren't claimed by this
    // call.
    this.TriggerGerReward()
  }

  SetNearUserList(list: ManorUserInfo[]): void {
    this.data.near_user_list = list
    Redraw('ManorListView')
  }

  SetEnemyUserList(list: ManorUserInfo[]): void {
    this.data.enemy_user_list = list
    Redraw('ManorListView')
  }

  SetCollectInfoChange(index: number, collect_info: ManorCollectInfo): void {
    // Has to come before the data is changed, since it compares the old contest with the new one.
    // For a contest added at the end, before is undefined.
    this.HandleWXNotice(this.data.collect_list[index], collect_info)
    this.data.SetCollectInfoChange(index, collect_info)
  }

  SetUserResourceList(user_id: RoleId, entry: ManorUserResourceData): void {
    this.data.SetUserResourceList(user_id, entry)
    // The redraw comes after storing: a screen that calls GetResourceList while the old entry is
    // still there would send the request again.
    this.NotifyViewUpdate()
  }

  SetUserResourceInfoChange(user_id: RoleId, change_type: ResourceInfoChangeType): void {
    // Marks the entry as out of date and, for the own manor, keeps the old carts, from which
    // TakeNewResourceKeys later finds the new ones.
    this.data.SetUserResourceInfoChange(user_id, change_type)
    const views = [MainView(), UICreater.GetOpenedView<ManorListView>('ManorListView')]
    // The own carts and those on an open screen are asked for at once. Others wait: their entry is
    // marked, so GetResourceList asks when somebody looks.
    if (IsSelf(user_id) || views.some(view => view?.IsViewUserId(user_id)))
      protocal().CSManorUserResourceListReq(user_id)
  }

  SetSnatchRecordList(list: ManorSnatchRecord[]): void {
    this.data.snatch_record_list = list
    Redraw('ManorRecordDialog')
    // Getting the list counts as having seen it, so the number of new records goes to 0 and the
    // dot is checked again.
    this.SetSnatchRecordChange(0)
  }

  SetSnatchRecordChange(new_record: number): void {
    this.data.snatch_record_new = new_record
    CheckReminds(Remind.MANOR_SNATCH_RECORD)
  }

  SCManorTreasurePoolInfo(pool: TreasurePoolInfo): void {
    this.data.pool = pool
    CheckReminds(Remind.MANOR_TREASUREPOOL_BTN)
    Redraw('ManorTreasurePoolView')
    // With the main screen closed the pool gets its dot checked but isn't offered.
    if (MainView()) this.OfferTreasurePool()
  }

  // Red dots

  GetManorRemind(): boolean {
    // Stands before the single checks, so a locked manor doesn't ask for its first carts from
    // here, which GetFreeResourceRefreshRemind could do through GetSelfManorInfo.
    if (!this.data.IsTold() || !this.IsManorModelUnlock()) return false
    const has_news = this.GetFreeResourceRefreshRemind() || this.GetSnatchRecordRemind()
    return has_news || this.GetManorHomeRemind() || this.GetManorBuildingUpgradeRemind() || this.GetTreasurePoolRemind()
  }

  GetSnatchRecordRemind(): boolean {
    return this.data.snatch_record_new > 0
  }

  GetFreeResourceRefreshRemind(): boolean {
    return (this.GetSelfManorInfo().free_refresh_resource_count ?? 0) > 0
  }

  GetManorHomeRemind(): boolean {
    return this.GetManorHomeUpgradeRemind() || this.GetManorBuyWorkerRemind()
  }

  GetManorHomeUpgradeRemind(): boolean {
    return CanTake(GetHomeStep(this.data))
  }

  GetManorBuyWorkerRemind(): boolean {
    return CanTake(GetWorkerStep(this.data))
  }

  GetManorBuildingUpgradeRemind(): boolean {
    // The place in the list is the building's number, the same that SetBuildingLevel and
    // ClickUpgrade use. One building that can take its step is enough.
    return this.data.building_level_list.some((_, building) => CanTake(GetBuildingStep(this.data, building)))
  }

  /** Where paying is hidden the pool is too, and nothing could put its dot out. */
  GetTreasurePoolRemind(): boolean {
    if (!GameUtil.IsWXSDKShowPay()) return false
    return IsFreeToClaim(this.data.pool) || IsPoolUnnoted(this.data.pool, CookieKey.FIRST_ACCUMULATE_FULL_RED_POINT)
  }

  private NotifyViewUpdate(): void {
    // The screens that show levels, workers or carts. ManorBossDialog isn't among them, so a new
    // boss layer has to redraw it by name.
    Redraw('ManorMainView', 'ManorTrainView', 'ManorHomeView', 'ManorListView', 'ManorRefreshResourceDialog')
  }

  private HandleWXNotice(before: ManorCollectInfo | undefined, now: ManorCollectInfo): void {
    // Outside the mini game this is false and GetContestNotice isn't even asked.
    const notice = PlatformSDK.onMiniGame && GetContestNotice(before, now)
    if (!notice) return
    const [id, reader] = notice
    // The level is passed one higher than it is stored, so a cart at level 2 is named as level 3.
    const [msg_type, msg_data] = notices().GetWxNoticeInfo(id, GetManorResName(now.resource_id, now.resource_level + 1))
    notices().RequestWxPushMessageRightNow(id, msg_type, reader, msg_data)
  }
}
