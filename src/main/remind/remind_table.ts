/*
 * Declares the red dots as data: where each is drawn and which check decides its state. Three
 * builders, `main`, `tab` and `view`, turn their arguments into entries of one union, told apart
 * by `sort`. `FunctionRemindCtrl` finds an entry by its kind, makes sure that its screen or icon
 * is there, runs the check and draws the answer on the widget that the entry names. The checks
 * reach the controllers through the short getters below, which look them up at each call, so
 * building the table touches none of them.
 */
import { FunctionRemindType as Type } from '../../declarations/FunctionRemindType'
import { IconType } from '../../declarations/IconType'
import { PublicClass } from '../../declarations/PublicClass'

/** Off, on, or a count that the dot shows. */
export type RemindState = boolean | number | null | undefined
/** The dot's middle on its widget, or its distances from the widget's right and top edges. */
interface RemindPlace {
  /**
   * Wins when both places are given. The picture is anchored at its centre, so [75, 0] puts the
   * middle of the dot on the widget's top edge, 75 from its left. Either place is used only when
   * the dot is first drawn on a widget.
   */
  remind_pos?: readonly [x: number, y: number]
  /**
   * Negative distances push the dot outwards: [-20, -5] sets it 20 beyond the right edge and 5
   * above the top. It has no effect on a tab, where [110, 22] stands in for a missing `remind_pos`
   * and so comes first.
   */
  deltal_pos?: readonly [right: number, top: number]
}

/**
 * What the three sorts share. A dot is found on its widget by the picture's name, so two kinds
 * aimed at one widget would share a single dot, and the later check would decide whether it shows.
 */
interface Remind extends RemindPlace {
  /**
   * Called only when the place is available, and again at each refresh, so it should be quick: on
   * a test platform with `DebugMode` 0, a run of more than 5 ms is logged. `false`, 0, null and
   * undefined hide the dot, `true` shows it plain, and 3 shows it with that count.
   */
  get_state_func(): RemindState
}
/**
 * A dot on the main screen. `CheckRemind` puts it in a queue that is worked off one dot a frame,
 * so many requests for the same kind cost one check.
 */
interface MainRemind extends Remind {
  sort: 'main'
  /**
   * The widget's name on `MainNavigate`. If no widget is found, nothing is drawn, though the check
   * has run and the frame is used up.
   */
  parent_comp_name: string
  /** The icon that must show; `Invalid` for none. */
  mainui_icon_id: IconType
}
/**
 * A dot on a tab button. It waits in the same queue as those of the main screen, but is also
 * refreshed at once when its window opens.
 */
interface TabRemind extends Remind {
  sort: 'tab'
  /**
   * The window that carries the tab buttons. It must be open, and it is the key that an opening
   * view is compared with.
   */
  common_view_key: string
  /**
   * The page behind the button. It serves only to find the button, so the dot can show while
   * another page is in front.
   */
  tab_view_key: string
}
/**
 * A dot on a widget inside an open view. `CheckRemind` draws it at once and bypasses the queue.
 */
interface ViewRemind extends Remind {
  sort: 'view'
  /**
   * While this view is closed the check isn't run; opening the view brings the dot up to date.
   */
  view_key: string
  parent_comp_name: string
}
/**
 * `sort` narrows the union wherever an entry is read. A new sort needs its own branch in both
 * `IsAvailable` and `FindWidget`, since each treats whatever is left at its end as one particular
 * sort.
 */
export type RemindConfig = MainRemind | TabRemind | ViewRemind

/**
 * Takes no arguments, so a check finds all it needs by itself when it runs.
 */
type Check = () => RemindState

/**
 * Without an icon the dot depends on the main screen alone. An entry that needs a place but no
 * icon has to pass `Invalid` to reach the last argument, as the one for the box settings does.
 * Spreading an undefined `place` adds nothing.
 */
const main = (
  parent_comp_name: string,
  check: Check,
  mainui_icon_id = IconType.Invalid,
  place?: RemindPlace,
): MainRemind => ({ sort: 'main', parent_comp_name, mainui_icon_id, get_state_func: check, ...place })

