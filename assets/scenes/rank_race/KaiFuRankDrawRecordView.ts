import { say } from '../../kit/recipe'
import { card, label, node } from '../../kit/scene'

const [width, height] = [464, 681]
const line = { x: 122, width: 330, height: 36, align: 'left' } as const

const record = node(
  { width, height: 112 },
  card(
    { width, height: 108 },
    node({ var: 'item_wid', x: 16, y: 9, width: 90, height: 90 }),
    label('name', '', { var: 'lab_name', y: 16, ...line }),
    label('note', '', { var: 'lab_time', y: 56, ...line, size: 20 }),
  ),
)

export default node(
  { width, height },
  { type: 'list', var: 'record_list', width, top: 8, bottom: 8, direction: 'y', columns: 1, spaceY: 6, cell: record },
  label('note', say('本轮还没有抽过奖', '本輪還沒有抽過獎', 'You have not drawn in this race yet'), {
    var: 'lab_empty',
    y: 300,
    width,
    height: 40,
  }),
)
