import { SumPairs } from '../core/lists'

export type AttrPair = readonly [attr_type: number, value: number]

/** One pair for each attribute that comes to more than nothing, in the order of the attributes. */
export function SumAttrs(attrs: readonly AttrPair[]): AttrPair[] {
  return [...SumPairs(attrs)].filter(([, value]) => value > 0).sort(([a], [b]) => a - b)
}
