import { mainButton, node, otherButton, text, tickBox, well } from '../../kit/scene'

export default node(
  { width: 516, height: 303 },
  well(
    { y: 4, width: 516, height: 164 },
    {
      type: 'richText',
      var: 'rlb_desc',
      x: 20,
      y: 12,
      width: 476,
      height: 84,
      align: 'center',
      valign: 'middle',
    },
    tickBox({ var: 'btn_giveup', x: 84, y: 108, hitRect: [-10, -10, 370, 58] }, { var: 'img_gou', visible: false }),
    text.note('', { var: 'lbl_giveup', x: 132, y: 108, height: 40, touch: 'none' }),
  ),
  node({ var: 'box_price', x: 302, y: 180, width: 176, height: 36 }),
  otherButton({ var: 'btn_return', x: 12, y: 222 }),
  mainButton({ var: 'btn_confirm', x: 276, y: 222 }),
)
