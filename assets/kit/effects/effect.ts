import type {
  Animation,
  Bone,
  BoneTracks,
  KeyEase,
  Slot,
  SlotTracks,
} from '../../../src/engine/skeletons/skeleton-format'
import type { Rig } from '../recipe'
import type { Stance } from '../rig'

/** How a sprite stands at a moment. `size` is a factor for both sides, on top of `wide` and `tall`. */
export interface Look extends Stance {
  size?: number
  alpha?: number
  tint?: string
}
/** The look is reached at `ms`; what it doesn't name stays. The ease is that of the way there. */
export type Step = [ms: number, look: Look, ease?: KeyEase]

/** A picture that appears, moves and goes. */
export interface Sprite {
  piece: string
  /** When it appears; its steps count from there. */
  at?: number
  layer?: string
  steps: Step[]
}

export interface Film {
  length: number
  sprites?: Sprite[]
  /** What bones and slots of the rig's own do meanwhile. */
  move?: Animation
  /** Whatever lasts beyond the end goes on at the start. */
  loop?: boolean
}

export interface Effect {
  pieces: Rig['pieces']
  bones?: Bone[]
  /** From the back to the front: slots of the rig's own, and the names of the layers that hold sprites. */
  order?: (Slot | string)[]
  skins?: Rig['skins']
  /** Where the picture lies, seen from the origin that the game places. */
  origin?: { x?: number; y?: number; scale?: number }
  films: Record<string, Film>
}

interface Moment extends Required<Look> {
  ms: number
  ease: KeyEase
}
const still: Required<Look> = { x: 0, y: 0, turn: 0, wide: 1, tall: 1, lean: 0, size: 1, alpha: 1, tint: '#ffffff' }
const channels = {
  move: ({ x, y }: Look) => [x!, y!],
  turn: ({ turn }: Look) => [turn!],
  scale: ({ wide, tall, size }: Look) => [wide! * size!, tall! * size!],
  skew: ({ lean }: Look) => [lean!, 0],
  alpha: ({ alpha }: Look) => [alpha!],
  color: ({ tint }: Look) => [tint!],
}
const rounded = (value: number | string) => {
  if (typeof value === 'string') return value
  return Math.abs(value) < 20 ? Math.round(value * 100) / 100 : Math.round(value)
}

function momentsOf({ steps, at = 0 }: Sprite): Moment[] {
  let look = still
  return steps.map(([ms, change, ease = 'linear']) => {
    look = { ...look, ...change }
    return { ...look, ms: at + ms, ease }
  })
}

/** The keys of one channel over all sprites that share a slot. Between two of them nothing is shown, so it jumps. */
function track(shows: Moment[][], values: (look: Look) => (number | string)[]): unknown[] | undefined {
  const neutral = String(values(still))
  if (shows.every(moments => moments.every(moment => String(values(moment)) === neutral))) return
  const keys: [number, ...(number | string)[]][] = []
  for (const moments of shows) {
    const needed = moments.filter((moment, i) => {
      const [now, before, after] = [moment, moments[i - 1], moments[i + 1]].map(m => m && String(values(m)))
      return now !== before || (after !== undefined && now !== after)
    })
    if (keys.length) keys.at(-1)!.push('hold')
    for (const [i, moment] of needed.entries()) {
      const ease = needed[i + 1]?.ease ?? 'linear'
      keys.push([Math.round(moment.ms), ...values(moment).map(rounded), ...(ease === 'linear' ? [] : [ease])])
    }
  }
  return keys
}

interface Show {
  from: number
  to: number
  piece: string
  moments: Moment[]
}

/** Sprites that don't meet share a slot. */
function lanesOf(sprites: Sprite[], { length, loop }: Film): Show[][] {
  const lanes: Show[][] = []
  for (const sprite of sprites) {
    const moments = momentsOf(sprite)
    const last = moments.at(-1)!
    const whole = {
      from: moments[0]!.ms,
      to: last.alpha === 0 || last.size === 0 ? last.ms : Number.POSITIVE_INFINITY,
      piece: sprite.piece,
      moments,
    }
    const shows = [whole]
    if (loop && whole.to > length && whole.to < Number.POSITIVE_INFINITY) {
      const earlier = moments.map(moment => ({ ...moment, ms: moment.ms - length }))
      shows.push({ ...whole, from: whole.from - length, to: whole.to - length, moments: earlier })
    }
    for (const show of shows) {
      const lane = lanes.find(others => others.every(({ from, to }) => show.to <= from || show.from >= to))
      if (lane) lane.push(show)
      else lanes.push([show])
    }
  }
  return lanes.map(lane => lane.sort((a, b) => a.from - b.from))
}

function piecesOf(lane: Show[], length: number): [number, string | null][] {
  return lane.flatMap(({ from, to, piece }, i): [number, string | null][] => {
    const shown: [number, string] = [Math.max(0, Math.round(from)), piece]
    const next = lane[i + 1]?.from ?? length
    return to < next ? [shown, [Math.round(to), null]] : [shown]
  })
}

/** A skeleton of sprites that come and go; its slots are worked out from what the films show at once. */
export function effect({ pieces, bones = [], order = ['front'], skins, origin = {}, films }: Effect): Rig {
  const { x = 0, y = 0, scale = 1 } = origin
  const layers = order.filter(item => typeof item === 'string')
  const most = new Map(layers.map(layer => [layer, 0]))
  const animations = Object.fromEntries(
    Object.entries(films).map(([name, film]) => {
      const boneTracks: Record<string, BoneTracks> = { ...film.move?.bones }
      const slotTracks: Record<string, SlotTracks> = { ...film.move?.slots }
      for (const layer of layers) {
        const sprites = (film.sprites ?? []).filter(sprite => (sprite.layer ?? 'front') === layer)
        const lanes = lanesOf(sprites, film)
        most.set(layer, Math.max(most.get(layer)!, lanes.length))
        for (const [i, lane] of lanes.entries()) {
          const shows = lane.map(show => show.moments)
          const made = Object.entries(channels).flatMap(([channel, values]) => {
            const keys = track(shows, values)
            return keys ? [[channel, keys] as const] : []
          })
          const pick = (onSlot: boolean) =>
            Object.fromEntries(made.filter(([channel]) => onSlot === (channel === 'alpha' || channel === 'color')))
          boneTracks[`${layer}${i}`] = pick(false)
          slotTracks[`${layer}${i}`] = { ...pick(true), piece: piecesOf(lane, film.length) }
        }
      }
      const animation: Animation = { ...film.move, length: film.length, bones: boneTracks, slots: slotTracks }
      return [name, animation]
    }),
  )
  const slotsOf = (layer: string) =>
    Array.from({ length: most.get(layer)! }, (_, i): Slot => ({ name: `${layer}${i}`, bone: `${layer}${i}` }))
  const parentOf = (layer: string) => (bones.some(bone => bone.name === layer) ? layer : 'all')
  return {
    bones: [
      { name: 'root' },
      { name: 'all', parent: 'root', x, y, scaleX: scale, scaleY: scale },
      ...bones,
      ...layers.flatMap(layer => slotsOf(layer).map(({ name }) => ({ name, parent: parentOf(layer) }))),
    ],
    slots: order.flatMap(item => (typeof item === 'string' ? slotsOf(item) : [item])),
    pieces,
    ...(skins && { skins }),
    animations,
  }
}
