/*
 * Loot flies from the middle to one of eleven columns, and there is a film for each column. `down`
 * chains two arcs, a high flight and a small bounce, and ends with a squash; the shadow follows
 * only sideways and so stays on the ground. The kind of loot is a skin that swaps the picture in
 * the slot `thing`, so any film goes with any skin.
 */
import { fluent } from '../../../kit/draw/icons'
import { effect, type Film } from '../../../kit/effects/effect'
import { arc, burst, twinkle } from '../../../kit/effects/motions'
import { take } from '../../../kit/effects/sprites'
import { act, type Step } from '../../../kit/rig'

/** Columns stand side by side from 1 to 10, the last one is 0. */
const columns = Array.from({ length: 11 }, (_, column) => (column || 11) - 6)
/**
 * Shared by the arcs, the shadow's bone and the sparks, so that they meet at one height.
 */
const ground = 128

/** Jumps out of the chest, lands in its column, bounces and lies there. */
function down(place: number): Film {
  // Places run from -5 to 5, so x goes from -270 for column 1 to 270 for column 0.
  const x = place * 54
  // Touches down at 0.86 of the way and leaves the rest to the bounce. For place 5 it goes from x
  // 40 to 232.2, with an arc height of 119; outer columns get higher arcs.
  const flight = arc([place * 8, 0], [x * 0.86, ground], 74 + 9 * Math.abs(place))
  const bounce = arc([x * 0.86, ground], [x, ground], 26, 4)
  // One whole turn, outwards, so the thing lands upright.
  const spin = place < 0 ? -360 : 360
  // The bounce drops its first point, because the flight has already keyed that spot at 420. Its
  // keys must end before the squash at 640.
  const steps: Step[] = [
    ...flight.map(([px, py], i): Step => {
      const part = i / (flight.length - 1)
      // Starts at half size and is full after a quarter of the flight.
      const size = Math.min(1, 0.5 + part * 2)
      return [
        420 * part,
        {
          thing: { x: px, y: py, turn: spin * part, wide: size, tall: size },
          shade: { x: px, wide: 0.5 + 0.5 * part },
        },
        'linear',
      ]
    }),
    ...bounce
      .slice(1)
      .map(([px, py], i): Step => [420 + 45 * (i + 1), { thing: { x: px, y: py }, shade: { x: px } }, 'linear']),
    [640, { thing: { wide: 1.16, tall: 0.84 } }],
    [720, { thing: { wide: 1, tall: 1 } }],
  ]
  // The sparks start at 410, just before the landing at 420, and the twinkle ends with the film:
  // 440 + 280 = 720.
  return {
    length: 720,
    move: act(steps),
    sprites: [
      twinkle({ at: 440, x: x - 14, y: ground - 34 }, 1, 280),
      ...burst({
        piece: 'mote',
        at: 410,
        x: x * 0.86,
        y: ground,
        count: 3,
        reach: 40,
        from: -80,
        to: 80,
        ms: 260,
        tint: '#fff0b8',
      }),
    ],
  }
}

/**
 * Anchored near the foot, so the squash presses the thing towards the ground. The hue lets one
 * fire picture serve for `w1` to `w4`.
 */
const icon = (name: string, hue = 0) => ({ drawing: fluent(name, { size: 46, hue }), anchorY: 0.86 })
const shade = '<ellipse cx="20" cy="6" rx="19" ry="5.5" fill="#3a1a08" opacity=".28"/>'

export default effect({
  pieces: {
    ...take('star', 'mote'),
    shade: { drawing: { width: 40, height: 12, svg: shade } },
    jb: icon('coin'),
    exp: icon('star'),
    w1: icon('fire', 200),
    w2: icon('fire', 90),
    w3: icon('fire', 270),
    w4: icon('fire'),
  },
  bones: [
    { name: 'shade', parent: 'all', y: ground },
    { name: 'thing', parent: 'all' },
  ],
  order: [{ name: 'shade', bone: 'shade', piece: 'shade' }, { name: 'thing', bone: 'thing', piece: 'jb' }, 'front'],
  skins: Object.fromEntries(['jb', 'exp', 'w1', 'w2', 'w3', 'w4'].map(name => [name, { thing: name }])),
  films: Object.fromEntries(columns.map((place, column) => [`down${column}`, down(place)])),
})
