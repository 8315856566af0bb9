/*
 * Turns the state of the snail races into the messages that a player's client is sent: the track's
 * status, the field, the player's own stakes, the result still to be seen and a ranking of
 * backers. Nothing here alters a race; the functions read what races.ts holds and push it. Someone
 * entering the scene gets the whole picture through `tellRace`, while the smaller functions also
 * serve for single changes.
 */
import table from '../../../assets/tables/config_race_activity'
import { CrossRaceStatus } from '../../../src/declarations/features/race'
import type { Protocal } from '../../../src/net/Protocal'
import { StructSize } from '../../../src/net/StructSize'
import { nextDay } from '../../calendar'
import { now } from '../../clock'
import type { Role } from '../../role'
import { idOf, publicName } from '../social/names'
import {
  backerIn,
  fan,
  gatheringRace,
  hasStarted,
  isTrackOpen,
  nextTurn,
  type Race,
  raceOf,
  startOf,
  today,
  winningsOf,
} from './races'

export function tellRecord(role: Role): void {
  const { tickets, medals } = fan(role)
  role.push(1640, 'iihh', tickets, medals, Number(today(role).hasClaimed), today(role).joins)
}

/** While no race gathers, the open track has one ready until it closes, which begins as soon as somebody joins. */
export function tellStatus(role: Role): void {
  const race = raceOf(role) ?? gatheringRace(role.game)
  if (!race) {
    const turn = nextTurn(now())
    // Without a race there is only a placeholder with id 0. On an open track its opening lies
    // `join_time_out` before the turn, so that its time for joining would end just as the track
    // closes. On a closed track every time but the current one is the next opening.
    const [status, openedAt] = isTrackOpen()
      ? [CrossRaceStatus.AS_READY, turn - table.join_time_out]
      : [CrossRaceStatus.AS_CLOSE, turn]
    role.push(15310, 'IiIIII', 0, status, openedAt, turn, now(), turn)
  } else {
    const closesAt = nextDay(now())
    // The race's own clock decides, not the wall clock. With `openedAt` 1000 the span is 1000 to
    // 1018 while it gathers, then 1018 to the next day. A finished race whose result is unseen
    // still counts as started.
    const [status, from, to] = hasStarted(race)
      ? [CrossRaceStatus.AS_OPEN, startOf(race), closesAt]
      : [CrossRaceStatus.AS_READY, race.openedAt, startOf(race)]
    role.push(15310, 'IiIIII', race.id, status, race.openedAt, closesAt, from, to)
  }
}

function writeSnail(message: Protocal, race: Race, slot: number): void {
  const { id, skill, luck, odds, event, speed, distance } = race.snails[slot]!
  const support = race.backers.reduce((sum, { stakes }) => sum + (stakes.get(slot) ?? 0), 0)
  // Until a snail has arrived `race.winner` is -1, which matches no slot, so all of them send 0.
  const arrivedAt = slot === race.winner ? race.time : 0
  message.WriteFMT('hhCChiiiII', [id, skill, luck, odds, event, support, speed, distance, race.time, arrivedAt])
}

function tellSnails(role: Role, race: Race): void {
  role.push(15311, message => {
    message.WriteFMT('Ihh', [race.id, race.winner, race.snails.length])
    for (const slot of race.snails.keys()) writeSnail(message, race, slot)
  })
}

export function tellSnail(role: Role, race: Race, slot: number): void {
  role.push(15312, message => {
    message.WriteFMT('i', [slot])
    writeSnail(message, race, slot)
  })
}

export function tellStakes(role: Role, race: Race): void {
  // The role must be among the race's backers, as nothing here handles a missing one.
  const backer = backerIn(race, role)!
  role.push(15313, message => {
    // Before the finish no stake lies on slot -1, so the winnings are 0 and the flag after them
    // tells that this isn't final.
    message.WriteFMT('ihh', [winningsOf(race, backer), Number(race.winner >= 0), backer.stakes.size])
    for (const stake of backer.stakes) message.WriteFMT('ii', stake)
  })
}

export function tellResult(role: Role): void {
  const race = fan(role).result
  if (!race) role.push(1648, 'Ihhi', 0, -1, 0, 0)
  else
    role.push(1648, 'Ihhi', race.id, race.winner, race.snails[race.winner]!.id, winningsOf(race, backerIn(race, role)!))
}

/** All that a player needs to stand where the race stands. */
export function tellRace(role: Role): void {
  // Covers a running race as well as a finished one that is still unseen; without either, only the
  // status and an empty result go out.
  const race = raceOf(role)
  tellStatus(role)
  if (race) {
    tellSnails(role, race)
    tellStakes(role, race)
  }
  tellResult(role)
}

export function tellRanking(role: Role, race: Race): void {
  // `map` gives a new array, so sorting leaves `race.backers` in order. Ten tickets on a winner
  // with odds 4 rank with 40; backers of other snails follow with 0, in the order in which they
  // joined the list.
  const ranked = race.backers
    .map(backer => ({ player: role.game.roleById(backer.id)!, tickets: winningsOf(race, backer) }))
    .sort((a, b) => b.tickets - a.tickets)
    .slice(0, StructSize.MAX_RACE_ACTIVITY_RANK_USER_NUM)
  role.push(15314, message => {
    message.WriteFMT('i', [ranked.length])
    for (const { player, tickets } of ranked) {
      const { profession, avatar, level } = player
      // `idOf` fills the leading `hhi` of the format.
      message.WriteFMT('hhis64HHii', [...idOf(player), publicName(player), profession, avatar, level, tickets])
    }
  })
}
