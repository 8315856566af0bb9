/*
 * Draws the pictures of the gift package pages: a title and a banner for each of five offers, some
 * gizmo icons, and the row, badges and progress lines of the level plan. An offer's title and
 * banner match because both entries name the same colour constant. Editing the constant recolours
 * both, while moving an offer to another constant means changing two entries.
 */
import {
  posterArt as art,
  banner,
  box,
  dot,
  drawing,
  fluent,
  gold,
  gradient,
  type PosterColors,
  posterTitle,
  soft,
  svgFile,
} from '../../kit/draw'
import { type Pictures, say } from '../../kit/recipe'

const folder = 'res/icon/gift_package'
const rose: PosterColors = ['#ffc2b0', '#e0506e']
const sky: PosterColors = ['#b5ecff', '#2f7fd8']
const leaf: PosterColors = ['#dcf7a0', '#2f9a5a']
const ember: PosterColors = ['#ffd27a', '#d8402c']
const violet: PosterColors = ['#f3c4ff', '#7a46cc']

/**
 * The dark disc is 2 larger and sits 2 lower than the rim, so their tops meet at y 3 and the dark
 * edge shows below, down to 73 against 69. That just fits the height of 74. The rim is passed as a
 * finished fill, the face as colours that get their gradient here.
 */
const levelBadge = (rim: string, face: string[]) =>
  drawing(72, 74, dot(36, 38, 35, '#4e2a12'), dot(36, 36, 33, rim, soft(2)), dot(36, 36, 27, gradient(face)))
/**
 * The ends are square (corner radius 0) and fill the full height, so copies can be stacked without
 * a notch. The plain line and the bar share one shape, with 3 of brown on either side of the
 * colour, and so cover each other exactly.
 */
const levelLine = (color: string) => drawing(22, 66, box(2, 0, 18, 66, 0, '#7a4a22'), box(5, 0, 12, 66, 0, color))

/** A row of a plan: the paid rewards lie on gold. */
const planRow = drawing(
  658,
  124,
  box(0, 4, 658, 120, 18, '#cfa768'),
  box(0, 0, 658, 120, 18, '#e2c592'),
  box(2, 2, 654, 116, 16, gradient(['#fffdf5', '#fff3d9'])),
  box(330, 5, 322, 110, 14, gradient(['#fff1b8', '#ffd772']), 'stroke="#f0b23e" stroke-width="2"'),
)

const pictures: Pictures = {
  [`${folder}/title_daily_gift.png`]: posterTitle(say('每日礼包', '每日禮包', 'Daily Packs'), rose),
  [`${folder}/title_level_invest.png`]: posterTitle(say('等级基金', '等級基金', 'Level Fund'), sky),
  [`${folder}/title_box_invest.png`]: posterTitle(say('宝箱基金', '寶箱基金', 'Chest Fund'), leaf),
  [`${folder}/title_time_limit.png`]: posterTitle(say('限时礼包', '限時禮包', 'Flash Sale'), ember),
  [`${folder}/title_continuous.png`]: posterTitle(say('连充豪礼', '連續儲值禮', 'Top-up Streak'), violet),

  [`${folder}/daily_gift_banner.png`]: banner(
    { colors: rose },
    art('balloon', 96, 628, 66, 12),
    art('wrapped-gift', 104, 430, 196, -12, 150),
    art('wrapped-gift', 200, 536, 146, 4),
    art('spiral-shell', 76, 630, 212, 14),
  ),
  [`${folder}/level_invest_banner.png`]: banner(
    { colors: sky },
    art('money-bag', 112, 440, 194, -10),
    art('trophy', 206, 548, 138, 5),
    art('spiral-shell', 80, 630, 212, 12),
  ),
  [`${folder}/box_invest_banner.png`]: banner(
    { colors: leaf },
    art(svgFile('chest-open'), 226, 540, 136),
    art('spiral-shell', 72, 426, 214, -14),
    art('hourglass-not-done', 84, 632, 208, 12),
  ),
  [`${folder}/time_limit_banner.png`]: banner(
    { colors: ember },
    art('red-envelope', 124, 448, 172, -16),
    art('alarm-clock', 196, 552, 134, 8),
    art('wrapped-gift', 88, 628, 210, 10, 200),
  ),
  [`${folder}/continuous_banner.png`]: banner(
    { colors: violet },
    art('spiral-calendar', 190, 548, 132, 7),
    art('money-bag', 108, 440, 196, -10),
    art('spiral-shell', 88, 622, 208, 12),
  ),

  [`${folder}/gizmo_daily_gift.png`]: fluent('wrapped-gift', { size: 96 }),
  [`${folder}/gizmo_level_invest.png`]: fluent('trophy', { size: 96 }),
  [`${folder}/gizmo_box.png`]: drawing(96, 96, art(svgFile('chest-closed'), 90, 48, 50)),

  [`${folder}/level_invest_bg.png`]: planRow,
  'gift_package/bg_active.png': levelBadge(gradient(gold), ['#f58a3c', '#d0501c']),
  'gift_package/bg_no_active.png': levelBadge(gradient(['#e4ded3', '#968d7f']), ['#9a8c7a', '#6f6252']),
  'gift_package/progress1.png': levelLine('#d9bf93'),
  'gift_package/progress1_bar.png': levelLine('#ffc93e'),
}
export default pictures
