/*
 * Lays out a ranking as a scene: titles on top, a list in a well below them, and a row template
 * whose cells bind to the variables named by the columns. It also holds sizes and a loading text
 * for other scenes.
 */
import { type Scene, say } from './recipe'
import { node, picture, type Text, text, well } from './scene'

export const SKILL_GROUND = { width: 610, height: 320 }
export const LAIR = { width: 626, height: 800, feet: 560 }

/**
 * The widths of all columns should add up to no more than 520, the width of a row.
 */
export interface Column {
  /** Of its title in the view, and of its label in a row. */
  title: string
  cell: string
  width: number
  icon?: string
}

const WIDTH = 540
const HEAD = 44
const ROW = 56

/** A ranking in columns, for a framed dialog of 540 x 460. The first column holds the place, on a medal or plain. */
export function rankTable(list: string, columns: Column[], none: Text, ...more: Scene[]): Scene {
  // Titles stand in the outer node, cells in a list that starts 10 further right, hence the 10
  // taken off below. After columns of 80 and 200, the third title is at 290 and its cell at 280.
  const leftOf = (index: number) => 10 + columns.slice(0, index).reduce((sum, { width }) => sum + width, 0)
  const cells = columns.flatMap(({ cell, width, icon }, i): Scene[] => {
    const x = leftOf(i) - 10
    if (!icon) return [text.body('', { var: cell, x, width, height: ROW - 6 })]
    return [
      picture(icon, { x: x + 12, y: 10, width: 30, height: 30 }),
      text.body('', { var: cell, x: x + 46, width: width - 48, height: ROW - 6, align: 'left' }),
    ]
  })
  // Extra scenes make the well end 48 higher, which leaves a strip for them. The medal is drawn
  // before the cells, so the place stays readable on it, and `lb_none` is hidden until code shows
  // it.
  return node(
    { width: WIDTH, height: 460 },
    ...columns.map(({ title, width }, i) => text.note('', { var: title, x: leftOf(i), width, height: HEAD })),
    well(
      { top: HEAD, bottom: more.length ? 48 : 0, width: WIDTH },
      {
        type: 'list',
        var: list,
        ...{ x: 10, top: 10, bottom: 10, width: WIDTH - 20, direction: 'y', columns: 1, spaceY: 2 },
        cell: node(
          { width: WIDTH - 20, height: ROW },
          picture('rsl_img/card.png', { width: WIDTH - 20, height: ROW }, '20,20,24,20'),
          picture('arena/1.png', { var: 'img_medal', x: columns[0]!.width / 2 - 23, y: 3, width: 46, height: 47 }),
          ...cells,
        ),
      },
      text.note(none, { var: 'lb_none', x: 30, width: WIDTH - 60, height: 80, centerY: 0, wrap: true, visible: false }),
    ),
    ...more,
  )
}

export const LOADING = say('正在获取排名……', '正在取得排名……', 'Fetching the ranking…')
