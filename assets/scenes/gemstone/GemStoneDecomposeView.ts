import { heading } from '../../gems/layout'
import { type Scene, say } from '../../kit/recipe'
import { button, card, cell, node, picture, text, well } from '../../kit/scene'
import { siftBar } from '../../kit/scene/sifting'

const width = 654

/** Empty frames in rows; code fills the child "item" of each. */
const slots = (count: number, columns: number, [dx, dy]: [number, number]): Scene[] =>
  Array.from({ length: count }, (_, i) =>
    node(
      { x: dx * (i % columns), y: dy * Math.floor(i / columns) },
      cell({}),
      node({ name: 'item' }),
      picture('gemstone/passed.png', { name: 'chosen', x: 27, y: 24, visible: false, touch: 'none' }),
    ),
  )

/** The chosen gems and their yield above, the bag below. */
export default node(
  { width: 674, height: 870 },
  card(
    { x: 10, y: 8, width, height: 300 },
    heading('lab_tip3', 0, width),
    node({ var: 'box_chosen', x: 97, y: 60 }, ...slots(8, 4, [120, 118])),
  ),
  picture('rsl_img/arrow_down.png', { centerX: 0, y: 316 }),
  card(
    { x: 10, y: 350, width, height: 110 },
    text.name('', { var: 'lab_tip0', x: 14, width: 124, height: 110, size: 24 }),
    cell({ x: 146, y: 15, scaleX: 0.8, scaleY: 0.8 }),
    node({ var: 'box_yield', x: 146, y: 15 }),
    button({ var: 'btn_synthesis', x: 440, y: 24, width: 196 }, { color: 'gold', size: 'medium' }),
  ),
  well(
    { x: 10, y: 478, width, height: 322 },
    node({ var: 'box_bag', x: 13, y: 20 }, ...slots(12, 6, [106, 112])),
    text.note(say('没有这样的宝石', '沒有這樣的寶石', 'No such gems'), {
      var: 'lab_empty',
      x: 20,
      y: 246,
      width: 300,
      height: 60,
      align: 'left',
    }),
    button({ var: 'btn_puton', x: 440, y: 246, width: 196 }, { color: 'green', size: 'medium' }),
  ),
  siftBar({ x: 10, y: 812, width }, { options: [4, 6] }),
)
