import {
  Bounds,
  type Container,
  type Effect,
  ExtensionType,
  extensions,
  Graphics,
  type Instruction,
  type InstructionSet,
  Matrix,
  Rectangle,
  type StencilMaskPipe,
  type WebGLRenderer,
} from 'pixi.js'
import { interpose, withdraw } from './batcher'
import { setFade } from './looks'

type RenderTarget = WebGLRenderer['renderTarget']['renderTarget']
interface Scissor {
  x: number
  y: number
  right: number
  top: number
}
/** How far in from both ends of an axis the drawing fades. */
export interface Fade {
  axis: 'x' | 'y'
  start: number
  end: number
}
interface OpenClip {
  target: RenderTarget
  scissor: Scissor
  /** For `setFade`. */
  fade: number[] | null
}
interface ClipInstruction extends Instruction {
  clip: RectClip | null
}

/**
 * Hides what lies outside a rectangle. The graphics card's own scissor does it, within the batch of what
 * is around; a container that stands turned gets a stencil mask.
 */
class RectClip implements Effect {
  readonly pipe = 'rectClip'
  readonly priority = 0
  readonly rect = new Rectangle()
  /** Made when the clip is first drawn turned. */
  mask: Graphics | null = null
  turned = false
  fade: Fade | null = null
  readonly opening = instruction(this)

  constructor(readonly container: Container) {}

  addBounds(bounds: Bounds): void {
    this.cut(bounds, this.container.getGlobalTransform(new Matrix(), false))
  }

  addLocalBounds(bounds: Bounds, root: Container): void {
    const toRoot = root.getGlobalTransform(new Matrix(), false).invert()
    this.cut(bounds, toRoot.append(this.container.getGlobalTransform(new Matrix(), false)))
  }

  private cut(bounds: Bounds, matrix: Matrix): void {
    const own = new Bounds()
    own.addRect(this.rect, matrix)
    bounds.addBoundsMask(own)
  }

  /** Lays the mask's unit square over the rectangle as it stands now. */
  placeMask(): void {
    const { x, y, width, height } = this.rect
    this.mask!.groupTransform.set(width, 0, 0, height, x, y).prepend(this.container.groupTransform)
  }

  destroy(): void {
    this.mask?.destroy(true)
    this.mask = null
  }
}

const isTurned = ({ a, b, c, d }: Matrix): boolean =>
  (Math.abs(b) > 1e-4 || Math.abs(c) > 1e-4) && (Math.abs(a) > 1e-4 || Math.abs(d) > 1e-4)

class RectClipPipe {
  static extension = { type: [ExtensionType.WebGLPipes], name: 'rectClip' } as const
  /** Open scissors; a filter or a cached picture is drawn to a target of its own, where those outside don't count. */
  private readonly open: OpenClip[] = []
  private readonly matrix = new Matrix()

  constructor(private readonly renderer: WebGLRenderer) {
    renderer.renderTarget.onRenderTargetChange.add(this)
  }

  push(clip: RectClip, container: Container, set: InstructionSet): void {
    clip.turned = isTurned(container.worldTransform)
    interpose(this.renderer, clip.opening)
    if (clip.turned) {
      clip.mask ??= makeMask()
      clip.placeMask()
      this.stencil.push(clip as never, container, set)
    }
  }

  pop(clip: RectClip, container: Container, set: InstructionSet): void {
    if (clip.turned) this.stencil.pop(clip as never, container, set)
    else if (!withdraw(this.renderer, clip.opening)) interpose(this.renderer, instruction(null))
  }

  execute({ clip }: ClipInstruction): void {
    if (!clip) this.open.pop()
    else {
      const turned = isTurned(clip.container.worldTransform)
      // The way to clip was chosen when the list of things to draw was made: have it made again.
      if (turned !== clip.turned) rebuild(clip.container)
      if (clip.turned) {
        clip.placeMask()
        return
      }
      const { renderTarget } = this.renderer.renderTarget
      this.open.push({ target: renderTarget, scissor: this.scissorOf(clip), fade: this.fadeOf(clip) })
    }
    this.onRenderTargetChange()
  }

  onRenderTargetChange(): void {
    const { around } = this
    const { gl } = this.renderer
    setFade(around?.fade ?? null)
    if (!around) {
      gl.disable(gl.SCISSOR_TEST)
      return
    }
    const { x, y, right, top } = around.scissor
    gl.enable(gl.SCISSOR_TEST)
    gl.scissor(x, y, Math.max(right - x, 0), Math.max(top - y, 0))
  }

