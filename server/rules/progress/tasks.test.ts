/*
 * Plays the main line of tasks by reporting deeds or setting state on a role, then reads the
 * outcome from the messages pushed to it. newcomer puts a recorder in place of role.push, fulfil
 * turns the goal of a task into matching deeds, and handIn moves on to the next task. The later
 * tests cover what counts for a task, how a kept role goes on, and when daily counts end.
 */
import { expect, test } from 'vitest'
import armyTable from '../../../assets/tables/config_army'
import { mainLine } from '../../../assets/tasks/main-line'
import { MoneyID } from '../../../src/declarations/money'
import { UnitType } from '../../../src/declarations/tasks'
import { HOUR } from '../../calendar'
import { advance } from '../../clock'
import type { Role } from '../../role'
import { States } from '../../states'
import { game } from '../../test-play'
import { Player } from '../../test-player'
import { create } from '../army/members'
import { countOf, give } from '../economy/goods'
import { progress } from '../fights/adventure'
import { boxes } from '../hero/boxes'
import { rollPiece, worn } from '../hero/equipment'
import { setLevel } from '../hero/level'
import { household, workersOf } from '../manor/household'
import { Deed, did } from './deeds'
import { countRecord, records } from './records'
import { currentTask, finishTask, handIn, tellTasks } from './tasks'

/** A role whose player notes the task slot, as it was told last. */
function newcomer(role = game.createRole('newcomer', 'newcomer')) {
  const slot = { id: 0, is_ready: false, progress: 0 }
  role.push = (id, _format, ...values) => {
    // 1803 starts with the number of slots, which is dropped so that both messages line up. Then
    // index 2 is the task, 4 its section (1 when ready) and 7 the first progress value.
    const [, , task, , section, , , progress] = (id === 1803 ? values.slice(1) : values) as number[]
    if (id === 1803 || id === 1804) Object.assign(slot, { id: task, is_ready: section === 1, progress })
  }
  // The recorder has to be in place first, or the slot would stay at its zeros until the next
  // message.
  tellTasks(role)
  return { role, slot }
}

function dress(role: Role, level: number, quality: number, num: number): void {
  const { pieces } = worn(role)
  for (let position = 0; position < num; position++) pieces[position] = rollPiece(position, level, quality)
  // Writing into pieces tells the task nothing; the deed makes it measure the worn pieces again.
  did(role, Deed.WearPiece)
}

function foundTribe(role: Role): void {
  give(role, [[MoneyID.Gold, armyTable.army_base_info.army_create_gold]])
  create(role, 'Newcomers')
}

/** Does what a task asks for, as a player would. */
function fulfil(role: Role, { unit, a, b, deed }: (typeof mainLine)[number]['goal']): void {
  if (unit === UnitType.UT_PASS_BASE_FB) {
    // The task reads furthestPass, not the number of the deed, so the pass is set first. A goal of
    // a = 3 and b = 3 sets chapter 2 and pass 3, and reports 3003.
    Object.assign(progress(role), { chapter: a - 1, pass: b })
    did(role, Deed.ReachPass, a * 1000 + b)
  } else if (unit === UnitType.UT_ROLE_EQUIPS_QUALITY) dress(role, role.level, a, b)
  else if (deed === Deed.ReachLevel) setLevel(role, b)
  else if (deed === Deed.WearPiece) dress(role, role.level, 0, b)
  else if (deed === Deed.JoinArmy) foundTribe(role)
  else if (deed === Deed.ReachPower) dress(role, role.level + 20, 5, 12)
  else if (deed === Deed.ReachBoxLevel) {
    // The stored level is one below the level a task sees: for b = 5 it stores 4, which is
    // measured as 5.
    boxes(role).level = b - 1
    did(role, Deed.ReachBoxLevel, b)
  } else if (deed === Deed.ReachWorkers) {
    // Adds just the difference, since a role may have workers already: with 1 worker and b = 3,
    // bought grows by 2.
    household(role).bought += b - workersOf(role)
    did(role, deed, b)
  } else if (deed === Deed.ReachManorLevel) {
    household(role).level = b - 1
    did(role, deed, b)
  } else for (const part of Deed[deed].startsWith('Reach') ? [b] : [1, b - 1]) did(role, deed, part)
}

