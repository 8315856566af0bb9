import { dialogCloseButton, ground, node, picture, text, well } from '../../kit/scene'

const way = (name: string) =>
  picture('mini_main_icon/icon_gem_s.png', { var: name, y: 366, width: 72, height: 78, visible: false })

/** An item with its name and description, and below it the features that yield it. */
export default node(
  { width: 750, height: 1334, touch: 'through' },
  node(
    { var: 'main_wid', width: 750, height: 1334 },
    // As wide as the places of the icons ask for; the frame is narrower.
    node(
      { var: 'box_panel', width: 732, height: 486, centerX: 0 },
      node(
        { left: 86, right: 86, top: 0, bottom: 0, touch: 'solid' },
        ground('common_bg2/bg.png', '188,170,193,104'),
        dialogCloseButton({ var: 'btn_close', right: -11, top: -9 }),
      ),
      node({ var: 'item_wid', x: 122, y: 46, width: 98, height: 100 }),
      text.name('', { var: 'lb_item_name', x: 238, y: 46, width: 350, height: 98, align: 'left', wrap: true }),
      well(
        { x: 116, y: 160, width: 500, height: 132 },
        text.note('', { var: 'lb_desc', x: 18, y: 8, width: 464, height: 116, align: 'left', wrap: true }),
      ),
      node(
        { var: 'box_get', x: 260, y: 304, width: 212, height: 50 },
        picture('rsl_img/sign.png', { width: 212, height: 54 }, '0,34,0,34'),
        text.title('', { var: 'lb_get_title', width: 212, height: 48 }),
      ),
      ...['icon0', 'icon1', 'icon2', 'icon3'].map(way),
      {
        type: 'list',
        var: 'icon_list',
        x: 116,
        y: 366,
        width: 500,
        height: 78,
        direction: 'x',
        rows: 1,
        spaceX: 3,
        visible: false,
        cell: node({ width: 72, height: 78 }, picture('', { var: 'icon', width: 72, height: 78 })),
      },
    ),
  ),
)
