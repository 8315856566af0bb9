/*
 * Draws the surfaces that the interface lies on: wooden frames, title boards, cards, wells, planks
 * and dark strips. Each is a pile of rounded boxes, painted from the outermost inwards, where
 * every smaller box leaves a rim of the one beneath. Window and dialog frames share one builder
 * and differ in ring width, radius and inner line. Sizes are parameters, while rims and ornaments
 * keep fixed measures.
 */
import type { Drawing } from '../recipe'
import { carved, gradient, raised, type Stop, soft } from './defs'
import { box, dot, drawing, group, line, path } from './drawing'
import { gold, ink, parchment, wood } from './palette'

const timber: Stop[] = [
  [0, wood[0]],
  [0.12, wood[1]],
  [0.88, wood[2]],
  [1, wood[3]],
]
/**
 * The depth of the shading follows the radius: 1 at the usual 6, 0.75 at 4.5.
 */
const rivet = (x: number, y: number, r = 6) =>
  dot(x, y, r, gradient(['#fffbe0', '#d98a1f']), soft(r / 6, { dark: 0.5, light: 0.9 }))

/**
 * Drawn for the upper left corner; a scale of -1 mirrors it for the others. The shading sits on
 * the group outside the mirrored path, so it is not flipped along. The rivet is added separately
 * with only its offset mirrored: at a width of 726 the right one lies at 722 - 18 = 704.
 */
const bracket = (x: number, y: number, sx: number, sy: number) =>
  group(
    soft(2.2, { dark: 0.48, light: 0.8 }),
    path(
      'M-3,64 C-5,20 20,-5 64,-3 C70,2 68,10 62,12 C56,18 50,14 44,17 C28,20 20,28 17,44 C14,50 18,56 12,62 C10,68 2,70 -3,64Z',
      gradient(['#ffe27a', '#f6b63c', '#dc8f26'], [0, 0, 1, 1]),
      `transform="translate(${x} ${y}) scale(${sx} ${sy})"`,
    ),
  ) + rivet(x + 18 * sx, y + 18 * sy)

const brackets = (w: number, h: number) =>
  bracket(4, 4, 1, 1) + bracket(w - 4, 4, -1, 1) + bracket(4, h - 5, 1, -1) + bracket(w - 4, h - 5, -1, -1)

interface FrameLook {
  /** Width of the wooden ring. */
  ring: number
  /**
   * Radius of the wood's outer corner; the inner layers derive theirs from it and `ring`.
   */
  radius: number
  corners?: boolean
  /** A thin line inside the parchment. */
  inner?: boolean
  /**
   * Stops for the inner sheet, in place of the usual parchment.
   */
  fill?: Stop[]
}

/** Wood, a gold line and parchment. Everything along the edges runs straight, so that the frame stretches. */
export function woodFrame(w: number, h: number, look: FrameLook): Drawing {
  // The spread turns the readonly palette tuple into the mutable array that `Stop[]` asks for.
  const { ring, radius, corners = true, inner = false, fill = [...parchment] } = look
  const grain = (d: string, opacity: number) => line(d, '#6a3813', 1.8, `opacity="${opacity}"`)
  // A box inset alike on the left, top and right, but 2 more at the bottom, where more of the wood
  // shows. The radius never drops below 4, whatever the caller subtracts. In a 726 x 440 window
  // with ring 21, the gold box is 684 x 396 with radius 46 - 21 + 6 = 31.
  const at = (inset: number, r: number, color: string, extra = '') =>
    box(inset, inset, w - 2 * inset, h - 2 * inset - 2, Math.max(4, r), color, extra)
  // Ink, wood, grain, dark line, gold, brown line, parchment: each layer covers the middle of the
  // one before. A ring under 18 has no grain, since those lines lie up to 16 inside the edge. The
  // brackets come last, over all rims.
  return drawing(
    w,
    h,
    box(0, 0, w, h, radius + 3, ink),
    group(soft(3, { dark: 0.5, light: 0.42 }), box(3, 3, w - 6, h - 8, radius, gradient(timber))),
    ring < 18
      ? ''
      : [
          grain(`M${radius + 4},11 L${w - radius - 4},11`, 0.3),
          grain(`M${radius + 34},16 L${w - radius - 64},16`, 0.2),
          grain(`M${radius + 4},${h - 13} L${w - radius - 4},${h - 13}`, 0.3),
          grain(`M11,${radius + 4} L11,${h - radius - 8}`, 0.3),
          grain(`M${w - 11},${radius + 4} L${w - 11},${h - radius - 8}`, 0.3),
        ].join(''),
    at(ring - 2, radius - ring + 8, '#5a3114'),
    group(soft(1.6, { dark: 0.45, light: 0.8 }), at(ring, radius - ring + 6, gradient(gold))),
    at(ring + 4, radius - ring + 3, '#7a4a22'),
    at(ring + 5, radius - ring + 3, gradient(fill), carved(5, { dark: 0.32 })),
    inner
      ? `<rect x="${ring + 11}" y="${ring + 11}" width="${w - 2 * ring - 22}" height="${h - 2 * ring - 24}" rx="18" fill="none" stroke="#d9b87f" stroke-width="1.6" opacity=".6"/>`
      : '',
    corners ? brackets(w, h) : '',
  )
}

