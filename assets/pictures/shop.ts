/*
 * Draws a market stall, its goods card and badges, three posters and a guide to buying credit.
 * `poster` lays down frame, light, art and title in a fixed order, and the posters supply only
 * width, colours, words and art. Pictures with words are redrawn for the language asked for,
 * through `worded` or, in the guide, by a function of the language. Shapes used more than once,
 * such as the coin and the shell, are made once and shared.
 */
import {
  box,
  button,
  captionStyle,
  centred,
  dialogFrame,
  dialogTitle,
  dot,
  drawing,
  fitted,
  fluent,
  glowing,
  gold,
  gradient,
  group,
  ink,
  line,
  path,
  place,
  plank,
  plaque,
  raised,
  rays,
  rosette,
  soft,
  sparkle,
  svgFile,
  textPicture,
  worded,
} from '../kit/draw'
import { type Drawing, type Language, type Pictures, say, type Words } from '../kit/recipe'

/**
 * Odd, so that the red stripes, which have the even indexes, stand at both ends.
 */
const STRIPES = 11

/** Striped canvas that slopes towards the buyer and ends in tongues. */
function awning(w: number): Drawing {
  // The canvas slopes down to `fold`, hangs straight to `hem`, and its tongues then round off 26
  // lower, at 148, which leaves room for the shadow within the height of 160.
  const [inset, fold, hem] = [44, 98, 122]
  // Widths of a stripe at the pole and at the fold. With w = 750 they are 662 / 11 ≈ 60.2 and 742
  // / 11 ≈ 67.5, so the awning widens towards the viewer. The 8 taken off leaves 4 units at either
  // side for the outline.
  const [top, bottom] = [(w - 2 * inset) / STRIPES, (w - 8) / STRIPES]
  const stripes = Array.from({ length: STRIPES }, (_, i) => {
    const [a, b] = [inset + i * top, 4 + i * bottom]
    const [light, base, dark] = i % 2 ? ['#fffdf2', '#fdeecb', '#e8cc98'] : ['#ff8a66', '#ec5540', '#bf3428']
    // The arc runs back by exactly one stripe with half of that as its radius, so it forms a half
    // ellipse that meets the left edge.
    const tongue = `M${b},${fold} h${bottom} V${hem} a${bottom / 2},26 0 0 1 ${-bottom},0Z`
    const edge = `stroke="${ink}" stroke-width="2.5" stroke-linejoin="round"`
    return (
      path(tongue, gradient([dark, base, base]), edge) +
      path(`M${a},8 h${top} L${b + bottom},${fold} H${b}Z`, gradient([dark, base, light]), edge)
    )
  })
  // Drawn after the stripes to hide their upper edges, which begin at y 8, halfway down the pole.
  // It sticks out 16 beyond the canvas at both ends.
  const pole = box(inset - 16, 0, w - 2 * inset + 32, 16, 8, gradient(gold), `stroke="${ink}" stroke-width="2"`)
  return drawing(w, 160, group(raised(6, 0.45), ...stripes), group(soft(1.6), pole))
}

/** The counter: money lies at its left, wares at its right. */
const counter = drawing(
  742,
  76,
  group(raised(4), place(plank(742, 60, 14), 0, 8)),
  ...['red-apple', 'cheese-wedge', 'grapes', 'leafy-green', 'watermelon'].map((name, i) =>
    fitted(fluent(name), 56, 470 + 56 * i, 35),
  ),
)

/**
 * The strip at the foot has to match the sheet beneath it: both span 7 to 197, end at y 272 and
 * have corners of 18. If one changes alone, the strip sticks out of the rounded corners.
 */
const goodsCard = drawing(
  204,
  280,
  box(5, 8, 194, 270, 20, '#cfa768'),
  box(5, 4, 194, 270, 20, '#e2c592'),
  box(7, 6, 190, 266, 18, gradient(['#fffdf5', '#fff3d9'])),
  rays(102, 78, 92, 14, '#ffd873'),
  glowing(102, 78, 74, '#ffe9a8'),
  path('M7,196 H197 V254 a18,18 0 0 1 -18,18 H25 a18,18 0 0 1 -18,-18Z', gradient(['#ecd5a8', '#f6e2b9'])),
)

/**
 * The text is centred on y 17, the middle of the plaque that starts at 1 and is 32 high, not on
 * the middle of the whole picture.
 */
const double = worded(say('首充双倍', '首儲雙倍', 'First ×2'), text =>
  drawing(
    112,
    38,
    place(plaque(110, 32, ['#f9786a', '#cf3226'], 12), 1, 1),
    centred(text, 56, 17, { size: 20, fill: '#fff6c8', outline: '#8f231e' }),
  ),
)

/** Stands left of a title; mirrored, right of it. */
const vine = drawing(
  170,
  36,
  line('M4,18 H150', '#cfa768', 3),
  ...[96, 122].flatMap(x =>
    [-1, 1].map(side =>
      path(
        `M${x + 14},18 q-6,${side * 14} -24,${side * 13} q4,${side * -13} 24,${side * -13}Z`,
        gradient(['#8bd845', '#4fae28']),
        'stroke="#2f7a1c" stroke-width="1.5" stroke-linejoin="round"',
      ),
    ),
  ),
  dot(156, 18, 8, gradient(gold), 'stroke="#b4641a" stroke-width="1.5"'),
)

const coin = fluent('coin')
/**
 * These are x, y and size. The order counts too, as later coins cover earlier ones.
 */
const coinSpots = [
  [58, 206, 66],
  [104, 222, 72],
  [252, 212, 68],
  [206, 226, 72],
  [156, 232, 62],
  [46, 84, 44],
  [262, 62, 50],
] as const

