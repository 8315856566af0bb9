import { FunctionRemindType as Remind } from '../../declarations/FunctionRemindType'
import {
  NONE,
  type PetInfoChangeType,
  PetReqType,
  PetRuneChangeType,
  PetTab,
  PetWord,
} from '../../declarations/features/pets'
import { Global } from '../../declarations/Global'
import { PublicClass } from '../../declarations/PublicClass'
import { EffectAction } from '../../declarations/presentation'
import { clock, Handler } from '../../engine'
import type { ItemCommonInfo } from '../../role/ItemCommonInfo'
import type { ShopBGView } from '../../shop/ShopBGView'
import { H5BaseCtrl } from '../../ui/base/H5BaseCtrl'
import { Refill } from '../../ui/base/Refill'
import { UICreater } from '../../ui/base/UICreater'
import { CheckDots } from '../../ui/ShowDot'
import { OpenFramed, Redraw } from '../../ui/windows/CommonBGDialog'
import type { CommonBGView } from '../../ui/windows/CommonBGView'
import type { FightPetExploreBaseView } from './explore/FightPetExploreBaseView'
import type { Haul } from './explore/FightPetHangupRewardResultView'
import type { FightPetHangupView } from './explore/FightPetHangupView'
import { FightPetData } from './FightPetData'
import { FightPetReminds } from './FightPetReminds'
import { ProtocalFightPet } from './ProtocalFightPet'
import type {
  ExploreShopInfo,
  FastHangupRewardInfo,
  FightPetRuneBagItem,
  IllustrateInfo,
  PetAttr,
  PetBaseInfo,
  PetExploreInfo,
  PetInfo,
} from './records'
import type { FightPetRuneComposeView } from './runes/FightPetRuneComposeView'
import type { ShownRune } from './runes/FightPetRuneInfoView'
import type { RuneHole } from './runes/rune_parts'
import { RegisterScreens, SHOP, TABS, WINDOW } from './screens'
import { EndHatching } from './views/Egg'
import { FightPetAttrPopupDialog } from './views/FightPetAttrPopupDialog'
import type { FightPetBaseView } from './views/FightPetBaseView'
import type { FightPetExchangeView } from './views/FightPetExchangeView'
import type { FightPetSkillInfoView } from './views/FightPetSkillInfoView'
import type { PaidRollView } from './views/PaidRollView'
import type { Refund } from './views/refunds'
import { Say } from './views/screen_parts'

/** By the quality of a rune. */
const RUNE_FRAMES = [1, 2, 3, 5, 6]
const RUNE_NAME_COLORS = [2, 3, 4, 6, 7]

const GROWTH_VIEWS = ['FightPetUpgradeView', 'FightPetUpgradeAndBreakView', 'FightPetInfoView']
const PET_REMINDS = [
  Remind.MAIN_NAVIGATE_ICON_PET,
  Remind.FIGHT_PET_BASE,
  Remind.FIGHT_PET_EXCHANGE,
  Remind.FIGHT_PET_UPGRADE,
  Remind.FIGHT_PET_COMPOSE,
]
const EXPLORE_REMINDS = [Remind.FIGHT_PET_FB_REWARD, Remind.MAIN_NAVIGATE_EXPLORE]

const GetRollViews = () =>
  ['FightPetAptitudeView', 'FightPetConvertView'].flatMap(key => UICreater.GetOpenedView<PaidRollView>(key) ?? [])

/** Pets, their exploration and their runes: takes what the server tells, and sends what the screens ask. */
export class FightPetCtrl extends H5BaseCtrl {
  private static _Instance: FightPetCtrl | null = null
  private readonly data = new FightPetData()
  readonly reminds = new FightPetReminds(this.data)
  /** Screens that buy what they lack without asking first, by their key. */
  readonly unasked_purchases = new Set<string>()
  private init_update_timer = false
  /** The next income answers a quick haul. */
  private is_fast_hangup_reward = false

  static GetInstance(): FightPetCtrl {
    FightPetCtrl._Instance ??= new FightPetCtrl()
    return FightPetCtrl._Instance
  }

  private constructor() {
    super()
    RegisterScreens(this.data, new Handler(this, this.CheckCanOpenTab))
  }

  GetData(): FightPetData {
    return this.data
  }

  ResetData(): void {
    this.init_update_timer = this.is_fast_hangup_reward = false
    this.unasked_purchases.clear()
    clock.clearAll(this)
    this.data.ResetData()
  }

