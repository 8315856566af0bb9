/*
 * Makes two films for one banner: a short one that opens it, and one of six seconds that lets it
 * sway and twinkle. The second moves only the banner's y, so it relies on the first to leave
 * banner and word at full size, as its keys at 300 and 360 do. Neither film is marked as a loop.
 * Both bursts of the first end exactly with it, as 140 + 420 and 130 + 430 both give 560.
 */
import { banner, dawning, shining } from '../../../kit/effects/banner'
import { effect } from '../../../kit/effects/effect'
import { burst, sway, twinkle } from '../../../kit/effects/motions'
import { take } from '../../../kit/effects/sprites'
import { say } from '../../../kit/recipe'
import { act } from '../../../kit/rig'

const { pieces, skins, slots, bones } = banner(say('恭喜获得', '恭喜獲得', 'Rewards'), 620, { size: 60 })
/**
 * Both films pass this to their light, so it stays the same from one to the other.
 */
const light = 2.1
/**
 * Belongs to the second film alone. Its last twinkle starts at 300 + 1130 * 4 = 4820 and ends at
 * 5520, inside this length.
 */
const length = 6000

/** The ribbon over things that the player got. */
export default effect({
  pieces: { ...pieces, ...take('dawn', 'dusk', 'star', 'confetti') },
  skins,
  bones: bones(0, 0),
  order: ['behind', ...slots, 'front'],
  films: {
    born: {
      length: 560,
      move: act([
        [0, { banner: { wide: 0.1, tall: 0.7 }, word: { wide: 0, tall: 0 } }],
        [170, { banner: { wide: 1.07, tall: 1.04 } }, 'circOut'],
        [240, { word: { wide: 1.3, tall: 1.3 } }, 'circOut'],
        [300, { banner: { wide: 1, tall: 1 } }],
        [360, { word: { wide: 1, tall: 1 } }],
        [560, {}],
      ]),
      sprites: [
        ...dawning(60, 560, light),
        ...burst({
          at: 140,
          count: 12,
          reach: 330,
          least: 0.7,
          ms: 420,
          size: 1.5,
          tints: ['#ffe27a', '#ffffff'],
          from: -100,
          to: 100,
          fall: 10,
        }),
        ...burst({
          piece: 'confetti',
          at: 130,
          count: 12,
          reach: 330,
          ms: 430,
          from: -85,
          to: 85,
          fall: 60,
          spin: 400,
          size: 1.5,
          tints: ['#ff8f80', '#ffe76a', '#8ff06e', '#7cc8ff', '#d3a2ff'],
        }),
      ],
    },
    stat: {
      length,
      move: sway(length, 3, { banner: { y: 0 } }, { banner: { y: -3 } }),
      sprites: [
        ...shining(length, light),
        ...Array.from({ length: 5 }, (_, i) =>
          twinkle(
            { at: 300 + 1130 * i, x: [-214, 190, -90, 226, 60][i % 5]!, y: [-30, -34, 26, 22, -40][i % 5]! },
            1.3,
            700,
          ),
        ),
      ],
    },
  },
})
