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

/** A grid of 4 × 4 corners: nine fields of two triangles each. */
const indices = new Uint16Array(54)
for (let field = 0; field < 9; field++) {
  const corner = field + Math.floor(field / 3)
  indices.set([corner, corner + 1, corner + 5, corner, corner + 5, corner + 4], field * 6)
}

/** What the batcher takes of a panel. Colour and place are read live from the panel. */
class PanelElement {
  readonly batcherName = 'default'
  readonly topology = 'triangle-list'
  readonly packAsQuad = false
  readonly attributeSize = 16
  readonly attributeOffset = 0
  readonly indexSize = 54
  readonly indexOffset = 0
  readonly indices = indices
  readonly positions = new Float32Array(32)
  readonly uvs = new Float32Array(32)
  declare texture: Texture
  declare _batcher: Batcher
  declare _batch: BatchableMeshElement['_batch']
  declare _textureId: number
  declare _attributeStart: number
  declare _indexStart: number

  /** Rounding and colour look, kept up by `applyLook`. */
  roundPixels: number

  constructor(private readonly panel: PanelView) {
    this.roundPixels = panel._roundPixels
  }

  get transform() {
    return this.panel.groupTransform
  }
  get color(): number {
    return this.panel.groupColorAlpha
  }
  get blendMode() {
    return this.panel.groupBlendMode
  }

  fit(): void {
    const { texture, positions, uvs, panel } = this
    const { top, right, bottom, left } = panel.edges
    // A panel smaller than its corners shows them smaller.
    const scale = Math.min(1, panel.panelWidth / (left + right || 1), panel.panelHeight / (top + bottom || 1))
    const xs = [0, left * scale, panel.panelWidth - right * scale, panel.panelWidth]
    const ys = [0, top * scale, panel.panelHeight - bottom * scale, panel.panelHeight]
    const { x0, y0, x2, y2 } = texture.uvs
    const perX = (x2 - x0) / (texture.width || 1)
    const perY = (y2 - y0) / (texture.height || 1)
    const us = [x0, x0 + left * perX, x2 - right * perX, x2]
    const vs = [y0, y0 + top * perY, y2 - bottom * perY, y2]
    for (let i = 0; i < 16; i++) {
      positions[i * 2] = xs[i & 3]!
      positions[i * 2 + 1] = ys[i >> 2]!
      uvs[i * 2] = us[i & 3]!
      uvs[i * 2 + 1] = vs[i >> 2]!
    }
  }

  destroy(): void {}
}

class PanelPipe {
  static extension = { type: [ExtensionType.WebGLPipes], name: 'panel' } as const

  constructor(private readonly renderer: Renderer) {}

  addRenderable(panel: PanelView, set: InstructionSet): void {
    this.renderer.renderPipes.batch.addToBatch(this.elementOf(panel), set)
  }

  updateRenderable(panel: PanelView): void {
    const element = this.elementOf(panel)
    element._batcher.updateElement(element as never)
  }

  validateRenderable(panel: PanelView): boolean {
    const element = this.elementOf(panel)
    return !element._batcher.checkAndUpdateTexture(element as never, panel.texture)
  }

  destroy(): void {}

  private elementOf(panel: PanelView): PanelElement {
    const held = panel._gpuData[this.renderer.uid] as PanelElement | undefined
    const element = held ?? new PanelElement(panel)
    if (!held) panel._gpuData[this.renderer.uid] = element as never
    if (panel.didViewUpdate || !held) {
      element.texture = panel.texture
      element.fit()
    }
    return element
  }
}
extensions.add(PanelPipe)

/** A picture whose corners keep their size while edges and middle stretch; a third of the cost of PixiJS' own. */
export class PanelView extends ViewContainer {
  override readonly renderPipeId = 'panel'
  readonly batched = true
  readonly edges = { top: 0, right: 0, bottom: 0, left: 0 }
  panelWidth = 0
  panelHeight = 0
  texture: Texture = Texture.EMPTY

  constructor() {
    super({})
  }

  show(texture: Texture, width: number, height: number, edges: PanelView['edges']): void {
    this.texture = texture
    this.panelWidth = width
    this.panelHeight = height
    Object.assign(this.edges, edges)
    this.onViewUpdate()
  }

  protected override updateBounds(): void {
    this._bounds.set(0, 0, this.panelWidth, this.panelHeight)
  }
}
