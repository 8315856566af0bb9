/*
 * Checks lending, give-back, shrinking and gradual start-up of the pool with a small class that
 * counts its own destructions. The pools use real types, so the expected numbers follow from the
 * rows of the configuration table. Time passes only through the seconds handed to Update.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { ObjectPool } from './ObjectPool'
import { PoolType } from './PoolType'

class Cell {
  static destroyed = 0
  pool_obj_id: number | null = null
  look = 'new'
  Reset(): void {
    this.look = 'idle'
  }
  Destroy(): void {
    Cell.destroyed++
  }
}

beforeEach(() => {
  // The count is static and would otherwise carry over from one test to the next.
  Cell.destroyed = 0
})

test('lends the lowest idle object, detached and reset, and counts a double give-back once', () => {
  const pool = new ObjectPool(PoolType.PT_GRID2, Cell)
  const [first, second, third] = [pool.RentObject()!, pool.RentObject()!, pool.RentObject()!]
  third.look = first.look = 'used'
  pool.GiveBackObject(third.pool_obj_id)
  pool.GiveBackObject(first.pool_obj_id)
  pool.GiveBackObject(first.pool_obj_id)
  // This type retains 5 objects: 3 lent leave 2 idle, and of the three give-backs the repeated one
  // is ignored, which makes 4.
  expect(pool.GetPoolIdelObjectCoun()).toBe(4)
  expect(pool.RentObject()).toBe(first)
  expect(first.look).toBe('idle')
  expect(second.look).toBe('new')
})

test.each([
  { type: PoolType.PT_GRID, made: 40, idle: 31, alive: 24, left: 15 },
  { type: PoolType.PT_GRID_EQUIP, made: 30, idle: 24, alive: 30, left: 24 },
  { type: PoolType.PT_GRID_EQUIP, made: 30, idle: 25, alive: 17, left: 12 },
])('the periodic check shrinks pool $type from $idle idle objects to $left', ({ type, made, idle, alive, left }) => {
  const pool = new ObjectPool(type, Cell)
  const lent = Array.from({ length: made }, () => pool.RentObject()!)
  for (const cell of lent.slice(0, idle)) pool.GiveBackObject(cell.pool_obj_id)
  // One second short of the 120-second period nothing goes. In the first row 31 idle objects then
  // exceed the threshold of 30, so 16 are destroyed and half of 30 stay.
  pool.Update(119)
  expect(Cell.destroyed).toBe(0)
  pool.Update(1)
  expect([pool.GetPoolObjectCount(), pool.GetPoolIdelObjectCoun()]).toEqual([alive, left])
})

test('a delayed pool makes one object a frame; a pool without configuration keeps nothing', () => {
  const delayed = new ObjectPool(PoolType.PT_GRID, Cell, undefined, true)
  for (let frame = 0; frame < 12; frame++) delayed.Update(0.016)
  expect(delayed.GetPoolObjectCount()).toBe(10)
  const battle = new ObjectPool(PoolType.Blood, Cell)
  // Without an entry both threshold and period are 0, so the give-back itself checks the pool and
  // destroys the object.
  battle.GiveBackObject(battle.RentObject()!.pool_obj_id)
  expect([battle.GetPoolObjectCount(), Cell.destroyed]).toEqual([0, 1])
})

test('a type outside the list lends nothing', () => {
  vi.spyOn(console, 'error').mockImplementation(() => {})
  expect(new ObjectPool(PoolType.PT_COUNT, Cell).RentObject()).toBeNull()
})
