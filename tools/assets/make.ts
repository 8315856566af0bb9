import { existsSync } from 'node:fs'
import { cp, mkdir, readFile } from 'node:fs/promises'
import { join, relative } from 'node:path'
import { fileURLToPath } from 'node:url'
import type { Kind } from './evaluate'
import { makeFonts } from './font-files'
import { joinedKinds } from './joined'
import { compile } from './modules'
import { PictureMaker } from './pictures'
import { Pool } from './pool'
import { makeScenes } from './scenes'
import { makeSkeletons } from './skeletons'
import { marksOf, type Source, sourcesAmong } from './sources'
import { Cache, type Count, filesOf, hash, removeOld, Site, writeIfChanged, writeVersion } from './store'
import { makeTables } from './tables'
import { type Loaded, Workshop } from './workshop'

const hour = 3_600_000
/** Which packages belong in place, and which are: a running game builds before others are installed. */
export const lockFiles = ['package-lock.json', 'node_modules/.package-lock.json']
const worker = fileURLToPath(new URL('worker.ts', import.meta.url))

export interface Made {
  faults: string[]
  /** Whether all sources compile. What one lacks may come without any change to the files that are known. */
  compiles: boolean
  /** Files besides those in assets/ that the result depends on. */
  inputs: string[]
  /** All files that were written or still hold, from the root. */
  outputs: string[]
  /** Source file to the compiled module that last gave data without a fault. */
  working: Record<string, string>
}

/**
 * Makes everything that the page loads from the sources. A source that is broken for the moment counts as it was when
 * it last worked, so that one unfinished file doesn't take the screens of everybody else along.
 */
export async function make(
  root: string,
  cacheFolder: string,
  files: string[],
  before: Made | null,
  count?: Count,
): Promise<Made> {
  const site = new Site(join(root, 'public'))
  const moduleFolder = join(cacheFolder, 'modules')
  // By itself, so that one file holds all code that runs in threads, whatever the sources are.
  const threads = await compile(root, [worker], moduleFolder)
  if (threads.faults.length) throw new Error(threads.faults.join('\n'))
  const program = threads.modules.get(relative(root, worker).replaceAll('\\', '/'))!
  // Without the name of its map, which changes with every remark in the sources.
  const code = (await readFile(program, 'utf8')).replace(/^\/\/# sourceMappingURL=.*/m, '')
  const locks = await Promise.all(lockFiles.map(file => readFile(join(root, file)).catch(() => '')))
  const makers = hash(code, ...locks)
  const cache = new Cache(join(cacheFolder, 'made'), makers, count)
  await Promise.all([site.folder, cache.folder].map(folder => mkdir(folder, { recursive: true })))
  const sources = sourcesAmong(files)
  const modules = sources.map(({ file }) => file)
  const compiled = await compile(root, modules, moduleFolder)
  const shop = new Workshop(root, site, cache, new Pool(program))
  // One thread evaluates everything, so that shared modules are loaded once.
  const reader = new Pool(program, 1)
  const drawings = files.filter(file => !file.endsWith('.ts'))
  // Modules read them while they are evaluated.
  const readByModules = JSON.stringify(await marksOf(root, drawings))
  const working: Made['working'] = {}

  async function loadOne<K extends Kind>(source: Source): Promise<Loaded<K>> {
    for (const module of [compiled.modules.get(source.file), before?.working[source.file]]) {
      if (!module) continue
      try {
        const key = hash(relative(cacheFolder, module), readByModules)
        const file = await cache.make(`${key}.json`, target => reader.run('evaluate', source.kind, module, target))
        const data = JSON.parse(await readFile(file, 'utf8'))
        working[source.file] = module
        return [{ source, data }]
      } catch (error) {
        const { message } = error as Error
        if (!compiled.faults.includes(message)) shop.faults.push(`${source.file}: ${message}`)
      }
    }
    return []
  }
  const load = async <K extends Kind>(kind: K): Promise<Loaded<K>> =>
    (await Promise.all(sources.filter(source => source.kind === kind).map(source => loadOne<K>(source)))).flat()

  try {
    // What takes long in one piece comes first, so that no thread works on alone in the end.
    const sounds = load('sounds').then(all => makeSounds(shop, all))
    const scenes = load('scenes')
    const texts = Promise.all((['tables', 'words', 'defaults', ...joinedKinds] as const).map(load)).then(all =>
      all.flat(),
    )
    const fonts = Promise.all([load('fonts'), scenes, texts]).then(([all, ...used]) =>
      makeFonts(shop, all, used.flat()),
    )
    const pictures = new PictureMaker(shop)
    const drawn = load('pictures').then(all => pictures.makeAll(all))
    const skeletons = load('skeletons').then(all => makeSkeletons(shop, pictures, all))
    await makeTables(shop, await texts, await makeScenes(shop, await scenes, await drawn))
    await Promise.all([skeletons, sounds, fonts])
  } finally {
    await Promise.all([shop.pool.close(), reader.close()])
  }
  await copyDeployed(root, site)
  await writeVersions(site)
  await Promise.all([
    site.clean(hour, before?.outputs.map(file => file.replace('public/', '')) ?? []),
    cache.clean(24 * hour),
    removeOld(moduleFolder, 24 * hour),
  ])
  return {
    faults: [...compiled.faults, ...shop.faults].sort(),
    compiles: !compiled.faults.length,
    inputs: compiled.inputs,
    working,
    outputs: [
      ...['scenes', 'tables', ...joinedKinds].map(name => `generated/${name}.ts`),
      ...filesOf(site.names).map(name => `public/${name}`),
    ],
  }
}

async function makeSounds({ attempt, cache, pool, site }: Workshop, all: Loaded<'sounds'>): Promise<void> {
  await Promise.all(
    all.map(({ source, data }) =>
      attempt(source.file, async () => {
        const key = hash(JSON.stringify(data))
        const file = await cache.make(`${key}.mp3`, target => pool.run('makeSound', data, target))
        const path = `res/sound/${source.name}.mp3`
        site.names[path] = await site.place(path, file)
      }),
    ),
  )
}

/** Settings keep their names, so that an operator can change them in a finished page. */
async function copyDeployed(root: string, site: Site): Promise<void> {
  const folder = join(root, 'assets/deploy')
  if (existsSync(folder)) await cp(folder, site.folder, { recursive: true })
}

async function writeVersions(site: Site): Promise<void> {
  const names = Object.fromEntries(Object.entries(site.names).sort(([a], [b]) => (a < b ? -1 : 1)))
  await writeIfChanged(join(site.folder, 'version.json'), JSON.stringify(names))
  await writeVersion(site.folder)
}
