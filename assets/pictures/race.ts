/*
 * Puts together the pictures of a snail race from the parts of its garden: land, fence, lanes and
 * hedge. Some parts become separate strips of width `TILE`, while `entrance` and the winner's
 * picture stack them into whole scenes with `lower`. The heads come from the list of skins, and
 * the task banner is made anew for each language.
 */
import {
  banner,
  box,
  contour,
  dot,
  drawing,
  fitted,
  fluent,
  gradient,
  group,
  posterArt,
  posterTitle,
  raised,
  scaled,
  sky,
  soft,
  softScale,
  stack,
  wood,
} from '../kit/draw'
import { framedLand } from '../kit/draw/framed-land'
import { type Language, type Pictures, say } from '../kit/recipe'
import { bed, farLand, fence, finishLine, hedge, LANES_HEIGHT, lanes, TILE } from '../race/garden'
import { SKINS } from '../race/racers'
import { snail } from '../race/snail'

const ICONS = 'res/icon/raceactivity'
const SKY = ['#7cc6f7', '#b9e6fb', '#eefaf0']
/**
 * Without `as const` this would be a plain list of strings, whose type doesn't say that there are
 * exactly two colors.
 */
const GREENS = ['#a6e06a', '#2f8a4a'] as const

const tile = (height: number, land: string) => drawing(TILE, height, land)
/**
 * Parts are drawn from y = 0, and this shifts them into place. A negative `y` moves them up, as
 * with the far land in `entrance`.
 */
const lower = (y: number, land: string) => group(`transform="translate(0 ${y})"`, land)

/**
 * The sky fills just the upper 220 of 400. Land, fence and lanes follow from back to front, each
 * covering the lower part of the one before.
 */
const entrance = framedLand(
  { width: 658, height: 400 },
  sky(658, 220, SKY),
  lower(-50, farLand()),
  lower(150, fence()),
  lower(226, lanes(2)),
)

/**
 * Returns a drawing once it gets a language, so it can't be placed as it is.
 */
const taskTitle = posterTitle(say('赛跑任务', '賽跑任務', 'Race Tasks'), GREENS)
/**
 * `group` wraps SVG text, hence the `.svg` of the finished title. The title comes last in the
 * stack so that nothing covers it.
 */
const taskBanner = (language: Language) =>
  stack(
    banner({ colors: GREENS, width: 658, height: 170, sun: [530, 100] }),
    posterArt('trophy', 124, 586, 84, 10),
    posterArt(snail('a'), 160, 470, 92, -4),
    group('transform="translate(18 34)"', taskTitle(language).svg),
  )

/** Only its height is drawn: it stretches to the window's width. */
const board = drawing(
  64,
  620,
  box(0, 0, 64, 620, 0, gradient([...wood])),
  ...[120, 240, 360, 480].map(y => box(0, y, 64, 3, 0, '#4e2a12', 'opacity=".25"')),
  box(0, 0, 64, 3, 0, '#4e2a12'),
  box(0, 3, 64, 6, 0, gradient(['#fff6c8', '#f0a52e'])),
  box(0, 9, 64, 3, 0, '#4e2a12', 'opacity=".5"'),
)

/**
 * Heads are keyed by skin, so a name added to `SKINS` gets its picture here too. The start line
 * keeps 12 free above and below within the height of the lanes. The winner's scene passes its own
 * width of 280 to hedge, fence and lanes, which the strips leave at the default. `taskBanner` is
 * stored uncalled, to be given a language later.
 */
export default {
  ...Object.fromEntries(SKINS.map(skin => [`raceactivity/head_${skin}.png`, scaled(snail(skin), 0.7)])),
  'raceactivity/bib.png': drawing(
    40,
    42,
    group(contour(), dot(20, 19, 16, gradient(['#ffffff', '#f3e3c2']), soft(1.4))),
  ),
  'raceactivity/heart.png': fluent('red-heart', { size: 36 }),
  'raceactivity/frame4.png': drawing(
    132,
    48,
    group(raised(2), box(24, 4, 102, 36, 12, '#5a3720')),
    fitted(fluent('left-arrow'), 44, 22, 22),
  ),
  'raceactivity/icon_daily_reward.png': fluent('wrapped-gift'),
  [`${ICONS}/sky.png`]: softScale(drawing(16, 480, sky(16, 480, SKY))),
  [`${ICONS}/far.png`]: softScale(tile(300, farLand())),
  [`${ICONS}/langan.png`]: tile(80, fence()),
  [`${ICONS}/big_bg.png`]: softScale(tile(LANES_HEIGHT, lanes())),
  [`${ICONS}/bed.png`]: softScale(tile(150, bed())),
  [`${ICONS}/board.png`]: softScale(board),
  [`${ICONS}/start.png`]: drawing(10, LANES_HEIGHT, box(0, 12, 10, LANES_HEIGHT - 24, 4, '#fffbea')),
  [`${ICONS}/end.png`]: drawing(120, LANES_HEIGHT + 116, finishLine()),
  [`${ICONS}/bg3.png`]: entrance,
  [`${ICONS}/winner.png`]: framedLand(
    { width: 280, height: 220 },
    sky(280, 140, SKY),
    hedge(112, 280),
    lower(70, fence(280)),
    lower(136, lanes(1, 280)),
  ),
  [`${ICONS}/dachengmubiao.png`]: taskBanner,
} satisfies Pictures
