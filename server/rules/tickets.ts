import { randomBytes } from 'node:crypto'
import type { Game } from '../game'
import { kept } from '../kept'
import type { Role } from '../role'

/** Beyond so many, the oldest ticket ends. */
const MOST_TICKETS = 1000

/** Accounts by their tickets. These end with the server; the next login brings a new one. */
const holders = kept((_: Game) => new Map<string, string>())

/** A proof of an account's login, which its web requests carry. */
export function issueTicket(game: Game, account: string): string {
  const tickets = holders(game)
  const ticket = randomBytes(12).toString('hex')
  tickets.set(ticket, account)
  if (tickets.size > MOST_TICKETS) tickets.delete(tickets.keys().next().value!)
  return ticket
}

/** The role whose own player sent a web request. Nobody, when the request names another one. */
export function playerOf(game: Game, query: URLSearchParams): Role | undefined {
  const account = holders(game).get(query.get('ticket') ?? '')
  const role = account === undefined ? undefined : game.role(account, Number(query.get('s_id')))
  return role && Number(query.get('role_id') ?? role.id) === role.id ? role : undefined
}
