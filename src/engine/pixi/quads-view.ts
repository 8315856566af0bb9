import {
  type BatchableMeshElement,
  type Batcher,
  ExtensionType,
  extensions,
  type InstructionSet,
  type Renderer,
  Texture,
  ViewContainer,
} from 'pixi.js'

const corners = new Uint16Array([0, 1, 2, 0, 2, 3])

/** Multiplies two colours part by part, each part 0 to 255. */
function multiply(a: number, b: number): number {
  const red = ((a & 255) * (b & 255)) / 255
  const green = (((a >> 8) & 255) * ((b >> 8) & 255)) / 255
  const blue = (((a >> 16) & 255) * ((b >> 16) & 255)) / 255
  return red | (green << 8) | (blue << 16)
}

/** One picture of a figure, as the batcher takes it. Place, colour and look of the figure are read live. */
export class Quad {
  readonly batcherName = 'default'
  readonly topology = 'triangle-list'
  readonly packAsQuad = false
  readonly attributeSize = 4
  readonly attributeOffset = 0
  readonly indexSize = 6
  readonly indexOffset = 0
  readonly indices = corners
  /** x and y of the corners in the figure's space, clockwise from the top left. */
  readonly positions = new Float32Array(8)
  readonly uvs = new Float32Array(8)
  /** 0xbbggrr */
  tint = 0xffffff
  alpha = 1
  hidden = false
  /** The batch holds it as hidden already. */
  batchedHidden = false
  declare _batcher: Batcher
  declare _batch: BatchableMeshElement['_batch']
  declare _textureId: number
  declare _attributeStart: number
  declare _indexStart: number

  texture = Texture.EMPTY

  constructor(private readonly view: QuadsView) {}

  get transform() {
    return this.view.groupTransform
  }
  get blendMode() {
    return this.view.groupBlendMode
  }
  get roundPixels(): number {
    return this.view._roundPixels
  }
  get color(): number {
    const { groupColor, groupAlpha } = this.view
    const color = this.tint === 0xffffff ? groupColor : multiply(groupColor, this.tint)
    return color + (((groupAlpha * this.alpha * 255) | 0) << 24)
  }

  show(texture: Texture): void {
    const { x0, y0, x1, y1, x2, y2, x3, y3 } = texture.uvs
    this.texture = texture
    this.uvs.set([x0, y0, x1, y1, x2, y2, x3, y3])
  }

  /** Puts the corners where the matrix at this place of the list says. */
  place(from: readonly number[], matrices: Float32Array, at: number): void {
    const { positions } = this
    this.hidden = false
    const a = matrices[at]!
    const b = matrices[at + 1]!
    const c = matrices[at + 2]!
    const d = matrices[at + 3]!
    const x = matrices[at + 4]!
    const y = matrices[at + 5]!
    for (let i = 0; i < 8; i += 2) {
      positions[i] = a * from[i]! + c * from[i + 1]! + x
      positions[i + 1] = b * from[i]! + d * from[i + 1]! + y
    }
  }

  /** An empty quad keeps its place in the batch, so that a blink costs no rebuild. */
  hide(): void {
    if (!this.hidden) this.positions.fill(0)
    this.hidden = true
  }
}

class QuadsPipe {
  static extension = { type: [ExtensionType.WebGLPipes], name: 'quads' } as const

  constructor(private readonly renderer: Renderer) {}

  addRenderable(view: QuadsView, set: InstructionSet): void {
    view.refresh()
    view.reordered = false
    for (const quad of view.quads) {
      quad.batchedHidden = quad.hidden
      this.renderer.renderPipes.batch.addToBatch(quad, set)
    }
  }

  updateRenderable(view: QuadsView): void {
    for (const quad of view.quads) {
      if (quad.hidden && quad.batchedHidden) continue
      quad.batchedHidden = quad.hidden
      quad._batcher.updateElement(quad as never)
    }
  }

  /** True when the batch must be built anew. */
  validateRenderable(view: QuadsView): boolean {
    if (view.globalDisplayStatus < 7) return false
    view.refresh()
    if (view.reordered) return true
    for (const quad of view.quads) {
      if (!quad._batcher.checkAndUpdateTexture(quad as never, quad.texture)) return true
    }
    return false
  }

  destroy(): void {}
}
extensions.add(QuadsPipe)

/** All pictures of a figure in one view: a third of the cost of a sprite for each. */
export class QuadsView extends ViewContainer {
  override readonly renderPipeId = 'quads'
  readonly batched = true
  /** In drawing order, the hindmost first. */
  quads: Quad[] = []
  reordered = false
  private stale = true

  /** `prepare` puts the quads in place; it runs at most once a frame, and only while the figure is drawn. */
  constructor(private readonly prepare: () => void) {
    super({})
  }

  changed(): void {
    this.stale = true
    this.onViewUpdate()
  }

  refresh(): void {
    if (!this.stale) return
    this.stale = false
    this.prepare()
  }

  /** For `prepare`. */
  setOrder(quads: Quad[]): void {
    this.quads = quads
    this.reordered = true
  }

  protected override updateBounds(): void {
    this.refresh()
    const bounds = this._bounds
    bounds.clear()
    for (const { positions } of this.quads) bounds.addVertexData(positions, 0, 8)
    if (!bounds.isValid) bounds.set(0, 0, 0, 0)
  }
}
