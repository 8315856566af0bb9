import { easings } from '../tween'

type Fields = Record<string, unknown>

const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value)
const isColor = (value: unknown): boolean => /^#[\da-f]{6}$/i.test(String(value))
const areNumbers = (value: unknown, count: number): boolean =>
  Array.isArray(value) && value.length === count && value.every(Number.isFinite)

/** What each part of the file may say. */
const known = {
  file: 'sheet bones slots pieces skins animations',
  bone: 'name parent x y rotation scaleX scaleY skewX skewY',
  slot: 'name bone piece',
  piece: 'cut size swap x y rotation scaleX scaleY anchorX anchorY',
  animation: 'length bones slots order events',
}
/** What a key holds between its time and its ease. */
interface Values {
  count: number
  fit: (value: unknown) => boolean
}
const one: Values = { count: 1, fit: Number.isFinite }
const two: Values = { count: 2, fit: Number.isFinite }
const boneTracks: Record<string, Values> = { move: two, turn: one, skew: two, scale: two }
const slotTracks: Record<string, Values> = { alpha: one, color: { count: 1, fit: isColor } }

class Check {
  readonly faults: string[] = []
  private readonly bones = new Set<unknown>()
  private readonly slots = new Set<unknown>()
  private pieces: Fields = {}

  file(value: unknown): void {
    const data = this.fields('skeleton', value)
    this.properties('skeleton', data, known.file)
    if (!areNumbers(data.sheet, 2)) this.add('sheet', 'needs [width, height]')
    this.pieces = this.fields('pieces', data.pieces)
    for (const bone of this.list('bones', data.bones)) this.bone(bone)
    for (const slot of this.list('slots', data.slots)) this.slot(slot)
    for (const [name, piece] of Object.entries(this.pieces)) this.piece(`piece "${name}"`, piece)
    for (const [name, skin] of Object.entries(this.fields('skins', data.skins ?? {}))) {
      for (const [slot, piece] of Object.entries(this.fields(`skin "${name}"`, skin))) {
        this.exists(`skin "${name}"`, 'slot', slot, this.slots.has(slot))
        this.exists(`skin "${name}"`, 'piece', piece, this.hasPiece(piece))
      }
    }
    for (const [name, animation] of Object.entries(this.fields('animations', data.animations))) {
      this.animation(`animation "${name}"`, animation)
    }
  }

  private bone(bone: Fields): void {
    const place = `bone "${bone.name}"`
    this.properties(place, bone, known.bone)
    // Parents stand first, so an unknown one may also be one that comes later.
    if (bone.parent !== undefined) this.exists(place, 'bone before it', bone.parent, this.bones.has(bone.parent))
    this.name(place, bone.name, this.bones)
  }

  private slot(slot: Fields): void {
    const place = `slot "${slot.name}"`
    this.properties(place, slot, known.slot)
    this.exists(place, 'bone', slot.bone, this.bones.has(slot.bone))
    if (slot.piece !== undefined) this.exists(place, 'piece', slot.piece, this.hasPiece(slot.piece))
    this.name(place, slot.name, this.slots)
  }

  private piece(place: string, value: unknown): void {
    const piece = this.fields(place, value)
    this.properties(place, piece, known.piece)
    if (!areNumbers(piece.cut, 4) && !areNumbers(piece.size, 2)) this.add(place, 'needs a cut or a size')
    if (piece.swap !== undefined && !areNumbers(piece.swap, 6)) this.add(place, 'swap needs six numbers')
  }

  private animation(place: string, value: unknown): void {
    const animation = this.fields(place, value)
    this.properties(place, animation, known.animation)
    for (const [name, tracks] of Object.entries(this.fields(place, animation.bones ?? {}))) {
      this.exists(place, 'bone', name, this.bones.has(name))
      for (const [track, keys] of Object.entries(this.fields(place, tracks))) {
        this.track(`${place}, ${name}.${track}`, keys, boneTracks[track])
      }
    }
    for (const [name, tracks] of Object.entries(this.fields(place, animation.slots ?? {}))) {
      this.exists(place, 'slot', name, this.slots.has(name))
      for (const [track, keys] of Object.entries(this.fields(place, tracks))) {
        if (track !== 'piece') this.track(`${place}, ${name}.${track}`, keys, slotTracks[track])
        else for (const [, piece] of this.keys(place, keys)) this.shown(place, piece)
      }
    }
    for (const [, order] of this.keys(place, animation.order ?? [])) {
      const names = new Set(Array.isArray(order) ? order : [])
      if (names.size !== this.slots.size) this.add(place, 'order must name each slot once')
      for (const name of names) this.exists(place, 'slot', name, this.slots.has(name))
    }
    this.keys(place, animation.events ?? [])
  }

  private track(place: string, keys: unknown, values?: Values): void {
    if (!values) this.add(place, 'is no track')
    else for (const key of this.keys(place, keys)) this.key(`${place} at ${key[0]}`, key.slice(1), values)
  }

  private key(place: string, key: unknown[], { count, fit }: Values): void {
    const [ease = 'linear', ...rest] = key.slice(count)
    if (key.length < count || !key.slice(0, count).every(fit) || rest.length > 0) this.add(place, 'has wrong values')
    if (ease !== 'hold' && !Object.hasOwn(easings, String(ease))) this.add(place, `unknown ease "${ease}"`)
  }

  private shown(place: string, piece: unknown): void {
    if (piece !== null && piece !== '') this.exists(place, 'piece', piece, this.hasPiece(piece))
  }

  private keys(place: string, keys: unknown): unknown[][] {
    const list = Array.isArray(keys) ? keys : [null]
    const times = list.map(key => (Array.isArray(key) ? key[0] : null))
    if (times.every((time, i) => Number.isFinite(time) && (i === 0 || time >= times[i - 1]))) return list
    this.add(place, 'keys need rising times')
    return []
  }

  private name(place: string, name: unknown, taken: Set<unknown>): void {
    if (typeof name !== 'string' || taken.has(name)) this.add(place, 'needs a name of its own')
    taken.add(name)
  }

  private hasPiece(name: unknown): boolean {
    return Object.hasOwn(this.pieces, String(name))
  }

  private exists(place: string, kind: string, name: unknown, found: boolean): void {
    if (!found) this.add(place, `no ${kind} "${name}"`)
  }

  private properties(place: string, part: Fields, names: string): void {
    for (const name of Object.keys(part)) if (!names.split(' ').includes(name)) this.add(place, `unknown "${name}"`)
  }

  private list(place: string, value: unknown): Fields[] {
    if (Array.isArray(value) && value.every(isRecord)) return value
    this.add(place, 'must be a list of objects')
    return []
  }

  private fields(place: string, value: unknown): Fields {
    if (isRecord(value)) return value
    this.add(place, 'must be an object')
    return {}
  }

  private add(place: string, fault: string): void {
    this.faults.push(`${place}: ${fault}`)
  }
}

/** Names what is wrong with a skeleton file, one line each. */
export function checkSkeleton(data: unknown): string[] {
  const check = new Check()
  check.file(data)
  return check.faults
}
