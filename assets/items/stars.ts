/*
 * Describes the meteorite, a single item of quality 5 whose id comes from the feature for star
 * stones.
 */
import { say } from '../kit/recipe'
import { METEORITE } from '../stars/stones'
import { type Items, item } from './item'

export default {
  [METEORITE]: item(
    'meteorite',
    5,
    say('陨石', '隕石', 'Meteorite'),
    say(
      '里面藏着一颗4级以上的星石。商店每天有售。',
      '裡面藏著一顆4級以上的星石。商店每天有售。',
      'Holds a runestone of level 4 or higher. The shop has some every day.',
    ),
  ),
} as Items