export const windowFrame = (w = 726, h = 440) => woodFrame(w, h, { ring: 21, radius: 46, inner: true })
/** A golden square round a head. */
export const headFrame = (size = 94): Drawing =>
  drawing(
    size,
    size + 2,
    group(raised(2), box(0, 0, size, size, size * 0.3, gradient(gold), soft(2.4, { dark: 0.5, light: 0.85 }))),
    box(5, 5, size - 10, size - 10, size * 0.25, '#7a4a22'),
    box(6.5, 6.5, size - 13, size - 13, size * 0.235, gradient(['#fff1cf', '#f3cf94']), carved(3, { dark: 0.35 })),
  )

/**
 * With a ring of 11 this frame is drawn without grain.
 */
export const dialogFrame = (w = 560, h = 440) => woodFrame(w, h, { ring: 11, radius: 38 })

/** The board that a dialog's title stands on. */
export function dialogTitle(w = 240, h = 58): Drawing {
  // Proportional to the height, so the ends stay nearly round: 23.78 at 58, and 6 less for the
  // wooden inset.
  const r = h * 0.41
  return drawing(
    w,
    h + 4,
    // The shadow must end inside the picture.
    group(raised(1.5), box(4, 1, w - 8, h - 3, r, gradient(gold), soft(2.4, { dark: 0.5, light: 0.8 }))),
    box(10, 7, w - 20, h - 15, r - 6, gradient(['#b9733f', '#834a20']), carved(3)),
    rivet(22, h / 2, 4.5),
    rivet(w - 22, h / 2, 4.5),
  )
}

/** A sheet for a list row or a chosen thing. */
export const card = (w = 660, h = 124): Drawing =>
  drawing(
    w,
    h + 4,
    box(0, 4, w, h, 18, '#cfa768'),
    box(0, 0, w, h, 18, '#e2c592'),
    box(2, 2, w - 4, h - 4, 16, gradient(['#fffdf5', '#fff3d9'])),
  )

export interface WellLook {
  /**
   * The light line caps this at half the height.
   */
  radius?: number
  fill?: Stop[]
  /**
   * Handed to `carved` as the strength of the sunken edge.
   */
  depth?: number
}
/** Carved into the parchment: for a grid, a message, an input. */
export const well = (
  w = 300,
  h = 160,
  { radius = 20, fill = ['#e3c695', '#ecd5a8'], depth = 4 }: WellLook = {},
): Drawing =>
  drawing(
    w,
    h,
    box(0, 0, w, h, radius, gradient(fill), carved(depth, { dark: 0.38 })),
    `<rect x="0.8" y="0.8" width="${w - 1.6}" height="${h - 1.6}" rx="${Math.min(radius, h / 2)}" fill="none" stroke="#fff8e4" stroke-width="1.6" opacity=".55"/>`,
  )

export const inputWell = (w = 300, h = 56) => well(w, h, { radius: 16, fill: ['#f3e0bb', '#fdf3dd'], depth: 3 })

/** A plank with straight ends, for bars across the whole screen and the ground of signs. */
export function plank(w: number, h: number, radius = 16): Drawing {
  // The two grain lines start and end at different distances from the sides. The lower one runs
  // from 44 to `w - 120`, so it needs a width over 164.
  return drawing(
    w,
    h,
    box(0, 0, w, h, radius, ink),
    group(
      soft(2.4, { dark: 0.5, light: 0.35 }),
      box(3, 3, w - 6, h - 6, radius - 3, gradient(['#c27c42', '#a9642f', '#93552a'])),
    ),
    line(`M22,${h * 0.33} H${w - 22}`, '#6a3813', 1.6, 'opacity=".3"'),
    line(`M44,${h * 0.62} H${w - 120}`, '#6a3813', 1.6, 'opacity=".2"'),
  )
}

/** Dark glass behind hints and floating words. */
export const shade = (w: number, h: number, radius: number, opacity = 0.5, color = '#1e1206') =>
  drawing(w, h, box(0, 0, w, h, radius, color, `opacity="${opacity}"`))

/** A dark strip that fades out at both ends. */
export function fadingStrip(w: number, h: number, color = '#2e1a0c', opacity = 0.75): Drawing {
  // The same colour with alpha `00`, so the ends fade without changing hue; `color` must be
  // `#rrggbb`.
  const clear = `${color}00`
  // The fade takes a fifth of the width at each end: a strip of 500 has its full colour from 100
  // to 400. The opacity then applies to the whole strip.
  return drawing(
    w,
    h,
    box(
      0,
      0,
      w,
      h,
      h / 2,
      gradient(
        [
          [0, clear],
          [0.2, color],
          [0.8, color],
          [1, clear],
        ],
        [0, 0, 1, 0],
      ),
      `opacity="${opacity}"`,
    ),
  )
}
