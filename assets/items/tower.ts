/*
 * Defines one item under the key HEART, at quality 4; the amounts in its description are fixed
 * words, not read from a constant.
 */
import { say } from '../kit/recipe'
import { HEART } from '../tower/floors'
import { type Items, item } from './item'

export default {
  [HEART]: item(
    HEART,
    4,
    say('勇气之心', '勇氣之心', 'Brave heart'),
    say(
      '在试炼塔战败后再挑战一次。每周补足3颗，每10层可得1颗，也可在塔内购买。',
      '在試煉塔戰敗後再挑戰一次。每週補足3顆，每10層可得1顆，也可在塔內購買。',
      'One more try after a loss in the Tower. Refilled to 3 each week, won on every tenth floor, and sold there.',
    ),
  ),
} as Items
