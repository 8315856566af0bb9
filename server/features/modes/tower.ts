/*
 * Runs the tower's weekly cycle and passes message 1462 on to the tower's requests while it is
 * open. At the week's end the ranking is closed, kept as last week's and rewarded by letter; at
 * the next start the players' runs begin anew. Both moments come from one function that finds the
 * next time of a given weekday and hour, and comparing the two tells whether the tower is open.
 * Bots do not climb: their floor is worked out from their power.
 */
import { TowerRefusal } from '../../../assets/errorcodes/tower'
import { say } from '../../../assets/kit/recipe'
import table from '../../../assets/tables/minigame/trialtower/config_trial_tower'
import { floors, HEART, KEY } from '../../../assets/tower/floors'
import { PersonalRankType } from '../../../src/declarations/ranks'
import { dayOf, MINUTE, timeOfDay, weekdayOf, weekOf } from '../../calendar'
import { now } from '../../clock'
import type { Feature } from '../../game'
import { luck } from '../../random'
import type { Role } from '../../role'
import type { Ledger } from '../../rules/economy/ledger'
import { capacityOf } from '../../rules/hero/attributes'
import { answerRequest } from '../../rules/notices'
import type { Letter } from '../../rules/social/mail'
import { addRank, closeRank } from '../../rules/social/ranks'
import { climber, newRun, TOWER_LEVEL, tellTower, WEEKLY_HEARTS } from '../../rules/tower/climber'
import { towerRequests } from '../../rules/tower/run'

/** The first time after the given one at which it is that moment of a week. */
const nextAt =
  ([weekday, hour, minute]: typeof table.activity_start_time) =>
  (time: number): number => {
    // Days until the weekday, from 0 to 6: from weekday 3 to weekday 1 it is (1 - 3 + 7) % 7 = 5.
    const day = dayOf(time) + ((weekday - weekdayOf(time) + 7) % 7)
    // On the right weekday the moment may have passed already, and then the one a week later
    // counts. The comparison is strict, so asking at the very moment gives the next week's and a
    // repeated event does not find the same time again.
    return [day, day + 7].map(one => timeOfDay(one, hour) + minute * MINUTE).find(moment => moment > time)!
  }
const [nextStart, nextEnd] = [nextAt(table.activity_start_time), nextAt(table.activity_end_time)]
/**
 * Open means that the end comes before another start. With a start on Monday and an end on Sunday,
 * on Wednesday the end is nearer; after Sunday's end, Monday's start is.
 */
const isOpen = () => nextEnd(now()) <= nextStart(now())

/** The other players come as far as their power and their luck with the week's relics take them. */
function bestOf(role: Role): number {
  if (!role.isBot || role.level < TOWER_LEVEL) return climber(role).best
  // The luck is keyed by role and week, so a bot's reach is tied to the week and not to the moment
  // at which the ranking asks.
  const reach = capacityOf(role) * (0.8 + luck('tower', role.id, weekOf(now(), table.activity_start_time[1]))())
  return floors.filter(({ power }) => power <= reach).length
}

/**
 * Ranks by the index of the best floor, so one cleared floor counts as 0. A role that cleared none
 * gets undefined, to keep it apart from that 0.
 */
const thisWeek = addRank(PersonalRankType.PERSONAL_TRAIN_TOWER, role => (bestOf(role) ? bestOf(role) - 1 : undefined))
const lastWeek = addRank(PersonalRankType.PERSONAL_TRAIN_TOWER_PRE)

function letterFor(place: number, role: Role): Letter | undefined {
  // Takes the first row that reaches down to the place, which needs rows sorted by last. If they
  // ended at 1, 3 and 10, place 2 would get the second row and place 11 no letter.
  const goods = table.rank_reward.find(({ last }) => place <= last)?.reward
  // Bots can hold places in the ranking, but they get no letter.
  if (!goods || role.isBot) return undefined
  return {
    title: say('试炼塔排行奖励', '試煉塔排行獎勵', 'Tower rank reward'),
    text: say(
      `你在本周的试炼塔中获得第${place}名，请收下奖励。`,
      `你在本週的試煉塔中獲得第${place}名，請收下獎勵。`,
      `You finished this week's Tower in place ${place}. Here is your reward.`,
    ),
    goods,
  }
}

function beginWeek(role: Role): void {
  const state = climber(role)
  // Hearts are filled up to the weekly number but never cut, so a larger stock is kept. What is
  // not named here, such as the record, lasts beyond the week.
  Object.assign(state, { run: newRun(), best: 0, hearts: Math.max(state.hearts, WEEKLY_HEARTS) })
  tellTower(role)
}

const tower: Feature = game => {
  game.onEnterAndNewDay(tellTower)
  game.agenda.repeat(nextEnd, () => {
    // The ranking must be closed before the next start sets the players' best to 0, or there would
    // be no places left to reward.
    closeRank(game, thisWeek, { keepAs: lastWeek, reward: letterFor })
    // The red dot of a run that was never begun goes out with this push.
    for (const role of game.online()) tellTower(role)
  })
  game.agenda.repeat(nextStart, () => {
    // Goes through all roles and not just those online, so a player who is away also begins the
    // new week.
    for (const role of game.everyRole()) if (!role.isBot) beginWeek(role)
  })
  game.on(1462, (role, message) => {
    const [kind, ...params] = message.ReadFMT('hhhh')
    // Also a reset or a heart: the new week would bring for nothing what they cost.
    const request = isOpen() ? towerRequests[kind] : () => TowerRefusal.Closed
    answerRequest(role, TOWER_LEVEL, request, ...params)
  })
}
export default tower

export const ledger: Ledger = {
  gives: [...floors, ...table.rank_reward].flatMap(({ reward }) => reward),
  takes: [KEY, HEART],
}
