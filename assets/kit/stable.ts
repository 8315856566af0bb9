import { inks } from '../../src/declarations/presentation'
import type { Scene } from './recipe'
import { type LabelPlace, node, type Place, picture, text } from './scene'

/** The parts that the screens of the mounts share. */

export const PASTURE = { width: 654, height: 372 }
export const CARD = { width: 210, height: 330 }
export const PLINTH = { width: 236, height: 236 }

export const darkPlate = (place: Place): Scene => picture('rsl_img/dark.png', { alpha: 0.86, ...place }, '14,14,14,14')

/** A mount's head in the frame of its color. */
export const portrait = (place: Place, ...more: Scene[]): Scene =>
  node(
    { name: 'portrait', width: 98, height: 100, ...place },
    picture('', { name: 'quality', width: 98, height: 100 }),
    picture('', { name: 'head', x: 6, y: 5, width: 86, height: 86 }),
    ...more,
  )

/** A slot of the stable, with every mark that it can bear. It leaves room for its ring. */
export function stall(height = 112, ...more: Scene[]): Scene {
  const mark = (skin: string, name: string, place: Place) => picture(skin, { name, visible: false, ...place })
  return node(
    { width: 106, height },
    picture('rsl_frame/quality_bg.png', { x: 4, y: 6 }),
    portrait(
      { x: 4, y: 6 },
      text.count('', { name: 'lb_level', x: 8, y: 68, width: 80, height: 24, size: 18, align: 'right' }),
    ),
    mark('rsl_img/lock.png', 'sp_lock', { x: 33, y: 35, alpha: 0.7 }),
    mark('rsl_img/select_frame.png', 'sp_select', { width: 106, height: 110, y: 1 }),
    mark('res/icon/item_36/2006.png', 'sp_explore', { x: 68, y: 4 }),
    mark('rsl_img/gou1.png', 'sp_tick', { x: 2, y: 4 }),
    ...more,
  )
}

export const stalls = (place: Place, columns: number, cell: Scene): Scene => ({
  type: 'list',
  var: 'mount_list',
  direction: 'y',
  width: 106 * columns,
  columns,
  cell,
  ...place,
})

interface LinesLook {
  height?: number
  size?: number
  on_dark?: boolean
  /** The last two lines have room for a range below. */
  ranges?: boolean
  /** Room behind each value for what it gains. */
  gains?: boolean
}

/** Five lines of a name and a value. */
export function attrLines(
  place: Place & { width: number },
  { height = 34, size = 22, on_dark, ranges, gains }: LinesLook,
): Scene {
  const { width } = place
  const range = 20
  const gain = gains ? 54 : 0
  const write = (look: LabelPlace) => (on_dark ? text.onDark : text.body)('', { width, height, size, ...look })
  const lines = [0, 1, 2, 3, 4].map(i => {
    const has_range = ranges && i >= 3
    return node(
      { y: height * i + (ranges && i === 4 ? range : 0), width, height: height + (has_range ? range : 0) },
      write({ name: 'name', width: width - 84 - gain, align: 'left' }),
      write({ name: 'value', width: width - gain, align: 'right', color: on_dark ? inks.goodOnDark : inks.good }),
      ...(gains ? [write({ name: 'gain', size: 17, align: 'right', color: inks.accentOnDark })] : []),
      ...(has_range
        ? [write({ name: 'range', y: height - 5, width: width - gain, height: range, size: 17, align: 'right' })]
        : []),
    )
  })
  return node(place, ...lines)
}

/** A frame with a name, in which a mount stands. */
export const plinth = (place: Place): Scene => ({
  ...picture('', { ...PLINTH, ...place }),
  children: [
    node({ name: 'model', x: PLINTH.width / 2 + 4, y: 182 }),
    text.onDark('', { name: 'name', x: 14, y: 194, width: PLINTH.width - 28, height: 32 }),
  ],
})

/** A label that code fills, on the face of a small button. */
export const captioned = (button: Scene, label: string): Scene => ({
  ...button,
  children: [text.onWood('', { var: label, x: 8, width: 104, height: 42, size: 22 })],
})
