import type { Feature } from '../../game'
import { growBots, populate } from '../../rules/social/bots'
import { SERVER } from '../../world'

/** This server, and two to meet in the cross-server games. */
const SERVERS = [SERVER, SERVER + 1, SERVER + 2]

/** The other players. What they own and do, each feature decides. */
const bots: Feature = game => {
  for (const server of SERVERS) populate(game, server)
  game.agenda.eachDay(() => growBots(game))
}
export default bots
