/*
 * Turns deeds into progress on tasks. `RULES` names for each goal the deeds that matter and how
 * they count, and the loop below it inverts this into `COUNTS`, so that a deed leads straight to
 * its goals. `onProgress` listens to all deeds and hands an activity a function that computes a
 * task's new progress from its old one. Nothing is stored here: the activity keeps the progress
 * and applies the function to each of its tasks.
 */
import { Load } from '../../../assets/manor/goods'
import { Goal, type Goals, type Task } from '../../../src/declarations/goals'
import { GAME_COLOR } from '../../../src/declarations/items'
import { MoneyID } from '../../../src/declarations/money'
import type { Role } from '../../role'
import { Deed, onDeed } from './deeds'

/** A task's progress after a deed of which there were `num`, concerning `what`. */
type Count = (before: number, num: number, what: number, param: number) => number
/**
 * Without a count of its own, a rule adds up the numbers that its deeds report.
 */
type Rule = readonly [deeds: Deed | Deed[], count?: Count]

/** Messages carry 32 bits. */
const MOST = 2 ** 31 - 1

const sum: Count = (before, num) => before + num
/**
 * For deeds whose number is a position reached and not an amount: clearing floors 40 and 41 makes
 * 2, not 81.
 */
const times: Count = before => before + 1
/**
 * For standings: a score of 1100 followed by 1050 stays at 1100.
 */
const best: Count = (before, num) => Math.max(before, num)
/**
 * Adds the deed's number only if its `what` fits; otherwise the progress stays as it was.
 */
const where =
  (fits: (what: number, param: number) => boolean): Count =>
  (before, num, what, param) =>
    fits(what, param) ? before + num : before
/**
 * The wanted value is fixed by the rule, whatever the task's parameter says.
 */
const only = (wanted: number) => where(what => what === wanted)
/**
 * The task names what it wants; a parameter of 0 or less accepts anything.
 */
const named = where((what, param) => param <= 0 || what === param)

/**
 * The type demands an entry for every goal, so a new goal can't be forgotten. Several goals may
 * share one deed and read it differently: a finished hunting order adds its number to one goal and
 * its stars, which come as `what`, to another. An empty list of deeds means that the goal never
 * advances.
 */
