/*
 * Lays out a small confirmation with a name, a line of text, icon and value, and two buttons. The
 * hbox places its parts by their widths and is centred, so the line stays in the middle whatever
 * the length of its texts.
 */
import { mainButton, node, otherButton, picture, text, well } from '../../kit/scene'

export default node(
  { width: 475, height: 261 },
  well({ y: -6, width: 475, height: 164 }, text.large('', { var: 'lbl_name', y: 22, width: 475, height: 48 }), {
    type: 'hbox',
    centerX: 0,
    y: 90,
    space: 10,
    align: 'middle',
    children: [
      text.body('', { var: 'lbl_desc' }),
      picture('', { var: 'img_icon', width: 36, height: 36 }),
      text.name('', { var: 'lbl_value' }),
    ],
  }),
  otherButton({ var: 'btn_return', x: 8, y: 178, width: 216 }),
  mainButton({ var: 'btn_confirm', x: 251, y: 178, width: 216 }),
)
