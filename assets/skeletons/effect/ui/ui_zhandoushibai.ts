/*
 * A lost battle: the ribbon comes first, then the shield falls from 420 above its place and
 * strikes at 330. The ribbon gives way by 9 at that blow, the shield bounces up by 26 and comes
 * down again at 540, and the dust starts at 325 to meet the first landing. The shield's anchor
 * lies at 0.8 of its height, so it tilts about a point near its foot. `born` leaves it turned by
 * -6 and the glow at size 3.2 and alpha 0.4; `stat` starts from these same values, so keep them
 * equal.
 */
import { banner } from '../../../kit/effects/banner'
import { effect } from '../../../kit/effects/effect'
import { defeat } from '../../../kit/effects/emblems'
import { dust, sway } from '../../../kit/effects/motions'
import { take } from '../../../kit/effects/sprites'
import { say } from '../../../kit/recipe'
import { act } from '../../../kit/rig'

/**
 * The bones `banner` and `word` that the act moves come from here, next to the effect's own
 * `emblem`.
 */
const { pieces, skins, slots, bones } = banner(say('失败', '失敗', 'Defeat'), 480, {
  color: 'gray',
  look: 'lv',
  size: 78,
})
/**
 * Used for the film `stat` as well as for its sway between -6 and -4 degrees, so that the two stay
 * in step.
 */
const length = 3200

/** The cracked shield drops onto the ribbon and leans to one side. It lies like the sign of victory. */
export default effect({
  pieces: { ...pieces, emblem: { drawing: defeat, anchorY: 0.8 }, ...take('glow', 'puff') },
  skins,
  origin: { x: 8, y: 114 },
  bones: [{ name: 'emblem', parent: 'all', y: -54 }, ...bones(0, 0)],
  order: ['behind', { name: 'emblem', bone: 'emblem', piece: 'emblem' }, ...slots, 'front'],
  films: {
    born: {
      length: 900,
      move: act([
        [0, { banner: { y: -30, wide: 0.8, tall: 0.8 }, emblem: { y: -420, turn: 14 }, word: { wide: 0, tall: 0 } }],
        [160, { banner: { y: 0, wide: 1, tall: 1 } }, 'circOut'],
        [330, { emblem: { y: 0, turn: 4, tall: 0.9 }, banner: { y: 9 } }, 'circIn'],
        [
          430,
          { emblem: { y: -26, turn: -7, tall: 1.03 }, banner: { y: -2 }, word: { wide: 1.2, tall: 1.2 } },
          'circOut',
        ],
        [540, { emblem: { y: 0, turn: -9, tall: 0.96 }, banner: { y: 0 }, word: { wide: 1, tall: 1 } }, 'circIn'],
        [680, { emblem: { turn: -6, tall: 1 } }],
        [900, {}],
      ]),
      sprites: [
        {
          piece: 'glow',
          layer: 'behind',
          steps: [
            [0, { y: -110, size: 1, alpha: 0, tint: '#8d96c8' }],
            [400, { size: 3.2, alpha: 0.4 }],
          ],
        },
        ...dust({ at: 325, y: -40 }, 240, 1.2, 3),
      ],
    },
    stat: {
      length,
      move: sway(length, 1, { emblem: { turn: -6 } }, { emblem: { turn: -4 } }),
      sprites: [{ piece: 'glow', layer: 'behind', steps: [[0, { y: -110, size: 3.2, alpha: 0.4, tint: '#8d96c8' }]] }],
    },
  },
})
