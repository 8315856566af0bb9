import { Global } from '../../../src/declarations/Global'
import type { Game } from '../../game'
import { luck } from '../../random'
import { BOT_ACCOUNT, type Role, regrow } from '../../role'
import { SERVER } from '../../world'
import { forgetAttributes } from '../hero/attributes'
import { serverDay } from '../schedule/days'
import { nameAt } from './local-names'

const AT_HOME = 60
const ELSEWHERE = 15

const LOWEST = 5
const HIGHEST = 100
/** Above 1, most of them stand in the lower levels, where a player spends the first days. */
const CROWDING = 2
/** Those who begin below this level stay there, within the reach of whoever joins later. */
const NEWCOMER = 8
/** Up to this level the pace rises, so that no gap opens above the newcomers. */
const KEEN = 40
/** Levels gained by the second day, by the keenest. Later days bring less and less. */
const PACE = 6
const CEILING = 140

/** One in so many keeps the hero's face; the others show a picture of their own. */
const BARE_FACED = 5

const countOn = (server: number) => (server === SERVER ? AT_HOME : ELSEWHERE)

/** The other players of a server, from the lowest to the highest as they began. */
export const botsOf = (game: Game, server = SERVER): Role[] =>
  [...game.everyRole()].filter(role => role.isBot && role.server === server)

function levelToday({ game, id, server }: Role, place: number): number {
  const first = LOWEST + (HIGHEST - LOWEST) * (place / (countOn(server) - 1)) ** CROWDING
  const keenness = Math.min(1, Math.max(0, (first - NEWCOMER) / (KEEN - NEWCOMER)))
  const pace = (keenness * PACE * (1 + luck('pace', id)())) / 2
  return Math.min(CEILING, Math.round(first + pace * Math.sqrt(Math.max(0, serverDay(game) - 1))))
}

/** Nobody plays alone: a server gets its other players when it is first needed. */
export function populate(game: Game, server: number): void {
  for (let place = botsOf(game, server).length; place < countOn(server); place++) {
    const bot = game.createRole(`${BOT_ACCOUNT}${place}`, nameAt([...game.everyRole()].length), server)
    bot.profession = Math.round(luck('profession', bot.id)())
    if (place % BARE_FACED) bot.avatar = Global.CustomAvaterMin
    bot.level = levelToday(bot, place)
  }
}

/** They have played since yesterday. */
export function growBots(game: Game): void {
  for (const bot of game.everyRole()) {
    if (!bot.isBot) continue
    const level = levelToday(bot, Number(bot.account.slice(BOT_ACCOUNT.length)))
    if (level <= bot.level) continue
    bot.level = level
    regrow(bot)
    forgetAttributes(bot)
  }
}
