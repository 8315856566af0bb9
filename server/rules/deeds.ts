import type { Role } from '../role'

/** What tasks and activities count. */
export enum Deed {
  OpenBox = 0,
  BuyBoxStage = 1,
  ReachBoxLevel = 2,
  WearPiece = 5,
  SellPiece = 7,
  EarnBySale = 8,
}

type Listener = (role: Role, deed: Deed, num: number) => void
const listeners = new Set<Listener>()

export function onDeed(listener: Listener): void {
  listeners.add(listener)
}

export function did(role: Role, deed: Deed, num = 1): void {
  for (const listener of listeners) listener(role, deed, num)
}
