import { StructSize } from '../../src/net/StructSize'
import { type Scene, say } from '../kit/recipe'
import { emptiness, node, type Place, picture, siftBar, text, well } from '../kit/scene'
import { HOLE_SIZE, SKY } from './constellations'

/** The parts that the screens of the star stones share. */

export const TAB = { width: 674, height: 930 }
export const SIFT_OPTIONS = [5, 10] as const
const COLUMNS = 6
const PITCH = { x: 106, y: 108 }

/** Where the stones lie in the combining tab's sky: the three materials and the result, by their middles. */
export const CRUCIBLE = {
  materials: [
    [327, 86],
    [172, 322],
    [482, 322],
  ],
  result: [327, 240],
} as const

export const eachHole = (make: () => Scene): Scene[] => Array.from({ length: StructSize.MAX_STAR_STONE_HOLE_NUM }, make)

/** A night sky with room for the holes and lines of any map. */
export const starChart = (place: Place): Scene => ({
  ...picture('', { var: 'img_map_bg', ...SKY, ...place }),
  children: [
    node({ name: 'beams' }),
    node({ name: 'holes' }, ...eachHole(() => picture('', { width: HOLE_SIZE, height: HOLE_SIZE, visible: false }))),
  ],
})

/** A line of words low in a sky. */
export const skyTip = (x: number): Scene =>
  text.onWood('', {
    var: 'lab_tip',
    x: x + 50,
    y: SKY.height - 50,
    width: SKY.width - 100,
    height: 32,
    size: 20,
    strokeColor: '#141238',
  })

/** A stone's picture with its level. */
export const stone = (size: number, place: Place, align: 'center' | 'right' = 'center'): Scene => ({
  ...picture('', { width: size, height: size, visible: false, ...place }),
  children: [
    text.count('', {
      name: 'level',
      y: size - (align === 'right' ? 22 : 15),
      width: size - 2,
      height: 24,
      size: 18,
      align,
    }),
  ],
})

export const stoneCell = (place: Place): Scene =>
  node(
    { width: 98, height: 100, ...place },
    picture('rsl_frame/quality_bg.png', { name: 'item_quality' }),
    stone(86, { name: 'item_icon', x: 6, y: 5 }, 'right'),
    picture('rsl_img/select_frame.png', { name: 'img_is_selected', x: -6, y: -6, visible: false }),
    picture('star_stone/using.png', { name: 'img_is_used', x: -3, y: -3 }),
  )

/** The player's stones at the foot of a tab, with their filters and pager. It comes last in its scene. */
export function warehouse(rows: number): Scene[] {
  const grid = PITCH.y * rows
  const height = grid + 76
  const y = TAB.height - height
  const cells = Array.from({ length: COLUMNS * rows }, (_, i) =>
    stoneCell({ x: PITCH.x * (i % COLUMNS), y: PITCH.y * Math.floor(i / COLUMNS) }),
  )
  const none = say('没有这样的星石', '沒有這樣的星石', 'No such runestones yet')
  return [
    well(
      { var: 'warehouse_bg', x: 10, y, width: SKY.width, height },
      node({ var: 'box_stones', x: 13, y: 12 }, ...cells),
      emptiness({ var: 'lab_no_stones', x: 127, width: 400, centerY: -32 }, 'res/icon/star_stone/offer_2.png', none),
    ),
    siftBar({ x: 23, y: y + grid + 14, width: 628 }, { options: SIFT_OPTIONS }),
  ]
}

/** The shape of a kind of hole, with what it raises and by how much. */
const attrCell = (width: number, height: number): Scene =>
  node(
    { width, height },
    picture('', { name: 'starstone_icon', x: 2, y: height / 2 - 19, width: 38, height: 38 }),
    text.body('', {
      name: 'lab_attr_name',
      x: 44,
      y: height / 2 - 24,
      width: width - 46,
      height: 24,
      size: 19,
      align: 'left',
    }),
    text.enough('', {
      name: 'lab_attr',
      x: 44,
      y: height / 2 - 1,
      width: width - 46,
      height: 24,
      size: 19,
      align: 'left',
    }),
  )

export const attrList = (place: Place & { width: number; height: number }, columns: number, rows: number): Scene => ({
  type: 'list',
  var: 'map_attr_list',
  direction: 'y',
  // Four kinds of holes fit, and a clip would part the screen's drawing in three: code sets it for more.
  clip: false,
  columns,
  ...place,
  cell: attrCell(place.width / columns, place.height / rows),
})
