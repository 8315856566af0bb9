import {
  Batch,
  type BatchableElement,
  type BatchableMeshElement,
  BatchTextureArray,
  DefaultBatcher,
  type Instruction,
  type InstructionSet,
  type Renderer,
  type WebGLRenderer,
} from 'pixi.js'
import { assign } from '../base'

const BYTES = Float32Array.BYTES_PER_ELEMENT

/** Sends only the stretch of vertices that changed: one figure that moves doesn't send its whole screen anew. */
class SparingBatcher extends DefaultBatcher {
  private from = 0
  private to = Number.POSITIVE_INFINITY
  /** What waits to be run between two pictures, each at its place among the indices. */
  readonly stops: { at: number; instruction: Instruction }[] = []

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

  /** A batch with a stop in it is drawn in parts; the later ones find its textures bound. */
  override break(set: InstructionSet): void {
    const first = set.instructionSize
    super.break(set)
    const { stops } = this
    if (!stops.length) return
    const batches = set.instructions.slice(first, set.instructionSize) as Batch[]
    set.instructionSize = first
    for (const batch of batches) {
      const { batcher, blendMode, topology } = batch
      const end = batch.start + batch.size
      for (let part = batch, start = batch.start; start < end; start += part.size) {
        while (stops[0] && stops[0].at <= start) set.add(stops.shift()!.instruction)
        if (start > batch.start)
          part = assign(new Batch(), { action: 'renderBatch', batcher, blendMode, topology, start })
        part.size = Math.min(end, stops[0]?.at ?? end) - start
        set.add(part)
      }
    }
    for (const { instruction } of stops.splice(0)) set.add(instruction)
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

/** PixiJS' own keeps an entry for each texture that a batch ever drew, and batches are reused for the whole run. */
BatchTextureArray.prototype.clear = function () {
  for (let i = 0; i < this.count; i++) delete this.ids[this.textures[i]!.uid]
  this.textures.fill(null as never)
  this.count = 0
}

interface BatchPipe {
  buildStart(set: { uid: number }): void
  upload(set: { uid: number }): void
  _batchersByInstructionSet: Record<number, { default: SparingBatcher } | undefined>
  _activeBatch: SparingBatcher
}

const activeBatcher = (renderer: Renderer) => (renderer.renderPipes.batch as unknown as BatchPipe)._activeBatch

/** Puts an instruction that binds nothing between the pictures so far and those to come, which still share a batch. */
export function interpose(renderer: Renderer, instruction: Instruction): void {
  const batcher = activeBatcher(renderer)
  batcher.stops.push({ at: batcher.indexSize, instruction })
}

/** Takes an instruction back if nothing has come since it was put in, and tells whether it did. */
export function withdraw(renderer: Renderer, instruction: Instruction): boolean {
  const { stops, indexSize } = activeBatcher(renderer)
  const last = stops.at(-1)
  const isIdle = last?.instruction === instruction && last.at === indexSize
  if (isIdle) stops.pop()
  return isIdle
}

/** For a new renderer, before its first frame. */
export function installBatcher(renderer: WebGLRenderer): void {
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
  // PixiJS fills 16 texture units of a new context, and takes the others for as they were.
  const contextChange = () => renderer.texture.resetState()
  contextChange()
  renderer.runners.contextChange!.add({ contextChange })
}
