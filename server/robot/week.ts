import { levelOf } from '../../assets/tables/config_icons'
import type { Task } from '../../assets/tasks/main-line'
import { CROSS_OPENING } from '../../src/declarations/features/arena'
import { MoneyID } from '../../src/declarations/money'
import { MINUTE } from '../calendar'
import { advance, now } from '../clock'
import type { Game } from '../game'
import { seeded } from '../random'
import { Role } from '../role'
import { countOf } from '../rules/economy/goods'
import { placeOf } from '../rules/fights/adventure'
import { capacityOf } from '../rules/hero/attributes'
import { boxes } from '../rules/hero/boxes'
import { type Deed, onDeed } from '../rules/progress/deeds'
import { currentTask } from '../rules/progress/tasks'
import { serverDay, startOfServerDay } from '../rules/schedule/days'
import { States } from '../states'
import { activities } from './activities'
import { growth } from './growth'
import { mainRoad } from './main-road'
import { places } from './places'
import { type Habit, Robot } from './robot'
import { social } from './social'

export const ALL_HABITS: Habit[] = [...mainRoad, ...growth, ...places, ...social, ...activities]

type Sitting = [day: number, hour: number, minutes: number]
export const FIRST_EVENING: Sitting = [1, 19, 90]
/** After that: breakfast, lunch and the evening. */
const SITTINGS: Sitting[] = [
  FIRST_EVENING,
  ...[2, 3, 4, 5, 6, 7].flatMap((day): Sitting[] => [
    [day, 8, 15],
    [day, 13, 15],
    [day, 20, 45],
  ]),
  // Once more, for the opening of the Honor Arena on the server's second Sunday.
  [14, CROSS_OPENING.hour, 20],
]
const USUAL_PAUSE = 20 * MINUTE
/** With nothing to do, a player looks again after so many seconds. */
const IDLE = 30

/** Where a role stands. */
export interface Moment {
  day: number
  /** Minutes played so far, and those of them with nothing to do. */
  played: number
  idle: number
  level: number
  power: number
  chestLevel: number
  opened: number
  chests: number
  coins: number
  shells: number
  /** The next to fight, from 0. */
  pass: readonly [chapter: number, pass: number]
  defeats: number
  task?: Task
}

export interface Diary {
  /** After each round through the habits. */
  moments: Moment[]
  /** By habit: when it could first be used, when it was, and all that it has brought. */
  visits: Map<Habit, { opened: Moment; used?: Moment; chests: number; shells: number }>
  /** All that it has done at least once. */
  deeds: Set<Deed>
  /** At the end, by the name of a state: the power that the role would lack without it. */
  strength: Map<string, number>
}

class Week {
  readonly diary: Diary = { moments: [], visits: new Map(), deeds: new Set(), strength: new Map() }
  private readonly robot: Robot
  private readonly visitedAt = new Map<Habit, number>()
  private played = 0
  private idle = 0

  constructor(
    private readonly role: Role,
    private readonly habits: Habit[],
  ) {
    this.robot = new Robot(role)
    onDeed((doer, deed) => doer === role && this.diary.deeds.add(deed))
    role.game.leave(role)
  }

  sit([day, hour, minutes]: Sitting): void {
    const { role, robot } = this
    advance(startOfServerDay(role.game, day, hour) - now())
    robot.comeBack()
    const end = now() + minutes * MINUTE
    while (now() < end) {
      const { acts } = robot
      for (const habit of this.habits) if (this.isDue(habit)) this.visit(habit)
      if (robot.acts === acts) {
        for (const habit of this.habits) if (habit.isPastime && this.isOpen(habit)) this.visit(habit)
      }
      if (robot.acts === acts) {
        robot.wait(IDLE)
        this.played += IDLE
        this.idle += IDLE
      }
      this.diary.moments.push(this.moment())
    }
    role.game.leave(role)
  }

  private isOpen(habit: Habit): boolean {
    return this.role.level >= levelOf(habit.icons[0]) && habit.isOpen?.(this.role) !== false
  }

  private isDue(habit: Habit): boolean {
    if (!this.isOpen(habit)) return false
    const pause = habit.pause ?? USUAL_PAUSE
    // What is new has a red dot and a task, which nobody leaves alone.
    const isNew = !this.diary.visits.get(habit)?.used && pause <= USUAL_PAUSE
    return now() >= (this.visitedAt.get(habit) ?? 0) + (isNew ? 0 : pause)
  }

  private visit(habit: Habit): void {
    const { role, robot, diary } = this
    const [before, { acts }, start] = [this.moment(), robot, now()]
    habit.play(robot, role)
    this.visitedAt.set(habit, start)
    this.played += now() - start
    const after = this.moment()
    const visits = diary.visits.get(habit) ?? { opened: before, chests: 0, shells: 0 }
    visits.shells += after.shells - before.shells
    visits.chests += after.chests + after.opened - before.chests - before.opened
    if (robot.acts > acts) visits.used ??= after
    diary.visits.set(habit, visits)
  }

  private moment(): Moment {
    const { role } = this
    const { level, count, books } = boxes(role)
    return {
      day: serverDay(role.game),
      played: this.played / MINUTE,
      idle: this.idle / MINUTE,
      level: role.level,
      power: capacityOf(role),
      chestLevel: level + 1,
      opened: books.opened,
      chests: count,
      coins: countOf(role, MoneyID.Coin),
      shells: countOf(role, MoneyID.Gold),
      pass: placeOf(role),
      defeats: this.robot.defeats,
      task: currentTask(role).task,
    }
  }
}

function strengthOf(role: Role): Map<string, number> {
  const powerWithout = (name: string) => {
    const states = structuredClone(role.states.all())
    states.delete(name)
    const twin = new Role(role.game, role.account, role.id, role.name)
    return capacityOf(Object.assign(twin, { level: role.level, states: new States(states) }))
  }
  const parts = [...role.states.all().keys()].map(name => [name, powerWithout('') - powerWithout(name)] as const)
  return new Map(parts.filter(([, power]) => power > 0).sort((a, b) => b[1] - a[1]))
}

/** Plays the first days of a world whose clock is held, with a new role that never pays. */
export function playWeek(game: Game, { seed = 1, sittings = SITTINGS, habits = ALL_HABITS } = {}): Diary {
  const { random } = Math
  // The rules roll their dice here.
  Math.random = seeded(seed)
  try {
    const role = game.createRole('robot', 'Robot')
    const week = new Week(role, habits)
    for (const sitting of sittings) week.sit(sitting)
    return { ...week.diary, strength: strengthOf(role) }
  } finally {
    Math.random = random
  }
}
