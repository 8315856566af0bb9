import type { Drawing } from '../recipe'
import { stack } from './drawing'
import { type Dyes, recolor } from './recolor'
import { svgFile } from './svg-file'

/** In the order of the worn slots. */
export const slots = [
  'sword',
  'shield',
  'necklace',
  'bracer',
  'ring',
  'cloak',
  'helmet',
  'armor',
  'gloves',
  'belt',
  'greaves',
  'boots',
] as const
export type Slot = (typeof slots)[number]

/** Each set is known by its metal and its gem. The first ones look worn and plain, the last ones precious. */
export const sets: Dyes[] = [
  { blue: '#b08a68', red: '#a3714a', gold: '#c9a37a' },
  { blue: '#9aa3ad', red: '#7d8b99', gold: '#c7b08a' },
  { blue: '#6fc04a', red: '#f4a13a' },
  { blue: '#5fa6f2', red: '#f4594a' },
  { blue: '#9b6bf0', red: '#4fd2e8' },
  { blue: '#f08fc4', red: '#7b5bea' },
  { blue: '#f59a3c', red: '#3f9bea' },
  { blue: '#f0564a', red: '#ffc93e' },
  { blue: '#ffd34a', red: '#2fb87a', gold: '#fff0c0' },
  { blue: '#3fcfc4', red: '#f26fb4' },
  { blue: '#56618a', red: '#ff6a4a', gold: '#e8d7b0' },
  { blue: '#f2f4fa', red: '#5fb6ff', gold: '#ffd766' },
]

/** A helmet's look with the face that it was drawn round. */
export const headIn = (helmet: Drawing): Drawing => stack(svgFile('role-face'), helmet)

export const equipment = (slot: Slot, set: number): Drawing =>
  recolor(svgFile(`equip-${slot}`), sets[set % sets.length]!)
