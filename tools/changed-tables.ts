/*
 * Rebuilds in memory the table files that a built page asks for, taking their content from the
 * sources as this process holds them, and writes nothing to disk. The version list in public/
 * leads to the built file for each language and part, and that file says which tables are wanted.
 * So a build must have finished before this runs.
 */
import { readFile } from 'node:fs/promises'
import { fileURLToPath, pathToFileURL } from 'node:url'
import { languages } from '../assets/kit/recipe'
import { inLanguage, toJson } from './assets/evaluate'
import { joined, joinedKinds } from './assets/joined'
import { filesBelow } from './assets/sources'

const folders = { 'jsonconfig.json': '', 'pre_load_config.json': 'preload/' }
const root = fileURLToPath(new URL('..', import.meta.url))

const readBuilt = async (file: string) => JSON.parse(await readFile(`${root}public/${file}`, 'utf8'))
/** The very object that the server reads. */
const sourceOf = async (file: string): Promise<object> => (await import(pathToFileURL(`${root}${file}`).href)).default

/** The page's files of tables by their addresses, with what was changed in this process since they were built. */
export async function changedTables(): Promise<Map<string, string>> {
  const words = await Promise.all((await filesBelow(root, 'assets/words')).map(sourceOf))
  const sources: Record<string, object> = { config_words: Object.assign({}, ...words) }
  for (const kind of joinedKinds) sources[joined[kind].table] = await sourceOf(`generated/${kind}.ts`)
  const versions = await readBuilt('version.json')
  const files = new Map<string, string>()
  for (const language of languages) {
    for (const [part, folder] of Object.entries(folders)) {
      const file: string = versions[`config/${language}/${part}`]
      const tables: Record<string, string> = await readBuilt(file)
      for (const name of Object.keys(tables)) {
        if (name === 'ui_setting') continue
        // Words and joined tables were put in above, so they are not looked for in assets/tables.
        // Other tables are loaded for the first language and reused for the next.
        sources[name] ??= await sourceOf(`assets/tables/${folder}${name}.ts`)
        tables[name] = inLanguage(toJson(sources[name]), language)
      }
      files.set(`/${file}`, JSON.stringify(tables))
    }
  }
  return files
}
