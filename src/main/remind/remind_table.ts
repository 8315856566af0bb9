import { feature } from '../../core/feature'
import { FunctionRemindType as Type } from '../../declarations/FunctionRemindType'
import { IconType } from '../../declarations/IconType'

/** Off, on, or a count that the dot shows. */
export type RemindState = boolean | number | null | undefined
/** The dot's middle on its widget, or its distances from the widget's right and top edges. */
interface RemindPlace {
  remind_pos?: readonly [x: number, y: number]
  deltal_pos?: readonly [right: number, top: number]
}

interface Remind extends RemindPlace {
  get_state_func(): RemindState
}
interface MainRemind extends Remind {
  sort: 'main'
  parent_comp_name: string
  /** The icon that must show; `Invalid` for none. */
  mainui_icon_id: IconType
}
interface TabRemind extends Remind {
  sort: 'tab'
  common_view_key: string
  tab_view_key: string
}
interface ViewRemind extends Remind {
  sort: 'view'
  view_key: string
  parent_comp_name: string
}
export type RemindConfig = MainRemind | TabRemind | ViewRemind

/** The class that answers and its method. A feature that isn't built has nothing to remind of. */
type Check = `${string}.${string}`

function Ask(check: Check): RemindState {
  const [name, method] = check.split('.') as [string, string]
  return feature(name)?.[method]?.()
}

/** The first answer that isn't "off" counts. */
const asking = (checks: Check | Check[]) => (): RemindState => {
  for (const check of [checks].flat()) {
    const state = Ask(check)
    if (state) return state
  }
  return false
}

const main = (
  parent_comp_name: string,
  checks: Check | Check[],
  mainui_icon_id = IconType.Invalid,
  place?: RemindPlace,
): MainRemind => ({ sort: 'main', parent_comp_name, mainui_icon_id, get_state_func: asking(checks), ...place })

const tab = (common_view_key: string, tab_view_key: string, check: Check, place?: RemindPlace): TabRemind => ({
  sort: 'tab',
  common_view_key,
  tab_view_key,
  get_state_func: asking(check),
  ...place,
})

const view = (view_key: string, parent_comp_name: string, check: Check, place?: RemindPlace): ViewRemind => ({
  sort: 'view',
  view_key,
  parent_comp_name,
  get_state_func: asking(check),
  ...place,
})

