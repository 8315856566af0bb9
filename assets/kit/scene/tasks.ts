import type { Scene } from '../recipe'
import { button } from './buttons'
import { ground, node, type Place, picture } from './node'
import { card } from './panels'
import { bar } from './parts'
import { label } from './text'

const ROW = { width: 658, height: 120 }

/** A badge with a level on the line that joins rows of that height; `ShowLevelTrack` fills it. */
export function levelTrack(height: number): Scene[] {
  const half = height / 2
  const line = (name: string, y: number) =>
    picture('gift_package/progress1.png', { var: name, x: 59, y, width: 22, height: half + 1 })
  return [
    line('img_line_up', 0),
    line('img_line_down', half),
    picture('gift_package/bg_active.png', { var: 'img_badge', x: 34, y: half - 37 }),
    label('onWood', '', { var: 'lb_need', x: 34, y: half - 37, width: 72, height: 70, size: 26 }),
  ]
}

/** A plank with the names of the columns below it. */
export const columnHeads = (y: number, ...heads: [name: string, x: number, width: number][]): Scene =>
  node(
    { x: 8, y, width: ROW.width, height: 50 },
    ground('rsl_img/plank.png', '18,24,18,24'),
    ...heads.map(([name, x, width]) => label('onWood', '', { var: name, x, width, height: 46 })),
  )

/** Words in place of a button; `ShowRowAction` shows them. */
export const stamp = (place: Place): Scene => ({
  ...picture('poster/stamp.png', { var: 'img_claimed', visible: false, ...place }),
  children: [
    label('enough', '', {
      var: 'lab_claimed',
      x: 78,
      y: 38,
      width: 120,
      height: 36,
      anchorX: 0.5,
      anchorY: 0.5,
      rotation: -9,
      size: 26,
    }),
  ],
})

/** At the right end of a row: a button, the stamp, or a plate in their place; `ShowRowAction` fills it. */
export const rowAction = (rowWidth: number, y: number): Scene[] => [
  button({ var: 'btn_action', x: rowWidth - 172, y, width: 160 }, { size: 'medium' }),
  stamp({ x: rowWidth - 170, y: y - 8 }),
]

/** A task that pays one reward, with a bar for its progress; `ShowTaskCard` fills it. */
export function taskCard(width = ROW.width, ...extras: Scene[]): Scene {
  const room = width - 304
  return node(
    { width, height: ROW.height + 4 },
    card({ var: 'box_card', width, height: ROW.height }),
    node({ var: 'box_reward', x: 12, y: 10, width: 98, height: 100 }),
    label('body', '', {
      var: 'lab_name',
      x: 122,
      y: 8,
      width: room,
      height: 60,
      align: 'left',
      wrap: true,
      touch: 'none',
    }),
    bar({ var: 'bar_progress', x: 122, y: 74, width: room, touch: 'none' }),
    label('onBar', '', { var: 'lab_progress', x: 122, y: 74, width: room, height: 23, touch: 'none' }),
    ...rowAction(width, 28),
    ...extras,
  )
}

/** Rows that scroll up and down. */
export const rowList = (place: Place, cell: Scene, spaceY = 8): Scene => ({
  type: 'list',
  x: 8,
  width: ROW.width,
  direction: 'y',
  columns: 1,
  spaceY,
  ...place,
  cell,
})
