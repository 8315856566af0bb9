import { ArenaRefusal } from '../../../assets/errorcodes/arena'
import welfare from '../../../assets/tables/config_welfare'
import { ATTRIBUTE_FIELDS } from '../../../src/declarations/attributes'
import { FBType } from '../../../src/declarations/battle'
import { GetCoinBonus, GetFightReward, RecordChange, WithCoinBonus } from '../../../src/declarations/features/arena'
import { RandBuffType } from '../../../src/declarations/features/weekend'
import { CardType } from '../../../src/declarations/features/welfare'
import { StructSize } from '../../../src/net/StructSize'
import { HOUR, MINUTE } from '../../calendar'
import { now } from '../../clock'
import { drawSome, luck, pick } from '../../random'
import type { Role } from '../../role'
import { hasCard } from '../economy/cards'
import { give, takeAll } from '../economy/goods'
import { decide } from '../fights/combat'
import { fight } from '../fights/fight'
import { attributesOf, capacityOf } from '../hero/attributes'
import { sideOf } from '../hero/company'
import { Refusal } from '../notices'
import { Deed, did } from '../progress/deeds'
import { weekendPercent } from '../schedule/weekends'
import { idOf, publicName } from '../social/names'
import { standings } from '../social/ranks'
import { type Attack, type League, local } from './leagues'
import { protectionOf, tellAttack, tellAttacks, tellOpponents, tellProtection, tellScore } from './messages'

/** Opponents are drawn from so many of the nearest scores. */
const NEAR = 12
/** Real players within so many points are always among them. */
const NEIGHBOUR = 200
/** So many of the opponents have less than this share of the player's power: there is always a way up. */
const EASY_FIGHTS = 2
const BEATABLE = 0.95
const PROTECTION = MINUTE

/** A win between equals brings half of the stake; a lead of `SPREAD` points makes a win ten times as likely. */
const STAKE = 40
const SPREAD = 400
const LEAST_GAIN = 4
/** Losers drop less than winners gain, so that fighting pays. */
const LOSS_SHARE = 0.6
/** Results have no room for much more. */
const MOST_POINTS = 30_000

/** Others take notice of whoever fights: one comes soon, a few more in the hours after. */
const RAIDS = 3
const FIRST_RAID = 4 * MINUTE
const RAID_PAUSE = 5 * HOUR

const NO_ROBOT = -1
const ROB = ATTRIBUTE_FIELDS.indexOf('rob')

/** All others in the ranks, the nearest first. */
function rivalsOf(role: Role, league: League): Role[] {
  const distance = (other: Role) => Math.abs(league.entrant(other).score - league.entrant(role).score)
  const isNeighbour = (other: Role) => Number(!other.isBot && distance(other) <= NEIGHBOUR)
  return standings(role, league.rank)
    .map(row => row.role)
    .filter(other => other !== role)
    .sort((a, b) => isNeighbour(b) - isNeighbour(a) || distance(a) - distance(b))
}

const nearest = (role: Role, league: League): Role[] => rivalsOf(role, league).slice(0, NEAR)

const shuffled = (roles: Role[]): Role[] => drawSome(roles, roles.length, () => 1)

export function drawOpponents(role: Role, league: League): void {
  const near = shuffled(nearest(role, league))
  // Points say little of strength, and a fight is all but decided by it.
  const enough = BEATABLE * capacityOf(role)
  const weaker = rivalsOf(role, league).filter(other => capacityOf(other) < enough)
  const sure = shuffled(weaker.slice(0, 2 * EASY_FIGHTS)).slice(0, EASY_FIGHTS)
  league.entrant(role).opponents = [...new Set([...sure, ...near.filter(other => !other.isBot), ...near])]
    .slice(0, StructSize.MAX_ARENA_CHALLENGE_NUM)
    .sort((a, b) => league.entrant(b).score - league.entrant(a).score)
    .map(({ id }) => id)
}

/** Moves both scores, and gives the attacker's change and the defender's. */
function movePoints(attacker: Role, defender: Role, league: League, hasWon: boolean): [number, number] {
  const [winner, loser] = [league.entrant(hasWon ? attacker : defender), league.entrant(hasWon ? defender : attacker)]
  const worth = Math.max(LEAST_GAIN, Math.round(STAKE / (1 + 10 ** ((winner.score - loser.score) / SPREAD))))
  const gain = Math.min(worth, MOST_POINTS - winner.score)
  const loss = Math.min(Math.round(worth * LOSS_SHARE), loser.score)
  winner.score += gain
  loser.score -= loss
  return hasWon ? [gain, -loss] : [-loss, gain]
}