/** Where each dot sits and who knows whether it shows. */
export const remind_table: Record<Type, RemindConfig> = {
  [Type.MAIN_NAVIGATE_ICON_NEW_FUNCTION_PREVIEW]: main(
    'icon_new_function_preview',
    'NewFunctionNoticeCtrl.GetNewFunctionPreviewRemind',
  ),
  [Type.MAIN_NAVIGATE_ICON_OTHER_ICON]: main('icon_other', 'MainNavigate.GetOtherIconRemind'),

  [Type.BOX_UPGRADE_SUB_LEVEL]: view('BoxRewardView', 'buy_btn', 'Box.GetBuyBtnRemind'),
  [Type.BOX_UPGRADE_LEVEL_MAIN_NAVIGATE]: main('btn_level_bg', 'Box.GetUpgradeMainNavigateRemind'),
  [Type.BOX_UPGRADE_LEVEL]: view('BoxRewardView', 'upgrade_btn', 'Box.GetUpgradeBtnRemind'),
  [Type.BOX_UPGRADE_SPEED_UP]: view('BoxRewardView', 'speed_up_btn', 'Box.GetSpeedUpBtnRemind'),
  [Type.BOX_AUTO_OPEN_UNLOCK_MAIN_VIEW]: main(
    'btn_box_setting',
    'Box.GetAutoOpenMainNavigateRemind',
    IconType.Invalid,
    { remind_pos: [75, 0] },
  ),
  [Type.BOX_AUTO_OPEN_SETTING_VIEW]: view('BoxOpenSettingDialog', 'btn_start', 'Box.GetAutoOpenSettingViewRemind'),

  [Type.SHOP_AD_GOLD]: tab('ShopBaseView', 'FirstChargeDoubleShopView', 'ShopCtrl.GetGoldShopRemind'),
  [Type.SHOP_AD_COIN]: tab('ShopBaseView', 'BuyGoldShopView', 'ShopCtrl.GetCoinShopRemind'),
  [Type.MAIN_NAVIGATE_SHOP]: main('icon_shop', 'ShopCtrl.GetRemind', IconType.Shop),

  [Type.WING_UPGRADE_MAIN_NAVIGATE]: main('icon_wing', 'Wing.GetRemind', IconType.Wing),
  [Type.WING_UPGRADE]: view('WingUpgradeView', 'btn_upgrade_1', 'Wing.GetUpgradeRemind'),
  [Type.WING_UPGRADE_TAP_VIEW]: tab('wing_main_page_view', 'WingUpgradeView', 'Wing.GetUpgradeRemind'),
  [Type.WING_UPGRADE_STAGE]: view('WingUpgradeView', 'btn_upgrade', 'Wing.GetUpgradeRemind'),
  [Type.WING_FACADE_TAP_VIEW]: tab('wing_main_page_view', 'WingFacadeView', 'Wing.GetFacadeRemind'),
  [Type.ROLE_HANDBOOK_BTN]: main('icon_handbook', 'RoleTitleCtrl.GetHandBookRemind', IconType.HandBook),
  [Type.ROLE_HANDBOOK_TAB]: tab('role_title_main_page_view', 'RoleHandbookView', 'RoleTitleCtrl.GetHandBookTabRemind'),
  [Type.ROLE_TITLE_TAB]: tab('role_title_main_page_view', 'RoleTitleView', 'RoleTitleCtrl.GetRoleTitleTabRemind'),

  [Type.MOUNT_MAIN_NAVIGATE]: main('icon_mount', 'MountCtrl.GetRemind', IconType.Mount),
  [Type.MOUNT_BASE_VIEW]: tab('MountBaseTabView', 'MountBaseView', 'MountCtrl.GetMountBaseRemind'),
  [Type.MOUNT_EXPLORE_VIEW]: tab('MountBaseTabView', 'MountExploreView', 'MountCtrl.GetMountExploreRemind'),
  [Type.MOUNT_DRAW_VIEW]: tab('MountBaseTabView', 'MountDrawView', 'MountCtrl.GetMountDrawRemind'),
  [Type.MOUNT_FACADE]: tab('MountBaseTabView', 'MountAvatarView', 'MountCtrl.GetFacadeRemind'),

  [Type.HUNTING_MAINUI_ICON]: main('icon_hunting', 'PetCtrl.GetHuntingRemind', IconType.Huntting),
  [Type.HUNTING_HUNT_UNLOCK_BTN]: view('PetMainView', 'btn_place', 'PetCtrl.GetHuntUnlockRemind'),
  [Type.HUNTING_HUNT_UNLOCK_TAB]: tab('PetHuntUnlockViewBG', 'PetHuntUnlockView', 'PetCtrl.GetHuntUnlockRemind'),
  [Type.HUNTING_HUNT_UNLOCK]: view('PetHuntUnlockView', 'unlock_btn', 'PetCtrl.GetHuntUnlockRemind'),
  [Type.HUNTING_ILLUSTARTE]: view('PetMainView', 'btn_book', 'PetCtrl.GetIllustrateRemind'),
  [Type.HUNTING_LIMIT_HUNT]: view('PetMainView', 'btn_party', 'PetCtrl.GetLimitHuntRemind'),
  [Type.HUNTING_GIFT_ICON]: view('PetMainView', 'btn_gift', 'PetCtrl.GetGiftIconRemind'),
  [Type.HUNTING_MONTH_CARD_TAB]: tab('PetGiftPacksBGView', 'PetBenefitCardView', 'PetCtrl.GetMonthCardRemind', {
    remind_pos: [110, 0],
  }),
  [Type.HUNTING_HOME_UPGRADE_MAIN_VIEW]: view('PetMainView', 'img_grid_5', 'PetCtrl.GetPetHomeRemind'),
  [Type.HUNTING_HOME_UPGRADE_HOME_VIEW]: view('PetHomeView', 'btn_upgrade', 'PetCtrl.GetPetHomeRemind'),
  [Type.HUNTING_HOME_UPGRADE_SUB]: view('PetHomeUpgradeView', 'btn_buy', 'PetCtrl.GetUpgradeSubRemind'),
  [Type.HUNTING_HOME_UPGRADE]: view('PetHomeUpgradeView', 'btn_upgrade', 'PetCtrl.GetUpgradeRemind'),
  [Type.HUNTING_HOME_UPGRADE_SPEED_UP]: view('PetHomeUpgradeView', 'btn_speed_up', 'PetCtrl.GetUpgradeSpeedUpRemind'),
  [Type.HUNTING_TOOLS_TASK_FINISH]: tab('pet_tools_tab_view', 'PetToolsBreakView', 'PetCtrl.GetToolsBreakRemind'),
  [Type.HUNTING_DAILY_GIFT_TAB]: tab('PetGiftPacksBGView', 'PetGiftPacksView', 'PetCtrl.GetDailyGiftRemind', {
    remind_pos: [110, 0],
  }),

  [Type.MAIN_NAVIGATE_ICON_PET]: main('icon_pet', 'FightPetCtrl.GetRemind', IconType.Pet),
  [Type.FIGHT_PET_BASE]: tab('fight_pet_tab_view', 'FightPetBaseView', 'FightPetCtrl.GetBaseRemind'),
  [Type.FIGHT_PET_ILLUSTRATE]: view('FightPetBaseView', 'btn_illustrate', 'FightPetCtrl.GetIlluStrateRemind'),
  [Type.FIGHT_PET_EXCHANGE]: view('FightPetBaseView', 'btn_exchange', 'FightPetCtrl.GetExchangeRemind'),
  [Type.FIGHT_PET_UPGRADE]: tab('fight_pet_tab_view', 'FightPetUpgradeView', 'FightPetCtrl.GetUpgradeTabRemind'),
  [Type.FIGHT_PET_FB_REWARD]: view('FightPetExploreBaseView', 'btn_fb_reward', 'FightPetCtrl.GetExploreRewardRemind'),
  [Type.MAIN_NAVIGATE_EXPLORE]: main('icon_explore', 'FightPetCtrl.GetExploreRemind', IconType.Explore),
  [Type.FIGHT_PET_COMPOSE]: tab('fight_pet_tab_view', 'FightPetRuneComposeView', 'FightPetCtrl.GetRuneComposeRemind'),

  [Type.MAIN_NAVIGATE_ICON_STONE]: main('icon_gem', 'StarStoneCtrl.GetRemind', IconType.StarStone),
  [Type.STAR_STONE_BY_STONE_TAB]: tab(
    'star_stone_tab_view',
    'StarStonePurchaseStoneView',
    'StarStoneCtrl.GetPurchaseStoneRemind',
    { remind_pos: [120, 20] },
  ),
  [Type.STAR_STONE_CAN_SET_TAB]: tab('star_stone_tab_view', 'StarStoneMainView', 'StarStoneCtrl.GetStoneSetRemind'),

  [Type.GEMSTONE_TAB]: view('chance_main_page_view', 'btn_tab_1', 'GemstoneCtrl.GetFbBaseRemind'),
  [Type.GEMSTONE_DAILY_REWARD]: view('GemstoneFbView', 'daily_reward_btn', 'GemstoneCtrl.GetDailyRrewardRemind'),
  [Type.GEMSTONE_MAIN_ICON]: main('icon_gemstone', 'GemstoneCtrl.GetGemstoneRemind'),
  [Type.GEMSTONE_MAIN_TAB]: tab('GemstoneBGView', 'GemstoneBaseView', 'GemstoneCtrl.GetGemstoneRemind'),

  [Type.TREASURE_OWN_FREE_COUNT_MAIN_NAVIGATE]: main(
    'icon_roll',
    'TreasureCtrl.GetMainNavigateTreasureViewRemind',
    IconType.Roll,
  ),
  [Type.TREASURE_OWN_FREE_COUNT]: view('TreasureView', 'btn_add', 'TreasureCtrl.GetTreasureViewRemind'),
  [Type.TOTEMS_BTN]: main('icon_totems', 'TotemsCtrl.GetRemind', IconType.Totems),

  [Type.MANOR_MAINUI_ICON]: main('icon_home', 'ManorCtrl.GetManorRemind', IconType.Home),
  [Type.MANOR_BACK_HOME]: view('ManorMainView', 'btn_go_back_home', 'ManorCtrl.GetManorRemind'),
  [Type.MANOR_REFRESH_RESOURCE]: view('ManorMainView', 'btn_refresh', 'ManorCtrl.GetFreeResourceRefreshRemind'),
  [Type.MANOR_SNATCH_RECORD]: view('ManorMainView', 'btn_log', 'ManorCtrl.GetSnatchRecordRemind'),
  [Type.MANOR_FREE_REFRESH_RESOURCE]: view(
    'ManorRefreshResourceDialog',
    'left_btn',
    'ManorCtrl.GetFreeResourceRefreshRemind',
    { deltal_pos: [-10, -10] },
  ),
  [Type.MANOR_HOME_BTN]: view('ManorMainView', 'btn_home', 'ManorCtrl.GetManorHomeRemind'),
  [Type.MANOR_UPGRADE_BTN]: view('ManorHomeView', 'btn_upgrade_home', 'ManorCtrl.GetManorHomeUpgradeRemind', {
    deltal_pos: [-10, -10],
  }),
  [Type.MANOR_BUY_WORKER]: view('ManorHomeView', 'btn_buy_worker', 'ManorCtrl.GetManorBuyWorkerRemind', {
    deltal_pos: [-10, -10],
  }),
  [Type.MANOR_BUILDING_BTN]: view('ManorMainView', 'btn_train', 'ManorCtrl.GetManorBuildingUpgradeRemind'),
  [Type.MANOR_TREASUREPOOL_BTN]: view('ManorMainView', 'btn_treasurepool', 'ManorCtrl.GetTreasurePoolRemind'),

  [Type.MAIN_NAVIGATE_BTN_MENU]: main('btn_menu', [
    'MailCtrl.GetRemind',
    'InviteFriendCtrl.GetShareActivityRemind',
    'InviteFriendCtrl.GetInvitationGiftRemind',
  ]),
  [Type.ICON_MAIL]: main('icon_mail', 'MailCtrl.GetRemind', IconType.Mail),

  [Type.ARMY_MAIN_NAVIGATE]: main('icon_army', 'ArmyCtrl.GetArmyRemind', IconType.Army),
  [Type.ARMY_ASSIST_BTN]: view('ArmyBaseView', 'btn_help', 'ArmyCtrl.GetArmyAssistRemind'),
  [Type.ARMY_BOSS_BTN]: view('ArmyBaseView', 'btn_boss', 'ArmyCtrl.GetArmyBossRemind'),
  [Type.ARMY_MEMBER_BTN]: view('ArmyBaseView', 'btn_member', 'ArmyCtrl.GetArmyApplyRemind'),
  [Type.ARMY_APPLY_LIST_BTN]: view('ArmyMemberListView', 'btn_apply_list', 'ArmyCtrl.GetArmyApplyRemind'),
  [Type.ARMY_TASK_BTN]: view('ArmyBaseView', 'btn_task', 'ArmyCtrl.GetArmyTaskRemind'),
  [Type.ARMY_SKILL_BTN]: view('ArmyBaseView', 'btn_skill', 'ArmyCtrl.GetArmySkillRemind'),

  [Type.FIELD_BOSS_MOP_UP_COUNT]: main('icon_elite_boss', 'FieldBoss.GetRemind', IconType.EliteBoss),
  [Type.ARENA_MAIN_NAVIGATE]: main('icon_pk', 'ArenaCtrl.GetArenaRemind', IconType.Arena1),
  [Type.ARENA_MAIN_NAVIGATE_1]: main('icon_arena', 'ArenaCtrl.GetArenaLocalRemind', IconType.Arena2),
  [Type.ARENA_MAIN_NAVIGATE_2]: main('icon_arena_cross', 'ArenaCtrl.GetArenaCrossRemind', IconType.ArenaCross),
  [Type.ARENA_REWARD_STATUS]: tab('arena_tab_view', 'arena_reward_view', 'ArenaCtrl.GetArenaRewardRemind'),
  [Type.ARENA_NEW_CHALLENGE]: tab('arena_tab_view', 'arena_challenge_view', 'ArenaCtrl.GetArenaChallengeRemind'),
  [Type.ARENA_REWARD_DAILY_TAB]: view('arena_reward_view', 'btn_tab0', 'ArenaCtrl.GetArenaRewardDailyRemind'),
  [Type.ARENA_REWARD_WEEKLY_TAB]: view('arena_reward_view', 'btn_tab1', 'ArenaCtrl.GetArenaRewardWeeklyRemind'),
  [Type.ARENA_REWARD_DAILY_BTN]: view('arena_base_view', 'btn_daily_reward', 'ArenaCtrl.GetArenaRewardDailyRemind'),
  [Type.ARENA_REWARD_WEEKLY_BTN]: view('arena_base_view', 'btn_week_reward', 'ArenaCtrl.GetArenaRewardWeeklyRemind'),
  [Type.ARENA_NEW_CHALLENGE_LOG_BTN]: view('arena_challenge_view', 'btn_log', 'ArenaCtrl.GetArenaLogRemind'),
  [Type.CROSS_ARENA_REWARD_STATUS]: tab(
    'cross_arena_tab_view',
    'cross_arena_reward_view',
    'ArenaCtrl.GetCrossArenaRewardRemind',
  ),
  [Type.CROSS_ARENA_NEW_CHALLENGE]: tab(
    'cross_arena_tab_view',
    'cross_arena_challenge_view',
    'ArenaCtrl.GetCrossArenaChallengeRemind',
  ),
  [Type.CROSS_ARENA_REWARD_DAILY_TAB]: view(
    'cross_arena_reward_view',
    'btn_tab0',
    'ArenaCtrl.GetCrossArenaRewardDailyRemind',
  ),
  [Type.CROSS_ARENA_REWARD_WEEKLY_TAB]: view(
    'cross_arena_reward_view',
    'btn_tab1',
    'ArenaCtrl.GetCrossArenaRewardWeeklyRemind',
  ),
  [Type.CROSS_ARENA_REWARD_DAILY_BTN]: view(
    'cross_arena_base_view',
    'btn_daily_reward',
    'ArenaCtrl.GetCrossArenaRewardDailyRemind',
  ),
  [Type.CROSS_ARENA_REWARD_WEEKLY_BTN]: view(
    'cross_arena_base_view',
    'btn_week_reward',
    'ArenaCtrl.GetCrossArenaRewardWeeklyRemind',
  ),
  [Type.CROSS_ARENA_NEW_CHALLENGE_LOG_BTN]: view(
    'cross_arena_challenge_view',
    'btn_log',
    'ArenaCtrl.GetCrossArenaLogRemind',
  ),
  [Type.TRIAL_TOWER_BTN]: main('icon_trial_tower', 'TrialTowerCtrl.GetRemind', IconType.TrialTower),
  [Type.ICON_ADENTURE]: main('icon_adventure', 'ChanceCtrl.GetRemind', IconType.Invalid, { remind_pos: [120, 25] }),
  [Type.ADENTURE_RECEIVE]: view('ChanceView', 'receive_btn', 'ChanceCtrl.GetChanceRemind'),

  [Type.BENEFIT_CARD_BTN]: main('btn_benefit_card', 'WelfareCtrl.GetBenefitCardRemind'),
  [Type.LEVEL_INVERST]: tab('GiftPackageBGView', 'LevelInverstView', 'GiftPackageCtrl.GetLevelInverstRemind', {
    remind_pos: [110, 0],
  }),
  [Type.BOX_INVERST]: tab('GiftPackageBGView', 'BoxInverstView', 'GiftPackageCtrl.GetBoxInverstRemind', {
    remind_pos: [110, 0],
  }),
  [Type.DAILY_GIFT]: tab('GiftPackageBGView', 'DailyGiftPacksView', 'GiftPackageCtrl.GetDailyGiftRemind', {
    remind_pos: [110, 0],
  }),

  [Type.MAIN_NAVIGATE_ICON_WAR_ORDER]: main('icon_war_order', 'WarOrderCtrl.GetRemind'),

  [Type.KAIFU_SEVEN_DAY_SIGN]: tab(
    'KaifuActivityBGView',
    'KaifuSevenDaySignupView',
    'KaifuActivityCtrl.GetSevenDayRemind',
    { remind_pos: [150, 15] },
  ),
  [Type.KAIFU_ACTIVITY_BOX_OPEN_REWARD]: tab(
    'KaifuActivityBGView',
    'KaifuBoxOpenRewardView',
    'KaifuActivityCtrl.GetBoxOpenRewardRemind',
    { remind_pos: [150, 15] },
  ),
  [Type.KAIFU_RANK_TARGET]: tab('KaifuRankBGView_1', 'KaifuRankTargetView', 'KaifuRankCtrl.GetTargetRemind', {
    remind_pos: [120, 20],
  }),
  [Type.KAIFU_RANK_TARGET_WITH_GIFT]: tab('KaifuRankBGView', 'KaifuRankTargetView', 'KaifuRankCtrl.GetTargetRemind', {
    remind_pos: [120, 20],
  }),
  [Type.KAIFU_RANK_GIFT]: tab('KaifuRankBGView', 'KaifuRankGiftView', 'KaifuRankCtrl.GetGiftRemind', {
    remind_pos: [120, 20],
  }),
  [Type.KAIFU_RANK_DRAW]: tab('KaifuRankBGView', 'KaiFuRankDrawView', 'KaifuRankCtrl.GetDrawRemind', {
    remind_pos: [120, 20],
  }),
  [Type.KAIFU_RANK_DRAW_TASK_BTN]: view('KaiFuRankDrawView', 'btn_check_task', 'KaifuRankCtrl.GetTaskRemind'),

  [Type.ACTIVITY_WEEK_TASK_TAB]: tab('ActivityWeekTabView', 'ActivityWeekTaskView', 'ActivityWeekCtrl.GetTaskRemind', {
    remind_pos: [150, 15],
  }),
  [Type.ACTIVITY_WEEK_LEVEL_TAB]: tab(
    'ActivityWeekTabView',
    'ActivityWeekLevelView',
    'ActivityWeekCtrl.GetLevelRewardRemind',
    { remind_pos: [150, 15] },
  ),
  [Type.ACTIVITY_WEEK_SHOP_TAB]: tab('ActivityWeekTabView', 'ActivityWeekShopView', 'ActivityWeekCtrl.GetShopRemind', {
    remind_pos: [150, 15],
  }),
  [Type.WEEKLY_LIVENESS_TASK_TAB]: tab(
    'WeeklyLivenessTabView',
    'WeeklyLivenessTaskView',
    'WeeklyLivenessCtrl.GetTaskRemind',
    { remind_pos: [150, 15] },
  ),
  [Type.WEEKLY_LIVENESS_LEVEL_TAB]: tab(
    'WeeklyLivenessTabView',
    'WeeklyLivenessLevelView',
    'WeeklyLivenessCtrl.GetLevelRewardRemind',
    { remind_pos: [150, 15] },
  ),
  [Type.WEEKLY_LIVENESS_SHOP_TAB]: tab(
    'WeeklyLivenessTabView',
    'WeeklyLivenessShopView',
    'WeeklyLivenessCtrl.GetShopRemind',
    { remind_pos: [150, 15] },
  ),

  [Type.MAIN_NAVIGATE_ICON_TRADE]: main('icon_trade', 'TradeCtrl.GetRemind', IconType.Trade),
  [Type.TRADE_TASK_TAB]: tab('trade_bg_view', 'TradeTaskView', 'TradeCtrl.GetTaskRemind'),
  [Type.RACE_ACTIVITY_MAIN_ICON]: main('icon_race_activity', 'RaceActvityCtrl.GetRemind', IconType.RaceActivity),
  [Type.RACE_ACTIVITY_TASK_TAB]: tab('race_bg_view', 'RaceActivityTaskView', 'RaceActvityCtrl.GetTaskRemind'),
  [Type.RACE_ACTIVITY_ENTER_TAB]: tab('race_bg_view', 'RaceActivityEnterView', 'RaceActvityCtrl.GetDailyRewardRemind'),

  [Type.ICON_SHARE_ACTIVITY]: main('icon_share_activity', 'InviteFriendCtrl.GetShareActivityRemind', IconType.Mail),
  [Type.ICON_INVITE_GIFT]: main('icon_invite_gift', 'InviteFriendCtrl.GetInvitationGiftRemind', IconType.Mail),
  [Type.ICON_RENAME]: main('btn_rename', 'SettingCrtl.NeedRenameRemind', IconType.Invalid, { deltal_pos: [-20, -5] }),
}
