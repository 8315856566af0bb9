/*
 * Lays a bar on the inherited ground, its width following a value from 0 to 1. Changes of value,
 * inset or size all meet in placeBar, while looks and destruction are passed on to both pictures.
 */
import { PictureView } from '../pixi/picture-view'
import { Picture } from './picture'

/** A bar on a ground. */
export class Progress extends Picture {
  private readonly bar = new PictureView(this.view2d, () => {})
  private _inset: [x: number, y: number] = [0, 0]
  private _value = 0

  get barSkin(): string {
    return this.bar.path
  }
  set barSkin(path: string | null) {
    if (!this.destroyed) this.bar.path = path ?? ''
  }

  get barSlice(): string | null {
    return this.bar.slice
  }
  set barSlice(slice: string | null) {
    if (!this.destroyed) this.bar.slice = slice
  }

  /** How far the full bar stays away from the edges of the ground. */
  get inset(): [x: number, y: number] {
    return this._inset
  }
  set inset(inset: [x: number, y: number]) {
    // The array is kept, not copied: changing it in place moves nothing until the next placing.
    this._inset = inset
    this.placeBar()
  }

  /** 0 to 1. */
  get value(): number {
    return this._value
  }
  set value(value: number) {
    // NaN becomes 0, 1.5 becomes 1.
    this._value = Math.max(0, Math.min(1, value || 0))
    this.placeBar()
  }

  protected override onSize(): void {
    super.onSize()
    this.placeBar()
  }

  protected override onLook(look: number): void {
    super.onLook(look)
    this.bar.applyLook(look)
  }

  protected override onDestroy(): void {
    super.onDestroy()
    this.bar.end()
  }

  private placeBar(): void {
    if (this.destroyed) return
    const [x, y] = this._inset
    // At width 200, inset [10, 5] and value 0.5, the bar is 0.5 * 180 = 90 wide.
    this.bar.place(x, y, this._value * (this.width - 2 * x), this.height - 2 * y)
  }
}
