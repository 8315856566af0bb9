/** Changes one entry of a list that the server has sent. An index outside it is ignored, so that it gets no holes. */
export function Replace<T>(list: T[] | undefined, index: number, value: T): void {
  if (list && index in list) list[index] = value
}

/** What pairs of an id and a number come to together, by id, in the order in which the ids appear. */
export function SumPairs(pairs: readonly (readonly [id: number, num: number])[]): Map<number, number> {
  const sums = new Map<number, number>()
  // Unlike a loop this skips the rows that a table's list leaves out.
  pairs.forEach(([id, num]) => void sums.set(id, (sums.get(id) ?? 0) + num))
  return sums
}

/**
 * A table's list that leaves rows out. The other rows keep their places. `map`, `filter` and their like skip the gaps
 * by themselves, and here searches, `keys` and `entries` do so too; only `for (const row of list)` and `[...list]` don't.
 */
export class GappedList<T> extends Array<T> {
  override keys() {
    return Object.keys(this).map(Number).values()
  }

  override entries() {
    return Object.entries(this)
      .map(([place, row]): [number, T] => [Number(place), row])
      .values()
  }
}
for (const search of ['find', 'findIndex', 'findLast', 'findLastIndex'] as const) {
  const value = function (this: unknown[], fits: (row: unknown, index: number, list: unknown[]) => unknown) {
    return Array.prototype[search].call(this, (row, index) => index in this && fits(row, index, this))
  }
  Object.defineProperty(GappedList.prototype, search, { value })
}
