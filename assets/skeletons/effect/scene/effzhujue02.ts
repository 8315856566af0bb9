import { strikes } from '../../../kit/effects/strikes'

/** The strokes of monsters. */
export default strikes({ blade: '#ff7a5c', heart: '#fff0dc' })
