import type { Align, Shadow } from '../scenes/scene-format'
import { breakLines } from './line-break'
import type { MarkupRun, MarkupStyle } from './markup'
import { defaultFont, lineHeightOf, type TextLook, widthOf } from './text-measure'

/** What one run shows in one line. */
export interface Piece {
  text: string
  look: TextLook
  href: string | null
  image: MarkupRun['image']
  x: number
  width: number
}
export interface RichLine {
  pieces: Piece[]
  width: number
  height: number
  /** The largest letters of the line; all letters stand on their baseline. */
  size: number
  align: Align | null
}
export interface RichOptions {
  limit: number
  bold: boolean
  lineHeight: number
}

function shadowOf({ shadowColor, shadow }: MarkupStyle): Shadow | null {
  // Like an outline, a shadow is given by twice its reach.
  return shadowColor && shadow ? { color: shadowColor, blur: 0, x: 0, y: shadow / 2 } : null
}

function lookOf(style: MarkupStyle, bold: boolean): TextLook {
  return {
    font: defaultFont.name,
    size: style.size || defaultFont.size,
    color: style.color ?? '#000000',
    bold: bold || (style.bold ?? false),
    italic: false,
    stroke: style.strokeColor ? (style.stroke ?? 0) : 0,
    strokeColor: style.strokeColor ?? '',
    shadow: shadowOf(style),
  }
}

/** Breaks the runs of a rich text into lines and puts their pieces side by side. */
export function layoutRich(runs: readonly MarkupRun[], { limit, bold, lineHeight }: RichOptions): RichLine[] {
  const text = runs.map(run => run.text).join('')
  if (!text) return []
  let end = 0
  const placed = runs.map(run => ({ run, look: lookOf(run.style, bold), from: end, to: (end += run.text.length) }))

  /** The pieces of the runs between two places of the text. */
  const cut = (from: number, to: number): Piece[] => {
    const pieces: Piece[] = []
    let x = 0
    for (const { run, look, from: start, to: stop } of placed) {
      if (stop <= from) continue
      if (start >= to) break
      const part = text.slice(Math.max(start, from), Math.min(stop, to))
      const width = run.image ? run.image.width : widthOf(part, look)
      pieces.push({ text: part, look, href: run.href, image: run.image, x, width })
      x += width
    }
    return pieces
  }
  const sum = (pieces: Piece[]): number => pieces.reduce((width, piece) => width + piece.width, 0)

  return breakLines(text, limit + 0.5, (from, to) => sum(cut(from, to))).map(([from, to]) => {
    const pieces = cut(from, to)
    // An empty line is as high as the letters that stand around it.
    const around = placed.find(({ to: stop }) => stop >= from)!
    const letters = pieces.filter(piece => !piece.image)
    const size = letters.length ? Math.max(...letters.map(piece => piece.look.size)) : around.look.size
    const images = pieces.map(piece => piece.image?.height ?? 0)
    const height =
      around.run.style.lineHeight || lineHeight || (letters.length || !pieces.length ? lineHeightOf(size) : 0)
    return {
      pieces,
      width: sum(pieces),
      height: Math.max(height, ...images),
      size,
      align: around.run.style.align ?? null,
    }
  })
}
