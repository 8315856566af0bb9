import { expect, test } from 'vitest'
import { open } from './fixture'

/** Of 255: a filter of PixiJS rounds the colours once more on their way. */
const ROUNDING = 1
const ADVICE =
  'Colours are wrong in these scenes of tests/pixels.ts, by so much of 255. After an upgrade of PixiJS, look in src/engine/pixi/ for the private field that it has renamed or fills in another way'

test('what the engine draws through private fields of PixiJS looks as PixiJS itself would draw it', async () => {
  const page = await open('/version/version.txt')
  const differences: Record<string, number> = await page.evaluate(
    "import('/tests/pixels.ts').then(({ comparePixels }) => comparePixels())",
  )
  const wrong = Object.entries(differences).filter(([, most]) => most > ROUNDING)
  expect(Object.fromEntries(wrong), ADVICE).toEqual({})
})
