/*
 * Defines the war order's tasks: chains whose targets climb step by step, and a set of tasks for
 * each of the season's weeks. Both are built by task, which turns a goal into its place in
 * WAR_ORDER_GOALS. The names are keyed by that same number, so tasks and texts find each other
 * only while both go through typeOf.
 */
import type { WarOrderTask } from '../../src/declarations/features/war_order'
import { Goal, WAR_ORDER_GOALS } from '../../src/declarations/goals'
import { HOURGLASS } from '../hunting/lodge/goods'
import { say, type Words } from '../kit/recipe'
import { Load } from '../manor/goods'
import { WEEKS } from './seasons'

/**
 * Where a task has a param, {p0} is that param and {p1} the target, as in UseItem and
 * CollectCartOf; elsewhere {p0} is the target. Partial means the compiler won't notice a goal that
 * is used below without a name here.
 */
const names: Partial<Record<Goal, Words>> = {
  [Goal.TopUp]: say('充值{p0}贝壳', '儲值{p0}貝殼', 'Top up {p0} Shells'),
  [Goal.SpendShells]: say('花费{p0}贝壳', '花費{p0}貝殼', 'Spend {p0} Shells'),
  [Goal.UseItem]: say('使用{p1}个{p0}', '使用{p1}個{p0}', 'Use {p1} × {p0}'),
  [Goal.OpenBox]: say('开启{p0}个宝箱', '開啟{p0}個寶箱', 'Open {p0} chests'),
  [Goal.CollectCart]: say('在家园采集{p0}次', '在家園採集{p0}次', 'Bring {p0} carts to your hut'),
  [Goal.CollectCartOf]: say('在家园采集{p1}车{p0}', '在家園採集{p1}車{p0}', 'Bring home {p1} carts: {p0}'),
  [Goal.CatchAnimal]: say('捕获{p0}只猎物', '捕獲{p0}隻獵物', 'Catch {p0} animals'),
  [Goal.FinishOrder]: say('完成{p0}个狩猎订单', '完成{p0}個狩獵訂單', 'Finish {p0} hunting orders'),
  [Goal.FightInArena]: say('在竞技场挑战{p0}次', '在競技場挑戰{p0}次', 'Fight {p0} times in the Arena'),
  [Goal.WinInArena]: say('在竞技场获胜{p0}次', '在競技場獲勝{p0}次', 'Win {p0} times in the Arena'),
  [Goal.ChallengeBoss]: say('挑战首领{p0}次', '挑戰首領{p0}次', 'Challenge bosses {p0} times'),
  [Goal.DrawTotems]: say('图腾寻宝{p0}次', '圖騰尋寶{p0}次', 'Draw totems {p0} times'),
  [Goal.RollForTreasure]: say('夺宝掷骰{p0}次', '奪寶擲骰{p0}次', 'Roll for treasure {p0} times'),
  [Goal.UpgradeWings]: say('升级翅膀{p0}次', '升級翅膀{p0}次', 'Upgrade your wings {p0} times'),
  [Goal.InjectSoul]: say('为装备注灵{p0}次', '為裝備注靈{p0}次', 'Infuse equipment {p0} times'),
  [Goal.FightArmyBoss]: say('挑战部落首领{p0}次', '挑戰部落首領{p0}次', 'Fight the tribe boss {p0} times'),
  [Goal.BuyStone]: say('购买{p0}颗星石', '購買{p0}顆星石', 'Buy {p0} runestones'),
  [Goal.GainArenaScore]: say('在竞技场赢得{p0}积分', '在競技場贏得{p0}積分', 'Win {p0} Arena points'),
  [Goal.FightPass]: say('挑战冒险{p0}次', '挑戰冒險{p0}次', 'Fight {p0} times in Adventure'),
  [Goal.HelpWithBox]: say('协助族人升级宝箱{p0}次', '協助族人升級寶箱{p0}次', 'Help with {p0} tribe chests'),
  [Goal.GainMountFood]: say('获得{p0}坐骑口粮', '獲得{p0}坐騎口糧', 'Gain {p0} mount feed'),
  [Goal.LogIn]: say('登录{p0}天', '登入{p0}天', 'Log in on {p0} days'),
  [Goal.SweepBoss]: say('扫荡首领{p0}次', '掃蕩首領{p0}次', 'Sweep bosses {p0} times'),
}

