import type { ArmyPost } from '../../../src/declarations/features/army'
import type { Role } from '../../role'

export interface Membership {
  /** From 1. */
  id: number
  name: string
  post?: ArmyPost
}

type Source = (role: Role) => Membership | undefined
let source: Source = () => undefined

/** The armies say who belongs to which; chat and ranks only ask. */
export function setArmySource(armies: Source): void {
  source = armies
}

export const armyOf: Source = role => source(role)
