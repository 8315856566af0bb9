/** Passes of each chapter. */
export const PASSES = 10

/**
 * The power that players who follow the tasks have when they come to a pass: measured by playing them. New suits at the
 * levels 10, 20 and 30 bring the leaps. Chapters and passes count from 1.
 */
const arrivals: [chapter: number, pass: number, power: number][] = [
  [1, 1, 1000],
  [1, 5, 1650],
  [1, 10, 1950],
  [2, 5, 3700],
  [2, 10, 3900],
  [3, 4, 4300],
  [3, 10, 6900],
  [4, 3, 8500],
  [4, 10, 10_800],
  [5, 3, 13_000],
  [5, 10, 13_800],
  [6, 10, 18_000],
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
