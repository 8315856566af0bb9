import { SetLabelString } from '../../core/text/LabelStyle'
import { UIFontStyleTemp } from '../../core/text/UIFontStyle'
import { assign, type Button } from '../../engine'
import { FitText } from '../layout/FitText'

const TAB_MARGIN = 8
/** Names that are higher need two lines, and get smaller letters. */
const TAB_LINE = 44
const SMALL_TAB_SIZE = 20
const TAB_SIZE = 28
/** Spelled names and those of four signs are wide: smaller and lower, they pass under the tab's red dot. */
const WIDE = { size: 24, top: 10 }

/** Draws a tab of a window with its name. */
export function ShowTab(button: Button, text: string, is_current: boolean): void {
  button.skin = is_current ? 'common_bg/btn1.png' : 'common_bg/btn2.png'
  const { size, top } = /[a-z]|.{4}/.test(text) ? WIDE : { size: TAB_SIZE, top: 0 }
  const style = is_current
    ? UIFontStyleTemp.SetColorSize('#fcf5e3', size).SetStroke('#885c3e')
    : UIFontStyleTemp.SetColorSize('#a48368', size).SetStroke('#654932', 1)
  const { caption } = button
  assign(caption, { wrap: false, left: TAB_MARGIN, right: TAB_MARGIN, top })
  // With one word a line first, so that the longest one fits.
  SetLabelString(button, text.replaceAll(' ', '\n'), style)
  FitText(caption)
  caption.wrap = true
  button.label = text
  if (caption.textHeight > TAB_LINE) button.labelSize = Math.min(caption.size, SMALL_TAB_SIZE)
}
