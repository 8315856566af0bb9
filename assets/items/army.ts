/*
 * Defines the item that renames a tribe, taking its id from the army table for both the key and
 * the item itself.
 */
import { say } from '../kit/recipe'
import table from '../tables/config_army'
import { type Items, item } from './item'

const army: Items = {
  [table.army_remane_item_id]: item(
    table.army_remane_item_id,
    4,
    say('部落改名旗', '部落改名旗', 'Tribe banner'),
    say(
      '族长可以用它给部落改名，部落商店有售。',
      '族長可以用它給部落改名，部落商店有售。',
      'With it the leader renames the tribe. Sold in the tribe shop.',
    ),
  ),
}
export default army
