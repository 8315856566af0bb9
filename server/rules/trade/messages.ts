import { LAST_CALL } from '../../../assets/trade/events'
import { ROUND_SECONDS, ROUNDS } from '../../../assets/trade/rules'
import { InviteAttrType, NO_EVENT } from '../../../src/declarations/features/trade'
import { StructSize } from '../../../src/net/StructSize'
import type { Role } from '../../role'
import type { Team } from '../cross/matching'
import { idOf, publicName } from '../social/names'
import type { Round } from './market'
import { spaceOf, type Trader, usedSpaceOf } from './traders'

export interface Play {
  began: number
  /** From 0. */
  round: number
  rounds: Round[]
  traders: Trader[]
}

export type Standing = [id: number, fortune: number, tradedAt: number]

const NO_BONUS = [InviteAttrType.IAT_INVALID, 0, 0]

export const roundOf = ({ rounds, round }: Play): Round => rounds[round]!

/** Clients tell rounds apart by a counter that runs on from game to game. */
const firstRoundOf = ({ id }: Team<Play>) => id * ROUNDS

export function tellTeam(role: Role, team?: Team<Play>): void {
  if (team)
    role.push(15293, 'iiII', team.id, firstRoundOf(team), team.play.began, team.play.began + ROUNDS * ROUND_SECONDS)
  else role.push(15293, 'iiII', 0, 0, 0, 0)
}

export function tellRound(role: Role, team: Team<Play>): void {
  const { gossip, prices, ...round } = roundOf(team.play)
  const news = team.play.round === ROUNDS - 1 ? [LAST_CALL, ...round.news] : round.news
  const slots = Array.from({ length: StructSize.MAX_TRADE_ACTIVITY_EVENT_NUM }, (_, at) => news[at] ?? NO_EVENT)
  role.push(15291, message => {
    message.WriteFMT('iIcccchh', [firstRoundOf(team) + team.play.round, team.dueAt, ...slots, gossip, prices.size])
    for (const offer of prices) message.WriteFMT('ii', offer)
  })
}

export function tellAccount(role: Role, trader: Trader): void {
  const { coins, extensions, stock } = trader
  role.push(15294, message => {
    message.WriteFMT('iiihh', [coins, spaceOf(trader), usedSpaceOf(trader), extensions, stock.size])
    for (const [item, { total_price, num }] of stock) message.WriteFMT('iii', [item, total_price, num])
  })
}

export function tellStandings(role: Role, standings: Standing[], isEnd: boolean): void {
  role.push(15295, message => {
    message.WriteFMT('hh', [Number(isEnd), standings.length])
    for (const [id, fortune, tradedAt] of standings) {
      const other = role.game.roleById(id)!
      message.WriteFMT('hhis64', [...idOf(other), publicName(other)])
      message.WriteFMT('HHiiI', [other.profession, other.avatar, other.level, fortune, tradedAt])
      message.WriteFMT('hhihhi', [...NO_BONUS, ...NO_BONUS])
    }
  })
}
