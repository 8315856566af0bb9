import { say, type Words } from '../kit/recipe'

/** What a task of the handbook asks for. */
export enum Goal {
  Level = 1,
  ChestLevel = 2,
  OpenChests = 3,
  /** A chapter and a pass in it. */
  Pass = 4,
  MountLevel = 5,
  /** A step and a level in it. */
  Wings = 6,
  /** The levels of all energy slots together. */
  Energy = 7,
}

export const goalTexts: Record<Goal, Words> = {
  [Goal.Level]: say('角色升到{0}级', '角色升到{0}級', 'Reach level {0}'),
  [Goal.ChestLevel]: say('宝箱升到{0}级', '寶箱升到{0}級', 'Raise your chest to level {0}'),
  [Goal.OpenChests]: say('累计开启{0}个宝箱', '累計開啟{0}個寶箱', 'Open {0} chests'),
  [Goal.Pass]: say('通关冒险{0}-{1}', '通關冒險{0}-{1}', 'Clear stage {0}-{1}'),
  [Goal.MountLevel]: say('坐骑升到{0}级', '坐騎升到{0}級', 'Raise a mount to level {0}'),
  [Goal.Wings]: say('翅膀升到{0}阶{1}级', '翅膀升到{0}階{1}級', 'Raise your wings to rank {0}, level {1}'),
  [Goal.Energy]: say('翅膀充能共{0}级', '翅膀充能共{0}級', 'Reach {0} levels of wing energy'),
}

type Task = [goal: Goal, first: number, second?: number]
const tier = (name: Words, ...tasks: [Task, Task, Task]) => ({ name, tasks })

/** The first is done as the handbook opens, the seventh with the first week, the last after some weeks. */
export const tiers = [
  tier(say('初出茅庐', '初出茅廬', 'Rookie'), [Goal.Level, 30], [Goal.OpenChests, 500], [Goal.Pass, 3, 5]),
  tier(say('林间旅人', '林間旅人', 'Wanderer'), [Goal.ChestLevel, 10], [Goal.MountLevel, 10], [Goal.Wings, 1, 2]),
  tier(say('部落斥候', '部落斥候', 'Scout'), [Goal.Level, 35], [Goal.Pass, 4, 10], [Goal.Energy, 6]),
  tier(say('荒野猎手', '荒野獵手', 'Ranger'), [Goal.OpenChests, 3000], [Goal.MountLevel, 15], [Goal.Wings, 2, 2]),
  tier(say('部落勇士', '部落勇士', 'Warrior'), [Goal.Level, 42], [Goal.ChestLevel, 14], [Goal.Pass, 5, 10]),
  tier(say('山林守卫', '山林守衛', 'Guardian'), [Goal.MountLevel, 20], [Goal.Wings, 3, 5], [Goal.Energy, 18]),
  tier(say('百战先锋', '百戰先鋒', 'Vanguard'), [Goal.Level, 52], [Goal.OpenChests, 8000], [Goal.Pass, 7, 10]),
  tier(say('风暴骑士', '風暴騎士', 'Knight'), [Goal.ChestLevel, 18], [Goal.MountLevel, 25], [Goal.Wings, 4, 5]),
  tier(say('部落长老', '部落長老', 'Elder'), [Goal.Level, 65], [Goal.OpenChests, 15_000], [Goal.Energy, 42]),
  tier(say('大地英雄', '大地英雄', 'Hero'), [Goal.ChestLevel, 22], [Goal.MountLevel, 30], [Goal.Wings, 6, 5]),
  tier(say('部落共主', '部落共主', 'Chieftain'), [Goal.Level, 80], [Goal.OpenChests, 30_000], [Goal.Energy, 72]),
  tier(say('不朽传奇', '不朽傳奇', 'Legend'), [Goal.Level, 100], [Goal.ChestLevel, 27], [Goal.Wings, 9, 5]),
]
