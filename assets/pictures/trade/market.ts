/*
 * Draws a market: the square with its houses and paving, a stall with a vault and two stone doors,
 * a cart, an entrance with its counter, and a banner. town, paving, awning, post and masonry are
 * shared pieces, returned as markup and painted in list order. The tall backgrounds use screen
 * coordinates shifted by OVERHANG, while the stall counts from its own upper edge. Positions from
 * the layout tie the vault, doors and counter together, so move them there and not here.
 */
import {
  banner,
  box,
  carved,
  cloud,
  dot,
  drawing,
  fitted,
  flipped,
  fluent,
  glow,
  glowing,
  glyph,
  gold,
  gradient,
  group,
  hills,
  ink,
  line,
  type PosterColors,
  path,
  place,
  plank,
  posterArt,
  posterTitle,
  raised,
  repeated,
  scene,
  soft,
  softScale,
  speech,
  stack,
  wood,
} from '../../kit/draw'
import { framedLand, within } from '../../kit/draw/framed-land'
import { chance } from '../../kit/effects/motions'
import { type Language, type Pictures, say } from '../../kit/recipe'
import { OVERHANG } from '../../totems/scenes'
import { crate, TEAL, tradeCoin, traderHead } from '../../trade/art'
import { wares } from '../../trade/goods'
import { COUNTER_TOP, DOOR, NEAR_EDGE, VAULT } from '../../trade/layout'

const HEIGHT = 1334 + 2 * OVERHANG
const STALL_HEIGHT = 570
const CLOTH = [
  ['#ff8a70', '#e0483a'],
  ['#fffaec', '#f3dcb0'],
]

const shadow = (x: number, y: number, rx: number) =>
  `<ellipse cx="${x + 4}" cy="${y}" rx="${rx}" ry="${rx * 0.22}" fill="#5a2c0c" opacity=".25"/>`
const standing = (name: string, size: number, x: number, y: number) =>
  shadow(x, y, size * 0.34) + fitted(fluent(name, { size }), size, x, y - size * 0.4)

/** A house of clay; some bear a dome. */
function house(x: number, foot: number, width: number, height: number, dome = ''): string {
  // Heights are measured up from the foot, so houses of different height stand on one line. The
  // dome is painted before the walls, which cover its lower end at top + 2.
  const top = foot - height
  const arch = (at: number) => path(`M${at - 8},${top + 54} v-18 a8,8 0 0 1 16,0 v18Z`, '#a8683a', 'opacity=".7"')
  return group(
    '',
    dome &&
      path(
        `M${x + 10},${top + 2} C${x},${top - width * 0.4} ${x + width * 0.4},${top - width * 0.4} ${x + width / 2},${top - width * 0.62} C${x + width * 0.6},${top - width * 0.4} ${x + width},${top - width * 0.4} ${x + width - 10},${top + 2}Z`,
        dome,
        soft(3, { dark: 0.25 }),
      ),
    box(x, top, width, height, 6, gradient(['#fde8c0', '#eec48c']), soft(3, { dark: 0.22, light: 0.5 })),
    box(x - 4, top, width + 8, 12, 5, '#e2ac72'),
    arch(x + width * 0.3),
    arch(x + width * 0.7),
  )
}

/** Sky, dunes and the houses round the square, down to the line where its paving begins. */
const town = (foot: number) => [
  box(0, -OVERHANG, 750, foot + OVERHANG, 0, gradient(['#4fb2f2', [0.6, '#a8e2fb'], '#fff3d0'])),
  glowing(70, foot - 300, 240),
  cloud(400, foot - 250, 0.6),
  hills(
    `M-30,${foot - 110} C140,${foot - 190} 260,${foot - 90} 420,${foot - 140} S660,${foot - 180} 780,${foot - 110} V${foot} H-30Z`,
    ['#f9dca0', '#efc27e'],
    4,
    '#a8683a',
  ),
  house(-20, foot, 110, 120),
  house(84, foot, 96, 160, gradient([...TEAL])),
  house(176, foot, 120, 96),
  house(330, foot, 110, 136, gradient(gold)),
  house(436, foot, 110, 90),
  house(570, foot, 92, 150, gradient(['#ffb09a', '#e0604a'])),
  house(658, foot, 110, 104),
  standing('palm-tree', 170, 306, foot + 4),
  standing('palm-tree', 150, 556, foot + 4),
]

