import { StructSize } from '../../../src/net/StructSize'
import { now } from '../../clock'
import type { Role } from '../../role'
import { Deed, did } from '../progress/deeds'
import { AT_ONCE, boxes, mostAtOnce } from './boxes'

export function tellLevel(role: Role): void {
  const { level, stages, upgradeEnd, freeAgain } = boxes(role)
  role.push(1421, 'iiII', level, stages, upgradeEnd, freeAgain > now() ? freeAgain : 0)
}

export function tellSettings(role: Role): void {
  role.push(1423, 'c'.repeat(StructSize.MAX_OPEN_SETTING_NUM), ...boxes(role).settings)
}

/** The level rises when the wait is over, whether its player is there or not. */
export function finishUpgrade(role: Role): void {
  const state = boxes(role)
  const before = mostAtOnce(role)
  Object.assign(state, { level: state.level + 1, stages: 0, upgradeEnd: 0 })
  // Who opens as many at once as the box allows goes on doing so.
  if (state.settings[AT_ONCE] === before && mostAtOnce(role) > before) {
    state.settings[AT_ONCE] = mostAtOnce(role)
    tellSettings(role)
  }
  did(role, Deed.ReachBoxLevel, state.level + 1)
  tellLevel(role)
}

export function shortenUpgrade(role: Role, seconds: number): void {
  const state = boxes(role)
  state.upgradeEnd -= seconds
  if (state.upgradeEnd <= now()) finishUpgrade(role)
  else tellLevel(role)
}
