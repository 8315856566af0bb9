/*
 * Throws a prize out of its cell to a landing spot. The rig has one bone and one slot; skins
 * decide which picture fills the slot, and there is one film for each entry of landings, numbered
 * by its index. Picture and path are thus independent of each other.
 */
import { scaled } from '../../../kit/draw'
import { effect, type Film } from '../../../kit/effects/effect'
import { arc, twinkle } from '../../../kit/effects/motions'
import { take } from '../../../kit/effects/sprites'
import { act, type Step } from '../../../kit/rig'
import { fragment } from '../../../totems/art'
import { landings, prizes } from '../../../totems/drops'
import type { Spot } from '../../../totems/layout'
import { prizeArt } from '../../../totems/prize-art'

const FLIGHT = 420
const PRIZE_SIZE = 64

/** Jumps out of the cell, falls beside it and lies there. */
function down([x, y]: Spot): Film {
  const flight = arc([0, 0], [x, y], 90)
  const steps = flight.map(([px, py], i): Step => {
    // Needs at least two points in the flight, or this divides by zero.
    const part = i / (flight.length - 1)
    // Grows from half size to full in the first quarter of the flight: part 0.1 gives 0.7, part
    // 0.25 gives 1.
    const size = Math.min(1, 0.5 + 2 * part)
    return [FLIGHT * part, { thing: { x: px, y: py, wide: size, tall: size } }, 'linear']
  })
  return {
    length: FLIGHT + 140,
    move: act([
      ...steps,
      [FLIGHT + 60, { thing: { wide: 1.2, tall: 0.8 } }],
      [FLIGHT + 140, { thing: { wide: 1, tall: 1 } }],
    ]),
    sprites: [twinkle({ at: FLIGHT - 100, x: x + 14, y: y - 18 }, 1, 230)],
  }
}

const things = {
  15: { drawing: fragment() },
  ...Object.fromEntries(
    prizes.map(id => [`item${id}`, { drawing: scaled(prizeArt(id), PRIZE_SIZE / prizeArt(id).width) }]),
  ),
}

export default effect({
  pieces: { ...take('star'), ...things },
  bones: [{ name: 'thing', parent: 'all' }],
  order: [{ name: 'thing', bone: 'thing', piece: '15' }, 'front'],
  skins: Object.fromEntries(Object.keys(things).map(name => [name, { thing: name }])),
  films: Object.fromEntries(landings.map((spot, key) => [`down${key}`, down(spot)])),
})
