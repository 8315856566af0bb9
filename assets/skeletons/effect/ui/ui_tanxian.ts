/*
 * Loops nine seconds of three birds that sway round fixed places. There are no sprites: the bones
 * do all the moving, and the changing height of a bird is its wingbeat. Delays that grow with the
 * index keep the birds out of step.
 */
import { drawing, line } from '../../../kit/draw'
import { effect } from '../../../kit/effects/effect'
import { cycle, wave } from '../../../kit/rig'

const LENGTH = 9000
/**
 * The name joins a bird's bone, slot and movement, and x and y are where it rests.
 */
const FLOCK = [
  { name: 'first', x: 330, y: 300 },
  { name: 'second', x: 270, y: 330 },
  { name: 'third', x: 390, y: 344 },
]

/** Birds that keep pace with the explorers. The origin is the screen's corner. */
export default effect({
  pieces: { bird: { drawing: drawing(40, 20, line('M3,8 Q12,0 20,15 Q28,0 37,8', '#4a5f8c', 3)), anchorY: 0.75 } },
  bones: FLOCK.map(bird => ({ ...bird, parent: 'all' })),
  order: FLOCK.map(({ name }) => ({ name, bone: name, piece: 'bird' })),
  films: {
    ui_tanxian: {
      length: LENGTH,
      loop: true,
      move: cycle(
        LENGTH,
        part =>
          Object.fromEntries(
            FLOCK.map(({ name }, i) => [
              name,
              { x: 50 * wave(part, i / 9), y: 10 * wave(part, i / 5, 2), tall: 0.9 + 0.35 * wave(part, i / 7, 12) },
            ]),
          ),
        72,
      ),
    },
  },
})
