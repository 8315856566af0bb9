import type { MainNavigateScene } from '../../generated/scenes'
import { SoundManager } from '../core/SoundManager'
import { SetLabelString } from '../core/text/LabelStyle'
import { Lan } from '../core/text/Language'
import { ConfigUIDepth } from '../declarations/depths'
import { BagEventName, BaseEventType, TaskEventName } from '../declarations/events'
import { TitleTab } from '../declarations/features/titles'
import { MoneyID } from '../declarations/money'
import { PublicClass } from '../declarations/PublicClass'
import { CommonShopViewIndex } from '../declarations/shop'
import { type Button, clock } from '../engine'
import { GameUtil } from '../platform/GameUtil'
import { GetItemConfig } from '../role/ItemConfig'
import type { MiniEquipInfo } from '../role/MiniEquipInfo'
import { H5BaseView } from '../ui/base/H5BaseView'
import { UICreater } from '../ui/base/UICreater'
import { WriteWithin } from '../ui/layout/FitText'
import { ConfigPreLoad } from '../ui/resources/ConfigPreLoad'
import { UIResourceManager } from '../ui/resources/UIResourceManager'
import { CommonInfoDialog2 } from '../ui/windows/CommonInfoDialog2'
import { ActivityBar } from './ActivityBar'
import { AttrCarousel } from './AttrCarousel'
import { AttrPopupDialog } from './AttrPopupDialog'
import { EquipmentGrid } from './EquipmentGrid'
import { type HubPart, IsLowLevelDevice } from './Hub'
import { HubFrame } from './HubFrame'
import { MainIcons } from './MainIcons'
import { MainMenus } from './MainMenus'
import { MainRoleModel } from './MainRoleModel'
import { RoleSummary } from './RoleSummary'
import { SellDrops } from './SellDrops'
import { TaskBar } from './TaskBar'
import { TradeBox } from './TradeBox'
import { TreasureBox } from './TreasureBox'
import { WelfareSprite } from './WelfareSprite'

const KEY = 'main_navigate'
const WORD_ATTRIBUTES = 10003
const WORD_DETAIL = 10004
/** The spinner of the login goes at the latest this long after the role is there. */
const MAX_WAIT_MS = 2000

export interface MainNavigate extends MainNavigateScene {}
/**
 * The game's home. Others tell it of news at any time, whether it is open or not; each part draws what there is once the
 * screen is open and its data has come.
 */
export class MainNavigate extends H5BaseView {
  private static _Instance: MainNavigate | null = null
  private static is_registered = false

  /** The pushes of a login, in any order, that the screen waits for. */
  private has: Partial<Record<'base' | 'equip' | 'mount' | 'wing' | 'login', boolean>> = {}
  private is_hub_up = false
  private is_loading_close = false
  private readonly full_scene_views = new Set<string>()
  private readonly release = () => this.TryRemoveOpenLoading()

  private readonly frame = new HubFrame(this)
  private readonly summary = new RoleSummary(this)
  private readonly carousel = new AttrCarousel(this)
  private readonly role = new MainRoleModel(this, this.release)
  private readonly box = new TreasureBox(this, this.release)
  private readonly grid = new EquipmentGrid(this)
  private readonly drops = new SellDrops(this, this.summary)
  private readonly task = new TaskBar(this)
  private readonly icons = new MainIcons(this)
  private readonly menus = new MainMenus(this)
  private readonly activities = new ActivityBar(this)
  private readonly sprite = new WelfareSprite(this)
  private readonly trade = new TradeBox(this)

  static GetInstance(): MainNavigate {
    if (!MainNavigate.is_registered) {
      MainNavigate.is_registered = true
      UICreater.RegisterView(KEY, MainNavigate)
      UICreater.RegisterView('AttrPopupDialog', AttrPopupDialog)
    }
    if (!MainNavigate._Instance || MainNavigate._Instance.destroyed) {
      MainNavigate._Instance = UICreater.CreateView<MainNavigate>(KEY)!
    }
    return MainNavigate._Instance
  }

  constructor() {
    super('MainNavigate')
    this.is_tap_guarded = false
    this.depth = ConfigUIDepth.UI_DOWN
    this.is_essential = true
  }