/**
 * Most tabs keep the common position; a window with wider or narrower buttons gives its own, such
 * as [150, 15].
 */
const tab = (common_view_key: string, tab_view_key: string, check: Check, place?: RemindPlace): TabRemind => ({
  sort: 'tab',
  common_view_key,
  tab_view_key,
  get_state_func: check,
  ...place,
})

/**
 * Has no position of its own to fall back on, unlike a tab: without a place the dot goes to the
 * upper right corner. That is why the entry for `btn_tab_1` spells out [110, 22].
 */
const view = (view_key: string, parent_comp_name: string, check: Check, place?: RemindPlace): ViewRemind => ({
  sort: 'view',
  view_key,
  parent_comp_name,
  get_state_func: check,
  ...place,
})

/**
 * Also guards the handbook's dot: its check asks here first, and while the feature is closed the
 * `&&` stops before the titles are asked.
 */
const gate = () => PublicClass.NewFunctionNoticeCtrl.GetInstance()
/**
 * The same object in which the controller looks up the widgets of all `main` entries.
 */
const hub = () => PublicClass.MainNavigate.GetInstance()
/**
 * The main screen and the reward window ask different methods, so a dot on one doesn't imply a dot
 * on the other.
 */
const box = () => PublicClass.Box.GetInstance()
/**
 * The icon has a check of its own beside those of the two tabs, and it is asked only while the
 * Shop icon is open.
 */
const shop = () => PublicClass.ShopCtrl.GetInstance()
/**
 * `GetUpgradeRemind` answers for three kinds: the tab and two buttons of its page. A refresh of
 * one kind redraws only its own dot, so a change has to name all three.
 */
const wing = () => PublicClass.Wing.GetInstance()
/**
 * The handbook's icon and its tab have separate checks, and only the icon's is tied to the feature
 * being open.
 */
const titles = () => PublicClass.RoleTitleCtrl.GetInstance()
/**
 * One icon and four tabs of the same window, each with its own method.
 */
const mount = () => PublicClass.MountCtrl.GetInstance()
/**
 * Some answers mark a path: `GetHuntUnlockRemind` lights the button on the main view, the tab it
 * leads to and the unlock button there. `GetPetHomeRemind` does the same for two views in a row.
 */
const hunting = () => PublicClass.PetCtrl.GetInstance()
/**
 * Returns the `reminds` object of the controller and not the controller itself, so only methods of
 * that object can be used in the entries.
 */
const pets = () => PublicClass.FightPetCtrl.GetInstance().reminds
/**
 * One of its two tabs sets its dot at [120, 20], and the other keeps the common [110, 22].
 */
const stones = () => PublicClass.StarStoneCtrl.GetInstance()
/**
 * The icon and the tab share `GetGemstoneRemind`. The icon's entry names no icon type, so its
 * check runs whenever the main screen is enabled.
 */
const gems = () => PublicClass.GemstoneCtrl.GetInstance()
/**
 * The icon and the button in the view ask different methods and may differ in their answers.
 */
const treasure = () => PublicClass.TreasureCtrl.GetInstance()
/**
 * Serves a single dot, asked only while the Totems icon is open.
 */
const totems = () => PublicClass.TotemsCtrl.GetInstance()
/**
 * `GetManorRemind` lights both the icon and the button that leads home.
 * `GetFreeResourceRefreshRemind` likewise serves the refresh button and the button in its dialog,
 * the latter set 10 outside the corner.
 */
const manor = () => PublicClass.ManorCtrl.GetInstance()
/**
 * Mail comes first in the menu button's check, which returns the first answer that isn't empty and
 * adds nothing up. Answers of 2, 3 and `false` would show 2; answers of 0, `true` and 3 would show
 * a plain dot.
 */
const mail = () => PublicClass.MailCtrl.GetInstance()
/**
 * Both answers also feed the menu button, so a change has to name that kind as well as the icon's
 * own.
 */
const invites = () => PublicClass.InviteFriendCtrl.GetInstance()
/**
 * Returns the controller, so each entry goes through its `reminds`. `GetArmyApplyRemind` marks the
 * member button and then the list button behind it.
 */
