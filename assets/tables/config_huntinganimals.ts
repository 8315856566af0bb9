/*
 * Turns the species and the rare beasts into rows keyed by id. Both go through rowOf, which fills
 * in texts, icon and price from a species and its ground; rare beasts are first given their own
 * subtype and then receive their gifts on top.
 */
import { AnimalType } from '../../src/declarations/features/hunting'
import type { BeastGifts } from '../../src/declarations/features/lodge'
import { ItemType } from '../../src/declarations/items'
import { avatarOf, type Species, species } from '../hunting/animals'
import { grounds } from '../hunting/grounds'
import { rareBeasts } from '../hunting/lodge/beasts'
import { say, type Words } from '../kit/recipe'

export interface Animal extends BeastGifts {
  name: Words
  type: ItemType
  subtype: AnimalType
  quality: number
  icon: string
  /** Its key in `advatar_info`. */
  avatar: number
  desc: Words
  long_desc: Words
  /** Of an ordinary one, in centimetres. */
  size: number
  /**
   * Absent, not zero, in rows that have no price in coins.
   */
  sell_coin?: number
  /** Pearls, for those that bring no coins. */
  sell_exp?: number
  /** Of a rare beast. */
  skill_id?: number
}

/** By quality, on the first ground. */
const COINS = [10, 16, 28, 50, 100, 220, 500]
/**
 * Indexed by quality like COINS, so both lists need an entry for each quality in use; a gap would
 * make the price NaN.
 */
const PEARLS = [2, 4, 8, 14, 24, 40, 70]

function rowOf({ id, ground, subtype, quality, size, name, desc }: Species): Animal {
  const home = grounds[ground]!.name
  // Ground 0 keeps the list price and each further ground adds half of it: quality 3 on ground 1
  // brings 50 * 1.5 = 75 coins.
  const price = (by_quality: number[]) => Math.round(by_quality[quality]! * (1 + ground / 2))
  // Spreading false adds no key, so a row gets at most one of the two prices.
  return {
    name,
    type: ItemType.Pet,
    subtype,
    quality,
    icon: `prey_${id}`,
    avatar: avatarOf(id),
    desc,
    long_desc: say(
      `${desc.zh}栖息在${home.zh}，体长约${size}厘米。`,
      `${desc.tw}棲息在${home.tw}，體長約${size}公分。`,
      `${desc.en} It lives in the ${home.en} and grows to about ${size} cm.`,
    ),
    size,
    ...(subtype < AnimalType.Critter && { sell_coin: price(COINS) }),
    ...(subtype === AnimalType.Critter && { sell_exp: price(PEARLS) }),
  }
}

/** What may come to the bait. */
const animals: Record<number, Animal> = Object.fromEntries([
  ...species.map(one => [one.id, rowOf(one)]),
  ...rareBeasts.map(one => [one.id, { ...rowOf({ ...one, subtype: AnimalType.RareBeast }), ...one.gifts }]),
])
export default animals
