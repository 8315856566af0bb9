import { qualities } from '../../../kit/draw/palette'
import { cell, gleaming, glowing } from '../../../kit/effects/cells'
import { effect } from '../../../kit/effects/effect'
import { take } from '../../../kit/effects/sprites'

/** What shines on the frames of good things: once by quality, or in all colours for ever. */
export default effect({
  pieces: { ...cell, ...take('glow', 'star', 'mote') },
  films: {
    ...Object.fromEntries(
      qualities.flatMap(({ onDark }, quality) =>
        quality < 3 ? [] : [[`quality${quality}`, gleaming(onDark, Math.min(4, quality - 2))]],
      ),
    ),
    caise: glowing(['#ff8f80', '#ffe76a', '#8ff06e', '#7cc8ff', '#d3a2ff']),
  },
})
