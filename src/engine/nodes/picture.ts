import { PictureView } from '../pixi/picture-view'
import { UiNode } from './node'

/** A picture from an atlas, a file or the web. One that isn't held yet is loaded and appears when it has arrived. */
export class Picture extends UiNode {
  protected readonly picture = new PictureView(this.view2d, () => this.measure())

  get skin(): string {
    return this.picture.path
  }
  set skin(path: string | null) {
    if (!this.destroyed) this.picture.path = path ?? ''
  }

  /** "top,right,bottom,left" in picture pixels: what lies between them stretches. */
  get slice(): string | null {
    return this.picture.slice
  }
  set slice(slice: string | null) {
    if (!this.destroyed) this.picture.slice = slice
  }

  protected override get naturalWidth(): number {
    return this.picture.width
  }

  protected override get naturalHeight(): number {
    return this.picture.height
  }

  protected override onSize(): void {
    this.picture.place(0, 0, this.width, this.height)
  }

  protected override onLook(look: number): void {
    this.picture.applyLook(look)
  }

  protected override onDestroy(): void {
    this.picture.end()
  }
}
