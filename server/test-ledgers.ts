import { loadModules } from './features'
import type { Ledger } from './rules/economy/ledger'

const modules = await loadModules()

/** The items that any feature names in these columns of its ledger. */
export function itemsIn(...columns: (keyof Ledger)[]): Set<number> {
  const entries = modules.flatMap(({ ledger }) => columns.flatMap(column => ledger?.[column] ?? []))
  return new Set(entries.map(entry => (typeof entry === 'number' ? entry : entry[0])))
}
