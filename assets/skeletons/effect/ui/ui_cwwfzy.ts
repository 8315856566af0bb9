/*
 * Acts out the merging of two pets as one timeline built around MEET: the rabbit is carried to the
 * duck, both vanish, and the tiger springs up in their place with a flash.
 */
import { fluent } from '../../../kit/draw/icons'
import { effect, type Look, type Step } from '../../../kit/effects/effect'
import { burst, flash } from '../../../kit/effects/motions'
import { take } from '../../../kit/effects/sprites'

const pet = (name: string) => ({ drawing: fluent(name, { size: 170 }), anchorY: 0.86 })
/** The two nests, and the moment at which their pets meet. */
const [FROM, TO, MEET] = [-140, 140, 1500]

/**
 * Rabbit and hand follow this same track 40 apart, so the hand never slips off the pet. The empty
 * step at 400 keeps them at rest until the lift begins.
 */
const carried = (y: number): Step[] => [
  [0, { x: FROM, y }],
  [400, {}],
  [600, { y: y - 36 }, 'backOut'],
  [MEET - 100, { x: TO - 20 }, 'sineInOut'],
  [MEET, { alpha: 0 }],
]
/**
 * The step at ms pins the look, so that the fade takes only the next 100 ms. The tiger's runs from
 * 3050 to 3150, inside the film's 3200.
 */
const stays = (look: Look, ms: number): Step[] => [
  [ms, look],
  [ms + 100, { alpha: 0 }],
]

/** For the guide: a hand drags one pet onto another, and a better one appears. */
export default effect({
  pieces: {
    rabbit: pet('rabbit'),
    duck: pet('duck'),
    tiger: pet('tiger'),
    hand: { drawing: fluent('backhand-index-pointing-up', { size: 100 }), anchorX: 0.35, anchorY: 0.1 },
    ...take('glow', 'star'),
  },
  films: {
    ui_cwwfzy: {
      length: 3200,
      sprites: [
        { piece: 'duck', steps: [[0, { x: TO }], ...stays({}, MEET - 100)] },
        { piece: 'rabbit', steps: carried(0) },
        { piece: 'hand', steps: carried(-40) },
        {
          piece: 'tiger',
          at: MEET,
          steps: [[0, { x: TO, size: 0.3 }], [320, { size: 1.2 }, 'backOut'], ...stays({}, 1550)],
        },
        flash({ at: MEET - 100, x: TO, y: -60 }, 2.6, 500),
        ...burst({ at: MEET, x: TO, y: -60, count: 10, reach: 130, ms: 700, size: 1.4, tint: '#ffe27a' }),
      ],
    },
  },
})
