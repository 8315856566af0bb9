import { readdir } from 'node:fs/promises'
import type { Feature } from './game'
import type { Ledger } from './rules/economy/ledger'

interface FeatureModule {
  default?: Feature
  ledger?: Ledger
}

/** Every module in features/, in the order of their names. */
export async function loadModules(): Promise<FeatureModule[]> {
  const folder = new URL('features/', import.meta.url)
  const files = (await readdir(folder)).filter(file => file.endsWith('.ts') && !file.endsWith('.test.ts')).sort()
  const modules: FeatureModule[] = []
  // One by one, so that what the modules register always stands in the same order.
  for (const file of files) modules.push(await import(new URL(file, folder).href))
  return modules
}

export const loadFeatures = async (): Promise<Feature[]> =>
  (await loadModules()).flatMap(module => module.default ?? [])
