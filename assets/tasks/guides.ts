import { Deed } from '../../src/declarations/deeds'
import { mainLine } from './main-line'

type Step = [view_key: string, comp_name: string]

const hub = (comp_name: string): Step => ['main_navigate', comp_name]
/** Game modes have their icons in a menu. */
const mode = (icon: string): Step[] => [hub('icon_other'), hub(icon)]

/** A view's `next_btn` is whichever of its widgets brings the task on just now. */
const next = (view_key: string): Step => [view_key, 'next_btn']

/** For a button that first begins a run, and then its fight. */
const twice = (step: Step): Step[] => [step, step]
/** The steps of a chest's level, the upgrade, and the way to shorten its wait. */
const MOST_CHEST_TAPS = 8

/** Where the finger points, tap by tap, and for the tasks of which deeds. */
const ways: [deeds: Deed[], ...steps: Step[]][] = [
  [[], hub('btn_box'), ['BoxEquipView', 'equip_1_btn']],
  [[], hub('btn_box')],
  [[], next('main_navigate'), ['BoxOpenSettingDialog', 'btn_start']],
  [[Deed.BuyBoxStage], hub('btn_level_bg'), next('BoxRewardView')],
  [
    [Deed.ReachBoxLevel],
    hub('btn_level_bg'),
    ...Array<Step>(MOST_CHEST_TAPS).fill(next('BoxRewardView')),
    ['BasicCommonSpeedUpView', 'confirm_btn'],
  ],
  [[Deed.WinPass, Deed.ReachPass], hub('icon_adventure'), ['ChanceView', 'attack_btn']],
  [[Deed.BuyInShop], hub('icon_shop'), next('DailyHotSellShopView'), ['ShopBuyDialog2', 'btn_buy']],
  [[Deed.BuyMount], hub('icon_mount'), next('MountDrawView'), ['BuyMountDialog', 'btn_buy']],
  [[Deed.ReachMountLevel], hub('icon_mount'), ['MountBaseView', 'btn_upgrade']],
  [[Deed.DrawMounts], hub('icon_mount'), ['MountBaseTabView', 'btn_tab_2'], ['MountDrawView', 'btn_coin_draw']],
  [[Deed.DefendManor], hub('icon_home'), ['ManorMainView', 'btn_manor_battle'], next('ManorBossDialog')],
  [
    [Deed.UpgradeBuilding],
    hub('icon_home'),
    ['ManorMainView', 'btn_train'],
    ['ManorFarmView', 'btn_upgrade'],
    next('ManorTrainView'),
  ],
  [[Deed.CollectOwnCart], hub('icon_home'), next('ManorMainView'), ['ManorResourceInfoView', 'btn_collect']],
  [[Deed.ReachWorkers], hub('icon_home'), ['ManorMainView', 'btn_home'], ['ManorHomeView', 'btn_buy_worker']],
  [[Deed.ReachManorLevel], hub('icon_home'), ['ManorMainView', 'btn_home'], ['ManorHomeView', 'btn_upgrade_home']],
  [
    [Deed.InjectSoul],
    hub('img_equip_1'),
    ['EquipPopupDialog', 'btn_inject_soul'],
    ['InjectSoulBaseDialog', 'btn_inject_soul'],
  ],
  [[Deed.UpgradeWings, Deed.ReachWingStep], hub('icon_wing'), next('WingUpgradeView')],
  [[Deed.JoinArmy], hub('icon_army'), next('ArmyListView')],
  [[Deed.FightArmyBoss], hub('icon_army'), ['ArmyBaseView', 'btn_boss'], ['ArmyBossView', 'btn_challenge']],
  [
    [Deed.FightInArena, Deed.WinInArena],
    hub('icon_pk'),
    hub('icon_arena'),
    ['arena_tab_view', 'btn_tab_1'],
    next('arena_challenge_view'),
  ],
  [[Deed.JoinQuiz], ...mode('icon_question_activity'), ['QuestionActivityEnterView', 'btn_challenge']],
  [
    [Deed.JoinRace],
    ...mode('icon_race_activity'),
    next('RaceActivityEnterView'),
    ['RaceActivityEnterView', 'btn_enter'],
  ],
  [[Deed.JoinTrade], ...mode('icon_trade'), ['TradeEnterView', 'btn_enter']],
  [[Deed.CatchAnimal], hub('icon_hunting'), ['PetMainView', 'btn_click_hunting']],
  [[Deed.HatchPet], hub('icon_pet'), next('FightPetBaseView')],
  [
    [Deed.ReachPetLevel],
    hub('icon_pet'),
    ['fight_pet_tab_view', 'btn_tab_2'],
    ['FightPetUpgradeView', 'btn_upgrade'],
    ['FightPetUpgradeAndBreakView', 'btn_upgrade'],
  ],
  [[Deed.ReachHandbookTier], hub('icon_handbook'), next('RoleHandbookView')],
  [[Deed.ReachExploreFloor], hub('icon_explore'), ['FightPetExploreBaseView', 'btn_challenge']],
  [[Deed.DrawTotems], hub('icon_totems'), ['TotemsMainView', 'btn_draw']],
  [[Deed.ReachTowerFloor], ...mode('icon_trial_tower'), ...twice(['TrialTowerMainView', 'btn_challenge'])],
  [[Deed.BuyStone], hub('icon_gem'), ['star_stone_tab_view', 'btn_tab_2'], next('StarStonePurchaseStoneView')],
  [[Deed.SetStone], hub('icon_gem'), next('StarStoneMainView')],
  [[Deed.RollForTreasure], ...mode('icon_roll'), ['TreasureView', 'btn_roll']],
  [[Deed.BeatBoss], ...mode('icon_elite_boss'), next('FieldBossListDialog')],
  [
    [Deed.WinGemSection],
    hub('icon_gemstone'),
    ['GemstoneBaseView', 'btn_get_gemstone'],
    ['GemstoneFbView', 'challenge_btn'],
  ],
  [[Deed.WearGem], hub('icon_gemstone'), next('GemstoneBaseView'), next('GemstoneBagView')],
]
export const FIRST_PIECE = 0
const [OPEN_BOX, LET_IT_OPEN] = [1, 2]

/** By their number. */
export const guides: Record<number, Step[]> = Object.fromEntries(ways.map(([, ...steps], guide) => [guide, steps]))

/** The first task that lets the boxes open by themselves: nobody wants to open each by hand after that. */
const GEAR = mainLine.findIndex(({ goal }) => goal.deed === Deed.OpenBox && goal.b >= 30)

/** Of the task at a place of the main line. What no feature is named for comes out of the boxes. */
export function guideAt(place: number): number {
  const guide = ways.findIndex(([deeds]) => deeds.includes(mainLine[place]!.goal.deed))
  if (guide >= 0) return guide
  if (place === 0) return FIRST_PIECE
  return place < GEAR ? OPEN_BOX : LET_IT_OPEN
}
