import { say } from '../../kit/recipe'
import { card, emptiness, node, text, well } from '../../kit/scene'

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
  well({ top: 0, bottom: 0, width: 466 }),
  { type: 'list', var: 'list_record', x: 12, top: 12, bottom: 12, width: 442, direction: 'y', columns: 1, cell: row },
  emptiness(
    { var: 'box_empty', width: 466 },
    'activity_theme/records.png',
    say('这次庆典你还没有抽过奖', '這次慶典你還沒有抽過獎', 'No draws at this festival yet'),
  ),
)
