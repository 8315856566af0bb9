/*
 * Passes the client's adventure requests on to the rules and sends the adventure's state on entry.
 * The request number is the position in a list of functions, so their order is part of the
 * protocol.
 */
import { levelOf } from '../../assets/tables/config_icons'
import { IconType } from '../../src/declarations/IconType'
import type { Feature } from '../game'
import { claimChapter, fightPass, tellAdventure } from '../rules/adventure'
import { Refusal, refuse } from '../rules/notices'

/** What the client asks for. Each tells why it can't be. */
const requests = [fightPass, claimChapter]
const level = levelOf(IconType.Adventure)

const adventure: Feature = game => {
  game.onEnter(tellAdventure)
  game.on(1457, (role, message) => {
    const [request, chapter] = message.ReadFMT('hh')
    if (role.level < level) {
      refuse(role, Refusal.LowLevel, level)
      return
    }
    // A number outside the list finds no function and is refused as `NotNow`.
    const ask = requests[request]
    const refusal = ask ? ask(role, chapter) : Refusal.NotNow
    if (refusal) refuse(role, refusal)
  })
}
export default adventure
