/*
 * Connects the mount rules to the game: to logins, new days, the agenda and request 3150. The
 * number at the front of a request picks the rule from a table, and answerRequest gets it along
 * with the opening level and two parameters. While a player is connected, the agenda also reports
 * the food that the mounts gather. The ledger lists the goods that this feature gives, takes and
 * uses.
 */
import { herd, mountItem } from '../../../assets/mounts/herd'
import table from '../../../assets/tables/config_mount_view'
import { MountReqType as Type } from '../../../src/declarations/features/mounts'
import { MoneyID } from '../../../src/declarations/money'
import type { Feature } from '../../game'
import type { Role } from '../../role'
import type { Ledger } from '../../rules/economy/ledger'
import { buyCard, draw, tellCards, WELCOME } from '../../rules/mounts/cards'
import { advance, buySlot, collect, explore, release, ride, swallow, upgrade, wearSkin } from '../../rules/mounts/care'
import {
  FULL_STORE,
  gather,
  OPENS_AT,
  speedOf,
  stable,
  tellExplorers,
  tellMounts,
  tellSkins,
  tellStable,
} from '../../rules/mounts/stable'
import { answerRequest, type Request } from '../../rules/notices'

/**
 * The Record type makes the compiler demand an entry as soon as a request type is added.
 */
const requests: Record<Type, Request> = {
  [Type.MRT_RIDE]: ride,
  [Type.MRT_UPGRADE]: (role, ...params) => {
    const refusal = upgrade(role, ...params)
    // The mounts on offer grow with the level too.
    if (!refusal) tellCards(role)
    return refusal
  },
  [Type.MRT_BUY_POS]: buySlot,
  [Type.MRT_SELL]: release,
  [Type.MRT_EXPLORE]: explore,
  [Type.MRT_EXPLORE_GET]: collect,
  [Type.MRT_DRAW]: draw,
  [Type.MRT_DRAW_BUY]: buyCard,
  [Type.MRT_CHANGE_FACADE]: wearSkin,
  [Type.MRT_ADVANCE]: advance,
  [Type.ART_SWALLOW]: swallow,
}

/** How often a player hears of the food that has been gathered, in seconds. */
const REPORT = 60

/**
 * Gives the time of the next report, or 0 when none is due: the role is away, its store is full,
 * or nobody gathers. It counts from gatheredAt, so food last gathered at 1000 is reported at 1060.
 */
function nextReport(role: Role): number {
  if (!role.line) return 0
  const { gathered, gatheredAt } = stable(role)
  return gathered < FULL_STORE && speedOf(role) > 0 ? gatheredAt + REPORT : 0
}

const mounts: Feature = game => {
  // Of the messages sent here, this one also goes out when a new day begins; the four below belong
  // to the login.
  game.onEnterAndNewDay(tellStable)
  // Also below the opening level: the main screen draws no role before it knows the mounts.
  game.onEnter(role => {
    for (const tell of [tellSkins, tellMounts, tellExplorers, tellCards]) tell(role)
  })
  // The report sends what gather returns, so the player sees the same amount that the role has
  // stored.
  game.agenda.due(nextReport, role => role.push(3106, 'i', gather(role)))
  game.on(3150, (role, message) => {
    const [type, first, second] = message.ReadFMT('iii')
    answerRequest(role, OPENS_AT, requests[type as Type], first, second)
  })
}
export default mounts

const mountItems = Object.keys(herd).map(id => mountItem(Number(id)))
/**
 * Mount items stand on both sides. In the rows of mount_advance, the third column is the good that
 * an advance costs.
 */
export const ledger: Ledger = {
  gives: [...WELCOME, ...mountItems, table.mount_draw_item_info[0]],
  takes: [
    ...mountItems,
    MoneyID.Coin,
    MoneyID.Gold,
    table.food_item_id,
    table.mount_buy_item_id,
    ...table.mount_advance.map(([, , cost]) => cost),
  ],
  uses: table.mount_facade_info.map(([, item_id]) => item_id),
}
