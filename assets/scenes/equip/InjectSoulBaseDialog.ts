/*
 * Lays out the dialog for strengthening a soul: a card with progress, a well with the current and
 * next attribute and the remaining time, a card with four materials, and the buttons. The main
 * blocks have fixed heights with 16 between them, so a taller block means moving those below.
 * Where text length or visibility may vary, an hbox spaces the parts instead.
 */
import type { Scene } from '../../kit/recipe'
import { say } from '../../kit/recipe'
import { addButton, bar, card, mainButton, node, otherButton, picture, smallButton, text, well } from '../../kit/scene'

/**
 * The cards and the attribute well take this full width, but their contents mostly use fixed
 * positions, so a new value doesn't rearrange them.
 */
const width = 571
/**
 * Counts from 0 and gives each material an icon box and a label with the same index. Slot 3 starts
 * at 26 + 134 * 3 = 428 and ends at 546, so a fifth slot would not fit in 571. The label at y 70
 * lies over the lower part of the 100 high icon box and follows it in the children, an order to
 * keep so that the icon doesn't cover the text.
 */
const slot = (index: number): Scene =>
  node(
    { x: 26 + 134 * index, y: 62, width: 118, height: 104 },
    node({ var: `box_material_${index}`, x: 27, width: 98, height: 100 }),
    text.note('', { var: `lab_material_${index}`, y: 70, width: 118, height: 30 }),
  )

/** The soul in one position: how far it has grown, what it gives, how long it works, and what the next step costs. */
export default node(
  { width, height: 729 },
  card(
    { width, height: 176 },
    node({ var: 'box_equip', x: 20, y: 18, width: 98, height: 100 }),
    text.name('', { var: 'lab_level', x: 138, y: 16, width: 220, height: 34, align: 'left' }),
    text.note('', { var: 'lab_pos_count', x: 340, y: 16, width: 210, height: 34, align: 'right' }),
    bar({ var: 'progress_count', x: 138, y: 60, width: 412 }),
    text.onBar('', { var: 'lab_progress', x: 138, y: 60, width: 412, height: 23, size: 20 }),
    text.note('', {
      var: 'lab_desc',
      x: 138,
      y: 98,
      width: 412,
      height: 66,
      align: 'left',
      valign: 'top',
      wrap: true,
      leading: 4,
      size: 20,
    }),
  ),
  well(
    { y: 192, width, height: 116 },
    text.body('', { var: 'lab_attr_name', x: 24, y: 14, width: 220, height: 36, align: 'left' }),
    {
      type: 'hbox',
      x: 250,
      y: 14,
      height: 36,
      space: 20,
      align: 'middle',
      children: [
        text.body('', { var: 'lab_attr_pre' }),
        picture('rsl_img/arrow2.png', { var: 'sp_arrow', width: 26, height: 26 }),
        text.enough('', { var: 'lab_attr_next' }),
      ],
    },
    text.note('', { var: 'lab_injectsoul_time_title', x: 24, y: 64, width: 220, height: 36, align: 'left' }),
    text.body('', { var: 'lab_injectsoul_time', x: 250, y: 64, width: 220, height: 36, align: 'left' }),
    addButton({ var: 'btn_add_time', x: 512, y: 62 }),
  ),
  card(
    { y: 324, width, height: 238 },
    text.name('', { var: 'lab_material_title', x: 24, y: 12, width: 300, height: 36, align: 'left' }),
    smallButton({ var: 'btn_trans', x: 430, y: 8 }, say('转换', '轉換', 'Convert'), 'green'),
    ...[0, 1, 2, 3].map(slot),
    well({ x: 14, y: 176, width: width - 28, height: 50 }),
    node({ var: 'box_material_list', x: 21, y: 183, width: 530, height: 36 }),
  ),
  {
    type: 'hbox',
    y: 582,
    space: 24,
    align: 'end',
    centerX: 0,
    children: [
      otherButton({ var: 'btn_cancle' }),
      node(
        { width: 228, height: 126 },
        node({ var: 'box_need_item', x: 50, width: 128, height: 36 }),
        mainButton({ var: 'btn_inject_soul', y: 48 }),
      ),
    ],
  },
)
