/*
 * Packs 120 uneven rectangles under a wide and a narrow limit and checks the result by geometry
 * alone, so any arrangement that keeps the rules passes.
 */
import { expect, it } from 'vitest'
import { pack } from './pack'

it('packs pictures apart from each other and tightly, on more sheets only when one is full', () => {
  // Widths run from 20 to 109 and heights from 15 to 124, the same in every run.
  const sizes = Array.from({ length: 120 }, (_, i) => ({ width: 20 + ((i * 37) % 90), height: 15 + ((i * 53) % 110) }))
  const gap = 2
  for (const [limit, count] of [
    [2048, 1],
    [400, 5],
  ] as const) {
    const { sheets, places } = pack(sizes, limit, gap, 2)
    expect(sheets.length).toBeLessThanOrEqual(count)
    const boxes = places.map(({ sheet, x, y }, i) => ({ sheet, x, y, ...sizes[i]! }))
    expect(boxes).toHaveLength(sizes.length)
    for (const [i, a] of boxes.entries()) {
      const { width, height } = sheets[a.sheet]!
      expect(a.x >= gap && a.y >= gap && a.x + a.width + gap <= width && a.y + a.height + gap <= height).toBe(true)
      expect([a.x % 2, a.y % 2, width > limit, height > limit]).toEqual([0, 0, false, false])
      // Both boxes keep their own gap, so neighbours stand at least 4 pixels apart in x or y.
      // Comparing only with later boxes takes each pair once.
      const touching = boxes.find(
        (b, j) =>
          j > i &&
          a.sheet === b.sheet &&
          a.x < b.x + b.width + 2 * gap &&
          b.x < a.x + a.width + 2 * gap &&
          a.y < b.y + b.height + 2 * gap &&
          b.y < a.y + a.height + 2 * gap,
      )
      expect(touching).toBeUndefined()
    }
    const used = sizes.reduce((sum, size) => sum + size.width * size.height, 0)
    const area = sheets.reduce((sum, size) => sum + size.width * size.height, 0)
    expect(used / area).toBeGreaterThan(0.7)
  }
  // 500 and two gaps make 504, more than 400, so the first round places nothing.
  expect(() => pack([{ width: 500, height: 10 }], 400, gap, 2)).toThrow('larger than a sheet')
})
