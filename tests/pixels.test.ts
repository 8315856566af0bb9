import { expect, test } from 'vitest'
import { open } from './fixture'

/** Of 255: a filter of PixiJS rounds the colours once more on their way. */
const ROUNDING = 1

test('what the engine draws through private fields of PixiJS looks as PixiJS itself would draw it', async () => {
  const page = await open('/version/version.txt')
  const differences: Record<string, number> = await page.evaluate(
    "import('/tests/pixels.ts').then(({ comparePixels }) => comparePixels())",
  )
  const wrong = Object.entries(differences).filter(([, most]) => most > ROUNDING)
  expect(Object.fromEntries(wrong)).toEqual({})
})
