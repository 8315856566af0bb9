/*
 * Takes a line from an account's name to a role in play. Message 7050 names account and server,
 * 7150 creates a role, 7051 picks one and hands out a key, 9050 trades the key for the role, 1050
 * puts the role on the line and 1458 enters the game. The line's account and server, the sessions
 * and the entering map carry the state from step to step, so the order counts.
 */
import { RoleId } from '../../../src/net/RoleId'
import { zoneAt } from '../../calendar'
import { now } from '../../clock'
import type { Feature } from '../../game'
import type { Line } from '../../line'
import type { Role } from '../../role'
import { serversOf } from '../../rules/account/servers'
import { issueTicket } from '../../rules/account/tickets'
import { populate } from '../../rules/social/bots'
import { idOf } from '../../rules/social/names'
import { COMING, MAINTENANCE, worldOf } from '../../world'

const SCENE = 1
const NO_ROLES = -6
const REFUSED = -1
const NOT_OPEN = -4
const CLOSED = -5
const WRONG_ROLE = -7
/** What the player reads whose role is now played elsewhere. */
const ELSEWHERE = -8
const ROLES_RECOVERED = 1

const ACCOUNT = 's64s32s32Is32'

/** From the account's name to the game. No password: only this machine gets in. */
const login: Feature = game => {
  const world = worldOf(game)
  /** Roles that the login server let through, by the key that the game server asks for. */
  const sessions = new Map<string, Role>()
  // Weak keys let an entry go with its line when the client never sends 1050.
  const entering = new WeakMap<Line, Role>()
  // What is there to try out needs no creation first.
  if (!game.role('rich')) game.createRole('rich', 'Rich')

  // 0 means open, which lets the callers chain this with || and take the first code that is not 0.
  // An unknown server counts as closed.
  const closed = (server_id: number): number => {
    const server = serversOf(game).find(({ id }) => id === server_id)
    if (!server || server.maintenance_status === MAINTENANCE) return CLOSED
    return server.status === COMING ? NOT_OPEN : 0
  }

  game.onLine(7050, (line, message) => {
    const [, server_id, account] = message.ReadFMT('hhs64')
    const result = world.resultOf(7050) || closed(server_id) || (account ? 0 : REFUSED)
    if (result) return line.push(7001, 'cchi', 0, 0, result, 0)
    // Set only once the checks have passed. Creating and picking a role read account and server
    // from the line, not from their own messages.
    line.account = account
    line.server = server_id
    const role = game.role(account, server_id)
    if (role) {
      line.push(7001, answer => {
        answer.WriteFMT('cchi', [0, Number(world.merged), 0, 1])
        answer.WriteFMT('hhis64ccCc', [...idOf(role), role.name, role.avatar, role.profession, role.level, 0])
      })
      return
    }
    line.push(7001, 'cchi', 0, Number(world.merged), NO_ROLES, 0)
    // Only a merged world goes on from here: the role is created under the account's name, and
    // 7004 follows the answer that there was none.
    if (!world.merged) return
    game.createRole(account, account, server_id)
    line.push(7004, 'hh', ROLES_RECOVERED, 0)
  })

  game.onLine(7150, (line, message) => {
    // ACCOUNT covers the first five values, 0 to 4. The next three are skipped, which puts the
    // avatar at index 8.
    const [, , , , , , , , avatar, name, profession] = message.ReadFMT(`${ACCOUNT}ihccs64i`)
    const { account, server } = line
    // An account has at most one role on a server, so a second creation is refused.
    const result = world.resultOf(7150) || (!account || game.role(account, server) ? REFUSED : 0)
    if (result) return line.push(7100, 'ihhis64ccH', result, 0, 0, 0, '', 0, 0, 0)
    const role = game.createRole(account!, name || account!, server)
    role.avatar = avatar
    role.profession = profession === 1 ? 1 : 0
    line.push(7100, 'ihhis64ccH', 0, ...idOf(role), role.name, avatar, role.profession, role.level)
  })

  game.onLine(7051, (line, message) => {
    const [, , , , , , , , , , id] = message.ReadFMT(`${ACCOUNT}cchhhi`)
    // The role comes from the line's own account, and the id in the message must match it;
    // otherwise the answer is WRONG_ROLE.
    const role = line.account === null ? undefined : game.role(line.account, line.server)
    const result = world.resultOf(7051) || (role?.id === id ? 0 : WRONG_ROLE)
    if (!role || result) return line.push(7000, 'cchiiihhiIs32s64I', 0, 0, result)
    const key = issueTicket(game, role.account)
    sessions.set(key, role)
    const server = [now(), key, '127.0.0.1', game.port]
    line.push(7000, 'cchiiihhiIs32s64I', 0, Number(world.new_gateway), 0, SCENE, 0, 0, ...idOf(role), ...server)
  })

  game.onLine(9050, (line, message) => {
    // These two reads are dropped, but they must stay: they move the message on to where the key
    // starts.
    message.ReadFMT('s184s16iii')
    new RoleId().ReadFromProtocal(message)
    const [, , key] = message.ReadFMT('s64Is32')
    const role = sessions.get(key)
    const result = world.resultOf(9050) || (role ? 0 : REFUSED)
    if (role && !result) {
      // A key works once. If the world's result refuses the entry, the key is kept for another
      // try.
      sessions.delete(key)
      entering.set(line, role)
    }
    line.push(9000, 'i', result)
  })

  game.onLine(1050, line => {
    const role = entering.get(line)
    const result = world.resultOf(1050) || (role ? 0 : REFUSED)
    if (role && !result) take(line, role)
    line.push(1000, 'i', result)
  })

  game.on(1458, role => {
    role.push(9005, 'i', zoneAt(now()))
    // What follows names times, and the device's clock may be far from this one.
    role.push(9001, 'I', now())
    game.enter(role)
    role.push(1100, 'iHhhh', SCENE, 1, 0, 0, 0)
    role.push(5432, 'I', 1)
  })
  game.onLine(1053, line => line.push(1054))
  game.onLine(9051, line => line.push(9001, 'I', now()))
}
export default login

/** A role is played from one place, the latest, and a line plays one role. */
function take(line: Line, role: Role): void {
  // The line lets go of the role it played before, but only if that role has not moved to another
  // line since.
  if (line.role?.line === line) line.role.line = null
  // The earlier line must hear the reason before it is dropped. The same line entering again is
  // left connected.
  if (role.line && role.line !== line) {
    role.line.push(1000, 'i', ELSEWHERE)
    role.line.drop()
  }
  role.line = line
  line.account = role.account
  line.role = role
  populate(role.game, role.server)
}
