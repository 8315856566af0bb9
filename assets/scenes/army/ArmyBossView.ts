/*
 * Lays out the tribe boss: its lair with the model, a health bar and two reward boxes, and below
 * it the attempts left and the challenge button. Widths follow from LAIR, but the rows under it
 * have fixed heights on the page, so a taller lair would need them moved by hand.
 */
import { LAIR } from '../../kit/army_activities'
import { type Scene, say } from '../../kit/recipe'
import { addButton, bar, dialog, mainButton, node, picture, pill, redDot, text } from '../../kit/scene'

const MARGIN = 36
const MIDDLE = LAIR.width / 2
/**
 * Scales the model and the 220 from its origin down to the ground together, so the feet stay on
 * LAIR.feet: at 0.95 the box sits 209 above that line.
 */
const ZOOM = 0.95

/**
 * The name is the prefix of all three parts, as in kill_reward_bg. The two boxes run from 18 to
 * 382 and from 392 to 608.
 */
const rewards = (name: string, x: number, width: number): Scene =>
  pill(
    { var: `${name}_reward_bg`, x, y: 650, width, height: 132 },
    text.onDark('', { var: `lab_${name}_reward`, x: 6, y: 4, width: width - 12, height: 36, size: 22 }),
    node({ var: `box_${name}_reward`, x: 10, y: 44, width: width - 20, height: 78 }),
  )

/**
 * 114 is half the main button's width: taken from the middle it centers the button, and added to
 * it, it puts the red dot at the right edge.
 */
export default dialog(
  { width: LAIR.width + 2 * MARGIN, height: 1090 },
  { title: say('部落首领', '部落首領', 'Tribe Boss'), help: true },
  node(
    { x: MARGIN, y: 102, width: LAIR.width, height: LAIR.height },
    picture('res/icon/army/lair.png'),
    node({ var: 'box_model', x: MIDDLE, y: LAIR.feet - 220 * ZOOM, scaleX: ZOOM, scaleY: ZOOM }),
    pill(
      { x: 18, y: 18, width: 492, height: 96 },
      text.onDark('', { var: 'lab_name', x: 20, y: 6, width: 300, height: 46, size: 30, align: 'left' }),
      text.onDark('', { var: 'lab_floor', x: 330, y: 8, width: 142, height: 44, color: '#ffe06a', align: 'right' }),
      bar({ var: 'blood_red', x: 18, y: 56, width: 456 }, { color: 'red' }),
      text.onBar('', { var: 'lab_blood', x: 18, y: 55, width: 456, height: 24, size: 20 }),
    ),
    { type: 'button', var: 'btn_injure_rank', skin: 'army_activity/damage.png', x: 520, y: 18 },
    rewards('kill', 18, 364),
    rewards('challenge', 392, 216),
  ),
  text.body('', { var: 'lab_count_title', x: 170, y: 914, width: 230, height: 44, align: 'right' }),
  text.name('', { var: 'lab_count', x: 404, y: 914, width: 44, height: 44 }),
  addButton({ var: 'btn_add', x: 452, y: 918 }),
  mainButton({ var: 'btn_challenge', x: MARGIN + MIDDLE - 114, y: 968 }),
  redDot(MARGIN + MIDDLE + 114, { var: 'img_challenge_tip', y: 964, touch: 'none' }),
)
