/*
 * Reuses the totems' flight and gives each prize id a name.
 */
import { flight, prizes } from '../../../totems/drops'

export default {
  ...flight,
  item_id_map: Object.fromEntries(prizes.map(item_id => [item_id, `item${item_id}`])) as Record<number, string>,
}
