import {
  KaifuRankType,
  type Prize,
  type RaceDraw,
  type RaceGift,
  type RaceTarget,
  type RaceTheme,
  type RankBand,
  type TaskLevel,
} from '../../src/declarations/features/rank_race'
import { Goal, RANK_RACE_GOALS } from '../../src/declarations/goals'
import { say, type Words } from '../kit/recipe'
import { Load } from '../manor/goods'
import {
  candles,
  chests,
  coins,
  feathers,
  hourglasses,
  mountFeed,
  type Reward,
  shells,
  soulFires,
  speckledEggs,
  starDust,
} from '../offers/goods'
import { laurelTickets } from './goods'

type Chain = [goal: Goal, targets: number[], param?: number]

export interface Race {
  type: KaifuRankType
  /** Of its pictures. */
  key: string
  title: Words
  /** Of what is ranked. */
  name: Words
  target_name: Words
  targets: (number | [major: number, minor: number])[]
  /** So many lots of what brings a player on in this race; a lot is worth ten shells at most. */
  lots(num: number): Reward
  /** A race without tasks has no draw and no gifts either. */
  tasks?: Chain[]
}

const DAYS = 3
/** The tenth draw in a row without a headline prize brings one. */
const GUARANTEE = 9
const HOURGLASS = hourglasses(1)[0]

/** In the order in which they run: each is open to a player who keeps pace. */
export const races: Race[] = [
  {
    type: KaifuRankType.KRT_ADVANTURE,
    key: 'adventure',
    title: say('冒险冲榜', '冒險衝榜', 'Adventure Race'),
    name: say('冒险进度', '冒險進度', 'Adventure stage'),
    target_name: say('通关冒险{p0}-{p1}', '通關冒險{p0}-{p1}', 'Clear stage {p0}-{p1}'),
    targets: [1, 2, 3, 4, 5].flatMap((chapter): Race['targets'] => [
      [chapter, 5],
      [chapter, 10],
    ]),
    lots: num => coins(750 * num),
    tasks: [
      [Goal.FightPass, [3, 10, 20]],
      [Goal.WinPass, [3, 8, 15]],
      [Goal.InjectSoul, [1, 5]],
      [Goal.FightInArena, [3, 10]],
    ],
  },
  {
    type: KaifuRankType.KRT_BOX_LEVEL,
    key: 'chest',
    title: say('宝箱冲榜', '寶箱衝榜', 'Chest Race'),
    name: say('宝箱等级', '寶箱等級', 'Chest level'),
    target_name: say('宝箱升到{p0}级', '寶箱升到{p0}級', 'Raise your chest to level {p0}'),
    targets: [3, 5, 7, 9, 11, 13, 15, 17, 19],
    lots: hourglasses,
    tasks: [
      [Goal.BuyBoxStage, [2, 5, 10]],
      [Goal.UseItem, [5, 20, 50], HOURGLASS],
      [Goal.GainBox, [100, 400]],
      [Goal.WinInArena, [3, 10]],
    ],
  },
  {
    type: KaifuRankType.KRT_MOUNT_LEVEL,
    key: 'mount',
    title: say('坐骑冲榜', '坐騎衝榜', 'Mount Race'),
    name: say('坐骑等级', '坐騎等級', 'Mount level'),
    target_name: say('坐骑升到{p0}级', '坐騎升到{p0}級', 'Raise your mount to level {p0}'),
    targets: [3, 6, 10, 15, 20, 25, 30, 40, 50],
    lots: num => mountFeed(10 * num),
    tasks: [
      [Goal.GainMountFood, [100, 400, 1000]],
      [Goal.DrawMounts, [1, 5, 10]],
      [Goal.BuyMount, [1, 2]],
      [Goal.CollectCartOf, [2, 6], Load.Wood],
    ],
  },
  {
    type: KaifuRankType.KRT_MANOR_LEVEL,
    key: 'hut',
    title: say('家园冲榜', '家園衝榜', 'Hut Race'),
    name: say('家园等级', '家園等級', 'Hut level'),
    target_name: say('家园升到{p0}级', '家園升到{p0}級', 'Raise your hut to level {p0}'),
    targets: [2, 3, 4, 5, 6, 7],
    lots: num => coins(750 * num),
  },
  {
    type: KaifuRankType.KRT_WING_LEVEL,
    key: 'wings',
    title: say('翅膀冲榜', '翅膀衝榜', 'Wing Race'),
    name: say('翅膀等级', '翅膀等級', 'Wing rank and level'),
    target_name: say('翅膀升到{p0}阶{p1}级', '翅膀升到{p0}階{p1}級', 'Raise your wings to rank {p0}, level {p1}'),
    targets: [0, 1, 2, 3, 4, 5, 6, 7, 8].map(step => [step, 5]),
    lots: num => feathers(2 * num),
    tasks: [
      [Goal.UpgradeWings, [10, 30, 60]],
      [Goal.AdvanceWings, [1, 2]],
      [Goal.CatchAnimal, [10, 30]],
      [Goal.FinishOrder, [1, 4]],
    ],
  },
  {
    type: KaifuRankType.KRT_PET_EXPLORE_FB,
    key: 'explore',
    title: say('探险冲榜', '探險衝榜', 'Explorer Race'),
    name: say('探险层数', '探險層數', 'Floors explored'),
    target_name: say('探险通关{p0}层', '探險通關{p0}層', 'Clear {p0} floors in Explore'),
    targets: [2, 4, 7, 10, 14, 18, 22, 26, 30],
    lots: num => speckledEggs(Math.ceil(num / 2)),
    tasks: [
      [Goal.ClearTrailFloor, [1, 3, 6]],
      [Goal.HaulFast, [1, 3]],
      [Goal.HatchPet, [2, 6, 15]],
      [Goal.MergePets, [1, 3]],
      [Goal.RerollPet, [1, 5]],
    ],
  },
  {
    type: KaifuRankType.KRT_TOTEMS_LEVEL,
    key: 'totems',
    title: say('图腾冲榜', '圖騰衝榜', 'Totem Race'),
    name: say('图腾总等级', '圖騰總等級', 'Total totem level'),
    target_name: say('图腾总等级达到{p0}', '圖騰總等級達到{p0}', 'Reach a total totem level of {p0}'),
    targets: [3, 8, 15, 25, 40, 60, 80, 100, 120],
    lots: num => candles(Math.ceil(num / 4)),
    tasks: [
      [Goal.DrawTotems, [3, 10, 30]],
      [Goal.RollForTreasure, [3, 10, 20]],
      [Goal.CollectCart, [5, 15]],
    ],
  },
  {
    type: KaifuRankType.KRT_STAR_STONE_LEVEL,
    key: 'stones',
    title: say('星石冲榜', '星石衝榜', 'Runestone Race'),
    name: say('镶嵌星石总等级', '鑲嵌星石總等級', 'Total runestone level'),
    target_name: say('镶嵌星石总等级达到{p0}', '鑲嵌星石總等級達到{p0}', 'Socket {p0} runestone levels in total'),
    targets: [3, 6, 12, 20, 30, 40, 50, 60, 75],
    lots: num => starDust(5 * num),
    tasks: [
      [Goal.BuyStone, [3, 10, 25]],
      [Goal.CombineStones, [1, 4, 10]],
      [Goal.ChallengeBoss, [1, 3]],
      [Goal.SweepBoss, [2, 6]],
    ],
  },
]

