import { say } from '../../kit/recipe'
import { card, node, picture, text, well } from '../../kit/scene'

const row = node(
  { width: 442, height: 124 },
  card(
    { width: 442, height: 116 },
    node({ var: 'box_item', x: 12, y: 8 }),
    text.name('', { var: 'lbl_name', x: 126, y: 18, width: 300, height: 38, align: 'left' }),
    text.note('', { var: 'lbl_time', x: 126, y: 62, width: 304, height: 34, align: 'left' }),
  ),
)

export default node(
  { width: 466, height: 690 },
  well({ width: 466, height: 690 }),
  { type: 'list', var: 'list_record', x: 12, y: 12, width: 442, height: 666, direction: 'y', columns: 1, cell: row },
  node(
    { var: 'box_empty', y: 250 },
    picture('res/icon/item/clover.png', { x: 190 }),
    text.onWell(say('这次庆典你还没有抽过奖', '這次慶典你還沒有抽過獎', 'No draws at this festival yet'), {
      y: 100,
      width: 466,
      height: 40,
    }),
  ),
)
