/*
 * Lets tests look into a player's run, move the clock exactly to the end of its current phase, and
 * find the right or the wrong road.
 */
import { OtherRoad, type Road } from '../../../src/declarations/features/quiz'
import { advance, now } from '../../clock'
import type { Role } from '../../role'
import { rightRoad } from './run'
import { matching } from './teams'

export const runOf = (role: Role) => matching.teamOf(role)?.play

/** Opens the next question, or closes the open one. */
export const endPhase = (role: Role): void => advance(runOf(role)!.endsAt - now())

export function roadOf(role: Role, isRight: boolean): Road {
  const right = rightRoad(runOf(role)!)
  return isRight ? right : OtherRoad(right)
}
