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
  /** All that is no plain picture. */
  files: number
  leftOut: string[]
}

/** Milliseconds of the game in which effects come to their end and unseen pictures fall asleep. */
const AT_REST = 90_000

const texturesSince = watchTextures()
/** Each won fight leads to another monster with pictures of its own, and some activities run on later days only. */
const leftOut = listScreens().filter(key => key.startsWith('Battle') || dayOfScreen(key) !== 1)

/** Opens and closes each screen once, and gives what is held after that. */
export async function playRound(): Promise<Round> {
  const keys = listScreens().filter(key => !leftOut.includes(key))
  for (const key of keys) {
    // Some show what the role gets only so often.
    await openScreen(key).catch(() => leftOut.push(key))
    await closeScreens()
  }
  await pass(AT_REST)
  // What only waits for its time to go depends on the machine's speed, and would hide a leak.
  UIResourceManager.GetInstance().QuickFreeResource()
  forgetUnused(0)
  const { held } = loader as unknown as { held: Map<string, unknown> }
  loader.bytes = {}
  const pictures = Object.entries(loader.bytes).map(([id, bytes]) => ({ path: loader.pathOf(Number(id))!, bytes }))
  return { screens: keys.length, textures: texturesSince(), pictures, files: held.size, leftOut }
}
