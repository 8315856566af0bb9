import { SetLabelString } from '../core/LabelStyle'
import { UIFontStyleTemp } from '../core/UIFontStyle'
import { PublicClass } from '../declarations/PublicClass'
import { QuestionDialog } from '../ui/QuestionDialog'

/** Who may play, and under which rules. Looks and scrolls like a help text. */
export class AgeLimitTipsDialog extends QuestionDialog {
  constructor() {
    super('')
  }

  override OnDisplay(): void {
    const config = PublicClass.LoginHelper.GetInstance().GetLoginConfig()
    if (!config) return
    const title = UIFontStyleTemp.SetColorSize('#FCE8D5', 30).SetShadow('#743411')
    SetLabelString(this.lbl_title, config.age_tips_title, title)
    const text = config.age_tips_content.join('\n')
    SetLabelString(this.lbl_desc, text, UIFontStyleTemp.SetColorSize('#745246', 24))
  }
}
