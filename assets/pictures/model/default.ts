import { drawing } from '../../kit/draw/drawing'
import type { Pictures } from '../../kit/recipe'

/** What the slots of an absent part show. */
export default { 'res/spine/model/change/default.png': drawing(16, 16) } satisfies Pictures
