import { SetLabelString } from '../core/LabelStyle'
import { UIFontStyleTemp } from '../core/UIFontStyle'
import type { Button } from '../engine'
import { FitText } from './FitText'

export type TabSkins = readonly [selected: string, other: string]
export const TAB_SKINS: TabSkins = ['common_bg/btn1.png', 'common_bg/btn2.png']

/** Names that need two lines get smaller letters. */
const TAB_MARGIN = 8
const TAB_LINE = 44
const SMALL_TAB_SIZE = 20

/** Draws a tab of a window with its name. */
export function ShowTab(button: Button, text: string, is_current: boolean, skins = TAB_SKINS): void {
  button.skin = skins[is_current ? 0 : 1]
  const style = is_current
    ? UIFontStyleTemp.SetColorSize('#fcf5e3', 28).SetStroke('#885c3e')
    : UIFontStyleTemp.SetColorSize('#a48368', 28).SetStroke('#654932')
  const { caption } = button
  Object.assign(caption, { wrap: false, left: TAB_MARGIN, right: TAB_MARGIN })
  // Word by word first: none may be cut.
  SetLabelString(button, text.replaceAll(' ', '\n'), style)
  FitText(caption)
  caption.wrap = true
  button.label = text
  if (caption.textHeight > TAB_LINE) button.labelSize = Math.min(caption.size, SMALL_TAB_SIZE)
}
