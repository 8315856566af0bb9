import {
  box,
  button,
  captionStyle,
  centred,
  dialogFrame,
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
  soft,
  sparkle,
  svgFile,
  textPicture,
  worded,
} from '../kit/draw'
import { type Drawing, type Language, type Pictures, say } from '../kit/recipe'

const STRIPES = 11

/** Striped canvas that slopes towards the buyer and ends in tongues. */
function awning(w: number): Drawing {
  const [inset, fold, hem] = [44, 98, 122]
  const [top, bottom] = [(w - 2 * inset) / STRIPES, (w - 8) / STRIPES]
  const stripes = Array.from({ length: STRIPES }, (_, i) => {
    const [a, b] = [inset + i * top, 4 + i * bottom]
    const [light, base, dark] = i % 2 ? ['#fffdf2', '#fdeecb', '#e8cc98'] : ['#ff8a66', '#ec5540', '#bf3428']
    const tongue = `M${b},${fold} h${bottom} V${hem} a${bottom / 2},26 0 0 1 ${-bottom},0Z`
    const edge = `stroke="${ink}" stroke-width="2.5" stroke-linejoin="round"`
    return (
      path(tongue, gradient([dark, base, base]), edge) +
      path(`M${a},8 h${top} L${b + bottom},${fold} H${b}Z`, gradient([dark, base, light]), edge)
    )
  })
  const pole = box(inset - 16, 0, w - 2 * inset + 32, 16, 8, gradient(gold), `stroke="${ink}" stroke-width="2"`)
  return drawing(w, 160, group(raised(6, 0.45), ...stripes), group(soft(1.6), pole))
}

/** The counter: money lies at its left, wares at its right. */
const counter = drawing(
  742,
  76,
  group(raised(4), place(plank(742, 60, 14), 0, 8)),
  ...['amphora', 'honey-pot', 'basket', 'scroll', 'wrapped-gift'].map((name, i) =>
    fitted(fluent(name), 56, 470 + 56 * i, 35),
  ),
)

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

function rosette(size: number): Drawing {
  const middle = size / 2
  const points = Array.from({ length: 28 }, (_, i) => {
    const [angle, r] = [(i * Math.PI) / 14, middle - (i % 2 ? 8 : 3)]
    return `${middle + r * Math.sin(angle)},${middle - 1 + r * Math.cos(angle)}`
  })
  const edge = 'stroke="#8f231e" stroke-width="2" stroke-linejoin="round"'
  return drawing(size, size, group(soft(1.6), path(`M${points.join('L')}Z`, gradient(['#ff8a66', '#dc4232']), edge)))
}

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
const coinSpots = [
  [58, 206, 66],
  [104, 222, 72],
  [252, 212, 68],
  [206, 226, 72],
  [156, 232, 62],
  [46, 84, 44],
  [262, 62, 50],
] as const

const coinPoster = worded(say('金币满仓', '金幣滿倉', 'Coins Galore'), (text, language) => {
  const font = language === 'en' ? 'digits' : 'title'
  const fill = ['#fffbe0', '#ffe06a', '#ffab2e']
  const title = textPicture(text, { font, size: 64, fill, outline: '#5a2a10', stroke: 10, shadow: 3 }, 300, 90)
  return drawing(
    602,
    272,
    box(0, 0, 602, 272, 22, ink),
    group(soft(2), box(2, 2, 598, 268, 20, gradient(gold))),
    box(8, 8, 586, 256, 15, gradient(['#49c2b5', '#1f7f8c'])),
    `<svg x="10" y="10" width="582" height="252">${rays(146, 130, 330, 18)}${glowing(146, 130, 150)}</svg>`,
    fitted(svgFile('chest-open'), 214, 156, 132),
    ...[126, 186, 156].map((x, i) => fitted(coin, 66, x, i < 2 ? 108 : 90)),
    ...coinSpots.map(([x, y, size]) => fitted(coin, size, x, y)),
    sparkle(84, 44, 12),
    sparkle(280, 140, 9),
    sparkle(560, 40, 10),
    place(title, 286, 50),
  )
})

const guideTitle = say('充值指引', '儲值指引', 'How to Top Up')
const guideSteps = [
  say('1. 点击下方按钮，复制角色ID', '1. 點擊下方按鈕，複製角色ID', '1. Copy your ID with the button below.'),
  say('2. 联系客服并发送角色ID', '2. 聯絡客服並傳送角色ID', '2. Send it to customer service.'),
  say('3. 按客服的指引完成充值', '3. 依客服的指引完成儲值', '3. Follow the steps in their reply.'),
]

const guide = (language: Language) =>
  drawing(
    560,
    520,
    place(dialogFrame(560, 520)),
    centred(guideTitle[language], 280, 66, { size: 34, fill: '#745246' }),
    fitted(fluent('spiral-shell'), 120, 280, 156),
    ...guideSteps.map((step, i) => centred(step[language], 280, 252 + 46 * i, { size: 24, fill: '#745246' })),
  )

const pictures: Pictures = {
  'shop/bg1.png': goodsCard,
  'shop/add_bg.png': rosette(76),
  'shop/double.png': double,
  'shop/title1.png': vine,
  'res/icon/shop/awning.png': awning(750),
  'res/icon/shop/counter.png': counter,
  'res/icon/shop/coins.png': coinPoster,
  'res/icon/recharge_guide/bg.png': guide,
  'res/icon/recharge_guide/btn.png': worded(say('复制ID', '複製ID', 'Copy ID'), text =>
    drawing(228, 78, place(button('gold', 228, 78)), centred(text, 114, 35, captionStyle(30))),
  ),
}
export default pictures
