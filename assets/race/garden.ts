/*
 * Draws the layers of the race's garden as strings of markup: far hills, hedge, fence, lanes, the
 * flower bed in front and the finish line. Most layers are one tile wide and are meant to be laid
 * end to end, so whatever crosses a side of the tile is drawn again at the other side. Some take a
 * smaller width, for a picture that shows just a piece of the tile; things out of its reach are
 * then left out.
 */
import {
  box,
  bush,
  cloud,
  contour,
  dot,
  fitted,
  flower,
  fluent,
  gradient,
  grass,
  group,
  hills,
  line,
  oval,
  path,
  pine,
  repeated,
  soft,
  tree,
} from '../kit/draw'
import { chance } from '../kit/effects/motions'

/** Each layer of the track repeats after this width. */
export const TILE = 750
/**
 * A lane's height includes 6 of grass above its sand and 6 below, so the sand itself is 78 - 12 =
 * 66 high. The margin is added once above all lanes and once below.
 */
export const LANE = { count: 5, height: 78, margin: 14 }
/**
 * Comes to 5 × 78 + 2 × 14 = 418, exactly 22 rows of the finish line's squares of 19. That count
 * is rounded down, so another height can leave a strip without squares.
 */
export const LANES_HEIGHT = LANE.count * LANE.height + 2 * LANE.margin

/**
 * A string of the fence carries five pennants and starts one color further than the string before.
 * A tile has 750 / 150 = 5 strings, as many as there are colors, so the row also carries on across
 * the seam.
 */
const PENNANTS = ['#ff6a55', '#ffc93e', '#62bdf5', '#8bd845', '#ee57ae']
const PETALS = ['#ffffff', '#ff9db8', '#ffd23e', '#c9a2ff']

/** A bush reaches so far from its middle. The renderer fails on shaded things that lie wholly outside a picture. */
const REACH = 60

/** Draws a thing at its place; what leaves a tile on one side comes in on the other. */
const around = (x: number, draw: (x: number) => string, width = TILE) =>
  [x - TILE, x, x + TILE]
    .filter(place => place > -REACH && place < width + REACH)
    .map(draw)
    .join('')

/**
 * Each wave is a curve up and its mirror image down, and ends at the height where it began. With a
 * whole number of waves the land therefore meets itself at the seam. The crest reaches half of
 * `rise`, 35 for 70, and a negative `rise` starts with a dip.
 */
const swell = (y: number, rise: number, waves: number) =>
  `M-20,${y} H0${` q${TILE / waves / 4},${-rise} ${TILE / waves / 2},0 t${TILE / waves / 2},0`.repeat(waves)} h20 V320 H-20Z`

/** 300 high, under an open sky. */
export const farLand = (): string =>
  [
    cloud(130, 70, 0.8),
    cloud(520, 50, 0.6, 0.85),
    hills(swell(150, 70, 1), ['#b9e3c0', '#93cfa4']),
    hills(swell(196, -34, 2), ['#b5e07e', '#7fc457']),
    pine(60, 204, 0.62),
    pine(104, 214, 0.8),
    tree(250, 206, 0.8),
    fitted(fluent('house-with-garden'), 104, 420, 168),
    tree(560, 210, 0.66, ['#ffd0e0', '#f79ac0', '#e072a4']),
    tree(660, 204, 0.9),
    hedge(276),
  ].join('')

/**
 * Six bushes at steps of 125 fill the 750 of a tile. Their number is even, so the alternating
 * heights go on across the seam.
 */
export const hedge = (y: number, width = TILE): string =>
  repeated(6, i => around(50 + 125 * i, x => bush(x, y + 8 * (i % 2), 1.05), width))

