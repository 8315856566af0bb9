/*
 * A padlock pops up, shakes, and flies apart at `bursts`, when a banner with its word opens below.
 * Shackle and body hang from the bone `lock`, so one key rattles both, while the throw after the
 * burst moves them on their own bones. The act first scales and turns the lock, then pins both
 * halves at 0 ten milliseconds before the burst, so that their flight starts from the closed lock.
 * Slot alphas fade the halves out while they fly, the body by 1100 and the shackle by 1200, before
 * the throw ends at 1220. Sprites on the layer `behind` light the scene from the back.
 */
import { gradient, soft } from '../../../kit/draw/defs'
import { box, drawing, line, path } from '../../../kit/draw/drawing'
import { gold } from '../../../kit/draw/palette'
import { banner } from '../../../kit/effects/banner'
import { effect } from '../../../kit/effects/effect'
import { burst, flash, ripple, twinkle } from '../../../kit/effects/motions'
import { take } from '../../../kit/effects/sprites'
import { say } from '../../../kit/recipe'
import { act, type Step } from '../../../kit/rig'

/**
 * The four parts are merged into the effect below. The act moves bones named `banner` and `word`,
 * so the bones made here must bear those names. The second word of zero size at `bursts` + 10
 * keeps both hidden until then; without it they would creep open from time 0.
 */
const { pieces, skins, slots, bones } = banner(say('新功能开启', '新功能開啟', 'Unlocked'), 580, { size: 54 })
/**
 * Leaves 1400 after the burst. The rays have fixed steps that end at 1400, so they close exactly
 * with the film; a new length needs new steps for them, while the glow and the banner's closing
 * follow by themselves.
 */
const length = 2300
/**
 * Two upright legs at x 16 and 76, joined by a curve that is highest in the middle.
 */
const bow = 'M16,62 V38 C16,4 76,4 76,38 V62'
/**
 * The same bow is drawn twice, 19 wide in brown and 12 wide in cream, which leaves a rim of 3.5 on
 * either side. The short white stroke on top is the shine.
 */
const shackle = drawing(
  92,
  66,
  line(bow, '#6b4a2c', 19),
  line(bow, '#efe7d8', 12),
  line('M20,50 V38 C20,14 50,8 60,14', '#ffffff', 4, 'opacity=".8"'),
)
/**
 * The gold box lies inside the brown one with a rim of 4 at the sides, 3 above and 5 below, which
 * makes the lower edge look heavier. The keyhole is centred on x 62, half the width.
 */
const body = drawing(
  124,
  104,
  box(3, 3, 118, 98, 26, '#7a430f'),
  box(7, 6, 110, 90, 22, gradient(gold), soft(3.4, { dark: 0.4, light: 0.8 })),
  path('M62,30 a13,13 0 0 1 7,24 L73,76 H51 L55,54 A13,13 0 0 1 62,30Z', '#6b3a10'),
)

/**
 * Banner, fading, glow, rays, flash and both bursts of pieces count from this moment. The rattle
 * does not: its last key is at 824 and must stay before `bursts` - 10, or the keys get out of
 * order. The twinkles at 1400 and 1700 are fixed as well.
 */
const bursts = 900
/** Rattles until it gives in. */
const rattle = Array.from({ length: 9 }, (_, i): Step => {
  // Grows from 3 degrees at the first swing to 11.8 at the ninth.
  const force = 3 + i * 1.1
  // Even swings turn to the negative side and odd ones to the positive: -3 at 360, 4.1 at 418, and
  // so on to -11.8 at 824. The lock swells meanwhile from 1 to 1.096, as if under pressure.
  return [360 + 58 * i, { lock: { turn: i % 2 ? force : -force, wide: 1 + 0.012 * i, tall: 1 + 0.012 * i } }, 'linear']
})

