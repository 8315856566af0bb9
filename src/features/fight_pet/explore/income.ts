import { SetRichLabelStringEx } from '../../../core/text/TextMarkup'
import { ExploreWord } from '../../../declarations/features/pet_exploration'
import { MoneyID } from '../../../declarations/money'
import type { RichText, UiNode } from '../../../engine'
import { ItemCommonInfo } from '../../../role/ItemCommonInfo'
import type { H5BaseView } from '../../../ui/base/H5BaseView'
import { ShowRewards } from '../../../ui/widgets/rewards/RewardCells'
import { data, Word } from '../views/screen_parts'

const MOST_DROPS = 5
const DROP_LOOK = { scale: 0.8, space: 10, is_centered: true }

/** The members of an `incomeCard` of the scenes. */
interface IncomeCard extends H5BaseView {
  html_speed_1: RichText
  box_drops: UiNode
}

/** What a period brings on the present floor, and what may be found besides. */
export function ShowIncome(view: IncomeCard): void {
  const amounts = data().GetExploreHangReward(data().GetExploreIndex())
  const parts = [MoneyID.FightPetFood, MoneyID.FightPetCoid].map((item_id, i) =>
    Word(ExploreWord.Income, ItemCommonInfo.GetItemNameById(item_id), item_id, amounts[i]),
  )
  SetRichLabelStringEx(view.html_speed_1, parts.join('&nbsp;&nbsp;'))
  const drops = data().GetExploreHangDropIDList().slice(0, MOST_DROPS)
  ShowRewards(
    view,
    view.box_drops,
    drops.map(item_id => [item_id, 0]),
    DROP_LOOK,
  )
}
