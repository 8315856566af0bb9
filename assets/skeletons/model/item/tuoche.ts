import { arrow, drawing, oval } from '../../../kit/draw'
import type { Rig } from '../../../kit/recipe'
import { act, cycle, rest, show, together, wave } from '../../../kit/rig'
import { bed, boards, loads, wheel } from '../../../manor/figures'
import { LOADS, Load } from '../../../manor/goods'

/** A cart; its skin is its load. It stands on its origin. */
export default {
  bones: [
    { name: 'root' },
    { name: 'cart', parent: 'root' },
    { name: 'body', parent: 'cart', y: -20 },
    { name: 'load', parent: 'body', y: -14 },
    { name: 'arrow', parent: 'root', y: -142 },
  ],
  slots: [
    { name: 'shadow', bone: 'root', piece: 'shadow' },
    { name: 'left', bone: 'cart', piece: 'left' },
    { name: 'right', bone: 'cart', piece: 'right' },
    { name: 'bed', bone: 'body', piece: 'bed' },
    { name: 'load', bone: 'load' },
    { name: 'boards', bone: 'body', piece: 'boards' },
    { name: 'arrow', bone: 'arrow' },
  ],
  pieces: {
    shadow: { drawing: drawing(112, 22, oval(56, 11, 55, 10, '#3a1a0838')), y: -4 },
    left: { drawing: wheel, x: -47, y: -22 },
    right: { drawing: wheel, x: 47, y: -22 },
    bed: { drawing: bed, y: -31 },
    boards: { drawing: boards, y: -3 },
    arrow: { drawing: arrow('down', ['#fff0a0', '#f09a1c'], 54) },
    ...Object.fromEntries(LOADS.map(load => [Load[load], { drawing: loads[load], y: -31 }])),
  },
  skins: Object.fromEntries(LOADS.map(load => [Load[load], { load: Load[load] }])),
  animations: {
    stat: { length: 100 },
    run: cycle(640, part => ({
      body: { turn: 1.8 * wave(part), y: -Math.abs(wave(part)) },
      load: { turn: 2 * wave(part, 0.15), y: -2 * Math.abs(wave(part, 0.15)) },
    })),
    invite: together(
      act([
        [0, { cart: { wide: 1, tall: 1 }, arrow: { y: 0 } }],
        [300, { arrow: { y: 16 } }, 'circIn'],
        [380, { cart: { wide: 1.06, tall: 0.92 } }],
        [560, { cart: { y: -12, wide: 0.97, tall: 1.05 }, arrow: { y: -2 } }, 'circOut'],
        [740, { cart: { y: 0, wide: 1.04, tall: 0.95 }, arrow: { y: 0 } }, 'circIn'],
        [860, { cart: { wide: 1, tall: 1 } }],
        [1400, { arrow: { y: 0 } }],
      ]),
      show('arrow', [0, 'arrow']),
    ),
    born: act([
      [0, { cart: { y: -110, wide: 0.5, tall: 0.6 } }],
      [240, { cart: { y: 0, wide: 0.95, tall: 1.1 } }, 'circIn'],
      [330, { cart: { wide: 1.18, tall: 0.8 } }],
      [560, rest, 'backOut'],
    ]),
  },
} as Rig
