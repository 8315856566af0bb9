import type { Scene } from './recipe'
import { button, columnHeads, levelTrack, node, type Place, picture, text } from './scene'
import { POSTER, posterBanner, posterWords, rewardSlot } from './scene/poster'

/** Words that lead to the benefit cards, below a button that plays a video. */
export const cardLink = (place: Place): Scene => ({
  type: 'button',
  var: 'btn_jump',
  width: 260,
  height: 56,
  labelSize: 24,
  labelColor: '#1c6fc4',
  ...place,
})

const ROW = { width: 658, height: 130 }

/** The levels hang on one line, which fills as far as the player has come. */
const planRow = node(
  ROW,
  picture('res/icon/gift_package/level_invest_bg.png', { var: 'img_bg', y: 4 }),
  ...levelTrack(ROW.height),
  rewardSlot({ var: 'box_normal', x: 172, y: 14 }),
  rewardSlot({ var: 'box_advanced0', x: 384, y: 14 }),
  rewardSlot({ var: 'box_advanced1', x: 496, y: 14 }),
)

/** The page of an investment plan. */
export const investPage = (banner: string): Scene =>
  node(
    { width: POSTER.width, height: POSTER.height },
    posterBanner(banner, posterWords({ var: 'lb_tips', y: 104, width: 380, height: 72, valign: 'top' }), {
      ...button({ var: 'btn_recharge', x: 24, y: 180, width: 190 }, { size: 'medium' }),
      children: [text.onWood('', { var: 'lb_price', width: 190, height: 54, size: 30, strokeColor: '#96500f' })],
    }),
    columnHeads(270, ['lb_level', 0, 140], ['lb_normal', 140, 162], ['lb_advance', 330, 318]),
    {
      type: 'list',
      var: 'list_plan',
      x: 8,
      y: 324,
      width: ROW.width,
      height: 608,
      direction: 'y',
      columns: 1,
      cell: planRow,
    },
    button({ var: 'btn_get', x: 223, y: 942 }, { color: 'green' }),
  )
