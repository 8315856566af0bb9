/*
 * Draws the home paddock, the land beside it, and four pictures for each hunting ground. Both home
 * scenes are built by `pasture`, which lays the shared sky, ridges, fences and flowers around two
 * lists of things: one stands behind the far fence, the other in front of it. The pictures of the
 * grounds come from the lands module, either whole or cut into a round-cornered frame by `framed`.
 */
import {
  besideGround,
  blades,
  distance,
  groundPicture,
  HEIGHT,
  lands,
  nearEdge,
  prop,
  ridge,
  strewn,
  WIDTH,
  water,
} from '../../hunting/lands'
import {
  box,
  bush,
  cloud,
  cut,
  define,
  dot,
  drawing,
  flower,
  glowing,
  gradient,
  grass,
  group,
  line,
  oval,
  path,
  pine,
  place,
  rock,
  scene,
  sky,
  soft,
  softScale,
  tree,
} from '../../kit/draw'
import type { Drawing, Pictures } from '../../kit/recipe'

const WOOD = gradient(['#e0a868', '#a8693a'])
const plank = (x: number, y: number, w: number, h: number, r: number) =>
  box(x, y, w, h, r, WOOD, `stroke="#6f4020" stroke-width="1.5" ${soft(1.6, { light: 0.5 })}`)

/**
 * Two rails and twelve posts, with y as the ground line and sizes growing with `scale`. The last
 * post ends at 786 * scale, so a small scale would leave the right side without posts. The rails
 * go 10 past both edges to keep their ends out of sight.
 */
const fence = (y: number, scale: number) =>
  oval(WIDTH / 2, y, WIDTH, 7 * scale, '#24602a', 'opacity=".2"') +
  [56, 30].map(up => plank(-10, y - up * scale, WIDTH + 20, 12 * scale, 3)).join('') +
  Array.from({ length: 12 }, (_, i) =>
    plank((i * 70 - 2) * scale, y - 72 * scale, 18 * scale, 74 * scale, 8 * scale),
  ).join('')

/**
 * The origin is the middle of the foot, so scaling lets the stack grow upwards from the ground.
 * The stroke of the straws scales with it.
 */
const hay = (x: number, y: number, scale: number) =>
  group(
    `transform="translate(${x} ${y}) scale(${scale})"`,
    oval(4, 0, 74, 13, '#24602a', 'opacity=".25"'),
    path(
      'M-66,0 C-66,-50 -36,-98 0,-98 S66,-50 66,0 Q0,14 -66,0Z',
      gradient(['#ffe88c', '#e6ac3c']),
      soft(4, { dark: 0.3 }),
    ),
    line(
      'M-40,-14 l6,-26 M-14,-8 l2,-30 M16,-10 l-2,-26 M42,-12 l-8,-26 M-22,-56 l8,-20 M4,-54 v-24 M26,-52 l-8,-20',
      '#c98a2a',
      3,
    ),
  )

/**
 * A nesting box on a post, with y at the foot. The hole at y - 148 is the exact middle of the box,
 * and the roof is a single thick bent line painted last, over its top edge.
 */
const perch = (x: number, y: number) =>
  oval(x, y, 40, 8, '#24602a', 'opacity=".25"') +
  plank(x - 6, y - 130, 12, 132, 4) +
  plank(x - 56, y - 70, 112, 9, 4) +
  plank(x - 26, y - 172, 52, 48, 5) +
  dot(x, y - 148, 10, '#5a3214') +
  line(`M${x - 36},${y - 164} L${x},${y - 194} L${x + 36},${y - 164}`, '#dc5a3c', 13)

/**
 * The curves rise only halfway to their control points: the mound is about 55 high although its
 * control point lies 110 above y, and the opening is about 29 high.
 */
const burrow = (x: number, y: number) =>
  path(
    `M${x - 70},${y} Q${x},${y - 110} ${x + 70},${y} Q${x},${y + 14} ${x - 70},${y}Z`,
    gradient(['#c89a62', '#96663a']),
    soft(3),
  ) + path(`M${x - 24},${y + 4} Q${x},${y - 62} ${x + 24},${y + 4}Z`, '#4a2a14')

/**
 * The first land lends its sky, ridge and blades to both home scenes, so reordering `lands`
 * changes the pasture too.
 */
