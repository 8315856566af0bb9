import type { Animation, BoneTracks, Key1, Key2, KeyEase, SlotTracks } from '../../src/engine/skeletons/skeleton-format'

/** How far a bone is from its place at rest. `wide` and `tall` are factors, `turn` and `lean` degrees. */
export interface Stance {
  x?: number
  y?: number
  turn?: number
  wide?: number
  tall?: number
  lean?: number
}
/** Bones that a pose doesn't name stay as they are on their way. */
export type Pose = Record<string, Stance>

/** The pose is reached at `ms`; the ease is that of the way there. */
export type Step = [ms: number, pose: Pose | typeof rest, ease?: KeyEase]
/** Takes every bone that was moved so far back to its place. */
export const rest = 'rest'

const still: Required<Stance> = { x: 0, y: 0, turn: 0, wide: 1, tall: 1, lean: 0 }
const channels = {
  move: ['x', 'y'],
  turn: ['turn'],
  scale: ['wide', 'tall'],
  skew: ['lean'],
} as const
type Channel = keyof typeof channels
const names = Object.keys(channels) as Channel[]

const round = (value: number) => Math.round(value * 100) / 100

interface Point {
  ms: number
  stance: Stance
  ease: KeyEase
}

function track(channel: Channel, points: Point[], length: number): (Key1 | Key2)[] | undefined {
  const parts: readonly (keyof Stance)[] = channels[channel]
  const used = points.filter(({ stance }) => parts.some(part => stance[part] !== undefined))
  if (!used.length) return
  if (used[0]!.ms > 0) used.unshift({ ms: 0, stance: {}, ease: 'linear' })
  const keys: [number, ...(number | KeyEase)[]][] = []
  const now: Stance = {}
  for (const [i, { ms, stance }] of used.entries()) {
    for (const part of parts) now[part] = stance[part] ?? now[part] ?? still[part]
    const values = parts.map(part => round(now[part]!))
    if (channel === 'skew') values.push(0)
    const ease = used[i + 1]?.ease ?? 'linear'
    const key: (typeof keys)[0] = [Math.min(ms, length), ...values]
    if (ease !== 'linear') key.push(ease)
    if (keys.at(-1)?.[0] === key[0]) keys.pop()
    keys.push(key)
  }
  const moved = keys.some(key => key.slice(1, 1 + parts.length).some((value, i) => value !== still[parts[i]!]))
  return moved ? (keys as (Key1 | Key2)[]) : undefined
}

function animation(points: Map<string, Point[]>, length: number): Animation {
  const bones: Record<string, BoneTracks> = {}
  for (const [bone, list] of points) {
    const tracks = names.flatMap(name => {
      const keys = track(name, list, length)
      return keys ? [[name, keys]] : []
    })
    if (tracks.length) bones[bone] = Object.fromEntries(tracks)
  }
  return { length, bones }
}

/** Goes from pose to pose. A bone under `late` follows that many ms behind the others. */
export function act(steps: Step[], late: Record<string, number> = {}): Animation {
  const points = new Map<string, Point[]>()
  for (const [ms, pose, ease = 'sineInOut'] of steps) {
    const stances = pose === rest ? [...points.keys()].map(bone => [bone, still] as const) : Object.entries(pose)
    for (const [bone, stance] of stances) {
      const list = points.get(bone) ?? []
      list.push({ ms: ms && ms + (late[bone] ?? 0), stance, ease })
      points.set(bone, list)
    }
  }
  return animation(points, steps.at(-1)![0])
}

/** A loop: `pose` gets the part of the turn that is over, from 0 to 1. */
export function cycle(ms: number, pose: (part: number) => Pose, samples = 16): Animation {
  const points = new Map<string, Point[]>()
  for (let i = 0; i <= samples; i++) {
    for (const [bone, stance] of Object.entries(pose(i / samples))) {
      const list = points.get(bone) ?? []
      list.push({ ms: round((ms * i) / samples), stance, ease: 'linear' })
      points.set(bone, list)
    }
  }
  return animation(points, ms)
}

/** Swings between -1 and 1, `times` a turn; `late` is a part of the turn. */
export const wave = (part: number, late = 0, times = 1) => Math.sin(2 * Math.PI * (part - late) * times)

/** Plays several animations at once. Where two move the same bone, the later one has it. */
export function together(...parts: Animation[]): Animation {
  const all = (key: 'bones' | 'slots') => Object.assign({}, ...parts.map(part => part[key]))
  const order = parts.findLast(part => part.order)?.order
  return {
    length: Math.max(...parts.map(part => part.length ?? 0)),
    bones: all('bones'),
    slots: all('slots'),
    ...(order && { order }),
  }
}

/** Only what the animation does with the given bones. */
export const only = ({ length, bones = {} }: Animation, ...kept: string[]): Animation => ({
  length,
  bones: Object.fromEntries(Object.entries(bones).filter(([bone]) => kept.includes(bone))),
})

/** Shows pieces in a slot, each from its time on; "" is the slot's own piece again. */
export const show = (slot: string, ...keys: NonNullable<SlotTracks['piece']>): Animation => ({
  slots: { [slot]: { piece: keys } },
})