  // What the server's messages and other features tell.
  readonly UpdateUserName = () => this.summary.UpdateUserName()
  readonly UpdateUserLevel = () => this.summary.UpdateUserLevel()
  readonly UpdateUserExp = () => this.summary.UpdateUserExp()
  readonly UpdateUserHead = () => this.summary.UpdateUserHead()
  readonly UpdateMoney = () => this.summary.UpdateMoney()
  readonly UpdateTitle = () => this.summary.UpdateTitle()
  readonly UpdateFightingCapacity = () => this.summary.UpdateFightingCapacity()
  readonly UpdateRoleAttrByIndex = (index: number) => this.carousel.UpdateRoleAttrByIndex(index)
  readonly UpdateTreasureCount = () => this.box.UpdateTreasureCount()
  readonly UpdateTreasureLevel = () => this.box.UpdateTreasureLevel()
  readonly UpdateTreasureStatus = () => this.box.UpdateTreasureStatus()
  readonly StartAutoOpenEff = () => this.box.StartAutoOpenEff()
  readonly StopAutoOpenEff = () => this.box.StopAutoOpenEff()
  readonly OnClickEquip = (piece: MiniEquipInfo | null) => this.grid.OnClickEquip(piece)
  readonly UpdateEquipAppearanceStatus = (pos_type: number) => this.grid.UpdateEquipAppearanceStatus(pos_type)
  readonly UpdateEquipInjectSoul = (pos_type: number) => this.grid.UpdateEquipInjectSoul(pos_type)
  readonly SetShowSellEquipResList = (coin: number, exp: number, item_id: number, item_num: number) =>
    this.drops.SetShowSellEquipResList(coin, exp, item_id, item_num)
  readonly UpdateTaskView = () => this.task.UpdateTaskView()
  readonly StartAutoChangeNewPlayerTask = () => this.task.StartAutoChangeNewPlayerTask()
  readonly OpenArenaMenuBox = () => this.menus.OpenArenaMenuBox()
  readonly CloseArenaMenuBox = () => this.menus.CloseArenaMenuBox()
  readonly OnKaifuDayChange = () => this.menus.CheckChatOpen()
  readonly ChackShowAddQQGroupIcon = () => this.menus.ChackShowAddQQGroupIcon()
  readonly HideAddQQGroupIcon = () => this.menus.HideAddQQGroupIcon()
  readonly AddIcon: ActivityBar['AddIcon'] = (...icon) => this.activities.AddIcon(...icon)
  readonly RemoveIcon: ActivityBar['RemoveIcon'] = icon_type => this.activities.RemoveIcon(icon_type)
  readonly GetActivityIcon: ActivityBar['GetActivityIcon'] = icon_type => this.activities.GetActivityIcon(icon_type)
  readonly ShowActivityIconRemind: ActivityBar['ShowActivityIconRemind'] = (...dot) =>
    this.activities.ShowActivityIconRemind(...dot)
  readonly DoDailyWelfare = (is_show: boolean) => this.sprite.DoDailyWelfare(is_show)
  readonly UpdateTradeBox = () => this.trade.UpdateTradeBox()
  readonly IsMiniGameLowLevelDevice = IsLowLevelDevice

  /**
   * The way to the next chest, unless they open by themselves already. Where an item waits, or too few are left to open by
   * themselves, that is the chest: it holds the item, or tells where more chests are.
   */
  get next_btn(): Button | undefined {
    if (this.box.has_waiting_drop) return this.btn_box
    const box = PublicClass.Box.GetInstance()
    if (box.IsAutoOpen()) return undefined
    return box.GetBoxCount() < box.GetOpenCountValue() ? this.btn_box : this.btn_box_setting
  }

  IsMainUIOpened(): boolean {
    return this.is_hub_up
  }

  UpdateMainIconStatus(): void {
    this.icons.UpdateMainIconStatus()
    this.menus.UpdatgeArenaItemNumBase()
  }

  OnBaseInfoBack(): void {
    this.has.base = true
    this.UpdateSimple()
  }

  OnEquiplistReturn(): void {
    this.has.equip = true
    this.grid.UpdateAll()
    this.TryUpdateMainRoleModel()
  }

  OnEquipReturn(pos_type: number): void {
    this.grid.UpdateEquipGrid(pos_type)
    this.TryUpdateMainRoleModel()
  }

