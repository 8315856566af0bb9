import { drawing, fitted, fluent, group } from '../kit/draw'
import type { Pictures } from '../kit/recipe'
import weapons from './model/weapon'

/** What fighters throw. All point to the right, the way they fly. */
const flying = (name: string, turn: number, hue = 0) =>
  drawing(96, 96, `<g transform="rotate(${turn} 48 48)">${fitted(fluent(name, { size: 90, hue }), 90, 48, 48)}</g>`)

const pictures: Pictures = {
  'weapon02/rock.png': flying('rock', 0),
  'weapon02/bubble.png': flying('bubbles', 0),
}
/** The weapon in the hand may fly as well, under the number of its look. */
for (const [path, look] of Object.entries(weapons)) {
  const id = path.match(/weapon\/([1-9]\d*)\.png$/)?.[1]
  if (id && typeof look !== 'function')
    pictures[`weapon02/${id}.png`] = drawing(
      120,
      56,
      group('transform="translate(116 1) rotate(90) scale(.56)"', look.svg),
    )
}
export default pictures
