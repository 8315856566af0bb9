import { ItemNologicSubType, ItemType } from '../../src/declarations/items'
import type { Words } from '../kit/recipe'

/**
 * A plain item. Ids are 16-bit and each belongs to one table only: pets 600 to 1999, plain items 2000 to 5999, star
 * stones 6000, hunting animals 7000, pet runes 8000, plain items again 15000 and 30000, gems 40000, equipment 50000.
 */
export interface Item {
  name: Words
  type: ItemType
  subtype: ItemNologicSubType
  quality: number
  icon: string | number
  desc: Words
  value?: number
  /** For a look: where it is worn. */
  exvalue?: number
}
export type Items = Record<number, Item>

export const item = (
  icon: string | number,
  quality: number,
  name: Words,
  desc: Words,
  subtype = ItemNologicSubType.NPMIT_NOLOGIC,
  value?: number,
): Item => ({ name, type: ItemType.Nologic, subtype, quality, icon, desc, ...(value === undefined ? {} : { value }) })
