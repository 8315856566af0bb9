import type { Language } from '../recipe'
import { drawing } from './drawing'
import { centred, type TextStyle, TITLE_FONTS, textWidth } from './text'

/** Every title has the same size, so that it stands in the middle of its board. */
export function windowTitle(text: string, language: Language) {
  const style: TextStyle = {
    font: TITLE_FONTS[language],
    size: 46,
    fill: '#FCE8D5',
    outline: '#743411',
    stroke: 6,
    shadow: 1.6,
    spacing: 2,
  }
  const natural = textWidth(text, style)
  if (natural > 244) style.size *= 244 / natural
  return drawing(260, 60, centred(text, 130, 29, style))
}
