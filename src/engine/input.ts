import type { EventType } from './base'
import { clock, frame } from './clock'
import { drags, type Rect, type UiNode } from './nodes/node'

/** What pointer events bring along; x and y count on the stage. */
export interface NodeEvent {
  target: UiNode
  x: number
  y: number
  /** Tells fingers apart. */
  pointer: number
  /** Stage pixels to scroll down, for `wheel`. */
  wheel: number
  /** The same to the right, as by a swipe on a touchpad. */
  sideways: number
  /** Keeps the event from the nodes above this one. */
  stop(): void
}

interface Drag {
  node: UiNode
  bounds: Rect | null
  /** Where the node and the pointer were at the start. */
  x: number
  y: number
  fromX: number
  fromY: number
}

/** A mouse or a finger. Its paths run from the node that it points at up to the stage. */
interface Pointer {
  id: number
  x: number
  y: number
  over: UiNode[]
  pressed: UiNode[] | null
  /** When it was pressed. */
  at: number
  taken: boolean
  drag: Drag | null
}

/** However early an event was stopped, the stage hears these. */
const STAGE_HEARS = new Set<EventType>(['press', 'move', 'release'])

/** Until when each node ignores taps, and the parts of it that don't. */
const deafNodes = new WeakMap<UiNode, { until: number; except: UiNode[] }>()
const now = (): number => clock.now + frame.age()

/** How many ms a page that stalls may hear of a touch late. What is more comes of a browser that counts from elsewhere. */
const LONGEST_STALL = 5000

/** When something happened, however late the page hears of it. */
function timeOf({ timeStamp }: Event): number {
  const age = performance.now() - timeStamp
  return now() - (age > 0 && age < LONGEST_STALL ? age : 0)
}

/** For so long, a press on the node or below it reaches only the stage, and no tap comes of it. */
export function ignoreTaps(node: UiNode, ms: number, except: UiNode[] = []): void {
  deafNodes.set(node, { until: now() + ms, except })
}

/** False while the node or one above it ignores taps. */
export function takesTaps(node: UiNode | null, at = now()): boolean {
  for (let above = node; above; above = above.parent) {
    const deaf = deafNodes.get(above)
    if (deaf && at < deaf.until && !deaf.except.some(part => part.contains(node!))) return false
  }
  return true
}

/** What happens within so many ms of a tap may be its doing. */
const TAP_WORKS_FOR = 1000
/** More than all fingers make in the seconds for which a row of taps matters. */
const TAPS_KEPT = 100

function clamp(value: number, from: number, room: number): number {
  return Math.max(from, Math.min(from + room, value))
}

/** Turns what pointers do on the canvas into events on nodes. */
class Input {
  /** The node that all paths end at. */
  declare stage: UiNode
  /** So many of the stage's pixels are one of the page. */
  pagePixel = 1
  private readonly pointers = new Map<number, Pointer>()
  private lastTap = { x: 0, y: 0, at: Number.NEGATIVE_INFINITY }
  /** The last taps, ignored ones among them. */
  private taps = Array.from({ length: TAPS_KEPT }, () => this.lastTap)
  private isTapping = false
  /** Where a second tap is ignored, and until when. */
  private deaf = { x: 0, y: 0, reach: 0, until: 0 }

  /** Listens to the canvas on which the stage is drawn. */
  connect(stage: UiNode, canvas: HTMLCanvasElement): void {
    this.stage = stage
    const listen = <E extends MouseEvent>(type: string, hear: (event: E, x: number, y: number) => void) =>
      canvas.addEventListener(type, event => {
        const { left, top, width } = canvas.getBoundingClientRect()
        const { clientX, clientY } = event as E
        // The canvas shows the stage's middle.
        const x = stage.width / 2 + (clientX - left - width / 2) * this.pagePixel
        hear(event as E, x, (clientY - top) * this.pagePixel)
      })
    listen<PointerEvent>('pointerdown', (event, x, y) => {
      if (event.button !== 0) return
      canvas.setPointerCapture(event.pointerId)
      this.press(event.pointerId, x, y, timeOf(event))
    })
    listen<PointerEvent>('pointermove', (event, x, y) => {
      // A menu of the browser that opened during the press has kept its release to itself.
      if (!event.buttons && this.pointers.get(event.pointerId)?.pressed) this.cancel(event.pointerId)
      this.move(event.pointerId, x, y)
    })
    listen<PointerEvent>('pointerup', (event, x, y) => this.release(event.pointerId, x, y))
    listen<PointerEvent>('pointercancel', event => this.cancel(event.pointerId))
    listen<PointerEvent>('pointerleave', event => this.leave(event.pointerId))
    listen<WheelEvent>('wheel', (event, x, y) => {
      // Two fingers on a touchpad would enlarge the page beyond its window; they may still make it small again.
      if (event.ctrlKey && visualViewport?.scale === 1) event.preventDefault()
      this.wheel(x, y, event.deltaY * this.pagePixel, event.deltaX * this.pagePixel)
    })
    // Phones send it after a tap: it would take the focus from the field that the tap has opened.
    canvas.addEventListener('mousedown', event => event.preventDefault())
  }

