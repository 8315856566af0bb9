import { MountTab } from '../../../declarations/features/mounts'
import { PetTab } from '../../../declarations/features/pets'
import { StarStoneViewType } from '../../../declarations/features/StarStoneViewType'
import { WingTab } from '../../../declarations/features/wings'
import { Goal } from '../../../declarations/goals'
import { IconType } from '../../../declarations/IconType'
import { PublicClass } from '../../../declarations/PublicClass'
import { CommonShopViewIndex } from '../../../declarations/shop'
import { UICreater } from '../../base/UICreater'

/** Where a goal is reached: the feature that must be open, and how its screen opens. */
type Jump = readonly [gate: IconType | null, open: () => void]

const WEAPON = 0

/** The main screen: it lies under every window, so nothing needs to open. */
const hub: Jump = [null, () => {}]
const box_level: Jump = [null, () => PublicClass.Box.GetInstance().OpenBoxRewardInfoView()]
const manor: Jump = [IconType.Home, () => PublicClass.ManorCtrl.GetInstance().OpenManorMainView()]
const hunting: Jump = [IconType.Huntting, () => PublicClass.PetCtrl.GetInstance().OpenPetMainView()]
const arena: Jump = [IconType.Arena1, () => PublicClass.ArenaCtrl.GetInstance().OpenView(false)]
const bosses: Jump = [IconType.EliteBoss, () => PublicClass.FieldBoss.GetInstance().OpenFieldBossListDialog()]
const adventure: Jump = [IconType.Adventure, () => PublicClass.ChanceCtrl.GetInstance().OpenChanceView()]
const exploration: Jump = [IconType.Explore, () => PublicClass.FightPetCtrl.GetInstance().OpenExploreBaseView()]

const shop = (tab?: CommonShopViewIndex): Jump => [
  IconType.Shop,
  () => PublicClass.ShopCtrl.GetInstance().OpenView(tab),
]
const wings = (tab: WingTab): Jump => [IconType.Wing, () => PublicClass.Wing.GetInstance().OpenWingPageView(tab)]
/** Without a gate: the mounts say themselves that they are closed, and the caller's window closes all the same. */
const mount = (tab: MountTab): Jump => [null, () => PublicClass.MountCtrl.GetInstance().OpenView(tab)]
const stones = (tab: StarStoneViewType): Jump => [
  IconType.StarStone,
  () => PublicClass.StarStoneCtrl.GetInstance().OpenView(tab),
]
const pets = (tab: PetTab): Jump => [IconType.Pet, () => PublicClass.FightPetCtrl.GetInstance().OpenView(tab)]

/** A tab about the pet that fights. */
const fighter = (tab: PetTab): Jump => [
  IconType.Pet,
  () => {
    const ctrl = PublicClass.FightPetCtrl.GetInstance()
    ctrl.OpenView(ctrl.HaveBattleFightPet() ? tab : PetTab.Base)
  },
]

/** Who is in no army finds the list of armies. */
const army = (view_key: string): Jump => [
  IconType.Army,
  () => {
    const ctrl = PublicClass.ArmyCtrl.GetInstance()
    ctrl.OpenArmyView()
    if (ctrl.GetData().IsInArmy()) UICreater.OpenView(view_key)
  },
]

function OpenWeapon(): void {
  const weapon = PublicClass.MiniEquipmentCtrl.GetInstance().GetData().GetListEquipInfoClone(WEAPON)
  PublicClass.MainNavigate.GetInstance().OnClickEquip(weapon)
}

const cross_arena: Jump = [IconType.ArenaCross, () => PublicClass.ArenaCtrl.GetInstance().OpenView(true)]

/** By the item's id. Installations number their hourglasses, arena tickets and hunting items in one of two ways. */
const ITEM_JUMPS: Partial<Record<number, Jump>> = {
  2002: box_level,
  3002: box_level,
  2005: arena,
  3004: arena,
  2159: cross_arena,
  3005: cross_arena,
  2045: hunting,
  2047: hunting,
  2048: hunting,
}

