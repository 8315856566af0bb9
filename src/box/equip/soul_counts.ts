/** A count travels as 16 bits. */
const MOST = 65_535

/** A typed count as it can be sent: whole and in range; null for what is no number. */
export function ReadCount(text: string): number | null {
  const count = Number(text)
  return Number.isNaN(count) ? null : Math.min(Math.max(0, Math.floor(count)), MOST)
}

export const GetTotal = (counts: readonly number[], unit_cost: (slot: number) => number): number =>
  counts.reduce((sum, count, slot) => sum + count * unit_cost(slot), 0)