const paving = (top: number) =>
  box(0, top, 750, HEIGHT, 0, gradient(['#f3d49a', '#e6b877', '#cf9558'])) +
  repeated(150, i => {
    // Seven slabs make a row, and odd rows move left by 62, half the spacing of 124. Slab 8 is the
    // second of row 1 and lies at x 62, y top + 66.
    const row = Math.floor(i / 7)
    const [x, y] = [(i % 7) * 124 - (row % 2) * 62, top + 14 + row * 52]
    const tone = chance(i) > 0.5 ? '#fff0c8' : '#b97c40'
    return box(x, y, 114, 42, 16, tone, `opacity="${0.1 + 0.2 * chance(i, 2)}"`)
  })

/**
 * Things here stand at their screen positions; the shift by NEAR_EDGE brings them into a picture
 * that begins at that height.
 */
const nearEdge = scene(
  750,
  210,
  group(
    `transform="translate(0 ${-NEAR_EDGE})"`,
    standing('amphora', 190, 50, 1500),
    standing('basket', 150, 180, 1490),
    standing('potted-plant', 190, 700, 1510),
    fitted(crate, 150, 560, 1440),
  ),
)

function awning(top: number, bottom: number, width: number, stripes: number): string {
  // The round end of a stripe hangs below bottom by 0.42 of its width: 750 over 11 stripes is
  // about 68, so the cloth reaches some 29 lower. An odd number of stripes gives both ends the
  // same color.
  const step = width / stripes
  const stripe = (i: number) =>
    path(
      `M${i * step},${top} h${step} V${bottom} a${step / 2},${step * 0.42} 0 0 1 ${-step},0Z`,
      gradient(CLOTH[i % 2]!),
      soft(3, { dark: 0.25, light: 0.3 }),
    )
  // The shadow is put on the whole group, not on single stripes, and the wooden bar comes last to
  // cover the upper edge of the cloth.
  return (
    group(raised(6, 0.3), repeated(stripes, stripe)) +
    box(-10, top - 12, width + 20, 22, 8, gradient([...wood]), soft(2))
  )
}

const post = (x: number, top: number, bottom: number) =>
  box(x, top, 26, bottom - top, 8, gradient([...wood], [0, 0, 1, 0]), soft(2))

const land = (...parts: string[]) => scene(750, HEIGHT, group(`transform="translate(0 ${OVERHANG})"`, ...parts))

/**
 * Houses end and paving begins at the same line, COUNTER_TOP - 10. Both tall pictures start from
 * this list, so their horizons meet.
 */
const marketSquare = [...town(COUNTER_TOP - 10), cloud(150, -90, 0.9), cloud(600, -70, 1.1), paving(COUNTER_TOP - 10)]

/**
 * The posts are painted before the awning, which hides their upper ends.
 */
const floor = land(
  ...marketSquare,
  post(18, 0, COUNTER_TOP + 20),
  post(706, 0, COUNTER_TOP + 20),
  awning(-20, 84, 750, 11),
)

const square = land(
  ...marketSquare,
  standing('circus-tent', 260, 520, 690),
  standing('two-hump-camel', 240, 210, 800),
  standing('amphora', 110, 600, 950),
  fitted(crate, 120, 490, 930),
  standing('palm-tree', 300, 260, 1200),
)

/** Courses of sandstone. */
const masonry = (x: number, y: number, width: number, height: number) =>
  within(
    x,
    y,
    width,
    height,
    14,
    box(x, y, width, height, 0, '#8f5c34'),
    repeated(8 * Math.ceil(height / 66), i => {
      // An odd row starts 52 to the left and its eight blocks end at 776, so a wall should not be
      // wider than that.
      const row = Math.floor(i / 8)
      const left = x + (i % 8) * 104 - (row % 2) * 52
      // In the stall, 718 wide, the eighth block of an even row would start at 728 and is left
      // out.
      if (left >= x + width) return ''
      const tones = chance(i, 3) > 0.5 ? ['#f0cf9a', '#d9a868'] : ['#e6bd84', '#cc9758']
      return box(left, y + row * 66, 100, 62, 10, gradient(tones), soft(2, { dark: 0.3, light: 0.5 }))
    }),
  )

/**
 * VAULT is in screen coordinates, but the stall picture begins at COUNTER_TOP, so y is counted
 * from there; x stays the same.
 */
const inside = { ...VAULT, y: VAULT.y - COUNTER_TOP }
const stall = softScale(
  drawing(
    750,
    STALL_HEIGHT,
    box(4, STALL_HEIGHT - 50, 746, 46, 22, '#5a2c0c', 'opacity=".25"'),
    box(13, 16, 724, STALL_HEIGHT - 34, 16, ink),
    masonry(16, 18, 718, STALL_HEIGHT - 40),
    box(inside.x - 12, inside.y - 12, inside.width + 24, inside.height + 24, 16, ink),
    box(inside.x - 9, inside.y - 9, inside.width + 18, inside.height + 18, 13, gradient(gold), soft(2)),
    box(inside.x, inside.y, inside.width, inside.height, 4, glow(['#8a5530', '#46240f']), carved(8, { dark: 0.7 })),
    place(plank(750, 36, 14), 0, 0),
  ),
)

