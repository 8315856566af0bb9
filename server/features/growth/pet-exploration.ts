/*
 * Adds the exploration and the runes to the requests of the pets, and tells a player about the
 * exploration at the login, on a new day and when a deed changes it. The requests for the
 * exploration pass through whenOpen, which checks the level and sets the role out before the rule
 * runs. Combining runes has a message of its own, 2251, because it carries more numbers than the
 * others. The ledger gathers the goods of the chest, the floors, the shop and the runes from their
 * tables.
 */
import table from '../../../assets/pets/exploration'
import { FOOD, PET_COIN, RUNES } from '../../../assets/pets/goods'
import runes from '../../../assets/pets/runes'
import { PetReqType as Type } from '../../../src/declarations/features/pets'
import { MoneyID } from '../../../src/declarations/money'
import type { Feature } from '../../game'
import type { Role } from '../../role'
import type { Good } from '../../rules/economy/goods'
import type { Ledger } from '../../rules/economy/ledger'
import { Refusal, type Request, refuse } from '../../rules/notices'
import { buyAtStall, refreshStall, tellStall } from '../../rules/pets/explore-shop'
import {
  challenge,
  claimTarget,
  collect,
  EXPLORES_FROM,
  haulFast,
  setOut,
  tellClaimed,
  tellTrail,
  trail,
} from '../../rules/pets/exploring'
import { addPetRequests } from '../../rules/pets/requests'
import { compose, putOn, recast, takeOff } from '../../rules/pets/runes'
import { Deed, onDeed } from '../../rules/progress/deeds'

/** The exploration opens later than the pets. */
const whenOpen =
  (request: Request): Request =>
  (role, ...params) => {
    // The player hears here which level is needed. The void makes the result empty, so the caller
    // gets no refusal to report a second time.
    if (role.level < EXPLORES_FROM) return void refuse(role, [Refusal.LowLevel, EXPLORES_FROM])
    // This runs before each wrapped request and again at every login, so setOut must leave an
    // exploration that is under way as it is.
    setOut(role)
    return request(role, ...params)
  }

// These join the table that the handler of 2250 reads. The rune requests are not wrapped, since
// they belong to the pets and do not wait for EXPLORES_FROM.
addPetRequests({
  [Type.PRT_EXPLORE]: whenOpen(challenge),
  [Type.PRT_EXPLORE_REWARD]: whenOpen(claimTarget),
  [Type.PRT_GET_HANG_REWARD]: whenOpen(collect),
  [Type.PRT_FAST_HANG]: whenOpen(haulFast),
  [Type.PRT_EXPLORE_SHOP_REFRESH]: whenOpen(refreshStall),
  [Type.PRT_EXPLORE_SHOP_BUY]: whenOpen(buyAtStall),
  [Type.PRT_RUNE_PUTON]: putOn,
  [Type.PRT_RUNE_TAKEOFF]: takeOff,
  [Type.PRT_RUNE_RECAST]: recast,
})

function tell(role: Role): void {
  if (role.level < EXPLORES_FROM) return
  // The role sets out before the messages, which describe the state that this creates.
  setOut(role)
  tellClaimed(role)
  tellTrail(role)
  tellStall(role)
}

// Without a start in since, the role has not set out yet, so reaching a level tells it once, when
// the exploration opens, and not at each later level.
onDeed((role, deed) => {
  // A Monthly Card brings its further hauls at once.
  if (deed === Deed.TopUp || (deed === Deed.ReachLevel && !trail(role).since)) tell(role)
})

const petExploration: Feature = game => {
  game.onEnterAndNewDay(tell)
  game.on(2251, (role, message) => {
    const [count, ...keys] = message.ReadFMT('iiiiii')
    // The message has room for exactly five keys, so a count of 4 or 6 is refused before any key
    // is looked at.
    const refusal = count === keys.length ? compose(role, keys) : Refusal.NotNow
    if (refusal) refuse(role, refusal)
  })
}
export default petExploration

/**
 * A row of the pool holds the good, its number and its price; the first two are given and the
 * third is taken.
 */
const { item_pool } = table.pet_explore_shop
export const ledger: Ledger = {
  gives: [
    FOOD,
    PET_COIN,
    ...table.pet_explore_hang_drop,
    ...table.pet_explore_fb_reward.flatMap(([, goods]) => goods),
    ...item_pool.map(([id, num]): Good => [id, num]),
  ],
  takes: [
    MoneyID.Gold,
    ...item_pool.map(([, , price]) => price),
    ...runes.rune_compose_info.map(([, cost]) => cost),
    ...runes.recast_info.flatMap(([, costs]) => costs),
  ],
  uses: RUNES,
}
