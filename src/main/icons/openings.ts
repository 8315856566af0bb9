/*
 * Pairs icons with the action that opens their feature and the sound that goes with it.
 * `IconOpenFunc.OpenByIconType` looks up the entry after it has found the feature open, runs
 * `open` and then plays `sound`. An icon without an entry is no error: the tap still counts as
 * handled, but nothing opens and no sound plays. Controllers are looked up inside the arrow
 * functions, so loading the table needs none of them to be ready.
 */
import { UISoundType } from '../../core/SoundManager'
import { IconType } from '../../declarations/IconType'
import { PublicClass } from '../../declarations/PublicClass'
import { PlatformAdapter } from '../../platform/PlatformAdapter'
import { CommunityLink } from './community'

/**
 * One entry of the table. It holds no condition of its own: whether the feature is open, and
 * whether paying is possible for BenefitCard and WarOrder, is settled by the caller first.
 */
interface Opening {
  /**
   * Takes no arguments and returns nothing, so an action that needs a choice has it fixed in its
   * entry, as Arena2 passes `false` and ArenaCross passes `true` to the same method.
   */
  open(): void
  /**
   * Played after `open` returns; if `open` throws, the sound is not reached.
   */
  sound: UISoundType
}

/**
 * Destructuring goes by the member names of the enum, so their spelling here must match it
 * exactly.
 */
const { UI_NORMAL, UI_MIAN_ACTIVITY, UI_MIAN_ADVENTURE, UI_MAIN_TAB, UI_MAIN_LEFT } = UISoundType

/**
 * Takes the sound first so that the short argument leads each line of the table. The function is
 * only stored here and runs at the tap.
 */
const opening = (sound: UISoundType, open: () => void): Opening => ({ open, sound })
/**
 * The link is chosen at the tap, so the platform's language and the configured links are read at
 * that moment. An undefined link is passed on as an empty string, because `CommunityLink` may
 * return undefined.
 */
const page = (icon: IconType) => opening(UI_MIAN_ACTIVITY, () => PlatformAdapter.OpenLink(CommunityLink(icon) ?? ''))

/** How each feature opens, once it may. Icons that features bring along themselves know it on their own. */
export const openings: Partial<Record<IconType, Opening>> = {
  [IconType.Mail]: opening(UI_NORMAL, () => PublicClass.MailCtrl.GetInstance().OpenMailMainView()),
  [IconType.Shop]: opening(UI_MIAN_ACTIVITY, () => PublicClass.ShopCtrl.GetInstance().OpenView()),
  [IconType.Mount]: opening(UI_MAIN_LEFT, () => PublicClass.MountCtrl.GetInstance().OpenView()),
  [IconType.StarStone]: opening(UI_MAIN_LEFT, () => PublicClass.StarStoneCtrl.GetInstance().OpenStarStoneMainView()),
  [IconType.Adventure]: opening(UI_MIAN_ADVENTURE, () => PublicClass.ChanceCtrl.GetInstance().OpenChanceView()),
  [IconType.TrialTower]: opening(UI_MAIN_TAB, () => PublicClass.TrialTowerCtrl.GetInstance().OpenTrialTowerView()),
  [IconType.EliteBoss]: opening(UI_MAIN_TAB, () => PublicClass.FieldBoss.GetInstance().OpenFieldBossListDialog()),
  [IconType.HandBook]: opening(UI_MAIN_LEFT, () => PublicClass.RoleTitleCtrl.GetInstance().OpenRoleTitleView()),
  [IconType.Roll]: opening(UI_MAIN_TAB, () => PublicClass.TreasureCtrl.GetInstance().OpenTreasureView()),
  [IconType.Army]: opening(UI_MAIN_TAB, () => PublicClass.ArmyCtrl.GetInstance().OpenArmyView()),
  [IconType.Huntting]: opening(UI_MAIN_TAB, () => PublicClass.PetCtrl.GetInstance().OpenPetMainView()),
  [IconType.Arena1]: opening(UI_MAIN_TAB, () => PublicClass.ArenaCtrl.GetInstance().OpenViewFromMainUI()),
  [IconType.Arena2]: opening(UI_MAIN_TAB, () => PublicClass.ArenaCtrl.GetInstance().OpenView(false)),
  [IconType.ArenaCross]: opening(UI_MAIN_TAB, () => PublicClass.ArenaCtrl.GetInstance().OpenView(true)),
  [IconType.Home]: opening(UI_MAIN_TAB, () => PublicClass.ManorCtrl.GetInstance().OpenManorMainView()),
  [IconType.Wing]: opening(UI_MAIN_LEFT, () => PublicClass.Wing.GetInstance().OpenWingPageView()),
  [IconType.Totems]: opening(UI_MAIN_LEFT, () => PublicClass.TotemsCtrl.GetInstance().OpenTotemsMainView()),
  [IconType.Exchange]: opening(UI_NORMAL, () => PublicClass.SettingCrtl.GetInstance().OpenSettingView()),
  [IconType.Setting]: opening(UI_NORMAL, () => PublicClass.SettingCrtl.GetInstance().OpenSettingView()),
  [IconType.Notice]: opening(UI_NORMAL, () => PublicClass.LoginPublicNoticeCtrl.GetInstance().OpenView()),
  [IconType.CustomerService]: opening(UI_NORMAL, () => PlatformAdapter.CustomerService()),
  [IconType.Trade]: opening(UI_MAIN_TAB, () => PublicClass.TradeCtrl.GetInstance().OpenView()),
  [IconType.Explore]: opening(UI_MAIN_TAB, () => PublicClass.FightPetCtrl.GetInstance().OpenExploreBaseView()),
  [IconType.Pet]: opening(UI_MAIN_LEFT, () => PublicClass.FightPetCtrl.GetInstance().OpenView()),
  [IconType.BenefitCard]: opening(UI_MIAN_ACTIVITY, () =>
    PublicClass.WelfareCtrl.GetInstance().OpenBenefitCardDialog(),
  ),
  [IconType.InvitationGift]: opening(UI_MIAN_ACTIVITY, () =>
    PublicClass.InviteFriendCtrl.GetInstance().OpenInvitationView(),
  ),
  [IconType.ShareActivity]: opening(UI_MIAN_ACTIVITY, () =>
    PublicClass.InviteFriendCtrl.GetInstance().OpenShareActivityDialog(),
  ),
  [IconType.WarOrder]: opening(UI_MIAN_ACTIVITY, () => PublicClass.WarOrderCtrl.GetInstance().OpenView()),
  [IconType.NewFunctionPreview]: opening(UI_MIAN_ACTIVITY, () =>
    PublicClass.NewFunctionNoticeCtrl.GetInstance().OpenNewFunctionPreviewView(),
  ),
  [IconType.IconFacebook]: page(IconType.IconFacebook),
  [IconType.IconWenjuan]: page(IconType.IconWenjuan),
  [IconType.IconDiscord]: page(IconType.IconDiscord),
  [IconType.Gemstone]: opening(UI_MIAN_ACTIVITY, () => PublicClass.GemstoneCtrl.GetInstance().OpenGemstoneView()),
  [IconType.RaceActivity]: opening(UI_MIAN_ACTIVITY, () => PublicClass.RaceActvityCtrl.GetInstance().OpenView()),
  [IconType.QuestionActivity]: opening(UI_MIAN_ACTIVITY, () =>
    PublicClass.QuestionActivityCtrl.GetInstance().OpenView(),
  ),
}