  press(id: number, x: number, y: number, at = now()): void {
    if (this.pointers.get(id)?.pressed) this.cancel(id)
    const pointer = this.locate(id, x, y)
    const path = this.pathAt(x, y)
    this.hover(pointer, path)
    pointer.at = at
    pointer.taken = !this.takesTapAt(x, y, at)
    pointer.pressed = pointer.taken ? [this.stage] : path
    if (pointer.taken) this.taps = [...this.taps.slice(1), { x, y, at }]
    this.send('press', pointer.pressed, pointer)
  }

  move(id: number, x: number, y: number): void {
    const pointer = this.locate(id, x, y)
    const path = this.pathAt(x, y)
    if (!pointer.taken) this.hover(pointer, path)
    this.send('move', path, pointer)
    if (pointer.drag) this.drag(pointer, pointer.drag)
  }

  /** Sends `release`, `drop` and `tap`, in this order, to nodes that are all found beforehand. */
  release(id: number, x: number, y: number): void {
    const pointer = this.locate(id, x, y)
    const { pressed, taken, at } = pointer
    if (!pressed) return
    const path = this.pathAt(x, y)
    const tapped = pressed.slice(pressed.findIndex(node => path.includes(node)))
    pointer.pressed = null
    pointer.taken = false
    this.send('release', path, pointer)
    this.drop(pointer)
    if (taken) return
    this.lastTap = { x, y, at: now() }
    this.taps = [...this.taps.slice(1), { x, y, at }]
    this.isTapping = true
    this.send('tap', tapped, pointer)
    this.isTapping = false
  }

  /** When the finger of the tap under way came down; without one it is now. */
  get tappedAt(): number {
    return this.isTapping ? this.taps.at(-1)!.at : now()
  }

  /**
   * For when a tap has changed what lies under the finger: for so long, a press within reach of it is heard by the stage
   * only. When the last tap was long ago, nothing happens and it gives false.
   */
  ignoreSecondTap(reach: number, ms: number): boolean {
    const { x, y, at } = this.lastTap
    const isItsDoing = now() - at < TAP_WORKS_FOR
    if (isItsDoing) this.deaf = { x, y, reach, until: now() + ms }
    return isItsDoing
  }

  /** Whether the tap under way came within reach of the last one, were that ignored or not. */
  isRepeated(reach: number): boolean {
    const { x, y } = this.taps.at(-2)!
    return this.isTapping && Math.hypot(this.lastTap.x - x, this.lastTap.y - y) < reach
  }

  /**
   * When the row began that the tap under way belongs to: taps within reach of each other that follow so soon, whatever
   * other fingers do meanwhile.
   */
  rowBeganAt(reach: number, ms: number): number {
    if (!this.isTapping) return now()
    return this.taps.reduceRight((next, tap) =>
      next.at - tap.at < ms && Math.hypot(next.x - tap.x, next.y - tap.y) < reach ? tap : next,
    ).at
  }

  /** Whether what lies there would get a tap. */
  takesTapAt(x: number, y: number, at = now()): boolean {
    const { deaf } = this
    const isSecond = at < deaf.until && Math.hypot(x - deaf.x, y - deaf.y) < deaf.reach
    return !isSecond && takesTaps(this.pathAt(x, y)[0]!, at)
  }

