import { Sprite, Texture } from 'pixi.js'
import type { EventType, Listener } from '../base'
import { clock } from '../clock'
import { combine, GRAY } from '../colors'
import { type Fade, fadeClip, setClip } from '../pixi/clip'
import { applyLook, lookIndex } from '../pixi/looks'
import type { SceneView } from '../scenes/scene'
import type { Touch } from '../scenes/scene-format'
import { stopTweens } from '../tween'
import { Layout } from './layout'
import type { Point } from './transform'

export interface Rect extends Point {
  width: number
  height: number
}

const POINTER_EVENTS = new Set(['press', 'release', 'move', 'tap', 'leave', 'enter', 'wheel', 'drag', 'drop'])

/** The input module drags; nodes only ask for it. */
export const drags = {
  start(_node: UiNode, _bounds: Rect | null): void {},
  stop(_node: UiNode): void {},
}

export function isInside({ x, y, width, height }: Rect, pointX: number, pointY: number): boolean {
  return pointX >= x && pointY >= y && pointX < x + width && pointY < y + height
}

declare const PARTS: unique symbol
/** A node with the named parts that `child` gives. The types of scenes have them. */
export type With<Parts, Node = UiNode> = Node & { readonly [PARTS]?: Parts }

/** A node whose children are alike. */
export type Rows<Child, Node = UiNode> = { readonly children: readonly Child[] } & Node

/** A node of the tree on the screen. */
export class UiNode extends Layout {
  name = ''
  parent: UiNode | null = null
  /** In drawing order, the lowest first. */
  readonly children: readonly UiNode[] = []
  view: SceneView | null = null
  /** What takes hits, in the node's own space; null: its width and height. */
  hitRect: Rect | null = null
  /** The number of the colour look in force, for `applyLook` on views that a subclass adds. */
  protected look = 0

  private _visible = true
  private _culled = false
  private _depth = 0
  private _touch: Touch = 'auto'
  private _gray = false
  private _colors: number[] | null = null
  private _clip: Rect | boolean = false
  private lookMatrix: readonly number[] | null = null
  private rects: Sprite[] | null = null
  private pointerTypes = 0
  private takesHits = false
  /** How many nodes of this branch take hits; branches without any are passed over. */
  private takers = 0

  /** Higher is drawn above and hit first; among equals the later added. */
  get depth(): number {
    return this._depth
  }
  set depth(value: number) {
    if (value === this._depth) return
    this._depth = value
    this.parent?.insertChild(this)
    this.parent?.onChildren()
  }

  get visible(): boolean {
    return this._visible
  }
  set visible(value: boolean) {
    if (value === this._visible) return
    this._visible = value
    this.parent?.drawChild(this)
    this.parent?.onChildren()
  }

  /** Keeps its place and size but isn't drawn: for what a panel has scrolled out of sight. */
  get culled(): boolean {
    return this._culled
  }
  set culled(value: boolean) {
    if (value === this._culled) return
    this._culled = value
    this.parent?.drawChild(this)
  }

  get alpha(): number {
    return this.view2d.alpha
  }
  set alpha(value: number) {
    if (!this.destroyed) this.view2d.alpha = value
  }

  get onStage(): boolean {
    return this.parent?.onStage ?? false
  }

  /** On the stage, it and all above it visible. */
  get shown(): boolean {
    return this.visible && (this.parent ? this.parent.shown : this.onStage)
  }

  /** Adding a child again moves it above its equals in depth; an index chooses the place among them. */
  add(child: UiNode, index?: number): this {
    if (this.destroyed || child.destroyed || child.contains(this)) return this
    if (child.parent !== this) {
      child.removeSelf()
      child.parent = this
      this.countTakers(child.takers)
    }
    this.insertChild(child, index)
    if (this.lookMatrix || child.lookMatrix) child.refreshLook()
    child.holdEdges()
    this.onChildren()
    return this
  }

  /** One of the parts that its scene names right below it. */
  child<Parts, Name extends keyof Parts & string>(this: With<Parts>, name: Name): Parts[Name] {
    return this.find(name) as Parts[Name]
  }

