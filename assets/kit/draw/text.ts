import { readFileSync } from 'node:fs'
import { createRequire } from 'node:module'
import opentype from 'opentype.js'
import { CAPTION_INK } from '../../../src/declarations/presentation'
import type { Drawing, Language, Words } from '../recipe'
import { gradient, type Stop } from './defs'
import { drawing, path } from './drawing'
import { cream, ink, mix } from './palette'

const files = {
  body: '@expo-google-fonts/noto-sans-sc/700Bold/NotoSansSC_700Bold.ttf',
  title: '@expo-google-fonts/zcool-kuaile/400Regular/ZCOOLKuaiLe_400Regular.ttf',
  digits: '@expo-google-fonts/baloo-2/800ExtraBold/Baloo2_800ExtraBold.ttf',
}
export type FontName = keyof typeof files

/** The title font has no Latin letters that are heavy enough, and too few traditional ones. */
export const TITLE_FONTS: Record<Language, FontName> = { zh: 'title', tw: 'body', en: 'digits' }

const fonts = new Map<FontName, opentype.Font>()
function font(name: FontName): opentype.Font {
  let found = fonts.get(name)
  if (!found) {
    const bytes = readFileSync(createRequire(import.meta.url).resolve(files[name]))
    found = opentype.parse(bytes.buffer.slice(bytes.byteOffset, bytes.byteOffset + bytes.byteLength))
    fonts.set(name, found)
  }
  return found
}

/** The font that has every character: a title in a rare character falls back to the body font. */
const fontFor = (words: string, name: FontName) =>
  [...words].every(c => c === ' ' || font(name).charToGlyphIndex(c) > 0) ? font(name) : font('body')

export interface TextStyle {
  font?: FontName
  size: number
  fill: string | Stop[]
  /** Outline colour and its full width, drawn behind the letters. */
  outline?: string
  stroke?: number
  /** A second, wider outline round the first. */
  rim?: string
  /** Slant in degrees, for battle words. */
  slant?: number
  spacing?: number
  /** How far a dark foot shows below the outline. */
  shadow?: number
}

export const textWidth = (words: string, { size, font: name = 'body', spacing = 0 }: TextStyle) =>
  fontFor(words, name).getAdvanceWidth(words, size) + spacing * [...words].length

/** Letters as shapes, so that pictures look the same everywhere. The place is the left end of the base line. */
export function letters(words: string, x: number, baseline: number, style: TextStyle): string {
  const { size, fill, outline, rim, slant = 0, spacing = 0 } = style
  const face = fontFor(words, style.font ?? 'body')
  const stroke = style.stroke ?? Math.max(3, size * 0.16)
  let at = x
  const shapes = [...words].map(letter => {
    const d = face.getPath(letter, at, baseline, size).toPathData(2)
    at += face.getAdvanceWidth(letter, size) + spacing
    return d
  })
  const d = shapes.join('')
  // The gradient has to run over the height of a line and not over each letter's own box.
  const color = typeof fill === 'string' ? fill : gradient(fill)
  const edge = (c: string, width: number) => path(d, c, `stroke="${c}" stroke-width="${width}" stroke-linejoin="round"`)
  const below = style.shadow
    ? `<g transform="translate(0 ${style.shadow})">${edge(mix(outline ?? ink, '#200800', 0.45), stroke)}</g>`
    : ''
  const body = [below, rim ? edge(rim, stroke * 2) : '', outline ? edge(outline, stroke) : '', path(d, color)].join('')
  return slant
    ? `<g transform="translate(${baseline * Math.tan((slant * Math.PI) / 180)} 0) skewX(${-slant})">${body}</g>`
    : body
}

/** Chinese letters and capitals look centred on a line whose base lies this far below the middle. */
const drop = (style: TextStyle) => style.size * (style.font === 'digits' ? 0.31 : style.font === 'title' ? 0.35 : 0.365)

export const centred = (words: string, cx: number, cy: number, style: TextStyle) =>
  letters(words, cx - textWidth(words, style) / 2 + (style.spacing ?? 0) / 2, cy + drop(style), style)

/** Words in the middle of a picture; a text too long for the given width is set smaller. */
export function textPicture(words: string, style: TextStyle, width?: number, height?: number): Drawing {
  const margin = (style.outline ? (style.stroke ?? Math.max(3, style.size * 0.16)) * (style.rim ? 1 : 0.5) : 0) + 1
  const natural = textWidth(words, style) + 2 * margin + (style.slant ? style.size * 0.2 : 0)
  const w = width ?? Math.ceil(natural)
  const h = height ?? Math.ceil(style.size * 1.12 + 2 * margin + (style.shadow ?? 0) * 2)
  const shrink = Math.min(1, w / natural)
  const fitting = shrink < 1 ? { ...style, size: style.size * shrink, stroke: undefined } : style
  return drawing(w, h, centred(words, w / 2, h / 2 - (style.shadow ?? 0) / 2, fitting))
}

/** The caption of a button of any colour. */
export const captionStyle = (size: number): TextStyle => ({
  size,
  fill: cream,
  outline: CAPTION_INK,
  stroke: size * 0.2,
  spacing: size * 0.06,
})

/** A picture for each language that words stand in. */
export const worded =
  (words: Words, make: (text: string, language: Language) => Drawing) =>
  (language: Language): Drawing =>
    make(words[language], language)
