/*
 * Draws the pictures of the battle pass and maps each to its path: titles, banners, a card for
 * each of two tiers, rows of the level list, small icons and the icon of the pass experience. The
 * helpers fix sizes and layers once, and the table at the end gives them colours and emblems. Blue
 * goes with the first tier and amber with the second.
 */
import {
  posterArt as art,
  banner,
  box,
  centred,
  dot,
  drawing,
  fitted,
  fluent,
  gold,
  gradient,
  ink,
  itemIcons,
  type PosterColors,
  place,
  posterTitle,
  soft,
  svgFile,
} from '../kit/draw'
import { type Pictures, say } from '../kit/recipe'
import { PASS_EXP } from '../war_order/seasons'

const folder = 'res/icon/warorder'
const royal: PosterColors = ['#9fd4ff', '#3a4fc0']
const amber: PosterColors = ['#ffe58a', '#e0701c']
const PARCHMENT = ['#fffdf5', '#fff3d9']

/** A line of levels: the paid rewards lie on gold. */
const lanes = (face: string[], edge: string) =>
  drawing(
    658,
    112,
    box(0, 4, 658, 108, 18, '#cfa768'),
    box(0, 0, 658, 109, 18, edge),
    box(2, 2, 654, 105, 16, gradient(face)),
    box(330, 4, 323, 101, 14, gradient(['#fff1b8', '#ffd772']), 'stroke="#f0b23e" stroke-width="2"'),
  )

/**
 * Layers go from back to front: ink, a gold rim 3 further in, paper at 10, then the banner. The
 * banner is as wide as the paper (348 - 2 * 10 = 328), and emblem positions count from its own
 * corner, so x 164 is the middle.
 */
const tierCard = (colors: PosterColors, ...emblem: string[]) =>
  drawing(
    348,
    860,
    box(0, 0, 348, 860, 32, ink),
    box(3, 3, 342, 854, 29, gradient(gold), soft(2)),
    box(10, 10, 328, 840, 24, gradient(['#fffaec', '#f6e2b9'])),
    place(banner({ colors, width: 328, height: 270, sun: [164, 150] }, ...emblem), 10, 10),
  )

/**
 * The letters come after the medal so that they lie over it.
 */
const exp = drawing(
  86,
  86,
  fitted(fluent('military-medal'), 84, 38, 42),
  centred('XP', 60, 24, { font: 'digits', size: 28, fill: '#ffffff', outline: '#3a4fc0', stroke: 6 }),
)

/**
 * Both level rows come from lanes, so the gold part starts at x 330 in each and stays in line from
 * row to row.
 */
const pictures: Pictures = {
  [`${folder}/title.png`]: posterTitle(say('荣耀战令', '榮耀戰令', 'Battle Pass'), royal, { width: 330 }),
  [`${folder}/bg.png`]: banner(
    { colors: royal, height: 210, sun: [550, 80] },
    art('crossed-swords', 170, 550, 84),
    art('military-medal', 150, 550, 82),
    art('spiral-shell', 56, 446, 150, -14),
  ),
  [`${folder}/cell_bg.png`]: lanes(PARCHMENT, '#e2c592'),
  [`${folder}/stage_bg.png`]: lanes(['#7f9cf0', '#3a4fc0'], '#f0a52e'),
  [`${folder}/tier1.png`]: tierCard(royal, art('military-medal', 170, 164, 160)),
  [`${folder}/tier2.png`]: tierCard(
    amber,
    art('crossed-swords', 190, 164, 166),
    art('military-medal', 150, 164, 176),
    art('crown', 84, 164, 102),
  ),
  [`${folder}/suggest.png`]: banner(
    { colors: amber, width: 640, height: 210, sun: [520, 120] },
    art(svgFile('chest-open'), 170, 476, 120, -6),
    art('military-medal', 150, 574, 104, 8),
  ),
  [`${folder}/title_suggest.png`]: posterTitle(say('解锁更多奖励', '解鎖更多獎勵', 'Unlock more!'), amber),
  [`${folder}/gizmo_rewards.png`]: fluent('military-medal', { size: 96 }),
  [`${folder}/gizmo_week.png`]: fluent('spiral-calendar', { size: 96 }),
  [`${folder}/gizmo_main.png`]: fluent('scroll', { size: 96 }),
  'warorder/level.png': drawing(
    84,
    86,
    dot(42, 44, 41, ink),
    dot(42, 42, 39, gradient(gold), soft(2)),
    dot(42, 42, 32, gradient(['#6f8ef0', '#3040a8'])),
  ),
  ...itemIcons(PASS_EXP, exp),
}
export default pictures