  /** For names that no scene knows. */
  find(name: string): UiNode | null {
    return this.children.find(child => child.name === name) ?? null
  }

  /** Whether a node is this one or lies anywhere below it. */
  contains(node: UiNode | null): boolean {
    while (node && node !== this) node = node.parent
    return node === this
  }

  removeSelf(): void {
    const { parent } = this
    if (!parent) return
    const siblings = parent.children as UiNode[]
    siblings.splice(siblings.indexOf(this), 1)
    parent.view2d.removeChild(this.view2d)
    this.view2d.home = null
    parent.countTakers(-this.takers)
    this.parent = null
    parent.onChildren()
  }

  /**
   * Ends the node with its timers, tweens, drag and listeners. An instance may replace this method, for instance to go
   * back to a pool: a parent calls the one that each child has, and detaches a child that stays alive.
   */
  destroy(children = true): void {
    drags.stop(this)
    if (this.destroyed) return
    this.destroyed = true
    this.removeSelf()
    for (const child of [...this.children]) {
      if (children) child.destroy()
      if (child.parent === this) child.removeSelf()
    }
    this.onDestroy()
    clock.clearAll(this)
    stopTweens(this)
    this.endListeners()
    this.endLayout()
    this.view2d.destroy({ children: true, context: true })
  }

  toStage(x: number, y: number): Point {
    const point = { x, y }
    for (let node: UiNode | null = this; node; node = node.parent) node.matrix.apply(point, point)
    return point
  }

  toLocal(stageX: number, stageY: number): Point {
    const point = this.parent?.toLocal(stageX, stageY) ?? { x: stageX, y: stageY }
    return this.matrix.applyInverse(point, point)
  }

  /** Where a point of this node lies in the space of another one. */
  toNode(x: number, y: number, other: UiNode): Point {
    const point = this.toStage(x, y)
    return other.toLocal(point.x, point.y)
  }

  /** How large one unit of the node is on the stage. */
  stageScale(): Point {
    const matrix = this.matrix.clone()
    for (let node = this.parent; node; node = node.parent) matrix.prepend(node.matrix)
    return { x: Math.hypot(matrix.a, matrix.b), y: Math.hypot(matrix.c, matrix.d) }
  }

  /** 'auto' takes hits while the node has a pointer listener, 'solid' always, 'through' leaves them to its children. */
  get touch(): Touch {
    return this._touch
  }
  set touch(value: Touch) {
    this._touch = value
    this.refreshTaking()
  }

  /** The topmost node of this branch that takes a hit at a point of the parent's space. */
  hit(parentX: number, parentY: number): UiNode | null {
    if (!this.takers || !this.visible || this._touch === 'none') return null
    const { a, b, c, d, tx, ty } = this.matrix
    const area = a * d - b * c
    const x = (d * (parentX - tx) - c * (parentY - ty)) / area
    const y = (a * (parentY - ty) - b * (parentX - tx)) / area
    const { hitRect } = this
    const isHidden = this._clip && !isInside(this.clipRect!, x, y)
    if (isHidden && !hitRect) return null
    for (let i = this.children.length - 1; i >= 0 && !isHidden; i--) {
      const child = this.children[i]!
      const found = child.takers ? child.hit(x, y) : null
      if (found) return found
    }
    if (!this.takesHits) return null
    const inside = hitRect ? isInside(hitRect, x, y) : x >= 0 && y >= 0 && x < this.width && y < this.height
    return inside ? this : null
  }

  /** Lets the node follow the pointer that is down, x and y held within the bounds. */
  startDrag(bounds?: Rect): void {
    if (!this.destroyed) drags.start(this, bounds ?? null)
  }

  stopDrag(): void {
    drags.stop(this)
  }

  /** Shows the node and all below it without colour. */
  get gray(): boolean {
    return this._gray
  }
  set gray(value: boolean) {
    if (value === this._gray) return
    this._gray = value
    this.refreshLook()
  }

