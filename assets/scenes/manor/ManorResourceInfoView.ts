/*
 * Lays out the panel for sending workers to a cart: the contest on top, then the reward, the
 * number of workers with the time needed, and a button. Several widgets share one place as
 * alternatives, and code has to show the right one of each set.
 */
import { contestSides, loadedCart } from '../../kit/manor'
import { say } from '../../kit/recipe'
import { mainButton, node, otherButton, stepper, text, well } from '../../kit/scene'

/**
 * The hidden button comes after the reward and covers it with a question mark. The winning and
 * losing texts share a line above the time. The text for a cart that cannot be collected spans
 * both the stepper and the time, so those have to be hidden with it. The collect and confirm
 * buttons lie at the same spot.
 */
export default node(
  { width: 532, height: 438 },
  well(
    { var: 'box_contest', x: 16, y: 8, width: 500, height: 170 },
    loadedCart({ var: 'box_resource', x: 186, y: 4 }, 128),
    text.count('', { var: 'lbl_res_time', y: 134, width: 500, height: 28, size: 22 }),
    ...contestSides(48, 364, 38),
  ),
  text.body(say('奖励', '獎勵', 'Reward'), { x: 28, y: 192, height: 36 }),
  node({ var: 'box_item_reward', x: 126, y: 192, width: 128, height: 36 }),
  {
    type: 'button',
    var: 'btn_hidden',
    skin: 'rsl_img/jiugong9.png',
    x: 126,
    y: 192,
    children: [text.count('?', { width: 128, height: 34 })],
  },
  text.body('', { var: 'lbl_item_worker_desc', x: 270, y: 192, width: 234, height: 36, align: 'right' }),
  stepper(
    { var: 'box_worker_num_area', x: 28, y: 256 },
    { less: 'reduce_btn', count: 'lbl_item_worker_count', more: 'add_btn' },
  ),
  node(
    { x: 290, y: 250, width: 214, height: 66 },
    text.note(say('预计用时', '預計用時', 'Time needed'), { var: 'lbl_winning', width: 214, height: 30 }),
    text.short(say('人手不够，抢不过', '人手不夠，搶不過', 'You will lose it in'), {
      var: 'lbl_losing',
      width: 214,
      height: 30,
      size: 22,
    }),
    text.enough('', { var: 'lbl_time', y: 30, width: 214, height: 36, size: 28 }),
  ),
  text.short('', { var: 'lbl_cannot_collect_desc', x: 28, y: 244, width: 476, height: 80, wrap: true }),
  mainButton({ var: 'btn_collect', x: 152, y: 342 }),
  otherButton({ var: 'btn_confirm', x: 152, y: 342 }),
)
