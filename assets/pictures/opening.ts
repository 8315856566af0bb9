/*
 * Makes the pictures for four tabs and for the day cards of a sign-in, as a table from picture
 * path to drawing. The fixed entries are set first, and the loops below then add a title, a banner
 * and a gizmo for every row of `tabs`, and a plain card for every pair in `papers`. Positions in
 * these arrays become the numbers in the paths, so changing the order of rows changes which
 * picture a path leads to.
 */
import {
  posterArt as art,
  banner,
  box,
  confetti,
  drawing,
  fluent,
  gradient,
  group,
  mix,
  type PosterColors,
  posterTitle,
  rosette,
  soft,
  sunburst,
  svgFile,
} from '../kit/draw'
import { within } from '../kit/draw/framed-land'
import { type Drawing, type Pictures, say, type Words } from '../kit/recipe'
import { DAY_CARD } from '../opening/scenes'

const folder = 'res/icon/kaifu_activity'
const chest = svgFile('chest-open')

/** The tabs by the numbers of their pictures. */
const tabs: [title: Words, colors: PosterColors, gizmo: string | Drawing, ...art: string[]][] = [
  [
    say('折扣商店', '折扣商店', 'Bargains'),
    ['#b8f5e4', '#1c9a98'],
    'label',
    art('label', 104, 436, 186, -14),
    art('shopping-cart', 196, 548, 140, 4),
    art('spiral-shell', 76, 632, 212, 12),
  ],
  [
    say('开服礼包', '開服禮包', 'Launch Packs'),
    ['#ffd0e6', '#c8408c'],
    'wrapped-gift',
    art('confetti-ball', 110, 610, 70, 10),
    art('wrapped-gift', 180, 520, 156, -6, 280),
    art('wrapped-gift', 100, 622, 200, 10),
  ],
  [
    say('开箱有礼', '開箱有禮', 'Chest Rush'),
    ['#b5dcff', '#3a5fd0'],
    svgFile('chest-closed'),
    art(chest, 226, 540, 136),
    art('key', 80, 426, 208, -10),
    art('party-popper', 90, 628, 200, 6),
  ],
  [
    say('七日签到', '七日簽到', '7-Day Gifts'),
    ['#ffe28a', '#e8622c'],
    'party-popper',
    art('balloon', 96, 440, 96, -14, 190),
    art('party-popper', 200, 540, 140),
    art('spiral-calendar', 96, 624, 202, 10),
  ],
]

/** A day of the sign-in, with light behind its reward. */
function paper([light, dark]: PosterColors, width = DAY_CARD.width, ...things: string[]): Drawing {
  // The drawing is 4 taller than the card, because the first box sits 4 lower and shows as a dark
  // edge under the second. The colored face is inset by 3, and `within` gets the same rectangle
  // and radius 17, so these must change together. The burst's third argument grows past 150 once
  // the width exceeds about 333.
  const { height } = DAY_CARD
  return drawing(
    width,
    height + 4,
    box(0, 4, width, height, 20, mix(dark, '#2a1004', 0.5)),
    box(0, 0, width, height, 20, mix(dark, '#2a1004', 0.3)),
    box(3, 3, width - 6, height - 6, 17, gradient([light, dark]), soft(2)),
    within(
      3,
      3,
      width - 6,
      height - 6,
      17,
      sunburst(width / 2, 116, Math.max(150, width * 0.45)),
      group('opacity=".45"', box(0, 0, width, 50, 0, mix(dark, '#2a1004', 0.3))),
    ),
    ...things,
  )
}

/**
 * These become paper1 to paper3. The wide paper4 is set directly in `pictures`, and a fourth pair
 * here would replace it, since the loop runs later.
 */
const papers: PosterColors[] = [
  ['#a8dcff', '#4a8fe0'],
  ['#c0eb8e', '#4aa64a'],
  ['#e6c0ff', '#9160d8'],
]

const pictures: Pictures = {
  [`${folder}/paper_today.png`]: paper(['#fff3b0', '#f5a52a']),
  [`${folder}/paper4.png`]: paper(
    ['#ffc48a', '#e04a3a'],
    DAY_CARD.wide,
    confetti(DAY_CARD.wide, DAY_CARD.height, 24),
    art(svgFile('chest-closed'), 150, 130, 142, -6),
    art('crown', 130, 530, 140, 10),
  ),
  'kaifu_activity/label1.png': rosette(['#ff8a66', '#dc4232', '#8f231e']),
  'kaifu_activity/label2.png': rosette(['#ffcf4a', '#ee8a1c', '#a0500f']),
  'kaifu_activity/select.png': drawing(
    48,
    48,
    box(3, 3, 42, 42, 21, 'none', 'stroke="#f0a52e" stroke-width="6"'),
    box(3, 3, 42, 42, 21, 'none', 'stroke="#fff6c8" stroke-width="3"'),
  ),
}
// Places count from 0 and paths from 1: the first row gives title1, top_bg1 and gizmo1. Whatever
// follows the gizmo in a row lands in `things` and goes to the banner.
for (const [place, [title, colors, gizmo, ...things]] of tabs.entries()) {
  pictures[`${folder}/title${place + 1}.png`] = posterTitle(title, colors)
  pictures[`${folder}/top_bg${place + 1}.png`] = banner({ colors }, ...things)
  pictures[`${folder}/gizmo${place + 1}.png`] = drawing(96, 96, art(gizmo, 92, 48, 50))
}
for (const [place, colors] of papers.entries()) pictures[`${folder}/paper${place + 1}.png`] = paper(colors)
// The burst comes first so that the icon lies over it; an icon of 108 in a square of 124 leaves 8
// on each side.
for (const [place, name] of ['backpack', 'wrapped-gift', 'money-bag', 'crown'].entries())
  pictures[`kaifu_activity/package${place + 1}.png`] = drawing(
    124,
    124,
    sunburst(62, 62, 62, '#ffc93e'),
    art(fluent(name), 108, 62, 62),
  )
export default pictures
