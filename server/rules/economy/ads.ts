import type { ADFromType } from '../../../src/declarations/ads'
import { kept } from '../../kept'
import type { Role } from '../../role'
import { hasMonthCard } from './cards'

const watching = kept((_: Role) => new Set<ADFromType>())

/**
 * Takes the client's word that a video starts or has been watched, and tells whether its reward is due now: for a holder
 * of the month card at the start, for others at an end that follows a start. Check counts and waits before either.
 */
export function adStep(role: Role, kind: ADFromType, isStart: boolean): boolean {
  const wasWatching = watching(role).delete(kind)
  if (!isStart) return wasWatching
  if (hasMonthCard(role)) return true
  watching(role).add(kind)
  return false
}

/** The player has left the video early. */
export function cancelAd(role: Role, kind: ADFromType): void {
  watching(role).delete(kind)
}
