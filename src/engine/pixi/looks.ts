import 'pixi.js/filters'
import {
  ColorMatrixFilter,
  type Container,
  colorBitGl,
  compileHighShaderGlProgram,
  generateTextureBatchBitGl,
  getBatchSamplersUniformGroup,
  type Renderer,
  roundPixelsBitGl,
  Shader,
  UniformGroup,
  type WebGLRenderer,
} from 'pixi.js'

/**
 * Colour matrices without filters: the batch shader holds a table of them, and each vertex says which one it takes.
 * That number travels in the free bits of the field in which PixiJS keeps `roundPixels`.
 */
const TABLE = 32
const MOST_LOOKS = 1000

interface Look {
  matrix: readonly number[]
  key: string
  /** Its place in the shader's table, −1 while it has none. */
  slot: number
  users: number
}

/** What the batcher reads of a view or of one part of it. */
interface Batched {
  roundPixels: number
  batches?: Batched[]
}
type View = Container & { _roundPixels?: number; _gpuData?: Record<number, Batched | null>; _onUpdate(): void }

interface BatchPipe {
  buildStart(set: { uid: number }): void
  _batchersByInstructionSet: Record<number, { default: { shader: Shader } }>
  _adaptor: { _didUploadHash: Record<number, boolean> }
}

const identity: Look = { matrix: [], key: '', slot: 0, users: 0 }
const looks: Look[] = [identity]
const indexByKey = new Map<string, number>()
const slots: Look[] = [identity]
const lookOfView = new WeakMap<View, Look>()

const rows = new Float32Array(TABLE * 16)
for (const i of [0, 5, 10, 15]) rows[i] = 1
const table = new UniformGroup({ uLooks: { value: rows, type: 'vec4<f32>', size: TABLE * 4 } })
let sendTable: (() => void) | null = null

/** How much of a picture shows: 1 and more all of it, 0 and less nothing. Both follow from where it is drawn. */
const unfaded = [0, 0, 0, 1, 0, 0, 0, 1]
const fade = new UniformGroup({ uFade: { value: new Float32Array(unfaded), type: 'vec4<f32>', size: 2 } })
let sendFade: (() => void) | null = null

const lookBit = {
  name: 'look',
  vertex: {
    header: `uniform vec4 uLooks[${TABLE * 4}]; uniform vec4 uFade[2]; out vec2 vFade; out vec4 vRed; out vec4 vGreen; out vec4 vBlue; out vec4 vRest;`,
    main: `int look = int(aTextureIdAndRound.x * .5) * 4;
      vRed = uLooks[look]; vGreen = uLooks[look + 1]; vBlue = uLooks[look + 2]; vRest = uLooks[look + 3];`,
    end: `if (aTextureIdAndRound.x > 1. && mod(aTextureIdAndRound.x, 2.) == 1.)
      gl_Position.xy = roundPixels(gl_Position.xy, uResolution);
      vFade = vec2(dot(uFade[0], gl_Position), dot(uFade[1], gl_Position));`,
  },
  fragment: {
    header: 'in vec2 vFade; in vec4 vRed; in vec4 vGreen; in vec4 vBlue; in vec4 vRest;',
    end: `vec4 plain = finalColor;
      vec3 mixed = vec3(dot(vRed, plain), dot(vGreen, plain), dot(vBlue, plain)) + vRest.rgb * plain.a;
      vec2 seen = clamp(vFade, 0., 1.);
      finalColor = vec4(clamp(mixed, 0., plain.a), plain.a) * vRest.a * seen.x * seen.y;`,
  },
}

