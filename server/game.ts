import type { IncomingMessage } from 'node:http'
import type { Protocal } from '../src/net/Protocal'
import { Faults } from './faults'
import type { Line } from './line'
import { Role } from './role'
import { SERVER } from './world'

/** What `server/features/*.ts` export as default: it enters the messages and web paths that the feature answers. */
export type Feature = (game: Game) => void

/** What the web backend answers: a text as it stands, or `envelope(...)`. */
export type WebHandler = (query: URLSearchParams, request: IncomingMessage) => string | Promise<string>
export type LineHandler = (line: Line, message: Protocal) => void
export type RoleHandler = (role: Role, message: Protocal) => void

/** One running game world: its roles and what it answers. Each started server has its own. */
export class Game {
  readonly faults = new Faults()
  readonly messages = new Map<number, LineHandler>()
  readonly paths = new Map<string, WebHandler>()
  private readonly roles = new Map<string, Role>()
  private readonly entering: ((role: Role) => void)[] = []

  constructor(
    readonly log: (text: string) => void,
    readonly port: number,
  ) {}

  /** Answers a message of a player who plays a role. The same message from anyone else is refused. */
  on(id: number, handler: RoleHandler): void {
    this.onLine(id, (line, message) => {
      if (line.role) handler(line.role, message)
      else this.log(`Message ${id} refused: its sender has no role yet`)
    })
  }

  /** Answers a message that comes before the role, such as the login. */
  onLine(id: number, handler: LineHandler): void {
    if (this.messages.has(id)) throw new Error(`Two features answer the message ${id}`)
    this.messages.set(id, handler)
  }

  /** Answers a GET of the web backend, for instance 'managertool/api/ad_log.php'. */
  get(path: string, handler: WebHandler): void {
    if (this.paths.has(path)) throw new Error(`Two features answer the path ${path}`)
    this.paths.set(path, handler)
  }

  /** Pushes a feature's state when a player enters the game. */
  onEnter(handler: (role: Role) => void): void {
    this.entering.push(handler)
  }

  /** One feature's failure keeps nobody out of the game. */
  enter(role: Role): void {
    for (const handler of this.entering) {
      try {
        handler(role)
      } catch (error) {
        this.fault('Entering the game', error)
      }
    }
  }

  fault(what: string, error: unknown): void {
    this.log(`${what} failed: ${error instanceof Error ? error.stack : error}`)
  }

  role(account: string, server = SERVER): Role | undefined {
    return this.roles.get(`${server}|${account}`)
  }

  createRole(account: string, name: string, server = SERVER): Role {
    const role = new Role(account, 1001 + this.roles.size, name, server)
    this.roles.set(`${server}|${account}`, role)
    return role
  }

  everyRole(): Iterable<Role> {
    return this.roles.values()
  }
}

/** The backend's reply with a state, whose text the client percent-decodes. */
export function envelope(data: unknown, state = '0'): string {
  return `state='${state}'&data=${JSON.stringify(data).replaceAll('%', '%25')}`
}
