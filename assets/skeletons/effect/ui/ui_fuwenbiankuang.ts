/*
 * Gives each entry of the shapes one outline and one looping film, both under the entry's film
 * name, which is how a film finds its piece.
 */
import { line } from '../../../kit/draw'
import { effect, type Film } from '../../../kit/effects/effect'
import { aroundMiddle, outline } from '../../../stars/runestone'
import { shapes } from '../../../stars/stones'

/**
 * Shapes count from 1 here, so the caller adds 1 to the index. The wide faint line makes a halo
 * round the thin one.
 */
const rim = (shape: number) => ({
  drawing: aroundMiddle(
    104,
    line(outline(shape, 34), '#ffe27a', 14, 'opacity=".3"'),
    line(outline(shape, 34), '#fffbe0', 4),
  ),
})

/**
 * Ends at the size it began with, so the loop has no jump.
 */
const pulse = (piece: string): Film => ({
  length: 900,
  loop: true,
  sprites: [
    {
      piece,
      steps: [
        [0, { size: 1 }],
        [450, { size: 1.2, alpha: 0.6 }, 'sineInOut'],
        [900, { size: 1, alpha: 1 }, 'sineInOut'],
      ],
    },
  ],
})

/** A hole that would take the dragged stone pulses in its own shape. */
export default effect({
  pieces: Object.fromEntries(shapes.map(({ film }, index) => [film, rim(index + 1)])),
  films: Object.fromEntries(shapes.map(({ film }) => [film, pulse(film)])),
})
