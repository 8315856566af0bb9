/*
 * Draws battle numbers and words as pictures. A look picks gradient and outline, `styleOf` scales
 * the outline and shadow with the letters, and the text helpers measure and draw. Digits are
 * separate pictures to be set side by side; words are drawn whole.
 */
import type { Drawing } from '../recipe'
import type { Stop } from './defs'
import { drawing } from './drawing'
import { letters, type TextStyle, textWidth } from './text'

/** Gradient and outline of the words and numbers that are pictures. */
const looks = {
  fight: [['#fffbe0', '#ffe06a', '#ffab2e'], '#7a3208'],
  behit: [['#ffffff', '#ffd9c8', '#ff8a66'], '#8c1710'],
  crit: [['#fffbd0', '#ffd23e', '#ff6a1a'], '#8a1608'],
  recover: [['#ffffff', '#b8ff9a', '#40e56e'], '#12601f'],
  thump: [['#ffffff', '#fff0c4', '#ffc65a'], '#6a300c'],
  lv: [['#ffffff', '#c8f0ff', '#58b8ff'], '#173f86'],
  soul: [['#ffffff', '#e8d0ff', '#b070ff'], '#451a86'],
} satisfies Record<string, [Stop[], string]>
/**
 * Follows the keys of `looks`, so a new look needs only a new row there.
 */
export type BattleLook = keyof typeof looks

const styleOf = (look: BattleLook, size: number, font: TextStyle['font']): TextStyle => {
  const [fill, outline] = looks[look]
  return { size, font, fill, outline, stroke: size * 0.19, shadow: size * 0.045 }
}

/** A digit or sign, cut so close that neighbours share their outline. */
export function digit(sign: string, look: BattleLook, height: number): Drawing {
  // The letters are larger than the picture's height suggests: a height of 43 gives size 50, with
  // the baseline at about 34.8. Each side gets a margin of only 1.75, while the outline's stroke
  // is 9.5.
  const size = height / 0.86
  const style = styleOf(look, size, 'digits')
  const overlap = size * 0.035
  const width = Math.round(textWidth(sign, style) + 2 * overlap)
  return drawing(width, height, letters(sign, overlap, height * 0.81, style))
}

export const digits = (prefix: string, look: BattleLook, height: number): Record<string, Drawing> =>
  Object.fromEntries([...'0123456789'].map(sign => [`${prefix}${sign}.png`, digit(sign, look, height)]))

/** A battle word; its letters lean this way and that. */
export function shout(words: string, look: BattleLook, size: number, width?: number): Drawing {
  // A single character outside printable ASCII, such as an accented letter, puts the whole text in
  // the title font at full size.
  const latin = /^[\x20-\x7f]+$/.test(words)
  const font = latin ? 'digits' : 'title'
  let set = latin ? size * 0.72 : size
  const natural = textWidth(words, styleOf(look, set, font)) + set * 0.3
  // Text and margin shrink together. With size 100 and a text 370 wide, `natural` is 400; a
  // `width` of 300 brings `set` to 75, and 277.5 + 22.5 fill it. Shorter words are never enlarged.
  if (width && natural > width) set *= width / natural
  const style = styleOf(look, set, font)
  const w = width ?? Math.ceil(natural)
  // Taken from `size`, not `set`, so words that had to shrink keep the same picture height as
  // others.
  const h = Math.ceil(size * 1.3)
  let x = (w - textWidth(words, style)) / 2
  const base = h / 2 + set * 0.34
  if (latin) return drawing(w, h, letters(words, x, base, style))
  // `x` moves on with each letter, so the letters must be handled from left to right. Each turns
  // round the middle of its own advance, by -4 and 3 degrees in turn.
  const parts = [...words].map((letter, i) => {
    const advance = textWidth(letter, style)
    const turned = `<g transform="rotate(${i % 2 ? 3 : -4} ${x + advance / 2} ${h / 2})">${letters(letter, x, base, style)}</g>`
    x += advance
    return turned
  })
  return drawing(w, h, ...parts)
}
