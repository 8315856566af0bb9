const QUALITIES = 9
const WHOLE = 10_000
export const boxLevels = 30

/** Waits grow from seconds to hours. */
const seconds = [
  0, 10, 30, 60, 120, 240, 420, 600, 900, 1200, 1500, 1800, 2100, 2400, 2700, 3000, 3600, 4200, 4800, 5400, 6600, 7800,
  9000, 10_800, 12_600, 14_400, 18_000, 21_600, 25_200, 28_800,
]

const stagesOf = (index: number) => Math.min(6, 1 + Math.ceil(index / 3))
/** From here on several boxes open at once, and coins come faster. */
const RICH = 13
const costOf = (index: number) => Math.round((90 * index ** 2.1 * 1.25 ** Math.max(0, index - RICH)) / 10) * 10

/** What it takes to reach a level: its number, the wait, and a price for each stage before it. */
export const upgrades = Array.from({ length: boxLevels }, (_, index): [number, number, number[]] => [
  index + 1,
  seconds[index]!,
  Array(stagesOf(index)).fill(costOf(index)),
])

/** Chances of the nine qualities in hundredths of a percent: a bell that wanders towards the precious end. */
function ratesOf(level: number): number[] {
  const middle = 0.21 * level - 0.5
  const weights = Array.from({ length: QUALITIES }, (_, quality) => Math.exp(-((quality - middle) ** 2) / 2))
  const sum = weights.reduce((total, weight) => total + weight)
  const rates = weights.map(weight => Math.round((weight / sum) * WHOLE))
  const likeliest = rates.indexOf(Math.max(...rates))
  rates[likeliest]! += WHOLE - rates.reduce((total, rate) => total + rate)
  return rates
}

export const rates = Array.from({ length: boxLevels }, (_, level) => ratesOf(level))