  destroy(): void {
    this.renderer.renderTarget.onRenderTargetChange.remove(this)
  }

  private get stencil(): StencilMaskPipe {
    return this.renderer.renderPipes.stencilMask
  }

  /** The innermost open clip of the present target. */
  private get around(): OpenClip | null {
    const last = this.open.at(-1)
    return last?.target === this.renderer.renderTarget.renderTarget ? last : null
  }

  /** Leads from a container's own space to the target, by the same road that vertices take. */
  private matrixOf(container: Container): Matrix {
    const { worldTransformMatrix, projectionMatrix, offset } = this.renderer.globalUniforms.globalUniformData
    const m = this.matrix.copyFrom(container.groupTransform).prepend(worldTransformMatrix)
    return m.translate(-offset.x, -offset.y).prepend(projectionMatrix)
  }

  /** The rows for `setFade`: each is 0 at its edge and 1 where the fade ends. Without one, that around it goes on. */
  private fadeOf({ container, rect, fade }: RectClip): number[] | null {
    if (!fade) return this.around?.fade ?? null
    const m = this.matrixOf(container)
    const isX = fade.axis === 'x'
    const [scale, shift] = isX ? [m.a, m.tx] : [m.d, m.ty]
    const row = (edge: number, depth: number) => {
      if (!depth) return [0, 0, 0, 1]
      const slope = 1 / (scale * depth)
      return [isX ? slope : 0, isX ? 0 : slope, 0, -(scale * edge + shift) * slope]
    }
    const [from, to] = isX ? [rect.left, rect.right] : [rect.top, rect.bottom]
    return [...row(from, fade.start), ...row(to, -fade.end)]
  }

  /** The rectangle in pixels of the target, cut by the clip around it. */
  private scissorOf({ container, rect }: RectClip): Scissor {
    const { viewport } = this.renderer.renderTarget
    const m = this.matrixOf(container)
    const pixel = (position: number, start: number, size: number) => start + Math.round((position * 0.5 + 0.5) * size)
    const x1 = pixel(m.a * rect.left + m.c * rect.top + m.tx, viewport.x, viewport.width)
    const x2 = pixel(m.a * rect.right + m.c * rect.bottom + m.tx, viewport.x, viewport.width)
    const y1 = pixel(m.b * rect.left + m.d * rect.top + m.ty, viewport.y, viewport.height)
    const y2 = pixel(m.b * rect.right + m.d * rect.bottom + m.ty, viewport.y, viewport.height)
    const own = { x: Math.min(x1, x2), y: Math.min(y1, y2), right: Math.max(x1, x2), top: Math.max(y1, y2) }
    const { around } = this
    if (!around) return own
    return {
      x: Math.max(own.x, around.scissor.x),
      y: Math.max(own.y, around.scissor.y),
      right: Math.min(own.right, around.scissor.right),
      top: Math.min(own.top, around.scissor.top),
    }
  }
}
extensions.add(RectClipPipe)

const instruction = (clip: RectClip | null): ClipInstruction => ({
  renderPipeId: 'rectClip',
  canBundle: false,
  action: '',
  clip,
})

function makeMask(): Graphics {
  const mask = new Graphics({ autoGarbageCollect: false }).rect(0, 0, 1, 1).fill(0xffffff)
  // Drawn on its own, it follows its matrix in each frame; in a batch it would stay where it was built.
  mask.context.batchMode = 'no-batch'
  mask.context.autoGarbageCollect = false
  return mask
}

function rebuild(container: Container): void {
  const group = container.renderGroup ?? container.parentRenderGroup
  if (group) group.structureDidChange = true
}

const clips = new WeakMap<Container, RectClip>()

/** Clips a container to a rectangle in its own space; null takes the clip off. */
export function setClip(
  container: Container,
  rect: { x: number; y: number; width: number; height: number } | null,
): void {
  let clip = clips.get(container)
  if (!rect) {
    if (!clip) return
    container.removeEffect(clip)
    clips.delete(container)
    clip.destroy()
    return
  }
  if (!clip) {
    clip = new RectClip(container)
    clips.set(container, clip)
    container.addEffect(clip)
    container.once('destroyed', clip.destroy, clip)
  }
  clip.rect.copyFrom(rect as Rectangle)
}

/** Lets the drawing in a clipped container fade out at the clip's edges. */
export function fadeClip(container: Container, fade: Fade): void {
  const clip = clips.get(container)
  if (clip) clip.fade = fade.start || fade.end ? fade : null
}