/** The client finds a record by its role, so a new attack takes the place of the attacker's last. */
function record(defender: Role, league: League, attack: Attack): void {
  const entrant = league.entrant(defender)
  const kept = entrant.attacks
    .filter(({ attacker }) => attacker !== attack.attacker)
    .slice(0, StructSize.MAX_ARENA_CHALLENGE_RECORD_NUM - 1)
  if (kept.length < entrant.attacks.length) {
    entrant.attacks = kept
    tellAttacks(defender, league)
  }
  entrant.attacks.unshift(attack)
  tellAttack(defender, league, RecordChange.Add, attack)
}

function endDefence(attacker: Role, defender: Role, league: League, isHeld: boolean, change: number): void {
  league.entrant(defender).protectedUntil = now() + PROTECTION
  if (!defender.isBot)
    record(defender, league, { attacker: attacker.id, time: now(), change, isHeld, isAvenged: false })
  tellScore(defender, league)
  tellProtection(defender, league)
}

function coinBonus(role: Role): number {
  const card = hasCard(role, CardType.CT_FOREVER) ? welfare.forever_card_info.arena_add_coin_percent : 0
  return GetCoinBonus(card, attributesOf(role)[ROB] ?? 0, weekendPercent(role.game, RandBuffType.RBT_ARENA))
}

/** The fight of a player for a ticket. Tells why it can't be. */
function duel(role: Role, other: Role, league: League, isRevenge: boolean): number | undefined {
  if (protectionOf(other, league)) return ArenaRefusal.Protected
  if (!takeAll(role, [[league.ticket, 1]], 'arena')) return Refusal.NoItems
  const me = league.entrant(role)
  let changes = [0, 0] as [mine: number, theirs: number]
  const { won } = fight(role, sideOf(other), {
    type: FBType.FT_ARENA,
    result: report => {
      changes = movePoints(role, other, league, report.won)
      const points = [me.score, league.entrant(other).score, ...changes]
      const looks = [other.level, other.avatar, other.profession, 0, NO_ROBOT]
      const end = [Number(isRevenge), Number(report.won), league.flag]
      return ['hhis64hhhhhcciicch', ...idOf(other), publicName(other), ...points, ...looks, ...end]
    },
  })
  give(
    role,
    WithCoinBonus(GetFightReward(league.fightRewards, me.score, won, isRevenge), coinBonus(role)),
    'arena',
    false,
  )
  tellScore(role, league)
  endDefence(role, other, league, !won, changes[1])
  if (won && !isRevenge) drawOpponents(role, league)
  if (me.opponents.length) tellOpponents(role, league)
  me.raidsLeft = RAIDS
  me.raidAt ||= now() + FIRST_RAID
  did(role, league.deeds.fight)
  if (won) did(role, league.deeds.win)
  if (league !== local) return undefined
  if (isRevenge) did(role, Deed.AvengeInArena)
  if (won) did(role, Deed.GainArenaScore, changes[0])
  did(role, Deed.ReachArenaScore, me.score)
  return undefined
}

export function challenge(role: Role, league: League, id: number): number | undefined {
  if (!league.entrant(role).opponents.includes(id)) return ArenaRefusal.NotOffered
  return duel(role, role.game.roleById(id)!, league, false)
}

export function avenge(role: Role, league: League, id: number): number | undefined {
  const attack = league.entrant(role).attacks.find(({ attacker }) => attacker === id)
  if (!attack || attack.isHeld || attack.isAvenged) return ArenaRefusal.NoRevenge
  const refusal = duel(role, role.game.roleById(id)!, league, true)
  if (refusal) return refusal
  attack.isAvenged = true
  tellAttack(role, league, RecordChange.Update, attack)
  return undefined
}

/** One of the other players attacks. */
export function raid(role: Role, league: League): void {
  const me = league.entrant(role)
  me.raidsLeft--
  me.raidAt = me.raidsLeft > 0 ? now() + RAID_PAUSE : 0
  const random = luck('arena raid', role.id, league.flag, now())
  const attacker = pick(
    nearest(role, league).filter(other => other.isBot),
    random,
  )
  if (!attacker || protectionOf(role, league)) return
  const { won } = decide(sideOf(attacker), sideOf(role), random)
  endDefence(attacker, role, league, !won, movePoints(attacker, role, league, won)[1])
}

/** The rich role's past: attacks held and lost, so that there is revenge to try. */
export function recallAttacks(role: Role, league: League): void {
  const attackers = nearest(role, league).filter(other => other.isBot)
  league.entrant(role).attacks = attackers.slice(0, NEAR / 2).map(({ id }, age) => {
    const isHeld = age % 2 === 1
    const change = (STAKE / 2 - age) * (isHeld ? 1 : -1)
    return { attacker: id, time: now() - FIRST_RAID - age * RAID_PAUSE, change, isHeld, isAvenged: false }
  })
}
