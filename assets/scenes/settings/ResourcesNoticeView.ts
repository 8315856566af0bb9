/*
 * Lets a player choose which resources to be told of, and from which level. A row joins an icon
 * and a name with a level button and a tick box, and the rows scroll inside a well under a hint.
 */
import { say } from '../../kit/recipe'
import { card, node, picture, text, tickBox, well } from '../../kit/scene'

/**
 * The list starts at 15, so 15 + 467 + 15 fills the width. `row` is used for both the list and its
 * cells and must stay the same in both.
 */
const [width, row] = [497, 467]
const hint = say(
  '家园里出现这些资源时提醒我',
  '家園裡出現這些資源時提醒我',
  'Tell me of these at my hut, from this level on',
)

export default node(
  { width, height: 700 },
  text.note(hint, { y: 4, width, height: 48 }),
  well({ y: 60, width, height: 634 }),
  {
    type: 'list',
    var: 'list_notice',
    x: 15,
    y: 74,
    width: row,
    height: 606,
    columns: 1,
    direction: 'y',
    spaceY: 6,
    cell: card(
      { width: row, height: 88 },
      picture('', { var: 'img_icon', x: 12, y: 12, width: 64, height: 64 }),
      text.body('', { var: 'lab_name', x: 86, width: 136, height: 86, align: 'left', wrap: true }),
      {
        type: 'button',
        var: 'btn_level',
        skin: 'rsl_img/input.png',
        slice: '20,20,20,20',
        x: 228,
        y: 16,
        width: 164,
        height: 56,
        children: [
          text.body('', { var: 'lab_level', x: 10, width: 112, height: 54, size: 22 }),
          picture('rsl_img/arrow_down.png', { x: 122, y: 13 }),
        ],
      },
      tickBox({ var: 'btn_switch', x: 410, y: 24 }, { var: 'img_tick' }),
    ),
  },
)
