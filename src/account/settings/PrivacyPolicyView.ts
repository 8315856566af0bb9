/*
 * Writes the privacy text from AgreementCtrl into a panel and fits the view to the height that
 * text takes.
 */
import type { PrivacyPolicyViewScene } from '../../../generated/scenes'
import { SetRichLabelStringEx } from '../../core/text/TextMarkup'
import { PublicClass } from '../../declarations/PublicClass'
import { BindScrollHint } from '../../login/notices/scroll_hint'
import { H5BaseView } from '../../ui/base/H5BaseView'
import { FitHeight } from '../../ui/layout/FitHeight'

export interface PrivacyPolicyView extends PrivacyPolicyViewScene {}
/** The channel's privacy policy, to read again during play. */
export class PrivacyPolicyView extends H5BaseView {
  constructor() {
    super('PrivacyPolicyView')
  }

  override InitUI(): void {
    // The second value is the height of the text, which the label and FitHeight both need, so the
    // text is set first.
    const [, height] = SetRichLabelStringEx(this.rl_desc, PublicClass.AgreementCtrl.GetInstance().GetPrivacyContent())
    this.rl_desc.height = height
    FitHeight(this, this.panel_desc, height)
    BindScrollHint(this.panel_desc, this.arrow)
  }
}
