/*
 * Shows who has helped with one request, in a small dialog hung on an anchor node. The helpers
 * come in through the constructor and are only read. InitUI turns their number into a saved time
 * for the title, then puts a head into one numbered frame per helper. A tap on the dialog itself
 * closes it.
 */
import type { ArmyAssistListDialogScene } from '../../../../generated/scenes'
import { TimeUtil } from '../../../core/TimeUtil'
import { ArmyWord } from '../../../declarations/features/army'
import type { UiNode } from '../../../engine'
import { CommonHead } from '../../../ui/widgets/CommonHead'
import { AnchoredDialog } from '../AnchoredDialog'
import type { ArmyAssistInfo } from '../records'
import { WriteRich } from '../screen_parts'
import { GetBoxAssistTime } from '../tables'

const TIME_FORMAT = 14
const HEAD_SIZE = 48
const HEAD_INSET = 3
const FOOT = 22

export interface ArmyAssistListDialog extends ArmyAssistListDialogScene {}
/** Who has helped with a request, and how much time that has saved. */
export class ArmyAssistListDialog extends AnchoredDialog {
  constructor(
    anchor: UiNode,
    private readonly helpers: readonly ArmyAssistInfo[],
  ) {
    super('ArmyAssistListDialog', anchor)
  }

  override InitEvent(): void {
    this.Tap(this, this.CloseView)
  }

  override InitUI(): void {
    const saved = this.helpers.length * GetBoxAssistTime()
    const time = TimeUtil.GetCountdown(saved, TimeUtil.GetTimeDefaultFormat(TIME_FORMAT))
    WriteRich(this.rlb_title, saved ? ArmyWord.TimeSaved : ArmyWord.NoHelpers, time)
    // Frames are found by position (bg0, bg1 and on), so the scene needs one for each helper. The
    // height is set anew on each pass and ends at the last frame's bottom plus FOOT; without
    // helpers it stays as it was.
    for (const [place, { user_id, avatar, professional }] of this.helpers.entries()) {
      const frame = this.Comp(`bg${place}`)
      const head = CommonHead.GetInstance().CreateHead(user_id, avatar, professional, HEAD_SIZE, HEAD_SIZE)
      frame.add(head.moveTo(HEAD_INSET, HEAD_INSET)).visible = true
      this.height = frame.y + frame.height + FOOT
    }
  }
}