const army = () => PublicClass.ArmyCtrl.GetInstance()
/**
 * Its check may return a count like any other; the drawing adds the label by itself when the
 * answer is a number other than 0.
 */
const bosses = () => PublicClass.FieldBoss.GetInstance()
/**
 * Three icons each have their own check. The daily and weekly reward checks light a button on the
 * base view and a tab button in the reward view, and the cross arena repeats this with methods of
 * its own.
 */
const arena = () => PublicClass.ArenaCtrl.GetInstance()
/**
 * A single dot, left out of the refresh while the TrialTower icon isn't open.
 */
const tower = () => PublicClass.TrialTowerCtrl.GetInstance()
/**
 * The icon's entry passes `Invalid`, so its check must cope with a feature that isn't open yet. A
 * tap on the icon has this kind checked at once, without the queue.
 */
const adventure = () => PublicClass.ChanceCtrl.GetInstance()
/**
 * Its dot names no icon type and so depends on the main screen alone.
 */
const welfare = () => PublicClass.WelfareCtrl.GetInstance()
/**
 * Three tabs of one window; nothing on the main screen asks this controller here.
 */
const gifts = () => PublicClass.GiftPackageCtrl.GetInstance()
/**
 * Checked whenever the main screen is enabled, since no icon type is given.
 */
const war_order = () => PublicClass.WarOrderCtrl.GetInstance()
/**
 * Both tabs sit in the same window and share the place [150, 15].
 */
const opening = () => PublicClass.KaifuActivityCtrl.GetInstance()
/**
 * The page for targets appears in two windows, so `GetTargetRemind` has a kind for each. Only a
 * window that is open gets its dot, so naming both kinds does no harm.
 */
const rank_race = () => PublicClass.KaifuRankCtrl.GetInstance()
/**
 * Three tabs with separate answers for tasks, level rewards and the shop.
 */
const week = () => PublicClass.ActivityWeekCtrl.GetInstance()
/**
 * Built like the week's entries, but with its own window, so the dots of the two never meet.
 */
const liveness = () => PublicClass.WeeklyLivenessCtrl.GetInstance()
/**
 * The tab's check is skipped while the window is closed, even when it was asked for and waited in
 * the queue.
 */
const trade = () => PublicClass.TradeCtrl.GetInstance()
/**
 * The icon and the two tabs have separate checks, and the daily reward is shown on the tab for
 * entering.
 */
const race = () => PublicClass.RaceActvityCtrl.GetInstance()
/**
 * Only the rename button uses it, with the dot set outside the upper right corner.
 */
const settings = () => PublicClass.SettingCrtl.GetInstance()

