import type { Align, Shadow, Valign } from '../scenes/scene-format'
import { breakLines, type Line } from './line-break'

/** All that decides how letters look. */
export interface TextLook {
  font: string
  size: number
  color: string
  bold: boolean
  italic: boolean
  stroke: number
  strokeColor: string
  shadow: Shadow | null
}

/** Gives the width of one line of text. */
export type Measure = (text: string, look: TextLook) => number

export const defaultFont = { name: 'sans-serif', size: 18 }
/** Families that stand in for letters which a font lacks. */
export const spareFonts: string[] = []
let fixed: Measure | null = null
let context: CanvasRenderingContext2D | null = null

/** Widths are taken once at this size: letters grow evenly. */
const measuredSize = 100
const mostWidths = 5000
/** Widths by font, of single characters, and of words and rows of marks, which move closer together. */
const widths = new Map<string, Map<string, number>>()

/** For labels that name no font or size of their own. Call it when the font is loaded. */
export function setDefaultFont(name: string, size: number): void {
  defaultFont.name = name
  defaultFont.size = size
  widths.clear()
}

/** A measure of its own for tests that run without a canvas; null goes back to the browser's. */
export function measureWith(fn: Measure | null): void {
  fixed = fn
}

/** The CSS name of a look's font. */
export const fontOf = ({ font, bold, italic }: TextLook, size: number): string =>
  `${italic ? 'italic ' : ''}${bold ? 'bold ' : ''}${size}px "${font}", ${[...spareFonts, 'sans-serif']}`

function measureText(text: string, font: string): TextMetrics {
  context ??= document.createElement('canvas').getContext('2d')!
  context.font = font
  return context.measureText(text)
}

/** Chinese characters and kana are square, also while their font is still on its way. */
const isSquare = (code: number): boolean => code >= 0x3040 && code <= 0x9fff

/** These keep their width whatever stands beside them. */
const standsAlone = (code: number): boolean => (code >= 0x30 && code <= 0x39) || code === 0x20 || isSquare(code)

/** The width of the letters of one line, without outline and shadow. */
export function widthOf(text: string, look: TextLook): number {
  if (!text) return 0
  if (fixed) return fixed(text, look)
  const font = fontOf(look, measuredSize)
  let known = widths.get(font)
  if (!known || known.size > mostWidths) {
    known = new Map()
    widths.set(font, known)
  }
  let sum = 0
  for (let from = 0, to = 1; from < text.length; from = to++) {
    if (!standsAlone(text.charCodeAt(from))) while (to < text.length && !standsAlone(text.charCodeAt(to))) to++
    const piece = text.slice(from, to)
    let width = isSquare(text.charCodeAt(from)) ? measuredSize : known.get(piece)
    if (width === undefined) {
      width = measureText(piece, font).width
      known.set(piece, width)
    }
    sum += width
  }
  return (sum * look.size) / measuredSize
}

/** The height of a line: the same for every font, so that a text keeps its place when the font changes. */
export const lineHeightOf = (size: number): number => Math.round(size * 1.2)

/**
 * Where letters stand in their line: with the middle of Chinese characters and digits in the middle of the line,
 * whatever box the font names.
 */
export const baselineOf = (size: number): number => lineHeightOf(size) / 2 + size * 0.37

/** Where the browser puts letters in a line of the same height. */
export function cssBaselineOf(look: TextLook): number {
  const { fontBoundingBoxAscent, fontBoundingBoxDescent } = measureText('', fontOf(look, look.size))
  return (lineHeightOf(look.size) + fontBoundingBoxAscent - fontBoundingBoxDescent) / 2
}

/** Long texts are drawn in parts of so many lines, so that none outgrows what a graphics card takes. */
export const linesAPart = 10

/** The share of the free room that stands before an aligned text. */
export const shareOf: Record<Align | Valign, number> = {
  left: 0,
  top: 0,
  center: 0.5,
  middle: 0.5,
  right: 1,
  bottom: 1,
}

/** Breaks a text of a single look. A hair of tolerance lets a text stay whole in a box of its own width. */
export const linesOf = (text: string, look: TextLook, limit: number): Line[] =>
  breakLines(text, limit + 0.5, (from, to) => widthOf(text.slice(from, to), look))
