/*
 * Lays out the page that compares a tool's present aptitudes with new ones, with the cost, a tick
 * box and two buttons below.
 */
import { attrRows, button, mainButton, node, picture, text, tickBox, well } from '../../kit/scene'
import { toolsHead } from '../../kit/scene/lodge'

/**
 * The parts have names, not vars, as both wells hold the same ones. none and rows overlap, so one
 * of them shows. Wells at 22 and 356 leave 38 between them for the arrow.
 */
const aptitudes = (name: string, x: number) =>
  well(
    { var: name, x, y: 412, width: 296, height: 196 },
    text.name('', { name: 'title', y: 12, width: 296, height: 40 }),
    text.note('', { name: 'none', x: 16, y: 56, width: 264, height: 116, size: 24, wrap: true }),
    attrRows({ name: 'rows', x: 14, y: 66, width: 268 }, 1, 3),
  )

export default node(
  { width: 674, height: 800 },
  ...toolsHead(),
  aptitudes('box_now', 22),
  picture('rsl_img/arrow2.png', { x: 323, y: 496, width: 28, height: 28 }),
  aptitudes('box_new', 356),
  node({ var: 'box_cost', x: 70, y: 640, width: 200, height: 44 }),
  tickBox({ var: 'btn_shells', x: 392, y: 642 }, { var: 'img_tick' }),
  text.body('', { var: 'lbl_shells', x: 442, y: 640, width: 210, height: 44, align: 'left' }),
  mainButton({ var: 'btn_wash', y: 708 }),
  button({ var: 'btn_accept', x: 391, y: 708 }, { color: 'green' }),
)
