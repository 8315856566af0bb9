/*
 * Keeps each player's hunting tools with their levels, aptitudes and break-through tasks. A tool's
 * level indexes its rows in upgrade_info, and at certain levels a task from break_task_info must
 * be finished by hunting events before upgradeTool goes on. A reroll lays new aptitudes beside the
 * current ones, and a separate request takes them over. Levels and taken aptitudes feed the
 * hunting attributes, so both changes are followed by tellHuntingAttrs.
 */
import { LodgeRefusal } from '../../../assets/errorcodes/lodge'
import { APTITUDE_QUALITIES, APTITUDES } from '../../../assets/hunting/lodge/tools'
import table from '../../../assets/tables/minigame/pet/config_pet'
import {
  HUNTING_CHANGE_TYPE as Change,
  type HuntingGoal,
  HuntingTaskStatus as Status,
} from '../../../src/declarations/features/hunting'
import { IsToolAtBreak } from '../../../src/declarations/features/lodge'
import type { Protocal } from '../../../src/net/Protocal'
import { StructSize } from '../../../src/net/StructSize'
import { drawSome, pick, type Random } from '../../random'
import { grown, perRole, type Role } from '../../role'
import { takeAll } from '../economy/goods'
import { onHuntEvent, progressOf } from '../hunting/goals'
import { addHuntingAttrs, OPENS_AT, tellChange, tellHuntingAttrs } from '../hunting/hunter'
import { Refusal, type Request } from '../notices'
import { Deed, did } from '../progress/deeds'

type Aptitude = [attr: number, quality: number, value: number]

interface Tool {
  index: number
  level: number
  /** Of the task that a break-through waits for. */
  progress: number
  aptitudes: Aptitude[]
  /** Rolled and not yet taken. */
  rolled: Aptitude[]
}

const { upgrade_info, break_task_info } = table.building
const ROLLED = 3
/**
 * Fills the places of a message that have no aptitude.
 */
const NONE: Aptitude = [-1, 0, 0]

/**
 * The value is the step times a factor between quality + 0.5 and quality + 1, rounded up. With
 * step 10, quality 2 and a draw of 0.5, it is ceil(10 * 2.75), so 28.
 */
function roll(random: Random = Math.random): Aptitude[] {
  return drawSome(APTITUDES, ROLLED, () => 1, random).map(([attr, step]) => {
    const quality = pick(APTITUDE_QUALITIES, random)!
    return [attr, quality, Math.ceil(step * (quality + 0.5 + random() / 2))]
  })
}

/** Nothing unless the tool stands before a break-through. */
function taskOf({ index, level }: Tool): HuntingGoal | undefined {
  if (!IsToolAtBreak(upgrade_info[index]!, level)) return undefined
  // The stage in column 0 of the level's row picks the entry, and the first task of that entry is
  // used. A stage without an entry gives undefined, the same as standing at no break-through.
  return break_task_info[index]!.find(([stage]) => stage === upgrade_info[index]![level]![0])?.[1][0]
}

/**
 * TS_INVALID means that no task is in the way. upgradeTool refuses on TS_UNREACH alone, so it lets
 * both this and a finished task pass.
 */
function statusOf(tool: Tool): Status {
  const goal = taskOf(tool)
  if (!goal) return Status.TS_INVALID
  return tool.progress >= goal[2] ? Status.TS_FINISH : Status.TS_UNREACH
}

export const toolbox = perRole(
  'lodge.tools',
  (role, random) => ({
    tools: upgrade_info.map((levels, index) => {
      // Each further tool starts two levels lower, but not below 0: where grown gives 7 for all,
      // the levels are 7, 5, 3, 1, 0. A tool at level 0 starts without aptitudes.
      const level = Math.max(0, grown(role, OPENS_AT, levels.length - 1) - 2 * index)
      const tool: Tool = { index, level, progress: 0, aptitudes: level ? roll(random) : [], rolled: [] }
      // Needs the finished tool object, because taskOf reads its index and level.
      if (role.rich) tool.progress = taskOf(tool)?.[2] ?? 0
      return tool
    }),
  }),
  { regrows: true },
)

