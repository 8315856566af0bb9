/*
 * Connects the gemstone screens with their data and the server. Screens call the request methods,
 * which send through ProtocalGemstone; the Set methods put new state into GemstoneData first and
 * then redraw screens, some of them checking red dots as well. The Can methods serve both sides:
 * with tips they tell the player what stands in the way, without tips they answer silently, as a
 * red dot needs. Costly requests and dismantling share one OneRequest, which `is_waiting` reports
 * on.
 */
import { FunctionRemindType } from '../../declarations/FunctionRemindType'
import {
  type GemstoneBagViewType,
  GemstoneRewardStatus,
  type GemstoneSuitInfo,
  GemWord,
  type LockIndexType,
  NONE,
  ObjectType,
  GemstoneOptType as Opt,
} from '../../declarations/features/gemstones'
import { IconType } from '../../declarations/IconType'
import { PublicClass } from '../../declarations/PublicClass'
import { clock } from '../../engine'
import { StructSize } from '../../net/StructSize'
import type { ItemCommonInfo } from '../../role/ItemCommonInfo'
import { H5BaseCtrl } from '../../ui/base/H5BaseCtrl'
import { UICreater } from '../../ui/base/UICreater'
import { OneRequest } from '../../ui/OneRequest'
import { CommonBGDialog, OpenFramed, Redraw } from '../../ui/windows/CommonBGDialog'
import { CommonBGView } from '../../ui/windows/CommonBGView'
import { GemStoneDecomposeView } from './GemStoneDecomposeView'
import { type GemstoneBagRequest, GemstoneBagView } from './GemstoneBagView'
import { GemstoneBaseView } from './GemstoneBaseView'
import { GemstoneData } from './GemstoneData'
import { GemstoneFBRewardView } from './GemstoneFBRewardView'
import { GemstoneFbView } from './GemstoneFbView'
import { GemstoneIllustratedView } from './GemstoneIllustratedView'
import { GemstoneInfoView } from './GemstoneInfoView'
import { GemstoneResetView } from './GemstoneResetView'
import { GemstoneShopView } from './GemstoneShopView'
import { ProtocalGemstone } from './ProtocalGemstone'
import type { GemstoneItemInfo, GemstonePlace } from './records'
import { Say } from './screen_parts'

const WINDOW = 'GemstoneBGView'
const MINE_TAB = 1
/**
 * Picks the title from the words of the tabs, though the picker is a dialog and not a tab.
 */
const PICKER_TITLE = 10
/** Requests that would be paid for again, refused or taken back, when a tap bounces. */
const COSTLY = [
  Opt.OT_PUT_ON_GEMSTONE,
  Opt.OT_TAKE_OFF_GEMSTONE,
  Opt.OT_FB_GET_DAILY_REWARD,
  Opt.OT_FB_CHALLENGE,
  Opt.OT_FB_BUY_DAILY_PASS_COUNT,
  Opt.OT_DRAW,
  Opt.OT_SHOP_BUY,
  Opt.OT_WASH_GEMSTONE,
  Opt.OT_WASH_BAG_GEMSTONE,
]

const { ICON_ADENTURE, GEMSTONE_TAB, GEMSTONE_DAILY_REWARD, GEMSTONE_MAIN_ICON, GEMSTONE_MAIN_TAB } = FunctionRemindType

function CheckReminds(...kinds: FunctionRemindType[]): void {
  for (const kind of kinds) PublicClass.FunctionRemindCtrl.GetInstance().CheckRemindForce(kind)
}

/** Gives whether nothing stands in the way; `refusal` is the word that tells what does. */
function Allows(refusal: GemWord | false, is_tips: boolean): boolean {
  // `false` means that nothing stands in the way. A refusal is tested for truth, so a word passed
  // here has to be truthy to count.
  if (refusal && is_tips) Say(refusal)
  return !refusal
}

