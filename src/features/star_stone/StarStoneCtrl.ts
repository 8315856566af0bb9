/*
 * Ties the star stone views, their data and the server together. The views call the request
 * methods, which only send and leave the data as it is. The server's answers come back through
 * ProtocalStarStone into the `Set...` methods, which change StarStoneData first and then check red
 * dots and redraw or close the views concerned. That order matters, because the views and the
 * reminders read the data anew.
 */
import { ADFromType } from '../../declarations/ads'
import { FunctionRemindType } from '../../declarations/FunctionRemindType'
import { StarStoneViewType } from '../../declarations/features/StarStoneViewType'
import { OptType, StarWord, TOP_STONE_LEVEL } from '../../declarations/features/star_stones'
import { IconType } from '../../declarations/IconType'
import { PublicClass } from '../../declarations/PublicClass'
import { H5BaseCtrl } from '../../ui/base/H5BaseCtrl'
import { Refill } from '../../ui/base/Refill'
import { UICreater } from '../../ui/base/UICreater'
import { CheckDots } from '../../ui/ShowDot'
import { GetOwnedNum } from '../../ui/widgets/CostLine'
import { CommonBGDialog, OpenFramed, Redraw } from '../../ui/windows/CommonBGDialog'
import type { SubTab } from '../../ui/windows/CommonBGView'
import { ProtocalStarStone } from './ProtocalStarStone'
import type { StarStoneItemInfo, StarStoneSchemeInfo } from './records'
import { StarStoneData } from './StarStoneData'
import { type Purchase, StarStoneBuyDialog } from './views/StarStoneBuyDialog'
import { StarStoneChangeMapDialog } from './views/StarStoneChangeMapDialog'
import { StarStoneChangeSchemeDialog } from './views/StarStoneChangeSchemeDialog'
import { StarStoneMainView } from './views/StarStoneMainView'
import { StarStonePurchaseMapView } from './views/StarStonePurchaseMapView'
import { StarStonePurchaseStoneView } from './views/StarStonePurchaseStoneView'
import { StarStoneSchemeNameView } from './views/StarStoneSchemeNameView'
import { StarStoneSynthesisView } from './views/StarStoneSynthesisView'
import { StarStoneTransformView } from './views/StarStoneTransformView'
import { StarStoneWindow } from './views/StarStoneWindow'

const WINDOW = 'star_stone_tab_view'
const TAB_HEIGHT = 930
const [MAIN, MAP_SHOP, STONE_SHOP, SYNTHESIS] = [
  'StarStoneMainView',
  'StarStonePurchaseMapView',
  'StarStonePurchaseStoneView',
  'StarStoneSynthesisView',
]
/**
 * In each pair the first name is the content and the second the frame around it. `Redraw` and
 * `GetOpenedView` are given the content, `OpenFramed` and `DestroyView` the frame.
 */
const [SCHEMES, SCHEMES_FRAME] = ['StarStoneChangeSchemeDialog', 'StarStoneChangeSchemeBGView']
const [MAPS, MAPS_FRAME] = ['StarStoneChangeMapDialog', 'StarStoneChangeMapBGView']
const [NAME, NAME_FRAME] = ['StarStoneSchemeNameView', 'StarStoneChangeNameBGDialog']
const [BUY, BUY_FRAME] = ['StarStoneBuyDialog', 'StarStoneBGDialog']
const [TRANSFORM, TRANSFORM_FRAME] = ['StarStoneTransformView', 'star_stone_transform_view']

const { MAIN_NAVIGATE_ICON_STONE, STAR_STONE_BY_STONE_TAB, STAR_STONE_CAN_SET_TAB } = FunctionRemindType

const Ask = (type: OptType, ...params: number[]) =>
  ProtocalStarStone.GetInstance().CSStarStoneOperateReq(type, ...params)

/**
 * The navigation icon is checked together with the tab, since `GetRemind` combines the reminders
 * of both the shop and the empty holes.
 */
