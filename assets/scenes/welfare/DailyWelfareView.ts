import { cardLink } from '../../kit/offers'
import { say } from '../../kit/recipe'
import { button, closeHint, node, picture, text } from '../../kit/scene'

const width = 750
const pictures = 'res/icon/daily_welfare'

/** The visitor sits on a small island at the left and speaks of its gift. */
export default node(
  { width, height: 1040 },
  picture(`${pictures}/bg.png`, { var: 'bg', width, height: 1040 }),
  picture(`${pictures}/title.png`, { y: 130, centerX: 0 }),
  node(
    { x: 376, y: 290, width: 340, height: 290, touch: 'solid' },
    picture(`${pictures}/bubble.png`),
    text.name(
      say('路过这里，捡到点好东西，送给你！', '路過這裡，撿到點好東西，送給你！', 'Look what I found! It is yours.'),
      {
        x: 28,
        y: 22,
        width: 284,
        height: 84,
        wrap: true,
        leading: 6,
      },
    ),
    node({ var: 'reward_bg', y: 124, width: 340, height: 100 }),
  ),
  {
    ...button({ var: 'btn_receive', x: 261, y: 770 }, { color: 'green' }),
    children: [picture('rsl_img/video.png', { var: 'img_radio', x: 34, y: 16 })],
  },
  text.free('', { var: 'tip', y: 858, width, height: 32 }),
  cardLink({ x: 245, y: 890 }, '#9be0ff'),
  ...closeHint('tip1', { y: 980 }),
)
