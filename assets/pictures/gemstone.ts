/*
 * Draws the pictures of the gem mine and exports them as one record from file path to drawing. The
 * large scenes share one backdrop, `cave`, which takes finished SVG strings such as the tablet,
 * the cart, the mill or a lantern and paints them between the floor and the rocks in the lower
 * corners. Fixed pictures stand in the record literal, and the loops after it add those that
 * depend on the caves, stones and suits, so they must run before the record is used. Positions
 * shared with the layout come from its constants.
 */
import { crystals, cutOf, pick, stone, suitSign } from '../gems/art'
import { CAVE, MILL, onTablet, STOPS, TABLET } from '../gems/layout'
import { caves } from '../gems/mine'
import { SUITS, stones } from '../gems/stones'
import {
  box,
  button,
  carved,
  contour,
  dot,
  drawing,
  fitted,
  fluent,
  glowing,
  gold,
  gradient,
  group,
  line,
  mix,
  oval,
  path,
  raised,
  rays,
  soft,
  softScale,
  sparkle,
  tick,
} from '../kit/draw'
import { framedLand } from '../kit/draw/framed-land'
import { chance } from '../kit/effects/motions'
import { at } from '../kit/figures/tack'
import type { Drawing, Pictures } from '../kit/recipe'

/**
 * One timber tint for the posts and beam, the sleepers, the cart, the mill and the door frame, so
 * a change here shows in all of them.
 */
const timber = gradient(['#c98a4e', '#8a5228'], [0, 0, 1, 1])
/**
 * Shading passed to `soft` for the larger rock shapes. The pebbles do without it and are plain
 * ovals.
 */
const ROCK = { shade: '#1a0c24', dark: 0.45, light: 0.2 }
/**
 * The lamp hangs from a fixed height: inside the shifted group the cord starts at 30 - y, which is
 * 30 in the whole picture whatever y is. For y = 120 it runs from -90 to 22, or 30 to 142 in the
 * scene. That start lies within the beam of `props`, which spans 6 to 32. The glow is centred on y
 * + 44, the middle of the glass.
 */
const lantern = (x: number, y: number) =>
  glowing(x, y + 44, 84, '#ffd27a', 0.7) +
  at(
    x,
    y,
    line(`M0,${30 - y} V22`, '#3b1d08', 3),
    box(-13, 28, 26, 32, 8, gradient(['#fffbe0', '#ffb43e']), 'stroke="#5a2a10" stroke-width="3"'),
    box(-16, 20, 32, 10, 4, '#5a2a10'),
    box(-12, 58, 24, 6, 3, '#5a2a10'),
  )

/** A cave in the light of its crystals: the far wall, a floor from `horizon` down, and rocks that frame it. */
function cave({ width, height }: typeof CAVE, color: string, horizon: number, ...things: string[]): Drawing {
  // Picks a rock colour from dark to pale by `light`, then mixes in a little of the cave's own
  // colour, so the same shapes suit caves of different colours.
  const rock = (light: number) => mix(mix('#241630', '#8a7078', light), color, 0.14)
  // A rock hanging from the ceiling. It starts at -10, above the picture, so no gap shows at the
  // top edge. The tip is a curve whose control point is h + 8, so the rock really ends at about h
  // + 4.
  const spike = (x: number, w: number, h: number, light: number) =>
    path(
      `M${x - w},-10 Q${x - w * 0.4},${h * 0.5} ${x - 4},${h} Q${x},${h + 8} ${x + 4},${h} Q${x + w * 0.4},${h * 0.5} ${x + w},-10Z`,
      rock(light),
      soft(3, ROCK),
    )
  // Each further argument to `chance` asks for another number for the same pebble, so x, y and
  // size do not move together. Both radii use the same number to keep the proportions: 0.5 gives
  // 12 by 5.5. Depth starts 40 below the horizon, which keeps pebbles off the wavy edge of the
  // floor, and some may fall below the picture.
  const pebbles = Array.from({ length: 34 }, (_, i) =>
    oval(
      width * chance(i),
      horizon + 40 + (height - horizon) * chance(i, 1),
      6 + 12 * chance(i, 2),
      3 + 5 * chance(i, 2),
      rock(i % 2 ? 0.95 : 0.4),
      'opacity=".5"',
    ),
  )
  // Painted from back to front. The floor comes after the crystals on the horizon because it hides
  // their feet, and the dark near spikes come after the pebbles. `things` follow, and the corner
  // rocks last, so anything placed low at the sides is partly covered. Spikes, back crystals and
  // floor use fixed x values, with the floor ending at 680, so a wider land would show a bare
  // strip. In the corner loop x = 0 counts as false and chooses the left-hand crystals.
  return framedLand(
    { width, height },
    box(0, 0, width, height, 0, gradient([rock(0), rock(0.35)])),
    glowing(width / 2, horizon - 30, 300, color, 0.55),
    ...[60, 170, 290, 400, 500, 610].map((x, i) => spike(x, 58, horizon * (0.5 + 0.4 * chance(i, 4)), 0.22)),
    ...[70, 150, 280, 390, 600].map((x, i) => crystals(x, horizon + 8, 0.6 + 0.6 * chance(i, 5), color)),
    path(
      `M-20,${horizon + 14} Q150,${horizon - 16} 330,${horizon + 2} T680,${horizon - 4} V${height + 20} H-20Z`,
      gradient([rock(0.9), rock(0.6)]),
      soft(5, ROCK),
    ),
    ...pebbles,
    ...[10, 110, 230, 430, 550, 650].map((x, i) => spike(x, 62, 40 + 50 * chance(i, 6), 0.08)),
    ...things,
    ...[0, width].flatMap(x => [
      oval(x, height + 6, 78, 48, rock(0.1), soft(4, ROCK)),
      crystals(x ? x - 26 : 22, height - 10, 0.95, color, x ? -16 : 16),
    ]),
  )
}

