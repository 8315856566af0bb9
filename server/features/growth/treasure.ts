/*
 * Moves a role around a ring of cells by dice and pays what it lands on. A roll has two halves:
 * roll takes the price and fixes the pips, then settle moves the role, applies the cell and gives
 * the prize. Nonzero pips mark the time between them, so a repeat of either half does nothing. A
 * roll left open is settled at the next entry. Extra rolls can be had for shells or a video, a
 * limited number of times a day.
 */
import table from '../../../assets/tables/minigame/box/config_treasure'
import { ADFromType } from '../../../src/declarations/ads'
import { TREASURE_TYPE as Kind, ONCE } from '../../../src/declarations/features/treasure'
import { now } from '../../clock'
import type { Feature, RoleHandler } from '../../game'
import { pick } from '../../random'
import { perRole, type Role } from '../../role'
import { adStep } from '../../rules/economy/ads'
import { type Good, give, takeAll } from '../../rules/economy/goods'
import type { Ledger } from '../../rules/economy/ledger'
import { Refusal, refuse } from '../../rules/notices'
import { Deed, did } from '../../rules/progress/deeds'
import { perDay } from '../../rules/schedule/days'

const cells = table.draw_info
const FACES = 6
const WELCOME_ROLLS = 3
/** As many as the state's message can tell. */
const MOST_ROLLS = 127
/** A prize that is multiplied by more than this is multiplied no further, so that its count fits the message. */
const HIGH_FACTOR = 4
const RECORDS = 30

/**
 * The order is that of message 4042, which sends the tuples as they are.
 */
type Event = [kind: Kind, param: number, cell: number, item: number, count: number, time: number]

export const island = perRole('treasure', () => ({
  cell: 0,
  freeRolls: WELCOME_ROLLS,
  /** Of the roll that isn't settled yet; 0: there is none. */
  pips: 0,
  /** What its landing cell does: the cell that it multiplies, or the rolls that it adds. */
  param: 0,
  /** By cell. */
  factors: new Map<number, number>(),
  /** The newest first. */
  events: [] as Event[],
}))
const today = perDay('treasure.day', () => ({ offers: table.daily_buy_free_count, used: 0 }))

/**
 * From 1 to most, both included: for 6, a random 0 gives 1 and 0.99 gives 6.
 */
const upTo = (most: number) => 1 + Math.floor(Math.random() * most)
/**
 * Wraps past the last cell: on 30 cells, 28 and 4 pips lead to cell 2.
 */
const landingOf = (role: Role) => (island(role).cell + island(role).pips) % cells.length
const factorOf = (role: Role, cell: number) => island(role).factors.get(cell) ?? 1

function tellState(role: Role): void {
  const { freeRolls, cell, pips, param } = island(role)
  const { offers, used } = today(role)
  role.push(4039, 'cccchh', offers, freeRolls, Math.min(used, MOST_ROLLS), cell, pips, param)
}

function tellFactors(role: Role): void {
  // Factors are kept as plain multiples and scaled only for the message.
  const rows = [...island(role).factors].map(([cell, factor]) => [cell, factor * ONCE])
  role.push(4040, `i${'hh'.repeat(rows.length)}`, rows.length, ...rows.flat())
}

function addRolls(role: Role, num: number): void {
  island(role).freeRolls = Math.min(MOST_ROLLS, island(role).freeRolls + num)
}

function pickPrizeCell(role: Role): number {
  const prizes = [...cells.keys()].filter(cell => cells[cell]![0] === Kind.ITEM)
  // When every prize cell is above the limit, the first one is taken instead.
  return pick(prizes.filter(cell => factorOf(role, cell) <= HIGH_FACTOR)) ?? prizes[0]!
}

