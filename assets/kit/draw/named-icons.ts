import type { Drawing, Language, Words } from '../recipe'
import { nameRibbon } from './badges'
import { medal } from './buttons'
import { drawing, fitted, group, place, scaled } from './drawing'
import { centred, type TextStyle, textWidth, worded } from './text'

const NARROWEST = 0.8

/** Words in a given width: English names are longer, and get narrower letters before they get smaller ones. */
export function fittingWords(words: string, cx: number, cy: number, width: number, style: TextStyle): string {
  const natural = textWidth(words, style)
  const fit = Math.min(1, width / natural)
  const narrow = Math.max(fit, NARROWEST)
  const size = style.size * Math.max(0.62, fit / narrow)
  const text = centred(words, 0, cy, { ...style, size, stroke: style.stroke && (style.stroke * size) / style.size })
  return group(`transform="translate(${cx} 0) scale(${narrow} 1)"`, text)
}

const onWood: TextStyle = { size: 19, fill: '#fcf5e3', outline: '#54300f', stroke: 3.6 }

/** An icon on a medal with its name on a ribbon, 88 x 95. */
export const medalIcon = (art: Drawing, name: Words, type = 19): ((language: Language) => Drawing) =>
  worded(name, words => {
    const size = { ...onWood, size: type }
    const ribbon = words.length > 6 ? 86 : 80
    return drawing(
      88,
      97,
      place(medal(), 0, 0),
      fitted(art, 60, 44, 41),
      place(nameRibbon(ribbon, 25), 44 - ribbon / 2, 69),
      fittingWords(words, 44, 80.5, ribbon - 5, size),
    )
  })

export const smallMedalIcon = (art: Drawing, name: Words) => {
  const large = medalIcon(art, name, 20.5)
  return (language: Language) => scaled(large(language), 0.87)
}

/** An icon with its name outlined over the lower edge: activities and the lower bar. */
export const plainIcon = (art: Drawing, name: Words, [w, h]: [number, number], picture: number, size: number) =>
  worded(name, words =>
    drawing(
      w,
      h,
      fitted(art, picture, w / 2, picture / 2 + 2),
      fittingWords(words, w / 2, h - size * 0.62, w - 4, { ...onWood, size, stroke: size * 0.24 }),
    ),
  )
