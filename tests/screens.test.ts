import { expect, test } from 'vitest'
import { open } from './fixture'

const PATIENCE = 600_000

test(
  'every screen opens with all its pictures, words and tables, and closes',
  async () => {
    const page = await open('/?account=rich')
    await page.waitForFunction(() => window.screens, undefined, { timeout: PATIENCE })
    const faults = await page.evaluate(async () => {
      const found: string[] = []
      for (const key of window.screens!.keys()) {
        await window.screens!.open(key).catch(error => found.push(error.message))
      }
      await window.screens!.close()
      return found
    })
    expect(faults).toEqual([])
  },
  PATIENCE,
)