/** Where each dot sits and who knows whether it shows. */
export const remind_table: Record<Type, RemindConfig> = {
  [Type.MAIN_NAVIGATE_ICON_NEW_FUNCTION_PREVIEW]: main('icon_new_function_preview', () =>
    gate().GetNewFunctionPreviewRemind(),
  ),
  [Type.MAIN_NAVIGATE_ICON_OTHER_ICON]: main('icon_other', () => hub().GetOtherIconRemind()),

  [Type.BOX_UPGRADE_SUB_LEVEL]: view('BoxRewardView', 'buy_btn', () => box().GetBuyBtnRemind()),
  [Type.BOX_UPGRADE_LEVEL_MAIN_NAVIGATE]: main('btn_level_bg', () => box().GetUpgradeMainNavigateRemind()),
  [Type.BOX_UPGRADE_LEVEL]: view('BoxRewardView', 'upgrade_btn', () => box().GetUpgradeBtnRemind()),
  [Type.BOX_UPGRADE_SPEED_UP]: view('BoxRewardView', 'speed_up_btn', () => box().GetSpeedUpBtnRemind()),
  [Type.BOX_AUTO_OPEN_UNLOCK_MAIN_VIEW]: main(
    'btn_box_setting',
    () => box().GetAutoOpenMainNavigateRemind(),
    IconType.Invalid,
    { remind_pos: [75, 0] },
  ),
  [Type.BOX_AUTO_OPEN_SETTING_VIEW]: view('BoxOpenSettingDialog', 'btn_start', () =>
    box().GetAutoOpenSettingViewRemind(),
  ),

  [Type.SHOP_AD_GOLD]: tab('ShopBaseView', 'FirstChargeDoubleShopView', () => shop().GetGoldShopRemind()),
  [Type.SHOP_AD_COIN]: tab('ShopBaseView', 'BuyGoldShopView', () => shop().GetCoinShopRemind()),
  [Type.MAIN_NAVIGATE_SHOP]: main('icon_shop', () => shop().GetRemind(), IconType.Shop),

  [Type.WING_UPGRADE_MAIN_NAVIGATE]: main('icon_wing', () => wing().GetRemind(), IconType.Wing),
  [Type.WING_UPGRADE]: view('WingUpgradeView', 'btn_upgrade_1', () => wing().GetUpgradeRemind()),
  [Type.WING_UPGRADE_TAP_VIEW]: tab('wing_main_page_view', 'WingUpgradeView', () => wing().GetUpgradeRemind()),
  [Type.WING_UPGRADE_STAGE]: view('WingUpgradeView', 'btn_upgrade', () => wing().GetUpgradeRemind()),
  [Type.WING_FACADE_TAP_VIEW]: tab('wing_main_page_view', 'WingFacadeView', () => wing().GetFacadeRemind()),
  // Its tasks count from the first day on.
  [Type.ROLE_HANDBOOK_BTN]: main(
    'icon_handbook',
    () => gate().CheckFunctionOpen(IconType.HandBook) && titles().GetHandBookRemind(),
    IconType.HandBook,
  ),
  [Type.ROLE_HANDBOOK_TAB]: tab('role_title_main_page_view', 'RoleHandbookView', () => titles().GetHandBookTabRemind()),
  [Type.ROLE_TITLE_TAB]: tab('role_title_main_page_view', 'RoleTitleView', () => titles().GetRoleTitleTabRemind()),

  [Type.MOUNT_MAIN_NAVIGATE]: main('icon_mount', () => mount().GetRemind(), IconType.Mount),
  [Type.MOUNT_BASE_VIEW]: tab('MountBaseTabView', 'MountBaseView', () => mount().GetMountBaseRemind()),
  [Type.MOUNT_EXPLORE_VIEW]: tab('MountBaseTabView', 'MountExploreView', () => mount().GetMountExploreRemind()),
  [Type.MOUNT_DRAW_VIEW]: tab('MountBaseTabView', 'MountDrawView', () => mount().GetMountDrawRemind()),
  [Type.MOUNT_FACADE]: tab('MountBaseTabView', 'MountAvatarView', () => mount().GetFacadeRemind()),

  [Type.HUNTING_MAINUI_ICON]: main('icon_hunting', () => hunting().GetHuntingRemind(), IconType.Huntting),
  [Type.HUNTING_HUNT_UNLOCK_BTN]: view('PetMainView', 'btn_place', () => hunting().GetHuntUnlockRemind()),
  [Type.HUNTING_HUNT_UNLOCK_TAB]: tab('PetHuntUnlockViewBG', 'PetHuntUnlockView', () =>
    hunting().GetHuntUnlockRemind(),
  ),
  [Type.HUNTING_HUNT_UNLOCK]: view('PetHuntUnlockView', 'unlock_btn', () => hunting().GetHuntUnlockRemind()),
  [Type.HUNTING_ILLUSTARTE]: view('PetMainView', 'btn_book', () => hunting().GetIllustrateRemind()),
  [Type.HUNTING_LIMIT_HUNT]: view('PetMainView', 'btn_party', () => hunting().GetLimitHuntRemind()),
  [Type.HUNTING_GIFT_ICON]: view('PetMainView', 'btn_gift', () => hunting().GetGiftIconRemind()),
  [Type.HUNTING_MONTH_CARD_TAB]: tab('PetGiftPacksBGView', 'PetBenefitCardView', () => hunting().GetMonthCardRemind(), {
    remind_pos: [150, 15],
  }),
  [Type.HUNTING_HOME_UPGRADE_MAIN_VIEW]: view('PetMainView', 'img_grid_5', () => hunting().GetPetHomeRemind()),
  [Type.HUNTING_HOME_UPGRADE_HOME_VIEW]: view('PetHomeView', 'btn_upgrade', () => hunting().GetPetHomeRemind()),
  [Type.HUNTING_HOME_UPGRADE_SUB]: view('PetHomeUpgradeView', 'btn_buy', () => hunting().GetUpgradeSubRemind()),
  [Type.HUNTING_HOME_UPGRADE]: view('PetHomeUpgradeView', 'btn_upgrade', () => hunting().GetUpgradeRemind()),
  [Type.HUNTING_HOME_UPGRADE_SPEED_UP]: view('PetHomeUpgradeView', 'btn_speed_up', () =>
    hunting().GetUpgradeSpeedUpRemind(),
  ),
  [Type.HUNTING_TOOLS_TASK_FINISH]: tab('pet_tools_tab_view', 'PetToolsBreakView', () =>
    hunting().GetToolsBreakRemind(),
  ),
  [Type.HUNTING_DAILY_GIFT_TAB]: tab('PetGiftPacksBGView', 'PetGiftPacksView', () => hunting().GetDailyGiftRemind(), {
    remind_pos: [150, 15],
  }),

  [Type.MAIN_NAVIGATE_ICON_PET]: main('icon_pet', () => pets().GetRemind(), IconType.Pet),
  [Type.FIGHT_PET_BASE]: tab('fight_pet_tab_view', 'FightPetBaseView', () => pets().GetBaseRemind()),
  [Type.FIGHT_PET_ILLUSTRATE]: view('FightPetBaseView', 'btn_illustrate', () => pets().GetIlluStrateRemind()),
  [Type.FIGHT_PET_EXCHANGE]: view('FightPetBaseView', 'btn_exchange', () => pets().GetExchangeRemind()),
  [Type.FIGHT_PET_UPGRADE]: tab('fight_pet_tab_view', 'FightPetUpgradeView', () => pets().GetUpgradeTabRemind()),
  [Type.FIGHT_PET_FB_REWARD]: view('FightPetExploreBaseView', 'btn_fb_reward', () => pets().GetExploreRewardRemind()),
  [Type.MAIN_NAVIGATE_EXPLORE]: main('icon_explore', () => pets().GetExploreRemind(), IconType.Explore),
  [Type.FIGHT_PET_COMPOSE]: tab('fight_pet_tab_view', 'FightPetRuneComposeView', () => pets().GetRuneComposeRemind()),

  [Type.MAIN_NAVIGATE_ICON_STONE]: main('icon_gem', () => stones().GetRemind(), IconType.StarStone),
  [Type.STAR_STONE_BY_STONE_TAB]: tab(
    'star_stone_tab_view',
    'StarStonePurchaseStoneView',
    () => stones().GetPurchaseStoneRemind(),
    { remind_pos: [120, 20] },
  ),
  [Type.STAR_STONE_CAN_SET_TAB]: tab('star_stone_tab_view', 'StarStoneMainView', () => stones().GetStoneSetRemind()),

  [Type.GEMSTONE_TAB]: view('chance_main_page_view', 'btn_tab_1', () => gems().GetFbBaseRemind(), {
    remind_pos: [110, 22],
  }),
  [Type.GEMSTONE_DAILY_REWARD]: view('GemstoneFbView', 'daily_reward_btn', () => gems().GetDailyRrewardRemind()),
  [Type.GEMSTONE_MAIN_ICON]: main('icon_gemstone', () => gems().GetGemstoneRemind()),
  [Type.GEMSTONE_MAIN_TAB]: tab('GemstoneBGView', 'GemstoneBaseView', () => gems().GetGemstoneRemind()),

  [Type.TREASURE_OWN_FREE_COUNT_MAIN_NAVIGATE]: main(
    'icon_roll',
    () => treasure().GetMainNavigateTreasureViewRemind(),
    IconType.Roll,
  ),
  [Type.TREASURE_OWN_FREE_COUNT]: view('TreasureView', 'btn_add', () => treasure().GetTreasureViewRemind()),
  [Type.TOTEMS_BTN]: main('icon_totems', () => totems().GetRemind(), IconType.Totems),

  [Type.MANOR_MAINUI_ICON]: main('icon_home', () => manor().GetManorRemind(), IconType.Home),
  [Type.MANOR_BACK_HOME]: view('ManorMainView', 'btn_go_back_home', () => manor().GetManorRemind()),
  [Type.MANOR_REFRESH_RESOURCE]: view('ManorMainView', 'btn_refresh', () => manor().GetFreeResourceRefreshRemind()),
  [Type.MANOR_SNATCH_RECORD]: view('ManorMainView', 'btn_log', () => manor().GetSnatchRecordRemind()),
  [Type.MANOR_FREE_REFRESH_RESOURCE]: view(
    'ManorRefreshResourceDialog',
    'left_btn',
    () => manor().GetFreeResourceRefreshRemind(),
    { deltal_pos: [-10, -10] },
  ),
  [Type.MANOR_HOME_BTN]: view('ManorMainView', 'btn_home', () => manor().GetManorHomeRemind()),
  [Type.MANOR_UPGRADE_BTN]: view('ManorHomeView', 'btn_upgrade_home', () => manor().GetManorHomeUpgradeRemind(), {
    deltal_pos: [-10, -10],
  }),
  [Type.MANOR_BUY_WORKER]: view('ManorHomeView', 'btn_buy_worker', () => manor().GetManorBuyWorkerRemind(), {
    deltal_pos: [-10, -10],
  }),
  [Type.MANOR_BUILDING_BTN]: view('ManorMainView', 'btn_train', () => manor().GetManorBuildingUpgradeRemind()),
  [Type.MANOR_TREASUREPOOL_BTN]: view('ManorMainView', 'btn_treasurepool', () => manor().GetTreasurePoolRemind()),

  [Type.MAIN_NAVIGATE_BTN_MENU]: main(
    'btn_menu',
    () => mail().GetRemind() || invites().GetShareActivityRemind() || invites().GetInvitationGiftRemind(),
  ),
  [Type.ICON_MAIL]: main('icon_mail', () => mail().GetRemind(), IconType.Mail),

  [Type.ARMY_MAIN_NAVIGATE]: main('icon_army', () => army().reminds.GetArmyRemind(), IconType.Army),
  [Type.ARMY_ASSIST_BTN]: view('ArmyBaseView', 'btn_help', () => army().reminds.GetArmyAssistRemind()),
  [Type.ARMY_BOSS_BTN]: view('ArmyBaseView', 'btn_boss', () => army().reminds.GetArmyBossRemind()),
  [Type.ARMY_MEMBER_BTN]: view('ArmyBaseView', 'btn_member', () => army().reminds.GetArmyApplyRemind()),
  [Type.ARMY_APPLY_LIST_BTN]: view('ArmyMemberListView', 'btn_apply_list', () => army().reminds.GetArmyApplyRemind()),
  [Type.ARMY_TASK_BTN]: view('ArmyBaseView', 'btn_task', () => army().reminds.GetArmyTaskRemind()),
  [Type.ARMY_SKILL_BTN]: view('ArmyBaseView', 'btn_skill', () => army().reminds.GetArmySkillRemind()),

  [Type.FIELD_BOSS_MOP_UP_COUNT]: main('icon_elite_boss', () => bosses().GetRemind(), IconType.EliteBoss),
  [Type.ARENA_MAIN_NAVIGATE]: main('icon_pk', () => arena().GetArenaRemind(), IconType.Arena1),
  [Type.ARENA_MAIN_NAVIGATE_1]: main('icon_arena', () => arena().GetArenaLocalRemind(), IconType.Arena2),
  [Type.ARENA_MAIN_NAVIGATE_2]: main('icon_arena_cross', () => arena().GetArenaCrossRemind(), IconType.ArenaCross),
  [Type.ARENA_REWARD_STATUS]: tab('arena_tab_view', 'arena_reward_view', () => arena().GetArenaRewardRemind()),
  [Type.ARENA_NEW_CHALLENGE]: tab('arena_tab_view', 'arena_challenge_view', () => arena().GetArenaChallengeRemind()),
  [Type.ARENA_REWARD_DAILY_TAB]: view('arena_reward_view', 'btn_tab0', () => arena().GetArenaRewardDailyRemind()),
  [Type.ARENA_REWARD_WEEKLY_TAB]: view('arena_reward_view', 'btn_tab1', () => arena().GetArenaRewardWeeklyRemind()),
  [Type.ARENA_REWARD_DAILY_BTN]: view('arena_base_view', 'btn_daily_reward', () => arena().GetArenaRewardDailyRemind()),
  [Type.ARENA_REWARD_WEEKLY_BTN]: view('arena_base_view', 'btn_week_reward', () =>
    arena().GetArenaRewardWeeklyRemind(),
  ),
  [Type.ARENA_NEW_CHALLENGE_LOG_BTN]: view('arena_challenge_view', 'btn_log', () => arena().GetArenaLogRemind()),
  [Type.CROSS_ARENA_REWARD_STATUS]: tab('cross_arena_tab_view', 'cross_arena_reward_view', () =>
    arena().GetCrossArenaRewardRemind(),
  ),
  [Type.CROSS_ARENA_NEW_CHALLENGE]: tab('cross_arena_tab_view', 'cross_arena_challenge_view', () =>
    arena().GetCrossArenaChallengeRemind(),
  ),
  [Type.CROSS_ARENA_REWARD_DAILY_TAB]: view('cross_arena_reward_view', 'btn_tab0', () =>
    arena().GetCrossArenaRewardDailyRemind(),
  ),
  [Type.CROSS_ARENA_REWARD_WEEKLY_TAB]: view('cross_arena_reward_view', 'btn_tab1', () =>
    arena().GetCrossArenaRewardWeeklyRemind(),
  ),
  [Type.CROSS_ARENA_REWARD_DAILY_BTN]: view('cross_arena_base_view', 'btn_daily_reward', () =>
    arena().GetCrossArenaRewardDailyRemind(),
  ),
  [Type.CROSS_ARENA_REWARD_WEEKLY_BTN]: view('cross_arena_base_view', 'btn_week_reward', () =>
    arena().GetCrossArenaRewardWeeklyRemind(),
  ),
  [Type.CROSS_ARENA_NEW_CHALLENGE_LOG_BTN]: view('cross_arena_challenge_view', 'btn_log', () =>
    arena().GetCrossArenaLogRemind(),
  ),
  [Type.TRIAL_TOWER_BTN]: main('icon_trial_tower', () => tower().GetRemind(), IconType.TrialTower),
  [Type.ICON_ADENTURE]: main('icon_adventure', () => adventure().GetRemind(), IconType.Invalid, {
    remind_pos: [120, 25],
  }),
  [Type.ADENTURE_RECEIVE]: view('ChanceView', 'receive_btn', () => adventure().GetChanceRemind()),

  [Type.BENEFIT_CARD_BTN]: main('btn_benefit_card', () => welfare().GetBenefitCardRemind()),
  [Type.LEVEL_INVERST]: tab('GiftPackageBGView', 'LevelInverstView', () => gifts().GetLevelInverstRemind(), {
    remind_pos: [150, 15],
  }),
  [Type.BOX_INVERST]: tab('GiftPackageBGView', 'BoxInverstView', () => gifts().GetBoxInverstRemind(), {
    remind_pos: [150, 15],
  }),
  [Type.DAILY_GIFT]: tab('GiftPackageBGView', 'DailyGiftPacksView', () => gifts().GetDailyGiftRemind(), {
    remind_pos: [150, 15],
  }),

  [Type.MAIN_NAVIGATE_ICON_WAR_ORDER]: main('icon_war_order', () => war_order().GetRemind()),

  [Type.KAIFU_SEVEN_DAY_SIGN]: tab(
    'KaifuActivityBGView',
    'KaifuSevenDaySignupView',
    () => opening().GetSevenDayRemind(),
    { remind_pos: [150, 15] },
  ),
  [Type.KAIFU_ACTIVITY_BOX_OPEN_REWARD]: tab(
    'KaifuActivityBGView',
    'KaifuBoxOpenRewardView',
    () => opening().GetBoxOpenRewardRemind(),
    { remind_pos: [150, 15] },
  ),
  [Type.KAIFU_RANK_TARGET]: tab('KaifuRankBGView_1', 'KaifuRankTargetView', () => rank_race().GetTargetRemind(), {
    remind_pos: [120, 20],
  }),
  [Type.KAIFU_RANK_TARGET_WITH_GIFT]: tab(
    'KaifuRankBGView',
    'KaifuRankTargetView',
    () => rank_race().GetTargetRemind(),
    {
      remind_pos: [120, 20],
    },
  ),
  [Type.KAIFU_RANK_GIFT]: tab('KaifuRankBGView', 'KaifuRankGiftView', () => rank_race().GetGiftRemind(), {
    remind_pos: [120, 20],
  }),
  [Type.KAIFU_RANK_DRAW]: tab('KaifuRankBGView', 'KaiFuRankDrawView', () => rank_race().GetDrawRemind(), {
    remind_pos: [120, 20],
  }),
  [Type.KAIFU_RANK_DRAW_TASK_BTN]: view('KaiFuRankDrawView', 'btn_check_task', () => rank_race().GetTaskRemind()),

  [Type.ACTIVITY_WEEK_TASK_TAB]: tab('ActivityWeekTabView', 'ActivityWeekTaskView', () => week().GetTaskRemind(), {
    remind_pos: [150, 15],
  }),
  [Type.ACTIVITY_WEEK_LEVEL_TAB]: tab(
    'ActivityWeekTabView',
    'ActivityWeekLevelView',
    () => week().GetLevelRewardRemind(),
    { remind_pos: [150, 15] },
  ),
  [Type.ACTIVITY_WEEK_SHOP_TAB]: tab('ActivityWeekTabView', 'ActivityWeekShopView', () => week().GetShopRemind(), {
    remind_pos: [150, 15],
  }),
  [Type.WEEKLY_LIVENESS_TASK_TAB]: tab(
    'WeeklyLivenessTabView',
    'WeeklyLivenessTaskView',
    () => liveness().GetTaskRemind(),
    { remind_pos: [150, 15] },
  ),
  [Type.WEEKLY_LIVENESS_LEVEL_TAB]: tab(
    'WeeklyLivenessTabView',
    'WeeklyLivenessLevelView',
    () => liveness().GetLevelRewardRemind(),
    { remind_pos: [150, 15] },
  ),
  [Type.WEEKLY_LIVENESS_SHOP_TAB]: tab(
    'WeeklyLivenessTabView',
    'WeeklyLivenessShopView',
    () => liveness().GetShopRemind(),
    { remind_pos: [150, 15] },
  ),

  [Type.MAIN_NAVIGATE_ICON_TRADE]: main('icon_trade', () => trade().GetRemind(), IconType.Trade),
  [Type.TRADE_TASK_TAB]: tab('trade_bg_view', 'TradeTaskView', () => trade().GetTaskRemind()),
  [Type.RACE_ACTIVITY_MAIN_ICON]: main('icon_race_activity', () => race().GetRemind(), IconType.RaceActivity),
  [Type.RACE_ACTIVITY_TASK_TAB]: tab('race_bg_view', 'RaceActivityTaskView', () => race().GetTaskRemind()),
  [Type.RACE_ACTIVITY_ENTER_TAB]: tab('race_bg_view', 'RaceActivityEnterView', () => race().GetDailyRewardRemind()),

  [Type.ICON_SHARE_ACTIVITY]: main('icon_share_activity', () => invites().GetShareActivityRemind(), IconType.Mail),
  [Type.ICON_INVITE_GIFT]: main('icon_invite_gift', () => invites().GetInvitationGiftRemind(), IconType.Mail),
  [Type.ICON_RENAME]: main('btn_rename', () => settings().NeedRenameRemind(), IconType.Invalid, {
    deltal_pos: [-20, -5],
  }),
}
