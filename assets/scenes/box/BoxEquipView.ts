import type { Scene } from '../../kit/recipe'
import { dialogCloseButton, ground, mainButton, node, otherButton, picture, text, tickBox } from '../../kit/scene'

const width = 674
const height = 222

/** Names, values and, for the drop, marks of the four base attributes, in two columns. */
const attributes = (prefix: string) =>
  ['spd', 'life', 'atk', 'def'].flatMap((name, place) => {
    const [x, y] = [140 + 262 * (place % 2), 62 + 34 * Math.floor(place / 2)]
    return [
      text.note('', { var: `${prefix}${name}_label`, x, y, width: 90, height: 30, align: 'left' }),
      text.body('', { var: `${prefix}${name}_val_label`, x: x + 98, y, width: 100, height: 30, align: 'left' }),
      ...(prefix ? [picture('', { var: `${name}_comp_img`, x: x + 156, y: y - 1, width: 30, height: 30 })] : []),
    ]
  })

/** Special attributes: name, value and what they do. */
const specials = (prefix: string) =>
  ['spe_1', 'spe_2'].flatMap((name, place) => {
    const y = 140 + 34 * place
    const row = { y, height: 30, align: 'left' as const }
    return [
      text.note('', { var: `${prefix}${name}_label`, x: 24, width: 190, ...row, color: '#7b35c8' }),
      text.body('', { var: `${prefix}${name}_val_label`, x: 218, width: 90, ...row }),
      text.small('', { var: `${prefix}${name}_desc_label`, x: 312, width: 346, ...row, color: '#7d5b3b' }),
    ]
  })

const piece = (prefix: string): Scene[] => [
  node({ var: `${prefix}equip_img`, x: 20, y: 20, width: 98, height: 100 }),
  text.large('', {
    var: `${prefix}equip_name_label`,
    x: 140,
    y: 16,
    width: prefix ? 510 : 396,
    height: 40,
    align: 'left',
  }),
  ...attributes(prefix),
  ...specials(prefix),
]

/**
 * The drop below, what it would replace above. The panel hangs from the lower edge of the screen; code makes the cards as
 * high as their special attributes ask for.
 */
export default node(
  { width: 750, height: 1334, touch: 'through' },
  node(
    { var: 'box_under', y: 594, width: 750, height: 740 },
    {
      ...picture('common_bg2/bg.png', { var: 'img_dialog_under', x: 12, width: 726, height: 731 }, '178,128,193,127'),
      touch: 'solid',
    },
    picture('common_bg2/title_bg.png', { var: 'img_title_under', x: 255, y: 26 }),
    text.title('', { var: 'lbl_topic', x: 255, y: 26, width: 240, height: 58 }),
    node(
      { var: 'img_old_equip_under', x: 38, y: 94, width, height },
      { ...ground('rsl_img/card.png', '20,20,24,20'), bottom: -4 },
      ...piece(''),
      node(
        { x: 552, y: 14, width: 110, height: 28 },
        picture('rsl_img/ribbon.png', { width: 110, height: 28 }, '0,20,0,20'),
        text.onWood('', { var: 'lbl_own_equip', width: 110, height: 26, size: 19 }),
      ),
    ),
    node(
      { var: 'img_new_equip_under', x: 38, y: 330, width, height },
      { ...ground('rsl_img/jiugong36.png', '24,24,28,24'), var: 'img_new_equip_bound' },
      ...piece('new_'),
    ),
    node(
      { var: 'box_sell_after_change', x: 135, y: 566, width: 480, height: 44, touch: 'solid' },
      tickBox({ var: 'check_selector_0', x: 20, y: 2, touch: 'none' }, { name: 'img_check' }),
      text.note('', { var: 'lbl_condition_desc_0', x: 70, width: 400, height: 44, align: 'left' }),
    ),
    otherButton({ var: 'sale_btn', x: 112, y: 620 }),
    mainButton({ var: 'equip_btn', x: 410, y: 620 }),
    mainButton({ var: 'equip_1_btn', x: 261, y: 592 }),
    dialogCloseButton({ var: 'close_btn', x: 686, y: -9 }),
  ),
)
