/*
 * Two films show a won battle: `born` brings emblem, ribbon and word in within 900, and `stat`
 * keeps them alive with a slow sway and twinkles. In `born` the emblem shrinks from 2.2 to 0.9 by
 * 190, and flash, ripple and sparks start within ten milliseconds of that blow. Only then does the
 * ribbon widen, and the word follows from 350. Zero sizes are keyed again at 190 and 350 so that
 * ribbon and word don't start growing at time 0. `born` ends with the emblem at full size and
 * unturned, the pose from which `stat` sways it.
 */
import { banner, dawning, shining } from '../../../kit/effects/banner'
import { effect } from '../../../kit/effects/effect'
import { victory } from '../../../kit/effects/emblems'
import { burst, flash, ripple, sway, twinkle } from '../../../kit/effects/motions'
import { take } from '../../../kit/effects/sprites'
import { say } from '../../../kit/recipe'
import { act } from '../../../kit/rig'

/**
 * The slots stand after the emblem in the order, so the ribbon covers the emblem's lower part.
 */
const { pieces, skins, slots, bones } = banner(say('胜利', '勝利', 'Victory'), 520, { size: 84 })
/**
 * Must leave room for the six twinkles: the last starts at 200 + 960 * 5 = 5000 and takes 720, so
 * it is over at 5720.
 */
const length = 6000
/**
 * Given to both `dawning` and `shining`, so that the light of `born` matches that of `stat`;
 * change it for both or the light may jump between the films.
 */
const light = 2.9

/** The emblem slams down, the ribbon unrolls below it. The game puts the origin 114 above the ribbon. */
export default effect({
  pieces: { ...pieces, emblem: { drawing: victory }, ...take('glow', 'dawn', 'dusk', 'ring', 'star', 'confetti') },
  skins,
  origin: { x: 8, y: 114 },
  bones: [{ name: 'emblem', parent: 'all', y: -128 }, ...bones(0, 0)],
  order: ['behind', { name: 'emblem', bone: 'emblem', piece: 'emblem' }, ...slots, 'front'],
  films: {
    born: {
      length: 900,
      move: act([
        [0, { emblem: { wide: 0, tall: 0, turn: -12 }, banner: { wide: 0, tall: 0.8 }, word: { wide: 0, tall: 0 } }],
        [30, { emblem: { wide: 2.2, tall: 2.2 } }],
        [190, { emblem: { wide: 0.9, tall: 0.9, turn: 0 }, banner: { wide: 0 } }, 'circIn'],
        [270, { emblem: { wide: 1.08, tall: 1.08 } }],
        [350, { emblem: { wide: 1, tall: 1 }, banner: { wide: 1.08, tall: 1 }, word: { wide: 0, tall: 0 } }, 'circOut'],
        [430, { banner: { wide: 1 }, word: { wide: 1.35, tall: 1.35 } }, 'circOut'],
        [530, { word: { wide: 1, tall: 1 } }],
        [900, {}],
      ]),
      sprites: [
        ...dawning(170, 900, light),
        flash({ at: 180, y: -120, tint: '#fff6d0', layer: 'behind' }, 5, 320),
        ripple({ at: 185, y: -120, tint: '#ffe27a', layer: 'behind' }, 4.6, 460),
        ...burst({
          at: 190,
          y: -120,
          count: 14,
          reach: 330,
          least: 0.65,
          ms: 560,
          size: 1.8,
          tints: ['#ffe27a', '#ffffff'],
        }),
        ...burst({
          piece: 'confetti',
          at: 260,
          y: -60,
          count: 20,
          reach: 380,
          ms: 640,
          from: -85,
          to: 85,
          fall: 170,
          spin: 560,
          size: 1.7,
          tints: ['#ff8f80', '#ffe76a', '#8ff06e', '#7cc8ff', '#d3a2ff'],
        }),
      ],
    },
    stat: {
      length,
      move: sway(length, 3, { emblem: { y: 0 } }, { emblem: { y: -5 } }),
      sprites: [
        ...shining(length, light),
        ...Array.from({ length: 6 }, (_, i) =>
          twinkle(
            { at: 200 + 960 * i, x: [-92, 104, 4, -150, 148, 40][i % 6]!, y: [-160, -98, -214, 18, -30, -130][i % 6]! },
            1.5,
            720,
          ),
        ),
      ],
    },
  },
})
