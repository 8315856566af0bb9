/*
 * Collects the small icons for hunting: prey, baits, the stamina item and tools. Items go through
 * `addItem`, which merges whatever set of pictures `itemIcons` makes for a name.
 */
import { COMMON_FOOD_ID } from '../../../src/declarations/features/hunting'
import { species } from '../../hunting/animals'
import { baits, STAMINA } from '../../hunting/baits'
import { fluent, itemIcons } from '../../kit/draw'
import type { Drawing, Pictures } from '../../kit/recipe'

const pictures: Pictures = {}
function addItem(name: string | number, icon: Drawing): void {
  Object.assign(pictures, itemIcons(name, icon))
}

for (const { id, picture, hue } of species) pictures[`res/icon/item/prey_${id}.png`] = fluent(picture, { hue })
addItem(STAMINA, fluent('poultry-leg'))
pictures[`res/spine/model/item/youer/${COMMON_FOOD_ID}.png`] = fluent('cheese-wedge')
// Each bait needs both its item icons and a model picture, while the common food above gets the
// model picture alone.
for (const [id, { picture }] of Object.entries(baits)) {
  addItem(id, fluent(picture))
  pictures[`res/spine/model/item/youer/${id}.png`] = fluent(picture)
}
for (const [i, name] of ['basket', 'knot', 'hiking-boot', 'postal-horn'].entries()) {
  pictures[`pet/tool${i + 1}.png`] = fluent(name)
}
export default pictures
