import { bones, order, pieces } from '../../../kit/effects/chest'
import { effect } from '../../../kit/effects/effect'
import { sway } from '../../../kit/effects/motions'
import { act, show, together } from '../../../kit/rig'

/** The chest of the quick haul: it waits closed, and springs open. */
export default effect({
  pieces,
  bones,
  order,
  films: {
    stat: { length: 2400, loop: true, move: sway(2400, 2, { chest: { tall: 1 } }, { chest: { tall: 1.03 } }) },
    open: {
      length: 400,
      move: together(
        show('back', [0, 'back']),
        show('hoard', [0, 'hoard']),
        show('lid', [0, null]),
        act([
          [0, { chest: { wide: 1.14, tall: 0.84 }, back: { tall: 0.25 }, lock: { y: 0 } }],
          [120, { chest: { wide: 0.92, tall: 1.12 }, back: { tall: 1.16 }, lock: { y: 32 } }, 'circOut'],
          [400, { chest: { wide: 1, tall: 1 }, back: { tall: 1 } }],
        ]),
      ),
    },
  },
})
