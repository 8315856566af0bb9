/*
 * Lays out the parts of a tool view and a goods list as plain scene data, with empty texts and
 * skinless pictures that are left to be set by name. The head and the growth panel stack in one
 * parent: the head takes 400, the panel starts at 412 and ends at 552. The goods list keeps its
 * foot at 861 whatever its top, so a top of 100 leaves it 761 high.
 */
import type { Scene } from '../recipe'
import { growthRows } from './growth'
import { node, type Place, picture } from './node'
import { pill, well } from './panels'
import { text } from './text'

/**
 * The names "frame" and "tool" recur in the chosen box and all four small ones, so they are unique
 * only within one box. Extra parts come last, over the pictures, and may reach outside the 98 x
 * 100: the name label starts at 106.
 */
const framedTool = (place: Place, ...more: Scene[]) =>
  node(
    { width: 98, height: 100, ...place },
    picture('', { name: 'frame' }),
    picture('', { name: 'tool', x: 6, y: 5, width: 86, height: 86 }),
    ...more,
  )

/** The chosen tool on the workbench, and all four below it: 400 high. */
export const toolsHead = (): Scene[] => [
  picture('res/icon/pet/img_tools_bg.png', { x: 22, y: 4 }),
  framedTool({ var: 'box_chosen', x: 271, y: 22, scaleX: 1.35, scaleY: 1.35 }),
  pill({ x: 227, y: 166, width: 220, height: 76 }),
  text.onWood('', { var: 'lbl_name', x: 237, y: 170, width: 200, height: 38 }),
  text.onDark('', { var: 'lbl_level', x: 237, y: 206, width: 200, height: 30, size: 22 }),
  node({ var: 'box_held0', x: 508, y: 20, width: 128, height: 36 }),
  node({ var: 'box_held1', x: 508, y: 64, width: 128, height: 36 }),
  node(
    { y: 256 },
    picture('rsl_img/select_frame.png', { var: 'img_select' }),
    node(
      { var: 'box_tools' },
      ...[0, 1, 2, 3].map(tool =>
        framedTool(
          { x: 68 + 146 * tool, y: 16 },
          text.body('', { name: 'name', x: -16, y: 106, width: 130, height: 28, size: 20 }),
        ),
      ),
    ),
  ),
]

/** What the tool has, and what its next level brings. */
export const toolGrowth = (): Scene =>
  well(
    { x: 22, y: 412, width: 630, height: 140 },
    text.note('', { var: 'lbl_now', x: 258, y: 10, width: 145, height: 32, size: 20, align: 'right' }),
    text.note('', {
      var: 'lbl_next',
      x: 455,
      y: 10,
      width: 145,
      height: 32,
      size: 20,
      align: 'left',
    }),
    growthRows({ var: 'box_attrs', x: 30, y: 44, width: 570 }, 2, 42, 26),
  )

/** Three columns of goods in a stall. */
export const goodsList = (top: number): Scene => ({
  type: 'list',
  var: 'list_goods',
  y: top,
  width: 640,
  height: 861 - top,
  columns: 3,
  direction: 'y',
  spaceX: 14,
  spaceY: 8,
})
