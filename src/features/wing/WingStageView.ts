import type { WingStageViewScene } from '../../../generated/scenes'
import { SetLabelString } from '../../core/text/LabelStyle'
import { WingWord } from '../../declarations/features/wings'
import { H5BaseView } from '../../ui/base/H5BaseView'
import { SetIcon } from '../../ui/resources/Icon'
import { ShowGrowths, WriteInRow } from '../../ui/widgets/GrowthRows'
import { AsGrowth, ShowName } from './screen_parts'
import type { WingData } from './WingData'

export interface WingStageView extends WingStageViewScene {}
/** What the worn skin and the step give, now and after the next step. */
export class WingStageView extends H5BaseView {
  constructor(private readonly data: WingData) {
    super('WingStageView')
  }

  override InitUI(): void {
    const { data } = this
    const headings = [
      [this.box_skin_head, WingWord.SkinBonus],
      [this.box_step_head, WingWord.StepBonus],
    ] as const
    for (const [head, word] of headings) {
      WriteInRow(head, 'name', data.GetWordsConfig(word))
      WriteInRow(head, 'now', data.GetWordsConfig(WingWord.Now))
      WriteInRow(head, 'next', data.GetWordsConfig(WingWord.Next))
    }
    this.UpdateView()
  }

  UpdateView(): void {
    const { data } = this
    const of_skin = data.GetSkinGain()
    SetIcon(this.img_wing_icon, data.GetPageIcon())
    ShowName(this.lbl_stage_desc, data.GetStageText(), data.GetWingQuality())
    SetLabelString(this.lbl_stage_help_desc, data.GetLevelsLeftText())
    ShowGrowths(this.box_skin_attr, of_skin ? [AsGrowth(of_skin)] : [])
    ShowGrowths(this.box_step_attrs, data.GetStepGains().map(AsGrowth))
  }
}
