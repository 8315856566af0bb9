/*
 * Draws buttons, their signs, and related parts such as ticks and tabs as SVG without words.
 * `button` and `round` are the two bases: the close, help, step and menu buttons only hand `round`
 * a colour and a sign drawn round the point 0,0. Shapes are listed from back to front, so their
 * order decides what covers what.
 */
import type { Drawing } from '../recipe'
import { carved, glow, gradient, raised, soft } from './defs'
import { box, dot, drawing, fitted, group, line, path } from './drawing'
import { type ButtonColor, buttonColors, cream, gold, ink, mix } from './palette'

/** A button without caption: dark foot, coloured face, pale sheen. */
export function button(color: ButtonColor, w: number, h: number): Drawing {
  const [sheen, top, bottom, foot] = buttonColors[color]
  // The radius grows with the height up to 26: a height of 70 gives 25.2, a height of 80 stops at
  // 26.
  const r = Math.min(26, h * 0.36)
  const sole = h >= 60 ? 7 : 5
  // What the face leaves free is the visible foot. At height 70 the face is 60 high and ends at
  // 61.5, the foot box ends at 68.5, so 7 of the foot show.
  const face = h - 3 - sole
  const bevel = h >= 60 ? 2.2 : 1.6
  // Corners of the sheen: its sides keep clear of the rounded ends, and its height follows the
  // face, not the whole button.
  const [left, right, y] = [r * 0.46 + 2, w - r * 0.46 - 2, face * 0.28]
  return drawing(
    w,
    h,
    box(0, 0, w, h, r + 1, mix(foot, '#3a1a04', 0.45), 'opacity=".9"'),
    box(1.5, 1.5, w - 3, h - 3, r, foot),
    group(
      soft(bevel, { shade: foot, dark: 0.3, light: 0.85 }),
      box(
        2,
        1.5,
        w - 4,
        face,
        r - 1,
        gradient([
          [0, sheen],
          [0.14, top],
          [0.55, mix(top, bottom, 0.45)],
          [1, bottom],
        ]),
      ),
    ),
    path(
      `M${left},${y} C${left},${y * 0.45} ${left + r * 0.3},${y * 0.32} ${left + r * 0.6},${y * 0.32} L${right - r * 0.6},${y * 0.32} C${right - r * 0.3},${y * 0.32} ${right},${y * 0.45} ${right},${y} C${w * 0.7},${y * 1.62} ${w * 0.3},${y * 1.62} ${left},${y}Z`,
      '#fff',
      'opacity=".26"',
    ),
  )
}

/** A round button in a gold ring; the sign stands in the middle. */
export function round(color: ButtonColor, size: number, sign: Drawing | string = '', signSize = size * 0.5): Drawing {
  // Markup given as a string must be drawn round 0,0 and keeps its own size; `signSize` counts
  // only for a Drawing. The ring is never thinner than 3: size 72 gives a disc of 32 and a ring of
  // 5.12, size 40 a disc of 16 and a ring of 3. The sheet is 4 higher than wide, for the shadow.
  const [sheen, top, bottom, foot] = buttonColors[color]
  const r = size / 2 - 4
  const ring = Math.max(3, r * 0.16)
  const c = size / 2
  return drawing(
    size,
    size + 4,
    group(
      raised(3),
      dot(c, c - 1, r, gradient(gold), soft(2.2, { dark: 0.5, light: 0.85 })),
      dot(c, c - 1, r - ring, foot),
      dot(c, c - 2, r - ring - 1.5, gradient([sheen, top, bottom]), soft(2, { shade: foot, dark: 0.3, light: 0.6 })),
    ),
    typeof sign === 'string' ? group(`transform="translate(${c} ${c - 1})"`, sign) : fitted(sign, signSize, c, c - 1),
  )
}

/**
 * The same line twice, the wider one below, gives an outline: a width of 4.8 lies on one of about
 * 7.9. The colour should be that of the button beneath.
 */
const sign = (d: string, color: ButtonColor, width: number) =>
  line(d, buttonColors[color][4], width * 1.64) + line(d, cream, width)

export function closeButton(size = 72): Drawing {
  const a = size * 0.133
  return round('red', size, sign(`M${-a},${-a} L${a},${a} M${a},${-a} L${-a},${a}`, 'red', size * 0.098))
}

/**
 * The sign is designed for size 56 and scaled from there. Its last stroke is only 0.1 long; the
 * round line ends turn it into the dot of the question mark.
 */
export const helpButton = (size = 56) =>
  round(
    'blue',
    size,
    group(
      `transform="scale(${(size / 56) * 1.05})"`,
      sign('M-6,-5 A6.4,6.4 0 1 1 2.2,1 C0.4,1.8 0,2.8 0,5 M0,11.6 L0,11.7', 'blue', 4.8),
    ),
  )

