import { dialogGround, dialogHead, mainButton, node, otherButton, text, tickBox, well } from '../../kit/scene'

/** A question or notice. Code sizes it by its text; all parts hang on the edges. */
export default node(
  { width: 560, height: 420 },
  dialogGround({ var: 'img_bg' }),
  well(
    { var: 'msg_bg', centerX: 0, y: 98, width: 500, height: 126 },
    text.large('', {
      var: 'lab_msg',
      centerX: 0,
      centerY: 0,
      width: 460,
      height: 60,
      leading: 12,
      align: 'left',
      wrap: true,
    }),
    node(
      { var: 'html_msg_box', centerX: 0, centerY: -5, width: 460, height: 60 },
      { type: 'richText', var: 'html_msg', width: 460, lineHeight: 36, align: 'center' },
    ),
  ),
  {
    type: 'hbox',
    var: 'no_tip_box',
    centerX: 0,
    bottom: 130,
    height: 38,
    space: 12,
    align: 'middle',
    visible: false,
    children: [
      tickBox({ var: 'img_gou_bg', hitRect: [-10, -10, 212, 56] }, { var: 'img_gou' }),
      text.body('', { var: 'lab_no_tip' }),
    ],
  },
  node({ var: 'left_money_box', left: 80, bottom: 130, width: 128, height: 36, visible: false }),
  node({ var: 'right_money_box', right: 80, bottom: 130, width: 128, height: 36, visible: false }),
  otherButton({ var: 'btn_left', left: 30, bottom: 40 }),
  mainButton({ var: 'btn_right', right: 30, bottom: 40 }),
  ...dialogHead(560),
)
