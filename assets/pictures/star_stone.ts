/*
 * Draws star maps, sockets and stones, a crucible, offers and small marks. Positions of stars,
 * their links, the size of the sky and of the holes, and the points of the crucible are imported,
 * so anything else placed by the same data lines up with these grounds. The fixed pictures are put
 * in the table first; two loops then add those that depend on a constellation or on a shape and
 * quality.
 */
import {
  box,
  captionStyle,
  centred,
  dot,
  drawing,
  fitted,
  fluent,
  glow,
  glowing,
  gradient,
  group,
  itemIcons,
  line,
  mix,
  place,
  plaque,
  round,
  scaled,
  silhouette,
  soft,
  sparkle,
  textPicture,
  worded,
} from '../kit/draw'
import { type Drawing, type Pictures, say } from '../kit/recipe'
import { type Constellation, constellations, HOLE_SIZE, linesOf, SKY, starsOf } from '../stars/constellations'
import { brass, circle, nightSky, openNight } from '../stars/night'
import { aroundMiddle, runestone, socket } from '../stars/runestone'
import { CRUCIBLE } from '../stars/scene-parts'
import { shapes, stoneIcon } from '../stars/stones'

const FOLDER = 'res/icon/star_stone'
const VIOLET = '#6a4fd8'

/**
 * Paints the ground of one constellation: rings, its figure, and dotted lines where its stars are
 * linked. The stars themselves are not drawn here. The pairs from `linesOf` are indexes into
 * `stars`, so both have to come from the same constellation.
 */
function skyOf(constellation: Constellation, id: number): Drawing {
  const { figure, tint } = constellation
  const stars = starsOf(constellation)
  const [x, y] = [SKY.width / 2, 240]
  // Used twice below, once faintly in its own look and once as a silhouette in a paler tint, so
  // the figure stays behind the lines.
  const shape = fitted(fluent(figure, { plain: true }), 420, x, y)
  return nightSky(
    SKY,
    tint,
    id,
    circle(x, y, 196, '#f0c468', 1.2, 0.25),
    circle(x, y, 202, '#f0c468', 8, 0.2, '1.5 16'),
    circle(x, y, 290, '#f0c468', 1.2, 0.16),
    group('opacity=".2"', shape),
    group(silhouette(mix(tint, '#ffffff', 0.6), 0.13), shape),
    ...linesOf(constellation).map(([from, to]) =>
      line(
        `M${stars[from]!.x},${stars[from]!.y} L${stars[to]!.x},${stars[to]!.y}`,
        '#dfe8ff',
        2.4,
        'opacity=".5" stroke-dasharray="2 7"',
      ),
    ),
  )
}

/**
 * Takes the same figure and tint as `skyOf`, which keeps icon and sky recognisable as a pair. The
 * brass disc of 38 under the dark one of 34 leaves a rim of 4.
 */
const iconOf = ({ figure, tint }: Constellation): Drawing =>
  drawing(
    86,
    86,
    dot(43, 44, 38, brass, soft(1.2)),
    dot(43, 44, 34, gradient(['#14123c', mix(tint, '#14123c', 0.25)])),
    fitted(fluent(figure), 56, 43, 46),
    sparkle(22, 26, 6, '#fff3c8'),
    sparkle(65, 28, 4, '#fff3c8'),
  )

/**
 * Returns bare markup, so several dishes can share one sky. The order is shadow, rim, hollow. The
 * shadow is 9 wider than `r` and 3 lower, so a dish of 68 reaches 80 below its centre.
 */
const dish = (x: number, y: number, r: number) =>
  dot(x, y + 3, r + 9, '#0e0c2c', 'opacity=".55"') +
  dot(x, y, r + 7, brass, soft(1.6)) +
  dot(x, y, r, glow(['#4a3aa8', '#17143f']), 'stroke="#6b3d12" stroke-width="2"')

function crucible(): Drawing {
  const [x, y] = CRUCIBLE.result
  // Relies on how arrays turn into text: a point such as [100, 200] becomes `100,200`, so the
  // joined points only need an `M` before and a `Z` after to make a closed outline. `M${from}`
  // below uses the same conversion.
  const corners = CRUCIBLE.materials.join(' L')
  // The lines run to the centres of the dishes, so the dishes must come after them to cover the
  // ends.
  return nightSky(
    SKY,
    VIOLET,
    11,
    glowing(x, y, 190, '#b9a6ff', 0.55),
    circle(x, y, 168, '#f0c468', 5, 0.9),
    circle(x, y, 156, '#f0c468', 10, 0.6, '2 14'),
    circle(x, y, 96, '#f0c468', 2, 0.6),
    line(`M${corners}Z`, '#f0c468', 2.5, 'opacity=".6"'),
    ...CRUCIBLE.materials.map(from =>
      line(`M${from} L${x},${y}`, '#ffe9a8', 5, 'opacity=".7" stroke-dasharray="1 11"'),
    ),
    ...CRUCIBLE.materials.map(([left, top]) => dish(left, top, 50)),
    dish(x, y, 68),
  )
}

