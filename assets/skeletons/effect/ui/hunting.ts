/*
 * Holds the window effects of the hunt in one record: a looping light behind an animal, a short
 * sparkle on a tick, stars drifting along a strip, a worded banner that springs open among
 * confetti, and a single flare of light. Each is independent of the others and names the pieces it
 * draws. Only the banner moves bones; the rest is done with sprites alone.
 */
import { banner } from '../../../kit/effects/banner'
import { effect } from '../../../kit/effects/effect'
import { burst, fan, flash, ripple, rise, twinkle } from '../../../kit/effects/motions'
import { take } from '../../../kit/effects/sprites'
import { say } from '../../../kit/recipe'
import { act, rest } from '../../../kit/rig'

const GOLD = ['#ffe27a', '#ffffff']
/**
 * The banner is built once, and sl_gxhd takes its pieces, skins, bones and slots from this one
 * value. They belong together: the film moves the bones banner and word, which have to be among
 * those it supplies.
 */
const caught = banner(say('捕获成功', '捕獲成功', 'Caught!'), 540, { size: 62 })

/**
 * In sl_gxhd the word is held at scale 0 until 180 ms, so the banner unrolls empty; the word then
 * swells to 1.3 at 280 and settles by 380. The confetti starts at 160 and lasts 700 ms, so it is
 * over at 860, before the film's 900. In ui_shouliepingzhi the rays turn 90 degrees in each loop
 * and then start afresh, which joins up only if their drawing looks the same after a quarter turn.
 */
export default {
  /** Behind a precious animal. */
  ui_shouliepingzhi: effect({
    pieces: take('glow', 'rays', 'star'),
    films: {
      ui_shouliepingzhi: {
        length: 3000,
        loop: true,
        sprites: [
          { piece: 'glow', steps: [[0, { size: 3, tint: '#ffe9a0', alpha: 0.8 }]] },
          {
            piece: 'rays',
            steps: [
              [0, { size: 1.9, tint: '#fff0b0', alpha: 0.85 }],
              [3000, { turn: 90 }],
            ],
          },
          ...rise({ piece: 'star', y: 110, width: 300, height: 260, count: 10, ms: 1200, over: 3000, tints: GOLD }),
        ],
      },
    },
  }),
  /** On the tick of an order whose reward waits. */
  ui_shouliewancheng: effect({
    pieces: take('ring', 'star'),
    films: {
      ui_shouliewancheng: {
        length: 1200,
        sprites: [ripple({ tint: '#ffe27a' }, 0.6, 700), twinkle({ at: 500, x: 12, y: -12 }, 0.9, 600)],
      },
    },
  }),
  /** Along the banner of automatic hunting. */
  wtslz: effect({
    pieces: take('star'),
    films: {
      stat: {
        length: 2000,
        loop: true,
        sprites: rise({
          piece: 'star',
          y: 20,
          width: 320,
          height: 56,
          count: 7,
          ms: 900,
          over: 2000,
          size: 0.7,
          tints: GOLD,
        }),
      },
    },
  }),
  sl_gxhd: effect({
    pieces: { ...caught.pieces, ...take('confetti') },
    skins: caught.skins,
    bones: caught.bones(0, 0),
    order: [...caught.slots, 'front'],
    films: {
      stat: {
        length: 900,
        move: act([
          [0, { banner: { wide: 0.1, tall: 0.7 }, word: { wide: 0, tall: 0 } }],
          [180, { banner: { wide: 1.07, tall: 1.04 }, word: { wide: 0, tall: 0 } }, 'circOut'],
          [280, { banner: { wide: 1, tall: 1 }, word: { wide: 1.3, tall: 1.3 } }, 'circOut'],
          [380, rest],
        ]),
        sprites: burst({
          piece: 'confetti',
          at: 160,
          count: 22,
          reach: 360,
          ms: 700,
          from: -100,
          to: 100,
          fall: 180,
          spin: 560,
          size: 1.6,
          tints: ['#ff8f80', '#ffe76a', '#8ff06e', '#7cc8ff'],
        }),
      },
    },
  }),
  /** A ground is unlocked. */
  ui_liechang: effect({
    pieces: take('glow', 'rays', 'ring', 'star'),
    films: {
      ui_liechangjiesuo: {
        length: 1200,
        sprites: [
          fan({ tint: '#fff0b0' }, 2.6, 1100),
          flash({ tint: '#ffffff' }, 6, 500),
          ripple({ at: 80, tint: '#ffe27a' }, 5, 600),
          ...burst({ at: 100, count: 18, reach: 320, ms: 800, size: 1.8, tints: GOLD }),
        ],
      },
    },
  }),
}
