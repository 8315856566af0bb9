/*
 * Holds one screen-sized box with a background picture whose skin code supplies.
 */
import { node, picture } from '../../kit/scene'

export default node({ width: 750, height: 1334 }, picture('', { var: 'bg' }))
