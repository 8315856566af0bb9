import type { Ease } from '../tween'

/** Bones, parents first; the root's origin is the node's origin. */
export interface Bone {
  name: string
  parent?: string
  x?: number
  y?: number
  rotation?: number
  scaleX?: number
  scaleY?: number
  skewX?: number
  skewY?: number
}

/** Slots stand in drawing order, the hindmost first. */
export interface Slot {
  name: string
  bone: string
  piece?: string
}

export interface Piece {
  /** Part of the sheet, in sheet pixels. */
  cut?: [x: number, y: number, width: number, height: number]
  /** For a piece that only ever shows foreign pictures. */
  size?: [width: number, height: number]
  /** The part of a foreign picture that the slot shows, and that picture's size. */
  swap?: [x: number, y: number, width: number, height: number, pictureWidth: number, pictureHeight: number]
  x?: number
  y?: number
  rotation?: number
  scaleX?: number
  scaleY?: number
  anchorX?: number
  anchorY?: number
}

export type KeyEase = Ease | 'hold'
export type Key1 = [ms: number, value: number, ease?: KeyEase]
export type Key2 = [ms: number, x: number, y: number, ease?: KeyEase]
export type ColorKey = [ms: number, color: string, ease?: KeyEase]

export interface BoneTracks {
  move?: Key2[]
  turn?: Key1[]
  skew?: Key2[]
  scale?: Key2[]
}
export interface SlotTracks {
  alpha?: Key1[]
  color?: ColorKey[]
  /** null hides, "" is the skin's piece again. */
  piece?: [ms: number, piece: string | null][]
}
export interface Animation {
  length?: number
  bones?: Record<string, BoneTracks>
  slots?: Record<string, SlotTracks>
  order?: [ms: number, slots: string[]][]
  events?: [ms: number, name: string][]
}

/** The data of a skeleton file "N/N.sk"; its sheet lies beside it as "N/N.png". */
export interface SkeletonFile {
  sheet: [width: number, height: number]
  bones: Bone[]
  slots: Slot[]
  pieces: Record<string, Piece>
  skins?: Record<string, Record<string, string>>
  animations: Record<string, Animation>
}
