import { createHash, randomBytes } from 'node:crypto'
import { type Game, perWorld } from '../../game'
import type { Role } from '../../role'

/** Beyond so many, the oldest ticket ends. */
const MOST_TICKETS = 1000

/** Accounts by the digests of their tickets: a reconnect after a restart goes on with the ticket that it has. */
const holders = perWorld('tickets', () => new Map<string, string>())
const digestOf = (ticket: string) => createHash('sha256').update(ticket).digest('base64')

/** A proof of an account's login, which its web requests carry. */
export function issueTicket(game: Game, account: string): string {
  const tickets = holders(game)
  const ticket = randomBytes(12).toString('hex')
  tickets.set(digestOf(ticket), account)
  if (tickets.size > MOST_TICKETS) tickets.delete(tickets.keys().next().value!)
  return ticket
}

/** The role whose own player sent a web request. Nobody, when the request names another one. */
export function playerOf(game: Game, query: URLSearchParams): Role | undefined {
  const account = holders(game).get(digestOf(query.get('ticket') ?? ''))
  const role = account === undefined ? undefined : game.role(account, Number(query.get('s_id')))
  return role && Number(query.get('role_id') ?? role.id) === role.id ? role : undefined
}