const COMMON_TASKS: Chain[] = [
  [Goal.LogIn, [1, 2, 3]],
  [Goal.OpenBox, [50, 200, 500]],
  [Goal.SpendShells, [200, 1000]],
  [Goal.DrawInRankRace, [10, 30]],
]

/** First place of a band, and its share of the winner's reward in percent. */
const BANDS = [
  [1, 100],
  [2, 70],
  [3, 50],
  [4, 30],
  [11, 20],
  [21, 10],
  [51, 5],
] as const

const GIFTS: [name: Words, gold: number, limit: number][] = [
  [say('助威礼包', '助威禮包', 'A Cheer for the Road'), 0, 1],
  [say('起跑礼包', '起跑禮包', 'Flying Start'), 60, 2],
  [say('追赶礼包', '追趕禮包', 'Second Wind'), 180, 3],
  [say('冲刺礼包', '衝刺禮包', 'Final Sprint'), 300, 3],
  [say('夺冠礼包', '奪冠禮包', "Winner's Pack"), 680, 5],
]
/** In percent of its price, what a paid gift holds at least in any race, with its tickets' draws. */
const WORTH = 200

const bandsOf = ({ lots }: Race) =>
  BANDS.map(([first, share]): RankBand => {
    const fires = first <= 10 ? [soulFires(share / 5)] : []
    const [item_id, num] = lots(2 * share)
    const purse = coins(500 * share)
    // Coins may be what the race is won with: then all of them are one reward.
    const goods: Reward[] = item_id === purse[0] ? [coins(num + purse[1])] : [[item_id, num], purse]
    return [first, [shells(10 * share), ...goods, ...fires]]
  })

const targetsOf = ({ targets, lots }: Race) =>
  targets.map((target, step): RaceTarget => {
    const [value = 0, minor = 0] = [target].flat()
    return [value, minor, [step % 2 ? shells(20 + 10 * step) : lots(4 + 2 * step)]]
  })

const giftsOf = ({ lots }: Race) =>
  GIFTS.map(([name, gold, limit]): RaceGift<Words> => {
    const rewards = gold ? [shells(gold), laurelTickets(gold / 20), lots(gold / 5)] : [laurelTickets(2), lots(2)]
    return [name, gold, limit, rewards, gold && WORTH]
  })

function drawOf({ lots }: Race): RaceDraw {
  const prizes: [Reward, most: number, weight: number][] = [
    [shells(1000), 1, 2],
    [lots(60), 1, 4],
    [shells(300), 2, 8],
    [soulFires(10), 2, 8],
    [lots(20), 3, 12],
    [lots(6), 0, 60],
    [shells(50), 0, 60],
    [soulFires(2), 0, 80],
    [chests(10), 0, 120],
    [coins(3000), 0, 140],
    [hourglasses(3), 0, 140],
    [shells(15), 0, 180],
    [lots(2), 0, 186],
  ]
  const pool = prizes.map(([reward, most, weight], order): Prize => [...reward, most, weight, order])
  return [GUARANTEE, laurelTickets(1), pool]
}

const levelsOf = ([goal, targets, param = 0]: Chain) =>
  targets.map((target, level): TaskLevel => {
    const task = [RANK_RACE_GOALS.indexOf(goal), param, target] as const
    return [task, [laurelTickets(level < 2 ? 1 : 2), coins(1000 * (level + 1))]]
  })

export const themes = races.map((race, place): RaceTheme<Words> => {
  const { type, target_name, tasks } = race
  return [
    type,
    target_name,
    [DAYS * place + 1, DAYS * (place + 1)],
    bandsOf(race),
    targetsOf(race),
    tasks ? giftsOf(race) : [],
    tasks ? drawOf(race) : null,
    tasks ? [...tasks, ...COMMON_TASKS].map(levelsOf) : [],
  ]
})
