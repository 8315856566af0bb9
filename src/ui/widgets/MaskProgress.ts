import { assign, clock, Picture } from '../../engine'
import { SetIcon } from '../resources/Icon'

export enum MaskProgressDepth {
  BG_DEPTH = 0,
  SHADOW_DEPTH = 1,
  UNDUE_DEPTH = 2,
  REAL_DEPTH = 3,
  MASK_DEPTH = 4,
  FULL_EFFECT_DEPTH = 5,
}

/** What the parts leave free at the edges of the bar. */
export interface BorderSize {
  bg_left?: number
  bg_right?: number
  bg_top?: number
  bg_bottom?: number
}

const UNDUE_DELAY = 150
const UNDUE_STEP = 20
const MAX_UNDUE_COUNT = 10

/** A part of the bar, drawn as wide as its value. */
class MaskProgressImage extends Picture {
  constructor(skin: string, name: string, depth: MaskProgressDepth) {
    super()
    assign<Picture>(this, { skin, name, depth })
  }

  GetValue(): number {
    return this.scaleX
  }

  SetValue(value: number): void {
    this.scaleX = Math.round(value * 1000) / 1000
  }
}

/** A bar whose value jumps, while a second colour behind it follows a moment later. */
export class MaskProgress extends Picture {
  declare pool_obj_id: number | null
  protected readonly _undue_img: MaskProgressImage
  protected readonly _img_real: MaskProgressImage
  protected readonly _mask_img: MaskProgressImage
  /** Upright bars are turned by their users; the parts fill along the bar's own x axis all the same. */
  is_vertical: boolean
  /** Takes effect with the next change of the size. */
  border_size: BorderSize | null = null
  private _value = 0
  private _value_change_handler: ((old_value: number, value: number) => void) | null = null
  private is_undue = false
  private cur_undue_index = 0
  private undue_start_value = 0
  private undue_end_value = 0

  constructor(skin: string, bg_width?: number, bg_height?: number, is_vertical = false) {
    super()
    this.is_vertical = is_vertical
    this._undue_img = new MaskProgressImage(skin, 'p_undue', MaskProgressDepth.UNDUE_DEPTH)
    this._img_real = new MaskProgressImage(skin, 'p_real', MaskProgressDepth.REAL_DEPTH)
    this._mask_img = new MaskProgressImage(skin, 'p_mask', MaskProgressDepth.MASK_DEPTH)
    for (const part of this.GetParts()) this.add(part)
    this.AdaptSize(bg_width, bg_height)
  }

  get value(): number {
    return this._value
  }
  set value(value: number) {
    this.SetValueDirectly(value)
  }

  get bg_skin(): string {
    return this.skin
  }
  set bg_skin(path: string) {
    SetIcon(this, path)
  }

  get progress_skin(): string {
    return this._img_real.skin
  }
  set progress_skin(path: string) {
    SetIcon(this._img_real, path)
  }

  get mask_skin(): string {
    return this._mask_img.skin
  }
  set mask_skin(path: string) {
    SetIcon(this._mask_img, path)
  }

  get undue_skin(): string {
    return this._undue_img.skin
  }
  set undue_skin(path: string) {
    SetIcon(this._undue_img, path)
  }

  /** Between 0 and 1. */
  SetValueDirectly(value: number): void {
    const new_value = Math.min(Math.max(value, 0), 1)
    this._img_real.SetValue(new_value)
    this._mask_img.SetValue(new_value)
    if (new_value === this._value) return
    const old_value = this._value
    this._value = new_value
    this._value_change_handler?.(old_value, new_value)
    if (new_value === 1) this._undue_img.SetValue(1)
    else this.StartUndue(old_value, new_value)
  }

  OnValueChange(caller: object, func: (old_value: number, value: number) => void): void {
    this._value_change_handler = func.bind(caller)
  }

  SetSize(bg_width?: number, bg_height?: number, is_reflesh_value = true): void {
    this.AdaptSize(bg_width, bg_height)
    if (is_reflesh_value) this.Reflesh()
  }

  AdaptSize(bg_width?: number, bg_height?: number): void {
    if (bg_width !== undefined) this.width = bg_width
    if (bg_height !== undefined) this.height = bg_height
    if (bg_width === undefined && bg_height === undefined) return
    const { bg_left = 0, bg_right = 0, bg_top = 0, bg_bottom = 0 } = this.border_size ?? {}
    for (const part of this.GetParts()) {
      part.moveTo(bg_left, bg_top)
      part.width = this.width - bg_left - bg_right
      part.height = this.height - bg_top - bg_bottom
    }
  }

  /** Plays the present value again as a change from 0. */
  Reflesh(): void {
    const { value } = this
    this._value = 0
    this.SetValueDirectly(value)
  }

  VisibleMask(visible: boolean): void {
    this._mask_img.visible = visible
  }

  ChangeMaskAlpha(alpha: number): void {
    this._mask_img.alpha = alpha
  }

  /** Lets the second colour follow. While it runs already it goes on at once, with the new values. */
  StartUndue(start_value: number, end_value: number): void {
    this.is_undue = true
    this.cur_undue_index = 1
    this.undue_start_value = start_value
    this.undue_end_value = end_value
    // A closure of its own: quick changes one after another must not put the start off for ever.
    clock.once(UNDUE_DELAY, this, () => clock.loop(UNDUE_STEP, this, this.UpdateUndue))
  }

  UpdateUndue(): void {
    if (!this.is_undue) return
    const { undue_start_value: start, undue_end_value: end } = this
    this._undue_img.SetValue(start - ((start - end) / MAX_UNDUE_COUNT) * this.cur_undue_index)
    this.cur_undue_index++
    if (this.cur_undue_index > MAX_UNDUE_COUNT) this.EndUndue()
  }

  ForceUpdateUndue(): void {
    this.UpdateUndue()
  }

  EndUndue(): void {
    this.is_undue = false
    clock.clearAll(this)
  }

  /** For pools. The parts keep their widths until the next value. */
  Reset(): void {
    this.EndUndue()
    this._value = 0
    this.is_vertical = false
    this._value_change_handler = null
  }

  private GetParts(): MaskProgressImage[] {
    return [this._undue_img, this._img_real, this._mask_img]
  }
}