/** The gems of role and pet, their mine, shop and draw: screens, rules, requests and red dots. */
export class GemstoneCtrl extends H5BaseCtrl {
  private static _Instance: GemstoneCtrl | null = null
  /** Lasts for the whole run, also across logins. */
  IsDontTipForGoldDraw = false
  /**
   * The views get this very object when they are registered, so a reset clears it in place; a new
   * object would leave them with the old one.
   */
  private readonly data = new GemstoneData()
  /**
   * One for all costly requests, dismantling included, so waiting for any of them counts for the
   * others too.
   */
  private readonly costly = new OneRequest()

  static GetInstance(): GemstoneCtrl {
    // Made at the first call, which is also when the views get registered. No view of this feature
    // can be opened by name before that.
    GemstoneCtrl._Instance ??= new GemstoneCtrl()
    return GemstoneCtrl._Instance
  }

  private constructor() {
    super()
    const { data } = this
    UICreater.RegisterView('GemstoneFbView', GemstoneFbView, this, data)
    UICreater.RegisterView('GemstoneFBRewardView', GemstoneFBRewardView, this, data)
    // A dialog's arguments begin with the registered name of the view it frames, so that string
    // has to match the registration of the view itself. The same holds for the other dialogs here.
    UICreater.RegisterView('gemstone_fb_reward_view', CommonBGDialog, [
      'GemstoneFBRewardView',
      data.GetWordByKey(GemWord.RewardsTitle),
      596,
      678,
    ])
    UICreater.RegisterView('GemstoneIllustratedView', GemstoneIllustratedView, data)
    UICreater.RegisterView('GemstoneInfoView', GemstoneInfoView, this, data)
    UICreater.RegisterView('gemstone_info_view', CommonBGDialog, [
      'GemstoneInfoView',
      data.GetWordByKey(GemWord.InfoTitle),
      530,
      815,
    ])
    UICreater.RegisterView('GemstoneResetView', GemstoneResetView, this, data)
    UICreater.RegisterView('gemstone_reset_view', CommonBGDialog, [
      'GemstoneResetView',
      data.GetWordByKey(GemWord.Wash),
      540,
      626,
    ])
    UICreater.RegisterView('GemstoneBaseView', GemstoneBaseView, this, data)
    UICreater.RegisterView('GemStoneDecomposeView', GemStoneDecomposeView, this, data)
    // The order is the index that OpenGemstoneView takes: 0 opens the board, 1 the dismantling.
    UICreater.RegisterView(WINDOW, CommonBGView, [
      ['GemstoneBaseView', 'gemstone', data.GetTabWord(0), 876, 'QT_GEMSTONE'],
      ['GemStoneDecomposeView', 'gemstone', data.GetTabWord(1), 870, 'QT_GEMSTONE'],
    ])
    UICreater.RegisterView('GemstoneBagView', GemstoneBagView, this, data)
    UICreater.RegisterView('GemstoneBagBGView', CommonBGDialog, [
      'GemstoneBagView',
      data.GetTabWord(PICKER_TITLE),
      589,
      764,
    ])
    UICreater.RegisterView('GemstoneShopView', GemstoneShopView, this, data)
  }

  /** What the screens show may be past: a question would name a gem or a price from before. */
  get is_waiting(): boolean {
    return this.costly.is_waiting
  }

  GetData(): GemstoneData {
    return this.data
  }

  ResetData(): void {
    this.data.ResetData()
  }

  CheckSystemOpen(need_tips = false): boolean {
    // Silent unless asked for tips, so red dots can call it freely.
    return PublicClass.NewFunctionNoticeCtrl.GetInstance().CheckFunctionOpen(IconType.Gemstone, need_tips)
  }

  GetGemstoneLevelName(level: number): string {
    return this.data.GetGemstoneLevelName(level)
  }

  OpenGemstoneView(index = 0): void {
    UICreater.CreateView<CommonBGView>(WINDOW)?.OpenView(index)
  }

  OpenGemstoneInfoView(obj_type: number, hole_index: number, item_info: ItemCommonInfo, item_key = NONE): void {
    // The tuple is read by position; `satisfies` makes the compiler check its order and types
    // against GemstonePlace. A key left at NONE stands for a worn gem, which is found by its owner
    // and hole.
    OpenFramed('gemstone_info_view', [obj_type, hole_index, item_info, item_key] satisfies GemstonePlace)
  }

