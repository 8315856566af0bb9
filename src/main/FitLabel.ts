import { SetLabelString } from '../core/LabelStyle'
import type { Label } from '../engine'

/** Writes a text in the given size, or smaller where the label is too narrow for it. */
export function FitLabel(label: Label, text: string | number, size: number): void {
  label.size = size
  SetLabelString(label, text)
  if (label.textWidth > label.width) label.size = Math.floor((size * label.width) / label.textWidth)
}
