/*
 * Makes one film for each factor, in which the factor springs up as text amid rays and stars, and
 * one shorter film of light without text.
 */
import { shout } from '../../../kit/draw'
import { effect, type Film } from '../../../kit/effects/effect'
import { burst, fan, flash, ripple } from '../../../kit/effects/motions'
import { take } from '../../../kit/effects/sprites'

/**
 * An entry is all a new factor needs: 3 gives the piece times3, the text x3 and the film
 * ui_xingyunbaoji_X3.
 */
const FACTORS = [2, 3, 5]
const tint = '#ffe27a'

/**
 * A higher factor also throws more stars: 12, 18 or 30. The text swells as it fades and is gone at
 * 1290, just before the film ends.
 */
const call = (factor: number): Film => ({
  length: 1300,
  sprites: [
    fan({ tint }, 2.4, 1300, 0.95),
    flash({ tint }, 4, 600),
    ...burst({ count: 6 * factor, reach: 260, ms: 900, size: 1.4, tints: [tint, '#ffffff'] }),
    {
      piece: `times${factor}`,
      steps: [
        [0, { size: 0.3, turn: -14 }],
        [260, { size: 1, turn: -4 }, 'backOut'],
        [1050, { size: 1.08, alpha: 1 }],
        [1290, { size: 1.5, alpha: 0 }],
      ],
    },
  ],
})

/** Luck is called out, and a stone lights up when it is won. Both lie round the origin. */
export default effect({
  pieces: {
    ...take('glow', 'rays', 'ring', 'star'),
    ...Object.fromEntries(FACTORS.map(factor => [`times${factor}`, { drawing: shout(`x${factor}`, 'crit', 200) }])),
  },
  films: {
    ...Object.fromEntries(FACTORS.map(factor => [`ui_xingyunbaoji_X${factor}`, call(factor)])),
    ui_tutenghuoqu: {
      length: 800,
      sprites: [
        fan({ tint }, 1, 780, 0.7),
        flash({}, 1.5, 380),
        ripple({ tint }, 1.8, 600),
        ...burst({ count: 10, reach: 110, ms: 700, tints: [tint, '#ffffff'] }),
      ],
    },
  },
})