const JUMPS: Record<Exclude<Goal, Goal.UseItem>, Jump | null> = {
  [Goal.TopUp]: shop(CommonShopViewIndex.RechargeDiamonShop),
  [Goal.SpendShells]: shop(),
  [Goal.LogIn]: null,
  [Goal.GainBox]: null,
  [Goal.SpendCoins]: hub,
  [Goal.OpenBox]: hub,
  [Goal.SellPiece]: hub,
  [Goal.FindMythicPiece]: hub,
  [Goal.BuyBoxStage]: box_level,
  [Goal.InjectSoul]: [IconType.InjectSoul, OpenWeapon],
  [Goal.CollectCart]: manor,
  [Goal.CollectCartOf]: manor,
  [Goal.CollectMysteryCart]: manor,
  [Goal.RaidCart]: manor,
  [Goal.RefreshCarts]: manor,
  [Goal.SearchNear]: manor,
  [Goal.Hunt]: hunting,
  [Goal.CatchAnimal]: hunting,
  [Goal.CatchFineAnimal]: hunting,
  [Goal.FinishOrder]: hunting,
  [Goal.EarnOrderStars]: hunting,
  [Goal.RefreshOrder]: hunting,
  [Goal.UseBait]: hunting,
  [Goal.SpendOnBait]: [IconType.Huntting, () => PublicClass.PetCtrl.GetInstance().OpenShopView()],
  [Goal.FightInArena]: arena,
  [Goal.WinInArena]: arena,
  [Goal.AvengeInArena]: arena,
  [Goal.RefreshArena]: arena,
  [Goal.ReachArenaScore]: arena,
  [Goal.GainArenaScore]: arena,
  [Goal.ChallengeBoss]: bosses,
  [Goal.SweepBoss]: bosses,
  [Goal.BeatOrSweepBoss]: bosses,
  [Goal.ReachTowerFloor]: [IconType.TrialTower, () => PublicClass.TrialTowerCtrl.GetInstance().OpenTrialTowerView()],
  [Goal.FightPass]: adventure,
  [Goal.WinPass]: adventure,
  [Goal.DrawTotems]: [IconType.Totems, () => PublicClass.TotemsCtrl.GetInstance().OpenTotemsMainView()],
  [Goal.RollForTreasure]: [IconType.Roll, () => PublicClass.TreasureCtrl.GetInstance().OpenTreasureView()],
  [Goal.UpgradeWings]: wings(WingTab.Upgrade),
  [Goal.AdvanceWings]: wings(WingTab.Upgrade),
  [Goal.ChargeWings]: wings(WingTab.Energy),
  [Goal.BuyStone]: stones(StarStoneViewType.BuyStone),
  [Goal.CombineStones]: stones(StarStoneViewType.Synthesis),
  [Goal.UpgradeMount]: mount(MountTab.Base),
  [Goal.GainMountFood]: mount(MountTab.Explore),
  [Goal.CollectMountFood]: mount(MountTab.Explore),
  [Goal.DrawMounts]: mount(MountTab.Draw),
  [Goal.BuyMount]: mount(MountTab.Draw),
  [Goal.HatchPet]: pets(PetTab.Base),
  [Goal.MergePets]: pets(PetTab.Base),
  [Goal.UpgradePet]: fighter(PetTab.Upgrade),
  [Goal.RerollPet]: fighter(PetTab.Aptitude),
  [Goal.ComposeRune]: pets(PetTab.RuneCompose),
  [Goal.GainRune]: exploration,
  [Goal.FightOnTrail]: exploration,
  [Goal.ClearTrailFloor]: exploration,
  [Goal.CollectExploreIncome]: exploration,
  [Goal.HaulFast]: exploration,
  [Goal.FightArmyBoss]: army('ArmyBossView'),
  [Goal.HelpWithBox]: army('ArmyAssistView'),
  [Goal.HelpWithRoom]: null,
  // The race's tasks close, and the draw is on the screen below them.
  [Goal.DrawInRankRace]: hub,
}

function GetJump(goal: Goal | undefined, param: number): Jump | null | undefined {
  if (goal === undefined) return null
  return goal === Goal.UseItem ? ITEM_JUMPS[param] : JUMPS[goal]
}

/** Some goals are reached nowhere in particular. */
export const HasJump = (goal: Goal | undefined, param = 0): boolean => !!GetJump(goal, param)

/** Opens the screen where a goal is reached, and tells whether the caller should close its own. A closed feature says why. */
export function JumpToGoal(goal: Goal | undefined, param = 0): boolean {
  const jump = GetJump(goal, param)
  if (!jump) return false
  const [gate, open] = jump
  if (gate !== null && !PublicClass.NewFunctionNoticeCtrl.GetInstance().CheckFunctionOpen(gate, true)) return false
  open()
  return true
}
