/** What the player asks of the manor and its farm. */
export enum ManorOptType {
  OT_MANOR_UPGRADE = 0,
  OT_BUY_WORKER = 1,
  OT_REFRESH_ALL_RESOURCE = 2, // free, by a video, the video's end
  OT_SEARCH_NEAR_USER = 3,
  OT_BOSS_CHALLENGE = 4,
  OT_BUILDING_UPGRADE = 5, // building
  OT_COLLECT_REWARD = 6,
  OT_TREASURE_POOL_FREE = 7, // the pool's charge plan
  OT_FARM_LAND_UNLOCK = 8, // land
  OT_FARM_ALL_UNLOCK_REWARD = 9, // land
  OT_FARM_PARTS_FACADE_UNLOCK = 10, // part, facade
  OT_FARM_PARTS_FACADE_CHECK = 11, // part, facade
}

/** Which single value has changed. */
export enum ManorChangeType {
  CT_MANOR_LEVEL = 0,
  CT_OWN_WORKER_NUM = 1,
  CT_BUY_WORKER_NUM = 2,
  CT_COLLECT_WORKER_NUM = 3,
  CT_WORKER_FATIGUE = 4,
  CT_FIRST_REFRESH_RESOURCE = 5,
  CT_FREE_REFRESH_RESOURCE_COUNT = 6,
  CT_REFRESH_RESOURCE_COUNT = 7,
  CT_MANOR_BOSS_LAYER = 8,
  CT_BUILDING_LEVEL = 9, // building, level
  CT_NEXT_SEARCH_NEAR_USER_TIME = 10,
  CT_FARM_LAND_STATUS = 11, // land, status
  CT_FARM_LAND_ALL_UNLOCK_REWARD_STATUS = 12, // land, status
  CT_FARM_PARTS_FACADE_STATUS = 13, // part, facade, status
  CT_FARM_FASHION_VALUE = 14,
}

/** Why a manor's carts are no longer those that were told. */
export enum ResourceInfoChangeType {
  RICT_INVALID = -1,
  RICT_REFRESH_ALL = 0,
  RICT_REFRESH_ADD = 1,
  RICT_COLLECT = 2,
  RICT_COLLECT_FINISH = 3,
}

export enum ManorSnatchRecordType {
  SRT_BE_SNATCHED = 0,
  SRT_SNATCH = 1,
  SRT_REFRESH = 2,
}

export enum TreasurePoolType {
  TPT_INVALID = -1,
  TPT_POOL1 = 0,
  TPT_POOL2 = 1,
  TPT_POOL3 = 2,
  TPT_COUNT = 3,
}

export enum FarmUnlockStatus {
  FUS_LOCK = 0,
  /** The player hasn't seen it yet. */
  FUS_NEW_UNLOCK = 1,
  FUS_ALREADY_UNLOCK = 2,
}

/** Workers leave chests alone while the store is full. */
export const BOX_RESOURCE = 1
/** What it holds shows when it is home. */
export const HIDDEN_RESOURCE = 10

export type ManorGood = [item_id: number, num: number]
export type ResourceLevelRow = [level: number, count: number, max_workers: number, length: number, percent: number]
export type ResourceRow = [resource_id: number, item_id: number, levels: ResourceLevelRow[]]
export type UpgradeRow = [level: number, building_levels: number[], cost: ManorGood]
export type WorkerRow = [purchase: number, cost: ManorGood, manor_level: number]
export type BuildingRow = [level: number, manor_level: number, cost: ManorGood, attrs: [id: number, value: number][]]
export type BossRow = [layer: number, boss_id: number, workers: number, rewards: ManorGood[], quality: number]
export type PoolRow = [price: number, step: number, min: number, max: number]

/** Distances and speeds travel as whole numbers, so many times those of the table. */
export const TRACK_SCALE = 10_000

