/*
 * Builds the frame around the shop pages. `box_child` is 640 by 861, the size those pages have,
 * and the five tabs leave 46 on both sides.
 */
import { node, tab } from '../../kit/scene'
import { stall } from '../../kit/scene/buying'

export default stall(
  [
    node({ var: 'box1', width: 750, height: 60 }),
    node({ var: 'box2', y: 1260, width: 750, height: 74 }),
    node(
      { var: 'box_tab_btn', y: 1174, width: 750, height: 82 },
      ...[0, 1, 2, 3, 4].map(i => tab({ var: `btn_tab_${i}`, x: 46 + 132 * i, width: 130 })),
    ),
  ],
  node({ var: 'box_child', x: 55, y: 284, width: 640, height: 861 }),
)