function CheckReminds(tab: FunctionRemindType): void {
  CheckDots(MAIN_NAVIGATE_ICON_STONE, tab)
}

/** The star stones: their window and dialogs, requests and red dots. */
export class StarStoneCtrl extends H5BaseCtrl {
  private static _Instance: StarStoneCtrl | null = null
  private readonly data = new StarStoneData()

  static GetInstance(): StarStoneCtrl {
    StarStoneCtrl._Instance ??= new StarStoneCtrl()
    return StarStoneCtrl._Instance
  }

  private constructor() {
    super()
    const { data } = this
    const word = (index: number) => data.GetWordByKey(index)
    // The tab titles are consecutive words: the map shop, at position 1, takes `FirstTab + 1`, and
    // the synthesis, at position 3, takes `FirstTab + 3`. Reordering the tabs therefore means
    // reordering the words as well.
    const tabs = [MAIN, MAP_SHOP, STONE_SHOP, SYNTHESIS].map(
      (key, i): SubTab => [key, 'star_stone', word(StarWord.FirstTab + i), TAB_HEIGHT, 'QT_STAR_STONE'],
    )
    UICreater.RegisterView(WINDOW, StarStoneWindow, tabs)
    UICreater.RegisterView(MAIN, StarStoneMainView, this, data)
    UICreater.RegisterView(MAP_SHOP, StarStonePurchaseMapView, this, data)
    UICreater.RegisterView(STONE_SHOP, StarStonePurchaseStoneView, this, data)
    UICreater.RegisterView(SYNTHESIS, StarStoneSynthesisView, this, data)
    UICreater.RegisterView(BUY, StarStoneBuyDialog)
    UICreater.RegisterView(BUY_FRAME, CommonBGDialog, [BUY, '', 465, 380])
    UICreater.RegisterView(SCHEMES, StarStoneChangeSchemeDialog, this, data)
    UICreater.RegisterView(SCHEMES_FRAME, CommonBGDialog, [SCHEMES, word(StarWord.SchemesTitle), 545, 750])
    UICreater.RegisterView(MAPS, StarStoneChangeMapDialog, this, data)
    UICreater.RegisterView(MAPS_FRAME, CommonBGDialog, [MAPS, word(StarWord.MapsTitle), 550, 730])
    UICreater.RegisterView(NAME, StarStoneSchemeNameView, this, data)
    UICreater.RegisterView(NAME_FRAME, CommonBGDialog, [NAME, word(StarWord.NameTitle), 430, 290])
    UICreater.RegisterView(TRANSFORM, StarStoneTransformView, this, data)
    UICreater.RegisterView(TRANSFORM_FRAME, CommonBGDialog, [TRANSFORM, word(StarWord.TransformTitle), 510, 760])
  }

  GetData(): StarStoneData {
    return this.data
  }

  /**
   * Forgets stones, maps and schemes, but leaves `stones_gained` as it is, because that number
   * only counts upwards. Nothing is redrawn here.
   */
  ResetData(): void {
    this.data.ResetData()
  }

  /**
   * Item counts decide through `HasPlenty` whether the stone shop earns a dot, so only that tab is
   * checked.
   */
  override OnItemChange(): void {
    CheckReminds(STAR_STONE_BY_STONE_TAB)
  }

  CheckSystemOpen(need_tips = false): boolean {
    return PublicClass.NewFunctionNoticeCtrl.GetInstance().CheckFunctionOpen(IconType.StarStone, need_tips)
  }

  GetStarStoneLevelName(level: number): string {
    return this.data.GetWordByKey(StarWord.LevelName, level)
  }

  OpenStarStoneMainView(): void {
    if (this.CheckSystemOpen(true)) this.OpenView(StarStoneViewType.MainView)
  }

  /** Whoever jumps here has asked the gate. */
  OpenView(view_type: StarStoneViewType): void {
    UICreater.CreateView<StarStoneWindow>(WINDOW)?.OpenView(view_type)
  }

