import { blades, lands } from '../../../hunting/lands'
import { drawing } from '../../../kit/draw'
import type { Rig } from '../../../kit/recipe'
import { cycle, show, together, wave } from '../../../kit/rig'

/** The three sheaves of a tuft: their name, the side to which they part, and how their blades lean. */
const SHEAVES = [
  ['left', -1, [-58, -10, -38, -22]],
  ['right', 1, [58, 10, 38, 24]],
  ['middle', 0, [-30, 30, -12, 14, 0]],
] as const

const waving = (ms: number, turn: number, parted: number) =>
  cycle(ms, t =>
    Object.fromEntries(SHEAVES.map(([name, side], i) => [name, { turn: side * parted + turn * wave(t, i * 0.2) }])),
  )
const dressed = (ground: number) => SHEAVES.map(([name]) => show(name, [0, `${name}${ground}`]))

/** Tall grass, with its own colours and animations for each ground. */
export default {
  bones: [
    { name: 'root' },
    ...SHEAVES.map(([name, side]) => ({ name, parent: 'root', x: side * 28, y: side ? 0 : 8 })),
  ],
  slots: SHEAVES.map(([name]) => ({ name, bone: name, piece: `${name}0` })),
  pieces: Object.fromEntries(
    lands.flatMap((land, ground) =>
      SHEAVES.map(([name, side, leans]) => [
        `${name}${ground}`,
        { drawing: drawing(128, 140, blades(64, 136, side ? 130 : 104, [...leans], land.blades)), anchorY: 0.96 },
      ]),
    ),
  ),
  animations: Object.fromEntries(
    lands.flatMap((_, ground) => [
      [`stat_${ground}`, together(waving(2800, 3, 0), ...dressed(ground))],
      [`shake_${ground}`, together(waving(200, 9, 16), ...dressed(ground))],
    ]),
  ),
} satisfies Rig
