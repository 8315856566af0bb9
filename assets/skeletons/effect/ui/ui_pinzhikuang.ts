/*
 * Makes five films of 1200 ms for a card, one for each name in the list at the end. A name's
 * position, counted from 1, is all that sets its film apart: it picks the tint, the size of the
 * flash and the number of stars.
 */
import { MOUNT_QUALITIES } from '../../../../src/declarations/features/mounts'
import { box, drawing, qualities } from '../../../kit/draw'
import { effect, type Film } from '../../../kit/effects/effect'
import { chance, flash, twinkle } from '../../../kit/effects/motions'
import { take } from '../../../kit/effects/sprites'
import { CARD } from '../../../kit/stable'

const { width, height } = CARD
/**
 * The margin of 10 holds the widest stroke, which reaches 16 / 2 = 8 beyond the card. The strokes
 * are white so that the film can tint them.
 */
const rim = drawing(
  width + 20,
  height + 20,
  ...[16, 10, 5].map((wide, i) =>
    box(10, 10, width, height, 24, 'none', `stroke="#ffffff" stroke-width="${wide}" opacity="${[0.22, 0.4, 0.95][i]}"`),
  ),
)

/** The rarer the card, the brighter it flares and the more stars open on it. */
function gleam(color: number): Film {
  // Nothing checks the two lookups: a color without an entry in either table throws as soon as the
  // module loads.
  const tint = qualities[MOUNT_QUALITIES[color]!]!.onDark
  // There are 3 stars for the first name and 15 for the fifth, whose last star starts at 100 + 40
  // * 14 = 660 and ends at 1120, still inside the film.
  const stars = Array.from({ length: 3 * color }, (_, i) =>
    twinkle(
      {
        at: 100 + 40 * i,
        x: width * (chance(i) - 0.5),
        y: height * (chance(i, 1) - 0.5),
        tint: i % 2 ? tint : '#ffffff',
      },
      1.3,
      460,
    ),
  )
  return {
    length: 1200,
    sprites: [
      flash({ tint }, 1.5 + 0.4 * color, 420),
      {
        piece: 'rim',
        steps: [
          [0, { alpha: 0, tint }],
          [160, { alpha: 1 }],
          [500, {}],
          [1000, { alpha: 0 }],
        ],
      },
      ...stars,
    ],
  }
}

/** A card that has just been drawn, round its middle. */
export default effect({
  pieces: { rim: { drawing: rim }, ...take('glow', 'star') },
  films: Object.fromEntries(
    ['lv', 'lan', 'zise', 'chengse', 'hongse'].map((name, i) => [`ui_pinzhi_${name}`, gleam(i + 1)]),
  ),
})
