/*
 * Cuts one monkey icon into tail, body and head, hangs the parts on bones at their joints and puts
 * a drawn stump below them. The jump films share one frame of crouch and landing, into which hops
 * and squashes are set as steps. A second track sinks the stump and lets it grow again meanwhile.
 * The idle films have one common length and loop. The stump hangs from 'root' and the monkey from
 * 'all', so squashing or turning the monkey leaves the stump alone.
 */
import { contour, gradient, soft } from '../../../kit/draw/defs'
import { drawing, group, path } from '../../../kit/draw/drawing'
import { fluent } from '../../../kit/draw/icons'
import { effect, type Film } from '../../../kit/effects/effect'
import { arc, burst, sway, twinkle } from '../../../kit/effects/motions'
import { shapesOf } from '../../../kit/effects/shapes'
import { take } from '../../../kit/effects/sprites'
import { act, cycle, type Pose, type Step, together, wave } from '../../../kit/rig'

/**
 * Width of the 32 icon units after scaling, so one unit is 260 / 32 = 8.125. The icon is asked for
 * at size / 0.84, about 309.5, which leaves a margin of 8 percent, about 24.8, on either side;
 * place adds that margin.
 */
const size = 260
const { definitions, shapes, groups } = shapesOf(fluent('monkey', { size: size / 0.84, plain: true }).svg)
/** In the 32 units of the icon. */
const place = (value: number) => (value * size) / 32 + (size / 0.84) * 0.08
/**
 * The point between the feet, in icon units. It is the anchor of the body and the zero point of
 * the joints, so the monkey stands, squashes and turns about it.
 */
const foot = [13, 29.5] as const

/** Some shapes of the icon as a part that turns about its joint. */
function limb(x: number, y: number, picked: (i: number) => boolean) {
  // The icon's groups are opened again round the picked shapes and closed as many times, so that
  // the shapes keep what they inherit from them.
  const art = groups.join('') + shapes.filter((_, i) => picked(i)).join('') + '</g>'.repeat(groups.length)
  const whole = Math.ceil(size / 0.84)
  return {
    drawing: drawing(whole, whole, group(contour(1, { dark: 0.45 }), definitions, art)),
    anchorX: place(x) / whole,
    anchorY: place(y) / whole,
  }
}
/**
 * Must get the same two numbers as the limb that hangs on it, or the part is shifted against the
 * body. No margin is added here, as it cancels out in the difference from the foot. The head's
 * joint, 10.4 and 15.6, lands at about -21,-113.
 */
const joint = (name: string, x: number, y: number) => ({
  name,
  parent: 'all',
  x: ((x - foot[0]) * size) / 32,
  y: ((y - foot[1]) * size) / 32,
})
/**
 * Shapes are told apart by their place in the icon: 0 to 2 and 29 are the tail, 31 and up the
 * head, the others the body. The three tests leave no shape out and use none twice; with a changed
 * icon the numbers have to be found anew.
 */
const isTail = (i: number) => i < 3 || i === 29

const bark = ['#b98052', '#8a5530', '#5f3820'] as const
/**
 * The transform puts 0,0 in the middle of the cut face, so the ellipses need no centre and the
 * bark hangs down from there.
 */
const stump = drawing(
  230,
  96,
  group(
    'transform="translate(115 22)"',
    path(
      'M-92,0 C-90,30 -94,48 -108,60 C-90,74 -60,62 -44,68 C-16,76 20,76 46,68 C66,62 92,72 108,58 C94,48 90,30 92,0Z',
      gradient([...bark]),
      soft(4, { dark: 0.5, light: 0.4 }),
    ),
    '<path d="M-60,18 C-58,34 -62,48 -68,56 M-18,24 C-18,42 -20,54 -24,64 M34,22 C34,38 38,50 42,60 M70,16 C72,30 76,42 84,50" fill="none" stroke="#4e2a12" stroke-width="4" stroke-linecap="round" opacity=".35"/>',
    `<ellipse rx="94" ry="19" fill="${gradient(['#ffe3b0', '#e6b377'])}" stroke="#8a5530" stroke-width="4"/>`,
    '<ellipse rx="62" ry="11.5" fill="none" stroke="#c48a52" stroke-width="3"/><ellipse rx="28" ry="5" fill="none" stroke="#c48a52" stroke-width="3"/>',
  ),
)