/**
 * The three stones stand at x 21, 43 and 65, drawn after the purse so that they lie in front of
 * it.
 */
const pouch = (hue: number, quality: number): Drawing =>
  drawing(
    86,
    86,
    fitted(fluent('purse', { hue }), 72, 43, 36),
    ...[1, 3, 4].map((shape, i) => fitted(runestone(shape, quality), 38, 21 + 22 * i, 64)),
  )

/**
 * Colour alone tells `using` from `using_in_scheme`.
 */
const inUse = (color: 'green' | 'blue') => round(color, 32, line('M-7,0 L-2,5 L7,-6', '#fffbea', 4.5))
const meteorite = drawing(86, 86, place(fluent('comet', { hue: 170 })))

/**
 * The box of `beam` starts at -4 and is 16 wide in a picture of 8, so its sides are cut off and no
 * side edge shows when it is placed. The last two digits of its colours are opacity, which lets
 * both ends fade to nothing.
 */
const pictures: Pictures = {
  [`${FOLDER}/crucible.png`]: crucible(),
  [`${FOLDER}/transform.png`]: nightSky({ width: 510, height: 172 }, VIOLET, 12, dish(135, 88, 54), dish(375, 88, 54)),
  [`${FOLDER}/bg_x.png`]: drawing(
    220,
    94,
    box(0, 4, 220, 90, 18, '#b9781c'),
    box(0, 0, 220, 90, 18, '#f0a52e'),
    box(3, 3, 214, 84, 15, gradient(['#fffbe6', '#ffedb8'])),
  ),
  [`${FOLDER}/control_bg2.png`]: drawing(
    205,
    250,
    box(0, 4, 205, 246, 18, '#cfa768'),
    box(0, 0, 205, 246, 18, '#e2c592'),
    box(2, 2, 201, 242, 16, gradient(['#fffdf5', '#fff3d9'])),
    box(8, 8, 189, 120, 12, gradient(['#1b1850', '#4a4aa8'])),
    glowing(102, 70, 60, '#b9c6ff', 0.7),
    sparkle(28, 96, 7, '#fff3c8'),
    sparkle(176, 34, 8, '#fff3c8'),
    sparkle(170, 102, 4),
    sparkle(34, 44, 4),
  ),
  [`${FOLDER}/night.png`]: openNight(750, 1334, VIOLET),
  [`${FOLDER}/offer_1.png`]: runestone(3, 5),
  [`${FOLDER}/offer_2.png`]: runestone(4, 1),
  [`${FOLDER}/offer_3.png`]: pouch(200, 1),
  [`${FOLDER}/offer_4.png`]: runestone(1, 3),
  [`${FOLDER}/offer_5.png`]: pouch(300, 3),
  ...itemIcons('meteorite', meteorite),
  'star_stone/name_plate.png': plaque(380, 54, ['#3a3390', '#1b1850']),
  'star_stone/beam.png': drawing(
    8,
    20,
    box(-4, 0, 16, 20, 0, gradient(['#ffd25700', '#ffd25766', '#fffbe0', '#ffd25766', '#ffd25700'])),
  ),
  'star_stone/price_disc.png': drawing(42, 42, dot(21, 21, 20, gradient(['#1b1850', '#4a4aa8']))),
  'star_stone/add.png': aroundMiddle(48, line('M-15,0 H15 M0,-15 V15', '#b9a6ff', 8)),
  'star_stone/question.png': drawing(64, 80, centred('?', 32, 40, { font: 'digits', size: 78, fill: '#b9a6ff' })),
  'star_stone/using.png': inUse('green'),
  'star_stone/using_in_scheme.png': inUse('blue'),
  'star_stone/possess.png': worded(say('已拥有', '已擁有', 'Owned'), words => textPicture(words, captionStyle(26))),
}
// One id names both files, so a sky and its icon stay paired.
for (const [id, constellation] of constellations.entries()) {
  pictures[`${FOLDER}/sky_${id}.png`] = skyOf(constellation, id)
  pictures[`${FOLDER}/map_${id}.png`] = iconOf(constellation)
}
// Shapes count from 1, so index 0 of `shapes` becomes shape 1 in the file names and in the calls.
for (const shape of shapes.map((_, index) => index + 1)) {
  pictures[`${FOLDER}/hole_type_${shape}.png`] = socket(shape, HOLE_SIZE)
  // The factor turns a stone 86 wide into one of 40, always in quality 1.
  pictures[`${FOLDER}/star_stone_type_${shape}.png`] = scaled(runestone(shape, 1), 40 / 86)
  // The name comes from `stoneIcon`, so these files follow the naming used for the stones as
  // items.
  for (const quality of [1, 2, 3, 4, 5])
    pictures[`res/icon/item/${stoneIcon(shape, quality)}.png`] = runestone(shape, quality)
}
export default pictures
