/*
 * Lays out one rune's details from the kit's head and sheet, with a wide recast button and a row
 * of three smaller actions underneath.
 */
import { runeHead, runeSheet } from '../../kit/exploration'
import { mainButton, node, smallButton } from '../../kit/scene'

const WIDTH = 470
/**
 * Places 0, 1 and 2 start at x 5, 163 and 321; the last ends at 465, inside the 470 width.
 */
const action = (name: string, place: number) =>
  smallButton({ var: name, x: 5 + 158 * place, y: 92, width: 144 }, '', 'wood')

export default node(
  { width: WIDTH, height: 731 },
  runeHead(WIDTH, 46, smallButton({ var: 'btn_skill_info', x: 126, y: 60, width: 150 }, '', 'wood')),
  runeSheet({ var: 'box_sheet', y: 140, width: WIDTH }, 118),
  node(
    { var: 'box_btn', y: 580, width: WIDTH, height: 150 },
    mainButton({ var: 'btn_recast', x: 95, width: 280 }, ''),
    action('btn_replace', 0),
    action('btn_compose', 1),
    action('btn_take_off', 2),
  ),
)
