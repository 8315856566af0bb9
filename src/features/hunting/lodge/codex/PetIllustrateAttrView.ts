/*
 * Shows the codex bonuses as one list, by handing described attributes to the parent view and
 * replacing its two labels.
 */
import { SetLabelString } from '../../../../core/text/LabelStyle'
import { LodgeWord } from '../../../../declarations/features/lodge'
import { PetAttrListView } from '../../room/PetAttrListView'
import { DescribeAttr, data } from '../../screen_parts'
import { Say } from '../parts'

/** What the complete sets of the codex lend together. */
export class PetIllustrateAttrView extends PetAttrListView {
  override InitUI(): void {
    this.SetSubData(
      data()
        .GetIllustrateAttrs()
        .map(([type, value]) => DescribeAttr({ type, value })),
    )
    super.InitUI()
    // Written after the parent's InitUI, so that these words stand last.
    SetLabelString(this.lbl_title, Say(LodgeWord.CodexAttrs))
    SetLabelString(this.lbl_empty, Say(LodgeWord.NoCodexAttrs))
  }
}
