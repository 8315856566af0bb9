import type { IncomingMessage } from 'node:http'
import { Protocal } from '../src/net/Protocal'
import { Agenda } from './agenda'
import { dayOf, MIDNIGHT, timeOfDay } from './calendar'
import { now, settle } from './clock'
import { Faults } from './faults'
import type { Line } from './line'
import { Role } from './role'
import { claimName, type Renewal, States } from './states'
import { SERVER } from './world'

/** What the modules under `server/features/` export as default: it enters the messages and web paths that the feature answers. */
export type Feature = (game: Game) => void

/** What the web backend answers: a text as it stands, `envelope(...)`, or the bytes of a JPEG picture. */
export type WebHandler = (query: URLSearchParams, request: IncomingMessage) => string | Uint8Array | Promise<string>
export type LineHandler = (line: Line, message: Protocal) => void
export type RoleHandler = (role: Role, message: Protocal) => void

const FIRST_ROLE = 1001

/** One running game world: its roles and what it answers. Each started server has its own. */
export class Game {
  readonly faults = new Faults()
  readonly messages = new Map<number, LineHandler>()
  readonly agenda = new Agenda(this)
  /** The midnight that began the server's first day. Whatever is scheduled follows from it. */
  opened = timeOfDay(dayOf(now()))
  states = new States()
  /** Called after anything that may have changed the world. */
  onChange = () => {}
  readonly paths = new Map<string, WebHandler>()
  private readonly folders = new Map<RegExp, (file: string) => string | undefined>()
  private readonly roles = new Map<string, Role>()
  private readonly byId = new Map<number, Role>()
  private readonly entering: ((role: Role) => void)[] = []
  private readonly leaving: ((role: Role) => void)[] = []
  private readonly following: ((role: Role) => void)[] = []

  constructor(
    readonly log: (text: string) => void,
    readonly port: number,
  ) {}

  open(features: readonly Feature[]): void {
    for (const feature of features) feature(this)
  }

  close(): void {
    this.agenda.close()
  }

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

  /** Serves files whose names aren't known beforehand. `read` gets the pattern's first group. */
  serve(paths: RegExp, read: (file: string) => string | undefined): void {
    this.folders.set(paths, read)
  }

  handlerOf(path: string): WebHandler | undefined {
    for (const [paths, read] of this.folders) {
      const file = paths.exec(path)?.[1]
      const text = file && read(file)
      if (text) return () => text
    }
    return this.paths.get(path)
  }

  /** Pushes a feature's state when a player enters the game. */
  onEnter(handler: (role: Role) => void): void {
    this.entering.push(handler)
  }

  /** Pushes a feature's state when a player enters, and again when a day begins. */
  onEnterAndNewDay(handler: (role: Role) => void, hour = MIDNIGHT): void {
    this.onEnter(handler)
    this.agenda.eachDay(() => {
      for (const role of this.online()) handler(role)
    }, hour)
  }

  enter(role: Role): void {
    this.act('Entering the game', ...this.entering.map(handler => () => handler(role)))
  }

  /** Runs when a role's player has gone. */
  onLeave(handler: (role: Role) => void): void {
    this.leaving.push(handler)
  }

  leave(role: Role): void {
    role.line = null
    this.act('Leaving the game', ...this.leaving.map(handler => () => handler(role)))
  }

  /** Runs for each connected role after anything that may have changed it: a request, or a job that came due. */
  onChanged(handler: (role: Role) => void): void {
    this.following.push(handler)
  }

  /** Hands a request to the feature that answers it. */
  answer(line: Line, frame: Uint8Array): void {
    // No request finds standing what is already due.
    settle()
    const message = Protocal.GetReader()
    message.SetMsgData(frame)
    const id = message.GetMsgType()
    const handler = this.messages.get(id)
    if (handler) this.act(`Message ${id}`, () => handler(line, message))
    else this.log(`Unknown message ${id} of ${frame.length} bytes from ${line.name}`)
  }

  /** One feature's failure stops no other. */
  act(what: string, ...works: (() => void)[]): void {
    const follow = () => {
      for (const role of this.online()) for (const handler of this.following) handler(role)
    }
    for (const work of [...works, follow]) {
      try {
        work()
      } catch (error) {
        this.fault(what, error)
      }
    }
    this.onChange()
  }

  fault(what: string, error: unknown): void {
    this.log(`${what} failed: ${error instanceof Error ? error.stack : error}`)
  }

  role(account: string, server = SERVER): Role | undefined {
    return this.roles.get(`${server}|${account}`)
  }

  /** Ids are unique over all servers. */
  roleById(id: number): Role | undefined {
    return this.byId.get(id)
  }

  createRole(account: string, name: string, server = SERVER): Role {
    const role = new Role(this, account, FIRST_ROLE + this.byId.size, name, server)
    this.roles.set(`${server}|${account}`, role)
    this.byId.set(role.id, role)
    return role
  }

  /** Of all servers, bots too, the oldest first. */
  everyRole(): Iterable<Role> {
    return this.byId.values()
  }

  /** The roles whose players are connected. */
  online(): Role[] {
    return [...this.everyRole()].filter(role => role.line)
  }
}

/** A feature's state that belongs to no role, such as the armies: `perRole` for the world. */
export function perWorld<T extends object>(
  name: string,
  first: (game: Game) => T,
  { renew }: { renew?: Renewal<NoInfer<T>> } = {},
): (game: Game) => T {
  claimName(name)
  return game => game.states.get(name, () => first(game), renew)
}

/** The backend's reply with a state, whose text the client percent-decodes. */
export function envelope(data: unknown, state = '0'): string {
  return `state='${state}'&data=${JSON.stringify(data).replaceAll('%', '%25')}`
}
