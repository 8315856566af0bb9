import type { Quality } from '../draw/palette'
import type { Scene } from '../recipe'
import { node, type Place, picture, some, type Text } from './node'
import { label } from './text'

export interface CellLook {
  quality?: Quality
  icon?: string
  count?: Text
  level?: Text
  selected?: boolean
  /** Words in an empty cell. */
  empty?: Text
}

/** A cell of 98 x 100 as a still picture. Cells that code fills are made by the game's own widgets. */
export function cell(place: Place, { quality, icon, count, level, selected, empty }: CellLook = {}): Scene {
  return node(
    { width: 98, height: 100, ...place },
    ...some(
      selected && picture('rsl_img/select_frame.png', { x: -6, y: -6 }),
      picture(quality === undefined ? 'rsl_frame/quality_bg.png' : `rsl_frame/quality${quality}.png`),
      empty && label('body', empty, { width: 98, height: 98, size: 22, color: '#8a6238' }),
      icon && picture(icon, { x: 6, y: 5, width: 86, height: 86 }),
      count && label('count', count, { x: 8, y: 64, width: 80, height: 26, align: 'right' }),
      level && levelPlate(level, { x: 19, y: 70 }),
    ),
  )
}

export const levelPlate = (level: Text, place: Place, width = 72): Scene =>
  node(
    { width, height: 24, ...place },
    picture('rsl_img/level.png', { width, height: 24 }, '0,12,0,12'),
    label('count', level, { width: width - 8, height: 24, size: 17, align: 'right' }),
  )

/** Places for things that code adds: a grid of cells in the common distance. */
export const cellGrid = (
  place: Place,
  columns: number,
  content: Scene,
  distance: [x: number, y: number] = [128, 130],
): Scene => ({
  type: 'list',
  columns,
  direction: 'y',
  spaceX: distance[0] - 98,
  spaceY: distance[1] - 100,
  ...place,
  cell: content,
})
