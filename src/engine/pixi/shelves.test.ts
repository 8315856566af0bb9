import { expect, test } from 'vitest'
import { Shelves } from './shelves'

test('rectangles never overlap, stay inside and leave no hole when all are given back', () => {
  const shelves = new Shelves(100, 100)
  const held: { x: number; width: number; height: number; shelf: { y: number; height: number; room: [] } }[] = []
  let seed = 1
  const random = (below: number): number => (seed = (seed * 48271) % 2147483647) % below
  let refused = 0
  for (let step = 0; step < 5000; step++) {
    if (random(5) < 2 && held.length) {
      const [gone] = held.splice(random(held.length), 1)
      shelves.give(gone!.shelf, gone!.x, gone!.width)
      continue
    }
    const width = 1 + random(40)
    const height = 1 + random(30)
    const taken = shelves.take(width, height)
    if (!taken) {
      refused++
      continue
    }
    const { x, shelf } = taken
    const clash = held.some(
      other =>
        other.x < x + width &&
        x < other.x + other.width &&
        other.shelf.y < shelf.y + height &&
        shelf.y < other.shelf.y + other.height,
    )
    expect(clash || x + width > 100 || shelf.y + height > 100).toBe(false)
    held.push({ x, width, height, shelf: shelf as never })
  }
  expect(refused).toBeGreaterThan(0)
  for (const { shelf, x, width } of held) shelves.give(shelf, x, width)
  expect(shelves.take(100, 100)).not.toBe(null)
})
