/*
 * Draws the themes' places as SVG text. A Land joins its pieces from back to front, and what comes
 * later covers what came before, so the order of the lines is the order of depth. Positions follow
 * from width, height and horizon, and farmland and moonlitRing leave out their tall objects when
 * the horizon is at 300 or less. Scattered things get their places from chance, called with their
 * index and a second number that differs from use to use.
 */
import {
  balloon,
  box,
  cloud,
  dot,
  fitted,
  flipped,
  flower,
  fluent,
  glowing,
  gold,
  gradient,
  grass,
  group,
  hills,
  line,
  oval,
  path,
  posterArt,
  type Stop,
  sky,
  soft,
  sparkle,
  tree,
} from '../kit/draw'
import { chance } from '../kit/effects/motions'

/** Draws a theme's place in any size, with the horizon at the given height. */
export type Land = (width: number, height: number, horizon: number) => string

/**
 * Callers pass fractions such as w / 16, so the count is rounded. A negative one, from a horizon
 * below the picture, gives an empty text.
 */
const times = (count: number, draw: (i: number) => string) =>
  Array.from({ length: Math.round(count) }, (_, i) => draw(i)).join('')

/** All below a line that swings round `top`. */
const ridge = (w: number, h: number, top: number, swing: number, colors: Stop[], shade?: string) =>
  hills(
    `M-20,${top} C${w * 0.25},${top - swing} ${w * 0.6},${top + swing} ${w + 20},${top - swing / 2} V${h + 20} H-20Z`,
    colors,
    6,
    shade,
  )

/** Summits as [place from 0 to 1, height]; `girth` is half their foot. */
const peaks = (w: number, foot: number, girth: number, colors: Stop[], summits: [number, number][]) =>
  summits
    .map(([at, high]) => {
      // With w 1000, foot 410 and a summit of [0.32, 64], x is 320 and top 346. The last control
      // point of the rise and the first of the descent lie level with top, which rounds the summit
      // instead of leaving a spike.
      const [x, top] = [at * w, foot - high]
      return path(
        `M${x - girth},${foot} C${x - girth * 0.5},${foot - high * 0.4} ${x - girth * 0.45},${top} ${x},${top} C${x + girth * 0.45},${top} ${x + girth * 0.5},${foot - high * 0.4} ${x + girth},${foot}Z`,
        gradient(colors),
      )
    })
    .join('')

/**
 * Drawn upwards from its foot at 0,0, so x and y say where it stands. The four sails are one box
 * moved to the hub at 0,-82 and turned by 24, 114, 204 and 294 degrees; the hub's dot comes last
 * to cover where they meet.
 */
const windmill = (x: number, y: number, scale: number) =>
  group(
    `transform="translate(${x} ${y}) scale(${scale})"`,
    path('M-24,0 L-15,-84 H15 L24,0Z', gradient(['#fff6e0', '#e8cfa0']), soft(2)),
    path('M-21,-82 L0,-108 L21,-82Z', '#dc5a3c', soft(1.4)),
    box(-7, -22, 14, 22, 6, '#8a5230'),
    times(4, i =>
      box(
        -3,
        -62,
        16,
        54,
        3,
        '#fffaf0',
        `stroke="#a8693a" stroke-width="2.4" transform="translate(0 -82) rotate(${i * 90 + 24})"`,
      ),
    ),
    dot(0, -82, 6, '#8a5230'),
  )

export const farmland: Land = (w, h, horizon) =>
  [
    sky(w, horizon + 40, ['#58b8f5', '#a8e2ff', '#fff6cf']),
    glowing(w * 0.2, horizon * 0.3, 220),
    cloud(w * 0.36, horizon * 0.3, 0.7),
    cloud(w * 0.9, horizon * 0.42, 0.55),
    horizon > 300 ? balloon(w * 0.7, horizon * 0.34, '#f77a5c', 0.8) : '',
    ridge(w, h, horizon - 34, 50, ['#a9dba0', '#7fc487']),
    horizon > 300 ? windmill(w * 0.26, horizon - 20, 1) + tree(w * 0.76, horizon - 10, 0.7) : '',
    ridge(w, h, horizon - 2, -26, ['#ffe27a', '#e9a93a'], '#a8691a'),
    times(w / 16, i => line(`M${i * 16},${horizon + 34} l3,-16`, '#c98a22', 3, 'opacity=".55"')),
    ridge(w, h, horizon + 34, 22, ['#9bdc62', '#58a93a']),
    times((h - horizon) / 12, i => {
      // The 56 and 60 keep plants off the ridge's edge and the picture's foot: with h 1000 and
      // horizon 400, a chance from 0 to 1 gives y from 456 to 996. Odd i are grass; 0, 4, 8 are
      // yellow flowers, and 2, 6, 10 white ones.
      const [x, y] = [chance(i, 1) * w, horizon + 56 + chance(i, 2) * (h - horizon - 60)]
      return i % 2 ? grass(x, y) : flower(x, y, i % 4 ? '#ffffff' : '#ffd04a')
    }),
  ].join('')

/**
 * Glow and flame share the point 0,-128, just over the stone, whose arc peaks at about -104.
 */
