/*
 * Builds the war order's seasons from three short hauls. Each haul becomes 50 levels in stages of
 * ten: ordinary levels rotate through its small goods, and a stage's last level pays its prize.
 * Amounts grow with the stage.
 */
import type { LevelEntry, Season } from '../../src/declarations/features/war_order'
import { ARENA_TICKET } from '../arena/goods'
import {
  candles,
  chests,
  coins,
  feathers,
  goldFeathers,
  hourglasses,
  mountFeed,
  type Reward,
  shells,
  soulFires,
  speckledEggs,
  starDust,
} from '../offers/goods'
import { GOLDEN_EGG } from '../pets/goods'

export const PASS_EXP = 4351
export const WEEKS = 4
export const SEASON_DAYS = 7 * WEEKS
const LEVELS = 50
/** Every so many levels the rewards are worth showing off. */
const STAGE = 10
const LEVEL_EXP = 100

/** What a season pays between its stages, in turn, and at their ends. */
const hauls: { small: Reward[]; prize: Reward }[] = [
  { small: [mountFeed(60), chests(20), hourglasses(5), coins(5000), feathers(10)], prize: [GOLDEN_EGG, 1] },
  { small: [chests(40), speckledEggs(2), [ARENA_TICKET, 3], soulFires(5), starDust(30)], prize: goldFeathers(10) },
  { small: [chests(40), starDust(30), hourglasses(8), feathers(15), candles(1)], prize: candles(8) },
]

const times = ([id, num]: Reward, factor: number): Reward => [id, num * factor]

/**
 * Index counts from 0, so the first stage's prize lies at index 9. That index also closes each
 * entry, pointing to the prize ahead.
 */
function levelOf(index: number, { small, prize }: (typeof hauls)[number]): LevelEntry {
  const stage = Math.floor(index / STAGE)
  const showcase = (stage + 1) * STAGE - 1
  // Stages 0 and 1 pay once, 2 and 3 double, and 4 triple.
  const growth = 1 + Math.floor(stage / 2)
  if (index === showcase)
    return [LEVEL_EXP, [shells(50 * growth)], [times(prize, growth), shells(200 * growth)], showcase]
  // Adding the stage shifts the rotation; without it every stage would repeat the same order, as
  // ten is a multiple of the five goods.
  const goods = (ahead: number) => times(small[(index + stage + ahead) % small.length]!, growth)
  // Two places ahead, so the paid good differs from the other one. At index 23 growth is 2:
  // small[0] is doubled, and small[2] is paid sixfold without shells, as 23 is odd.
  const paid = [times(goods(2), 3), ...(index % 2 ? [] : [shells(40)])]
  return [LEVEL_EXP, [goods(0)], paid, showcase]
}

/**
 * Seasons follow without a gap: days 1 to 28, 29 to 56 and 57 to 84.
 */
export const seasons = hauls.map(
  (haul, place): Season => [
    [place * SEASON_DAYS + 1, (place + 1) * SEASON_DAYS],
    Array.from({ length: LEVELS }, (_, index) => levelOf(index, haul)),
  ],
)