export interface PullRules {
  worker_collect_speed_info: [owner: number, snatcher: number, speed: number][]
  worker_fatigue_collect_speed_percent: [fatigue: number, percent: number][]
  newplayer_protect_collect_info: [carts: number, percent: number]
}

export interface Crew {
  count: number
  fatigue: number
}

export interface Pull {
  owner: Crew
  snatcher: Crew
  level_percent: number
  is_protected: boolean
  weekend_percent?: number
}

/** Scaled distance a second; below 0 the cart rolls to its owner, who wins a tie. Client and server reckon alike. */
export function GetPullSpeed(rules: PullRules, pull: Pull): number {
  const { owner, snatcher, level_percent, is_protected, weekend_percent = 0 } = pull
  if (owner.count <= 0 && snatcher.count <= 0) return 0
  const is_homeward = owner.count >= snatcher.count
  const { fatigue } = is_homeward ? owner : snatcher
  const base = rules.worker_collect_speed_info.find(row => row[0] === owner.count && row[1] === snatcher.count)?.[2]
  const vigor = rules.worker_fatigue_collect_speed_percent.findLast(([from]) => from <= fatigue)?.[1] ?? 0
  const protection = is_protected && is_homeward ? rules.newplayer_protect_collect_info[1] : 0
  const speed = [level_percent, Math.max(vigor, 0) + Math.max(weekend_percent, 0), protection].reduce(
    (sum, percent) => (percent > 0 ? (sum * percent) / 100 : sum),
    base || 1,
  )
  return Math.floor(TRACK_SCALE * (is_homeward ? -speed : speed))
}

/** Until a cart at this scaled distance reaches the end that it rolls to; 0 for one that stands. */
export const GetPullSeconds = (distance: number, length: number, speed: number): number =>
  speed && Math.ceil((speed > 0 ? length * TRACK_SCALE - distance : distance) / Math.abs(speed))

/** The keys of the manor's words. Those below 0 are filled by `GetFormatWord`, the others by `Lan`. */
export enum ManorWord {
  BuildingsAt = -1,
  SendTitle = -4,
  WorkerLimit = -6,
  Pair = -7,
  Level = -8,
  ManorOf = -12,
  OwnManor = -13,
  ResourceLevel = -14,
  Gain = -15,
  EnemyTab = -16,
  NearTab = -17,
  BuildingsTab = -18,
  HomeTab = -19,
  HomeLevel = -20,
  FreeWorkers = -21,
  HomeHeading = -22,
  WorkersHeading = -23,
  Taken = -24,
  WorkerSummary = -25,
  NoWorkers = -26,
  OneAtATime = -27,
  Lacking = -102,
  LowBuildings = -103,
  LowManor = -104,
  SearchIn = -201,
  Robbing = -202,
  Visiting = -301,
  OwnName = -302,
  SelfTag = -305,
  Mystery = 1,
  LevelPrefix = 2,
  Preview = 3,
  /** Plus the quality. */
  BossName = 1000,
  CloseHint = 1004,
  BossLayer = 1011,
  RecordTitle = 2000,
  RecordOther = 2001,
  RecordOwn = 2002,
  RecordGo = 2003,
  RecordTime = 2004,
  /** Plus the kind of record. */
  Record = 2100,
  RefreshMessage = 3000,
  FreeRefresh = 3003,
  FreeLeft = 3004,
  PaidRefresh = 3005,
  NoFreeRefresh = 3006,
  NoPaidRefresh = 3007,
  AllBusy = 3008,
  RefreshChoice = 3010,
  PoolPast = 4000,
  PoolClaimed = 4001,
  PoolAhead = 4002,
  PoolFills = 4003,
  PoolPays = 4004,
  /** Plus the pool. */
  PoolName = 4005,
  PoolNotFull = 4009,
  PoolFree = 4010,
  /** Own words have numbers that no table has. */
  NoEnemies = -9001,
  NoNeighbours = -9002,
  BuildingNeeded = -9003,
  ManorNeeded = -9004,
}
