import { SetLabelString } from '../../core/text/LabelStyle'
import { UIFontStyleTemp } from '../../core/text/UIFontStyle'
import { inks } from '../../declarations/presentation'
import { assign, type Label, type Picture } from '../../engine'
import { FitText } from '../layout/FitText'

/** The board's studs and rim, on both sides together. */
const BOARD_ENDS = 82
/** What the corners and the close button take of the dialog's width. */
const CORNERS = 120

/** Two lines of such letters have room on the board. */
const SMALLEST = 18

/**
 * Writes the title of a dialog on its board, which grows with a long one as far as the dialog has room. `beside` is
 * what else the board holds, on both sides together.
 */
export function SetDialogTitle(lab_title: Label, title_bg: Picture, text: string, beside = 0): void {
  lab_title.wrap = false
  SetLabelString(lab_title, text, UIFontStyleTemp.SetColorSize(inks.title, 30).SetShadow('#743411'))
  const ends = BOARD_ENDS + beside
  const room = (lab_title.view?.width ?? Number.POSITIVE_INFINITY) - CORNERS - ends
  if (!FitText(lab_title, room, SMALLEST)) assign(lab_title, { width: room, wrap: true })
  lab_title.width = Math.max(lab_title.width, lab_title.textWidth)
  title_bg.slice = '0,60,0,60'
  title_bg.naturalSize()
  title_bg.width = Math.max(title_bg.width, lab_title.textWidth + ends)
}
