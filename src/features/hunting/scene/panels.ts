import type { PetMainViewScene } from '../../../../generated/scenes'
import { Lan } from '../../../core/text/Language'
import { SetLabelStringEx, SetRichLabelStringEx } from '../../../core/text/TextMarkup'
import { HuntingTaskStatus, HuntingTaskType, HuntWord } from '../../../declarations/features/hunting'
import { type Label, type RichText, tween, type UiNode } from '../../../engine'
import { WriteFitted, WriteLines } from '../../../ui/layout/FitText'
import { SetIcon } from '../../../ui/resources/Icon'
import { EffectHolder } from '../../../ui/widgets/models/EffectHolder'
import { ctrl, data } from '../screen_parts'
import {
  GetAnimalTypeName,
  GetAttrName,
  GetBasicConfig,
  GetHuntAttrValueShowStr,
  GetTaskDes,
  GetWords,
} from '../tables'

const ATTR_LINES = 6
const [TASK_SIZE, ATTR_SIZE] = [18, 21]
const REWARD_WAITS = 'ui_shouliewancheng'
const SLIDE = 300

export const DescribeHuntingAttr = (attr: number): [name: string, value: string] => [
  GetAttrName(attr),
  GetHuntAttrValueShowStr(attr, data().GetHuntingBaseAttrByIndex(attr)),
]

/** The orders in short. One that the table doesn't know is left out, and the others move up. */
export function ShowTaskLines(view: PetMainViewScene): void {
  const tasks = data().order_task_list.flatMap(task => {
    const goal = data().GetOrderTaskInfo(task)
    return goal ? [{ ...task, goal }] : []
  })
  for (const line of [0, 1, 2] as const) {
    const [icon, tick] = [view[`img_task_${line}`], view[`img_task_status_${line}`]]
    const [title, progress] = [view[`lbl_task_title_${line}`], view[`lbl_task_desc_${line}`]]
    const task = tasks[line]
    for (const one of [icon, tick, title, progress]) one.visible = !!task
    if (!task) continue
    const [type, param, target] = task.goal
    icon.visible = type === HuntingTaskType.TT_CATCH_ANIMAL
    title.visible = !icon.visible
    if (icon.visible) SetIcon(icon, ctrl().GetIcon(param))
    WriteLines(title, type === HuntingTaskType.TT_CATCH_TYPE_ANIMAL ? GetAnimalTypeName(param) : GetTaskDes(task.goal))
    tick.visible = task.task_status >= HuntingTaskStatus.TS_FINISH
    progress.visible = !tick.visible
    WriteFitted(progress, `${task.task_data}/${target}`, TASK_SIZE)
    ShowRewardWaits(tick, task.task_status === HuntingTaskStatus.TS_FINISH)
  }
}

function ShowRewardWaits(tick: UiNode, is_shown: boolean): void {
  if (!tick.children.length) tick.add(new EffectHolder().moveTo(tick.width / 2, tick.height / 2))
  const holder = tick.children[0] as EffectHolder
  holder.visible = is_shown
  if (is_shown) holder.Play(REWARD_WAITS, effect => effect.playing || effect.play(REWARD_WAITS, true))
}

export function ShowAttrLines(view: PetMainViewScene): void {
  for (let line = 0; line < ATTR_LINES; line++) {
    const [name, value] = DescribeHuntingAttr(GetBasicConfig('main_view_show_attr')[line] ?? -1)
    WriteFitted(view[`lbl_desc_${line}`]!, name, ATTR_SIZE)
    WriteFitted(view[`lbl_attr_value_${line}`]!, value, ATTR_SIZE)
  }
}

export function ShowRoom(level: Label, fill: RichText): void {
  SetLabelStringEx(level, Lan(GetWords(HuntWord.RoomLevel), ctrl().room.GetHomeLevel()))
  const types = data()
    .GetHomeEquipAnimalConfig()
    .map((slots, type) => {
      const kept = data().GetKeptPets(type).length
      const name = Lan(GetWords(HuntWord.RoomType), GetBasicConfig('animal_type2')[type])
      return name + Lan(GetWords(kept < slots ? HuntWord.RoomFree : HuntWord.RoomFull), kept, slots)
    })
  SetRichLabelStringEx(fill, GetWords(HuntWord.RoomText) + types.join(''))
}

type Props = Record<string, number>

/** A panel that slides away and back. While it slides, taps on its button count for nothing. */
export class Drawer {
  private is_shown = true
  private is_sliding = false

  /** `parts`: how each stands when shown and when hidden. */
  constructor(
    private readonly panel: UiNode,
    private readonly parts: [part: UiNode, shown: Props, hidden: Props][],
    private readonly arrived: (is_shown: boolean) => void,
  ) {
    arrived(true)
  }

  Toggle(): void {
    if (this.is_sliding) return
    this.is_shown = !this.is_shown
    this.is_sliding = this.panel.visible = true
    const done = () => {
      this.is_sliding = false
      this.panel.visible = this.is_shown
      this.arrived(this.is_shown)
    }
    for (const [i, [part, shown, hidden]] of this.parts.entries()) {
      tween(part, this.is_shown ? shown : hidden, SLIDE, { ease: 'sineInOut', done: i ? undefined : done })
    }
  }
}
