import { blank, layers, pieces } from '../../../kit/figures/role'
import type { Rig } from '../../../kit/recipe'
import { cycle, wave } from '../../../kit/rig'

/** The wings alone, spread round the origin. */
export default {
  bones: [
    { name: 'root' },
    { name: 'wing_far', parent: 'root', x: -2, y: 28, scaleX: -1 },
    { name: 'wing_near', parent: 'root', x: 2, y: 28 },
    { name: 'cape', parent: 'root', y: -40 },
  ],
  slots: layers.wings,
  pieces: { wing: pieces.wing!, cape: pieces.cape!, blank },
  animations: {
    stat: cycle(1600, t => ({
      wing_far: { turn: 3 + 6 * wave(t), wide: 1 - 0.05 * wave(t, 0.1) },
      wing_near: { turn: -3 - 6 * wave(t), wide: 1 - 0.05 * wave(t, 0.1) },
      cape: { turn: 2 * wave(t), wide: 1 + 0.025 * wave(t, 0.2), tall: 1 - 0.01 * wave(t, 0.2) },
    })),
  },
} satisfies Rig