/** Two posts and a beam. */
const props = (foot: number) =>
  group(
    soft(2),
    box(8, 0, 26, foot, 5, timber),
    box(CAVE.width - 34, 0, 26, foot, 5, timber),
    box(-4, 6, CAVE.width + 8, 26, 5, timber),
  )

/**
 * Stone colours shared by the face of the tablet and the wheels of the mill.
 */
const SLATE = gradient(['#d9c7ac', '#b59c80', '#927860'])
/**
 * Builds the round tablet as a string of layers, larger discs first, with one socket per stone.
 * Most parts follow the centre from TABLET, but the cracks are written in picture coordinates and
 * must be redrawn if that centre moves.
 */
function tablet(): string {
  const { x, y, sockets, signs } = TABLET
  // Spreads the sockets evenly: the fraction goes from 0 up to, but not including, 1, so the last
  // socket does not land on the first. Put into a template string, a point becomes "x,y", which is
  // the form the path commands need.
  const holes = stones.map((_, hole) => onTablet(sockets, hole / stones.length))
  const groove = (r: number) => dot(x, y, r, 'none', 'stroke="#5f4632" stroke-width="3" opacity=".5"')
  // Order matters here. The spokes run from the centre to each socket and are drawn before the hub
  // and the sockets, which cover both of their ends. The dividers between signs sit half a step
  // before the fraction of each `suit_id`, and reach from 36 inside the signs' radius to 38
  // outside it.
  return [
    oval(x, y + 296, 210, 20, '#140818', 'opacity=".5"'),
    dot(x, y + 4, 306, '#3b2414'),
    dot(x, y, 303, gradient(['#a88c70', '#7a6048', '#5c4432']), soft(5, { light: 0.4 })),
    groove(294),
    ...SUITS.map(suit_id =>
      line(
        `M${onTablet(signs - 36, (suit_id - 0.5) / SUITS.length)} L${onTablet(signs + 38, (suit_id - 0.5) / SUITS.length)}`,
        '#4a3422',
        3,
        'opacity=".5"',
      ),
    ),
    dot(x, y, 210, gradient(gold), soft(2.4)),
    dot(x, y, 203, SLATE, carved(7)),
    groove(sockets),
    ...holes.map(hole => line(`M${x},${y} L${hole}`, '#6a503a', 7, 'opacity=".55"')),
    line('M196,190 l22,16 l-4,20 M470,430 l-26,-10 l-8,-22 M392,488 l-6,-22', '#6a503a', 2, 'opacity=".45"'),
    dot(x, y, 72, gradient(gold), soft(2)),
    dot(x, y, 66, gradient(['#4a3442', '#6a5058']), carved(5)),
    group(
      `transform="translate(${x} ${y}) scale(1.15)"`,
      path(cutOf(0), 'none', 'stroke="#927880" stroke-width="4" stroke-linejoin="round"'),
    ),
    ...holes.flatMap(([cx, cy], hole) => [
      group(raised(3), dot(cx, cy, 55, gradient(gold), soft(2))),
      dot(cx, cy, 48, gradient(['#3a2838', '#5c4450']), carved(4)),
      at(cx, cy, path(cutOf(hole), mix(stones[hole]!.color, '#2a1a2a', 0.62), 'transform="scale(1.08)"')),
    ]),
  ].join('')
}