  OpenChangeStarMapDialog(): void {
    OpenFramed(MAPS_FRAME)
  }

  OpenChangeSchemeDialog(): void {
    OpenFramed(SCHEMES_FRAME)
  }

  OpenChangeNameDialog(scheme_index: number): void {
    OpenFramed(NAME_FRAME, scheme_index)
  }

  OpenStarStoneTransformView(): void {
    OpenFramed(TRANSFORM_FRAME)
  }

  /** Asks before `buy` runs. */
  OpenBuyView(goods: Purchase['goods'], buy: () => void): void {
    OpenFramed(BUY_FRAME, { goods, buy } satisfies Purchase, goods.name)
  }

  UpdateBuyStoneView(): void {
    Redraw(STONE_SHOP)
  }

  /**
   * The current scheme stays the same until the server's answer reaches `SetSchemeIdChange`.
   */
  OnChangeSchemeReq(scheme_index: number): void {
    Ask(OptType.OT_CHANGE_SCHEME, scheme_index)
  }

  OnChangeStarMapReq(map_id: number): void {
    Ask(OptType.OT_CHANGE_STAR_MAP, map_id)
  }

  /**
   * Names only the hole and the stone; no scheme index is sent with it.
   */
  OnPutOnStarStoneReq(hole_index: number, item_key: number): void {
    Ask(OptType.OT_PUT_ON_STAR_STONE, hole_index, item_key)
  }

  OnTakeOffStarStoneReq(hole_index: number): void {
    Ask(OptType.OT_TAKE_OFF_STAR_STONE, hole_index)
  }

  /**
   * Goes by the stone's key instead of a hole, since the stone may sit in different holes of
   * several schemes.
   */
  OnTakeOffStarStoneFromAllSchemeReq(item_key: number): void {
    Ask(OptType.OT_TAKE_OFF_STAR_STONE_FROM_ALL_SCHEME, item_key)
  }

  OnStarMapBuyReq(map_id: number): void {
    Ask(OptType.OT_STAR_MAP_BUY, map_id)
  }

  OnStarStoneBuyReq(star_stone_buy_id: number): void {
    Ask(OptType.OT_STAR_STONE_BUY, star_stone_buy_id)
  }

  /**
   * Pass at most three keys: the message has room for three parameters, fills missing ones with 0,
   * and a fourth would be dropped.
   */
  OnStarStoneComposeReq(...keys: number[]): void {
    Ask(OptType.OT_STAR_STONE_COMPOSE, ...keys)
  }

  OnStarStoneTransformReq(item_key: number): void {
    Ask(OptType.OT_STAR_STONE_TRANSFORM, item_key)
  }

  OnResetSchemeNameReq(scheme_index: number, scheme_name: string): void {
    ProtocalStarStone.GetInstance().CSStarStoneResetSchemeNameReq(scheme_index, scheme_name)
  }

  SetStarStoneItemList(list: StarStoneItemInfo[]): void {
    this.data.SetStarStoneItemList(list)
    Redraw(STONE_SHOP)
  }

  /**
   * Takes in a stone that is new or has changed. It must be stored before the open views hear of
   * its key, so that they can look it up.
   */
  SetStarStoneItemInfo(stone: StarStoneItemInfo): void {
    this.data.SetStarStoneItemInfo(stone)
    CheckReminds(STAR_STONE_CAN_SET_TAB)
    Redraw(STONE_SHOP)
    UICreater.GetOpenedView<StarStoneSynthesisView>(SYNTHESIS)?.OnStoneCame(stone.item_key)
    UICreater.GetOpenedView<StarStoneTransformView>(TRANSFORM)?.OnStoneCame(stone.item_key)
    if (stone.level !== TOP_STONE_LEVEL) return
    // The stone just stored is part of the count: if two of the top level were held before and
    // this is another, 3 is reported.
    const count = this.data.GetStarStoneItemList().filter(({ level }) => level === TOP_STONE_LEVEL).length
    PublicClass.WebLogCtrl.GetInstance().SdkCustomEvent('gem_level_9', count)
  }

