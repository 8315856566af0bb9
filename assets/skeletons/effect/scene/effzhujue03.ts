import { strikes } from '../../../kit/effects/strikes'

/** The strokes of another player. */
export default strikes({ blade: '#6fc3ff', heart: '#f0fbff' })
