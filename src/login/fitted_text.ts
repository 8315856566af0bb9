import { SetLabelString } from '../core/text/LabelStyle'
import { type UIFontStyle, UIFontStyleTemp } from '../core/text/UIFontStyle'
import { inks } from '../declarations/presentation'
import type { Label } from '../engine'
import { FitText } from '../ui/layout/FitText'

/** Writes one line; words too long for the label get smaller letters. */
export function SetFittedString(label: Label, text: string, style: UIFontStyle): void {
  SetLabelString(label, text, style)
  FitText(label, label.width, 0)
}

/** The title on a dialog's board. */
export const SetTitle = (label: Label, text: string): void =>
  SetFittedString(label, text, UIFontStyleTemp.SetColorSize(inks.title, 32).SetShadow('#743411'))
