import { button, card, node, picture, text, well } from '../../kit/scene'

const width = 674
/** Cards keep this from the window's frame. */
const margin = 10
const inner = width - 2 * margin
/** Of the chapter's reward. */
const action = { x: 518, y: 32 }

/** The chapter's reward, the monster that waits, what it brings and the button to fight. */
export default node(
  { width, height: 850 },
  card(
    { x: margin, width: inner, height: 112 },
    node({ var: 'chapter_root', x: 16, y: 16, width: 270, height: 80 }),
    ...[1, 2, 3].map(part => text.body('', { var: `chapter_lab_${part}`, y: 40, height: 32, valign: 'middle' })),
    text.body('', { var: 'end_lab', y: 40, width: inner, height: 32, align: 'center', valign: 'middle' }),
    button({ var: 'receive_btn', ...action, visible: false }, { color: 'green', size: 'small' }),
    {
      ...picture(
        'rsl_img/plate.png',
        { var: 'img_not_yet', ...action, width: 120, height: 50, visible: false },
        '20,22,24,22',
      ),
      children: [text.onWell('', { var: 'lab_not_yet', width: 120, height: 46, size: 20 })],
    },
  ),
  node(
    { y: 128, width, height: 452 },
    picture('', { var: 'bg', width, height: 452 }),
    node(
      { x: 177, y: -12, width: 320, height: 56, touch: 'none' },
      picture('rsl_img/sign.png', { width: 320, height: 60 }, '0,34,0,34'),
      text.title('', { var: 'title_lab', width: 320, height: 54 }),
    ),
    text.free('', { var: 'name_lab', y: 390, width, height: 32, size: 26 }),
    node(
      { var: 'attr_bg', x: 117, y: 428, width: 440, height: 36, touch: 'none', visible: false },
      picture('rsl_img/dark.png', { width: 440, height: 36 }, '14,14,14,14'),
      text.gain('', { var: 'attr_sub_lab', width: 440, height: 36 }),
    ),
  ),
  well(
    { x: margin, y: 594, width: inner, height: 160 },
    text.note('', { var: 'pass_title', y: 6, width: inner, height: 34 }),
    node({ var: 'pass_root', y: 46, width: inner - 20, height: 100 }),
  ),
  button({ var: 'attack_btn', x: 223, y: 768 }, { color: 'gold' }),
)
