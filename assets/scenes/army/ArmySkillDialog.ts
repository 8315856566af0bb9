/*
 * Lays out the tribe's skills: five slots around a fire, a card for the chosen skill, the sum of
 * all bonuses, and the cost with the upgrade button. PLACES sets both the slots and the number of
 * bonus lines, so a sixth entry would add one to each. Names count from 1.
 */
import { SKILL_GROUND } from '../../kit/army_activities'
import { type Scene, say } from '../../kit/recipe'
import { card, dialog, growthRows, mainButton, node, picture, redDot, text, well } from '../../kit/scene'

const { width } = SKILL_GROUND
const MARGIN = 40
/** In an arc above the fire. */
const PLACES = [
  [28, 172],
  [106, 26],
  [253, 14],
  [400, 26],
  [478, 172],
] as const

/**
 * The name is wider than the slot by 12 on either side, which keeps it centered under the 104 of
 * the button.
 */
const slot = ([x, y]: readonly [number, number], i: number): Scene =>
  node(
    { x, y, width: 104, height: 108 },
    {
      type: 'button',
      var: `skill_wid_${i + 1}`,
      skin: 'res/icon/army/kuang_unselect.png',
      width: 104,
      height: 108,
      children: [
        picture('', { var: `skill_icon_${i + 1}`, x: 12, y: 12, width: 80, height: 80 }),
        text.count('', { var: `lb_skill_${i + 1}_level`, y: 76, width: 104, height: 26 }),
        redDot(104, { var: `skill_tip_${i + 1}` }),
      ],
    },
    text.onWood('', { var: `lb_skill_${i + 1}_name`, x: -12, y: 104, width: 128, height: 28, size: 19 }),
  )

const total = (_: unknown, i: number): Scene[] => {
  // Fills a column of three, then the next: i = 4 gives x 324 and y 84.
  const line = { x: 28 + 296 * Math.floor(i / 3), y: 48 + 36 * (i % 3), width: 258, height: 36, size: 22 }
  // Name and value share one box and are told apart by their alignment, so a long name can run
  // into its value.
  return [
    text.body('', { var: `lb_attr_${i + 1}_name`, ...line, align: 'left' }),
    text.enough('', { var: `lb_attr_${i + 1}_val`, ...line, align: 'right' }),
  ]
}

/**
 * The upgrade arrow overlaps the right end of the button and takes no touch, so that taps there
 * still reach the button.
 */
export default dialog(
  { width: width + 2 * MARGIN, height: 974 },
  { title: say('部落技能', '部落技能', 'Tribe Skills') },
  node({ x: MARGIN, y: 102, ...SKILL_GROUND }, picture('res/icon/army/skill_ground.png'), ...PLACES.map(slot)),
  card(
    { x: MARGIN, y: 434, width, height: 176 },
    picture('', { var: 'skill_icon', x: 24, y: 32, width: 112, height: 112 }),
    text.large('', { var: 'lb_name', x: 160, y: 12, width: 240, height: 48, align: 'left' }),
    text.note('', { var: 'lb_attr_up_title', x: 400, y: 16, width: 186, height: 44, align: 'right', size: 20 }),
    growthRows({ var: 'box_growth', x: 160, y: 68, width: 430 }, 2, 46),
  ),
  well(
    { x: MARGIN, y: 626, width, height: 170 },
    text.name('', { var: 'lb_all_attr', y: 6, width, height: 42 }),
    ...PLACES.flatMap(total),
  ),
  node({ var: 'box_cost', x: MARGIN, y: 808, width, height: 40 }),
  mainButton({ var: 'btn_upgrade', x: MARGIN + width / 2 - 114, y: 854 }),
  picture('rsl_img/arrow1-2.png', { var: 'img_upgrade_tip', x: MARGIN + width / 2 + 90, y: 846, touch: 'none' }),
)
