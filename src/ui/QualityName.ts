import { SetLabelStringEx } from '../core/text/TextMarkup'
import type { Label } from '../engine'
import { FitText } from './layout/FitText'
import { UITool } from './UITool'

/** Writes a name in the color of its quality, and no wider than the label. */
export function ShowQualityName(label: Label, quality: number, size: number, name: string, is_type2 = false): void {
  SetLabelStringEx(label, UITool.GetLabelColorByQuality(quality, size, name, is_type2))
  FitText(label)
}
