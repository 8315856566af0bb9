import { ImageSource, Rectangle, Texture } from 'pixi.js'
import type { Align } from '../scenes/scene-format'
import { baselineOf, fontOf, lineHeightOf, shareOf, type TextLook, widthOf } from '../text/text-measure'
import { type Shelf, Shelves } from './shelves'
import type { Uploads } from './uploads'

/**
 * Drawn texts share a few large canvases: a screen with a hundred labels is sent to the graphics card in two or three
 * pieces and drawn in one go, and a text that changes leaves the rest of the screen alone.
 */
const pageWidth = 1280
const pageHeight = 512
/** Free pixels around each text, so that neighbours never shine through. */
const gap = 1
const heightStep = 8
/** Texts that nobody shows stay for a while: a screen that opens again finds them drawn. */
const keptTime = 60_000
const mostPages = 8

export interface TextPicture {
  key: string
  texture: Texture
  users: number
  /** Since when nobody shows it. */
  free: number
  page: Page
  shelf: Shelf
  x: number
  width: number
}

interface Page {
  source: ImageSource
  context: CanvasRenderingContext2D
  shelves: Shelves
  texts: number
  /** What was drawn on since it was last sent to the graphics card. */
  changed: Rectangle | null
  sent: boolean
}

function makePage(width: number, height: number): Page {
  const canvas = document.createElement('canvas')
  canvas.width = width
  canvas.height = height
  return {
    source: new ImageSource({ resource: canvas }),
    context: canvas.getContext('2d')!,
    shelves: new Shelves(width, height),
    texts: 0,
    changed: null,
    sent: false,
  }
}

const pages: Page[] = []
const pictures = new Map<string, TextPicture>()

export interface TextBlock {
  text: string
  look: TextLook
  align: Align
  leading: number
}

/** How far a drawn text reaches beyond its letters' box: accents, outline and shadow. */
export function marginOf({ size, italic, stroke, shadow }: TextLook): number {
  const reach = shadow ? Math.hypot(shadow.x, shadow.y) + shadow.blur : 0
  return Math.ceil(2 + size * (italic ? 0.25 : 0.1) + stroke / 2 + reach)
}

export const blockWidth = ({ text, look }: TextBlock): number =>
  text.split('\n').reduce((most, line) => Math.max(most, widthOf(line, look)), 0)

/** The picture of a text at a scale, drawn now unless it is held. Give it back with `releaseText`. */
export function takeText(block: TextBlock, scale: number): TextPicture {
  const { text, look, align, leading } = block
  const { font, size, color, bold, italic, stroke, strokeColor, shadow } = look
  const several = text.includes('\n') ? `${align}|${leading}` : ''
  const light = shadow ? `${shadow.color}|${shadow.blur}|${shadow.x}|${shadow.y}` : ''
  const key = `${font}|${size}|${color}|${bold}|${italic}|${stroke}|${strokeColor}|${light}|${several}|${scale}|${text}`
  let picture = pictures.get(key)
  if (!picture) {
    picture = draw(key, block, scale)
    pictures.set(key, picture)
  }
  picture.users++
  return picture
}

export function releaseText(picture: TextPicture): void {
  if (--picture.users > 0) return
  picture.free = performance.now()
  if (pictures.get(picture.key) !== picture) remove(picture)
}

/** Sends what was drawn since the last frame to the graphics card. */
export function sendTexts(uploads: Uploads): void {
  for (const page of pages) {
    if (!page.changed) continue
    uploads.sendChange(page.source, page.changed, !page.sent)
    page.changed = null
    page.sent = true
  }
}

/** Lets all texts be drawn anew, with fonts that have arrived. */
export function forgetTexts(): void {
  forgetUnused(0)
  pictures.clear()
}

export function forgetUnused(age = keptTime): void {
  const now = performance.now()
  for (const picture of pictures.values()) {
    if (picture.users > 0 || now - picture.free < age) continue
    pictures.delete(picture.key)
    remove(picture)
  }
}

function remove({ texture, page, shelf, x, width }: TextPicture): void {
  texture.destroy()
  page.shelves.give(shelf, x, width)
  if (--page.texts > 0 || pages.length === 1) return
  pages.splice(pages.indexOf(page), 1)
  // Not destroyed: the last frame's list of things to draw may still name it.
  page.source.unload()
}

function roomFor(width: number, height: number): { page: Page; shelf: Shelf; x: number } {
  const find = () => {
    for (const page of pages) {
      const found = page.shelves.take(width, height)
      if (found) return { page, ...found }
    }
    return null
  }
  let found = find()
  if (!found && pages.length >= mostPages) {
    forgetUnused(0)
    found = find()
  }
  if (found) return found
  const page = makePage(Math.max(pageWidth, width), Math.max(pageHeight, height))
  pages.push(page)
  return { page, ...page.shelves.take(width, height)! }
}

function draw(key: string, block: TextBlock, scale: number): TextPicture {
  const { text, look, align, leading } = block
  const lines = text.split('\n')
  const margin = marginOf(look)
  const letters = blockWidth(block)
  const pitch = lineHeightOf(look.size) + leading
  const width = Math.ceil((letters + margin * 2) * scale)
  const height = Math.ceil((lines.length * pitch - leading + margin * 2) * scale)
  const takenHeight = Math.ceil((height + gap) / heightStep) * heightStep
  const { page, shelf, x } = roomFor(width + gap, takenHeight)
  const { context } = page
  context.save()
  context.setTransform(1, 0, 0, 1, x, shelf.y)
  context.clearRect(0, 0, width + gap, takenHeight)
  context.beginPath()
  context.rect(0, 0, width, height)
  context.clip()
  context.scale(scale, scale)
  context.font = fontOf(look, look.size)
  // Widths rounded to whole pixels would add up, and a long line would outgrow its measure.
  context.textRendering = 'geometricPrecision'
  context.lineJoin = 'round'
  context.lineWidth = look.stroke
  context.strokeStyle = look.strokeColor
  context.fillStyle = look.color
  // Letters stand on whole pixels, or their flat edges would blur.
  const whole = (place: number): number => Math.round(place * scale) / scale
  const eachLine = (put: (line: string, x: number, y: number) => void): void => {
    for (const [i, line] of lines.entries()) {
      const left = margin + (letters - widthOf(line, look)) * shareOf[align]
      put(line, whole(left), whole(margin + i * pitch + baselineOf(look.size)))
    }
  }
  const outline = (line: string, left: number, y: number): void => context.strokeText(line, left, y)
  const fill = (line: string, left: number, y: number): void => context.fillText(line, left, y)
  const { shadow, stroke } = look
  if (shadow) {
    context.shadowColor = shadow.color
    context.shadowBlur = shadow.blur * scale
    context.shadowOffsetX = shadow.x * scale
    context.shadowOffsetY = shadow.y * scale
    eachLine(stroke > 0 ? outline : fill)
    context.shadowColor = 'transparent'
  }
  if (stroke > 0) eachLine(outline)
  eachLine(fill)
  context.restore()
  const taken = new Rectangle(x, shelf.y, width + gap, takenHeight)
  page.changed = page.changed?.enlarge(taken) ?? taken
  page.texts++
  const texture = new Texture({ source: page.source, frame: new Rectangle(x, shelf.y, width, height) })
  return { key, texture, users: 0, free: 0, page, shelf, x, width: width + gap }
}
