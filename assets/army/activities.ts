import { MoneyID } from '../../src/declarations/money'
import { say, type Words } from '../kit/recipe'

type Pair = readonly [number, number]
type Boss = readonly [monster_id: number, challenge_reward: Pair[], kill_reward: Pair[]]

const SKILL_LEVELS = 100
const BOSSES = 100
const FIRST_BOSS = 1801
const SUNDAY = 0

/** What each skill gives at a level, and what the step to it costs. */
function skillRow(level: number): Pair[] {
  const strength = 25 * level + (level * (level - 1)) / 2
  const [cheap, dear] = [20 + 10 * level, 30 + 15 * level]
  return [
    [10 * strength, cheap],
    [2 * strength, cheap],
    [strength, cheap],
    [20 * level, dear],
    [20 * level, dear],
  ]
}

const boss = (index: number): Boss => [
  FIRST_BOSS + index,
  [
    [MoneyID.ArmyLilian, 100 + 5 * index],
    [MoneyID.Coin, 1000 + 50 * index],
  ],
  [
    [MoneyID.Gold, 100 + 5 * index],
    [2001, 100 + 10 * index],
    [2004, 10 + Math.floor(index / 2)],
    [2007, 10 + Math.floor(index / 2)],
  ],
]

const task = (times: number, ...name: [zh: string, tw: string, en: string]) => ({ name: say(...name), times })

const lands =
  '赤岩|赤岩|Red Rock,青藤|青藤|Ivy,雷鸣|雷鳴|Thunder,月湖|月湖|Moon Lake,风谷|風谷|Windy,雪岭|雪嶺|Snowy,金沙|金沙|Golden,迷雾|迷霧|Misty,烈日|烈日|Sunfire,深林|深林|Deepwood'
const beasts =
  '狼群|狼群|Wolves,巨熊|巨熊|Bears,飞鹰|飛鷹|Eagles,猛犸|猛獁|Mammoths,灵狐|靈狐|Foxes,野牛|野牛|Bison,山猫|山貓|Lynxes,白鹿|白鹿|Stags,渡鸦|渡鴉|Ravens,犀牛|犀牛|Rhinos'
const triples = (list: string) => list.split(',').map(entry => entry.split('|'))
const madeUpNames = triples(beasts).flatMap(beast =>
  triples(lands).map(land => say(land[0]! + beast[0], land[1]! + beast[1], `${land[2]} ${beast[2]}`)),
)

/** Texts of the skills, the tasks and the boss, by their keys in `words`. */
export const activityWords: Record<number, Words | string> = {}

/** The part of the army's table for skills, star tasks and the boss. */
export const activities = {
  army_skill_icon: [1, 2, 3, 4, 5].map(skill => `res/icon/army/skill_${skill}.png`),
  army_skill_name: [
    [say('生命之源', '生命之源', 'Source of Life'), say('生命', '生命', 'HP')],
    [say('野兽之力', '野獸之力', "Beast's Power"), say('攻击', '攻擊', 'ATK')],
    [say('巨龙守护', '巨龍守護', 'Dragon Guild'), say('防御', '防禦', 'DEF')],
    [say('远古之力', '遠古之力', 'Ancient Power'), say('伤害加成', '傷害加成', 'DMG Bns.')],
    [say('血脉庇护', '血脈庇護', 'Blood Shelter'), say('伤害减免', '傷害減免', 'DMG Red.')],
  ],
  /** By the level that a skill has. */
  army_skill: Array.from({ length: SKILL_LEVELS }, (_, level) => skillRow(level + 1)),
  task_list: [
    task(3, '购买星石3次', '購買星石3次', 'Buy runestone 3 times in the runestone system'),
    task(1, '合成星石1次', '合成星石1次', 'merge a runestone once in the runestone system'),
    task(5, '在家园采集资源5次', '在家園採集資源5次', 'Harvest resources 5 times in the hut'),
    task(3, '掠夺他人家园的资源3次', '掠奪他人家園的資源3次', "snatch resources from other's hut 3 times."),
    task(3, '刷新附近的家园3次', '刷新附近的家園3次', 'Refresh nearby hut 3 times in the hut'),
    task(5, '在竞技场挑战5次', '在競技場挑戰5次', 'Challenge others 5 times in the arena'),
    task(20, '捕获20只猎物', '捕獲20隻獵物', 'Capture 20 prey in hunting'),
    task(50, '开宝箱获得装备50次', '開寶箱獲得裝備50次', 'Obtain equips from opening chests 50 times'),
    task(30, '出售30件装备', '出售30件裝備', 'Sell 30 pieces of gear.'),
    task(1, '扫荡首领1次', '掃蕩首領1次', 'Raid Elite Boss 1 time'),
    task(1, '在商店使用贝壳1次', '在商店使用貝殼1次', 'Use Shells in the shop once'),
    task(2, '升级翅膀2次', '升級翅膀2次', 'Upgrade Wings 2 times'),
    task(1, '帮助部落成员加速1次', '幫助部落成員加速1次', 'Assist a tribe member to speed-up upgrading 1 time.'),
    task(2, '刷新坐骑列表2次', '刷新坐騎列表2次', 'Refresh capture mount list 2 times.'),
    task(1, '洗练战宠1次', '洗鍊戰寵1次', 'Refine pet 1 time.'),
    task(1, '为任意装备注灵1次', '為任意裝備注靈1次', 'Infuse any gear 1 time.'),
    task(1, '孵化战宠1次', '孵化戰寵1次', 'Draw 1 time from the pet gacha.'),
    task(1, '挑战家园守卫战1次', '挑戰家園守衛戰1次', 'Challenge in Hut Save 1 time.'),
  ],
  /** Contribution, by the task's stars from 1. */
  task_star_reward_info: [50, 100, 150, 200, 250],
  day_accept_task_num: 5,
  flush_need_gold: 10,
  rank_reward: [2400, 1600, 1200, 800, 600],
  week_reset_time: [SUNDAY, 23, 0, 0] as [weekday: number, hour: number, minute: number, second: number],
  /** The armies that only fill the ranking, by id. */
  ai_army_list: Object.fromEntries(madeUpNames.map((name, index) => [index + 1, name])) as Record<number, Words>,
  army_boss: {
    buy_info: [50, 100, 200],
    boss_info: Array.from({ length: BOSSES }, (_, index) => boss(index)),
    free_count: 2,
    max_round: 10,
  },
}
