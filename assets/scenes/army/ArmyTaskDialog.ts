/*
 * Lays out the tribe's tasks: the week's stars and two medals at the top, a list of tasks on offer
 * with a refresh button, and below it the list of the player's own tasks. Both lists use the same
 * row and the same well, and differ in what ends the row and in how their height is set.
 */
import { richLine } from '../../army/scenes'
import { type Scene, say } from '../../kit/recipe'
import { button, card, dialog, node, type Place, picture, smallButton, text, well } from '../../kit/scene'

const MARGIN = 34
const WIDTH = 646
const ROW = { width: WIDTH - 16, height: 116 }
/**
 * One row with its gap, 124 in all: the card's 116, 4 more in the cell and the list's spaceY of 4.
 * A change of either 4 must be made here too, or the upper list no longer shows whole rows.
 */
const STEP = ROW.height + 8

/**
 * What is passed as end goes into the card last and so lies over the rest.
 */
const task = (...end: Scene[]): Scene =>
  node(
    { width: ROW.width, height: ROW.height + 4 },
    card(
      ROW,
      picture('army_activity/reel.png', { x: 12, y: 15 }),
      text.body('', { var: 'lb_name', x: 108, y: 8, width: 366, height: 62, align: 'left', wrap: true, size: 22 }),
      node(
        { var: 'box_stars', x: 106, y: 74, width: 146, height: 30 },
        ...[0, 1, 2, 3, 4].map(i => picture('rsl_img/star1.png', { x: 29 * i })),
      ),
      text.note('', { var: 'lb_reward', x: 262, y: 72, width: 110, height: 34, align: 'right', size: 20 }),
      picture('res/icon/item/2008.png', { x: 376, y: 70, width: 38, height: 38 }),
      text.body('', { var: 'lb_reward_num', x: 416, y: 72, width: 60, height: 34, align: 'left' }),
      ...end,
    ),
  )

/**
 * In the player's own tasks the button and the state text both start here, so showing both would
 * make them overlap.
 */
const END: Place = { x: ROW.width - 140, y: 34 }

/**
 * The place is spread after x and width, so it can set y and height or top and bottom. The list
 * keeps 8 and 6 free above and below; that is the 14 added to the three rows of the upper well, 3
 * * 124 + 14 = 386.
 */
const tasks = (name: string, place: Place, cell: Scene, ...more: Scene[]): Scene =>
  well(
    { x: MARGIN, width: WIDTH, ...place },
    {
      type: 'list',
      var: name,
      x: 8,
      top: 8,
      bottom: 6,
      width: ROW.width,
      direction: 'y',
      columns: 1,
      spaceY: 4,
      cell,
    },
    ...more,
  )

/**
 * The medals share one height and differ in name, skin and x.
 */
const medal = (name: string, skin: string, x: number): Scene => ({ type: 'button', var: name, skin, x, y: 84 })

/**
 * The lower well is 1100 - 702 - 49 = 349 high, which leaves 335 for its list: two rows and part
 * of a third, with an arrow beneath.
 */
export default dialog(
  { width: WIDTH + 2 * MARGIN, height: 1100 },
  { title: say('部落任务', '部落任務', 'Tribe Tasks') },
  text.body('', { var: 'lb_week_star_title', x: 46, y: 98, width: 240, height: 40, align: 'left' }),
  picture('rsl_img/star1.png', { var: 'img_week_star', y: 102 }),
  text.name('', { var: 'lb_week_star', y: 98, width: 80, height: 40, align: 'left' }),
  richLine('rlb_day_remind', 46, 144, 420, { height: 34 }),
  medal('btn_rank', 'army_activity/members.png', 484),
  medal('btn_combat', 'army_activity/combat.png', 584),
  tasks('task_list', { y: 190, height: 3 * STEP + 14 }, task(smallButton({ var: 'btn_task', ...END }))),
  richLine('rlb_refresh_time', 46, 600, 278, { height: 36 }),
  node({ var: 'box_cost', x: 324, y: 600, width: 176, height: 36 }),
  button({ var: 'btn_refresh', x: MARGIN + WIDTH - 166, y: 588, width: 160 }, { color: 'blue', size: 'medium' }),
  text.name('', { var: 'lb_my_task', x: MARGIN, y: 656, width: WIDTH, height: 44 }),
  tasks(
    'my_task_list',
    { top: 702, bottom: 49 },
    task(smallButton({ var: 'btn_task', ...END }), text.name('', { var: 'lb_state', ...END, width: 120, height: 48 })),
    text.note(say('从上面接取一个任务吧', '從上面接取一個任務吧', 'Accept one of the tasks above to earn stars'), {
      var: 'lb_none',
      width: WIDTH,
      top: 0,
      bottom: 0,
      valign: 'middle',
    }),
  ),
  picture('rsl_img/arrow_down.png', { var: 'arrow_down', centerX: 0, bottom: 20 }),
)
