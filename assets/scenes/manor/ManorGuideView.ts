import { dialogCloseButton, node, picture, text } from '../../kit/scene'

/** The foreman stands on the screen's lower edge. */
export default node(
  { width: 750, height: 1334, touch: 'through' },
  node(
    { var: 'img_bg', y: 934, width: 750, height: 400 },
    picture('res/icon/manor/speech.png', { x: 254, y: -70 }),
    picture('res/icon/manor/foreman.png', { x: -14 }),
    dialogCloseButton({ var: 'btn_close', right: 0, top: -92 }),
    text.name('', { var: 'lab_desc', x: 300, y: -48, width: 412, height: 164, align: 'left', wrap: true, leading: 8 }),
    text.note('', { var: 'lab_close', x: 300, y: 124, width: 374, height: 34, align: 'right' }),
    picture('rsl_img/arrow_down.png', { var: 'img_next', x: 680, y: 126 }),
  ),
)
