import { createHash } from 'node:crypto'
import { existsSync, readFileSync, renameSync, writeFileSync } from 'node:fs'
import { deserialize, serialize } from 'node:v8'
import { DAY } from './calendar'
import { holdTime, leadOfWorld, machineTime, now, pause, runAhead, settle } from './clock'
import { type Feature, Game } from './game'
import type { Role } from './role'
import { States } from './states'

type SavedRole = Pick<Role, 'account' | 'name' | 'server' | 'level' | 'avatar' | 'profession'>
type SavedStates = Map<string, object>

interface SavedWorld {
  /** Up to this time all that came due is done. */
  time: number
  lead: number
  opened: number
  states: SavedStates
  /** In the order of their ids. */
  roles: (SavedRole & { states: SavedStates })[]
}

/** Changes within this time share one write. */
const WRITE_DELAY_MS = 2000
const DIGEST_BYTES = 32
/** The days that a world has missed are played when it opens, which takes seconds for each year: only the last ones. */
const MOST_MISSED = 400 * DAY

const digestOf = (bytes: Uint8Array) => createHash('sha256').update(bytes).digest()

/** The digest of the content, then the content. */
export function fileOf(world: object): Buffer {
  const bytes = serialize(world)
  return Buffer.concat([digestOf(bytes), bytes])
}

/** A world that lives in a file. */
export class WorldFile {
  readonly game: Game
  private isWaiting = false
  private isClosed = false
  /** Of the last write, without its time: heartbeats change nothing worth writing. */
  private written = Buffer.alloc(0)

  /** Goes on where the file ends, and does what has come due since. */
  constructor(
    private readonly path: string,
    features: readonly Feature[],
    log: Game['log'],
    port: number,
  ) {
    const saved = read(path, log)
    if (saved) holdTime(Math.max(saved.time, machineTime() + saved.lead - MOST_MISSED))
    this.game = new Game(log, port)
    if (saved) restore(this.game, saved)
    this.game.open(features)
    if (saved) runAhead(saved.lead)
    this.game.onChange = () => this.writeSoon()
    settle()
    this.writeSoon()
  }

  close(): void {
    this.write()
    this.isClosed = true
    this.game.close()
  }

  private async writeSoon(): Promise<void> {
    if (this.isWaiting) return
    this.isWaiting = true
    await pause(WRITE_DELAY_MS)
    if (!this.isClosed) this.write()
    this.isWaiting = false
  }

  /** Written beside the file and renamed, so that a stop at any moment leaves a whole one. */
  private write(): void {
    const time = settle()
    try {
      const world = contentOf(this.game)
      const timeless = serialize(world)
      if (timeless.equals(this.written)) return
      writeFileSync(`${this.path}.new`, fileOf({ ...world, time } satisfies SavedWorld), { flush: true })
      renameSync(`${this.path}.new`, this.path)
      this.written = timeless
    } catch (error) {
      this.game.fault(`Writing the world to ${this.path}`, error)
    }
  }
}

export function contentOf(game: Game): Omit<SavedWorld, 'time'> {
  const roles = [...game.everyRole()].map(({ account, name, server, level, avatar, profession, states }) => {
    return { account, name, server, level, avatar, profession, states: states.all() }
  })
  return { lead: leadOfWorld(), opened: game.opened, states: game.states.all(), roles }
}

function restore(game: Game, { opened, states, roles }: SavedWorld): void {
  game.opened = opened
  game.states = new States(states)
  for (const { states, ...role } of roles) {
    Object.assign(game.createRole(role.account, role.name, role.server), role, { states: new States(states) })
  }
}

function isWorld({ time, lead, opened, states, roles }: Partial<SavedWorld>): boolean {
  return (
    [time, lead, opened].every(Number.isSafeInteger) &&
    states instanceof Map &&
    Array.isArray(roles) &&
    roles.every(role => typeof role?.account === 'string' && role.states instanceof Map)
  )
}

/** A file that can't be read is set aside, never overwritten. */
function read(path: string, log: Game['log']): SavedWorld | undefined {
  if (!existsSync(path)) return undefined
  try {
    const file = readFileSync(path)
    const bytes = file.subarray(DIGEST_BYTES)
    if (!digestOf(bytes).equals(file.subarray(0, DIGEST_BYTES))) throw new Error('it is damaged')
    const world = deserialize(bytes)
    if (!isWorld(world)) throw new Error('it holds something else')
    return world
  } catch (error) {
    let aside = `${path}.unreadable-${now()}`
    while (existsSync(aside)) aside += '+'
    renameSync(path, aside)
    log(`The world could not be read (${(error as Error).message}). It is set aside as ${aside}; a new one begins.`)
    return undefined
  }
}
