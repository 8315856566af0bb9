import { MoneyID } from '../../src/declarations/money'
import { ARENA_TICKET } from '../arena/goods'
import { SOUL_FIRE } from '../items/souls'
import { GRAIN, WOOD } from '../manor/goods'
import { SPECKLED_EGG } from '../pets/goods'
import { STAR_DUST } from '../stars/stones'
import { CANDLE } from '../totems/spirits'
import { FEATHER, GOLD_FEATHER } from '../wings/kinds'

export type Reward = [item_id: number, num: number]

const count =
  (item_id: number) =>
  (num: number): Reward => [item_id, num]

/** What offers hold, so that their tables read like their posters. */
export const shells = count(MoneyID.Gold)
export const coins = count(MoneyID.Coin)
export const speckledEggs = count(SPECKLED_EGG)
export const mountFeed = count(2006)
export const saddles = count(3012)
export const chests = count(3001)
export const hourglasses = count(3002)
export const soulFires = count(SOUL_FIRE)
export const feathers = count(FEATHER)
export const goldFeathers = count(GOLD_FEATHER)
export const starDust = count(STAR_DUST)
export const arenaTickets = count(ARENA_TICKET)
export const petCoins = count(MoneyID.FightPetCoid)
export const wood = count(WOOD)
export const grain = count(GRAIN)
export const candles = count(CANDLE)
