import { strikes } from '../../../kit/effects/strikes'

/** The player's own strokes. */
export default strikes({ blade: '#ffcf4a', heart: '#fffbe0' })
