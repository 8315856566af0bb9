import { MEDALS_PER_TICKET, TRACK_HOURS } from '../../../assets/race/rules'
import table from '../../../assets/tables/config_race_activity'
import { MINUTE } from '../../calendar'
import { now } from '../../clock'
import { type Game, perWorld } from '../../game'
import { perRole, type Role } from '../../role'
import { perDay } from '../schedule/days'
import type { Snail } from './running'

export interface Backer {
  id: number
  /** Tickets by the racer's slot. */
  stakes: Map<number, number>
}

export interface Race {
  id: number
  openedAt: number
  /** The second for which the snails' distances hold. The next step is due a second later. */
  time: number
  snails: Snail[]
  backers: Backer[]
  /** -1 until one has arrived. */
  winner: number
}

/** Seconds from a race's opening to its start. */
const GATHERING = 18
/** Who comes with less time to choose gets a race of their own. */
const TIME_TO_CHOOSE = 6

export const races = perWorld('race.races', () => ({ lastId: 0, running: [] as Race[] }))

/** `result` is the finished race that its player hasn't seen yet. */
export const fan = perRole('race.fan', ({ rich }) => ({
  tickets: rich ? 500 : 0,
  medals: rich ? 5000 : 0,
  result: null as Race | null,
}))

export const today = perDay('race.day', () => ({ joins: 0, hasClaimed: false }))

/** Seconds since the track last opened. */
const sinceOpening = (time: number) => time % (TRACK_HOURS.every * MINUTE)

/** While it is, a race opens for whoever comes. */
export const isTrackOpen = (): boolean => sinceOpening(now()) < TRACK_HOURS.open * MINUTE

/** When the track next opens or closes after a time. */
export function nextTurn(time: number): number {
  const since = sinceOpening(time)
  return time - since + (since < TRACK_HOURS.open * MINUTE ? TRACK_HOURS.open : TRACK_HOURS.every) * MINUTE
}

export const startOf = (race: Race): number => race.openedAt + GATHERING
export const hasStarted = (race: Race): boolean => race.time >= startOf(race)
export const entriesEndAt = (race: Race): number => startOf(race) - TIME_TO_CHOOSE
export const takesStakes = (race: Race): boolean => race.winner < 0 && now() < race.openedAt + table.join_time_out

export const backerIn = (race: Race, role: Role): Backer | undefined => race.backers.find(({ id }) => id === role.id)

/** The race that a player is in, until its result has been seen. */
export const raceOf = (role: Role): Race | undefined =>
  races(role.game).running.find(race => backerIn(race, role)) ?? fan(role).result ?? undefined

/** The race that newcomers join. */
export const gatheringRace = (game: Game): Race | undefined =>
  races(game).running.find(race => now() < entriesEndAt(race))

export const stakeOf = ({ stakes }: Backer): number => [...stakes.values()].reduce((sum, num) => sum + num, 0)

/** For each ticket placed, on the winner or not. */
export const medalsOf = (backer: Backer): number => stakeOf(backer) * MEDALS_PER_TICKET

export const winningsOf = ({ winner, snails }: Race, { stakes }: Backer): number =>
  (stakes.get(winner) ?? 0) * (snails[winner]?.odds ?? 0)
