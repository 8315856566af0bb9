/*
 * Gathers the tables into three JSON files for each language, puts the defaults into a file of
 * their own and writes the types of the tables. Plain tables are stored first, then the words and
 * the joined tables are added, and only then are the defaults checked, since they may belong to a
 * joined table. Faults are collected and handed to the shop near the end, so one bad source
 * doesn't hide the others.
 */
import { join } from 'node:path'
import { type Language, languages } from '../../assets/kit/recipe'
import { inLanguage } from './evaluate'
import { type JoinedKind, joined, joinedKinds, joinRows, writeJoined } from './joined'
import type { Source } from './sources'
import { writeIfChanged } from './store'
import type { Loaded, Workshop } from './workshop'

const parts = { preload: 'pre_load_config.json', constant: 'constant_jsonconfig.json', rest: 'jsonconfig.json' }

type Tables = Loaded<'tables' | 'words' | 'defaults' | JoinedKind>

/**
 * Only the first folder decides: "constant/a/b" goes to `constant` as "a/b", while "minigame/a"
 * goes to `rest` under its whole name.
 */
function placeOf({ name }: Source): { part: keyof typeof parts; key: string } {
  const [, folder, rest] = /^(preload|constant)\/(.+)$/.exec(name) ?? []
  return folder ? { part: folder as keyof typeof parts, key: rest! } : { part: 'rest', key: name }
}

/**
 * Writes the files of each language folder: table key to the table's own JSON, which the client parses on first use.
 */
export async function makeTables(shop: Workshop, all: Tables, sceneNeeds: Record<string, string[]>): Promise<void> {
  // A set, because the same fault can turn up once for every language.
  const faults = new Set<string>()
  const partsOf = (kind: JoinedKind) => all.filter(({ source }) => source.kind === kind)
  const words = all.filter(({ source }) => source.kind === 'words')
  const defaults = all.filter(({ source }) => source.kind === 'defaults')
  for (const language of languages) {
    const content = { preload: {}, constant: {}, rest: {} } as Record<keyof typeof parts, Record<string, string>>
    const origins = new Map<string, string>()
    for (const { source, data } of all) {
      if (source.kind !== 'tables') continue
      const { part, key } = placeOf(source)
      // `constant` and `rest` share one space of keys. Preload tables stay out of it and may
      // repeat a key of either.
      const other = part !== 'preload' && origins.get(key)
      if (other) faults.add(`${source.file}: ${other} has the same key "${key}"`)
      if (part !== 'preload') origins.set(key, source.file)
      content[part][key] = inLanguage(data, language)
    }
    content.rest.config_words = JSON.stringify(joinRows(words, language, 'word', faults))
    for (const kind of joinedKinds) {
      const { table, noun } = joined[kind]
      if (origins.has(table)) faults.add(`${origins.get(table)}: its rows belong into assets/${kind}/`)
      // This replaces a plain table with the same key, which has just been reported.
      content.rest[table] = JSON.stringify(joinRows(partsOf(kind), language, noun, faults))
    }
    for (const { source } of defaults) {
      if (!content.rest[source.name]) faults.add(`${source.file}: no table "${source.name}"`)
    }
    content.preload.ui_setting = withNeeds(content.preload.ui_setting, sceneNeeds)
    for (const [part, name] of Object.entries(parts)) {
      await shop.placeText(`config/${language}/${name}`, JSON.stringify(content[part as keyof typeof parts]))
    }
  }
  // `inLanguage` gives JSON text, so the object is pieced together as text, without parsing the
  // tables and writing them again.
  const defaultsIn = (language: Language) =>
    `{${defaults.map(({ source, data }) => `${JSON.stringify(source.name)}:${inLanguage(data, language)}`).join()}}`
  await shop.placeText('defaults.json', { zh: defaultsIn('zh'), tw: defaultsIn('tw'), en: defaultsIn('en') })
  shop.faults.push(...faults)
  await Promise.all(joinedKinds.map(kind => writeJoined(shop.root, kind, partsOf(kind))))
  await writeIfChanged(join(shop.root, 'generated/tables.ts'), tableTypes(all.map(({ source }) => source)))
}

/** What the scenes name themselves, and what was added by hand for pictures that code sets. */
function withNeeds(written: string | undefined, needs: Record<string, string[]>): string {
  const all: Record<string, string[]> = { ...needs }
  for (const [scene, files] of Object.entries<string[]>(JSON.parse(written ?? '{}'))) {
    // With ["a"] from the scene and ["a", "b"] written by hand, the result is ["a", "b"]. Scenes
    // that are named only by hand are kept too.
    all[scene] = [...new Set([...(all[scene] ?? []), ...files])]
  }
  return JSON.stringify(all)
}

/** Tables that are put together from several sources. */
const merged = {
  config_words: '  config_words: Record<string, string>\n',
  ui_setting: '  ui_setting: Record<string, string[]>\n',
}

function tableTypes(sources: Source[]): string {
  // Keys in `merged` have lines of their own in the types; listing them here as well would declare
  // them twice.
  const tables = sources.filter(source => source.kind === 'tables' && !(placeOf(source).key in merged))
  // The path starts from `generated/`, where the types are written, and the slice drops ".ts".
  const typeOf = ({ file }: Source) => `typeof import('../${file.slice(0, -3)}').default`
  const line = (source: Source) => {
    const { key } = placeOf(source)
    const defaults = sources.find(({ kind, name }) => kind === 'defaults' && name === key)
    const type = defaults ? `WithDefaults<${typeOf(source)}, ${typeOf(defaults)}>` : typeOf(source)
    return `  ${JSON.stringify(key)}: Localized<${type}>\n`
  }
  const joinedLines = joinedKinds.map(
    kind => `  '${joined[kind].table}': Localized<typeof import('./${kind}').default>\n`,
  )
  const isPreload = (source: Source) => placeOf(source).part === 'preload'
  return [
    "// Written by the asset builder.\nimport type { Localized, WithDefaults } from '../assets/kit/recipe'\n",
    `export interface Tables {\n${merged.config_words}${joinedLines.join('')}${tables
      .filter(source => !isPreload(source))
      .map(line)
      .join('')}}\n`,
    `export interface PreloadTables {\n${merged.ui_setting}${tables.filter(isPreload).map(line).join('')}}\n`,
  ].join('\n')
}
