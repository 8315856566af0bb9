/*
 * Lists the bosses in a tall dialog, one row each, with a hint for closing below the window. A row
 * holds the parts for every state a boss can be in, and code shows those that apply.
 */
import { say } from '../../kit/recipe'
import { button, closeHint, dialog, listRow, node, picture, type Text, text, well } from '../../kit/scene'

/**
 * The well is ROW + 20 wide and the list is inset by 10, so a change of ROW moves both; WIDTH has
 * to leave 30 on each side of the well.
 */
const [WIDTH, HEIGHT, ROW] = [720, 1080, 640]
/**
 * Five parts of a row share this place: two buttons, the finished mark and two locks. Only one of
 * them can be visible at a time without covering another.
 */
const ACTION = { x: 462, y: 80 }

/**
 * Without a label the reason is fixed text and gets no var, so code can't change it.
 */
const locked = (name: string, reason: Text, label?: string) =>
  node(
    { var: name, ...ACTION },
    picture('rsl_img/lock.png', { x: 60, y: -6 }),
    text.note(reason, { var: label, y: 38, width: 160, height: 30 }),
  )

const row = listRow(
  { width: ROW, height: 168 },
  picture('', { var: 'img_level_under', x: 8, y: 8, width: 220, height: 152 }),
  picture('', { var: 'img_avatar', x: 8, y: 8, width: 220, height: 152 }),
  picture('', { var: 'img_level_flag', x: 228, y: 14, width: 330, height: 46 }),
  text.onWood('', { var: 'lbl_boss_name', x: 282, y: 14, width: 250, height: 44, align: 'left' }),
  node({ var: 'box_rewards', x: 246, y: 72 }),
  button({ var: 'btn_challenge', ...ACTION }, { size: 'medium' }),
  button({ var: 'btn_mop_up', ...ACTION }, { size: 'medium', color: 'green' }),
  node(
    { var: 'img_finished_challenge', ...ACTION },
    picture('rsl_img/gou1.png', { x: 6, y: 10 }),
    text.enough('', { var: 'lbl_finished_desc', x: 52, height: 62 }),
  ),
  locked('img_locked_status', say('先击败上一名', '先擊敗上一名', 'Waits its turn')),
  locked('img_level_status', '', 'lbl_level_desc'),
)

/**
 * The extra 64 makes room for the closing hint, which starts 18 below the dialog.
 */
export default node(
  { width: WIDTH, height: HEIGHT + 64, touch: 'through' },
  dialog(
    { width: WIDTH, height: HEIGHT },
    { title: say('首领', '首領', 'Bosses') },
    well(
      { x: 30, y: 100, width: ROW + 20, height: 946 },
      {
        type: 'list',
        var: 'list_items',
        x: 10,
        y: 10,
        width: ROW,
        height: 926,
        columns: 1,
        direction: 'y',
        spaceY: 12,
        cell: row,
      },
    ),
  ),
  closeHint('lb_tips', { y: HEIGHT + 18 }),
)
