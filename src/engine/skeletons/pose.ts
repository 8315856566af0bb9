import { rgb } from '../colors'
import { easings } from '../tween'
import type { Animation, Bone, ColorKey, Key1, Key2, KeyEase, Piece, SkeletonFile } from './skeleton-format'

const radians = Math.PI / 180

/** The keys of one moving value, or of a few that move together. */
class Track {
  private readonly times: number[]
  private readonly values: number[][]
  private readonly eases: ((t: number) => number)[]
  private key = 0
  private part = 0

  constructor(keys: (Key1 | Key2 | ColorKey)[]) {
    this.times = keys.map(key => key[0])
    this.values = keys.map(([, ...rest]) => {
      if (typeof rest[0] === 'string') return rgb(rest[0])
      return rest.filter(value => typeof value === 'number')
    })
    this.eases = keys.map(([, first, ...rest]) => {
      const ease = rest.at(-1) ?? (typeof first === 'string' ? undefined : 'linear')
      return ease === 'hold' ? () => 0 : (easings[ease as Exclude<KeyEase, 'hold'>] ?? easings.linear)
    })
  }

  /** Sets the moment whose values `get` then gives. */
  seek(ms: number): this {
    const { times } = this
    let key = times.length - 1
    while (key > 0 && times[key]! > ms) key--
    const from = times[key]!
    const to = times[key + 1]
    this.key = key
    this.part = to === undefined || ms <= from ? 0 : this.eases[key]!((ms - from) / (to - from))
    return this
  }

  get(i: number): number {
    const from = this.values[this.key]![i]!
    return this.part === 0 ? from : from + (this.values[this.key + 1]![i]! - from) * this.part
  }
}

const trackOf = (keys?: (Key1 | Key2 | ColorKey)[]): Track | null => (keys?.length ? new Track(keys) : null)

/** What stands at a moment among keys that don't run into each other; null before the first. */
function lastKey<T>(keys: [ms: number, value: T][], ms: number): [ms: number, value: T] | null {
  for (let i = keys.length - 1; i >= 0; i--) if (keys[i]![0] <= ms) return keys[i]!
  return null
}

interface BoneMoves {
  bone: number
  move: Track | null
  turn: Track | null
  skew: Track | null
  scale: Track | null
}
interface SlotMoves {
  slot: number
  alpha: Track | null
  color: Track | null
  pieces: [ms: number, piece: string | null][]
}

/** An animation with its names resolved. */
export class Clip {
  readonly length: number
  readonly events: [ms: number, name: string][]
  readonly bones: BoneMoves[]
  readonly slots: SlotMoves[]
  readonly orders: [ms: number, slots: number[]][]

  constructor(rig: Rig, { length, bones = {}, slots = {}, order = [], events = [] }: Animation) {
    this.events = events
    this.bones = Object.entries(bones).map(([name, { move, turn, skew, scale }]) => ({
      bone: rig.bones.findIndex(bone => bone.name === name),
      move: trackOf(move),
      turn: trackOf(turn),
      skew: trackOf(skew),
      scale: trackOf(scale),
    }))
    this.slots = Object.entries(slots).map(([name, { alpha, color, piece = [] }]) => ({
      slot: rig.slotIndex(name),
      alpha: trackOf(alpha),
      color: trackOf(color),
      pieces: piece,
    }))
    this.orders = order.map(([ms, names]) => [ms, names.map(name => rig.slotIndex(name))])
    const tracks = [...Object.values(bones), ...Object.values(slots), { order, events }]
    const keys = tracks.flatMap(track => Object.values(track) as [ms: number][][]).flat()
    this.length = length ?? Math.max(0, ...keys.map(key => key[0]))
  }
}

/** A piece with its four corners in the space of its bone: x and y, clockwise from the top left. */
export interface Shape extends Piece {
  corners: number[]
}

/** A skeleton file made ready to play. */
export class Rig {
  readonly bones: Bone[]
  readonly parents: number[]
  readonly slots: { name: string; bone: number; piece: string | null }[]
  readonly shapes: Map<string, Shape>
  readonly clips: Map<string, Clip>
  private static readonly made = new WeakMap<SkeletonFile, Rig>()

  /** All skeletons of a file share one. */
  static of(file: SkeletonFile): Rig {
    let rig = Rig.made.get(file)
    if (!rig) {
      rig = new Rig(file)
      Rig.made.set(file, rig)
    }
    return rig
  }

  private constructor(readonly file: SkeletonFile) {
    const boneIndex = (name?: string): number => file.bones.findIndex(bone => bone.name === name)
    this.bones = file.bones
    this.parents = file.bones.map(bone => boneIndex(bone.parent))
    this.slots = file.slots.map(({ name, bone, piece }) => ({ name, bone: boneIndex(bone), piece: piece ?? null }))
    this.shapes = new Map(Object.entries(file.pieces).map(([name, piece]) => [name, shapeOf(piece)]))
    this.clips = new Map(Object.entries(file.animations).map(([name, data]) => [name, new Clip(this, data)]))
  }

