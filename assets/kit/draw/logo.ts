import type { Drawing, Language } from '../recipe'
import { gradient, raised, soft } from './defs'
import { drawing, fitted, group, path, sparkle } from './drawing'
import { svgFile } from './svg-file'
import { letters, type TextStyle, TITLE_FONTS, textWidth } from './text'

const golden = ['#fffbd6', '#ffe36a', '#ffb02e', '#ff9420']

/** The name of the game on an arch, over a wooden ribbon with leaves; a chest stands on top. */
export function logo(name: string, language: Language, below: string): Drawing {
  const latin = language === 'en'
  const face: TextStyle = { font: TITLE_FONTS[language], size: latin ? 96 : 150, fill: '' }
  while (textWidth(name, face) > 500) face.size -= 4
  const width = textWidth(name, face)
  const end = (side: 1 | -1) =>
    group(
      `transform="translate(${375 + side * 266} 240) scale(${side} 1)"`,
      path(
        'M36,-46 C58,-54 84,-46 100,-20 C86,-22 78,-16 78,-6 C68,-6 62,2 64,12 C54,12 46,20 46,32 L30,20Z',
        gradient(['#a5e07a', '#5fb146', '#3a8a34']),
        soft(3, { shade: '#1f5a2c', light: 0.5 }),
      ),
      path(
        'M-60,-50 C-20,-56 20,-60 46,-58 C58,-20 54,20 42,58 C10,54 -30,44 -60,34Z',
        gradient(['#a9662f', '#7d4520']),
        soft(4, { light: 0.3 }),
      ),
      '<path d="M-60,-36 C-20,-42 14,-46 34,-45 C42,-16 40,12 31,41 C4,38 -30,30 -60,22" fill="none" stroke="#ffc94a" stroke-width="4.5"/>',
    )
  const all = (style: Partial<TextStyle>) => {
    let x = 375 - width / 2
    return [...name]
      .map((letter, i, { length }) => {
        const advance = textWidth(letter, face)
        const from = (x + advance / 2 - 375) / 250
        const turn = latin ? from * 5 : from * 7 + (i % 2 ? 2 : -2)
        const shape = letters(letter, x, (latin ? 246 : 266) + from * from * 20 - (length > 3 && i % 2 ? 4 : 0), {
          ...face,
          ...style,
        })
        const turned = `<g transform="rotate(${turn} ${x + advance / 2} 214)">${shape}</g>`
        x += advance
        return turned
      })
      .join('')
  }
  const rim = face.size * 0.27
  const bold = face.font === 'title' ? face.size * 0.05 : 0
  return drawing(
    750,
    330,
    end(-1),
    end(1),
    fitted(svgFile('chest-closed'), 124, 379, 90),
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