  /** A 4 × 5 colour matrix for the node and all below it. */
  get colors(): number[] | null {
    return this._colors
  }
  set colors(value: number[] | null) {
    this._colors = value
    this.refreshLook()
  }

  /** Hides what lies outside a rectangle, or outside the node's size, and takes no hits there but by `hitRect`. */
  get clip(): Rect | boolean {
    return this._clip
  }
  set clip(value: Rect | boolean) {
    if (this.destroyed) return
    this._clip = value
    setClip(this.view2d, this.clipRect)
  }

  /** How far in from the edges of its clip the drawing fades. */
  fadeEdges(fade: Fade): void {
    fadeClip(this.view2d, fade)
  }

  /** Keeps the drawing of a branch that seldom changes apart, so that changes elsewhere don't send it anew. */
  get cached(): boolean {
    return this.view2d.isRenderGroup
  }
  set cached(value: boolean) {
    if (!this.destroyed) this.view2d.setGroup(value)
  }

  drawRect(x: number, y: number, width: number, height: number, color: string): this {
    if (this.destroyed) return this
    const rect = new Sprite(Texture.WHITE)
    rect.position.set(x, y)
    rect.scale.set(width / rect.texture.width, height / rect.texture.height)
    rect.tint = color
    applyLook(rect, this.look)
    this.view2d.addChild(rect)
    this.rects = [...(this.rects ?? []), rect]
    return this
  }

  /** Called once at the end, while listeners still hear the node and its own views are still there. */
  protected onDestroy(): void {}

  /** Called when another colour look has come into force; subclasses pass it to `applyLook` for their views. */
  protected onLook(_index: number): void {}

  protected override listen(type: EventType, listener: Listener): void {
    if (!this.destroyed) super.listen(type, listener)
  }

  protected override onHears(type: EventType, hears: boolean): void {
    if (!POINTER_EVENTS.has(type)) return
    this.pointerTypes += hears ? 1 : -1
    this.refreshTaking()
  }

  protected override reshaped(): void {
    super.reshaped()
    if (this._clip === true) setClip(this.view2d, this.clipRect)
  }

  private get ownRect(): Rect {
    return { x: 0, y: 0, width: this.width, height: this.height }
  }

  private get clipRect(): Rect | null {
    return this._clip === true ? this.ownRect : this._clip || null
  }

  private insertChild(child: UiNode, index = Number.POSITIVE_INFINITY): void {
    const children = this.children as UiNode[]
    const old = children.indexOf(child)
    if (old >= 0) children.splice(old, 1)
    const above = children.findIndex(other => other.depth > child.depth)
    const end = above < 0 ? children.length : above
    const equals = children.findIndex(other => other.depth === child.depth)
    const at = equals < 0 ? end : Math.min(equals + Math.max(index, 0), end)
    children.splice(at, 0, child)
    this.drawChild(child)
  }

  /** Hidden branches leave the drawing: PixiJS would go on reckoning whatever moves in them. */
  private drawChild(child: UiNode): void {
    child.view2d.home = this.view2d
    if (!child._visible || child._culled) {
      this.view2d.removeChild(child.view2d)
      return
    }
    let place = 0
    for (const other of this.children) {
      if (other === child) break
      if (other._visible && !other._culled) place++
    }
    this.view2d.addNode(child.view2d, place)
  }

  private refreshTaking(): void {
    const takes = this._touch === 'solid' || (this._touch === 'auto' && this.pointerTypes > 0)
    if (takes === this.takesHits) return
    this.takesHits = takes
    this.countTakers(takes ? 1 : -1)
  }

  private countTakers(change: number): void {
    for (let node: UiNode | null = this; node && change; node = node.parent) node.takers += change
  }

  private refreshLook(): void {
    if (this.destroyed) return
    const looks = [this._colors, this._gray ? GRAY : null, this.parent?.lookMatrix].filter(look => !!look)
    this.lookMatrix = looks.length ? looks.reduce(combine) : null
    this.look = lookIndex(this.lookMatrix)
    for (const rect of this.rects ?? []) applyLook(rect, this.look)
    this.onLook(this.look)
    for (const child of this.children) child.refreshLook()
  }
}
