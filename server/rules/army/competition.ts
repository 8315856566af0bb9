/*
 * Keeps the weekly star contest between armies. Players' stars are stored as addStars brings them
 * in, while those of bots and made-up armies are computed from the time, so they need no updates.
 * standingsOf puts an army into its group and ranks it, for tellStandings as well as for the
 * prizes. settleWeek reads the stored stars for the places and then clears them, so it has to run
 * once at each settlement.
 */
import { taskTable as table } from '../../../assets/army/star_tasks'
import { say } from '../../../assets/kit/recipe'
import { MoneyID } from '../../../src/declarations/money'
import { StructSize } from '../../../src/net/StructSize'
import { DAY, HOUR, nextWeek, WEEK } from '../../calendar'
import { now } from '../../clock'
import type { Game } from '../../game'
import { drawSome, luck } from '../../random'
import { perRole, type Role } from '../../role'
import { PLATFORM } from '../../world'
import { sendMail } from '../social/mail'
import { idOf } from '../social/names'
import { type Army, armiesOn, findArmy, membersOf } from './armies'
import { listOf, setStarSource, tellArmy } from './messages'

const [WEEKDAY, HOUR_OF_DAY] = table.week_reset_time
/** How long before Monday begins the week is settled. */
const LEAD = ((8 - WEEKDAY) % 7) * DAY - HOUR_OF_DAY * HOUR
/** So many real armies meet; made-up ones fill their group. */
const REAL_RIVALS = 3
const MADE_UP = -1
/** The stars that one of the other players earns in a week. */
const ZEAL = { least: 20, most: 90 }

/** The fields 'hhis64i' of a row. */
type Standing = [platform: number, server: number, id: number, name: string, stars: number]

const earned = perRole('army.stars', () => ({ stars: 0 }))

/**
 * Shifting by LEAD turns the settlement into a week's start for nextWeek, and shifting back gives
 * the real moment.
 */
export const nextSettlement = (time: number): number => nextWeek(time + LEAD) - LEAD

/** Stars that come in evenly through the week. */
function gathered(who: string, time: number, heads = 1): number {
  // The part of the week that has passed scales the full amount. With a zeal of 55, one head has
  // floor(27.5) = 27 stars at half time, and four heads have 110.
  const end = nextSettlement(time)
  const zeal = ZEAL.least + (ZEAL.most - ZEAL.least) * luck('stars', who, end)()
  return Math.floor(heads * zeal * Math.max(0, 1 - (end - time) / WEEK))
}

export const starsOf = (role: Role, time = now()): number =>
  role.isBot ? gathered(`role ${role.id}`, time) : earned(role).stars
// Hands the star count to the messages, which can't import it from here without a circle of
// imports.
setStarSource(starsOf)

function standingOf(game: Game, army: Army, time = now()): Standing {
  const stars = membersOf(game, army).reduce((sum, member) => sum + starsOf(member, time), 0)
  return [PLATFORM, army.server, army.id, army.name, stars]
}

/** The army's group of the week, the best first. */
function standingsOf(game: Game, army: Army, time = now()): Standing[] {
  const all = armiesOn(game, army.server)
  // Neighbours in the server's list form a group: the army at index 4 gets first = 3 and meets
  // those at 3, 4 and 5. The last group may have fewer real armies, and more made-up ones then
  // fill it.
  const first = REAL_RIVALS * Math.floor(all.indexOf(army) / REAL_RIVALS)
  const real = all.slice(first, first + REAL_RIVALS)
  const random = luck('rivals', first, nextSettlement(time))
  const ids = drawSome(
    Object.keys(table.ai_army_list),
    StructSize.MAX_ARMY_TASK_MATCH_NUM - real.length,
    () => 1,
    random,
  )
  const madeUp = ids.map((id, i): Standing => {
    // Made-up armies copy the sizes of the real ones in turn, so their stars stay in proportion.
    const heads = real[i % real.length]!.members.size
    return [MADE_UP, MADE_UP, Number(id), '', gathered(`army ${id}`, time, heads)]
  })
  return [...real.map(one => standingOf(game, one, time)), ...madeUp].sort((a, b) => b[4] - a[4])
}

export const tellStandings = (role: Role, army: Army): void =>
  role.push(
    15190,
    listOf(standingsOf(role.game, army), 'hhis64i', row => row),
  )

export function addStars(role: Role, stars: number): void {
  earned(role).stars += stars
  const army = findArmy(role)
  if (!army) return
  tellArmy(role.game, army, 12007, 'hhii', ...idOf(role), starsOf(role))
  tellArmy(role.game, army, 15191, 'hhis64i', ...standingOf(role.game, army))
}

/** Members who have earned a star get the prize of their army's place, and all begin anew. */
export function settleWeek(game: Game): void {
  const earners = [...game.everyRole()].filter(role => !role.isBot && earned(role).stars > 0)
  for (const role of earners) {
    const army = findArmy(role)
    // One second back still lies in the ending week when this runs at the settlement, so the bots
    // count with nearly their full stars. Without an army the place is 0, which finds no prize.
    const place = army ? standingsOf(game, army, now() - 1).findIndex(([, , id]) => id === army.id) + 1 : 0
    const prize = table.rank_reward[place - 1]
    if (!prize) continue
    sendMail(role, {
      title: say('部落竞赛奖励', '部落競賽獎勵', 'Tribe competition rewards'),
      text: say(
        `你的部落在本周竞赛中获得第${place}名。`,
        `你的部落在本週競賽中獲得第${place}名。`,
        `Your tribe finished in place ${place} of this week's competition.`,
      ),
      goods: [[MoneyID.ArmyContribute, prize]],
    })
  }
  // Clearing waits for a loop of its own, since each place is computed from the stars of all
  // members, including earners already dealt with.
  for (const role of earners) earned(role).stars = 0
}