  GetIconPath(icon: string | number | undefined): string {
    return icon === undefined ? '' : `${Global.UIIconDirPath}fight_pet_res/${icon}.png`
  }

  GetPetIcon(pet_id: number): string {
    return this.GetIconPath(this.data.GetIcon(pet_id))
  }

  GetPetIconFrame(pet_id: number): string {
    const color = this.data.GetColor(pet_id)
    return color ? PublicClass.GridCtrl.GetInstance().GetIconFrameByQuality(color) : ''
  }

  /** Of a rune. */
  GetIconFrameByQuality(quality = NONE): string {
    return `rsl_frame/quality${RUNE_FRAMES[quality] ?? 0}.png`
  }

  GetRuneNameColorByQuality(quality: number): number {
    return RUNE_NAME_COLORS[quality] ?? RUNE_NAME_COLORS[0]!
  }

  /** Screens check what they can; the server decides. */
  CSPetReq(req_type: PetReqType, param1 = 0, param2 = 0, param3 = 0): void {
    ProtocalFightPet.GetInstance().CSPetReq(req_type, param1, param2, param3)
  }

  CSPetRuneComposeReq(material_count: number, material_list: readonly number[]): void {
    ProtocalFightPet.GetInstance().CSPetRuneComposeReq(material_count, material_list)
  }

  /** A merge, or a move where the target is empty. A move shows at once. */
  ReqPetCompose(src_index: number, obj_index: number): void {
    this.CSPetReq(PetReqType.PRT_PET_COMPOSE, src_index, obj_index)
    if (!this.data.GetPetInfoByIndex(obj_index)) this.data.SwitchPetIndexLocal(src_index, obj_index)
  }

  HaveBattleFightPet(): boolean {
    return !!this.data.GetFightPetInfo()
  }

  /** A tab that needs a fighting pet gives way to the collection while there is none. */
  OpenView(tab_index = PetTab.Base, sub_data?: unknown): void {
    const window = UICreater.CreateView<CommonBGView>(WINDOW)
    if (window?.is_open) window.JumpToTab(tab_index, sub_data)
    else if (TABS[tab_index]?.[2] && !this.HaveBattleFightPet()) window?.OpenView()
    else window?.OpenView(tab_index, sub_data)
  }

  OpenIllustrateView(): void {
    UICreater.OpenView('FightPetIllustrateView')
  }

  OpenIllustrateInfoView(pet_id: number): void {
    OpenFramed('fight_pet_illstrate_info_view', pet_id)
  }

  OpenExchangeView(): void {
    OpenFramed('FightPetExchangeBgView')
  }

  OpenPetInfoView(index: number): void {
    OpenFramed('fight_pet_info_view', index)
  }

  OpenUpgradeAndBreakView(): void {
    OpenFramed('FightPetUpgradeAndBreakBGDialog')
  }

  OpenConvertView(): void {
    OpenFramed('FightPetConvertBGView')
  }

  OpenComposeReturnView(pet_index: number, confirmed: () => void): void {
    this.ConfirmRefund('compose_return_bg_view', pet_index, true, confirmed)
  }

  OpenLevelBackView(pet_index: number, confirmed: () => void): void {
    this.ConfirmRefund('level_back_bg_view', pet_index, false, confirmed)
  }

  OpenAttrDetialView(pet_attr: PetAttr): void {
    UICreater.CreateLocalView(FightPetAttrPopupDialog, pet_attr).OpenView()
  }

  /** At a shown pet level. */
  OpenFightPetSkillInfoBGView(skill_id: number, pet_level: number): void {
    const dialog = UICreater.CreateView<FightPetSkillInfoView>('FightPetSkillInfoView')
    dialog?.SetData(skill_id, pet_level)
    dialog?.OpenView()
  }

  /** The shop has sold a screen what it lacked. */
  ShopBuyItemSuccess(): void {
    for (const view of GetRollViews()) view.AutoBuySuccess()
  }

  ReqHangReward(is_fast: boolean): void {
    this.is_fast_hangup_reward = is_fast
    this.CSPetReq(is_fast ? PetReqType.PRT_FAST_HANG : PetReqType.PRT_GET_HANG_REWARD)
  }

  OpenExploreBaseView(): void {
    const scene = UICreater.CreateView<FightPetExploreBaseView>('FightPetExploreBaseView')
    if (scene?.is_open) scene.UpdateView()
    else scene?.OpenView()
  }