/**
 * The place in the list is the type, so reordering WAR_ORDER_GOALS renumbers tasks and names
 * alike. A goal has to be in that list, since indexOf answers -1 for any other.
 */
const typeOf = (goal: Goal) => WAR_ORDER_GOALS.indexOf(goal)
/**
 * The entry puts param before target, though param comes last here because few tasks need it.
 */
const task = (goal: Goal, target: number, exp: number, param = 0): WarOrderTask => [typeOf(goal), param, target, exp]
/**
 * Each step pays 10 more than the one before, starting at 30: five targets pay 30, 40, 50, 60 and
 * 70, together 250.
 */
const chain = (goal: Goal, ...targets: number[]) => targets.map((target, step) => task(goal, target, 30 + 10 * step))

/**
 * Object.entries turns the numeric goals into strings, so Number has to bring them back before
 * indexOf, which compares strictly.
 */
export const taskNames: Record<number, Words> = Object.fromEntries(
  Object.entries(names).map(([goal, name]) => [typeOf(Number(goal)), name]),
)

/**
 * Targets must rise within a chain, as the pay depends on the step alone and not on the size of
 * the target.
 */
export const chains = [
  chain(Goal.OpenBox, 100, 500, 1500, 3000, 6000, 10_000),
  chain(Goal.LogIn, 2, 5, 10, 15, 20, 25),
  chain(Goal.FightPass, 10, 30, 60, 100, 150),
  chain(Goal.CollectCart, 5, 20, 50, 100, 200),
  chain(Goal.WinInArena, 3, 10, 30, 60, 100),
  chain(Goal.CatchAnimal, 10, 50, 150, 300, 600),
  chain(Goal.UpgradeWings, 5, 15, 30, 60),
  chain(Goal.SpendShells, 200, 1000, 3000, 6000, 10_000),
  chain(Goal.DrawTotems, 5, 15, 30, 60),
  chain(Goal.ChallengeBoss, 3, 10, 20, 40),
]

/** Each week asks for features that a role of that age has. */
const ownTasks = [
  [task(Goal.GainMountFood, 200, 80), task(Goal.InjectSoul, 5, 80), task(Goal.UseItem, 10, 80, HOURGLASS)],
  [task(Goal.FinishOrder, 8, 80), task(Goal.HelpWithBox, 5, 80), task(Goal.CollectCartOf, 5, 80, Load.Wood)],
  [task(Goal.BuyStone, 10, 80), task(Goal.FightArmyBoss, 5, 80), task(Goal.GainArenaScore, 150, 80)],
  [task(Goal.RollForTreasure, 15, 80), task(Goal.SweepBoss, 7, 80), task(Goal.CollectCartOf, 5, 80, Load.Chests)],
]

/**
 * Chests to open rise by 200 a week, from 600 to 1200; the other shared tasks stay the same.
 * ownTasks needs a row for every week, since spreading a missing one would throw here. A week's
 * nine tasks add up to 850 exp.
 */
export const weeks = Array.from({ length: WEEKS }, (_, index) => ({
  week: say(`第${index + 1}周`, `第${index + 1}週`, `Week ${index + 1}`),
  task: [
    task(Goal.OpenBox, 600 + 200 * index, 100),
    task(Goal.TopUp, 60, 150),
    task(Goal.LogIn, 4, 100),
    task(Goal.CollectCart, 20, 80),
    task(Goal.FightInArena, 15, 80),
    ...ownTasks[index]!,
    task(Goal.SpendShells, 500, 100),
  ],
}))
