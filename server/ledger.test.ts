/*
 * Compares sets of item ids drawn from the ledgers; a failure lists the offending ids with names.
 */
import { expect, test } from 'vitest'
import type { Words } from '../assets/kit/recipe'
import runes from '../assets/tables/config_petrunes'
import plainItems from '../generated/items'
import { itemsIn } from './test-ledgers'

const items: Record<number, { name: Words }> = { ...plainItems, ...runes }
const named = (ids: number[]) => ids.map(id => `${id} ${items[id]?.name.en ?? 'is no item'}`)

test('every item that a price names can be had without paying', () => {
  // An item found only under 'sells' doesn't count as free.
  const free = itemsIn('gives')
  expect(named([...itemsIn('takes')].filter(id => !free.has(id)))).toEqual([])
})

test('every reward is an item that has a use', () => {
  const useful = itemsIn('takes', 'uses')
  // An id that neither table knows is idle too, even if a ledger uses it.
  const idle = [...itemsIn('gives', 'sells')].filter(id => !items[id] || !useful.has(id))
  expect(named(idle)).toEqual([])
})
