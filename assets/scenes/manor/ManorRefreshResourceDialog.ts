/*
 * Lays out a dialog that offers new carts in two ways: free at the left, or for a price at the
 * right. Above them a well shows three kinds of load and a message.
 */
import { say } from '../../kit/recipe'
import { button, dialog, node, picture, text, well } from '../../kit/scene'
import { Load } from '../../manor/goods'

const refresh = say('刷新', '刷新', 'Refresh')
/**
 * Columns start at 52 and 320, so with a width of 228 they leave 52 at both sides of the dialog's
 * 600 and 40 between them.
 */
const column = (x: number, y: number) => ({ x, y, width: 228, height: 36 })

/**
 * The load's value goes into the picture's file name, while its position in the array sets x: 70,
 * 200 and 330.
 */
export default dialog(
  { width: 600, height: 610 },
  { title: say('刷新资源', '刷新資源', 'New Carts') },
  well(
    { x: 44, y: 104, width: 512, height: 210 },
    ...[Load.Wood, Load.Chests, Load.Shells].map((load, i) =>
      picture(`manor/res_${load}.png`, { x: 70 + 130 * i, y: 10 }),
    ),
    text.body('', { var: 'msg_lab', x: 20, y: 126, width: 472, height: 76, wrap: true }),
  ),
  text.name('', { var: 'count_lab1', ...column(52, 328) }),
  text.enough('', { var: 'count_num_lab', ...column(52, 368) }),
  button({ var: 'left_btn', x: 52, y: 416 }, { color: 'green', label: say('免费', '免費', 'Free') }),
  text.name('', { var: 'count_lab2', ...column(320, 328) }),
  node({ var: 'money_box', x: 370, y: 368 }),
  button({ var: 'right_btn', x: 320, y: 416 }, { label: refresh }),
  text.note('', { var: 'lbl_tips', y: 502, width: 600, height: 32, size: 20 }),
  { type: 'button', var: 'btn_jump', x: 180, y: 530, width: 240, height: 48, labelSize: 22, labelColor: '#1c6fc4' },
)
