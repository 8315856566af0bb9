/*
 * Lays out the screen where wings gain levels and steps: the stage on top, a card of growth rows,
 * a progress bar, and a well with costs and buttons. Some parts overlap on purpose of state: the
 * progress box and the label for the highest step fill the same band at 718, and the two upgrade
 * buttons cover each other at the right of the well. The driving code must keep one of each pair
 * hidden.
 */
import { inks } from '../../../src/declarations/presentation'
import { bar, card, growthRows, mainButton, node, picture, smallButton, text, well } from '../../kit/scene'
import { captioned } from '../../kit/stable'
import { costHolder, plated, skyStage, stocks } from '../../wings/parts'

/**
 * Shared by the two column headings, which add their own x and alignment. The first ends at 252 +
 * 170 = 422 and is aligned right, the second starts at 473 and is aligned left, so their texts
 * face each other across the gap.
 */
const heading = { y: 6, height: 36, width: 170, size: 20 }

/** The wings in their sky, what they give now and next, and the way to the next level or step. */
export default node(
  { width: 674, height: 900 },
  skyStage(
    'day',
    'img_equip_wing',
    0.95,
    plated('lbl_wing_name', { x: 16, y: 16, width: 270, height: 44 }),
    ...stocks,
    plated('lbl_stage_desc_1', { x: 16, y: 274, width: 190 }),
    plated('lbl_stage_desc_2', { x: 218, y: 274, width: 286 }, { size: 20, color: inks.accentOnDark }),
    captioned(smallButton({ var: 'btn_stage_add', x: 518, y: 270 }, undefined, 'blue'), 'lbl_stage_add'),
  ),
  card(
    { x: 10, y: 342, width: 654, height: 356 },
    text.note('', { ...heading, var: 'lbl_level_now_desc', x: 252, align: 'right' }),
    text.note('', { ...heading, var: 'lbl_level_next_desc', x: 473, align: 'left' }),
    ...[42, 147].map(y => picture('rsl_img/fenge3.png', { x: 24, y, width: 606 })),
    growthRows({ var: 'box_attrs', x: 32, y: 46, width: 594 }, 9, 34, 23),
  ),
  node(
    { var: 'box_area_progress', x: 10, y: 718, width: 654, height: 36 },
    text.body('', { var: 'lbl_exp_desc', x: 12, width: 70, height: 36 }),
    bar({ var: 'prg_exp', x: 90, y: 6, width: 544 }, { color: 'green' }),
    text.onBar('', { var: 'lbl_prg_desc', x: 90, y: 5, width: 544, height: 24, size: 20 }),
  ),
  text.enough('', { var: 'lbl_reach_max_step', x: 10, y: 718, width: 654, height: 36 }),
  well(
    { x: 10, y: 768, width: 654, height: 124 },
    text.note('', { var: 'lbl_handle_type_desc', x: 20, y: 14, width: 364, height: 36 }),
    costHolder('box_item_4', 20, 60),
    costHolder('box_item_3', 208, 60),
    mainButton({ var: 'btn_upgrade', x: 406, y: 24 }),
    mainButton({ var: 'btn_upgrade_1', x: 396, width: 248, y: 24 }),
  ),
  node({ var: 'box_effect', x: 320, y: 446 }),
)
