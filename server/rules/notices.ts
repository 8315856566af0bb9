import { Refusal } from '../../assets/errorcodes/common'
import type { Role } from '../role'

export { Refusal }

/** The code of a text, or one with the number that the text tells. */
export type Notice = number | readonly [code: number, value: number]

export function inform(role: Role, notice: Notice): void {
  const [code, value = 0] = typeof notice === 'number' ? [notice] : notice
  role.push(700, 'iii', code, value, 0)
}

/** Tells a player why a request was refused. */
export const refuse = inform

/** Gives its refusal, if it is refused. */
export type Request = (role: Role, ...params: number[]) => Notice | undefined

/** Answers one of a feature's requests, open from a level on. Tells whether it was granted. */
export function answerRequest(role: Role, level: number, request: Request | undefined, ...params: number[]): boolean {
  const isTooLow = role.level < level
  const refusal = isTooLow ? ([Refusal.LowLevel, level] as const) : request ? request(role, ...params) : Refusal.NotNow
  if (refusal) refuse(role, refusal)
  return !refusal
}
