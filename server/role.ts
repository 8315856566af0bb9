import { kept } from './kept'
import type { Line } from './line'
import { SERVER } from './world'

/** A player's role. It lives as long as the server runs, whether its player is connected or not. */
export class Role {
  /** The connection that plays this role now. */
  line: Line | null = null
  level = this.rich ? 100 : 1
  avatar = 1
  /** 0 or 1, as chosen at creation. */
  profession = 0

  constructor(
    readonly account: string,
    readonly id: number,
    public name: string,
    /** An account has a role of its own on each server. */
    readonly server = SERVER,
  ) {}

  /** The account for trying things out: every feature open and plenty of everything. */
  get rich(): boolean {
    return this.account === 'rich'
  }

  /** Sends a message to the role's player, or to nobody when that player isn't connected. */
  push(...message: Parameters<Line['push']>): void {
    this.line?.push(...message)
  }
}

/**
 * A feature's own state of each role, made when first asked for:
 * `export const mounts = perRole(role => ({ level: role.rich ? 100 : 1 }))`, then `mounts(role).level`.
 */
export const perRole = <T extends object>(make: (role: Role) => T): ((role: Role) => T) => kept(make)
