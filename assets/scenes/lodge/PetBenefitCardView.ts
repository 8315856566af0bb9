/*
 * Lays out a benefit card offer: banner, list of benefits, two reward cards, then the time and the
 * purchase. The foot holds several states in one place: lbl_get and btn_left both start at 908,
 * and lbl_discount_time lies exactly over lbl_time, so code has to choose which of them show.
 */
import { outlines } from '../../../src/declarations/presentation'
import { type Scene, say } from '../../kit/recipe'
import { button, card, node, POSTER, picture, posterBanner, posterWords, text, well } from '../../kit/scene'

/**
 * Set after posterWords is spread, so it replaces any text given there.
 */
const slogan = say(
  '放下篮子，让它自己去狩猎！',
  '放下籃子，讓它自己去狩獵！',
  'Put your feet up and let the trap do the work!',
)

/**
 * name becomes the var of the box for the rewards and title that of the label above it. The cards
 * are 168 high and start at 464 and 650, which leaves 18 between them.
 */
const rewards = (name: string, y: number, title: string) =>
  card(
    { x: 8, y, width: 658, height: 168 },
    picture('poster/row_head.png', { x: 2, y: 2, width: 654, height: 46 }, '0,24,0,24'),
    text.name('', { var: title, y: 4, width: 658, height: 42 }),
    node({ var: name, x: 18, y: 58, width: 622, height: 100 }),
  )

/**
 * img_discount comes last and so lies over the button, hence its touch none. The red bar at 943
 * strikes through the old price, whose middle is at 944; its 88 width is fixed and does not follow
 * the text.
 */
export default node(
  { width: POSTER.width, height: POSTER.height },
  posterBanner('res/icon/lodge/card_banner.png', { ...posterWords({}), text: slogan } as Scene),
  well(
    { x: 8, y: 274, width: 658, height: 174 },
    {
      type: 'list',
      var: 'list_desc',
      x: 36,
      y: 18,
      width: 590,
      height: 138,
      columns: 1,
      direction: 'y',
      cell: node(
        { width: 590, height: 46 },
        { type: 'richText', var: 'rlb_benefit', width: 590, height: 46, valign: 'middle' },
      ),
    },
  ),
  rewards('box_buy_item', 464, 'lbl_buy_reward1'),
  rewards('box_daily', 650, 'lbl_every_day1'),
  text.name('', { var: 'lbl_time', y: 850, width: 674, height: 44 }),
  text.enough('', { var: 'lbl_get', y: 908, width: 674, height: 78, size: 32 }),
  {
    ...button({ var: 'btn_left', x: 207, y: 908, width: 260 }),
    children: [text.onWood('', { var: 'lbl_price', width: 260, height: 70, size: 34, strokeColor: outlines.gold })],
  },
  node(
    { var: 'img_discount', touch: 'none' },
    text.short('', { var: 'lbl_discount_time', y: 850, width: 674, height: 44 }),
    text.note('', { var: 'lbl_old_price', x: 90, y: 922, width: 100, height: 44, size: 28 }),
    picture('rsl_img/bar-red.png', { x: 96, y: 943, width: 88, height: 4 }, '0,10,0,10'),
    picture('shop/add_bg.png', { x: 480, y: 906 }),
    text.onWood(say('特惠', '特惠', 'Sale'), {
      x: 480,
      y: 906,
      width: 76,
      height: 74,
      size: 22,
      strokeColor: outlines.red,
    }),
  ),
)
