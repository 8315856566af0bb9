/*
 * Draws the larger pictures of the hunting lodge: the workshop and shrine scenes, book banners,
 * shop banners, item icons, skill signs and rows of stars. Data about lands, animals and rare
 * beasts comes from the hunting modules, so a new land or beast gains its pictures through the
 * loops at the end. Those loops write into the same record as the literal, and a repeated path
 * would replace the earlier picture.
 */
import { species } from '../../hunting/animals'
import { distance, lands, prop, ridge } from '../../hunting/lands'
import { rareBeasts } from '../../hunting/lodge/beasts'
import { TREASURES } from '../../hunting/lodge/codex'
import { ORDER_BOOK, ORDER_SLIP, TOOL_OIL, WILD_HEART } from '../../hunting/lodge/goods'
import { pearl } from '../../hunting/money'
import {
  posterArt as art,
  banner,
  box,
  confetti,
  cut,
  dot,
  drawing,
  fitted,
  fluent,
  glowing,
  gold,
  gradient,
  group,
  itemIcons,
  line,
  oval,
  type PosterColors,
  place,
  posterTitle,
  soft,
  star,
  sunburst,
} from '../../kit/draw'
import { framedLand } from '../../kit/draw/framed-land'
import { rareBeast } from '../../kit/figures/rare-beast'
import { type Drawing, type Pictures, say } from '../../kit/recipe'

const WIDTH = 630
const STARS = [0, 1, 2, 3, 4]
/**
 * Palettes give the light colour first. `strip` relies on that order when it runs its background
 * from dark on the left to light on the right.
 */
const forest: PosterColors = ['#e6f7a0', '#2f8a5a']
const rose: PosterColors = ['#ffc2b0', '#e0506e']
const ember: PosterColors = ['#ffd27a', '#d8602c']
const violet: PosterColors = ['#f3c4ff', '#7a46cc']

/** A wall of planks above a workbench. */
const workshop = framedLand(
  { width: WIDTH, height: 250 },
  box(0, 0, WIDTH, 250, 0, '#3d2311'),
  ...[0, 1, 2, 3, 4, 5, 6].map(i =>
    box(90 * i, -6, 88, 220, 4, gradient(i % 2 ? ['#7d4a26', '#5f3519'] : ['#8a552c', '#6a3c1c']), soft(2)),
  ),
  glowing(315, 100, 190, '#ffe2a0', 0.8),
  box(0, 176, WIDTH, 80, 0, gradient(['#e2ab6c', [0.5, '#c98a4c'], [0.52, '#955628'], '#7d4520'])),
  line(`M0,177 H${WIDTH}`, '#ffe0b0', 2),
  art('bow-and-arrow', 96, 72, 78, -8),
  prop('wood', 160, 204, 78),
  prop('candle', 70, 204, 62),
  prop('toolbox', 560, 206, 88),
  prop('feather', 476, 200, 56),
)

/**
 * Layers one stone from the ground up: shadow, side, top and a glowing ring. The side shows
 * because its oval lies 12 lower than the top. The shrine sets three of these 204 apart around
 * 315, the middle of WIDTH.
 */
const pedestal = (x: number) =>
  oval(x, 262, 92, 26, '#0c1c38', 'opacity=".35"') +
  oval(x, 250, 86, 27, gradient(['#8f9ab0', '#59627e'])) +
  oval(x, 238, 86, 25, gradient(['#e4ecf5', '#a9b6cc']), soft(2)) +
  oval(x, 238, 66, 17, 'none', 'stroke="#8ff6f2" stroke-width="3" opacity=".8"')

/** Three stones in the night wood. */
const shrine = framedLand(
  { width: WIDTH, height: 340 },
  place(cut(distance(lands.at(-1)!), [0, 360, 750, 405]), 0, 0, 0.84),
  ...[111, 315, 519].map(pedestal),
)

/** A ground with its largest dwellers. */
function book(ground: number): Drawing {
  // `ground` must be a valid index into `lands`, as nothing here handles a missing land.
  const land = lands[ground]!
  // Takes the seventh to ninth animal of this ground, so the order of `species` decides who
  // appears. A ground with fewer animals shows fewer, and one with six or less shows none.
  const dwellers = species.filter(one => one.ground === ground).slice(6, 9)
  // The shift is applied before the scale, so the ridge at 545 lands at (545 - 462) * 0.84, about
  // 70, within the sky box that ends at 90. The dark fade is painted over the land but before the
  // animals, and it ends at 340, left of the first one at 384.
  return framedLand(
    { width: WIDTH, height: 132 },
    box(0, 0, WIDTH, 90, 0, gradient(land.sky)),
    group(
      'transform="scale(.84) translate(0 -462)"',
      ridge(545, [10, 22, 6], land.ground, land.shade, 160),
      ...land.back,
    ),
    box(0, 0, 340, 132, 0, gradient(['#241205aa', '#24120500'], [0, 0, 1, 0])),
    ...dwellers.map(({ picture, hue }, i) => prop(picture, 384 + 94 * i, 122, 98, hue)),
  )
}

