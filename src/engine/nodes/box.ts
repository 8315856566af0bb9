import { type Axis, extentOf, HORIZONTAL, setStart, startOf, VERTICAL } from './layout'
import { UiNode } from './node'

function isHeld(child: UiNode, axis: Axis): boolean {
  return child[axis.low] !== null || child[axis.high] !== null || child[axis.center] !== null
}

/** How much room a child needs. One whose edges follow the box must not stretch it, or both would grow for ever. */
function reachOf(child: UiNode, axis: Axis): number {
  const low = child[axis.low]
  const high = child[axis.high]
  if (child[axis.center] !== null) return extentOf(child, axis)
  if (high !== null) return low === null ? extentOf(child, axis) + high : 0
  return startOf(child, axis) + extentOf(child, axis)
}

/** Takes the size that its visible children cover, unless its own is set. */
export class Box extends UiNode {
  protected override get naturalWidth(): number {
    return this.cover(HORIZONTAL)
  }

  protected override get naturalHeight(): number {
    return this.cover(VERTICAL)
  }

  protected cover(axis: Axis): number {
    let end = 0
    for (const child of this.children) if (child.visible) end = Math.max(end, reachOf(child, axis))
    return end
  }

  protected override onChildren(): void {
    this.measure()
  }

  protected override onChildMoved(): void {
    this.measure()
  }
}

/** Places its visible children one after another. One that moves by itself may leave its place until the next time. */
abstract class LineBox extends Box {
  private _space = 0
  private _align: 'start' | 'middle' | 'end' = 'start'
  private arranging = false

  protected abstract readonly along: Axis
  protected abstract readonly across: Axis

  /** Between two children. */
  get space(): number {
    return this._space
  }
  set space(value: number) {
    this._space = value
    this.onChildren()
  }

  /** How the children stand across the line. */
  get align(): 'start' | 'middle' | 'end' {
    return this._align
  }
  set align(value: 'start' | 'middle' | 'end') {
    this._align = value
    this.onChildren()
  }

  protected override cover(axis: Axis): number {
    const children = this.children.filter(child => child.visible)
    if (axis === this.across) {
      return Math.max(0, ...children.map(child => (isHeld(child, axis) ? reachOf(child, axis) : extentOf(child, axis))))
    }
    const spaces = this._space * Math.max(0, children.length - 1)
    return children.reduce((sum, child) => sum + extentOf(child, axis), spaces)
  }

  protected override onSize(): void {
    this.onChildren()
  }

  protected override onChildren(): void {
    if (this.arranging) return
    this.arranging = true
    this.measure()
    this.arrange()
    this.arranging = false
  }

  protected override onChildMoved(): void {}

  private arrange(): void {
    const { along, across } = this
    const part = { start: 0, middle: 0.5, end: 1 }[this._align]
    let at = 0
    for (const child of this.children) {
      if (!child.visible) continue
      setStart(child, along, at)
      if (!isHeld(child, across)) setStart(child, across, (this[across.size] - extentOf(child, across)) * part)
      at += extentOf(child, along) + this._space
    }
  }
}

export class HBox extends LineBox {
  protected readonly along = HORIZONTAL
  protected readonly across = VERTICAL
}

export class VBox extends LineBox {
  protected readonly along = VERTICAL
  protected readonly across = HORIZONTAL
}