/**
 * Draws a loaded cart on its track, with y close to the top of the rail: the wheels reach down to
 * 10 and the rail spans 4 to 15.
 */
function cart(x: number, y: number): string {
  // Stacks fifteen stones in rows of four, five and six, top row first so that lower rows overlap
  // it. For i = 0 the row is 2 and the place -1.5, giving -78, -256; for i = 14 they are 0 and
  // 2.5, giving 130, -176. The remainder keeps the stone index within the list.
  const load = Array.from({ length: 15 }, (_, i) => {
    const [row, place] = i < 4 ? [2, i - 1.5] : i < 9 ? [1, i - 6] : [0, i - 11.5]
    return group(
      `transform="translate(${place * 52} ${-176 - row * 40}) rotate(${60 * chance(i) - 30})"`,
      fitted(stone((i * 5 + row) % stones.length), 92, 0, 0),
    )
  })
  const steel = gradient(['#b8c0d0', '#6a7288'])
  const wheel = (cx: number) =>
    dot(cx, -26, 36, '#3a3444', soft(2)) + dot(cx, -26, 26, steel, soft(1.6)) + dot(cx, -26, 9, gradient(gold))
  // The load goes before the body, so the front of the cart hides the lower halves of the bottom
  // row. Wheels come last, in front of the body.
  return at(
    x,
    y,
    oval(0, 12, 200, 22, '#140818', 'opacity=".4"'),
    ...Array.from({ length: 13 }, (_, i) => box(-336 + 54 * i, 8, 34, 22, 4, timber, soft(1.4))),
    box(-340, 4, 680, 11, 2, steel),
    ...load,
    group(contour(2), path('M-160,-160 H160 L130,-36 H-130Z', timber, soft(4))),
    line('M-150,-116 H150 M-140,-76 H140', '#5a2a10', 2.4, 'opacity=".45"'),
    box(-172, -172, 344, 28, 10, steel, soft(2)),
    ...[-146, -74, 0, 74, 146].map(cx => dot(cx, -158, 5, gradient(gold))),
    fitted(pick(), 84, 0, -94),
    wheel(-84),
    wheel(84),
  )
}

/** A board with a place for each gem, which fall between two wheels, and a tray for what comes out. */
function mill(): string {
  // `side` is the edge of one square place on the board, and the height of the board is derived
  // from it, with 12 to spare above and below.
  const [middle, side] = [MILL.width / 2, 98 * MILL.scale]
  // Twelve teeth stand 30 degrees apart, and the left wheel is turned by 15 so that its teeth meet
  // the gaps of the right one. The centres are 100 apart and the teeth reach 58, so the wheels
  // overlap by 16. Change the distance, reach or angle together.
  const wheel = (x: number) =>
    at(
      x,
      248,
      ...Array.from({ length: 12 }, (_, i) =>
        box(-7, -58, 14, 22, 4, '#7a6048', `transform="rotate(${30 * i + (x < middle ? 15 : 0)})"`),
      ),
      dot(0, 0, 48, SLATE, soft(3)),
      dot(0, 0, 34, 'none', 'stroke="#5f4632" stroke-width="3" opacity=".5"'),
      dot(0, 0, 15, gradient(gold), soft(1.6)),
    )
  // The funnel is painted after the wheels, whose tops reach up to 190, so its lower end at 226
  // seems to feed into them.
  return [
    glowing(middle, 330, 190, '#e2b4ff', 0.8),
    group(contour(2), wheel(middle - 50), wheel(middle + 50)),
    group(
      contour(2),
      path(`M${middle - 190},140 H${middle + 190} L${middle + 76},226 H${middle - 76}Z`, timber, soft(4)),
    ),
    line(
      `M${middle - 158},172 H${middle + 158} M${middle - 116},202 H${middle + 116}`,
      '#5a2a10',
      2.4,
      'opacity=".45"',
    ),
    group(raised(4), box(8, MILL.y - 12, MILL.width - 16, side + 24, 14, timber, soft(3))),
    ...Array.from({ length: MILL.places }, (_, i) =>
      box(MILL.x + MILL.pitch * i, MILL.y, side, side, 14, gradient(['#5a3720', '#7a4e2c']), carved(3)),
    ),
    ...[-30, 4, 34].map((x, i) => sparkle(middle + x, 306 + 16 * (i % 2), 8)),
    group(
      contour(2),
      box(middle - 170, MILL.tray + 64, 340, 52, 12, timber, soft(3)),
      box(middle - 178, MILL.tray + 56, 356, 16, 8, gradient(gold), soft(1.6)),
    ),
  ].join('')
}

