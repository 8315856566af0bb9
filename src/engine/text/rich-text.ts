import { UiNode } from '../nodes/node'
import { PictureView } from '../pixi/picture-view'
import type { Align } from '../scenes/scene-format'
import { type MarkupRun, parseMarkup } from './markup'
import { layoutRich, type Piece, type RichLine } from './rich-layout'
import { canDraw } from './text-drawing'
import { TextLines } from './text-lines'
import { baselineOf, lineHeightOf, linesAPart, shareOf, type TextLook } from './text-measure'

export { escapeMarkup } from './markup'

/** Letters that one view draws: a piece of a line, or whole lines of one look that stand below each other. */
interface Letters {
  text: string
  look: TextLook
  x: number
  y: number
  /** The room in which its lines are aligned; null where the piece has its place. */
  width: number | null
  align: Align
  lines: number
  /** From line to line. */
  pitch: number
}

/** A text of several looks, with pictures and links. Event: link (href). */
export class RichText extends TextLines {
  private _markup = ''
  private _lineHeight = 0
  protected override _wrap = true
  private runs: MarkupRun[] = []
  private lines: RichLine[] = []
  private pictures: PictureView[] = []
  private links: UiNode[] = []

  get markup(): string {
    return this._markup
  }
  set markup(value: string) {
    const markup = String(value ?? '')
    if (markup === this._markup || this.destroyed) return
    this._markup = markup
    this.runs = parseMarkup(markup)
    this.changed()
  }

  /** 0: as high as the largest letters of the line. */
  get lineHeight(): number {
    return this._lineHeight
  }
  set lineHeight(value: number) {
    this._lineHeight = value || 0
    this.changed()
  }

  /** The size that the text covers. */
  get contentWidth(): number {
    return this.broken().reduce((most, line) => Math.max(most, line.width), 0)
  }
  get contentHeight(): number {
    const lines = this.broken()
    return lines.reduce((sum, line) => sum + line.height, Math.max(0, lines.length - 1) * this.leading)
  }

  protected override get naturalWidth(): number {
    return this.broken(Number.POSITIVE_INFINITY).reduce((most, line) => Math.max(most, line.width), 0)
  }

  protected override get naturalHeight(): number {
    return this.contentHeight
  }

  protected override onLook(look: number): void {
    super.onLook(look)
    for (const picture of this.pictures) picture.applyLook(look)
  }

  protected override onDestroy(): void {
    for (const picture of this.pictures) picture.end()
    this.runs = []
    super.onDestroy()
  }

  private broken(limit = (this.wrap && this.width) || Number.POSITIVE_INFINITY): RichLine[] {
    if (limit !== this.limit) {
      this.limit = limit
      this.lines = layoutRich(this.runs, { limit, bold: this.bold, lineHeight: this._lineHeight })
    }
    return this.lines
  }

  drawText(): void {
    const letters: Letters[] = []
    for (const link of this.links.splice(0)) link.destroy()
    for (const picture of this.pictures.splice(0)) picture.destroy()
    let y = (this.height - this.contentHeight) * shareOf[this.valign]
    for (const line of this.broken()) {
      const align = line.align ?? this.align
      const left = (this.width - line.width) * shareOf[align]
      const baseline = (line.height - lineHeightOf(line.size)) / 2 + baselineOf(line.size)
      for (const piece of line.pieces) {
        const { text, look, image, width } = piece
        const x = left + piece.x
        const top = y + baseline - baselineOf(look.size)
        if (piece.href !== null) this.addLink(piece.href, x, y, width, line.height)
        if (image) this.addPicture(piece, x, y + (line.height - image.height) / 2)
        else if (line.pieces.length > 1) {
          letters.push({ text, look, x, y: top, width: null, align, lines: 1, pitch: 0 })
        } else addLine(letters, { text, look, x: 0, y: top, width: this.width, align, lines: 1, pitch: 0 })
      }
      y += line.height + this.leading
    }
    if (canDraw) this.drawLetters(letters)
  }

  private drawLetters(letters: Letters[]): void {
    const parts = this.takeViews(letters.length)
    for (const [i, { text, look, x, y, width, align, pitch }] of letters.entries()) {
      parts[i]!.show(
        text,
        look,
        { x, y, width: width ?? 0 },
        width === null ? 'left' : align,
        pitch - lineHeightOf(look.size),
      )
    }
  }

  private addPicture({ image }: Piece, x: number, y: number): void {
    const picture = new PictureView(this.view2d, () => {})
    picture.applyLook(this.look)
    picture.path = image!.src
    picture.place(x, y, image!.width, image!.height)
    this.pictures.push(picture)
  }

  private addLink(href: string, x: number, y: number, width: number, height: number): void {
    const link = new UiNode().moveTo(x, y)
    link.width = width
    link.height = height
    link.on('tap', this, this.follow, href)
    this.links.push(link)
    this.add(link)
  }

  private follow(href: string): void {
    this.emit('link', href)
  }
}

/** Lets a line join the lines above it where they look alike: a long text then takes few views. */
function addLine(letters: Letters[], line: Letters): void {
  const above = letters.at(-1)
  const pitch = above ? (line.y - above.y) / above.lines : 0
  const joins =
    above?.width === line.width &&
    above.align === line.align &&
    above.look === line.look &&
    above.lines < linesAPart &&
    (above.lines === 1 || Math.abs(above.pitch - pitch) < 0.01)
  if (!joins) {
    letters.push(line)
    return
  }
  above.text += `\n${line.text}`
  above.lines++
  above.pitch = pitch
}
