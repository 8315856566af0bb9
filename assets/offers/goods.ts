import { MoneyID } from '../../src/declarations/money'
import { SPECKLED_EGG } from '../pets/goods'

export type Reward = [item_id: number, num: number]

const count =
  (item_id: number) =>
  (num: number): Reward => [item_id, num]

/** What offers hold, so that their tables read like their posters. */
export const shells = count(MoneyID.Gold)
export const coins = count(MoneyID.Coin)
export const speckledEggs = count(SPECKLED_EGG)
export const petCoins = count(MoneyID.FightPetCoid)
export const mountFeed = count(2006)
export const chests = count(3001)
export const hourglasses = count(3002)
export const soulFires = count(3008)
export const feathers = count(3010)
export const goldFeathers = count(3011)
export const starDust = count(3018)
export const totemShards = count(3017)
