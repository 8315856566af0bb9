import { Matrix } from 'pixi.js'
import { Emitter } from '../base'
import { NodeContainer } from '../pixi/node-container'

export interface Point {
  x: number
  y: number
}

const RADIANS = Math.PI / 180

/** Where a node stands in its parent, how it is turned and scaled. */
export abstract class Transform extends Emitter {
  destroyed = false
  /**
   * For the drawing of subclasses: views given to its `addChild` stand below the node's children. The node alone moves,
   * hides and scales this container; a subclass does so with its own views.
   */
  protected readonly view2d = new NodeContainer(matrix => this.placeDrawing(matrix))

  private _x = 0
  private _y = 0
  private _scaleX = 1
  private _scaleY = 1
  private _rotation = 0
  private _skewX = 0
  private _skewY = 0
  private _pivotX = 0
  private _pivotY = 0
  private _anchorX = 0
  private _anchorY = 0
  private pressed: { scale: number; x: number; y: number } | null = null
  private readonly _matrix = new Matrix()
  private stale = false

  abstract width: number
  abstract height: number

  get x(): number {
    return this._x
  }
  set x(value: number) {
    this.moveTo(value, this._y)
  }

  get y(): number {
    return this._y
  }
  set y(value: number) {
    this.moveTo(this._x, value)
  }

  get scaleX(): number {
    return this._scaleX
  }
  set scaleX(value: number) {
    this.scaleTo(value, this._scaleY)
  }

  get scaleY(): number {
    return this._scaleY
  }
  set scaleY(value: number) {
    this.scaleTo(this._scaleX, value)
  }

  /** Degrees, clockwise. */
  get rotation(): number {
    return this._rotation
  }
  set rotation(value: number) {
    this._rotation = value
    this.moved()
  }

  get skewX(): number {
    return this._skewX
  }
  set skewX(value: number) {
    this._skewX = value
    this.moved()
  }

  /** 180 mirrors left and right about the pivot. */
  get skewY(): number {
    return this._skewY
  }
  set skewY(value: number) {
    this._skewY = value
    this.moved()
  }

  /** The point of the node that stands at x, y and about which it turns and scales. */
  get pivotX(): number {
    return this._pivotX + this._anchorX * this.width
  }
  set pivotX(value: number) {
    this._pivotX = value
    this._anchorX = 0
    this.reshaped()
  }

  get pivotY(): number {
    return this._pivotY + this._anchorY * this.height
  }
  set pivotY(value: number) {
    this._pivotY = value
    this._anchorY = 0
    this.reshaped()
  }

  /** The pivot as a fraction of the size. */
  get anchorX(): number {
    return this._anchorX
  }
  set anchorX(value: number) {
    this._anchorX = value
    this._pivotX = 0
    this.reshaped()
  }

  get anchorY(): number {
    return this._anchorY
  }
  set anchorY(value: number) {
    this._anchorY = value
    this._pivotY = 0
    this.reshaped()
  }

  moveTo(x: number, y: number): this {
    if (x === this._x && y === this._y) return this
    this._x = x
    this._y = y
    this.moved()
    return this
  }

  scaleTo(x: number, y = x): this {
    if (x === this._scaleX && y === this._scaleY) return this
    this._scaleX = x
    this._scaleY = y
    this.reshaped()
    return this
  }

  /** Draws the node scaled about a point of its own, for press effects: its place, size and hits stay as they are. */
  drawScaled(scale: number, x: number, y: number): void {
    if (this.destroyed) return
    this.pressed = scale === 1 ? null : { scale, x, y }
    this.view2d._onUpdate()
  }

  /** From the node's own space to its parent's. */
  protected get matrix(): Matrix {
    const matrix = this._matrix
    if (!this.stale) return matrix
    this.stale = false
    const { _rotation, _skewX, _skewY, _scaleX, _scaleY, pivotX, pivotY } = this
    if (_rotation || _skewX || _skewY) {
      matrix.a = Math.cos((_rotation + _skewY) * RADIANS) * _scaleX
      matrix.b = Math.sin((_rotation + _skewY) * RADIANS) * _scaleX
      matrix.c = -Math.sin((_rotation - _skewX) * RADIANS) * _scaleY
      matrix.d = Math.cos((_rotation - _skewX) * RADIANS) * _scaleY
    } else {
      matrix.a = _scaleX
      matrix.b = 0
      matrix.c = 0
      matrix.d = _scaleY
    }
    matrix.tx = this._x - pivotX * matrix.a - pivotY * matrix.c
    matrix.ty = this._y - pivotX * matrix.b - pivotY * matrix.d
    return matrix
  }

  /** Called after each change of place, turn, scale or size. */
  protected moved(): void {
    if (this.destroyed) return
    this.stale = true
    this.view2d._onUpdate()
  }

  /** Called when the scale or the pivot has changed, and with it where the node's edges lie. */
  protected reshaped(): void {
    this.moved()
  }

  private placeDrawing(drawn: Matrix): void {
    drawn.copyFrom(this.matrix)
    if (!this.pressed) return
    const { scale, x, y } = this.pressed
    drawn.tx += (drawn.a * x + drawn.c * y) * (1 - scale)
    drawn.ty += (drawn.b * x + drawn.d * y) * (1 - scale)
    drawn.a *= scale
    drawn.b *= scale
    drawn.c *= scale
    drawn.d *= scale
  }
}
