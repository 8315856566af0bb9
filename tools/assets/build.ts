import { existsSync, watch } from 'node:fs'
import { readFile } from 'node:fs/promises'
import { join } from 'node:path'
import { fileURLToPath } from 'node:url'
import { isDeepStrictEqual } from 'node:util'
import { takeLock } from './lock'
import { lockFiles, type Made, make } from './make'
import { filesBelow, marksOf } from './sources'
import { type Count, writeWhole } from './store'

export interface BuildOptions {
  /** The folder that holds assets/, public/ and generated/. */
  root?: string
  count?: Count
}

export interface BuildResult {
  /** One line each. All that they don't concern was built. */
  faults: string[]
  /** False when everything was up to date. */
  changed: boolean
}

interface LastBuild extends Made {
  builder: string
  marks: Record<string, string>
}

const here = fileURLToPath(new URL('.', import.meta.url))
const home = join(here, '../..')
/** The checks of scenes and skeletons stand in the engine. */
const checks = ['scenes/scene-check', 'skeletons/skeleton-check', 'tween'].map(name => `../../src/engine/${name}.ts`)
/** As this process runs it, whatever is edited meanwhile. */
const builder = JSON.stringify(await marksOf(here, [...(await filesBelow(here, '.')), ...checks]))

/** Turns assets/ into public/ and generated/. Several processes may call it at the same time. */
export async function buildAssets({ root = home, count }: BuildOptions = {}): Promise<BuildResult> {
  const cache = join(root, '.cache/assets')
  const record = join(cache, 'last-build.json')
  const release = await takeLock([join(cache, 'lock')], 'another build of the assets has ended')
  try {
    const files = await filesBelow(root, 'assets')
    const last: LastBuild | null = await readFile(record, 'utf8').then(JSON.parse, () => null)
    const now = await marksOf(root, [...files, ...Object.keys(last?.marks ?? {})])
    const isSame = last?.compiles && last.builder === builder && isDeepStrictEqual(now, last.marks)
    if (isSame && last.outputs.every(file => existsSync(join(root, file)))) {
      return { faults: last.faults, changed: false }
    }
    const before = await marksOf(root, [...files, ...lockFiles, ...(last?.inputs ?? [])])
    const made = await make(root, cache, files, last, count)
    const marks = { ...(await marksOf(root, made.inputs)), ...before }
    await writeWhole(record, JSON.stringify({ ...made, builder, marks }))
    return { faults: made.faults, changed: true }
  } finally {
    release()
  }
}

/** Builds again after each change below assets/. */
export function watchAssets(
  report: (result: BuildResult, started: number) => void,
  options: BuildOptions = {},
): { close(): void } {
  let timer: NodeJS.Timeout | undefined
  const build = () => {
    const started = performance.now()
    buildAssets(options).then(result => result.changed && report(result, started), console.error)
  }
  return watch(join(options.root ?? home, 'assets'), { recursive: true }, () => {
    clearTimeout(timer)
    timer = setTimeout(build, 150)
  })
}

function print({ faults, changed }: BuildResult, started: number): void {
  for (const fault of faults) console.error(fault)
  const state = `${changed ? 'built' : 'up to date'} in ${((performance.now() - started) / 1000).toFixed(1)} s`
  console.log(`Assets ${state}${faults.length ? `, ${faults.length} faults` : ''}`)
}

let shown = 0

/**
 * One line in a terminal, gone once all is done. The cursor stays at its start, where any message takes its place. Its
 * margin is for the "^C" of a user, and the pauses are because the next prompt may come before this process has ended.
 */
function showCount(done: number, all: number): void {
  if (!process.stdout.isTTY || (done < all && performance.now() - shown < 300)) return
  shown = performance.now()
  process.stdout.write(`\x1b[K${done < all ? `  Assets ${done} / ${all}` : ''}\r`)
}

if (process.argv[1] === fileURLToPath(import.meta.url)) {
  if (!existsSync(join(home, 'generated'))) console.log('Building the assets: the first time takes a while ...')
  const result = await buildAssets({ count: showCount })
  print(result, 0)
  if (process.argv.includes('--watch')) watchAssets(print)
  else process.exitCode = result.faults.length ? 1 : 0
}
