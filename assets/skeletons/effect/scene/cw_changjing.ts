/*
 * Makes one film per element in which nine pieces rain on an area around the origin. Each fall is
 * a streak and the element's piece that start together, then a flash, a ripple and three bits at
 * the moment of landing. The falls start one after another, and a cloud of dust joins them.
 */
import { effect, type Film, type Sprite } from '../../../kit/effects/effect'
import { type Element, elementNames, elementPieces, elements } from '../../../kit/effects/elements'
import { burst, chance, dust, flash, ripple } from '../../../kit/effects/motions'
import { take } from '../../../kit/effects/sprites'

/**
 * The last fall starts at 60 + 82 * 8 = 716, lands at 946, and its bits fade by 1286. More falls
 * or wider gaps need a longer film.
 */
const length = 1300
/** The stations of one side lie within this distance of the origin. */
const [side, depth] = [110, 150]
/** When the middle one strikes. */
const strikes = 500

/** Falls from the sky on a whole side, from the upper left. */
function shower(name: Element): Film {
  const [color, bright] = elements[name].tints
  // Each index gives a whole list of sprites, hence the flat at the end. Steps of 0.618 spread x
  // evenly without a visible row: index 0 gives 0.2 and x -66, index 1 gives 0.818 and x of about
  // 70.
  const falls = Array.from({ length: 9 }, (_, i): Sprite[] => {
    const at = 60 + 82 * i
    const x = side * (2 * ((i * 0.618 + 0.2) % 1) - 1)
    const y = depth * (2 * chance(i, 4) - 1)
    const fall = 230
    // The piece of huo keeps a fixed angle of 208 all the way down, while the others spin by 300.
    const turn = name === 'huo' ? 208 : 0
    return [
      {
        piece: 'streak',
        at,
        steps: [
          [0, { x: x - 250, y: y - 560, turn: 65, wide: 1.6, tall: 4, alpha: 0.1, tint: color }],
          [fall, { x: x - 46, y: y - 96, alpha: 0.9 }],
          [fall + 70, { x, y, wide: 0, alpha: 0 }],
        ],
      },
      {
        piece: name,
        at,
        steps: [
          [0, { x: x - 210, y: y - 460, size: 0.8, turn }],
          [fall, { x, y, size: 1.1, turn: turn + (name === 'huo' ? 0 : 300) }],
          [fall + 60, { size: 0 }],
        ],
      },
      flash({ at: at + fall, x, y, tint: color }, 1.5, 260, 1),
      ripple({ at: at + fall, x, y: y + 8, tint: bright }, 1.5, 320, 0.34),
      ...burst({
        at: at + fall,
        x,
        y,
        count: 3,
        reach: 90,
        from: -80,
        to: 80,
        ms: 340,
        tints: [color, bright],
        seed: i,
      }),
    ]
  }).flat()
  return { length, sprites: [...falls, ...dust({ at: strikes, y: 30 }, 210, 1.2)] }
}

/** Skills that strike a whole side at once. */
export default effect({
  pieces: { ...elementPieces(84), ...take('glow', 'star', 'ring', 'streak', 'puff') },
  films: Object.fromEntries(elementNames.map(name => [name, shower(name)])),
})
