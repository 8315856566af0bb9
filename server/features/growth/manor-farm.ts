/*
 * Sends the farm when a player enters, and answers message 4062 by trying to move one part and
 * then telling the place where it stands.
 */
import table from '../../../assets/tables/minigame/manor/config_role_home'
import type { Feature } from '../../game'
import type { Ledger } from '../../rules/economy/ledger'
import { placePart, tellFarm, tellPlace } from '../../rules/manor/farm'
import { OPENS_AT } from '../../rules/manor/household'
import { answerRequest } from '../../rules/notices'

const manorFarm: Feature = game => {
  game.onEnter(tellFarm)
  game.on(4062, (role, message) => {
    const [part, facade, land, cell, dir] = message.ReadFMT('iiiii')
    answerRequest(role, OPENS_AT, () => placePart(role, part, { land, cell, facade }, dir))
    // Also after a refusal: the part hovers on the player's screen until it is told where it stands.
    tellPlace(role, part)
  })
}
export default manorFarm

/**
 * Joins the nested lists into one, so the ledger can read each facade row directly.
 */
const facades = table.parts_facade_info.flat()

/**
 * Goods stand in the sixth column of a facade row and in the third of both land tables.
 */
export const ledger: Ledger = {
  gives: [...facades.map(row => row[5]), ...[...table.land_info, ...table.land_parts_info].map(row => row[2])].flat(),
  takes: table.moneys_id,
}