/** A low banner with its picture at the right. */
const strip = ([light, dark]: PosterColors, width: number, height: number, ...parts: string[]) =>
  framedLand(
    { width, height },
    box(0, 0, width, height, 0, gradient([dark, light], [0, 0.2, 0.9, 0.6])),
    sunburst(width - 145, height / 2, 180),
    confetti(width, height - 20, 14),
    ...parts,
  )

/**
 * Three discs, each smaller than the last, leave a dark rim of 2 and a golden one of 7 around the
 * sign.
 */
const skillSign = (picture: string) =>
  drawing(
    86,
    86,
    dot(43, 43, 42, '#4e2a12'),
    dot(43, 43, 40, gradient(gold), soft(2)),
    dot(43, 43, 33, gradient(['#6a58c8', '#2c2a6c'])),
    fitted(fluent(picture), 58, 43, 43),
  )

/**
 * The treasure page shares its file pattern with the pages of the grounds, so TREASURES must
 * differ from every index of `lands`; otherwise the loop below would replace this banner.
 */
const pictures: Pictures = {
  'res/icon/pet/img_tools_bg.png': workshop,
  'res/icon/lodge/shrine.png': shrine,
  [`res/icon/lodge/book${TREASURES}.png`]: strip(
    violet,
    WIDTH,
    160,
    art('lady-beetle', 70, 376, 112, -16),
    art(pearl, 124, 480, 82),
    art('butterfly', 84, 574, 62, 16, 200),
    art('snail', 60, 570, 124),
  ),
  'res/icon/lodge/timed_banner.png': strip(
    ember,
    658,
    170,
    art('rabbit', 84, 424, 122),
    art('stopwatch', 140, 520, 86, 8),
    art('bow-and-arrow', 88, 606, 112),
  ),
  'res/icon/lodge/card_banner.png': banner(
    { colors: forest },
    art('deer', 190, 560, 140),
    art('basket', 112, 440, 196, -8),
    art('poultry-leg', 72, 630, 214, 12),
  ),
  'res/icon/lodge/packs_banner.png': banner(
    { colors: rose },
    art('backpack', 196, 544, 140, 5),
    art('honey-pot', 98, 436, 200, -10),
    art('shortcake', 90, 622, 206, 8),
  ),
  'res/icon/gift_package/title_gift.png': posterTitle(say('狩猎月卡', '狩獵月卡', 'Hunting Card'), forest),
  'res/icon/gift_package/gizmo_hunting.png': fluent('bow-and-arrow', { size: 96 }),
  'res/icon/gift_package/gizmo_day_gift.png': fluent('backpack', { size: 96 }),
}

function addItem(name: string | number, icon: Drawing): void {
  Object.assign(pictures, itemIcons(name, icon))
}
addItem(TOOL_OIL, fluent('lotion-bottle'))
addItem(ORDER_SLIP, fluent('receipt'))
addItem(ORDER_BOOK, fluent('orange-book'))
addItem(WILD_HEART, fluent('heart-on-fire'))

for (const ground of lands.keys()) pictures[`res/icon/lodge/book${ground}.png`] = book(ground)
// The icon is filed by the beast's id but the sign by its skill, so beasts with the same
// `skill_id` would share one file, and the last of them would decide the picture.
for (const beast of rareBeasts) {
  addItem(`prey_${beast.id}`, rareBeast(beast, 86))
  pictures[`res/icon/lodge/skill${beast.gifts.skill_id}.png`] = skillSign(beast.skill.sign)
}
// `lit` is the index of the last lit star, not a count: star0 has one lit and star4 has all five.
// There is no picture for none. Five stars of 26 at steps of 24 overlap a little and fill 4 * 24 +
// 26 = 122.
for (const lit of STARS) {
  pictures[`pet/star${lit}.png`] = drawing(122, 26, ...STARS.map(i => place(star(i <= lit, 26), 24 * i)))
}
export default pictures