const menhir = (x: number, y: number, scale: number) =>
  group(
    `transform="translate(${x} ${y}) scale(${scale})"`,
    path(
      'M-24,0 L-20,-92 Q0,-116 20,-94 L26,0Z',
      gradient(['#7f9be0', '#34478f']),
      soft(3, { shade: '#101a4a', light: 0.4 }),
    ),
    line('M0,-78 V-30 M-9,-66 L0,-56 L9,-66 M-8,-40 H8', '#9ff2ff', 3.4),
    glowing(0, -128, 46, '#7fe6ff'),
    fitted(fluent('fire', { hue: 180, plain: true }), 46, 0, -128),
  )

/**
 * The sky reaches 40 below the horizon because the ridge in front dips under it and would
 * otherwise leave a gap. The moon's radius is a fifth of the horizon, 60 at 300, and stops growing
 * at 78. Its stars come before the peaks, which hide the low ones.
 */
export const moonlitRing: Land = (w, h, horizon) =>
  [
    sky(w, horizon + 40, ['#101a56', '#2445a8', '#58a8e8']),
    glowing(w * 0.62, horizon * 0.42, 230, '#bfe9ff', 0.7),
    dot(w * 0.62, horizon * 0.42, Math.min(78, horizon * 0.2), gradient(['#ffffff', '#c4e4ff'])),
    times(horizon / 8, i => sparkle(chance(i, 3) * w, chance(i, 4) * horizon * 0.85, 2 + 5 * chance(i, 5), '#e6f7ff')),
    peaks(
      w,
      horizon + 10,
      150,
      ['#3d63c4', '#22388a'],
      [
        [0.05, 110],
        [0.32, 64],
        [0.7, 52],
        [0.96, 120],
      ],
    ),
    ridge(w, h, horizon, 16, ['#2f52b4', '#141f63'], '#0a1040'),
    horizon > 300 ? menhir(w * 0.26, horizon + 44, 1) + menhir(w * 0.74, horizon + 44, 1) : '',
    times((h - horizon) / 14, i => glowing(chance(i, 6) * w, horizon + chance(i, 7) * (h - horizon), 12, '#9ff2ff')),
  ].join('')

const PAINTED_CLOUD = ['#ffe6f6', '#e8a8dc']
/**
 * Runs from left to right, dark at both edges and bright between, so that a plain box filled with
 * it looks like a fold.
 */
const VELVET = gradient(['#8f1430', '#e8475a', '#b01e3c'], [0, 0, 1, 0])

/** The left curtain, gathered by a golden cord. */
const curtain = (top: number, foot: number) => {
  const waist = top + (foot - top) * 0.7
  const fold = (i: number) => {
    // The four folds are 170, 128, 86 and 44 wide at the top and 52, 39, 26 and 13 at the waist.
    // The widest is drawn first, so a strip of it stays visible beside the next. A fifth would
    // shrink to nothing at the waist.
    const [wide, tight] = [170 - i * 42, 52 - i * 13]
    return path(
      `M-10,0 H${wide} V${top} C${wide},${waist - 130} ${tight + 30},${waist - 30} ${tight},${waist} L${tight + 26},${foot} H-10Z`,
      VELVET,
      'stroke="#6e0f26" stroke-width="2"',
    )
  }
  return times(4, fold) + box(-10, waist - 9, 72, 18, 9, gradient(gold), soft(1.4))
}

/** The boards of the stage run towards its middle. `way` is -1 in the mirrored land beside it. */
const floor = (w: number, h: number, horizon: number, from: number, way = 1) =>
  box(0, horizon, w, h - horizon, 0, gradient(['#e2a260', '#a8642e', '#5a3114'])) +
  times(18, i => {
    // Board 6 of the stage stands upright in the middle and the others fan out from it: with w 750
    // and from 0, board 0 runs from 0 to -765 and board 12 from 750 to 1515. With from -12 and way
    // -1 the same fan goes on past the left edge, mirrored, so the boards meet where the two lands
    // touch.
    const [back, front] = [((from + i) * w) / 12, w / 2 + (from + i - 6) * 190]
    return line(`M${way * back},${horizon} L${way * front},${h}`, '#6a3813', 2.4, 'opacity=".4"')
  }) +
  box(0, horizon - 4, w, 12, 0, '#6a3813', 'opacity=".6"')

/** The curtains at both sides, and the valance above them. */
function drapes(w: number, horizon: number): string {
  // Takes up what the horizon leaves above 440: 160 at a horizon of 600, and 0 from 440 down,
  // where the curtains hang from the very top.
  const valance = Math.max(0, horizon - 440)
  const drape = curtain(valance, horizon + 40)
  return [
    drape + flipped(w, drape),
    times(12, i => box((i * w) / 12, 0, w / 12 + 1, valance + 4, 0, VELVET)),
    times(6, i =>
      path(
        `M${(i * w) / 6},${valance} q${w / 12},84 ${w / 6},0Z`,
        gradient(['#a81a38', '#e8475a']),
        'stroke="#ffd04a" stroke-width="5"',
      ),
    ),
  ].join('')
}

