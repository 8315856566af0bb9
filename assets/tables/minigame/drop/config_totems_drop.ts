/*
 * Reuses the totems' flight, but with a rand_delay of 200.
 */
import { flight } from '../../../totems/drops'

export default { ...flight, rand_delay: 200 }
