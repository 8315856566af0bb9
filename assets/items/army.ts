import { say } from '../kit/recipe'
import table from '../tables/config_army'
import { type Items, item } from './item'

const army: Items = {
  [table.army_remane_item_id]: item(
    table.army_remane_item_id,
    4,
    say('部落改名旗', '部落改名旗', 'Tribe banner'),
    say('族长可以用它给部落改名。', '族長可以用它給部落改名。', 'With it the leader gives the tribe a new name.'),
  ),
}
export default army
