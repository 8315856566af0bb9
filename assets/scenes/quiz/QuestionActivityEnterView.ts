import { type Scene, say } from '../../kit/recipe'
import { button, card, medal, node, picture, rewardSlot, sign, text, well } from '../../kit/scene'
import { POSTER } from '../../quiz/land'
import { dailyBar } from '../../quiz/scenes'

const WIDTH = 658
const PLATE = ['rsl_img/pill.png', '21,22,21,22'] as const

const mode = (title: string, y: number, ...children: Scene[]) =>
  card(
    { x: 8, y, width: WIDTH, height: 260 },
    ...children,
    sign('', { x: 18, y: -20 }),
    text.title('', { var: title, x: 18, y: -20, width: 212, height: 48, size: 28, wrap: true }),
  )
const about = (name: string) =>
  text.note('', { var: name, x: 24, y: 40, width: WIDTH - 48, height: 62, align: 'left', wrap: true, leading: 4 })
const enter = (name: string, y: number, color: 'gold' | 'green') =>
  button({ var: name, x: 474, y, width: 168, height: 70 }, { color })

const poster = node(
  { x: 8, y: 4, ...POSTER },
  picture('res/icon/question_activity/poster.png'),
  picture(PLATE[0], { x: 14, y: 14, width: 210, height: 44 }, PLATE[1]),
  text.onDark('', { var: 'lbl_count_down', x: 24, y: 14, width: 190, height: 43, size: 21, wrap: true }),
  {
    type: 'button',
    var: 'btn_shop',
    x: 556,
    y: 10,
    width: 88,
    height: 95,
    children: [medal({}, 'question_activity/shop.png', say('商店', '商店', 'Shop'))],
  },
  picture(PLATE[0], { x: 10, y: 226, width: WIDTH - 20, height: 44 }, PLATE[1]),
  text.onDark('', { var: 'lbl_desc', x: 16, y: 226, width: WIDTH - 32, height: 43, size: 20, wrap: true }),
  {
    ...picture('rsl_img/sign.png', { var: 'img_matching', x: 119, y: 132, width: 420, height: 54 }, '0,34,0,34'),
    children: [text.title('', { var: 'lbl_matching', x: 30, width: 360, height: 48, size: 28 })],
  },
)

const challenge = mode(
  'lbl_challenge_title',
  322,
  about('lbl_challenge_desc'),
  well({ x: 16, y: 110, width: 446, height: 134 }),
  ...dailyBar(52, 172, 258),
  rewardSlot({ var: 'box_reward', x: 352, y: 127 }),
  enter('btn_challenge', 128, 'gold'),
  text.note('', { var: 'lbl_enter_count', x: 470, y: 204, width: 176, height: 32 }),
)

const champion = node(
  { var: 'box_first' },
  picture('arena/head_frame.png', { var: 'img_max_head_di', x: 16, y: 22 }),
  picture('', { var: 'img_max_head', x: 24, y: 30, width: 68, height: 68 }),
  picture('rsl_img/level.png', { x: 22, y: 90, width: 72, height: 24 }, '0,12,0,12'),
  text.count('', { var: 'lbl_max_lv', x: 24, y: 89, width: 68, height: 24, size: 17 }),
  text.name('', { var: 'lbl_max_name', x: 116, y: 48, width: 180, height: 38, align: 'left' }),
  {
    type: 'hbox',
    x: 116,
    y: 92,
    space: 6,
    children: [text.note('', { var: 'lbl_max_server' }), text.note('', { var: 'lbl_max_server_num' })],
  },
  text.onWood('', {
    var: 'lbl_endless_unlock_desc',
    x: 300,
    y: 42,
    width: 134,
    height: 50,
    size: 36,
    color: '#ffe06a',
    stroke: 7,
  }),
)

const endless = mode(
  'lbl_endless_title',
  616,
  node(
    { var: 'box_endless_unlock' },
    about('lbl_endless_server'),
    well(
      { x: 16, y: 110, width: 446, height: 134 },
      text.note('', { var: 'lbl_endless_max', x: 116, y: 14, width: 214, height: 32, align: 'left' }),
      text.large('', { var: 'lbl_none_first', x: 116, y: 52, width: 300, height: 48, align: 'left' }),
      champion,
    ),
    enter('btn_endless', 142, 'green'),
  ),
  well(
    { var: 'box_endless_lock', x: 16, y: 48, width: WIDTH - 32, height: 196 },
    picture('question_activity/endless.png', { x: 28, y: 38 }),
    picture('rsl_img/lock.png', { x: 216, y: 44 }),
    text.large('', { var: 'lbl_endless_lock', x: 264, y: 44, width: 330, height: 42, align: 'left' }),
    text.body('', { var: 'lbl_endless_lock_desc', x: 220, y: 98, width: 384, align: 'left', wrap: true, leading: 4 }),
  ),
)

export default node({ width: 674, height: 890 }, poster, challenge, endless)
