import { cardLink } from '../../kit/offers'
import { say } from '../../kit/recipe'
import { button, closeHint, dialogGround, node, picture, text } from '../../kit/scene'

const [width, height] = [750, 1130]
const pictures = 'res/icon/daily_welfare'
const greeting = say('捡到点好东西，\n送给你啦！', '撿到點好東西，\n送給你啦！', 'Look what I found for you!')

/** The visitor sits on its stump at the left and speaks of its gift. A tap on the light round the frame closes it. */
export default node(
  { width, height },
  picture(`${pictures}/bg.png`, { var: 'bg', width, height }),
  dialogGround({ left: 25, right: 25, top: 170, bottom: 130 }),
  picture(`${pictures}/stage.png`, { x: 43, y: 188 }),
  picture(`${pictures}/title.png`, { y: 204, centerX: 0 }),
  node(
    { x: 384, y: 320, width: 300, height: 260 },
    picture(`${pictures}/bubble.png`),
    text.body(greeting, { x: 28, y: 18, width: 244, height: 80, wrap: true, leading: 6 }),
    node({ var: 'reward_bg', y: 108, width: 300, height: 100 }),
  ),
  {
    ...button({ var: 'btn_receive', x: 261, y: 800 }, { color: 'green' }),
    children: [picture('rsl_img/video.png', { var: 'img_radio', x: 34, y: 16 })],
  },
  text.note('', { var: 'tip', y: 888, width, height: 32 }),
  cardLink({ x: 245, y: 916 }),
  closeHint('tip1', { y: 1030 }, { plate: 1 }),
)