/** Top of the stump, on which it sits. */
const seat = 30
const grown: Pose = { stump: { wide: 1, tall: 1 } }
/**
 * A height of 0 makes the stump vanish into the ground, as its anchor is near its lower edge. In a
 * jump it is gone by 380, just after the take-off, and is back at 1010, just after the landing at
 * 1000.
 */
const sunk: Pose = { stump: { wide: 0.7, tall: 0 } }

/**
 * Crouches for a third of a second, then flies while the game moves it along a level line, and lands a second after it
 * began. The stump stays behind and grows again below its feet.
 */
function jump(steps: Step[], turns = 0): Film {
  // The steps handed in must rise in time and lie between 333 and 1000. The landing repeats the
  // full turn, -360 for one somersault, instead of going back to 0, since that would unwind the
  // spin in the last few milliseconds. So `turns` must equal the turns that the hops make in
  // total.
  return {
    length: 1200,
    move: together(
      act(
        [
          [0, { all: { wide: 1, tall: 1 } }],
          [240, { all: { wide: 1.16, tall: 0.78 }, head: { turn: 8, y: 6 }, tail: { turn: -16 } }],
          [333, { all: { wide: 0.88, tall: 1.16, turn: -8 }, head: { turn: -8, y: 0 }, tail: { turn: 24 } }, 'circOut'],
          ...steps,
          [
            1000,
            {
              all: { x: 0, y: 0, turn: -360 * turns, wide: 1.18, tall: 0.78 },
              head: { turn: 12 },
              tail: { turn: -20 },
            },
            'linear',
          ],
          [1100, { all: { wide: 0.95, tall: 1.06 }, head: { turn: -4 } }],
          [1200, { all: { wide: 1, tall: 1 }, head: { turn: 0 }, tail: { turn: 0 } }],
        ],
        { tail: 30 },
      ),
      act([
        [0, grown],
        [280, grown],
        [380, sunk, 'circIn'],
        [900, sunk],
        [1010, { stump: { wide: 1.12, tall: 1.1 } }, 'backOut'],
        [1120, grown],
      ]),
    ),
    sprites: burst({
      piece: 'puff',
      at: 990,
      x: -50,
      y: 92,
      count: 4,
      reach: 130,
      from: -95,
      to: 95,
      size: 0.9,
      ms: 300,
    }),
  }
}

/** A somersault turns about the middle of the body, not about the feet. */
function hop(from: number, to: number, height: number, turns = 0): Step[] {
  // Height of the turning point above the feet.
  const middle = 105
  // Time takes the place of x in the arc: the first number of each point is a moment between
  // `from` and `to`, the second the height at that moment. A somersault gets more points, because
  // its offset follows a circle.
  return arc([from, 0], [to, 0], height, turns ? 10 : 6).map(([ms, y], i, { length: count }) => {
    const turn = (-360 * turns * i) / (count - 1)
    const angle = (turn * Math.PI) / 180
    // The bone turns about the feet, so the feet are moved to keep the middle in place. At a
    // quarter turn, -90 degrees, they go 105 to the right and 105 up; at half a turn they are 210
    // up, right above the middle. Without a turn both offsets are 0.
    const all = {
      x: -middle * Math.sin(angle),
      y: y - middle * (1 - Math.cos(angle)),
      turn,
      wide: 0.95,
      tall: 1.06,
    }
    // Linear, because the points already follow the curve; easing between them would make the
    // flight stutter.
    return [ms, { all, head: { turn: i < count / 2 ? -8 : 8 } }, 'linear']
  })
}
/**
 * A short touch of the ground between two hops. In jump2 it lies at 670, midway between the end of
 * one hop at 650 and the start of the next at 690.
 */
const squash = (ms: number): Step => [ms, { all: { y: 0, wide: 1.12, tall: 0.86 } }, 'linear']

const nod = (t: number): Pose => ({
  all: { wide: 1 - 0.012 * wave(t, 0, 2), tall: 1 + 0.02 * wave(t, 0, 2) },
  head: { turn: 5 * wave(t, 0.1), y: -1.5 * wave(t, 0.08, 2) },
  tail: { turn: 10 * wave(t, 0.2) },
})
const length = 2400
/**
 * The length is fixed here, so a move built with act must have its last step at `length` and end
 * in the pose it began with.
 */
