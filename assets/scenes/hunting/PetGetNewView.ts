/*
 * Lays out the result of a catch: the model and title above a panel with the animal's name and
 * type. The panel holds two bodies in the same area, one for common animals and one for rare
 * beasts, and neither starts hidden, so code has to show just one. The badges for a new species
 * and a new record share one spot in the same way.
 */
import { say } from '../../kit/recipe'
import { button, dialogCloseButton, dialogGround, node, picture, text, well } from '../../kit/scene'

const NOT_KEPT = say('这种猎物不能收留。', '這種獵物不能收留。', 'This kind cannot be kept.')

/**
 * Returns a name and value pair to spread into the well. The value is aligned right and ends at
 * 516, which leaves the same 24 margin as on the left.
 */
const line = (name: string, value: string, y: number) => [
  text.note('', { var: name, x: 24, y, width: 280, height: 36, size: 24, align: 'left' }),
  text.body('', { var: value, x: 300, y, width: 216, height: 36, align: 'right' }),
]

/**
 * The notice for animals that can't be kept covers the two attribute lines, so it stands in for
 * them and leaves the size line free. This box has no width, so the row of buttons uses 310, half
 * of the panel's 620, to reach the middle. Aligning at the end sets the buttons level with the one
 * that has a price above it.
 */
const common = node(
  { var: 'box_common' },
  text.note('', { var: 'lbl_desc', x: 50, y: 108, width: 520, height: 40, wrap: true }),
  well(
    { x: 40, y: 156, width: 540, height: 132 },
    ...line('lbl_size', 'lbl_size_value', 12),
    ...line('lbl_attr_0', 'lbl_attr_value_0', 48),
    ...line('lbl_attr_1', 'lbl_attr_value_1', 84),
    text.note(NOT_KEPT, { var: 'lbl_not_kept', x: 24, y: 54, width: 492, height: 64, wrap: true }),
  ),
  {
    type: 'hbox',
    centerX: 310,
    y: 300,
    space: 40,
    children: [
      button({ var: 'btn_save', y: 44 }, { color: 'green' }),
      button({ var: 'btn_task', y: 44 }),
      node(
        { var: 'box_sell', width: 228, height: 122 },
        node({ var: 'box_price', x: 50, width: 128, height: 36 }),
        button({ var: 'btn_sell', y: 44 }),
      ),
    ],
    align: 'end',
  },
)

/**
 * The skill's description is aligned to the top, so a short text stays close under the skill's
 * name.
 */
const beast = node(
  { var: 'box_rare_beast' },
  well(
    { x: 40, y: 116, width: 540, height: 172 },
    picture('', { var: 'img_skill', x: 18, y: 18, width: 80, height: 80 }),
    text.name('', { var: 'lbl_skill_name', x: 112, y: 14, width: 410, height: 34, align: 'left' }),
    text.note('', {
      var: 'lbl_skill_desc',
      x: 112,
      y: 52,
      width: 410,
      height: 110,
      align: 'left',
      valign: 'top',
      wrap: true,
    }),
  ),
  node({ var: 'box_chip', x: 70, y: 320, width: 98, height: 100 }),
  button({ var: 'btn_tame', x: 196, y: 334 }),
)

/**
 * The model and title take no touch, so they don't block what lies behind them.
 */
export default node(
  { width: 750, height: 1334, touch: 'through' },
  picture('hub/stage.png', { x: 196, y: 552, scaleX: 1.3, scaleY: 1.3 }),
  node({ var: 'box_model', touch: 'none' }),
  node({ var: 'box_title', x: 375, y: 210, touch: 'none' }),
  node(
    { x: 65, y: 650, width: 620, height: 460 },
    dialogGround(),
    text.large('', { var: 'lbl_name', x: 60, y: 34, width: 500, height: 44, size: 34 }),
    text.note('', { var: 'lbl_type', x: 60, y: 78, width: 500, height: 28, size: 20 }),
    common,
    beast,
    picture('pet/new_species.png', { var: 'img_new', centerX: 0, y: -16 }),
    picture('pet/new_record.png', { var: 'img_record', centerX: 0, y: -16 }),
    dialogCloseButton({ var: 'btn_close', right: -11, top: -9 }),
  ),
)
