import { bar, button, card, node, picture, text } from '../../kit/scene'

const width = 658
const action = { x: 478, y: 33, width: 160, height: 58 }
const plate = (name: string, skin: string, words: ReturnType<typeof text.note>) => ({
  ...picture(skin, { var: name, ...action }),
  children: [words],
})
const onPlate = { x: 8, width: 144, height: 56 }

const task = node(
  { width, height: 128 },
  card(
    { width, height: 124 },
    node({ var: 'item_box', x: 16, y: 12, width: 98, height: 100 }),
    text.body('', { var: 'task_info', x: 132, y: 20, width: 334, height: 38, align: 'left' }),
    bar({ var: 'img_pro', x: 132, y: 72, width: 326 }),
    text.onBar('', { var: 'lbl_pro', x: 132, y: 71, width: 326, height: 24, size: 20 }),
    button({ var: 'btn_receive', x: action.x, y: 31 }, { color: 'green', size: 'medium' }),
    plate('img_not_complete', 'rsl_img/plate.png', text.onWell('', { var: 'lab_not_complete', ...onPlate })),
    plate(
      'img_completed',
      'cross_server/done.png',
      text.onWood('', { var: 'lab_completed', ...onPlate, size: 22, color: '#d8ffc4', strokeColor: '#336125' }),
    ),
  ),
)

export default node({ width: 674, height: 870 }, picture('', { var: 'img_title_bg', x: 8, width, height: 170 }), {
  type: 'list',
  var: 'task_list',
  x: 8,
  width,
  top: 184,
  bottom: 0,
  columns: 1,
  direction: 'y',
  spaceY: 8,
  cell: task,
})
