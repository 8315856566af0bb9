import { OperateType, UnitType } from '../../src/declarations/tasks'
import { FIRST_CART_TASK, mainLine, type Task } from '../tasks/main-line'

const HUB = 'main_navigate'

type Step = [view_key: string, comp_name: string]

/** Where the finger points, tap by tap. */
const FIRST_PIECE = 0
const OPEN_BOX = 1
const BOX_LEVEL = 2
const ADVENTURE = 3
const LET_IT_OPEN = 4
const HUT = 22
const presets: Record<number, Step[]> = {
  [FIRST_PIECE]: [
    [HUB, 'btn_box'],
    ['BoxEquipView', 'equip_1_btn'],
  ],
  [OPEN_BOX]: [[HUB, 'btn_box']],
  [HUT]: [[HUB, 'icon_home']],
  [BOX_LEVEL]: [
    [HUB, 'btn_level_bg'],
    ['BoxRewardView', 'next_btn'],
  ],
  [ADVENTURE]: [
    [HUB, 'icon_adventure'],
    ['ChanceView', 'attack_btn'],
  ],
  [LET_IT_OPEN]: [
    [HUB, 'btn_box_setting'],
    ['BoxOpenSettingDialog', 'btn_start'],
  ],
}

/** From so many boxes on nobody wants to open each by hand. */
const MANY = 30

function presetOf({ goal: { unit, a, b } }: Task, place: number): number {
  if (place === 0) return FIRST_PIECE
  if (unit === UnitType.UT_PASS_BASE_FB) return ADVENTURE
  if (unit === UnitType.UT_ROLE_EQUIPS_QUALITY) return OPEN_BOX
  if (a === OperateType.OT_MANOR_COLLECT_SELF_COUNT) return HUT
  if (a === OperateType.OT_UPGRADE_BOX_COUNT || a === OperateType.OT_UPGRADE_BOX_LEVEL_X) return BOX_LEVEL
  return a === OperateType.OT_OPEN_BOX && b >= MANY ? LET_IT_OPEN : OPEN_BOX
}

export default {
  first_trunk_task_id: mainLine[0]!.id,
  last_trunk_task_id: mainLine.at(-1)!.id,
  /** The task bar: a line, what parts lines, the progress, the width; from 11 on the same for the English edition. */
  words: {
    1: '{p0}',
    2: '<br/>',
    3: "<span style='c{p2}#21'>　{p0}/{p1}</span>",
    4: '470',
    11: '{p0}',
    13: "<span style='c{p2}#20'>  {p0}/{p1}</span>",
  },
  /** Which way each task is shown when the player asks for it. */
  new_player_guide: Object.fromEntries(mainLine.map((task, place) => [task.id, presetOf(task, place)])),
  new_player_guide_perfab: presets,
  /** These don't wait until they are asked for. */
  force_new_player_guide_perfab: { [FIRST_PIECE]: true },
  /** Screens that open by themselves: with a task, and after another screen during a task. */
  new_player_guide_view: {} as Record<number, string>,
  new_player_guide_view_after: { ManorMainView: { [FIRST_CART_TASK]: 'ManorGuideView' } } as Record<
    string,
    Record<number, string>
  >,
}
