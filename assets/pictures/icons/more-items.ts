import { drawing, equipment, fitted, fluent, itemIcons, place, slots, svgFile } from '../../kit/draw'
import type { Drawing, Pictures } from '../../kit/recipe'

const art = (name: string, hue = 0) => fluent(name, { hue })
const withMark = (main: Drawing, mark: Drawing) => drawing(86, 86, place(main), fitted(mark, 40, 24, 64))
const heap = (one: Drawing, count: number) => {
  const places = [
    [43, 56],
    [25, 62],
    [61, 62],
    [34, 34],
    [55, 30],
  ]
  return drawing(86, 86, ...places.slice(0, count).map(([x, y]) => fitted(one, 50, x!, y!)))
}

const coin = art('coin')
const icons: Record<string, Drawing> = {
  15002: heap(coin, 5),
  parcel: art('package'),
}
/** The more a purse holds, the more lies before it; the last ones are chests. */
for (const [name, bag, content] of [
  ['coin_purse', art('money-bag'), coin],
  ['gem_purse', art('handbag', 60), art('spiral-shell')],
] as const) {
  icons[`${name}_0`] = withMark(bag, content)
  icons[`${name}_1`] = drawing(86, 86, place(bag), fitted(content, 38, 22, 66), fitted(content, 38, 60, 68))
  icons[`${name}_2`] = heap(content, 3)
  icons[`${name}_3`] = withMark(drawing(86, 86, fitted(svgFile('chest-open'), 80, 43, 40)), content)
}

const pictures: Pictures = {}
for (const [name, icon] of Object.entries(icons)) {
  Object.assign(pictures, itemIcons(name, icon))
}
/** The plain looks of what the figure shows; the bare hand and head have the number 0. */
for (const position of [0, 1, 6, 7]) pictures[`res/icon/equip/${position}/12.png`] = equipment(slots[position]!, 0)
export default pictures
