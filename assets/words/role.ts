/*
 * The Chinese texts need just {p0}, the English also {p1}.
 */
import { say } from '../kit/recipe'

export default {
  0: say('{p0}不足', '{p0}不足', 'You need {p1} more {p0}'),
}
