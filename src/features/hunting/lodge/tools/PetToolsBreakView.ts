/*
 * Shows the task that holds a tool back and, once it is finished, requests the break-through. The
 * task status in the shared data drives the tab: it decides whether a next stage is shown, whether
 * there is a task to draw and whether the button works. A tap notes the tool and its level before
 * sending, and later redraws compare against that note to know when to play the effect.
 */
import type { PetToolsBreakViewScene } from '../../../../../generated/scenes'
import { Caption } from '../../../../declarations/captions'
import { HUNTING_OPT_TYPE, HuntingTaskStatus } from '../../../../declarations/features/hunting'
import { LodgeWord } from '../../../../declarations/features/lodge'
import { WriteLines, WriteWithin } from '../../../../ui/layout/FitText'
import { SetButtonTextIcon } from '../../../../ui/resources/Icon'
import { ShowDot } from '../../../../ui/ShowDot'
import { ShowStock } from '../../../../ui/widgets/CostLine'
import { ShowGrowths } from '../../../../ui/widgets/GrowthRows'
import { EffectHolder } from '../../../../ui/widgets/models/EffectHolder'
import { Request } from '../../ProtocalHunting'
import { ctrl, data } from '../../screen_parts'
import { GetBasicConfig, GetTaskDes } from '../../tables'
import { GetShare, Say } from '../parts'
import { PetToolsView } from './PetToolsView'

const EFFECT = 'ui_tupochenggong'

export interface PetToolsBreakView extends PetToolsBreakViewScene {}

/** The task that stands between a tool and its next stage. */
export class PetToolsBreakView extends PetToolsView {
  private readonly effect = new EffectHolder()
  /** The break-through that is celebrated once the server grants it. */
  private asked: { tool: number; level: number } | null = null

  constructor() {
    super('PetToolsBreakView')
  }

  override InitEvent(): void {
    this.box_effect.add(this.effect)
    WriteWithin(this.lbl_now, Say(LodgeWord.Now))
    WriteWithin(this.lbl_next, Say(LodgeWord.Next))
    WriteWithin(this.lbl_task_title, Say(LodgeWord.BreakTask))
    WriteLines(this.lbl_no_task, Say(LodgeWord.NoBreak))
    SetButtonTextIcon(this.btn_break, Caption.BreakLimit)
    this.Tap(this.btn_break, this.Break)
  }

  protected ShowTab(): void {
    // A tool without an entry is treated like one whose status is TS_INVALID: no break is due.
    const status = data().tools.task_status[this.tool] ?? HuntingTaskStatus.TS_INVALID
    const is_due = status !== HuntingTaskStatus.TS_INVALID
    const growths = this.GetGrowths()
    ShowStock(this.box_held0, GetBasicConfig('rate_item_id'))
    // When no break is due, each row is cut from [name, now, next] to [name, now], in step with
    // the hidden lbl_next.
    ShowGrowths(this.box_attrs, is_due ? growths : growths.map(([name, now]) => [name, now]))
    this.lbl_next.visible = is_due
    this.ShowTask(is_due)
    for (const [tool, button] of this.box_tools.children.entries()) ShowDot(button, ctrl().lodge.GetToolsRemind(tool))
    this.btn_break.disabled = status !== HuntingTaskStatus.TS_FINISH
    ShowDot(this.btn_break, !this.btn_break.disabled)
    // Asked at level 10, a redraw at 10 keeps the note and one at 11 plays the effect. If another
    // tool is on show by then, the note waits until this one is chosen again. Clearing it first
    // keeps later redraws from repeating the effect.
    if (this.asked?.tool === this.tool && data().GetToolsLevel(this.asked.tool) > this.asked.level) {
      this.asked = null
      this.effect.Play(EFFECT, effect => effect.play(EFFECT))
    }
  }

  private ShowTask(is_due: boolean): void {
    // The task box also gives way to the no-task text when a break is due but the table has no
    // task for it.
    const goal = is_due ? data().GetToolsBreakTaskConfig(this.tool) : undefined
    this.box_task.visible = !!goal
    this.lbl_no_task.visible = !goal
    if (!goal) return
    const progress = data().tools.task_data[this.tool] ?? 0
    WriteWithin(this.lbl_task, GetTaskDes(goal))
    WriteWithin(this.lbl_progress, `${progress}/${goal[2]}`)
    // goal[2] is the amount to reach, so progress 30 of 50 reads "30/50" and the bar gets the
    // matching share.
    this.bar_task.value = GetShare(progress, goal[2])
  }

  private Break(): void {
    const { tool } = this
    if (!data().IsToolsNeedBreak(tool)) return
    // The level has to be the one from before the upgrade, since ShowTab waits for a higher one.
    // The request itself is the same operation as an ordinary level upgrade.
    this.asked = { tool, level: data().GetToolsLevel(tool) }
    this.SendOnce(() => Request(HUNTING_OPT_TYPE.OT_BUILDING_UPGRADE, tool))
  }
}
