/*
 * Generates the items for packs of coins and shells from one list of sizes, and exports their ids
 * as lists beside the table.
 */
import { say, type Words } from '../kit/recipe'
import { type Items, item } from './item'

const FIRST_COIN_PACK = 15101
/**
 * The coin packs have room for ten ids before they would reach this one.
 */
const FIRST_SHELL_PACK = 15111

/** From the smallest up. */
const sizes = [
  say('免费{}', '免費{}', 'Free {}'),
  say('一把{}', '一把{}', 'Handful of {}'),
  say('一堆{}', '一堆{}', 'Pile of {}'),
  say('一篮{}', '一籃{}', 'Basket of {}'),
  say('一罐{}', '一罐{}', 'Jar of {}'),
  say('一箱{}', '一箱{}', 'Chest of {}'),
  say('{}宝藏', '{}寶藏', 'Hoard of {}'),
]

/**
 * A count above 7 yields no more than the seven sizes there are.
 */
const packs = (first: number, count: number, icon: string, { zh, tw, en }: Words): Items =>
  Object.fromEntries(
    sizes.slice(0, count).map((size, place) => {
      const name = say(size.zh.replace('{}', zh), size.tw.replace('{}', tw), size.en.replace('{}', en))
      const desc = say(`里面的${zh}会直接入账。`, `裡面的${tw}會直接入帳。`, `The ${en} in it are yours at once.`)
      // The second coin pack, "Handful of Coins", gets id 15102, icon coin_pack_1 and quality 2.
      return [first + place, item(`${icon}_${place}`, 1 + place, name, desc)]
    }),
  )

/**
 * Six sizes stop at the chest, so only shells have a hoard.
 */
const coins = packs(FIRST_COIN_PACK, 6, 'coin_pack', say('金币', '金幣', 'Coins'))
const shells = packs(FIRST_SHELL_PACK, 7, 'shell_pack', say('贝壳', '貝殼', 'Shells'))

/**
 * Whole-number keys are listed in ascending order, so the ids run from the smallest pack to the
 * largest.
 */
export const coinPackItems = Object.keys(coins).map(Number)
export const shellPackItems = Object.keys(shells).map(Number)

/** What the shop's packs look like. Nobody ever holds one. */
export default { ...coins, ...shells }
