/*
 * Lets a player name and work on star schemes. On entry it tells the role its sky; after that,
 * request 6056 picks its handler from a shared table by the type in the message, and 6062 renames
 * one scheme. The ledger lists what these actions cost and use.
 */
import kinds from '../../../assets/tables/config_starstones'
import table from '../../../assets/tables/minigame/starstone/config_star_stone'
import type { OptType } from '../../../src/declarations/features/star_stones'
import type { Feature } from '../../game'
import type { Ledger } from '../../rules/economy/ledger'
import { answerRequest, Refusal, refuse } from '../../rules/notices'
import { faultOfSpelling } from '../../rules/social/names'
import { requests } from '../../rules/stars/requests'
import { OPENS_AT, sky, tellScheme, tellSky } from '../../rules/stars/sky'

const starStones: Feature = game => {
  game.onEnter(tellSky)

  game.on(6056, (role, message) => {
    const [type, first, second, third] = message.ReadFMT('iiii')
    answerRequest(role, OPENS_AT, requests[type as OptType], first, second, third)
  })

  // The name is stored only once the scheme exists and the spelling passes, so either refusal
  // leaves the old name in place.
  game.on(6062, (role, message) => {
    const [index, name] = message.ReadFMT('is64')
    const scheme = sky(role).schemes[index]
    if (!scheme) return refuse(role, Refusal.NotNow)
    const fault = faultOfSpelling(name)
    if (fault) return refuse(role, fault)
    scheme.name = name
    tellScheme(role, index)
  })
}
export default starStones

/**
 * Object keys are strings, hence the conversion to numeric ids.
 */
export const ledger: Ledger = {
  takes: [
    ...table.star_map_info.map(([, , price]) => price),
    ...table.star_stone_buy_info.map(([, , , price]) => price),
    ...table.star_stone_transform_info.map(([, price]) => price),
  ],
  uses: Object.keys(kinds).map(Number),
}
