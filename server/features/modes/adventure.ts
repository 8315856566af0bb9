/*
 * Answers message 1457, whose first number picks a handler from a list and whose second is passed
 * on to it as the chapter, and tells the adventure's state on entry.
 */
import { trophies } from '../../../assets/items/trophies'
import { levelOf } from '../../../assets/tables/config_icons'
import table from '../../../assets/tables/minigame/chance/config_chance'
import { IconType } from '../../../src/declarations/IconType'
import type { Feature } from '../../game'
import type { Ledger } from '../../rules/economy/ledger'
import { claimChapter, fightPass, tellAdventure } from '../../rules/fights/adventure'
import { answerRequest } from '../../rules/notices'

/** What the client asks for. Each tells why it can't be. */
const requests = [fightPass, claimChapter]
const { pass_info, pass_reward_info } = table.adventure_info
const level = levelOf(IconType.Adventure)

const adventure: Feature = game => {
  game.onEnter(tellAdventure)
  game.on(1457, (role, message) => {
    const [request, chapter] = message.ReadFMT('hh')
    // The position in the list is the protocol: 0 runs fightPass and 1 claimChapter. Another
    // number finds undefined, which goes to answerRequest in place of a handler.
    answerRequest(role, level, requests[request], chapter)
  })
}
export default adventure

export const ledger: Ledger = {
  gives: [...pass_info.flat().flatMap(([, rewards]) => rewards), ...pass_reward_info.flat()],
  uses: trophies.map(({ id }) => id),
}
