import type { Handler } from '../base'
import { clock } from '../clock'
import type { NodeEvent } from '../input'
import { UiNode } from '../nodes/node'
import { buildCell, register } from '../scenes/scene'
import type { ListNode, SceneNode } from '../scenes/scene-format'
import { firstAt, type Grid, gridOf, lengthOf, turnRing } from './list-ring'
import { Scroller } from './scroll'

/** What a list adds to the nodes that it shows items with. */
export interface Cell<Item = unknown> extends UiNode {
  item: Item
  index: number
  picked: boolean
}
/** Written as a method, so that a list of one kind of cells passes where any list will do. */
type Render<C> = { render(cell: C, index: number): unknown }['render']
export type CellSource = SceneNode | (new () => UiNode)

/** What a sliced list may take of each frame, in ms. */
const sliceTime = 4
/** A list that has not moved for so many ms is drawn in one go with its screen again. */
const restTime = 2000

/** Shows many items with few cells: those that scroll out at one end come in again at the other. */
export class List<C extends Cell = Cell> extends UiNode {
  /**
   * Runs with a cell and its index when the cell stands for another item or the items are new. A cell keeps the
   * listeners of its earlier items: `button.on('tap', this, this.buy, item)` replaces the last one, a new closure adds
   * one more.
   */
  render: Handler<Render<C>> | null = null
  /** Runs with the index when a tap has changed the selection; the cells are rendered anew after it. */
  select: Handler<(index: number) => unknown> | null = null
  selectable = false
  /** Spreads the rendering of many cells over several frames. */
  sliced = false
  readonly scroller = new Scroller(this, () => this.follow())

  private readonly content = new UiNode()
  private _length = 0
  /** In the order of their indexes. */
  private cells: C[] = []
  private readonly unrendered = new Set<C>()
  private cellsMade = 0
  private grid: Grid = { across: 1, along: 1, step: 0, stepAcross: 0 }
  private firstIndex = 0
  private outdated = false
  private _items: unknown[] = []
  private _selected = -1
  private _cell: CellSource | null = null
  private _direction: NonNullable<ListNode['direction']> = 'none'
  private _columns = 0
  private _rows = 0
  private _spaceX = 0
  private _spaceY = 0

  constructor() {
    super()
    this.clip = true
    this.add(this.content)
    this.content.on('tap', this, this.onCellTap)
  }

  get items(): unknown[] {
    return this._items
  }
  set items(items: unknown[]) {
    this._items = items ?? []
    this.refresh()
  }

  /** A node of a scene file, or a class to make the cells of. */
  get cell(): CellSource | null {
    return this._cell
  }
  set cell(cell: CellSource | null) {
    this._cell = cell
    for (const old of this.cells) old.destroy()
    this.cells = []
    this.reshape()
  }

  get direction(): NonNullable<ListNode['direction']> {
    return this._direction
  }
  set direction(direction: NonNullable<ListNode['direction']>) {
    this._direction = direction
    this.scroller.axis = direction === 'none' ? null : direction
    this.reshape()
  }

  /** How many cells stand side by side, parts included; 0: as many as fit. */
  get columns(): number {
    return this._columns
  }
  set columns(columns: number) {
    this._columns = columns
    this.reshape()
  }

  get rows(): number {
    return this._rows
  }
  set rows(rows: number) {
    this._rows = rows
    this.reshape()
  }

  get spaceX(): number {
    return this._spaceX
  }
  set spaceX(space: number) {
    this._spaceX = space
    this.reshape()
  }

  get spaceY(): number {
    return this._spaceY
  }
  set spaceY(space: number) {
    this._spaceY = space
    this.reshape()
  }

  /** The index of the selected item, or −1. Setting it runs no handler. */
  get selected(): number {
    return this._selected
  }
  set selected(index: number) {
    this._selected = index
    for (const cell of this.cells) this.showPicked(cell)
  }

  /** The index of the first cell in sight. */
  get first(): number {
    this.arrange()
    return this.firstIndex
  }

  /** Renders all cells anew; place and selection stay. */
  refresh(): void {
    this._selected = Math.min(this._selected, this._items.length - 1)
    this.outdated = true
    this.arrange()
  }

  /** The cell that stands for an item, or null while it is out of sight. */
  cellAt(index: number): C | null {
    this.arrange()
    return (index < this._items.length && this.cells[index - this.firstIndex]) || null
  }

  /** How long all its items are together. */
  get length(): number {
    this.arrange()
    return this._length
  }

  /** Brings the item's line to the start of the list, as far as it scrolls. */
  scrollTo(index: number, ms = 0): void {
    this.arrange()
    const value = Math.floor(index / this.grid.across) * this.grid.step
    this.scroller.stop()
    if (ms > 0) this.scroller.slide(value, ms)
    else this.scroller.value = value
  }

