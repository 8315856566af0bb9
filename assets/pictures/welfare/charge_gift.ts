/*
 * Draws the pictures of the charge gifts: a shared stage, light, tabs and discount seal, then an
 * icon group, a title and a slogan for each gift in the imported list. A gift's place in that list
 * is the number in its file names, so reordering the list renumbers the pictures.
 */
import {
  posterArt as art,
  banner,
  drawing,
  gold,
  gradient,
  ink,
  type PosterColors,
  path,
  posterTitle,
  type Stop,
  scene,
  soft,
  sunburst,
  svgFile,
  textPicture,
  worded,
} from '../../kit/draw'
import type { Pictures } from '../../kit/recipe'
import { chargeGifts } from '../../offers/charge-gifts'

const folder = 'res/icon/charge_gift_icon'
const colors: PosterColors = ['#ffcf9a', '#b43a7a']

const pennant = (fill: Stop[]) =>
  drawing(
    120,
    84,
    path(
      'M2,0 H118 V60 L60,82 L2,60Z',
      gradient(fill),
      `stroke="${ink}" stroke-width="3" stroke-linejoin="round" ${soft(2)}`,
    ),
  )

/**
 * Corners of a star with 14 points around 70, 70: even ones reach 66 and odd ones 55, PI / 14
 * apart. The cosine goes to y, which grows downwards, so corner 0 is the lowest, at 70.0,136.0.
 */
const seal = Array.from({ length: 28 }, (_, i) => {
  const [reach, angle] = [i % 2 ? 55 : 66, (Math.PI * i) / 14]
  return `${(70 + reach * Math.sin(angle)).toFixed(1)},${(70 + reach * Math.cos(angle)).toFixed(1)}`
})

const pictures: Pictures = {
  [`${folder}/stage.png`]: banner({ colors, width: 664, height: 478, sun: [332, 250] }),
  [`${folder}/light.png`]: scene(400, 400, sunburst(200, 200, 200, '#fff6bf', 10)),
  'charge_gift/tab_select.png': pennant(gold),
  'charge_gift/tab_unselect.png': pennant(['#a9642f', '#74431d']),
  'charge_gift/discount.png': drawing(
    140,
    140,
    path(
      `M${seal.join(' L')}Z`,
      gradient(['#ff8468', '#dc2f26']),
      'stroke="#fff0a0" stroke-width="4" stroke-linejoin="round"',
    ),
  ),
}
for (const [type, { title, slogan, icon }] of chargeGifts.entries()) {
  pictures[`${folder}/gift_icon${type}.png`] = drawing(
    420,
    300,
    art(icon === 'wings' ? svgFile('role-wing') : icon, 256, 210, 136),
    art('wrapped-gift', 124, 76, 228, -12),
    art('spiral-shell', 92, 344, 240, 14),
  )
  pictures[`${folder}/name${type}.png`] = posterTitle(title, colors, { width: 520, isCentred: true })
  pictures[`charge_gift/gift_word${type}.png`] = worded(slogan, text =>
    textPicture(text, { size: 30, fill: '#fff6c8', outline: '#5c1a3c', stroke: 7 }, 600, 56),
  )
}
export default pictures