/** 80 high: pickets hung with pennants. */
export const fence = (width = TILE): string =>
  [
    box(0, 62, TILE, 18, 0, '#79bd4c'),
    ...[26, 50].map(y => box(0, y, TILE, 9, 0, gradient(['#e8d3ac', '#c4a578']))),
    repeated(Math.ceil(width / 30), i =>
      group(
        `transform="translate(${15 + 30 * i} 0)"`,
        group(
          contour(1, { dark: 0.35 }),
          path('M-9,70 V16 L0,5 L9,16 V70Z', gradient(['#ffffff', '#f3e3c2']), soft(1.4, { dark: 0.25 })),
        ),
      ),
    ),
    repeated(Math.ceil(width / 150), i =>
      group(
        `transform="translate(${150 * i} 20)"`,
        line('M0,0 Q75,30 150,0', '#8a5530', 2),
        repeated(5, k => {
          // The middle of the pennant's fifth of the string: 0.1, 0.3 and so on to 0.9.
          const along = (k + 0.5) / 5
          // Follows the string's own curve, whose points are x = 150t and y = 60t(1 - t), and
          // leans with its slope, about 22 degrees at the ends and none in the middle. The first
          // pennant hangs at (15, 5.4), turned by 17.6. A string of another shape needs new
          // numbers here.
          const spot = `transform="translate(${150 * along} ${60 * along * (1 - along)}) rotate(${22 - 44 * along})"`
          return path('M-11,0 H11 L0,23Z', PENNANTS[(i + k) % PENNANTS.length]!, spot)
        }),
      ),
    ),
  ].join('')

/** Paths of sand with grass between them. */
export const lanes = (count = LANE.count, width = TILE): string =>
  [
    box(0, 0, TILE, count * LANE.height + 2 * LANE.margin, 0, gradient(['#79bd4c', '#62ad3e'])),
    repeated(count, lane => {
      const sand = lane % 2 ? ['#ecc98c', '#e2b876'] : ['#f6dca6', '#edca8c']
      // This `count` is the number of things strewn, not that of the lanes. Each thing keeps to
      // its own share of the tile, so they never bunch up: 12 pebbles get 62.5 each.
      const spot = (i: number, count: number) => (TILE * (i + chance(i, lane))) / count
      // The flowers stand at -6, where the sand of the lane above ends, and reach up over it. That
      // works because the lanes are painted from top to bottom.
      return group(
        `transform="translate(0 ${LANE.margin + lane * LANE.height})"`,
        box(0, 6, TILE, LANE.height - 12, 0, gradient(sand)),
        box(0, 6, TILE, 5, 0, '#8a5a2c', 'opacity=".25"'),
        box(0, LANE.height - 9, TILE, 3, 0, '#fffbea', 'opacity=".7"'),
        repeated(12, i =>
          around(
            spot(i, 12),
            x => oval(x, 22 + 40 * chance(i, lane + 9), 3 + 5 * chance(i, 3), 2.6, '#c4975a8c'),
            width,
          ),
        ),
        repeated(7, i => around(spot(i, 7), x => grass(x, 7, 0.9), width)),
        repeated(3, i => around(spot(i, 3), x => flower(x, -6, PETALS[(i + lane) % PETALS.length]!, 0.85), width)),
      )
    }),
  ].join('')

/** 150 high: the flower bed between the track and the onlooker. */
export const bed = (): string =>
  [
    box(0, 34, TILE, 116, 0, gradient(['#62ad3e', '#3f8a30'])),
    repeated(5, i => around(50 + 150 * i, x => bush(x, 92 + 10 * (i % 2), 1.25))),
    ...['tulip', 'mushroom', 'sunflower', 'tulip', 'blossom'].map((name, i) =>
      fitted(fluent(name, { hue: i === 3 ? 60 : 0 }), 76, 110 + 148 * i, 72 + 12 * (i % 2)),
    ),
    repeated(6, i => around(125 * i, x => bush(x, 158, 1.2))),
    repeated(9, i => flower(30 + 83 * i, 112 + 14 * chance(i), PETALS[i % PETALS.length]!, 1.6)),
  ].join('')

/**
 * Takes the foot of the post and builds upwards, so the knob sits at y - height.
 */
const post = (x: number, y: number, height: number) =>
  group(
    contour(),
    box(x - 5, y - height, 10, height, 4, gradient(['#ffffff', '#e2cfa8']), soft(1.4)),
    dot(x, y - height, 8, '#ffc93e', soft(1.6)),
  )

/** 120 wide; the lanes begin 110 below its top. */
export const finishLine = (): string =>
  [
    repeated(2 * Math.floor(LANES_HEIGHT / 19), i =>
      box(20 + 19 * (i % 2), 110 + 19 * (i >> 1), 19, 19, 0, (i + (i >> 1)) % 2 ? '#4a3a34' : '#fffbea'),
    ),
    post(18, 116, 96),
    fitted(fluent('chequered-flag'), 92, 56, 52),
    group(contour(), line(`M18,70 Q4,${LANES_HEIGHT / 2 + 70} 18,${LANES_HEIGHT + 56}`, '#e8452f', 7)),
    post(18, LANES_HEIGHT + 106, 56),
  ].join('')