  protected override get naturalWidth(): number {
    return lengthOf(this._columns || 1, this.sample?.displayWidth ?? 0, this._spaceX)
  }

  protected override get naturalHeight(): number {
    return lengthOf(this._rows || 1, this.sample?.displayHeight ?? 0, this._spaceY)
  }

  protected override onSize(): void {
    this.outdated = true
    clock.later(this, this.arrange)
  }

  protected override onDestroy(): void {
    this.unrendered.clear()
  }

  private reshape(): void {
    this.measure()
    this.onSize()
  }

  /** Any cell: all are of one size. */
  private get sample(): C | null {
    return this.cells[0] ?? (this._cell && this.addCell(this._cell))
  }

  private addCell(source: CellSource): C {
    const node = typeof source === 'function' ? new source() : buildCell(source, this.view)
    const cell: C = Object.assign(node as C, { item: undefined, index: -1, picked: false })
    cell.view = this.view
    cell.name = `cell${this.cellsMade++}`
    cell.visible = false
    this.cells.push(cell)
    this.content.add(cell)
    return cell
  }

  /** Makes the cells that the present size and items need, and renders all. */
  private arrange(): void {
    if (!this.outdated || this.destroyed || !this._cell) return
    this.outdated = false
    const sample = this.sample!
    const columns = { cell: sample.displayWidth, space: this._spaceX, count: this._columns, room: this.width }
    const rows = { cell: sample.displayHeight, space: this._spaceY, count: this._rows, room: this.height }
    const [across, along] = this._direction === 'x' ? [rows, columns] : [columns, rows]
    const scrolls = this._direction !== 'none'
    this.grid = gridOf(across, along)
    const places = this.grid.across * (this.grid.along + (scrolls ? 1 : 0))
    for (const cell of this.cells.splice(places)) cell.destroy()
    while (this.cells.length < Math.min(places, this._items.length)) this.addCell(this._cell)

    const lines = Math.ceil(this._items.length / this.grid.across)
    this._length = lengthOf(lines, along.cell, along.space)
    const max = scrolls ? Math.max(0, this._length - along.room) : 0
    this.firstIndex = firstAt(Math.min(this.scroller.value, max), this.grid)
    this.unrendered.clear()
    for (const [place, cell] of this.cells.entries()) this.assign(cell, this.firstIndex + place)
    this.renderSome()
    this.scroller.setMax(max)
  }

  /** Lets the ring follow the scroller. */
  private follow(): void {
    this.arrange()
    const { value, max } = this.scroller
    const from = this.firstIndex
    this.firstIndex = firstAt(Math.min(value, max), this.grid)
    turnRing(this.cells, from, this.firstIndex, (cell, index) => {
      this.assign(cell, index)
      if (this.unrendered.has(cell)) this.renderCell(cell)
    })
    this.content.moveTo(this._direction === 'x' ? -value : 0, this._direction === 'y' ? -value : 0)
    this.content.cached = true
    clock.once(restTime, this, this.rest)
  }

  private rest(): void {
    this.content.cached = false
  }

  private assign(cell: C, index: number): void {
    const { across, step, stepAcross } = this.grid
    const along = Math.floor(index / across) * step
    const aside = (index % across) * stepAcross
    cell.index = index
    cell.item = this._items[index]
    if (this._direction === 'x') cell.moveTo(along, aside)
    else cell.moveTo(aside, along)
    if (this.selectable && cell.touch === 'auto') cell.touch = 'solid'
    this.showPicked(cell)
    if (index < this._items.length) this.unrendered.add(cell)
    else {
      this.unrendered.delete(cell)
      cell.visible = false
    }
  }

  private renderSome(): void {
    const end = performance.now() + sliceTime
    for (const cell of this.unrendered) {
      this.renderCell(cell)
      if (this.sliced && performance.now() >= end) break
    }
    if (this.unrendered.size) clock.frames(1, this, this.renderSome)
  }

  private renderCell(cell: C): void {
    this.unrendered.delete(cell)
    cell.item = this._items[cell.index]
    // Where the items have a gap, its place stays empty.
    cell.visible = cell.index in this._items
    if (cell.visible && !this.destroyed) this.render?.run(cell, cell.index)
  }

  private showPicked(cell: C): void {
    cell.picked = cell.index === this._selected
    const mark = cell.find('picked')
    if (mark) mark.visible = cell.picked
  }

  private onCellTap({ target }: NodeEvent): void {
    const cell = this.cells.find(cell => cell.contains(target))
    if (!this.selectable || !cell || cell.index === this._selected) return
    this.selected = cell.index
    this.select?.run(cell.index)
    this.refresh()
  }
}
register('list', List)
