/*
 * Builds a record from file names to drawings for the farm: ground, menu buttons, frames, labels,
 * lands and everything that stands on them. The fixed entries come first; two loops then add what
 * follows from the shared tables LANDS and PARTS. Both loops go through one function that picks a
 * painter by kind and a motif by look. All of it is drawn while the module loads.
 */
import { onCanvas } from '../../farm/blocks'
import { balloon, house, mill, type Style, stall, tower } from '../../farm/buildings'
import { country, land, landIcon, lockedLand } from '../../farm/country'
import { field, grove, pen, pond, sight } from '../../farm/gardens'
import { canvasOfPart, type Kind, LOOKS, PARTS, type Part, skinOf } from '../../farm/parts'
import { CELL, farmPicture, LANDS } from '../../farm/plan'
import {
  box,
  card,
  centred,
  chevron,
  closeButton,
  drawing,
  fitted,
  fluent,
  gradient,
  line,
  medalIcon,
  path,
  plank,
  plaque,
  round,
  softScale,
  stack,
  worded,
} from '../../kit/draw'
import { type Drawing, type Pictures, say } from '../../kit/recipe'
import { STONE } from '../../manor/goods'

/**
 * Typed as a Record over Kind, so a kind without a painter fails to compile. house(1) and house(2)
 * are called right here and return the actual painters.
 */
const painters: Record<Kind, (style: Style) => string> = {
  house: house(1),
  hall: house(2),
  tower,
  mill,
  stall,
  balloon,
  field,
  pen,
  grove,
  pond,
  sight,
}

/**
 * A part may have fewer motifs than there are looks: with two motifs, look 2 falls back to the
 * first one, and with none the painter gets an empty string.
 */
function paint(part: Part, look: number): Drawing {
  const { kind, size, tone, motifs } = part
  const motif = motifs[look] ?? motifs[0] ?? ''
  return onCanvas(canvasOfPart(part), painters[kind]({ columns: size[0], rows: size[1], look, tone, motif }))
}

/**
 * The box starts 1.5 inside the cell and half of its stroke reaches 1 further out, so the edge is
 * not cut off.
 */
const marker = (fill: string, edge: string) =>
  drawing(CELL, CELL, box(1.5, 1.5, CELL - 3, CELL - 3, 5, fill, `stroke="${edge}" stroke-width="2"`))
const facadeCard = card(168, 168)
const TICK = 'M-20,0 L-6,14 L20,-16'

/** It points at what lies below its middle. */
function bubble(w: number, h: number): Drawing {
  // The straight stretches between the corners of 18, with 2 left free around them and 14 below
  // for the pointer. At 111 by 135 they are 71 and 81, which puts the lower edge at 2 + 18 + 81 +
  // 18 = 119 and the tip at 133.
  const [across, down] = [w - 40, h - 54]
  const d = `M20,2 h${across} q18,0 18,18 v${down} q0,18 -18,18 H${w / 2 + 14} l-14,14 l-14,-14 H20 q-18,0 -18,-18 V20 q0,-18 18,-18Z`
  return drawing(
    w,
    h,
    path(d, gradient(['#fffdf5', '#fff0cf']), 'stroke="#b27437" stroke-width="3.4" stroke-linejoin="round"'),
  )
}

/** The menu stands on the map, and is still large enough to tap when that is far away. */
const MENU = 112

const pictures: Pictures = {
  [farmPicture('farm_bg_all')]: country(),
  [farmPicture('ui_bottom_bg')]: plank(200, 200, 28),
  'manor_farm/s_g.png': marker('#2fd45acc', '#eaffea'),
  'manor_farm/s_r.png': marker('#f0402faa', '#ffd9d0'),
  'manor_farm/btn_x.png': closeButton(MENU),
  'manor_farm/btn_gou.png': round('green', MENU, line(TICK, '#2c701a', 18) + line(TICK, '#fffbea', 11)),
  'manor_farm/btn_buy.png': round('gold', MENU, fluent('unlocked'), 76),
  'manor_farm/kuang1.png': stack(
    facadeCard,
    box(3, 3, 162, 162, 16, 'none', `stroke="${gradient(['#ffdb66', '#f0851c'])}" stroke-width="7"`),
  ),
  'manor_farm/kuang2.png': facadeCard,
  'manor_farm/kuang3.png': bubble(111, 135),
  'manor_farm/preview.png': bubble(384, 156),
  'manor_farm/tip1.png': fluent('sparkles', { size: 84 }),
  'manor_farm/new.png': worded(say('新', '新', 'New'), words =>
    stack(plaque(60, 30, ['#f77a5c', '#b8302a']), centred(words, 30, 14, { size: 19, fill: '#fffbea' })),
  ),
  'manor_farm/renind.png': round('blue', 40, centred('i', 0, 0, { size: 26, fill: '#fffbea' })),
  'manor_farm/charm.png': fluent('hibiscus', { size: 52 }),
  'manor_farm/used.png': plaque(140, 40, ['#8bd845', '#3c8f24']),
  'manor_farm/fold.png': round('wood', 72, chevron('down', '#fffbea', 40), 40),
  'manor_farm/unfold.png': round('wood', 72, chevron('up', '#fffbea', 40), 40),
  'manor_farm/upgrade.png': medalIcon(fluent('hammer-and-wrench'), say('建筑', '建築', 'Buildings')),
  [`res/icon/item_36/${STONE}.png`]: fluent('rock', { size: 36 }),
}
// Index 0 gets no locked picture. Every land needs a part whose `land` is its index: without one,
// find returns undefined and paint throws during the import.
for (const [index, { size }] of LANDS.entries()) {
  pictures[farmPicture(`land_${size.join('x')}`)] = land(size)
  if (index) pictures[farmPicture(`lock_${size.join('x')}`)] = lockedLand(size)
  pictures[farmPicture(`land_icon${index}`)] = landIcon(paint(PARTS.find(part => part.land === index)!, 0))
}
// skinOf gets the position in PARTS, so the order of that table matters for the names.
for (const [index, part] of PARTS.entries()) {
  for (const look of LOOKS) {
    // Drawn once and used for both the part and its icon. The limit is a ratio of 1.2: 300 by 200
    // is fitted to 246, while 240 by 200 just stays at 220.
    const picture = paint(part, look)
    // What lies flat can do without the margins at its sides.
    const size = picture.width > 1.2 * picture.height ? 246 : 220
    pictures[farmPicture(`part/${skinOf(index, look)}`)] = picture
    pictures[farmPicture(`icon/${skinOf(index, look)}`)] = softScale(drawing(220, 220, fitted(picture, size, 110, 110)))
  }
}
export default pictures
