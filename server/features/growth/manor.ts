/*
 * Connects the manor rules to a running game. Message 4060 picks an operation from a table, 4061
 * moves workers to or from a cart, 9583 opens a yard for a look and 9584 shows the log. Between
 * requests the agenda brings arrivals, new carts and raids at moments read from each role. Both
 * messages about a yard name its owner in the same three leading numbers, read by one shared
 * function.
 */
import { CartRefusal } from '../../../assets/errorcodes/manor'
import { GRAIN, STONE, SURPRISES, WOOD, WORKER } from '../../../assets/manor/goods'
import table from '../../../assets/tables/minigame/manor/config_manor'
import { ManorOptType as Type } from '../../../src/declarations/features/manor'
import { MoneyID } from '../../../src/declarations/money'
import type { Protocal } from '../../../src/net/Protocal'
import type { Feature } from '../../game'
import type { Role } from '../../role'
import type { Ledger } from '../../rules/economy/ledger'
import { arrive, claimGoods, nextArrival, sendWorkers } from '../../rules/manor/contests'
import { claimLandReward, grantEarned, seeFacade, unlockFacade, unlockLand } from '../../rules/manor/farm'
import { buyWorker, fightBoss, OPENS_AT, upgradeBuilding, upgradeManor } from '../../rules/manor/household'
import { enliven, expectRaid, findNear, hasManor, provoke, raid, searchNear } from '../../rules/manor/neighbors'
import { claimFreePool, tellPool } from '../../rules/manor/pools'
import { openYard, refreshCarts, restock } from '../../rules/manor/supply'
import {
  showLog,
  tellCarts,
  tellEnemies,
  tellJobs,
  tellManor,
  tellNear,
  tellUnseen,
  tellWaiting,
  yard,
} from '../../rules/manor/yard'
import { answerRequest, type Request } from '../../rules/notices'

/**
 * A type without an entry gives undefined, which answerRequest receives in place of a handler.
 */
const requests: Partial<Record<Type, Request>> = {
  [Type.OT_MANOR_UPGRADE]: upgradeManor,
  [Type.OT_BUY_WORKER]: buyWorker,
  [Type.OT_REFRESH_ALL_RESOURCE]: refreshCarts,
  [Type.OT_SEARCH_NEAR_USER]: searchNear,
  [Type.OT_BOSS_CHALLENGE]: fightBoss,
  // A higher building can earn farm facades, so they are granted right after the upgrade, but not
  // when it was refused.
  [Type.OT_BUILDING_UPGRADE]: (role, ...params) => {
    const refusal = upgradeBuilding(role, ...params)
    if (!refusal) grantEarned(role)
    return refusal
  },
  [Type.OT_COLLECT_REWARD]: claimGoods,
  [Type.OT_TREASURE_POOL_FREE]: claimFreePool,
  [Type.OT_FARM_LAND_UNLOCK]: unlockLand,
  [Type.OT_FARM_ALL_UNLOCK_REWARD]: claimLandReward,
  [Type.OT_FARM_PARTS_FACADE_UNLOCK]: unlockFacade,
  [Type.OT_FARM_PARTS_FACADE_CHECK]: seeFacade,
}

/**
 * Gives undefined when the id is unknown, when that role has no manor, or when the server sent
 * differs from the owner's or from the caller's. It takes three numbers off the message, so
 * whatever the caller reads next starts behind them.
 */
function readOwner(role: Role, message: Protocal): Role | undefined {
  const [, server, id] = message.ReadFMT('hhi')
  const owner = role.game.roleById(id)
  return owner && hasManor(owner) && server === owner.server && server === role.server ? owner : undefined
}

const manor: Feature = game => {
  // The yard is opened before `isDealt` is read, so carts dealt by that very call already count
  // when a raid is planned.
  game.onEnter(role => {
    if (role.isSeasoned) openYard(role)
    if (yard(role).isDealt) expectRaid(role)
  })
  game.onEnterAndNewDay(tellManor)
  game.onEnter(role => {
    for (const tell of [tellNear, tellEnemies, tellJobs, tellWaiting, tellPool, tellUnseen]) tell(role)
  })
  game.agenda.due(nextArrival, arrive)
  game.agenda.due(role => yard(role).nextCartAt, restock)
  game.agenda.due(role => yard(role).nextRaidAt, raid)

  game.on(4060, (role, message) => {
    const [type, ...params] = message.ReadFMT('iiii')
    answerRequest(role, OPENS_AT, requests[type as Type], ...params)
  })
  game.on(4061, (role, message) => {
    const owner = readOwner(role, message)
    // Must follow readOwner, which leaves the message just before these two numbers. They are read
    // even when no owner was found.
    const [key, change] = message.ReadFMT('ii')
    // An owner that cannot be found is answered as a cart that is gone, so the player still gets a
    // reply.
    const send = () => (owner ? sendWorkers(role, owner, key, change) : CartRefusal.Gone)
    // A bot is provoked only by a request that went through and that added workers; calling them
    // back does not stir it.
    if (answerRequest(role, OPENS_AT, send) && owner?.isBot && change > 0) provoke(owner, key)
  })
  game.on(9583, (role, message) => {
    const owner = readOwner(role, message)
    if (!owner || !hasManor(role)) return
    // The bot is set to work before its carts are told, so the player's first look already shows
    // what it does.
    if (owner.isBot) enliven(owner)
    tellCarts(role, owner)
    // The first look into the yard brings the neighbors.
    if (!yard(role).near.length) findNear(role)
    expectRaid(role)
  })
  game.on(9584, showLog)
}
export default manor

/**
 * A refresh row without an item contributes an empty list, which flatMap drops. The boss rewards
 * stand in the fourth column of their rows.
 */
export const ledger: Ledger = {
  gives: [
    ...table.refresh_resource_info.flatMap(([, item]) => item || []),
    ...table.manor_boss_info.flatMap(([, , , rewards]) => rewards),
    ...SURPRISES,
    WORKER,
  ],
  takes: [WOOD, STONE, GRAIN, MoneyID.Gold],
  uses: [WORKER],
}
