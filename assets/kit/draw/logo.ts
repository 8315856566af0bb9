/*
 * Draws the title picture in layers: a board with leaves, a chest, then the name painted four
 * times with ever thinner outlines, and an optional line below. The letters are measured first,
 * shrunk until each row fits, and placed one by one along an arch. All four passes share that
 * layout, so they lie exactly over each other, apart from the shadow's small drop.
 */
import type { Drawing, Language } from '../recipe'
import { gradient, raised, soft } from './defs'
import { drawing, fitted, group, line, path, sparkle } from './drawing'
import { svgFile } from './svg-file'
import { letters, type TextStyle, TITLE_FONTS, textWidth } from './text'

const green = { shade: '#1f5a2c', light: 0.5 }
const golden = ['#fffbd6', '#ffe36a', '#ffb02e', '#ff9420']

/** The name of the game on an arch, over a wooden board with leaves; a chest stands on top. */
export function logo(name: string, language: Language, below: string): Drawing {
  const latin = language === 'en'
  // Latin letters are small: each word has a row of its own.
  const rows = latin ? name.split(' ') : [name]
  // The fill stays empty because each pass brings its own; this object serves for measuring and as
  // the base style.
  const face: TextStyle = { font: TITLE_FONTS[language], size: 150, fill: '' }
  // Changes the shared size before anything is placed. The longest row decides for all, in steps
  // of 4 down from 150.
  while (rows.some(row => textWidth(row, face) > (latin ? 476 : 500))) face.size -= 4
  const leaf = (turn: number, size: number) =>
    group(
      `transform="translate(302 0) rotate(${turn}) scale(${size})"`,
      path('M0,0 C10,-26 40,-30 66,-6 C44,18 16,20 0,0Z', gradient(['#a5e07a', '#5fb146', '#3a8a34']), soft(3, green)),
      line('M8,0 Q32,-8 56,-5', '#2c701a', 2.4, 'opacity=".5"'),
    )
  const twig = [leaf(36, 0.9), leaf(-44, 1), leaf(-4, 1.05)].join('')
  const board = [
    twig,
    group('transform="scale(-1 1)"', twig),
    path(
      'M-312,-58 Q0,-34 312,-58 C324,-20 320,20 308,58 Q0,24 -308,58 C-320,20 -324,-20 -312,-58Z',
      gradient(['#a9662f', '#7d4520']),
      soft(4, { light: 0.3 }),
    ),
    line('M-300,-45 Q0,-22 300,-45 C308,-16 306,12 297,41 Q0,10 -297,41 C-306,12 -308,-16 -300,-45Z', '#ffc94a', 4.5),
  ]
  // Lays out the whole name in one style. Painting complete passes, not letter by letter, keeps a
  // wide outline from covering the face of its neighbour.
  const all = (style: Partial<TextStyle>) =>
    rows
      .map((row, i) => {
        let x = 375 - textWidth(row, face) / 2
        return [...row]
          .map((letter, at) => {
            const advance = textWidth(letter, face)
            // Distance of the letter's centre from the middle of the picture, in units of 250. A
            // centre at 500 gives 0.5: a Latin letter turns 2.5 degrees and sinks by 5.
            const from = (x + advance / 2 - 375) / 250
            const turn = latin ? from * 5 : from * 7 + (at % 2 ? 2 : -2)
            // Latin rows lie 90 apart. In rows longer than three letters, every second one is
            // lifted by 4.
            const base = (latin ? 204 + i * 90 : 266) + from * from * 20 - (row.length > 3 && at % 2 ? 4 : 0)
            const shape = letters(letter, x, base, { ...face, ...style })
            const turned = `<g transform="rotate(${turn} ${x + advance / 2} ${base - 52})">${shape}</g>`
            // Must come after the letter is placed, since `x` is its left edge.
            x += advance
            return turned
          })
          .join('')
      })
      .join('')
  const rim = face.size * 0.27
  const bold = face.font === 'title' ? face.size * 0.05 : 0
  return drawing(
    750,
    330,
    group('transform="translate(375 240)"', ...board),
    fitted(svgFile('chest-closed'), 124, 379, 92),
    group('transform="translate(0 9)"', all({ fill: '#4a1c08', outline: '#4a1c08', stroke: rim })),
    all({ fill: '#7a3212', outline: '#7a3212', stroke: rim }),
    all({ fill: '#fff3c0', outline: '#fff3c0', stroke: bold + 3 }),
    all({ fill: golden, outline: gradient(golden), stroke: bold }),
    below
      ? letters(below, 375 - textWidth(below, { font: 'digits', size: 30, fill: '', spacing: 3 }) / 2, 316, {
          font: 'digits',
          size: 30,
          fill: '#fffbe6',
          outline: '#5a2c10',
          stroke: 7,
          spacing: 3,
        })
      : '',
    group(raised(2, 0.2), sparkle(112, 154, 22), sparkle(642, 146, 24), sparkle(140, 288, 12), sparkle(620, 280, 13)),
  )
}
