import { SetLabelSize, SetLabelString } from '../../core/text/LabelStyle'
import type { Label } from '../../engine'

const SMALLEST = 13
const GAP = 4

/** Writes a name and its value into one line. Long names make both smaller. */
export function ShowPair(
  name: Label,
  value: Label,
  texts: [name: string, value: string | number],
  width: number,
  size: number,
): void {
  SetLabelString(name, texts[0])
  SetLabelString(value, texts[1])
  for (let letters = size; letters >= SMALLEST; letters--) {
    SetLabelSize(name, letters)
    SetLabelSize(value, letters)
    if (name.textWidth + value.textWidth + GAP <= width) return
  }
}
