import { closeScreens, dayOfScreen, listScreens, openScreen } from '../../src/dev/openings'
import { loader } from '../../src/engine'
import { forgetUnused } from '../../src/engine/pixi/text-atlas'
import { UIResourceManager } from '../../src/ui/resources/UIResourceManager'
import { heapInUse, watchTextures } from './memory'

const rounds = 5
/** The first ones fill caches. */
const warmUp = 2

/** Opens and closes all screens of the game, round after round; gives what is held after each. */
export async function measureRounds(): Promise<Record<string, string>> {
  // Each won fight leads to another monster, whose pictures are held for a while.
  const keys = listScreens().filter(key => !key.startsWith('Battle') && dayOfScreen(key) === 1)
  const texturesSince = watchTextures()
  /** They show what the role gets only so often. */
  const spent: string[] = []
  const heap: string[] = []
  const textures: number[] = []
  const files: number[] = []
  for (let round = 0; round < warmUp + rounds; round++) {
    for (const key of keys.filter(key => !spent.includes(key))) {
      await openScreen(key).catch(() => spent.push(key))
      await closeScreens()
    }
    if (round < warmUp) continue
    // What only waits for its time to go depends on the machine's speed, and would hide a leak.
    UIResourceManager.GetInstance().QuickFreeResource()
    forgetUnused(0)
    heap.push((await heapInUse()).toFixed(1))
    textures.push(texturesSince())
    files.push((loader as unknown as { held: Map<string, unknown> }).held.size)
  }
  return {
    'heap, MB': heap.join(' '),
    'textures made and kept': textures.join(' '),
    'files held': files.join(' '),
    'no longer opening': spent.join(' ') || 'none',
  }
}
