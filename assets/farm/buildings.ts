/*
 * Draws the farm's buildings, each from a Style to one string of SVG. Wall and roof colours come
 * from colorsOf, and most buildings stand on paving whose top lies 5 pixels up, which is why walls
 * and posts start at 5. There is no depth sorting: parts are listed from back to front and from
 * low to high, and reordering them changes what hides what. The round buildings share a helper
 * that centres them on their plot, while house and stall work with the corners of theirs.
 */
import { box, dot, fitted, fluent, gradient, group, line, oval, path, repeated } from '../kit/draw'
import {
  type Area,
  at,
  block,
  blossoms,
  bunting,
  type Corner,
  dark,
  door,
  drum,
  EDGE,
  face,
  figure,
  light,
  lit,
  onLeftWall,
  onRightWall,
  pane,
  patch,
  pennant,
  SHADOW,
  slab,
  through,
  turned,
} from './blocks'
import { CELL, slant } from './plan'

/** What a part is drawn from. Look 1 brings flowers, look 2 pennants as well. */
export interface Style {
  /**
   * Size of the plot in cells along x; rows is the same along y.
   */
  columns: number
  rows: number
  /**
   * Also shifts the colours, so an upgrade changes walls and roof and not just the decoration.
   */
  look: number
  tone: number
  /**
   * Icon name handed to fluent: the badge on a house's gable or the goods on a stall. The other
   * buildings ignore it.
   */
  motif: string
}

const TONES = [
  { wall: '#fbe9c4', roof: '#e2573f' },
  { wall: '#dc5a44', roof: '#7d6a70' },
  { wall: '#d9dde0', roof: '#3f86d0' },
  { wall: '#f3dcae', roof: '#4fae58' },
  { wall: '#ffe6ea', roof: '#a862d8' },
  { wall: '#c98f55', roof: '#f2bd45' },
]
/**
 * Each look moves two entries on and wraps round: tone 5 with look 1 gives 7 % 6 = 1. Looks 0, 1
 * and 2 of one tone therefore never share colours.
 */
const colorsOf = ({ tone, look }: Style) => TONES[(tone + 2 * look) % TONES.length]!

export const paving = ({ columns, rows }: Style) =>
  slab([0.1, 0.1, columns - 0.1, rows - 0.1], 26, 5, '#ecdcb4', '#c2a574')

const STORY = 76

/**
 * Draws the front slope, with its tiles and trim; the caller paints the back slope earlier, behind
 * the walls.
 */
function roof([x, y, toX, toY]: Area, eaves: number, ridge: number, color: string): string {
  const middle = (y + toY) / 2
  // A point on the front slope: part 0 lies on the ridge, part 1 on the eaves.
  const down = (along: number, part: number): Corner => [
    along,
    middle + (toY - middle) * part,
    ridge + (eaves - ridge) * part,
  ]
  // A roof 3.2 cells long gets round(5.12) = 5 tiles in each course.
  const tiles = Math.round((toX - x) * 1.6)
  const tile = (i: number) => x + ((toX - x) * i) / tiles
  const courses = repeated(4, row =>
    repeated(tiles, i => {
      // Each tile is a curve whose control point hangs lower than its ends. In the last course the
      // ends lie at 3.6 / 4 = 0.9 and the control at 1.05, yet the curve itself reaches only 0.975
      // and stays on the roof.
      const [from, bend, to] = [0, 0.5, 1].map(part =>
        slant(...down(tile(i + part), (row + (part === 0.5 ? 1.2 : 0.6)) / 4)),
      )
      return line(`M${from} Q${bend} ${to}`, dark(color, 0.3), 2.2, 'opacity=".6"')
    }),
  )
  const verge = through([toX, toY, eaves], [toX, middle, ridge], [toX, y, eaves])
  // Two separate strokes in one path, drawn first and wide so that they show as a dark edge under
  // the slope.
  const rim = `${verge} ${through([x, toY, eaves], [toX, toY, eaves])}`
  return (
    line(rim, dark(color, 0.45), 12, 'transform="translate(0 3)"') +
    face(gradient([light(color, 0.3), color], [0.3, 0, 0.5, 1]), down(x, 0), down(toX, 0), down(toX, 1), down(x, 1)) +
    courses +
    line(verge, '#fff6e0', 7) +
    line(through(down(x, 0), down(toX, 0)), light(color, 0.45), 8)
  )
}

/**
 * Takes the number of stories first and returns a function of the style, so a finished house is
 * called like tower or mill.
 */
