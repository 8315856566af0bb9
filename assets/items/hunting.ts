/*
 * Describes stamina and turns each entry of the hunting feature's baits into an item, so a new
 * bait there needs no change here.
 */
import { ItemNologicSubType as Kind } from '../../src/declarations/items'
import { baits, STAMINA } from '../hunting/baits'
import { say } from '../kit/recipe'
import { type Items, item } from './item'

/**
 * Object.entries yields ids as strings, so a bait's icon is its id in string form.
 */
export default {
  [STAMINA]: item(
    STAMINA,
    3,
    say('狩猎体力', '狩獵體力', 'Stamina'),
    say(
      '每次狩猎消耗一点，会随时间恢复，狩猎商店也有出售。',
      '每次狩獵消耗一點，會隨時間恢復，狩獵商店也有出售。',
      'Each hunt takes one. It comes back with time, and the hunting shop sells more.',
    ),
  ),
  ...Object.fromEntries(
    Object.entries(baits).map(([id, { quality, name, desc }]) => [
      id,
      item(id, quality, name, desc, Kind.NPMIT_HUNTING_BAIT),
    ]),
  ),
} satisfies Items as Items
