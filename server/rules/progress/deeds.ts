import { Deed } from '../../../src/declarations/deeds'
import type { Role } from '../../role'

export { Deed }

type Listener = (role: Role, deed: Deed, num: number, what: number) => void
const listeners = new Set<Listener>()

export function onDeed(listener: Listener): void {
  listeners.add(listener)
}

/** `what` tells more of a deed: a cart's load, an animal's quality, an order's stars, the levels that a rise skipped. */
export function did(role: Role, deed: Deed, num = 1, what = 0): void {
  for (const listener of listeners) listener(role, deed, num, what)
}

/** Whether a rise to `reached` has ended at a level or jumped over it. */
export const hasMet = (level: number, reached: number, skipped: number): boolean =>
  reached - skipped <= level && level <= reached
