import type { Scene, Words } from '../kit/recipe'
import { card, emptiness, input, mainButton, node, type Place, portrait, rankList, text, well } from '../kit/scene'

/** Of the lists' dialogs, and of the rows in their wells. */
export const WIDTH = 589
export const ROW_WIDTH = 569

/** Where the camp's fire burns. */
export const CAMP_FIRE = [375, 668] as const

/** A list in a well between two heights, with the words for when it is empty. */
export const rowsInWell = (top: number, bottom: number, row: Scene, empty?: Words): Scene =>
  well(
    { top, bottom, width: WIDTH },
    rankList({ var: 'box_list', x: 10, top: 10, bottom: 10, width: ROW_WIDTH }, row),
    ...(empty ? [emptiness({ var: 'lab_empty', width: WIDTH }, 'army/banner_0.png', empty)] : []),
  )

export const row = (height: number, ...parts: Scene[]): Scene =>
  node({ width: ROW_WIDTH, height: height + 4 }, card({ width: ROW_WIDTH, height }, ...parts))

export const line = (name: string, x: number, y: number, width: number, size = 20): Scene =>
  text.note('', { var: name, x, y, width, height: size + 10, size, align: 'left' })

type Rich = Place & { align?: 'center' | 'left' | 'right'; wrap?: boolean }

/** A line whose looks the table gives. */
export const richLine = (name: string, x: number, y: number, width: number, more: Rich = {}): Scene => ({
  type: 'richText',
  var: name,
  x,
  y,
  width,
  height: 30,
  valign: 'middle',
  wrap: false,
  ...more,
})

/** Head and name of a role, which `ShowRole` fills, and lines about it below the name. */
export const roleRow = (width: number, lines: Scene[], ...parts: Scene[]): Scene =>
  row(
    116,
    portrait({ x: 14, y: 12 }),
    {
      type: 'vbox',
      x: 112,
      centerY: 0,
      children: [text.name('', { var: 'lab_name', width, height: 36, align: 'left' }), ...lines],
    },
    ...parts,
  )

/** A name for the army, and what it costs. */
export const nameForm = (): Scene =>
  node(
    { width: 430, height: 292 },
    input({ var: 'txt_input', x: 20, y: 20, width: 390 }),
    text.note('', { var: 'lb_tips', y: 84, width: 430, height: 32 }),
    node({ var: 'box_cost', y: 148, width: 430, height: 36 }),
    mainButton({ var: 'btn_ok', centerX: 0, y: 198 }),
  )
