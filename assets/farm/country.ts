/*
 * Paints the landscape round the farm and the pieces of land laid on it. country layers roads,
 * water, bridges and woods in that order, all in the common cell grid moved to ORIGIN. The woods
 * consult isWild, which reads the same roads, lands, river and lake that are painted, so moving
 * one of those also clears the trees from its new place. Scatter comes from fixed seeds or from
 * arithmetic on the index, so repeated runs give the same picture. land and lockedLand draw a
 * single plot on a canvas of its own.
 */
import { seeded } from '../../server/random'
import type { GridSize } from '../../src/declarations/features/farm'
import {
  box,
  cloud,
  dot,
  drawing,
  fitted,
  flower,
  gradient,
  grass,
  group,
  line,
  place,
  repeated,
  rock,
  scene,
  sky,
} from '../kit/draw'
import type { Drawing } from '../kit/recipe'
import { at, block, firTree, onCanvas, onGround, patch, roundTree, shifted, slab, through } from './blocks'
import { fence } from './gardens'
import { ACROSS, CELL, canvasOf, DOWN, LANDS, MAP, ORIGIN, RIVER, type Spot, slant } from './plan'

const SAND = '#ecd6a0'
const PETALS = ['#ffffff', '#ffd23e', '#ff9ec8']
/** From cell to cell of the common grid. */
const ROADS: [from: Spot, to: Spot][] = [
  [
    [17.5, -40],
    [17.5, 70],
  ],
  [
    [17.5, 15.5],
    [35.5, 15.5],
  ],
  [
    [17.5, 38.5],
    [35.5, 38.5],
  ],
  [
    [42.8, 34.5],
    [90, 34.5],
  ],
  [
    [17.5, 57.5],
    [120, 57.5],
  ],
  [
    [61.5, 15],
    [61.5, 110],
  ],
]
/**
 * The y of two entries in ROADS; a road that moves has to take its bridge along.
 */
const BRIDGES = [15.5, 57.5]
const LAKE: Spot = [5, 41]

/**
 * Tests the rectangle between the two points, grown by room on each side. from must not exceed to
 * on either axis, which is why roads are listed from their smaller end. The road at x 17.5 with
 * room 1.7 claims 15.8 to 19.2.
 */
const isNear = (x: number, y: number, [fromX, fromY]: Spot, [toX, toY]: Spot, room: number) =>
  x > fromX - room && x < toX + room && y > fromY - room && y < toY + room

/** Whether a cell keeps this far from every land, road and water. */
const isWild = (x: number, y: number, room: number) =>
  Math.abs(x - RIVER) > 2.5 + room &&
  Math.hypot(x - LAKE[0], y - LAKE[1]) > 8 + room &&
  !ROADS.some(([from, to]) => isNear(x, y, from, to, room + 1)) &&
  !LANDS.some(({ at: [left, top], size }) => isNear(x, y, [left, top], [left + size[0], top + size[1]], room))

function waters(): string {
  // Twelve bends of 10 cells, from y -20 to y 100, alternating left and right. A control point 30
  // pixels out moves the curve itself by 15.
  const course = `M${RIVER * CELL},${-20 * CELL}${repeated(12, i => ` q${i % 2 ? 30 : -30},${5 * CELL} 0,${10 * CELL}`)}`
  // grow shifts every bank by the same amount: the river's stroke widens by twice that and the
  // radii of the two lake discs by once.
  const water = (grow: number, color: string) =>
    line(course, color, 130 + 2 * grow) +
    dot(LAKE[0] * CELL, LAKE[1] * CELL, 250 + grow, color) +
    dot((LAKE[0] - 4) * CELL, (LAKE[1] + 5) * CELL, 190 + grow, color)
  // From widest to narrowest, and river and lake together in each colour; otherwise the sand of
  // one would cut across the water of the other.
  return onGround(
    water(24, SAND),
    water(8, '#d8f4fb'),
    water(0, '#74cdf2'),
    water(-28, '#55b8ec'),
    repeated(9, i =>
      dot(
        (LAKE[0] + 4.6 * Math.cos(i * i)) * CELL,
        (LAKE[1] + 4.6 * Math.sin(i * i)) * CELL,
        14 + 4 * (i % 3),
        '#5fb843',
      ),
    ),
    repeated(40, i =>
      line(`M${RIVER * CELL + ((i * 37) % 70) - 35},${(3 * i - 15) * CELL} v${30 + (i % 3) * 14}`, '#ffffff88', 5),
    ),
  )
}

/**
 * Spans 7 cells centred on the river, with planks every half cell. The fences are raised by the
 * deck's 10 pixels to stand on it.
 */
function bridge(y: number): string {
  const [from, to] = [RIVER - 3.5, RIVER + 3.5]
  return (
    block([from, y - 1.1, to, y + 1.1], 0, 10, '#cb8a4e') +
    repeated(13, i =>
      line(through([from + (i + 1) / 2, y - 1.1, 10], [from + (i + 1) / 2, y + 1.1, 10]), '#96602f', 2),
    ) +
    shifted([0, -10], fence([from, y - 1], [to, y - 1], '#b56f38'), fence([from, y + 1], [to, y + 1], '#b56f38'))
  )
}