export const house = (stories: number) => (style: Style) => {
  const { columns, rows, look, motif } = style
  const { wall, roof: tiles } = colorsOf(style)
  const [x, y, toX, toY] = [0.6, 0.6, columns - 0.8, rows - 0.9]
  // Walls end at 22 + 76 = 98 pixels for one story and at 174 for two.
  const [middle, eaves] = [(y + toY) / 2, 22 + STORY * stories]
  // The roof rises with the depth of the house: 2.5 cells deep adds 55 pixels.
  const ridge = eaves + 22 * (toY - y)
  const [front, side] = [(toX - x) * CELL, (toY - y) * CELL]
  // Wall pixels, counted upwards as negative y: the sill is at -34 on the ground floor and at -110
  // one story up. The flowers sit 8 pixels below it.
  const window = (along: number, story: number) =>
    pane(along, -34 - STORY * story) + (look ? blossoms(along, -26 - STORY * story) : '')
  // The plinth spans -18 to -5, so it ends exactly on top of the paving.
  const beams = (width: number) =>
    box(0, -18, width, 13, 0, '#8d857477') + repeated(stories - 1, () => box(0, -STORY - 14, width, 8, 0, '#96602f'))
  // The back slope comes before the walls, which cover its lower part; the front slope follows the
  // walls, and the chimney and pennants come last to stand in front of the roof.
  return [
    paving(style),
    patch([x + 0.2, y - 0.2, toX + 0.55, toY + 0.1], 14, SHADOW),
    face(
      dark(tiles),
      [x - 0.3, y - 0.3, eaves - 8],
      [toX + 0.3, y - 0.3, eaves - 8],
      [toX + 0.3, middle, ridge],
      [x - 0.3, middle, ridge],
    ),
    face(lit(wall), [x, toY, 5], [toX, toY, 5], [toX, toY, eaves], [x, toY, eaves]),
    face(
      lit(dark(wall, 0.2)),
      [toX, toY, 5],
      [toX, y, 5],
      [toX, y, eaves],
      [toX, middle, ridge - 4],
      [toX, toY, eaves],
    ),
    onLeftWall(
      [x, toY],
      beams(front),
      door(front / 2, -6),
      repeated(stories, story => window(front * 0.18, story) + window(front * 0.82, story)),
    ),
    onRightWall(
      [toX, toY],
      beams(side),
      repeated(stories, story => window(side * 0.27, story) + window(side * 0.73, story)),
      dot(side / 2, -eaves - 8, 23, '#fff6e0', EDGE),
      fitted(fluent(motif), 42, side / 2, -eaves - 8),
    ),
    roof([x - 0.3, y - 0.3, toX + 0.3, toY + 0.3], eaves - 8, ridge, tiles),
    block([x + 0.7, middle + 0.1, x + 1.3, middle + 0.7], ridge - 16, ridge + 22, '#c9b8a4'),
    look > 1 ? bunting(slant(x - 0.3, toY + 0.3, eaves - 12), slant(toX + 0.3, toY + 0.3, eaves - 12)) : '',
    look > 1 ? pennant(...slant(toX + 0.2, middle, ridge), '#ffd23e') : '',
  ].join('')
}

/**
 * Puts the origin at the centre of the plot on top of the paving. The parts follow the shadow and
 * hide most of it.
 */
const round = (style: Style, radius: number, ...parts: string[]) =>
  paving(style) + at([style.columns / 2, style.rows / 2, 5], oval(8, 2, radius + 6, radius / 2 + 2, SHADOW), ...parts)

export function tower(style: Style): string {
  const { wall, roof: tiles } = colorsOf(style)
  // The tower is stacked upwards. The roof starts at 216, above the upper drum's end at 214, but
  // its front curve hangs 30 pixels lower and closes the gap. The curved bands narrow with the
  // shaft: half widths 50, 47 and 44 at heights 40, 82 and 124.
  return round(
    style,
    52,
    drum(52, 42, 0, 170, turned(wall)),
    repeated(3, i =>
      line(
        `M${-50 + 3 * i},${-40 - 42 * i} a${50 - 3 * i},24 0 0 0 ${100 - 6 * i},0`,
        dark(wall),
        2.4,
        'opacity=".45"',
      ),
    ),
    door(-12, 23, 32, 52),
    pane(10, -62, 20, 30),
    style.look ? blossoms(10, -54, 3) + blossoms(30, 22) : '',
    drum(56, 56, 150, 172, turned('#b27437')),
    drum(40, 40, 168, 214, turned(wall)),
    pane(-16, -156, 18, 28) + pane(16, -156, 18, 28),
    drum(60, 2, 216, 282, turned(tiles)),
    style.look > 1 ? bunting([-56, -140], [56, -140]) : '',
    pennant(0, -280, style.look > 1 ? '#ffd23e' : '#f7584c'),
  )
}

