/*
 * Turns each honor of the title feature into an item that shows the name and quality of the title
 * it wins.
 */
import { ItemNologicSubType as Kind } from '../../src/declarations/items'
import { say } from '../kit/recipe'
import { honors } from '../titles/titles'
import { type Items, item } from './item'

const aTitle = say(
  '一个称号。多次获得，还能赢得更高的称号。',
  '一個稱號。多次獲得，還能贏得更高的稱號。',
  'A title. Win it again and again to earn higher ones.',
)

/**
 * The key and icon use the item's id, the value that of the title.
 */
export default Object.fromEntries(
  honors.map(({ item_id, won: { id, name, quality } }) => [
    item_id,
    item(`title_${item_id}`, quality, name, aTitle, Kind.NPMIT_TITLE_ITEM, id),
  ]),
) satisfies Items
