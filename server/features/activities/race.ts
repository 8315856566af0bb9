/*
 * Lets players join a snail race, stake tickets on snails and collect what the race brought. A
 * player joins, backs while stakes are taken, and finds the finished race as `result` until it is
 * acknowledged. Requests arrive here and change the player's `fan` record, the day's counters or
 * the race's list of backers. The agenda moves the races on by itself, so they finish even if
 * their backers are away.
 */
import { RaceRefusal } from '../../../assets/errorcodes/race'
import { DAILY_TICKETS } from '../../../assets/race/rules'
import table from '../../../assets/tables/config_race_activity'
import { OptType, TaskType } from '../../../src/declarations/features/race'
import { MoneyID } from '../../../src/declarations/money'
import type { Feature } from '../../game'
import type { Role } from '../../role'
import { addStore, showRewards, takeAll } from '../../rules/economy/goods'
import type { Ledger } from '../../rules/economy/ledger'
import { handOver } from '../../rules/economy/offers'
import { answerRequest, Refusal, type Request } from '../../rules/notices'
import { Deed, did } from '../../rules/progress/deeds'
import { nextStepAt, openRace, playersOf, stepRaces, tasks, tellOnlookers } from '../../rules/race/meeting'
import { tellRace, tellRanking, tellRecord, tellSnail, tellStakes } from '../../rules/race/messages'
import {
  backerIn,
  fan,
  gatheringRace,
  isTrackOpen,
  medalsOf,
  nextTurn,
  raceOf,
  stakeOf,
  takesStakes,
  today,
} from '../../rules/race/races'

// Tickets and medals are kept in the `fan` record. Registering them as stores lets the general
// goods functions count, give and take them by their money id.
for (const [id, purse] of [
  [MoneyID.RaceTicket, 'tickets'],
  [MoneyID.RaceMedal, 'medals'],
] as const) {
  const change = (role: Role, num: number) => {
    fan(role)[purse] += num
    tellRecord(role)
    // Only gains count for the task: 40 medals received add 40, and spending them takes nothing
    // off.
    if (purse === 'medals' && num > 0) tasks.count(role, TaskType.TT_GET_RACE_MEDAL_RECORD, num)
  }
  addStore(id, { count: role => fan(role)[purse], add: change, take: (role, num) => change(role, -num) })
}

/** Who is in a race already is only told where it stands. */
const join: Request = role => {
  if (!raceOf(role)) {
    if (today(role).joins >= table.max_daily_join_count) return RaceRefusal.NoJoinsLeft
    // A race that is still gathering is filled first, and only without one is a new race opened,
    // provided that the track is open.
    const race = gatheringRace(role.game) ?? (isTrackOpen() ? openRace(role) : undefined)
    if (!race) return RaceRefusal.Closed
    // First among those who have won the same.
    race.backers.unshift({ id: role.id, stakes: new Map() })
    // Counted after a race has been found, so a refused join costs none of the day's runs.
    today(role).joins++
    tasks.count(role, TaskType.TT_JOIN_ACTIVITY_COUNT)
    did(role, Deed.JoinRace)
    tellRecord(role)
    tellOnlookers(role.game)
  }
  tellRace(role)
}

const claimDaily: Request = role => {
  if (today(role).hasClaimed) return RaceRefusal.DailyClaimed
  today(role).hasClaimed = true
  handOver(role, [[MoneyID.RaceTicket, DAILY_TICKETS]], 'race')
}

/** The result tells the tickets won. The medals follow it. */
const acknowledge: Request = role => {
  // Kept before it is cleared, as the medals are worked out from it. Nothing is paid here, the
  // medals are only shown. Without a result the request just tells the race again.
  const { result } = fan(role)
  fan(role).result = null
  const medals = result ? medalsOf(backerIn(result, role)!) : 0
  if (medals) showRewards(role, [[MoneyID.RaceMedal, medals]])
  tellRace(role)
}

const back: Request = (role, slot, num) => {
  const race = raceOf(role)
  // Covers a role without a race and an unknown slot. A number below 1 has to stop here, since a
  // negative one would pass the limit below and shrink the stake.
  if (!race?.snails[slot] || num < 1) return Refusal.NotNow
  const backer = backerIn(race, role)!
  const { stakes } = backer
  if (!takesStakes(race)) return RaceRefusal.BackingClosed
  // The limit is for all of the player's snails together: with a limit of 10, stakes of 6 and 3
  // leave room for 1.
  if (stakeOf(backer) + num > table.max_support_ticket_num) return RaceRefusal.TicketLimit
  // Adding to a snail already backed is fine even when the number of snails is used up.
  if (!stakes.has(slot) && stakes.size >= table.max_support_racer_num) return RaceRefusal.RacerLimit
  // The last check, because it takes the tickets: whatever is refused above costs nothing.
  if (!takeAll(role, [[MoneyID.RaceTicket, num]], 'race')) return RaceRefusal.NoTicket
  stakes.set(slot, (stakes.get(slot) ?? 0) + num)
  tellStakes(role, race)
  // The others in the race learn only the changed snail, while the player's own stakes went out
  // just before.
  for (const player of playersOf(role.game, race)) tellSnail(player, race, slot)
}

const rank: Request = role => {
  // The ranking can be asked for from the end of the race until acknowledge clears the result.
  const race = fan(role).result
  return race ? void tellRanking(role, race) : Refusal.NotNow
}

const operations: Partial<Record<number, Request>> = {
  [OptType.OT_JOIN_ACTIVITY]: join,
  [OptType.OT_GET_DAILY_REWARD]: claimDaily,
  [OptType.OT_GET_MAIN_TASK_REWARD]: (role, index) => void tasks.claim(role, index),
  [OptType.OT_ACTIVITY_CLEAR_INFO_ACK]: acknowledge,
}

const race: Feature = game => {
  game.onEnter(role => {
    tasks.tellAll(role, 1641)
    tellRecord(role)
    tellRace(role)
  })
  // Joins and the free tickets are counted by the day, so players who stay online must be told
  // that they start anew.
  game.agenda.eachDay(() => game.online().forEach(tellRecord))
  game.agenda.repeat(nextTurn, () => tellOnlookers(game))
  game.agenda.worldDue(nextStepAt, stepRaces)
  game.on(1661, (role, message) => {
    const [operation, value] = message.ReadFMT('ii')
    answerRequest(role, table.min_level_require, operations[operation], value)
  })
  game.on(15300, (role, message) => answerRequest(role, table.min_level_require, back, ...message.ReadFMT('ii')))
  game.on(15301, role => answerRequest(role, table.min_level_require, rank))
}
export default race

export const ledger: Ledger = {
  gives: [MoneyID.RaceTicket, MoneyID.RaceMedal, ...tasks.rewards],
  takes: [MoneyID.RaceTicket],
}
