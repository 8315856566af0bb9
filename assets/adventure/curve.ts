/** Passes of each chapter. */
export const PASSES = 10

/**
 * The power with which a lone hero wins a pass at ease; pets and beasts make up for a good part of it. Set by the
 * robot's week (`npm run bench -- week`), so that the next pass is always a little ahead. Both count from 1.
 */
const arrivals: [chapter: number, pass: number, power: number][] = [
  [1, 1, 1000],
  [1, 3, 1500],
  [1, 5, 2200],
  [1, 10, 3300],
  [2, 10, 8000],
  [3, 10, 17_000],
  [4, 10, 34_000],
  [5, 10, 55_000],
  [6, 10, 80_000],
  [8, 10, 130_000],
  [10, 10, 200_000],
  [12, 10, 330_000],
]
const steps = arrivals.map(([chapter, pass, power]) => ({ place: PASSES * (chapter - 1) + pass - 1, power }))

/** From one measured pass to the next it grows by the same part with each. Both count from 0. */
export function powerAt(chapter: number, pass: number): number {
  const place = PASSES * chapter + pass
  const next = Math.max(
    1,
    steps.findIndex(step => step.place >= place),
  )
  const [from, to] = [steps[next - 1]!, steps[next]!]
  return from.power * (to.power / from.power) ** ((place - from.place) / (to.place - from.place))
}
