import { createHash } from 'node:crypto'

const known = new Map<string, string>()

/** Names a definition by its content, so that drawings can be put together without clashing ids. */
export function define(make: (id: string) => string): string {
  const id = `k${createHash('md5').update(make('')).digest('hex').slice(0, 10)}`
  known.set(id, make(id))
  return id
}

/** The definitions that a piece of markup refers to, with those that they need themselves. */
export function definitionsOf(markup: string): string {
  const found = new Map<string, string>()
  const collect = (text: string) => {
    for (const [, id] of text.matchAll(/#(k[0-9a-f]{10})\b/g)) {
      const definition = known.get(id!)
      if (!definition || found.has(id!)) continue
      found.set(id!, definition)
      collect(definition)
    }
  }
  collect(markup)
  return found.size ? `<defs>${[...found.values()].join('')}</defs>` : ''
}

/** A colour, or a colour with its place from 0 to 1. Colours without a place are spread evenly. */
export type Stop = string | [at: number, color: string]

const stopMarkup = (stops: Stop[]) =>
  stops
    .map((stop, i) => (typeof stop === 'string' ? [i / Math.max(1, stops.length - 1), stop] : stop))
    .map(([at, color]) => `<stop offset="${at}" stop-color="${color}"/>`)
    .join('')

/** A gradient from the top down, or along the given line in fractions of the shape. */
export const gradient = (stops: Stop[], [x1, y1, x2, y2] = [0, 0, 0, 1]) =>
  `url(#${define(id => `<linearGradient id="${id}" x1="${x1}" y1="${y1}" x2="${x2}" y2="${y2}">${stopMarkup(stops)}</linearGradient>`)})`

export const glow = (stops: Stop[], [cx, cy, r] = [0.5, 0.4, 0.7]) =>
  `url(#${define(id => `<radialGradient id="${id}" cx="${cx}" cy="${cy}" r="${r}">${stopMarkup(stops)}</radialGradient>`)})`

const filter = (body: string, [x, y, w, h] = [-20, -20, 140, 140]) =>
  `filter="url(#${define(
    id =>
      `<filter id="${id}" x="${x}%" y="${y}%" width="${w}%" height="${h}%" color-interpolation-filters="sRGB">${body}</filter>`,
  )})"`

const merge = (...layers: string[]) => `<feMerge>${layers.map(l => `<feMergeNode in="${l}"/>`).join('')}</feMerge>`

/** The bevel of every shape of our own: light at the top left, shade at the lower right. */
export function soft(r: number, { shade = '#5a2408', dark = 0.45, light = 0.8 } = {}): string {
  const dx = r * 0.8
  const dy = r * 1.3
  return filter(
    `<feGaussianBlur in="SourceAlpha" stdDeviation="${r}" result="b"/>` +
      `<feOffset in="b" dx="${-dx}" dy="${-dy}" result="u"/><feComposite in="SourceAlpha" in2="u" operator="out" result="s"/>` +
      `<feFlood flood-color="${shade}" flood-opacity="${dark}"/><feComposite in2="s" operator="in" result="S"/>` +
      `<feOffset in="b" dx="${dx}" dy="${dy}" result="v"/><feComposite in="SourceAlpha" in2="v" operator="out" result="l"/>` +
      `<feFlood flood-color="#fff" flood-opacity="${light}"/><feComposite in2="l" operator="in" result="L"/>` +
      merge('SourceGraphic', 'S', 'L'),
  )
}

/** The shadow inside the upper edge of carved-in parts. */
export const carved = (r: number, { shade = '#5a2c0c', dark = 0.45 } = {}) =>
  filter(
    `<feGaussianBlur in="SourceAlpha" stdDeviation="${r}" result="b"/><feOffset in="b" dy="${r * 0.9}" result="o"/>` +
      `<feComposite in="SourceAlpha" in2="o" operator="out" result="s"/><feFlood flood-color="${shade}" flood-opacity="${dark}"/>` +
      `<feComposite in2="s" operator="in" result="S"/>${merge('SourceGraphic', 'S')}`,
    [0, 0, 100, 100],
  )

/** The shadow below raised parts. */
export const raised = (dy = 3, dark = 0.35) =>
  filter(
    `<feDropShadow dx="0" dy="${dy}" stdDeviation="${dy}" flood-color="#3a1a08" flood-opacity="${dark}"/>`,
    [-30, -30, 160, 170],
  )

/** Contour and shadow of icons and figures. `unit` is one design unit in the space that the shape is drawn in. */
export const contour = (unit = 1, { color = '#5a2a10', width = 1.1, dark = 0.55 } = {}) =>
  filter(
    `<feMorphology in="SourceAlpha" operator="dilate" radius="${width * unit}" result="m"/>` +
      `<feFlood flood-color="${color}" flood-opacity="${dark}"/><feComposite in2="m" operator="in" result="e"/>` +
      `<feGaussianBlur in="m" stdDeviation="${2 * unit}" result="b"/><feOffset in="b" dy="${2.5 * unit}" result="o"/>` +
      `<feFlood flood-color="#3a1a08" flood-opacity="0.32"/><feComposite in2="o" operator="in" result="s"/>` +
      merge('s', 'e', 'SourceGraphic'),
  )

export const turnHue = (degrees: number) =>
  degrees % 360 ? filter(`<feColorMatrix type="hueRotate" values="${degrees}"/>`) : ''

/** One flat colour in place of all others, for things not owned yet. */
export const silhouette = (color: string, opacity: number) =>
  filter(`<feFlood flood-color="${color}" flood-opacity="${opacity}"/><feComposite in2="SourceAlpha" operator="in"/>`)
