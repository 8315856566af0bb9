import type { Game } from './game'
import { kept } from './kept'

export const PLATFORM = 1
/** All servers here play together. */
export const AREA = 1
export const SERVER = 1
export const RUNNING = 60
export const COMING = 50
export const MAINTENANCE = 1

/** How the server presents itself to players. Tests change it while a client plays. */
export class World {
  status = RUNNING
  maintenance_status = 0
  open_tips = ''
  /** Its roles come from older servers, and nobody creates new ones. */
  merged = false
  /** The login connection goes on as the game connection. */
  new_gateway = true
  private readonly refusals = new Map<number, number[]>()

  /** The next answers to a login message refuse with these results, in turn. */
  refuse(id: number, ...results: number[]): void {
    this.refusals.set(id, results)
  }

  /** What the next answer to a message has to say; 0: all is well. */
  resultOf(id: number): number {
    return this.refusals.get(id)?.shift() ?? 0
  }
}

export const worldOf = kept((_: Game) => new World())
