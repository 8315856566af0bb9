/*
 * Builds taskTable, the star tasks with their rewards, and the names of a hundred armies to
 * compete against. The tasks are written as short pairs and turned into objects, while the army
 * names come from crossing two word lists instead of being typed out. The texts are given in the
 * order zh, tw, en, as say takes them.
 */
import { say, type Words } from '../kit/recipe'

/**
 * The number is also written out inside the three texts, so both must change together: 20 stands
 * beside "Capture 20 prey in hunting". task_list keeps the order of these rows.
 */
const tasks: [times: number, name: Words][] = [
  [3, say('购买星石3次', '購買星石3次', 'Buy runestone 3 times in the runestone system')],
  [1, say('合成星石1次', '合成星石1次', 'merge a runestone once in the runestone system')],
  [5, say('在家园采集资源5次', '在家園採集資源5次', 'Harvest resources 5 times in the hut')],
  [3, say('掠夺他人家园3次', '掠奪他人家園3次', "snatch resources from other's hut 3 times.")],
  [3, say('刷新附近的家园3次', '刷新附近的家園3次', 'Refresh nearby hut 3 times in the hut')],
  [5, say('在竞技场挑战5次', '在競技場挑戰5次', 'Challenge others 5 times in the arena')],
  [20, say('捕获20只猎物', '捕獲20隻獵物', 'Capture 20 prey in hunting')],
  [50, say('开启宝箱50次', '開啟寶箱50次', 'Obtain equips from opening chests 50 times')],
  [30, say('出售30件装备', '出售30件裝備', 'Sell 30 pieces of gear.')],
  [1, say('扫荡首领1次', '掃蕩首領1次', 'Raid Elite Boss 1 time')],
  [1, say('在商店用贝壳买1件东西', '在商店用貝殼買1件東西', 'Use Shells in the shop once')],
  [2, say('升级翅膀2次', '升級翅膀2次', 'Upgrade Wings 2 times')],
  [1, say('协助部落成员加速1次', '協助部落成員加速1次', 'Assist a tribe member to speed-up upgrading 1 time.')],
  [2, say('刷新坐骑2次', '刷新坐騎2次', 'Refresh capture mount list 2 times.')],
  [1, say('洗练战宠1次', '洗練戰寵1次', 'Refine pet 1 time.')],
  [1, say('为任意装备注灵1次', '為任意裝備注靈1次', 'Infuse any gear 1 time.')],
  [1, say('孵化战宠1次', '孵化戰寵1次', 'Draw 1 time from the pet gacha.')],
  [1, say('挑战家园首领1次', '挑戰家園首領1次', 'Challenge in Hut Save 1 time.')],
]

/**
 * The order fixes the numbers in ai_army_list. A land added at the end leaves the present numbers
 * alone; one added earlier shifts those after it.
 */
const lands = [
  say('赤岩', '赤岩', 'Redrock'),
  say('霜原', '霜原', 'Frost'),
  say('雷鸣', '雷鳴', 'Thunder'),
  say('月影', '月影', 'Moon'),
  say('金沙', '金沙', 'Dune'),
  say('青林', '青林', 'Fern'),
  say('烈焰', '烈焰', 'Ember'),
  say('云顶', '雲頂', 'Cloud'),
  say('深潭', '深潭', 'Lake'),
  say('晨星', '晨星', 'Dawn'),
]
/**
 * The length of this list is the step from one land to the next, so one more beast, even at the
 * end, renumbers the armies from the second land on.
 */
const beasts = [
  say('狼群', '狼群', 'Wolves'),
  say('巨熊', '巨熊', 'Bears'),
  say('飞鹰', '飛鷹', 'Hawks'),
  say('灵狐', '靈狐', 'Foxes'),
  say('猛虎', '猛虎', 'Tigers'),
  say('野牛', '野牛', 'Bison'),
  say('夜枭', '夜梟', 'Owls'),
  say('雄鹿', '雄鹿', 'Stags'),
  say('山猪', '山豬', 'Boars'),
  say('渡鸦', '渡鴉', 'Ravens'),
]
/**
 * Goes through the ten beasts of one land before the next land. ai_army_list adds 1 to the index:
 * Redrock Wolves is 1, Redrock Ravens 10, Frost Wolves 11 and Dawn Ravens 100. The Chinese parts
 * join without a space, the English ones with one.
 */
const rivals = lands.flatMap(a => beasts.map(b => say(a.zh + b.zh, a.tw + b.tw, `${a.en} ${b.en}`)))

/** The part of config_army for the star tasks and their rankings. */
export const taskTable = {
  task_list: tasks.map(([times, name]) => ({ name, times })),
  /** Contribution, from one star on. */
  task_star_reward_info: [50, 100, 150, 200, 250],
  day_accept_task_num: 5,
  flush_need_gold: 10,
  /** Contribution, from the first place on. */
  rank_reward: [2400, 1600, 1200, 800, 600],
  /** Sunday is 0. */
  week_reset_time: [0, 23, 0, 0] as [weekday: number, hour: number, minute: number, second: number],
  /** The made-up armies that fill a competition, from 1. */
  ai_army_list: Object.fromEntries(rivals.map((name, i) => [i + 1, name])) as Record<number, Words>,
}
