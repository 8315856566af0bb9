import type { Scene } from '../recipe'
import { node, type Place, picture } from './node'
import { card } from './panels'
import { label } from './text'

const ROW = { width: 658, height: 108, space: 8 }

/** A head in its frame, 84 square, with the level on its lower edge; `ShowPortrait` fills it. */
export const portrait = (place: Place, suffix = ''): Scene =>
  node(
    { width: 84, height: 92, ...place },
    picture('arena/head_frame.png'),
    picture('', { var: `img_head${suffix}`, x: 8, y: 8, width: 68, height: 68 }),
    picture(
      'rsl_img/level.png',
      { var: `bg_lab_role_level${suffix}`, x: 6, y: 68, width: 72, height: 24, touch: 'none' },
      '0,12,0,12',
    ),
    label('count', '', { var: `lab_role_level${suffix}`, x: 8, y: 67, width: 68, height: 24, size: 17 }),
  )

/** A card that begins with a place: a medal on its own tint, or a number; `ShowPlace` fills it. */
export const placedRow = (place: Place & { width: number }, ...children: Scene[]): Scene =>
  node(
    { height: ROW.height + 4, ...place },
    card(
      { width: place.width, height: ROW.height },
      picture('arena/1_bg.png', { var: 'rank_good_bg', x: 2, y: 2, visible: false }),
      picture('arena/circle_bg.png', { var: 'rank_good', x: 14, y: 16 }),
      label('onWood', '', { var: 'lab_rank', x: 22, y: 34, width: 60, height: 38, size: 30 }),
      ...children,
    ),
  )

/** Place, head, name, title, tribe and value; `ShowRankRow` fills it. Outside a list it is the player's own line. */
export function rankRow({ width = ROW.width, ...place }: Place = {}, valueIcon = ''): Scene {
  const value = width - 150
  return placedRow(
    { width, ...place },
    portrait({ x: 100, y: 8 }),
    label('name', '', { var: 'lab_role_name', x: 198, y: 12, width: value - 250, height: 38, align: 'left' }),
    node({ var: 'box_title', x: 192, y: 50, width: 190, height: 48 }),
    label('note', '', {
      var: 'lab_army_name',
      x: 384,
      y: 70,
      width: width - 400,
      height: 28,
      size: 18,
      align: 'right',
    }),
    ...(valueIcon ? [picture(valueIcon, { x: value - 10, y: 33, width: 40, height: 40 })] : []),
    label('name', '', {
      var: 'lab_value',
      x: valueIcon ? value + 34 : value - 20,
      y: 32,
      width: valueIcon ? 104 : 150,
      height: 42,
      align: valueIcon ? 'left' : 'right',
    }),
  )
}

/** Some places and the rewards for them; `ShowRankTier` fills it. */
export const rankTier = (width = ROW.width): Scene =>
  placedRow({ width }, node({ var: 'box_rewards', x: 130, y: 12, width: width - 140, height: 84 }))

/** Rows that scroll, one below the other. */
export const rankList = (place: Place, cell: Scene): Scene => ({
  type: 'list',
  width: ROW.width,
  direction: 'y',
  columns: 1,
  spaceY: ROW.space - 4,
  sliced: true,
  cell,
  ...place,
})
