/*
 * Turns a role's state in a league into client messages and changes nothing itself. Callers alter
 * the entrant first and call these functions afterwards, since the values are read at the moment
 * of the call. Protection and cooldown leave as the time that remains, while an attack keeps its
 * stored time. Most messages go to the role they describe, but a change of protection goes to the
 * others who have that role on their screens.
 */
import { NO_AREA, NO_OPPONENT, type RecordChange } from '../../../src/declarations/features/arena'
import type { Protocal } from '../../../src/net/Protocal'
import { StructSize } from '../../../src/net/StructSize'
import { now } from '../../clock'
import type { Role } from '../../role'
import { AREA } from '../../world'
import { idOf, publicName } from '../social/names'
import { placeIn } from '../social/ranks'
import { type Attack, cross, type League } from './leagues'

/**
 * Twelve fields, `s64` being one: a filled row and `NOBODY` must both keep this count and order.
 */
const OPPONENT = 'ihhis64cchiiii'
const NOBODY = [NO_OPPONENT, 0, 0, 0, '', 0, 0, 0, 0, 0, 0, 0]

/**
 * Stops at zero: a time of 1000 gives 60 at 940 and 0 at 1010.
 */
const secondsTo = (time: number) => Math.max(0, time - now())
/**
 * The duels also use this as a condition, where 0 means that the role can be attacked.
 */
export const protectionOf = (role: Role, league: League): number => secondsTo(league.entrant(role).protectedUntil)

export function tellScore(role: Role, league: League): void {
  role.push(4601, 'ii', league.flag, league.entrant(role).score)
}

export function tellPlace(role: Role, league: League): void {
  // Sent counting from zero: place 1 goes out as 0.
  role.push(league.messages.place, 'i', placeIn(role, league.rank) - 1)
}

export function tellCooldown(role: Role, league: League): void {
  role.push(4602, 'ii', league.flag, secondsTo(league.entrant(role).refreshAt))
}

/** An opponent's index is its id, which still names it when the ranks have moved. */
export function tellOpponents(role: Role, league: League): void {
  // The message has no count, so all slots are written, and those without an opponent are filled
  // with `NOBODY`.
  role.push(league.messages.opponents, message => {
    for (let slot = 0; slot < StructSize.MAX_ARENA_CHALLENGE_NUM; slot++) {
      const other = role.game.roleById(league.entrant(role).opponents[slot] ?? NO_OPPONENT)
      const looks = other && [other.id, ...idOf(other), publicName(other), other.profession, other.avatar, other.level]
      const row = looks && [...looks, protectionOf(other, league), league.entrant(other).score, 0, 0]
      message.WriteFMT(OPPONENT, row ?? NOBODY)
    }
  })
}

/** To all who have the role before them, as an opponent or in a record. */
export function tellProtection(role: Role, league: League): void {
  for (const viewer of role.game.online()) {
    const { opponents, attacks } = league.entrant(viewer)
    if (!opponents.includes(role.id) && !attacks.some(({ attacker }) => attacker === role.id)) continue
    viewer.push(league.messages.protection, 'hhii', ...idOf(role), protectionOf(role, league))
  }
}

/**
 * `role` serves only to reach the game. Both writes together make one record, so nothing may come
 * between them.
 */
function writeAttack(message: Protocal, role: Role, { attacker, time, change, isHeld, isAvenged }: Attack): void {
  const other = role.game.roleById(attacker)!
  message.WriteFMT('hhis64hhI', [...idOf(other), publicName(other), other.level, change, time])
  message.WriteFMT('hhhh', [Number(isHeld), Number(isAvenged), other.avatar, other.profession])
}

export function tellAttacks(role: Role, league: League): void {
  const { attacks } = league.entrant(role)
  role.push(4603, message => {
    message.WriteFMT('hh', [league.flag, attacks.length])
    for (const attack of attacks) writeAttack(message, role, attack)
  })
  // Records have no field for protection, so attackers who are protected now follow in a second
  // message, which is left out when there are none.
  const resting = attacks.map(({ attacker }) => role.game.roleById(attacker)!).filter(one => protectionOf(one, league))
  if (!resting.length) return
  role.push(league.messages.protections, message => {
    message.WriteFMT('i', [resting.length])
    for (const other of resting) message.WriteFMT('hhii', [...idOf(other), protectionOf(other, league)])
  })
}

export function tellAttack(role: Role, league: League, change: RecordChange, attack: Attack): void {
  role.push(4604, message => {
    message.WriteFMT('hh', [league.flag, change])
    writeAttack(message, role, attack)
  })
}

export function tellPrizes(role: Role, league: League): void {
  const { prizes } = league.entrant(role)
  // The client reads the states across servers only where it knows an area for them.
  if (league === cross)
    for (const [type, { place }] of prizes.entries()) role.push(15240 + type, 'i', place ? AREA : NO_AREA)
  // The format has room for exactly two states, in the order of `league.periods`.
  role.push(4600, 'ihh', league.flag, ...prizes.map(({ state }) => state))
}
