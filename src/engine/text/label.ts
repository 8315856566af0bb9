import type { Shadow } from '../scenes/scene-format'
import { narrowMarks } from './narrow-marks'
import { canDraw } from './text-drawing'
import { TextLines } from './text-lines'
import { defaultFont, lineHeightOf, linesAPart, linesOf, shareOf, type TextLook, widthOf } from './text-measure'

export { setDefaultFont } from './text-drawing'
export { measureWith } from './text-measure'

/** What labels and input fields share: a text of a single look. */
export abstract class TextNode extends TextLines {
  private _text = ''
  private _font = ''
  private _size: number | null = null
  private _color = '#000000'
  private _stroke = 0
  private _strokeColor = ''
  private _shadow: Shadow | null = null
  private _italic = false
  private _overflow: 'show' | 'clip' | 'scroll' = 'show'
  private _scrollY = 0
  private lines: string[] = []
  private _textWidth = 0

  get text(): string {
    return this._text
  }
  set text(value: string | number) {
    const text = String(value ?? '')
    if (text === this._text) return
    this._text = text
    this.changed()
  }

  get font(): string {
    return this._font || defaultFont.name
  }
  set font(value: string) {
    this._font = value
    this.changed()
  }

  get size(): number {
    return this._size ?? defaultFont.size
  }
  set size(value: number) {
    if (!(value >= 0) || value === this._size) return
    this._size = value
    this.changed()
  }

  get color(): string {
    return this._color
  }
  set color(value: string) {
    if (!value || value === this._color) return
    this._color = value
    this.redraw()
  }

  /** The full width of the outline. */
  get stroke(): number {
    return this._stroke
  }
  set stroke(value: number) {
    this._stroke = value || 0
    this.redraw()
  }

  get strokeColor(): string {
    return this._strokeColor
  }
  set strokeColor(value: string) {
    this._strokeColor = value || ''
    this.redraw()
  }

  get shadow(): Shadow | null {
    return this._shadow
  }
  set shadow(value: Shadow | null) {
    this._shadow = value
    this.redraw()
  }

  get italic(): boolean {
    return this._italic
  }
  set italic(value: boolean) {
    if (value === this._italic) return
    this._italic = value
    this.changed()
  }

  get overflow(): 'show' | 'clip' | 'scroll' {
    return this._overflow
  }
  set overflow(value: 'show' | 'clip' | 'scroll') {
    this._overflow = value
    this.clip = value !== 'show'
    this.redraw()
  }

  /** How far a text with `overflow` "scroll" is pushed up, held within the text. */
  get scrollY(): number {
    return Math.max(0, Math.min(this._scrollY, this.textHeight - this.height))
  }
  set scrollY(value: number) {
    this._scrollY = Math.max(0, Math.min(value, this.textHeight - this.height))
    this.redraw()
  }

  /** The size of the letters, without outline and shadow. */
  get textWidth(): number {
    this.breakText()
    return this._textWidth
  }
  get textHeight(): number {
    this.breakText()
    const count = this.lines.length
    return count ? count * lineHeightOf(this.size) + (count - 1) * this.leading : 0
  }

  protected override get naturalWidth(): number {
    this.breakText(Number.POSITIVE_INFINITY)
    return this._textWidth
  }

  protected override get naturalHeight(): number {
    return this.textHeight
  }

  /** What the label shows; input fields show other things than their text. */
  protected get shownText(): string {
    return narrowMarks(this._text)
  }

  /** Whether something else shows the text in the node's place. */
  protected get covered(): boolean {
    return false
  }

  /** How the letters look. */
  get letters(): TextLook {
    const { font, size, color, bold, italic, strokeColor, shadow } = this
    return { font, size, color, bold, italic, stroke: strokeColor ? this._stroke : 0, strokeColor, shadow }
  }

  private breakText(limit = this.wrap ? this.width : Number.POSITIVE_INFINITY): void {
    if (limit === this.limit) return
    this.limit = limit
    const text = this.size > 0 && !this.destroyed ? this.shownText.replace(/\r\n?/g, '\n') : ''
    const look = this.letters
    this.lines = text ? linesOf(text, look, limit).map(([from, to]) => text.slice(from, to)) : []
    this._textWidth = this.lines.reduce((most, line) => Math.max(most, widthOf(line, look)), 0)
  }

  drawText(): void {
    if (!canDraw) return
    const { textHeight, leading, align, width, height } = this
    const lines = this.covered ? [] : this.lines
    const look = this.letters
    const scrolls = this._overflow === 'scroll' && textHeight > height
    const top = scrolls ? -this.scrollY : (height - textHeight) * shareOf[this.valign]
    for (const [i, part] of this.takeViews(Math.ceil(lines.length / linesAPart)).entries()) {
      const from = i * linesAPart
      const y = top + from * (lineHeightOf(look.size) + leading)
      part.show(lines.slice(from, from + linesAPart).join('\n'), look, { x: 0, y, width }, align, leading)
    }
  }
}

/** A text of a single look. */
export class Label extends TextNode {}
