/*
 * Lays out the order board: currencies on top, a list of orders, the refresh notes and a button
 * that refreshes all. Each order shows its reward, stars, task and progress, with one place at the
 * right for its action.
 */
import { say } from '../../kit/recipe'
import { addButton, bar, button, card, node, picture, text } from '../../kit/scene'

/**
 * Shared by the refresh button, the claim button and the claimed mark, which therefore cover each
 * other; code must show one at a time. It ends at 577, 14 inside the card.
 */
const action = { x: 447, y: 46, width: 130, height: 54 }
const refresh = say('刷新', '刷新', 'Refresh')

/**
 * Three orders of 136 with gaps of 14 need 436, so they fit in the list's 448 without scrolling.
 */
const order = card(
  { width: 591, height: 136 },
  text.note('', { var: 'reward_lab', x: 14, y: 6, width: 84, height: 28, size: 18 }),
  node({ var: 'reward_box', x: 14, y: 36, width: 84, height: 86 }),
  text.name('', { var: 'name_lab', x: 114, y: 10, width: 310, height: 36, align: 'left' }),
  picture('', { var: 'star_img', x: 451, y: 12 }),
  { type: 'richText', var: 'task_lab', x: 114, y: 46, width: 322, height: 46, valign: 'middle' },
  bar({ var: 'task_bar', x: 114, y: 96, width: 310 }, { thin: true }),
  button({ var: 'refresh_btn', ...action }, { color: 'blue', size: 'small', label: refresh }),
  button({ var: 'get_reward_btn', ...action }, { color: 'green', size: 'small', label: say('领取', '領取', 'Claim') }),
  node(
    { var: 'already_get_bg', ...action },
    picture('rsl_img/gou1.png', { y: 6 }),
    text.enough('', { var: 'already_get_lab', x: 42, width: 88, height: 54, align: 'left' }),
  ),
)

export default node(
  { width: 591, height: 662 },
  node({ var: 'money_box0', x: 274, y: 4, width: 128, height: 36 }),
  node({ var: 'money_box1', x: 414, y: 4, width: 128, height: 36 }),
  addButton({ var: 'add_btn', x: 552, y: 4 }),
  { type: 'list', var: 'task_list', y: 54, width: 591, height: 448, columns: 1, spaceY: 14, cell: order },
  text.body('', { var: 'auto_refresh_lab1', y: 504, width: 591, height: 32, size: 22 }),
  text.note('', { var: 'auto_refresh_lab2', y: 536, width: 591, height: 30, size: 20 }),
  node({ var: 'need_item_box', x: 80, y: 594, width: 176, height: 44 }),
  button(
    { var: 'refresh_all_btn', x: 280, y: 578 },
    { label: say('全部刷新', '全部刷新', 'Refresh all'), labelSize: 30 },
  ),
)
