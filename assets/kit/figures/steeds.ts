import type { Animation } from '../../../src/engine/skeleton-format'
import { cycle, only, wave } from '../rig'
import { hops } from './critter'
import { type Mount, part, slot } from './mounts'

// Heads and tails of their own are left out: here the animal is one piece, and its rider has the head.
const hop = Object.fromEntries(
  Object.entries(hops({ turn: 86, height: 120 })).map(([name, move]) => [name, only(move, 'all')]),
) as Record<string, Animation>
const breathing = cycle(3200, t => ({ back: { wide: 1 - 0.008 * wave(t, 0, 2), tall: 1 + 0.014 * wave(t, 0, 2) } }), 32)
const glide = (ms: number, height: number, lean: number) =>
  cycle(ms, t => ({ back: { x: 4 * wave(t, 0.3), y: height * wave(t), turn: lean + 2.5 * wave(t, 0.2) } }))

/** An animal in one piece: it carries its rider in hops, or through the air. */
function whole([x, y]: Mount['saddle'], flies: boolean): Mount {
  const hover = flies ? 34 : 0
  return {
    bones: [{ name: 'back', parent: 'all', y: -hover }],
    behind: [slot('mount_1', 'back')],
    between: [],
    before: [],
    pieces: { mount_1: part(0, 0, 512, 512, 256, 480) },
    saddle: [x, y - hover],
    top: y + 12 - hover,
    moves: {
      stand: flies ? glide(3200, 7, 0) : breathing,
      graze: flies ? glide(2400, 12, -4) : hop.walk!,
      look: hop.skill!,
      stamp: hop.attack_3!,
      lunge: hop.attack!,
      leap: hop.attack_2!,
      start: hop.dodge!,
      flinch: hop.behit!,
      fall: hop.dead!,
      sway: flies ? glide(1200, 5, 3) : hop.swim!,
      run: flies ? glide(700, 9, -6) : hop.run!,
      walk: flies ? glide(1100, 7, -3) : hop.walk!,
      rear: hop.skill!,
    },
  }
}
export const prowler = whole([16, -166], false)
export const dragon = whole([22, -160], true)
