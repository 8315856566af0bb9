import { SYS_MSG_TYPE } from '../../src/declarations/messages'
import type { Game } from '../game'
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

/** Slides in on one player's screen. */
export function notify(role: Role, text: string): void {
  send(role, SYS_MSG_TYPE.SYS_MSG_PERSONAL, text)
}

/** Runs over everybody's screen. */
export function announce(game: Game, text: string): void {
  for (const role of game.everyRole()) send(role, SYS_MSG_TYPE.SYS_MSG_PUBLIC_NOTICE, text)
}

function send(role: Role, kind: SYS_MSG_TYPE, text: string): void {
  const length = Buffer.byteLength(text)
  role.push(701, `Ihhs${length}`, Math.floor(Date.now() / 1000), kind, length, text)
}
