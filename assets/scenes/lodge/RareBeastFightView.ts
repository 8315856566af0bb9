/*
 * Lays out a 674 by 880 view with three stands for beasts in a shrine at the top and a scrolling
 * list of beasts to choose from below. The three stands come from one builder, so their parts bear
 * the same names and have to be looked up inside their own stand. Texts and picture skins that
 * depend on the beast are empty here and wait for code to fill them.
 */
import { say } from '../../kit/recipe'
import { bar, card, emptiness, node, picture, sign, text, well } from '../../kit/scene'

/**
 * Stands are 204 apart and 200 wide, which leaves a gap of 4: places 0, 1 and 2 start at x 11, 215
 * and 419.
 */
const hole = (place: number) =>
  node(
    { x: 11 + 204 * place, y: 50, width: 200, height: 280 },
    text.free('', { name: 'empty', y: 72, width: 200, height: 50, size: 28, alpha: 0.7 }),
    node({ name: 'stand', x: 100, y: 188 }),
    text.onWood('', { name: 'name', y: 218, width: 200, height: 30 }),
    picture('', { name: 'stars', x: 39, y: 250 }),
  )

/**
 * Four cells of 152 make up the list's width of 608, and two rows of 226 nearly fill its height of
 * 454, so change these sizes together. The tick and the "New" mark take no touch, so a tap on them
 * still counts for what lies beneath.
 */
const beast = node(
  { width: 152, height: 226 },
  card(
    { x: 3, y: 6, width: 144, height: 210 },
    node({ var: 'box_item', x: 23, y: 12, width: 98, height: 100 }),
    picture('rsl_img/gou1.png', { var: 'img_fights', x: 90, y: 76, touch: 'none' }),
    text.onWood(say('新', '新', 'New'), { var: 'lbl_new', x: 6, y: 4, size: 22, color: '#ffe76a', touch: 'none' }),
    text.body('', { var: 'lbl_name', x: 5, y: 116, width: 134, height: 30 }),
    picture('', { var: 'img_stars', x: 11, y: 146 }),
    bar({ var: 'bar_chips', x: 11, y: 176, width: 122 }),
    text.onBar('', { var: 'lbl_chips', x: 11, y: 176, width: 122, height: 23 }),
  ),
)

export default node(
  { width: 674, height: 880 },
  picture('res/icon/lodge/shrine.png', { x: 22, y: 4 }),
  node({ var: 'box_holes', x: 22, y: 4 }, hole(0), hole(1), hole(2)),
  well(
    { x: 22, y: 378, width: 630, height: 494 },
    {
      type: 'list',
      var: 'list_beasts',
      x: 12,
      y: 32,
      width: 608,
      height: 454,
      columns: 4,
      direction: 'y',
      cell: beast,
    },
    emptiness({ var: 'box_none', x: 40, width: 550 }, 'pet/no_beasts.png', '', 'lbl_none'),
  ),
  sign('', { centerX: 0, y: 354 }, 260, 'lbl_title'),
)
