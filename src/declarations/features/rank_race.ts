import type { Task } from '../goals'
import { IconType } from '../IconType'
import { PersonalRankType } from '../ranks'

/** What the players of a new server race for. */
export enum KaifuRankType {
  KRT_INVALID = -1,
  KRT_ADVANTURE = 0,
  KRT_BOX_LEVEL = 1,
  KRT_MOUNT_LEVEL = 2,
  KRT_WING_LEVEL = 3,
  KRT_STAR_STONE_LEVEL = 4,
  KRT_MANOR_LEVEL = 5,
  KRT_TOTEMS_LEVEL = 6,
  KRT_PET_EXPLORE_FB = 7,
}

export enum DrawStep {
  Draw = 0,
  Collect = 1,
}

export enum RaceWord {
  Claimed = 0,
  Unreached = 1,
  Time = 2,
  Level = 4,
  NotRanked = 5,
  Limit = 6,
  Free = 7,
  Discount = 9,
  Progress = 10,
  TasksTitle = 11,
  Places = 100,
  /** Of the tabs with prizes. */
  TimeToWin = 101,

  OwnValue = -9002,
  IsOver,
}

export enum DrawWord {
  /** Goes around the others, and gets its text's width, height and height of a line. */
  Frame = 0,
  Left = 2,
  NoneLeft = 3,
  SureWithin = 4,
  SureNow = 5,
  RecordsTitle = 6,
}

/** In place of the index of a target or a prize. */
export const NO_INDEX = -1

type Reward = [item_id: number, num: number]
export type RankBand = [first_place: number, rewards: Reward[]]
export type RaceTarget = [value: number, minor: number, rewards: Reward[]]
/** A price mark of 0 is free. The discount is the gift's worth in percent of its price. */
export type RaceGift<Text = string> = [name: Text, price: number, limit: number, rewards: Reward[], discount: number]
/** With `most` 0 it never runs out. A shown prize may stand for several of the pool. */
export type Prize = [...Reward, most: number, weight: number, order: number, indexes?: number[]]
export type RaceDraw = [guarantee: number, ticket: Reward, pool: Prize[], shown_pool?: Prize[]]
export type TaskLevel = [task: Task, rewards: Reward[]]

/** One race as the table has it. Without gifts it has no draw and no tasks either. */
export type RaceTheme<Text = string> = [
  type: KaifuRankType,
  target_name: Text,
  days: [first: number, last: number],
  bands: RankBand[],
  targets: RaceTarget[],
  gifts: RaceGift<Text>[],
  draw: RaceDraw | null,
  tasks: TaskLevel[][],
]

/** The first prizes of a pool are the ones that the guarantee is about. */
export const HEADLINE_PRIZES = 5

/** By the theme. */
export const RACE_ICONS = [
  IconType.KaifuRankAdventure,
  IconType.KaifuRankBoxLevel,
  IconType.KaifuRankMountLevel,
  IconType.KaifuRankWingLevel,
  IconType.KaifuRankStarStoneLevel,
  IconType.KaifuRankHomeLevel,
  IconType.KaifuRankTotemsLevel,
  IconType.KaifuRankPetExploreFb,
]

export const RankListOf = (type: KaifuRankType): PersonalRankType => PersonalRankType.PERSONAL_KAIFU_ADVENTURE + type

/** A server that opened after the switch runs the second list. */
export const ThemesOf = <Theme>(
  table: { switch_config_time: number; rank_info: Theme[]; rank_info1: Theme[] },
  opened: number,
): Theme[] => (opened > table.switch_config_time ? table.rank_info1 : table.rank_info)

const MAJOR = 1000

/** Its value holds two numbers: chapter and stage, or the wings' rank and level. */
export const IsPacked = (type: KaifuRankType): boolean =>
  type === KaifuRankType.KRT_ADVANTURE || type === KaifuRankType.KRT_WING_LEVEL
export const Pack = (major: number, minor: number): number => major * MAJOR + minor
export const Unpack = (value: number): [major: number, minor: number] => [Math.floor(value / MAJOR), value % MAJOR]