test('the main line can be done from its first task to its last, each for one reward', () => {
  const { role, slot } = newcomer()
  expect(mainLine.length).toBeGreaterThanOrEqual(60)
  for (const task of mainLine) {
    expect(slot.id).toBe(task.id)
    const [item, num] = task.reward
    const early = countOf(role, item)
    // Neither the id of the next task nor that of an unready one may move the slot or pay. A task
    // that is ready from the start skips the second try, which would succeed.
    handIn(role, task.id + 1)
    if (!slot.is_ready) handIn(role, task.id)
    expect([slot.id, countOf(role, item)]).toEqual([task.id, early])
    fulfil(role, task.goal)
    // The id stands on both sides so that a failure names its task.
    expect([task.id, slot.is_ready]).toEqual([task.id, true])
    // Counted anew, because fulfilling a goal can itself change the goods, as the gold for
    // founding an army does.
    const before = countOf(role, item)
    handIn(role, task.id)
    handIn(role, task.id)
    expect(countOf(role, item)).toBe(before + num)
    expect(records(role).get(task.id)).toEqual({ day: 1, total: 1 })
  }
  expect(slot.id).toBe(0)
})

test('deeds count from the beginning of a task, and what was reached counts at once', () => {
  const { role, slot } = newcomer()
  // Task 101 doesn't ask for boxes, so these 3 are not carried over: task 102 starts at 0 below.
  did(role, Deed.OpenBox, 3)
  expect(slot).toEqual({ id: 101, is_ready: false, progress: 0 })
  dress(role, 1, 0, 2)
  handIn(role, 101)
  expect(slot).toEqual({ id: 102, is_ready: false, progress: 0 })
  did(role, Deed.OpenBox, 4)
  expect(slot.progress).toBe(4)
  // Reached while 102 is still under way, so 103 is ready with progress 3 as soon as it begins.
  // The boxes for 102 add up instead: 4 + 1 = 5.
  setLevel(role, 3)
  did(role, Deed.OpenBox)
  handIn(role, 102)
  expect(slot).toEqual({ id: 103, is_ready: true, progress: 3 })
})

test('what a player did before a feature was asked for counts, and levels are not summed', () => {
  const { role, slot } = newcomer()
  const [first, second] = mainLine.filter(({ goal }) => goal.deed === Deed.ReachMountLevel)
  did(role, Deed.BuyMount)
  // Nine reports of the same level must leave the tally at that level. If they were summed, the
  // second mount task would be ready too early.
  for (let times = 0; times < 9; times++) did(role, Deed.ReachMountLevel, first!.goal.b)
  const wasReady = new Map<number, boolean>()
  for (const { id } of mainLine) {
    // Noted before finishTask, which makes whatever task is under way ready.
    wasReady.set(id, slot.is_ready)
    finishTask(role)
    handIn(role, id)
  }
  const adoption = mainLine.find(({ goal }) => goal.deed === Deed.BuyMount)
  expect([adoption, first, second].map(task => wasReady.get(task!.id))).toEqual([true, true, false])
})

// A row gives the kept task, the highest finished one, the task expected next and whether it is
// ready. A kept 199 leads to 201, the first id above it; a kept 0 falls back on the records, so
// 102 leads to 103.
test.each([
  ['a task that is gone', 199, 198, 201, false],
  ['a task that now asks for what it has', 103, 102, 103, true],
  ['the end of a shorter line', 0, 102, 103, true],
  ['the end of this line', 0, mainLine.at(-1)!.id, undefined, false],
])('a kept role that stands at %s goes on where it can', (_, task, done, next, isReady) => {
  const role = game.createRole('veteran', 'veteran')
  const kept = { tasks: { task, is_ready: false }, records: new Map([[done, 1]]) }
  Object.assign(role, { level: 2, states: new States(new Map(Object.entries(kept))) })
  new Player(role)
  expect(currentTask(role)).toEqual({ task: mainLine.find(({ id }) => id === next), isReady })
})

test('the task of the rich role shows the pass that it has won last', () => {
  expect(newcomer(game.role('rich')).slot.progress).toBe(3003)
})

test('the counts of a day last until five in the morning', () => {
  const { role } = newcomer()
  // The advances come to 19 hours less a second, so the clock has to start at ten in the morning.
  // Midnight falls between the two counts and must not reset them.
  advance(13 * HOUR)
  countRecord(role, 7)
  advance(6 * HOUR - 1)
  countRecord(role, 7)
  expect(records(role).get(7)).toEqual({ day: 2, total: 2 })
  advance(1)
  expect(records(role).get(7)).toEqual({ day: 0, total: 2 })
})
