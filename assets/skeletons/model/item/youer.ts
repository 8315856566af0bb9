import { fluent } from '../../../kit/draw'
import type { Rig } from '../../../kit/recipe'
import { act, cycle, rest, wave } from '../../../kit/rig'

/** The bait. Its slot takes the picture of the chosen one. */
export default {
  bones: [{ name: 'root' }, { name: 'all', parent: 'root', y: 14 }],
  slots: [{ name: '1', bone: 'all', piece: 'bait' }],
  pieces: { bait: { drawing: fluent('cheese-wedge', { size: 76 }), anchorY: 0.85 } },
  animations: {
    stat: cycle(1200, t => ({ all: { tall: 1 + 0.03 * wave(t) } })),
    born: act([
      [0, { all: { x: 60, y: 200, turn: 160, wide: 1.3, tall: 1.3 } }],
      [200, { all: { x: 20, y: -60, turn: 40, wide: 1, tall: 1 } }, 'circOut'],
      [320, { all: { x: 0, y: 0, turn: 0, wide: 1.2, tall: 0.78 } }, 'circIn'],
      [460, rest],
    ]),
  },
} satisfies Rig
