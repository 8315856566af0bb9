/*
 * Lays out the screen for six energies: buttons in two arches over a night sky, and a well below
 * with two costs, a rate and the button that charges. The buttons come from one builder mapped
 * over a table of places, so the order of that table decides which number and picture stand where.
 */
import { inks } from '../../../src/declarations/presentation'
import type { Scene } from '../../kit/recipe'
import { mainButton, node, picture, text, well } from '../../kit/scene'
import { costHolder, SLOT, skyStage, stocks } from '../../wings/parts'

/** Three in an arch above the wings, three below. */
const PLACES = [
  [18, 112],
  [228, 76],
  [438, 112],
  [18, 512],
  [228, 548],
  [438, 512],
] as const

/**
 * The index counts from 0, but the button names count from 1: the first place, 18 by 112, gets
 * btn_desc_1 with the picture wing/energy_0.png. Inner parts carry a name instead of a var, since
 * their names repeat in all six buttons.
 */
const slot = ([x, y]: readonly [number, number], i: number): Scene =>
  node(
    { var: `btn_desc_${i + 1}`, x, y, ...SLOT },
    picture('', { name: 'img_under', ...SLOT }),
    text.onDark('', { name: 'lbl_desc', x: 14, y: 8, width: 170, height: 34, size: 22 }),
    picture(`wing/energy_${i}.png`, { x: 18, y: 42, width: 62, height: 62 }),
    text.onDark('', { name: 'lbl_level', x: 86, y: 44, width: 98, height: 28, size: 20, color: inks.accentOnDark }),
    text.onDark('', { name: 'lbl_val', x: 86, y: 72, width: 98, height: 30, color: inks.goodOnDark }),
  )

/** Six energies round the wings at night, and the charge for the chosen one. */
export default node(
  { width: 674, height: 900 },
  skyStage('night', 'img_wing', 1.15, ...stocks, ...PLACES.map(slot)),
  well(
    { x: 10, y: 698, width: 654, height: 194 },
    text.note('', { var: 'lbl_energy_desc', x: 20, y: 36, width: 364, height: 36 }),
    costHolder('box_item_3', 20, 92),
    costHolder('box_item_4', 208, 92),
    text.note('', { var: 'lbl_energy_rate_desc', x: 406, y: 36, width: 124, height: 36, align: 'right' }),
    text.name('', { var: 'lbl_energy_rate_val', x: 540, y: 36, width: 94, height: 36, align: 'left' }),
    mainButton({ var: 'btn_func_4', x: 406, y: 80 }),
  ),
)
