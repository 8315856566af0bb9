import { PublicClass } from '../../declarations/PublicClass'
import { CAPTION_INK } from '../../declarations/presentation'
import { Button, InputField, Label, type UiNode } from '../../engine'
import { PlatformSDK } from '../../platform/platform_sdk'
import { JsonConfigManager } from '../JsonConfigManager'
import { LogUtil } from '../logs/LogUtil'
import type { UIFontStyle } from './UIFontStyle'

export type TextComponent = Label | InputField | Button
type Missing = null | undefined

export interface ColorEntry {
  color: string
  /** Outline colour and width. */
  stroke?: [string, number]
  /** Colour, blur, x offset, y offset. */
  shadow?: [string, number, number, number]
}

/** A node may carry the name under which a language's table of layout fixes knows it. */
type Adapted = UiNode & { label_adapter_name?: string }

/** How the skins of the coloured buttons begin. */
const KIT_BUTTONS = 'rsl_img/btn'

const isUsable = <T extends UiNode>(comp: T | Missing): comp is T => !!comp && !comp.destroyed
const hasText = (text: unknown) => text !== null && text !== undefined

/** Colour index to colour entry; nothing before the pre-load tables are there. */
export function GetColorConfig(): Record<string, ColorEntry> | undefined {
  return JsonConfigManager.GetInstance().GetPreLoadConfigJson('config_color') as Record<string, ColorEntry> | undefined
}

export function SetLabelBold(comp: TextComponent | Missing, is_bold = false): void {
  if (!isUsable(comp)) return
  if (comp instanceof Button) comp.labelBold = is_bold
  else comp.bold = is_bold
}

export function SetLabelSize(comp: TextComponent | Missing, size: number): void {
  if (!isUsable(comp)) return
  if (comp instanceof Button) comp.labelSize = size
  else comp.size = size
}

function SetColor(comp: TextComponent, color: string | undefined, is_prompt: boolean): void {
  if (!color) return
  if (comp instanceof Button) comp.labelColor = color
  else if (comp instanceof InputField && is_prompt) comp.promptColor = color
  else comp.color = color
}

function SetOutline(comp: TextComponent, color = '', width = 0): void {
  if (comp instanceof Button) {
    comp.labelStrokeColor = color && comp.skin.startsWith(KIT_BUTTONS) ? CAPTION_INK : color
    comp.labelStroke = width
  } else {
    comp.strokeColor = color
    comp.stroke = width
  }
}

/** Applies a whole style: what it leaves absent of outline and glow is taken away. */
export function SetLabelStyle(comp: TextComponent | Missing, style: UIFontStyle | Missing, is_prompt = false): void {
  if (!isUsable(comp) || !style) return
  SetColor(comp, style.font_color, is_prompt)
  if (style.font_size) SetLabelSize(comp, style.font_size)
  SetOutline(comp, style.stroke_color, style.stroke_size)
  const { shadow_color: color, shadow_blur: blur, shadow_offX: x, shadow_offY: y } = style
  const letters = comp instanceof Button ? comp.caption : comp
  letters.shadow = color && blur && x && y ? { color, blur, x, y } : null
}

/** Applies an entry of the colour table; an entry without outline leaves the present one. */
export function SetLabelEffect(comp: TextComponent | Missing, index: number | Missing, is_prompt = false): void {
  if (!isUsable(comp) || !index || index <= 0) return
  const entry = GetColorConfig()?.[index]
  if (!entry) {
    LogUtil.Info(`color type error no {${index}}`)
    return
  }
  SetColor(comp, entry.color, is_prompt)
  const { stroke, shadow } = entry
  if (stroke?.length === 2) SetOutline(comp, stroke[0], 2 * stroke[1])
  if (shadow?.length === 4 && (shadow[0] || !(comp instanceof Button))) SetOutline(comp, shadow[0], 4 * shadow[3])
}

/** Puts a text on a component and gives the height of its letters. */
export function SetLabelString(
  comp: TextComponent | Missing,
  text: unknown,
  style?: UIFontStyle | null,
  is_prompt = false,
): number {
  if (!isUsable(comp) || !hasText(text)) return 0
  if (style) SetLabelStyle(comp, style, is_prompt)
  if (PlatformSDK.onMiniGame) SetLabelBold(comp, true)
  if ((comp as Adapted).label_adapter_name) PublicClass.UICreater.GetInstance().HandleLabelAdapterBYComp(comp)
  return PutText(comp, String(text), is_prompt)
}

export function PutText(comp: TextComponent, text: string, is_prompt = false): number {
  if (comp instanceof Button) {
    comp.label = text
    return comp.caption.textHeight
  }
  if (comp instanceof InputField && is_prompt) comp.prompt = text
  else comp.text = text
  return comp instanceof Label ? comp.textHeight : 0
}
