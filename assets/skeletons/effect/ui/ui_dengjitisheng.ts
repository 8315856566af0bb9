/*
 * Plays one film of 2400 ms in which a level sign pops up, gives a single pump and shrinks away
 * again, with a ribbon and a word below it. The bones carry the movement: the word hangs on the
 * ribbon's bone, so it grows and leaves with the ribbon and needs no keys of its own. The pump
 * dips to 0.9 at 990 and swells to 1.12 at 1070; the flash at 960, the fan at 980 and the ripple
 * and second burst at 990 are timed to cover it, so they have to move with those keys.
 */
import { scaled } from '../../../kit/draw/drawing'
import { svgFile } from '../../../kit/draw/svg-file'
import { effect } from '../../../kit/effects/effect'
import { levelSign } from '../../../kit/effects/emblems'
import { burst, fan, flash, ripple, twinkle } from '../../../kit/effects/motions'
import { take } from '../../../kit/effects/sprites'
import { ribbon, spoken } from '../../../kit/effects/words'
import { say } from '../../../kit/recipe'
import { act } from '../../../kit/rig'

/**
 * One call supplies the pieces, the skins and the name of the piece for the slot, and the three
 * are used together below.
 */
const word = spoken('word', say('等级提升', '等級提升', 'Level Up'), 'fight', 52, 300)
/** The game writes the level here, 72 high. */
const number = -14
/**
 * From here the sign, ribbon, rays and glow go out together. It has to lie between 1200, the end
 * of the pump, and 2300, where the light reaches alpha 0, or the steps would be out of order. The
 * sign and ribbon have 2380 - 2050 = 330 ms to shrink while they rise by 40.
 */
const leave = 2050

/** Shows the old level, swaps it for the new one after a second, and leaves nothing behind. */
export default effect({
  pieces: {
    ...word.pieces,
    sign: { drawing: levelSign(scaled(svgFile('role-wing'), 1)) },
    ribbon: ribbon(430),
    ...take('glow', 'rays', 'ring', 'star'),
  },
  skins: word.skins,
  bones: [
    { name: 'sign', parent: 'all', y: number },
    { name: 'ribbon', parent: 'all', y: number + 112 },
  ],
  order: [
    'behind',
    { name: 'sign', bone: 'sign', piece: 'sign' },
    { name: 'ribbon', bone: 'ribbon', piece: 'ribbon' },
    { name: 'word', bone: 'ribbon', piece: word.piece },
    'front',
  ],
  films: {
    ui_dengjitisheng: {
      length: 2400,
      move: act([
        [0, { sign: { wide: 0, tall: 0 }, ribbon: { wide: 0, tall: 0 } }],
        [200, { sign: { wide: 1.15, tall: 1.15 }, ribbon: { wide: 0, tall: 0 } }, 'circOut'],
        [300, { sign: { wide: 0.97, tall: 0.97 } }],
        [380, { sign: { wide: 1, tall: 1 }, ribbon: { wide: 1.08, tall: 1.08 } }, 'circOut'],
        [450, { ribbon: { wide: 1, tall: 1 } }],
        [900, { sign: { wide: 1, tall: 1 } }],
        [990, { sign: { wide: 0.9, tall: 0.9 } }, 'circIn'],
        [1070, { sign: { wide: 1.12, tall: 1.12 } }, 'circOut'],
        [1200, { sign: { wide: 1, tall: 1 } }],
        [leave, { sign: { y: 0, wide: 1, tall: 1 }, ribbon: { wide: 1, tall: 1 } }],
        [2380, { sign: { y: -40, wide: 0, tall: 0 }, ribbon: { y: -40, wide: 0, tall: 0 } }, 'circIn'],
        [2400, {}],
      ]),
      sprites: [
        {
          piece: 'rays',
          layer: 'behind',
          steps: [
            [0, { y: number, size: 0.3, alpha: 0, tint: '#fff0a0' }],
            [320, { size: 2, alpha: 0.75, turn: 10 }, 'circOut'],
            [leave, { turn: 58 }],
            [2300, { size: 1.2, alpha: 0, turn: 66 }],
          ],
        },
        {
          piece: 'glow',
          layer: 'behind',
          steps: [
            [0, { y: number, size: 0.4, alpha: 0, tint: '#fff0a0' }],
            [260, { size: 3.6, alpha: 0.7 }, 'circOut'],
            [leave, {}],
            [2300, { size: 2, alpha: 0 }],
          ],
        },
        ...burst({
          at: 120,
          y: number,
          count: 8,
          reach: 230,
          least: 0.7,
          ms: 460,
          size: 1.4,
          tints: ['#ffe27a', '#ffffff'],
        }),
        flash({ at: 960, y: number, tint: '#ffffff', layer: 'behind' }, 5, 360),
        fan({ at: 980, y: number, tint: '#ffffff', layer: 'behind' }, 2.3, 620, 0.6),
        ripple({ at: 990, y: number, tint: '#bfe9ff' }, 4.4, 480),
        ...burst({
          at: 990,
          y: number,
          count: 16,
          reach: 300,
          least: 0.6,
          ms: 640,
          size: 1.9,
          tints: ['#ffe27a', '#ffffff', '#8fd8ff'],
          fall: 24,
        }),
        twinkle({ at: 1350, x: -70, y: -90 }, 1.6, 560),
        twinkle({ at: 1600, x: 82, y: 6 }, 1.4, 500),
      ],
    },
  },
})
