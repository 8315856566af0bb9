import { TradeRefusal } from '../../../assets/errorcodes/trade'
import { levelOf } from '../../../assets/tables/config_icons'
import table from '../../../assets/tables/config_trade'
import { TRADERS } from '../../../assets/trade/rules'
import { ChangeType, CrossOptType, OptType, TaskType, TRADE_RUNNING } from '../../../src/declarations/features/trade'
import { IconType } from '../../../src/declarations/IconType'
import { MoneyID } from '../../../src/declarations/money'
import { dayOf, nextDay, timeOfDay } from '../../calendar'
import { now } from '../../clock'
import type { Feature, Game } from '../../game'
import { luck } from '../../random'
import { grown, perRole, type Role } from '../../role'
import { Matching, type Team } from '../../rules/cross/matching'
import { gameTasks } from '../../rules/cross/tasks'
import { addStore, give } from '../../rules/economy/goods'
import type { Ledger } from '../../rules/economy/ledger'
import { Refusal, refuse } from '../../rules/notices'
import { Deed, did } from '../../rules/progress/deeds'
import { perDay, serverDay } from '../../rules/schedule/days'
import { drawMarket } from '../../rules/trade/market'
import {
  type Play,
  roundOf,
  type Standing,
  tellAccount,
  tellRound,
  tellStandings,
  tellTeam,
} from '../../rules/trade/messages'
import { playRival } from '../../rules/trade/rivals'
import { buy, extend, fortuneOf, newTrader, sell, type Trader } from '../../rules/trade/traders'

const LEVEL = levelOf(IconType.Trade)
const MOST_FIRST_MEDALS = 5000

/** `result`: of the last game, and `isResultDue` while its player was away at its end and hasn't heard of it. */
const merchant = perRole('trade', role => ({
  medals: grown(role, LEVEL, MOST_FIRST_MEDALS),
  result: [] as Standing[],
  isResultDue: false,
}))
const today = perDay('trade.day', () => ({ joins: 0 }))

const tellChange = (role: Role, kind: ChangeType, first: number, second = 0) =>
  role.push(1625, 'iiii', kind, first, second, 0)

const tasks = gameTasks('trade', table.main_task_info, (role, index, { level, progress, status }) => {
  tellChange(role, ChangeType.CT_MAIN_TASK_DATA, index, progress)
  tellChange(role, ChangeType.CT_MAIN_TASK_LEVEL, index, level)
  tellChange(role, ChangeType.CT_MAIN_TASK_STATUS, index, status)
})

function addMedals(role: Role, num: number): void {
  merchant(role).medals += num
  tellChange(role, ChangeType.CT_TRADE_MEDAL, merchant(role).medals)
}
addStore(MoneyID.TradeMedal, {
  count: role => merchant(role).medals,
  add: addMedals,
  take: (role, num) => addMedals(role, -num),
})

export const matching: Matching<Play> = new Matching('trade', {
  size: TRADERS,
  level: LEVEL,
  wait: table.match_time,
  begin(members, _mode, random) {
    const play = { began: now(), round: 0, rounds: drawMarket(random), traders: members.map(({ id }) => newTrader(id)) }
    letRivalsTrade(members, play)
    return { play, dueAt: now() + table.round_time_out }
  },
  seated(role, team) {
    tellChange(role, ChangeType.CT_JOIN_ACTIVITY_COUNT, ++today(role).joins)
    tasks.count(role, TaskType.TT_JOIN_ACTIVITY_COUNT)
    did(role, Deed.JoinTrade)
    tellGame(role, team)
  },
  step(team, game) {
    if (team.play.round + 1 < team.play.rounds.length) nextRound(team, game)
    else finish(team, game)
  },
})

const traderOf = (role: Role, { traders }: Play): Trader => traders.find(({ id }) => id === role.id)!

function letRivalsTrade(members: Role[], play: Play): void {
  for (const rival of members.filter(role => role.isBot)) {
    playRival(traderOf(rival, play), roundOf(play), luck('trade.rival', rival.id, now()))
  }
}

/** In the order in which the client shows them: of two equal fortunes the later made leads. */
const standingsOf = (play: Play): Standing[] =>
  play.traders
    .map((trader): Standing => [trader.id, fortuneOf(trader, roundOf(play)), trader.tradedAt])
    .sort((a, b) => b[1] - a[1] || b[2] - a[2])

