import { say } from '../../../assets/kit/recipe'
import { SystemNoticeSettingType } from '../../../src/declarations/notices'
import { type Game, perWorld } from '../../game'
import type { Role } from '../../role'
import type { Text } from '../account/languages'
import { capacityOf } from '../hero/attributes'
import { announce, roleToken } from './announcements'
import { isKnown } from './bots'
import { type Letter, sendMail } from './mail'

/** A value, or a value and a second one that decides among equals. Nothing: the role isn't ranked. */
export type Score = number | readonly [value: number, second: number] | undefined

export interface Rank {
  /** The number by which the client asks for it. */
  type: number
  /** One list for all servers, or one on each. */
  isCross: boolean
  /** A rank without it shows the list that `closeRank` left there. */
  scoreOf?: (role: Role) => Score
}

export interface Standing {
  role: Role
  value: number
  second: number
}

const ranks = new Map<string, Rank>()
const keyOf = (type: number, isCross: boolean) => `${isCross ? 'cross' : 'local'} ${type}`

const closed = perWorld('ranks', () => new Map<string, [id: number, value: number, second: number][]>())

function add(rank: Rank): Rank {
  const key = keyOf(rank.type, rank.isCross)
  if (ranks.has(key)) throw new Error(`Two features have the rank ${key}`)
  ranks.set(key, rank)
  return rank
}

/** A list on each server: `const tower = addRank(0, role => towers(role).best || undefined)`. */
export const addRank = (type: number, scoreOf?: Rank['scoreOf']): Rank => add({ type, isCross: false, scoreOf })
/** One list for all servers. */
export const addCrossRank = (type: number, scoreOf?: Rank['scoreOf']): Rank => add({ type, isCross: true, scoreOf })

export const findRank = (type: number, isCross = false): Rank | undefined => ranks.get(keyOf(type, isCross))

/** Of all servers, the best first; among equals the stronger, then the older role. */
function everyStanding(game: Game, { type, isCross, scoreOf }: Rank): Standing[] {
  if (!scoreOf) {
    const rows = closed(game).get(keyOf(type, isCross)) ?? []
    return rows.map(([id, value, second]) => ({ role: game.roleById(id)!, value, second }))
  }
  const rows = [...game.everyRole()].filter(isKnown).flatMap(role => {
    const score = scoreOf(role)
    if (score === undefined) return []
    const [value, second] = typeof score === 'number' ? [score, 0] : score
    return [{ role, value, second }]
  })
  return rows.sort((a, b) => b.value - a.value || b.second - a.second || capacityOf(b.role) - capacityOf(a.role))
}

/** The list as a role sees it, the best first. */
export const standings = (viewer: Role, rank: Rank): Standing[] =>
  everyStanding(viewer.game, rank).filter(({ role }) => rank.isCross || role.server === viewer.server)

/** From 1; 0: not ranked. */
export const placeIn = (role: Role, rank: Rank): number => standings(role, rank).findIndex(row => row.role === role) + 1

interface Closing {
  /** The rank that goes on showing the list as it is now, such as yesterday's. */
  keepAs?: Rank
  /** What a place, from 1, gets by mail. */
  reward?: (place: number, role: Role) => Letter | undefined
}

function announceWinner(role: Role, contest: Text): void {
  const who = roleToken(role)
  const { zh, tw, en } = typeof contest === 'string' ? say(contest, contest, contest) : contest
  const news = say(`${zh}：${who}夺得第一名！`, `${tw}：${who}奪得第一名！`, `${en}: ${who} takes first place!`)
  announce(role, SystemNoticeSettingType.SNST_RANK, news)
}

/** Ends a day, a week or a race. Call it from the agenda. */
export function closeRank(game: Game, rank: Rank, { keepAs, reward }: Closing): void {
  const rows = everyStanding(game, rank)
  if (keepAs) {
    closed(game).set(
      keyOf(keepAs.type, keepAs.isCross),
      rows.map(({ role, value, second }) => [role.id, value, second]),
    )
  }
  const places = new Map<number, number>()
  for (const { role } of rows) {
    const list = rank.isCross ? 0 : role.server
    const place = (places.get(list) ?? 0) + 1
    places.set(list, place)
    const letter = reward?.(place, role)
    if (letter) sendMail(role, letter)
    if (letter && place === 1) announceWinner(role, letter.title)
  }
}
