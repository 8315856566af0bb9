/*
 * The heading over the attributes of a monster.
 */
import { say } from '../kit/recipe'

export default {
  10009: say('怪物属性', '怪物屬性', 'Monster'),
}
