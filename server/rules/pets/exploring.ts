/*
 * Runs the pets' exploration: a ladder of fights, rewards for floors reached, and income that
 * builds up with time. The lasting state in `trail` holds the floors cleared, the start of the
 * waiting income and the claimed targets, while `today` counts the fast hauls of the day. Floors
 * cleared decide both the next foes and the rate of income. `collect` and `haulFast` settle their
 * own counters first and then share `bringHome`, which pays out and sends the new state.
 */
import { PASSES, powerAt } from '../../../assets/adventure/curve'
import { homeland } from '../../../assets/adventure/homeland'
import { monsterOf } from '../../../assets/adventure/monsters'
import { PetRefusal } from '../../../assets/errorcodes/pets'
import table, { CARD_PERCENT } from '../../../assets/pets/exploration'
import { FOOD, PET_COIN } from '../../../assets/pets/goods'
import { levelOf } from '../../../assets/tables/config_icons'
import { AttributeType } from '../../../src/declarations/attributes'
import { FBType } from '../../../src/declarations/battle'
import { CardType } from '../../../src/declarations/features/welfare'
import { IconType } from '../../../src/declarations/IconType'
import { MoneyID } from '../../../src/declarations/money'
import { now } from '../../clock'
import { grown, perRole, type Role } from '../../role'
import { hasCard, hasMonthCard } from '../economy/cards'
import { type Good, give, showRewards, takeAll } from '../economy/goods'
import type { Side } from '../fights/combat'
import { fight, monster } from '../fights/fight'
import { Refusal, type Request } from '../notices'
import { Deed, did } from '../progress/deeds'
import { perDay } from '../schedule/days'

export const EXPLORES_FROM = levelOf(IconType.Explore)
const PERIOD = table.pet_explore_hang_reward_interval
/** The chest isn't empty when a player first sees it. */
const HEAD_START = 6 * PERIOD
/** The furthest that the rich role and other players have come. */
const SEASONED_FLOORS = 30

/** Each of the two monsters on the first floor, as the power of a role that it would match, and its speed. */
const FIRST = { power: 6000, speed: 190 }
/**
 * Power grows by a factor and speed by a fixed step. Floor 10, counted from 0, asks for 6000 ×
 * 1.057^10, about 10,445, and for a speed of 190 + 4 × 10 = 230.
 */
const HARDER = 1.057
const QUICKER = 4
/** Steps through the adventure's monsters, so that each floor has another pair. */
const STRIDE = 7

export const trail = perRole(
  'exploration',
  role => ({
    floors: grown(role, EXPLORES_FROM, SEASONED_FLOORS),
    /** Since when income waits; 0 until the exploration has opened. */
    since: 0,
    claimed: new Set<number>(),
  }),
  { regrows: true },
)
const today = perDay('exploration.day', () => ({ free: 0, bought: 0 }))

export function haulsLeft(role: Role): { free: number; toBuy: number } {
  const [{ free, bought }, card] = [today(role), Number(hasMonthCard(role))]
  const mostFree = table.pet_explore_fast_hang_free_count + card * table.pet_explore_fast_hang_month_card_add_free_count
  const mostBought = table.pet_explore_fast_hang_buy_count + card * table.pet_explore_fast_hang_month_card_add_buy_count
  // If the month card ends after its extra hauls were used, the used count exceeds the limit; the
  // client must still get 0 and no negative number.
  return { free: Math.max(0, mostFree - free), toBuy: Math.max(0, mostBought - bought) }
}

export function setOut(role: Role): void {
  // Acts just while `since` is 0, so a repeated call can't grant the head start again or move the
  // income's start.
  trail(role).since ||= now() - HEAD_START
}

export function tellTrail(role: Role): void {
  const [{ floors, since }, { free, toBuy }] = [trail(role), haulsLeft(role)]
  role.push(2207, 'hcciII', floors, free, toBuy, today(role).bought, since, since + PERIOD)
}

export function tellClaimed(role: Role): void {
  const { claimed } = trail(role)
  role.push(2208, `i${'h'.repeat(claimed.size)}`, claimed.size, ...claimed)
}

