import { dialogCloseButton, dialogGround, helpButton, node, picture, text } from '../../kit/scene'

/** The frame round the content of a dialog; code sizes it. */
export default node(
  { width: 560, height: 420 },
  dialogGround({ var: 'img_bg' }),
  picture('res/icon/common_bg_view_icon/title_bg_4.png', { var: 'title_bg_2', y: 40, width: 420, centerX: 0 }),
  node({ var: 'box_child', left: 30, right: 30, top: 90, bottom: 30 }),
  node(
    { y: 26, width: 360, height: 58, centerX: 0 },
    picture('common_bg2/title_bg.png', { var: 'title_bg', centerX: 0 }),
    text.title('', { var: 'lab_title', width: 240, height: 58, centerX: 0 }),
    // Code places the button right at the end of the title; this is the gap between them.
    node({ x: 8 }, helpButton({ var: 'btn_tip', x: 240, y: 7, width: 44, height: 47, visible: false })),
  ),
  dialogCloseButton({ var: 'btn_close', right: -11, top: -9 }),
)
