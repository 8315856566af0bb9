import { SetLabelString } from '../core/text/LabelStyle'
import { SetLabelStringEx } from '../core/text/TextMarkup'
import { UIFontStyleTemp } from '../core/text/UIFontStyle'
import { qualityInks } from '../declarations/presentation'
import type { Label } from '../engine'
import { FitText } from './layout/FitText'
import { UITool } from './UITool'

/** In the color of its quality, and no wider than its label. */
export function ShowQualityName(label: Label, quality: number, size: number, name: string, is_on_dark = false): void {
  if (is_on_dark) SetLabelStringEx(label, UITool.GetLabelColorByQuality(quality, size, name))
  else SetLabelString(label, name, UIFontStyleTemp.SetColorSize(qualityInks[quality] ?? qualityInks[0], size))
  FitText(label)
}
