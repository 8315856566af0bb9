import { now } from '../../clock'
import { type Game, perWorld } from '../../game'
import { drawSome, luck, type Random } from '../../random'
import type { Role } from '../../role'

/** One running game. It is kept with the world, so `play` is plain data. */
export interface Team<Play> {
  id: number
  mode: number
  /** Role ids, the real players first. */
  members: number[]
  /** When the game's next `step` is due. */
  dueAt: number
  play: Play
}

export interface MatchRules<Play> {
  /** Players in one game. */
  size: number
  /** The level at which the game opens. */
  level: number
  /** Seconds that the first in the queue waits for real company, before other players take the free places. */
  wait: number
  /** The first state of a game, and the time of its first step. */
  begin(members: Role[], mode: number, random: Random): { play: Play; dueAt: number }
  /** A real player is in: the place to count the join and to tell of the game. */
  seated(role: Role, team: Team<Play>): void
  /** Moves `dueAt` on, or ends the game with `disband`. */
  step(team: Team<Play>, game: Game): void
}

interface Waiter {
  id: number
  mode: number
  since: number
}

/** A player so many levels away is met half as often. */
const LEVEL_REACH = 15

const earliest = (times: number[]) => (times.length ? Math.min(...times) : 0)

/** Other players of all servers to fill a game, of those to whom it is open and rather near a player's level. */
export function otherPlayers({ game, level }: Role, count: number, leastLevel: number, random: Random): Role[] {
  const bots = [...game.everyRole()].filter(role => role.isBot && role.level >= leastLevel)
  return drawSome(bots, Math.max(0, count), bot => 1 / (1 + Math.abs(bot.level - level) / LEVEL_REACH), random)
}

/** The queue and the running games of one cross-server game. They go on whether their players are connected or not. */
export class Matching<Play> {
  private readonly state

  constructor(
    private readonly name: string,
    private readonly rules: MatchRules<Play>,
  ) {
    this.state = perWorld(`${name}.matching`, () => ({ lastId: 0, queue: [] as Waiter[], teams: [] as Team<Play>[] }))
  }

  /** Sets it running in a world: once, in the feature. */
  open(game: Game): void {
    const first = () => this.state(game).queue[0]
    const startOf = ({ since }: Waiter) => since + this.rules.wait
    // Several things may be due in one second, and the agenda wants that second over when its job is done.
    const fill = () => {
      for (let waiter = first(); waiter && startOf(waiter) <= now(); waiter = first()) this.form(game, waiter.mode)
    }
    const step = () => {
      for (const team of this.teams(game).filter(({ dueAt }) => dueAt <= now())) this.rules.step(team, game)
    }
    game.agenda.worldDue(() => earliest(this.state(game).queue.map(startOf)), fill)
    game.agenda.worldDue(() => earliest(this.teams(game).map(({ dueAt }) => dueAt)), step)
  }

  /** False for a role that waits or plays already. A queue that is full starts at once. */
  join(role: Role, mode = 0): boolean {
    if (this.waitingSince(role) || this.teamOf(role)) return false
    const { queue } = this.state(role.game)
    queue.push({ id: role.id, mode, since: now() })
    if (queue.filter(waiter => waiter.mode === mode).length >= this.rules.size) this.form(role.game, mode)
    return true
  }

  cancel(role: Role): void {
    const state = this.state(role.game)
    state.queue = state.queue.filter(({ id }) => id !== role.id)
  }

  /** 0 for a role that isn't in the queue. */
  waitingSince(role: Role): number {
    return this.state(role.game).queue.find(({ id }) => id === role.id)?.since ?? 0
  }

  /** The game that a real player is in: also the way back after a login. */
  teamOf(role: Role): Team<Play> | undefined {
    return this.teams(role.game).find(({ members }) => members.includes(role.id))
  }

  teams(game: Game): Team<Play>[] {
    return this.state(game).teams
  }

  membersOf(game: Game, team: Team<Play>): Role[] {
    return team.members.flatMap(id => game.roleById(id) ?? [])
  }

  /** The real players of a game, connected or not. */
  playersOf(game: Game, team: Team<Play>): Role[] {
    return this.membersOf(game, team).filter(role => !role.isBot)
  }

  /** One player is out, and free to join anew. */
  leave(role: Role, team: Team<Play>): void {
    team.members = team.members.filter(id => id !== role.id)
  }

  disband(game: Game, team: Team<Play>): void {
    this.state(game).teams = this.teams(game).filter(({ id }) => id !== team.id)
  }

  private form(game: Game, mode: number): void {
    const { size, level } = this.rules
    const state = this.state(game)
    const waiters = state.queue.filter(waiter => waiter.mode === mode).slice(0, size)
    state.queue = state.queue.filter(waiter => !waiters.includes(waiter))
    const players = waiters.flatMap(({ id }) => game.roleById(id) ?? [])
    if (!players[0]) return

    const id = ++state.lastId
    const random = luck(this.name, id, now())
    const members = [...players, ...otherPlayers(players[0], size - players.length, level, random)]
    const team = { id, mode, members: members.map(role => role.id), ...this.rules.begin(members, mode, random) }
    state.teams.push(team)
    for (const player of players) this.rules.seated(player, team)
  }
}
