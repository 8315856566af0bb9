import table from '../../../assets/tables/config_race_activity'
import { TaskType } from '../../../src/declarations/features/race'
import { MoneyID } from '../../../src/declarations/money'
import { now } from '../../clock'
import type { Game } from '../../game'
import { drawSome } from '../../random'
import type { Role } from '../../role'
import { otherPlayers } from '../cross/matching'
import { gameTasks } from '../cross/tasks'
import { give } from '../economy/goods'
import { tellRace, tellSnail, tellStatus } from './messages'
import {
  type Backer,
  backerIn,
  entriesEndAt,
  fan,
  hasStarted,
  medalsOf,
  type Race,
  raceOf,
  races,
  startOf,
  winningsOf,
} from './races'
import { drawField, runSecond } from './running'

const OTHER_PLAYERS = 18
/** So many of them have chosen when a race opens; then one more does each second. */
const EARLY_BIRDS = 6

export const tasks = gameTasks('race', table.main_task_info, (role, index, { progress, level, status }) =>
  role.push(1642, 'iihh', index, progress, level, status),
)

/** The real players of a race, connected or not. */
export const playersOf = (game: Game, race: Race): Role[] =>
  race.backers.flatMap(({ id }) => game.roleById(id) ?? []).filter(role => !role.isBot)

/** Tells those who are in no race whether one gathers. */
export function tellOnlookers(game: Game): void {
  for (const role of game.online()) if (!raceOf(role)) tellStatus(role)
}

/** The other players lean to the favorites. Gives the slots that one has backed. */
function letOtherChoose(game: Game, { backers, snails }: Race): number[] {
  const backer = backers.find(({ id, stakes }) => !stakes.size && game.roleById(id)?.isBot)
  if (!backer) return []
  const count = 1 + Math.floor(Math.random() * table.max_support_racer_num)
  const slots = drawSome([...snails.keys()], count, one => 1 / snails[one]!.odds)
  for (const slot of slots) {
    backer.stakes.set(slot, 1 + Math.floor(Math.random() * (table.max_support_ticket_num / count)))
  }
  return slots
}

export function openRace(first: Role): Race {
  const { game } = first
  const others = otherPlayers(first, OTHER_PLAYERS, table.min_level_require, Math.random)
  const backers = others.map(({ id }): Backer => ({ id, stakes: new Map() }))
  const snails = drawField(Math.random)
  const race = { id: ++races(game).lastId, openedAt: now(), time: now(), snails, backers, winner: -1 }
  for (let i = 0; i < EARLY_BIRDS; i++) letOtherChoose(game, race)
  races(game).running.push(race)
  return race
}

function payOut(role: Role, race: Race): void {
  const backer = backerIn(race, role)!
  const tickets = winningsOf(race, backer)
  fan(role).result = race
  give(
    role,
    [
      [MoneyID.RaceTicket, tickets],
      [MoneyID.RaceMedal, medalsOf(backer)],
    ],
    'race',
    false,
  )
  if (tickets) tasks.count(role, TaskType.TT_SUPPORT_WINNER_COUNT)
  tasks.count(role, TaskType.TT_GET_RACE_TICKET_COUNT, 1, least => tickets >= least)
  tellRace(role)
}

/** Gives the slots of those who run faster or slower than before. */
function run(race: Race): number[] {
  const speeds = race.snails.map(({ speed }) => speed)
  race.winner = runSecond(race.snails, Math.random)
  return [...race.snails.keys()].filter(slot => race.snails[slot]!.speed !== speeds[slot])
}

function step(game: Game, race: Race): void {
  const players = playersOf(game, race)
  const changed = hasStarted(race) ? run(race) : letOtherChoose(game, race)
  race.time++
  if (race.time === entriesEndAt(race)) tellOnlookers(game)
  if (race.winner >= 0) races(game).running = races(game).running.filter(other => other !== race)
  for (const role of players) {
    if (race.winner >= 0) payOut(role, race)
    else {
      if (race.time === startOf(race)) tellStatus(role)
      for (const slot of changed) tellSnail(role, race, slot)
    }
  }
}

/** 0 while no race is on. */
export function nextStepAt(game: Game): number {
  const times = races(game).running.map(({ time }) => time + 1)
  return times.length ? Math.min(...times) : 0
}

/** Races go on second by second, whether anybody watches or not. */
export function stepRaces(game: Game): void {
  for (const race of races(game).running) while (race.winner < 0 && race.time < now()) step(game, race)
}