/** Woods close round the village, row by row from the back; meadow flowers stand nearer to it. */
function wilds(): string {
  // A fixed seed keeps the woods the same on each run. Adding or removing a random call shifts all
  // that is drawn after it.
  const random = seeded(7)
  const trees = [
    roundTree('#5fb843'),
    roundTree('#4aa544'),
    firTree('#3f9f68'),
    firTree('#358f5c'),
    roundTree('#8cc63e'),
  ]
  const things: string[] = []
  // Steps through picture pixels, not cells, so that nearer rows overlap those behind. It runs
  // past the lower edge because trees standing there still reach into the picture.
  for (let down = 20; down < MAP + 120; down += 62) {
    for (let across = 0; across < MAP + 60; across += 112) {
      // ORIGIN is taken off because the caller moves the whole layer by it.
      const spot: Spot = [across + random() * 90 - 45 - ORIGIN[0], down + random() * 30 - ORIGIN[1]]
      // The inverse of slant. The cell 5, 3 lies at 2 * ACROSS, 8 * DOWN, which gives (8 + 2) / 2
      // = 5 and (8 - 2) / 2 = 3.
      const [x, y] = [(spot[1] / DOWN + spot[0] / ACROSS) / 2, (spot[1] / DOWN - spot[0] / ACROSS) / 2]
      const luck = random()
      // A tree also needs the spot three cells straight behind it to be clear, since its crown
      // covers that. Where trees may stand, luck yields 72% trees, 23% flowers and 5% rocks;
      // closer to roads and lands only flowers and a few rocks remain.
      if (isWild(x, y, 2.5) && isWild(x - 3, y - 3, 0.5) && luck < 0.72)
        things.push(
          shifted(
            spot,
            group(`transform="scale(${0.85 + random() * 0.4})"`, trees[Math.floor(random() * trees.length)]!),
          ),
        )
      else if (!isWild(x, y, 0.7)) continue
      else if (luck > 0.95) things.push(rock(...spot, 0.7))
      else
        things.push(grass(spot[0] + 22, spot[1] + 8, 1.4), flower(...spot, PETALS[things.length % PETALS.length]!, 1.4))
    }
  }
  return things.join('')
}

/**
 * Called twice, wide and dark before narrow and sandy: 78 against 66 leaves a 6 pixel border, and
 * junctions stay open because all borders come first.
 */
const roads = (width: number, color: string) =>
  onGround(...ROADS.map(ends => line(`M${ends.map(end => end.map(cells => cells * CELL)).join(' L')}`, color, width)))

export const country = (): Drawing =>
  scene(
    MAP,
    MAP,
    sky(MAP, MAP, ['#7cc255', '#86c858', '#6fb84e']),
    shifted(ORIGIN, roads(78, '#cdb878'), roads(66, SAND), waters(), ...BRIDGES.map(bridge), wilds()),
  )

/** The side of the squares that the lawn is mown in. */
const MOWN = 2

function lawn([columns, rows]: GridSize, color: string): string {
  const random = seeded(rows)
  // Leaves 2 pixels free on each side, so the mown squares don't touch.
  const square = (x: number, y: number) =>
    box(x * MOWN * CELL + 2, y * MOWN * CELL + 2, MOWN * CELL - 4, MOWN * CELL - 4, 10, '#ffffff1c')
  // The slab is lowered by its own height of 10, which puts the grass at ground level where
  // buildings stand. One tuft is drawn per row, but anywhere on the lawn.
  return (
    shifted([0, 10], slab([-0.2, -0.2, columns + 0.2, rows + 0.2], 22, 10, color, '#6a9a3a')) +
    onGround(repeated(rows / MOWN, y => repeated(columns / MOWN, x => ((x + y) % 2 ? square(x, y) : '')))) +
    repeated(rows, () => grass(...slant(0.6 + random() * (columns - 1.2), 0.6 + random() * (rows - 1.2)), 0.9))
  )
}

export const land = (size: GridSize): Drawing => onCanvas(canvasOf(size), lawn(size, '#a5d965'))

/** Overgrown, and in mist. */
export function lockedLand(size: GridSize): Drawing {
  const [columns, rows] = size
  // Spreads count by count points evenly and off the edges: 12 columns with a count of 3 give 3, 6
  // and 9. The index i runs row by row.
  const spots = (count: number, make: (x: number, y: number, i: number) => string) =>
    repeated(count, row =>
      repeated(count, column =>
        make((columns * (column + 1)) / (count + 1), (rows * (row + 1)) / (count + 1), row * count + column),
      ),
    )
  // Of the 16 plants, indexes not divisible by 3 are grass; the rest alternate between firs and
  // rocks, three of each. The pale patch and the clouds must follow them to lie over them as mist.
  return onCanvas(
    canvasOf(size),
    patch(
      [0, 0, columns, rows],
      30,
      '#5f9f52',
      'stroke="#fffaec" stroke-opacity=".7" stroke-width="6" stroke-dasharray="26 20"',
    ),
    spots(4, (x, y, i) =>
      i % 3 ? grass(...slant(x + 1, y), 2) : i % 2 ? rock(...slant(x, y)) : at([x + 1, y + 1], firTree('#4a9468')),
    ),
    patch([0, 0, columns, rows], 30, '#e8f6fb55'),
    spots(3, (x, y, i) => cloud(...slant(x + (i % 2), y - (i % 3) + 1), 1.3 + (i % 3) * 0.2, 0.8)),
  )
}

/** A tuft of land with one of its parts. */
export const landIcon = (part: Drawing): Drawing =>
  drawing(
    200,
    200,
    shifted(
      [100, 92],
      place(drawing(1, 1, slab([0, 0, 3, 3], 16, 12, gradient(['#b5e274', '#94cf58']), '#96602f')), 0, 6),
    ),
    fitted(part, 150, 100, 88),
  )
