import type { Ledger } from './rules/ledger'

const ledgers = import.meta.glob<{ ledger?: Ledger }>(['./features/*.ts', '!**/*.test.ts'], { eager: true })

/** The items that any feature names in these columns of its ledger. */
export function itemsIn(...columns: (keyof Ledger)[]): Set<number> {
  const entries = Object.values(ledgers).flatMap(({ ledger }) => columns.flatMap(column => ledger?.[column] ?? []))
  return new Set(entries.map(entry => (typeof entry === 'number' ? entry : entry[0])))
}