export function mill(style: Style): string {
  const { wall, roof: tiles } = colorsOf(style)
  // One sail pointing straight up from the hub, its cloth on one side of the arm. The calls turn
  // it to 32, 122, 212 and 302 degrees.
  const sail = (turn: number) =>
    group(
      `transform="rotate(${turn})"`,
      box(2, -126, 36, 98, 4, style.look > 1 ? light(tiles, 0.5) : '#fffaec', 'stroke="#b27437" stroke-width="4"'),
      line('M2,-102 h36 M2,-78 h36 M2,-53 h36', '#b27437', 2.4),
      line('M0,0 V-130', '#7d4520', 7),
    )
  // The sails come last and 0.9 cells in front of the centre, so they pass before the body and the
  // cap.
  return round(
    style,
    70,
    drum(70, 46, 0, 190, turned(wall)),
    drum(72, 68, 0, 20, turned('#b5ab98')),
    door(-18, 32),
    pane(30, -36, 22, 30),
    style.look ? blossoms(30, -28, 3) + blossoms(38, 32, 5) : '',
    drum(58, 4, 190, 262, turned(tiles)),
    onLeftWall(
      [0, 0.9, 190],
      repeated(4, i => sail(32 + 90 * i)),
      dot(0, 0, 12, lit('#f0a52e'), EDGE),
    ),
  )
}

export function stall(style: Style): string {
  const { columns, rows, motif, look } = style
  const { roof: cloth } = colorsOf(style)
  const [x, y, toX, toY] = [0.5, 0.5, columns - 0.5, rows - 0.5]
  const post = (across: number, down: number, height: number) =>
    line(through([across, down, 5], [across, down, height]), '#8a5230', 7)
  // An odd number, so that both outer stripes have the cloth colour.
  const STRIPES = 7
  const stripe = (i: number) => {
    // The awning overhangs the posts by 0.2 cells on either side. Over a counter 3 cells wide,
    // each stripe is 3.4 / 7, about 0.49 cells.
    const [from, to] = [i, i + 1].map(edge => x - 0.2 + ((toX - x + 0.4) * edge) / STRIPES) as [number, number]
    const color = i % 2 ? '#fffaec' : cloth
    return (
      face(lit(color), [from, y - 0.2, 128], [to, y - 0.2, 128], [to, toY - 0.5, 112], [from, toY - 0.5, 112]) +
      onLeftWall(
        [from, toY - 0.5, 112],
        path(`M0,0 v8 a8,8 0 0 0 ${(to - from) * CELL},0 v-8Z`, dark(color, 0.12), EDGE),
      )
    )
  }
  // The front right post is painted after the counter and the goods, the other three before. The
  // goods keep a spacing of 0.7 cells at any width: the last stands at 0.5 + 0.45 + 2.1 = 3.05, so
  // the stall needs a plot of about four columns.
  return [
    paving(style),
    patch([x, y, toX + 0.3, toY + 0.1], 10, SHADOW),
    post(x, y, 126) + post(toX, y, 126) + post(x, toY - 0.7, 112),
    block([x, y + 0.5, toX, toY], 5, 40, '#cb8a4e'),
    repeated(4, i => figure(motif, 42, [x + 0.45 + i * 0.7, toY - 0.35, 40])),
    post(toX, toY - 0.7, 112),
    repeated(STRIPES, stripe),
    look > 1 ? bunting(slant(x, toY, 36), slant(toX, toY, 36)) : '',
  ].join('')
}

export function balloon(style: Style): string {
  const { roof: cloth } = colorsOf(style)
  // One layer of the envelope, from the mouth at 92 pixels up to the crown at 292. It bulges to
  // slightly more than width on each side, near 90 for 88.
  const gore = (width: number, color: string) =>
    path(
      `M${-width / 4},-92 C${-width * 1.5},-190 ${-width * 1.1},-292 0,-292 C${width * 1.1},-292 ${width * 1.5},-190 ${width / 4},-92Z`,
      lit(color),
      EDGE,
    )
  // The widest layer goes first, so the narrower ones leave strips of it at both sides. There is
  // no paving here, and the bunting already appears at look 1.
  return at(
    [style.columns / 2, style.rows / 2],
    oval(6, 8, 60, 26, SHADOW),
    line('M-26,-40 L-20,-94 M26,-40 L20,-94', '#7d4520', 3),
    drum(26, 31, 0, 38, turned('#cb8a4e')),
    oval(0, -38, 29, 14, '#6f4020'),
    gore(88, cloth) + gore(58, '#fffaec') + gore(24, cloth),
    style.look ? bunting([-78, -186], [78, -186]) : '',
  )
}
