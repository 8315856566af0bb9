import { readdir } from 'node:fs/promises'
import { basename } from 'node:path'
import type { Feature } from './game'
import type { Ledger } from './rules/economy/ledger'

interface FeatureModule {
  default?: Feature
  ledger?: Ledger
}

const isModule = (file: string) => file.endsWith('.ts') && !file.endsWith('.test.ts')
const byName = (a: string, b: string) => (basename(a) < basename(b) ? -1 : 1)

/** Every module under features/, in the order of their names, whichever folder holds them. */
export async function loadModules(): Promise<FeatureModule[]> {
  const folder = new URL('features/', import.meta.url)
  const files = (await readdir(folder, { recursive: true })).filter(isModule).sort(byName)
  const modules: FeatureModule[] = []
  // One by one, so that what the modules register always stands in the same order.
  for (const file of files) modules.push(await import(new URL(file, folder).href))
  return modules
}

export const loadFeatures = async (): Promise<Feature[]> =>
  (await loadModules()).flatMap(module => module.default ?? [])