  OpenGemstoneResetView(obj_type: number, hole_index: number, item_info: ItemCommonInfo, item_key = NONE): void {
    // Washing changes the gem, so its screen doesn't open while a costly request is under way. The
    // info screen above has no such bar.
    if (this.is_waiting) return
    OpenFramed('gemstone_reset_view', [obj_type, hole_index, item_info, item_key] satisfies GemstonePlace)
  }

  /**
   * The default suit matters only to a picker by position, which doesn't look at it.
   */
  OpenBagView(view_type: GemstoneBagViewType, obj_type: ObjectType, hole_index: number, suit_id = 1): void {
    OpenFramed('GemstoneBagBGView', { view_type, obj_type, hole_index, suit_id } satisfies GemstoneBagRequest)
  }

  OpenFbView(): void {
    // The mine is a tab of a window that is not registered here. Nothing is opened if no view
    // comes back.
    UICreater.CreateView<CommonBGView>('chance_main_page_view')?.OpenView(MINE_TAB)
  }

  OpenShopView(): void {
    UICreater.OpenView('GemstoneShopView')
  }

  OpenFBRewardView(): void {
    OpenFramed('gemstone_fb_reward_view')
  }

  OpenGemstoneIllustratedView(): void {
    UICreater.OpenView('GemstoneIllustratedView')
  }

  CanFbChallenge(is_tips = false): boolean {
    const { data } = this
    // All is passed when the stage after the current one has no config: at index 7 it looks for
    // stage 8.
    const is_done = !data.GetFbPassConfigByIndex(data.GetGemstoneFbPassIndex() + 1)
    // Having passed everything goes before having no attempts, so a player to whom both apply
    // hears the first. With attempts left the comparison itself gives `false`, which means no
    // refusal.
    return Allows(is_done ? GemWord.AllPassed : data.GetGemstoneFbDailyPassCount() <= 0 && GemWord.NoAttempts, is_tips)
  }

  CanFbBuyDailyPassCount(is_tips = false): boolean {
    // The price depends on how many purchases were made already. Undefined means that no further
    // one is for sale, which is different from a price of 0.
    const price = this.data.GetFbBuyDailyPassCountNeedGold(this.data.GetGemstoneFbBuyDailyPassCount())
    if (price === undefined) return Allows(GemWord.NoPurchases, is_tips)
    // The second argument is the tip flag turned round: tips wanted here means `false` there.
    return PublicClass.MoneyCtrl.GetInstance().CheckGold(price, !is_tips)
  }

  CanFbGetChapterReward(reward_index: number, is_tips = false): boolean {
    const { data } = this
    // Worked out for each call, but a reward already claimed is named first, so `TooFar` is heard
    // only for unclaimed ones.
    const is_far = data.GetFbPassChapter().LessThen(data.GetFbChapterRewardNeedChapter(reward_index))
    return Allows(data.CheckGetChapterRewardByIndex(reward_index) ? GemWord.Claimed : is_far && GemWord.TooFar, is_tips)
  }

  CanFbGetDailyReward(is_tips = false): boolean {
    // Any status other than RS_NOT_GET counts as claimed.
    const is_claimed = this.data.GetGemstoneFbDailyRewardStatus() !== GemstoneRewardStatus.RS_NOT_GET
    return Allows(is_claimed && GemWord.DailyClaimed, is_tips)
  }

  IsDrawOpen(): boolean {
    return this.CheckSystemOpen() && this.data.GetFbPassChapter().Reach(this.data.GetDrawNeedChapter())
  }

  OnFbChallengeReq(): void {
    // Asks again with tips on at the moment of the tap, so a refusal is explained to the player
    // and no request goes out. The other mine requests below do the same.
    if (this.CanFbChallenge(true)) this.CSGemstoneOperateReq(Opt.OT_FB_CHALLENGE)
  }

  OnFbBuyDailyPassCountReq(): void {
    if (this.CanFbBuyDailyPassCount(true)) this.CSGemstoneOperateReq(Opt.OT_FB_BUY_DAILY_PASS_COUNT)
  }

