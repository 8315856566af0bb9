import type { Role } from '../role'

/** Codes of assets/errorcodes/common.ts that any feature may answer with. */
export enum Refusal {
  NoItems = 1,
  /** With the level that is needed. */
  LowLevel = 2,
  NotNow = 3,
  NoAttempts = 4,
  BagFull = 5,
  /** With the seconds that remain. */
  Wait = 1234,
}

/** Tells a player why a request was refused. The numbers fill the places that the code's text has. */
export function refuse(role: Role, code: number, first = 0, second = 0): void {
  role.push(700, 'iii', code, first, second)
}
