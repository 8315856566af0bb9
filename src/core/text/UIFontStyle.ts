import { inks } from '../../declarations/presentation'
import { LogUtil } from '../logs/LogUtil'

/** How a text looks. Setters return the style, so that calls chain: colour and size first, then an outline. */
export class UIFontStyle {
  private static temp: UIFontStyle | null = null

  font_name?: string
  font_color?: string
  font_size?: number
  stroke_color?: string
  stroke_size?: number
  shadow_color?: string
  shadow_blur?: number
  shadow_offX?: number
  shadow_offY?: number

  /** Empty texts and zeros leave their field absent. */
  constructor(
    font_name?: string,
    font_color?: string,
    font_size?: number,
    stroke_color?: string,
    stroke_size?: number,
    shadow_color?: string,
    shadow_blur?: number,
    shadow_offX?: number,
    shadow_offY?: number,
  ) {
    this.font_name = font_name || undefined
    this.font_color = font_color || undefined
    this.font_size = font_size || undefined
    this.stroke_color = stroke_color || undefined
    this.stroke_size = stroke_size || undefined
    this.shadow_color = shadow_color || undefined
    this.shadow_blur = shadow_blur || undefined
    this.shadow_offX = shadow_offX || undefined
    this.shadow_offY = shadow_offY || undefined
  }

  /** The shared scratch style: configure it in the expression that passes it on, and never keep it. */
  static get TEMP(): UIFontStyle {
    UIFontStyle.temp ??= new UIFontStyle()
    return UIFontStyle.temp
  }

  Reset(): void {
    Object.assign(this, new UIFontStyle())
  }

  Clone(): UIFontStyle {
    return Object.assign(new UIFontStyle(), this)
  }

  /** Clears everything else. */
  SetColorSize(color: string, size: number): this {
    if (!this.IsText('SetColorSize', color)) return this
    this.Reset()
    this.font_color = color
    this.font_size = size
    return this
  }

  /** The outline is drawn half inside the letters, so it takes twice the width. */
  SetStroke(color: string, size = 2): this {
    if (!this.IsText('SetStroke', color)) return this
    this.stroke_color = color
    this.stroke_size = size * 2
    return this
  }

  /** Shadows are drawn as outlines. */
  SetShadow(color: string): this {
    return this.IsText('SetShadow', color) ? this.SetStroke(color) : this
  }

  SetNormalRed(font_size?: number): this {
    return this.SetColorSize(inks.shortOnDark, font_size || 20).SetShadow('#612525')
  }

  SetNormalGreen(font_size?: number): this {
    return this.SetColorSize('#A8FF81', font_size || 20).SetShadow('#336125')
  }

  private IsText(setter: string, color: unknown): boolean {
    if (typeof color === 'string') return true
    LogUtil.Error(`${setter} Parem [color] Need A String`)
    return false
  }
}

export const UIFontStyleTemp = UIFontStyle.TEMP
