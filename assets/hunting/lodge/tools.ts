import { AnimalType, HuntingIntAttrs as Attr, type HuntingGoal } from '../../../src/declarations/features/hunting'
import { catches, earns, ofType } from '../grounds'
import { type Pair, TOOL_OIL } from './goods'

type ToolLevel = [stage: number, shown_level: number, cost: number, attrs: Pair[]]

const STAGES = [1, 2, 3, 4, 5, 6]
const LEVELS_A_STAGE = 5

/** What each level adds to a tool's two attributes. The second comes with the first break-through. */
const GAINS: [Pair, Pair][] = [
  [
    [Attr.ATTR_STRENGTH, 6],
    [Attr.ATTR_BIG_SIZE, 100],
  ],
  [
    [Attr.ATTR_SPEED, 100],
    [Attr.ATTR_LUCK, 200],
  ],
  [
    [Attr.ATTR_ANIMAL_ESCAPE_SUB, 200],
    [Attr.ATTR_UNUSE_BAIT, 100],
  ],
  [
    [Attr.ATTR_SELL_COIN_ADD, 200],
    [Attr.ATTR_BAIT_ATTR_ADD, 200],
  ],
]

/** By the tool: what the end of a stage asks for. */
const BREAK_GOALS: ((stage: number) => HuntingGoal)[] = [
  stage => catches(20 * stage * stage),
  stage => ofType(AnimalType.Medium, 6 * stage * stage),
  stage => ofType(AnimalType.Small, 8 * stage * stage),
  stage => earns(400 * stage ** 3),
]

function levelsOf([[first, first_gain], [second, second_gain]]: [Pair, Pair]): ToolLevel[] {
  return Array.from({ length: STAGES.length * LEVELS_A_STAGE }, (_, level) => {
    const stage = STAGES[Math.floor(level / LEVELS_A_STAGE)]!
    const attrs: Pair[] = [[first, first_gain * level]]
    if (level >= LEVELS_A_STAGE) attrs.push([second, second_gain * (level + 1 - LEVELS_A_STAGE)])
    // A break-through is paid for by its task.
    const is_last = (level + 1) % LEVELS_A_STAGE === 0
    return [stage, level + 1, is_last ? 0 : 4 + 3 * level + Math.floor(level ** 2 / 2), attrs]
  })
}

export const tools = {
  building: {
    upgrade_info: GAINS.map(levelsOf),
    break_task_info: BREAK_GOALS.map(goalAt =>
      STAGES.slice(0, -1).map((stage): [stage: number, tasks: HuntingGoal[]] => [stage, [goalAt(stage)]]),
    ),
    select_pos: GAINS.map((_, tool): [x: number, y: number] => [62 + 146 * tool, 10]),
  },
  wash_attr_consume: [[TOOL_OIL, 1], 20] as [item: Pair, gems: number],
}

/** What a reroll may bring, and its most for each step of quality. */
export const APTITUDES: Pair[] = [
  [Attr.ATTR_STRENGTH, 4],
  [Attr.ATTR_SPEED, 60],
  [Attr.ATTR_BIG_SIZE, 80],
  [Attr.ATTR_LUCK, 150],
  [Attr.ATTR_ANIMAL_ESCAPE_SUB, 120],
  [Attr.ATTR_UNUSE_BAIT, 80],
  [Attr.ATTR_SELL_COIN_ADD, 120],
  [Attr.ATTR_BAIT_ATTR_ADD, 200],
  [Attr.ATTR_GET_MIN_ANIMAL_ADD, 300],
  [Attr.ATTR_GET_MID_ANIMAL_ADD, 300],
  [Attr.ATTR_GET_MAX_ANIMAL_ADD, 300],
  [Attr.ATTR_GET_OTHER_ANIMAL_ADD, 300],
  [Attr.ATTR_GET_ITEM_ADD, 300],
  [Attr.ATTR_GET_MIN_ANIMAL_SUB, 200],
]
/** Each is as likely as the next. */
export const APTITUDE_QUALITIES = [0, 0, 0, 0, 1, 1, 1, 1, 2, 2, 2, 3, 3, 4, 5]
