import type { FightPetGuideViewScene } from '../../../../generated/scenes'
import { ConfigUIDepth } from '../../../declarations/depths'
import { PetWord } from '../../../declarations/features/pets'
import { H5BaseView } from '../../../ui/base/H5BaseView'
import { WriteRich, WriteWithin } from '../../../ui/layout/FitText'
import { EffectHolder } from '../../../ui/widgets/models/EffectHolder'
import { Word } from './screen_parts'

const PAGES = [1, 2]
const EFFECT = 'ui_cwwfzy'

export interface FightPetGuideView extends FightPetGuideViewScene {}
/** Two pages with pictures: how pets merge, and how they fight and grow. */
export class FightPetGuideView extends H5BaseView {
  constructor() {
    super('FightPetGuideView')
    this.is_undisturbed = true
    this.depth = ConfigUIDepth.UI_MID
    this.is_need_black_bg = this.is_need_close_bg = true
  }

  override InitUI(): void {
    const effect = new EffectHolder()
    this.effect_wid.add(effect)
    effect.Play(EFFECT, model => model.play(EFFECT, true))
    this.Tap(this.btn_close, this.CloseView)
    for (const page of PAGES) {
      for (const part of ['btn_page', 'page_arrow'] as const)
        this.Tap(this.Comp(`${part}_${page}`), () => this.ChangePage(page))
    }
    WriteWithin(this.lab_title, Word(PetWord.GuideTitle))
    WriteRich(this.html_desc_1, Word(PetWord.GuidePage1, Word(PetWord.GuideText1)))
    WriteRich(this.html_desc_2, Word(PetWord.GuidePage2, Word(PetWord.GuideText2)))
    this.ChangePage(1)
  }

  private ChangePage(shown: number): void {
    for (const page of PAGES) {
      this.Comp(`page_${page}`).visible = this.Comp(`page_arrow_${page}`).gray = page === shown
      this.Comp(`btn_page_${page}`).skin = `fight_pet/page_${page === shown ? 1 : 2}.png`
    }
  }
}