/** A lock springs open; the icon of the new feature appears in its light after a second. */
export default effect({
  pieces: {
    ...pieces,
    shackle: { drawing: shackle, anchorY: 1 },
    body: { drawing: body },
    ...take('glow', 'rays', 'ring', 'star', 'confetti'),
  },
  skins,
  origin: { x: -13, y: 10 },
  bones: [
    { name: 'lock', parent: 'all' },
    { name: 'shackle', parent: 'lock', y: -26 },
    { name: 'body', parent: 'lock', y: 18 },
    ...bones(0, 172),
  ],
  order: [
    'behind',
    { name: 'shackle', bone: 'shackle', piece: 'shackle' },
    { name: 'body', bone: 'body', piece: 'body' },
    ...slots,
    'front',
  ],
  films: {
    ui_xingongnengkaiqi: {
      length,
      move: {
        ...act([
          [0, { lock: { wide: 0, tall: 0, turn: 0 }, banner: { wide: 0, tall: 0 }, word: { wide: 0, tall: 0 } }],
          [180, { lock: { wide: 1.15, tall: 1.15 } }, 'circOut'],
          [280, { lock: { wide: 1, tall: 1 } }],
          ...rattle,
          [
            bursts - 10,
            { lock: { turn: 0, wide: 0.92, tall: 0.92 }, shackle: { y: 0, turn: 0 }, body: { y: 0, turn: 0 } },
          ],
          [bursts + 10, { banner: { wide: 0, tall: 0 }, word: { wide: 0, tall: 0 } }],
          [bursts + 170, { banner: { wide: 1.08, tall: 1.04 } }, 'circOut'],
          [bursts + 240, { banner: { wide: 1, tall: 1 }, word: { wide: 1.25, tall: 1.25 } }, 'circOut'],
          [
            bursts + 320,
            {
              word: { wide: 1, tall: 1 },
              shackle: { x: 90, y: -300, turn: 250 },
              body: { x: -70, y: 260, turn: -120 },
            },
            'circOut',
          ],
          [length - 160, { banner: { wide: 1, tall: 1 } }],
          [length, { banner: { wide: 0, tall: 0.4 } }, 'circIn'],
        ]),
        slots: {
          shackle: {
            alpha: [
              [bursts + 60, 1],
              [bursts + 300, 0],
            ],
          },
          body: {
            alpha: [
              [bursts, 1],
              [bursts + 200, 0],
            ],
          },
        },
      },
      sprites: [
        {
          piece: 'glow',
          layer: 'behind',
          steps: [
            [0, { size: 0.4, alpha: 0, tint: '#ffe9a0' }],
            [bursts, { size: 2.6, alpha: 0.9 }],
            [bursts + 90, { size: 4.2, alpha: 1 }, 'circOut'],
            [length - 220, { size: 3.4, alpha: 0.7 }],
            [length, { size: 1, alpha: 0 }],
          ],
        },
        {
          piece: 'rays',
          layer: 'behind',
          at: bursts,
          steps: [
            [0, { size: 0.3, alpha: 0, tint: '#fff0b0' }],
            [160, { size: 2.3, alpha: 0.85, turn: 10 }, 'circOut'],
            [1180, { turn: 56 }],
            [1400, { size: 1, alpha: 0, turn: 64 }],
          ],
        },
        flash({ at: bursts - 20, tint: '#ffffff' }, 4, 300),
        ripple({ at: bursts, tint: '#ffe27a' }, 4.6, 480),
        ...burst({ at: bursts, count: 14, reach: 290, least: 0.65, ms: 600, size: 1.8, tints: ['#ffe27a', '#ffffff'] }),
        ...burst({
          piece: 'confetti',
          at: bursts,
          count: 16,
          reach: 320,
          ms: 900,
          from: -85,
          to: 85,
          fall: 190,
          spin: 560,
          size: 1.7,
          tints: ['#ff8f80', '#ffe76a', '#8ff06e', '#7cc8ff', '#d3a2ff'],
        }),
        twinkle({ at: 1400, x: -84, y: -58 }, 1.5, 560),
        twinkle({ at: 1700, x: 88, y: 20 }, 1.4, 480),
      ],
    },
  },
})
