/*
 * Registers the lodge's screens with UICreater under the names by which they are opened. The bare
 * views go in first, then the windows that hold them: tabbed ones, the gift poster and the
 * dialogs. A window names its content by a string, which has to match a key in VIEWS.
 */
import { GiftPackageBGView } from '../../../activities/welfare/gifts/GiftPackageBGView'
import { LodgeWord as W } from '../../../declarations/features/lodge'
import { UICreater } from '../../../ui/base/UICreater'
import { CommonBGDialog, type SubInfo } from '../../../ui/windows/CommonBGDialog'
import { CommonBGView } from '../../../ui/windows/CommonBGView'
import { GetWords } from '../tables'
import { RareBeastFightView } from './beasts/RareBeastFightView'
import { RareBeastInfoView } from './beasts/RareBeastInfoView'
import { PetIllustrateAttrView } from './codex/PetIllustrateAttrView'
import { PetIllustrateDetailsView } from './codex/PetIllustrateDetailsView'
import { PetIllustrateFettersView } from './codex/PetIllustrateFettersView'
import { PetIllustrateView } from './codex/PetIllustrateView'
import { PetOrderTaskView } from './tasks/PetOrderTaskView'
import { PetTimeLimitHuntView } from './tasks/PetTimeLimitHuntView'
import { PetToolsAptitudeView } from './tools/PetToolsAptitudeView'
import { PetToolsBreakView } from './tools/PetToolsBreakView'
import { PetToolsUpgradeView } from './tools/PetToolsUpgradeView'
import { PetBaitShopView, PetBuyDialog } from './trade/PetBaitShopView'
import { PetBenefitCardView } from './trade/PetBenefitCardView'
import { PetCoinShopView } from './trade/PetCoinShopView'
import { PetGiftPacksView } from './trade/PetGiftPacksView'
import { PetShopBGView } from './trade/PetShopBGView'

/**
 * The shorthand makes the class name the key, so renaming a class also renames its screen, and the
 * windows that name it must follow. The shop differs: PetShopBGView is registered as
 * PetShopBaseView.
 */
const VIEWS = {
  PetToolsUpgradeView,
  PetToolsBreakView,
  PetToolsAptitudeView,
  PetIllustrateView,
  PetTimeLimitHuntView,
  RareBeastFightView,
  PetShopBaseView: PetShopBGView,
  PetBaitShopView,
  PetCoinShopView,
  PetBenefitCardView,
  PetGiftPacksView,
  PetIllustrateFettersView,
  PetIllustrateDetailsView,
  PetIllustrateAttrView,
  PetOrderTaskView,
  RareBeastInfoView,
  PetBuyDialog,
}

/**
 * `title_gift` becomes res/icon/gift_package/title_gift.png.
 */
const Poster = (name: string) => `res/icon/gift_package/${name}.png`

/**
 * The titles are looked up during this call, so the words have to be loaded before it.
 */
export function RegisterLodgeScreens(): void {
  for (const [key, View] of Object.entries(VIEWS)) UICreater.RegisterView(key, View)
  // The order gives the tab number, counted from 0: PetToolsBreakView is tab 1.
  UICreater.RegisterView('pet_tools_tab_view', CommonBGView, [
    ['PetToolsUpgradeView', 'pet_tools', GetWords(W.UpgradeTab), 720],
    ['PetToolsBreakView', 'pet_tools', GetWords(W.BreakTab), 786],
    ['PetToolsAptitudeView', 'pet_tools', GetWords(W.WashTab), 800],
  ])
  UICreater.RegisterView('limit_hunt_bg_view', CommonBGView, [['PetTimeLimitHuntView', 'limit_hunt', '', 860]])
  UICreater.RegisterView('RareBeastFightBGView', CommonBGView, [
    ['RareBeastFightView', 'rare_beast', '', 880, 'QT_RARE_BEAST'],
  ])
  // Here too the order counts: the daily packs are reached as tab 1.
  UICreater.RegisterView('PetGiftPacksBGView', GiftPackageBGView, [
    ['PetBenefitCardView', GetWords(W.Card), Poster('gizmo_hunting'), Poster('title_gift')],
    ['PetGiftPacksView', GetWords(W.DailyPacks), Poster('gizmo_day_gift'), Poster('title_daily_gift')],
  ])
  // The key opens the dialog, the first entry is the view inside it. The codex views ask for
  // `pet_illstrate_fetters_view` and its two neighbours in just this spelling, so a change has to
  // be made on both sides.
  const frames: Record<string, SubInfo> = {
    pet_illstrate_fetters_view: ['PetIllustrateFettersView', GetWords(W.SetsTitle), 575, 922],
    pet_illstrate_details_view: ['PetIllustrateDetailsView', GetWords(W.AnimalTitle), 485, 290],
    pet_illstrate_attr_view: ['PetIllustrateAttrView', '', 297, 623],
    PetOrderTaskViewBG: ['PetOrderTaskView', GetWords(W.Orders), 591, 662],
    RareBeastInfoViewBG: ['RareBeastInfoView', '', 465, 685],
    PetBuyBGDialog: ['PetBuyDialog', '', 522, 513],
  }
  for (const [key, frame] of Object.entries(frames)) UICreater.RegisterView(key, CommonBGDialog, frame)
}
