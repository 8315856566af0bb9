import { ArmyRefusal } from '../../../assets/errorcodes/army'
import type { ArmyPost, ArmyReqType } from '../../../src/declarations/features/army'
import type { Role } from '../../role'
import { type Notice, refuse } from '../notices'
import { type Army, findArmy, postIn } from './armies'

/** What a member asks for. It tells why it can't be. */
export type MemberRequest = (role: Role, army: Army, value: number) => Notice | undefined

/** The kinds of the general request 2798. */
export const armyRequests = new Map<ArmyReqType, MemberRequest>()

/** Answers a request that only members may make, or only those with one of the posts. */
export function asMember(role: Role, request: (army: Army) => Notice | undefined, posts?: readonly ArmyPost[]): void {
  const army = findArmy(role)
  const isAllowed = !posts || posts.includes(postIn(army, role))
  const refusal = army ? (isAllowed ? request(army) : ArmyRefusal.NoPost) : ArmyRefusal.NoArmy
  if (refusal) refuse(role, refusal)
}
