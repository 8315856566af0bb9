import { clock } from '../clock'
import { Transform } from './transform'

type Edge = 'left' | 'right' | 'top' | 'bottom' | 'centerX' | 'centerY'

/** Nodes whose size changed and that have not told it yet. */
const resized = new Set<Layout>()

function tellResized(): void {
  const nodes = [...resized]
  resized.clear()
  for (const node of nodes) node.emit('resize')
}

/** What the properties of a node are called along one axis. */
export const HORIZONTAL = {
  place: 'x',
  size: 'width',
  scale: 'scaleX',
  pivot: 'pivotX',
  low: 'left',
  high: 'right',
  center: 'centerX',
} as const

export const VERTICAL = {
  place: 'y',
  size: 'height',
  scale: 'scaleY',
  pivot: 'pivotY',
  low: 'top',
  high: 'bottom',
  center: 'centerY',
} as const

export type Axis = typeof HORIZONTAL | typeof VERTICAL

/** The size of a node as its parent sees it. */
export function extentOf(node: Layout, axis: Axis): number {
  return node[axis.size] * Math.abs(node[axis.scale])
}

/** How far the pivot lies behind the near edge, which is the far one of a mirrored node. */
function pivotDepth(node: Layout, axis: Axis): number {
  const pivot = node[axis.pivot]
  return Math.max(pivot * node[axis.scale], (pivot - node[axis.size]) * node[axis.scale])
}

/** Where the node's near edge lies in its parent. */
export function startOf(node: Layout, axis: Axis): number {
  return node[axis.place] - pivotDepth(node, axis)
}

export function setStart(node: Layout, axis: Axis, start: number): void {
  node[axis.place] = start + pivotDepth(node, axis)
}

/** The size of a node and the edges that hold it in its parent. */
export abstract class Layout extends Transform {
  private _width = 0
  private _height = 0
  private fixedWidth: number | null = null
  private fixedHeight: number | null = null
  private edges: Record<Edge, number | null> | null = null

  abstract readonly parent: Layout | null
  abstract readonly children: readonly Layout[]

  /** The node's own size, without its scale. Once set it stays, until `naturalSize` frees it. */
  get width(): number {
    return this._width
  }
  set width(value: number) {
    this.fixedWidth = value
    this.measure()
  }

  get height(): number {
    return this._height
  }
  set height(value: number) {
    this.fixedHeight = value
    this.measure()
  }

  /** The size as the parent sees it. */
  get displayWidth(): number {
    return extentOf(this, HORIZONTAL)
  }

  get displayHeight(): number {
    return extentOf(this, VERTICAL)
  }

  /** Gives back the size of the picture, text or content. */
  naturalSize(): this {
    this.fixedWidth = null
    this.fixedHeight = null
    this.measure()
    return this
  }

  /** Distances from the parent's edges or middle, scale counted; null frees the edge. */
  get left(): number | null {
    return this.edges?.left ?? null
  }
  set left(value: number | null) {
    this.setEdge('left', value)
  }

  get right(): number | null {
    return this.edges?.right ?? null
  }
  set right(value: number | null) {
    this.setEdge('right', value)
  }

  get top(): number | null {
    return this.edges?.top ?? null
  }
  set top(value: number | null) {
    this.setEdge('top', value)
  }

  get bottom(): number | null {
    return this.edges?.bottom ?? null
  }
  set bottom(value: number | null) {
    this.setEdge('bottom', value)
  }

  get centerX(): number | null {
    return this.edges?.centerX ?? null
  }
  set centerX(value: number | null) {
    this.setEdge('centerX', value)
  }

  get centerY(): number | null {
    return this.edges?.centerY ?? null
  }
  set centerY(value: number | null) {
    this.setEdge('centerY', value)
  }

  /** The size of what the node shows. It counts while none is set; subclasses call `measure` when it changes. */
  protected get naturalWidth(): number {
    return 0
  }

  /** Asked after the width is known, so it may depend on it. */
  protected get naturalHeight(): number {
    return 0
  }

  /** Called in the same call that changed the size. */
  protected onSize(): void {}

  /** Called when a child came or went, or changed its size, its order or whether it is visible. */
  protected onChildren(): void {}

  /** Called when a child has moved in any way. */
  protected onChildMoved(): void {}

  /** Takes over a changed size, and lets follow what depends on it. */
  protected measure(): void {
    if (this.destroyed) return
    const { _width, _height } = this
    this._width = this.fixedWidth ?? this.naturalWidth
    this._height = this.fixedHeight ?? this.naturalHeight
    if (this._width === _width && this._height === _height) return
    if (!resized.size) clock.later(resized, tellResized)
    resized.add(this)
    this.reshaped()
    this.onSize()
    for (const child of this.children) child.holdEdges()
  }

  protected override moved(): void {
    super.moved()
    this.parent?.onChildMoved()
  }

  protected override reshaped(): void {
    super.reshaped()
    this.holdEdges()
    this.parent?.onChildren()
  }

  /** Puts the node where its edges say. */
  protected holdEdges(): void {
    if (!this.edges || !this.parent) return
    for (const axis of [HORIZONTAL, VERTICAL]) {
      const low = this.edges[axis.low]
      const high = this.edges[axis.high]
      const center = this.edges[axis.center]
      const room = this.parent[axis.size]
      if (center !== null) {
        setStart(this, axis, (room - extentOf(this, axis)) / 2 + center)
        continue
      }
      if (low !== null && high !== null) {
        this[axis.size] = Math.max(0, room - low - high) / (Math.abs(this[axis.scale]) || 1)
      }
      if (low !== null) setStart(this, axis, low)
      else if (high !== null) setStart(this, axis, room - high - extentOf(this, axis))
    }
  }

  /** Sizes of destroyed nodes read 0. */
  protected endLayout(): void {
    this._width = 0
    this._height = 0
    resized.delete(this)
  }

  private setEdge(edge: Edge, value: number | null): void {
    this.edges ??= { left: null, right: null, top: null, bottom: null, centerX: null, centerY: null }
    this.edges[edge] = value
    this.holdEdges()
  }
}
