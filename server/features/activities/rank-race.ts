/*
 * Runs the ranking races of a new server by connecting messages, logins, day changes and purchases
 * to the rules for standings, draws and tasks. The running theme decides everything: each request
 * first looks it up and hands it to the handler. Gifts are handled here, both the free ones asked
 * for by message and the paid ones coming from the charge plan, and both end in giveGift. The day
 * change closes a race and opens the next.
 */
import { themes } from '../../../assets/opening/races'
import { CHARGE_PLAN_TYPE } from '../../../src/declarations/charge'
import { DrawStep } from '../../../src/declarations/features/rank_race'
import { StructSize } from '../../../src/net/StructSize'
import type { Feature } from '../../game'
import type { Role } from '../../role'
import { addChargePlan, type Pack } from '../../rules/economy/charges'
import type { Ledger } from '../../rules/economy/ledger'
import { handOver, padded, plansFrom } from '../../rules/economy/offers'
import { answerRequest, Refusal } from '../../rules/notices'
import { buyTicketsBack, collect, draw, tellDraw, tellRecords } from '../../rules/rank-race/draw'
import { levelFor, REASON, runner, type Theme, themeOf } from '../../rules/rank-race/race'
import { claimTarget, finishRace, tellRace } from '../../rules/rank-race/standings'
import { claimTask, tellTasks } from '../../rules/rank-race/tasks'
import { serverDay } from '../../rules/schedule/days'

/**
 * Unlike the general requests these receive the running theme, so a handler need not ask whether
 * there is one.
 */
type Request = (role: Role, theme: Theme, value: number) => Refusal | undefined

const GIFTS = StructSize.MAX_KAIFU_RANK_GIFT_NUM
const FIRST_GIFT = CHARGE_PLAN_TYPE.CPT_KAIFU_RANK_GIFT

/** One race follows the other through a new server's days, and each pays its places by mail. */
const rankRace: Feature = game => {
  const requests: [number, Request][] = [
    [6374, claimTarget],
    [6375, takeFreeGift],
    [6377, claimTask],
    [6378, tellRecords],
  ]
  for (const [id, request] of requests) game.on(id, (role, message) => answer(role, request, message.ReadFMT('i')[0]))
  game.on(6376, (role, message) => {
    const [step] = message.ReadFMT('i')
    // Collecting does not pass through `answer` and so does not depend on a running theme. Any
    // other step is handed to draw.
    if (step === DrawStep.Collect) collect(role)
    else answer(role, draw, step)
  })
  game.onEnter(tell)
  game.onEnterAndNewDay(buyTicketsBack)
  game.agenda.eachDay(() => {
    // Compares yesterday's theme with today's. Within a race they are the same and nothing
    // happens. After the last race today has none, so that race is still finished and the players
    // are told.
    const ended = themeOf(game, serverDay(game) - 1)
    if (ended === themeOf(game)) return
    if (ended) finishRace(game, ended)
    for (const role of game.online()) tell(role)
  })
}
export default rankRace

const gifts = themes.flatMap(theme => theme[5])
const draws = themes.flatMap(([, , , , , , draw]) => (draw ? [draw] : []))

export const ledger: Ledger = {
  gives: [
    ...themes.flatMap(([, , , bands, targets, , , slots]) => [
      ...[...bands, ...slots.flat()].flatMap(([, rewards]) => rewards),
      ...targets.flatMap(([, , rewards]) => rewards),
    ]),
    ...gifts.flatMap(([, price, , rewards]) => (price ? [] : rewards)),
    ...draws.flatMap(([, , pool]) => pool.map(([id]) => id)),
  ],
  sells: gifts.flatMap(([, , , rewards]) => rewards),
  takes: draws.map(([, ticket]) => ticket),
}

function answer(role: Role, request: Request, value: number): void {
  const theme = themeOf(role.game)
  // Without a theme the request is undefined and the level 0. Otherwise the closure keeps the
  // theme found here, so the level check and the handler work with the same one.
  answerRequest(role, theme ? levelFor(theme) : 0, theme && (() => request(role, theme, value)))
}

function tell(role: Role): void {
  for (const part of [tellRace, tellGifts, tellDraw, tellTasks]) part(role)
}

// The plans are registered without contents, because what a plan number holds depends on the theme
// running when it is bought.
addChargePlan(plansFrom(FIRST_GIFT, padded([], GIFTS)), {
  mayBuy(role, { plan }) {
    const theme = themeOf(role.game)
    return !!theme && role.level >= levelFor(theme) && isLeft(role, theme, plan - FIRST_GIFT)
  },
  deliver: (role, pack) => giveGift(role, themeOf(role.game)!, pack.plan - FIRST_GIFT, pack),
})

/**
 * A gift never taken counts as 0, and an index unknown to the theme has a limit of 0, so 0 < 0
 * makes it unavailable.
 */
function isLeft(role: Role, theme: Theme, index: number): boolean {
  return (runner(role).gifts[index] ?? 0) < (theme[5][index]?.[2] ?? 0)
}

function takeFreeGift(role: Role, theme: Theme, plan: number): Refusal | undefined {
  const index = plan - FIRST_GIFT
  // Must be exactly 0: a paid gift has another price and an unknown one gives undefined, and both
  // are refused.
  if (theme[5][index]?.[1] !== 0) return Refusal.NotNow
  if (!isLeft(role, theme, index)) return Refusal.NoAttempts
  giveGift(role, theme, index)
}

function giveGift(role: Role, theme: Theme, index: number, pack?: Pack): void {
  const own = runner(role)
  // The stored list may be shorter than GIFTS, and raising a missing entry would give NaN.
  own.gifts = padded(own.gifts, GIFTS)
  own.gifts[index]!++
  // `pack` is present only for a purchase. A free gift is handed over without it.
  handOver(role, theme[5][index]![3], REASON, pack)
  tellGifts(role)
}

function tellGifts(role: Role): void {
  role.push(6402, 'c'.repeat(GIFTS), ...padded(runner(role).gifts, GIFTS))
}
