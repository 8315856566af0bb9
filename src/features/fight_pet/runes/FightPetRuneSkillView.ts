/*
 * Lists what the configured rune skills do at one of three levels, with a tab for each level. A
 * tap on a tab runs ClickTab, which restyles the tabs, binds their taps again and refills the
 * list, whose renderer hands each entry to ShowRuneSkill. InitUI sets that renderer before its
 * call of ClickTab fills the list for the first time.
 */
import type { FightPetRuneSkillViewListSkillCell, FightPetRuneSkillViewScene } from '../../../../generated/scenes'
import { SetLabelString } from '../../../core/text/LabelStyle'
import { UIFontStyleTemp } from '../../../core/text/UIFontStyle'
import { RuneWord } from '../../../declarations/features/pet_exploration'
import { inks, outlines } from '../../../declarations/presentation'
import { Handler } from '../../../engine'
import { H5BaseView } from '../../../ui/base/H5BaseView'
import type { RuneSkillInfo } from '../FightPetTables'
import { data, Word } from '../views/screen_parts'
import { ShowRuneSkill } from './rune_parts'

const TAB_SIZE = 24

export interface FightPetRuneSkillView extends FightPetRuneSkillViewScene {}
/** Every skill that a rune may have, at each of the three levels. */
export class FightPetRuneSkillView extends H5BaseView {
  constructor() {
    super('FightPetRuneSkillView')
  }

  override InitUI(): void {
    this.list_skill.render = new Handler(this, (cell: FightPetRuneSkillViewListSkillCell<RuneSkillInfo | undefined>) =>
      ShowRuneSkill(cell.child('skill'), cell.item),
    )
    this.ClickTab(0)
  }

  private ClickTab(select_tab: number): void {
    for (const [level, tab] of [this.btn_tab0, this.btn_tab1, this.btn_tab2].entries()) {
      const is_shown = level === select_tab
      const style = UIFontStyleTemp.SetColorSize(is_shown ? inks.onDark : inks.first, TAB_SIZE)
      tab.skin = `rsl_img/btn2-${is_shown ? 2 : 1}.png`
      SetLabelString(
        tab,
        Word(RuneWord.SkillLevel + level, Word(RuneWord.Skills)),
        is_shown ? style.SetStroke(outlines.gold) : style,
      )
      // The handler of the previous call comes off first, or taps would pile up. The closure keeps
      // this call's is_shown, so a tap on the open tab does nothing.
      tab.off('tap', this).on('tap', this, () => is_shown || this.ClickTab(level))
    }
    const skills = data().GetFightPetConfig().rune_skill_info
    // flatMap keeps an undefined result as an entry, and ShowRuneSkill hides the cell of such a
    // skill.
    this.list_skill.items = skills.flatMap(([skill_id]) => data().GetRuneSkillShowInfo(skill_id, select_tab))
  }
}