const RULES: Record<Goal, Rule> = {
  [Goal.TopUp]: [Deed.TopUp],
  [Goal.SpendShells]: [Deed.Spend, only(MoneyID.Gold)],
  [Goal.SpendCoins]: [Deed.Spend, only(MoneyID.Coin)],
  [Goal.UseItem]: [Deed.Spend, named],
  [Goal.LogIn]: [Deed.LogIn],
  [Goal.OpenBox]: [Deed.OpenBox],
  [Goal.GainBox]: [Deed.GainBox],
  [Goal.BuyBoxStage]: [Deed.BuyBoxStage],
  [Goal.SellPiece]: [Deed.SellPiece],
  [Goal.FindMythicPiece]: [Deed.FindPiece, where(quality => quality >= GAME_COLOR.G_COLOR_RED)],
  [Goal.InjectSoul]: [Deed.InjectSoul],
  [Goal.CollectCart]: [Deed.CollectCart],
  [Goal.CollectCartOf]: [Deed.CollectCart, named],
  [Goal.CollectMysteryCart]: [Deed.CollectCart, only(Load.Mystery)],
  [Goal.RaidCart]: [Deed.RaidCart],
  [Goal.RefreshCarts]: [Deed.RefreshCarts],
  [Goal.SearchNear]: [Deed.SearchNear],
  [Goal.Hunt]: [Deed.Hunt],
  [Goal.CatchAnimal]: [Deed.CatchAnimal],
  [Goal.CatchFineAnimal]: [Deed.CatchAnimal, where((quality, least) => quality >= least)],
  [Goal.FinishOrder]: [Deed.FinishHuntingOrder, named],
  [Goal.EarnOrderStars]: [Deed.FinishHuntingOrder, (before, _, stars) => before + stars],
  [Goal.RefreshOrder]: [Deed.RefreshHuntingOrder],
  [Goal.UseBait]: [Deed.UseBait],
  [Goal.SpendOnBait]: [Deed.SpendOnBait],
  [Goal.FightInArena]: [Deed.FightInArena],
  [Goal.WinInArena]: [Deed.WinInArena],
  [Goal.AvengeInArena]: [Deed.AvengeInArena],
  [Goal.RefreshArena]: [Deed.RefreshArena],
  [Goal.ReachArenaScore]: [Deed.ReachArenaScore, best],
  [Goal.GainArenaScore]: [Deed.GainArenaScore],
  [Goal.ChallengeBoss]: [Deed.ChallengeBoss],
  [Goal.SweepBoss]: [Deed.SweepBoss],
  [Goal.BeatOrSweepBoss]: [[Deed.BeatBoss, Deed.SweepBoss]],
  [Goal.ReachTowerFloor]: [Deed.ReachTowerFloor, best],
  [Goal.FightPass]: [Deed.FightPass],
  [Goal.WinPass]: [Deed.WinPass],
  [Goal.DrawTotems]: [Deed.DrawTotems],
  [Goal.RollForTreasure]: [Deed.RollForTreasure],
  [Goal.UpgradeWings]: [Deed.UpgradeWings],
  [Goal.AdvanceWings]: [Deed.ReachWingStep, times],
  [Goal.ChargeWings]: [Deed.ChargeWings],
  [Goal.BuyStone]: [Deed.BuyStone],
  [Goal.CombineStones]: [Deed.CombineStones],
  [Goal.UpgradeMount]: [Deed.UpgradeMount],
  [Goal.GainMountFood]: [Deed.GainMountFood],
  [Goal.CollectMountFood]: [Deed.CollectMountFood],
  [Goal.DrawMounts]: [Deed.DrawMounts],
  [Goal.BuyMount]: [Deed.BuyMount],
  [Goal.HatchPet]: [Deed.HatchPet],
  [Goal.MergePets]: [Deed.MergePets],
  [Goal.UpgradePet]: [Deed.UpgradePet],
  [Goal.RerollPet]: [Deed.RerollPet],
  [Goal.GainRune]: [Deed.GainRune],
  [Goal.ComposeRune]: [Deed.ComposeRune],
  [Goal.FightOnTrail]: [Deed.FightOnTrail],
  [Goal.ClearTrailFloor]: [Deed.ReachExploreFloor, times],
  [Goal.CollectExploreIncome]: [Deed.CollectExploreIncome],
  [Goal.HaulFast]: [Deed.HaulFast],
  [Goal.FightArmyBoss]: [Deed.FightArmyBoss],
  [Goal.HelpWithBox]: [Deed.HelpWithBox],
  // Tribes help with chests only.
  [Goal.HelpWithRoom]: [[]],
  [Goal.DrawInRankRace]: [Deed.DrawInRankRace],
}

/** For each deed the goals that it brings on, and how. */
const COUNTS = new Map<Deed, Map<Goal, Count>>()
// Object keys come back as strings, so the goal is made a number again; otherwise lookups by
// `Goal` would find nothing.
for (const [goal, [deeds, count = sum]] of Object.entries(RULES)) {
  // `flat` lets a rule name one deed or several. `Map.set` returns the map, so a deed's first goal
  // creates its map and later ones extend it.
  for (const deed of [deeds].flat()) COUNTS.set(deed, (COUNTS.get(deed) ?? new Map()).set(Number(goal), count))
}

/** Where a task stands after the deed, given where it stood. It is not held at its target. */
export type Advance = (task: Task, before: number) => number

/** Tells an activity of each deed of a player that may bring its tasks on. */
export function onProgress(goals: Goals, listener: (role: Role, advance: Advance) => void): void {
  onDeed((role, deed, num, what) => {
    const counts = COUNTS.get(deed)
    // Bots make no progress, and an activity isn't bothered with deeds that none of its goals
    // count.
    if (role.isBot || !counts || !goals.some(goal => counts.has(goal))) return
    // A task's type is an index into the activity's own `goals`, not a `Goal` itself, so the order
    // of that list matters. A task whose goal this deed doesn't concern gets its old progress
    // back.
    listener(role, ([type, param], before) => {
      const count = counts.get(goals[type]!)
      return count ? Math.min(MOST, count(before, num, what, param)) : before
    })
  })
}
