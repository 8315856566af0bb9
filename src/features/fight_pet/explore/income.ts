import { SetRichLabelStringEx } from '../../../core/text/TextMarkup'
import { ExploreWord } from '../../../declarations/features/pet_exploration'
import { MoneyID } from '../../../declarations/money'
import { type Cell, Handler, type Label, type List, type RichText } from '../../../engine'
import { ItemCommonInfo } from '../../../role/ItemCommonInfo'
import type { H5BaseView } from '../../../ui/base/H5BaseView'
import { WriteWithin } from '../../../ui/layout/FitText'
import { ShowRewards } from '../../../ui/widgets/rewards/RewardCells'
import { data, Word } from '../views/screen_parts'

const DROP_LOOK = { scale: 0.8 }
const MARGIN = 16

/** The members of an `incomeCard` of the scenes. */
interface IncomeCard extends H5BaseView {
  html_speed_1: RichText
  drop_list: List
  lab_speed_title: Label
  lab_reward_title: Label
}

/** What a period brings on the present floor, and what may be found besides. */
export function ShowIncome(view: IncomeCard, drops: number[]): void {
  const amounts = data().GetExploreHangReward(data().GetExploreIndex())
  const parts = [MoneyID.FightPetFood, MoneyID.FightPetCoid].map((item_id, i) =>
    Word(ExploreWord.Income, ItemCommonInfo.GetItemNameById(item_id), item_id, amounts[i]),
  )
  const { drop_list } = view
  WriteWithin(view.lab_speed_title, Word(ExploreWord.IncomeTitle))
  WriteWithin(view.lab_reward_title, Word(ExploreWord.DropsTitle))
  SetRichLabelStringEx(view.html_speed_1, parts.join('&nbsp;&nbsp;'))
  drop_list.render = new Handler(view, (cell: Cell<number>) => ShowRewards(view, cell, [[cell.item, 0]], DROP_LOOK))
  drop_list.items = drops
  drop_list.width = Math.min(drop_list.parent!.width - 2 * MARGIN, drop_list.length)
}