/** One slab of two with half of the market's seal, which the shut doors join. */
const leftDoor = (() => {
  const { height } = VAULT
  const slab =
    box(0, 0, DOOR.width, height, 4, '#4a4452') +
    box(
      2,
      2,
      DOOR.width - 3,
      height - 4,
      8,
      gradient(['#cfc8c4', '#a39ba2', '#857d8c']),
      soft(4, { shade: '#2a1830' }),
    ) +
    box(24, 24, DOOR.width - 48, height - 48, 14, gradient(['#9a929c', '#b3abae']), carved(4, { shade: '#2a1830' })) +
    [52, height - 52].flatMap(y => [52, DOOR.width - 52].map(x => dot(x, y, 10, gradient(gold), soft(1.4)))).join('') +
    line('M70,140 l22,18 -10,26 16,14 M120,370 l18,-16 26,6', '#5a4c66', 2.4, 'opacity=".5"')
  // The middle of the seal is on the right edge of the door, so the picture cuts it in half. The
  // mirrored copy supplies the other half, and both have to stay centered on that edge to join.
  const [x, y] = [DOOR.width, height / 2]
  return drawing(
    DOOR.width,
    height,
    slab,
    group(raised(4), dot(x, y, 122, gradient(gold), soft(3))),
    dot(x, y, 102, gradient([TEAL[2], TEAL[1]]), carved(4)),
    place(glyph('scales', '#ffe9a0', 144), x - 72, y - 76),
    line(`M${x},0 V${height}`, '#2a1830', 3, 'opacity=".7"'),
  )
})()

const cart = drawing(
  720,
  204,
  box(10, 176, 706, 28, 14, '#5a2c0c', 'opacity=".25"'),
  place(plank(720, 196, 24), 0, 0),
  box(20, 52, 680, 134, 16, gradient(['#54301a', '#6f4424']), carved(4, { dark: 0.6 })),
)

const ENTRANCE = { width: 658, height: 410 }
/**
 * The town is drawn for a width of 750 and the entrance has 658, so moving it left by 46, half the
 * difference, centers it.
 */
const entrance = framedLand(
  ENTRANCE,
  group('transform="translate(-46 0)"', ...town(310)),
  post(22, 0, 330),
  post(610, 0, 330),
  awning(-10, 44, 658, 11),
)
/**
 * The first three wares stand at 70, 136 and 202, the others at 456, 522 and 588, which leaves the
 * middle free. The list needs at least eight wares, as index 7 is used. The plank comes last and
 * covers their feet.
 */
const entranceCounter = framedLand(
  ENTRANCE,
  masonry(0, 322, 658, 100),
  ...[0, 2, 4, 5, 6, 7].map((at, i) => standing(wares[at]!.art, 84, i < 3 ? 70 + i * 66 : 258 + i * 66, 314)),
  place(plank(690, 32, 10), -16, 304),
)

const BANNER: PosterColors = ['#8fe8d4', '#1c9490']
/**
 * A function of the language, because the title is text; the pictures beside it stay the same.
 */
const taskBanner = (language: Language) =>
  stack(
    banner({ colors: BANNER, width: 658, height: 170, sun: [530, 120] }),
    posterArt(traderHead, 166, 535, 80),
    posterArt(tradeCoin, 70, 440, 120, -14),
    posterArt(crate, 64, 616, 128, 10),
    place(posterTitle(say('贸易任务', '貿易任務', 'Trade Tasks'), BANNER)(language), 20, 36),
  )

/**
 * The right door is the left one flipped, so a change to the slab or seal reaches both.
 */
export default {
  'res/icon/trade/bg.png': floor,
  'res/icon/trade/bg_side.png': square,
  'res/icon/trade/near_edge.png': nearEdge,
  'res/icon/trade/stall.png': stall,
  'res/icon/trade/stone_left.png': softScale(leftDoor),
  'res/icon/trade/stone_right.png': softScale(drawing(DOOR.width, VAULT.height, flipped(DOOR.width, place(leftDoor)))),
  'res/icon/trade/bg_dialog.png': speech(474, 292, 200),
  'res/icon/trade/cart.png': softScale(cart),
  'res/icon/trade/bg1.png': softScale(entrance),
  'res/icon/trade/bg1_counter.png': entranceCounter,
  'res/icon/trade/banner_target.png': taskBanner,
} satisfies Pictures
