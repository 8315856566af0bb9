/*
 * Lays out the history of draws as one scrolling column in a well, with a picture and a sentence
 * for when it is empty.
 */
import { say } from '../../kit/recipe'
import { card, emptiness, label, node, well } from '../../kit/scene'

const [outer, height] = [464, 681]
const width = outer - 24
const line = { x: 122, width: 306, height: 36, align: 'left' } as const

/**
 * The cell is 4 taller than its card, so with `spaceY` the cards stand 10 apart. The words end at
 * 122 + 306 = 428, which leaves 12 of the 440.
 */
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
  { width: outer, height },
  well({ top: 0, bottom: 0, width: outer }),
  {
    type: 'list',
    var: 'record_list',
    x: 12,
    width,
    top: 12,
    bottom: 12,
    direction: 'y',
    columns: 1,
    spaceY: 6,
    cell: record,
  },
  emptiness(
    { var: 'box_empty', width: outer },
    'kaifu_rank/records.png',
    say('本轮还没有抽过奖', '本輪還沒有抽過獎', 'No draws in this race yet'),
  ),
)
