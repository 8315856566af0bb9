import { fluent } from '../draw/icons'
import type { Drawing, Rig } from '../recipe'
import { cycle, type Pose, wave } from '../rig'

/** Up with a stretch, down with a squash. */
function hop(t: number, height: number, lean: number): Pose {
  const up = Math.abs(wave(t / 2))
  const squash = Math.max(0, 1 - up * 3)
  const stretch = 0.05 * up - 0.12 * squash
  return { all: { y: -height * up, turn: lean * wave(t, 0.2), wide: 1 - stretch, tall: 1 + stretch } }
}

const animations = {
  stat: cycle(1700, t => ({ all: { wide: 1 - 0.015 * wave(t), tall: 1 + 0.025 * wave(t), turn: wave(t, 0.2) } })),
  walk: cycle(420, t => hop(t, 9, 4)),
  run: cycle(280, t => hop(t, 26, 9)),
  eat: cycle(380, t => ({ all: { turn: -11 - 7 * wave(t), y: -5, tall: 0.96 - 0.04 * wave(t) } })),
  /** It ducks under the trap and throws itself about. */
  run_get: cycle(260, t => ({ all: { x: 12 * wave(t), turn: 8 * wave(t, 0.1), wide: 0.72, tall: 0.62 } })),
  get: cycle(700, t => hop(t, 12, 6)),
}

/** A whole animal that hops and squashes, facing left, with its origin between the feet. */
export const preyOf = (drawing: Drawing): Rig => ({
  bones: [{ name: 'root' }, { name: 'all', parent: 'root' }],
  slots: [{ name: 'body', bone: 'all', piece: 'body' }],
  pieces: { body: { drawing, anchorY: 0.87 } },
  animations,
})

export const prey = (icon: string, size: number, hue = 0): Rig => preyOf(fluent(icon, { size, hue }))
