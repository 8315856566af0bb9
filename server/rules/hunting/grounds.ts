/*
 * Tracks which hunting grounds a role has unlocked, where it hunts and how far the tasks for the
 * next ground have come. Hunt events move the progress, which is stored by slot in the order of
 * the task table. Once no task is left unreached, a request unlocks the next ground and starts its
 * tasks afresh.
 */
import table from '../../../assets/tables/minigame/pet/config_pet'
import { HUNTING_CHANGE_TYPE as Change, HuntingTaskStatus as Status } from '../../../src/declarations/features/hunting'
import { StructSize } from '../../../src/net/StructSize'
import { grown, perRole, type Role } from '../../role'
import { Refusal, type Request } from '../notices'
import { Deed, did } from '../progress/deeds'
import { onHuntEvent, progressOf } from './goals'
import { OPENS_AT, tellChange } from './hunter'

const { hunt_name, hunt_upgrade_task } = table.hunt_info
const SLOTS = [...Array(StructSize.MAX_HUNTING_UPGRADE_TASK_NUM).keys()]

/**
 * The tasks stand in the row of the ground they open, so level 2 reads row 3. On the last ground
 * there is no row and the list is empty.
 */
const tasksAfter = (level: number) => hunt_upgrade_task[level + 1] ?? []

/** The rich role stands on the first ground and may unlock the last. */
export const lands = perRole(
  'hunting.grounds',
  role => {
    // With five grounds the rich role starts at level 3, and its tasks are filled to their
    // targets.
    const level = role.rich ? hunt_name.length - 2 : grown(role, OPENS_AT, hunt_name.length - 1)
    const progress = tasksAfter(level).map(goal => (role.rich ? goal[2] : progressOf(role, goal)))
    return { current: 0, level, progress }
  },
  { regrows: true },
)

function statusOf(role: Role, slot: number): Status {
  const { level, progress } = lands(role)
  const goal = tasksAfter(level)[slot]
  if (!goal) return Status.TS_INVALID
  return (progress[slot] ?? 0) >= goal[2] ? Status.TS_FINISH : Status.TS_UNREACH
}

export function tellGrounds(role: Role): void {
  const { current, level, progress } = lands(role)
  // All progress values go first and all statuses after them, padded to the full number of slots
  // as the format demands.
  const tasks = [...SLOTS.map(slot => progress[slot] ?? 0), ...SLOTS.map(slot => statusOf(role, slot))]
  role.push(3173, 'hhiiiicccc', current, level, ...tasks)
}

export const unlockGround: Request = role => {
  const own = lands(role)
  // The length check is needed on the last ground: without tasks every slot is invalid rather than
  // unreached, and the level would run past the table.
  if (!tasksAfter(own.level).length || SLOTS.some(slot => statusOf(role, slot) === Status.TS_UNREACH)) {
    return Refusal.NotNow
  }
  own.level++
  // Counting tasks start at 0, but those on level or adventure start from where the role already
  // is.
  own.progress = tasksAfter(own.level).map(goal => progressOf(role, goal))
  tellGrounds(role)
  did(role, Deed.ReachHuntingGround, own.level + 1)
  return undefined
}

export const goToGround: Request = (role, ground) => {
  const own = lands(role)
  if (ground < 0 || ground > own.level) return Refusal.NotNow
  own.current = ground
  tellChange(role, Change.CT_HUNT_INDEX, ground)
  return undefined
}

onHuntEvent((role, event) => {
  const { level, progress } = lands(role)
  for (const [slot, goal] of tasksAfter(level).entries()) {
    const after = progressOf(role, goal, progress[slot], event)
    // Progress stops at the target, so a finished counting task gives the same value again and
    // sends nothing more.
    if (after === progress[slot]) continue
    progress[slot] = after
    tellChange(role, Change.CT_HUNT_UPGRADE_TASK_DATA, slot, after)
    if (after >= goal[2]) tellChange(role, Change.CT_HUNT_UPGRADE_TASK_STATUS, slot, Status.TS_FINISH)
  }
})
