import { levelOf } from '../../../assets/tables/config_icons'
import table from '../../../assets/tables/minigame/config_arena'
import { CROSS_OPENING, type FightTier, RankRewardState, type RankTier } from '../../../src/declarations/features/arena'
import { IconType } from '../../../src/declarations/IconType'
import { MoneyID } from '../../../src/declarations/money'
import { CROSS_RANK_AREA_TYPE as Cross, PersonalRankType as Local } from '../../../src/declarations/ranks'
import { weekdayOf } from '../../calendar'
import { now } from '../../clock'
import type { Game } from '../../game'
import { luck } from '../../random'
import { perRole, type Role } from '../../role'
import type { Good } from '../economy/goods'
import { Deed } from '../progress/deeds'
import { startOfServerDay } from '../schedule/days'
import { addCrossRank, addRank, type Rank } from '../social/ranks'

/** An attack that a role has met. */
export interface Attack {
  attacker: number
  time: number
  change: number
  isHeld: boolean
  isAvenged: boolean
}

interface Entrant {
  /** It is ranked, and others may meet it, from its first visit on. */
  hasJoined: boolean
  score: number
  opponents: number[]
  refreshAt: number
  protectedUntil: number
  /** The newest first, one for each attacker. */
  attacks: Attack[]
  /** By `RankRewardType`. */
  prizes: { state: RankRewardState; place: number }[]
  /** When one of the other players comes for it next, and how many will. */
  raidAt: number
  raidsLeft: number
}

/** One of the two arenas. */
export interface League {
  /** As messages name it. */
  flag: 0 | 1
  level: number
  ticket: number
  refreshPrice: Good
  fightRewards: readonly FightTier[]
  weeklyDay: number
  rank: Rank
  /** By `RankRewardType`. */
  periods: { rewards: readonly RankTier[]; closedRank: Rank }[]
  deeds: { fight: Deed; win: Deed }
  messages: { place: number; opponents: number; protection: number; protections: number }
  entrant: (role: Role) => Entrant
}

const FIRST_SCORE = 1000
/** Those with a past have points for each level above the arena's own, and a few by luck. */
const PER_LEVEL = 9
const LUCK = 60

export function firstScore(role: Role, level: number): number {
  if (!role.isSeasoned) return FIRST_SCORE
  return FIRST_SCORE + Math.round(PER_LEVEL * (role.level - level) + LUCK * (luck('arena', role.id, level)() - 0.75))
}

const entrants = (name: string, level: number) =>
  perRole(
    name,
    (role): Entrant => ({
      hasJoined: false,
      score: firstScore(role, level),
      opponents: [],
      refreshAt: 0,
      protectedUntil: 0,
      attacks: [],
      prizes: [0, 1].map(() => ({ state: RankRewardState.RRS_NOT_GET, place: 0 })),
      raidAt: 0,
      raidsLeft: 0,
    }),
    // The others' points rise with their levels.
    { regrows: true },
  )

const [localLevel, crossLevel] = [levelOf(IconType.Arena1), levelOf(IconType.ArenaCross)]

export const local: League = {
  flag: 0,
  level: localLevel,
  ticket: table.challenge_item_id,
  refreshPrice: [MoneyID.Coin, table.flush_info[0]!],
  fightRewards: table.challenge_reward,
  weeklyDay: table.weekly_reward_day,
  rank: addRank(Local.PERSONAL_CHALLENGE_RANK, role => rankedScore(role, local)),
  periods: [
    { rewards: table.daily_rank_reward, closedRank: addRank(Local.PERSONAL_CHALLENGE_RANK_LAST_DAY) },
    { rewards: table.weekly_rank_reward, closedRank: addRank(Local.PERSONAL_CHALLENGE_RANK_LAST_WEEK) },
  ],
  deeds: { fight: Deed.FightInArena, win: Deed.WinInArena },
  messages: { place: 13500, opponents: 13501, protection: 13502, protections: 13503 },
  entrant: entrants('arena', localLevel),
}

export const cross: League = {
  flag: 1,
  level: crossLevel,
  ticket: table.cross_challenge_item_id,
  refreshPrice: [MoneyID.Gold, table.cross_flush_info[0]!],
  fightRewards: table.cross_challenge_reward,
  weeklyDay: table.cross_weekly_reward_day,
  rank: addCrossRank(Cross.CRAT_CHALLENGE_RANK, role => rankedScore(role, cross)),
  periods: [
    { rewards: table.cross_daily_rank_reward, closedRank: addCrossRank(Cross.CRAT_CHALLENGE_RANK_LAST_DAY) },
    { rewards: table.cross_weekly_rank_reward, closedRank: addCrossRank(Cross.CRAT_CHALLENGE_RANK_LAST_WEEK) },
  ],
  deeds: { fight: Deed.FightInHonorArena, win: Deed.WinInHonorArena },
  messages: { place: 15235, opponents: 15236, protection: 15237, protections: 15238 },
  entrant: entrants('arena.cross', crossLevel),
}

/** By their flag. */
export const leagues = [local, cross]

/** As the tables count them: 0 is Sunday. */
export const isWeekday = (time: number, day: number): boolean => weekdayOf(time) % 7 === day

function crossOpensAt(game: Game): number {
  const { after_days, week_day, hour } = CROSS_OPENING
  let day = after_days + 1
  while (!isWeekday(startOfServerDay(game, day), week_day)) day++
  return startOfServerDay(game, day, hour)
}

/** The other players enter so many levels early: a newcomer would otherwise be the weakest of all. */
const HEAD_START = 8

export function isOpenTo(role: Role, league: League): boolean {
  if (role.level + (role.isBot ? HEAD_START : 0) < league.level) return false
  // The rich role, which is for trying things out, and its opponents don't wait for the Honor Arena's day.
  return league === local || role.isSeasoned || now() >= crossOpensAt(role.game)
}

function rankedScore(role: Role, league: League): number | undefined {
  const isRanked = isOpenTo(role, league) && (role.isBot || league.entrant(role).hasJoined)
  return isRanked ? league.entrant(role).score : undefined
}
