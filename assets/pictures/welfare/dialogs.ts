/*
 * Draws the pictures of the welfare dialogs: two benefit cards, the starter packs and the daily
 * visitor. Each theme has a pair of colours that its title shares with its stage or card, so
 * changing a pair recolours them together. The stages are scenery with a round of turf, and their
 * other parts, such as bubble, light and price plaque, are pictures of their own.
 */
import {
  arrow,
  posterArt as art,
  banner,
  box,
  bubble,
  bush,
  dot,
  drawing,
  flourish,
  flower,
  gold,
  gradient,
  grass,
  ink,
  oval,
  type PosterColors,
  place,
  plaque,
  posterTitle,
  scene,
  soft,
  sunburst,
  tree,
} from '../../kit/draw'
import { type Pictures, say } from '../../kit/recipe'

const meadow: PosterColors = ['#fff0b0', '#3aa0d8']
const grove: PosterColors = ['#f4f9b0', '#3c9e58']
const month: PosterColors = ['#c9f0ff', '#2f78d8']
const forever: PosterColors = ['#ffeaa0', '#e0761a']

/** A round of turf to stand on, with the middle of its top at x, y. */
const turf = (x: number, y: number, r: number) =>
  oval(x, y + 34, r * 1.04, r * 0.26, '#2a1408', 'opacity=".25"') +
  oval(x, y + 20, r, r * 0.27, gradient(['#b9733f', '#7d4520']), soft(3)) +
  oval(x, y, r, r * 0.26, gradient(['#b5e878', '#62b33c']), soft(3, { shade: '#2f7a1c' })) +
  grass(x - r * 0.76, y + 2) +
  flower(x + r * 0.74, y - 2, '#ffffff')

/**
 * From the back: ink, a gold rim, a line of the dark colour, paper and the banner. Two faint
 * panels 138 high lie at y 274 and 420. The second ends at 420 + 138 = 558, just above the
 * flourish at 560, so taller panels would run into it. Emblem positions count from the banner's
 * corner, where x 164 is the middle.
 */
const benefitCard = (colors: PosterColors, paper: string[], ...emblem: string[]) =>
  drawing(
    348,
    1000,
    box(0, 0, 348, 1000, 34, ink),
    box(3, 3, 342, 992, 31, gradient(gold), soft(2.4)),
    box(10, 10, 328, 977, 25, colors[1]),
    box(13, 13, 322, 971, 22, gradient(paper)),
    place(banner({ colors, width: 328, height: 256, sun: [164, 100] }, ...emblem), 10, 10),
    ...[272, 418].map(y => box(22, y + 2, 304, 138, 18, colors[1], 'opacity=".12"')),
    place(flourish(300, 16, colors[1]), 24, 560),
  )

/**
 * The light colour fades into the dark one over the first 35 percent of the gradient; the two
 * equal stops after that keep the rest flat.
 */
const numberBadge = ([light, dark]: PosterColors) =>
  drawing(
    39,
    39,
    dot(
      19.5,
      19.5,
      17,
      gradient([
        [0, light],
        [0.35, dark],
        [1, dark],
      ]),
      soft(1.2),
    ),
  )

const pictures: Pictures = {
  'res/icon/benefitcard/month.png': benefitCard(month, ['#f7fcff', '#d9eeff'], art('crescent-moon', 160, 164, 96)),
  'res/icon/benefitcard/forever.png': benefitCard(forever, ['#fffcee', '#ffe9b8'], art('crown', 176, 164, 88)),
  'res/icon/benefitcard/title_month.png': posterTitle(say('月卡', '月卡', 'Monthly Card'), month, {
    width: 310,
    isCentred: true,
  }),
  'res/icon/benefitcard/title_forever.png': posterTitle(say('终身卡', '終身卡', 'Lifetime Card'), forever, {
    width: 320,
    isCentred: true,
  }),
  'benefitcard/blue_di.png': numberBadge(month),
  'benefitcard/yellow_di.png': numberBadge(forever),

  'res/icon/new_player_gift/stage.png': banner(
    { colors: meadow, width: 664, height: 560, sun: [492, 316] },
    bush(30, 520, 1.2),
    bush(640, 540, 1.1),
    turf(190, 486, 142),
  ),
  'res/icon/new_player_gift/title.png': posterTitle(say('新手特惠', '新手特惠', 'Starter Packs'), meadow, {
    width: 520,
    isCentred: true,
  }),
  'res/icon/new_player_gift/gain.png': drawing(
    290,
    62,
    place(plaque(290, 58, ['#c8452c', '#8f2818'])),
    place(arrow('up', ['#d6f79a', '#4fae28'], 36, '#2c701a'), 238, 10),
  ),

  'res/icon/daily_welfare/bg.png': scene(375, 565, sunburst(187, 290, 290, '#ffe9a0', 16)),
  'res/icon/daily_welfare/stage.png': banner(
    { colors: grove, width: 664, height: 592, sun: [170, 340] },
    tree(600, 560, 1.3),
    bush(470, 580, 1.1),
    turf(170, 520, 156),
  ),
  'res/icon/daily_welfare/title.png': posterTitle(say('小猴送礼', '小猴送禮', 'A Visitor!'), grove, {
    width: 520,
    isCentred: true,
  }),
  'res/icon/daily_welfare/bubble.png': drawing(
    300,
    260,
    place(bubble(150, 130, ['#fffdf2', '#ffeec8'], '#b4772e', 14), 0, 0, 2),
  ),
}
export default pictures
