/*
 * Builds the films that play on a fighter when a status takes hold or ends: rising signs, circling
 * stars, a ghost, a beam, climbing rings. Small helpers make sprites, which are records of a piece
 * and timed steps, and the table of films combines them under the names by which they are played.
 * A sprite names its piece by key, so that key must also stand among the pieces handed over at the
 * end.
 */
import { gradient, soft } from '../../../kit/draw/defs'
import { drawing, path } from '../../../kit/draw/drawing'
import { fluent } from '../../../kit/draw/icons'
import { effect, type Film, type Sprite } from '../../../kit/effects/effect'
import { flash, ripple, rise, twinkle } from '../../../kit/effects/motions'
import { take } from '../../../kit/effects/sprites'
import { withRiding } from '../../../kit/effects/strikes'

/**
 * Draws the same path twice in a box of 36. The white stroke of 6 lies below and half of it, 3
 * units, shows round the coloured shape as an outline. A sign therefore needs a margin of at least
 * 3 units, or the box cuts its outline.
 */
const sign = (d: string, colors: string[]) => ({
  drawing: drawing(
    36,
    36,
    path(d, '#ffffff', 'stroke="#ffffff" stroke-width="6" stroke-linejoin="round"'),
    path(d, gradient(colors), soft(1.4, { dark: 0.3, light: 0.6 })),
  ),
})
/**
 * Spans 6 to 30 both ways, which leaves room for the outline on all sides.
 */
const plus = 'M14,6 H22 V14 H30 V22 H22 V30 H14 V22 H6 V14 H14Z'
const heart = 'M18,31 C6,22 4,15 7,10 C10,5 16,6 18,11 C20,6 26,5 29,10 C32,15 30,22 18,31Z'
const arrow = 'M18,5 L30,18 H23 V31 H13 V18 H6Z'

/** Signs that rise before the body. */
const signs = (piece: string, count: number, size = 1.5): Sprite[] =>
  rise({ count, y: -60, width: 170, height: 200, ms: 560, over: 260, size }).map(sprite => ({ ...sprite, piece }))

/** Stars that run round the head; those behind it are smaller and pale. */
const dizzy: Film = {
  length: 1200,
  sprites: [0, 1, 2, 3].map(i => ({
    piece: 'star',
    steps: Array.from({ length: 17 }, (_, n): [number, object] => {
      // Sixteen parts make a full turn, and i / 4 sets the four stars a quarter turn apart. The
      // 17th step at 75 * 16 = 1200 ms repeats the first place, so the film ends where it began.
      const angle = 2 * Math.PI * (n / 16 + i / 4)
      // Turns the sine into 0 for the far side and 1 for the near side. At the near point a star
      // has y -281, size 1.9 and alpha 1; at the far point y -329, size 1 and alpha 0.45.
      const near = (1 + Math.sin(angle)) / 2
      return [
        75 * n,
        {
          x: 92 * Math.cos(angle),
          y: -305 + 24 * Math.sin(angle),
          size: 1 + 0.9 * near,
          alpha: 0.45 + 0.55 * near,
          tint: '#ffe04a',
        },
      ]
    }),
  })),
}

/**
 * Step times count from the sprite's own start, so start plus last step must fit into the length:
 * the ghost starts at 560 and ends at 560 + 820 = 1380 of 1400, and the last ring of buff01 ends
 * at 220 + 520 = 740 of 800. Hearts in xixue start 90 ms after the pluses, which relies on the
 * start time that rise gives its sprites.
 */
const films: Record<string, Film> = {
  /** Drains or heals. */
  xixue: {
    length: 800,
    sprites: [
      flash({ y: -110, tint: '#b8ff9a' }, 2.4, 420, 0.6),
      ripple({ y: -6, tint: '#b8ff9a' }, 2.2, 480, 0.32),
      ...signs('plus', 3),
      ...signs('heart', 2, 1.3).map(sprite => ({ ...sprite, at: sprite.at! + 90 })),
    ],
  },
  huixue: {
    length: 800,
    sprites: [
      flash({ y: -110, tint: '#b8ff9a' }, 2.6, 420, 0.7),
      ripple({ y: -6, tint: '#b8ff9a' }, 2.4, 480, 0.32),
      ...signs('plus', 6),
    ],
  },
  /** A little ghost leaves with a wave. */
  dead: {
    length: 1400,
    sprites: [
      {
        piece: 'ghost',
        at: 560,
        steps: [
          [0, { x: -10, y: -40, size: 0.3, alpha: 0 }],
          [180, { y: -90, size: 1, alpha: 0.9 }, 'backOut'],
          [420, { x: 12, y: -170, turn: 9 }, 'sineInOut'],
          [640, { x: -10, y: -240, turn: -9, alpha: 0.7 }, 'sineInOut'],
          [820, { x: 6, y: -300, turn: 4, size: 0.8, alpha: 0 }],
        ],
      },
    ],
  },
  swim: dizzy,
  /** Comes back to life in a beam from above. */
  fuhuo: {
    length: 1000,
    sprites: [
      {
        piece: 'beam',
        steps: [
          [0, { y: 6, wide: 0.6, tall: 3.4, alpha: 0, tint: '#fff0a0' }],
          [160, { wide: 5, alpha: 0.85 }, 'circOut'],
          [620, { wide: 4.4 }],
          [880, { wide: 0.4, alpha: 0 }],
        ],
      },
      ripple({ at: 100, y: -6, tint: '#ffe27a' }, 3, 560, 0.32),
      ...rise({
        at: 80,
        y: 0,
        width: 180,
        height: 280,
        count: 9,
        ms: 560,
        over: 320,
        size: 2,
        tints: ['#ffe27a', '#ffffff'],
      }),
      twinkle({ at: 520, y: -250 }, 4, 440),
    ],
  },
  /** A blessing that surrounds the body. */
  buff01: {
    length: 800,
    sprites: [0, 110, 220].map(at => ({
      piece: 'ring',
      at,
      steps: [
        [0, { y: -4, size: 1.7, tall: 0.3, alpha: 0, tint: '#8fd8ff' }],
        [120, { alpha: 1 }],
        [520, { y: -250, size: 1.2, alpha: 0 }],
      ],
    })),
  },
  /** Grows stronger. */
  buff02: {
    length: 800,
    sprites: [
      flash({ y: -110, tint: '#ffd65e' }, 2.6, 420, 0.6),
      ripple({ y: -6, tint: '#ffd65e' }, 2.4, 480, 0.32),
      ...signs('arrow', 5, 1.6),
    ],
  },
}

/**
 * The film stat has a length but no sprites. It stands before the spread, so an entry of the same
 * name among the films would replace it.
 */
export default effect({
  pieces: {
    ...take('glow', 'ring', 'star', 'mote', 'beam'),
    plus: sign(plus, ['#c9ff9e', '#58cf3a', '#2f9a22']),
    heart: sign(heart, ['#ffb3a8', '#f0503e', '#b82a22']),
    arrow: sign(arrow, ['#fff0a0', '#ffc02e', '#ee8a1a']),
    ghost: { drawing: fluent('ghost', { size: 110 }) },
  },
  films: { stat: { length: 1000 }, ...withRiding(films, new Set()) },
})