  OpenExploreRewardView(): void {
    OpenFramed('explore_reward_view')
  }

  OpenExploreShopView(): void {
    UICreater.OpenView(SHOP)
  }

  OpenFightPetHangupBGView(): void {
    OpenFramed('FightPetHangupBGView')
  }

  PlayFightPetHangupViewGetEffect(): void {
    UICreater.GetOpenedView<FightPetHangupView>('FightPetHangupView')?.PlayFightPetHangupViewGetEffect()
  }

  OpenRuneComposeView(): void {
    UICreater.CloseOtherView([WINDOW, ...TABS.map(([view_key]) => view_key)])
    this.OpenView(PetTab.RuneCompose)
  }

  OpenRuneListView(pet_index: number, hole_index: number): void {
    OpenFramed('FightPetRuneListBGView', { pet_index, hole_index } satisfies RuneHole)
  }

  /** Another player's rune comes as a record, an own one is that of the hole. */
  OpenFightPetRuneInfoView(pet_index: number, hole_index: number, is_check_other = false, item_info?: ItemCommonInfo) {
    OpenFramed('fight_pet_rune_info_view', { pet_index, hole_index, is_check_other, item_info } satisfies ShownRune)
  }

  OpenRuneRecastView(pet_index: number, hole_index: number): void {
    OpenFramed('fight_pet_rune_recast_view', { pet_index, hole_index } satisfies RuneHole)
  }

  OpenFightPetSkillView(): void {
    OpenFramed('fight_pet_rune_skill_view')
  }

  UpdateBaseViewAD(): void {
    Redraw('FightPetBaseView')
  }

  override OnItemChange(): void {
    CheckDots(...PET_REMINDS)
  }

  /** A pet grows no further than its master allows. */
  override OnLevelChange(): void {
    CheckDots(...PET_REMINDS)
  }

  SCPetInfo(info: PetBaseInfo): void {
    this.data.SCPetInfo(info)
    CheckDots(...PET_REMINDS)
    Redraw('FightPetBaseView', 'FightPetExploreBaseView', ...GROWTH_VIEWS)
    // What they cost is paid from it.
    Redraw('FightPetRuneRecastView', 'FightPetRuneComposeView')
    this.ShowShopMoney()
  }

  SCPetList(list: PetInfo[]): void {
    this.data.SCPetList(list)
    CheckDots(...PET_REMINDS)
    Refill.Draw('nests', () => UICreater.GetOpenedView<FightPetBaseView>('FightPetBaseView')?.ShowPets())
    Redraw('FightPetBaseView', 'FightPetRuneInfoView', 'FightPetRuneRecastView')
  }

  SCPetListChange(info: PetInfo, change_type: PetInfoChangeType): void {
    const was_empty = !this.data.GetPetInfoByIndex(info.index)
    this.data.SCPetListChange(info)
    this.ShowPetChange(info, change_type, was_empty)
    CheckDots(...PET_REMINDS)
    Redraw(...GROWTH_VIEWS, 'FightPetRuneInfoView', 'FightPetRuneRecastView')
  }

  SCPetAttr(list: PetAttr[]): void {
    this.data.SCPetAttr(list)
    Redraw('FightPetBaseView', ...GROWTH_VIEWS)
  }

  SCPetAttrChange(attr: PetAttr): void {
    this.data.SCPetAttrChange(attr)
    Redraw('FightPetBaseView', ...GROWTH_VIEWS)
  }

  SCPetIllustrateList(list: IllustrateInfo[]): void {
    this.data.SCPetIllustrateList(list)
    Redraw('FightPetIllustrateInfoView', 'FightPetIllustrateView')
  }

  SCPetIllustrateInfoChange(info: IllustrateInfo): void {
    this.data.SCPetIllustrateInfoChange(info)
    CheckDots(...PET_REMINDS, Remind.FIGHT_PET_ILLUSTRATE)
    Redraw('FightPetIllustrateInfoView', 'FightPetIllustrateView')
  }

  SCPetExploreInfo(info: PetExploreInfo): void {
    this.data.SCPetExploreInfo(info)
    this.InitUpdateTimer()
    CheckDots(...EXPLORE_REMINDS)
    Redraw('FightPetHangupView', 'FightPetExploreBaseView', 'FightPetExploreRewardView')
  }

  SCPetExploreRewardInfo(floors: number[]): void {
    this.data.SCPetExploreRewardInfo(floors)
  }

