/*
 * Lets a robot play a new role through its first days on a game server within this process, and
 * turns its diary into tables of text. The features are loaded first, then the time is held and
 * the game opened, played and closed. One table is made for each day, one for the features and one
 * for the parts of the role's power.
 */
import { A_MONDAY } from '../../server/calendar'
import { holdTime } from '../../server/clock'
import { loadFeatures } from '../../server/features'
import { Game } from '../../server/game'
import type { Diary, Moment } from '../../server/robot/week'

type Figures = Record<string, string | number>

const when = ({ day, played }: Moment) => `day ${day}, after ${Math.round(played)} min`

function dayOf({ moments, visits }: Diary, day: number): Figures {
  // Finds the last moments up to the day before and up to this day, which relies on moments being
  // in order of time. On day 1 there is none before.
  const [before, end] = [day - 1, day].map(one => moments.findLast(moment => moment.day <= one))
  const { level, power, chestLevel, chests, coins, shells, pass, task } = end!
  // The counts are running totals, so a day's share is a difference: 130.4 minutes after 95.1 give
  // 35. Without an earlier moment it is the total itself.
  const today = (count: 'played' | 'idle' | 'opened' | 'defeats') => Math.round(end![count] - (before?.[count] ?? 0))
  // Only features first used on this day; those never used have no moment and drop out.
  const begun = [...visits].filter(([, { used }]) => used?.day === day).map(([{ name }]) => name)
  // Stages are stored from zero, so a pass of [0, 4] reads "before stage 1-5".
  return {
    minutes: `${today('played')}, ${today('idle')} of them with nothing to do`,
    role: `level ${level}, power ${power}`,
    chests: `${today('opened')} opened, ${chests} left, level ${chestLevel}`,
    money: `${coins} coins, ${shells} shells`,
    fights: `before stage ${pass[0] + 1}-${pass[1] + 1}, ${today('defeats')} defeats`,
    task: task ? `${task.id} ${task.goal.name.en}` : 'none left',
    new: begun.join(', ') || 'nothing',
  }
}

/** The robot's diary of a new role's first week, by titles. */
export async function measureWeek(): Promise<Record<string, Figures>> {
  // Before the robot's own imports, so that the features register in their usual order.
  const features = await loadFeatures()
  const { playWeek } = await import('../../server/robot/week')
  holdTime(A_MONDAY)
  const game = new Game(console.error, 0)
  game.open(features)
  const diary = playWeek(game)
  game.close()
  const days = [...new Set(diary.moments.map(({ day }) => day))]
  const habits = [...diary.visits].map(([{ name }, { used, chests, shells }]) => [
    name,
    `${used ? when(used) : 'never'}; ${chests} chests, ${shells} shells`,
  ])
  return {
    ...Object.fromEntries(days.map(day => [`A new role, day ${day}`, dayOf(diary, day)])),
    'Each feature: when it was first used, and what it brought in the week': Object.fromEntries(habits),
    'The power that the role would lack without each of its parts': Object.fromEntries(diary.strength),
  }
}