  slotIndex(name: string): number {
    return this.slots.findIndex(slot => slot.name === name)
  }
}

function shapeOf(piece: Piece): Shape {
  const [width, height] = piece.size ?? [piece.cut![2], piece.cut![3]]
  const { x = 0, y = 0, rotation = 0, scaleX = 1, scaleY = 1, anchorX = 0.5, anchorY = 0.5 } = piece
  const cos = Math.cos(rotation * radians)
  const sin = Math.sin(rotation * radians)
  const left = -anchorX * width * scaleX
  const right = (1 - anchorX) * width * scaleX
  const top = -anchorY * height * scaleY
  const bottom = (1 - anchorY) * height * scaleY
  const corner = (h: number, v: number): number[] => [x + h * cos - v * sin, y + h * sin + v * cos]
  const corners = [corner(left, top), corner(right, top), corner(right, bottom), corner(left, bottom)]
  return { ...piece, corners: corners.flat() }
}

/** Where everything of one skeleton stands at a moment. */
export class Pose {
  /** The matrix of each bone: a, b, c, d, x, y. */
  readonly matrices: Float32Array
  readonly alphas: number[]
  /** 0xbbggrr, as the graphics card takes it. */
  readonly colors: number[]
  /** By slot: a piece's name, null for none, "" for that of the skin. */
  readonly pieces: (string | null)[]
  order: readonly number[]
  private readonly restOrder: readonly number[]
  /** x, y, rotation, skewX, skewY, scaleX, scaleY of each bone. */
  private readonly places: Float32Array

  constructor(private readonly rig: Rig) {
    this.matrices = new Float32Array(rig.bones.length * 6)
    this.places = new Float32Array(rig.bones.length * 7)
    this.alphas = rig.slots.map(() => 1)
    this.colors = rig.slots.map(() => 0xffffff)
    this.pieces = rig.slots.map(() => '')
    this.restOrder = this.order = rig.slots.map((_, i) => i)
  }

  /** Takes up the pose of an animation at a moment; without one, the rest pose. */
  take(clip: Clip | null, ms: number): void {
    this.rest()
    for (const { bone, move, turn, skew, scale } of clip?.bones ?? []) {
      const { places } = this
      const at = bone * 7
      if (move) {
        places[at]! += move.seek(ms).get(0)
        places[at + 1]! += move.get(1)
      }
      if (turn) places[at + 2]! += turn.seek(ms).get(0)
      if (skew) {
        places[at + 3]! += skew.seek(ms).get(0)
        places[at + 4]! += skew.get(1)
      }
      if (scale) {
        places[at + 5]! *= scale.seek(ms).get(0)
        places[at + 6]! *= scale.get(1)
      }
    }
    for (const { slot, alpha, color, pieces } of clip?.slots ?? []) {
      if (alpha) this.alphas[slot] = alpha.seek(ms).get(0)
      if (color) this.colors[slot] = color.seek(ms).get(0) | (color.get(1) << 8) | (color.get(2) << 16)
      const piece = lastKey(pieces, ms)
      if (piece) this.pieces[slot] = piece[1]
    }
    this.order = (clip && lastKey(clip.orders, ms)?.[1]) ?? this.restOrder
    this.link()
  }

  private rest(): void {
    const { places } = this
    let at = 0
    for (const { x = 0, y = 0, rotation = 0, skewX = 0, skewY = 0, scaleX = 1, scaleY = 1 } of this.rig.bones) {
      places[at++] = x
      places[at++] = y
      places[at++] = rotation
      places[at++] = skewX
      places[at++] = skewY
      places[at++] = scaleX
      places[at++] = scaleY
    }
    this.alphas.fill(1)
    this.colors.fill(0xffffff)
    this.pieces.fill('')
  }

  private link(): void {
    const { places, matrices: m } = this
    for (let bone = 0; bone < this.rig.parents.length; bone++) {
      const p = bone * 7
      const x = places[p]!
      const y = places[p + 1]!
      const turnX = (places[p + 2]! + places[p + 4]!) * radians
      const turnY = (places[p + 2]! - places[p + 3]!) * radians
      const a = Math.cos(turnX) * places[p + 5]!
      const b = Math.sin(turnX) * places[p + 5]!
      const c = -Math.sin(turnY) * places[p + 6]!
      const d = Math.cos(turnY) * places[p + 6]!
      const own = bone * 6
      const above = this.rig.parents[bone]! * 6
      const root = above < 0
      const pa = root ? 1 : m[above]!
      const pb = root ? 0 : m[above + 1]!
      const pc = root ? 0 : m[above + 2]!
      const pd = root ? 1 : m[above + 3]!
      m[own] = pa * a + pc * b
      m[own + 1] = pb * a + pd * b
      m[own + 2] = pa * c + pc * d
      m[own + 3] = pb * c + pd * d
      m[own + 4] = pa * x + pc * y + (root ? 0 : m[above + 4]!)
      m[own + 5] = pb * x + pd * y + (root ? 0 : m[above + 5]!)
    }
  }
}