const [meadow] = lands
/** Pasture between two fences. Its edges are the same in the land beside it, which is mirrored there. */
const pasture = (back: string[], front: string[]) =>
  scene(
    WIDTH,
    HEIGHT,
    sky(WIDTH, 560, meadow!.sky),
    cloud(590, 340, 1),
    cloud(250, 380, 0.6),
    ridge(480, [30, 20, 50], ['#b5e0c8', '#8fcdaa'], '#4a8a70'),
    ridge(520, [10, 22, 6], meadow!.ground, meadow!.shade, HEIGHT - 500),
    ...back,
    fence(590, 1),
    ...[850, 1240].map(y => oval(WIDTH / 2, y, 420, 86, '#f3e3a0', 'opacity=".3"')),
    strewn(40, 610, 1600, 2, (x, y, scale) => grass(x, y, scale)),
    strewn(18, 950, 1560, 4, (x, y, scale, i) => flower(x, y, i % 2 ? '#ffffff' : '#ff9ec4', scale)),
    ...front,
    fence(1470, 1.45),
    nearEdge(meadow!.blades),
  )

/**
 * Things in a list are painted in order, so the nearer ones come later: the small hay stack
 * overlaps the large one. The boxes and trees of the first list have their feet above 590, where
 * the far fence crosses in front of them.
 */
const paddock = pasture(
  [
    glowing(210, 330, 200),
    tree(84, 545, 1.3),
    tree(650, 548, 1.5),
    tree(500, 520, 0.8),
    prop('hut', 330, 555, 190),
    bush(190, 552, 0.7),
  ],
  [
    water(190, 690, 170, 52, ['#bfeaf8', '#52aede'], '#d9c486'),
    blades(40, 700, 70, [-20, 18, 0], meadow!.blades),
    perch(630, 640),
    hay(668, 800, 1.1),
    hay(590, 790, 0.65),
    plank(10, 950, 120, 40, 10),
    oval(70, 954, 52, 8, '#8fd4f2'),
    burrow(672, 1160),
    prop('carrot', 586, 1175, 46),
  ],
)

const besidePaddock = pasture(
  [tree(110, 548, 1.4), tree(390, 530, 1), pine(300, 540, 1), pine(470, 546, 1.2), tree(630, 550, 1.5)],
  [
    tree(160, 760, 1.7),
    tree(560, 720, 1.5),
    hay(360, 850, 1.3),
    hay(260, 870, 0.8),
    water(440, 1080, 200, 56, ['#bfeaf8', '#52aede'], '#d9c486'),
    ...[250, 290, 630].map(x => blades(x, 1090, 80, [-20, 18, 0], meadow!.blades)),
    prop('duck', 420, 1086, 80),
    bush(180, 1180, 1.3),
    tree(580, 1370, 2),
    rock(240, 1340, 1.3),
  ],
)

/** A part of a ground in a round-cornered frame. */
function framed(ground: Drawing, area: [x: number, y: number, w: number, h: number], scale: number): Drawing {
  // The size follows from the cut and the scale: 750 by 400 at 0.84 becomes 630 by 336, and 400 by
  // 400 at 0.24 becomes 96 by 96.
  const [width, height] = [area[2] * scale, area[3] * scale]
  // One shape serves as both clip and border, so the two cannot drift apart. With an inset of 2
  // and a stroke of 4 the border ends exactly at the picture's edge. Corner and stroke are not
  // scaled, so they look heavier on the small icon.
  const shape = (fill: string, extra = '') => box(2, 2, width - 4, height - 4, 18, fill, extra)
  // `define` hands over the id for the clip and returns what the url below refers to.
  const clip = define(id => `<clipPath id="${id}">${shape('#000')}</clipPath>`)
  // The border is painted after the clipped ground and covers its cut edge.
  return drawing(
    width,
    height,
    group(`clip-path="url(#${clip})"`, place(cut(ground, area), 0, 0, scale)),
    shape('none', 'stroke="#7d4520" stroke-width="4"'),
  )
}

const pictures: Pictures = {
  'res/icon/pet/home_bg.png': paddock,
  'res/icon/pet/home_bg_side.png': besidePaddock,
}
// The index of a land is its number in the file names, so the order of `lands` must match whatever
// reads these files. The icon takes just the left 400 of the 750 wide view, which keeps it square.
for (const [i, land] of lands.entries()) {
  pictures[`res/icon/pet/hunt_scene${i}.png`] = groundPicture(land)
  pictures[`res/icon/pet/hunt_scene${i}_side.png`] = besideGround(land)
  pictures[`res/icon/pet/hunt_picture${i}.png`] = softScale(framed(distance(land), [0, 300, 750, 400], 0.84))
  pictures[`res/icon/pet/hunt_icon${i}.png`] = framed(distance(land), [0, 300, 400, 400], 0.24)
}
export default pictures