/** Gives a new renderer the shader with the table. Without it, looks are drawn with PixiJS' own filter. */
export function installLooks(renderer: Renderer): void {
  const pipe = renderer.renderPipes.batch as unknown as BatchPipe
  if (!pipe._batchersByInstructionSet || !pipe._adaptor?._didUploadHash) return
  const most = renderer.limits.maxBatchableTextures
  const shader = new Shader({
    resources: { batchSamplers: getBatchSamplersUniformGroup(most), looks: table, fade },
    glProgram: compileHighShaderGlProgram({
      name: 'look',
      bits: [colorBitGl, generateTextureBatchBitGl(most), roundPixelsBitGl, lookBit],
    }),
  })
  const buildStart = pipe.buildStart
  pipe.buildStart = function (set) {
    buildStart.call(this, set)
    this._batchersByInstructionSet[set.uid]!.default.shader = shader
  }
  sendTable = () => {
    table.update()
    pipe._adaptor._didUploadHash[shader.uid] = false
  }
  const { shader: programs } = renderer as WebGLRenderer
  sendFade = () => {
    programs.bind(shader, true)
    programs.updateUniformGroup(fade)
  }
}

/** Fades what is drawn from now on, by two rows that are multiplied with its place in the target; null ends it. */
export function setFade(rows: readonly number[] | null): void {
  const { uFade } = fade.uniforms
  const next = rows ?? unfaded
  if (!sendFade || next.every((value, i) => Math.fround(value) === uFade[i])) return
  uFade.set(next)
  fade.update()
  sendFade()
}

/** The number of a 4 × 5 colour matrix, for `applyLook`. Equal matrices have the same one; null has 0. */
export function lookIndex(matrix: readonly number[] | null): number {
  if (!matrix) return 0
  const key = matrix.join()
  let index = indexByKey.get(key)
  if (index === undefined) {
    // Colours that change all the time must not fill the memory: a number that nobody shows is given out again.
    index = looks.length < MOST_LOOKS ? looks.length : looks.findIndex((look, i) => i > 0 && !look.users)
    if (index < 0) index = looks.length
    const old = looks[index]
    if (old) indexByKey.delete(old.key)
    looks[index] = { matrix, key, slot: -1, users: 0 }
    indexByKey.set(key, index)
  }
  return index
}

/** Draws a sprite, text, panel or small graphics through the colour matrix with this number; 0 takes it off. */
export function applyLook(container: Container, index: number): void {
  const view = container as View
  const look = looks[index] ?? identity
  const old = lookOfView.get(view) ?? identity
  if (look === old) return
  if (old === identity) view.once('destroyed', release, view)
  old.users--
  look.users++
  lookOfView.set(view, look)
  if (look === identity) view.off('destroyed', release, view)
  const slot = slotOf(look)
  if (slot < 0 || old.slot < 0) view.filters = slot < 0 ? [filterOf(look)] : []
  const bits = (Math.max(slot, 0) << 1) | ((view._roundPixels ?? 0) & 1)
  view._roundPixels = bits
  for (const data of Object.values(view._gpuData ?? {})) {
    if (!data) continue
    data.roundPixels = bits
    for (const part of data.batches ?? []) part.roundPixels = bits
  }
  view._onUpdate()
}

function release(this: View): void {
  lookOfView.get(this)!.users--
  lookOfView.delete(this)
}

function slotOf(look: Look): number {
  if (look.slot >= 0 || !sendTable) return look.slot
  const slot = slots.length < TABLE ? slots.length : slots.findIndex((other, i) => i > 0 && !other.users)
  if (slot < 0) return -1
  if (slots[slot]) slots[slot].slot = -1
  slots[slot] = look
  look.slot = slot
  const m = look.matrix
  for (let row = 0; row < 3; row++) {
    for (let column = 0; column < 4; column++) rows[slot * 16 + row * 4 + column] = m[row * 5 + column]!
    rows[slot * 16 + 12 + row] = m[row * 5 + 4]! / 255
  }
  rows[slot * 16 + 15] = m[18]!
  sendTable()
  return slot
}

function filterOf({ matrix }: Look): ColorMatrixFilter {
  const filter = new ColorMatrixFilter()
  filter.matrix = matrix.map((value, i) => (i % 5 === 4 ? value / 255 : value)) as ColorMatrixFilter['matrix']
  return filter
}
