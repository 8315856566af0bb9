import { SetLabelSize } from '../core/LabelStyle'
import type { Label } from '../engine'

/** Smaller letters are a strain to read. */
const SMALLEST = 16

/** Makes the letters of a label smaller until its text has room. Tells whether it has. */
export function FitText(label: Label, room = label.width, smallest = SMALLEST): boolean {
  const { size, textWidth } = label
  if (textWidth > room) SetLabelSize(label, Math.max(smallest, Math.floor((size * room) / textWidth)))
  return label.textWidth <= room
}
