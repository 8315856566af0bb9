/*
 * Connects the arena's client messages and timed events to the rules for both leagues. Requests
 * pass through answer, which finds the league by its flag, checks level and opening, and sends
 * back the refusal that a handler returns. The agenda closes each day at a fixed hour and sends
 * raids when an entrant's time comes. Only the cross league has tickets that are filled up and
 * sold here, and both are counted per role and day.
 */
import { ArenaRefusal } from '../../../assets/errorcodes/arena'
import table from '../../../assets/tables/minigame/config_arena'
import { MoneyID } from '../../../src/declarations/money'
import { now } from '../../clock'
import type { Feature } from '../../game'
import type { Role } from '../../role'
import { avenge, challenge, drawOpponents, raid, recallAttacks } from '../../rules/arena/duels'
import { cross, isOpenTo, type League, leagues, local } from '../../rules/arena/leagues'
import { tellAttacks, tellCooldown, tellOpponents, tellPlace, tellPrizes, tellScore } from '../../rules/arena/messages'
import { claim, closeDay } from '../../rules/arena/prizes'
import { countOf, give, takeAll } from '../../rules/economy/goods'
import type { Ledger } from '../../rules/economy/ledger'
import { type Notice, Refusal, refuse } from '../../rules/notices'
import { Deed, did, onDeed } from '../../rules/progress/deeds'
import { perDay } from '../../rules/schedule/days'
import { AREA } from '../../world'

/** Seconds between two refreshes. */
const COOLDOWN = 10
const [CLOSING_HOUR] = table.daily_reward_time
const [MOST_PURCHASES, TICKET_PRICE] = table.challenge_item_buy_info
const MOST_TICKETS = table.cross_challenge_item_num

/**
 * The flag is kept apart from the ticket count, so tickets spent after the filling are not
 * replaced on the same day.
 */
const today = perDay('arena.day', () => ({ bought: 0, isFilled: false }))

/** Tells why it can't be. */
type Request = (role: Role, league: League, value: number) => Notice | undefined

/** The Honor Arena's tickets are filled up once a day. */
function fillTickets(role: Role): void {
  // Several events call this, and the flag lets only the first one of a day give anything. While
  // the league is closed the flag stays unset, so a later call can still fill.
  if (!isOpenTo(role, cross) || today(role).isFilled) return
  today(role).isFilled = true
  // Tops up instead of adding a full set: with a limit of 5, a role holding 2 gets 3.
  give(role, [[cross.ticket, MOST_TICKETS - countOf(role, cross.ticket)]], 'arena', false)
}

/**
 * void turns the result into undefined, which answer takes as success.
 */
const findPlace: Request = (role, league) => void tellPlace(role, league)

const listOpponents: Request = (role, league) => {
  // Drawn only when there are none, so asking again shows the same opponents and new ones have to
  // be paid for by a refresh.
  if (!league.entrant(role).opponents.length) drawOpponents(role, league)
  tellOpponents(role, league)
  return undefined
}

const refresh: Request = (role, league) => {
  const entrant = league.entrant(role)
  // The wait is checked before the price is taken, so a refresh that comes too early costs
  // nothing. Likewise a role that can't pay starts no cooldown and keeps its opponents.
  if (now() < entrant.refreshAt) return Refusal.NotNow
  if (!takeAll(role, [league.refreshPrice], 'arena'))
    return league === cross ? ArenaRefusal.NoShells : ArenaRefusal.NoCoins
  entrant.refreshAt = now() + COOLDOWN
  drawOpponents(role, league)
  tellOpponents(role, league)
  tellCooldown(role, league)
  if (league === local) did(role, Deed.RefreshArena)
  return undefined
}

