import { mainButton, node, picture, text, well } from '../../kit/scene'

/** A fixed part of a wait, for gems or free after an ad. */
export default node(
  { width: 502, height: 360 },
  well(
    { y: 10, width: 502, height: 130 },
    text.large('', { var: 'desc_label', x: 20, width: 462, height: 130, wrap: true, size: 26, leading: 10 }),
  ),
  node({ var: 'box_item', x: 57, y: 176, width: 128, height: 36 }),
  mainButton({ var: 'dirc_btn', x: 7, y: 223 }),
  {
    type: 'button',
    var: 'free_btn',
    skin: 'rsl_img/btn1-2.png',
    x: 267,
    y: 223,
    children: [
      picture('rsl_img/video.png', { var: 'img_video', x: 22, y: 18 }),
      picture('', { var: 'img_text', centerX: 14, centerY: 0 }),
    ],
  },
  text.note('', { var: 'lbl_tips', y: 312, width: 502, height: 28, size: 20 }),
  {
    type: 'button',
    var: 'btn_jump',
    x: 281,
    y: 168,
    width: 200,
    height: 48,
    labelSize: 22,
    labelColor: '#1c6fc4',
  },
)
