/*
 * A die is thrown to the left, bounces back to its starting point and shows its value, with one
 * film for each of the six. `tumble` joins two tracks: `act` moves die and shadow, and `show`
 * flips the faces. Flight and bounce together turn it by 720 degrees, two whole turns, so it comes
 * to rest upright.
 */
import { drawing } from '../../../kit/draw'
import { effect, type Film } from '../../../kit/effects/effect'
import { arc, dust, twinkle } from '../../../kit/effects/motions'
import { take } from '../../../kit/effects/sprites'
import { act, type Step, show, together } from '../../../kit/rig'
import { die } from '../../../totems/art'

const VALUES = [1, 2, 3, 4, 5, 6]
/**
 * Their sum, 1000, is the length of a film. The squash after landing needs 160 of the rest.
 */
const [FLIGHT, BOUNCE, REST] = [520, 240, 240]
const GROUND = 46

/** Flies up turning, bounces once and lies still with the value on top. */
function tumble(value: number): Film {
  // Spreads the spots of an arc evenly over `ms`. The first spot is left out, as the die is
  // already there.
  const way = (spots: [number, number][], from: number, ms: number, [first, last]: [number, number]) =>
    spots.slice(1).map(([x, y], i): Step => {
      const part = (i + 1) / (spots.length - 1)
      // Height is negative y, so the shadow shrinks as the die rises: at y -170 it is 0.575 wide.
      return [
        from + ms * part,
        { die: { x, y, turn: first + (last - first) * part }, shade: { x, wide: 1 + y / 400 } },
        'linear',
      ]
    })
  const landed = FLIGHT + BOUNCE
  // Adding 5 modulo 6 counts the faces down by one every 80. For value 3 they begin 6, 5, 4, and
  // the ninth, at 640, is a 4. The final key at 720 continues the row with the 3 itself, so the
  // last flip looks like the others.
  const faces = Array.from({ length: 9 }, (_, i): [number, string] => [80 * i, `face${((value + 5 * i + 2) % 6) + 1}`])
  return {
    length: landed + REST,
    move: together(
      act([
        ...way(arc([0, 0], [-46, 0], 170, 8), 0, FLIGHT, [0, 560]),
        ...way(arc([-46, 0], [0, 0], 44), FLIGHT, BOUNCE, [560, 720]),
        [landed + 60, { die: { wide: 1.12, tall: 0.88 } }],
        [landed + 160, { die: { wide: 1, tall: 1 } }],
      ]),
      show('die', ...faces, [landed - 40, `face${value}`]),
    ),
    sprites: [
      ...dust({ at: FLIGHT, x: -46, y: GROUND }, 80, 0.7),
      twinkle({ at: landed, x: 40, y: -46 }, 1.4, REST - 10),
    ],
  }
}

export default effect({
  pieces: {
    ...take('star', 'puff'),
    ...Object.fromEntries(VALUES.map(value => [`face${value}`, { drawing: die(value) }])),
    shade: { drawing: drawing(112, 32, '<ellipse cx="56" cy="16" rx="54" ry="15" fill="#7a4a18" opacity=".25"/>') },
  },
  bones: [
    { name: 'shade', parent: 'all', y: GROUND },
    { name: 'die', parent: 'all' },
  ],
  order: [{ name: 'shade', bone: 'shade', piece: 'shade' }, { name: 'die', bone: 'die', piece: 'face5' }, 'front'],
  films: Object.fromEntries(VALUES.map(value => [value, tumble(value)])),
})