function writeAptitudes(message: Protocal, aptitudes: Aptitude[]): void {
  // Writes the same number of places however many aptitudes there are, so what follows in the
  // message keeps its position.
  for (let place = 0; place < StructSize.MAX_HUNTING_BUILDING_WASH_ATTR_NUM; place++) {
    message.WriteFMT('hhi', aptitudes[place] ?? NONE)
  }
}

export function tellTools(role: Role): void {
  const { tools } = toolbox(role)
  role.push(3177, message => {
    // The message goes field by field, not tool by tool: all levels, then all progress, and so on.
    // Merging the loops would change its layout.
    for (const tool of tools) message.WriteFMT('c', [tool.level])
    for (const tool of tools) message.WriteFMT('i', [tool.progress])
    for (const tool of tools) message.WriteFMT('c', [statusOf(tool)])
    for (const tool of tools) writeAptitudes(message, tool.aptitudes)
    for (const tool of tools) writeAptitudes(message, tool.rolled)
  })
}

function tellTask(role: Role, tool: Tool): void {
  tellChange(role, Change.CT_BUILDING_BREAK_TASK_DATA, tool.index, tool.progress)
  tellChange(role, Change.CT_BUILDING_BREAK_TASK_STATUS, tool.index, statusOf(tool))
}

/** A level for pearls, or a break-through for its task. */
export const upgradeTool: Request = (role, index) => {
  const tool = toolbox(role).tools[index]
  if (!tool) return Refusal.NotNow
  const levels = upgrade_info[index]!
  // Levels are row indexes, so a missing next row means that the tool is at its top.
  if (!levels[tool.level + 1]) return LodgeRefusal.AtTop
  if (statusOf(tool) === Status.TS_UNREACH) return LodgeRefusal.TaskOpen
  // The price stands in the row of the level being left, so it must be read before the level goes
  // up.
  if (!takeAll(role, [[table.rate_item_id, levels[tool.level]![2]]], 'OnToolUpgrade')) return Refusal.NoItems
  tool.level++
  // Progress belongs to the task just passed; without the reset it would count toward the next
  // break-through.
  tool.progress = 0
  tellChange(role, Change.CT_BUILDING_LEVEL, index, tool.level)
  tellTask(role, tool)
  tellHuntingAttrs(role)
  did(role, Deed.UpgradeHuntingTool)
  return undefined
}

export const rerollTool: Request = (role, index, withGems, takesRolled) => {
  const tool = toolbox(role).tools[index]
  // Taking without a roll is refused, as it would replace the aptitudes with an empty list.
  if (!tool || (takesRolled && !tool.rolled.length)) return Refusal.NotNow
  const [oil, gems] = table.wash_attr_consume
  // Taking is free and changes the attributes. Rolling costs oil or gems, leaves the attributes
  // alone and overwrites a roll that was not taken.
  if (takesRolled) {
    // Moves the roll out and empties it in one step, so it cannot be taken twice.
    tool.aptitudes = tool.rolled.splice(0)
    tellHuntingAttrs(role)
  } else if (takeAll(role, [withGems ? [table.gold_id, gems] : oil], 'OnToolReroll')) tool.rolled = roll()
  else return Refusal.NoItems
  role.push(3188, message => {
    message.WriteFMT('i', [index])
    writeAptitudes(message, tool.aptitudes)
    writeAptitudes(message, tool.rolled)
  })
  return undefined
}

// Rolled aptitudes are left out until taken, and the quality is dropped because the value already
// includes it.
addHuntingAttrs(role =>
  toolbox(role).tools.flatMap(({ index, level, aptitudes }) => [
    ...upgrade_info[index]![level]![3],
    ...aptitudes.map(([attr, , value]) => [attr, value] as const),
  ]),
)

onHuntEvent((role, event) => {
  for (const tool of toolbox(role).tools) {
    const goal = taskOf(tool)
    // A tool without a task keeps its progress and is skipped, so hunting done before the
    // break-through does not count toward it.
    const after = goal ? progressOf(role, goal, tool.progress, event) : tool.progress
    if (after === tool.progress) continue
    tool.progress = after
    tellTask(role, tool)
  }
})
