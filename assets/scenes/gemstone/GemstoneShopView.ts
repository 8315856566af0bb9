import { node, tab } from '../../kit/scene'
import { stall } from '../../kit/scene/buying'
import { pageButton } from '../../kit/scene/sifting'

/** A stall with a tab for each suit; they scroll below it, five at a time. */
export default stall(
  [
    {
      type: 'list',
      var: 'list_tab',
      x: 75,
      y: 1174,
      width: 600,
      height: 84,
      direction: 'x',
      rows: 1,
      cell: node({ width: 120, height: 84 }, tab({ var: 'btn_tab', width: 118 })),
    },
    node({ y: 1192 }, pageButton('btn_last_tabs', 10, -90), pageButton('btn_next_tabs', 680, 90)),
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
