import { node, picture, text } from '../../kit/scene'

/** A living preview on a small stage, below it what the item is and grants. A pet needs no room for attributes. */
export default node(
  { width: 750, height: 1334, touch: 'through' },
  node(
    { var: 'main_wid', width: 750, height: 1334 },
    {
      // As high as its frame, which code changes.
      type: 'box',
      centerX: 0,
      centerY: 0,
      children: [
        picture('common_bg2/bg.png', { var: 'img_bg1', width: 500, height: 630, touch: 'through' }, '178,128,193,127'),
        picture('common_bg3/bg1.png', { x: 30, y: 100, width: 440, height: 290 }, '24,24,24,24'),
        picture('common_bg3/yinying.png', { x: 130, y: 342, width: 240 }),
        node({ var: 'model_wid', x: 250, y: 362 }),
        picture('common_bg2/title_bg.png', { y: 26, x: 130, width: 240 }),
        text.title('', { var: 'lb_item_name', x: 140, y: 26, width: 220, height: 58, wrap: true }),
        picture('rsl_img/jiugong62.png', { var: 'img_bg2', x: 30, y: 400, width: 440, height: 190 }, '24,24,24,24'),
        text.onWell('', { var: 'lb_desc', x: 50, y: 412, width: 400, align: 'left', wrap: true }),
        picture('rsl_img/fenge3.png', { var: 'img_line', x: 50, y: 478, width: 400 }, '0,1,0,1'),
        text.enough('', { var: 'lb_attr0', x: 50, y: 488, leading: 4, align: 'left' }),
        text.enough('', { var: 'lb_attr1', x: 260, y: 488, leading: 4, align: 'left' }),
      ],
    },
  ),
)
