/*
 * Connects the hunting rules to a running game. While the module loads, a map shared with the
 * rules gets one handler per operation; message 3200 later looks its first number up there and
 * passes the other three on. Entering the game sends the player the stored state, and the agenda
 * runs two timed jobs at moments read from each role. The exported ledger lists the items that
 * hunting gives, takes and uses.
 */
import { baits } from '../../../assets/hunting/baits'
import animals from '../../../assets/tables/config_huntinganimals'
import table from '../../../assets/tables/minigame/pet/config_pet'
import { GameTestToolType } from '../../../src/declarations/cheats'
import { COMMON_FOOD_ID, HUNTING_OPT_TYPE as Op } from '../../../src/declarations/features/hunting'
import type { Feature } from '../../game'
import { tools } from '../../rules/account/tools'
import type { Ledger } from '../../rules/economy/ledger'
import {
  changeSetting,
  chooseBait,
  hunt,
  hunter,
  sellCatch,
  tellBait,
  tellCatch,
  tellSettings,
  trap,
} from '../../rules/hunting/catch'
import { goToGround, tellGrounds, unlockGround } from '../../rules/hunting/grounds'
import { huntingRequests, OPENS_AT, purse, recover, tellHuntingAttrs, tellValues } from '../../rules/hunting/hunter'
import {
  finishBuild,
  hurryBuild,
  keepCatch,
  room,
  sellKept,
  tellKept,
  tellRoom,
  upgradeRoom,
} from '../../rules/hunting/room'
import { isBeastWaiting, tame } from '../../rules/lodge/beasts'
import { answerRequest } from '../../rules/notices'

huntingRequests
  .set(Op.OT_HUNT_UPGRADE, unlockGround)
  .set(Op.OT_HUNT_CHANGE, goToGround)
  .set(Op.OT_BAIT_CHANGE, chooseBait)
  .set(Op.OT_HUNTING_SETTING, changeSetting)
  .set(Op.OT_CATCH_ANIMAL, hunt)
  // A rare beast has no price: one that automatic hunting passes on is tamed, not lost.
  .set(Op.OT_SELL_ANIMAL, (role, ...params) => (isBeastWaiting(role) ? tame : sellCatch)(role, ...params))
  .set(Op.OT_PUT_ON_ANIMAL, keepCatch)
  .set(Op.OT_TAKE_OFF_ANIMAL, sellKept)
  .set(Op.OT_ANIMAL_ROOM_UPGRADE, upgradeRoom)
  .set(Op.OT_ANIMAL_ROOM_UPGRADE_SPEED_UP, hurryBuild)

// Does nothing for an id without a row in the animal table, or while a catch still waits for the
// player's choice, so no second animal is trapped on top of an undecided one.
tools.set(GameTestToolType.GTTT_GET_HUNTING_ANIMAL, (role, id) => {
  if (animals[id] && !hunter(role).pending) trap(role, id)
})

const hunting: Feature = game => {
  game.onEnter(role => {
    for (const tell of [tellValues, tellGrounds, tellRoom, tellKept, tellHuntingAttrs, tellSettings, tellBait])
      tell(role)
    // An animal that was caught before the line broke still waits.
    if (hunter(role).pending) tellCatch(role)
  })
  game.agenda.due(role => purse(role).recoverAt, recover)
  game.agenda.due(role => room(role).builtAt, finishBuild)
  game.on(3200, (role, message) => {
    // An operation without a handler makes `get` return undefined, and answerRequest receives that
    // as it is.
    const [op, ...params] = message.ReadFMT('iiii')
    answerRequest(role, OPENS_AT, huntingRequests.get(op), ...params)
  })
}
export default hunting

/**
 * The common food is left out of the baits under `takes` and stands under `uses` instead.
 * Object.keys returns strings, so the ids become numbers before the strict comparison.
 */
export const ledger: Ledger = {
  gives: [table.energy_item_id, table.coin_item_id, table.rate_item_id],
  takes: [
    table.energy_item_id,
    table.coin_item_id,
    table.gold_id,
    table.animal_room.upgrade_speed_up_consume[0],
    ...Object.keys(baits)
      .map(Number)
      .filter(id => id !== COMMON_FOOD_ID),
  ],
  uses: [COMMON_FOOD_ID],
}