  OnFbGetChapterRewardReq(reward_index: number): void {
    if (this.CanFbGetChapterReward(reward_index, true))
      this.CSGemstoneOperateReq(Opt.OT_FB_GET_CHAPTER_REWARD, reward_index)
  }

  OnFbGetDailyRewardReq(): void {
    if (this.CanFbGetDailyReward(true)) this.CSGemstoneOperateReq(Opt.OT_FB_GET_DAILY_REWARD)
  }

  OnShopBuyReq(suit_index: number, goods_index: number): void {
    this.CSGemstoneOperateReq(Opt.OT_SHOP_BUY, suit_index, goods_index)
  }

  OnDrawReq(draw_count: number, use_gold: boolean): void {
    // The protocol takes numbers only: gold allowed goes as 1, not allowed as 0.
    this.CSGemstoneOperateReq(Opt.OT_DRAW, draw_count, Number(use_gold))
  }

  OnWashWearGemstone(obj_type: ObjectType, hole_index: number, lock_type: LockIndexType): void {
    // A worn gem is named by owner and hole, which moves the lock to the third parameter.
    this.CSGemstoneOperateReq(Opt.OT_WASH_GEMSTONE, obj_type, hole_index, lock_type)
  }

  OnWashGemstone(item_key: number, lock_type: LockIndexType): void {
    // A gem in the bag is named by its key alone, so the lock is the second parameter here.
    this.CSGemstoneOperateReq(Opt.OT_WASH_BAG_GEMSTONE, item_key, lock_type)
  }

  /**
   * What the parameters mean depends on the type of request; those left out go as 0.
   */
  CSGemstoneOperateReq(op_type: Opt, param1 = 0, param2 = 0, param3 = 0): void {
    // Wrapped in a function so that OneRequest, and not this method, runs the sending of a costly
    // request.
    const send = () => ProtocalGemstone.GetInstance().CSGemstoneOperateReq(op_type, param1, param2, param3)
    if (COSTLY.includes(op_type)) this.costly.Send(send)
    else send()
  }

  Decompose(keys: number[]): void {
    // Goes out as a message of its own, not as an operation type, so it is given to the shared
    // OneRequest directly.
    this.costly.Send(() => ProtocalGemstone.GetInstance().CSGemstoneDecomposeReq(keys.length, keys))
  }

  SetObjGemstoneItemList(role_list: ItemCommonInfo[], pet_list: ItemCommonInfo[]): void {
    // The store changes before the redraw is asked for, because the screens read from it. The
    // other setters keep this order.
    this.data.SetObjGemstoneItemList(role_list, pet_list)
    this.OnGemsChange()
  }

  SetObjGemstoneChange(obj_type: number, hole_index: number, item_info: ItemCommonInfo): void {
    this.data.SetObjGemstoneChange(obj_type, hole_index, item_info)
    this.OnGemsChange()
  }

  SetGemstoneItemList(list: GemstoneItemInfo[]): void {
    this.data.SetGemstoneItemList(list)
    this.OnGemsChange()
  }

  SetGemstoneBagItemInfo(gem: GemstoneItemInfo): void {
    this.data.SetGemstoneBagItemInfo(gem)
    this.OnGemsChange()
  }

  SetGemstoneItemInfoEmpty(key: number): void {
    this.data.SetGemstoneItemInfoEmpty(key)
    this.OnGemsChange()
  }

  SetGemstoneSuitInfo(obj_type: number, entries: GemstoneSuitInfo[]): void {
    this.data.SetGemstoneSuitInfo(obj_type, entries)
    // Drawn at once and without red dots: the effects of suits have no part in whether a gem can
    // be put on.
    Redraw('GemstoneBaseView')
  }

  SetGemstoneFbInfo(...info: Parameters<GemstoneData['SetGemstoneFbInfo']>): void {
    this.data.SetGemstoneFbInfo(...info)
    this.OnMineChange()
  }

  SetGemstoneFbChapterRewardInfo(claimed: Set<number>): void {
    this.data.SetGemstoneFbChapterRewardInfo(claimed)
    this.OnMineChange()
  }

