import { SetLabelString } from '../core/LabelStyle'
import { UIFontStyleTemp } from '../core/UIFontStyle'
import type { Label, Picture } from '../engine'

/** The board's studs and rim, on both sides together. */
const BOARD_ENDS = 76

/** Writes the title of a dialog on its board, which grows with a long one. */
export function SetDialogTitle(lab_title: Label, title_bg: Picture, text: string): void {
  SetLabelString(lab_title, text, UIFontStyleTemp.SetColorSize('#FCE8D5', 30).SetShadow('#743411'))
  title_bg.slice = '0,60,0,60'
  title_bg.naturalSize()
  title_bg.width = Math.max(title_bg.width, lab_title.textWidth + BOARD_ENDS)
}
