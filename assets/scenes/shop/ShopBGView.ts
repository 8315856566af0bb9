import { closeButton, closeHint, node, picture, tab, windowGround, windowPart } from '../../kit/scene'

/** A market stall: sign and awning, the counter with the player's money, the goods, and tabs below. */
export default node(
  { width: 750, height: 1334, touch: 'through' },
  node({ var: 'box1', width: 750, height: 60 }),
  node({ var: 'box2', y: 1260, width: 750, height: 74 }),
  ...[0, 1, 2, 3, 4].map(i => tab({ var: `btn_tab_${i}`, x: 46 + 132 * i, y: 1174, width: 130 })),
  windowGround({ x: 12, y: 140, width: 726, height: 1042 }),
  node({ var: 'box_child', x: 55, y: 284, width: 640, height: 861 }),
  windowPart('res/icon/shop/counter.png', { x: 4, y: 204 }),
  windowPart('res/icon/shop/awning.png', { y: 60 }),
  windowPart('common_bg/title_bg.png', { x: 157, y: 26 }),
  node(
    { x: 245, y: 38, width: 260, height: 60 },
    picture('res/icon/title_font/shop.png', { var: 'img_title', centerX: 0, centerY: 0 }),
  ),
  closeButton({ var: 'btn_close', x: 670, y: 30 }),
  ...closeHint('lb_tips', { y: 1270 }),
)
