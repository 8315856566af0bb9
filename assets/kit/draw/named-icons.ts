import type { Drawing, Language, Words } from '../recipe'
import { nameRibbon } from './badges'
import { medal } from './buttons'
import { drawing, fitted, place, scaled } from './drawing'
import { centred, type TextStyle, textWidth, worded } from './text'

/** Words in a given width: English names are longer and get smaller letters. */
export function fittingWords(words: string, cx: number, cy: number, width: number, style: TextStyle): string {
  const natural = textWidth(words, style)
  const size = natural > width ? Math.max(style.size * 0.62, (style.size * width) / natural) : style.size
  return centred(words, cx, cy, { ...style, size, stroke: style.stroke && (style.stroke * size) / style.size })
}

const onWood: TextStyle = { size: 19, fill: '#fcf5e3', outline: '#54300f', stroke: 3.6 }

/** An icon on a medal with its name on a ribbon, 88 x 95. */
export const medalIcon = (art: Drawing, name: Words): ((language: Language) => Drawing) =>
  worded(name, words => {
    const size = { ...onWood, size: words.length > 3 ? 17 : 19 }
    return drawing(
      88,
      97,
      place(medal(), 0, 0),
      fitted(art, 60, 44, 41),
      place(nameRibbon(80, 25), 4, 69),
      fittingWords(words, 44, 80.5, 74, size),
    )
  })

export const smallMedalIcon = (art: Drawing, name: Words) => {
  const large = medalIcon(art, name)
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