/** A picture in a golden frame: rays from its left half, a lettered title in its right. */
const poster = (width: number, colors: string[], words: Words, titleY: number, ...art: string[]) =>
  worded(words, (text, language) => {
    const style = { size: 64, fill: ['#fffbe0', '#ffe06a', '#ffab2e'], outline: '#5a2a10', stroke: 10, shadow: 3 }
    // The title gets half the poster's width and is placed 16 left of the middle, so with 602 it
    // runs from 285 to 586 and stays clear of the frame.
    const title = textPicture(text, { ...style, font: language === 'en' ? 'digits' : 'title' }, width / 2, 90)
    // The rays are larger than the panel, so they go into a nested `svg`, which clips what leaves
    // it. Its own origin at 10,10 shifts them as well: with a width of 602 the centre at 150.5,130
    // ends up at 160.5,140.
    const light = rays(width / 4, 130, 330, 18) + glowing(width / 4, 130, 150)
    return drawing(
      width,
      272,
      box(0, 0, width, 272, 22, ink),
      group(soft(2), box(2, 2, width - 4, 268, 20, gradient(gold))),
      box(8, 8, width - 16, 256, 15, gradient(colors)),
      `<svg x="10" y="10" width="${width - 20}" height="252">${light}</svg>`,
      ...art,
      sparkle(84, 44, 12),
      sparkle(width - 42, 40, 10),
      place(title, width / 2 - 16, titleY),
    )
  })

/**
 * The three coins at the chest form a small pile: two at y 108, then the middle one at 90, drawn
 * over them. The coins of `coinSpots` come after and lie in front.
 */
const coinPoster = poster(
  602,
  ['#49c2b5', '#1f7f8c'],
  say('金币满仓', '金幣滿倉', 'Coins Galore'),
  50,
  fitted(svgFile('chest-open'), 214, 156, 132),
  ...[126, 186, 156].map((x, i) => fitted(coin, 66, x, i < 2 ? 108 : 90)),
  ...coinSpots.map(([x, y, size]) => fitted(coin, size, x, y)),
)

const shell = fluent('spiral-shell')
/**
 * The sand is drawn for this width only: its sides at 8 and 390, its foot at 264 and its corners
 * of 15 are those of the panel that `poster` makes from 398.
 */
const shellPoster = poster(
  398,
  ['#62bdf5', '#2470c4'],
  say('海之馈赠', '海之饋贈', 'Fresh Catch'),
  52,
  path(
    'M8,200 Q110,176 210,204 T390,196 V249 a15,15 0 0 1 -15,15 H23 a15,15 0 0 1 -15,-15Z',
    gradient(['#ffe9b0', '#eec778']),
  ),
  fitted(fluent('otter'), 176, 100, 142),
  fitted(fluent('coral'), 84, 340, 186),
  fitted(fluent('crab'), 64, 286, 226),
  fitted(shell, 72, 216, 204),
  fitted(shell, 50, 166, 230),
  fitted(shell, 44, 352, 236),
)

const baitPoster = poster(
  602,
  ['#8fd160', '#2f8a45'],
  say('美味诱饵', '美味誘餌', 'Tasty Bait'),
  50,
  fitted(fluent('basket'), 190, 150, 132),
  fitted(fluent('rabbit'), 104, 252, 204),
  fitted(fluent('watermelon'), 84, 62, 208),
  fitted(fluent('green-apple'), 64, 128, 226),
  fitted(fluent('strawberry'), 54, 180, 232),
)

const guideTitle = say('充值指引', '儲值指引', 'How to Top Up')
const guideSteps = [
  say('1. 点击下方按钮，复制角色ID', '1. 點擊下方按鈕，複製角色ID', '1. Copy your ID with the button below.'),
  say('2. 联系客服并发送角色ID', '2. 聯絡客服並傳送角色ID', '2. Send it to customer service.'),
  say('3. 按客服的指引完成充值', '3. 依客服的指引完成儲值', '3. Follow the steps in their reply.'),
]

/**
 * Picks its texts by language itself, because it needs four of them and `worded` takes one set of
 * words. The steps stand 46 apart, at y 252, 298 and 344, and each is drawn as one centred text,
 * so long wording needs checking against the width of 560.
 */
const guide = (language: Language) =>
  drawing(
    560,
    520,
    place(dialogFrame(560, 520)),
    place(dialogTitle(300), 130, 26),
    centred(guideTitle[language], 280, 54, { size: 30, fill: '#FCE8D5' }),
    fitted(shell, 120, 280, 156),
    ...guideSteps.map((step, i) => centred(step[language], 280, 252 + 46 * i, { size: 24, fill: '#745246' })),
  )

const pictures: Pictures = {
  'shop/bg1.png': goodsCard,
  'shop/add_bg.png': rosette(['#ff8a66', '#dc4232', '#8f231e']),
  'shop/double.png': double,
  'shop/title1.png': vine,
  'res/icon/shop/awning.png': awning(750),
  'res/icon/shop/counter.png': counter,
  'res/icon/shop/coins.png': coinPoster,
  'res/icon/shop/bait.png': baitPoster,
  'res/icon/shop/shells.png': shellPoster,
  'res/icon/recharge_guide/bg.png': guide,
  'res/icon/recharge_guide/btn.png': worded(say('复制ID', '複製ID', 'Copy ID'), text =>
    drawing(228, 78, place(button('gold', 228, 78)), centred(text, 114, 35, captionStyle(30))),
  ),
}
export default pictures
