import { cell, glowing } from '../../../kit/effects/cells'
import { effect } from '../../../kit/effects/effect'
import { take } from '../../../kit/effects/sprites'

/** Light runs round a reward that waits to be claimed. The origin lies at (150, -96) of the cell. */
export default effect({
  pieces: { ...cell, ...take('glow', 'star', 'mote') },
  origin: { x: 49 - 150, y: 50 + 96 },
  films: { ui_dengjitouzi: glowing(['#ffe76a', '#fff6c8']) },
})
