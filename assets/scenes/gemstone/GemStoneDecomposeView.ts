/*
 * Lays out taking gems apart: the mill with its chosen places and yield, two action buttons, then
 * the bag with a filter bar under it. The empty notice shares the bag's well and lies over its
 * cells. Chosen marks start hidden and take no touch, so they don't block the cell beneath.
 */
import { MILL } from '../../gems/layout'
import { say } from '../../kit/recipe'
import { button, cell, emptiness, node, picture, text, well } from '../../kit/scene'
import { siftBar } from '../../kit/scene/sifting'

/**
 * The mill picture stands at this x and at y 4. Offsets in MILL are measured from the picture's
 * corner, so the chosen places add both values; moving the picture means moving them too.
 */
const LEFT = 10
/**
 * Six cells to a row, stepping 106 across and 112 down: cell 7 lands at x 106, y 112, and the
 * twelve make two rows.
 */
const BAG = { columns: 6, cells: 12, dx: 106, dy: 112 }

/** The mill with the chosen gems and their yield, the bag below. Code fills the child "item" of each place. */
export default node(
  { width: 674, height: 870 },
  picture('res/icon/gemstone/mill.png', { x: LEFT, y: 4, width: MILL.width, height: MILL.height }),
  text.onWood('', { var: 'lab_tip3', x: 40, y: 16, width: 594, height: 34, size: 22 }),
  node(
    { var: 'box_chosen', x: LEFT + MILL.x, y: 4 + MILL.y },
    ...Array.from({ length: MILL.places }, (_, i) =>
      node({ x: MILL.pitch * i, scaleX: MILL.scale, scaleY: MILL.scale }, node({ name: 'item' })),
    ),
  ),
  node({ var: 'box_yield', x: 187, y: 4 + MILL.tray - 26, width: 300, height: 80 }),
  text.onWood('', { var: 'lab_tip0', x: 187, y: 4 + MILL.tray + 72, width: 300, height: 40, size: 22 }),
  button({ var: 'btn_puton', x: 98, y: 456 }, { color: 'green' }),
  button({ var: 'btn_synthesis', x: 348, y: 456 }, { color: 'gold' }),
  well(
    { x: LEFT, y: 548, width: 654, height: 246 },
    node(
      { var: 'box_bag', x: 13, y: 17 },
      ...Array.from({ length: BAG.cells }, (_, i) =>
        node(
          { x: BAG.dx * (i % BAG.columns), y: BAG.dy * Math.floor(i / BAG.columns) },
          cell({}),
          node({ name: 'item' }),
          picture('gemstone/passed.png', { name: 'chosen', x: 27, y: 24, visible: false, touch: 'none' }),
        ),
      ),
    ),
    emptiness(
      { var: 'lab_empty', x: 87, width: 480 },
      'gemstone/stone0.png',
      say('没有这样的宝石，去宝石矿洞找找吧', '沒有這樣的寶石，去寶石礦洞找找吧', 'No such gems. Try the Gem mine.'),
    ),
  ),
  siftBar({ x: LEFT, y: 808, width: 654 }, { options: [4, 6] }),
)
