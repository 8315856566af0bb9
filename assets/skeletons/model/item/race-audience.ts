/*
 * Builds three spectators from one recipe that differ in face, clothes, skin and pennant. Arms and
 * head hang from the body, so a hop or a sway of the body carries them along. Each spectator has a
 * calm animation and two livelier ones.
 */
import { box, contour, dot, fluent, gradient, group, line, path, soft } from '../../../kit/draw'
import type { Rig } from '../../../kit/recipe'
import { cycle, wave } from '../../../kit/rig'
import { part } from '../../../race/snail'

/** Somebody who leans over the fence with a pennant. */
function spectator(face: string, [light, dark]: [string, string], hand: string, pennant: string): Rig {
  // Drawn from the shoulder at 0,0 upward, and used for both arms; the rotation of the bones
  // spreads them.
  const arm = [line('M0,0 V-26', light, 11), dot(0, -30, 7, hand)]
  // Placed before the arm in its group, so that the hand covers the pole.
  const flag = [line('M0,-26 V-72', '#8a5530', 3), path('M1,-72 L32,-62 L1,-50Z', pennant)]
  // Half a wave over the loop, without its sign: it starts and ends at 0 and is not negative, so
  // the body leaves the ground by up to 16 and does not sink below it.
  const hop = (t: number) => Math.abs(wave(t / 2))
  // The slots run from back to front: arms, body, head.
  return {
    bones: [
      { name: 'root' },
      { name: 'body', parent: 'root' },
      { name: 'left', parent: 'body', x: -18, y: -40, rotation: -38 },
      { name: 'right', parent: 'body', x: 18, y: -40, rotation: 34 },
      { name: 'head', parent: 'body', y: -48 },
    ],
    slots: ['left', 'right', 'body', 'head'].map(name => ({ name, bone: name, piece: name })),
    pieces: {
      left: part(26, 56, 13, 42, group(contour(), ...arm)),
      right: part(52, 90, 13, 76, group(contour(), ...flag, ...arm)),
      body: part(56, 66, 28, 58, group(contour(), box(-22, -52, 44, 54, 15, gradient([light, dark]), soft(2)))),
      head: { drawing: fluent(face, { size: 70 }), y: -22 },
    },
    animations: {
      stat: cycle(1100, t => ({
        right: { turn: 18 * wave(t) },
        left: { turn: -80 },
        head: { turn: 5 * wave(t, 0.1) },
      })),
      stat2: cycle(520, t => ({
        body: { y: -16 * hop(t) },
        left: { turn: 16 * hop(t) },
        right: { turn: -16 * hop(t) },
      })),
      stat3: cycle(900, t => ({
        body: { turn: 9 * wave(t) },
        left: { turn: 22 * wave(t, 0.1) },
        right: { turn: 22 * wave(t, 0.1) },
      })),
    },
  }
}

export default {
  wnkp_monkey: spectator('monkey-face', ['#ffd75e', '#eda410'], '#b98052', '#2f88dd'),
  wnkp_chefu: spectator('boy-light', ['#62bdf5', '#2f72c4'], '#ffd9b4', '#ffc93e'),
  wnkp_zhujue: spectator('girl-medium-light', ['#ff8a70', '#d8332a'], '#f0bf94', '#ee57ae'),
}