  MountDataChange(): void {
    this.has.mount = true
    this.TryUpdateMainRoleModel()
  }

  WingDataChange(): void {
    this.has.wing = true
    this.TryUpdateMainRoleModel()
  }

  TryUpdateMainRoleModel(): void {
    const { base, equip, mount, wing } = this.has
    if (this.is_open && base && equip && mount && wing) this.role.Update()
  }

  /** The role's data is complete. It comes again after a reconnect. */
  OnRoleLoginComplete(): void {
    this.has.login = true
    if (this.is_open && !this.is_hub_up) this.UpdateOther()
  }

  /** The screen stays through a reconnect, and is filled anew as after any login. */
  ResetData(): void {
    this.has = {}
    this.is_hub_up = false
    this.activities.Empty()
  }

  /** The dot of the icon that opens the menu of game modes. */
  GetOtherIconRemind(): boolean {
    return (
      this.is_hub_up &&
      (PublicClass.TreasureCtrl.GetInstance().GetMainNavigateTreasureViewRemind() ||
        PublicClass.TrialTowerCtrl.GetInstance().GetRemind() ||
        PublicClass.FieldBoss.GetInstance().GetRemind() ||
        PublicClass.RaceActvityCtrl.GetInstance().GetRemind())
    )
  }

  override InitUI(): void {
    this.icons.RegisterIcon(
      () => this.menus.CloseGameplayMenuBox(),
      () => this.menus.CloseRightMenuBG(),
    )
    this.icon_adventure.pressAt(1, 0)
    this.frame.AdaptationToScreen()
    WriteWithin(this.lab_attrr_title, Lan(WORD_ATTRIBUTES))
    SetLabelString(this.btn_detail, Lan(WORD_DETAIL))
    this.frame.ShowBackdrop()
    this.UpdateSimple()
    this.summary.ShowProgressFx()
    this.grid.CreateEquipQualityEffectTimer()
  }

  override InitEvent(): void {
    this.BindMoney()
    this.BindRole()
    this.BindBox()
    this.menus.BindTaps()
    this.trade.BindTaps()
    this.task_bg.on('tap', this.task, this.task.OnClickTaskReward)
    this.Listen(BagEventName.CHANGE_WITH_PARAMS, () => this.menus.UpdatgeArenaItemNumBase())
    this.Listen(BagEventName.MONEY_CHANGE, this.UpdateMoney)
    this.Listen(BaseEventType.MAINROLE_LEVEL_UP, this.OnLevelChange)
    this.Listen(TaskEventName.TASK_COMPLETE, this.UpdateMainIconStatus)
    this.Listen(TaskEventName.TASK_INIT_FINISH, this.OnTasksReturn)
    this.Listen(BaseEventType.VIEW_OPENED, view_key => this.HideBehind(view_key, true))
    this.Listen(BaseEventType.VIEW_CLOSE, view_key => this.HideBehind(view_key, false))
    this.menus.CheckChatOpen()
    this.menus.ChackShowAddQQGroupIcon()
  }

  override OnDisplay(): void {
    if (this.has.login && !this.is_hub_up) this.UpdateOther()
  }

  override RemoveFromStage(): void {
    for (const part of this.parts) part.Clear()
  }

  private get parts(): HubPart[] {
    const { frame, summary, carousel, role, box, grid, drops, task, icons, menus, activities, sprite, trade } = this
    return [frame, summary, carousel, role, box, grid, drops, task, icons, menus, activities, sprite, trade]
  }

  /** What the role's own record tells. */
  private UpdateSimple(): void {
    if (!this.is_open || !this.has.base) return
    const { summary } = this
    summary.UpdateUserName()
    summary.UpdateUserLevel()
    summary.UpdateUserExp()
    summary.UpdateMoney()
    this.carousel.UpdateRoleAttr()
    summary.UpdateUserHead()
    this.box.InitTreasureModel()
    this.box.InitBoxUpgradeBtnEff()
    this.TryUpdateMainRoleModel()
    if (!this.is_loading_close) clock.once(MAX_WAIT_MS, this, this.TryRemoveOpenLoading, true)
  }

