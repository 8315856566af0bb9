export type AttrPair = readonly [attr_type: number, value: number]

/** One pair for each attribute that comes to more than nothing, in the order of the attributes. */
export function SumAttrs(attrs: Iterable<AttrPair>): AttrPair[] {
  const sums = new Map<number, number>()
  for (const [type, value] of attrs) sums.set(type, (sums.get(type) ?? 0) + value)
  return [...sums].filter(([, value]) => value > 0).sort(([a], [b]) => a - b)
}