function roll(role: Role): void {
  const state = island(role)
  // The second half of a double tap.
  if (state.pips) return
  // Free rolls go before dice, and only free ones count as used.
  if (state.freeRolls > 0) {
    state.freeRolls--
    today(role).used++
  } else if (!takeAll(role, [table.draw_consume], 'TreasureRoll')) {
    refuse(role, Refusal.NoItems)
    return
  }
  // Must be set before landingOf is asked, which adds the pips to the cell.
  state.pips = upTo(FACES)
  const [kind, most] = cells[landingOf(role)]!
  // Chosen now rather than on settling, because the client is told the outcome together with the
  // pips.
  if (kind === Kind.RANDOM_NUM) state.param = pickPrizeCell(role)
  if (kind === Kind.ADD_FREE_COUNT) state.param = upTo(most)
  tellState(role)
  did(role, Deed.RollForTreasure)
}

/** What the role finds on a cell. */
function prizeOf(role: Role, cell: number): Good | undefined {
  const [kind, most, , [reward]] = cells[cell]!
  if (!reward || (kind === Kind.RANDOM_ITEM_COUNT_HALF && Math.random() < 0.5)) return
  // A cell with a random count uses that in place of its factor.
  return [reward[0], reward[1] * (kind === Kind.RANDOM_ITEM_COUNT ? upTo(most) : factorOf(role, cell))]
}

function settle(role: Role): void {
  const state = island(role)
  if (!state.pips) return
  // Both are read before the state is reset below; afterwards the landing cell could no longer be
  // worked out.
  const [cell, { param }] = [landingOf(role), state]
  const [kind, factor] = cells[cell]!
  // The prize must be worked out before the next line deletes the factor that it uses.
  const [item, count] = prizeOf(role, cell) ?? [0, 0]
  state.factors.delete(cell)
  // Multiplies what is already there: a 2 followed by a 3 makes 6.
  if (kind === Kind.RANDOM_NUM) state.factors.set(param, factorOf(role, param) * factor)
  if (kind === Kind.ADD_FREE_COUNT) addRolls(role, param)
  const event: Event = [kind, kind === Kind.RANDOM_NUM ? factor : param, param, item, count, now()]
  // Closes the roll before anything is given, so the same prize can't be settled twice.
  Object.assign(state, { cell, pips: 0, param: 0, events: [event, ...state.events].slice(0, RECORDS) })
  tellFactors(role)
  tellState(role)
  if (!count) return
  give(role, [[item, count]], 'TreasureRoll')
  role.push(4043, 'Hh', item, count)
}

const getRoll: RoleHandler = (role, message) => {
  const [isByAd, isAdOver] = message.ReadFMT('hh')
  // Both limits are checked before paying, so nobody pays for a roll that can't be added.
  if (today(role).offers <= 0) return refuse(role, Refusal.NoAttempts)
  if (island(role).freeRolls >= MOST_ROLLS) return refuse(role, Refusal.NotNow)
  if (isByAd) {
    // The start of a video ends here too: no offer is used and no roll added until adStep agrees.
    if (!adStep(role, ADFromType.ADFT_TreasureFree, !isAdOver)) return
  } else if (!takeAll(role, [[table.gold_id, table.buy_free_count_need_gold]], 'TreasureRoll')) {
    return refuse(role, Refusal.NoItems)
  }
  today(role).offers--
  addRolls(role, 1)
  tellState(role)
}

const treasure: Feature = game => {
  // Puts the level check in front of each request, so the handlers needn't repeat it.
  const whenOpen = (id: number, handler: RoleHandler) =>
    game.on(id, (role, message) =>
      role.level < table.unlock_level ? refuse(role, [Refusal.LowLevel, table.unlock_level]) : handler(role, message),
    )
  game.onEnter(role => {
    // Whoever left in the middle of a walk gets its prize now.
    settle(role)
    // Needed even after settle, which tells nothing when no roll was open.
    tellFactors(role)
  })
  game.onEnterAndNewDay(tellState)
  whenOpen(6057, getRoll)
  // The second number picks the half: 0 rolls, anything else settles.
  whenOpen(6058, (role, message) => (message.ReadFMT('hh')[1] ? settle(role) : roll(role)))
  whenOpen(6061, role => {
    const { events } = island(role)
    role.push(4042, `i${'cchiiI'.repeat(events.length)}`, events.length, ...events.flat())
  })
}
export default treasure

export const ledger: Ledger = {
  gives: cells.flatMap(([, , , rewards]) => rewards),
  takes: [table.draw_consume, table.gold_id],
}
