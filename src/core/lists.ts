/** Changes one entry of a list that the server has sent. An index outside it is ignored, so that it gets no holes. */
export function Replace<T>(list: T[] | undefined, index: number, value: T): void {
  if (list && index in list) list[index] = value
}

/** The places at which a table's list has a row. */
export const PlacesOf = (list: readonly unknown[]): number[] => Object.keys(list).map(Number)

/** A table's list that leaves rows out. Its searches skip them as loops do, and the other rows keep their places. */
export class GappedList<T> extends Array<T> {}
for (const search of ['find', 'findIndex', 'findLast', 'findLastIndex'] as const) {
  const value = function (this: unknown[], fits: (row: unknown, index: number, list: unknown[]) => unknown) {
    return Array.prototype[search].call(this, (row, index) => index in this && fits(row, index, this))
  }
  Object.defineProperty(GappedList.prototype, search, { value })
}
