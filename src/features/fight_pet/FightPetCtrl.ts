import { FunctionRemindType as Remind } from '../../declarations/FunctionRemindType'
import { NONE, type PetInfoChangeType, PetReqType, PetRuneChangeType } from '../../declarations/features/pets'
import { Global } from '../../declarations/Global'
import { PublicClass } from '../../declarations/PublicClass'
import { EffectAction } from '../../declarations/presentation'
import { clock } from '../../engine'
import { CheckDots } from '../../ui/ShowDot'
import { Redraw } from '../../ui/windows/CommonBGDialog'
import { ExploreScreens } from './ExploreScreens'
import type { FightPetData } from './FightPetData'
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

/** Pets, their exploration and their runes: takes what the server tells, and sends what the screens ask. */
export class FightPetCtrl extends ExploreScreens {
  private static _Instance: FightPetCtrl | null = null
  private init_update_timer = false

  static GetInstance(): FightPetCtrl {
    FightPetCtrl._Instance ??= new FightPetCtrl()
    return FightPetCtrl._Instance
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
    this.ShowShopMoney()
  }

  SCPetList(list: PetInfo[]): void {
    this.data.SCPetList(list)
    Redraw('FightPetRuneInfoView', 'FightPetRuneRecastView')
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
    Redraw(...GROWTH_VIEWS)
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
}
