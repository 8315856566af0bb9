import { type Scene, say } from '../../kit/recipe'
import { label, node, picture } from '../../kit/scene'
import { DAY_CARD, openingPage } from '../../opening/scenes'

const [COLUMNS, SPACE, LAST] = [3, 14, 7]
const { height } = DAY_CARD

function dayCard(day: number): Scene {
  const width = day === LAST ? DAY_CARD.wide : DAY_CARD.width
  const [column, row] = [(day - 1) % COLUMNS, Math.floor((day - 1) / COLUMNS)]
  const reward = { x: width / 2 - 49, y: 66 }
  return {
    type: 'button',
    var: `btn_get_${day}`,
    x: 8 + column * (DAY_CARD.width + SPACE),
    y: 280 + row * (height + 22),
    width,
    height: height + 4,
    children: [
      picture('', { var: `img_paper_${day}` }),
      picture(
        'kaifu_activity/select.png',
        { var: `select_${day}`, x: -5, y: -5, width: width + 10, height: height + 14 },
        '23,23,23,23',
      ),
      label('onWood', '', {
        var: `lb_day_${day}`,
        y: 6,
        width,
        height: 42,
        size: 26,
        color: '#fef26f',
        strokeColor: '#612812',
      }),
      node({ var: `item_wid_${day}`, ...reward, width: 98, height: 100 }),
      picture('poster/claimed.png', { var: `sp_sign_${day}`, ...reward, touch: 'none' }),
      label('onWood', '', { var: `lb_sign_${day}`, y: 176, width, height: 40 }),
    ],
  }
}

export default openingPage(
  4,
  say('天天来签到，好礼送不停！', '天天來簽到，好禮送不停！', 'Come every day:\nthere is a gift for you!'),
  ...Array.from({ length: LAST }, (_, place) => dayCard(place + 1)),
)
