/*
 * Registers the pet screens with UICreater under the keys that open them. RegisterScreens takes
 * the bare views from VIEWS, the titled dialogs round some of them from FRAMES, and the pages of
 * the main window from TABS; the shop gets a window of its own. Frames and tabs name their views
 * by key only, so what they frame has to be registered under exactly that key.
 */
import { ExploreWord, RuneWord } from '../../declarations/features/pet_exploration'
import { PetWord } from '../../declarations/features/pets'
import { MoneyType } from '../../declarations/money'
import type { Handler } from '../../engine'
import { ShopBGView, type ShopTab } from '../../shop/ShopBGView'
import { UICreater } from '../../ui/base/UICreater'
import { CommonBGDialog } from '../../ui/windows/CommonBGDialog'
import { CommonBGView, type SubTab } from '../../ui/windows/CommonBGView'
import { FightPetExploreBaseView } from './explore/FightPetExploreBaseView'
import { FightPetExploreFBResultView } from './explore/FightPetExploreFBResultView'
import { FightPetExploreRewardView } from './explore/FightPetExploreRewardView'
import { FightPetExploreShopView } from './explore/FightPetExploreShopView'
import { FightPetHangupRewardResultView } from './explore/FightPetHangupRewardResultView'
import { FightPetHangupView } from './explore/FightPetHangupView'
import type { FightPetData } from './FightPetData'
import { FightPetRuneComposeView } from './runes/FightPetRuneComposeView'
import { FightPetRuneInfoView } from './runes/FightPetRuneInfoView'
import { FightPetRuneListView } from './runes/FightPetRuneListView'
import { FightPetRuneRecastView } from './runes/FightPetRuneRecastView'
import { FightPetRuneSkillView } from './runes/FightPetRuneSkillView'
import { FightPetAptitudeView } from './views/FightPetAptitudeView'
import { FightPetBaseView } from './views/FightPetBaseView'
import { FightPetConvertView } from './views/FightPetConvertView'
import { FightPetExchangeView } from './views/FightPetExchangeView'
import { FightPetGuideView } from './views/FightPetGuideView'
import { FightPetIllustrateInfoView } from './views/FightPetIllustrateInfoView'
import { FightPetIllustrateView } from './views/FightPetIllustrateView'
import { FightPetInfoView } from './views/FightPetInfoView'
import { FightPetSkillInfoView } from './views/FightPetSkillInfoView'
import { FightPetUpgradeAndBreakView } from './views/FightPetUpgradeAndBreakView'
import { FightPetUpgradeView } from './views/FightPetUpgradeView'
import { FightPetComposeReturnView, FightPetLevelBackView } from './views/refunds'
import type { AnyPetWord } from './views/screen_parts'

export const WINDOW = 'fight_pet_tab_view'
export const SHOP = 'fight_pet_explore_shop_view'

/**
 * In the order of the tabs, which also picks their names. The view key is a plain string here, so
 * the compiler doesn't notice one that VIEWS lacks, as it does for FRAMES. Two pages need a
 * fighter; the talent page, for one, draws nothing without it.
 */
export const TABS: [view_key: string, height: number, needs_fighter: boolean][] = [
  ['FightPetBaseView', 860, false],
  ['FightPetAptitudeView', 870, true],
  ['FightPetUpgradeView', 870, true],
  ['FightPetRuneComposeView', 912, false],
]
/**
 * The first entry is a key of VIEWS, so the shop page is registered both on its own and inside the
 * window.
 */
const SHOP_TAB: ShopTab = ['FightPetExploreShopView', '', MoneyType.Gold, 'mystery_shop', MoneyType.FightPetCoid]

/**
 * The shorthand makes each class's name its registered key. Renaming a class therefore changes the
 * key that opens it, and strings that repeat the name, such as those in TABS and SHOP_TAB, have to
 * follow.
 */
const VIEWS = {
  FightPetBaseView,
  FightPetAptitudeView,
  FightPetUpgradeView,
  FightPetComposeReturnView,
  FightPetLevelBackView,
  FightPetIllustrateView,
  FightPetIllustrateInfoView,
  FightPetExchangeView,
  FightPetUpgradeAndBreakView,
  FightPetInfoView,
  FightPetSkillInfoView,
  FightPetConvertView,
  FightPetGuideView,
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

/** Dialogs by their key, each with the view that it frames. */
const FRAMES: Record<
  string,
  [view_key: keyof typeof VIEWS, title: AnyPetWord, width: number, height: number, help?: string]
> = {
  compose_return_bg_view: ['FightPetComposeReturnView', PetWord.MergeTitle, 516, 341],
  level_back_bg_view: ['FightPetLevelBackView', PetWord.LevelBackTitle, 516, 394],
  FightPetExchangeBgView: ['FightPetExchangeView', PetWord.ExchangeTitle, 530, 685],
  fight_pet_illstrate_info_view: ['FightPetIllustrateInfoView', PetWord.CodexTitle, 550, 870],
  FightPetUpgradeAndBreakBGDialog: ['FightPetUpgradeAndBreakView', PetWord.UpgradeTitle, 526, 678],
  fight_pet_info_view: ['FightPetInfoView', PetWord.InfoTitle, 550, 750],
  FightPetConvertBGView: ['FightPetConvertView', PetWord.ConvertTitle, 514, 395, 'QT_FIGHT_PET_CONVERT'],
  explore_reward_view: ['FightPetExploreRewardView', ExploreWord.TargetsTitle, 600, 680],
  FightPetHangupBGView: ['FightPetHangupView', ExploreWord.FastTitle, 597, 700],
  FightPetHangupRewardResultBGView: ['FightPetHangupRewardResultView', ExploreWord.HaulTitle, 573, 408],
  FightPetRuneListBGView: ['FightPetRuneListView', RuneWord.ListTitle, 498, 758],
  fight_pet_rune_info_view: ['FightPetRuneInfoView', RuneWord.InfoTitle, 470, 731],
  fight_pet_rune_recast_view: ['FightPetRuneRecastView', RuneWord.Recast, 620, 846],
  fight_pet_rune_skill_view: ['FightPetRuneSkillView', RuneWord.CatalogTitle, 535, 810],
}

/** `has_fighter` opens the tabs that need a fighting pet, or says why not. */
export function RegisterScreens(data: FightPetData, has_fighter: Handler): void {
  for (const [key, View] of Object.entries(VIEWS)) UICreater.RegisterView(key, View)
  // The rest carries width, height and, where there is one, the help key: FightPetConvertBGView
  // passes 514, 395 and 'QT_FIGHT_PET_CONVERT', level_back_bg_view just 516 and 394. Titles are
  // turned into text here, at registration, and not when a dialog opens.
  for (const [key, [view_key, title, ...rest]] of Object.entries(FRAMES))
    UICreater.RegisterView(key, CommonBGDialog, [view_key, data.GetFightPetWord(title), ...rest])
  // Tab names count from 1, positions from 0: the second row, with i = 1, asks for name 2 and gets
  // the height 870. A page without the need for a fighter has undefined where the others have the
  // handler.
  const tabs = TABS.map(
    ([view_key, height, needs_fighter], i): SubTab => [
      view_key,
      'pet',
      data.GetFightPetTabName(i + 1),
      height,
      'QT_FIGHTPET_BASE',
      needs_fighter ? has_fighter : undefined,
    ],
  )
  UICreater.RegisterView(WINDOW, CommonBGView, tabs, 'fightpet')
  UICreater.RegisterView(SHOP, ShopBGView, [SHOP_TAB])
}
