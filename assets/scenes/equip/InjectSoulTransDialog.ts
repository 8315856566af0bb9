/*
 * Lays out a panel of four cards, each with a number that can be typed, up to five characters, or
 * stepped with minus and plus. The cards differ only by the index in their var names. Below them
 * come the needed item and the button that confirms.
 */
import type { Scene } from '../../kit/recipe'
import { card, mainButton, node, picture, text } from '../../kit/scene'

const width = 532
/**
 * The press area reaches 4 past each side. In a card the minus covers 7 to 63 and the plus 64 to
 * 120, so a wider margin would make them overlap.
 */
const step = (name: string, skin: string, x: number): Scene => ({
  type: 'button',
  var: name,
  skin: `rsl_img/${skin}.png`,
  x,
  y: 128,
  width: 48,
  height: 48,
  hitRect: [-4, -4, 56, 56],
})

/**
 * Cards are 127 wide at a pitch of 135, so the fourth runs from 405 to 532, the full width of the
 * panel.
 */
const product = (index: number): Scene =>
  card(
    { x: 135 * index, y: 52, width: 127, height: 184 },
    node({ var: `box_${index}`, x: 31, y: 12, width: 65, height: 65 }),
    picture('rsl_img/input.png', { x: 12, y: 84, width: 103, height: 38 }, '20,20,20,20'),
    {
      type: 'input',
      var: `lab_num_${index}`,
      x: 20,
      y: 84,
      width: 87,
      height: 38,
      hitRect: [-8, 0, 103, 38],
      align: 'center',
      valign: 'middle',
      size: 22,
      color: '#745246',
      maxChars: 5,
    },
    step(`btn_sub_${index}`, 'btn-minus', 11),
    step(`btn_add_${index}`, 'btn-plus', 68),
  )

/** How many of each flame to make of souls. */
export default node(
  { width, height: 355 },
  node({ var: 'box_material_list', x: 1, width: 530, height: 36 }),
  ...[0, 1, 2, 3].map(product),
  text.body('', { var: 'lab_need_item', y: 286, width: 74, height: 36, align: 'right' }),
  node({ var: 'box_need_item', x: 84, y: 286, width: 176, height: 36 }),
  mainButton({ var: 'btn_trans', x: 290, y: 264 }),
)