const buyTickets: Request = (role, { ticket }, count) => {
  // The count comes from the client. Zero or less would pass both limits below and make the price
  // zero or negative.
  if (count < 1) return Refusal.NotNow
  // The whole count must fit: holding 4 of 5 and asking for 2 is refused, not cut down to 1.
  if (countOf(role, ticket) + count > MOST_TICKETS) return ArenaRefusal.TicketsFull
  if (today(role).bought + count > MOST_PURCHASES) return ArenaRefusal.NoPurchasesLeft
  if (!takeAll(role, [[MoneyID.Gold, TICKET_PRICE * count]], 'arena')) return ArenaRefusal.NoShells
  // Counted only after the payment went through, so a refused purchase uses up none of the day's
  // allowance.
  today(role).bought += count
  give(role, [[ticket, count]], 'arena')
  role.push(4605, 'i', today(role).bought)
  return undefined
}

function answer(role: Role, request: Request, flag: number, value = 0): void {
  const league = leagues[flag]
  // Level comes first, so that a low role learns which level it needs even while the league is
  // closed. An unknown flag finds no league and ends as NotNow.
  if (league && role.level < league.level) refuse(role, [Refusal.LowLevel, league.level])
  else if (!league || !isOpenTo(role, league)) refuse(role, Refusal.NotNow)
  else {
    // Set before the request runs, so even a request that is then refused makes the role a
    // participant.
    league.entrant(role).hasJoined = true
    const refusal = request(role, league, value)
    if (refusal) refuse(role, refusal)
  }
}

function tellArenas(role: Role): void {
  role.push(15239, 'i', AREA)
  for (const league of leagues) {
    // Runs before the messages below, so that tellAttacks can already include what was recalled.
    if (role.rich && !league.entrant(role).attacks.length) recallAttacks(role, league)
    for (const tell of [tellPrizes, tellScore, tellCooldown, tellAttacks]) tell(role, league)
  }
}

// A role that levels up while online gets its tickets at once, without having to enter again.
onDeed((role, deed) => {
  if (deed === Deed.ReachLevel) fillTickets(role)
})

const arena: Feature = game => {
  game.onEnter(tellArenas)
  // The count of purchases is sent even when it is 0, which resets the client's number on a new
  // day.
  game.onEnterAndNewDay(role => {
    fillTickets(role)
    role.push(4605, 'i', today(role).bought)
  })
  game.agenda.eachDay(() => {
    for (const league of leagues) closeDay(game, league)
    // The Honor Arena opens at this hour too.
    game.online().forEach(fillTickets)
  }, CLOSING_HOUR)
  for (const league of leagues) {
    game.agenda.due(
      role => (role.isBot ? 0 : league.entrant(role).raidAt),
      role => raid(role, league),
    )
  }

  game.on(13450, role => answer(role, findPlace, local.flag))
  game.on(15220, role => answer(role, findPlace, cross.flag))
  game.on(4620, (role, message) => answer(role, listOpponents, ...message.ReadFMT('i')))
  // The client sends the opponent before the league, while answer takes the flag first.
  game.on(4621, (role, message) => {
    const [id, flag] = message.ReadFMT('ii')
    answer(role, challenge, flag, id)
  })
  game.on(4622, (role, message) => answer(role, refresh, ...message.ReadFMT('i')))
  game.on(4623, (role, message) => {
    const [type, flag] = message.ReadFMT('ii')
    answer(role, claim, flag, type)
  })
  game.on(4624, (role, message) => {
    const [, , id, flag] = message.ReadFMT('hhii')
    answer(role, avenge, flag, id)
  })
  // The league is fixed here, so the one number the client sends is the count of tickets.
  game.on(4625, (role, message) => answer(role, buyTickets, cross.flag, ...message.ReadFMT('i')))
}
export default arena

export const ledger: Ledger = {
  gives: [
    cross.ticket,
    ...leagues.flatMap(({ fightRewards }) => fightRewards.flatMap(([, win, loss]) => [...win, ...loss])),
    ...leagues.flatMap(({ periods }) => periods.flatMap(({ rewards }) => rewards.flatMap(([, goods]) => goods))),
  ],
  takes: leagues.flatMap(({ ticket, refreshPrice }) => [ticket, refreshPrice]),
}
