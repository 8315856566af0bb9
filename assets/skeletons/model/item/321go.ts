/*
 * A countdown of five signs, each with a ripple that starts 120 after it; sparks join the last
 * sign at 4100.
 */
import { fluent, shout } from '../../../kit/draw'
import { effect, type Sprite } from '../../../kit/effects/effect'
import { burst, ripple } from '../../../kit/effects/motions'
import { take } from '../../../kit/effects/sprites'

/**
 * The place in the list is the second at which a sign appears: the flag at 0, `go` at 4. The names
 * must match the keys of the pieces.
 */
const SIGNS = ['flag', 'n3', 'n2', 'n1', 'go']

/**
 * A sign drops from 2.2 to its size within 180 and has vanished by 940, so it is gone before the
 * next one starts. The last ends at 4940, inside the film's 5000.
 */
const call = (piece: string, second: number): Sprite => ({
  piece,
  at: 1000 * second,
  steps: [
    [0, { size: 2.2, alpha: 0.2 }],
    [180, { size: 1, alpha: 1 }, 'backOut'],
    [720, { size: 0.94 }],
    [940, { size: 0.6, alpha: 0 }],
  ],
})

/** The start signal: a sign a second, the last one as the racers set off. */
export default effect({
  pieces: {
    flag: { drawing: fluent('chequered-flag', { size: 190 }) },
    ...Object.fromEntries([1, 2, 3].map(n => [`n${n}`, { drawing: shout(String(n), 'crit', 280) }])),
    go: { drawing: shout('GO!', 'recover', 200) },
    ...take('ring', 'star'),
  },
  films: {
    stat: {
      length: 5000,
      sprites: [
        ...SIGNS.flatMap((piece, second) => [ripple({ at: 1000 * second + 120 }, 3, 500), call(piece, second)]),
        ...burst({ at: 4100, count: 12, reach: 260, ms: 700, size: 1.6, tint: '#ffe27a' }),
      ],
    },
  },
})
