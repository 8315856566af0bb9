import { LogUtil } from '../../core/logs/LogUtil'
import { Handler, List, type UiNode } from '../../engine'

type Render<T extends object> = (this: T, cell: never, index: number) => void
type Select<T extends object> = (this: T, index: number) => void

/**
 * A list that scrolls, for screens whose scene holds none. A count of 0 follows from the size, which the caller sets.
 * Setting `items` renders the cells, spread over frames.
 */
function SVCreater<T extends object>(
  caller: T,
  parent: UiNode,
  repeatX: number,
  repeatY: number,
  itemRender: NonNullable<List['cell']>,
  render_func?: Render<T>,
  select_func?: Select<T>,
): List {
  const list = new List()
  list.sliced = true
  list.columns = repeatX
  list.rows = repeatY
  list.selectable = !!select_func
  list.select = select_func ? new Handler(caller, select_func) : null
  list.render = render_func ? new Handler(caller, render_func) : null
  list.cell = itemRender
  list.items = []
  parent.add(list)
  return list
}

export function VScrollSVCreater<T extends object>(...args: Parameters<typeof SVCreater<T>>): List {
  if (args[2] > 1) LogUtil.Debug('VScrollSVCreater', `a vertical list of ${args[2]} columns`)
  const list = SVCreater(...args)
  list.direction = 'y'
  return list
}

export function HScrollSVCreater<T extends object>(...args: Parameters<typeof SVCreater<T>>): List {
  if (args[3] > 1) LogUtil.Debug('HScrollSVCreater', `a horizontal list of ${args[3]} rows`)
  const list = SVCreater(...args)
  list.direction = 'x'
  return list
}
