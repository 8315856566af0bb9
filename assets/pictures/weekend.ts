/*
 * Draws the pictures of a weekend event and exports them by path. Most stand in one table; a loop
 * adds the icons of the four tabs before the export, so other modules read the full set.
 */
import {
  arrow,
  posterArt as art,
  banner,
  campfire,
  fluent,
  itemIcons,
  type PosterColors,
  posterTitle,
} from '../kit/draw'
import { type Pictures, say } from '../kit/recipe'

const folder = 'res/icon/weekend'
const meadow: PosterColors = ['#e4f7a0', '#2f9a6a']
const basket = fluent('basket')

const pictures: Pictures = {
  [`${folder}/title.png`]: posterTitle(say('快乐周末', '快樂週末', 'Weekend Camp'), meadow),
  [`${folder}/banner.png`]: banner(
    { colors: meadow },
    art('kite', 90, 622, 74, 10),
    art('tent', 196, 528, 144),
    art('basket', 88, 622, 208, 8),
  ),
  [`${folder}/evening.png`]: banner(
    { colors: ['#ffb890', '#4a3c98'], width: 658, height: 284, sun: [500, 190] },
    art('crescent-moon', 72, 606, 56),
    art('evergreen-tree', 170, 590, 170),
    art(campfire(), 130, 492, 200),
    art('guitar', 100, 398, 218, -20),
  ),
  ...itemIcons('picnic_basket', basket),
  'weekend/arrow.png': arrow('right', ['#ffdb66', '#f0a52e'], 44),
  'weekend/buff.png': fluent('sun-with-face', { size: 84 }),
}
// The key goes into the file name and the value picks the icon: sign becomes gizmo_sign.png and
// shows a tent.
for (const [tab, name] of Object.entries({
  sign: 'tent',
  exchange: 'basket',
  recharge: 'spiral-shell',
  consume: 'shopping-bags',
}))
  pictures[`${folder}/gizmo_${tab}.png`] = fluent(name, { size: 96 })
export default pictures
