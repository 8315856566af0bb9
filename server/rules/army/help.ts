/*
 * Handles requests for help with a box upgrade. askForHelp checks a player's request and
 * postRequest stores it in the army, one for each asker. help adds a helper, tells the army and
 * shortens a player's upgrade. Requests aren't deleted here when an upgrade ends: requestsIn
 * filters them by isRunning whenever they are read.
 */
import { ArmyNews, ArmyRefusal } from '../../../assets/errorcodes/army'
import table from '../../../assets/tables/config_army'
import { StructSize } from '../../../src/net/StructSize'
import { HOUR } from '../../calendar'
import { now } from '../../clock'
import type { Game } from '../../game'
import type { Role } from '../../role'
import { shortenUpgrade } from '../hero/box-upgrade'
import { boxes } from '../hero/boxes'
import { inform, Refusal } from '../notices'
import { Deed, did } from '../progress/deeds'
import { perDay } from '../schedule/days'
import { idOf, publicName } from '../social/names'
import { type Army, type HelpRequest, MOST_MEMBERS } from './armies'
import { listOf, tellArmy } from './messages'

/** So long the upgrades of the other players take. */
const BOT_UPGRADE = 2 * HOUR
/**
 * The format of what faceOf returns; the two have to change together.
 */
const FACE = 'hhis64hcc'

const today = perDay('army.help', () => ({ asked: 0 }))

const faceOf = (role: Role) => [...idOf(role), publicName(role), role.level, role.profession, role.avatar]

function isRunning(asker: Role, { time, boxLevel }: HelpRequest): boolean {
  if (asker.isBot) return now() < time + BOT_UPGRADE
  // The level stored with the request ties it to one upgrade. A request made at level 5 is over
  // once the box is at level 6, even if the next upgrade is running by then.
  return boxes(asker).upgradeEnd > 0 && boxes(asker).level === boxLevel
}

/** The requests whose upgrades still run. */
export const requestsIn = (game: Game, army: Army): [asker: Role, request: HelpRequest][] =>
  [...army.requests]
    .map(([id, request]): [Role, HelpRequest] => [game.roleById(id)!, request])
    .filter(entry => isRunning(...entry))

export const tellAsked = (role: Role): void => role.push(2718, 'i', today(role).asked)

export function tellRequests(role: Role, army: Army): void {
  const { game } = role
  const requests = requestsIn(game, army)
  role.push(12017, message => {
    listOf(requests, `${FACE}Ii`, ([asker, { time, helpers }]) => [...faceOf(asker), time, helpers.length])(message)
    // Empty slots fill the list up to MOST_MEMBERS. One is as long as a record: 2+2+4+64+2+1+1+4+4
    // = 84 bytes. The helpers follow in one row, in the order of the requests, and each record's
    // count tells how many belong to it.
    for (let slot = requests.length; slot < MOST_MEMBERS; slot++) message.WriteFMT('s84', [''])
    for (const id of requests.flatMap(([, { helpers }]) => helpers)) message.WriteFMT(FACE, faceOf(game.roleById(id)!))
  })
}

function tellRequest(asker: Role, army: Army, { time, helpers }: HelpRequest): void {
  tellArmy(asker.game, army, 12018, message => {
    message.WriteFMT('hhiI', [...idOf(asker), time])
    listOf(helpers, FACE, id => faceOf(asker.game.roleById(id)!))(message)
  })
}

export function postRequest(asker: Role, army: Army): void {
  const request = { time: now(), boxLevel: boxes(asker).level, helpers: [] }
  // Replaces the asker's earlier request, so the helpers start from none again.
  army.requests.set(asker.id, request)
  tellRequest(asker, army, request)
}

export function askForHelp(role: Role, army: Army): number | undefined {
  if (today(role).asked >= table.send_box_assist_count) return Refusal.NoAttempts
  if (!boxes(role).upgradeEnd) return ArmyRefusal.NoUpgrade
  // Counted after both refusals, so a request that fails costs no attempt.
  today(role).asked++
  tellAsked(role)
  postRequest(role, army)
  inform(role, ArmyNews.HelpAsked)
  return undefined
}

export function help(helper: Role, army: Army, askerId: number): number | undefined {
  const [asker, request] = requestsIn(helper.game, army).find(([{ id }]) => id === askerId) ?? []
  if (!asker || !request || request.helpers.length >= StructSize.MAX_ARMY_ASSIST_NUM) {
    // The helper acted on a list that is out of date, so it gets the present one along with the
    // refusal.
    tellRequests(helper, army)
    return ArmyRefusal.NoHelpNeeded
  }
  if (asker === helper) return Refusal.NotNow
  if (request.helpers.includes(helper.id)) return ArmyRefusal.HasHelped
  // Has to come before tellRequest, which sends the helpers as they stand in the request.
  request.helpers.push(helper.id)
  tellRequest(asker, army, request)
  if (!asker.isBot) shortenUpgrade(asker, table.box_assist_time)
  // Counts towards the helper's star task, among other things that listen to deeds.
  if (!helper.isBot) did(helper, Deed.HelpWithBox)
  return undefined
}
