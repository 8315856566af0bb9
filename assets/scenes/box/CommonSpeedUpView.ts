import { mainButton, node, text, well } from '../../kit/scene'

const step = (name: string, skin: string, x: number) =>
  ({ type: 'button', var: name, skin: `rsl_img/${skin}.png`, x, y: 175 }) as const

/** How many items to spend on a shorter wait. */
export default node(
  { width: 429, height: 346 },
  node({ var: 'box_item', x: 165, y: 8, width: 98, height: 100 }),
  text.note('', { var: 'lbl_time_static_desc', y: 122, width: 206, height: 36, align: 'right' }),
  text.enough('', { var: 'lbl_time_desc', x: 214, y: 122, width: 206, height: 36, align: 'left' }),
  step('reduce_btn', 'btn-minus', 80),
  well({ x: 144, y: 178, width: 140, height: 50 }, text.name('', { var: 'number_label', width: 140, height: 50 })),
  step('add_btn', 'btn-plus', 292),
  mainButton({ var: 'confirm_btn', x: 100, y: 258 }),
)
