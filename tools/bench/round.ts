import { pass } from '../../src/dev/frames'
import { closeScreens, dayOfScreen, listScreens, openScreen } from '../../src/dev/openings'
import { loader } from '../../src/engine'
import { forgetUnused } from '../../src/engine/pixi/text-atlas'
import { UIResourceManager } from '../../src/ui/resources/UIResourceManager'
import { watchTextures } from './memory'

export interface Round {
  screens: number
  textures: number
  pictures: { path: string; bytes: number }[]
  /** Bytes of all pictures when they were most. */
  most: number
  /** All that is no plain picture. */
  files: number
  leftOut: string[]
}

const bytesNow = () => Object.values(loader.bytes!).reduce((sum, bytes) => sum + bytes, 0)

/** Milliseconds of the game in which messages and effects come to their end. */
const AT_REST = 10_000

const texturesSince = watchTextures()
/** Each won fight leads to another monster with pictures of its own, and some activities run on later days only. */
const leftOut = listScreens().filter(key => key.startsWith('Battle') || dayOfScreen(key) !== 1)

/** Opens and closes each screen once, and gives what is held after that. */
export async function playRound(): Promise<Round> {
  const keys = listScreens().filter(key => !leftOut.includes(key))
  loader.bytes = {}
  let most = 0
  for (const key of keys) {
    // Some show what the role gets only so often.
    await openScreen(key).catch(() => leftOut.push(key))
    most = Math.max(most, bytesNow())
    await closeScreens()
  }
  await pass(AT_REST)
  // What only waits for its time to go depends on the machine's speed, and would hide a leak.
  UIResourceManager.GetInstance().QuickFreeResource()
  forgetUnused(0)
  const { held } = loader as unknown as { held: Map<string, unknown> }
  const pictures = Object.entries(loader.bytes).map(([id, bytes]) => ({ path: loader.pathOf(Number(id))!, bytes }))
  return { screens: keys.length, textures: texturesSince(), pictures, most, files: held.size, leftOut }
}