export function stepButton(step: '+' | '-', size = 56): Drawing {
  const a = size * 0.17
  return round(
    'wood',
    size,
    line(step === '+' ? `M${-a},0 H${a} M0,${-a} V${a}` : `M${-a},0 H${a}`, cream, size * 0.11),
  )
}

export function menuButton(size = 62): Drawing {
  const a = size * 0.16
  return round(
    'wood',
    size,
    line(`M${-a},${-a * 0.9} H${a} M${-a},0 H${a} M${-a},${a * 0.9} H${a}`, cream, size * 0.075),
  )
}

/** The small green plus beside an amount. */
export function plus(size = 36): Drawing {
  // Both discs share their top edge, but the dark one reaches 2 lower and so forms the foot. At
  // size 36 the face runs from 2 to 34, the dark disc from 2 to 36.
  const c = size / 2
  const a = size * 0.2
  return drawing(
    size,
    size + 2,
    dot(c, c + 1, c - 1, '#2a6416'),
    dot(
      c,
      c,
      c - 2,
      gradient(['#d6f79a', '#7bcf3c', '#46a224']),
      soft(1.2, { shade: '#2f7a1c', dark: 0.3, light: 0.7 }),
    ),
    line(`M${c - a},${c} H${c + a} M${c},${c - a} V${c + a}`, '#fff', size * 0.142),
  )
}

/** The round ground of hub icons. */
export function medal(size = 78): Drawing {
  // The sheet is larger than the disc: size 78 gives 88 x 92, with 5 free at each side, 4 above
  // and 10 below for the shadow. Place it by the sheet's size.
  const r = size / 2
  return drawing(
    size + 10,
    size + 14,
    group(raised(3), dot(r + 5, r + 4, r, gradient(gold), soft(2, { dark: 0.5, light: 0.85 }))),
    dot(r + 5, r + 4, r * 0.9, '#4b2a12'),
    dot(
      r + 5,
      r + 5,
      r * 0.85,
      glow(
        [
          [0, '#fffaf0'],
          [0.62, '#fbe9c6'],
          [1, '#e2b877'],
        ],
        [0.5, 0.4, 0.65],
      ),
    ),
  )
}

/**
 * `x`, `y` is the upper left corner of a square of side `size` in which the tick stands.
 */
export const tick = (x: number, y: number, size: number) => {
  const d = `M${x + size * 0.24},${y + size * 0.52} L${x + size * 0.44},${y + size * 0.72} L${x + size * 0.86},${y + size * 0.16}`
  return line(d, '#2c701a', size * 0.26) + line(d, '#7bd63e', size * 0.16)
}

/**
 * A ticked box is 6 wider than an empty one, so align both by the left edge to keep the square in
 * place when it changes.
 */
export function checkBox(ticked: boolean, size = 38): Drawing {
  return drawing(
    size + (ticked ? 6 : 0),
    size + 3,
    box(0, 2, size, size, 9, '#a97b48'),
    box(0, 0, size, size, 9, '#d2a76c'),
    box(3, 3, size - 6, size - 6, 7, gradient(['#f0dcb4', '#fff8e6']), carved(2, { dark: 0.4 })),
    ticked ? tick(0, 0, size) : '',
  )
}

export function tab(selected: boolean, w = 138, h = selected ? 82 : 70): Drawing {
  // Every layer starts at y 0 and only its sides and foot move in, so the tab hangs from a
  // straight upper edge. With a width of 138 and a height of 82, the innermost layer spans 7 to
  // 131 and ends at 72.
  const shape = (inset: number, bottom: number) => {
    const [l, r, b] = [inset, w - inset, h - bottom]
    return `M${l},0 L${r},0 L${r},${b - 22} C${r},${b - 6} ${r - 12},${b} ${r - 24},${b} L${l + 24},${b} C${l + 12},${b} ${l},${b - 6} ${l},${b - 22}Z`
  }
  const bevel = soft(2, { dark: 0.45, light: selected ? 0.8 : 0.3 })
  return drawing(
    w,
    h,
    path(shape(0, 0), ink),
    path(shape(2, 4), gradient(selected ? gold : ['#a9764a', '#8a5a33']), bevel),
    path(shape(7, 10), gradient(selected ? ['#d98a45', '#eba155', '#d07f38'] : ['#1c0f06', '#27160a', '#221309'])),
    selected
      ? path(
          `M18,19 C${w * 0.32},11 ${w * 0.68},11 ${w - 18},19 L${w - 18},29 C${w * 0.68},37 ${w * 0.32},37 18,29Z`,
          '#fff',
          'opacity=".16"',
        )
      : '',
  )
}
