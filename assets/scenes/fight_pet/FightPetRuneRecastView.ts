/*
 * Sets a rune's current sheet beside its pending one, with costs and buttons below. The pending
 * sheet and the question marks for an unknown result share the right column, and the recast button
 * lies across the cancel and confirm pair, so showing both of either set would overlap.
 */
import { runeHead, runeSheet } from '../../kit/exploration'
import { button, mainButton, node, picture, text } from '../../kit/scene'

const WIDTH = 620
const COLUMN = 304
/**
 * The right column starts at 316, which leaves a gap of 12 after the left one and ends flush with
 * the width.
 */
const RIGHT = WIDTH - COLUMN

export default node(
  { width: WIDTH, height: 846 },
  runeHead(WIDTH, 100),
  text.name('', { var: 'lab_tip1', y: 140, width: COLUMN, height: 44 }),
  picture('rsl_img/arrow2.png', { centerX: 0, y: 144, width: 36, height: 36 }),
  text.name('', { var: 'lab_tip2', x: RIGHT, y: 140, width: COLUMN, height: 44 }),
  runeSheet({ var: 'box_current', y: 188, width: COLUMN }, 150),
  runeSheet({ var: 'box_pending', x: RIGHT, y: 188, width: COLUMN }, 150),
  node(
    { var: 'box_unknown', x: RIGHT, y: 188 },
    ...[54, 92].map(y => text.note('???', { y, width: COLUMN, height: 38 })),
    picture('pet_explore/unknown.png', { x: (COLUMN - 110) / 2, y: 260 }),
    text.note('', { var: 'lab_unknown', y: 380, width: COLUMN, height: 40 }),
  ),
  node({ var: 'box_costs', y: 700 }, ...[122, 322].map(x => node({ x, width: 176, height: 44 }))),
  button({ var: 'btn_cancel', centerX: -132, y: 758 }, { color: 'green' }),
  mainButton({ var: 'btn_confirm', centerX: 132, y: 758 }),
  mainButton({ var: 'btn_recast', centerX: 0, y: 758 }),
)
