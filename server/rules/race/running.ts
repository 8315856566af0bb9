import { events } from '../../../assets/race/events'
import table from '../../../assets/tables/config_race_activity'
import { StructSize } from '../../../src/net/StructSize'
import { drawSome, pick, type Random } from '../../random'

export interface Snail {
  /** Its look. */
  id: number
  /** From 1 to 99, both. */
  skill: number
  luck: number
  odds: number
  distance: number
  /** From now on, until it changes. */
  speed: number
  /** 0: none. */
  event: number
  /** Seconds until something else can befall it. */
  busy: number
}

const { total_race_distance: LENGTH } = table
const BASE_SPEED = 150
const SPEED_A_SKILL = 0.3
/** The part by which a snail's speed may differ from its own, and how often it finds another pace. */
const WOBBLE = 0.12
const PACE_CHANGE = 0.3
const EVENT_CHANCE = 0.17
/** More at once can't be followed. */
const MOST_EVENTS = 3
const BREATHER = 2
/** Fortune favors those behind: so many units of distance to the field's middle count as much as all luck. */
const COMEBACK = 900
const VICTORY_GLIDE = 120
const TRIALS = 150
const ODDS = { least: 2, most: 12 }

const [boons, mishaps] = [true, false].map(isBoon =>
  events.flatMap(({ pace }, place) => (pace > 1 === isBoon ? [place + 1] : [])),
) as [number[], number[]]

function befall(snail: Snail, field: readonly Snail[], random: Random): void {
  if (snail.busy > 0) snail.busy--
  if (snail.busy <= BREATHER) snail.event = 0
  if (snail.busy || random() > EVENT_CHANCE || field.filter(({ event }) => event).length >= MOST_EVENTS) return
  const middle = field.reduce((sum, { distance }) => sum + distance, 0) / field.length
  const fortune = 0.35 + (0.3 * snail.luck) / 100 + (middle - snail.distance) / COMEBACK
  snail.event = pick(random() < fortune ? boons : mishaps, random)!
  snail.busy = events[snail.event - 1]!.seconds + BREATHER
}

/** The snails run one second. Nothing beyond the next one is drawn. Gives the winner's slot, or -1. */
export function runSecond(field: Snail[], random: Random): number {
  const arrivals = field.map(({ distance, speed }) => (LENGTH - distance) / speed)
  for (const snail of field) snail.distance += snail.speed
  const first = Math.min(...arrivals)
  if (first <= 1) return finish(field, arrivals.indexOf(first))
  for (const snail of field) {
    const { event } = snail
    befall(snail, field, random)
    if (snail.event !== event || random() < PACE_CHANGE) snail.speed = drawSpeed(snail, random)
  }
  return -1
}

function drawSpeed({ skill, event }: Snail, random: Random): number {
  const pace = (events[event - 1]?.pace ?? 1) * (1 + WOBBLE * (2 * random() - 1))
  return Math.round((BASE_SPEED + SPEED_A_SKILL * skill) * pace)
}

/** The winner glides on, so that it stands clear of the field even after a close finish. */
function finish(field: Snail[], winner: number): number {
  field[winner]!.distance = Math.max(...field.map(({ distance }) => distance)) + VICTORY_GLIDE
  for (const snail of field) Object.assign(snail, { speed: 0, event: 0 })
  return winner
}

function tryOut(field: readonly Snail[], random: Random): number {
  const copy = field.map(snail => ({ ...snail }))
  let winner = -1
  while (winner < 0) winner = runSecond(copy, random)
  return winner
}

/** Five snails at the start. Their odds follow from how often each wins when the race is tried out. */
export function drawField(random: Random): Snail[] {
  const gift = () => 20 + Math.floor(80 * random())
  const field = drawSome(table.racers_pool, StructSize.MAX_RACE_ACTIVITY_RACER_NUM, () => 1, random).map(
    ([id]): Snail => ({ id, skill: gift(), luck: gift(), odds: 0, distance: 0, speed: 0, event: 0, busy: BREATHER }),
  )
  for (const snail of field) snail.speed = drawSpeed(snail, random)
  const winners = Array.from({ length: TRIALS }, () => tryOut(field, random))
  for (const [slot, snail] of field.entries()) {
    const fair = Math.floor(TRIALS / winners.filter(winner => winner === slot).length)
    snail.odds = Math.max(ODDS.least, Math.min(ODDS.most, fair))
  }
  return field
}
