import type { Animation, Bone, Slot } from '../../../src/engine/skeletons/skeleton-format'
import type { Rig } from '../recipe'
import { blank, dressed } from './role'

/** Something to ride on. Its bones hang from "all"; the seat follows the bone "back". */
export interface Mount {
  bones: Bone[]
  /** Slots from the back to the front: behind the rider, between his wings and his weapon, and before him. */
  behind: Slot[]
  between: Slot[]
  before: Slot[]
  pieces: Rig['pieces']
  /** Where the hips of the rider are, and his soles when he stands: beside it, or on the back of one that flies. */
  saddle: [x: number, y: number]
  soles: [x: number, y: number]
  moves: Record<Gait, Animation>
}
export type Gait =
  | 'stand'
  | 'graze'
  | 'look'
  | 'stamp'
  | 'lunge'
  | 'leap'
  | 'start'
  | 'flinch'
  | 'fall'
  | 'sway'
  | 'run'
  | 'walk'
  | 'rear'

export const slot = (name: string, bone: string): Slot => ({ name, bone, piece: name })
export const part = (x: number, y: number, w: number, h: number, px: number, py: number) =>
  dressed([x, y, w, h, 512, 512], px, py)

/** The mount alone, with ways to pass its time. */
export const steed = ({ bones, behind, between, before, pieces, moves }: Mount): Rig => ({
  bones: [{ name: 'root' }, { name: 'all', parent: 'root' }, ...bones],
  slots: [...behind, ...between, ...before],
  pieces: { ...pieces, blank },
  animations: {
    stat: moves.stand,
    stat2: moves.graze,
    stat3: moves.look,
    stat4: moves.stamp,
    run: moves.run,
    walk: moves.walk,
  },
})
