/*
 * Registers the requests for collecting and raising pets and answers message 2250 for all pet
 * features. The handler looks the type up in the shared petRequests, so other files can add their
 * own types through addPetRequests. A role gets its welcome goods once it has reached OPENS_AT,
 * either by a level gained in play or at a login. A test tool can also put a pet of a chosen kind
 * into a free slot.
 */
import { PetRefusal } from '../../../assets/errorcodes/pets'
import {
  FANG,
  FOOD,
  GOLDEN_EGG,
  MORPH_POTION,
  PAW_CHARM,
  PET_COIN,
  SPECKLED_EGG,
  STAR_FRUIT,
} from '../../../assets/pets/goods'
import kinds from '../../../assets/tables/config_pets'
import { GameTestToolType } from '../../../src/declarations/cheats'
import { NONE, PetReqType as Type } from '../../../src/declarations/features/pets'
import { MoneyID } from '../../../src/declarations/money'
import type { Feature } from '../../game'
import type { Role } from '../../role'
import { tools } from '../../rules/account/tools'
import { type Good, give } from '../../rules/economy/goods'
import type { Ledger } from '../../rules/economy/ledger'
import { answerRequest, Refusal, refuse } from '../../rules/notices'
import { claimCodex, exchange, hatch, mergeOrMove, receive, sendToFight, unlock } from '../../rules/pets/collecting'
import { den, freeSlot, newPet, OPENS_AT } from '../../rules/pets/den'
import { tellDen } from '../../rules/pets/messages'
import { breakThrough, convert, levelBack, reroll, upgrade } from '../../rules/pets/raising'
import { addPetRequests, petRequests } from '../../rules/pets/requests'
import { Deed, onDeed } from '../../rules/progress/deeds'

/** Enough to try everything: some merges, a reroll, and levels beyond the first break-through. */
const WELCOME: Good[] = [
  [SPECKLED_EGG, 5],
  [GOLDEN_EGG, 1],
  [FOOD, 500],
  [PET_COIN, 300],
  [FANG, 2],
  [STAR_FRUIT, 6],
]

// This runs when the module is loaded, so the types are known before the first message arrives.
addPetRequests({
  [Type.PRT_BAG_UNLOCK]: unlock,
  [Type.PRT_PET_DRAW]: hatch,
  [Type.PRT_PET_COMPOSE]: mergeOrMove,
  [Type.PRT_PET_EXCHANGE]: exchange,
  [Type.PRT_PET_UPGRADE]: upgrade,
  [Type.PRT_PET_BREAK]: breakThrough,
  [Type.PRT_PET_RESET]: reroll,
  [Type.PRT_PET_FIGHT]: sendToFight,
  [Type.PRT_ILLUSTRATE_REWARD]: claimCodex,
  [Type.PRT_PET_REVERT]: levelBack,
  [Type.PRT_PET_CONVERT]: convert,
})

// The kind is checked before the slot, so an unknown id is refused as NotNow even when the nests
// are full.
tools.set(GameTestToolType.GTTT_GET_PET, (role, id) => {
  const slot = freeSlot(role)
  if (!kinds[id]) refuse(role, Refusal.NotNow)
  else if (slot === NONE) refuse(role, PetRefusal.NestsFull)
  else receive(role, slot, newPet(id))
})

/**
 * Both the login and each new level call this. The flag in the den keeps the goods from being
 * given again, and a role below the opening level is left unmarked, so that its welcome can still
 * come.
 */
function welcome(role: Role): void {
  if (role.level < OPENS_AT || den(role).isWelcomed) return
  den(role).isWelcomed = true
  give(role, WELCOME, '', false)
}

onDeed((role, deed) => {
  if (deed === Deed.ReachLevel) welcome(role)
})

const pets: Feature = game => {
  // A role that is already high enough gets its welcome here, without waiting for another level.
  // The den is told first, as it stood before the gift.
  game.onEnter(role => {
    tellDen(role)
    welcome(role)
  })
  game.on(2250, (role, message) => {
    // The first integer is the type; the other three go to the request as they are.
    const [type, ...params] = message.ReadFMT('iiii')
    answerRequest(role, OPENS_AT, petRequests.get(type), ...params)
  })
}
export default pets

/**
 * The welcome goods are pairs of id and number while the others are bare ids; the ledger takes
 * both. They stand under takes as well, since hatching and raising use them up.
 */
export const ledger: Ledger = {
  gives: [...WELCOME, PAW_CHARM, MoneyID.Gold],
  takes: [...WELCOME, PAW_CHARM, MORPH_POTION, MoneyID.Gold],
}
