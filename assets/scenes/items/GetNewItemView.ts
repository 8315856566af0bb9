import { closeHint, node, picture, text } from '../../kit/scene'

/** Gained things on a band across the screen, with the ribbon on its upper edge. */
export default node(
  { width: 750, height: 1334, touch: 'through' },
  node(
    { var: 'base_box', width: 750, height: 1334 },
    picture('res/icon/get_item_bg/item_list_bg.png', { y: 490, width: 750, height: 330, touch: 'solid' }, '24,0,24,0'),
    node({ var: 'efffect_box', y: 492 }),
    node({ var: 'item_list_box', x: 375, y: 676, width: 698, height: 100, anchorX: 0.5, anchorY: 0.5 }),
    {
      type: 'list',
      var: 'item_list_panel',
      x: 75,
      y: 562,
      width: 600,
      height: 235,
      direction: 'y',
      columns: 5,
      visible: false,
      cell: node({ width: 120, height: 117 }, node({ var: 'item_wid', x: 11, y: 9 })),
    },
    closeHint('lab_close', { y: 832 }, { plate: 2 }),
    text.free('', { var: 'lab_down', y: 874, width: 750 }),
  ),
)
