/*
 * Writes the text of each suit in the config table each time the dialog is displayed. The table
 * gives the step and the wording, the server's suit list gives the level and bonus, and a suit
 * missing from that list is shown as inactive at level 0.
 */
import type { TotemsLevelAddDialogScene } from '../../../generated/scenes'
import { Lan } from '../../core/text/Language'
import { TotemWord } from '../../declarations/features/totems'
import { H5BaseView } from '../../ui/base/H5BaseView'
import { WriteLines } from '../../ui/layout/FitText'
import type { TotemsData } from './TotemsData'

/**
 * Merges with the class of the same name, which types the scene's nodes as members without
 * declaring them again.
 */
export interface TotemsLevelAddDialog extends TotemsLevelAddDialogScene {}
/** The three suits: their levels, their bonus and the way to its next step. */
export class TotemsLevelAddDialog extends H5BaseView {
  constructor(private readonly m_data: TotemsData) {
    super('TotemsLevelAddDialog')
  }

  override OnDisplay(): void {
    const { m_data } = this
    // The index picks both the suit's entry in the server's list and the labels, which count from
    // 0 here.
    for (const [suit, { each_level, attr_name, desc, desc_active }] of m_data.GetBasicConfig('totems_suit').entries()) {
      const { is_active = false, total_level = 0, attr_value = 0 } = m_data.GetTotemsSuitInfo()[suit] ?? {}
      const write = (name: 'level' | 'add' | 'next' | 'every', text: string) =>
        WriteLines(this.Comp(`lbl_${name}_${suit}`), text)
      // With each_level 10 and total_level 23 this is 10 - 3 = 7, and the next step is 30. Exactly
      // on a step, at 20, it is 10 and not 0, so the text points to the step after.
      const missing = each_level - (total_level % each_level)
      write('level', `Lv.${total_level}`)
      // The value is in hundredths of a percent: 150 is written as 1.50%.
      write('add', is_active && attr_value > 0 ? `${(attr_value / 100).toFixed(2)}%${attr_name}` : '')
      const next_step = m_data.GetWords(TotemWord.NextStep, missing, attr_name, total_level + missing)
      write('next', is_active ? next_step : m_data.GetWords(TotemWord.Inactive))
      write('every', Lan(is_active ? desc : desc_active, each_level))
    }
  }
}
