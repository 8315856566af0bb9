import { inks } from '../../../src/declarations/presentation'
import type { Scene } from '../recipe'
import { node, type Place } from './node'
import { text } from './text'

const HEIGHT = 36
const GAP = 20

/** An attribute and what is added to it. `ShowAttrRow` fills it. */
export function attrRow(place: Place & { width: number }, on_dark = false): Scene {
  const { width } = place
  const write = on_dark ? text.onDark : text.body
  const line = { height: HEIGHT, size: 22 }
  // Where names are long, so are the values: shares with two decimals.
  const name_width = Math.min(width - 66, width * 0.72)
  return node(
    { height: HEIGHT, ...place },
    write('', { ...line, name: 'name', width: name_width, align: 'left' }),
    write('', { ...line, name: 'value', width, align: 'right', color: on_dark ? inks.goodOnDark : inks.good }),
  )
}

/** As many such rows as `ShowAttrRows` gets. Those that find no room are scrolled to. */
export const attrList = (place: Place & { width: number }, columns: number, lines: number, on_dark = false): Scene => ({
  type: 'list',
  height: HEIGHT * lines,
  ...place,
  direction: 'y',
  columns,
  spaceX: GAP,
  cell: attrRow({ width: (place.width + GAP) / columns - GAP }, on_dark),
})

/** A fixed number of such rows side by side and one below the other. */
export function attrRows(place: Place & { width: number }, columns: number, lines: number, on_dark = false): Scene {
  const step = (place.width + GAP) / columns
  const rows = Array.from({ length: columns * lines }, (_, i) =>
    attrRow({ x: step * (i % columns), y: HEIGHT * Math.floor(i / columns), width: step - GAP }, on_dark),
  )
  return node({ height: HEIGHT * lines, ...place }, ...rows)
}
