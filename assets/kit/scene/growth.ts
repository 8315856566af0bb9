import type { Scene } from '../recipe'
import { node, type Place, picture } from './node'
import { text } from './text'

const ARROW = 26

/** A value that grows: its name, what it is, an arrow and what it becomes. `ShowGrowth` fills it. */
export function growthRow(place: Place & { width: number }, size = 24): Scene {
  const { width, height = 40 } = place
  const [name, value] = [Math.round(width * 0.4), Math.round(width * 0.3) - ARROW]
  const line = { height, size, align: 'left' } as const
  return node(
    { height, ...place },
    text.note('', { ...line, name: 'name', width: name }),
    text.body('', { ...line, name: 'old', x: name, width: value, align: 'right' }),
    picture('rsl_img/arrow2.png', {
      name: 'arrow',
      x: name + value + ARROW / 2,
      centerY: 0,
      width: ARROW,
      height: ARROW,
    }),
    text.enough('', { ...line, name: 'new', x: width - value, width: value }),
  )
}

/** Such rows, one below the other. */
export function growthRows(place: Place & { width: number }, count: number, height = 40, size = 24): Scene {
  const rows = Array.from({ length: count }, (_, i) => growthRow({ y: height * i, width: place.width, height }, size))
  return node({ height: height * count, ...place }, ...rows)
}