/**
 * The crystals stand at 64 and the heap, painted later, rises to 52, so their feet look buried.
 */
const mound = (color: string) =>
  drawing(
    104,
    96,
    oval(52, 84, 50, 11, '#140818', 'opacity=".4"'),
    group(
      contour(),
      crystals(52, 64, 0.8, color),
      path(
        'M8,80 C6,58 26,52 52,52 C78,52 98,58 96,80 C76,92 28,92 8,80Z',
        gradient(['#c4aca0', '#84686a']),
        soft(3, ROCK),
      ),
    ),
    sparkle(42, 24, 7),
  )

/**
 * Light and crystals go in after the dark opening and before the timber. The posts overlap the
 * opening by 4 on each side and the lintel covers its top edge, so no bare edge is seen.
 */
const door = (color: string) =>
  drawing(
    150,
    140,
    oval(75, 128, 72, 11, '#140818', 'opacity=".4"'),
    group(
      contour(),
      path('M4,128 C0,50 30,12 75,12 C120,12 150,50 146,128Z', gradient(['#c4aca0', '#84686a']), soft(4, ROCK)),
    ),
    box(40, 50, 70, 78, 4, '#1e1026'),
    glowing(75, 104, 36, color),
    crystals(75, 124, 0.62, color),
    group(soft(1.4), box(30, 48, 14, 82, 3, timber), box(106, 48, 14, 82, 3, timber), box(22, 38, 106, 17, 4, timber)),
    fitted(fluent('crown'), 52, 75, 25),
  )

/**
 * Length of one piece of track. Eight sleepers at steps of 21.5 start at 5 and end at 165.5, so
 * they all fit within it.
 */
const RAIL = 170
/**
 * The third argument of `cave` is the height of the horizon, so a smaller number leaves more
 * floor. The further arguments are painted in the order given: in the draw scene the rays lie
 * behind the posts, and the cart stands in front of everything before it.
 */
const pictures: Pictures = {
  'res/icon/gemstone/board.png': cave(TABLET, '#a65cf0', 470, tablet()),
  'res/icon/gemstone/draw.png': cave(
    CAVE,
    '#2fd0dc',
    440,
    rays(327, 310, 380, 18),
    glowing(327, 310, 230),
    props(470),
    lantern(86, 120),
    lantern(568, 120),
    cart(327, 556),
  ),
  'res/icon/gemstone/mill.png': cave(MILL, '#a65cf0', 330, lantern(84, 166), lantern(570, 166), mill()),
  'gemstone/way.png': drawing(
    RAIL,
    34,
    ...Array.from({ length: 8 }, (_, i) => box(5 + 21.5 * i, 0, 10, 34, 3, '#a8693a', 'stroke="#5a2a10"')),
    ...[6, 23].flatMap(y => [box(0, y, RAIL, 6, 0, '#7a4a1a'), box(0, y, RAIL, 4, 0, '#ffdb66')]),
  ),
  'gemstone/passed.png': drawing(44, 44, dot(22, 22, 21, '#2f7a1c'), dot(22, 22, 18.5, '#fffbea'), tick(4, 4, 36)),
  'gemstone/btn1.png': button('gold', 120, 56),
  'gemstone/btn2.png': button('wood', 120, 56),
  'gemstone/codex.png': fluent('open-book'),
  'gemstone/shop.png': fluent('shopping-bags'),
  'gemstone/rewards.png': fluent('trophy'),
  'gemstone/daily.png': fluent('wrapped-gift'),
}
// Caves are counted from 0 here but their file names from 1, so the first cave gives mine1, stop1
// and door1.
for (const [index, { color }] of caves.entries()) {
  const lights = STOPS.map(([x, y]) => glowing(x, y, 80, color, 0.3))
  // Unlike in the draw scene, the lantern comes before the beam, which therefore covers the top of
  // its cord.
  pictures[`res/icon/gemstone/mine${index + 1}.png`] = softScale(
    cave(CAVE, color, 250, lantern(128, 110), props(280), ...lights),
  )
  pictures[`res/icon/gemstone/stop${index + 1}.png`] = mound(color)
  pictures[`res/icon/gemstone/door${index + 1}.png`] = door(color)
}
// Stone files keep the index from 0, unlike the cave files above, and suit files use the suit's
// own id.
for (const hole of stones.keys())
  pictures[`gemstone/stone${hole}.png`] = drawing(104, 104, fitted(stone(hole), 104, 52, 52))
for (const suit_id of SUITS) pictures[`gemstone/suit${suit_id}.png`] = suitSign(suit_id, 96)
export default pictures
