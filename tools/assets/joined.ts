import { join } from 'node:path'
import type { Language } from '../../assets/kit/recipe'
import { inLanguage } from './evaluate'
import { writeIfChanged } from './store'
import type { Loaded } from './workshop'

/** Tables that features fill from files of their own, by the folder of those files. `row` is a type of kit/rows.ts. */
export const joined = {
  items: { table: 'config_items', key: 'number', row: 'Item', noun: 'item' },
  errorcodes: { table: 'config_errorcode', key: 'string', row: 'ErrorCode', noun: 'error code' },
  help: { table: 'minigame/config_question', key: 'string', row: 'Question', noun: 'help text' },
}
export type JoinedKind = keyof typeof joined
export const joinedKinds = Object.keys(joined) as JoinedKind[]

type Parts = Loaded<JoinedKind | 'words' | 'tables'>

/** The rows of all parts. A key that stands twice is a fault, except for a word that both files spell alike. */
export function joinRows(parts: Parts, language: Language, noun: string, faults: Set<string>): Record<string, unknown> {
  const rows: Record<string, unknown> = {}
  const origins = new Map<string, string>()
  for (const { source, data } of parts) {
    for (const [key, row] of Object.entries(JSON.parse(inLanguage(data, language)))) {
      const other = rows[key] === row ? undefined : origins.get(key)
      if (other) faults.add(`${source.file}: ${noun} ${key} stands in ${other} too`)
      rows[key] = row
      origins.set(key, source.file)
    }
  }
  return rows
}

/** Writes "generated/KIND.ts": the whole table as authored, for the server and for tests. It checks each part's type. */
export async function writeJoined(root: string, kind: JoinedKind, parts: Parts): Promise<void> {
  const { key, row } = joined[kind]
  const files = parts.filter(({ data }) => data !== '{}').map(({ source }) => source.file.slice(0, -3))
  const names = files.map(file => file.replace(/\W/g, '_'))
  const lines = [
    '// Written by the asset builder.',
    `import type { ${row} } from '../assets/kit/rows'`,
    ...files.map((file, i) => `import ${names[i]} from '../${file}'`),
    `const parts: Record<${key}, ${row}>[] = [\n${names.map(name => `  ${name},\n`).join('')}]`,
    `export default Object.assign({}, ...parts) as Record<${key}, ${row}>\n`,
  ]
  await writeIfChanged(join(root, `generated/${kind}.ts`), lines.join('\n'))
}
