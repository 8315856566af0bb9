import { type PetInfoChangeType, PetTab, PetWord } from '../../declarations/features/pets'
import { Handler } from '../../engine'
import type { H5BaseDialog } from '../../ui/base/H5BaseDialog'
import type { H5BaseView } from '../../ui/base/H5BaseView'
import { UICreater } from '../../ui/base/UICreater'
import { CommonBGDialog, OpenFramed } from '../../ui/windows/CommonBGDialog'
import { CommonBGView, type SubTab } from '../../ui/windows/CommonBGView'
import { FightPetReminds } from './FightPetReminds'
import type { PetAttr, PetInfo } from './records'
import { FightPetAptitudeView } from './views/FightPetAptitudeView'
import { FightPetAttrPopupDialog } from './views/FightPetAttrPopupDialog'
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
import type { PaidRollView } from './views/PaidRollView'
import { FightPetComposeReturnView, FightPetLevelBackView, type Refund } from './views/refunds'
import { type AnyPetWord, Say } from './views/screen_parts'

/** Dialogs by their key, each with the view that it frames. */
export type Frames<Views> = Record<
  string,
  [view_key: keyof Views, title: AnyPetWord, width: number, height: number, help?: string]
>

const WINDOW = 'fight_pet_tab_view'
const TABS: [view_key: string, height: number, needs_fighter: boolean][] = [
  ['FightPetBaseView', 860, false],
  ['FightPetAptitudeView', 870, true],
  ['FightPetUpgradeView', 870, true],
  ['FightPetRuneComposeView', 912, false],
]
export const WINDOW_VIEWS = [WINDOW, ...TABS.map(([view_key]) => view_key)]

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
}

const FRAMES: Frames<typeof VIEWS> = {
  compose_return_bg_view: ['FightPetComposeReturnView', PetWord.MergeTitle, 516, 341],
  level_back_bg_view: ['FightPetLevelBackView', PetWord.LevelBackTitle, 516, 394],
  FightPetExchangeBgView: ['FightPetExchangeView', PetWord.ExchangeTitle, 530, 685],
  fight_pet_illstrate_info_view: ['FightPetIllustrateInfoView', PetWord.CodexTitle, 550, 870],
  FightPetUpgradeAndBreakBGDialog: ['FightPetUpgradeAndBreakView', PetWord.UpgradeTitle, 526, 678],
  fight_pet_info_view: ['FightPetInfoView', PetWord.InfoTitle, 550, 750],
  FightPetConvertBGView: ['FightPetConvertView', PetWord.ConvertTitle, 514, 395, 'QT_FIGHT_PET_CONVERT'],
}

const GetRollViews = () =>
  ['FightPetAptitudeView', 'FightPetConvertView'].flatMap(key => UICreater.GetOpenedView<PaidRollView>(key) ?? [])

/** The part of the pets' controller that opens and redraws their screens. */
export abstract class FightPetScreens extends FightPetReminds {
  /** Screens that buy what they lack without asking first, by their key. */
  readonly unasked_purchases = new Set<string>()

  protected constructor() {
    super()
    this.Register(VIEWS, FRAMES)
    const check = new Handler(this, this.CheckCanOpenTab)
    const tabs = TABS.map(
      ([view_key, height, needs_fighter], i): SubTab => [
        view_key,
        'pet',
        this.data.GetFightPetTabName(i + 1),
        height,
        'QT_FIGHTPET_BASE',
        needs_fighter ? check : undefined,
      ],
    )
    UICreater.RegisterView(WINDOW, CommonBGView, tabs, 'fightpet')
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

  protected Register<Views extends Record<string, new () => H5BaseView | H5BaseDialog>>(
    views: Views,
    frames: Frames<Views>,
  ): void {
    for (const [view_key, view_class] of Object.entries(views)) UICreater.RegisterView(view_key, view_class)
    for (const [frame_key, [view_key, title, ...rest]] of Object.entries(frames)) {
      UICreater.RegisterView(frame_key, CommonBGDialog, [String(view_key), this.data.GetFightPetWord(title), ...rest])
    }
  }

  /** `was_empty` is of its slot. */
  protected ShowPetChange(pet: PetInfo, change_type: PetInfoChangeType, was_empty: boolean): void {
    const is_new = was_empty && !pet.Invalid()
    UICreater.GetOpenedView<FightPetBaseView>('FightPetBaseView')?.OnPetListChange(pet.index, change_type, is_new)
    if (is_new) UICreater.GetOpenedView<FightPetExchangeView>('FightPetExchangeView')?.RemindExchangeSuc(pet)
    if (pet.index === this.data.GetBattleIndex()) for (const view of GetRollViews()) view.OnFighterChange()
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
}