const idle = (move: Film['move'], sprites: Film['sprites'] = []): Film => ({ length, loop: true, move: move!, sprites })
/**
 * Takes 320 ms and ends in the squash it began with, so leaps can follow one another. The next
 * must start later than that: 900 + 320 = 1220, and the second leap begins at 1240.
 */
const bounce = (ms: number, height: number): Step[] => [
  [ms, { all: { y: 0, wide: 1.08, tall: 0.9 } }],
  [ms + 160, { all: { y: -height, wide: 0.95, tall: 1.06 }, tail: { turn: 20 } }, 'circOut'],
  [ms + 320, { all: { y: 0, wide: 1.08, tall: 0.9 }, tail: { turn: -10 } }, 'circIn'],
]

/**
 * In stat4 the coin is thrown up and comes down at the same spot within 900 ms. Its width follows
 * a cosine by a quarter turn per point, 1, 0, -1, 0, so it seems to flip, three times in all. The
 * twinkle at 930 meets it near the top, which it reaches about 950.
 */
export default effect({
  pieces: {
    tail: limb(23.6, 25.4, isTail),
    body: limb(...foot, i => i < 31 && !isTail(i)),
    head: limb(10.4, 15.6, i => i > 30),
    stump: { drawing: stump, anchorY: 0.94 },
    ...take('puff', 'star', 'coin'),
  },
  bones: [{ name: 'stump', parent: 'root', x: -50, y: 104 }, joint('tail', 23.6, 25.4), joint('head', 10.4, 15.6)],
  origin: { x: -50, y: seat },
  order: [
    { name: 'stump', bone: 'stump', piece: 'stump' },
    { name: 'tail', bone: 'tail', piece: 'tail' },
    { name: 'body', bone: 'all', piece: 'body' },
    { name: 'head', bone: 'head', piece: 'head' },
    'front',
  ],
  films: {
    jump1: jump(hop(340, 990, 190)),
    jump2: jump([...hop(340, 650, 110), squash(670), ...hop(690, 990, 130)]),
    jump3: jump(hop(340, 990, 230, 1), 1),
    jump4: jump([...hop(340, 520, 60), squash(540), ...hop(560, 990, 210, 1)], 1),
    /** Nods. */
    stat1: idle(cycle(length, nod)),
    /** Beckons with a little leap. */
    stat2: idle(
      act([
        [0, { all: { wide: 1, tall: 1 }, head: { turn: 0 }, tail: { turn: 0 } }],
        [600, { head: { turn: -7 } }],
        ...bounce(900, 44),
        ...bounce(1240, 30),
        [1700, { all: { wide: 1, tall: 1 }, head: { turn: 6 }, tail: { turn: 0 } }],
        [length, { head: { turn: 0 } }],
      ]),
    ),
    /** Looks round. */
    stat3: idle(
      act([
        [0, { head: { turn: 0 }, tail: { turn: -8 } }],
        [500, { head: { turn: -12, x: -4 }, tail: { turn: 8 } }],
        [1000, { head: { turn: -10, x: -4 } }],
        [1350, { head: { turn: 12, x: 5 }, tail: { turn: -10 } }],
        [1900, { head: { turn: 10, x: 5 } }],
        [length, { head: { turn: 0, x: 0 }, tail: { turn: -8 } }],
      ]),
    ),
    /** Tosses a coin. */
    stat4: idle(cycle(length, nod), [
      {
        piece: 'coin',
        at: 500,
        steps: [
          ...arc([-92, -30], [-92, -30], 170, 12).map(([x, y], i): [number, object] => [
            (900 * i) / 12,
            { x, y, size: 1.5, wide: Math.cos((Math.PI * i) / 2) },
          ]),
          [960, { size: 0 }],
        ],
      },
      twinkle({ at: 930, x: -92, y: -210 }, 1.8, 420),
    ]),
    /** Laughs, for the dialog that it opens. */
    stat5: idle(
      together(
        sway(length, 6, { all: { wide: 1, tall: 1 } }, { all: { wide: 1.03, tall: 0.96 } }),
        cycle(length, t => ({
          head: { turn: -5 + 5 * wave(t, 0, 3), y: 2 * wave(t, 0.1, 6) },
          tail: { turn: 12 * wave(t, 0.2, 2) },
        })),
      ),
    ),
  },
})
