/*
 * Assembles a flying mount from a table of limbs, which `jointed` turns into bones, slots and
 * pieces. Its calm moves and gaits are beats of the sails made by `fly`; the livelier ones borrow
 * the mammoth's motion and lay the same beat over it. Falling borrows too, but without a beat.
 */
import { glow } from '../draw/defs'
import { drawing, oval } from '../draw/drawing'
import { act, cycle, only, type Pose, together, wave } from '../rig'
import { jointed, type Limbs } from './limbs'
import { mammoth } from './mammoth'
import { type Gait, type Mount, slot } from './mounts'

/**
 * Joints are absolute; `jointed` subtracts the parent's, so the tail hangs at (82, 4) from the
 * back. The order of the keys numbers the pieces and sets what is painted first. The areas also
 * decide the packing: the rows end at 434 of the sheet's 512, and a coat must be drawn from this
 * same table.
 */
export const dragonLimbs = {
  sail_far: { joint: [66, -196], area: [44, -352, 132, 172], parent: 'back' },
  tail: { joint: [112, -146], area: [88, -226, 168, 122], parent: 'back' },
  back: { joint: [30, -150], area: [-76, -240, 214, 158] },
  sail_near: { joint: [92, -184], area: [72, -330, 172, 164], parent: 'back' },
  fore_near: { joint: [-26, -122], area: [-68, -146, 72, 84], parent: 'back' },
  hind_near: { joint: [88, -128], area: [50, -162, 78, 108], parent: 'back' },
  skull: { joint: [-46, -168], area: [-208, -326, 196, 192], parent: 'back', layer: 'between' },
} satisfies Limbs<string>

const beat = (t: number, times: number): Pose => ({
  sail_near: { turn: 14 + 22 * wave(t, 0, times), tall: 0.9 - 0.1 * wave(t, 0, times) },
  sail_far: { turn: 8 + 20 * wave(t, 0.01, times), tall: 0.9 - 0.1 * wave(t, 0.01, times) },
})

/** Each beat lifts the body; head, legs and tail trail behind. */
const fly = (ms: number, beats: number, height: number, lean = 0, nod = 0) =>
  cycle(
    ms,
    t => {
      // `late` is a share of one beat, so it is divided by the beats in the cycle: 0.3 with three
      // beats becomes 0.1. The skull hangs on the back and turns by `-lean` to stay level.
      const swing = (late: number) => wave(t, late / beats, beats)
      return {
        ...beat(t, beats),
        back: { y: -height * swing(0.1), turn: lean + 1.5 * swing(0.3) },
        skull: { turn: -lean + 2 * swing(0.45) + nod * wave(t) },
        tail: { turn: 9 * swing(0.35) },
        fore_near: { turn: 3 * lean + 7 * swing(0.3) },
        hind_near: { turn: 4 * lean + 7 * swing(0.4) },
      }
    },
    12 * beats,
  )

const BEAT_MS = 450
/** In a fight it throws itself about like any mount, and keeps itself in the air meanwhile. */
function aloft(gait: Gait) {
  // The borrowed move may also turn bones that only the mammoth has; just `all` and the dragon's
  // own are kept.
  const move = only(mammoth.moves[gait], 'all', ...Object.keys(dragonLimbs))
  // A whole number of beats lets the sails end where they began. A move of 1000 ms gets two beats
  // of 500; one under 225 would round to none, hence the minimum.
  const beats = Math.max(1, Math.round(move.length! / BEAT_MS))
  return together(
    move,
    cycle(move.length!, t => beat(t, beats), 12 * beats),
  )
}

const limbs = jointed(dragonLimbs)
const dusk = glow(['#1e140880', [0.6, '#1e140866'], '#1e140800'], [0.5, 0.5, 0.5])
/** Whoever shows it lets it down a little, so its shadow lies above the origin. */
const shadow = { drawing: drawing(240, 56, oval(120, 28, 120, 28, dusk)), x: 24, y: -26 }

/** The one mount that never touches the ground, which its shadow shows. */
export const dragon: Mount = {
  ...limbs,
  behind: [slot('shadow', 'root'), ...limbs.behind],
  pieces: { ...limbs.pieces, shadow },
  saddle: [16, -206],
  soles: [20, -208],
  moves: {
    stand: fly(3200, 3, 7),
    graze: fly(2800, 2, 14, -4, 6),
    look: fly(2800, 3, 6, 3, 12),
    stamp: fly(2400, 5, 4, 7),
    lunge: aloft('lunge'),
    leap: aloft('leap'),
    start: aloft('start'),
    flinch: aloft('flinch'),
    fall: together(
      only(mammoth.moves.fall, ...Object.keys(dragonLimbs)),
      act([
        [120, { all: { y: 0 } }],
        [440, { all: { y: 36 }, sail_near: { turn: 40 }, sail_far: { turn: 44 } }, 'circIn'],
        [1000, {}],
      ]),
    ),
    sway: aloft('sway'),
    run: fly(480, 1, 9, -7),
    walk: fly(800, 1, 7, -3),
    rear: aloft('rear'),
  },
}
