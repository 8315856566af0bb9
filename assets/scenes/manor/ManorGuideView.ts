import { dialogCloseButton, dialogGround, node, picture, text } from '../../kit/scene'

/** The box keeps its taps; one beside it turns the page. */
export default node(
  { width: 750, height: 1334, touch: 'through' },
  node(
    { var: 'img_bg', x: 20, y: 820, width: 710, height: 372 },
    dialogGround(),
    dialogCloseButton({ var: 'btn_close', right: -11, top: -9 }),
    picture('res/icon/manor/foreman.png', { x: 30, y: 92 }),
    text.name('', { var: 'lab_desc', x: 224, y: 44, width: 440, height: 240, align: 'left', wrap: true, leading: 8 }),
    text.note('', { var: 'lab_close', x: 224, y: 292, width: 440, height: 34, align: 'right' }),
  ),
)
