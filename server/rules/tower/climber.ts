/*
 * Keeps each role's tower state, which is the current run, the bests, the keys and the hearts, and
 * tells the client about it. The tell functions read the state when they are called, so they must
 * come after the change that they report. Keys and hearts are also registered as goods, so that
 * prices and rewards can reach them by item id.
 */
import { levelOf } from '../../../assets/tables/config_icons'
import table from '../../../assets/tables/minigame/trialtower/config_trial_tower'
import { floors, HEART, KEY } from '../../../assets/tower/floors'
import { ChallengeStatus, MAX_CHOOSE_EQUIP_NUM, MAX_EQUIP_NUM } from '../../../src/declarations/features/tower'
import { IconType } from '../../../src/declarations/IconType'
import { grown, perRole, type Role } from '../../role'
import { addStore } from '../economy/goods'
import { perDay } from '../schedule/days'

export const TOWER_LEVEL = levelOf(IconType.TrialTower)
export const WEEKLY_HEARTS = 3
const DAILY_RESETS = 1

export type Piece = [id: number, level: number]

export interface Run {
  status: ChallengeStatus
  /**
   * Counts floors, so it is also the index in `floors` of the next one to fight.
   */
  cleared: number
  slots: number
  /** Without gaps. */
  pieces: Piece[]
  /**
   * They stay here after a choice; the status decides whether one can be taken.
   */
  offers: Piece[]
  /** After a jump, the floor whose offer waits, from 0; -1 otherwise. */
  jumpOffer: number
}

/**
 * Makes new arrays at each call, because a run's pieces are changed in place and must not be
 * shared between roles.
 */
export const newRun = (): Run => ({
  status: ChallengeStatus.NOT_START,
  cleared: 0,
  slots: table.original_equip_pos_num,
  pieces: [],
  offers: [],
  jumpOffer: -1,
})

/** `best` and `record` count the floors cleared: in this week, and ever. */
export const climber = perRole('tower', role => ({
  run: newRun(),
  best: 0,
  record: grown(role, TOWER_LEVEL, floors.length / 3),
  keys: role.rich ? 5000 : 0,
  hearts: WEEKLY_HEARTS,
}))

export const towerDay = perDay('tower.day', () => ({ resets: DAILY_RESETS, heartsBought: 0 }))

/** `jumped` opens the window with those floors' rewards, so it is told once. The bests go out as indexes. */
export function tellRun(role: Role, jumped = 0): void {
  const { run, best, record } = climber(role)
  const { resets, heartsBought } = towerDay(role)
  const state = [run.cleared, best - 1, resets, run.slots, run.status, heartsBought, record - 1, jumped, run.jumpOffer]
  role.push(1432, 'hhhhhhhhh', ...state)
}

/**
 * The message has a fixed size, so places beyond the list go out as id 0 at level 0.
 */
function tellPieces(role: Role, id: number, pieces: readonly Piece[], count: number): void {
  role.push(id, 'Hh'.repeat(count), ...Array.from({ length: count }, (_, place) => pieces[place] ?? [0, 0]).flat())
}

export const tellCarried = (role: Role): void => tellPieces(role, 1435, climber(role).run.pieces, MAX_EQUIP_NUM)
export const tellOffers = (role: Role): void => tellPieces(role, 1437, climber(role).run.offers, MAX_CHOOSE_EQUIP_NUM)

const purses = [
  [KEY, 'keys', 1433],
  [HEART, 'hearts', 1434],
] as const

export function tellTower(role: Role): void {
  for (const [, purse, message] of purses) role.push(message, 'i', climber(role)[purse])
  tellCarried(role)
  tellOffers(role)
  tellRun(role)
}

// Taking is adding a negative number, and nothing here stops at zero, so the balance must be
// compared through `count` beforehand.
for (const [id, purse, message] of purses) {
  const add = (role: Role, num: number) => {
    climber(role)[purse] += num
    role.push(message, 'i', climber(role)[purse])
  }
  addStore(id, { count: role => climber(role)[purse], add, take: (role, num) => add(role, -num) })
}
