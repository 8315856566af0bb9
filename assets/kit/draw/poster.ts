import type { Drawing, Words } from '../recipe'
import { carved, gradient } from './defs'
import { box, dot, drawing, fitted, group, path, sparkle } from './drawing'
import { fluent } from './icons'
import { mix } from './palette'
import { letters, type TextStyle, TITLE_FONTS, textWidth, worded } from './text'

/** The colour of one offer: where its light shines, and its shade. */
export type PosterColors = readonly [light: string, dark: string]

const CONFETTI = ['#fff3a8', '#ffffff', '#ff9db8', '#9be8ff', '#c4f58e']
/** Looks random and stays the same in each build. */
const scatter = (i: number, seed: number) => (i * seed) % 1

/** Light that spreads from a point, as beams over a soft sun. */
export function sunburst(cx: number, cy: number, radius: number, color = '#ffffff', beams = 14): string {
  const fade = (from: string) => gradient([`${color}${from}`, `${color}00`], [0, 0, 1, 0])
  const beam = `M0,0 L${radius},${-radius * 0.11} L${radius},${radius * 0.11}Z`
  const halo = [0.46, 0.36, 0.26].map(part => dot(0, 0, radius * part, color, 'opacity=".13"'))
  return group(
    `transform="translate(${cx} ${cy})"`,
    ...Array.from({ length: beams }, (_, i) => path(beam, fade('80'), `transform="rotate(${(360 / beams) * i + 8})"`)),
    ...halo,
  )
}

export function confetti(width: number, height: number, count: number): string {
  return Array.from({ length: count }, (_, i) => {
    const [x, y] = [width * scatter(i + 1, 0.618), height * scatter(i + 1, 0.414)]
    if (i % 3 === 0) return sparkle(x, y, 6 + 7 * scatter(i, 0.77))
    const turn = `transform="rotate(${i * 47} ${x} ${y})" opacity=".75"`
    return box(x, y, 11, 6, 2, CONFETTI[i % CONFETTI.length]!, turn)
  }).join('')
}

/** One thing of a banner's picture: an icon's name or a drawing, with its size and its middle. */
export function posterArt(art: string | Drawing, size: number, cx: number, cy: number, turn = 0, hue = 0): string {
  const picture = typeof art === 'string' ? fluent(art, { size, hue }) : art
  return group(`transform="rotate(${turn} ${cx} ${cy})"`, fitted(picture, size, cx, cy))
}

export interface BannerLook {
  colors: PosterColors
  width?: number
  height?: number
  /** Where the light comes from: behind the picture. */
  sun?: readonly [x: number, y: number]
}

/** The head of a poster. Its picture stands at the right, and the left is left free for title and time. */
export function banner({ colors, width = 674, height = 260, sun = [520, 140] }: BannerLook, ...art: string[]): Drawing {
  const [light, dark] = colors
  const hill = (top: number, bend: number, color: string) =>
    path(
      `M0,${top} C${width * 0.3},${top - bend} ${width * 0.6},${top + bend} ${width},${top - bend / 2} V${height} H0Z`,
      color,
    )
  const id = `banner${width}x${height}`
  return drawing(
    width,
    height,
    `<clipPath id="${id}">${box(0, 0, width, height, 24, '#fff')}</clipPath>`,
    group(
      `clip-path="url(#${id})"`,
      box(0, 0, width, height, 0, gradient([dark, light], [0, 0.2, 0.9, 0.6]), carved(4, { dark: 0.3 })),
      // Beams that reach too far beyond a flat banner make the renderer cut it short, or give up.
      sunburst(...sun, Math.min(width * 0.62, height * 1.7)),
      group('opacity=".3"', hill(height - 62, 26, dark)),
      group('opacity=".55"', hill(height - 34, -18, mix(dark, '#2a1030', 0.25))),
      confetti(width, height - 50, Math.round((width * height) / 8000)),
      ...art,
    ),
    box(1.5, 1.5, width - 3, height - 3, 23, 'none', `stroke="${mix(dark, '#2a1004', 0.5)}" stroke-width="3"`),
  )
}

/** The lettered title of a poster in its colour. It begins at the left unless it is centred. */
export const posterTitle = (words: Words, [, dark]: PosterColors, { width = 380, isCentred = false } = {}) =>
  worded(words, (text, language) => {
    const style: TextStyle = {
      font: TITLE_FONTS[language],
      size: language === 'en' ? 62 : 68,
      fill: ['#ffffff', '#fff3b8', '#ffc93e'],
      outline: mix(dark, '#2a1004', 0.55),
      stroke: 12,
      shadow: 4,
      spacing: 1,
    }
    const room = width - 24
    style.size *= Math.min(1, room / textWidth(text, style))
    const x = isCentred ? (width - textWidth(text, style)) / 2 : 10
    const write = (look: Partial<TextStyle>) => letters(text, x, 44 + style.size * 0.33, { ...style, ...look })
    if (language !== 'zh') return drawing(width, 96, write({}))
    // The title font is too thin for a poster; traditional letters come from the bold one.
    return drawing(width, 96, write({ stroke: 15 }), write({ outline: '#ffeaa0', stroke: 3.4, shadow: 0 }))
  })
