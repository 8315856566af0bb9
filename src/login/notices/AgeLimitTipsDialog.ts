import { SetLabelString } from '../../core/text/LabelStyle'
import { UIFontStyleTemp } from '../../core/text/UIFontStyle'
import { PublicClass } from '../../declarations/PublicClass'
import { inks } from '../../declarations/presentation'
import { SetDialogTitle } from '../../ui/windows/DialogTitle'
import { QuestionDialog } from '../../ui/windows/QuestionDialog'

const MAX_HEIGHT = 1100

/** Who may play, and under which rules. Looks and scrolls like a help text. */
export class AgeLimitTipsDialog extends QuestionDialog {
  constructor() {
    super('')
  }

  override OnDisplay(): void {
    const config = PublicClass.LoginHelper.GetInstance().GetLoginConfig()
    if (!config) return
    SetDialogTitle(this.lbl_title, this.title_bg, config.age_tips_title)
    const text = config.age_tips_content.join('\n')
    const text_height = SetLabelString(this.lbl_desc, text, UIFontStyleTemp.SetColorSize(inks.first, 24))
    this.height = Math.min(this.height + text_height - this.lbl_desc.height, MAX_HEIGHT)
    this.CenterDialog()
  }
}
