/*
 * Makes two pieces of the market's windows: a pair of lanterns that swing for ever, and the medal
 * of the final reckoning. The medal falls in from more than twice its size, and light and coins
 * break out around its landing at 300 ms. Everything round it uses MEDAL_Y, so that the whole
 * scene moves together.
 */
import { contour, dot, drawing, flipped, fluent, gold, gradient, group, line, path, soft } from '../../../kit/draw'
import { effect, type Sprite } from '../../../kit/effects/effect'
import { burst, fan, flash } from '../../../kit/effects/motions'
import { take } from '../../../kit/effects/sprites'
import { TEAL } from '../../../trade/art'

const SWAY = 3600
/**
 * Bounds the fan too, which starts at 200 and lasts the remaining 1300 ms.
 */
const END = 1500
/** The middle of the medal, where the screen writes the place. */
const MEDAL_Y = -60

/**
 * The swing ends at the angle it began with, so the loop has no jolt. The two lanterns get angles
 * of opposite sign, 8 and -6, and swing against each other.
 */
const lantern = (x: number, turn: number): Sprite => ({
  piece: 'lantern',
  steps: [
    [0, { x, y: 104, turn }],
    [SWAY / 2, { turn: -turn }, 'sineInOut'],
    [SWAY, { turn }, 'sineInOut'],
  ],
})

/**
 * Only the left tail is drawn here; the medal adds its mirror image across the drawing's width of
 * 240.
 */
const ribbon = path('M70,170 L40,290 L76,274 L98,304 L124,186Z', gradient(['#f77a5c', '#c4302a']), soft(2))
/**
 * The disc's centre lies at 116 of the height of 312. The anchor 116 / 312 below repeats this, so
 * that the medal grows about its disc and not about the middle of disc and ribbon; change both
 * together.
 */
const medal = drawing(
  240,
  312,
  group(contour(), ribbon, flipped(240, ribbon), dot(120, 116, 108, gradient(gold), soft(3))),
  dot(120, 116, 84, gradient([TEAL[2], TEAL[1]]), 'stroke="#b9741c" stroke-width="4"'),
  line('M120,20 a96,96 0 1 1 -0.1,0', '#fff6c8', 5, 'stroke-dasharray="0 18"'),
)

export default {
  /** Lanterns swing below the stall's awning. */
  ui_jishi: effect({
    pieces: { lantern: { drawing: fluent('red-paper-lantern', { size: 72 }), anchorY: 0.08 } },
    films: { ui_jishi: { length: SWAY, loop: true, sprites: [lantern(56, 8), lantern(250, -6)] } },
  }),
  /** A medal drops in a shower of coins. */
  ui_maoyiijiesuan: effect({
    pieces: { medal: { drawing: medal, anchorY: 116 / 312 }, ...take('glow', 'rays', 'coin', 'star') },
    films: {
      ui_maoyiijiesuan: {
        length: END,
        sprites: [
          fan({ at: 200, y: MEDAL_Y, tint: '#ffe27a' }, 3, END - 200),
          flash({ at: 260, y: MEDAL_Y, tint: '#fff6c8' }, 5, 500),
          ...burst({ piece: 'coin', at: 300, y: MEDAL_Y, count: 14, reach: 310, ms: 1000, size: 1.3, fall: 120 }),
          {
            piece: 'medal',
            steps: [
              [0, { y: MEDAL_Y, size: 2.4, alpha: 0 }],
              [300, { size: 0.92, alpha: 1 }, 'circIn'],
              [480, { size: 1 }, 'backOut'],
            ],
          },
          ...burst({ at: 550, y: MEDAL_Y, count: 8, reach: 200, ms: 700 }),
        ],
      },
    },
  }),
}
