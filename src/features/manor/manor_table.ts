import type { Tables } from '../../../generated/tables'
import { JsonConfigManager } from '../../core/JsonConfigManager'
import { LogUtil } from '../../core/logs/LogUtil'
import { Lan } from '../../core/text/Language'
import type { ResourceLevelRow, ResourceRow } from '../../declarations/features/manor'
import { PublicClass } from '../../declarations/PublicClass'
import { random } from '../../engine'
import { ItemCommonInfo } from '../../role/ItemCommonInfo'

type ManorTable = Tables['minigame/manor/config_manor']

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
  NoEnemies = -401,
  NoNeighbours = -402,
  BuildingsNeeded = -403,
  ManorNeeded = -404,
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
}

export const GetManorTable = (): ManorTable => JsonConfigManager.GetInstance().GetJson('minigame/manor/config_manor')!

export const GetWord = (key: number | string): string => GetManorTable()?.manor_words[key] ?? ''

export const GetFormatWord = (key: ManorWord, ...args: (string | number)[]): string =>
  PublicClass.CommonAttrUtil.GetInstance().FormatStringDesc(GetWord(key), args)

export function GetManoResConfig(resource_id: number): ResourceRow | undefined {
  const row = GetManorTable().refresh_resource_info.find(([id]) => id === resource_id)
  if (!row) LogUtil.Info('ManorCtrl', `[GetManoResConfig] ERROR res_id = ${resource_id}`)
  return row
}

export const GetResLevelConfig = (resource_id: number, level: number): ResourceLevelRow | undefined =>
  GetManoResConfig(resource_id)?.[2][level]

/** The level is the one that players see. */
export function GetManorResName(resource_id: number, level?: number): string {
  const item_id = GetManoResConfig(resource_id)?.[1]
  if (item_id === undefined) return ''
  const name = item_id ? (ItemCommonInfo.GetItemNameById(item_id) ?? '') : GetWord(ManorWord.Mystery)
  return name && level !== undefined ? Lan(GetWord(ManorWord.LevelPrefix), level) + name : name
}

export const GetManorResIcon = (resource_id: number): string => `manor/res_${resource_id}.png`

/** How tired workers are, from 0. */
export const GetWorkerStatus = (fatigue: number): number =>
  Math.max(
    0,
    GetManorTable().worker_fatigue_collect_speed_percent.findLastIndex(([from]) => from <= fatigue),
  )

export const GetRefreshResourceNeedGold = (refresh_count: number): number | undefined =>
  GetManorTable().refresh_resource_need_gold.findLast(([from]) => from <= refresh_count)?.[1]

/** What workers with so much energy left may say. */
export function GetWorkerBubbleInfo(energy: number): string {
  for (const [[low, high], entries] of GetManorTable().worker_bubble_words) {
    if (energy < low || energy > high) continue
    let roll = random() * entries.reduce((sum, [weight]) => sum + weight, 0)
    for (const [weight, text] of entries) {
      if (weight > roll) return text
      roll -= weight
    }
  }
  return ''
}
