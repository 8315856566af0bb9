import { expect } from 'vitest'
import { DAY } from '../../../server/calendar'
import { advance } from '../../../server/clock'
import type { Robot } from '../../../server/robot/robot'
import { ALL_HABITS } from '../../../server/robot/week'
import type { Role } from '../../../server/role'
import { countOf, type Good, give, takeAll } from '../../../server/rules/economy/goods'
import { progress } from '../../../server/rules/fights/adventure'
import { setLevel } from '../../../server/rules/hero/level'
import { type Deed, did } from '../../../server/rules/progress/deeds'
import type { FunctionRemindType } from '../../declarations/FunctionRemindType'
import { UICreater } from '../../ui/base/UICreater'
import { tap } from '../test-game'

export type Dot = keyof typeof FunctionRemindType
/** Something that happens to the role, or that its player does. The client hears all that the server says to it. */
export type Act = (robot: Robot, role: Role) => unknown

export interface Reason {
  dots: Dot[]
  /** Leads up to it, before its screens open. */
  first?: Act
  /** Where the usual openings of their screens don't show these dots. */
  open?: Act
  come: Act
  go: Act
}

/** A new role's way through a feature. */
export interface Story {
  level: number
  /** The server's day, where it needs one. */
  day?: number
  /** They stand for all of its reasons. */
  icons?: Dot[]
  reasons: Reason[]
}

export const PLENTY = 30_000

export const all =
  (...acts: Act[]): Act =>
  async (robot, role) => {
    for (const act of acts) await act(robot, role)
  }
export const times = (count: number, act: Act): Act => all(...Array<Act>(count).fill(act))
export const wait = (seconds: number) => () => advance(seconds)
export const nextDay = wait(DAY)
export const reach =
  (level: number): Act =>
  (_, role) => {
    while (role.level < level) setLevel(role, role.level + 1)
  }
export const gain =
  (...goods: Good[]): Act =>
  (_, role) =>
    give(role, goods)
export const spend =
  (...items: number[]): Act =>
  (_, role) => {
    for (const item of items) expect(takeAll(role, [[item, countOf(role, item)]])).toBe(true)
  }
export const deed =
  (kind: Deed, num: number): Act =>
  (_, role) =>
    did(role, kind, num)
export const ask =
  (...request: Parameters<Robot['ask']>): Act =>
  robot =>
    robot.ask(...request)
/** As often as it is granted. */
export const repeat =
  (...request: Parameters<Robot['ask']>): Act =>
  robot =>
    robot.repeat(...request)
/** More rows than any list of tasks or rewards has. */
const ROWS = 24
export const claim =
  (...request: Parameters<Robot['ask']>): Act =>
  robot =>
    robot.claimAny(ROWS, ...request)
export const habit = (name: string): Act => ALL_HABITS.find(each => each.name === name)!.play
export const press = (view_key: string, part: string) => () => tap(UICreater.GetOpenedView(view_key)!.GetComp(part)!)
/** A video with a reward, by its row of the table. */
export const watch = (row: number): Act => all(ask(3850, 'hh', row, 1), ask(3850, 'hh', row, 0))
export const clearChapter: Act = (robot, role) => {
  while (robot.dare('adventure', 1457, 'hh', 0, 0) && progress(role).pass);
}
