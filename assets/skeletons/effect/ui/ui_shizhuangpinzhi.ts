import { cell, glowing } from '../../../kit/effects/cells'
import { effect } from '../../../kit/effects/effect'
import { take } from '../../../kit/effects/sprites'

/** Marks the best prizes, orange and red. */
export default effect({
  pieces: { rim: cell.rim, ...take('glow', 'mote') },
  films: { chengse: glowing(['#ffb04a', '#ffe27a']), hongse: glowing(['#ff6a52', '#ffb09a']) },
})
