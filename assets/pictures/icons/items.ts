import { pearl, silverCoin } from '../../hunting/money'
import {
  box,
  centred,
  contour,
  drawing,
  fitted,
  fluent,
  gradient,
  group,
  itemIcons,
  path,
  place,
  scaled,
  soft,
  svgFile,
} from '../../kit/draw'
import type { Drawing, Pictures } from '../../kit/recipe'

const art = (name: string, hue = 0) => fluent(name, { hue })
/** A thin thing of gold needs a dark edge on a gold button. */
const key = drawing(
  86,
  86,
  group(contour(1, { width: 3, dark: 1 }), fitted(fluent('key', { plain: true }), 80, 43, 42)),
)

/** Money and goods that the game knows by their number. */
const money: Record<string, Drawing> = {
  2003: art('spiral-shell'),
  2006: art('carrot'),
  2008: art('military-medal'),
  2009: art('beating-heart', 60),
  2012: art('coin'),
  2017: key,
  2027: art('cheese-wedge'),
  2045: silverCoin,
  2047: pearl,
  2118: art('triangular-flag'),
  2132: art('meat-on-bone'),
  2155: art('sports-medal'),
  2178: art('sparkles', 200),
  2320: art('coin', 220),
  2537: art('admission-tickets'),
  2539: art('ticket', 120),
  2540: art('trophy'),
}

/** Goods that data tables name: one picture means one thing, another hue another kind of it. */
const goods: Record<string, [icon: string, hue?: number]> = {
  exp: ['star', 0],
  speed_up: ['hourglass-not-done'],
  stone: ['rock'],
  book: ['open-book'],
  star_dust: ['sparkles'],
  totem: ['moai'],
  soul: ['ghost'],
  soul_fire: ['fire', 200],
  clover: ['four-leaf-clover'],
  gift: ['wrapped-gift'],
  dice: ['game-die'],
  map: ['world-map'],
  name_card: ['identification-card'],
  snail: ['snail'],
}

/** Stones of attack, defence and so on: the same cut, another colour. */
for (let kind = 0; kind < 6; kind++) {
  goods[`gem_${kind}`] = ['gem-stone', 135 + 60 * kind]
  goods[`dragon_${kind}`] = ['dragon', 60 * kind]
}

/** Things that nobody owns yet: a dark shape with a question mark. */
const unknown = drawing(
  86,
  86,
  place(fluent('t-rex', { unknown: true })),
  centred('?', 43, 45, { font: 'digits', size: 46, fill: '#ffffff', outline: '#4a3a2c', stroke: 8 }),
)

/** In the colours that the main screen counts them in. */
const ticket = (colors: string[], sign: string) =>
  drawing(
    86,
    86,
    group(
      contour(),
      group(
        'transform="rotate(-14 43 43)"',
        path('M8,20 H78 V35 a8,8 0 0 0 0,16 V66 H8 V51 a8,8 0 0 0 0,-16Z', gradient(colors), soft(1.6)),
        box(20, 25, 46, 36, 4, 'none', 'stroke="#fffbea" stroke-width="2"'),
        fitted(art(sign), 38, 43, 43),
      ),
    ),
  )

const pictures: Pictures = {
  'res/icon/item/chest.png': svgFile('chest-closed'),
  'res/icon/item_36/chest.png': scaled(svgFile('chest-closed'), 36 / svgFile('chest-closed').width),
  'res/icon/item/chest_open.png': svgFile('chest-open'),
  'res/icon/item/unknown.png': unknown,
  'res/icon/fight_pet_res/unknown.png': unknown,
}
const add = (name: string, drawing: Drawing) => {
  Object.assign(pictures, itemIcons(name, drawing))
}
for (const [id, drawing] of Object.entries(money)) add(id, drawing)
for (const [name, [icon, hue]] of Object.entries(goods)) add(name, art(icon, hue))
add('arena_ticket', ticket(['#fff0a0', '#f6b63c'], 'crossed-swords'))
add('cross_ticket', ticket(['#c9ecff', '#4aa8ee'], 'trophy'))
export default pictures
