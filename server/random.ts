/** Gives numbers from 0 to 1. */
export type Random = () => number

/** The same seed always gives the same numbers. */
export function seeded(seed: number): Random {
  let state = seed | 0
  return () => {
    state = (state + 0x6d2b79f5) | 0
    let mixed = Math.imul(state ^ (state >>> 15), state | 1)
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61)
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32
  }
}

/** The same for the same occasion: `luck('arena', role.id, day)`. */
export function luck(...occasion: (string | number)[]): Random {
  let seed = 0
  for (const letter of occasion.join('|')) seed = Math.imul(seed ^ letter.codePointAt(0)!, 0x01000193)
  return seeded(seed)
}

export const pick = <T>(list: readonly T[], random: Random = Math.random): T | undefined =>
  list[Math.floor(random() * list.length)]

/** So many different entries of a list, the heavier ones more often. */
export function drawSome<T>(
  list: readonly T[],
  count: number,
  weightOf: (entry: T) => number,
  random: Random = Math.random,
): T[] {
  return list
    .map(entry => ({ entry, lot: random() ** (1 / weightOf(entry)) }))
    .sort((a, b) => b.lot - a.lot)
    .slice(0, count)
    .map(({ entry }) => entry)
}
