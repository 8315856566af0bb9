/*
 * Builds the items for wings: the essence under WIND, then one entry for each facade, added to the
 * same table before it is exported.
 */
import { ItemNologicSubType as Kind } from '../../src/declarations/items'
import { say } from '../kit/recipe'
import { facades, WIND } from '../wings/kinds'
import { type Items, item } from './item'

const aLook = say(
  '翅膀的新外观，拥有就能获得属性。',
  '翅膀的新外觀，擁有就能獲得屬性。',
  'A look for your wings. Owning it is enough to gain its attributes.',
)

const items: Items = {
  [WIND]: item(
    'wind',
    3,
    say('风之精华', '風之精華', 'Wind essence'),
    say('用来为翅膀充能。', '用來為翅膀充能。', 'Charges the energy of your wings.'),
  ),
}
// The last argument is the facade's index in `facades`, so reordering that list changes which
// number an item carries, though its id stays.
for (const [index, { item_id, avatar, quality, name }] of facades.entries()) {
  items[item_id] = item(`wing_${avatar}`, quality, name, aLook, Kind.NPMIT_WING_FACADE, index)
}
export default items
