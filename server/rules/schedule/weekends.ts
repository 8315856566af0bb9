import table from '../../../assets/tables/minigame/config_weekend_activity'
import {
  BuffsOf,
  FindWeekend,
  NO_WEEKEND,
  type RandBuffType,
  type Weekend,
} from '../../../src/declarations/features/weekend'
import { dayOf, weekdayOf } from '../../calendar'
import { now } from '../../clock'
import type { Game } from '../../game'
import { drawSome, luck } from '../../random'

const SATURDAY = 6
const WEEK_DAYS = 7

export const weekendAt = (index: number): Weekend | undefined => FindWeekend(table, index)

/** The number of the weekend that runs now. The first begins with the first Saturday that begins on this server. */
export function weekendIndex(game: Game): number {
  const eve = game.opened - 1
  const first = dayOf(eve) + ((SATURDAY - weekdayOf(eve) + WEEK_DAYS) % WEEK_DAYS || WEEK_DAYS)
  const days = dayOf(now()) - first
  const index = Math.floor(days / WEEK_DAYS) + 1
  const [, length] = weekendAt(index) ?? []
  return length && days % WEEK_DAYS < length ? index : NO_WEEKEND
}

/** The place of this weekend's buff in its list: the same for every player. */
export function buffIndex(game: Game): number {
  const index = weekendIndex(game)
  const buffs = BuffsOf(weekendAt(index))
  return drawSome([...buffs.keys()], 1, place => buffs[place]![1], luck('weekend', dayOf(game.opened), index))[0] ?? 0
}

/** What the weekend adds to the arena's coins, the carts' speed or the hunt's coins. */
export function weekendPercent(game: Game, type: RandBuffType): number {
  const buff = BuffsOf(weekendAt(weekendIndex(game)))[buffIndex(game)]
  return buff?.[0] === type ? buff[2][0] : 0
}
