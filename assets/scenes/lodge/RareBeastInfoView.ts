/*
 * Lays out the details of one beast: its head with a fight button, its skill, its attributes, a
 * level bar with five marks, and the upgrade step at the bottom. Values are empty here and get
 * filled by code. The top-level text and the upgrade box lie over the same strip at the bottom,
 * and inside that box the break node and the chip bar overlap too, so code has to choose which of
 * each pair is seen.
 */
import { outlines } from '../../../src/declarations/presentation'
import { attrRows, bar, button, card, mainButton, node, picture, text, well } from '../../kit/scene'

/**
 * Centres each mark on a quarter point of the level bar, which runs from x 40 to 424. Place 1
 * starts at 14 + 96 = 110, and half its width of 52 brings the centre to 136, which is 40 + 384 /
 * 4. A change to the bar's x or width needs new numbers here.
 */
const mark = (place: number) => text.note('', { x: 14 + 96 * place, y: 10, width: 52, height: 30 })

export default node(
  { width: 465, height: 685 },
  node({ var: 'box_beast', x: 4, width: 98, height: 100 }),
  text.name('', { var: 'lbl_name', x: 116, width: 345, height: 38, align: 'left' }),
  picture('', { var: 'img_stars', x: 116, y: 58 }),
  {
    ...button({ var: 'btn_fight', x: 301, y: 42 }, { color: 'green', size: 'medium' }),
    children: [text.onWood('', { var: 'lbl_fight', width: 160, height: 54, strokeColor: outlines.green })],
  },
  well(
    { y: 118, width: 465, height: 158 },
    picture('', { var: 'img_skill', x: 14, y: 36 }),
    text.name('', { var: 'lbl_skill', x: 112, y: 12, width: 210, height: 36, align: 'left' }),
    text.note('', { var: 'lbl_skill_level', x: 322, y: 12, width: 126, height: 36, size: 20, align: 'right' }),
    text.body('', {
      var: 'lbl_skill_desc',
      x: 112,
      y: 52,
      width: 338,
      height: 94,
      size: 22,
      align: 'left',
      valign: 'top',
      wrap: true,
    }),
  ),
  text.name('', { var: 'lbl_attrs', x: 16, y: 288, width: 134, height: 36, align: 'left' }),
  text.note('', { var: 'lbl_attrs_note', x: 150, y: 288, width: 299, height: 36, size: 20, align: 'right' }),
  attrRows({ var: 'box_attrs', x: 16, y: 328, width: 433 }, 1, 2),
  card(
    { y: 414, width: 465, height: 128 },
    node({ var: 'box_marks' }, ...[0, 1, 2, 3, 4].map(mark)),
    bar({ var: 'bar_level', x: 40, y: 42, width: 384 }, { color: 'green' }),
    text.note('', { var: 'lbl_next', x: 20, y: 80, width: 130, height: 36, align: 'left' }),
    text.enough('', { var: 'lbl_gain', x: 150, y: 80, width: 295, height: 36, size: 22, align: 'right' }),
  ),
  text.name('', { var: 'lbl_top', y: 566, width: 465, height: 110 }),
  node(
    { var: 'box_step', y: 560 },
    node({ var: 'box_cost_item', x: 69, width: 80, height: 82 }),
    node({ var: 'box_break', x: 20, y: 86, width: 176, height: 36 }),
    node(
      { var: 'box_chips', x: 20, y: 90 },
      bar({ var: 'bar_chips', width: 176 }),
      text.onBar('', { var: 'lbl_chips', width: 176, height: 23 }),
    ),
    mainButton({ var: 'btn_upgrade', x: 230, y: 22 }),
  ),
)
