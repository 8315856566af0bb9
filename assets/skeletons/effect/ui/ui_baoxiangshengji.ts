/*
 * Announces the upgraded chest: a flash, rays and a ring open behind the word, while sparks and
 * six arrows fly up around it. The word is a slot on its own bone and is moved by the film,
 * whereas the light consists of sprites. The order of slots puts the layer behind under the word
 * and the layer front over it.
 */
import { chevron } from '../../../kit/draw/marks'
import { effect, type Sprite } from '../../../kit/effects/effect'
import { burst, fan, flash, ripple, rise } from '../../../kit/effects/motions'
import { take } from '../../../kit/effects/sprites'
import { spoken } from '../../../kit/effects/words'
import { say } from '../../../kit/recipe'

/**
 * Its pieces, skins and slot piece all come from this one value and must be handed to the effect
 * together.
 */
const word = spoken('word', say('宝箱升级', '寶箱升級', 'Chest Upgraded'), 'fight', 62, 380)
/**
 * Ends both the film and the word's tracks, so the word has shrunk to nothing just as the film
 * stops.
 */
const length = 1700

/** Light and arrows rise round the chest of the window, whose middle lies 71 to the right and 238 above the origin. */
const arrows = [-120, 120, -70, 70, -150, 150].map(
  (x, i): Sprite => ({
    piece: 'arrow',
    at: 160 + 90 * i,
    steps: [
      [0, { x, y: 80, size: 0.6, alpha: 0 }],
      [140, { y: 30, size: 1.1, alpha: 1 }],
      [520, { y: -110, size: 0.9, alpha: 0 }],
    ],
  }),
)

/**
 * The word stays at scale 0 for 220 ms so that the light comes first, jumps to 1.4 at 360, settles
 * at 1 by 460 and holds until 1450. From 460 on it also drifts up by 46. The last arrow starts at
 * 610 and is gone at 1130, well before the word leaves.
 */
export default effect({
  pieces: {
    ...word.pieces,
    arrow: { drawing: chevron('up', '#c9ff9e', 56, '#1f6a1c') },
    ...take('glow', 'rays', 'ring', 'star', 'mote'),
  },
  skins: word.skins,
  origin: { x: 71, y: -238 },
  bones: [{ name: 'word', parent: 'all', y: 20 }],
  order: ['behind', { name: 'word', bone: 'word', piece: word.piece }, 'front'],
  films: {
    ui_baoxiangshengji: {
      length,
      move: {
        bones: {
          word: {
            scale: [
              [0, 0, 0],
              [220, 0, 0, 'circOut'],
              [360, 1.4, 1.4],
              [460, 1, 1],
              [1450, 1, 1, 'circIn'],
              [length, 0, 0],
            ],
            move: [
              [460, 0, 0],
              [length, 0, -46],
            ],
          },
        },
      },
      sprites: [
        flash({ layer: 'behind', tint: '#fff6d0' }, 5, 420),
        fan({ layer: 'behind', tint: '#ffe9a0' }, 2.2, 1500, 0.85, 60),
        ripple({ layer: 'behind', tint: '#ffe27a' }, 4, 520),
        ...burst({ at: 60, count: 14, reach: 250, least: 0.65, ms: 620, size: 1.6, tints: ['#ffe27a', '#ffffff'] }),
        ...arrows,
        ...rise({
          at: 200,
          y: 100,
          width: 280,
          height: 230,
          count: 9,
          ms: 700,
          over: 600,
          size: 1.4,
          tints: ['#ffe27a', '#c9ff9e'],
        }),
      ],
    },
  },
})
