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

/** Shows a player the text of a code. The numbers fill the places that it has. */
export function inform(role: Role, code: number, first = 0, second = 0): void {
  role.push(700, 'iii', code, first, second)
}

/** Tells a player why a request was refused. */
export const refuse = inform

/** Gives the code of its refusal, if it is refused. */
export type Request = (role: Role, ...params: number[]) => number | undefined

/** Answers one of a feature's requests, open from a level on. Tells whether it was granted. */
export function answerRequest(role: Role, level: number, request: Request | undefined, ...params: number[]): boolean {
  const refusal = role.level < level ? Refusal.LowLevel : request ? request(role, ...params) : Refusal.NotNow
  if (refusal) refuse(role, refusal, level)
  return !refusal
}
