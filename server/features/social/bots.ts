import type { Feature } from '../../game'
import type { Role } from '../../role'
import { Deed, onDeed } from '../../rules/progress/deeds'
import { bestLevel, growBots, populate } from '../../rules/social/bots'
import { SERVER } from '../../world'

/** This server, and two to meet in the cross-server games. */
const SERVERS = [SERVER, SERVER + 1, SERVER + 2]

/** Whoever is ahead of all others, such as the rich role, finds company. */
function keepUp({ game, level }: Role): void {
  if (level > bestLevel(game)) growBots(game, level)
}

onDeed((role, deed) => {
  if (deed === Deed.ReachLevel) keepUp(role)
})

/** The other players. What they own and do, each feature decides. */
const bots: Feature = game => {
  for (const server of SERVERS) populate(game, server)
  game.onEnter(keepUp)
  game.agenda.eachDay(() => growBots(game))
}
export default bots
