import { SetLabelSize, SetLabelString } from '../../core/text/LabelStyle'
import { SetLabelStringEx, SetRichLabelStringEx } from '../../core/text/TextMarkup'
import { assign, type Label, type RichText } from '../../engine'

/** Smaller letters are a strain to read. */
const SMALLEST = 16
/** How far rich texts shrink, whose letters are 24 high as a rule. */
const SMALLEST_SCALE = SMALLEST / 24
/** One line is lower than so many times its letters, two lines are higher. */
const LINE = 1.5

/** Makes the letters of a label smaller until its text has room. Tells whether it has. */
export function FitText(label: Label, room = label.width, smallest = SMALLEST): boolean {
  const { size, textWidth } = label
  if (textWidth > room) SetLabelSize(label, Math.max(smallest, Math.floor((size * room) / textWidth)))
  return label.textWidth <= room
}

/** Writes a text in the given size, or as much smaller as its label needs. */
export function WriteFitted(label: Label, text: string | number, size: number): void {
  label.size = size
  SetLabelString(label, text)
  FitText(label, label.width, 0)
}

const sizes = new WeakMap<Label, number>()

/** The size that the label's letters have in its scene. */
function SizeOf(label: Label): number {
  if (!sizes.has(label)) sizes.set(label, label.size)
  return sizes.get(label)!
}

/** Writes a text in the size that the label has in its scene, or smaller where it is too long for that. */
export const WriteWithin = (label: Label, text: string | number): void => WriteFitted(label, text, SizeOf(label))

/** As `WriteWithin`, for a text whose markers may name a color and a size. */
export function WriteMarked(label: Label, text: string): void {
  label.size = SizeOf(label)
  SetLabelStringEx(label, text)
  FitText(label)
}

/** As `WriteWithin`, for a text of several lines. */
export function WriteLines(label: Label, text: string): void {
  label.size = SizeOf(label)
  SetLabelString(label, text)
  FitLines(label)
}

/** Makes the letters of a text of several lines smaller until its label is high enough. One line always has room. */
export function FitLines(label: Label): void {
  while (label.textHeight > Math.max(label.height, LINE * label.size) && label.size > SMALLEST)
    SetLabelSize(label, label.size - 1)
}

/** Writes a rich text, and shows it smaller where its element isn't high enough. */
export function WriteRich(element: RichText, text: string, width = element.displayWidth): void {
  const height = element.displayHeight
  SetRichLabelStringEx(element, text)
  for (let scale = 1; scale > SMALLEST_SCALE; scale -= 0.05) {
    assign(element, { width: width / scale, height: height / scale }).scaleTo(scale)
    if (element.contentHeight <= element.height) return
  }
}
