import type { Game } from './game'
import type { Line } from './line'
import { luck, type Random } from './random'
import { claimName, type Renewal, States } from './states'
import { SERVER } from './world'

/** Roles that the server plays have an account that no login can name. */
export const BOT_ACCOUNT = '\0'
const RICH_LEVEL = 100

/** A player's role. It lives as long as its world, whether its player is connected or not. */
export class Role {
  /** The connection that plays this role now. */
  line: Line | null = null
  level = this.rich ? RICH_LEVEL : 1
  avatar = 1
  /** 0 or 1, as chosen at creation. */
  profession = 0
  states = new States()

  constructor(
    readonly game: Game,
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

  /** One of the other players, whom the server plays. */
  get isBot(): boolean {
    return this.account.startsWith(BOT_ACCOUNT)
  }

  /** It has a past: its state begins where a player of its level would stand. */
  get isSeasoned(): boolean {
    return this.rich || this.isBot
  }

  /** Sends a message to the role's player, or to nobody when that player isn't connected. */
  push(...message: Parameters<Line['push']>): void {
    this.line?.push(...message)
  }
}

const regrowing: string[] = []

/**
 * A feature's own state of each role, made when first asked for and kept under its name:
 * `export const mounts = perRole('mounts', role => ({ level: grown(role, 20, 60) }))`, then `mounts(role).level`.
 * Plain data only: numbers, texts, arrays, records, maps and sets; ids in place of table rows and roles.
 * `first` changes nothing else, and its `random` is always the same for a role.
 * With `regrows` a bot gets it anew when its level rises: for what makes it strong, not for what ties it to others.
 * A field that a kept world lacks gets its first value. `renew` does the rest: fields of the things in lists and maps by
 * `complete`, places for new rows of a table by `addRows`.
 */
export function perRole<T extends object>(
  name: string,
  first: (role: Role, random: Random) => T,
  { regrows = false, renew }: { regrows?: boolean; renew?: Renewal<NoInfer<T>> } = {},
): (role: Role) => T {
  claimName(name)
  if (regrows) regrowing.push(name)
  return role => role.states.get(name, () => first(role, luck(name, role.id)), renew)
}

/** A bot's belongings follow its new level. */
export function regrow(role: Role): void {
  for (const name of regrowing) role.states.forget(name)
}

/** The rich role is this far along every way, so that there is something left to try. */
const RICH_SHARE = 0.8
/** The least that a bot makes of what its level allows. */
const LAZIEST = 0.6

/**
 * How far a role has come, from 0 to `most`, in something that opens at a level: for first values.
 * A real player begins at 0, the rich role at four fifths, a bot by its level and its zeal.
 */
export function grown(role: Role, opensAt: number, most: number): number {
  if (!role.isSeasoned || role.level < opensAt) return 0
  const way = Math.min(1, (role.level - opensAt + 1) / Math.max(1, RICH_LEVEL - opensAt + 1))
  const zeal = role.rich ? 1 : LAZIEST + (1 - LAZIEST) * luck(role.id, opensAt)()
  return Math.ceil(most * RICH_SHARE * way * zeal)
}