  SCPetExploreRewardInfoChange(floor: number): void {
    this.data.SCPetExploreRewardInfoChange(floor)
    CheckDots(...EXPLORE_REMINDS)
    Redraw('FightPetExploreRewardView')
  }

  SCPetExploreHangRewardList(reward_info: FastHangupRewardInfo): void {
    CheckDots(...EXPLORE_REMINDS)
    this.ShowHaul(reward_info)
  }

  SCPetRuneItemList(list: FightPetRuneBagItem[]): void {
    this.data.SCPetRuneItemList(list)
    this.OnRunesChange()
  }

  SCPetRuneItemInfoChange(change_type: PetRuneChangeType, item: FightPetRuneBagItem): void {
    this.data.SCPetRuneItemInfoChange(item)
    this.OnRunesChange()
    if (change_type === PetRuneChangeType.PRCT_COMPOSE) this.ShowComposed(item.item_info)
  }

  SCExploreShopInfo(info: ExploreShopInfo): void {
    this.data.SCExploreShopInfo(info)
    Redraw('FightPetExploreShopView')
  }

  SCExploreShopInfoChange(goods_index: number, buy_count: number): void {
    this.data.SCExploreShopInfoChange(goods_index, buy_count)
    Redraw('FightPetExploreShopView')
    const goods = this.data.GetExploreShopItem(this.data.GetExploreShopInfo().goods_list[goods_index] ?? NONE)
    if (goods) PublicClass.GetNewItemCtrl.GetInstance().OpenView([goods], EffectAction.EA_GET_ITEM)
  }

  private OnRunesChange(): void {
    CheckDots(...PET_REMINDS)
    Redraw('FightPetRuneListView', 'FightPetRuneComposeView', ...GROWTH_VIEWS)
  }

  /** Idle income grows without a message. */
  private InitUpdateTimer(): void {
    if (this.init_update_timer) return
    this.init_update_timer = true
    const period = this.data.GetFightPetConfig().pet_explore_hang_reward_interval * 1000
    clock.loop(period, this, () => CheckDots(...EXPLORE_REMINDS))
  }

  /** `was_empty` is of its slot. */
  private ShowPetChange(pet: PetInfo, change_type: PetInfoChangeType, was_empty: boolean): void {
    const is_new = was_empty && !pet.Invalid()
    if (is_new) EndHatching()
    UICreater.GetOpenedView<FightPetBaseView>('FightPetBaseView')?.OnPetListChange(pet.index, change_type)
    if (is_new) UICreater.GetOpenedView<FightPetExchangeView>('FightPetExchangeView')?.RemindExchangeSuc(pet)
    if (pet.index === this.data.GetBattleIndex()) for (const view of GetRollViews()) view.UpdateView()
  }

  /** Where nothing comes back there is nothing to ask. */
  private ConfirmRefund(frame_key: string, pet_index: number, is_compose: boolean, confirmed: () => void): void {
    const items = this.data.GetPetRewardByIndex(pet_index, is_compose)
    if (items.length) OpenFramed(frame_key, { pet_index, items, confirmed } satisfies Refund)
    else confirmed()
  }

  private CheckCanOpenTab(): boolean {
    if (!this.HaveBattleFightPet()) Say(PetWord.NeedsFighter)
    return this.HaveBattleFightPet()
  }

  /** It comes before the new start of the idle time. */
  private ShowHaul({ item_list }: FastHangupRewardInfo): void {
    const { pet_explore_fast_hang_reward_time, pet_explore_hang_max_reward_time } = this.data.GetFightPetConfig()
    const idle_time = Math.min(this.data.GetHangTime(), pet_explore_hang_max_reward_time)
    OpenFramed('FightPetHangupRewardResultBGView', {
      seconds: this.is_fast_hangup_reward ? pet_explore_fast_hang_reward_time : idle_time,
      reward_list: item_list.map(({ item_id, item_num }) => [item_id, item_num]),
    } satisfies Haul)
    this.is_fast_hangup_reward = false
  }

  private ShowComposed(rune: ItemCommonInfo): void {
    UICreater.GetOpenedView<FightPetRuneComposeView>('FightPetRuneComposeView')?.ShowResult(rune)
  }

  /** No event tells of pet coins. */
  private ShowShopMoney(): void {
    UICreater.GetOpenedView<ShopBGView>(SHOP)?.UpdateMoney()
  }
}
