/*
 * Draws a wicker basket propped on a forked stick and builds the films of a trap from it. At rest
 * the basket is tilted up; SHUT is the pose in which it lies flat with the stick knocked over.
 * Most films after the fall are variations of that pose, made by shut. Those in which the catch
 * escapes end at rest, so the trap stands ready again.
 */
import { AT_TRAP } from '../../../hunting/staging'
import { box, drawing, gradient, line, oval, path, soft } from '../../../kit/draw'
import { effect, type Film } from '../../../kit/effects/effect'
import { dust } from '../../../kit/effects/motions'
import { take } from '../../../kit/effects/sprites'
import { act, cycle, type Pose, rest, type Step, wave } from '../../../kit/rig'

/**
 * Half the width of the rim, the rough height, and the tilt at rest in degrees. The dome's control
 * points lie at 1.3 times the height, since such a curve reaches three quarters of the way to
 * them: 195 * 0.75 is about 146.
 */
const [HALF, TALL, TILT] = [122, 150, 36]

/**
 * Three strokes on one path: a dark one that sticks out as an edge, the colour, and a thin shifted
 * gleam. A width of 8 gives 11.5, 8 and 2.
 */
const cane = (d: string, width: number, color = '#e8b468') =>
  line(d, '#6a3a18', width + 3.5) +
  line(d, color, width) +
  line(d, '#fff0c0', width / 4, 'opacity=".6" transform="translate(-1 -1.5)"')

/** Open wickerwork, so that the catch shows through it. Its rim's middle lies at 0, 0. */
const dome = `M${-HALF},0 C${-HALF},${-TALL * 1.3} ${HALF},${-TALL * 1.3} ${HALF},0`
/**
 * Painted in this order, so the rim covers the lower ends of the uprights. Those ends follow the
 * sag of the rim: y is 20 in the middle and 20 - 18 * 0.72 * 0.72, about 10.7, for the outermost.
 */
const wicker = [
  path(`${dome} Q0,44 ${-HALF},0Z`, '#7d4520', 'opacity=".22"'),
  ...[-0.72, -0.36, 0, 0.36, 0.72].map(at =>
    cane(`M0,${-TALL + 4} Q${at * HALF * 1.05},${-TALL + 14} ${at * HALF},${20 - 18 * at * at}`, 6, '#cf9048'),
  ),
  ...[
    [116, -40],
    [100, -80],
    [68, -118],
  ].map(([half, y]) => cane(`M${-half!},${y} Q0,${y! + 34} ${half},${y}`, 8)),
  cane(dome, 8),
  cane(`M${-HALF},0 Q0,44 ${HALF},0`, 15, '#c9803c'),
  cane(`M-24,${-TALL + 2} h48`, 13, '#dc5a3c'),
]
/**
 * The shift puts the middle of the rim at 136,164, so its left end is at 136 - 122 = 14. The
 * anchor of the piece, 14 / 272 and 164 / 200, is that end, and the bone sits at -HALF: the basket
 * opens and shuts like a lid hinged there.
 */
const basket = drawing(272, 200, `<g transform="translate(136 164)">${wicker.join('')}</g>`)
const stick = drawing(
  40,
  156,
  line('M20,30 L7,7 M20,30 L33,7', '#6a3a18', 10),
  box(13, 22, 14, 130, 7, gradient(['#b9773f', '#7d4520']), `stroke="#5a3214" stroke-width="2" ${soft(1.4)}`),
  line('M11,126 h18 M11,133 h18', '#f6e2b9', 5),
)
/**
 * One path for three strokes, edge, cord and twist, so that they stay on top of each other.
 */
const CORD =
  'M112,8 C150,60 30,90 64,150 C84,184 130,176 126,200 C120,226 30,226 30,198 C30,176 104,178 100,199 C96,212 56,210 56,198'
const rope = drawing(
  150,
  232,
  line(CORD, '#7d5228', 8),
  line(CORD, '#f6e2b9', 5),
  line(CORD, '#cfa768', 5, 'stroke-dasharray="1 9"'),
)

/**
 * The turn of TILT cancels the bone's rotation of -TILT, which leaves the rim level.
 */
const SHUT: Pose = { basket: { turn: TILT, y: 0, wide: 1, tall: 1 }, stick: { turn: 84, x: 26, y: 18 } }
/**
 * Replaces just the named values of the basket. The stick stays down and the rest stays shut, so
 * no film has to repeat them.
 */
