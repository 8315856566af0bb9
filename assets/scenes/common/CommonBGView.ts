import type { Scene } from '../../kit/recipe'
import { closeButton, closeHint, helpButton, node, picture, tab, windowGround, windowPart } from '../../kit/scene'

/** The title board's picture has its ribbons reach 50 over on both sides; `lower` is the height of what stands on it. */
const board = (skin: string, suffix: string, y: number, lower: number, visible: boolean): Scene =>
  node(
    { var: `title_bg${suffix}`, x: 157, y, width: 436, visible },
    windowPart(skin),
    node(
      { x: 88, y: 12 + lower, width: 260, height: 60 },
      picture('', { var: `img_title${suffix}`, centerX: 0, centerY: 0 }),
    ),
    helpButton({ var: `btn_tip${suffix}`, x: 401, y: 20 + lower, width: 48, height: 51, visible: false }),
  )

const icons = 'res/icon/common_bg_view_icon'

/** The window round the tabs of a feature. Code moves its parts apart by the height of the content. */
export default node(
  { width: 750, height: 1334, touch: 'through' },
  node(
    { var: 'box_tab_btn', y: 904, width: 750, height: 82 },
    // Clear of the frame's round corners.
    ...[0, 1, 2, 3, 4].map(i => tab({ var: `btn_tab_${i}`, x: 46 + 132 * i, width: 130 })),
  ),
  windowGround({ var: 'all_bg', x: 12, y: 471, width: 726, height: 440 }),
  windowPart(`${icons}/bg_frame_2.png`, { var: 'bg_frame_2', x: 260, y: 890, pivotY: 18 }),
  picture(`${icons}/bg_frame_1.png`, { var: 'bg_frame_1', x: 95, y: 451, pivotY: 24 }),
  node({ var: 'box_child', x: 38, y: 528, width: 674, height: 332 }),
  board('common_bg/title_bg.png', '', 413, 0, true),
  board('res/icon/fight_pet/title_bg.png', '_fightpet', 335, 78, false),
  board('res/icon/kaifu_rank/title.png', '_kaifu_rank', 330.5, 82.5, false),
  closeButton({ var: 'btn_close', x: 670, y: 423 }),
  closeHint('lb_tips', { y: 991 }),
)