function nextRound(team: Team<Play>, game: Game): void {
  team.play.round++
  team.dueAt += table.round_time_out
  letRivalsTrade(matching.membersOf(game, team), team.play)
  for (const role of matching.playersOf(game, team)) tellMarket(role, team)
}

function finish(team: Team<Play>, game: Game): void {
  matching.disband(game, team)
  const result = standingsOf(team.play)
  for (const role of matching.playersOf(game, team)) {
    const index = result.findIndex(([id]) => id === role.id)
    const fortune = result[index]![1]
    Object.assign(merchant(role), { result, isResultDue: true })
    give(role, table.rank_reward.find(([bound]) => bound > index)?.[1] ?? [], 'trade', false)
    tasks.count(role, TaskType.TT_TOTAL_GET_TRADE_COIN, fortune)
    tasks.reach(role, TaskType.TT_SINGLE_ACTIVITY_GET_TRADE_COIN, fortune)
    tasks.count(role, TaskType.TT_ACTIVITY_RANK, 1, lastPlace => index < lastPlace)
    tellGame(role)
  }
}

const tellWaiting = (role: Role) => role.push(15292, 'I', matching.waitingSince(role))

function tellMarket(role: Role, team: Team<Play>): void {
  tellRound(role, team)
  tellAccount(role, traderOf(role, team.play))
}

/** Leads a player to where the game stands: the queue, the floor or a result not heard of yet. */
function tellGame(role: Role, team = matching.teamOf(role)): void {
  const own = merchant(role)
  if (own.isResultDue && role.line) {
    own.isResultDue = false
    tellStandings(role, own.result, true)
  }
  tellTeam(role, team)
  tellWaiting(role)
  if (team) tellMarket(role, team)
}

function join(role: Role): TradeRefusal | undefined {
  if (role.level < LEVEL && serverDay(role.game) <= table.open_kaifu_day) return TradeRefusal.Locked
  if (today(role).joins >= table.max_join_count) return TradeRefusal.NoGamesLeft
  matching.join(role)
  tellWaiting(role)
}

/** Goods are named by their place in the last message that listed them. */
function deal(role: Role, kind: CrossOptType, place: number, count: number): number | undefined {
  const play = matching.teamOf(role)?.play
  if (!play) return TradeRefusal.NotInGame
  const [trader, round] = [traderOf(role, play), roundOf(play)]
  const itemIn = (list: Map<number, unknown>) => [...list.keys()][place] ?? 0
  const deals: Partial<Record<CrossOptType, () => TradeRefusal | undefined>> = {
    [CrossOptType.COT_BUY_GOODS]: () => buy(trader, round, itemIn(round.prices), count),
    [CrossOptType.COT_SELL_GOODS]: () => sell(trader, round, itemIn(trader.stock), count),
    [CrossOptType.COT_BUY_STORAGE_SPACE]: () => extend(trader),
  }
  const refusal = deals[kind] ? deals[kind]() : Refusal.NotNow
  if (!refusal) tellAccount(role, trader)
  return refusal
}

const trade: Feature = game => {
  matching.open(game)
  // The market opens anew as soon as it closes.
  game.onEnterAndNewDay(role => {
    role.push(1626, 'ii', merchant(role).medals, today(role).joins)
    role.push(15290, 'iII', TRADE_RUNNING, timeOfDay(dayOf(now())), nextDay(now()))
  })
  game.onEnter(role => {
    tasks.tellAll(role, 1627)
    tellGame(role)
  })

  game.on(1658, (role, message) => {
    const [kind, index] = message.ReadFMT('ii')
    if (kind === OptType.OT_GET_MAIN_TASK_REWARD) return void tasks.claim(role, index)
    const refusal = kind === OptType.OT_JOIN_ACTIVITY ? join(role) : Refusal.NotNow
    if (refusal) refuse(role, refusal)
  })
  game.on(15280, (role, message) => {
    const [kind, place, count] = message.ReadFMT('iii')
    if (kind === CrossOptType.COT_CANCEL_MATCH) {
      matching.cancel(role)
      tellWaiting(role)
    } else if (kind === CrossOptType.COT_USER_RANK) {
      const play = matching.teamOf(role)?.play
      tellStandings(role, play ? standingsOf(play) : merchant(role).result, false)
    } else {
      const refusal = deal(role, kind, place, count)
      if (refusal) refuse(role, refusal)
    }
  })
}
export default trade

export const ledger: Ledger = { gives: [...table.rank_reward.flatMap(([, goods]) => goods), ...tasks.rewards] }
