/*
 * Rewards the wings in three strengths that share their parts: a gleam along the bar and a
 * twinkle, the gleam with a flare at the wings, or a larger flare with rays, a second ring and a
 * wide rise of sparks.
 */
import { effect } from '../../../kit/effects/effect'
import { burst, fan, flash, ripple, rise, twinkle } from '../../../kit/effects/motions'
import { take } from '../../../kit/effects/sprites'

/** Seen from the origin, in the middle of the tab. */
const WINGS = { x: 17, y: -280 }
const BAR = { x: 52, y: 290 }
const tints = ['#ffe27a', '#ffffff', '#bfe8ff']

/**
 * Its ms and over add up to 480, within the shortest film's 500.
 */
const gleam = rise({ ...BAR, width: 520, height: 50, count: 12, ms: 340, over: 140, tints: ['#c9ff9e', '#ffffff'] })
/**
 * Flash and ring are sized from the reach of the sparks, so one number scales the flare: 190 gives
 * 3.8 and about 2.7, 290 gives 5.8 and about 4.1.
 */
const flare = (reach: number, count: number) => [
  flash({ ...WINGS, tint: '#fff6c8' }, reach / 50, 420),
  ripple({ ...WINGS, tint: '#ffe27a' }, reach / 70, 480),
  ...burst({ ...WINGS, count, reach, ms: 620, size: 1.5, fall: 30, tints }),
]

/** The wings gain experience, a level or a step. */
export default effect({
  pieces: take('glow', 'rays', 'ring', 'star', 'mote'),
  films: {
    ui_beishishengji01: { length: 500, sprites: [...gleam, twinkle(WINGS, 2, 400)] },
    ui_beishishengji02: { length: 800, sprites: [...gleam, ...flare(190, 14)] },
    ui_beishishengji2: {
      length: 1400,
      sprites: [
        fan({ ...WINGS, tint: '#fff0b0' }, 2.4, 1200),
        ...flare(290, 24),
        ripple({ ...WINGS, at: 220, tint: '#ffffff' }, 5, 560),
        ...rise({ x: 17, y: 240, at: 150, width: 600, height: 300, count: 18, ms: 700, over: 450, size: 1.4, tints }),
      ],
    },
  },
})
