import { Matrix, Sprite, Texture } from 'pixi.js'
import type { Align } from '../scenes/scene-format'
import { shareOf, type TextLook } from '../text/text-measure'
import {
  blockWidth,
  forgetTexts,
  forgetUnused,
  marginOf,
  releaseText,
  sendTexts,
  type TextBlock,
  type TextPicture,
  takeText,
} from './text-atlas'
import type { Uploads } from './uploads'

/**
 * Sharpness: a text is drawn at the scale at which it stands on the screen. New ones take the scale of most others,
 * however small their window still is when it pops up; whatever stands still at another scale is drawn again, a few
 * texts a frame.
 */
let usualScale = 0
/** Pixels drawn for one of the stage. */
let density = 1
const redrawsAFrame = 4
const largestPicture = 4000
const views = new Set<TextView>()
/** Texts that changed and are drawn as soon as they are on the screen. */
const waiting = new Set<TextView>()
/** Those that stand still at a scale other than the one at which they were drawn. */
const blurred = new Set<TextView>()
const matrix = new Matrix()

const scaleOf = ({ a, b, c, d }: Matrix): number => Math.sqrt(Math.max(a * a + b * b, c * c + d * d))

/** Draws lines of one look, placed by the upper left corner of their letters. */
export class TextView extends Sprite {
  private block: TextBlock | null = null
  private picture: TextPicture | null = null
  private lettersWidth = 0
  private drawnScale = 0
  private seenScale = 0

  constructor() {
    super({ texture: Texture.EMPTY, roundPixels: true })
    views.add(this)
  }

  /** Puts the letters at the top of a box, each line aligned in its width. */
  show(
    text: string,
    look: TextLook,
    box: { x: number; y: number; width: number },
    align: Align,
    leading: number,
  ): void {
    this.block = { text, look, align, leading }
    this.lettersWidth = blockWidth(this.block)
    const free = box.width - this.lettersWidth
    const margin = marginOf(look)
    this.position.set(box.x + free * shareOf[align] - margin, box.y - margin)
    waiting.add(this)
  }

  /** Draws a changed text if it is on the screen, and tells whether it did. */
  drawNew(): boolean {
    if (!this.parentRenderGroup) return false
    if (this.drawnScale) this.drawAt(this.drawnScale)
    else {
      const scale = scaleOf(this.getGlobalTransform(matrix, false)) * density
      this.drawAt(scale < usualScale * 1.15 ? usualScale : scale)
    }
    return this.drawnScale > 0
  }

  /** The scale that suits it now, or 0 while it moves or isn't on the screen. */
  findScale(): number {
    if (!this.parentRenderGroup || !this.drawnScale) return 0
    // By the matrix above it: in a hidden branch its own one stays as it was before the last drawing.
    const scale = scaleOf(this.parent!.worldTransform) * density
    const still = Math.abs(scale - this.seenScale) < scale * 0.002
    this.seenScale = scale
    return still ? this.fitting(scale) : 0
  }

  isBlurredAt(scale: number): boolean {
    return Math.abs(scale / this.drawnScale - 1) > 0.01
  }

  sharpen(): void {
    this.drawAt(this.seenScale)
  }

  drawAgain(): void {
    if (this.block) waiting.add(this)
  }

  override destroy(): void {
    views.delete(this)
    waiting.delete(this)
    blurred.delete(this)
    super.destroy()
    if (this.picture) releaseText(this.picture)
  }

  private drawAt(wanted: number): void {
    const scale = this.fitting(wanted)
    if (!(scale > 0.05)) return
    const old = this.picture
    this.picture = takeText(this.block!, scale)
    this.texture = this.picture.texture
    if (old) releaseText(old)
    if (scale !== this.drawnScale) this.scale.set(1 / scale)
    this.drawnScale = scale
    usualScale ||= scale
  }

  private fitting(scale: number): number {
    return Math.round(Math.min(scale, largestPicture / this.lettersWidth) * 1000) / 1000
  }
}

export function setDensity(value: number): void {
  density = value
}

/** Call it before each frame is drawn. */
export function sharpenFresh(uploads: Uploads): void {
  for (const view of waiting) if (view.drawNew()) waiting.delete(view)
  let left = redrawsAFrame
  for (const view of blurred) {
    blurred.delete(view)
    view.sharpen()
    if (--left === 0) break
  }
  sendTexts(uploads)
}

/** Call it now and then. */
export function sharpenAll(): void {
  const counts = new Map<number, number>()
  for (const view of views) {
    const scale = view.findScale()
    if (!scale) continue
    counts.set(scale, (counts.get(scale) ?? 0) + 1)
    if (view.isBlurredAt(scale)) blurred.add(view)
  }
  const most = Math.max(...counts.values())
  for (const [scale, count] of counts) if (count === most) usualScale = scale
  forgetUnused()
}

/** Lets all texts be drawn anew with a font that has just arrived. */
export function refreshTexts(): void {
  forgetTexts()
  for (const view of views) view.drawAgain()
}
