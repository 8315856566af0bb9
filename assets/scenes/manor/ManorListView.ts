/*
 * Lays out a list of manors that can be visited, with a countdown and a refresh button below. Each
 * row shows the owner, up to six carts and a button to go there, and a notice stands in the well
 * for when the list is empty.
 */
import { framedHead, loadedCart } from '../../kit/manor'
import { button, card, emptiness, node, picture, smallButton, text, well } from '../../kit/scene'

/**
 * Carts of 82 stand 85 apart, so the sixth starts at 425 and ends at 507 inside its box. They have
 * no name of their own, so code has to reach them by their order.
 */
const cart = (i: number) =>
  loadedCart({ x: 85 * i }, 82, picture('manor/res_status.png', { name: 'img_self_collecting', x: 52, y: -2 }))

/**
 * The raid label is a child of its tag, so moving or hiding the tag takes the text along.
 */
const row = card(
  { width: 634, height: 160 },
  ...framedHead({ name: 'box_user' }, 12, 33),
  text.name('', { name: 'lbl_owner_desc', x: 120, y: 12, width: 366, height: 48, align: 'left' }),
  node({ name: 'box_items', x: 114, y: 68 }, ...[0, 1, 2, 3, 4, 5].map(cart)),
  smallButton({ name: 'btn_go_to', x: 500, y: 12 }),
  {
    ...picture('manor/tag.png', { name: 'img_rob', x: 3, y: 116 }),
    children: [text.onWood('', { name: 'lbl_rob', x: 8, width: 96, height: 32, size: 19 })],
  },
)

/**
 * The well is 654 wide, and 10 on each side leaves the 634 that a row needs.
 */
export default node(
  { width: 674, height: 869 },
  well(
    { var: 'img_bg', x: 10, y: 8, width: 654, height: 719 },
    {
      type: 'list',
      var: 'list_items',
      x: 10,
      top: 10,
      bottom: 10,
      width: 634,
      columns: 1,
      direction: 'y',
      spaceY: 12,
      cell: row,
    },
    emptiness({ var: 'box_empty', width: 654 }, 'manor/home.png', '', 'lbl_empty'),
  ),
  text.enough('', { var: 'lbl_refresh_cd', y: 734, width: 674, height: 36 }),
  button({ var: 'btn_refresh', x: 223, y: 774 }, { color: 'blue' }),
)
