/*
 * Draws the podium, the ticket icons, and a title and banner for every race in `races`. The races
 * supply key and words, `looks` supplies colors and art under the same key, and the loop at the
 * end joins them.
 */
import {
  posterArt as art,
  banner,
  box,
  fluent,
  glowing,
  gold,
  gradient,
  itemIcons,
  type PosterColors,
  soft,
  stack,
  svgFile,
  worded,
} from '../kit/draw'
import { windowTitle } from '../kit/draw/window-title'
import type { Drawing, Pictures } from '../kit/recipe'
import { races } from '../opening/races'
import { PODIUM, RACE } from '../opening/scenes'

const folder = 'res/icon/kaifu_rank'

/**
 * Every key in `races` needs an entry here: the loop unpacks the entry at once and would throw on
 * a missing one.
 */
const looks: Record<string, [PosterColors, string | Drawing]> = {
  adventure: [['#c8f09a', '#2f9a5a'], 'castle'],
  chest: [['#ffd27a', '#d8602c'], svgFile('chest-closed')],
  mount: [['#ffd0d8', '#d04a78'], 'carousel-horse'],
  hut: [['#ffe8a0', '#b8802a'], 'house-with-garden'],
  wings: [['#b5ecff', '#2f7fd8'], 'wing'],
  explore: [['#b8f5e4', '#1c8f98'], 'world-map'],
  totems: [['#ffc8a0', '#a8482c'], 'moai'],
  stones: [['#d8c4ff', '#5a3cb8'], 'glowing-star'],
}

const { width } = RACE
const STEP = 124

/**
 * Place 0 is the winner's and gets the wider glow and the orange face; later places get brown. The
 * body ends 6 above the lower edge of the podium, whatever its `top`. The golden slab comes last
 * so that it covers the body's upper edge.
 */
const step = ({ x, top }: (typeof PODIUM.steps)[number], place: number) => {
  const [left, face] = [x - STEP / 2, place ? ['#c48a50', '#7d4520'] : ['#f58a3c', '#b8401c']]
  return [
    glowing(x, top - 56, place ? 74 : 104, '#fff3b0', 0.7),
    box(left, top, STEP, PODIUM.height - top - 6, 12, gradient(face), soft(3)),
    box(left - 1, top - 4, STEP + 2, 18, 8, gradient(gold), soft(1.6)),
  ].join('')
}

const ticket = stack(fluent('admission-tickets'), art('trophy', 40, 43, 42))

/**
 * The steps are mapped before they are reversed, so they keep their places, yet the first is drawn
 * last and its glow lies over its neighbors.
 */
const pictures: Pictures = {
  [`${folder}/podium.png`]: banner(
    { colors: ['#e8a8ff', '#4a2c9a'], width, height: PODIUM.height, sun: [width / 2, 170] },
    ...PODIUM.steps.map(step).reverse(),
    art('trophy', 96, width / 2, PODIUM.height - 62),
  ),
  'kaifu_rank/tasks.png': fluent('clipboard'),
  'kaifu_rank/records.png': fluent('scroll'),
  ...itemIcons('laurel_ticket', ticket),
}
for (const { key, title } of races) {
  const [colors, thing] = looks[key]!
  pictures[`res/icon/title_font/rank_race_${key}.png`] = worded(title, windowTitle)
  pictures[`${folder}/rank_race_${key}.png`] = banner(
    { colors, width, height: RACE.banner, sun: [550, 84] },
    art(thing, 140, 552, 82, 4),
    art('trophy', 72, 616, 120, 10),
  )
}
export default pictures
