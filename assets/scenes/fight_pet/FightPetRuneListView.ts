/*
 * Lays out a scrolling list of runes under a description line, with two buttons at the foot. The
 * list and the notice for having no runes share one well, so the notice lies over the list's area.
 */
import { noRunes } from '../../kit/exploration'
import { button, card, node, otherButton, smallButton, text, well } from '../../kit/scene'

const WIDTH = 498
const ROW = WIDTH - 20

/**
 * The four labels step 29 down from y 10, so the last ends at 126 within the 134 height. They end
 * at x 346, just short of the button at 350.
 */
const rune = card(
  { width: ROW, height: 134 },
  node({ name: 'box_item', x: 14, y: 26, width: 98, height: 100, scaleX: 0.8, scaleY: 0.8 }),
  ...['lab_attr_1', 'lab_attr_2', 'lab_effect_1', 'lab_effect_2'].map((name, i) =>
    text.body('', { name, x: 106, y: 10 + 29 * i, width: 240, height: 29, size: 21, align: 'left' }),
  ),
  smallButton({ name: 'btn_select', x: ROW - 128, y: 42, width: 116, height: 52 }, ''),
)

export default node(
  { width: WIDTH, height: 758 },
  text.note('', { var: 'lab_desc', y: 2, width: WIDTH, height: 40, size: 20 }),
  well(
    { y: 46, width: WIDTH, height: 614 },
    {
      type: 'list',
      var: 'box_list',
      x: 10,
      y: 10,
      width: ROW,
      height: 594,
      direction: 'y',
      columns: 1,
      spaceY: 12,
      cell: rune,
    },
    noRunes({ y: 200, width: WIDTH }),
  ),
  otherButton({ var: 'btn_compose', centerX: -124, y: 674 }),
  button({ var: 'btn_more', centerX: 124, y: 674 }, { color: 'green' }),
)
