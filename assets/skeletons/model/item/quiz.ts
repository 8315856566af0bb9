/*
 * Gathers the rigs of the quiz under their keys; the runners and beasts are made elsewhere, the
 * count-in here. There, each call becomes a picture and a set of timed sprites, tied together by
 * its place in CALLS: piece and sprite both build the name `call` plus that number, so the two
 * must change together.
 */
import { textPicture } from '../../../kit/draw'
import { effect, type Sprite } from '../../../kit/effects/effect'
import { burst, ripple } from '../../../kit/effects/motions'
import { take } from '../../../kit/effects/sprites'
import type { Rig } from '../../../kit/recipe'
import { chaser, sleeper } from '../../../quiz/beast'
import { OTHER_OUTFITS, OWN_OUTFITS, runner } from '../../../quiz/runner'

const CALLS = ['3', '2', '1', 'GO!']
const FIRST_CALL = 2000

const lettered = (call: string) =>
  textPicture(call, {
    font: 'digits',
    size: 220,
    fill: ['#fffbd0', '#ffd23e', '#ff6a1a'],
    outline: '#8a1608',
    stroke: 22,
    shadow: 8,
  })

function called(place: number): Sprite[] {
  // Calls come a second apart, from 2000 to 5000. Each has faded by 960, before the next begins,
  // and the last is gone at 5960, just inside the 6000 of the film. Another call needs a longer
  // film.
  const at = FIRST_CALL + 1000 * place
  const call: Sprite = {
    piece: `call${place}`,
    at,
    steps: [
      [0, { size: 2.2, alpha: 0 }],
      [200, { size: 1, alpha: 1 }, 'backOut'],
      [760, { size: 0.94 }],
      [960, { size: 0.6, alpha: 0 }],
    ],
  }
  return [
    ripple({ at: at + 120 }, 4, 500),
    ...burst({ at: at + 120, count: 8, reach: 230, size: 1.4, tint: '#ffe06a' }),
    call,
  ]
}

const countIn = effect({
  pieces: {
    ...take('ring', 'star'),
    ...Object.fromEntries(CALLS.map((call, i) => [`call${i}`, { drawing: lettered(call) }])),
  },
  origin: { y: -520 },
  films: { stat: { length: 6000, sprites: CALLS.flatMap((_, place) => called(place)) } },
})

export default {
  rariraravera01: runner(OTHER_OUTFITS),
  rariraraveranan: runner([OWN_OUTFITS[0]!], { isOwn: true }),
  rariraraveranv: runner([OWN_OUTFITS[1]!], { isOwn: true }),
  tlxgxgzg: chaser,
  tlxgborn: sleeper,
  ruve321go: countIn,
} satisfies Record<string, Rig>
