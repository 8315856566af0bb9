import { type Scene, say } from './recipe'
import { card, dialog, node, type Place, picture, type Text, text, well } from './scene'

export const STAGE = { width: 620, height: 366, feet: 316 }
export const MEADOW = { width: 572, height: 310, feet: 270 }
/** Between a dialog's edge and what it holds. */
export const MARGIN = 40
export const WIDTH = MEADOW.width + 2 * MARGIN

const ROW = 36
const PADDING = 12

export const inspectionDialog = (size: { width: number; height: number }, title: Text, ...children: Scene[]): Scene =>
  dialog(size, { title, names: ['title_lab', 'close_btn'] }, ...children)

/** A wooden ground for bright words and for cells. */
export const board = (place: Place, ...children: Scene[]): Scene => ({
  ...picture('check_info/board.png', { x: MARGIN, width: MEADOW.width, ...place }, '24,24,28,24'),
  children,
})

/** Attributes in two columns, with a line for when there are none. More than its rows hold scroll. */
export function attrWell(y: number, rows: number, { width = MEADOW.width, suffix = '' } = {}): Scene {
  const [inner, gap, height] = [width - 2 * PADDING, 24, rows * ROW + 2 * PADDING]
  const column = (inner - gap) / 2
  const name = column - 88
  return well(
    { x: MARGIN, y, width, height },
    {
      type: 'list',
      var: `attr_list${suffix}`,
      ...{ x: PADDING, y: PADDING, width: inner, height: rows * ROW, direction: 'y', columns: 2, spaceX: gap },
      cell: node(
        { width: column, height: ROW },
        text.body('', { var: 'name_lab', width: name, height: ROW, align: 'left' }),
        text.body('', { var: 'value_lab', x: name, width: column - name, height: ROW, align: 'right' }),
      ),
    },
    text.note(say('还没有任何加成', '還沒有任何加成', 'No bonuses yet'), {
      var: `none_lab${suffix}`,
      width,
      top: 0,
      bottom: 0,
      valign: 'middle',
      visible: false,
    }),
  )
}

/** A feature's picture in its frame, with its name and level beside it. */
export const featureHead = (y: number, icon: string, suffix = ''): Scene =>
  card(
    { x: MARGIN, y, width: MEADOW.width, height: 120 },
    picture('rsl_frame/quality2.png', { var: `function_bg${suffix}`, x: 14, y: 8 }),
    picture(icon, { var: `function_icon${suffix}`, x: 20, y: 13, width: 86, height: 86 }),
    text.name('', { var: `func_name_lab${suffix}`, x: 132, y: 34, width: 290, height: 48, align: 'left' }),
    text.body('', { var: `func_level_lab${suffix}`, x: 436, y: 34, width: 112, height: 48, align: 'right' }),
  )

/** The clearing of a mount, wings or a pet. `model` is where its holder stands in it. */
export const meadow = (y: number, model: Place, ...children: Scene[]): Scene =>
  node(
    { x: MARGIN, y, width: MEADOW.width, height: MEADOW.height },
    picture('res/icon/check_info/meadow.png'),
    node({ var: 'model_bg', ...model }),
    ...children,
  )
