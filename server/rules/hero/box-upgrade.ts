import { now } from '../../clock'
import type { Role } from '../../role'
import { Deed, did } from '../progress/deeds'
import { boxes } from './boxes'

export function tellLevel(role: Role): void {
  const { level, stages, upgradeEnd, freeAgain } = boxes(role)
  role.push(1421, 'iiII', level, stages, upgradeEnd, freeAgain > now() ? freeAgain : 0)
}

/** The level rises when the wait is over, whether its player is there or not. */
export function finishUpgrade(role: Role): void {
  const state = boxes(role)
  Object.assign(state, { level: state.level + 1, stages: 0, upgradeEnd: 0 })
  did(role, Deed.ReachBoxLevel, state.level + 1)
  tellLevel(role)
}

export function shortenUpgrade(role: Role, seconds: number): void {
  const state = boxes(role)
  state.upgradeEnd -= seconds
  if (state.upgradeEnd <= now()) finishUpgrade(role)
  else tellLevel(role)
}
