import { node, tab } from '../../kit/scene'
import { stall } from '../../kit/scene/buying'

/** A stall with a tab for each suit; they scroll below it. */
export default stall(
  [
    {
      type: 'list',
      var: 'list_tab',
      x: 46,
      y: 1174,
      width: 658,
      height: 84,
      direction: 'x',
      rows: 1,
      cell: node({ width: 120, height: 84 }, tab({ var: 'btn_tab', width: 118 })),
    },
  ],
  {
    type: 'list',
    var: 'list_item',
    x: 55,
    y: 284,
    width: 640,
    height: 861,
    direction: 'y',
    columns: 3,
    spaceX: 14,
    spaceY: 8,
    sliced: true,
  },
)
