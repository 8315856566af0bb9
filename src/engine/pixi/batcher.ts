import { type BatchableElement, type BatchableMeshElement, DefaultBatcher, type Renderer } from 'pixi.js'

const BYTES = Float32Array.BYTES_PER_ELEMENT

/** Sends only the stretch of vertices that changed: one figure that moves doesn't send its whole screen anew. */
class SparingBatcher extends DefaultBatcher {
  private from = 0
  private to = Number.POSITIVE_INFINITY

  override begin(): void {
    super.begin()
    this.from = 0
    this.to = Number.POSITIVE_INFINITY
  }

  override updateElement(element: BatchableElement): void {
    super.updateElement(element)
    const { _attributeStart, attributeSize } = element as BatchableMeshElement
    this.from = Math.min(this.from, _attributeStart)
    this.to = Math.max(this.to, _attributeStart + attributeSize * this.vertexSize)
  }

  sendChanges(): void {
    if (!this.dirty) return
    this.dirty = false
    const size = Math.min(this.to, this.attributeSize) - this.from
    if (size > 0) this.geometry.buffers[0]!.update(size * BYTES, this.from * BYTES)
    this.from = Number.POSITIVE_INFINITY
    this.to = 0
  }
}

interface BatchPipe {
  buildStart(set: { uid: number }): void
  upload(set: { uid: number }): void
  _batchersByInstructionSet: Record<number, { default: SparingBatcher } | undefined>
}

/** For a new renderer, before its first frame. */
export function installBatcher(renderer: Renderer): void {
  const pipe = renderer.renderPipes.batch as unknown as BatchPipe
  const { buildStart, upload, _batchersByInstructionSet: batchers } = pipe
  const maxTextures = renderer.limits.maxBatchableTextures
  pipe.buildStart = set => {
    batchers[set.uid] ??= { default: new SparingBatcher({ maxTextures }) }
    buildStart.call(pipe, set)
  }
  pipe.upload = set => {
    batchers[set.uid]?.default.sendChanges()
    upload.call(pipe, set)
  }
}