const shut = (change: Pose['basket']): Pose => ({ ...SHUT, basket: { ...SHUT.basket, ...change } })
/**
 * Ends on the ground at 220. The film 'miss' goes on from here, so its own steps start later, at
 * 340, and its dust is set to 220.
 */
const falling: Step[] = [
  [0, { basket: { turn: 0 } }],
  [90, { stick: { turn: 40, x: 20, y: 0 }, basket: { turn: -3 } }, 'circOut'],
  [220, shut({ wide: 1.06, tall: 0.86 }), 'circIn'],
]
const landing = (at: number) => dust({ at, y: 10 }, 190, 1.3, 3)

/** It rocks toward one side first. */
const rocking = (side: number, force: number): Film => ({
  length: 320,
  loop: true,
  move: cycle(320, t => {
    const push = Math.abs(wave(t))
    // With a force of 5 the basket swings 5 degrees to either side of level, rises by up to 8 and
    // stretches from 0.96 to 1.02; a force of 10 doubles these changes.
    return shut({ turn: TILT + side * force * wave(t), y: -1.6 * force * push, tall: 0.96 + 0.012 * force * push })
  }),
})
/**
 * The last step sets the length, so the steps may not be empty and must be in order of time.
 */
const once = (steps: Step[], sprites: Film['sprites'] = []): Film => ({
  length: steps.at(-1)![0],
  move: act(steps),
  sprites,
})
const waiting = (ms: number, turn: number): Film => ({
  length: ms,
  move: cycle(ms, t => ({ basket: { turn: turn * wave(t) } })),
})

/** The trap: a basket on a stick, and the rope that pulls it away. */
export default effect({
  pieces: {
    shadow: { drawing: drawing(280, 70, oval(140, 35, 136, 32, '#20140a', 'opacity=".2"')), y: 2 },
    rope: { drawing: rope, x: 48, y: 104 },
    stick: { drawing: stick, anchorY: 0.96 },
    basket: { drawing: basket, anchorX: 14 / 272, anchorY: 164 / 200 },
    ...take('puff'),
  },
  origin: AT_TRAP,
  bones: [
    { name: 'stick', parent: 'all', x: 86, y: 12, rotation: -4 },
    { name: 'basket', parent: 'all', x: -HALF, rotation: -TILT },
  ],
  order: [
    { name: 'shadow', bone: 'all', piece: 'shadow' },
    { name: 'rope', bone: 'all', piece: 'rope' },
    { name: 'stick', bone: 'stick', piece: 'stick' },
    { name: 'basket', bone: 'basket', piece: 'basket' },
    'front',
  ],
  films: {
    stat: waiting(2400, 0.8),
    stat2: waiting(500, 0.5),
    stat3: once([
      [0, SHUT],
      [100, {}],
    ]),
    down: once(
      [
        [0, { basket: { y: 0 } }],
        [160, { basket: { y: -46, turn: -8, tall: 1.06 }, stick: { y: -24 } }, 'circOut'],
        [320, { basket: { y: 0, turn: 3, tall: 0.92 }, stick: { y: 0 } }, 'circIn'],
        [500, rest],
      ],
      dust({ at: 320, y: 10 }, 150, 0.8),
    ),
    drop: once(falling),
    hit_R: rocking(1, 5),
    hit_L: rocking(-1, 5),
    hit_big_R: rocking(1, 10),
    hit_big_L: rocking(-1, 10),
    get: once(
      [
        [0, shut({ tall: 1.1, wide: 0.95 })],
        [220, shut({ tall: 0.82, wide: 1.08 }), 'circIn'],
        [600, shut({ tall: 0.88, wide: 1.04 })],
      ],
      landing(200),
    ),
    miss: once([...falling, [340, shut({ y: -12 })], [440, SHUT], [800, SHUT], [1100, rest]], landing(220)),
    miss2: once(
      [
        [0, SHUT],
        [220, shut({ turn: -50, y: -90, tall: 1.08 }), 'circOut'],
        [480, shut({ tall: 0.86, wide: 1.06 }), 'circIn'],
        [750, SHUT],
        [1050, rest],
      ],
      landing(480),
    ),
  },
})