/** Of a floor from 0. */
function foesOn(floor: number): Side {
  const fighters = [0, 1].map(second => {
    // Floor 0 takes places 0 and 7, floor 1 takes 14 and 21. Past the last pass of the last
    // chapter the places wrap round to the beginning.
    const place = ((2 * floor + second) * STRIDE) % (homeland.length * PASSES)
    const [chapter, pass] = [Math.floor(place / PASSES), place % PASSES]
    // The power wanted on this floor, relative to that of the monster's own place: a place with
    // twice the power gets half the factor.
    const strength = (FIRST.power * HARDER ** floor) / powerAt(chapter, pass)
    const foe = monster(monsterOf(chapter, pass), strength, { skill: homeland[chapter]![pass]!.skill })
    const speed = FIRST.speed + QUICKER * floor
    return { ...foe, attributes: foe.attributes.with(AttributeType.AT_ATTACK_SPEED, speed) }
  })
  return { fighters }
}

export const challenge: Request = role => {
  const state = trail(role)
  if (state.floors >= table.max_pet_explore_fb_count) return Refusal.NotNow
  // `floors` counts the floors cleared, which makes it also the number, from 0, of the next one.
  // It rises only after the fight, so with 3 cleared the foes are those of floor 3, and a win
  // makes it 4.
  const { won } = fight(role, foesOn(state.floors), {
    type: FBType.FT_PET_EXPLORE_FB,
    result: report => ['hh', state.floors, Number(report.won)],
  })
  if (won) state.floors++
  tellTrail(role)
  did(role, Deed.FightOnTrail)
  if (won) did(role, Deed.ReachExploreFloor, state.floors)
}

export const claimTarget: Request = (role, floor) => {
  const { floors, claimed } = trail(role)
  const goods = table.pet_explore_fb_reward.find(([target]) => target === floor)?.[1]
  if (!goods || floor > floors || claimed.has(floor)) return Refusal.NotNow
  // Marked before the goods are given, so the same target can't be claimed twice.
  claimed.add(floor)
  role.push(2209, 'i', floor)
  give(role, goods, 'PetExploreTarget', false)
  showRewards(role, goods)
}

/** The new state follows the haul: its window tells the time since the old start. */
function bringHome(role: Role, periods: number): void {
  // The row is the one for the floors cleared; its first entry is dropped and the next two are the
  // rates of food and coins per period.
  const [, ...rates] = table.pet_explore_hang_reward[trail(role).floors]!
  const percent = 100 + (hasCard(role, CardType.CT_FOREVER) ? CARD_PERCENT : 0)
  const [food = 0, coins = 0] = rates.map(rate => Math.round((rate * periods * percent) / 100))
  // The random part rounds up or down so that the average stays exact: 25 in a hundred over 6
  // periods is 1.5, which gives 1 or 2 equally often. Finds that come to 0 are left out.
  const finds = table.pet_explore_hang_drop
    .map(([id, inHundred]): Good => [id, Math.floor((inHundred * periods) / 100 + Math.random())])
    .filter(([, num]) => num > 0)
  role.push(2210, `iiii${'HH'.repeat(finds.length)}`, 1, food, coins, finds.length, ...finds.flat())
  give(role, [[FOOD, food], [PET_COIN, coins], ...finds], 'PetExploreHaul', false)
  tellTrail(role)
}

export const collect: Request = role => {
  const state = trail(role)
  const time = Math.min(now() - state.since, table.pet_explore_hang_max_reward_time)
  if (time < PERIOD) return Refusal.NotNow
  // A period that has begun counts for the next time.
  state.since = now() - (time % PERIOD)
  bringHome(role, Math.floor(time / PERIOD))
  did(role, Deed.CollectExploreIncome)
}

export const haulFast: Request = role => {
  const [day, { free, toBuy }] = [today(role), haulsLeft(role)]
  const prices = table.pet_explore_fast_hang_buy_need_gold
  // Free hauls go first. The count rises before `bringHome` reports what is left, and the waiting
  // income in `since` stays untouched.
  if (free) day.free++
  else if (!toBuy) return Refusal.NoAttempts
  else if (takeAll(role, [[MoneyID.Gold, prices[day.bought] ?? prices.at(-1)!]], 'PetQuickHaul')) day.bought++
  else return PetRefusal.NoShells
  bringHome(role, table.pet_explore_fast_hang_reward_time / PERIOD)
  did(role, Deed.HaulFast)
}
