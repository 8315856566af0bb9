import { say } from '../../kit/recipe'
import { button, card, node, picture, text } from '../../kit/scene'
import { TAB, warehouse } from '../../stars/scene-parts'

const BUTTON = { width: 190, height: 62 }

const offer = card(
  { width: 323, height: 146 },
  picture('', { name: 'img_quality', x: 12, y: 23 }),
  picture('', { name: 'item_icon', x: 18, y: 28, width: 86, height: 86 }),
  text.name('', { name: 'lab_item_name', x: 120, y: 10, width: BUTTON.width, height: 32 }),
  text.note('', { name: 'lab_note', x: 116, y: 42, width: BUTTON.width + 8, height: 26, size: 20 }),
  {
    ...button({ name: 'btn_buy', x: 120, y: 74, ...BUTTON }, { size: 'medium' }),
    children: [
      node({ name: 'box_item', ...BUTTON }),
      node(
        { name: 'free' },
        picture('rsl_img/video.png', { x: 34, y: 7 }),
        text.onWood(say('免费', '免費', 'Free'), { x: 78, width: 80, height: 54, size: 26 }),
      ),
    ],
  },
)

/** What the player can pay with, six offers, and the warehouse. */
export default node(
  TAB,
  ...[1, 2, 3].map(n => node({ var: `item_consume${n}`, x: 93 + 180 * (n - 1), y: 6 })),
  {
    type: 'list',
    var: 'starstonepurchase_list',
    x: 10,
    y: 54,
    width: 654,
    height: 470,
    direction: 'y',
    columns: 2,
    spaceX: 8,
    spaceY: 6,
    cell: offer,
  },
  ...warehouse(3),
)