  /** The pointer is gone without a release; only the stage hears one, so that nothing there waits for ever. */
  cancel(id: number): void {
    const pointer = this.pointers.get(id)
    if (!pointer) return
    const { pressed } = pointer
    pointer.pressed = null
    this.leave(id)
    if (pressed) this.send('release', [this.stage], pointer)
    this.drop(pointer)
  }

  /** The pointer is no longer over the canvas. */
  leave(id: number): void {
    const pointer = this.pointers.get(id)
    if (!pointer) return
    this.hover(pointer, [])
    if (!pointer.pressed) this.pointers.delete(id)
  }

  wheel(x: number, y: number, amount: number, sideways = 0): void {
    const pointer = { id: 0, x, y, over: [], pressed: null, at: 0, taken: false, drag: null }
    this.send('wheel', this.pathAt(x, y), pointer, amount, sideways)
  }

  /**
   * Takes a pressed pointer over, as a scroller does: the nodes below the new holder get `leave`, and no tap follows.
   * It fails when the pointer drags a node or was taken before.
   */
  take(id: number, holder: UiNode): boolean {
    const pointer = this.pointers.get(id)
    if (!pointer?.pressed || pointer.taken || pointer.drag) return false
    pointer.taken = true
    this.hover(
      pointer,
      pointer.over.filter(node => node.contains(holder)),
    )
    return true
  }

  startDrag(node: UiNode, bounds: Rect | null): void {
    const pointer = [...this.pointers.values()].findLast(({ pressed }) => pressed)
    if (!pointer || pointer.taken || pointer.drag) return
    pointer.drag = { node, bounds, x: node.x, y: node.y, fromX: pointer.x, fromY: pointer.y }
  }

  stopDrag(node: UiNode): void {
    for (const pointer of this.pointers.values()) if (pointer.drag?.node === node) this.drop(pointer)
  }

  private locate(id: number, x: number, y: number): Pointer {
    const pointer = this.pointers.get(id) ?? { id, x, y, over: [], pressed: null, at: 0, taken: false, drag: null }
    pointer.x = x
    pointer.y = y
    this.pointers.set(id, pointer)
    return pointer
  }

  /** Outside the canvas there is only the stage, whatever nodes reach out there. */
  private pathAt(x: number, y: number): UiNode[] {
    const { stage } = this
    const inside = x >= 0 && y >= 0 && x < stage.width && y < stage.height
    const path: UiNode[] = []
    for (let node = inside ? stage.hit(x, y) : null; node && node !== stage; node = node.parent) path.push(node)
    return [...path, stage]
  }

  private hover(pointer: Pointer, path: UiNode[]): void {
    const old = pointer.over
    pointer.over = path
    for (const node of old) if (!path.includes(node)) this.send('leave', [node], pointer)
    for (const node of path) if (!old.includes(node)) this.send('enter', [node], pointer)
  }

  private drag(pointer: Pointer, { node, bounds, x, y, fromX, fromY }: Drag): void {
    if (!node.parent) return
    const from = node.parent.toLocal(fromX, fromY)
    const to = node.parent.toLocal(pointer.x, pointer.y)
    const nodeX = x + to.x - from.x
    const nodeY = y + to.y - from.y
    if (bounds) node.moveTo(clamp(nodeX, bounds.x, bounds.width), clamp(nodeY, bounds.y, bounds.height))
    else node.moveTo(nodeX, nodeY)
    this.send('drag', [node], pointer)
  }

  private drop(pointer: Pointer): void {
    const { drag } = pointer
    pointer.drag = null
    if (drag) this.send('drop', [drag.node], pointer)
  }

  private send(type: EventType, path: UiNode[], { id, x, y }: Pointer, wheel = 0, sideways = 0): void {
    let stopped = false
    const stop = () => {
      stopped = true
    }
    const event: NodeEvent = { target: path[0]!, x, y, pointer: id, wheel, sideways, stop }
    for (const node of path) {
      if (!stopped || (node === this.stage && STAGE_HEARS.has(type))) node.emit(type, event)
    }
  }
}

export const input = new Input()

drags.start = (node, bounds) => input.startDrag(node, bounds)
drags.stop = node => input.stopDrag(node)