export const theater: Land = (w, h, horizon) => {
  // A beam from the upper left that fades to fully transparent, ending 120 below the horizon. Its
  // mirrored copy makes the second one.
  const spot = path(`M60,0 H130 L${w * 0.8},${horizon + 120} H${w * 0.3}Z`, gradient(['#fff6c855', '#fff6c800']))
  // The floor hides the feet of the clouds, the beams then fall on the floor, and the drapes come
  // last to cover where the beams begin.
  return [
    sky(w, horizon, ['#3a1668', '#7a3aa8', '#e08ad0']),
    times(22, i => sparkle(chance(i, 8) * w, chance(i, 9) * horizon, 4 + 8 * chance(i, 10), '#ffe9a0')),
    cloud(w * 0.26, horizon - 14, 1, 1, PAINTED_CLOUD) + cloud(w * 0.76, horizon - 10, 1.1, 1, PAINTED_CLOUD),
    floor(w, h, horizon, 0),
    spot + flipped(w, spot),
    drapes(w, horizon),
  ].join('')
}

/** What the stage has at its left, mirrored: more curtains, and what waits for its entrance. */
export const wings: Land = (w, h, horizon) =>
  [
    floor(w, h, horizon, -12, -1),
    times(10, i => box((i * w) / 10, 0, w / 10 + 1, horizon + 16, 0, VELVET)),
    box(0, horizon + 4, w, 14, 0, gradient(gold)),
    drapes(w, horizon),
    ...(
      [
        ['balloon', 150, 0.3, -120],
        ['wrapped-gift', 190, 0.32, 130],
        ['teddy-bear', 240, 0.62, 160],
        ['drum', 170, 0.34, 420],
        ['trumpet', 150, 0.64, 440],
        ['party-popper', 150, 0.3, 700],
        ['artist-palette', 150, 0.64, 720],
      ] as const
    ).map(
      ([name, size, at, below]) =>
        (below > 0
          ? oval(w * at, horizon + below + size * 0.5, size * 0.46, size * 0.09, '#1e1206', 'opacity=".28"')
          : '') + posterArt(name, size, w * at, horizon + below),
    ),
  ].join('')

const bamboo = (x: number, foot: number, lean: number) =>
  group(
    `transform="rotate(${lean} ${x} ${foot})"`,
    times(foot / 80 + 1, i => {
      // Foot is also the distance to the picture's top, so the count follows from it. A foot at
      // 470 gives seven pieces and ends at -90; rounding leaves at least 40 to spare, so a leaning
      // stalk still passes the edge.
      const y = foot - 80 * (i + 1)
      const leaf = (turn: number) =>
        path(
          'M0,0 Q34,-16 84,0 Q34,12 0,0Z',
          gradient(['#8fd460', '#3f8f34']),
          `transform="translate(${x} ${y}) rotate(${turn})"`,
        )
      return (
        box(x - 9, y, 18, 78, 5, gradient(['#a4dc78', '#3f8f34'], [0, 0, 1, 0])) + (i % 2 ? leaf(-24) + leaf(14) : '')
      )
    }),
  )

/** With the sun behind its peaks, or as it goes on to both sides. */
const valley =
  (has_sun: boolean): Land =>
  (w, h, horizon) => {
    // Made once and used at both sides, and drawn last so that it stands before the water. The two
    // stalks lean towards each other.
    const grove = bamboo(14, horizon + 70, 2) + bamboo(46, horizon + 50, -2)
    return [
      sky(w, horizon, ['#4fb8b0', '#b4ecd8', '#fff6d6']),
      has_sun ? glowing(w * 0.33, horizon - 250, 240) : '',
      cloud(w * 0.72, horizon - 330, 0.8),
      peaks(
        w,
        horizon,
        110,
        ['#8fd0bc', '#d4f2dc'],
        [
          [0.2, 230],
          [0.48, 170],
          [0.8, 260],
        ],
      ),
      peaks(
        w,
        horizon,
        90,
        ['#3fa080', '#9bdcb4'],
        [
          [0.06, 170],
          [0.33, 110],
          [0.66, 96],
          [0.94, 180],
        ],
      ),
      box(0, horizon, w, h - horizon, 0, gradient(['#8fe2dc', '#2fa4b0', '#14607a'])),
      times((h - horizon) / 14, i =>
        line(`M${chance(i, 11) * w},${horizon + 12 + i * 14} q14,-8 28,0 t28,0`, '#ffffff', 3, 'opacity=".35"'),
      ),
      times(8, i => {
        // Even pads lie at the left, odd ones at the right, half over the edge. The spacing is
        // fixed, so in a low picture the later ones fall below its foot. Pads 0, 3 and 6 carry a
        // lotus.
        const [x, y] = [i % 2 ? w - 30 : 30, horizon + 130 + i * 120]
        return (
          oval(x, y + 16, 56, 19, gradient(['#8fd460', '#3f8f34'])) + (i % 3 ? '' : posterArt('lotus', 70, x, y - 6))
        )
      }),
      grove + flipped(w, grove),
    ].join('')
  }
export const river = valley(true)
export const riverside = valley(false)