  SetStarStoneItemInfoEmpty(key: number): void {
    this.data.SetStarStoneItemInfoEmpty(key)
    CheckReminds(STAR_STONE_CAN_SET_TAB)
    // No key is passed, as the stone is already gone from the data.
    UICreater.GetOpenedView<StarStoneSynthesisView>(SYNTHESIS)?.OnStoneCame()
  }

  SetAllMapId(map_ids: Set<number>): void {
    this.data.SetAllMapId(map_ids)
    Redraw(MAP_SHOP)
  }

  SetStarMapBuyInfo(map_id: number): void {
    this.data.SetStarMapBuyInfo(map_id)
    Redraw(MAP_SHOP)
  }

  /**
   * Replaces all schemes at once. The current index is kept apart from the list and has to be set
   * by `SetSchemeIdChange`.
   */
  SetAllSchemeList(list: StarStoneSchemeInfo[]): void {
    this.data.SetAllSchemeList(list)
    Redraw(MAIN, SCHEMES, SYNTHESIS)
  }

  SetSchemeIdChange(index: number): void {
    this.data.SetSchemeIdChange(index)
    this.OnHolesChange()
    // Switching schemes closes the dialog in which they are chosen. The full scheme list sets its
    // index through here too, and while a refill is running the dialog stays open.
    if (!Refill.IsRunning()) UICreater.DestroyView(SCHEMES_FRAME)
  }

  /**
   * A key of 0 leaves the hole empty. The data ignores a scheme or a hole that it doesn't know,
   * yet the dot and the main view are refreshed all the same.
   */
  SetSchemeHoleInfoChange(scheme_index: number, hole_index: number, key: number): void {
    this.data.SetSchemeHoleInfoChange(scheme_index, hole_index, key)
    this.OnHolesChange()
  }

  SetSchemeChangeInfo(index: number, scheme: StarStoneSchemeInfo): void {
    this.data.SetSchemeChangeInfo(index, scheme)
    this.OnHolesChange()
    // A scheme carries its `star_map_id`, so a newly chosen map can arrive this way, and the
    // dialog for choosing maps closes.
    UICreater.DestroyView(MAPS_FRAME)
    Redraw(SCHEMES)
  }

  GetRemind(): boolean {
    // The gate comes first: while the system is closed, neither reminder is worked out.
    return this.CheckSystemOpen() && (this.GetPurchaseStoneRemind() || this.GetStoneSetRemind())
  }

  GetPurchaseStoneRemind(): boolean {
    return (
      this.data.GetBuyItems().some(([item_id]) => this.HasPlenty(item_id)) ||
      PublicClass.WelfareCtrl.GetInstance().CheckADRemind(ADFromType.ADFT_StarStoneFree)
    )
  }

  GetStoneSetRemind(): boolean {
    return this.data.CanSetStone()
  }

  /** Whether the player holds so much of an item that buys stones that it is worth a red dot. */
  HasPlenty(item_id: number): boolean {
    // `GetBuyItems` gives pairs of an item and its threshold. With a threshold of 10, holding 10
    // is enough and 9 is not. An item that isn't listed gets 0 and is turned down by the first
    // test; otherwise even an empty purse would pass, as 0 >= 0.
    const remind_num = new Map(this.data.GetBuyItems()).get(item_id) ?? 0
    return remind_num > 0 && GetOwnedNum(item_id) >= remind_num
  }

  /**
   * Shared by the setters that can change which holes of the current scheme are empty, since
   * `CanSetStone` depends on just that.
   */
  private OnHolesChange(): void {
    CheckReminds(STAR_STONE_CAN_SET_TAB)
    Redraw(MAIN)
  }
}
