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

/** The lowest stay there, within the reach of whoever joins later. */
const LOWEST = 5
/** Above 1, most of them stand in the lower levels, where a player spends the first days. */
const CROWDING = 2
/** The best are at this level on the first day, somewhat ahead of a keen player. Later days bring less and less. */
const FIRST_BEST = 35
const PACE = 0.4
const CEILING = 140

/** One in so many keeps the hero's face; the others show a picture of their own. */
const BARE_FACED = 5

const countOn = (server: number) => (server === SERVER ? AT_HOME : ELSEWHERE)

/** The other players of a server, from the lowest to the highest as they began. */
export const botsOf = (game: Game, server = SERVER): Role[] =>
  [...game.everyRole()].filter(role => role.isBot && role.server === server)

/** The level of the best of all servers. */
export const bestLevel = (game: Game): number =>
  Math.max(0, ...[...game.everyRole()].map(role => (role.isBot ? role.level : 0)))

/** The rich role stands in every world. Others hear of it once it has been played, or once they have come as far. */
export const isKnown = (role: Role): boolean => !role.rich || role.level <= bestLevel(role.game)

const bestToday = (game: Game) =>
  Math.max(bestLevel(game), Math.min(CEILING, Math.round(FIRST_BEST * serverDay(game) ** PACE)))

const levelAt = (place: number, server: number, best: number) =>
  Math.round(LOWEST + (best - LOWEST) * (place / (countOn(server) - 1)) ** CROWDING)

/** Nobody plays alone: a server gets its other players when it is first needed. */
export function populate(game: Game, server: number): void {
  const best = bestToday(game)
  for (let place = botsOf(game, server).length; place < countOn(server); place++) {
    const bot = game.createRole(`${BOT_ACCOUNT}${place}`, nameAt([...game.everyRole()].length), server)
    bot.profession = Math.round(luck('profession', bot.id)())
    if (place % BARE_FACED) bot.avatar = Global.CustomAvaterMin
    bot.level = levelAt(place, server, best)
  }
}

/** They have played since yesterday, or keep up with a player. */
export function growBots(game: Game, best = bestToday(game)): void {
  for (const bot of game.everyRole()) {
    if (!bot.isBot) continue
    const level = levelAt(Number(bot.account.slice(BOT_ACCOUNT.length)), bot.server, best)
    if (level <= bot.level) continue
    bot.level = level
    regrow(bot)
    forgetAttributes(bot)
  }
}
