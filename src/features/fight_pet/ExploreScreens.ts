import { ExploreWord, RuneWord } from '../../declarations/features/pet_exploration'
import { PetReqType, PetTab } from '../../declarations/features/pets'
import { MoneyType } from '../../declarations/money'
import type { ItemCommonInfo } from '../../role/ItemCommonInfo'
import { ShopBGView, type ShopTab } from '../../shop/ShopBGView'
import { UICreater } from '../../ui/base/UICreater'
import { OpenFramed } from '../../ui/windows/CommonBGDialog'
import { FightPetExploreBaseView } from './explore/FightPetExploreBaseView'
import { FightPetExploreFBResultView } from './explore/FightPetExploreFBResultView'
import { FightPetExploreRewardView } from './explore/FightPetExploreRewardView'
import { FightPetExploreShopView } from './explore/FightPetExploreShopView'
import { FightPetHangupRewardResultView, type Haul } from './explore/FightPetHangupRewardResultView'
import { FightPetHangupView } from './explore/FightPetHangupView'
import { FightPetScreens, type Frames, WINDOW_VIEWS } from './FightPetScreens'
import type { FastHangupRewardInfo } from './records'
import { FightPetRuneComposeView } from './runes/FightPetRuneComposeView'
import { FightPetRuneInfoView, type ShownRune } from './runes/FightPetRuneInfoView'
import { FightPetRuneListView } from './runes/FightPetRuneListView'
import { FightPetRuneRecastView } from './runes/FightPetRuneRecastView'
import { FightPetRuneSkillView } from './runes/FightPetRuneSkillView'
import type { RuneHole } from './runes/rune_parts'

const VIEWS = {
  FightPetExploreBaseView,
  FightPetExploreFBResultView,
  FightPetExploreRewardView,
  FightPetExploreShopView,
  FightPetHangupView,
  FightPetHangupRewardResultView,
  FightPetRuneComposeView,
  FightPetRuneListView,
  FightPetRuneInfoView,
  FightPetRuneRecastView,
  FightPetRuneSkillView,
}

const FRAMES: Frames<typeof VIEWS> = {
  explore_reward_view: ['FightPetExploreRewardView', ExploreWord.TargetsTitle, 600, 680],
  FightPetHangupBGView: ['FightPetHangupView', ExploreWord.FastTitle, 597, 700],
  FightPetHangupRewardResultBGView: ['FightPetHangupRewardResultView', ExploreWord.HaulTitle, 573, 408],
  FightPetRuneListBGView: ['FightPetRuneListView', RuneWord.ListTitle, 498, 758],
  fight_pet_rune_info_view: ['FightPetRuneInfoView', RuneWord.InfoTitle, 470, 731],
  fight_pet_rune_recast_view: ['FightPetRuneRecastView', RuneWord.Recast, 620, 846],
  fight_pet_rune_skill_view: ['FightPetRuneSkillView', RuneWord.CatalogTitle, 535, 810],
}

const SHOP = 'fight_pet_explore_shop_view'
const SHOP_TAB: ShopTab = ['FightPetExploreShopView', '', MoneyType.Gold, 'mystery_shop', MoneyType.FightPetCoid]

/** The part of the pets' controller that opens the screens of their exploration and of their runes. */
export abstract class ExploreScreens extends FightPetScreens {
  /** The next income answers a quick haul. */
  protected is_fast_hangup_reward = false

  protected constructor() {
    super()
    this.Register(VIEWS, FRAMES)
    UICreater.RegisterView(SHOP, ShopBGView, [SHOP_TAB])
  }

  abstract CSPetReq(req_type: PetReqType): void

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
    UICreater.CloseOtherView(WINDOW_VIEWS)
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

  /** It comes before the new start of the idle time. */
  protected ShowHaul({ item_list }: FastHangupRewardInfo): void {
    const { pet_explore_fast_hang_reward_time, pet_explore_hang_max_reward_time } = this.data.GetFightPetConfig()
    const idle_time = Math.min(this.data.GetHangTime(), pet_explore_hang_max_reward_time)
    OpenFramed('FightPetHangupRewardResultBGView', {
      seconds: this.is_fast_hangup_reward ? pet_explore_fast_hang_reward_time : idle_time,
      reward_list: item_list.map(({ item_id, item_num }) => [item_id, item_num]),
    } satisfies Haul)
    this.is_fast_hangup_reward = false
  }

  protected ShowComposed(rune: ItemCommonInfo): void {
    UICreater.GetOpenedView<FightPetRuneComposeView>('FightPetRuneComposeView')?.ShowResult(rune)
  }

  /** No event tells of pet coins. */
  protected ShowShopMoney(): void {
    UICreater.GetOpenedView<ShopBGView>(SHOP)?.UpdateMoney()
  }
}
