import { drawing } from './drawing'
import { centred, type TextStyle, textWidth } from './text'

/** The title font has no Latin letters that are heavy enough. */
export const fontOf = (text: string) => (/^[\x20-\x7e]+$/.test(text) ? 'digits' : 'title')

/** Every title has the same size, so that it stands in the middle of its board. */
export function windowTitle(text: string) {
  const style: TextStyle = {
    font: fontOf(text),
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