  /** What needs all of the role's data. Once for each login. */
  private UpdateOther(): void {
    this.drops.InitSellEquipResModel()
    this.OnMainUIOpened()
    this.summary.UpdateMoney()
    this.task.UpdateTaskView()
    this.box.UpdateTreasureCount()
    this.box.UpdateTreasureLevel()
    this.box.UpdateTreasureStatus()
    this.summary.UpdateTitle()
    this.grid.UpdateAll()
    this.UpdateMainIconStatus()
    this.activities.UpdateActivityBG()
    this.trade.UpdateTradeBox()
    this.summary.UpdateFightingCapacity()
    PublicClass.WelfareCtrl.GetInstance().UpdateADRemind()
  }

  private OnMainUIOpened(): void {
    this.is_hub_up = true
    this.activities.is_ready = true
    PublicClass.LogicManager.GetInstance().OnMainUIOpened()
    if (!IsLowLevelDevice()) return
    UIResourceManager.GetInstance().QuickFreeResource()
    SoundManager.GetInstance().QuickFreeResource()
  }

  /** Takes the login's spinner and land away once role and chest stand there. */
  private TryRemoveOpenLoading(force = false): void {
    if (this.is_loading_close || !(force || (this.role.is_shown && this.box.is_shown))) return
    this.is_loading_close = true
    UICreater.GetInstance().RemoveOpenLoading('main_navigate')
    UICreater.DestroyView('BaseBoardView')
  }

  /** Finished tasks open features. */
  private OnTasksReturn(): void {
    this.UpdateMainIconStatus()
    this.grid.UpdateAllEquipInjectSoul()
  }

  private OnLevelChange(level: number, old_level: number): void {
    this.summary.UpdateUserLevel()
    this.summary.UpdateUserExp()
    this.UpdateMainIconStatus()
    this.menus.CheckChatOpen()
    this.grid.UpdateAllEquipAppearanceStatus()
    if (level > old_level) this.summary.ShowProgressFx()
  }

  /** Nothing of the screen is drawn below a window that covers it. Some windows close before they are told open. */
  private HideBehind(view_key: string | null, is_open: boolean): void {
    if (!view_key || !ConfigPreLoad.IsFullSceneUI(view_key)) return
    if (is_open) this.full_scene_views.add(view_key)
    else this.full_scene_views.delete(view_key)
    this.visible = this.full_scene_views.size === 0
  }

  private BindMoney(): void {
    const money = [
      [MoneyID.Coin, this.sp_coin, this.bg_coin],
      [MoneyID.Gold, this.sp_diamond, this.bg_diamond],
      [MoneyID.Voucher, this.sp_voucher, this.bg_voucher],
    ] as const
    for (const [item_id, ...nodes] of money) for (const node of nodes) node.on('tap', this, this.OpenItemTip, item_id)
    const open_shop = (page: CommonShopViewIndex) => PublicClass.ShopCtrl.GetInstance().OpenView(page)
    this.btn_add_coin.on('tap', this, () => open_shop(CommonShopViewIndex.BuyCoinShop))
    this.btn_add_diamond.visible = GameUtil.IsWXSDKShowPay()
    this.btn_add_diamond.on('tap', this, () => open_shop(CommonShopViewIndex.RechargeDiamonShop))
  }

  private BindRole(): void {
    for (const title of [this.img_title, this.box_title]) {
      this.Tap(title, () => PublicClass.RoleTitleCtrl.GetInstance().OpenRoleTitleView(TitleTab.Titles))
    }
    this.Tap(this.btn_detail, () => UICreater.OpenView('AttrPopupDialog'))
    this.Tap(this.sp_head, () => PublicClass.SettingCrtl.GetInstance().OpenRoleSettingView())
    this.btn_rename.on('tap', this, () => PublicClass.SettingCrtl.GetInstance().OpenUpdateRoleNmaeView())
  }

  private BindBox(): void {
    this.btn_box.on('tap', this.box, this.box.OnDoOpenTreasure)
    this.btn_level_bg.on('tap', this.box, this.box.OnOpentreasureLevel)
    this.btn_box_setting.on('tap', this.box, this.box.OnOpenBoxOpenSetting)
  }

  private OpenItemTip(item_id: number): void {
    if (GetItemConfig(item_id)) UICreater.CreateLocalView(CommonInfoDialog2, item_id).OpenView()
  }
}
