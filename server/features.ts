import { readdir } from 'node:fs/promises'
import type { Feature } from './game'

/** Every module in features/, in the order of their names. */
export async function loadFeatures(): Promise<Feature[]> {
  const folder = new URL('features/', import.meta.url)
  const files = (await readdir(folder)).filter(file => file.endsWith('.ts') && !file.endsWith('.test.ts')).sort()
  const features: Feature[] = []
  // One by one, so that what the modules register always stands in the same order.
  for (const file of files) features.push((await import(new URL(file, folder).href)).default)
  return features.filter(Boolean)
}