  SetGemstoneFbChapterRewardInfoChange(reward_index: number): void {
    this.data.SetGemstoneFbChapterRewardInfoChange(reward_index)
    this.OnMineChange()
  }

  SetGemstoneDrawInfo(daily_use_gold_count: number, special_count: number): void {
    this.data.SetGemstoneDrawInfo(daily_use_gold_count, special_count)
    Redraw('GemstoneFbView')
  }

  override OnItemChange(change_item_id: number): void {
    // The second entry of the draw pool begins with the id of the ticket, whose number decides a
    // red dot. The shop is redrawn for any item.
    if (change_item_id === this.data.GetDrawPoolConfig()?.[1][0]) this.OnMineChange()
    Redraw('GemstoneShopView')
  }

  override OnGoldChange(): void {
    Redraw('GemstoneFbView')
  }

  /** The hole is empty, and the bag has a gem for it. */
  GetPosCanPutRemind(obj_type: ObjectType, pos_type: number): boolean {
    // An entry with `item_id` 0 counts as an empty hole, as it does on the board.
    if (this.data.GetObjGemstoneList(obj_type)[pos_type]?.item_id) return false
    return this.data.GetGemstoneBagList().some(gem => gem.GetGemstoneConfig()?.pos_type === pos_type)
  }

  GetObjCanPutRemind(obj_type: ObjectType): boolean {
    // Stops at the first hole that can be filled. The whole bag may be searched for each empty
    // hole.
    return [...Array(StructSize.MAX_GEMSTONE_HOLE_NUM).keys()].some(hole => this.GetPosCanPutRemind(obj_type, hole))
  }

  GetGemstoneRemind(): boolean {
    return this.GetObjCanPutRemind(ObjectType.OBJ_ROLE) || this.GetObjCanPutRemind(ObjectType.OBJ_PET)
  }

  GetDailyRrewardRemind(): boolean {
    // Called without tips, so checking the red dot shows no message.
    return this.CanFbGetDailyReward()
  }

  GetChapterRrewardRemind(): boolean {
    const reached = this.data.GetGemstoneFbAllReachChapterRewardIndexList()
    // The claimed ones are left out of the reached ones: with 1, 2 and 3 reached and 1 and 2
    // claimed, 3 lights the dot.
    return [...reached].some(index => !this.data.CheckGetChapterRewardByIndex(index))
  }

  GetFbRemind(): boolean {
    // The system check goes first, so a closed feature shows no dot whatever its rewards are.
    return this.CheckSystemOpen() && (this.GetDailyRrewardRemind() || this.GetChapterRrewardRemind())
  }

  GetDrawRemind(): boolean {
    const ticket = this.data.GetDrawPoolConfig()?.[1]
    // The ticket is a pair of item id and number needed: with 10 needed, 9 in the bag give no dot
    // and 10 do. Without a draw pool there is no pair, and the test ends before reading it.
    return !!ticket && this.IsDrawOpen() && PublicClass.BagCtrl.GetInstance().GetBagItemNumById(ticket[0]) >= ticket[1]
  }

  GetFbBaseRemind(): boolean {
    return this.GetFbRemind() || this.GetDrawRemind()
  }

  /** Gems come and go several at a time: the screens follow once. */
  private OnGemsChange(): void {
    // Only the drawing waits. The store has changed by now, so code that reads it in the meantime
    // sees the new gems.
    clock.later(this, this.RedrawGems)
  }

  private RedrawGems(): void {
    // These four screens show gems from the holes or the bag, and both red dots hang on the same
    // two sources.
    Redraw('GemstoneBaseView', 'GemstoneBagView', 'GemstoneResetView', 'GemStoneDecomposeView')
    CheckReminds(GEMSTONE_MAIN_ICON, GEMSTONE_MAIN_TAB)
  }

  private OnMineChange(): void {
    // Runs at once, unlike the redraw for gems. The dots come after the screens and cover rewards
    // and draw tickets.
    Redraw('GemstoneFbView', 'GemstoneFBRewardView')
    CheckReminds(ICON_ADENTURE, GEMSTONE_TAB, GEMSTONE_DAILY_REWARD)
  }
}
