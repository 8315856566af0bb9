/*
 * Plays a robot through simulated sittings with `playWeek` and judges the game's pacing by the
 * diary that comes back. The first test takes the full set of habits and sittings and checks what
 * was opened and used, how the first minutes go, what each day brings and how the power is spread
 * at the end. The second plays one evening with fewer habits. Checks on lists of names expect an
 * empty array, so a failure prints the offenders.
 */
import { expect, test } from 'vitest'
import { chapters } from '../../assets/adventure/chapters'
import icons, { levelOf } from '../../assets/tables/config_icons'
import { mainLine } from '../../assets/tasks/main-line'
import { IconType } from '../../src/declarations/IconType'
import { UnitType } from '../../src/declarations/tasks'
import { Deed } from '../rules/progress/deeds'
import { game } from '../test-play'
import { activities } from './activities'
import type { Habit } from './robot'
import { ALL_HABITS, type Diary, FIRST_EVENING, playWeek } from './week'

/** These only sell. The rank races share one habit. */
const isOutOfReach = (icon: IconType) =>
  /^(BenefitCard|ChareGift|TimeLimitGift|ContinuousCharge|KaifuRank.*)$/.test(IconType[icon])

/** For Saturday, and for the first stone. */
const WAITING = ['weekend', 'building on the farm']
const PAID_OR_LUCKY = ['TopUp', 'SpendOnBait', 'TameBeast', 'UpgradeBeast']

/**
 * The first round that ended at this level or above, since one round can bring several levels.
 */
const at = ({ moments }: Diary, level: number) => moments.find(moment => moment.level >= level)!

test('a week without paying opens and uses everything, and leaves a way ahead', () => {
  const diary = playWeek(game)
  const { moments, visits, deeds, strength } = diary
  // The last moment of each of the first seven days: one whose successor has another day. The late
  // sitting on day 14 is left out here, but `strength` is still measured after it.
  const ends = moments.filter(({ day }, place) => day <= 7 && moments[place + 1]?.day !== day)

  const played = ALL_HABITS.filter(habit => visits.get(habit)?.used).flatMap(habit => habit.icons)
  const opening = icons.Icons.flat(2).filter(({ id, level }) => level > 1 && !isOutOfReach(id))
  expect(opening.filter(({ id }) => !played.includes(id)).map(({ id }) => IconType[id])).toEqual([])
  expect(ALL_HABITS.filter(habit => !visits.get(habit)?.used).map(({ name }) => name)).toEqual([])
  // `used!` holds because the check above has found no habit unused. The ten are minutes played,
  // not time on the clock.
  const slow = [...visits].filter(([, { opened, used }]) => used!.played > opened.played + 10)
  expect(slow.map(([{ name }]) => name).filter(name => !WAITING.includes(name))).toEqual([])
  // The values of a numeric enum hold its names too, so only the numbers are kept.
  const undone = Object.values(Deed).filter(deed => typeof deed === 'number' && !deeds.has(deed))
  expect(undone.map(deed => Deed[deed as Deed]).filter(name => !PAID_OR_LUCKY.includes(name))).toEqual([])
  const beginnings = new Set([...visits.values()].map(({ used }) => used!.day))
  expect(ends.map(({ day }) => day).filter(day => !beginnings.has(day))).toEqual([])

  // The first minutes: few chests by hand, and soon a monster to grow for.
  expect(at(diary, levelOf(IconType.BoxSetting) - 1).opened).toBeLessThan(40)
  // Also fails when the robot is never defeated, as there is no moment to read then.
  expect(moments.find(({ defeats }) => defeats)!.pass[0]).toBe(0)
  expect(at(diary, levelOf(IconType.Army)).played).toBeLessThan(60)

  // The task that leads into a feature comes within a sitting of its opening.
  const late = mainLine.filter(({ id, goal }, place) => {
    const before = mainLine[place - 1]?.goal
    // Only the first task with its deed counts, and only right after a task to reach a level.
    if (
      before?.deed !== Deed.ReachLevel ||
      goal.unit !== UnitType.UT_OPERATE ||
      mainLine.find(task => task.goal.deed === goal.deed)!.id !== id
    )
      return false
    const begun = moments.find(({ task }) => task && task.id >= id)
    // Levels not reached by day 7 are passed over, which also ensures that `at` finds a moment. A
    // task that never came up counts as late. With the level reached at minute 100, a start at 145
    // is in time and one at 146 is late.
    return before.b <= ends.at(-1)!.level && (begun?.played ?? Infinity) > at(diary, before.b).played + 45
  })
  expect(late.map(({ goal }) => goal.name.en)).toEqual([])

  for (const [place, end] of ends.entries()) {
    const { level = 0, pass = [0, 0], task, defeats = 0, idle = 0 } = ends[place - 1] ?? {}
    // Ten stages are counted to a chapter: from [1, 8] to [2, 1] is 10 + 1 - 8 = 3.
    const gains = [
      end.level - level,
      10 * (end.pass[0] - pass[0]) + end.pass[1] - pass[1],
      end.task!.id - (task?.id ?? 0),
    ]
    expect(
      Math.min(...gains, end.defeats - defeats),
      `day ${end.day} brings levels, stages, tasks and defeats`,
    ).toBeGreaterThan(0)
    // An idle round lasts 30 seconds, so the tenth in a day fails this.
    expect(end.idle - idle, `minutes of day ${end.day} with nothing to do`).toBeLessThan(5)
  }
  expect(ends.at(-1)!.pass[0]).toBeLessThan(chapters.length - 1)
  // Chests are worth having: again and again they run out.
  expect(new Set(moments.filter(({ chests }) => chests < 20).map(({ day }) => day)).size).toBeGreaterThan(2)
  expect(Math.max(...[...strength].map(([name, power]) => (name === 'worn' ? 0 : power)))).toBeLessThan(
    strength.get('worn')! / 2,
  )
})

test('who only does what the tasks ask for joins a tribe on the first evening, and always has something to do', () => {
  const isAsked = ({ name }: Habit) => ['quiz', 'snail race'].includes(name)
  const habits = ALL_HABITS.filter(
    habit => isAsked(habit) || !(activities.includes(habit) || habit.icons.includes(IconType.Mail)),
  )
  const { visits, moments } = playWeek(game, { habits, sittings: [FIRST_EVENING] })
  // A tribe that was never joined gives undefined, which fails as well.
  expect([...visits].find(([{ name }]) => name === 'tribe')?.[1].used?.played).toBeLessThan(75)
  expect(moments.at(-1)!.idle).toBeLessThan(10)
})
